import { both, say, type Text } from '../../../common/text'
import type { Card, Cards } from '../../kit/examples'
import { scaled } from '../../kit/numbers'
import type { Example } from '../../kit/topic'
import type * as formulas from '../formulas/integrals'

/** Finds an indefinite integral: where it holds, how it is worked, and what the constant means. */
const integralExample = (integrand: string, answer: string, domain: Text, ...working: readonly Text[]): Example => ({
  question: [`∫ ${integrand} dx ज्ञात करें।`, `Find ∫ ${integrand} dx.`],
  answer,
  steps: [
    domain,
    ...working,
    [
      `समाकल ${answer} है, जहाँ C कोई भी वास्तविक अचर है।`,
      `The integral is ${answer}, where C is an arbitrary real constant.`,
    ],
  ],
})

const everyReal: Text = ['हर वास्तविक x ले सकते हैं।', 'Every real x is allowed.']

export const basicIntegrals: Cards<typeof formulas.basicIntegrals> = [
  k =>
    integralExample(
      `${k}`,
      `${k}x+C`,
      ['समाकल्य अचर है।', 'The integrand is constant.'],
      [`अचर गुणक बाहर आता है: ∫${k} dx=${k}∫1 dx`, `The constant factor comes out: ∫${k} dx=${k}∫1 dx`],
      [`x का अवकलज 1 है, इसलिए ${k}x का अवकलज ${k} है।`, `The derivative of x is 1, so the derivative of ${k}x is ${k}.`],
    ),
  k =>
    integralExample(
      `x^${k}`,
      `x^${k + 1}/${k + 1}+C`,
      [
        `घातांक ${k} है। वह −1 नहीं है, इसलिए सूत्र लागू होता है।`,
        `The exponent is ${k}. It is not −1, so the formula applies.`,
      ],
      [`घातांक में 1 जोड़ें: ${k}+1=${k + 1}`, `Add 1 to the exponent: ${k}+1=${k + 1}`],
      [
        `नए घातांक ${k + 1} से भाग दें। अवकलन करने पर यह गुणक कट जाता है।`,
        `Divide by the new exponent ${k + 1}. When you differentiate, this factor cancels.`,
      ],
    ),
  k =>
    integralExample(
      `${k}/x`,
      `${k}ln|x|+C`,
      ['x≠0 है। ऐसा अंतराल लें, जिसमें 0 न हो।', 'Here x≠0. Take an interval that does not contain 0.'],
      [
        'x धनात्मक हो या ऋणात्मक, ln|x| का अवकलज 1/x है।',
        'Whether x is positive or negative, the derivative of ln|x| is 1/x.',
      ],
      [`अचर गुणक ${k} वैसा ही रहता है।`, `The constant factor ${k} stays.`],
    ),
  k =>
    integralExample(
      `${k}eˣ`,
      `${k}eˣ+C`,
      ['eˣ हर वास्तविक x के लिए परिभाषित है।', 'The function eˣ is defined for every real x.'],
      ['eˣ का अवकलज eˣ ही है।', 'The derivative of eˣ is eˣ itself.'],
      [`इसलिए ${k}eˣ का अवकलज समाकल्य ${k}eˣ है।`, `So the derivative of ${k}eˣ is the integrand ${k}eˣ.`],
    ),
  k =>
    integralExample(
      `${k}^x`,
      `${k}^x/ln(${k})+C`,
      [`आधार ${k} धनात्मक है और 1 के बराबर नहीं है।`, `The base ${k} is positive and is not equal to 1.`],
      [`${k}^x का अवकलज ${k}^x ln(${k}) है।`, `The derivative of ${k}^x is ${k}^x ln(${k}).`],
      [
        `इसमें गुणक ln(${k}) अधिक है। उसे हटाने के लिए ln(${k}) से भाग दें।`,
        `It has the extra factor ln(${k}). Divide by ln(${k}) to cancel it.`,
      ],
    ),
  k =>
    integralExample(
      `2x/(x²+${k})`,
      `ln(x²+${k})+C`,
      [
        `x²+${k}>0 है, इसलिए लघुगणक में मापांक का चिह्न नहीं चाहिए।`,
        `We have x²+${k}>0, so the logarithm needs no absolute-value signs.`,
      ],
      [`f(x)=x²+${k} लें। तब f′(x)=2x है।`, `Take f(x)=x²+${k}. Then f′(x)=2x.`],
      ['समाकल्य f′/f है, और उसका प्रतिअवकलज ln|f| है।', 'The integrand is f′/f, and its antiderivative is ln|f|.'],
    ),
]

