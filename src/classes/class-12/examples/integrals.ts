/*
 * Builds worked examples for indefinite integrals and for the algebra that prepares them, each
 * from one number and with its text in Hindi and English. Most cards pass an integrand, an answer,
 * a condition on x and some working to integral, which puts the condition first and a closing
 * sentence about C last. Families that differ only in a sign or a function go through multipleOf,
 * logarithmOfRoot or rootIntegral, which return cards. Cards that only rewrite an expression, such
 * as the partial fractions, build their result directly, as they have no constant of integration.
 * The results are string templates, so each identity must hold for every number a card is given.
 */
import type { Pair, Text } from '../../../common/text'
import type { Card, Cards } from '../../kit/examples'
import type { Example } from '../../kit/topic'
import type * as formulas from '../formulas/integrals'
import { times } from './multiples'

/** Finds an indefinite integral: where it holds, how it is found, and its constant. */
const integral = (integrand: string, answer: string, domain: Text, ...working: Example['steps']): Example => ({
  question: [`∫ ${integrand} dx ज्ञात करें।`, `Find ∫ ${integrand} dx.`],
  answer,
  steps: [
    domain,
    ...working,
    [
      `इसलिए उत्तर ${answer} है। C कोई भी वास्तविक अचर हो सकता है, क्योंकि अचर का अवकलज 0 होता है।`,
      `So the answer is ${answer}. Here C can be any real constant, because the derivative of a constant is 0.`,
    ],
  ],
})

/**
 * The conditions in the text limit which k may be used. The power card needs k≠−1, the card for
 * k^x needs a positive base other than 1, and the card with x²+k needs k>0 to drop the
 * absolute-value signs. For k=2 the power card gives x^3/3+C and the exponential card 2^x/ln(2)+C.
 */
export const basicIntegrals: Cards<typeof formulas.basicIntegrals> = [
  k =>
    integral(
      `${k}`,
      `${k}x+C`,
      [`यहाँ अचर ${k} का समाकलन करना है।`, `Here the constant ${k} is to be integrated.`],
      `∫${k} dx=${k}∫1 dx`,
      [`x का अवकलज 1 है, इसलिए ${k}x का अवकलज ${k} है।`, `The derivative of x is 1, so the derivative of ${k}x is ${k}.`],
    ),
  k =>
    integral(
      `x^${k}`,
      `x^${k + 1}/${k + 1}+C`,
      [
        `घातांक ${k} है, −1 नहीं। इसलिए घात का सूत्र लागू होता है।`,
        `The exponent is ${k} and not −1, so the formula for powers applies.`,
      ],
      [`घातांक में 1 जोड़ें: ${k}+1=${k + 1}।`, `Add 1 to the exponent: ${k}+1=${k + 1}.`],
      [
        `नए घातांक ${k + 1} से भाग दें। अवकलन करने पर ${k + 1} गुणक बनकर आता है और इस भाग से कट जाता है।`,
        `Divide by the new exponent ${k + 1}. Differentiating brings down a factor ${k + 1}, which this division cancels.`,
      ],
    ),
  k =>
    integral(
      `${k}/x`,
      `${k}ln|x|+C`,
      [
        'x शून्य नहीं हो सकता, इसलिए ऐसा अंतराल लें, जिसमें 0 न हो।',
        'As x cannot be zero, take an interval that does not contain 0.',
      ],
      ['x धनात्मक हो या ऋणात्मक, दोनों स्थितियों में d(ln|x|)/dx=1/x।', 'Whether x is positive or negative, d(ln|x|)/dx=1/x.'],
      [`अचर गुणक ${k} वैसा ही रहता है।`, `The constant factor ${k} stays as it is.`],
    ),
  k =>
    integral(
      `${k}eˣ`,
      `${k}eˣ+C`,
      ['eˣ हर वास्तविक x के लिए परिभाषित है।', 'The function eˣ is defined for every real x.'],
      ['eˣ का अवकलज eˣ ही है।', 'The derivative of eˣ is eˣ itself.'],
      [
        `अचर गुणक वैसा ही रहता है: ${k}eˣ का अवकलन करने पर फिर ${k}eˣ मिलता है।`,
        `The constant factor stays as it is: differentiating ${k}eˣ gives ${k}eˣ again.`,
      ],
    ),
  k =>
    integral(
      `${k}^x`,
      `${k}^x/ln(${k})+C`,
      [
        `आधार ${k} धनात्मक है और 1 के बराबर नहीं है, इसलिए ln(${k}) शून्य नहीं है।`,
        `The base ${k} is positive and not equal to 1, so ln(${k}) is not zero.`,
      ],
      `d(${k}^x)/dx=${k}^x ln(${k})`,
      [
        `अवकलन करने पर ln(${k}) का एक अतिरिक्त गुणक आता है। उसे काटने के लिए ln(${k}) से भाग दें।`,
        `Differentiating brings in the extra factor ln(${k}). Divide by ln(${k}) to cancel it.`,
      ],
    ),
  k =>
    integral(
      `2x/(x²+${k})`,
      `ln(x²+${k})+C`,
      [
        `सभी x के लिए x²+${k} धनात्मक है, इसलिए ln के अंदर निरपेक्ष मान के चिह्न नहीं चाहिए।`,
        `For every x, x²+${k} is positive, so the logarithm needs no absolute-value signs.`,
      ],
      [
        `हर को f(x)=x²+${k} कहें। उसका अवकलज f′(x)=2x है, और वही अंश है।`,
        `Call the denominator f(x)=x²+${k}. Its derivative f′(x)=2x is the numerator.`,
      ],
      [
        'भिन्न का रूप f′/f है, और उसका प्रतिअवकलज ln|f| है।',
        'The fraction has the form f′/f, and its antiderivative is ln|f|.',
      ],
    ),
]

