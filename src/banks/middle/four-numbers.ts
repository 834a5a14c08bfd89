import type { Text } from '../../common/text'
import type { Exercise, Topic } from '../../common/topic'
import { firstFour } from '../choices'
import { fraction } from '../numbers'

type Draws = Readonly<Record<'a' | 'b' | 'c' | 'd', number>>

/** A question made of four numbers: a from 2 to 9, b from 2 to 7, c from 2 to 5 and d from 1 to 4. */
type Made = { q: Text; answer: number | string; why: Text }

/** Always draws all four, so that a topic may come to use more of them without changing old questions. */
export const fromFour =
  (make: (draws: Draws) => Made): Topic['make'] =>
  (r): Exercise => {
    const { q, answer, why } = make({ a: r(2, 9), b: r(2, 7), c: r(2, 5), d: r(1, 4) })
    return { q, choices: answerAndNear(answer), why }
  }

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
