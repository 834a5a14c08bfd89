/*
 * Builds practice cards in Hindi and English on inverse trigonometric functions, each card being a
 * function that returns a question, an answer and worked steps. Cards that need exact angles
 * ignore their first argument and use the second as an index into a table of seven rows. The later
 * identity cards compute their text from the number k instead. Angles in the tables are finished
 * strings that nothing recalculates, so an edited row has to be right in all its columns. The
 * formulas import serves only as a type and is gone at run time.
 */
import { say, type Text } from '../../../common/text'
import type { Card, Cards } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/functions'

/**
 * The angle has to be the one inside the principal range, because the card prints it as the unique
 * solution there. For cot, −1 goes with 3π/4 and not with −π/4, although both angles have the
 * cotangent −1.
 */
type Values = readonly (readonly [input: string, angle: string])[]

/** Finds the angles of an inverse function: one value of its list after the other. */
function principalValue(direct: string, domain: Text, range: string, values: Values): Card {
  // Made once per function and shared by its rows through the closure. The bare name is still
  // needed beside it, because the steps prove the answer by going back: sin⁻¹(1/2) is checked with
  // sin(π/6)=1/2.
  const inverse = `${direct}⁻¹`
  return (_, place) => {
    // Rows count from 0, and place must be below the length of the list: past the end the row is
    // undefined and taking it apart throws. For sec, place 4 gives −2 and 2π/3, so the step reads
    // sec(2π/3)=−2.
    const [input, angle] = values[place]
    return {
      question: [
        `${inverse}(${input}) का मुख्य मान रेडियन में ज्ञात करें।`,
        `Find the principal value of ${inverse}(${input}) in radians.`,
      ],
      answer: angle,
      steps: [
        [
          `${say(domain, 'hi')} के लिए ${inverse}x परिभाषित है, इसलिए x=${input} रखा जा सकता है।`,
          `The function ${inverse}x is defined for ${say(domain, 'en')}, so x=${input} is allowed.`,
        ],
        [
          `मुख्य शाखा का परिसर ${range} है। इसमें वह कोण चाहिए, जिसका ${direct} दिए हुए मान के बराबर हो: ${direct}(${angle})=${input}।`,
          `The principal range is ${range}. We need the angle in it whose ${direct} is the given value: ${direct}(${angle})=${input}.`,
        ],
        [
          `${direct} का यही मान दूसरे कोणों पर भी आता है, पर इस परिसर में केवल ${angle} है। यही मुख्य मान है।`,
          `Other angles have the same value of ${direct}, but only ${angle} lies in this range. It is the principal value.`,
        ],
      ],
    }
  }
}

/**
 * The other domains are symbols that read the same in both languages; this one needs words, so it
 * is a pair from which say takes the right language. Without "as const" its type would widen to an
 * array of strings of any length.
 */
const everyNumber = ['हर वास्तविक x', 'every real x'] as const

/**
 * Range and rows must agree within a call. A negative input gives a negative angle for sin, tan
 * and cosec, but an angle between π/2 and π for cos, cot and sec. The ranges of sec and cosec
 * leave out π/2 and 0, where cos and sin are zero and have no reciprocal.
 */
export const inverseTrigBranches: Cards<typeof formulas.inverseTrigBranches> = [
  principalValue('sin', '−1≤x≤1', '[−π/2,π/2]', [
    ['−1', '−π/2'],
    ['−√3/2', '−π/3'],
    ['−√2/2', '−π/4'],
    ['−1/2', '−π/6'],
    ['0', '0'],
    ['1/2', 'π/6'],
    ['√2/2', 'π/4'],
  ]),
  principalValue('cos', '−1≤x≤1', '[0,π]', [
    ['−1', 'π'],
    ['−√3/2', '5π/6'],
    ['−√2/2', '3π/4'],
    ['−1/2', '2π/3'],
    ['0', 'π/2'],
    ['1/2', 'π/3'],
    ['√2/2', 'π/4'],
  ]),
  principalValue('tan', everyNumber, '(−π/2,π/2)', [
    ['−√3', '−π/3'],
    ['−1', '−π/4'],
    ['−1/√3', '−π/6'],
    ['0', '0'],
    ['1/√3', 'π/6'],
    ['1', 'π/4'],
    ['√3', 'π/3'],
  ]),
  principalValue('cot', everyNumber, '(0,π)', [
    ['−√3', '5π/6'],
    ['−1', '3π/4'],
    ['−1/√3', '2π/3'],
    ['0', 'π/2'],
    ['1/√3', 'π/3'],
    ['1', 'π/4'],
    ['√3', 'π/6'],
  ]),
  principalValue('sec', '|x|≥1', '[0,π] ∖ {π/2}', [
    ['1', '0'],
    ['2', 'π/3'],
    ['√2', 'π/4'],
    ['−√2', '3π/4'],
    ['−2', '2π/3'],
    ['−1', 'π'],
    ['2/√3', 'π/6'],
  ]),
  principalValue('cosec', '|x|≥1', '[−π/2,π/2] ∖ {0}', [
    ['1', 'π/2'],
    ['2', 'π/6'],
    ['√2', 'π/4'],
    ['−√2', '−π/4'],
    ['−2', '−π/6'],
    ['−1', '−π/2'],
    ['2/√3', 'π/3'],
  ]),
]

