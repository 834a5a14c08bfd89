/*
 * Tries PINs against the counter of wrong guesses and checks how many are really looked at before
 * the rest are refused. Each test opens its own school with fresh counts, in which all requests
 * come from one address and differ only in the account and in what the device keeps. `signIn`
 * turns the outcome into a word, and `guess` counts the answers `wrong`, since a refused guess
 * ends with a code instead. The last test leaves the counter out and looks at the device's memory
 * alone.
 */
import { setImmediate as afterOthers } from 'node:timers/promises'
import { expect, test } from 'vitest'
import { knownOn, withAccount } from '../../service/school/devices'
import { countGuesses } from '../../service/school/guesses'
import { hashing } from '../../service/school/secrets'
import type { Account } from '../../service/school/sessions'

const newAccount = (role: Account['role']) =>
  ({ id: crypto.randomUUID(), role, password: 'hash', schoolId: 'pine', schoolKind: 'institution' }) as Account
const pupils = Array.from({ length: 420 }, () => newAccount('student'))
const [meera, ravi, zoya] = pupils
const staff = newAccount('school')
const find = (id: string) => [staff, ...pupils].find(account => account.id === id)

/** What a device keeps on which these were signed in, the latest last. */
const deviceOf = (...accounts: Account[]) => accounts.reduce((kept, account) => withAccount(kept, account), '')

/** A school where all come from one address. */
function openSchool() {
  const { isRight, forget } = countGuesses()
  async function signIn(account: Account, device = '', isPin = true) {
    // Stands in for the slow comparison of a PIN: it answers `isPin` one turn later, so guesses
    // sent together are all under way at once.
    const check = () => afterOthers(isPin)
    const known = knownOn(device, account, find)
    const answer = isRight(account.id, { name: '192.0.2.1' }, known, check)
    return answer.then(
      isRight => (isRight ? 'in' : 'wrong'),
      ({ code }) => code,
    )
  }
  /** How many of so many wrong PINs at once are checked. */
  async function guess(account: Account, device = '', times = 15) {
    const answers = await Promise.all(Array.from({ length: times }, () => signIn(account, device, false)))
    return answers.filter(answer => answer === 'wrong').length
  }
  return { signIn, guess, forget }
}

test('computers that are wiped every night share a thousand wrong PINs, whatever was guessed on a laptop, with a pupil’s account or elsewhere in the school', async () => {
  const { guess } = openSchool()
  const [some, others] = [pupils.slice(3, 210), pupils.slice(210)]
  const [elsewhere, wiped] = [deviceOf(staff), deviceOf(staff, ...pupils.slice(200, 203))]
  const checked = []
  // The rows share one school, so each starts with the counts that the earlier ones left. In the
  // first, 207 pupils get 15 guesses each, 3105 in all, of which 1000 are checked. After that a
  // device that knows only `ravi` gets 10 more.
  for (const [group, device] of [
    [some, () => ''],
    [some, () => deviceOf(ravi)],
    [some, () => elsewhere],
    [others, () => wiped],
  ] as const) {
    let wrong = 0
    for (const pupil of group) wrong += await guess(pupil, device())
    checked.push(wrong)
  }
  expect(checked).toEqual([1000, 10, 1000, 1030])
})

test('one pupil at a school’s computer shuts few of a class out of the others, also where the school was signed in', async () => {
  const { signIn, guess } = openSchool()
  const [classmates, before] = [pupils.slice(3, 33), pupils.slice(40, 60)]
  // These are 21 accounts, one more than a device remembers, so the first pupil drops out and the
  // school, as the latest, stays.
  const here = deviceOf(...before, staff)
  for (const pupil of classmates) await guess(pupil, here, 25)
  const answers = await Promise.all(classmates.map(pupil => signIn(pupil, deviceOf(zoya))))
  // Four of the thirty are shut out, although each of them was the target of 25 guesses.
  expect(answers.filter(answer => answer === 'in')).toHaveLength(26)
})

test.for([
  ['new devices', ''],
  ['a school’s computers', deviceOf(ravi)],
  ['a device that was in the account before', deviceOf(meera)],
])(
  'nine slips keep none of thirty right PINs out that come at once from %s, and let one more guess in',
  async ([, device]) => {
    const { signIn, guess } = openSchool()
    // Uses up what devices without any account may guess, so that the right PINs below can't get
    // in by that way.
    if (device) await guess(meera) // strangers leave no other way in
    expect(await guess(meera, device, 9)).toBe(9)
    const answers = await Promise.all(Array.from({ length: 30 }, () => signIn(meera, device)))
    expect(new Set(answers)).toEqual(new Set(['in']))
    // Fifteen are tried and one is checked: 9 + 1 = 10. The thirty right PINs neither used up
    // guesses nor cleared the nine slips.
    expect(await guess(meera, device)).toBe(1)
  },
)

test('wrong PINs of one pupil count together at a school’s computers, whoever was there, until there is a new one', async () => {
  const { signIn, guess, forget } = openSchool()
  const checked = []
  for (const device of ['', deviceOf(staff), deviceOf(ravi), deviceOf(zoya)]) checked.push(await guess(meera, device))
  // Each device tries fifteen. The new one gets 10 checked, while the school's computers share 5 +
  // 5 and leave nothing for the last.
  expect(checked).toEqual([10, 5, 5, 0])
  forget(meera.id)
  // After `forget` all fifteen are checked on the device that got five before.
  expect(await guess(meera, deviceOf(staff))).toBe(15)
  expect(await signIn(meera, deviceOf(zoya))).toBe('in')
})

test('who is refused anyway takes nobody’s turn', async () => {
  const { signIn, guess } = openSchool()
  await guess(meera)
  let letGo = () => {}
  // The executor runs at once, so `letGo` is the real function before anything can call it. Until
  // then the three hashing jobs stay unfinished.
  const work = new Promise<void>(done => {
    letGo = done
  })
  const others = Array.from({ length: 3 }, () => hashing({ name: 'others' }, () => work))
  // If the refusal had to wait for the hashing jobs, `waits` would win the race.
  const answer = await Promise.race([signIn(meera), afterOthers('waits')])
  // Comes before the check, so that the jobs end even if the check fails.
  letGo()
  await Promise.all(others)
  expect(answer).toBe('RATE_LIMITED')
})

test('a device knows the last twenty accounts that were there, and no more', () => {
  const [early, late] = [pupils.slice(0, 20), pupils.slice(20, 40)]
  const before = deviceOf(...early)
  const kept = late.reduce(withAccount, before)
  const knownBy = (device: string) => pupils.filter(pupil => knownOn(device, pupil, find).device)
  expect(knownBy(before)).toEqual(early)
  expect(knownBy(kept)).toEqual(late)
  // Twenty entries and one part in front of them. The next check drops that front part from the
  // older value and hangs its twenty entries behind the newer one.
  expect(kept.split('.')).toHaveLength(21)
  // What someone sewed together of both proves no more.
  expect(knownBy([kept, ...before.split('.').slice(1)].join('.'))).toEqual(late)
})
