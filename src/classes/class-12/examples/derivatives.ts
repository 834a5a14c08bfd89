/*
 * Builds worked example cards on differentiation: standard derivatives, the exponential and
 * logarithmic rules, further methods, and rates of change with turning points. Cards of the same
 * pattern come from small factories that take the varying words and formulas and return a function
 * of k or r. The other cards are written out one by one. Derivatives are prepared as text and not
 * computed symbolically, so a function and its derivative must be edited together. Words come as
 * pairs, Hindi first, and a plain string is used for both languages where symbols are enough.
 */
import { type Pair, say, type Text } from '../../../common/text'
import type { Card, Cards } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/derivatives'
import { times } from './multiples'

/** Differentiates a multiple of a function. The question tells what is given of x: its domain, if nothing else. */
function multipleOf(name: string, derivative: string, domain: Text, given = domain): Card {
  // The question prints what is given, while the first step prints the domain. That lets a
  // trigonometric card ask about radians and still name the points it leaves out. With sin x and k
  // = 3 the question shows y=3sin x, and the factor 3 is then joined to cos x to form the answer.
  return k => {
    const answer = times(k, derivative)
    return {
      question: [
        `y=${k}${name} का अवकलज ज्ञात करें, जहाँ ${say(given, 'hi')}।`,
        `Differentiate y=${k}${name}, where ${say(given, 'en')}.`,
      ],
      answer,
      steps: [
        [
          `${say(domain, 'hi')} के लिए ${name} अवकलनीय है।`,
          `The function ${name} is differentiable for ${say(domain, 'en')}.`,
        ],
        `d(${name})/dx=${derivative}`,
        [
          `अचर गुणक ${k} अवकलन में वैसा ही रहता है, इसलिए y′=${answer}।`,
          `The constant factor ${k} stays when we differentiate, so y′=${answer}.`,
        ],
      ],
    }
  }
}

/**
 * Marking it as const keeps this a pair of exactly two texts. Without it the type would widen to
 * an array of strings.
 */
const inRadians = ['x रेडियन में है', 'x is in radians'] as const
const everyNumber = ['हर वास्तविक x', 'all real x'] as const

/**
 * Each card states radians, because the derivative of sin x is cos x only in that measure. The
 * domains exclude the zeros of the denominator: cos x for tangent and secant, sin x for cotangent
 * and cosecant.
 */
export const derivTrig: Cards<typeof formulas.derivTrig> = [
  multipleOf('sin x', 'cos x', everyNumber, inRadians),
  multipleOf('cos x', '−sin x', everyNumber, inRadians),
  multipleOf('tan x', 'sec²x', 'cos x≠0', inRadians),
  multipleOf('cot x', '−cosec²x', 'sin x≠0', inRadians),
  multipleOf('sec x', 'sec x tan x', 'cos x≠0', inRadians),
  multipleOf('cosec x', '−cosec x cot x', 'sin x≠0', inRadians),
]

/**
 * No separate condition is passed here, so the domain appears in the question itself. The
 * inequalities are strict because at |x| = 1 the root is 0 and the derivative would divide by it.
 * In the last two, |x| keeps the sign of the derivative the same on both branches.
 */
export const derivInverse: Cards<typeof formulas.derivInverse> = [
  multipleOf('sin⁻¹x', '1/√(1−x²)', '|x|<1'),
  multipleOf('cos⁻¹x', '−1/√(1−x²)', '|x|<1'),
  multipleOf('tan⁻¹x', '1/(1+x²)', 'x∈ℝ'),
  multipleOf('cot⁻¹x', '−1/(1+x²)', 'x∈ℝ'),
  multipleOf('sec⁻¹x', '1/(|x|√(x²−1))', '|x|>1'),
  multipleOf('cosec⁻¹x', '−1/(|x|√(x²−1))', '|x|>1'),
]

/**
 * This list needs k to be at least 2. Two of its cards use k as a base and say that it is not 1 or
 * is greater than 1, and with k = 1 the logarithm card would divide by ln 1 = 0.
 */