/**
 * These three pairs are sentence endings, not sentences. The card puts entry 0 into its Hindi line
 * and entry 1 into its English line and adds the full stop itself.
 */
const everywhere: Pair = ['हर वास्तविक x के लिए लागू होता है', 'for all real x']
/**
 * Needed where sec x or tan x occurs, since both divide by cos x, which is zero at odd multiples
 * of π/2.
 */
const cosineNotZero: Pair = ['ऐसे अंतराल पर लागू होता है, जिसमें cos x≠0', 'on intervals where cos x≠0']
/**
 * Needed where cosec x or cot x occurs, since both divide by sin x, which is zero at multiples of
 * π.
 */
const sineNotZero: Pair = ['ऐसे अंतराल पर लागू होता है, जिसमें sin x≠0', 'on intervals where sin x≠0']

/**
 * Takes one standard pair of integrand and antiderivative and returns a card for k times that
 * pair. The working states the standard pair first, then multiplies it, so both arguments must be
 * given without a factor k and without +C.
 */
const multipleOf =
  (integrand: string, primitive: string, where: Pair): Card =>
  k => {
    // The integrands passed in carry no sign, so k can stand directly in front of them. Some
    // antiderivatives begin with a minus, and joining them the same way would print 3−cos x for
    // k=3, which reads as a subtraction. They go through times instead.
    const [given, found] = [`${k}${integrand}`, times(k, primitive)]
    return integral(
      given,
      `${found}+C`,
      [`x रेडियन में है। सूत्र ${where[0]}।`, `Here x is in radians. The formula holds ${where[1]}.`],
      [`${integrand} का एक प्रतिअवकलज ${primitive} है।`, `An antiderivative of ${integrand} is ${primitive}.`],
      [
        `इसे ${k} से गुणा करें। जाँच: ${found} का अवकलज ${given} है।`,
        `Multiply it by ${k}. Check: the derivative of ${found} is ${given}.`,
      ],
    )
  }

/**
 * One condition is enough for each row, also where a logarithm appears. For example, sec x+tan
 * x=(1+sin x)/cos x is not zero wherever cos x≠0, so ln|sec x+tan x| is defined there. In the same
 * way cosec x−cot x=(1−cos x)/sin x is not zero wherever sin x≠0.
 */
