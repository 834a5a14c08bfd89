/*
 * Holds a new password to the minimum for staff or learners, which callers check before the slow
 * hashing; the hash is then stored within their change.
 */
import { staffPasswordMessage } from '../../src/accounts/protocol'
import { isPassword, isStaff, shortestPassword } from '../../src/accounts/rules'
import { Refusal } from './refusal'
import type { Service } from './route'
import { type Account, endSessions } from './sessions'

export function mustBePassword(password: string, { role, owner }: Pick<Account, 'role' | 'owner'>): void {
  const kind = isStaff(role, owner === 1) ? 'staff' : 'learner'
  if (isPassword(password, shortestPassword[kind])) return
  // For learners, undefined makes Refusal fall back to its default text, "validation".
  throw new Refusal('VALIDATION', kind === 'staff' ? staffPasswordMessage : undefined)
}

/** Ends whatever the old password opened, but for the session that asked; part of a change. */
export function changePassword(
  { store, guesses }: Pick<Service, 'store' | 'guesses'>,
  id: string,
  hash: string,
  asking = '',
): void {
  store.run('UPDATE login SET password = ? WHERE id = ?', hash, id)
  endSessions(store, id, asking)
  // Otherwise ten wrong guesses counted under this id could keep out the new password too, for up
  // to 15 minutes.
  guesses.forget(id)
}