export const derivExponential: Cards<typeof formulas.derivExponential> = [
  k => {
    // The coefficient of x returns as the factor in front. For k = 2, e^(2x+3) has the derivative
    // 2e^(2x+3).
    const u = `${k}x+${k + 1}`
    return {
      question: [`y=e^(${u}) का अवकलज ज्ञात करें।`, `Differentiate y=e^(${u}).`],
      answer: `${k}e^(${u})`,
      steps: [
        [`घातांक को u कहें: u=${u}। तब u′=${k}।`, `Call the exponent u: u=${u}. Then u′=${k}.`],
        [
          'शृंखला नियम से d(eᵘ)/dx=eᵘu′: eᵘ वैसा ही रहता है और घातांक के अवकलज से गुणा होता है।',
          'By the chain rule d(eᵘ)/dx=eᵘu′: eᵘ stays and is multiplied by the derivative of the exponent.',
        ],
        [`इसलिए y′=${k}e^(${u})।`, `So y′=${k}e^(${u}).`],
      ],
    }
  },
  k => {
    // Base and exponent use different numbers, so it stays visible which goes into the logarithm
    // and which becomes the factor. For k = 2 the factor is 3ln(2): 3 from the exponent, 2 from
    // the base.
    const y = `${k}^((${k + 1})x)`
    const answer = `${k + 1}ln(${k}) × ${y}`
    return {
      question: [`y=${y} का अवकलज ज्ञात करें।`, `Differentiate y=${y}.`],
      answer,
      steps: [
        [
          `आधार ${k} धनात्मक है और 1 के बराबर नहीं है, इसलिए aᵘ का सूत्र लागू होता है।`,
          `The base ${k} is positive and not equal to 1, so the formula for aᵘ applies.`,
        ],
        [
          `घातांक u=${k + 1}x से u′=${k + 1} मिलता है, और d(aᵘ)/dx=aᵘ(ln a)u′।`,
          `The exponent u=${k + 1}x gives u′=${k + 1}, and d(aᵘ)/dx=aᵘ(ln a)u′.`,
        ],
        [`a, u और u′ के मान रखने पर y′=${answer}।`, `Put in a, u and u′: y′=${answer}.`],
      ],
    }
  },
  k => {
    // The excluded point is where u vanishes, x = −(k + 1)/k, which is −3/2 for k = 2. The minus
    // sign is written in front, so the fraction itself is formed from positive numbers.
    const [u, zero] = [`${k}x+${k + 1}`, `−${fraction(k + 1, k)}`]
    return {
      question: [`x≠${zero} के लिए y=ln|${u}| का अवकलज ज्ञात करें।`, `Differentiate y=ln|${u}| for x≠${zero}.`],
      answer: `${k}/(${u})`,
      steps: [
        [
          `u=${u} केवल x=${zero} पर शून्य होता है, और यह मान छोड़ दिया गया है। इसलिए u≠0।`,
          `The expression u=${u} is zero only at x=${zero}, which is left out. So u≠0.`,
        ],
        [`d(ln|u|)/dx=u′/u होता है, और यहाँ u′=${k}।`, `We know d(ln|u|)/dx=u′/u, and here u′=${k}.`],
        [`इसलिए y′=${k}/(${u}), चाहे u धनात्मक हो या ऋणात्मक।`, `So y′=${k}/(${u}), whether u is positive or negative.`],
      ],
    }
  },
  k => {
    // The argument is positive exactly for x > −(k + 1), the condition printed in the question.
    // For k = 2 the derivative is 1/[(x+3)ln(2)].
    const u = `x+${k + 1}`
    const answer = `1/[(${u})ln(${k})]`
    return {
      question: [
        `x>−${k + 1} के लिए y=log_${k}(${u}) का अवकलज ज्ञात करें।`,
        `Differentiate y=log_${k}(${u}) for x>−${k + 1}.`,
      ],
      answer,
      steps: [
        [
          `${u} धनात्मक है और आधार ${k} है, जो 1 से बड़ा है। इसलिए लघुगणक परिभाषित है।`,
          `Here ${u} is positive, and the base ${k} is greater than 1. So the logarithm is defined.`,
        ],
        [
          `आधार बदलें, क्योंकि प्राकृतिक लघुगणक का अवकलज हम जानते हैं: y=ln(${u})/ln(${k})।`,
          `Change the base, because we know the derivative of the natural logarithm: y=ln(${u})/ln(${k}).`,
        ],
        [
          `ln(${k}) एक अचर है और ln(${u}) का अवकलज 1/(${u}) है। इसलिए y′=${answer}।`,
          `Here ln(${k}) is a constant, and the derivative of ln(${u}) is 1/(${u}). So y′=${answer}.`,
        ],
      ],
    }
  },
  k => {
    // Here x stands in both the base and the exponent, so neither the power rule nor the rule for
    // aᵘ applies alone. The two terms of the factor come from the product x ln(x+k): first x is
    // differentiated, then the logarithm.
    const u = `x+${k}`
    const factor = `ln(${u})+x/(${u})`
    const answer = `(${u})^x[${factor}]`
    return {
      question: [`x>−${k} के लिए y=(${u})^x का अवकलज ज्ञात करें।`, `Differentiate y=(${u})^x for x>−${k}.`],
      answer,
      steps: [
        [
          `आधार ${u} धनात्मक है, इसलिए दोनों पक्षों का लघुगणक लें। इससे घातांक नीचे आ जाता है: ln y=x ln(${u})।`,
          `The base ${u} is positive, so take logarithms of both sides. This brings the exponent down: ln y=x ln(${u}).`,
        ],
        [
          `दोनों पक्षों का अवकलन करें, दाएँ पक्ष का गुणनफल नियम से: y′/y=${factor}।`,
          `Differentiate both sides, the right one by the product rule: y′/y=${factor}.`,
        ],
        [`अब y से गुणा करें। अवकलज ${answer} है।`, `Now multiply by y. The derivative is ${answer}.`],
      ],
    }
  },
]

