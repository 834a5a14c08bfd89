/*
 * Drives a clock with fake timers and a hand-set time, to show that it counts the time passed and
 * not its ticks.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createClock } from '../../src/game-page/clock'

beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

test('the time runs to its deadline however late the ticks come, and rests exactly', () => {
  let now = 0
  let overs = 0
  const clock = createClock(
    () => {},
    () => overs++,
    () => now,
  )
  // The time may leap by any amount while the timers advance just 100 milliseconds, like a tick
  // that comes late.
  const pass = (milliseconds: number) => {
    now += milliseconds
    vi.advanceTimersByTime(100)
  }
  clock.set(10_000)
  clock.run()
  pass(2345)
  clock.rest()
  pass(60_000)
  expect(clock.left()).toBe(7655)
  clock.run()
  // A second run must change nothing: 7655 − 7654 still leaves 1.
  clock.run()
  pass(7654)
  expect([clock.left(), overs]).toEqual([1, 0])
  pass(500)
  pass(500)
  expect([clock.left(), overs]).toEqual([0, 1])
})
