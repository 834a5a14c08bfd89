import { createHmac } from 'node:crypto'
import { newToken } from './secrets'
import type { Account } from './sessions'

// A device keeps a proof of each account that it signed in to, also after it signed out. Wrong passwords that others type
// then shut out neither these accounts there nor, at a computer of a school, its other pupils.

/** The last pupils at a computer of the school. */
const mostProofs = 20

/** Nobody can make it up without the password's hash, so it ends with the password. */
const sealFor = (device: string, { id, password }: Account) =>
  createHmac('sha256', password).update(`${device} ${id}`).digest('base64url').slice(0, 22)

/** What a device's proofs say when someone there wants to enter an account. */
export type Known = {
  /** Tells the device from others, if it was in the account before. */
  device?: string
  /** Else who of the account's school was signed in there, pupils or the school itself, the latest first. */
  schoolmates: { name: string; isSchool?: boolean }[]
  /** The school of these, which is not one learner's own. */
  school?: string
}

export function knownOn(kept: string, account: Account, accountOf: (id: string) => Account | undefined): Known {
  const [device, ...proofs] = kept.split('.').slice(0, mostProofs + 1)
  const school = account.schoolKind === 'institution' ? account.schoolId : undefined
  const own = sealFor(device, account)
  // Proofs of earlier releases are the seal alone.
  if (proofs.some(proof => proof.endsWith(own))) return { device: own, schoolmates: [], school }
  const schoolmates = proofs.flatMap(proof => {
    const mate = school && accountOf(proof.slice(0, -own.length))
    if (!mate || mate.schoolId !== school) return []
    const seal = sealFor(device, mate)
    if (!proof.endsWith(seal)) return []
    // Pupils can make up any number of devices with their own account, but none with their school's. Computers that are
    // set back to the same copy every night share the school's proof.
    return mate.role === 'school' ? { name: seal, isSchool: true } : { name: mate.id }
  })
  return { schoolmates, school }
}

/** What the device keeps from now on. */
export function withAccount(kept: string, account: Account): string {
  const [device = '', ...proofs] = kept.split('.')
  const name = device || newToken()
  const others = proofs.filter(proof => !proof.startsWith(account.id))
  return [name, account.id + sealFor(name, account), ...others].slice(0, mostProofs + 1).join('.')
}