/**
 * These cards cover implicit, parametric and repeated differentiation, then two questions of
 * differentiability at a single point. In the last two the answer is a statement in words, not a
 * value.
 */
export const derivMethods: Cards<typeof formulas.derivMethods> = [
  k => {
    // The constant a² + b² puts the point (a, b) on the circle. For k = 2 the point is (3, 4), the
    // constant 25 and the slope −3/4. Since b is positive, the division by Fᵧ = 2b is allowed.
    const [a, b] = [k + 1, k + 2]
    const curve = `F=x²+y²−${a * a + b * b}=0`
    return {
      question: [`${curve} के लिए (${a},${b}) पर dy/dx ज्ञात करें।`, `For ${curve}, find dy/dx at (${a},${b}).`],
      answer: fraction(-a, b),
      steps: [
        [
          `y को अचर मानकर F का अवकलन करने पर Fₓ=2x मिलता है, और x को अचर मानकर Fᵧ=2y। इस बिंदु पर Fᵧ=${2 * b}≠0 है, इसलिए उससे भाग दे सकते हैं।`,
          `Differentiating F with y held constant gives Fₓ=2x, and with x held constant Fᵧ=2y. At this point Fᵧ=${2 * b}≠0, so we may divide by it.`,
        ],
        'dy/dx=−Fₓ/Fᵧ=−x/y',
        [`x=${a} और y=${b} रखने पर dy/dx=−${a}/${b}।`, `Put in x=${a} and y=${b}: dy/dx=−${a}/${b}.`],
      ],
    }
  },
  k => {
    // The division by dx/dt = 2t is needed twice, once for each derivative with respect to x. For
    // k = 2, dy/dx is 3t, its derivative in t is 3, and dividing by 2t gives 3/2 at t = 1. Leaving
    // out the second division would give 3.
    const answer = fraction(3 * k, 4)
    return {
      question: [`x=t² और y=${k}t³ हों, तो t=1 पर d²y/dx² ज्ञात करें।`, `Given x=t² and y=${k}t³, find d²y/dx² at t=1.`],
      answer,
      steps: [
        [
          `dy/dt को dx/dt से भाग दें: t≠0 के लिए dy/dx=(${3 * k}t²)/(2t)=${3 * k}t/2।`,
          `Divide dy/dt by dx/dt: for t≠0, dy/dx=(${3 * k}t²)/(2t)=${3 * k}t/2.`,
        ],
        [
          `t के सापेक्ष इसका अवकलज ${3 * k}/2 है। हमें x के सापेक्ष अवकलज चाहिए, इसलिए इसे dx/dt=2t से भाग दें।`,
          `Its derivative with respect to t is ${3 * k}/2. We want the one with respect to x, so divide it by dx/dt=2t.`,
        ],
        [
          `इससे d²y/dx²=${3 * k}/(4t) मिलता है। t=1 पर इसका मान ${answer} है।`,
          `This gives d²y/dx²=${3 * k}/(4t). At t=1 its value is ${answer}.`,
        ],
      ],
    }
  },
  k => {
    // Only the quadratic term survives two differentiations. For k = 2, 2x²+3x+4 becomes 4x+3 and
    // then 4.
    const f = `f(x)=${k}x²+${k + 1}x+${k + 2}`
    return {
      question: [`${f} का द्वितीय अवकलज f″(x) ज्ञात करें।`, `Find the second derivative f″(x) of ${f}.`],
      answer: 2 * k,
      steps: [
        `f′(x)=${2 * k}x+${k + 1}`,
        [
          `एक बार और अवकलन करें। ${2 * k}x का अवकलज ${2 * k} है, और अचर पद ${k + 1} का अवकलज 0 है।`,
          `Differentiate once more. The derivative of ${2 * k}x is ${2 * k}, and that of the constant term ${k + 1} is 0.`,
        ],
        `f″(x)=${2 * k}`,
      ],
    }
  },
  k => {
    // The corner sits at x = k + 1, where the slope jumps from −k to k. These differ as long as k
    // is not 0, so the answer can be fixed text.
    const a = k + 1
    return {
      question: [
        `x=${a} पर f(x)=${k}|x−${a}| के सांतत्य और अवकलनीयता के बारे में बताएँ।`,
        `Is f(x)=${k}|x−${a}| continuous at x=${a}, and is it differentiable there?`,
      ],
      answer: ['संतत, पर अवकलनीय नहीं', 'Continuous, but not differentiable'],
      steps: [
        [
          `दोनों ओर से f(x) की सीमा 0 है, और f(${a})=0 भी है। इसलिए f यहाँ संतत है।`,
          `From both sides the limit of f(x) is 0, and f(${a})=0 too. So f is continuous here.`,
        ],
        [
          `x=${a} के बाईं ओर ढाल −${k} है और दाईं ओर ${k}।`,
          `To the left of x=${a} the slope is −${k}, and to the right it is ${k}.`,
        ],
        [
          'दोनों ढालें अलग हैं, इसलिए ग्राफ में यहाँ कोना है और f अवकलनीय नहीं है।',
          'The two slopes differ, so the graph has a corner here and f is not differentiable.',
        ],
      ],
    }
  },
  (k, place) => {
    // The parity of place decides which variant is shown, so that both answers can occur. At an
    // odd place the two slopes agree: k = 3 gives 3 on both sides and f′(0) = 3. At an even place
    // they are 3 and 4, and the derivative does not exist.
    const isSmooth = place % 2 === 1
    const right = isSmooth ? k : k + 1
    return {
      question: [
        `f(0)=0 है, x<0 के लिए f(x)=${k}x और x>0 के लिए f(x)=${right}x है। क्या f′(0) का अस्तित्व है?`,
        `Let f(0)=0, f(x)=${k}x for x<0 and f(x)=${right}x for x>0. Does f′(0) exist?`,
      ],
      answer: isSmooth ? [`हाँ, f′(0)=${k}`, `Yes, f′(0)=${k}`] : ['नहीं', 'No'],
      steps: [
        [
          'दोनों ओर से f(x) का मान f(0)=0 की ओर जाता है, इसलिए f यहाँ संतत है। अब बाएँ और दाएँ अवकलज की तुलना करें।',
          'From both sides f(x) tends to f(0)=0, so f is continuous here. Now compare the left and right derivatives.',
        ],
        [
          `बायाँ अवकलज ${k} है और दायाँ अवकलज ${right}।`,
          `The left derivative is ${k}, and the right derivative is ${right}.`,
        ],
        isSmooth
          ? [
              'दोनों परिमित और बराबर हैं, इसलिए f′(0) का अस्तित्व है और उसका मान यही है।',
              'Both are finite and equal, so f′(0) exists and has this value.',
            ]
          : ['दोनों बराबर नहीं हैं, इसलिए f′(0) का अस्तित्व नहीं है।', 'They are not equal, so f′(0) does not exist.'],
      ],
    }
  },
]

