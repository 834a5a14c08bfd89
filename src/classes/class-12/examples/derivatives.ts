import { both, type Pair, say, type Text } from '../../../common/text'
import type { Card, Cards } from '../../kit/examples'
import { fraction, scaled } from '../../kit/numbers'
import type * as formulas from '../formulas/derivatives'

const everyReal: Text = ['हर वास्तविक x', 'every real x']

/** Differentiates a function with a number before it. */
const multiple =
  (fn: string, derivative: string, domain: Text = everyReal): Card =>
  k => {
    const [hi, en] = both(lang => say(domain, lang))
    const answer = scaled(k, derivative)
    return {
      question: [
        `y=${k}${fn} का x के सापेक्ष अवकलन करें। x रेडियन में है।`,
        `Differentiate y=${k}${fn}, where x is in radians.`,
      ],
      answer,
      steps: [
        [`अवकलज ${hi} के लिए परिभाषित है।`, `The derivative is defined for ${en}.`],
        `d(${fn})/dx=${derivative}`,
        [`अचर गुणक ${k} वैसा ही रहता है: y′=${answer}`, `The constant factor ${k} stays: y′=${answer}`],
      ],
    }
  }

export const derivTrig: Cards<typeof formulas.derivTrig> = [
  multiple('sin x', 'cos x'),
  multiple('cos x', '−sin x'),
  multiple('tan x', 'sec²x', 'cos x≠0'),
  multiple('cot x', '−cosec²x', 'sin x≠0'),
  multiple('sec x', 'sec x tan x', 'cos x≠0'),
  multiple('cosec x', '−cosec x cot x', 'sin x≠0'),
]

const inverseMultiple =
  (fn: string, derivative: string, domain: string): Card =>
  k => {
    const answer = derivative.replace('1/', `${k}/`)
    return {
      question: [`${domain} के लिए y=${k}${fn} का x के सापेक्ष अवकलन करें।`, `Differentiate y=${k}${fn}, where ${domain}.`],
      answer,
      steps: [
        [`अवकलज ${domain} के लिए परिभाषित है।`, `The derivative is defined for ${domain}.`],
        `d(${fn})/dx=${derivative}`,
        [`${k} से गुणा करने पर y′=${answer} मिलता है।`, `Multiplying by ${k} gives y′=${answer}.`],
      ],
    }
  }

export const derivInverse: Cards<typeof formulas.derivInverse> = [
  inverseMultiple('sin⁻¹x', '1/√(1−x²)', '|x|<1'),
  inverseMultiple('cos⁻¹x', '−1/√(1−x²)', '|x|<1'),
  inverseMultiple('tan⁻¹x', '1/(1+x²)', 'x∈ℝ'),
  inverseMultiple('cot⁻¹x', '−1/(1+x²)', 'x∈ℝ'),
  inverseMultiple('sec⁻¹x', '1/(|x|√(x²−1))', '|x|>1'),
  inverseMultiple('cosec⁻¹x', '−1/(|x|√(x²−1))', '|x|>1'),
]

const differentiate = (y: string, condition: string, answer: string, ...steps: readonly Text[]) => ({
  question: [
    `${condition && `${condition} के लिए `}y=${y} का x के सापेक्ष अवकलन करें।`,
    `Differentiate y=${y}${condition && ` for ${condition}`}.`,
  ] as const,
  answer,
  steps,
})

