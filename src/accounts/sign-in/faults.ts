/*
 * Finds the first mistake in what was filled in and names the field and the text to show for it.
 * The entries arrive as typed; they are tidied here for judging only, and nothing is written back.
 * Registrations are judged by the shared rules, whose problems are translated into fields and
 * texts, while the other views have their checks listed here.
 */
import {
  isEmail,
  isPassword,
  isUsername,
  type RegistrationProblem,
  registrationProblems,
  shortestPassword,
  tidyCode,
  tidyIdentity,
  tidyPhone,
  westernDigits,
} from '../rules'
import type { Word } from './words'

/** What the form asks for: a learner and a school fill in the registration differently. */
export type View = 'login' | 'learner' | 'school' | 'forgot' | 'recover' | 'verify' | 'reset' | 'session'

export type Field =
  | 'accountUsername'
  | 'accountName'
  | 'accountGrade'
  | 'accountEmail'
  | 'accountPhone'
  | 'recoverUsername'
  | 'recoverCode'
  | 'accountPassword'
  | 'accountConfirm'

export type Entry = Record<Field, string>

/**
 * True means that the value is wrong, the reverse of `holds` in the `failed` helper of the rules.
 */
type Check = [fails: boolean, field: Field, text: Word]

/**
 * The flag is fixed at true because registrationProblems returns only what has failed.
 */
const registrationFaults: Record<RegistrationProblem, Check> = {
  usernameInvalid: [true, 'accountUsername', 'usernameError'],
  idMissing: [true, 'accountUsername', 'idRequired'],
  nameInvalid: [true, 'accountName', 'nameError'],
  phoneInvalid: [true, 'accountPhone', 'phoneError'],
  emailInvalid: [true, 'accountEmail', 'emailError'],
}

/** The first thing that is wrong with what was filled in. */
export function firstFault(view: View, entry: Entry, leastPassword: number): { field: Field; text: Word } | undefined {
  const email = tidyIdentity(entry.accountEmail)
  const password = entry.accountPassword
  const newPassword: Check[] = [
    [
      !isPassword(password, leastPassword),
      'accountPassword',
      leastPassword === shortestPassword.learner ? 'childPasswordHint' : 'passwordError',
    ],
    [westernDigits(entry.accountConfirm) !== westernDigits(password), 'accountConfirm', 'confirmError'],
  ]
  // Runs for every view, with all but 'learner' counted as a school; the outcome is used by the
  // two registrations alone.
  const problems = registrationProblems({
    accountType: view === 'learner' ? 'individual' : 'institution',
    username: tidyCode(entry.accountUsername),
    name: entry.accountName.trim(),
    phone: tidyPhone(entry.accountPhone),
    email,
  })
  const registration = [...problems.map(problem => registrationFaults[problem]), ...newPassword]
  // Order decides which fault is shown: an empty login ID fails the username check too, so
  // idRequired stands before it.
  const checks: Record<View, Check[]> = {
    login: [
      [!email, 'accountEmail', 'idRequired'],
      [!email.includes('@') && !isUsername(email), 'accountEmail', 'usernameError'],
      [email.includes('@') && !isEmail(email), 'accountEmail', 'emailError'],
      [!password, 'accountPassword', 'passwordRequired'],
    ],
    learner: registration,
    school: registration,
    forgot: [[!isEmail(email), 'accountEmail', 'emailError']],
    recover: [
      [!isUsername(tidyIdentity(entry.recoverUsername)), 'recoverUsername', 'usernameError'],
      [!entry.recoverCode.trim(), 'recoverCode', 'recoveryRequired'],
      ...newPassword,
    ],
    reset: newPassword,
    verify: [],
    session: [],
  }
  // A learner's user ID "ab" with the password "123" fails in both fields, yet only the user ID is
  // reported. An empty list gives undefined, which means no fault.
  const [fault] = checks[view].filter(([fails]) => fails)
  return fault && { field: fault[1], text: fault[2] }
}