/** Integrates a function with a number before it. */
const multiple =
  (integrand: string, primitive: string, domain: Text = ['हर वास्तविक x', 'every real x']): Card =>
  k => {
    const [hi, en] = both(lang => say(domain, lang))
    return integralExample(
      `${k}${integrand}`,
      `${scaled(k, primitive)}+C`,
      [`x रेडियन में लें। यह सूत्र ${hi} के लिए लागू है।`, `Take x in radians. The formula holds for ${en}.`],
      [`${integrand} का एक प्रतिअवकलज ${primitive} है।`, `One antiderivative of ${integrand} is ${primitive}.`],
      [
        `उसे ${k} से गुणा करें। अवकलन करने पर ${k}${integrand} वापस मिलता है।`,
        `Multiply it by ${k}. Differentiating gives back ${k}${integrand}.`,
      ],
    )
  }

export const trigAntiderivatives: Cards<typeof formulas.trigAntiderivatives> = [
  multiple('sin x', '−cos x'),
  multiple('cos x', 'sin x'),
  multiple('sec²x', 'tan x', 'cos x≠0'),
  multiple('cosec²x', '−cot x', 'sin x≠0'),
  multiple('sec x tan x', 'sec x', 'cos x≠0'),
  multiple('cosec x cot x', '−cosec x', 'sin x≠0'),
  multiple('tan x', 'ln|sec x|', 'cos x≠0'),
  multiple('cot x', 'ln|sin x|', 'sin x≠0'),
  multiple('sec x', 'ln|sec x+tan x|', 'cos x≠0'),
  multiple('cosec x', 'ln|cosec x−cot x|', 'sin x≠0'),
]

/** One over the root of x² and a square, added or taken away. */
const overRoot =
  (sign: '+' | '−'): Card =>
  k => {
    const root = `√(x²${sign}${k * k})`
    return integralExample(
      `1/${root}`,
      `ln|x+${root}|+C`,
      sign === '+'
        ? [
            `x²+${k * k} हमेशा धनात्मक है, इसलिए भिन्न का हर कभी शून्य नहीं होता।`,
            `For every real x, x²+${k * k} is positive, so the denominator is never zero.`,
          ]
        : [
            `ऐसा एक अंतराल लें, जिस पर |x|>${k} हो। वहाँ वर्गमूल वास्तविक है और शून्य नहीं है।`,
            `Take one interval with |x|>${k}. There the root is real and not zero.`,
          ],
      [`मानक रूप √(x²${sign}a²) से तुलना करें: a=${k}`, `Compare with the standard form √(x²${sign}a²): a=${k}`],
      [
        `ln|x+√(x²${sign}a²)| का अवकलज 1/√(x²${sign}a²) है। इसमें a²=${k * k} रखें।`,
        `The derivative of ln|x+√(x²${sign}a²)| is 1/√(x²${sign}a²). Put in a²=${k * k}.`,
      ],
    )
  }

