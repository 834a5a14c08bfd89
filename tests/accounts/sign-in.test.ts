/*
 * Pins down which field of a sign-in form is reported first, and with which word. Each form has a
 * smallest entry that firstFault accepts, and the faulty cases are made by changing that entry. A
 * refusal is thus due to the change alone, and a new required field would show up in the test of
 * accepted entries.
 */
import { expect, test } from 'vitest'
import { type Entry, type Field, firstFault, type View } from '../../src/accounts/sign-in/faults'
import type { Word } from '../../src/accounts/sign-in/words'

/**
 * Has every field, so that a form is also tried with the fields it does not use left empty.
 */
const empty: Entry = {
  accountUsername: '',
  accountName: '',
  accountGrade: '',
  accountEmail: '',
  accountPhone: '',
  recoverUsername: '',
  recoverCode: '',
  accountPassword: '',
  accountConfirm: '',
}
/**
 * Fills both password fields alike, so that a short password is not reported as a wrong
 * confirmation.
 */
const twice = (password: string) => ({ accountPassword: password, accountConfirm: password })

/** The least that each form accepts. */
const accepted: Record<Exclude<View, 'verify' | 'session'>, [Partial<Entry>, leastPassword: number]> = {
  login: [{ accountEmail: 'abc', accountPassword: 'x' }, 4],
  learner: [{ accountUsername: 'abc', ...twice('1234') }, 4],
  school: [{ accountName: 'DP', accountEmail: 'a@b.in', accountPhone: '(98765) 432-10', ...twice('twelve chars') }, 12],
  forgot: [{ accountEmail: 'a@b.in' }, 4],
  recover: [{ recoverUsername: 'abc', recoverCode: 'X', ...twice('1234') }, 4],
  reset: [{ accountPassword: '1234', accountConfirm: '१२३४' }, 4], // nobody sees the digits behind the dots
}

// Signing in takes a password of one letter although the least is 4, as the length matters only
// where a password is chosen.
test.each(Object.entries(accepted))('the form "%s" accepts the least it needs', (view, [entry, least]) => {
  expect(firstFault(view as View, { ...empty, ...entry }, least)).toBeUndefined()
})

// A blank, a semicolon or angle brackets around the name do not stop a sign-in.
test.each(['dps. rohtak', 'principal@neem.example; ', '<principal@neem.example>'])(
  'who signs in as "%s", copied from a letter or a list, is let on',
  accountEmail => {
    expect(firstFault('login', { ...empty, accountEmail, accountPassword: 'x' }, 4)).toBeUndefined()
  },
)

// Where two fields are wrong, the expected one shows the order of checks: for a school, phone
// comes before email. Blanks do not count towards a name, so D between blanks is too short.
test.each<[keyof typeof accepted, Partial<Entry>, Field, Word]>([
  ['login', { accountEmail: ' ' }, 'accountEmail', 'idRequired'],
  ['login', { accountEmail: 'ab' }, 'accountEmail', 'usernameError'],
  ['login', { accountEmail: 'a@b' }, 'accountEmail', 'emailError'],
  ['login', { accountPassword: '' }, 'accountPassword', 'passwordRequired'],
  ['learner', { accountUsername: '' }, 'accountUsername', 'idRequired'],
  ['learner', { accountUsername: 'आशा', accountPassword: '' }, 'accountUsername', 'usernameError'],
  ['learner', { accountName: 'n'.repeat(121) }, 'accountName', 'nameError'],
  ['learner', { accountPhone: '12345' }, 'accountPhone', 'phoneError'],
  ['learner', { accountEmail: 'asha @example.in' }, 'accountEmail', 'emailError'],
  ['learner', twice('123'), 'accountPassword', 'childPasswordHint'],
  ['learner', { accountConfirm: '1235' }, 'accountConfirm', 'confirmError'],
  ['school', { accountName: ' D ', accountPhone: '' }, 'accountName', 'nameError'],
  ['school', { accountPhone: '', accountEmail: '' }, 'accountPhone', 'phoneError'],
  ['school', { accountPhone: '0987654321' }, 'accountPhone', 'phoneError'],
  ['school', { accountPhone: '+123456' }, 'accountPhone', 'phoneError'],
  ['school', { accountEmail: '' }, 'accountEmail', 'emailError'],
  ['school', twice('eleven char'), 'accountPassword', 'passwordError'],
  ['school', twice(' '.repeat(12)), 'accountPassword', 'passwordError'],
  ['forgot', { accountEmail: 'asha' }, 'accountEmail', 'emailError'],
  ['recover', { recoverUsername: '', recoverCode: '' }, 'recoverUsername', 'usernameError'],
  ['recover', { recoverCode: ' ' }, 'recoverCode', 'recoveryRequired'],
  ['reset', { accountPassword: '' }, 'accountPassword', 'childPasswordHint'],
])('the form "%s" with %o is stopped at %s: %s', (view, change, field, text) => {
  // The change is spread last, so it overrides the accepted entry; the least password length stays
  // that of the form, 12 for a school and 4 elsewhere.
  const [entry, least] = accepted[view]
  expect(firstFault(view, { ...empty, ...entry, ...change }, least)).toEqual({ field, text })
})
