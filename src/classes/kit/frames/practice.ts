import type { Pair, Text } from '../../../common/text'
import { firstFour } from '../choices'
import type { Exercise } from '../topic'

// Additional practice: questions about one number, worked out from what is given.

export const startWithGivens: Pair = [
  'दी हुई जानकारी से शुरू करें। हर कदम के बाद अपनी गणना जाँचें।',
  'Start with the given information. Check each calculation.',
]

/** A question about a number that isn't negative, beside its neighbours. */
export function numberFound(q: Text, answer: number, why: Text): Exercise {
  const neighbours = [1, -1, 2, -2, 5, 10].map(step => answer + step).filter(value => value >= 0)
  return { q, choices: firstFour([answer, ...neighbours]).map(String), why }
}
