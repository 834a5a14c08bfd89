/*
 * Swaps the wrong choices of a question for close ones when they are Roman numerals, weekdays or
 * formulas. Three finders are tried in turn and the first list found wins; each returns undefined
 * for a pair it does not fit, which then stays unchanged. The lists hold Hindi and English texts
 * side by side, so both samples change together.
 */
import { days } from '../common/days'
import { readRoman, roman } from '../common/roman'
import type { Pair } from '../common/text'
import { formulaFamilies } from './formula-families'
import type { SamplePair } from './pair'

const countsDays = /days? (?:later|before|after|ago|from)|count (?:forward|back)/i

/** Replaces the wrong choices by the nearest Roman numerals, weekdays or formulas, and tells whether it did. */
export function apply(pair: SamplePair, seed: number): boolean {
  // From 0 to 3: how many of the four neighbouring values should lie below the answer.
  const place = (seed >>> 7) % 4
  const others = nearRoman(pair, place) ?? nearWeekdays(pair, place) ?? nearFormulas(pair, seed)
  if (!others) return false
  replace(pair, others)
  return true
}

/** The answer keeps its place; the others take the remaining ones in order. */
function replace(pair: SamplePair, others: readonly Pair[]) {
  for (const [index, lang] of (['hi', 'en'] as const).entries()) {
    const { sample } = pair[lang]
    const left = others.map(other => other[index])
    sample.choices = sample.choices.map(choice => (choice === sample.answer ? choice : (left.shift() as string)))
  }
}

function nearRoman({ hi, en }: SamplePair, place: number): Pair[] | undefined {
  if (!/roman/i.test(en.topic.id) || hi.sample.answer !== en.sample.answer) return
  if (!en.sample.choices.every(readRoman)) return
  const value = readRoman(en.sample.answer)
  // The limits keep the window within 1 to 3999. For 9 and place 2 it is 7 to 10, leaving 7, 8 and
  // 10; for 2 and place 3 it starts at 1, leaving 1, 3 and 4.
  const low = Math.max(1, Math.min(3996, value - place))
  const window = [low, low + 1, low + 2, low + 3].filter(number => number !== value)
  return window.map(roman).map(numeral => [numeral, numeral])
}

function nearWeekdays({ hi, en }: SamplePair, place: number): Pair[] | undefined {
  if (!en.topic.id.includes('calendar') || !countsDays.test(en.sample.q)) return
  const day = days.findIndex(([nameHi, name]) => name === en.sample.answer && nameHi === hi.sample.answer)
  if (day < 0 || !en.sample.choices.every(choice => days.some(([, name]) => name === choice))) return
  const window = [0, 1, 2, 3].filter(offset => offset !== place)
  // Adding 7 keeps the remainder from going negative: day 0, offset 0 and place 2 give 5.
  return window.map(offset => days[(day + offset - place + 7) % 7])
}

function nearFormulas({ hi, en }: SamplePair, seed: number): Pair[] | undefined {
  const { q, answer } = en.sample
  const family = formulaFamilies[en.topic.id]?.find(members => members.includes(answer))
  if (!family || hi.sample.answer !== answer || !/— choose the correct answer\.$/i.test(q)) return
  const siblings = family.filter(member => member !== answer)
  // Steps wrap round the family: with five siblings and start 4 they take 4, 0 and 1. Three
  // different choices need at least three siblings.
  const start = (seed >>> 8) % siblings.length
  return [0, 1, 2].map(step => siblings[(start + step) % siblings.length]).map(formula => [formula, formula])
}
