import { serves } from '../common/boards'
import { westernDigits } from '../common/text'
import type { NewStudent, Request, ResultPayload, WrongAnswer } from './protocol'

export { westernDigits }

// What a value must look like, for the pages that send it and the service that takes it. Lengths count UTF-16 units.

/** The longest texts of an account. */
export const longest = { name: 120, studentCode: 60, email: 254, password: 128, token: 2048 }

/** The shortest passwords: staff see the results of a whole school. */
export const shortestPassword = { learner: 4, staff: 12 }

export const isStaff = (role: unknown, isOwner: boolean): boolean => role === 'school' || isOwner

/** Whether an account is one learner's, not a school's. */
export const isLearner = (role: unknown): role is 'student' | 'individual' =>
  role === 'student' || role === 'individual'

/** Whom an account acts for: its own learner, or the school whose children share it. */
export const actorIdOf = (schoolId: string | undefined, learnerId?: string): string =>
  learnerId ? `student:${learnerId}` : `school:${schoolId}`

/** The most students that are created at once. */
export const mostStudents = 1000

/** How many rows of a list are asked for at once, and the most that the service gives. */
export const rowsAtOnce = { usual: 50, most: 100 }

/** The most results that a school takes home at once. */
export const mostExported = 10_000

type Fields = Record<string, unknown>

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const isBlank = (text: string) => text.trim() === ''

export const isText = (value: unknown, most: number): value is string =>
  typeof value === 'string' && value.length <= most

