import type { NewStudent, Taken } from '../protocol'
import { hasItsLetters, mostStudents, studentProblems, tidyCode } from '../rules'
import { isGarbled, spoiltIds } from './spoilt'
import type { problems } from './student-words'

// A class list as teachers keep it: a CSV file with a name and a class in each row.

const largestFile = 2 * 1024 * 1024

type Problem = { text: keyof typeof problems; row?: number }
export type ClassList = { students: NewStudent[]; problems: Problem[] }

const unreadable = (text: Problem['text']): ClassList => ({ students: [], problems: [{ text }] })

export async function readClassList(file: File): Promise<ClassList> {
  if (!/\.csv$/i.test(file.name) || file.size > largestFile) return unreadable('fileLimit')
  try {
    const text = new TextDecoder('utf-8', { fatal: true }).decode(await file.arrayBuffer())
    if (/^[^,\r\n]*[;\t]/.test(text.trimStart())) return unreadable('separators')
    return checked(parseCsv(text))
  } catch {
    return unreadable('invalidCsv')
  }
}

/**
 * The rows that hold anything, up to their last filled cell: spreadsheets add empty ones, or leave them out. Quotes
 * enclose whole cells; a file with stray ones is refused.
 */
export function parseCsv(text: string): string[][] {
  const rows: string[][] = []
  let row: string[] = []
  let cell = ''
  let state: 'plain' | 'quoted' | 'closed' = 'plain'
  const endCell = () => {
    row.push(cell)
    cell = ''
    state = 'plain'
  }
  const endRow = () => {
    endCell()
    while (row.length && !row[row.length - 1].trim()) row.pop()
    if (row.length) rows.push(row)
    row = []
  }
  for (let at = 0; at < text.length; at++) {
    const [character, next] = [text[at], text[at + 1]]
    if (state === 'quoted') {
      if (character !== '"') cell += character
      else if (next !== '"') state = 'closed'
      else {
        cell += '"'
        at++
      }
    } else if (character === ',') endCell()
    else if (character === '\n') endRow()
    else if (character === '\r') {
      if (next === '\n') at++
      endRow()
    } else if (state === 'closed') {
      if (character !== ' ' && character !== '\t') throw new Error('Text after a closing quote.')
    } else if (character !== '"') cell += character
    else if (cell) throw new Error('A quote inside a cell.')
    else state = 'quoted'
  }
  if (state === 'quoted') throw new Error('A quote that is never closed.')
  endRow()
  return rows
}

const columnOf = new Map<string, keyof NewStudent>([
  ['name', 'name'],
  ['grade', 'grade'],
  ['studentcode', 'studentCode'],
  ['roll', 'studentCode'],
  ['username', 'username'],
])

/** The students of a list, with everything that is wrong with it. */
export function checked([header = [], ...rows]: string[][]): ClassList {
  const columns = header.map(name => columnOf.get(name.trim().toLowerCase()))
  const isHeader = columns.every((column, place) => column && columns.indexOf(column) === place)
  if (header.some(isGarbled)) return unreadable('invalidCsv')
  if (!isHeader || !columns.includes('name') || !columns.includes('grade')) return unreadable('headers')
  if (!rows.length || rows.length > mostStudents) return unreadable('rowLimit')

  const found: Problem[] = []
  const [codes, usernames] = [new Set<string>(), new Set<string>()]
  const column = (name: keyof NewStudent) => rows.map(cells => (cells[columns.indexOf(name)] ?? '').trim())
  // The unseen sign behind them in our own files becomes a question mark where one is saved in an old encoding.
  const ids = (name: keyof NewStudent) => column(name).map(id => tidyCode(id.replace(/\?$/, '')))
  const [names, classes, rolls, userIds] = [column('name'), column('grade'), ids('studentCode'), ids('username')]
  const [spoiltRolls, spoiltUserIds] = [spoiltIds(rolls), spoiltIds(userIds)]
  const students = rows.map((cells, place) => {
    const spoilt = [spoiltRolls[place], spoiltUserIds[place]]
    const student = {
      name: names[place],
      grade: tidyCode(classes[place]),
      // Nothing more is to be said of an ID that nobody typed.
      studentCode: spoilt[0] ? '' : rolls[place].toUpperCase(),
      username: spoilt[1] ? '' : userIds[place].toLowerCase(),
    }
    const tell = (text: Problem['text']) => found.push({ text, row: rowOf(place) })
    if (cells.length > header.length) tell('headers')
    for (const problem of studentProblems(student)) tell(problem)
    for (const problem of spoilt) if (problem) tell(problem)
    if (isRepeated(student.studentCode, codes)) tell('codeDuplicate')
    if (isRepeated(student.username, usernames)) tell('usernameDuplicate')
    return student
  })
  const lost = students.findIndex(({ name }) => name && (!hasItsLetters(name) || isGarbled(name)))
  if (lost < 0) return { students, problems: found }
  return { students: [], problems: [{ text: 'invalidCsv', row: rowOf(lost) }] }
}

/** The rows in which the service found what others have already. */
export const takenRows = (taken: unknown): Problem[] =>
  (Array.isArray(taken) ? (taken as Taken[]) : []).map(({ place, code }) => ({ text: code, row: rowOf(place) }))

/** The header is row 1. */
const rowOf = (place: number) => place + 2

function isRepeated(value: string, seen: Set<string>): boolean {
  const isKnown = seen.has(value)
  if (value) seen.add(value)
  return isKnown
}
