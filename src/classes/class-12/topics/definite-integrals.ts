/*
 * Builds exercises on definite integrals and areas whose results are known in closed form, so
 * nothing is integrated numerically. Each `make` draws limits and coefficients, computes the value
 * and writes the same numbers into the Hindi and English texts. The first two topics hand `num` a
 * value and a list of other results; the last two hand `exactValue` a numerator and denominator
 * with the working in steps.
 */
import { exactValue } from '../../kit/frames/practice'
import { num } from '../../kit/frames/senior'
import { simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const defintegral: Topic = {
  id: 'g12-defintegral',
  name: ['निश्चित समाकल', 'definite integral'],
  rule: ['∫ₐᵇ f(x)dx = F(b) − F(a), जहाँ F′ = f', '∫ₐ ᵇ f(x)dx = F(b) − F(a), where F′ = f'],
  tip: [
    'प्रतिअवकलज में पहले ऊपरी सीमा और फिर निचली सीमा रखें। पहले मान में से दूसरा घटाएँ।',
    'Put the upper limit into the antiderivative, then the lower one. Subtract the second value from the first.',
  ],
  make(r) {
    const a = r(1, 4)
    const b = a + r(2, 5)
    // The integrand is printed as 2k·x, so the antiderivative kx² has a whole coefficient and both
    // limits give whole values.
    const k = r(2, 6)
    const [upper, lower] = [k * b * b, k * a * a]
    const value = `F(${b}) − F(${a}) = ${upper} − ${lower} = ${upper - lower}`
    // The other results come from leaving out the lower limit, squaring the difference of the
    // limits, and adding instead of subtracting. With k = 2 and limits 1 and 3 the answer is 18 −
    // 2 = 16 beside 18, 8 and 20. As a is not 0, k(b − a)² cannot equal the answer.
    return num(
      [
        `${a} से ${b} तक ${2 * k}x का निश्चित समाकल कितना है?`,
        `What is the definite integral of ${2 * k}x from ${a} to ${b}?`,
      ],
      upper - lower,
      [`प्रतिअवकलज F(x) = ${k}x² है। इसलिए ${value}।`, `An antiderivative is F(x) = ${k}x². So ${value}.`],
      [upper, k * (b - a) ** 2, upper + lower],
    )
  },
}

export const integralArea: Topic = {
  id: 'g12-integral-area',
  name: ['वक्र के नीचे का क्षेत्रफल', 'area under the curve'],
  rule: ['f(x) ≥ 0 हो, तो क्षेत्रफल = ∫ₐᵇ f(x)dx', 'Area on f(x) ≥ 0 = ∫ₐ ᵇ f(x)dx'],
  tip: [
    'x-अक्ष के ऊपर निश्चित समाकल वक्र के नीचे का क्षेत्रफल देता है।',
    'Above the x-axis the definite integral gives the area under the curve.',
  ],
  make(r) {
    // A multiple of 3 cancels the 3 from integrating x², so the area is whole: k = 6 and b = 2
    // give 6 × 8/3 = 16.
    const k = 3 * r(1, 4)
    const b = r(2, 6)
    const area = (k * b ** 3) / 3
    // For k = 3 the coefficient is 1 and is left out, so the text reads x³ and not 1x³; `value`
    // drops its factor for the same reason.
    const third = k === 3 ? '' : k / 3
    const value = `${k === 3 ? '' : `${k / 3} × `}${b}³ − 0 = ${area}`
    return num(
      [
        `x = 0 से ${b} तक y = ${k}x² और x-अक्ष के बीच का क्षेत्रफल कितनी वर्ग इकाई है?`,
        `From x = 0 to ${b}, find the area between y = ${k}x² and the x-axis, in square units.`,
      ],
      area,
      [
        `0 से ${b} तक प्रतिअवकलज ${third}x³ की वृद्धि ${value} है।`,
        `From 0 to ${b}, the antiderivative ${third}x³ increases by ${value}.`,
      ],
      [k * b * b, 3 * area, area / 2],
    )
  },
}

export const definiteSymmetry: Topic = {
  id: 'c12-definite-symmetry',
  name: ['निश्चित समाकल की सममिति', 'The symmetry of a definite integral'],
  rule: [
    '0 से a तक f(x) का समाकल 0 से a तक f(a − x) के समाकल के बराबर है।',
    'The integral of f(x) from 0 to a equals that of f(a − x).',
  ],
  tip: ['समाकल को दोनों रूपों में लिखें और जोड़ें।', 'Write the integral in both forms and add them.'],
  make(r) {
    const [a, k] = [r(2, 30), r(1, 16)]
    // This is the sum of the numerators x + k and a + k − x, so the two forms add up to exactly 1.
    // The answer is therefore a/2 whatever k is: with a = 4 and k = 3 the denominator is 10, 2I =
    // 4 and I = 2. Any other denominator would break both the answer and the second step.
    const under = a + 2 * k
    return exactValue(
      [
        `x = 0 से x = ${a} तक (x + ${k})/${under} का समाकल कितना है?`,
        `What is the integral of (x + ${k})/${under} from x = 0 to x = ${a}?`,
      ],
      [a, 2],
      [
        [
          `x की जगह ${a} − x रखने पर अंश ${a + k} − x हो जाता है और समाकल I वही रहता है`,
          `With ${a} − x in place of x the numerator becomes ${a + k} − x, and the integral I stays the same`,
        ],
        [
          `दोनों रूप जोड़ें: अंशों का योग ${under} है, इसलिए 1 का समाकल बचता है: 2I = ${a}`,
          `Add both forms: the numerators add up to ${under}, which leaves the integral of 1: 2I = ${a}`,
        ],
        [`आधा लें: I = ${simplified(a, 2)}`, `Take half: I = ${simplified(a, 2)}`],
      ],
    )
  },
}

export const betweenCurves: Topic = {
  id: 'c12-between-curves',
  name: ['दो वक्रों के बीच का क्षेत्रफल', 'The area between two curves'],
  rule: ['क्षेत्रफल = ∫(ऊपर वाला वक्र − नीचे वाला वक्र)dx', 'Area = ∫(upper curve − lower curve)dx'],
  tip: [
    'पहले देखें कि वक्र कहाँ मिलते हैं और उनके बीच कौन-सा ऊपर है।',
    'First find where the curves meet and which one is above between those points.',
  ],
  make(r) {
    // A positive k puts the line above the parabola between 0 and k, so the area is k³/2 − k³/3 =
    // k³/6. For k = 4 the pair is 64 and 6, which the working shows reduced to 32/3.
    const k = r(2, 24)
    return exactValue(
      [
        `y=${k}x और y=x² से घिरे क्षेत्र का क्षेत्रफल कितनी वर्ग इकाई है?`,
        `What is the area, in square units, enclosed by y=${k}x and y=x²?`,
      ],
      [k ** 3, 6],
      [
        [`वक्र x = 0 और x = ${k} पर मिलते हैं`, `The curves meet at x = 0 and x = ${k}`],
        [
          `इनके बीच y=${k}x ऊपर है, इसलिए 0 से ${k} तक ${k}x − x² का समाकल लें`,
          `Between these points y=${k}x lies above, so integrate ${k}x − x² from 0 to ${k}`,
        ],
        [
          `इसका प्रतिअवकलज ${k}x²/2 − x³/3 है, जिससे क्षेत्रफल ${k}³/6 = ${simplified(k ** 3, 6)}`,
          `The antiderivative ${k}x²/2 − x³/3 gives the area ${k}³/6 = ${simplified(k ** 3, 6)}`,
        ],
      ],
    )
  },
}
