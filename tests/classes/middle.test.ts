import { expect, test } from 'vitest'
import { answerAndNear, fourNumbers } from '../../src/classes/kit/frames/four-numbers'
import { fractionQuestion, numberQuestion } from '../../src/classes/kit/frames/middle'
import { fraction } from '../../src/classes/kit/numbers'
import type { Exercise } from '../../src/classes/kit/topic'
import { buildMiddleBank, buildMiddleExtraBank } from '../../src/classes/runs'
import type { BankTopic } from '../../src/common/bank'
import type { RandomInt } from '../../src/common/random'
import { say } from '../../src/common/text'
import { madeFrom } from './made-from'
import { topics } from './written'

const english = ({ choices }: Exercise) => choices.map(choice => say(choice, 'en')).join(' | ')

test('the builders keep four different choices, the answer first', () => {
  const degrees = ['डिग्री', 'degrees'] as const
  const rupees = ['रुपये', 'rupees'] as const
  expect(english(numberQuestion('', 45, [135, 135, 45, 315], '', degrees))).toBe(
    '45 degrees | 135 degrees | 315 degrees | 46 degrees',
  )
  expect(english(numberQuestion('', 5, [5, 6, 4], ''))).toBe('5 | 6 | 4 | 7')
  expect(english(numberQuestion('', -3, [-3, 3, 8], '', ['°C', '°C']))).toBe('-3 °C | 3 °C | 8 °C | -2 °C')
  expect(english(numberQuestion('', 14.5, [13.5, 14.75, 15.5], '', rupees, 2))).toBe(
    '14.50 rupees | 13.50 rupees | 14.75 rupees | 15.50 rupees',
  )
  const sum = (n: number, d: number, slips: [number, number][]) => english(fractionQuestion('', [n, d], slips, ''))
  expect(
    sum(7, 10, [
      [5, 15],
      [5, 10],
      [7, 15],
    ]),
  ).toBe('7/10 | 1/3 | 1/2 | 7/15')
  expect(
    sum(3, 6, [
      [2, 9],
      [2, 6],
      [3, 9],
    ]),
  ).toBe('1/2 | 2/9 | 1/3 | 2/3')
  expect([fraction(6, 3), fraction(0, 5), fraction(6, 9), fraction(-3, 6)]).toEqual(['2', '0', '2/3', '-1/2'])
})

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
  expect(answerAndNear(answer).join(' | ')).toBe(`${answer} | ${others}`)
})

test('all four numbers are drawn, whichever a question uses', () => {
  const ranges: string[] = []
  const low: RandomInt = (first, last) => {
    ranges.push(`${first}-${last}`)
    return first
  }
  fourNumbers(low)
  expect(ranges).toEqual(['2-9', '2-7', '2-5', '1-4'])
})

// A seed picks a topic by its place, so saved games and papers rest on this order.
test.each([
  [5, 'g-place g-part g-decimal g-length g-time g-perimeter g-area g-volume g-pattern g-pictograph'],
  [
    6,
    'g-integers g-hcf g-lcm g-fractions g-ratio g-unitary g-algebra g-angles g-square g-frequency n-triangular n-odd-square n-growth n-turn n-measure n-rays n-digits n-kaprekar n-collatz n-estimate n-picture n-factor n-divisibility n-coprime n-perimeter n-rect-area n-tri-area n-mixed n-equivalent n-compare n-compass n-rectangle-diag n-reflection n-rotation n-integer-diff n-zero n-poly-pattern n-palindrome n-winning n-prime-check n-rect-border n-line-fr n-axes n-tools',
  ],
  [
    7,
    'g-signs g-rational g-percent g-profit g-interest g-equation g-triangle g-para g-circle g-mean n-large n-round n-brackets n-property n-tenths n-decimal-sum n-like n-pattern n-vert n-transversal n-parity n-virahanka n-place-puzzle n-triangle-ineq n-altitude n-multiply-fr n-congruent n-isosceles n-div-signs n-distribution n-product-hcf n-euclid n-decimal-mul n-decimal-div n-median n-mode n-range n-bisect n-tiling n-balance n-times n-measurement n-alternate n-exterior n-double-bar n-triangle-build n-triangle-criteria',
  ],
  [
    8,
    'g-exponents g-square g-cube g-identity g-factor g-linear g-inverse g-trapezium g-cylinder g-compound g-probability n-sqdiff n-primepower n-quotient n-zero-negative n-standards n-numerals n-roman n-angles4 n-diagonals n-kite n-test11 n-consecutive n-product n-common n-proportion n-split n-units n-percent n-trade n-simple n-pythagoras n-diagonal n-scale n-pie n-many-ratio n-fractal n-net n-balance n-line-chart n-pyramid n-trick n-areas n-rhombus-area n-areaunits n-power-product n-rhombus n-multiples n-tax n-profit n-netdistance n-largest n-views',
  ],
  [
    9,
    'n-distance n-axis n-linear-poly n-linear-model n-decimal-form n-repeat n-irrational n-sum2 n-three-square n-two-binomial n-cube-sum n-binomial-cube n-three-cube n-cancel n-chord n-equal-chords n-cyclic n-planar n-circle-measure n-arc n-sector n-cyclic-area n-prob n-tree n-ap n-gp n-sum-n n-converse n-weighted n-mixture n-stacked n-gcd-algo n-loop n-midpoint n-centroid n-parallelogram n-slope n-systems n-classify n-box n-cylinder n-cone-area n-sphere n-hemi n-degree n-reciprocal n-pluscube n-sum-cubes n-semicircle n-pi n-complement n-logic n-algorithm-cost n-fourgon n-intercept n-boxvolume n-cyl-volume n-cyl-curved n-spherearea n-hemivol n-circle-proof n-logic-steps n-algorithm-steps',
  ],
])('the topics of class %i keep their places', (grade, order) => {
  const earlier = { id: 'earlier' } as BankTopic
  globalThis.MATH_CLASSES = { 5: { title: '', topics: [earlier] }, 9: { title: '', topics: [] } }
  buildMiddleBank('hi')
  buildMiddleExtraBank('hi')
  const expected = order.split(' ').map(slug => slug.replace('-', `${grade}-`))
  expect(globalThis.MATH_CLASSES[grade].topics.map(({ id }) => id)).toEqual(
    grade === 5 ? [...expected, 'earlier'] : expected,
  )
})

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
