import type { Pair } from '../../../common/text'
import type { Card, Cards } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/lines'

export const lineForms: Cards<typeof formulas.lineForms> = [
  k => ({
    question: [
      `(${k},${k + 1}) से जाने वाली उस रेखा का समीकरण लिखें, जिसकी ढाल 2 है।`,
      `Write the equation of the line with slope 2 through (${k},${k + 1}).`,
    ],
    answer: `y−${k + 1}=2(x−${k})`,
    steps: ['y−y₀=m(x−x₀)', `(x₀,y₀)=(${k},${k + 1}), m=2`],
  }),
  k => ({
    question: [
      `उस रेखा का समीकरण लिखें, जिसकी ढाल ${k} और y-अंतःखंड ${k + 1} है।`,
      `Write the equation of the line with slope ${k} and y-intercept ${k + 1}.`,
    ],
    answer: `y=${k}x+${k + 1}`,
    steps: ['y=mx+c', `m=${k}, c=${k + 1}`],
  }),
  k => ({
    question: [
      `उस रेखा का समीकरण लिखें, जिसका x-अंतःखंड ${k} और y-अंतःखंड ${k + 2} है।`,
      `Write the equation of the line with x-intercept ${k} and y-intercept ${k + 2}.`,
    ],
    answer: `x/${k}+y/${k + 2}=1`,
    steps: ['x/a+y/b=1', `a=${k}, b=${k + 2}`],
  }),
  k => ({
    question: [
      `(${k},${k + 1}) और (${k + 2},${k + 5}) से जाने वाली रेखा का समीकरण लिखें।`,
      `Write the equation of the line through (${k},${k + 1}) and (${k + 2},${k + 5}).`,
    ],
    answer: `y−${k + 1}=2(x−${k})`,
    steps: [`m=(${k + 5}−${k + 1})/(${k + 2}−${k})=4/2=2`, 'y−y₁=m(x−x₁)'],
  }),
  k => ({
    question: [
      `(${k},${k + 1}) से जाने वाली ऊर्ध्वाधर रेखा का समीकरण लिखें।`,
      `Write the equation of the vertical line through (${k},${k + 1}).`,
    ],
    answer: `x=${k}`,
    steps: [
      ['ऊर्ध्वाधर रेखा के हर बिंदु का x-निर्देशांक एक ही होता है।', 'Every point of a vertical line has the same x-coordinate.'],
      `x=${k}`,
    ],
  }),
  k => ({
    question: [
      `(${k},${k + 1}) से जाने वाली क्षैतिज रेखा का समीकरण लिखें।`,
      `Write the equation of the horizontal line through (${k},${k + 1}).`,
    ],
    answer: `y=${k + 1}`,
    steps: [
      ['क्षैतिज रेखा के हर बिंदु का y-निर्देशांक एक ही होता है।', 'Every point of a horizontal line has the same y-coordinate.'],
      `y=${k + 1}`,
    ],
  }),
  k => ({
    question: [
      `उस रेखा का समीकरण लिखें, जिसकी ढाल ${k} और x-अंतःखंड ${k + 1} है।`,
      `Write the equation of the line with slope ${k} and x-intercept ${k + 1}.`,
    ],
    answer: `y=${k}(x−${k + 1})`,
    steps: [`(x₀,y₀)=(${k + 1},0)`, `y−0=${k}(x−${k + 1})`],
  }),
]

const inclinations = [
  [0, '0'],
  [30, '1/√3'],
  [45, '1'],
  [60, '√3'],
  [135, '−1'],
  [120, '−√3'],
  [150, '−1/√3'],
] as const

