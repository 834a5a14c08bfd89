/*
 * Supplies questions on adding, subtracting, halving and multiplying rational numbers, all marked
 * syllabusOnly 'haryana'. Sums and differences are taken over ready-made from the kit, while the
 * other two makers draw their own numerators and denominators. Those pass the answer to
 * fractionFound as a pair of numerator and denominator that may still share a factor.
 */
import { applyTheRule, fractionFound } from '../../kit/frames/practice'
import { fraction, gcd, simplified } from '../../kit/numbers'
import { differenceName, differenceRule, rationalDifference, rationalSum, sumName, sumRule } from '../../kit/rational'
import type { Topic } from '../../kit/topic'

/**
 * The maker is passed as a function and not called here, so its numbers are drawn only when a
 * question is made.
 */
export const add: Topic = {
  id: 'h8-rational-add',
  name: sumName,
  rule: sumRule,
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make: rationalSum,
}

export const subtract: Topic = {
  id: 'h8-rational-sub',
  name: differenceName,
  rule: differenceRule,
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make: rationalDifference,
}

export const between: Topic = {
  id: 'h8-rational-between',
  name: ['दो परिमेय संख्याओं के ठीक बीच', 'Halfway between two rational numbers'],
  rule: ['ठीक बीच की संख्या = दोनों का योग ÷ 2', 'The number halfway = the sum of both ÷ 2'],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make(r) {
    const [first, step, under] = [r(1, 15), r(1, 8), r(2, 17)]
    // The ends lie step parts to either side of the middle, so a step of at least 1 keeps them
    // different. With first = 1, step = 2 and under = 4, the middle of 1/4 and 5/4 is 3/4.
    const middle = first + step
    const [low, high, total] = [first, first + 2 * step, 2 * middle].map(over => fraction(over, under))
    // The numerators first and first + 2 * step have the same common divisor as first and 2 *
    // step. Dividing by it gives the least denominator the two reduced fractions share. For first
    // = 2, step = 2 and under = 4 the factor is 2, so the sum 1/2 + 3/2 is written over 2 as 4/2,
    // not as 8/4.
    const factor = gcd(gcd(first, 2 * step), under) // which both numbers have lost
    const sum = `${low} + ${high} = ${simplified((2 * middle) / factor, under / factor)}`
    return fractionFound(
      [
        `${low} और ${high} के ठीक बीच में कौन-सी परिमेय संख्या है?`,
        `Which rational number lies exactly halfway between ${low} and ${high}?`,
      ],
      [middle, under],
      [
        `दोनों संख्याएँ जोड़ें: ${sum}। योग का आधा लें: ${total} ÷ 2 = ${fraction(middle, under)}।`,
        `Add both numbers: ${sum}. Take half of the sum: ${total} ÷ 2 = ${fraction(middle, under)}.`,
      ],
    )
  },
}

export const multiply: Topic = {
  id: 'h8-rational-multiply',
  name: ['ऋणात्मक परिमेय संख्याओं का गुणा', 'Multiplying negative rational numbers'],
  rule: ['दो ऋणात्मक संख्याओं का गुणनफल धनात्मक होता है।', 'The product of two negative numbers is positive.'],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make(r) {
    // The numbers are drawn positive and the minus signs stand only in the text, because they
    // cancel in the product. With 3/4 and 2/9 the pair is [6, 36], which is 1/6 in lowest terms.
    // Denominators are drawn from 2 upwards, so no factor is a whole number written over 1.
    const [a, b, c, d] = [r(1, 17), r(2, 11), r(1, 13), r(2, 9)]
    return fractionFound(
      [
        `(−${a}/${b}) × (−${c}/${d}) का मान सरलतम रूप में कितना है?`,
        `What is (−${a}/${b}) × (−${c}/${d}) in lowest terms?`,
      ],
      [a * c, b * d],
      [
        `दो ऋणात्मक संख्याओं का गुणनफल धनात्मक होता है। अंश को अंश से और हर को हर से गुणा करें: (${a} × ${c})/(${b} × ${d}) = ${simplified(a * c, b * d)}।`,
        `Two negative factors give a positive product. Multiply numerator by numerator and denominator by denominator: (${a} × ${c})/(${b} × ${d}) = ${simplified(a * c, b * d)}.`,
      ],
    )
  },
}