export const trigAntiderivatives: Cards<typeof formulas.trigAntiderivatives> = [
  multipleOf('sin x', '−cos x', everywhere),
  multipleOf('cos x', 'sin x', everywhere),
  multipleOf('sec²x', 'tan x', cosineNotZero),
  multipleOf('cosec²x', '−cot x', sineNotZero),
  multipleOf('sec x tan x', 'sec x', cosineNotZero),
  multipleOf('cosec x cot x', '−cosec x', sineNotZero),
  multipleOf('tan x', 'ln|sec x|', cosineNotZero),
  multipleOf('cot x', 'ln|sin x|', sineNotZero),
  multipleOf('sec x', 'ln|sec x+tan x|', cosineNotZero),
  multipleOf('cosec x', 'ln|cosec x−cot x|', sineNotZero),
]

/** ∫dx/√(x²±a²) */
const logarithmOfRoot =
  (sign: '+' | '−', domain: (a: number) => Pair): Card =>
  a => {
    // The question shows the square as a number, so the reader has to find a from it. For a=3 and
    // a plus sign the root is √(x²+9) and the answer ln|x+√(x²+9)|+C.
    const root = `√(x²${sign}${a * a})`
    // The same root and antiderivative with the letter a, for the comparison in the working.
    // Differentiating the logarithm gives (1+x/√…)/(x+√…)=1/√… for either sign, which is why one
    // function serves both. The bars matter for the minus sign: where x<−a, x+√(x²−a²) is
    // negative.
    const [standard, primitive] = [`√(x²${sign}a²)`, `ln|x+√(x²${sign}a²)|`]
    return integral(
      `1/${root}`,
      `ln|x+${root}|+C`,
      domain(a),
      [
        `हर की तुलना मानक रूप ${standard} से करें: a²=${a * a}, इसलिए a=${a}।`,
        `Compare the denominator with the standard form ${standard}: a²=${a * a}, so a=${a}.`,
      ],
      [
        `${primitive} का अवकलज 1/${standard} है। इसमें a²=${a * a} रखें।`,
        `The derivative of ${primitive} is 1/${standard}. Put in a²=${a * a}.`,
      ],
    )
  }

/**
 * Here a must be positive: several answers divide by a or 2a, and the conditions compare |x| with
 * a. The two cards for x²−a² and a²−x² have integrands of opposite sign, so the fraction inside
 * the logarithm is turned over. For a=3 they give (1/6)ln|(x−3)/(x+3)| and (1/6)ln|(3+x)/(3−x)|.
 * The last two rows differ in their condition because x²+a² cannot be zero, while x²−a² can.
 */
