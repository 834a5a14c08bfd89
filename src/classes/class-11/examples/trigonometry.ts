/*
 * Builds trigonometry practice cards with exact answers. Cards about given angles ignore their
 * first argument and use the second, place, to pick a right triangle from triples; the others work
 * from the first argument alone. Each collection is made by a small factory that takes the
 * expression, its rule as text and often a function for the value. The rule text is also searched
 * to decide which known values a step shows, so text and value function must describe the same
 * identity.
 */
import type { Card, Cards } from '../../kit/examples'
import { fraction, timesPi, triples } from '../../kit/numbers'
import type * as formulas from '../formulas/trigonometry'

/** The sides of a right triangle: a is opposite the angle, b beside it, and c the hypotenuse. */
type Sides = { a: number; b: number; c: number }
/**
 * Numerator and denominator stay separate and unreduced, so a step can show n/d before the result
 * of fraction.
 */
type Quotient = readonly [n: number, d: number]

/**
 * The place must be a valid index into triples, because destructuring a missing entry throws.
 */
const sidesAt = (place: number): Sides => {
  const [a, b, c] = triples[place]
  return { a, b, c }
}

/** What is given about an acute angle. */
const given = (angle: string, { a, b, c }: Sides, and = ', ') => `sin${angle}=${a}/${c}${and}cos${angle}=${b}/${c}`

/** The sine or cosine of an angle shifted by right angles. */
const shifted =
  (angle: string, expression: string, rule: string, steps: 'long' | 'short', value: (sides: Sides) => Quotient): Card =>
  (_, place) => {
    const sides = sidesAt(place)
    // A minus sign from the rule sits in the numerator: sides 3, 4, 5 turn sin(−θ) into the pair
    // −3, 5.
    const answer = fraction(...value(sides))
    const { a, b } = sides
    // Only the tangent rule needs the quotient a/b spelled out. The sine and cosine rules can be
    // read straight from the given values.
    const known = rule.startsWith('tan') ? `tan${angle}=sin${angle}/cos${angle}=${a}/${b}` : given(angle, sides)
    return {
      question: [
        `${angle} न्यून कोण है, जिसके लिए ${given(angle, sides, ' और ')} है। ${expression} का मान ज्ञात करें।`,
        `The angle ${angle} is acute, with ${given(angle, sides, ' and ')}. Find ${expression}.`,
      ],
      answer,
      steps: [`${expression}=${rule}`, ...(steps === 'long' ? [known, `=${answer}`] : [`${rule}=${answer}`])],
    }
  }

export const trigCircle: Cards<typeof formulas.trigCircle> = [
  k => {
    // Radius k times angle (k+1)π/6 gives k(k+1)π/6. For k=2 that is 6π/6, a whole π.
    const arc = timesPi(k * (k + 1), 6)
    return {
      question: [
        `${k} cm त्रिज्या वाले वृत्त में केंद्रीय कोण ${k + 1}π/6 रेडियन है। चाप की लंबाई ज्ञात करें।`,
        `In a circle of radius ${k} cm the central angle is ${k + 1}π/6 radians. Find the length of the arc.`,
      ],
      answer: `${arc} cm`,
      steps: ['L=rθ', `L=${k}×${k + 1}π/6=${arc}`],
    }
  },
  shifted('θ', 'sin(−θ)', '−sin θ', 'long', ({ a, c }) => [-a, c]),
  shifted('θ', 'cos(−θ)', 'cos θ', 'long', ({ b, c }) => [b, c]),
  shifted('θ', 'tan(θ+π)', 'tan θ', 'long', ({ a, b }) => [a, b]),
  shifted('θ', 'sin(π/2−θ)', 'cos θ', 'long', ({ b, c }) => [b, c]),
  shifted('θ', 'cos(π−θ)', '−cos θ', 'long', ({ b, c }) => [-b, c]),
  shifted('θ', 'sin(π+θ)', '−sin θ', 'long', ({ a, c }) => [-a, c]),
]

