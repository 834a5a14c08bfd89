import type { Level } from '../common/random'
import { type Grid, gridOf, holds } from './grid'
import { display } from './number-text'
import { answerPlace, type SamplePair } from './pair'
import { needsOriginalChoices } from './question-words'
import { onOneLine } from './wording'

const levelMarks: Record<Level, number> = { easy: 0x9e37, normal: 0x85eb, medium: 0xc2b2, expert: 0x27d4 }

/**
 * Replaces the wrong choices of both languages by the values next to the answer. Where the choices themselves are to be
 * compared, or are no numbers, or too few neighbours fit, they stay as their topic wrote them.
 */
export function forPair(pair: SamplePair, level: Level, seed: number) {
  if (globalThis.CloseSymbolicOptions?.apply(pair, seed)) return
  if (!/[\d०-९]/.test(pair.en.sample.answer)) return
  const asked = onOneLine(pair.en.sample.q).toLowerCase()
  if (needsOriginalChoices(asked, pair.en.sample.choices)) return
  const grid = gridOf(asked, pair)
  if (grid) writeNeighbours(pair, grid, draws(seed ^ (levelMarks[level] ?? 0)))
}

/** Picks one of m things. */
function draws(state: number) {
  return (m: number) => {
    state = (Math.imul(state ^ (state >>> 16), 0x21f0aaad) + 0x9e3779b9) >>> 0
    return Math.floor((state / 2 ** 32) * m)
  }
}

/** Four values in a row with the answer among them, in a drawn order. */
function writeNeighbours({ hi, en }: SamplePair, grid: Grid, draw: (m: number) => number) {
  const { answer, step, bounds, scale, english, hindi } = grid
  const room = [1n, 2n, 3n]
  const below = room.filter(steps => holds(bounds, answer - steps * step)).length
  const above = room.filter(steps => holds(bounds, answer + steps * step)).length
  if (below + above < 3) return
  const first = 3 - above
  const rank = first + draw(below - first + 1)
  const candidates = [0, 1, 2, 3].filter(slot => slot !== rank).map(slot => answer + BigInt(slot - rank) * step)
  const answerAt = answerPlace(en.sample)
  for (const place of [0, 1, 2, 3]) {
    if (place === answerAt) continue
    const [value] = candidates.splice(draw(candidates.length), 1)
    const text = display(value, scale, english)
    en.sample.choices[place] = text
    hi.sample.choices[place] = hindi === english ? text : display(value, scale, hindi)
  }
}