export const specialIntegrals: Cards<typeof formulas.specialIntegrals> = [
  k =>
    integralExample(
      `1/(${k * k}+x²)`,
      `(1/${k})tan⁻¹(x/${k})+C`,
      ['x का कोई भी वास्तविक मान हो, भिन्न का हर धनात्मक रहता है।', 'The denominator is positive for every real x.'],
      [`हर का रूप a²+x² है, जहाँ a=${k}>0 है।`, `The denominator has the form a²+x² with a=${k}>0.`],
      [`सूत्र (1/a)tan⁻¹(x/a) में a=${k} रखें।`, `Put a=${k} into the formula (1/a)tan⁻¹(x/a).`],
    ),
  k =>
    integralExample(
      `1/√(${k * k}−x²)`,
      `sin⁻¹(x/${k})+C`,
      [`वर्गमूल वास्तविक हो और शून्य न हो, इसके लिए |x|<${k} चाहिए।`, `The root is real and not zero only for |x|<${k}.`],
      [`a²=${k * k} है, इसलिए a=${k}।`, `We have a²=${k * k}, so a=${k}.`],
      [
        `जाँचें: d[sin⁻¹(x/${k})]/dx=(1/${k})/√(1−x²/${k * k})=1/√(${k * k}−x²)`,
        `Check: d[sin⁻¹(x/${k})]/dx=(1/${k})/√(1−x²/${k * k})=1/√(${k * k}−x²)`,
      ],
    ),
  k =>
    integralExample(
      `1/(x²−${k * k})`,
      `(1/${2 * k})ln|(x−${k})/(x+${k})|+C`,
      [
        `x≠±${k} है। ऐसा अंतराल लें, जिसमें इन दोनों में से कोई बिंदु न हो।`,
        `Here x≠±${k}. Take an interval that contains neither point.`,
      ],
      `x²−${k * k}=(x−${k})(x+${k})`,
      [
        `आंशिक भिन्नें (1/${2 * k})[1/(x−${k})−1/(x+${k})] हैं। दोनों पदों का समाकलन करें।`,
        `The partial fractions are (1/${2 * k})[1/(x−${k})−1/(x+${k})]. Integrate both terms.`,
      ],
    ),
  k =>
    integralExample(
      `1/(${k * k}−x²)`,
      `(1/${2 * k})ln|(${k}+x)/(${k}−x)|+C`,
      [`x≠±${k} है। अलग-अलग अंतरालों पर C अलग हो सकता है।`, `Here x≠±${k}. On different intervals C may be different.`],
      `${k * k}−x²=(${k}−x)(${k}+x)`,
      [
        `आंशिक भिन्नें (1/${2 * k})[1/(${k}+x)+1/(${k}−x)] हैं। दूसरे पद का समाकल −ln|${k}−x| है।`,
        `The partial fractions are (1/${2 * k})[1/(${k}+x)+1/(${k}−x)]. The second term integrates to −ln|${k}−x|.`,
      ],
    ),
  overRoot('+'),
  overRoot('−'),
]

/** The root of x² and a square, added or taken away. */
const rootWithLogarithm =
  (sign: '+' | '−'): Card =>
  k => {
    const root = `√(x²${sign}${k * k})`
    const logarithm = `${k * k}ln|x+${root}|`
    return integralExample(
      root,
      `(1/2)[x${root}${sign}${logarithm}]+C`,
      sign === '+'
        ? everyReal
        : [`सूत्र ऐसे अंतराल पर लगाएँ, जिस पर |x|>${k} हो।`, `Use the formula on an interval where |x|>${k}.`],
      [
        `a=${k} है, इसलिए a²=${k * k}। पहला पद x और वर्गमूल का गुणनफल है।`,
        `Here a=${k}, so a²=${k * k}. The first term is x times the root.`,
      ],
      sign === '+'
        ? [
            `दूसरा पद ${logarithm} जोड़ें, फिर पूरे योग का आधा लें।`,
            `Add the second term ${logarithm}, then take half of the whole sum.`,
          ]
        : [
            `दूसरा पद ${logarithm} घटाएँ, फिर पूरे अंतर का आधा लें।`,
            `Subtract the second term ${logarithm}, then take half of the whole difference.`,
          ],
    )
  }

export const radicalIntegrals: Cards<typeof formulas.radicalIntegrals> = [
  rootWithLogarithm('+'),
  rootWithLogarithm('−'),
  k => {
    const root = `√(${k * k}−x²)`
    const angle = `${k * k}sin⁻¹(x/${k})`
    return integralExample(
      root,
      `(1/2)[x${root}+${angle}]+C`,
      [`सूत्र ऐसे अंतराल पर लगाएँ, जिस पर |x|<${k} हो।`, `Use the formula on an interval where |x|<${k}.`],
      [
        `a=${k} है, इसलिए a²=${k * k}। पहला पद x और वर्गमूल का गुणनफल है।`,
        `Here a=${k}, so a²=${k * k}. The first term is x times the root.`,
      ],
      [
        `दूसरा पद a²sin⁻¹(x/a)=${angle} है। योग का आधा लें।`,
        `The second term is a²sin⁻¹(x/a)=${angle}. Take half of the sum.`,
      ],
    )
  },
  k => {
    const constant = k * k + k + 1
    return {
      question: [
        `x²+${2 * k}x+${constant} को पूर्ण वर्ग वाले रूप में लिखें।`,
        `Complete the square in x²+${2 * k}x+${constant}.`,
      ],
      answer: `(x+${k})²+${k + 1}`,
      steps: [
        [`x के गुणांक ${2 * k} का आधा ${k} है।`, `Half of ${2 * k}, the coefficient of x, is ${k}.`],
        `x²+${2 * k}x=(x+${k})²−${k * k}`,
        [
          `अचर ${constant}−${k * k}=${k + 1} बचता है, इसलिए उत्तर (x+${k})²+${k + 1} है।`,
          `The constant ${constant}−${k * k}=${k + 1} remains, so the answer is (x+${k})²+${k + 1}.`,
        ],
      ],
    }
  },
  k => {
    const derivative = `${2 * k}x+${k + 1}`
    return {
      question: [
        `हर ${k}x²+${k + 1}x+1 है। ${4 * k}x+${3 * k + 5}=A(${derivative})+B में A और B ज्ञात करें।`,
        `The denominator is ${k}x²+${k + 1}x+1. Find A and B in ${4 * k}x+${3 * k + 5}=A(${derivative})+B.`,
      ],
      answer: `A=2, B=${k + 3}`,
      steps: [
        [`हर का अवकलज ${derivative} है।`, `The derivative of the denominator is ${derivative}.`],
        [`x के गुणांकों की तुलना करें: A=${4 * k}/${2 * k}=2`, `Compare the coefficients of x: A=${4 * k}/${2 * k}=2`],
        [
          `अचर पदों की तुलना करें: B=${3 * k + 5}−2×${k + 1}=${k + 3}`,
          `Compare the constants: B=${3 * k + 5}−2×${k + 1}=${k + 3}`,
        ],
      ],
    }
  },
]

