import { pick, type RandomInt } from '../../../common/random'
import { type Pair, say, singular, type Text } from '../../../common/text'
import { firstFour } from '../choices'
import type { Exercise } from '../topic'

export type Identified = readonly [q: Pair, answer: Pair, why: Pair]

/** A question with its answer and exactly three other choices. */
export const quiz = (q: Text, answer: Text, otherChoices: readonly Text[], why: Text): Exercise => ({
  q,
  choices: [answer, ...otherChoices],
  why,
})

/** A question about a whole number. Unfit and repeated distractors are passed over; the next numbers fill the gaps. */
export function numberQuiz(q: Text, value: number, distractors: readonly number[], why: Text, unit?: Text): Exercise {
  const wrong = distractors.filter(number => Number.isInteger(number) && number >= 0)
  const numbers = firstFour([value, ...wrong, value + 1, value + 2, value + 3])
  return { q, choices: numbers.map(number => amount(number, unit, number === value)), why }
}

/** A question about a whole number whose wrong choices lie close to it, after those that a typical slip gives. */
export const nquiz = (q: Text, a: number, why: Text, unit?: Text, wrong: readonly number[] = []): Exercise =>
  numberQuiz(q, a, [...wrong, a - 1, a + 1, a + 2, a + 5], why, unit)

/**
 * A number with its unit. "1 days" among "2 days" and "1 day" would tell the answer, so a single thing has its own form;
 * in Hindi only as the answer, since close choices are found for wrong ones of equal units.
 */
function amount(number: number, unit: Text | undefined, isAnswer: boolean): Text {
  if (!unit) return `${number}`
  const [hi, en] = [say(unit, 'hi'), say(unit, 'en')]
  if (number !== 1) return [`${number} ${hi}`, `${number} ${en}`]
  return [`1 ${isAnswer ? singular(hi) : hi}`, `1 ${singular(en)}`]
}

/** One of some written questions, each with one of four fixed options as its answer and the reason for it. */
export function identify(r: RandomInt, options: readonly Pair[], examples: readonly Identified[]): Exercise {
  const [q, answer, why] = pick(r, examples)
  const others = options.filter(option => option !== answer)
  return quiz(q, answer, others, why)
}

/** The whole numbers from first to last, up or down, written with commas. */
export function countFrom(first: number, last: number): string {
  const step = last < first ? -1 : 1
  return Array.from({ length: Math.abs(last - first) + 1 }, (_, place) => first + step * place).join(', ')
}
