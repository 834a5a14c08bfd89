/*
 * Four chapters of arithmetic that make their questions from random numbers, with bounds that
 * widen with the level. Each make hands the question, the result and an explanation to nearby,
 * which adds three wrong numbers at a distance of step. As the step is at least 1, the four
 * choices differ, which question insists on. Addition and subtraction share inSteps for the
 * explanation.
 */
import { repeated } from '../../classes/kit/activities'
import { both, counted, type Pair, say } from '../../common/text'
import { nearby, type ReferenceChapter } from './chapter'

/** Counts the ones of y on or back from x, then takes its tens in one step: no column is carried or borrowed from. */
function inSteps(x: number, sign: '+' | '−', y: number): Pair {
  const [count, countEn, take, takeEn] =
    sign === '+' ? ['आगे गिनें', 'forward', 'जोड़ें', 'Add'] : ['पीछे गिनें', 'back', 'घटाएँ', 'Subtract']
  const moved = (from: number, by: number) => (sign === '+' ? from + by : from - by)
  const step = (from: number, by: number) => `${from} ${sign} ${by} = ${moved(from, by)}`
  // For 47 + 23 these are 3 and 2: first 47 + 3 = 50, then 50 + 20 = 70. For 52 − 27 it goes 52 −
  // 7 = 45, then 45 − 20 = 25.
  const [ones, tens] = [y % 10, Math.floor(y / 10)]
  const first = step(x, ones)
  const then = step(moved(x, ones), 10 * tens)
  const steps: Pair[] = [
    [`${ones} ${count}: ${first}।`, `Count ${ones} ${countEn}: ${first}.`],
    [`${tens} दहाई ${take}: ${then}।`, `${takeEn} ${counted(tens, 'ten', 'tens')}: ${then}.`],
  ]
  // A step of zero is left out, so adding 20 shows the tens alone. As y is at least 2, one step
  // remains.
  const needed = steps.filter((_, place) => [ones, tens][place])
  return both(lang => needed.map(each => say(each, lang)).join(' '))
}

export const addition: ReferenceChapter = {
  slug: 'addition',
  title: ['जोड़', 'Addition'],
  rule: [
    'समूहों को मिलाकर कुल पता करें: पहले इकाइयाँ जोड़ें, फिर दहाइयाँ।',
    'Put groups together to find the total: add the ones first, then the tens.',
  ],
  make({ r, level }) {
    const x = r(3, level < 2 ? 35 : 75)
    const y = r(2, [9, 20, 35, 35][level])
    // At level 3 the choices share their last digit, so the ones alone don't reveal the answer: 70
    // stands beside 60, 80 and 90.
    return nearby(`${x} + ${y} = ?`, x + y, inSteps(x, '+', y), level === 3 ? 10 : 1)
  },
}

export const subtraction: ReferenceChapter = {
  slug: 'subtraction',
  title: ['घटाव', 'Subtraction'],
  rule: ['कुल में से कुछ निकालें और देखें कि कितना बचता है।', 'Take some away from the total and find what remains.'],
  make({ r, level }) {
    const x = r(12, level < 2 ? 45 : 100)
    // y stays below x, so something always remains. The smallest case at level 3, 12 − 11 = 1, has
    // no room for 1 − 5, and nearby offers 6, 11 and 16 instead.
    const y = r(2, Math.min(x - 1, level < 2 ? 20 : 55))
    return nearby(`${x} − ${y} = ?`, x - y, inSteps(x, '−', y), level === 3 ? 5 : 1)
  },
}

export const multiplication: ReferenceChapter = {
  slug: 'multiplication',
  title: ['गुणा और पहाड़े', 'Multiplication and Tables'],
  rule: [
    'गुणा बार-बार का जोड़ है। 1 से 10 तक के पहाड़े इसी से बनते हैं।',
    'Multiplication is repeated addition. The tables from 1 to 10 are made this way.',
  ],
  make({ r, level }) {
    const x = r(1, 10)
    const y = r(1, level ? 10 : 5)
    const product = x * y
    // Taken once, there is nothing to add up, and the sentence ends with x itself.
    const sum = y > 1 ? `${repeated(x, y)} = ${product}` : x
    // With x as the step, the wrong choices are other results from the same table: 7 × 4 = 28
    // stands beside 21, 35 and 42.
    return nearby(
      `${x} × ${y} = ?`,
      product,
      [`${x} को ${y} बार लेने पर ${sum} मिलता है।`, `${x} taken ${counted(y, 'time', 'times')} is ${sum}.`],
      x,
    )
  },
}

export const money: ReferenceChapter = {
  slug: 'money',
  title: ['रुपये-पैसे', 'Money'],
  rule: ['कीमतें जोड़ें और पता करें कि कितने रुपये बचते हैं।', 'Add the prices and find how much money is left.'],
  make({ r, level, kind }) {
    const x = r(15, level < 2 ? 50 : 150)
    const y = r(2, Math.min(x - 1, 60))
    const step = level < 2 ? 1 : 5
    // Half of the six kinds ask what is left, the other half for the sum of two prices. Both use
    // the same x and y, and y below x keeps the remainder above zero.
    if (kind < 3)
      return nearby(
        [`आपके पास ₹${x} थे। आपने ₹${y} खर्च किए। कितने रुपये बचे?`, `You had ₹${x} and spent ₹${y}. How much remains?`],
        x - y,
        [`बचे हुए रुपये: ₹${x} − ₹${y} = ₹${x - y}।`, `The money left is ₹${x} − ₹${y} = ₹${x - y}.`],
        step,
      )
    return nearby(
      [`दो चीज़ों की कीमत ₹${x} और ₹${y} है। कुल कितने रुपये खर्च हुए?`, `Two items cost ₹${x} and ₹${y}. Total spent?`],
      x + y,
      [`कुल खर्च: ₹${x} + ₹${y} = ₹${x + y}।`, `The total is ₹${x} + ₹${y} = ₹${x + y}.`],
      step,
    )
  },
}