export const specialIntegrals: Cards<typeof formulas.specialIntegrals> = [
  a =>
    integral(
      `1/(${a * a}+x²)`,
      `(1/${a})tan⁻¹(x/${a})+C`,
      [
        `भिन्न का हर ${a * a}+x² है, जो सभी वास्तविक x के लिए धनात्मक है।`,
        `The denominator ${a * a}+x² is positive for every real x.`,
      ],
      [`इस हर का रूप a²+x² है, जहाँ a=${a}।`, `The denominator has the form a²+x² with a=${a}.`],
      [
        `1/(a²+x²) का मानक समाकल (1/a)tan⁻¹(x/a) है। इसमें a=${a} रखें।`,
        `The standard integral of 1/(a²+x²) is (1/a)tan⁻¹(x/a). Put in a=${a}.`,
      ],
    ),
  a =>
    integral(
      `1/√(${a * a}−x²)`,
      `sin⁻¹(x/${a})+C`,
      [
        `भिन्न के हर में आने वाला वर्गमूल वास्तविक और शून्येतर होना चाहिए, इसलिए |x|<${a}।`,
        `The root in the denominator must be real and not zero, so |x|<${a}.`,
      ],
      [
        `वर्गमूल का रूप √(a²−x²) है। यहाँ a²=${a * a}, इसलिए a=${a}।`,
        `The root has the form √(a²−x²). Here a²=${a * a}, so a=${a}.`,
      ],
      `d[sin⁻¹(x/${a})]/dx=(1/${a})/√(1−x²/${a * a})=1/√(${a * a}−x²)`,
    ),
  a =>
    integral(
      `1/(x²−${a * a})`,
      `(1/${2 * a})ln|(x−${a})/(x+${a})|+C`,
      [
        `भिन्न का हर x=${a} और x=−${a} पर शून्य है, इसलिए ऐसा अंतराल लें, जिसमें ये दोनों न हों।`,
        `The denominator is zero at x=${a} and x=−${a}, so take an interval that contains neither.`,
      ],
      [`हर के गुणनखंड करें: x²−${a * a}=(x−${a})(x+${a})।`, `Factorise the denominator: x²−${a * a}=(x−${a})(x+${a}).`],
      [
        `आंशिक भिन्नों में दी हुई भिन्न (1/${2 * a})[1/(x−${a})−1/(x+${a})] है। अब दोनों पदों का समाकलन करें।`,
        `In partial fractions the given fraction is (1/${2 * a})[1/(x−${a})−1/(x+${a})]. Now integrate both terms.`,
      ],
    ),
  a =>
    integral(
      `1/(${a * a}−x²)`,
      `(1/${2 * a})ln|(${a}+x)/(${a}−x)|+C`,
      [
        `भिन्न का हर x=${a} और x=−${a} पर शून्य है। इनके बीच और इनके बाहर के अंतरालों में अचर C अलग-अलग हो सकता है।`,
        `The denominator is zero at x=${a} and x=−${a}. The constant C may differ between these points and outside them.`,
      ],
      [`हर के गुणनखंड करें: ${a * a}−x²=(${a}−x)(${a}+x)।`, `Factorise the denominator: ${a * a}−x²=(${a}−x)(${a}+x).`],
      [
        `आंशिक भिन्नों में दी हुई भिन्न (1/${2 * a})[1/(${a}+x)+1/(${a}−x)] है। ${a}−x का अवकलज −1 है, इसलिए दूसरे पद के समाकल में ऋण चिह्न आता है: −ln|${a}−x|।`,
        `In partial fractions the given fraction is (1/${2 * a})[1/(${a}+x)+1/(${a}−x)]. The derivative of ${a}−x is −1, so the integral of the second term has a minus sign: −ln|${a}−x|.`,
      ],
    ),
  logarithmOfRoot('+', a => [
    `सभी वास्तविक x के लिए x²+${a * a} धनात्मक है, इसलिए हर कभी शून्य नहीं होता।`,
    `For every real x, x²+${a * a} is positive, so the denominator is never zero.`,
  ]),
  logarithmOfRoot('−', a => [
    `भिन्न के हर में आने वाला वर्गमूल वास्तविक और शून्येतर होना चाहिए। इसलिए एक ऐसा अंतराल लें, जिसमें |x|>${a} हो।`,
    `The root in the denominator must be real and not zero. So take one interval where |x|>${a}.`,
  ]),
]

/**
 * This pair is both text for a step and a marker. rootIntegral compares its join argument with
 * this very array, so a new array with the same words would not count as add and the answer would
 * get a minus.
 */
const add: Pair = ['इसे पहले पद में जोड़ें', 'Add it to the first term']
/**
 * Any join other than add prints a minus in the answer. The words here have to agree with that
 * sign.
 */
const subtract: Pair = ['इसे पहले पद में से घटाएँ', 'Subtract it from the first term']

/** ∫√… dx: half of x times the root, with a second term added or subtracted. */
function rootIntegral(
  rootOf: (square: number) => string,
  secondTerm: (root: string, a: number) => string,
  join: Pair,
  domain: (a: number) => Pair,
): Card {
  return a => {
    // rootOf receives the square, while secondTerm below receives a itself. Mixing them up would
    // print a wrong number: for a=3 the first must see 9, and sin⁻¹(x/3) needs the 3.
    const root = rootOf(a * a)
    // The same string goes into the answer and into the step that names the second term, so the
    // two always agree.
    const second = secondTerm(root, a)
    // The brackets hold twice the integral, so the factor 1/2 must cover both terms. For a=3 with
    // x²+9 and add, the answer is (1/2)[x√(x²+9)+9ln|x+√(x²+9)|]+C.
    return integral(
      root,
      `(1/2)[x${root}${join === add ? '+' : '−'}${second}]+C`,
      domain(a),
      [
        `a²=${a * a} है, इसलिए a=${a}। खंडशः समाकलन से समाकल का दोगुना दो पदों में मिलता है। पहला पद x और वर्गमूल का गुणनफल है: x${root}।`,
        `Here a²=${a * a}, so a=${a}. Integration by parts gives twice the integral in two terms. The first term is x times the root: x${root}.`,
      ],
      [
        `दूसरा पद ${second} है। ${join[0]}। परिणाम समाकल का दोगुना है, इसलिए अंत में आधा करें।`,
        `The second term is ${second}. ${join[1]}. The result is twice the integral, so take half at the end.`,
      ],
    )
  }
}