/** x, its angle and the angle of −x. */
type Opposites = readonly (readonly [x: string, angle: string, opposite: string])[]

/**
 * The third column is the second with its sign changed, since the sine is odd and its range
 * [−π/2,π/2] is symmetric about 0. Every x lies between −1 and 1, as the first step of the card
 * claims.
 */
const sines: Opposites = [
  ['1/2', 'π/6', '−π/6'],
  ['√2/2', 'π/4', '−π/4'],
  ['√3/2', 'π/3', '−π/3'],
  ['1', 'π/2', '−π/2'],
  ['−1/2', '−π/6', 'π/6'],
  ['−√2/2', '−π/4', 'π/4'],
  ['−1', '−π/2', 'π/2'],
]

/**
 * Here the third column is π minus the second, not its negative, because the range is [0,π]: 1/2
 * has π/3, so −1/2 has π−π/3=2π/3. At x=0 both angles are π/2.
 */
const cosines: Opposites = [
  ['1/2', 'π/3', '2π/3'],
  ['√2/2', 'π/4', '3π/4'],
  ['√3/2', 'π/6', '5π/6'],
  ['1', '0', 'π'],
  ['−1/2', '2π/3', 'π/3'],
  ['−√2/2', '3π/4', 'π/4'],
  ['0', 'π/2', 'π/2'],
]

/**
 * The first two cards read the tables, the other four work from k. Their wording fits whole
 * numbers from 1 up: sec⁻¹(k) is said to have |k|≥1, and 1/k needs k≠0. The sum tan⁻¹(k)+cot⁻¹(k)
 * is π/2 whatever k is.
 */
