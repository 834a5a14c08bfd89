import type { BoardId, NewStudent, ResultPayload, WrongAnswer } from './protocol'

// What a value must look like, for the pages that send it and the service that takes it. Lengths count UTF-16 units.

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

export const isName = (value: unknown): value is string => isText(value, 120) && !isBlank(value)

/** As people fill it in for an account; a page must be able to show it on one line. */
// biome-ignore lint/suspicious/noControlCharactersInRegex: these are what a name must not hold
export const isAccountName = (text: string): boolean => /^[^\x00-\x1f\x7f]{1,120}$/.test(text)

export const isGrade = (value: unknown): boolean =>
  (typeof value === 'string' || typeof value === 'number') && /^([1-9]|1[0-2])$/.test(String(value))

export const isUsername = (text: string): boolean => /^[A-Za-z0-9][A-Za-z0-9._-]{2,31}$/.test(text)

export const isStudentCode = (text: string): boolean => /^[A-Z0-9._-]{1,60}$/.test(text)

/** At least `least` characters as a person counts them. */
export const isPassword = (value: unknown, least: number): value is string =>
  isText(value, 128) && !isBlank(value) && [...value].length >= least

export const isEmail = (text: string): boolean => text.length <= 254 && /^[!-?A-~]+@[!-?A-~]+\.[!-?A-~]+$/.test(text)

export const tidyPhone = (text: string): string => text.replace(/[\s()-]/g, '')

/** Ten Indian digits, or a whole number with its country's code. */
export const isPhone = (text: string): boolean => /^([1-9]\d{9}|\+[1-9]\d{6,14})$/.test(text)

export type StudentProblem = 'nameInvalid' | 'gradeInvalid' | 'codeInvalid' | 'usernameInvalid' | 'childPasswordInvalid'

/** What is wrong with a student to be created, in the order of the fields. */
export function studentProblems({ name, grade, studentCode, username, password }: NewStudent): StudentProblem[] {
  const checks: [boolean, StudentProblem][] = [
    [isAccountName(name), 'nameInvalid'],
    [isGrade(grade), 'gradeInvalid'],
    [!studentCode || isStudentCode(studentCode), 'codeInvalid'],
    [!username || isUsername(username), 'usernameInvalid'],
    [!password || isPassword(password, 4), 'childPasswordInvalid'],
  ]
  return checks.filter(([holds]) => !holds).map(([, problem]) => problem)
}

const resultFields = new Set<string>([
  'attemptId',
  'studentName',
  'studentCode',
  'grade',
  'board',
  'score',
  'total',
  'wrong',
  'chapter',
  'topic',
  'level',
  'timerSeconds',
  'lang',
  'startedAt',
  'finishedAt',
] satisfies (keyof ResultPayload)[])

/** A copy of a finished game, or null when anything about it is wrong. */
export function resultPayload(value: unknown): ResultPayload | null {
  const result = copy(value)
  if (!isRecord(result) || !Object.keys(result).every(field => resultFields.has(field))) return null
  const { attemptId, studentName, grade, board, score, total, wrong } = result
  const holds =
    isUuid(attemptId) &&
    isName(studentName) &&
    (isGrade(grade) || grade === 'tables') &&
    isBoardFor(board, grade) &&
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

const isBoardFor = (board: unknown, grade: unknown): board is BoardId =>
  board === 'ncert' || board === 'haryana' || (board === 'brisca' && String(grade) === '1')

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