export const derivExponential: Cards<typeof formulas.derivExponential> = [
  k => {
    const u = `${k}x+${k + 1}`
    return differentiate(
      `e^(${u})`,
      '',
      `${k}e^(${u})`,
      [`घातांक u=${u} है और उसका अवकलज u′=${k} है।`, `The exponent is u=${u}, and its derivative is u′=${k}.`],
      ['शृंखला नियम: d(eᵘ)/dx=eᵘu′', 'Chain rule: d(eᵘ)/dx=eᵘu′'],
      `y′=${k}e^(${u})`,
    )
  },
  k => {
    const power = `${k}^((${k + 1})x)`
    const answer = `${k + 1}ln(${k}) × ${power}`
    return differentiate(
      power,
      '',
      answer,
      [`आधार ${k} धनात्मक है और 1 के बराबर नहीं है।`, `The base ${k} is positive and is not equal to 1.`],
      [
        `घातांक u=${k + 1}x का अवकलज u′=${k + 1} है। सूत्र: d(aᵘ)/dx=aᵘ ln(a)u′`,
        `The exponent u=${k + 1}x has the derivative u′=${k + 1}. Formula: d(aᵘ)/dx=aᵘ ln(a)u′`,
      ],
      `y′=${answer}`,
    )
  },
  k => {
    const u = `${k}x+${k + 1}`
    return differentiate(
      `ln|${u}|`,
      `x≠−${fraction(k + 1, k)}`,
      `${k}/(${u})`,
      [`इस शर्त से u=${u} शून्य नहीं होता।`, `This condition keeps u=${u} from being zero.`],
      [`d(ln|u|)/dx=u′/u, जहाँ u′=${k} है।`, `d(ln|u|)/dx=u′/u, where u′=${k}.`],
      [`u धनात्मक हो या ऋणात्मक, y′=${k}/(${u}) ही है।`, `Whether u is positive or negative, y′=${k}/(${u}).`],
    )
  },
  k => {
    const u = `x+${k + 1}`
    return differentiate(
      `log_${k}(${u})`,
      `x>−${k + 1}`,
      `1/[(${u})ln(${k})]`,
      [
        `${u} धनात्मक है और आधार ${k}>1 है, इसलिए लघुगणक परिभाषित है।`,
        `Here ${u} is positive and the base is ${k}>1, so the logarithm is defined.`,
      ],
      [`आधार बदलें: y=ln(${u})/ln(${k})`, `Change the base: y=ln(${u})/ln(${k})`],
      [`ln(${k}) अचर है, इसलिए y′=1/[(${u})ln(${k})]।`, `The number ln(${k}) is constant, so y′=1/[(${u})ln(${k})].`],
    )
  },
  k => {
    const u = `x+${k}`
    const bracket = `ln(${u})+x/(${u})`
    return differentiate(
      `(${u})^x`,
      `x>−${k}`,
      `(${u})^x[${bracket}]`,
      [
        `आधार धनात्मक है, इसलिए दोनों पक्षों का लघुगणक लें: ln y=x ln(${u})`,
        `The base is positive, so take logarithms of both sides: ln y=x ln(${u})`,
      ],
      [`गुणनफल नियम से y′/y=${bracket} मिलता है।`, `The product rule gives y′/y=${bracket}.`],
      [`y से गुणा करें: y′=(${u})^x[${bracket}]`, `Multiply by y: y′=(${u})^x[${bracket}]`],
    )
  },
]

