/*
 * Checks what the letters repeat of a name and user ID that a stranger may have typed, and whom
 * they tell about further accounts. `shown` cuts the name, and the user ID if its line follows,
 * out of the finished text. Numbers and addresses must vanish, while ordinary names that resemble
 * them stay.
 */
import { describe, expect, test } from 'vitest'
import { knownLetter, welcomeLetter } from '../../service/school/letters'

const page = () => 'https://maths.example/school'
const learner = { accountType: 'individual', name: 'मीरा' } as const

/** What a letter says of the account that it was sent for. */
const shown = (name: string, username?: string) =>
  /(?<=Name: ).*(\nUser ID: .*)?/.exec(welcomeLetter(page, { ...learner, name, username }).text)?.[0]

// A rare ending is not cut out: a space after the dot keeps the name readable but breaks the link.
describe('a stranger advertises with no', () => {
  test.each([
    ['phone number', 'School No. 2, फ़ोन 98765.43210', 'School No. 2, फ़ोन …'],
    ['phone number between words', 'Loans 98765 call 43210 now', 'Loans … now'],
    ['phone number in other digits', 'ऋण ९८७६५४३२१०, ❾❽❼❻❺ ❹❸❷❶⓿', 'ऋण …'],
    ['web address', 'Loans LOANS.COM wa.me/now http://loans', 'Loans … … …'],
    ['web address in other signs', 'loans．com loans。com loans.\u200bcom', '… … …'],
    ['link of a rare kind', 'займ.рф ऋण.भारत loans.example', 'займ. рф ऋण. भारत loans. example'],
    ['mail address', 'Loans LOANS＠X.IN loans﹫x', 'Loans … …'],
  ])('%s', (_, name, left) => expect(shown(name)).toBe(left))

  // Such a user ID is not shortened; its whole line is missing.
  test.each(['CALL-98765-43210', 'call98765a43210', 'loans.com'])('user ID %s', id => {
    expect(shown('Elm', id)).toBe('Elm')
  })
})

// Short numbers, years, dots, slashes and the zero-width joiner belong to real names, so a broader
// filter would fail here.
test.each([
  'Govt. Sr. Sec. School No. 12, Sector 14, Chandigarh 160014',
  'D.A.V. School (1886-1986)',
  'रा.व.मा.वि./रा.प्रा.वि. सेक्टर 14',
  'Boys/Girls School',
  'Asha D/o Ram',
  'क्\u200dषमा',
])('the name %s stays whole', name => expect(shown(name)).toBe(name))

// These have eight and nine digits, the refused ones above ten.
test.each(['ravi12082013', 'dps-2024-25-017'])('the user ID %s stays whole', id => {
  expect(shown('Elm', id)).toBe(`Elm\nUser ID: ${id}`)
})

test('who registers a child learns how the next one gets an account, and no school does', () => {
  // True only if a letter says it in both languages.
  const isTold = (accountType: 'individual' | 'institution') =>
    [welcomeLetter(page, { ...learner, accountType }), knownLetter(page, accountType)].map(
      ({ text }) => text.includes('दूसरे बच्चे') && text.includes('another child'),
    )
  expect(isTold('individual')).toEqual([true, true])
  expect(isTold('institution')).toEqual([false, false])
})