/**
 * Holds the words that describe one direction of movement: the sign of the derivative, the verb
 * for the function and the adjective for its trend. Keeping them together stops a card from mixing
 * the two directions.
 */
type Course = { sign: Pair; moves: Pair; trend: Pair }
/**
 * The factories below recognise this object by identity, not by its contents. A copy with equal
 * words would be treated as falling, so pass this constant itself.
 */
const up: Course = { sign: ['धनात्मक', 'positive'], moves: ['बढ़ता', 'increases'], trend: ['वर्धमान', 'increasing'] }
const down: Course = { sign: ['ऋणात्मक', 'negative'], moves: ['घटता', 'decreases'], trend: ['ह्रासमान', 'decreasing'] }

/** Tells from the derivative of a line whether it goes up or down. */
const line =
  (course: Course): Card =>
  k => {
    // The sign of the slope has to match the words in course. For k = 2 a rising line is 2x + 3,
    // and a falling one has the slope −2 with the same constant 3.
    const slope = course === up ? k : -k
    const f = `f(x)=${slope}x+${k + 1}`
    const [sign, moves, trend] = [course.sign, course.moves, course.trend]
    return {
      question: [`${f} पूरी वास्तविक रेखा पर वर्धमान है या ह्रासमान?`, `Is ${f} increasing or decreasing on the real line?`],
      answer: [`निरंतर ${trend[0]}`, `Strictly ${trend[1]}`],
      steps: [
        `f′(x)=${slope}`,
        [`यह अवकलज हर x पर ${sign[0]} है।`, `This derivative is ${sign[1]} for every x.`],
        [
          `इसलिए x बढ़ने पर f(x) हर जगह ${moves[0]} है: फलन निरंतर ${trend[0]} है।`,
          `So f(x) ${moves[1]} everywhere as x increases: the function is strictly ${trend[1]}.`,
        ],
      ],
    }
  }

