/*
 * Produces worked example cards for the properties of definite integrals and for areas bounded by
 * curves. Each card takes one number k, derives limits and coefficients from it, and returns a
 * question, an answer and steps. The answers come from closed formulas worked out beforehand, not
 * from integrating, so a change to an integrand or a limit needs a new formula. Where a value
 * appears in both the answer and the steps, it is mostly computed once and shared. The prose
 * relies on k being a positive whole number, for instance when it calls −k the left limit.
 */
import type { Cards } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/definite-integrals'

/**
 * Each card shows one property: equal limits, swapped limits, joined intervals, even and odd
 * integrands, the derivative of an integral, substituted limits and the half-interval formula.
 * Several use a limit k + 1 or k + 2, which stays apart from the other limit for every positive k.
 */
export const definiteProperties: Cards<typeof formulas.definiteProperties> = [
  k => {
    // The integrand has no influence on the answer, which is 0 because both limits are k. Its
    // coefficient k + 1 only varies the look of the question.
    const integral = `∫_${k}^${k} (${k + 1}x²+1) dx`
    return {
      question: [`${integral} का मान ज्ञात करें।`, `Find the value of ${integral}.`],
      answer: 0,
      steps: [
        [`निचली और ऊपरी सीमा दोनों ${k} हैं।`, `The lower and upper limits are both ${k}.`],
        [
          `प्रतिअवकलज F हो, तो ऊपरी सीमा पर उसके मान में से निचली सीमा पर उसका मान घटाते हैं: F(${k})−F(${k})।`,
          `Take an antiderivative F. Subtract its value at the lower limit from its value at the upper limit: F(${k})−F(${k}).`,
        ],
        ['दोनों मान बराबर हैं और कट जाते हैं, इसलिए 0 बचता है।', 'The two values are equal and cancel, which leaves 0.'],
      ],
    }
  },
  k => ({
    question: [
      `∫_1^${k + 2} f(x)dx=${3 * k} है। ∫_${k + 2}^1 f(x)dx ज्ञात करें।`,
      `Given ∫_1^${k + 2} f(x)dx=${3 * k}, find ∫_${k + 2}^1 f(x)dx.`,
    ],
    answer: -3 * k,
    steps: [
      [
        'फलन वही है, केवल दोनों सीमाएँ आपस में बदल गई हैं।',
        'The function is the same, but the two limits have changed places.',
      ],
      [
        'प्रतिअवकलज F हो, तो F(b)−F(a) की जगह अब F(a)−F(b) आता है, इसलिए समाकल का चिह्न बदल जाता है।',
        'With an antiderivative F, we now have F(a)−F(b) instead of F(b)−F(a), so the sign of the integral changes.',
      ],
      `−(${3 * k})=${-3 * k}`,
    ],
  }),
  k => {
    // The two values can be chosen freely, since f is never given and integrals over neighbouring
    // intervals do not restrict each other. What matters is that both intervals share the end k.
    // For k = 3 the values 6 and 10 add up to 16.
    const [first, second] = [2 * k, 3 * k + 1]
    return {
      question: [
        `∫_0^${k} f(x)dx=${first} और ∫_${k}^${k + 2} f(x)dx=${second} है। ∫_0^${k + 2} f(x)dx ज्ञात करें।`,
        `Given ∫_0^${k} f(x)dx=${first} and ∫_${k}^${k + 2} f(x)dx=${second}, find ∫_0^${k + 2} f(x)dx.`,
      ],
      answer: first + second,
      steps: [
        [
          `पहला अंतराल ${k} पर समाप्त होता है और दूसरा वहीं से शुरू होता है।`,
          `The first interval ends at ${k}, and the second begins there.`,
        ],
        [
          'इसलिए पूरे अंतराल का समाकल दोनों भागों के समाकलों का योग है।',
          'So the integral over the whole interval is the sum of the two parts.',
        ],
        `${first}+${second}=${first + second}`,
      ],
    }
  },
  k => {
    // Twice the integral from 0 to k is 2k³/3. For k = 2 this gives 16/3, and for k = 3 it gives
    // 54/3 = 18.
    const answer = fraction(2 * k ** 3, 3)
    return {
      question: [
        `सममिति का उपयोग करके ∫_−${k}^${k} x² dx का मान ज्ञात करें।`,
        `Use symmetry to find the value of ∫_−${k}^${k} x² dx.`,
      ],
      answer,
      steps: [
        ['f(−x)=x²=f(x), इसलिए फलन सम है।', 'We have f(−x)=x²=f(x), so the function is even.'],
        [
          `0 के दोनों ओर समाकल बराबर है, इसलिए एक ओर का दोगुना लें: 2∫_0^${k} x²dx=2[x³/3]_0^${k}।`,
          `Both sides of 0 give the same integral, so take one side twice: 2∫_0^${k} x²dx=2[x³/3]_0^${k}.`,
        ],
        [`मान 2×${k ** 3}/3=${answer} है।`, `The value is 2×${k ** 3}/3=${answer}.`],
      ],
    }
  },
  k => {
    // Both terms have odd powers of x, and the limits are symmetric about 0; the answer 0 needs
    // both facts. For k = 2 the right half gives 4 + 6 = 10 and the left half −10. Adding a
    // constant or an even power would break the card.
    const integral = `∫_−${k}^${k} (x³+${k + 1}x) dx`
    return {
      question: [`${integral} का मान ज्ञात करें।`, `Find the value of ${integral}.`],
      answer: 0,
      steps: [
        [`f(−x)=−x³−${k + 1}x=−f(x), इसलिए फलन विषम है।`, `We have f(−x)=−x³−${k + 1}x=−f(x), so the function is odd.`],
        [`सीमाएँ −${k} और ${k} शून्य से बराबर दूरी पर हैं।`, `The limits −${k} and ${k} lie equally far from zero.`],
        [
          'बाईं ओर का भाग दाईं ओर के भाग के बराबर है, पर उसका चिह्न उलटा है। दोनों कट जाते हैं और मान 0 है।',
          'The part on the left equals the part on the right with the opposite sign. They cancel, and the value is 0.',
        ],
      ],
    }
  },
  k => {
    // The lower limit 1 does not affect the derivative, so only the integrand at x = k + 1 counts.
    // For k = 2 the answer is 3² + 2 = 11.
    const x = k + 1
    const answer = x * x + k
    return {
      question: [`F(x)=∫_1^x (t²+${k})dt हो, तो F′(${x}) ज्ञात करें।`, `Let F(x)=∫_1^x (t²+${k})dt. Find F′(${x}).`],
      answer,
      steps: [
        [
          `t²+${k} एक बहुपद है, इसलिए संतत है और कलन की आधारभूत प्रमेय लागू होती है।`,
          `As a polynomial, t²+${k} is continuous, so the fundamental theorem of calculus applies.`,
        ],
        [
          `इस प्रमेय से समाकल का अवकलज वही फलन है, जिसका समाकलन हुआ था: F′(x)=x²+${k}।`,
          `By this theorem the derivative of the integral is the function that was integrated: F′(x)=x²+${k}.`,
        ],
        [`x=${x} पर (${x})²+${k}=${answer}।`, `At x=${x} this is (${x})²+${k}=${answer}.`],
      ],
    }
  },
  k => {
    // The limits go through t = x² + 1, so k = 2 turns 2 and 4 into 5 and 17. The answer is a pair
    // of texts because the word between the two limits differs by language.
    const [from, to] = [k * k + 1, (k + 2) ** 2 + 1]
    return {
      question: [
        `एक समाकल में x की सीमाएँ ${k} से ${k + 2} तक हैं। t=x²+1 रखने पर t की सीमाएँ ज्ञात करें।`,
        `In an integral x runs from ${k} to ${k + 2}. Find the limits of t after substituting t=x²+1.`,
      ],
      answer: [`${from} से ${to}`, `${from} to ${to}`],
      steps: [
        [`निचली सीमा पर t=${k}²+1=${from}।`, `At the lower limit t=${k}²+1=${from}.`],
        [`ऊपरी सीमा पर t=(${k + 2})²+1=${to}।`, `At the upper limit t=(${k + 2})²+1=${to}.`],
        [
          'समाकल को t में लिखते समय यही सीमाएँ लगाएँ। तब अंत में x पर लौटना नहीं पड़ता।',
          'Use these limits when you write the integral in t. Then there is no need to go back to x.',
        ],
      ],
    }
  },
  k => {
    // The upper limit is even by construction, so half of it is k again. With f(x) = x the sum
    // f(x) + f(2k − x) is the constant 2k, and the integral becomes 2k × k. For k = 3 this is 18,
    // the same as 6²/2 found directly.
    const whole = 2 * k
    return {
      question: [
        `आधे अंतराल वाले सूत्र से ∫_0^${whole} x dx का मान ज्ञात करें।`,
        `Use the half-interval formula to find the value of ∫_0^${whole} x dx.`,
      ],
      answer: whole * k,
      steps: [
        [`यहाँ f(x)=x है, और 2a=${whole} से a=${k}।`, `Here f(x)=x, and 2a=${whole} gives a=${k}.`],
        `∫_0^${k}[f(x)+f(${whole}−x)]dx=∫_0^${k}[x+${whole}−x]dx`,
        [
          `x कट जाता है और केवल अचर ${whole} बचता है। अंतराल की लंबाई ${k} है, इसलिए मान ${whole}×${k}=${whole * k} है।`,
          `The x cancels and only the constant ${whole} is left. The interval has length ${k}, so the value is ${whole}×${k}=${whole * k}.`,
        ],
      ],
    }
  },
]

