import { expect, test } from 'vitest'
import { checked, parseCsv, readClassList } from '../../src/accounts/staff/import'
import { sampleCsv } from '../../src/accounts/staff/roster'

test.each([
  [
    'name,grade\r\nआशा,5\r\n',
    [
      ['name', 'grade'],
      ['आशा', '5'],
    ],
  ],
  ['a\rb\n\n , \nc', [['a'], ['b'], ['c']]],
  ['"a, ""b""\nc" \t,d', [['a, "b"\nc', 'd']]],
  ['', []],
])('%j is read as its cells', (text, rows) => expect(parseCsv(text)).toEqual(rows))

test.each(['a"b', ' "a"', '"a" b', '"a""', '"a"b"'])('%j is refused', text => expect(() => parseCsv(text)).toThrow())

const header = ['Name', 'GRADE', 'Roll', 'username']
const texts = (rows: string[][]) => checked(rows).problems.map(({ text, row }) => `${row ?? ''}${text}`)

test('a class list is taken column by column, and every fault is told with its row', () => {
  expect(checked([header, [' आशा ', '5', 'r-1\uFEFF', 'Asha.K?']])).toEqual({
    students: [{ name: 'आशा', grade: '5', studentCode: 'R-1', username: 'asha.k' }],
    problems: [],
  })
  expect(checked([header, ['विद्या', '१०', '००७', 'vidya०१']]).students).toEqual([
    { name: 'विद्या', grade: '10', studentCode: '007', username: 'vidya01' },
  ])
  const rows = [
    ['', '13', 'क', 'x'],
    ['Bela', '3', 'R-1', 'bela'],
    ['Chand', '3', 'r-1', 'BELA'],
    ['Dev', '3'],
    ['Esha', '3', '', '', ''],
  ]
  expect(texts([header, ...rows])).toEqual([
    ...['2nameInvalid', '2gradeInvalid', '2codeInvalid', '2usernameInvalid'],
    ...['4codeDuplicate', '4usernameDuplicate', '5headers', '6headers'],
  ])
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

test('a file must be CSV in UTF-8', async () => {
  const latin = new Uint8Array([...'name,grade\nJos'].map(letter => letter.charCodeAt(0)).concat(0xe9))
  const problemOf = async (file: File) => (await readClassList(file)).problems[0]?.text
  expect(await problemOf(new File(['name,grade\na,1'], 'class.xlsx'))).toBe('fileLimit')
  expect(await problemOf(new File([' '.repeat(2 ** 21 + 1)], 'class.csv'))).toBe('fileLimit')
  expect(await problemOf(new File([latin], 'class.csv'))).toBe('invalidCsv')
  expect(await problemOf(new File(['\uFEFFname,grade\na,1'], 'CLASS.CSV'))).toBeUndefined()
  for (const text of ['name;grade\na;1', '"name";"grade"\n"a, b";"1"', '\n name\tgrade\na\t1'])
    expect(await problemOf(new File([text], 'class.csv'))).toBe('separators')
  expect(await problemOf(new File(['name,grade\na;b,1'], 'class.csv'))).toBeUndefined()
})

test('the list that teachers get to fill in can be read', async () => {
  const student = { name: 'Example Student', grade: '5', studentCode: 'ROLL-01', username: '' }
  expect(await readClassList(new File([sampleCsv()], 'list.csv'))).toEqual({ students: [student], problems: [] })
})