/** Tells from the derivative of a parabola how it turns at its vertex. */
const turn =
  (before: Course, after: Course, kind: Pair): Card =>
  k => {
    // A function that rises before its vertex is a parabola opening downwards, so it gets the
    // minus sign. The same sign is put before f and f′. For k = 2, f′ is −2(x−2), which is 2 at x
    // = 1 and −2 at x = 3. The arguments after and kind are not checked against before, so the
    // caller must pass ones that fit.
    const sign = before === up ? '−' : ''
    const f = `f(x)=${sign}(x−${k})²+${k + 1}`
    return {
      question: [
        `x=${k} पर ${f} का स्थानीय उच्चतम है या स्थानीय निम्नतम?`,
        `Does ${f} have a local maximum or a local minimum at x=${k}?`,
      ],
      answer: [`स्थानीय ${kind[0]}`, `Local ${kind[1]}`],
      steps: [
        `f′(x)=${sign}2(x−${k})`,
        [
          `x=${k} के बाईं ओर f′ ${before.sign[0]} है और दाईं ओर ${after.sign[0]}।`,
          `To the left of x=${k}, f′ is ${before.sign[1]}, and to the right it is ${after.sign[1]}.`,
        ],
        [
          `फलन पहले ${before.moves[0]} है और फिर ${after.moves[0]} है, इसलिए यहाँ स्थानीय ${kind[0]} है।`,
          `The function first ${before.moves[1]} and then ${after.moves[1]}, so it has a local ${kind[1]} here.`,
        ],
      ],
    }
  }

