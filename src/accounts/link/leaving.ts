import { identityKey, store, stored } from '../../common/storage'
import { patience } from '../protocol'
import { ask, type Identity, type ServiceFailure } from '../service'
import { forgetAccount } from './identity'

// A page may be left before the service has heard of its sign-out, and the next one would find the last child still
// signed in. So the device keeps who left, in the place of who plays, and the next page tells the service first.

type Kept = { id?: string; student?: { id: string }; leaver?: Identity }

const isOf = ({ id, student }: Kept, account: Identity) => id === account.school && student?.id === account.student

export function keepLeaver(leaver: Identity): void {
  const kept = stored<Kept>(identityKey, {})
  const isOther = kept.id && leaver.school && !isOf(kept, leaver)
  if (!isOther && !store(identityKey, { leaver })) forgetAccount(null)
}

export const keptLeaver = (): Identity | undefined => stored<Kept>(identityKey, {}).leaver

/**
 * Whether this account signed out in another tab, or someone else in. A device that only forgets who plays says neither,
 * and what stands nowhere else, such as new PINs, must not go for that.
 */
export const endsElsewhere = (account: Identity, { key, newValue }: StorageEvent): boolean =>
  key === identityKey && newValue !== null && !isOf(JSON.parse(newValue), account)

/** Whether another tab has told the service of a sign-out that the device kept. */
export const isToldElsewhere = ({ key, oldValue, newValue }: StorageEvent): boolean =>
  key === identityKey && newValue === null && Boolean(JSON.parse(oldValue ?? '{}').leaver)

/** Whether this account, which left here, has signed in again since. */
export const isBack = (account: Identity): boolean => {
  const kept = stored<Kept>(identityKey, {})
  return kept.id !== undefined && isOf(kept, account)
}

const inTurn = async (work: () => unknown) => navigator.locks?.request('vondra-last-results', work).catch(() => {}) // forbidden, like all that a device keeps

/** Has the device's other pages wait until then before they finish a sign-out: results may still be leaving. */
export const holdSignOut = (until: Promise<unknown>): unknown => inTurn(() => until)

/**
 * Tells the service of a sign-out that the device keeps already, and fails as long as it can't be told. A page that is
 * going can't wait for others.
 */
export async function finishSignOut(identity = keptLeaver(), atOnce = false): Promise<void> {
  if (!identity) return
  if (!atOnce) await inTurn(() => {})
  if (isBack(identity)) return // the service could not tell this session from the one before
  await ask('POST logout', {}, { identity, keepalive: true, timeout: patience.usual }).catch(
    (failure: ServiceFailure) => {
      if (failure.status !== 409) throw failure // else someone has signed in since, and stays so
    },
  )
  const kept = keptLeaver()
  if (kept && kept.school === identity.school && kept.student === identity.student) forgetAccount(null)
}
