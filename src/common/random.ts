// Every question is rebuilt from its seed alone, also years later and on another device: these streams never change.

/** A whole number from low to high, both included. */
export type RandomInt = (low: number, high: number) => number

export const levels = ['easy', 'normal', 'medium', 'expert'] as const
export type Level = (typeof levels)[number]

/** The 32-bit FNV-1a hash, one step for each character with its first UTF-16 unit. */
export function hashText(text: string): number {
  let hash = 2166136261
  for (const character of text) hash = Math.imul(hash ^ character.charCodeAt(0), 16777619)
  return hash >>> 0
}

/** A number counts modulo 2^32, anything else by the hash of its text; without a seed the time is taken. */
export const seedValue = (seed: unknown): number =>
  typeof seed === 'number' && Number.isFinite(seed) ? seed >>> 0 : hashText(String(seed ?? Date.now()))

/** From 0 for "easy" to 3 for "expert". */
export function rankOf(level: Level | 'unrestricted', unlisted: number): number {
  const rank = levels.indexOf(level as Level)
  return rank < 0 ? unlisted : rank
}

/** Scatters neighbouring numbers. */
export function scatter(number: number): number {
  const word = Math.imul(number ^ (number >>> 16), 0x21f0aaad)
  return Math.imul(word ^ (word >>> 15), 0x735a2d97) >>> 0
}

/** Spreads a seed over all 32 bits, so that neighbouring seeds start far apart. */
function mixBits(seed: number): number {
  const word = scatter(seed)
  return (word ^ (word >>> 15)) >>> 0
}

/** The next state of a stream; the state divided by 2^32 is its random fraction. */
export const nextState = (state: number): number => (Math.imul(state, 1664525) + 1013904223) >>> 0

/** Draws over whole ranges, from a state that is taken as it is. */
export function draws(seed: number): RandomInt {
  let state = seed >>> 0
  return (low, high) => {
    state = nextState(state)
    return low + Math.floor((state / 2 ** 32) * (high - low + 1))
  }
}

/**
 * The draws of one question. A level narrows each range to a quarter, the numbers nearest zero for "easy"; short ranges
 * and those from 0 choose an object, a sign or a form, so they are never narrowed.
 */
export function random(seed: number, level: Level | 'unrestricted' = 'unrestricted'): RandomInt {
  const quarter = rankOf(level, -1)
  let state = mixBits(seed)
  return (low, high) => {
    if (!Number.isInteger(low) || !Number.isInteger(high) || high < low) throw new RangeError('Invalid random range')
    state = nextState(state)
    const fraction = state / 2 ** 32
    const length = high - low + 1
    if (low === 0 || length <= 5 || quarter < 0) return low + Math.floor(fraction * length)
    const first = Math.floor((length * quarter) / 4)
    const last = Math.max(first, Math.ceil((length * (quarter + 1)) / 4) - 1)
    return byDistanceFromZero(low, high, first + Math.floor(fraction * (last - first + 1)))
  }
}

/** The value at a place of the range, when its values stand in order of their distance from zero. */
function byDistanceFromZero(low: number, high: number, index: number): number {
  if (low > 0) return low + index
  if (high <= 0) return high - index
  const balanced = Math.min(-low, high)
  if (index > 2 * balanced) return -low > high ? balanced - index : index - balanced
  const distance = Math.ceil(index / 2)
  return index % 2 ? -distance : distance
}

/** One of the list, for one draw. */
export const pick = <T>(r: RandomInt, list: readonly T[]): T => list[r(0, list.length - 1)]

/** Shuffles the list in place, from the last index down. */
export function shuffle<T>(list: T[], r: RandomInt): T[] {
  for (let last = list.length - 1; last > 0; last--) {
    const other = r(0, last)
    ;[list[last], list[other]] = [list[other], list[last]]
  }
  return list
}