export const derivMethods: Cards<typeof formulas.derivMethods> = [
  k => {
    const [a, b] = [k + 1, k + 2]
    const curve = `F=x²+y²−${a * a + b * b}=0`
    return {
      question: [`${curve} हो, तो बिंदु (${a},${b}) पर dy/dx ज्ञात करें।`, `Find dy/dx at (${a},${b}) for ${curve}.`],
      answer: fraction(-a, b),
      steps: [
        [
          `Fₓ=2x और Fᵧ=2y है। इस बिंदु पर Fᵧ=${2 * b}≠0 है, इसलिए Fᵧ से भाग दे सकते हैं।`,
          `We have Fₓ=2x and Fᵧ=2y. At this point Fᵧ=${2 * b}≠0, so we may divide by Fᵧ.`,
        ],
        'dy/dx=−Fₓ/Fᵧ=−x/y',
        [`x=${a} और y=${b} रखने पर dy/dx=−${a}/${b}।`, `Putting in x=${a} and y=${b} gives dy/dx=−${a}/${b}.`],
      ],
    }
  },
  k => ({
    question: [`x=t² और y=${k}t³ हों, तो t=1 पर d²y/dx² ज्ञात करें।`, `Find d²y/dx² at t=1 for x=t² and y=${k}t³.`],
    answer: fraction(3 * k, 4),
    steps: [
      [`t≠0 के लिए dy/dx=(${3 * k}t²)/(2t)=${3 * k}t/2`, `For t≠0, dy/dx=(${3 * k}t²)/(2t)=${3 * k}t/2`],
      [
        `t के सापेक्ष इसका अवकलज ${3 * k}/2 है। इसे dx/dt=2t से भाग दें।`,
        `Its derivative with respect to t is ${3 * k}/2. Divide it by dx/dt=2t.`,
      ],
      [
        `d²y/dx²=${3 * k}/(4t), जो t=1 पर ${fraction(3 * k, 4)} है।`,
        `d²y/dx²=${3 * k}/(4t), which is ${fraction(3 * k, 4)} at t=1.`,
      ],
    ],
  }),
  k => ({
    question: [
      `f(x)=${k}x²+${k + 1}x+${k + 2} हो, तो f″(x) ज्ञात करें।`,
      `Find f″(x) for f(x)=${k}x²+${k + 1}x+${k + 2}.`,
    ],
    answer: 2 * k,
    steps: [
      `f′(x)=${2 * k}x+${k + 1}`,
      [
        `एक बार और अवकलन करें। अचर पद ${k + 1} का अवकलज 0 है।`,
        `Differentiate once more. The constant term ${k + 1} has the derivative 0.`,
      ],
      `f″(x)=${2 * k}`,
    ],
  }),
  k => {
    const a = k + 1
    return {
      question: [
        `x=${a} पर f(x)=${k}|x−${a}| के सांतत्य और अवकलनीयता की जाँच करें।`,
        `Is f(x)=${k}|x−${a}| continuous and differentiable at x=${a}?`,
      ],
      answer: ['संतत, पर अवकलनीय नहीं', 'continuous, but not differentiable'],
      steps: [
        [
          `x=${a} पर बाईं सीमा, दाईं सीमा और f का मान, तीनों 0 हैं, इसलिए f संतत है।`,
          `At x=${a} the left limit, the right limit and the value of f are all 0, so f is continuous.`,
        ],
        [`बायाँ अवकलज −${k} और दायाँ अवकलज ${k} है।`, `The left derivative is −${k} and the right derivative is ${k}.`],
        ['दोनों बराबर नहीं हैं, इसलिए यहाँ अवकलज का अस्तित्व नहीं है।', 'They are not equal, so there is no derivative here.'],
      ],
    }
  },
  (k, place) => {
    const equal = place % 2 === 1
    const right = equal ? k : k + 1
    return {
      question: [
        `f(0)=0 है। x<0 के लिए f(x)=${k}x और x>0 के लिए f(x)=${right}x है। क्या f′(0) का अस्तित्व है?`,
        `Let f(0)=0, with f(x)=${k}x for x<0 and f(x)=${right}x for x>0. Does f′(0) exist?`,
      ],
      answer: equal ? [`हाँ, f′(0)=${k}`, `Yes, f′(0)=${k}`] : ['नहीं', 'No'],
      steps: [
        [
          'दोनों ओर से f(x) का मान 0 की ओर जाता है, इसलिए f संतत है।',
          'From both sides f(x) tends to 0, so f is continuous.',
        ],
        [
          `बायाँ अवकलज ${k} और दायाँ अवकलज ${right} है।`,
          `The left derivative is ${k} and the right derivative is ${right}.`,
        ],
        equal
          ? ['दोनों परिमित और बराबर हैं, इसलिए f′(0) का अस्तित्व है।', 'Both are finite and equal, so f′(0) exists.']
          : ['दोनों बराबर नहीं हैं, इसलिए f′(0) का अस्तित्व नहीं है।', 'They are not equal, so f′(0) does not exist.'],
      ],
    }
  },
]

const monotone =
  (sign: 1 | -1): Card =>
  k => {
    const slope = sign * k
    const [nature, change, compared]: readonly [Pair, Pair, string] =
      sign > 0
        ? [['निरंतर वर्धमान', 'strictly increasing'], ['बढ़ता', 'grows'], '>']
        : [['निरंतर ह्रासमान', 'strictly decreasing'], ['घटता', 'falls'], '<']
    return {
      question: [
        `f(x)=${slope}x+${k + 1} सभी वास्तविक संख्याओं पर वर्धमान है या ह्रासमान?`,
        `Is f(x)=${slope}x+${k + 1} increasing or decreasing on the real line?`,
      ],
      answer: nature,
      steps: [
        `f′(x)=${slope}`,
        [`हर x के लिए f′(x)${compared}0 है।`, `For every x we have f′(x)${compared}0.`],
        [
          `इसलिए x के बढ़ने पर f(x) लगातार ${change[0]} है: फलन ${nature[0]} है।`,
          `So f(x) always ${change[1]} as x grows: the function is ${nature[1]}.`,
        ],
      ],
    }
  }