export const isUuid = (value: unknown): value is string =>
  typeof value === 'string' && /^[\da-f]{8}-[\da-f]{4}-[1-8][\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/i.test(value)

/** A name or code in the one form in which names are kept and compared. */
export const tidy = (text: string): string => text.trim().normalize('NFC')

export const isName = (value: unknown): value is string => isText(value, longest.name) && !isBlank(value)

/** A page must be able to show it on one line. */
const isLine = (text: string, most: number): boolean =>
  // biome-ignore lint/suspicious/noControlCharactersInRegex: these are what a line must not hold
  text.length <= most && !/[\x00-\x1f\x7f]/.test(text)

/** As people fill it in, for an account or for who plays under it. */
export const isAccountName = (text: string): boolean => text !== '' && isLine(text, longest.name)

/** As children type it under their school's account, where they may also leave it out. */
export const isTypedCode = (text: string): boolean => isLine(text, longest.studentCode)

/** A name whose Hindi was lost on its way reads "???? K."; accounts from before this rule may have such names. */
export const hasItsLetters = (text: string): boolean => /\p{L}/u.test(text) && !/\?\?|\uFFFD/.test(text)

/** The classes, as texts. */
export const grades = Array.from({ length: 12 }, (_, place) => String(place + 1))

export const isGrade = (value: unknown): boolean =>
  (typeof value === 'string' || typeof value === 'number') && grades.includes(String(value))

export const isUsername = (text: string): boolean => /^[A-Za-z0-9][A-Za-z0-9._-]{2,31}$/.test(text)

const isStudentCode = (text: string): boolean => text.length <= longest.studentCode && /^[A-Z0-9._-]+$/.test(text)

/** At least `least` characters as a person counts them. */
export const isPassword = (value: unknown, least: number): value is string =>
  isText(value, longest.password) && !isBlank(value) && [...value].length >= least

export const isEmail = (text: string): boolean =>
  text.length <= longest.email && /^[!-?A-~]+@[!-?A-~]+\.[!-?A-~]+$/.test(text)

/** A user ID, roll number or code as it is meant, whatever keyboard it was typed on. */
export const tidyCode = (text: string): string => westernDigits(text.trim())

/** An address as it is meant: copied from a list or a letter, it brings the signs around it along. */
export const tidyEmail = (text: string): string => westernDigits(text.replace(/^[<>,;.\s]+|[<>,;.\s]+$/g, ''))

/** What people sign in with, as it is meant. Letters keep the parts of a user ID apart: "dps. rohtak". */
export const tidyIdentity = (text: string): string =>
  text.includes('@') ? tidyEmail(text) : tidyCode(text).replace(/\.\s+/g, '.')

export const tidyPhone = (text: string): string => westernDigits(text.replace(/[\s()-]/g, ''))

/** Ten Indian digits, or a whole number with its country's code. */
const isPhone = (text: string): boolean => /^([1-9]\d{9}|\+[1-9]\d{6,14})$/.test(text)

export type StudentProblem = 'nameInvalid' | 'gradeInvalid' | 'codeInvalid' | 'usernameInvalid' | 'childPasswordInvalid'

const failed = <Problem>(checks: [holds: boolean, problem: Problem][]) =>
  checks.filter(([holds]) => !holds).map(([, problem]) => problem)

/** What is wrong with a student to be created, in the order of the fields. */
export function studentProblems({ name, grade, studentCode, username, password }: NewStudent): StudentProblem[] {
  return failed<StudentProblem>([
    [isAccountName(name) && hasItsLetters(name), 'nameInvalid'],
    [isGrade(grade), 'gradeInvalid'],
    [!studentCode || isStudentCode(studentCode), 'codeInvalid'],
    [!username || isUsername(username), 'usernameInvalid'],
    [!password || isPassword(password, shortestPassword.learner), 'childPasswordInvalid'],
  ])
}

export type RegistrationProblem = 'usernameInvalid' | 'idMissing' | 'nameInvalid' | 'phoneInvalid' | 'emailInvalid'

/**
 * What is wrong with a registration, in the order of the fields. A school must be known by name and within reach; a
 * learner needs no more than a user ID or an e-mail address, from which the page makes a name for whoever gives none.
 */
export function registrationProblems({
  accountType,
  username,
  name,
  phone,
  email,
}: Omit<Request<'POST register'>, 'password' | 'grade'>): RegistrationProblem[] {
  const isLearner = accountType === 'individual'
  return failed<RegistrationProblem>([
    [!username || isUsername(username), 'usernameInvalid'],
    [!isLearner || Boolean(username || email), 'idMissing'],
    [isLearner ? !name || isAccountName(name) : name.length > 1 && isAccountName(name), 'nameInvalid'],
    [phone ? isPhone(phone) : isLearner, 'phoneInvalid'],
    [email ? isEmail(email) : isLearner, 'emailInvalid'],
  ])
}

// Devices check with this, too, what waits on them, and one game with a field that they don't know holds up all others. A
// tab of the release before may find it there. So a new field is only accepted in one release and sent from the next one
// on; and it is never required, for games without it wait for months.
const resultFields: Record<keyof ResultPayload, true> = {
  attemptId: true,
  studentName: true,
  studentCode: true,
  grade: true,
  board: true,
  score: true,
  total: true,
  wrong: true,
  chapter: true,
  topic: true,
  level: true,
  timerSeconds: true,
  lang: true,
  startedAt: true,
  finishedAt: true,
}

/** A copy of a finished game, or null when anything about it is wrong. */
export function resultPayload(value: unknown): ResultPayload | null {
  const result = copy(value)
  const fields = Object.keys(resultFields)
  if (!isRecord(result) || !Object.keys(result).every(field => fields.includes(field))) return null
  const { attemptId, studentName, grade, board, score, total, wrong } = result
  const holds =
    isUuid(attemptId) &&
    isName(studentName) &&
    (isGrade(grade) || grade === 'tables') &&
    serves(board, String(grade)) &&
    isWhole(total, 1, 100) &&
    isWhole(score, 0, total) &&
    Array.isArray(wrong) &&
    wrong.length === total - score &&
    wrong.every(isWrongAnswer)
  return holds ? (result as unknown as ResultPayload) : null
}

function copy(value: unknown): unknown {
  try {
    return JSON.parse(JSON.stringify(value))
  } catch {
    return null
  }
}

const isWhole = (value: unknown, least: number, most: number): value is number =>
  Number.isInteger(value) && (value as number) >= least && (value as number) <= most

function isWrongAnswer(value: unknown): value is WrongAnswer {
  if (!isRecord(value) || Object.keys(value).length !== 4) return false
  const { question, chosen, correct, why } = value
  return (
    isText(question, 3000) &&
    question !== '' &&
    isText(chosen, 2000) &&
    isText(correct, 2000) &&
    correct !== '' &&
    correct !== chosen &&
    isText(why, 6000)
  )
}
