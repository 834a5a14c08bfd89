import { isEmail, isPassword, isPhone, isUsername, tidyPhone } from '../rules'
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

type Check = [fails: boolean, field: Field, text: Word]

/** The first thing that is wrong with what was filled in. */
export function firstFault(view: View, entry: Entry, leastPassword: number): { field: Field; text: Word } | undefined {
  const username = entry.accountUsername.trim()
  const name = entry.accountName.trim()
  const email = entry.accountEmail.trim()
  const phone = tidyPhone(entry.accountPhone)
  const password = entry.accountPassword
  const isLearner = view === 'learner'
  const newPassword: Check[] = [
    [
      !isPassword(password, leastPassword),
      'accountPassword',
      leastPassword === 4 ? 'childPasswordHint' : 'passwordError',
    ],
    [entry.accountConfirm !== password, 'accountConfirm', 'confirmError'],
  ]
  const registration: Check[] = [
    [username !== '' && !isUsername(username), 'accountUsername', 'usernameError'],
    [isLearner && !username && !email, 'accountUsername', 'idRequired'],
    [
      name.length > 120 || (!isLearner && name.length < 2),
      'accountName',
      isLearner ? 'individualNameError' : 'nameError',
    ],
    [(!isLearner || phone !== '') && !isPhone(phone), 'accountPhone', 'phoneError'],
    [(!isLearner || email !== '') && !isEmail(email), 'accountEmail', 'emailError'],
    ...newPassword,
  ]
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
      [!isUsername(entry.recoverUsername.trim()), 'recoverUsername', 'usernameError'],
      [!entry.recoverCode.trim(), 'recoverCode', 'recoveryRequired'],
      ...newPassword,
    ],
    reset: newPassword,
    verify: [],
    session: [],
  }
  const [fault] = checks[view].filter(([fails]) => fails)
  return fault && { field: fault[1], text: fault[2] }
}
