import { identityKey, store, stored } from '../../common/storage'
import { patience } from '../protocol'
import { ask, type Identity, type ServiceFailure } from '../service'
import { forgetAccount, keptAccount } from './identity'

// A page may be left before the service has heard of its sign-out, and the next one would find the last child still
// signed in. So the device keeps who left, in the place of who plays, and the next page tells the service first.

export function keepLeaver(leaver: Identity): void {
  const kept = keptAccount()
  const isOther = kept && leaver.school && (kept.id !== leaver.school || kept.student?.id !== leaver.student)
  if (!isOther && !store(identityKey, { leaver })) forgetAccount(null)
}

export const keptLeaver = (): Identity | undefined => stored<{ leaver?: Identity }>(identityKey, {}).leaver

/** Fails as long as the service can't be told. */
export async function finishSignOut(identity = keptLeaver()): Promise<void> {
  if (!identity) return
  await ask('POST logout', {}, { identity, keepalive: true, timeout: patience.usual }).catch(
    (failure: ServiceFailure) => {
      if (failure.status !== 409) throw failure // else someone has signed in since, and stays so
    },
  )
  const kept = keptLeaver()
  if (kept && kept.school === identity.school && kept.student === identity.student) forgetAccount(null)
}
