/*
 * Checks in which order the work of many askers is done, and how fast a long answer is made. The
 * first five tests ask through a workshop, whose clock moves only when a piece of work runs, so
 * the order of finishing can be foretold exactly and is read from its list. The last two try
 * password checks and the pieces of an answer directly, without that clock.
 */
import { setImmediate as afterOthers } from 'node:timers/promises'
import { afterEach, expect, test, vi } from 'vitest'
import type { Known } from '../../service/school/devices'
import { countGuesses } from '../../service/school/guesses'
import { inPieces } from '../../service/school/pieces'
import { hashPassword } from '../../service/school/secrets'
import { turns } from '../../service/school/turns'

afterEach(() => void vi.restoreAllMocks())

/** Work that takes the milliseconds of its name, by a clock that only it moves: "b 5" is of b and takes five, "b/x 5" of x there. */
function workshop(most: number) {
  let now = 0
  vi.spyOn(performance, 'now').mockImplementation(() => now)
  const inTurn = turns(most)
  const done: string[] = []
  let running = 0
  const ask = (work: string, gone?: AbortSignal) => {
    const [asker, time] = work.split(' ')
    const [name, person] = asker.split('/')
    return inTurn({ name, person, gone }, async () => {
      expect(++running).toBeLessThanOrEqual(most)
      // Lets other work start meanwhile; without this pause each piece would run to its end in one
      // go, and the count above could never pass 1.
      await afterOthers()
      now += Number(time)
      running--
      done.push(work)
    })
  }
  return { ask, done }
}

test('who asks for little waits for no one who asks for much, and everyone gets a turn', async () => {
  const { ask, done } = workshop(1)
  await Promise.all(['a 10', 'a 10', 'a 10', 'a 10', 'b 1', 'b 1', 'b 1', 'b 20', 'b 1', 'c 1'].map(work => ask(work)))
  // This is the order if whoever has taken the least time goes next: after a's 10 come b and c,
  // then b stays ahead at 1, 2 and 3 until its 20 bring it to 23, so a goes at 10 and at 20, b at
  // 23 and a at 30.
  expect(done).toEqual(['a 10', 'b 1', 'c 1', 'b 1', 'b 1', 'b 20', 'a 10', 'a 10', 'b 1', 'a 10'])
})

test('of one address the people take turns, however much each asks for', async () => {
  const { ask, done } = workshop(1)
  await Promise.all(['a/x 1', 'a/x 1', 'a/x 1', 'a/x 1', 'a/y 1', 'a/y 1', 'a/z 1'].map(work => ask(work)))
  expect(done.map(work => work[2]).join('')).toBe('xxyzxyx')
})

test('those who always ask for one thing more keep nobody waiting for ever', async () => {
  const { ask, done } = workshop(1)
  const overAndOver = async (work: string) => {
    for (let times = 0; times < 20; times++) await ask(work)
  }
  await Promise.all([ask('a 3'), ask('a 3'), ask('a 3'), ...['b 1', 'c 1', 'd 1'].map(overAndOver)])
  // There are 63 pieces in all, 3 of a and 3 × 20 of the others, and the last of a has to be among
  // the first 30.
  expect(done.lastIndexOf('a 3')).toBeLessThan(30)
})

test('no more is done at a time, also when some of it fails', async () => {
  const { ask, done } = workshop(3)
  const failing = turns(1)
  const fail = () => failing({ name: 'a' }, () => Promise.reject(new Error('no')))
  // The second call can settle only if the failed first one has given back the single place.
  await expect(Promise.allSettled([fail(), fail()])).resolves.toMatchObject([{ status: 'rejected' }, {}])
  await Promise.all(Array.from({ length: 10 }, () => ask('a 1')))
  expect(done).toHaveLength(10)
})

test('who has gone is left out at once', async () => {
  const { ask, done } = workshop(1)
  const [early, late] = [new AbortController(), new AbortController()]
  early.abort()
  const left = [ask('a 1', early.signal), ask('b 1', late.signal)]
  const staying = [ask('a 2'), ask('b 2', late.signal), ask('c 2')]
  // By now b 1 has begun and is finished all the same, while b 2 still waits and is rejected.
  late.abort()
  const ends = await Promise.allSettled([...left, ...staying])
  expect(ends.map(({ status }) => status[0])).toEqual(['r', 'f', 'f', 'r', 'f'])
  expect(done).toEqual(['b 1', 'a 2', 'c 2'])
})

test('a school’s computers don’t wait for strangers at their address, nor these for new passwords', async () => {
  const { isRight } = countGuesses()
  const asker = { name: '192.0.2.1' }
  const done: string[] = []
  const signIn = (account: string, known: Known = { schoolmates: [] }) =>
    isRight(account, asker, known, async () => {
      await afterOthers()
      return Boolean(done.push(account))
    })
  const register = async (_: unknown, person: number) => {
    await hashPassword('mango', { ...asker, person: String(person) })
    done.push('new')
  }
  // Each index becomes a person, so these are 30 people at one address.
  const registrations = Array.from({ length: 30 }, register)
  const strangers = Array.from({ length: 30 }, (_, account) => signIn(`stranger ${account}`))
  const pupils = ['ravi', 'zoya'].map(pupil => signIn(pupil, { schoolmates: [{ name: 'meera' }], school: 'pine' }))
  await Promise.all([...strangers, ...registrations, ...pupils])
  const places = ['ravi', 'zoya', 'stranger 0'].map(account => done.indexOf(account))
  expect(Math.max(...places)).toBeLessThan(15)
})

test('a long answer is made no faster than it is taken', async () => {
  let made = 0
  function* endless() {
    for (;;) yield String(made++ % 10).repeat(10_000)
  }
  const answer = inPieces(endless(), async make => make())
  const pieces = answer[Symbol.asyncIterator]()
  for (let taken = 1; taken < 5; taken++) {
    await pieces.next()
    await afterOthers()
    // After one piece is taken at most 10 may have been made, after four at most 25.
    expect(made).toBeLessThanOrEqual(5 * (taken + 1))
  }
  answer.destroy()
})
