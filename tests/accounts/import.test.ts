/*
 * Follows a class list from raw text to students. parseCsv splits the text into cells, checked
 * turns rows into students or problems, and readClassList does both for a file after looking at
 * its name, size, encoding and separators. Some faults belong to one row, while others refuse the
 * list as a whole. The hardest cases are IDs that a spreadsheet has turned into dates or numbers,
 * and names whose letters were lost or garbled on the way.
 */
import { expect, test } from 'vitest'
import { checked, parseCsv, readClassList } from '../../src/accounts/staff/import'
import { sampleCsv } from '../../src/accounts/staff/roster'

// Rows of nothing but blanks vanish and empty cells at the end of a row are cut, but an empty cell
// before a filled one stays, since it holds its column's place.
test.each([
  [
    'name,grade\r\nआशा,5\r\n',
    [
      ['name', 'grade'],
      ['आशा', '5'],
    ],
  ],
  ['a\rb\n\n , \nc', [['a'], ['b'], ['c']]],
  ['a,, \n,b,""', [['a'], ['', 'b']]],
  ['"a, ""b""\nc" \t,d', [['a, "b"\nc', 'd']]],
  ['', []],
])('%j is read as its cells', (text, rows) => expect(parseCsv(text)).toEqual(rows))

test.each(['a"b', ' "a"', '"a" b', '"a""', '"a"b"'])('%j is refused', text => expect(() => parseCsv(text)).toThrow())

const header = ['Name', 'GRADE', 'Roll', 'username']
/**
 * Joins row and problem into one word, such as 4codeDuplicate; a problem of the whole list has no
 * number. The header counts as row 1, so the first student is in row 2.
 */
const texts = (rows: string[][]) => checked(rows).problems.map(({ text, row }) => `${row ?? ''}${text}`)

test('a class list is taken column by column, and every fault is told with its row', () => {
  expect(checked([header, [' आशा ', '5', 'r-1\uFEFF', 'Asha.K?']])).toEqual({
    students: [{ name: 'आशा', grade: '5', studentCode: 'R-1', username: 'asha.k' }],
    problems: [],
  })
  expect(checked([header, ['विद्या', '१०', '००७', 'vidya०१']]).students).toEqual([
    { name: 'विद्या', grade: '10', studentCode: '007', username: 'vidya01' },
  ])
  // R-1 and r-1 clash, as do bela and BELA, because case does not count; the later row gets the
  // blame. Dev lacks a class, and Esha has a cell beyond the last column.
  const rows = [
    ['', '13', 'क', 'x'],
    ['Bela', '3', 'R-1', 'bela'],
    ['Chand', '3', 'r-1', 'BELA'],
    ['Dev'],
    ['Esha', '3', '', '', 'new'],
  ]
  expect(texts([header, ...rows])).toEqual([
    ...['2nameInvalid', '2gradeInvalid', '2codeInvalid', '2usernameInvalid'],
    ...['4codeDuplicate', '4usernameDuplicate', '5gradeInvalid', '6headers'],
  ])
})

test('a class is read as spreadsheets save it: short of commas in places, and with blanks beside the table', () => {
  // Only the first 16 rows carry the commas for the two empty columns; the rest end after the
  // class.
  const rows = Array.from({ length: 1000 }, (_, place) => `Child ${place},5${place < 16 ? ',,' : ''}`)
  const blanks = ', '.repeat(500)
  // Added rows replace as many from the start, so the list keeps 1000 students and its last one is
  // in row 1001.
  const list = (header: string, ...more: string[]) =>
    checked(parseCsv([header, ...rows.slice(more.length), ...more].join('\n')))
  for (const header of ['name,grade,roll,username', `name,grade,roll,username${blanks}`]) {
    expect(list(header)).toMatchObject({ students: { length: 1000 }, problems: [] })
    // Blank cells beyond the table are ignored, but a word out there has no column and is
    // reported.
    expect(list(header, `Zoya,5${blanks}`, 'Yash,5,,,,left').problems).toEqual([{ text: 'headers', row: 1001 }])
  }
  // An empty heading between two named ones is a fault, unlike blanks after the last.
  expect(texts(parseCsv('name,,grade\nAsha,,5'))).toEqual(['headers'])
})

