/*
 * Generates coordinate exercises: both coordinates of a midpoint, a point that divides a segment
 * in a ratio, and a distance from the origin. The first three cards shift fixed offsets by k, so
 * their answers reduce to k plus a constant. The last card ignores k and picks a Pythagorean
 * triple by place.
 */
import type { Pair } from '../../../common/text'
import type { Cards } from '../../kit/examples'
import { triples } from '../../kit/numbers'
import type * as formulas from '../formulas/coordinates'

const average: Pair = [
  'मध्य-बिंदु दोनों सिरों के ठीक बीच में है, इसलिए संगत निर्देशांकों का औसत लें।',
  'The midpoint lies halfway between the ends, so average the matching coordinates.',
]

/**
 * In the ratio card the weights cross over, 1 for B and 2 for A, because P lies nearer to A. For
 * k=4 that is (1×10+2×4)/3=18/3=6, which is k+2.
 */
export const coordinatesMore: Cards<typeof formulas.coordinatesMore> = [
  k => ({
    question: [
      `A(${k}, ${k + 2}) और B(${k + 6}, ${k + 10}) के मध्य-बिंदु का x-निर्देशांक ज्ञात करें।`,
      `Find the x-coordinate of the midpoint of A(${k}, ${k + 2}) and B(${k + 6}, ${k + 10}).`,
    ],
    answer: k + 3,
    steps: [`x=(${k}+${k + 6})/2=${k + 3}`, average],
  }),
  k => ({
    question: [
      `A(${k}, ${k + 2}) और B(${k + 6}, ${k + 10}) के मध्य-बिंदु का y-निर्देशांक ज्ञात करें।`,
      `Find the y-coordinate of the midpoint of A(${k}, ${k + 2}) and B(${k + 6}, ${k + 10}).`,
    ],
    answer: k + 6,
    steps: [`y=(${k + 2}+${k + 10})/2=${k + 6}`, average],
  }),
  k => ({
    question: [
      `बिंदु P रेखाखंड AB को AP:PB=1:2 में विभाजित करता है, जहाँ A(0, ${k}) और B(6, ${k + 6}) हैं। P का y-निर्देशांक ज्ञात करें।`,
      `The point P divides the segment from A(0, ${k}) to B(6, ${k + 6}) so that AP:PB=1:2. Find the y-coordinate of P.`,
    ],
    answer: k + 2,
    steps: [`y=(1×${k + 6}+2×${k})/(1+2)`, `${3 * k + 6}/3=${k + 2}`],
  }),
  (_, place) => {
    // place must be a valid index of triples, or the destructuring throws. Squaring removes the
    // minus sign of −a, so c is still the distance.
    const [a, b, c] = triples[place]
    return {
      question: [`मूल बिंदु से (−${a}, ${b}) की दूरी ज्ञात करें।`, `Find the distance from the origin to (−${a}, ${b}).`],
      answer: c,
      steps: [`d=√[(−${a})²+${b}²]`, `d=√(${a * a}+${b * b})=√${c * c}=${c}`],
    }
  },
]
