import { both, say, type Text } from '../../../common/text'
import { type Card, type Cards, calculate } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/functions'

const everyReal: Text = ['हर वास्तविक x', 'every real x']

/** Finds principal values; each pair is an input and the angle that belongs to it. */
const principalValue =
  (fn: string, domain: Text, range: string, pairs: readonly (readonly [input: string, angle: string])[]): Card =>
  (_, place) => {
    const [input, angle] = pairs[place]
    const [hi, en] = both(lang => say(domain, lang))
    return {
      question: [
        `${fn}⁻¹(${input}) का मुख्य मान रेडियन में ज्ञात करें।`,
        `Find the principal value of ${fn}⁻¹(${input}) in radians.`,
      ],
      answer: angle,
      steps: [
        [
          `${hi} के लिए ${fn}⁻¹x परिभाषित है, इसलिए x=${input} ले सकते हैं।`,
          `The function ${fn}⁻¹x is defined for ${en}, so x=${input} is allowed.`,
        ],
        [
          `मुख्य शाखा का परिसर ${range} है, और ${fn}(${angle})=${input} होता है।`,
          `The principal range is ${range}, and ${fn}(${angle})=${input}.`,
        ],
        [
          `${angle} इस परिसर में है, इसलिए यही मुख्य मान है।`,
          `The angle ${angle} lies in this range, so it is the principal value.`,
        ],
      ],
    }
  }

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
  principalValue('tan', everyReal, '(−π/2,π/2)', [
    ['−√3', '−π/3'],
    ['−1', '−π/4'],
    ['−1/√3', '−π/6'],
    ['0', '0'],
    ['1/√3', 'π/6'],
    ['1', 'π/4'],
    ['√3', 'π/3'],
  ]),
  principalValue('cot', everyReal, '(0,π)', [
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

/** The inverse of −x from that of x; each row is x, its angle and the angle of −x. */
const ofOpposite =
  (
    fn: string,
    rule: string,
    reason: Text,
    rows: readonly (readonly [x: string, angle: string, opposite: string])[],
  ): Card =>
  (_, place) => {
    const [x, angle, opposite] = rows[place]
    return {
      question: [`x=${x} के लिए ${fn}⁻¹(−x) का मुख्य मान ज्ञात करें।`, `Find the principal value of ${fn}⁻¹(−x) for x=${x}.`],
      answer: opposite,
      steps: [
        reason,
        [`${fn}⁻¹x=${angle} है। सूत्र: ${rule}`, `We know ${fn}⁻¹x=${angle}. Formula: ${rule}`],
        [`इसलिए ${fn}⁻¹(−x)=${opposite} है।`, `So ${fn}⁻¹(−x)=${opposite}.`],
      ],
    }
  }

export const inverseTrigIdentities: Cards<typeof formulas.inverseTrigIdentities> = [
  ofOpposite(
    'sin',
    'sin⁻¹(−x)=−sin⁻¹x',
    ['|x|≤1 है, इसलिए sin⁻¹ परिभाषित है।', 'Here |x|≤1, so sin⁻¹ is defined.'],
    [
      ['1/2', 'π/6', '−π/6'],
      ['√2/2', 'π/4', '−π/4'],
      ['√3/2', 'π/3', '−π/3'],
      ['1', 'π/2', '−π/2'],
      ['−1/2', '−π/6', 'π/6'],
      ['−√2/2', '−π/4', 'π/4'],
      ['−1', '−π/2', 'π/2'],
    ],
  ),
  ofOpposite(
    'cos',
    'cos⁻¹(−x)=π−cos⁻¹x',
    [
      '|x|≤1 है, इसलिए cos⁻¹ परिभाषित है। उसकी मुख्य शाखा का परिसर [0,π] है।',
      'Here |x|≤1, so cos⁻¹ is defined. Its principal range is [0,π].',
    ],
    [
      ['1/2', 'π/3', '2π/3'],
      ['√2/2', 'π/4', '3π/4'],
      ['√3/2', 'π/6', '5π/6'],
      ['1', '0', 'π'],
      ['−1/2', '2π/3', 'π/3'],
      ['−√2/2', '3π/4', 'π/4'],
      ['0', 'π/2', 'π/2'],
    ],
  ),
  k =>
    calculate(
      `tan⁻¹(${k})+cot⁻¹(${k})`,
      'π/2',
      [`मान लें कि θ=tan⁻¹(${k}) है।`, `Let θ=tan⁻¹(${k}).`],
      [
        `तब cot θ=1/${k} और cot(π/2−θ)=tan θ=${k} है, इसलिए cot⁻¹(${k})=π/2−θ।`,
        `Then cot θ=1/${k} and cot(π/2−θ)=tan θ=${k}, so cot⁻¹(${k})=π/2−θ.`,
      ],
      'θ+(π/2−θ)=π/2',
    ),
  k => ({
    question: [`sec⁻¹(${k}) को cos⁻¹ के रूप में लिखें।`, `Write sec⁻¹(${k}) using cos⁻¹.`],
    answer: `cos⁻¹(1/${k})`,
    steps: [
      [`|${k}|≥1 है, इसलिए sec⁻¹(${k}) परिभाषित है।`, `Here |${k}|≥1, so sec⁻¹(${k}) is defined.`],
      [
        `मान लें कि θ=sec⁻¹(${k}) है। तब sec θ=${k}, यानी cos θ=1/${k} है।`,
        `Let θ=sec⁻¹(${k}). Then sec θ=${k}, which means cos θ=1/${k}.`,
      ],
      [
        `θ मुख्य शाखा के परिसर में है, इसलिए θ=cos⁻¹(1/${k})।`,
        `The angle θ lies in the principal range, so θ=cos⁻¹(1/${k}).`,
      ],
    ],
  }),
  k => {
    const m = k * (k + 1)
    const sum = fraction(2 * k + 1, m - 1)
    return {
      question: [
        `tan⁻¹(1/${k})+tan⁻¹(1/${k + 1}) को एक ही tan⁻¹ के रूप में लिखें।`,
        `Write tan⁻¹(1/${k})+tan⁻¹(1/${k + 1}) as one inverse tangent.`,
      ],
      answer: `tan⁻¹(${sum})`,
      steps: [
        [`xy=1/${m}<1 है, इसलिए योग का सूत्र लागू होता है।`, `Here xy=1/${m}<1, so the formula for the sum applies.`],
        `(x+y)/(1−xy)=[${2 * k + 1}/${m}]/[${m - 1}/${m}]=${sum}`,
        [`इसलिए योग tan⁻¹(${sum}) है।`, `So the sum is tan⁻¹(${sum}).`],
      ],
    }
  },
  k => {
    const n = k + 1
    const over = k * n - 1
    const difference = fraction(over, k + n)
    return {
      question: [
        `tan⁻¹(${k})−tan⁻¹(1/${n}) को एक ही tan⁻¹ के रूप में लिखें।`,
        `Write tan⁻¹(${k})−tan⁻¹(1/${n}) as one inverse tangent.`,
      ],
      answer: `tan⁻¹(${difference})`,
      steps: [
        [
          `xy=${k}/${n}>−1 है, इसलिए अंतर का सूत्र लागू होता है।`,
          `Here xy=${k}/${n}>−1, so the formula for the difference applies.`,
        ],
        `(x−y)/(1+xy)=[${over}/${n}]/[${k + n}/${n}]=${difference}`,
        [`इसलिए अंतर tan⁻¹(${difference}) है।`, `So the difference is tan⁻¹(${difference}).`],
      ],
    }
  },
]
