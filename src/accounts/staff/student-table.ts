/*
 * Builds a table of students from one list of columns, which supplies both the heading row and the
 * cells, so the two can't drift apart.
 */
import { h } from '../../common/dom'
import type { Text } from '../../common/text'
import type { NewStudent } from '../protocol'
import { words } from './student-words'

/**
 * Students beyond this number are left out of the table, but stay in the caller's array.
 */
export const rowsShown = 20

/** A table on a desk, cards on a phone, where each cell carries its heading. */
export function studentTable(students: readonly NewStudent[], hasPins: boolean) {
  // Made anew in each call, so the PIN column added below never carries over to the next table.
  const columns: [Text, (student: NewStudent & { pin?: string }) => Text, string?][] = [
    [words.name, ({ name }) => name],
    [words.grade, ({ grade }) => grade],
    [words.code, ({ studentCode }) => studentCode || words.emptyCode],
    [words.username, ({ username }) => username || words.emptyCode],
  ]
  if (hasPins) columns.push([words.pin, ({ pin }) => pin ?? '', 'pin'])
  // Screen readers get headings from the `th` cells; the copy inside each cell is hidden from
  // them.
  return h(
    'table',
    {},
    h('thead', {}, h('tr', {}, ...columns.map(([label]) => h('th', { scope: 'col' }, label)))),
    h(
      'tbody',
      {},
      ...students
        .slice(0, rowsShown)
        .map(student =>
          h(
            'tr',
            {},
            ...columns.map(([label, value, className = '']) =>
              h(
                'td',
                { className },
                h('span', { className: 'column', ariaHidden: 'true' }, label),
                h('span', {}, value(student)),
              ),
            ),
          ),
        ),
    ),
  )
}
