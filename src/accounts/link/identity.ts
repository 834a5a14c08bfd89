import { identityKey, store, stored } from '../../common/storage'
import type { AccountType, Role } from '../protocol'
import { actorIdOf, isGrade, isLearner, isName, isRecord, isText, isUuid, longest, tidy } from '../rules'

// Who plays: as the service says it, and as the device remembers it for practice without a connection.
//
// The session is the service's: its cookie alone decides what someone may do. For all its tabs the device keeps one thing
// beside it, under `identityKey`: the account that plays here, or who has left (`leaver`) until the service knows, or
// nothing.
// - An account comes there only when the service has just named it: when someone signs in, and whenever a game confirms
//   who plays.
// - A sign-out puts who left in its place, unless someone else plays there by now. The next page that opens here, or is
//   looked at, tells the service first; then nothing is kept.
// - Other answers may come late, after somebody has signed in or out in another tab. So whoever acts on one looks first at
//   what is kept now, and leaves the newer as it is.
// - The other tabs hear of each change. Once an account has left, or another one has followed, a game goes to sign-in and
//   the other pages close, unless they show what stands nowhere else, such as a new recovery code. If an account vanishes
//   without a word of who left, only a game goes: the device may just have no room.

export type Account = {
  /** The school's, which for a learner of its own is the learner's own too. */
  id: string
  name: string
  emailHint?: string
  schoolCode?: string
  role: Role
  actorId: string
  accountType: AccountType
  platformOwner: boolean
  student?: { id: string; name: string; grade: string; studentCode: string }
}

/** The account that an answer names, or nothing when anything about it is odd. */
export function accountOf(session: unknown, school = isRecord(session) ? session.school : undefined): Account | null {
  if (!isRecord(session) || !isRecord(school)) return null
  const { id, name, emailHint, schoolCode } = school
  if (!isUuid(id) || !isName(name) || !(emailHint === undefined || isText(emailHint, longest.email))) return null
  const role = session.role || (session.student ? '' : 'school')
  if (role !== 'school' && !isLearner(role)) return null
  const student = role === 'school' ? undefined : studentOf(session.student)
  if (student === null) return null
  const actorId = actorIdOf(id, student?.id)
  if (session.actorId && session.actorId !== actorId) return null
  return {
    id,
    name,
    ...(emailHint !== undefined && role !== 'student' && { emailHint }),
    ...(typeof schoolCode === 'string' && { schoolCode }),
    role,
    actorId,
    accountType: role === 'individual' ? 'individual' : 'institution',
    platformOwner: role !== 'student' && session.platformOwner === true,
    ...(student && { student }),
  }
}

function studentOf(value: unknown): Account['student'] | null {
  if (!isRecord(value)) return null
  const { id, name, grade, studentCode } = value
  if (!isUuid(id) || !isName(name) || !isGrade(grade) || !isText(studentCode, longest.studentCode)) return null
  return { id, name: tidy(name), grade: String(grade), studentCode: tidy(studentCode) }
}

/** Whether an answer about the session lets its account play. */
export const isVerified = (session: unknown): boolean =>
  isRecord(session) && isRecord(session.school) && session.school.verified === true

export const isSameAccount = (one: Account, other: Account): boolean =>
  one.id === other.id && one.actorId === other.actorId && one.role === other.role

const identityLasts = 30 * 86_400_000

/** The account that the service confirmed on this device within the last 30 days. */
export function keptAccount(): Account | null {
  const kept = stored<unknown>(identityKey, null)
  if (!isRecord(kept)) return null
  const { lastVerifiedAt: at } = kept
  const age = Date.now() - (typeof at === 'string' ? Date.parse(at) : Number(at))
  return age >= 0 && age <= identityLasts ? accountOf(kept, kept) : null
}

export function keepAccount(account: Account): void {
  // Better nobody than the one before.
  if (!store(identityKey, { ...account, lastVerifiedAt: Date.now() })) forgetAccount(null)
}

/** Whoever signs in plays here from now on, also when the line drops before the game has asked who it is. */
export function keepSignedIn(session: unknown): void {
  const account = isVerified(session) ? accountOf(session) : null
  if (account) keepAccount(account)
  else forgetAccount(null)
}

/** Forgets the account, unless another one has signed in here since; without one, whichever it is. */
export function forgetAccount(account: Account | null): void {
  const kept = stored<unknown>(identityKey, null)
  const other = accountOf(kept, kept as Record<string, unknown>)
  if (account && !(other && isSameAccount(account, other))) return
  try {
    localStorage.removeItem(identityKey)
  } catch {
    // nothing was kept then
  }
}

/** What the sign-in page greets its last school with; it never holds a learner's name. */
export type Hint = { name: string; emailHint: string }
const hintKey = 'vondra:school-hint'

export function keptHint(): Hint | null {
  const hint = stored<unknown>(hintKey, null)
  if (!isRecord(hint) || typeof hint.name !== 'string' || typeof hint.emailHint !== 'string') return null
  return { name: hint.name.slice(0, longest.name), emailHint: hint.emailHint.slice(0, longest.email) }
}

export const keepHint = (hint: Hint): unknown => store(hintKey, hint)