export const inverseTrigIdentities: Cards<typeof formulas.inverseTrigIdentities> = [
  (_, place) => {
    // The angle is printed in brackets after the minus sign because it may be negative itself.
    // Place 4 has x=−1/2 and gives −(−π/6)=π/6.
    const [x, angle, opposite] = sines[place]
    return {
      question: [`x=${x} पर sin⁻¹(−x) का मुख्य मान ज्ञात करें।`, `Find the principal value of sin⁻¹(−x) at x=${x}.`],
      answer: opposite,
      steps: [
        [
          `x=${x} के लिए |x|≤1 है, इसलिए sin⁻¹x और sin⁻¹(−x) दोनों परिभाषित हैं।`,
          `For x=${x} we have |x|≤1, so both sin⁻¹x and sin⁻¹(−x) are defined.`,
        ],
        [
          `sin⁻¹x=${angle} है। इस कोण का चिह्न बदलने पर उसके sin का चिह्न भी बदलता है, और कोण मुख्य शाखा के परिसर में ही रहता है। इसलिए sin⁻¹(−x)=−sin⁻¹x।`,
          `Here sin⁻¹x=${angle}. Changing the sign of this angle changes the sign of its sine, and the angle stays in the principal range. So sin⁻¹(−x)=−sin⁻¹x.`,
        ],
        [`मान रखने पर sin⁻¹(−x)=−(${angle})=${opposite}।`, `Put the value in: sin⁻¹(−x)=−(${angle})=${opposite}.`],
      ],
    }
  },
  (_, place) => {
    // Place 4 has x=−1/2 with the angle 2π/3, and the steps give π−(2π/3)=π/3, the third column.
    const [x, angle, opposite] = cosines[place]
    return {
      question: [`x=${x} पर cos⁻¹(−x) का मुख्य मान ज्ञात करें।`, `Find the principal value of cos⁻¹(−x) at x=${x}.`],
      answer: opposite,
      steps: [
        [
          `x=${x} के लिए |x|≤1 है, इसलिए cos⁻¹(−x) परिभाषित है। उसकी मुख्य शाखा का परिसर [0,π] है।`,
          `For x=${x} we have |x|≤1, so cos⁻¹(−x) is defined. Its principal range is [0,π].`,
        ],
        [
          `cos(π−θ)=−cos θ होता है, इसलिए cos⁻¹(−x)=π−cos⁻¹x=π−(${angle})।`,
          `We know cos(π−θ)=−cos θ, so cos⁻¹(−x)=π−cos⁻¹x=π−(${angle}).`,
        ],
        [
          `यह ${opposite} है, जो मुख्य शाखा के परिसर में है। इसलिए यही मुख्य मान है।`,
          `This is ${opposite}, which lies in the principal range. So it is the principal value.`,
        ],
      ],
    }
  },
  k => ({
    question: [`tan⁻¹(${k})+cot⁻¹(${k}) का मान ज्ञात करें।`, `Find the value of tan⁻¹(${k})+cot⁻¹(${k}).`],
    answer: 'π/2',
    steps: [
      [`θ=tan⁻¹(${k}) मान लें। तब tan θ=${k}।`, `Let θ=tan⁻¹(${k}). Then tan θ=${k}.`],
      [
        `cot(π/2−θ)=tan θ=${k} है, और cot⁻¹ की मुख्य शाखा के परिसर में कोण π/2−θ आता है। इसलिए cot⁻¹(${k})=π/2−θ।`,
        `We have cot(π/2−θ)=tan θ=${k}, and π/2−θ lies in the principal range of cot⁻¹. So cot⁻¹(${k})=π/2−θ.`,
      ],
      [`जोड़ने पर θ कट जाता है: θ+(π/2−θ)=π/2।`, `In the sum θ cancels: θ+(π/2−θ)=π/2.`],
    ],
  }),
  k => ({
    question: [`sec⁻¹(${k}) को cos⁻¹ की सहायता से लिखें।`, `Write sec⁻¹(${k}) in terms of cos⁻¹.`],
    answer: `cos⁻¹(1/${k})`,
    steps: [
      [`|${k}|≥1 है, इसलिए sec⁻¹(${k}) परिभाषित है।`, `We have |${k}|≥1, so sec⁻¹(${k}) is defined.`],
      [
        `θ=sec⁻¹(${k}) मान लें। तब sec θ=${k} है। cos θ इसका व्युत्क्रम है, इसलिए cos θ=1/${k}।`,
        `Let θ=sec⁻¹(${k}). Then sec θ=${k}. As cos θ is its reciprocal, cos θ=1/${k}.`,
      ],
      [
        `यह कोण cos⁻¹ की मुख्य शाखा के परिसर में भी है, इसलिए θ=cos⁻¹(1/${k})।`,
        `As θ lies in the principal range of cos⁻¹ too, θ=cos⁻¹(1/${k}).`,
      ],
    ],
  }),
  k => {
    // The product is the denominator of xy. For k≥1 it is at least 2, so xy is at most 1/2 and the
    // condition xy<1 of the sum formula holds, as the first step says.
    const [x, y, product] = [`1/${k}`, `1/${k + 1}`, k * (k + 1)]
    // Both x+y and 1−xy have the denominator k(k+1), which cancels. For k=1 the values are 3/2 and
    // 1/2, so the tangent is 3; for k=2 they are 5/6 and 5/6, so it is 1.
    const tangent = fraction(2 * k + 1, product - 1)
    return {
      question: [
        `tan⁻¹(${x})+tan⁻¹(${y}) को एक ही tan⁻¹ के रूप में लिखें।`,
        `Write tan⁻¹(${x})+tan⁻¹(${y}) as a single tan⁻¹.`,
      ],
      answer: `tan⁻¹(${tangent})`,
      steps: [
        [
          `x=${x} और y=${y} लें। xy=1/${product}<1 है, इसलिए योग का सूत्र लागू होता है।`,
          `Take x=${x} and y=${y}. As xy=1/${product}<1, the formula for the sum applies.`,
        ],
        `(x+y)/(1−xy)=[${2 * k + 1}/${product}]/[${product - 1}/${product}]=${tangent}`,
        [`योग इसी संख्या का tan⁻¹ है: tan⁻¹(${tangent})।`, `The sum is tan⁻¹ of this number: tan⁻¹(${tangent}).`],
      ],
    }
  },
  k => {
    // Only the second number is a reciprocal here. So xy=k/(k+1), which is positive for k≥1 and
    // meets the condition xy>−1.
    const y = `1/${k + 1}`
    // The numerators of x−y and 1+xy over the common denominator k+1. For k=3 they are 11 and 7,
    // from 11/4 and 7/4, so the tangent is 11/7.
    const [above, below] = [k * (k + 1) - 1, 2 * k + 1]
    const tangent = fraction(above, below)
    return {
      question: [
        `tan⁻¹(${k})−tan⁻¹(${y}) को एक ही tan⁻¹ के रूप में लिखें।`,
        `Write tan⁻¹(${k})−tan⁻¹(${y}) as a single tan⁻¹.`,
      ],
      answer: `tan⁻¹(${tangent})`,
      steps: [
        [
          `x=${k} और y=${y} लें। xy=${k}/${k + 1}>−1 है, इसलिए अंतर का सूत्र लागू होता है।`,
          `Take x=${k} and y=${y}. As xy=${k}/${k + 1}>−1, the formula for the difference applies.`,
        ],
        `(x−y)/(1+xy)=[${above}/${k + 1}]/[${below}/${k + 1}]=${tangent}`,
        [`अंतर इसी संख्या का tan⁻¹ है: tan⁻¹(${tangent})।`, `The difference is tan⁻¹ of this number: tan⁻¹(${tangent}).`],
      ],
    }
  },
]
