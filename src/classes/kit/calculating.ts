import type { RandomInt } from '../../common/random'
import { type Pair, say, type Text } from '../../common/text'
import { nquiz } from './frames/junior'
import type { Exercise } from './topic'

// Sums that several classes do, each with ranges of its own.

/** What one thing has, then the sum for several of them. For a single one the first says it all. */
export function ofSeveral(ofOne: Pair, count: number, sum: Text): Pair {
  if (count === 1) return ofOne
  return [`${ofOne[0]} ${say(sum, 'hi')}।`, `${ofOne[1]} So ${say(sum, 'en')}.`]
}

/** The Hindi words stand between "के सबसे पास" and "है?". */
const places: Record<number, Pair> = {
  10: ['की दहाई कौन-सी', 'ten'],
  100: ['का सैकड़ा कौन-सा', 'hundred'],
  1000: ['का हज़ार कौन-सा', 'thousand'],
}

const unitNames: Record<number, Pair> = {
  10: ['दहाइयाँ', 'tens'],
  100: ['सैकड़े', 'hundreds'],
  1000: ['हज़ार', 'thousands'],
}

/** Why a number that has nothing behind its tens, hundreds or thousands is rounded already. */
export function staysRounded(number: number, unit: number, written: (n: number) => string = String): Pair {
  const [hi, en] = unitNames[unit]
  const [itself, count] = [number, number / unit].map(written)
  return [
    `${itself} में ठीक ${count} ${hi} हैं, इसलिए वह ${itself} ही रहेगी।`,
    `${itself} is exactly ${count} ${en}, so it stays ${itself}.`,
  ]
}

/** Rounds a number to its nearest ten, hundred or thousand; halfway goes up. */
export function rounded(number: number, unit: number): Exercise {
  const lower = number - (number % unit)
  const upper = lower + unit
  const [below, above] = [number - lower, upper - number]
  const [nearest, other] = below < above ? [lower, upper] : [upper, lower]
  const distances: Pair = [
    `${lower} से दूरी: ${number} − ${lower} = ${below}। ${upper} से दूरी: ${upper} − ${number} = ${above}। इसलिए ${nearest} ज़्यादा पास है।`,
    `Distance to ${lower}: ${number} − ${lower} = ${below}. Distance to ${upper}: ${upper} − ${number} = ${above}. So ${nearest} is nearer.`,
  ]
  const halfway: Pair = [
    `${number} की दूरी ${lower} और ${upper} दोनों से बराबर है, इसलिए बड़ी संख्या ${upper} लेते हैं।`,
    `${number} is exactly halfway between ${lower} and ${upper}, so it rounds up to ${upper}.`,
  ]
  // Of the choices beside a number that is round already, two are equally far from it.
  const tie = below === 0 ? '' : ' दूरी बराबर हो, तो बड़ी संख्या चुनें।'
  return nquiz(
    [`${number} के सबसे पास ${places[unit][0]} है?${tie}`, `Round ${number} to the nearest ${places[unit][1]}.`],
    nearest,
    below === 0 ? staysRounded(number, unit) : below === above ? halfway : distances,
    undefined,
    [other, nearest + 2 * unit, nearest - 2 * unit, nearest + 3 * unit],
  )
}

/** The fourth term of a sequence with equal steps. */
export function sequence(start: number, step: number): Exercise {
  const last = start + 2 * step
  const next = last + step
  const size = Math.abs(step)
  const terms = `${start}, ${start + step}, ${last}, __`
  const [sign, wordHi, wordEn] = step > 0 ? ['+', 'जोड़ें', 'Add'] : ['−', 'घटाएँ', 'Subtract']
  return nquiz(
    [
      `इन संख्याओं के बीच बराबर अंतर है: ${terms}। खाली जगह में कौन-सी संख्या आएगी?`,
      `The steps between these numbers are equal: ${terms}. What number comes next?`,
    ],
    next,
    [
      `हर बार ${size} ${wordHi}। ${last} ${sign} ${size} = ${next}।`,
      `${wordEn} ${size} each time. So ${last} ${sign} ${size} = ${next}.`,
    ],
  )
}

/** A two-digit product, one factor split into tens and ones. */
export function multiplyTwo(r: RandomInt, max: number): Exercise {
  const rows = r(12, max)
  const each = r(11, max)
  const ones = each % 10
  const tens = each - ones
  const total = rows * each
  const parts = `${rows} × ${tens} + ${rows} × ${ones} = ${rows * tens} + ${rows * ones}`
  const byTens = `${rows} × ${each} = ${rows} × ${tens / 10} × 10 = ${total / 10} × 10 = ${total}`
  return nquiz(
    [
      `एक बाग में पौधों की ${rows} कतारें हैं। हर कतार में ${each} पौधे हैं। कुल कितने पौधे हैं?`,
      `A garden has ${rows} rows of ${each} plants. Count in groups of ${each}. How many plants are there?`,
    ],
    total,
    ones
      ? [
          `${each} को ${tens} + ${ones} लिखें। ${rows} × (${tens} + ${ones}) = ${parts} = ${total}।`,
          `Write ${each} as ${tens} + ${ones}. So ${rows} × (${tens} + ${ones}) = ${parts} = ${total}.`,
        ]
      : [`${byTens}।`, `${byTens}.`],
    undefined,
    [rows + each, rows * tens + ones, total + rows],
  )
}
