/*
 * Builds exercises that ask for k times a standard trigonometric ratio plus k+1, for six ratios at
 * five angles. Tables hold the exact values of sin, tan and sec, and the other three ratios are
 * those tables reversed. A card looks up one entry by name and position: a missing entry leads to
 * the answer "Undefined", and any other is scaled by k and formatted as exact text.
 */
import type { Pair } from '../../../common/text'
import { type Card, type CardsByTopic, calculate } from '../../kit/examples'
import { fraction, gcd } from '../../kit/numbers'

/** The value n√r/d; without one the ratio is undefined there. */
type Value = readonly [n: number, d: number, r: number] | undefined

const angles = [0, 30, 45, 60, 90]
const sin: readonly Value[] = [
  [0, 1, 1],
  [1, 2, 1],
  [1, 2, 2],
  [1, 2, 3],
  [1, 1, 1],
]
const tan: readonly Value[] = [[0, 1, 1], [1, 3, 3], [1, 1, 1], [1, 1, 3], undefined]
const sec: readonly Value[] = [[1, 1, 1], [2, 3, 3], [1, 1, 2], [2, 1, 1], undefined]

/**
 * The angles lie symmetrically about 45°, so reversing a list swaps θ with 90°−θ: cos 30° becomes
 * the entry of sin 60°. The copy is needed because reverse works in place and would turn the
 * source table round as well.
 */
const fromTheTop = (values: readonly Value[]) => [...values].reverse()
const ratios: Record<string, readonly Value[]> = {
  sin,
  cos: fromTheTop(sin),
  tan,
  cot: fromTheTop(tan),
  sec,
  cosec: fromTheTop(sec),
}

/** Why some ratios are undefined at 0° or 90°. */
const quotients: Record<string, string> = { tan: 'sin/cos', cot: 'cos/sin', sec: '1/cos', cosec: '1/sin' }

/** "4 + 3√3/2": a whole number and a multiple of a root. */
function withRoot([n, d, r]: NonNullable<Value>, whole = 0): string {
  if (r === 1) return fraction(n + whole * d, d)
  // Cancelling first keeps the root term in lowest terms: [6, 3, 3] with whole 4 becomes "4 +
  // 2√3".
  const factor = gcd(n, d)
  const [over, under] = [n / factor, d / factor]
  const root = `${over === 1 ? '' : over}√${r}${under === 1 ? '' : `/${under}`}`
  return whole ? `${whole} + ${root}` : root
}

const undefinedValue: Pair = ['अपरिभाषित', 'Undefined']

const card =
  (name: string, place: number): Card =>
  k => {
    const ratio = `${name}(${angles[place]}°)`
    const expression = `${k} ${ratio}+${k + 1}`
    const value = ratios[name][place]
    // Only undefined is caught here. A ratio of zero is the array [0, 1, 1], which is truthy.
    if (!value)
      return calculate(
        expression,
        undefinedValue,
        [
          `${name}=${quotients[name]} है और ${angles[place]}° पर इसका हर शून्य है।`,
          `Here ${name}=${quotients[name]}, and at ${angles[place]}° its denominator is zero.`,
        ],
        [
          'जो अपरिभाषित है, उसे गुणा करने या उसमें जोड़ने पर भी परिभाषित मान नहीं मिलता।',
          'Multiplying a value that is not defined, or adding to it, gives no defined value either.',
        ],
      )
    const [n, d, r] = value
    const answer = withRoot([k * n, d, r], k + 1)
    return calculate(
      expression,
      answer,
      `${ratio}=${withRoot(value)}`,
      `${k}×(${withRoot(value)})+${k + 1}`,
      `= ${answer}`,
    )
  }

export const standardValues: CardsByTopic = Object.fromEntries(
  Object.keys(ratios).map(name => [`g10-standard-${name}`, angles.map((_, place) => card(name, place))]),
)