/** Finds how fast a shape grows with its radius. */
const growing =
  (shape: Pair, size: Pair, formula: string, growth: string, rate: (r: number, perSecond: number) => Pair): Card =>
  r => {
    // The speed is r + 1, so radius and speed are different numbers and cannot be confused in the
    // calculation.
    const perSecond = r + 1
    // This pair is not one text in two languages: its first part is the calculation and its second
    // the finished result. Both consist of symbols and units, so they serve Hindi and English
    // alike.
    const [calculation, answer] = rate(r, perSecond)
    return {
      question: [
        `एक ${shape[0]} की त्रिज्या ${r} cm है और ${perSecond} cm/s की दर से बढ़ रही है। उसका ${size[0]} किस दर से बढ़ रहा है?`,
        `The radius of a ${shape[1]} is ${r} cm and grows at ${perSecond} cm/s. At what rate does its ${size[1]} grow?`,
      ],
      answer,
      steps: [
        [
          `त्रिज्या समय के साथ बदलती है, इसलिए ${formula} का समय t के सापेक्ष अवकलन करें।`,
          `The radius changes with time, so differentiate ${formula} with respect to time t.`,
        ],
        growth,
        [
          `r=${r} और dr/dt=${perSecond} रखने पर दर ${calculation}=${answer} है।`,
          `With r=${r} and dr/dt=${perSecond} the rate is ${calculation}=${answer}.`,
        ],
      ],
    }
  }

/**
 * The two growth cards pass their own rate because the power of r and the unit differ. With r = 2
 * and a speed of 3 cm/s, the circle gives 2π × 2 × 3 = 12π cm²/s and the sphere 4π × 4 × 3 = 48π
 * cm³/s. The calls of turn pair a rise and fall with a maximum, and a fall and rise with a
 * minimum.
 */
export const rateAndTurn: Cards<typeof formulas.rateAndTurn> = [
  growing(['वृत्त', 'circle'], ['क्षेत्रफल', 'area'], 'A=πr²', 'dA/dt=2πr(dr/dt)', (r, perSecond) => [
    `2π×${r}×${perSecond}`,
    `${2 * r * perSecond}π cm²/s`,
  ]),
  growing(['गोले', 'sphere'], ['आयतन', 'volume'], 'V=4πr³/3', 'dV/dt=4πr²(dr/dt)', (r, perSecond) => [
    `4π×${r}²×${perSecond}`,
    `${4 * r * r * perSecond}π cm³/s`,
  ]),
  line(up),
  line(down),
  turn(up, down, ['उच्चतम', 'maximum']),
  turn(down, up, ['निम्नतम', 'minimum']),
  k => {
    // The second derivative is 2k, so the fixed answer of a minimum needs k > 0. For k = 2 the
    // function is 2(x−3)²+4, with f′(x) = 4(x−3) and f″(x) = 4.
    const a = k + 1
    return {
      question: [
        `द्वितीय अवकलज से ज्ञात करें कि f(x)=${k}(x−${a})²+${k + 2} के क्रांतिक बिंदु पर स्थानीय उच्चतम है या स्थानीय निम्नतम।`,
        `Use the second derivative to classify the critical point of f(x)=${k}(x−${a})²+${k + 2}.`,
      ],
      answer: [`x=${a} पर स्थानीय निम्नतम`, `A local minimum at x=${a}`],
      steps: [
        [
          `क्रांतिक बिंदु वहाँ है, जहाँ f′ शून्य हो: f′(x)=${2 * k}(x−${a})=0 से x=${a} मिलता है।`,
          `The critical point is where f′ is zero: f′(x)=${2 * k}(x−${a})=0 gives x=${a}.`,
        ],
        `f″(x)=${2 * k}>0`,
        [
          'द्वितीय अवकलज धनात्मक है, इसलिए ढाल बढ़ती है और यहाँ ऋणात्मक से धनात्मक हो जाती है। यह स्थानीय निम्नतम है।',
          'The second derivative is positive, so the slope increases and changes here from negative to positive. This is a local minimum.',
        ],
      ],
    }
  },
]
