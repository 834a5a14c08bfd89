import { createHmac } from 'node:crypto'
import { newToken } from './secrets'
import type { Account } from './sessions'

// A device keeps a proof of each account that it signed in to, also after it signed out. Wrong passwords that others type
// then don't shut it out.

/** The last pupils at a computer of the school. */
const mostProofs = 20

/** Nobody can make it up without the password's hash, so it ends with the password. */
const proofFor = (device: string, { id, password }: Account) =>
  createHmac('sha256', password).update(`${device} ${id}`).digest('base64url').slice(0, 22)

/** What proves that the device was in the account before. */
export function proofIn(kept: string, account: Account): string | undefined {
  const [device, ...proofs] = kept.split('.')
  const proof = proofFor(device, account)
  return proofs.includes(proof) ? proof : undefined
}

/** What the device keeps from now on. */
export function withAccount(kept: string, account: Account): string {
  const [device = '', ...proofs] = kept.split('.')
  const name = device || newToken()
  const proof = proofFor(name, account)
  return [name, proof, ...proofs.filter(other => other !== proof)].slice(0, mostProofs + 1).join('.')
}