/**
 * These cards ask for areas, so nothing may count as negative. That decides the method in each:
 * splitting at a zero, taking upper minus lower curve, or using horizontal strips and taking right
 * minus left.
 */
export const boundedArea: Cards<typeof formulas.boundedArea> = [
  k => {
    // Each triangle has base k + 1 and height k(k + 1), so both together have the area k(k + 1)².
    // For k = 2 that is 2 × 9 = 18, although the plain integral from −3 to 3 would be 0.
    const end = k + 1
    const area = k * end * end
    return {
      question: [
        `x=−${end} से x=${end} तक y=${k}x और x-अक्ष के बीच का कुल क्षेत्रफल ज्ञात करें।`,
        `Find the total area between y=${k}x and the x-axis from x=−${end} to x=${end}.`,
      ],
      answer: area,
      steps: [
        [
          'रेखा x-अक्ष को 0 पर काटती है। बाईं ओर समाकल ऋणात्मक है, पर क्षेत्रफल धनात्मक गिना जाता है।',
          'The line crosses the x-axis at 0. On the left the integral is negative, but area is counted as positive.',
        ],
        [
          `रेखा और x-अक्ष के बीच दो बराबर त्रिभुज बनते हैं, इसलिए दाएँ त्रिभुज का दोगुना लें: 2∫_0^${end} ${k}x dx।`,
          `The line and the x-axis form two equal triangles, so take the right one twice: 2∫_0^${end} ${k}x dx.`,
        ],
        [`2×${k}×(${end})²/2=${area} वर्ग इकाई`, `2×${k}×(${end})²/2=${area} square units`],
      ],
    }
  },
  k => {
    // The antiderivative at k is k³/2 − k³/3 = k³/6, and at 0 it vanishes. For k = 3 the area is
    // 27/6 = 9/2. The line is the upper curve only between 0 and k, which are exactly the limits
    // used.
    const area = fraction(k ** 3, 6)
    return {
      question: [
        `y=${k}x और y=x² के बीच घिरे क्षेत्र का क्षेत्रफल ज्ञात करें।`,
        `Find the area enclosed between y=${k}x and y=x².`,
      ],
      answer: area,
      steps: [
        [
          `जहाँ वक्र मिलते हैं, वहाँ x²=${k}x है। इससे x=0 और x=${k} मिलते हैं।`,
          `Where the curves meet, x²=${k}x. This gives x=0 and x=${k}.`,
        ],
        [
          `इनके बीच रेखा परवलय के ऊपर है, इसलिए रेखा में से परवलय घटाएँ: ∫_0^${k}(${k}x−x²)dx।`,
          `Between these points the line lies above the parabola, so subtract the parabola from the line: ∫_0^${k}(${k}x−x²)dx.`,
        ],
        [`[${k}x²/2−x³/3]_0^${k}=${area} वर्ग इकाई`, `[${k}x²/2−x³/3]_0^${k}=${area} square units`],
      ],
    }
  },
  k => {
    // The curve is given as x in terms of y, so the integration runs over y. For k = 1 the upper
    // limit is 2 and the area is 8/3.
    const end = k + 1
    const area = fraction(k * end ** 3, 3)
    return {
      question: [
        `y=0 से y=${end} तक x=${k}y² और y-अक्ष के बीच का क्षेत्रफल ज्ञात करें।`,
        `Find the area between x=${k}y² and the y-axis from y=0 to y=${end}.`,
      ],
      answer: area,
      steps: [
        [
          `क्षैतिज पट्टियाँ लें। x=${k}y²≥0 है, इसलिए y-अक्ष से वक्र तक हर पट्टी की लंबाई ${k}y² है।`,
          `Take horizontal strips. As x=${k}y²≥0, each strip from the y-axis to the curve has length ${k}y².`,
        ],
        `∫_0^${end} ${k}y²dy=[${k}y³/3]_0^${end}`,
        [`क्षेत्रफल ${area} वर्ग इकाई है।`, `The area is ${area} square units.`],
      ],
    }
  },
  k => {
    // The curves are shifted copies of each other, so y² cancels and every strip has the same
    // length k. For k = 2 the area is 2 × 3 = 6, as for a rectangle.
    const end = k + 1
    return {
      question: [
        `y=0 से y=${end} तक x=y² और x=y²+${k} के बीच का क्षेत्रफल ज्ञात करें।`,
        `Find the area between x=y² and x=y²+${k} from y=0 to y=${end}.`,
      ],
      answer: k * end,
      steps: [
        [`दायाँ वक्र x=y²+${k} है और बायाँ वक्र x=y²।`, `The right curve is x=y²+${k}, and the left one is x=y².`],
        [
          `हर क्षैतिज पट्टी की लंबाई दाएँ और बाएँ x का अंतर है: (y²+${k})−y²=${k}।`,
          `The length of each horizontal strip is the right x minus the left x: (y²+${k})−y²=${k}.`,
        ],
        [`∫_0^${end} ${k}dy=${k * end} वर्ग इकाई`, `∫_0^${end} ${k}dy=${k * end} square units`],
      ],
    }
  },
  k => {
    // The semi-axes differ by 2, so the ellipse is never a circle, and k must not be 0 because b²
    // is a denominator. For k = 3 the equation has 25 and 9 below the fractions, and the area is
    // 15π.
    const [a, b] = [k + 2, k]
    const ellipse = `x²/${a * a}+y²/${b * b}=1`
    return {
      question: [
        `दीर्घवृत्त ${ellipse} से घिरे क्षेत्र का क्षेत्रफल ज्ञात करें।`,
        `Find the area enclosed by the ellipse ${ellipse}.`,
      ],
      answer: `${a * b}π`,
      steps: [
        [
          `हरों के वर्गमूल अर्ध-अक्षों की लंबाइयाँ हैं: a=${a} और b=${b}।`,
          `The square roots of the denominators are the lengths of the semi-axes: a=${a} and b=${b}.`,
        ],
        [
          'क्षेत्रफल πab है। ध्यान रखें कि a और b अर्ध-अक्ष हैं, पूरे अक्ष नहीं।',
          'The area is πab. Remember that a and b are the semi-axes, not the whole axes.',
        ],
        [`π×${a}×${b}=${a * b}π वर्ग इकाई`, `π×${a}×${b}=${a * b}π square units`],
      ],
    }
  },
]
