/*
 * Builds the exercises on adding and subtracting rational numbers, with their names and rules in
 * both languages. Each generator draws small whole numbers, works out one unreduced result and
 * hands it to fractionFound as numerator and denominator. The same value goes through simplified
 * into the working, so the answer and its explanation agree.
 */
import type { RandomInt } from '../../common/random'
import type { Pair } from '../../common/text'
import { fractionFound } from './frames/practice'
import { simplified } from './numbers'
import type { Exercise } from './topic'

// Sums with negative rational numbers, which two classes do.

export const sumName: Pair = ['परिमेय संख्याओं का जोड़', 'Adding rational numbers']
export const sumRule: Pair = [
  'दोनों संख्याओं के हर समान करें, फिर अंशों को उनके चिह्नों के साथ जोड़ें।',
  'Give both numbers the same denominator, then add the numerators with their signs.',
]

export function rationalSum(r: RandomInt): Exercise {
  const [a, b, c, d] = [r(1, 17), r(2, 11), r(1, 19), r(2, 13)]
  // The plain product is the common denominator even where a smaller one exists: −1/2 + 3/4
  // becomes −4/8 + 6/8 = 2/8 = 1/4.
  const under = b * d
  const [less, more] = [a * d, c * b]
  const sum = `−${less}/${under} + ${more}/${under} = ${simplified(more - less, under)}`
  // Shown only when b equals d: −1/4 + 3/4 = 2/4 = 1/2. The choices still start from 8/16, which
  // reduces to the same answer.
  const sameSum = `−${a}/${b} + ${c}/${b} = ${simplified(c - a, b)}`
  return fractionFound(
    [`−${a}/${b} + ${c}/${d} का मान सरलतम रूप में कितना है?`, `What is −${a}/${b} + ${c}/${d} in lowest terms?`],
    [more - less, under],
    b === d
      ? [
          `दोनों के हर बराबर हैं, इसलिए केवल अंश जोड़ें: ${sameSum}।`,
          `The denominators are equal, so just add the numerators: ${sameSum}.`,
        ]
      : [
          `दोनों भिन्नों का हर ${b} × ${d} = ${under} करें। अब अंश जोड़ें: ${sum}।`,
          `Give both fractions the denominator ${b} × ${d} = ${under}. Now add the numerators: ${sum}.`,
        ],
  )
}

export const differenceName: Pair = ['परिमेय संख्याओं का घटाव', 'Subtracting rational numbers']
export const differenceRule: Pair = [
  'ऋणात्मक संख्या घटाने का मतलब है उसकी विपरीत संख्या जोड़ना।',
  'Subtracting a negative number is the same as adding its opposite.',
]

export function rationalDifference(r: RandomInt): Exercise {
  // One denominator serves both fractions. As a + c is at least 2, even the choice with the next
  // lower numerator stays positive.
  const [a, b, c] = [r(1, 19), r(2, 11), r(1, 17)]
  const sum = `${a}/${b} + ${c}/${b} = ${simplified(a + c, b)}`
  return fractionFound(
    [`${a}/${b} − (−${c}/${b}) का मान सरलतम रूप में कितना है?`, `What is ${a}/${b} − (−${c}/${b}) in lowest terms?`],
    [a + c, b],
    [`−${c}/${b} घटाने का मतलब है ${c}/${b} जोड़ना: ${sum}।`, `Subtracting −${c}/${b} means adding ${c}/${b}: ${sum}.`],
  )
}
