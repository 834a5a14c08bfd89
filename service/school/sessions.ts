import type { AccountType, Role, SessionRecord } from '../../src/accounts/protocol'
import { actorIdOf, tidyEmail } from '../../src/accounts/rules'
import { Refusal } from './refusal'
import { hashToken, newToken } from './secrets'
import { columnsOf, type Store } from './store'
import { mailbox } from './tables'

/** Since its last use; longer than a game goes on offline, so that its results still find their account. */
const sessionLifetime = 90 * 86_400_000
const unlockedFor = 10 * 60_000

/** Someone who can sign in, with the school that the account belongs to. */
export type Account = {
  id: string
  role: Role
  owner: number
  username: string | null
  password: string
  name: string
  grade: string | null
  code: string
  active: number
  schoolId: string
  schoolKind: AccountType
  schoolName: string
  schoolCode: string
  email: string | null
  verifiedAt: number | null
  /** Also without an e-mail address, where there is nothing to verify. */
  isVerified: number
}

/** Someone who is signed in. */
export type Session = Account & { token: string; unlockedUntil: number }

const account = columnsOf<Account>({
  id: 'login.id',
  role: 'login.role',
  owner: 'login.owner',
  username: 'login.username',
  password: 'login.password',
  name: 'login.name',
  grade: 'login.grade',
  code: 'login.code',
  active: 'login.active',
  schoolId: 'school.id',
  schoolKind: 'school.kind',
  schoolName: 'school.name',
  schoolCode: 'school.code',
  email: 'school.email',
  verifiedAt: 'school.verified_at',
  isVerified: 'school.email IS NULL OR school.verified_at IS NOT NULL',
})
const session = columnsOf<Omit<Session, keyof Account>>({
  token: 'session.token',
  unlockedUntil: 'session.unlocked_until',
})

/** Whether the staff's pages are open. An end further ahead than any is set is from before someone put the clock back. */
export function isUnlocked({ unlockedUntil }: Pick<Session, 'unlockedUntil'>): boolean {
  const left = unlockedUntil - Date.now()
  return left > 0 && left <= unlockedFor
}

export const actorOf = ({ role, id, schoolId }: Pick<Account, 'role' | 'id' | 'schoolId'>): string =>
  actorIdOf(schoolId, role === 'school' ? undefined : id)

export function sessionsIn(store: Store) {
  /** The first account that fits; `where` names columns of `login` and `school`. */
  const accountWhere = (where: string, ...values: (string | number)[]) =>
    store.get<Account>(
      `SELECT ${account} FROM login JOIN school ON school.id = login.school_id WHERE ${where}`,
      ...values,
    )

  return {
    accountWhere,

    /** Who registered with an e-mail address: the one who confirmed it, and the latest of those who didn't. */
    registeredWith(typed: string) {
      const find = (state: 'NULL' | 'NOT NULL') =>
        accountWhere(
          `${mailbox} = ? AND school.verified_at IS ${state} AND login.role <> 'student'
           ORDER BY school.email <> ?, school.created_at DESC`,
          ...[tidyEmail(typed), typed],
        )
      return { confirmed: find('NOT NULL'), waiting: find('NULL') }
    },

    find: (token: string | undefined) =>
      token
        ? store.get<Session>(
            `SELECT ${session}, ${account}
             FROM session JOIN login ON login.id = session.login_id JOIN school ON school.id = login.school_id
             WHERE session.token = ? AND session.expires_at > ?`,
            ...[hashToken(token), Date.now()],
          )
        : undefined,

    /** Opens a session and gives its secret, which only the cookie keeps. */
    async open({ id, schoolId, password }: Account): Promise<string> {
      const token = newToken()
      const now = Date.now()
      await store.change(() => {
        store.run('DELETE FROM session WHERE expires_at < ?', now)
        // The password was checked a moment ago; one that was changed since then opens nothing.
        const opened = store.run(
          `INSERT INTO session (token, login_id, expires_at)
           SELECT ?, id, ? FROM login WHERE id = ? AND password = ? AND active`,
          ...[hashToken(token), now + sessionLifetime, id, password],
        )
        if (!opened) throw new Refusal('INVALID_CREDENTIALS')
        store.run('UPDATE login SET last_login_at = ? WHERE id = ?', now, id)
        store.run('UPDATE school SET last_seen_at = ? WHERE id = ?', now, schoolId)
      })
      return token
    },

    /**
     * Notes that the account is in use, which also keeps its session, and whether its page is in the foreground. An end
     * from before the clock was put back is forgotten: the staff's pages would open by themselves as it comes near.
     */
    touch: ({ token, schoolId }: Session, isInForeground?: boolean) =>
      store.change(() => {
        const now = Date.now()
        const since = isInForeground === undefined ? null : isInForeground ? now : 0
        store.run(
          `UPDATE session SET expires_at = ?, foreground_at = coalesce(?, foreground_at),
             unlocked_until = iif(unlocked_until > ?, 0, unlocked_until) WHERE token = ?`,
          ...[now + sessionLifetime, since, now + unlockedFor, token],
        )
        store.run('UPDATE school SET last_seen_at = ? WHERE id = ?', now, schoolId)
      }),

    /** Opens the staff's pages for this session alone, for some minutes. */
    async unlock(session: Session): Promise<Session> {
      const unlockedUntil = Date.now() + unlockedFor
      await store.change(() =>
        store.run('UPDATE session SET unlocked_until = ? WHERE token = ?', unlockedUntil, session.token),
      )
      return { ...session, unlockedUntil }
    },

    lock: ({ token }: Session) =>
      store.change(() => store.run('UPDATE session SET unlocked_until = 0 WHERE token = ?', token)),

    close: ({ token }: Session) => store.change(() => store.run('DELETE FROM session WHERE token = ?', token)),
  }
}

export type Sessions = ReturnType<typeof sessionsIn>

/** Ends the sessions of an account, but for the one that asked; part of a change. */
export const endSessions = (store: Store, loginId: string, asking = ''): unknown =>
  store.run('DELETE FROM session WHERE login_id = ? AND token <> ?', loginId, asking)

/** What a page learns of its account. */
export function sessionRecord(who: Account | Session): SessionRecord {
  const { id, role, owner, username, name, grade, code, schoolId, schoolName, schoolCode, email } = who
  return {
    role,
    actorId: actorOf(who),
    ...(username && { username }),
    platformOwner: owner === 1,
    school: {
      id: schoolId,
      name: schoolName,
      verified: who.isVerified === 1,
      ...(email && role !== 'student' && { emailHint: masked(email) }),
      ...(role !== 'individual' && { schoolCode }),
    },
    ...(role !== 'school' && { student: { id, name, grade: grade ?? '1', studentCode: code } }),
    ...('unlockedUntil' in who &&
      isUnlocked(who) && {
        teacherUnlocked: true,
        teacherUnlockExpiresAt: new Date(who.unlockedUntil).toISOString(),
      }),
  }
}

/** "t•••@e•••.in": enough to know one's own address by. */
function masked(email: string) {
  const [local, domain] = email.split('@')
  return `${local[0]}•••@${domain[0]}•••${domain.slice(domain.lastIndexOf('.'))}`
}