const rolls = (...ids: string[]) => texts([header, ...ids.map(id => ['Asha', '5', id])])
const userIds = (...ids: string[]) => texts([header, ...ids.map(id => ['Asha', '5', '', id])])

test.each([
  ['idIsDate', '05-Jan 5-Jan 13-May May-13 05-Jan-26 05-Sept ०५-०१-२०२६ 05-01-2026 13-05-2026 01-02-2003'],
  ['idIsDate', '05/01/2026 5/13/2026 1/2/03 05-जनवरी मई-13 05-फ़र॰ ########'],
  ['idIsNumber', '1.23457E+11 1.20E+06 1E+11 1.20E-05 0.00005'],
])('%s: %s', (problem, ids) => {
  for (const id of ids.split(' ')) {
    // The same ID is given twice, yet only the date or number is reported and no duplicate: IDs
    // that were changed into the same text may have differed before.
    expect(rolls(id, id), id).toEqual([`2${problem}`, `3${problem}`])
    expect(userIds(id), id).toEqual([`2${problem}`])
  }
})

test('IDs that only look like dates or numbers are taken', () => {
  // Several of these differ from a refused ID by little: 05-JAN is taken where 05-Jan is not, and
  // 5-1-2026 where 05-01-2026 is not.
  const real = '5-1 12-05 10-A-05 2026-001 2026-05-12 05-01-26 12E5 5E-05 123-2026 05-JAN 5-1-2026 1.5 2-MARIGOLD'
  for (const id of real.split(' ')) expect(rolls(id), id).toEqual([])
  for (const id of ['may', 'june-12', 'may-12', '05-jan', 'Mary-12', 'Jan2026']) expect(userIds(id), id).toEqual([])
})

test('class, roll number and year are no date where others of the list show it', () => {
  const numbers = (many: number, write: (roll: number) => string) =>
    Array.from({ length: many }, (_, place) => write(place + 1))
  const padded = (roll: number) => `05-${String(roll).padStart(2, '0')}-2026`
  // The list runs to 05-40-2026, and from 05-32-2026 on no order of day and month makes a date, so
  // the earlier numbers are believed too.
  expect(rolls(...numbers(40, padded))).toEqual([])
  expect(userIds(...numbers(40, padded))).toEqual([])
  // Numbers such as 10-1-2026 lack the padding zero, which lets 10-10-2026 to 10-12-2026 pass with
  // them.
  expect(rolls(...numbers(12, roll => `10-${roll}-2026`))).toEqual([])
  // With 12 students each number fits a date, and nothing in the list speaks against it, so all 12
  // are reported.
  expect(rolls(...numbers(12, padded))).toHaveLength(12)
  // 5-1-2026 was typed: the spreadsheet left alone what it could not take for a date.
  expect(rolls(...numbers(40, roll => (roll < 13 ? padded(roll) : `5-${roll}-2026`)))).toHaveLength(12)
})

test.each([
  ['no rows', [], 'headers'],
  ['no class', [['name'], ['Asha']], 'headers'],
  [
    'a column twice',
    [
      ['name', 'grade', 'Name'],
      ['a', '1', 'b'],
    ],
    'headers',
  ],
  [
    'both words for a roll number',
    [
      ['name', 'grade', 'roll', 'studentCode'],
      ['a', '1', '', ''],
    ],
    'headers',
  ],
  [
    'an unknown column',
    [
      ['name', 'grade', 'email'],
      ['a', '1', ''],
    ],
    'headers',
  ],
  [
    'a word that means something to the program',
    [
      ['name', 'grade', 'constructor'],
      ['a', '1', ''],
    ],
    'headers',
  ],
  ['only a header', [['name', 'grade']], 'rowLimit'],
  ['1,001 students', [['name', 'grade'], ...Array(1001).fill(['a', '1'])], 'rowLimit'],
])('a list with %s is refused as a whole', (_, rows, problem) => expect(texts(rows)).toEqual([problem]))

