/*
 * Pins down the seeded random numbers: the sequence that a seed gives, the part of a range that
 * each level draws from, the ranges that are refused, and how a seed of any type becomes a number.
 */
import { expect, test } from 'vitest'
import { type Level, random, seedValue } from '../../src/common/random'

/**
 * Takes only the first draw of each of 400 seeds. The callers compare the whole sorted set, so a
 * value outside the quarter fails, and so does one that is never drawn.
 */
const valuesOf = (low: number, high: number, level?: Level) => {
  const drawn = new Set<number>()
  for (let seed = 0; seed < 400; seed++) drawn.add(random(seed, level)(low, high))
  return [...drawn].sort((a, b) => a - b)
}

test('a seed gives the same draws for ever', () => {
  const draws = (seed: number) => {
    const r = random(seed)
    return [1, 2, 3, 4, 5].map(() => r(0, 9))
  }
  expect(draws(1)).toEqual([6, 2, 5, 8, 4])
  expect(draws(0)).toEqual([2, 2, 8, 6, 3])
})

// Quarters go by distance from zero, so −10 to −1 is easy at −3 to −1. Neighbouring levels may
// share a value, as 3 and 8 in 1 to 10, and 1 to 5 is not narrowed.
test.each<[low: number, high: number, byLevel: Record<Level, number[]>]>([
  [2, 9, { easy: [2, 3], normal: [4, 5], medium: [6, 7], expert: [8, 9] }],
  [1, 10, { easy: [1, 2, 3], normal: [3, 4, 5], medium: [6, 7, 8], expert: [8, 9, 10] }],
  [-10, -1, { easy: [-3, -2, -1], normal: [-5, -4, -3], medium: [-8, -7, -6], expert: [-10, -9, -8] }],
  [-3, 7, { easy: [-1, 0, 1], normal: [-3, -2, 1, 2], medium: [-3, 3, 4, 5], expert: [5, 6, 7] }],
  [-7, 3, { easy: [-1, 0, 1], normal: [-3, -2, 1, 2], medium: [-5, -4, -3, 3], expert: [-7, -6, -5] }],
  [1, 5, { easy: [1, 2, 3, 4, 5], normal: [1, 2, 3, 4, 5], medium: [1, 2, 3, 4, 5], expert: [1, 2, 3, 4, 5] }],
])('a level draws its quarter of %i to %i', (low, high, byLevel) => {
  for (const [level, values] of Object.entries(byLevel)) expect(valuesOf(low, high, level as Level)).toEqual(values)
})

test('a range from zero is never narrowed', () => {
  expect(valuesOf(0, 9, 'expert')).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9])
})

test.each([
  [3, 2],
  [1.5, 4],
  [0, Number.NaN],
])('r(%d, %d) is refused', (low, high) => {
  expect(() => random(1)(low, high)).toThrow(new RangeError('Invalid random range'))
})

test.each<[seed: unknown, value: number]>([
  [-1, 4294967295],
  [2 ** 32 + 7.9, 7],
  ['', 2166136261],
  ['a', 0xe40c292c],
  ['foobar', 0xbf9cf968],
])('the seed %j counts as %d', (seed, value) => {
  expect(seedValue(seed)).toBe(value)
})

test('a character beyond the basic plane counts once, by its first half', () => {
  // Other signs with the same first half give the same seed too: 🍎 and 🍏 differ only in their
  // second half.
  expect(seedValue('🍎')).toBe(seedValue('\ud83c'))
})
