/*
 * Provides three topics on rational numbers, each marked for the Haryana syllabus only. Addition
 * and subtraction take their texts and their `make` from the shared kit, so a change there reaches
 * them too. The ordering topic builds its question here: four negative fractions over one
 * denominator, and an explanation that puts them back over a common denominator after reduction.
 */
import { applyTheRule } from '../../kit/frames/practice'
import { fraction, gcd } from '../../kit/numbers'
import { differenceName, differenceRule, rationalDifference, rationalSum, sumName, sumRule } from '../../kit/rational'
import type { Topic } from '../../kit/topic'

export const add: Topic = {
  id: 'h7-rational-add',
  name: sumName,
  rule: sumRule,
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make: rationalSum,
}

export const subtract: Topic = {
  id: 'h7-rational-sub',
  name: differenceName,
  rule: differenceRule,
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make: rationalDifference,
}

export const rationalOrder: Topic = {
  id: 'h7-rational-order',
  name: ['सबसे बड़ी परिमेय संख्या', 'The greatest rational number'],
  rule: [
    'ऋणात्मक संख्याओं में वह सबसे बड़ी है, जो शून्य के सबसे पास है।',
    'Of negative numbers, the one closest to zero is the greatest.',
  ],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make(r) {
    const under = r(2, 13)
    const first = r(4, 29)
    // The sizes rise in steps of 2, so after the minus sign the first number is the greatest. The
    // explanation relies on this order when it names `numbers[0]`.
    const steps = [first, first + 2, first + 4, first + 6]
    const numbers = steps.map(step => fraction(-step, under))
    // Numbers that differ by 2 can share no factor except 1 or 2, so `gcd(first, 2)` covers all
    // four.
    const factor = gcd(gcd(first, 2), under) // which all four have lost
    const [a, b, c, d] = steps.map(step => `−${step / factor}`)
    return {
      q: [
        `सबसे बड़ी परिमेय संख्या चुनें: ${numbers.join(', ')}।`,
        `Choose the greatest rational number: ${numbers.join(', ')}.`,
      ],
      choices: numbers,
      why:
        under === factor
          ? [
              `${a} शून्य के सबसे पास है, इसलिए सबसे बड़ी संख्या ${a} है।`,
              `${a} is closest to zero, so the greatest number is ${a}.`,
            ]
          : [
              `समान हर ${under / factor} लेने पर अंश ${a}, ${b}, ${c} और ${d} हैं। ${a} शून्य के सबसे पास है, इसलिए सबसे बड़ी संख्या ${numbers[0]} है।`,
              `With the common denominator ${under / factor}, the numerators are ${a}, ${b}, ${c} and ${d}. Here ${a} is closest to zero, so the greatest number is ${numbers[0]}.`,
            ],
    }
  },
}
