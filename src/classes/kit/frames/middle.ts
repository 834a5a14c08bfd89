import type { Pair, Text } from '../../../common/text'
import { firstFour } from '../choices'
import { fraction } from '../numbers'
import type { Exercise } from '../topic'

// The wrong choices of these topics are what usual slips give, in the order of their likelihood.

/** A question about a number, which may be negative or have decimals; all choices have the same unit. */
export function numberQuestion(
  q: Text,
  value: number,
  slips: readonly number[],
  why: Text,
  unit?: Pair,
  decimals = 0,
): Exercise {
  const numbers = [value, ...slips, value + 1, value + 2, value + 3, value + 4].map(number => number.toFixed(decimals))
  const choices = firstFour(numbers)
  return { q, choices: unit ? choices.map(number => [`${number} ${unit[0]}`, `${number} ${unit[1]}`]) : choices, why }
}

type Fraction = readonly [n: number, d: number]

/** A question about a fraction, which every choice gives in lowest terms. */
export function fractionQuestion(q: Text, [n, d]: Fraction, slips: readonly Fraction[], why: Text): Exercise {
  const steps = [1, 2, 3, 4].map(step => [n + step, d] as const)
  return { q, choices: firstFour([[n, d] as const, ...slips, ...steps].map(each => fraction(...each))), why }
}
