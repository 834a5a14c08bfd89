import type { Pair, Text } from '../../../common/text'
import { firstFour } from '../choices'
import { fraction } from '../numbers'
import type { Exercise } from '../topic'

// Additional practice: questions about one number, worked out from what is given. The tips stand under every topic.

export const startWithGivens: Pair = [
  'दी हुई जानकारी से शुरू करें। हर कदम के बाद अपनी गणना जाँचें।',
  'Start with the given information. Check each calculation.',
]

export const applyTheRule: Pair = [
  'दी हुई संख्याएँ लिखें, नियम लगाएँ और अंतिम उत्तर जाँचें।',
  'Write the given numbers, apply the rule and check the result.',
]

/** A question about a number that isn't negative, beside its neighbours. */
export function numberFound(q: Text, answer: number, why: Text): Exercise {
  const neighbours = [1, -1, 2, -2, 5, 10].map(step => answer + step).filter(value => value >= 0)
  return { q, choices: firstFour([answer, ...neighbours]).map(String), why }
}

/** A question about a fraction beside those with the next numerators, all in lowest terms. */
export function fractionFound(q: Text, [n, d]: readonly [n: number, d: number], why: Text): Exercise {
  return { q, choices: [0, 1, -1, 2].map(step => fraction(n + step, d)), why }
}

/** A question about an exact value n/d, worked out in steps. */
export function exactValue(q: Text, [n, d = 1]: readonly [n: number, d?: number], steps: readonly Pair[]): Exercise {
  return {
    q,
    choices: [0, 1, -1, 2].map(more => fraction(n + more * d, d)),
    why: [steps.map(([hi]) => hi).join('। '), steps.map(([, en]) => en).join('. ')],
  }
}
