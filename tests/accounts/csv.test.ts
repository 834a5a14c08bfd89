/*
 * Checks the bytes that the CSV writers hand over, from single cells up to the sign-in list and
 * the results report. The files are decoded back to text, so quoting, line ends and invisible
 * marks are compared as well.
 */
import { expect, test } from 'vitest'
import { csvFile } from '../../src/accounts/staff/csv'
import { resultsCsv } from '../../src/accounts/staff/results-report'
import { credentialsCsv } from '../../src/accounts/staff/roster'

/**
 * A decoder drops a leading byte order mark by default; ignoreBOM keeps it in the text, where the
 * tests expect it.
 */
const textOf = async (file: Blob) =>
  new TextDecoder('utf-8', { ignoreBOM: true }).decode(new Uint8Array(await file.arrayBuffer()))

// An apostrophe goes before a cell whose first sign after blanks could start a formula. An
// invisible mark goes behind text that would be changed into a date or number: 007 would lose its
// zeros, while 0.5 needs no mark.
test.each([
  ['A "good" day', '"A ""good"" day"'],
  ['5 - 3 = 2', '"5 - 3 = 2"'],
  ['=SUM(A1)', `"'=SUM(A1)"`],
  ['\0 \t-1', `"' \t-1"`],
  ['\u00a0@home', `"'\u00a0@home"`],
  ['+91 98765', `"'+91 98765"`],
  ['दो\nपंक्तियाँ', '"दो\nपंक्तियाँ"'],
  ['3/7', '"3/7\uFEFF"'],
  ['5E12', '"5E12\uFEFF"'],
  ['007', '"007\uFEFF"'],
  ['0.50', '"0.50\uFEFF"'],
  ['123456789012', '"123456789012\uFEFF"'],
  ['15 August', '"15 August\uFEFF"'],
  ['2:30 pm', '"2:30 pm\uFEFF"'],
  ['5 A', '"5 A\uFEFF"'],
  ['0.5', '"0.5"'],
  ['5A', '"5A"'],
  ['5A-12', '"5A-12"'],
  ['maya12', '"maya12"'],
  [0, '"0"'],
  ['\0', '""'],
  [null, '""'],
])('a spreadsheet shows %j as it is, and runs nothing', async (cell, written) => {
  // The second row has its keys in reverse, which shows that cells follow the column names and not
  // the order of keys.
  const file = csvFile([
    { a: cell, b: 'b' },
    { b: 'd', a: 'c' },
  ])
  expect(await textOf(file)).toBe(`\uFEFF"a","b"\r\n${written},"b"\r\n"c","d"\r\n`)
})

test('sign-in details keep roll numbers as they look, and passwords to the letter', async () => {
  const pupil = { id: '', name: 'मीरा', grade: '5', studentCode: '5-12', username: '007', active: true, createdAt: '' }
  const file = await textOf(credentialsCsv('5E1234', [{ ...pupil, pin: '007' }]))
  expect(file.split('\r\n')[1]).toBe('"5E1234\uFEFF","5-12\uFEFF","मीरा","5","007","007\uFEFF"')
})

test('results come with a row for each wrong answer, and one where there is none', async () => {
  const attempt = {
    ...{ id: '1', studentName: 'मीरा', studentCode: '7', grade: '5', board: 'ncert' },
    ...{ score: 0, total: 1, createdAt: '2026-12-01T10:00:00Z', wrongCount: 1 },
    wrong: [{ question: '3 × 4 = ?', chosen: null, correct: '12', why: '3 × 4 = 12' }],
  }
  const filters = { name: '', studentCode: '', class: '', board: '', from: '', to: '' }
  // The second attempt has no wrong answers and must still give a row, with its last four cells
  // empty.
  const attempts = [attempt, { ...attempt, score: 1, wrong: [] }]
  const school = { id: 's', name: 'ज्ञान भारती' }
  const file = await textOf(resultsCsv({ school, attempts, filters, lang: 'en', truncated: false }))
  expect(file.replaceAll('"', '').split('\r\n')).toEqual([
    '\uFEFFSchool,Student name,Student code,Class,Board,Board / syllabus,Score,Total,Date (UTC),' +
      'Incorrect question,Student answer,Correct answer,Working / reason',
    'ज्ञान भारती,मीरा,7,5,ncert,CBSE / NCERT,0,1,2026-12-01T10:00:00Z,3 × 4 = ?,No answer given,12,3 × 4 = 12',
    'ज्ञान भारती,मीरा,7,5,ncert,CBSE / NCERT,1,1,2026-12-01T10:00:00Z,,,,',
    '',
  ])
})