/**
 * Second term for both x²+a² and x²−a². Only the join differs between them: it is added for the
 * first and subtracted for the second. The root of a²−x² leads to an inverse sine instead and does
 * not use the root text.
 */
const logarithm = (root: string, a: number) => `${a * a}ln|x+${root}|`

/**
 * The first three cards integrate a root. The last two stop at an algebraic form, a completed
 * square and a numerator split as A times a derivative plus B.
 */
export const radicalIntegrals: Cards<typeof formulas.radicalIntegrals> = [
  rootIntegral(
    square => `√(x²+${square})`,
    logarithm,
    add,
    a => [
      `सभी वास्तविक x के लिए x²+${a * a} धनात्मक है, इसलिए x का कोई भी वास्तविक मान लिया जा सकता है।`,
      `For every real x, x²+${a * a} is positive, so x may have any real value.`,
    ],
  ),
  rootIntegral(
    square => `√(x²−${square})`,
    logarithm,
    subtract,
    a => [
      `सूत्र ऐसे अंतराल पर लगाएँ, जिसमें |x|>${a} हो। तब वर्गमूल वास्तविक होता है।`,
      `Use the formula on an interval where |x|>${a}. There the root is real.`,
    ],
  ),
  rootIntegral(
    square => `√(${square}−x²)`,
    (_, a) => `${a * a}sin⁻¹(x/${a})`,
    add,
    a => [
      `सूत्र ऐसे अंतराल पर लगाएँ, जिसमें |x|<${a} हो। तब वर्गमूल वास्तविक होता है।`,
      `Use the formula on an interval where |x|<${a}. There the root is real.`,
    ],
  ),
  k => {
    // The constant is k² plus k+1, so after taking away the square the remainder is k+1. For k=3
    // it is 13, and x²+6x+13=(x+3)²+4.
    const [square, constant] = [k * k, k * k + k + 1]
    const answer = `(x+${k})²+${k + 1}`
    return {
      question: [
        `x²+${2 * k}x+${constant} को पूर्ण वर्ग वाले रूप में लिखें।`,
        `Complete the square in x²+${2 * k}x+${constant}.`,
      ],
      answer,
      steps: [
        [
          `x के गुणांक ${2 * k} का आधा ${k} है, इसलिए (x+${k})² बनाएँ।`,
          `Half of ${2 * k}, the coefficient of x, is ${k}. So form (x+${k})².`,
        ],
        [
          `(x+${k})² का मान x²+${2 * k}x से ${square} अधिक है, इसलिए ${square} घटाएँ: x²+${2 * k}x=(x+${k})²−${square}।`,
          `The square (x+${k})² is ${square} more than x²+${2 * k}x, so subtract ${square}: x²+${2 * k}x=(x+${k})²−${square}.`,
        ],
        [
          `अचर पदों से ${constant}−${square}=${k + 1} बचता है। इसलिए उत्तर ${answer} है।`,
          `The constants leave ${constant}−${square}=${k + 1}. So the answer is ${answer}.`,
        ],
      ],
    }
  },
  k => {
    // The numbers are chosen backwards from the answer. A is 4k/2k=2 for every k other than 0, and
    // B is 3k+5−2(k+1)=k+3. For k=2 the derivative of 2x²+3x+1 is 4x+3, and 8x+11=2(4x+3)+5.
    const [b, q] = [k + 1, 3 * k + 5]
    return {
      question: [
        `एक भिन्न का हर ${k}x²+${b}x+1 है। ${4 * k}x+${q}=A(${2 * k}x+${b})+B में A और B ज्ञात करें।`,
        `A fraction has the denominator ${k}x²+${b}x+1. Find A and B in ${4 * k}x+${q}=A(${2 * k}x+${b})+B.`,
      ],
      answer: `A=2, B=${k + 3}`,
      steps: [
        [
          `कोष्ठक में हर का अवकलज ${2 * k}x+${b} है। दोनों पक्षों के गुणांकों की तुलना करें।`,
          `The bracket holds the derivative of the denominator, ${2 * k}x+${b}. Compare the coefficients of both sides.`,
        ],
        [`x के गुणांकों से A=${4 * k}/${2 * k}=2।`, `The coefficients of x give A=${4 * k}/${2 * k}=2.`],
        [`अचर पदों से B=${q}−2×${b}=${k + 3}।`, `The constant terms give B=${q}−2×${b}=${k + 3}.`],
      ],
    }
  },
]

