import type { RandomInt } from '../../../common/random'
import type { Text } from '../../../common/text'
import { firstFour } from '../choices'
import { fraction } from '../numbers'
import type { Exercise } from '../topic'

/** Always draws all four, so that a topic may come to use more of them without changing old questions. */
export const fourNumbers = (r: RandomInt) => ({ a: r(2, 9), b: r(2, 7), c: r(2, 5), d: r(1, 4) })

/** A question whose wrong choices lie near the answer. */
export const nearby = ({ q, answer, why }: { q: Text; answer: number | string; why: Text }): Exercise => ({
  q,
  choices: answerAndNear(answer),
  why,
})

/** Without the noise of decimal arithmetic: 0.1 + 0.2 is 0.3. */
const exact = (value: number): number => Number(value.toFixed(8))

/** The answer with three values near it. A fraction comes in lowest terms. */
export function answerAndNear(answer: number | string): string[] {
  const [n, d] = String(answer).split('/').map(Number)
  if (d) {
    const near = [fraction(n, d + 1), fraction(n + 1, d), fraction(n + d, d), fraction(n, d + 2)]
    return firstFour([`${answer}`, ...near, ...[2, 3, 4].map(step => fraction(n + step, d))])
  }
  const step = Number.isInteger(n) ? 1 : 0.1
  return firstFour([n, n + step, n - step, 2 * n, n + 2 * step, n + 3 * step].map(value => `${exact(value)}`))
}
