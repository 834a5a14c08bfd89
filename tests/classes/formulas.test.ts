import { expect, test } from 'vitest'
import type { FormulaEntry } from '../../src/common/bank'
import { draws } from '../../src/common/random'
import { runScripts } from '../page-scripts'

const { page } = runScripts()

/**
 * One digit a formula: how many of those before it come earlier in the alphabet. The digits change when a formula is
 * lost or moves, hardly ever when one is reworded, and a new one at the end adds its own behind them.
 */
const orderOf = (formulas: readonly FormulaEntry[]) =>
  formulas
    .map(({ formula, label }) => `${formula} ${label}`)
    .map((text, place, texts) => texts.slice(0, place).filter(earlier => earlier < text).length)
    .join('')

// Both would be right. A question asks for the formula of a label, or for the label of a formula.
test.each([
  ['g10-triangle-tests', [1, 2]],
  ['g10-stats-methods', [1, 2]],
  ['g10-stats-methods', [3, 4]],
  ['g12-bounded-area', [1, 2, 3]],
  ['g12-differential-methods', [3, 4]],
])('%s never offers two of its formulas %j together', (id, places) => {
  const topic = Object.values(page.VONDRA_BANKS?.en ?? {}).flatMap(({ topics }) =>
    topics.filter(each => each.id === id),
  )[0]
  const texts = places.flatMap(place => Object.values(topic.formulas?.[place] ?? {}))
  const offered = places.flatMap(place =>
    Array.from({ length: 60 }, (_, seed) => topic.makeForFormula?.(place, draws(seed)).choices ?? []),
  )
  expect(offered.filter(choices => choices.filter(choice => texts.includes(choice)).length !== 1)).toEqual([])
})

// The guide and saved games know each formula by its place in its collection.
test.each([
  [
    10,
    'prime-products 00200, vieta 001041, system-tests 0100, root-tests 0102, ap-forms 0100, triangle-tests 01033, coordinates-more 0103, standard-sin 01231, standard-cos 01110, standard-tan 01133, standard-cot 01010, standard-sec 01213, standard-cosec 00210, trig-laws 012334, height-distance 0000, tangent-length 00001, circle-parts 01034, solid-surfaces 0011443347, solid-volumes 0023003, stats-methods 01131, event-basics 0103',
  ],
  [
    11,
    'set-laws 0101452, function-operations 011105, standard-functions 00202, trig-circle 0102145, trig-sum 01000100, trig-multiple 0123000, trig-products 0003, complex-ops 01133564, inequality-intervals 01204, counting-laws 011333, binomial-terms 00020, geometric-sum 011301, line-forms 0003123, line-metrics 002233, conics 0023411, coordinate-planes 00124, limit-laws 011300, derivative-rules 011015, dispersion 01130, event-algebra 01110, angle-shifts 0102306, product-sums 0123, tangent-squares 0021, complex-parts 01233, line-coefficients 0120, parabola-directions 0101, conic-axes 0100',
  ],
  [
    12,
    'relation-laws 01131521, inverse-trig-branches 002223, inverse-trig-identities 000012, matrix-operations 00100011, det-properties 011101, det-applications 011325, deriv-trig 011213, deriv-inverse 010214, deriv-exponential 00222, deriv-methods 00021, rate-and-turn 0122452, basic-integrals 010002, trig-antiderivatives 0013040100, special-integrals 011134, radical-integrals 01000, integral-methods 00111241, definite-properties 01021457, bounded-area 00000, differential-methods 00222430, vector-magnitude 0001010, vector-products 011334, three-d-lines 00134, line-distances 0101, lp-conditions 001133, probability-rules 012331',
  ],
])('the formulas of class %i keep their places', (grade, order) => {
  const topics = page.VONDRA_BANKS?.en?.[grade].topics ?? []
  const moved = order.split(', ').filter(known => {
    const [slug, digits] = known.split(' ')
    const formulas = topics.find(({ id }) => id === `g${grade}-${slug}`)?.formulas ?? []
    return !orderOf(formulas).startsWith(digits)
  })
  expect(moved).toEqual([])
})