/**
 * With 'short' the value goes into one step, such as sinx=3/5, without restating the given ratios.
 */
export const angleShifts: Cards<typeof formulas.angleShifts> = [
  shifted('x', 'cos(π/2−x)', 'sinx', 'short', ({ a, c }) => [a, c]),
  shifted('x', 'cos(π/2+x)', '−sinx', 'short', ({ a, c }) => [-a, c]),
  shifted('x', 'sin(π/2+x)', 'cosx', 'short', ({ b, c }) => [b, c]),
  shifted('x', 'sin(π−x)', 'sinx', 'short', ({ a, c }) => [a, c]),
  shifted('x', 'cos(π+x)', '−cosx', 'short', ({ b, c }) => [-b, c]),
  shifted('x', 'cos(2π−x)', 'cosx', 'short', ({ b, c }) => [b, c]),
  shifted('x', 'sin(2π−x)', '−sinx', 'short', ({ a, c }) => [-a, c]),
]

/**
 * The keys must match the function names that inNumbers and ofTwo find in a rule, since the result
 * of the lookup is called at once. The fractions stay unreduced to show the sides.
 */
const ratios: Readonly<Record<string, (sides: Sides) => string>> = {
  sin: ({ a, c }) => `${a}/${c}`,
  cos: ({ b, c }) => `${b}/${c}`,
  tan: ({ a, b }) => `${a}/${b}`,
  cot: ({ a, b }) => `${b}/${a}`,
}

/** A rule with the numbers in place of its sines and cosines: "(3/5)(12/13)+(4/5)(5/13)". */
const inNumbers = (rule: string, angles: Readonly<Record<string, Sides>>) =>
  rule.replace(
    / ?(sin|cos)(³?)([ABx])/g,
    (_, name: string, power: string, angle: string) => `(${ratios[name](angles[angle])})${power}`,
  )

/** A function of the sum or difference of two angles, with the sides of both triangles. */
const ofTwo =
  (expression: string, rule: string, value: (A: Sides, B: Sides) => Quotient): Card =>
  (_, place) => {
    // B takes the triple after A's, and the remainder wraps place 4 round to 0. This relies on
    // triples having at least five entries.
    const [A, B] = [sidesAt(place), sidesAt((place + 1) % 5)]
    const [n, d] = value(A, B)
    // A rule with only sines and cosines has no match, so the empty array leaves name undefined
    // and the step falls back to inNumbers. The first match is enough, because no rule here mixes
    // tan with cot.
    const [name] = /tan|cot/.exec(rule) ?? []
    const known = name ? `${name}A=${ratios[name](A)}, ${name}B=${ratios[name](B)}` : inNumbers(rule, { A, B })
    return {
      question: [
        `A और B न्यून कोण हैं, जिनके लिए ${given('A', A)}, ${given('B', B, ' और ')} है। ${expression} का मान ज्ञात करें।`,
        `The angles A and B are acute, with ${given('A', A)}, ${given('B', B, ' and ')}. Find ${expression}.`,
      ],
      answer: fraction(n, d),
      steps: [`${expression}=${rule}`, known, `${expression}=${n}/${d}=${fraction(n, d)}`],
    }
  }

/**
 * These four give numerators over the common denominator A.c*B.c. Sides 3, 4, 5 and 5, 12, 13 give
 * 36+20=56 for sin(A+B) and 48−15=33 for cos(A+B), both over 65.
 */
const sinOfSum = (A: Sides, B: Sides) => A.a * B.b + A.b * B.a
const sinOfDifference = (A: Sides, B: Sides) => A.a * B.b - A.b * B.a
const cosOfSum = (A: Sides, B: Sides) => A.b * B.b - A.a * B.a
const cosOfDifference = (A: Sides, B: Sides) => A.b * B.b + A.a * B.a

/**
 * For tan and cot the common denominator cancels, so the numerators are divided directly:
 * tan(A+B)=56/33 and cot(A+B)=33/56. The card for cot(A−B) needs two different angles, or its
 * denominator is zero.
 */