test.each(['???? ????', '???? K.', '\uFFFD\uFFFD K.'])(
  'a list with "%s", which lost its letters, is refused as a whole',
  name => expect(texts(parseCsv(`name,grade\nAsha,1\n${name},1`))).toEqual(['3invalidCsv']),
)

test('a list with a name that was read in an old encoding is refused as a whole, and no name with an accent is', () => {
  // UTF-8 read with another table turns one letter into two or three odd signs. One such name is
  // enough to refuse the list, even beside a name that came through intact.
  const inOldEncoding = [
    'à¤°à¤¾à¤®',
    'K. à¤ªà¥\u008dà¤°à¤¿à¤¯à¤¾',
    '‡§∞‡§æ‡§Æ',
    'αñ░αñ╛αñ«',
    'à¨°à¨¾à¨®',
    'Ø§Ø\u00adÙ…Ø¯',
    'JosÃ©',
    'Jos√©',
    'Dâ€™Mello', // a curly apostrophe may be the only sign of the list that is not plain
    'D‚ÄôMello',
    'DΓÇÖMello',
    'Jos├⌐',
    'αªçαª¿',
    'Ó¬»Ó░',
    'Ù†ÛŒÙ„Ù…',
    'á±¥á±Ÿ',
    'Má»¹',
    'JOÃƒO',
    'K\u0081',
  ]
  for (const name of inOldEncoding)
    expect(texts(parseCsv(`name,grade\nराम,1\n${name},1`)), name).toEqual(['3invalidCsv'])
  // Here the header itself is garbled, so the problem has no row.
  expect(texts(parseCsv('ï»¿name,grade\nAsha,1'))).toEqual(['invalidCsv'])
  // Signs such as Ã, √ and ‡ occur here as well, so a single one must not condemn a list.
  const real = [
    'Adèle',
    'José',
    'Ngọc Hà',
    'IRMÃ',
    'IRMÃ’S',
    'D´Mello',
    'D’Mello',
    'Phan Thị Mỹ Hạnh',
    'Μαρία',
    'JOÃO',
    'Søren Ørsted',
    '√ राम',
    'Ram‡',
    'Nicolà – B',
  ]
  for (const name of real) expect(texts([header, [name, '1']]), name).toEqual([])
})

test('a file must be CSV in UTF-8', async () => {
  // A lone 0xe9 at the end is a letter in Latin-1 but an unfinished sequence in UTF-8.
  const latin = new Uint8Array([...'name,grade\nJos'].map(letter => letter.charCodeAt(0)).concat(0xe9))
  const problemOf = async (file: File) => (await readClassList(file)).problems[0]?.text
  expect(await problemOf(new File(['name,grade\na,1'], 'class.xlsx'))).toBe('fileLimit')
  // One byte more than 2 MiB, under a proper name, so only the size can be at fault.
  expect(await problemOf(new File([' '.repeat(2 ** 21 + 1)], 'class.csv'))).toBe('fileLimit')
  expect(await problemOf(new File([latin], 'class.csv'))).toBe('invalidCsv')
  expect(await problemOf(new File(['\uFEFFname,grade\na,1'], 'CLASS.CSV'))).toBeUndefined()
  for (const text of ['name;grade\na;1', '"name";"grade"\n"a, b";"1"', '\n name\tgrade\na\t1'])
    expect(await problemOf(new File([text], 'class.csv'))).toBe('separators')
  // A semicolon within a cell is no separator as long as commas divide the columns.
  expect(await problemOf(new File(['name,grade\na;b,1'], 'class.csv'))).toBeUndefined()
})

test('the list that teachers get to fill in can be read', async () => {
  const student = { name: 'Example Student', grade: '5', studentCode: 'ROLL-01', username: '' }
  expect(await readClassList(new File([sampleCsv()], 'list.csv'))).toEqual({ students: [student], problems: [] })
})