const turn =
  (kind: 'maximum' | 'minimum'): Card =>
  k => {
    const [minus, left, right, name]: readonly [string, Pair, Pair, Pair] =
      kind === 'maximum'
        ? ['−', ['धनात्मक', 'positive'], ['ऋणात्मक', 'negative'], ['स्थानीय उच्चतम', 'local maximum']]
        : ['', ['ऋणात्मक', 'negative'], ['धनात्मक', 'positive'], ['स्थानीय निम्नतम', 'local minimum']]
    return {
      question: [
        `f(x)=${minus}(x−${k})²+${k + 1} का x=${k} पर किस प्रकार का चरम मान है?`,
        `What kind of extremum does f(x)=${minus}(x−${k})²+${k + 1} have at x=${k}?`,
      ],
      answer: name,
      steps: [
        `f′(x)=${minus}2(x−${k})`,
        [
          `${k} के बाईं ओर f′ ${left[0]} और दाईं ओर ${right[0]} है।`,
          `To the left of ${k} the derivative is ${left[1]}, to the right it is ${right[1]}.`,
        ],
        kind === 'maximum'
          ? [
              'फलन पहले बढ़ता है, फिर घटता है: यह स्थानीय उच्चतम है।',
              'The function first rises, then falls: this is a local maximum.',
            ]
          : [
              'फलन पहले घटता है, फिर बढ़ता है: यह स्थानीय निम्नतम है।',
              'The function first falls, then rises: this is a local minimum.',
            ],
      ],
    }
  }

export const rateAndTurn: Cards<typeof formulas.rateAndTurn> = [
  k => {
    const rate = `${2 * k * (k + 1)}π cm²/s`
    return {
      question: [
        `वृत्त की त्रिज्या ${k} cm है और ${k + 1} cm/s की दर से बढ़ रही है। उसका क्षेत्रफल किस दर से बढ़ रहा है?`,
        `The radius of a circle is ${k} cm and grows at ${k + 1} cm/s. How fast does its area grow?`,
      ],
      answer: rate,
      steps: [
        ['A=πr² का समय के सापेक्ष अवकलन करें।', 'Differentiate A=πr² with respect to time.'],
        'dA/dt=2πr(dr/dt)',
        `2π×${k}×${k + 1}=${rate}`,
      ],
    }
  },
  k => {
    const rate = `${4 * k * k * (k + 1)}π cm³/s`
    return {
      question: [
        `गोले की त्रिज्या ${k} cm है और ${k + 1} cm/s की दर से बढ़ रही है। उसका आयतन किस दर से बढ़ रहा है?`,
        `The radius of a sphere is ${k} cm and grows at ${k + 1} cm/s. How fast does its volume grow?`,
      ],
      answer: rate,
      steps: [
        ['V=4πr³/3 का समय के सापेक्ष अवकलन करें।', 'Differentiate V=4πr³/3 with respect to time.'],
        'dV/dt=4πr²(dr/dt)',
        `4π×${k}²×${k + 1}=${rate}`,
      ],
    }
  },
  monotone(1),
  monotone(-1),
  turn('maximum'),
  turn('minimum'),
  k => {
    const a = k + 1
    return {
      question: [
        `f(x)=${k}(x−${a})²+${k + 2} के क्रांतिक बिंदु की प्रकृति द्वितीय अवकलज से बताएँ।`,
        `Use the second derivative to classify the stationary point of f(x)=${k}(x−${a})²+${k + 2}.`,
      ],
      answer: [`x=${a} पर स्थानीय निम्नतम`, `local minimum at x=${a}`],
      steps: [
        [`f′(x)=${2 * k}(x−${a})=0 से x=${a} मिलता है।`, `Solving f′(x)=${2 * k}(x−${a})=0 gives x=${a}.`],
        `f″(x)=${2 * k}>0`,
        [
          'उस बिंदु पर द्वितीय अवकलज धनात्मक है, इसलिए वहाँ स्थानीय निम्नतम है।',
          'The second derivative is positive there, so the point is a local minimum.',
        ],
      ],
    }
  },
]