export const trigSum: Cards<typeof formulas.trigSum> = [
  ofTwo('sin(A+B)', 'sinA cosB+cosA sinB', (A, B) => [sinOfSum(A, B), A.c * B.c]),
  ofTwo('sin(A−B)', 'sinA cosB−cosA sinB', (A, B) => [sinOfDifference(A, B), A.c * B.c]),
  ofTwo('cos(A+B)', 'cosA cosB−sinA sinB', (A, B) => [cosOfSum(A, B), A.c * B.c]),
  ofTwo('cos(A−B)', 'cosA cosB+sinA sinB', (A, B) => [cosOfDifference(A, B), A.c * B.c]),
  ofTwo('tan(A+B)', '(tanA+tanB)/(1−tanA tanB)', (A, B) => [sinOfSum(A, B), cosOfSum(A, B)]),
  ofTwo('tan(A−B)', '(tanA−tanB)/(1+tanA tanB)', (A, B) => [sinOfDifference(A, B), cosOfDifference(A, B)]),
  ofTwo('cot(A+B)', '(cotA cotB−1)/(cotB+cotA)', (A, B) => [cosOfSum(A, B), sinOfSum(A, B)]),
  ofTwo('cot(A−B)', '(cotA cotB+1)/(cotB−cotA)', (A, B) => [cosOfDifference(A, B), sinOfDifference(A, B)]),
]

/** What a rule needs to know of the angle x. */
function known(rule: string, sides: Sides) {
  // Rules with tan or cos2x must be caught before the last line, since the pattern in inNumbers
  // matches neither and would leave them unchanged.
  if (rule.includes('tan')) return `tanx=${ratios.tan(sides)}`
  const { a, b, c } = sides
  // Sides 3, 4, 5 give (16−9)/25=7/25, from which (1−cos2x)/2 is 9/25, the same as a²/c².
  if (rule.includes('cos2x')) return `cos2x=(${b * b}−${a * a})/${c * c}=${fraction(b * b - a * a, c * c)}`
  // Here 3sinx−4sin³x becomes 3(3/5)−4(3/5)³, with the power moved outside the bracket.
  return inNumbers(rule, { x: sides })
}

/** A function of a multiple or of half an angle. */
const multiple =
  (expression: string, rule: string, value: (sides: Sides) => Quotient): Card =>
  (_, place) => {
    const sides = sidesAt(place)
    const [n, d] = value(sides)
    return {
      question: [
        `x न्यून कोण है, जिसके लिए ${given('x', sides, ' और ')} है। ${expression} का मान ज्ञात करें।`,
        `The angle x is acute, with ${given('x', sides, ' and ')}. Find ${expression}.`,
      ],
      answer: fraction(n, d),
      steps: [`${expression}=${rule}`, known(rule, sides), `${expression}=${n}/${d}=${fraction(n, d)}`],
    }
  }

/**
 * Each pair is the rule multiplied through by a power of a side to clear inner fractions. With 3,
 * 4, 5, sin3x is (225−108)/125=117/125 and tan3x is 117/−44, so a denominator can be negative. For
 * tan2x, b²−a² cannot be zero, as no right triangle with whole sides has equal legs.
 */
export const trigMultiple: Cards<typeof formulas.trigMultiple> = [
  multiple('sin2x', '2sinx cosx', ({ a, b, c }) => [2 * a * b, c * c]),
  multiple('tan2x', '2tanx/(1−tan²x)', ({ a, b }) => [2 * a * b, b * b - a * a]),
  multiple('sin3x', '3sinx−4sin³x', ({ a, c }) => [3 * a * c * c - 4 * a ** 3, c ** 3]),
  multiple('cos3x', '4cos³x−3cosx', ({ b, c }) => [4 * b ** 3 - 3 * b * c * c, c ** 3]),
  multiple('tan3x', '(3tanx−tan³x)/(1−3tan²x)', ({ a, b }) => [3 * a * b * b - a ** 3, b ** 3 - 3 * a * a * b]),
  multiple('sin²x', '(1−cos2x)/2', ({ a, c }) => [a * a, c * c]),
  multiple('cos²x', '(1+cos2x)/2', ({ b, c }) => [b * b, c * c]),
]

