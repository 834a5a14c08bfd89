import { staffPasswordMessage } from '../../src/accounts/protocol'
import { isPassword } from '../../src/accounts/rules'
import { Refusal } from './refusal'
import type { School } from './route'
import { type Account, endSessions } from './sessions'

/** Staff see the results of a whole school, so their passwords are longer than a child's. */
export const isStaff = ({ role, owner }: Pick<Account, 'role' | 'owner'>): boolean => role === 'school' || owner === 1

export function mustBePassword(password: string, account: Pick<Account, 'role' | 'owner'>): void {
  if (isPassword(password, isStaff(account) ? 12 : 4)) return
  throw new Refusal('VALIDATION', isStaff(account) ? staffPasswordMessage : undefined)
}

/** Ends whatever the old password opened, but for the session that asked; part of a change. */
export function changePassword(
  { store, guesses }: Pick<School, 'store' | 'guesses'>,
  id: string,
  hash: string,
  asking = '',
): void {
  store.run('UPDATE login SET password = ? WHERE id = ?', hash, id)
  endSessions(store, id, asking)
  guesses.forget(id)
}