export const lineMetrics: Cards<typeof formulas.lineMetrics> = [
  (_, place) => {
    const [angle, slope] = inclinations[place]
    return {
      question: [
        `x-अक्ष की धनात्मक दिशा से ${angle}° के कोण पर झुकी रेखा की ढाल ज्ञात करें।`,
        `Find the slope of a line inclined at ${angle}° to the positive x-axis.`,
      ],
      answer: slope,
      steps: ['m=tanα', `m=tan(${angle}°)=${slope}`],
    }
  },
  k => ({
    question: [
      `m का वह मान ज्ञात करें, जिससे रेखा y=mx+5, रेखा y=${k}x+1 के समांतर हो।`,
      `Find m such that the line y=mx+5 is parallel to y=${k}x+1.`,
    ],
    answer: k,
    steps: [['अलग-अलग समांतर रेखाओं की ढालें बराबर होती हैं।', 'Distinct parallel lines have equal slopes.'], `m=${k}`],
  }),
  k => ({
    question: [
      `${k} ढाल वाली रेखा पर लंब रेखा की ढाल ज्ञात करें।`,
      `Find the slope of a line perpendicular to a line of slope ${k}.`,
    ],
    answer: fraction(-1, k),
    steps: ['m₁m₂=−1', `${k}m₂=−1 ⇒ m₂=${fraction(-1, k)}`],
  }),
  k => ({
    question: [
      `दो रेखाओं की ढालें m₁=0 और m₂=${k} हैं। उनके बीच के न्यून कोण θ के लिए tanθ ज्ञात करें।`,
      `Two lines have the slopes m₁=0 and m₂=${k}. Find tanθ for the smaller angle θ between them.`,
    ],
    answer: k,
    steps: ['tanθ=|(m₂−m₁)/(1+m₁m₂)|', `tanθ=|(${k}−0)/(1+0)|=${k}`],
  }),
  k => ({
    question: [
      `3x+4y+${5 * k}=0 और 3x+4y+${10 * k}=0 के बीच की दूरी ज्ञात करें।`,
      `Find the distance between 3x+4y+${5 * k}=0 and 3x+4y+${10 * k}=0.`,
    ],
    answer: k,
    steps: ['d=|C₂−C₁|/√(A²+B²)', `d=|${10 * k}−${5 * k}|/5=${k}`],
  }),
  k => ({
    question: [
      `बिंदु (${k},${k}) की रेखा 3x+4y=0 से दूरी ज्ञात करें।`,
      `Find the distance from the point (${k},${k}) to the line 3x+4y=0.`,
    ],
    answer: fraction(7 * k, 5),
    steps: [`d=|3×${k}+4×${k}|/√(3²+4²)`, `d=${7 * k}/5=${fraction(7 * k, 5)}`],
  }),
]

/** Asks for something that the coefficients of a line Ax+By+C=0 give. */
const fromCoefficients =
  (asked: Pair, rule: string, value: (k: number) => string): Card =>
  k => {
    const constant = -2 * k * (k + 1)
    const line = `${k}x+2y${constant}=0`
    return {
      question: [`रेखा ${line} ${asked[0]} ज्ञात करें।`, `Find the ${asked[1]} of the line ${line}.`],
      answer: value(k),
      steps: [`A=${k}, B=2, C=${constant}`, rule, `=${value(k)}`],
    }
  }

export const lineCoefficients: Cards<typeof formulas.lineCoefficients> = [
  fromCoefficients(['की ढाल', 'slope'], 'm=−A/B', k => fraction(-k, 2)),
  fromCoefficients(['का x-अंतःखंड', 'x-intercept'], 'x-intercept=−C/A', k => `${2 * k + 2}`),
  fromCoefficients(['का y-अंतःखंड', 'y-intercept'], 'y-intercept=−C/B', k => `${k * (k + 1)}`),
  k => ({
    question: [
      `क्या A(${k},${k}), B(${k + 1},${k + 2}) और C(${k + 3},${k + 6}) संरेख हैं?`,
      `Are A(${k},${k}), B(${k + 1},${k + 2}) and C(${k + 3},${k + 6}) collinear?`,
    ],
    answer: ['हाँ, संरेख हैं', 'Yes, collinear'],
    steps: [
      '(x₂−x₁)(y₃−y₁)=1×6=6',
      '(y₂−y₁)(x₃−x₁)=2×3=6',
      [
        'दोनों वज्र गुणनफल बराबर हैं, यानी AB और AC की ढाल एक ही है।',
        'The two cross products are equal, so AB and AC have the same slope.',
      ],
    ],
  }),
]