/** A sum of two sines or cosines as a product. */
const asProduct =
  (first: string, sign: string, factors: readonly [string, string]): Card =>
  k => {
    // Both angles, 2k+2 and 2, are even, so half their sum and half their difference are whole.
    // For k=3, sin(8x)+sin(2x)=2sin(5x)cos(3x).
    const [p, m, d] = [2 * k + 2, k + 2, k]
    const sum = `${first}(${p}x)${sign}${first}(2x)`
    const product = `${factors[0]}(${m}x)${factors[1]}(${d}x)`
    return {
      question: [`${sum} को गुणनफल के रूप में लिखें।`, `Write ${sum} as a product.`],
      answer: product,
      steps: [`M=(${p}x+2x)/2=${m}x`, `D=(${p}x−2x)/2=${d}x`, `${sum}=${product}`],
    }
  }

/**
 * The difference of cosines carries its minus sign in the first factor, since M and D are both
 * positive for positive k.
 */
export const trigProducts: Cards<typeof formulas.trigProducts> = [
  asProduct('sin', '+', ['2sin', 'cos']),
  asProduct('sin', '−', ['2cos', 'sin']),
  asProduct('cos', '+', ['2cos', 'cos']),
  asProduct('cos', '−', ['−2sin', 'sin']),
]

/** A product of sines and cosines as a sum or a difference. */
const asSum =
  (factors: readonly [string, string], value: (sum: string, difference: string) => string): Card =>
  k => {
    const product = `${factors[0]}(${k + 2}x)${factors[1]}(${k}x)`
    // The factors' angles k+2 and k add up to 2k+2 and differ by 2, which reverses asProduct.
    const answer = value(`(${2 * k + 2}x)`, '(2x)')
    return {
      question: [`${product} को योग या अंतर के रूप में लिखें।`, `Write ${product} as a sum or a difference.`],
      answer,
      steps: [`A+B=${2 * k + 2}x, A−B=2x`, `${product}=${answer}`],
    }
  }

/**
 * The callback sets the order of the terms: 2sinA sinB needs the cosine of the difference first,
 * or the sign flips.
 */
export const productSums: Cards<typeof formulas.productSums> = [
  asSum(['2cos', 'cos'], (sum, difference) => `cos${sum}+cos${difference}`),
  asSum(['2sin', 'sin'], (sum, difference) => `cos${difference}−cos${sum}`),
  asSum(['2sin', 'cos'], (sum, difference) => `sin${sum}+sin${difference}`),
  asSum(['2cos', 'sin'], (sum, difference) => `sin${sum}−sin${difference}`),
]

const fromTangent =
  (expression: string, rule: string, numerator: (t: number) => number): Card =>
  t => {
    // The card's number is the tangent itself, and 1+t² is never zero. For t=3, sin2x=6/10=3/5 and
    // cos2x=−8/10=−4/5.
    const [n, d] = [numerator(t), 1 + t * t]
    return {
      question: [`tanx=${t} है। ${expression} का मान ज्ञात करें।`, `Let tanx=${t}. Find ${expression}.`],
      answer: fraction(n, d),
      steps: [`t=${t}; ${expression}=${rule}`, `1+t²=1+${t * t}=${d}`, `${expression}=${n}/${d}=${fraction(n, d)}`],
    }
  }

export const tangentSquares: Cards<typeof formulas.tangentSquares> = [
  fromTangent('sin2x', '2t/(1+t²)', t => 2 * t),
  fromTangent('cos2x', '(1−t²)/(1+t²)', t => 1 - t * t),
  fromTangent('sin²x', 't²/(1+t²)', t => t * t),
  fromTangent('cos²x', '1/(1+t²)', () => 1),
]
