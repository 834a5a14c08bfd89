import type { Pair } from '../../../common/text'
import type { Card, Cards } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/calculus'

const bothExist: Pair = ['दोनों सीमाओं का अस्तित्व है, इसलिए नियम लग सकता है।', 'Both limits exist, so the rule applies.']

/** The limit of two functions combined, whose own limits are k and k + 1. */
const combined =
  (sign: '+' | '×' | '/', value: (k: number) => string, reason = bothExist): Card =>
  k => ({
    question: [
      `जब x→a, तब f(x)→${k} और g(x)→${k + 1}। lim(f${sign}g) ज्ञात करें।`,
      `As x→a, f(x)→${k} and g(x)→${k + 1}. Find lim(f${sign}g).`,
    ],
    answer: value(k),
    steps: [reason, `lim(f${sign}g)=${k}${sign}${k + 1}=${value(k)}`],
  })

export const limitLaws: Cards<typeof formulas.limitLaws> = [
  combined('+', k => `${2 * k + 1}`),
  combined('×', k => `${k * (k + 1)}`),
  combined('/', k => fraction(k, k + 1), [
    'दोनों सीमाओं का अस्तित्व है और हर की सीमा शून्य नहीं है, इसलिए नियम लग सकता है।',
    'Both limits exist and the limit of the denominator is not zero, so the rule applies.',
  ]),
  k => {
    const square = k * k
    return {
      question: [`lim(x→${k}) (x³−${k ** 3})/(x−${k}) ज्ञात करें।`, `Find lim(x→${k}) (x³−${k ** 3})/(x−${k}).`],
      answer: 3 * square,
      steps: [
        `x³−${k ** 3}=(x−${k})(x²+${k}x+${square})`,
        `lim=x²+${k}x+${square} at x=${k}`,
        `${square}+${square}+${square}=${3 * square}`,
      ],
    }
  },
  k => ({
    question: [`x रेडियन में है। lim(x→0) sin(${k}x)/x ज्ञात करें।`, `With x in radians, find lim(x→0) sin(${k}x)/x.`],
    answer: k,
    steps: [`sin(${k}x)/x=${k}·sin(${k}x)/(${k}x)`, 'lim(sin u/u)=1', `limit=${k}×1=${k}`],
  }),
  k => ({
    question: [`x रेडियन में है। lim(x→0) [1−cos(${k}x)]/x ज्ञात करें।`, `With x in radians, find lim(x→0) [1−cos(${k}x)]/x.`],
    answer: 0,
    steps: [`u=${k}x`, `[1−cos(${k}x)]/x=${k}(1−cos u)/u`, `limit=${k}×0=0`],
  }),
]

/** The derivative of two functions combined, at x = 2. */
const derivative =
  (combination: string, value: (u: number) => string, last: (u: number) => string): Card =>
  k => {
    const u = 4 * k
    return {
      question: [
        `u=${k}x² और v=x+2 है। x=2 पर (${combination})′ ज्ञात करें।`,
        `Let u=${k}x² and v=x+2. Find (${combination})′ at x=2.`,
      ],
      answer: value(u),
      steps: [`u′=${2 * k}x, v′=1`, `x=2: u=${u}, u′=${u}, v=4, v′=1`, `${last(u)}=${value(u)}`],
    }
  }

export const derivativeRules: Cards<typeof formulas.derivativeRules> = [
  derivative(
    'u+v',
    u => `${u + 1}`,
    u => `${u}+1`,
  ),
  derivative(
    'u−v',
    u => `${u - 1}`,
    u => `${u}−1`,
  ),
  derivative(
    'uv',
    u => `${5 * u}`,
    u => `${u}×4+${u}×1`,
  ),
  derivative(
    'u/v',
    u => fraction(3 * u, 16),
    u => `(${u}×4−${u}×1)/4²`,
  ),
  k => ({
    question: [
      `f(x)=${k}sinx है और कोण रेडियन में हैं। f′(0) ज्ञात करें।`,
      `Let f(x)=${k}sinx, with angles in radians. Find f′(0).`,
    ],
    answer: k,
    steps: [`f′(x)=${k}cosx`, `f′(0)=${k}×1=${k}`],
  }),
  k => ({
    question: [`f(x)=${k}cosx है। f′(π/2) ज्ञात करें।`, `Let f(x)=${k}cosx. Find f′(π/2).`],
    answer: -k,
    steps: [`f′(x)=−${k}sinx`, `f′(π/2)=−${k}×1=−${k}`],
  }),
]
