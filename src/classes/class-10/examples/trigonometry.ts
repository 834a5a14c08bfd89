/*
 * Generates two sets of exercises: finding one trigonometric expression from another, and problems
 * on heights and distances. In the first set a factory picks a Pythagorean triple by place and
 * hands its sides to three small functions, which write the given ratio, the worked step and the
 * value. The second set is written card by card; its length problems use angles whose ratio is 1
 * or 1/2, so whole k gives whole lengths.
 */
import { type Card, type Cards, larger } from '../../kit/examples'
import { fraction, triples } from '../../kit/numbers'
import type * as formulas from '../formulas/trigonometry'

/**
 * a is the side opposite θ and b the side next to it: the cards read sin θ as a/c, cos θ as b/c
 * and tan θ as a/b.
 */
type Sides = { a: number; b: number; c: number }

/** Finds a value from a ratio of a right triangle; c is its hypotenuse. */
const fromRatio =
  (
    asked: string,
    rule: string,
    given: (sides: Sides) => string,
    worked: (sides: Sides) => string,
    value: (sides: Sides) => string,
  ): Card =>
  (_, place) => {
    // k plays no part here, so the numbers vary with place alone, which must be a valid index of
    // triples. value is called twice, for the answer and for the last step, so it has to depend on
    // nothing but the sides.
    const [a, b, c] = triples[place]
    const sides = { a, b, c }
    return {
      question: [
        `θ न्यून कोण है और ${given(sides)} है। ${asked} का मान ज्ञात करें।`,
        `The angle θ is acute and ${given(sides)}. Find ${asked}.`,
      ],
      answer: value(sides),
      steps: [[`सूत्र: ${rule}`, `Rule: ${rule}`], worked(sides), `= ${value(sides)}`],
    }
  }

/**
 * The last three cards use the triple instead of adding or subtracting fractions:
 * 1+(a/b)²=(b²+a²)/b²=c²/b². With 3, 4, 5, tan θ=3/4 leads to 25/16, and sin θ=3/5 leads to
 * 1−9/25=16/25. These values are right only because a²+b²=c².
 */
export const trigLaws: Cards<typeof formulas.trigLaws> = [
  fromRatio(
    'sec θ',
    'sec θ=1/cos θ',
    ({ b, c }) => `cos θ=${b}/${c}`,
    ({ b, c }) => `sec θ=${c}/${b}`,
    ({ b, c }) => fraction(c, b),
  ),
  fromRatio(
    'cosec θ',
    'cosec θ=1/sin θ',
    ({ a, c }) => `sin θ=${a}/${c}`,
    ({ a, c }) => `cosec θ=${c}/${a}`,
    ({ a, c }) => fraction(c, a),
  ),
  fromRatio(
    'cot θ',
    'cot θ=1/tan θ',
    ({ a, b }) => `tan θ=${a}/${b}`,
    ({ a, b }) => `cot θ=${b}/${a}`,
    ({ a, b }) => fraction(b, a),
  ),
  fromRatio(
    '1+tan²θ',
    'sec²θ=1+tan²θ',
    ({ a, b }) => `tan θ=${a}/${b}`,
    ({ a, b }) => `1+tan²θ=1+(${a}/${b})²`,
    ({ b, c }) => fraction(c * c, b * b),
  ),
  fromRatio(
    '1+cot²θ',
    'cosec²θ=1+cot²θ',
    ({ a, b }) => `cot θ=${b}/${a}`,
    ({ a, b }) => `1+cot²θ=1+(${b}/${a})²`,
    ({ a, c }) => fraction(c * c, a * a),
  ),
  fromRatio(
    '1−sin²θ',
    'cos²θ=1−sin²θ',
    ({ a, c }) => `sin θ=${a}/${c}`,
    ({ a, c }) => `1−sin²θ=1−(${a}/${c})²`,
    ({ b, c }) => fraction(b * b, c * c),
  ),
]

/**
 * The line of sight is an even multiple of k, so halving it by sin 30° or cos 60° leaves no
 * fraction: for k=7, L=28 gives Δh=14, and L=42 gives d=21. At 45° the tangent is 1, so d equals
 * Δh.
 */
export const heightDistance: Cards<typeof formulas.heightDistance> = [
  k => ({
    question: [
      `उन्नयन कोण 45° और ऊँचाई का अंतर Δh=${5 * k} m है। क्षैतिज दूरी d ज्ञात करें।`,
      `The angle of elevation is 45° and the height difference is Δh=${5 * k} m. Find the horizontal distance d.`,
    ],
    answer: `${5 * k} m`,
    steps: ['d=Δh/tan45°', `d=${5 * k}/1=${5 * k} m`],
  }),
  larger(6, k => ({
    question: [
      `दृष्टि रेखा की लंबाई L=${4 * k} m और उन्नयन कोण 30° है। ऊँचाई का अंतर Δh ज्ञात करें।`,
      `The line of sight is L=${4 * k} m long and the angle of elevation is 30°. Find the height difference Δh.`,
    ],
    answer: `${2 * k} m`,
    steps: ['Δh=L sin30°', `Δh=${4 * k}×1/2=${2 * k} m`],
  })),
  larger(6, k => ({
    question: [
      `दृष्टि रेखा की लंबाई L=${6 * k} m और उन्नयन कोण 60° है। क्षैतिज दूरी d ज्ञात करें।`,
      `The line of sight is L=${6 * k} m long and the angle of elevation is 60°. Find the horizontal distance d.`,
    ],
    answer: `${3 * k} m`,
    steps: ['d=L cos60°', `d=${6 * k}×1/2=${3 * k} m`],
  })),
  k => {
    // The answer repeats the given angle, since depression and elevation are alternate angles. It
    // must stay below 90°, which for whole k means at most 14: 18+70=88.
    const angle = 18 + 5 * k
    return {
      question: [
        `मीनार की चोटी से एक बिंदु ${angle}° के अवनमन कोण पर दिखता है। उस बिंदु से चोटी का उन्नयन कोण ज्ञात करें।`,
        `From the top of a tower a point is seen at an angle of depression of ${angle}°. Find the angle of elevation of the top from that point.`,
      ],
      answer: `${angle}°`,
      steps: [
        [
          'चोटी और बिंदु से जाने वाली क्षैतिज रेखाएँ समांतर हैं।',
          'The horizontal lines through the top and through the point are parallel.',
        ],
        [
          'दृष्टि रेखा दोनों को काटती है और उनसे बराबर एकांतर कोण बनाती है।',
          'The line of sight cuts both and makes equal alternate angles with them.',
        ],
      ],
    }
  },
]
