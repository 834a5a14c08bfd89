/*
 * Pins down how number and fraction questions get their wrong answers, first in the builders and
 * then in whole topics. answerAndNear derives three neighbours from the answer alone, while
 * numberQuestion and fractionQuestion start from given slips and fill up what duplicates leave
 * open. fourNumbers makes the fixed set of draws that the topics with n ids rely on, which is why
 * their rows list four numbers. Choices are compared as one joined English text, with the answer
 * first.
 */
import { expect, test } from 'vitest'
import { answerAndNear, fourNumbers } from '../../src/classes/kit/frames/four-numbers'
import { fractionQuestion, numberQuestion } from '../../src/classes/kit/frames/middle'
import { fraction } from '../../src/classes/kit/numbers'
import type { Exercise } from '../../src/classes/kit/topic'
import type { RandomInt } from '../../src/common/random'
import { say } from '../../src/common/text'
import { madeFrom } from './made-from'
import { topics } from './written'

const english = ({ choices }: Exercise) => choices.map(choice => say(choice, 'en')).join(' | ')

test('the builders keep four different choices, the answer first', () => {
  const degrees = ['डिग्री', 'degrees'] as const
  const rupees = ['रुपये', 'rupees'] as const
  // The second 135 and the 45 that equals the answer are dropped. That leaves one place open,
  // which 45 + 1 fills.
  expect(english(numberQuestion('', 45, [135, 135, 45, 315], '', degrees))).toBe(
    '45 degrees | 135 degrees | 315 degrees | 46 degrees',
  )
  // The filler 5 + 1 is already there, so the next number up, 7, is taken.
  expect(english(numberQuestion('', 5, [5, 6, 4], ''))).toBe('5 | 6 | 4 | 7')
  // Negative numbers are allowed here: the filler for -3 is -3 + 1 = -2.
  expect(english(numberQuestion('', -3, [-3, 3, 8], '', ['°C', '°C']))).toBe('-3 °C | 3 °C | 8 °C | -2 °C')
  // The last argument fixes the decimals shown, so 14.5 is written 14.50 in line with 14.75.
  expect(english(numberQuestion('', 14.5, [13.5, 14.75, 15.5], '', rupees, 2))).toBe(
    '14.50 rupees | 13.50 rupees | 14.75 rupees | 15.50 rupees',
  )
  const sum = (n: number, d: number, slips: [number, number][]) => english(fractionQuestion('', [n, d], slips, ''))
  // Slips are reduced like the answer: 5/15 becomes 1/3 and 5/10 becomes 1/2.
  expect(
    sum(7, 10, [
      [5, 15],
      [5, 10],
      [7, 15],
    ]),
  ).toBe('7/10 | 1/3 | 1/2 | 7/15')
  // Duplicates are judged after reducing. 2/6 and 3/9 are both 1/3, so one of them goes and 2/3 is
  // filled in.
  expect(
    sum(3, 6, [
      [2, 9],
      [2, 6],
      [3, 9],
    ]),
  ).toBe('1/2 | 2/9 | 1/3 | 2/3')
  // A whole result loses its denominator, and a minus sign stays in front of the fraction.
  expect([fraction(6, 3), fraction(0, 5), fraction(6, 9), fraction(-3, 6)]).toEqual(['2', '0', '2/3', '-1/2'])
})

// Whole numbers get one more, one less and the double. Where the double is already taken, as 2 is
// for 1, the answer plus two steps is used: 3. Decimals work the same way with a step of 0.1. A
// fraction n/d gets n/(d+1), (n+1)/d and (n+d)/d, reduced: 12/5 gives 12/6 = 2, 13/5 and 17/5.
test.each<[answer: number | string, others: string]>([
  [21, '22 | 20 | 42'],
  [0, '1 | -1 | 2'],
  [1, '2 | 0 | 3'],
  [-1, '0 | -2 | 1'],
  [-2, '-1 | -3 | -4'],
  [0.04, '0.14 | -0.06 | 0.08'],
  [0.1, '0.2 | 0 | 0.3'],
  [1.7, '1.8 | 1.6 | 3.4'],
  ['1/2', '1/3 | 1 | 3/2'],
  ['2/21', '1/11 | 1/7 | 23/21'],
  ['12/5', '2 | 13/5 | 17/5'],
])('%s stands beside %s', (answer, others) => {
  // Comparing printed text also catches rounding noise, such as 0.30000000000000004 in place of
  // 0.3.
  expect(answerAndNear(answer).join(' | ')).toBe(`${answer} | ${others}`)
})

test('all four numbers are drawn, whichever a question uses', () => {
  const ranges: string[] = []
  // Records the ranges in the order they are asked for and takes the lowest value of each.
  const low: RandomInt = (first, last) => {
    ranges.push(`${first}-${last}`)
    return first
  }
  fourNumbers(low)
  // Order matters as much as the limits: the n rows below give their draws in this order, and
  // madeFrom would refuse a missing or an unused one.
  expect(ranges).toEqual(['2-9', '2-7', '2-5', '1-4'])
})

// The rows with n ids show the neighbours that answerAndNear gives: 22 brings 23, 21 and 44, and
// 1/3 brings 1/4, 2/3 and 4/3. The rows with g ids bring wrong answers of their own.
test.each<[id: string, draws: number[], choices: string]>([
  ['g6-integers', [3, 3], '0 °C | -6 °C | 6 °C | 3 °C'],
  ['g7-circle', [1], '44 cm | 22 cm | 88 cm | 14 cm'],
  ['g8-compound', [2, 1], '968 rupees | 880 rupees | 960 rupees | 168 rupees'],
  ['n6-kaprekar', [2, 7, 2, 1], '7083 | 7084 | 7082 | 14166'],
  ['n6-collatz', [2, 3, 2, 1], '22 | 23 | 21 | 44'],
  ['n6-collatz', [3, 3, 2, 1], '5 | 6 | 4 | 10'],
  ['n6-estimate', [2, 2, 5, 1], '230 | 231 | 229 | 460'],
  ['n6-estimate', [2, 2, 4, 1], '220 | 221 | 219 | 440'],
  ['n6-divisibility', [2, 7, 2, 1], '0 | 1 | -1 | 2'],
  ['n6-divisibility', [9, 7, 2, 1], '2 | 3 | 1 | 4'],
  ['n7-round', [9, 5, 2, 1], '1000000 | 1000001 | 999999 | 2000000'],
  ['n7-round', [2, 4, 5, 1], '200000 | 200001 | 199999 | 400000'],
  ['n7-decimal-sum', [2, 7, 5, 1], '2.2 | 2.3 | 2.1 | 4.4'],
  ['n8-primepower', [2, 3, 2, 1], '1 | 2 | 0 | 3'],
  ['n8-primepower', [3, 4, 2, 1], '9 | 10 | 8 | 18'],
  ['n8-quotient', [2, 2, 5, 1], '-1 | 0 | -2 | 1'],
  ['n8-roman', [2, 2, 2, 1], '14 | 15 | 13 | 28'],
  ['n8-roman', [9, 2, 2, 1], '49 | 50 | 48 | 98'],
  ['n8-units', [5, 2, 2, 1], '10 | 11 | 9 | 20'],
  ['n9-decimal-form', [2, 2, 2, 4], '4 | 5 | 3 | 8'],
  ['n9-repeat', [3, 3, 2, 1], '1/3 | 1/4 | 2/3 | 4/3'],
  ['n9-gcd-algo', [2, 2, 2, 2], '0 | 1 | -1 | 2'],
])('%s from the draws %j', (id, draws, choices) => {
  expect(english(madeFrom(topics[id], draws))).toBe(choices)
})