/**
 * The first three cards find integrals by substitution, by parts and from the form eˣ[f+f′]. The
 * rest only split a fraction and do not integrate it. In the substitution card the factor k in
 * front is needed, since it supplies dt=k dx. The 3 in its answer comes from t³/3 and does not
 * depend on k.
 */
export const integralMethods: Cards<typeof formulas.integralMethods> = [
  k =>
    integral(
      `${k}(${k}x+1)²`,
      `(${k}x+1)³/3+C`,
      [
        `${k}x+1 हर वास्तविक x के लिए अवकलनीय है, इसलिए इसकी जगह t रख सकते हैं।`,
        `As ${k}x+1 is differentiable for all real x, we may replace it by t.`,
      ],
      [
        `t=${k}x+1 रखें। तब dt=${k}dx, और यही ${k}dx समाकल में है।`,
        `Set t=${k}x+1. Then dt=${k}dx, and the integral contains this ${k}dx.`,
      ],
      [
        `अब ∫t²dt=t³/3+C है। अंत में t की जगह फिर ${k}x+1 रखें।`,
        `Now we have ∫t²dt=t³/3+C. At the end put ${k}x+1 back for t.`,
      ],
    ),
  k =>
    integral(
      `${k}x eˣ`,
      `${k}(x−1)eˣ+C`,
      [
        'x और eˣ दोनों हर वास्तविक x के लिए अवकलनीय हैं, इसलिए खंडशः समाकलन कर सकते हैं।',
        'Both x and eˣ are differentiable for all real x, so we may integrate by parts.',
      ],
      [
        'u=x और dv=eˣdx चुनें, क्योंकि x अवकलन से सरल हो जाता है: du=dx और v=eˣ।',
        'Choose u=x and dv=eˣdx, because x becomes simpler when differentiated: du=dx and v=eˣ.',
      ],
      [
        `अचर गुणक ${k} बाहर रहता है: ${k}[xeˣ−∫eˣdx]=${k}(x−1)eˣ।`,
        `The constant factor ${k} stays outside: ${k}[xeˣ−∫eˣdx]=${k}(x−1)eˣ.`,
      ],
    ),
  k => {
    // The second string must be the derivative of the first, or the bracket would not have the
    // form f+f′. For k=3 they are x^3 and 3x^2, and the integral of eˣ(x^3+3x^2) is eˣx^3+C.
    const [f, slope] = [`x^${k}`, `${k}x^${k - 1}`]
    return integral(
      `eˣ(${f}+${slope})`,
      `eˣ${f}+C`,
      [
        'कोष्ठक में एक फलन और उसका अवकलज है, यानी रूप eˣ[f+f′] है।',
        'The bracket holds a function and its derivative, so the form is eˣ[f+f′].',
      ],
      [`यहाँ f(x)=${f} और f′(x)=${slope} है।`, `Here f(x)=${f} and f′(x)=${slope}.`],
      [
        `गुणनफल नियम से eˣ${f} का अवकलज eˣ(${f}+${slope}) है, जिसका समाकलन करना था।`,
        `By the product rule the derivative of eˣ${f} is eˣ(${f}+${slope}), which we had to integrate.`,
      ],
    )
  },
  k => {
    // The roots are neighbours, so a−b=−1. That makes A=1/(a−b)=−1 and B=1/(b−a)=1 for every k,
    // and the fixed signs in the answer depend on it.
    const [a, b] = [k, k + 1]
    // For k=2 this is −1/(x−2)+1/(x−3). Over the common denominator the numerator is
    // −(x−3)+(x−2)=1, as required.
    const answer = `−1/(x−${a})+1/(x−${b})`
    return {
      question: inPartialFractions(`1/[(x−${a})(x−${b})]`),
      answer,
      steps: [
        [
          `हर के दो अलग-अलग रैखिक गुणनखंड हैं, इसलिए x≠${a}, ${b} के लिए A/(x−${a})+B/(x−${b}) लें।`,
          `The denominator has two different linear factors, so for x≠${a}, ${b} take A/(x−${a})+B/(x−${b}).`,
        ],
        [
          `हरों को हटाने पर सभी x के लिए 1=A(x−${b})+B(x−${a}) मिलता है। x=${a} रखने पर A=−1 और x=${b} रखने पर B=1।`,
          `Clearing the denominators gives 1=A(x−${b})+B(x−${a}) for all x. Then x=${a} gives A=−1, and x=${b} gives B=1.`,
        ],
        [`A और B के मान रखें: ${answer}।`, `Put in A and B: ${answer}.`],
      ],
    }
  },
  k => {
    // The root is k+1 and not k, so the coefficient A=k and the root a are different numbers in
    // the working.
    const a = k + 1
    // This is B, the value of the numerator kx+k at x=a: k(k+1)+k=k(k+2). For k=3 the root is 4
    // and B is 15, which fits 3x+3=3(x−4)+15.
    const b = k * (k + 2)
    return {
      question: inPartialFractions(`(${k}x+${k})/(x−${a})²`),
      answer: `${k}/(x−${a})+${b}/(x−${a})²`,
      steps: [
        [
          `गुणनखंड x−${a} दो बार आता है, इसलिए x≠${a} के लिए A/(x−${a}) और B/(x−${a})² दोनों लें।`,
          `The factor x−${a} occurs twice, so for x≠${a} take both A/(x−${a}) and B/(x−${a})².`,
        ],
        [
          `हरों को हटाने पर ${k}x+${k}=A(x−${a})+B मिलता है। x के गुणांकों से A=${k}।`,
          `Clearing the denominators gives ${k}x+${k}=A(x−${a})+B. The coefficients of x give A=${k}.`,
        ],
        [
          `अचर पदों से ${k}=B−${k}×${a}, इसलिए B=${k}+${k}×${a}=${b}।`,
          `The constant terms give ${k}=B−${k}×${a}, so B=${k}+${k}×${a}=${b}.`,
        ],
      ],
    }
  },
  k => {
    // The gap of 1 between the roots again fixes the coefficients: x=a gives 1=B(a−b), so B=−1,
    // and x=b gives 1=C₁(b−a)², so C₁=1. A wider gap would bring in fractions.
    const [a, b] = [k, k + 1]
    // Three terms are needed because the squared factor gives two of them. For k=2, putting x=0
    // into the answer gives 1/2−1/4−1/3=−1/12, which equals 1/[(−2)²(−3)].
    const answer = `−1/(x−${a})−1/(x−${a})²+1/(x−${b})`
    return {
      question: inPartialFractions(`1/[(x−${a})²(x−${b})]`),
      answer,
      steps: [
        [
          `गुणनखंड x−${a} दोहराया गया है, इसलिए x≠${a}, ${b} के लिए A/(x−${a})+B/(x−${a})²+C₁/(x−${b}) लें।`,
          `The factor x−${a} is repeated, so for x≠${a}, ${b} take A/(x−${a})+B/(x−${a})²+C₁/(x−${b}).`,
        ],
        [
          `हरों को हटाने पर सभी x के लिए 1=A(x−${a})(x−${b})+B(x−${b})+C₁(x−${a})² मिलता है। x=${a} रखने पर B=−1 और x=${b} रखने पर C₁=1।`,
          `Clearing the denominators gives 1=A(x−${a})(x−${b})+B(x−${b})+C₁(x−${a})² for all x. Then x=${a} gives B=−1, and x=${b} gives C₁=1.`,
        ],
        [
          `बाएँ पक्ष में x² नहीं है, इसलिए A+C₁=0 और A=−1। तीनों मान रखें: ${answer}।`,
          `There is no x² on the left, so A+C₁=0 and A=−1. Put all three in: ${answer}.`,
        ],
      ],
    }
  },
  k => {
    // The steps call the three factors different, which holds because the roots are k, k+1 and
    // k+2.
    const [a, b, c] = [k, k + 1, k + 2]
    // This is the sum of the three products of two factors, multiplied out, so each simple
    // fraction gets the numerator 1. It is built from the roots and must change with them. For k=1
    // the roots are 1, 2 and 3, and the numerator is 3x²−12x+11.
    const numerator = `3x²−${2 * (a + b + c)}x+${a * b + a * c + b * c}`
    return {
      question: inPartialFractions(`(${numerator})/[(x−${a})(x−${b})(x−${c})]`),
      answer: `1/(x−${a})+1/(x−${b})+1/(x−${c})`,
      steps: [
        [
          `हर के तीन अलग-अलग रैखिक गुणनखंड हैं, इसलिए x≠${a}, ${b}, ${c} के लिए तीन सरल भिन्नें लें।`,
          `The denominator has three different linear factors, so for x≠${a}, ${b}, ${c} take three simple fractions.`,
        ],
        [
          `तीनों भिन्नों का अंश 1 लेकर देखें। उन्हें जोड़ने पर अंश (x−${b})(x−${c})+(x−${a})(x−${c})+(x−${a})(x−${b}) बनता है।`,
          `Try 1 as the numerator of all three. Their sum then has the numerator (x−${b})(x−${c})+(x−${a})(x−${c})+(x−${a})(x−${b}).`,
        ],
        [
          `गुणा करने पर यह ${numerator} है, जो दिया हुआ अंश है। इसलिए तीनों भिन्नों का अंश 1 ही है।`,
          `Multiplied out this is ${numerator}, the given numerator. So all three numerators are 1.`,
        ],
      ],
    }
  },
  k => {
    // k must not be 0, since the working relies on x² plus this number having no real linear
    // factors.
    const square = k * k
    // All three coefficients share the factor A=1/(k²+1), because B and C₁ both equal −A, so it
    // stands in front of the bracket. For k=2 the answer is (1/5)[1/(x−1)−(x+1)/(x²+4)]. At x=0
    // both this and the given fraction are −1/4.
    const answer = `(1/${square + 1})[1/(x−1)−(x+1)/(x²+${square})]`
    return {
      question: inPartialFractions(`1/[(x−1)(x²+${square})]`),
      answer,
      steps: [
        [
          `x²+${square} के वास्तविक रैखिक गुणनखंड नहीं हैं, इसलिए उसकी भिन्न का अंश रैखिक लें: A/(x−1)+(Bx+C₁)/(x²+${square})।`,
          `As x²+${square} has no real linear factors, its fraction gets a linear numerator: A/(x−1)+(Bx+C₁)/(x²+${square}).`,
        ],
        [
          `हरों को हटाने पर सभी x के लिए 1=A(x²+${square})+(Bx+C₁)(x−1) मिलता है। x=1 रखने पर A=1/${square + 1}। x² और x के गुणांकों से B=−A और C₁=B।`,
          `Clearing the denominators gives 1=A(x²+${square})+(Bx+C₁)(x−1) for all x. Then x=1 gives A=1/${square + 1}. The coefficients of x² and x give B=−A and C₁=B.`,
        ],
        [`मान रखने पर x≠1 के लिए उत्तर ${answer} है।`, `With these values the answer for x≠1 is ${answer}.`],
      ],
    }
  },
]

/**
 * Shared question text for the cards that split a fraction, with Hindi first and English second.
 * The fraction is inserted as it stands, so the caller has to put the brackets around its
 * numerator and denominator. As a function declaration it is hoisted, so the list above can refer
 * to it.
 */
function inPartialFractions(fraction: string): Pair {
  return [`${fraction} को आंशिक भिन्नों में तोड़ें।`, `Split ${fraction} into partial fractions.`]
}