/** Splits a fraction; the steps are the form to start from, the search for its letters, and their end. */
const partialFractions = (fraction: string, answer: string, ...steps: readonly Text[]): Example => ({
  question: [`${fraction} को आंशिक भिन्नों में वियोजित करें।`, `Decompose ${fraction} into partial fractions.`],
  answer,
  steps,
})

export const integralMethods: Cards<typeof formulas.integralMethods> = [
  k =>
    integralExample(
      `${k}(${k}x+1)²`,
      `(${k}x+1)³/3+C`,
      everyReal,
      [`t=${k}x+1 रखें। तब dt=${k}dx है।`, `Put t=${k}x+1. Then dt=${k}dx.`],
      [
        `समाकल ∫t²dt=t³/3+C बन जाता है। अंत में t की जगह फिर ${k}x+1 रखें।`,
        `The integral becomes ∫t²dt=t³/3+C. At the end put ${k}x+1 back for t.`,
      ],
    ),
  k =>
    integralExample(
      `${k}x eˣ`,
      `${k}(x−1)eˣ+C`,
      ['x और eˣ, दोनों हर वास्तविक x के लिए अवकलनीय हैं।', 'Both x and eˣ are differentiable for every real x.'],
      ['u=x और dv=eˣdx चुनें। तब du=dx और v=eˣ है।', 'Choose u=x and dv=eˣdx. Then du=dx and v=eˣ.'],
      [`खंडशः समाकलन से ${k}[xeˣ−∫eˣdx]=${k}(x−1)eˣ मिलता है।`, `Integration by parts gives ${k}[xeˣ−∫eˣdx]=${k}(x−1)eˣ.`],
    ),
  k => {
    const derivative = `${k}x^${k - 1}`
    return integralExample(
      `eˣ(x^${k}+${derivative})`,
      `eˣx^${k}+C`,
      ['समाकल्य का रूप eˣ[f(x)+f′(x)] है।', 'The integrand has the form eˣ[f(x)+f′(x)].'],
      [`यहाँ f(x)=x^${k} और f′(x)=${derivative} है।`, `Here f(x)=x^${k} and f′(x)=${derivative}.`],
      [
        `गुणनफल नियम से eˣx^${k} का अवकलज ठीक यही समाकल्य है।`,
        `By the product rule the derivative of eˣx^${k} is exactly this integrand.`,
      ],
    )
  },
  k => {
    const [a, b] = [k, k + 1]
    return partialFractions(
      `1/[(x−${a})(x−${b})]`,
      `−1/(x−${a})+1/(x−${b})`,
      [
        `x≠${a} और x≠${b} है। भिन्न को A/(x−${a})+B/(x−${b}) के रूप में लिखें।`,
        `Here x≠${a} and x≠${b}. Write the fraction as A/(x−${a})+B/(x−${b}).`,
      ],
      [
        `हर हटाने पर 1=A(x−${b})+B(x−${a}) मिलता है। x=${a} से A=−1 और x=${b} से B=1 है।`,
        `Clearing the denominators gives 1=A(x−${b})+B(x−${a}). Then x=${a} gives A=−1, and x=${b} gives B=1.`,
      ],
      [`A और B के मान रखें: −1/(x−${a})+1/(x−${b})`, `Put in A and B: −1/(x−${a})+1/(x−${b})`],
    )
  },
  k => {
    const a = k + 1
    const b = k * (k + 2)
    return partialFractions(
      `(${k}x+${k})/(x−${a})²`,
      `${k}/(x−${a})+${b}/(x−${a})²`,
      [
        `x≠${a} है। गुणनखंड दोहराया गया है, इसलिए A/(x−${a}) और B/(x−${a})², दोनों लें।`,
        `Here x≠${a}. The factor is repeated, so take both A/(x−${a}) and B/(x−${a})².`,
      ],
      [
        `हर हटाने पर ${k}x+${k}=A(x−${a})+B मिलता है, इसलिए A=${k}।`,
        `Clearing the denominators gives ${k}x+${k}=A(x−${a})+B, so A=${k}.`,
      ],
      [`अचर पदों की तुलना करें: B=${k}+${k}×${a}=${b}`, `Compare the constants: B=${k}+${k}×${a}=${b}`],
    )
  },
  k => {
    const [a, b] = [k, k + 1]
    return partialFractions(
      `1/[(x−${a})²(x−${b})]`,
      `−1/(x−${a})−1/(x−${a})²+1/(x−${b})`,
      [
        `x≠${a} और x≠${b} है। भिन्न को A/(x−${a})+B/(x−${a})²+C₁/(x−${b}) के रूप में लिखें।`,
        `Here x≠${a} and x≠${b}. Write the fraction as A/(x−${a})+B/(x−${a})²+C₁/(x−${b}).`,
      ],
      [
        `हर हटाने के बाद x=${a} से B=−1 और x=${b} से C₁=1 मिलता है।`,
        `After clearing the denominators, x=${a} gives B=−1 and x=${b} gives C₁=1.`,
      ],
      [
        'x² के गुणांकों से A+C₁=0, यानी A=−1 मिलता है। तीनों मान रखें।',
        'The coefficients of x² give A+C₁=0, so A=−1. Put in all three values.',
      ],
    )
  },
  k => {
    const [a, b, c] = [k, k + 1, k + 2]
    const numerator = `3x²−${2 * (a + b + c)}x+${a * b + a * c + b * c}`
    return partialFractions(
      `(${numerator})/[(x−${a})(x−${b})(x−${c})]`,
      `1/(x−${a})+1/(x−${b})+1/(x−${c})`,
      [
        `हर में तीन अलग-अलग रैखिक गुणनखंड हैं, इसलिए तीन सरल भिन्नें लें। x≠${a}, ${b}, ${c} है।`,
        `The denominator has three different linear factors, so take three simple fractions. Here x≠${a}, ${b}, ${c}.`,
      ],
      [
        `तीनों अंश 1 हों, तो हर हटाने पर (x−${b})(x−${c})+(x−${a})(x−${c})+(x−${a})(x−${b}) मिलता है।`,
        `With three numerators of 1, clearing the denominators gives (x−${b})(x−${c})+(x−${a})(x−${c})+(x−${a})(x−${b}).`,
      ],
      [
        `इसका प्रसार दिया हुआ अंश ${numerator} ही है, इसलिए तीनों अंश 1 हैं।`,
        `This expands to the given numerator ${numerator}, so all three numerators are 1.`,
      ],
    )
  },
  k => {
    const s = k * k
    const answer = `(1/${s + 1})[1/(x−1)−(x+1)/(x²+${s})]`
    return partialFractions(
      `1/[(x−1)(x²+${s})]`,
      answer,
      [
        `x²+${s} के वास्तविक रैखिक गुणनखंड नहीं होते, इसलिए A/(x−1)+(Bx+C₁)/(x²+${s}) लें।`,
        `The quadratic x²+${s} has no real linear factors, so take A/(x−1)+(Bx+C₁)/(x²+${s}).`,
      ],
      [
        `हर हटाने के बाद x=1 से A=1/${s + 1} मिलता है। x² और x के गुणांकों से B=−A और C₁=B मिलता है।`,
        `After clearing the denominators, x=1 gives A=1/${s + 1}. The coefficients of x² and x give B=−A and C₁=B.`,
      ],
      [`इसलिए x≠1 के लिए भिन्न ${answer} है।`, `So for x≠1 the fraction equals ${answer}.`],
    )
  },
]
