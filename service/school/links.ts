import { mailboxOf } from './mail'
import { Refusal } from './refusal'
import type { Service } from './route'
import { hashToken, newToken } from './secrets'

const hour = 3_600_000
/** How long a mailed link works. Who registers on a Friday opens the letter on Monday. */
const lifetime = { verify: 7 * 24 * hour, reset: hour }
export type Purpose = keyof typeof lifetime

/** The links that letters bring, each known by its secret token. */
export function mailedLinks({ store, sessions, guesses }: Pick<Service, 'store' | 'sessions' | 'guesses'>) {
  /** The account that a link was made for. */
  function accountOf(token: string, purpose: Purpose) {
    const account = sessions.accountWhere(
      `login.role <> 'student' AND school.id =
         (SELECT school_id FROM link WHERE token = ? AND purpose = ? AND expires_at > ?)`,
      ...[hashToken(token), purpose, Date.now()],
    )
    if (!account) throw new Refusal('INVALID_TOKEN')
    return account
  }

  return {
    accountOf,

    /** Part of a change. */
    make(schoolId: string, purpose: Purpose) {
      const token = newToken()
      store.run(
        'INSERT INTO link (token, school_id, purpose, expires_at) VALUES (?, ?, ?, ?)',
        ...[hashToken(token), schoolId, purpose, Date.now() + lifetime[purpose]],
      )
      return token
    },

    /** Uses a link up. Who opened it reads its mailbox: of several registrations the first to show so stays; part of a change. */
    follow(token: string, purpose: Purpose) {
      const { id, schoolId, email, verifiedAt } = accountOf(token, purpose)
      if (email) guesses.forget(mailboxOf(email)) // whatever strangers guessed at it before
      store.run('DELETE FROM link WHERE school_id = ? AND purpose = ?', schoolId, purpose)
      if (verifiedAt) return id
      if (store.get('SELECT 1 FROM school WHERE email = ? AND verified_at IS NOT NULL', email))
        throw new Refusal('INVALID_TOKEN')
      store.run('DELETE FROM school WHERE email = ? AND id <> ?', email, schoolId)
      store.run('UPDATE school SET verified_at = ? WHERE id = ?', Date.now(), schoolId)
      return id
    },

    /** Whether a link is still there: a newer one ends it, and so does its use. */
    isOpen: (token: string) => store.get('SELECT 1 FROM link WHERE token = ?', hashToken(token)) !== undefined,

    /** The hour of a new password's link begins, and the older ones end, once its letter is on its way; part of a change. */
    begin(token: string, schoolId: string) {
      store.run(
        `DELETE FROM link WHERE school_id = ? AND purpose = 'reset' AND rowid < (SELECT rowid FROM link WHERE token = ?)`,
        ...[schoolId, hashToken(token)],
      )
      store.run('UPDATE link SET expires_at = ? WHERE token = ?', Date.now() + lifetime.reset, hashToken(token))
    },
  }
}
