import { type Pair, say, type Text } from '../../../common/text'
import { raise } from '../../../formulas/levels'
import { firstFour } from '../choices'
import { fraction, simplified, triples } from '../numbers'
import type { Exercise } from '../topic'

/** A question whose wrong choices stand in the order of their likelihood; the first three that differ are used. */
export function question(q: Text, answer: number | Text, why: Text, slips: readonly (number | Text)[]): Exercise {
  const choices = firstFour([answer, ...slips].map(choice => (typeof choice === 'number' ? `${choice}` : choice)))
  if (choices.length < 4) throw new Error(`Insufficient distinct choices for ${say(q, 'en')}`)
  return { q, choices, why }
}

/** A question about a number; its neighbours stand in where slips coincide. */
export const num = (q: Text, answer: number, why: Text, slips: readonly number[]): Exercise =>
  question(q, answer, why, [...slips, answer + 1, answer - 1, answer + 2])

/** A question about a probability of a in b, 0 < a < b. The working comes without its result. */
export function probability(q: Text, a: number, b: number, [hi, en]: Pair): Exercise {
  const result = simplified(a, b)
  const why = [`${hi} = ${result}।`, `${en} = ${result}.`] as const
  return question(q, fraction(a, b), why, [
    fraction(b - a, b),
    fraction(a, b + 1),
    fraction(1, b),
    '0',
    '1',
    '1/2',
    '1/3',
  ])
}

/** A whole number as an exponent; nobody writes the exponent 1. */
export const sup = (n: number): string => (n === 1 ? '' : raise(`${n}`))

/** The right triangles that questions pick from. */
export const triangles = triples.slice(0, 5)
