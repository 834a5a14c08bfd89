import { h } from '../../common/dom'
import type { Text } from '../../common/text'
import { gradeLabel, joined, labelled } from '../labels'
import type { NewStudent, StudentRecord } from '../protocol'
import { isPassword, isRecord, shortestPassword } from '../rules'
import { csvFile } from './csv'
import { words } from './student-words'

// Students as staff see them: cards in the list, tables of a class, and files to take home.

export const rowsShown = 20

const text = (value: unknown) => String(value ?? '')

/** The students of an answer; what the service left out is an empty text. */
export const shownStudents = (sent: unknown): StudentRecord[] =>
  (Array.isArray(sent) ? sent : []).filter(isRecord).map(student => ({
    id: text(student.id),
    name: text(student.name),
    grade: text(student.grade),
    username: text(student.username),
    studentCode: text(student.studentCode),
    active: student.active === true,
    createdAt: text(student.createdAt),
    ...(isPassword(student.pin, shortestPassword.learner) && { pin: student.pin }),
  }))

type Change = (student: StudentRecord) => unknown

export function studentCard(student: StudentRecord, resetPin: Change, changeStatus: Change): HTMLElement {
  const { name, grade, studentCode, username, active } = student
  return h(
    'li',
    { className: 'card', id: student.id },
    h(
      'div',
      { className: 'title' },
      h('h3', {}, name),
      h('span', { className: active ? 'badge' : 'badge off' }, active ? words.active : words.inactive),
    ),
    h('p', { className: 'hint' }, joined(gradeLabel(grade), studentCode && labelled(words.code, studentCode))),
    ...(username ? [h('p', {}, joined(words.username, username))] : []),
    h(
      'div',
      { className: 'actions' },
      h('button', { type: 'button', className: 'outline reset-pin', onclick: () => resetPin(student) }, words.resetPin),
      h(
        'button',
        { type: 'button', className: active ? 'plain warning' : 'plain', onclick: () => changeStatus(student) },
        active ? words.deactivate : words.activate,
      ),
    ),
  )
}

type Column = [heading: Text, cell: (student: NewStudent & { pin?: string }) => Text, className?: string]

const columns: Column[] = [
  [words.name, ({ name }) => name, 'name'],
  [words.grade, ({ grade }) => grade],
  [words.code, ({ studentCode }) => studentCode || words.emptyCode],
  [words.username, ({ username }) => username || words.emptyCode],
]
const pinColumn: Column = [words.pin, ({ pin = '' }) => pin, 'pin']

/** The first students of a class: a table on a desk, cards on a phone, where each cell carries its heading. */
export function studentTable(students: readonly NewStudent[], hasPins: boolean): HTMLElement {
  const shown = hasPins ? [...columns, pinColumn] : columns
  const headings = shown.map(([heading]) => h('th', { scope: 'col' }, heading))
  const rows = students.slice(0, rowsShown).map(student => {
    const cells = shown.map(([heading, cell, className = '']) =>
      h('td', { className }, h('span', { className: 'column' }, heading), h('span', {}, cell(student))),
    )
    return h('tr', {}, ...cells)
  })
  return h('table', {}, h('thead', {}, h('tr', {}, ...headings)), h('tbody', {}, ...rows))
}

/** What each student signs in with, as the school hands it out. */
export const credentialsCsv = (schoolCode: string, students: readonly StudentRecord[]): Blob =>
  csvFile(
    students.map(({ studentCode, name, grade, pin, username }) => ({
      schoolCode,
      studentCode,
      name,
      grade,
      pin,
      username,
    })),
    'pin',
  )

/** A class list to fill in. */
export const sampleCsv = (): Blob =>
  csvFile([{ name: 'Example Student', grade: '5', studentCode: 'ROLL-01', username: '' }])
