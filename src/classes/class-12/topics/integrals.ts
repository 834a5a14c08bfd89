/*
 * Generates questions on indefinite and definite integrals, covering powers, sine, substitution,
 * integration by parts and partial fractions. The wanted coefficient or constant is usually chosen
 * first and the integrand is built around it, so the working ends in a short exact number.
 * Whole-number answers go through `num` or `exactValue`; the sine integral can be a fraction and
 * goes through `question` as ready-made text. The solution sentences reuse the variables that
 * define the integrand, so both must change together.
 */
import { exactValue } from '../../kit/frames/practice'
import { num, question, sup } from '../../kit/frames/senior'
import { fraction, simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const antiderivative: Topic = {
  id: 'g12-antiderivative',
  name: ['अनिश्चित समाकल', 'indefinite integral'],
  rule: '∫ xⁿ dx = xⁿ⁺¹/(n+1) + C, n ≠ −1',
  tip: [
    'घातांक में 1 जोड़ें, नए घातांक से भाग दें और अवकलन करके जाँचें।',
    'Raise the power by one, divide by the new power, and check by differentiating.',
  ],
  make(r) {
    const n = r(2, 6)
    const k = r(2, 8)
    // Multiplying by n + 1 in advance makes the later division come out whole. With n = 3 and k =
    // 4 the integrand is 16x³, and B = 16 ÷ 4 = 4.
    const p = k * (n + 1)
    // The two pieces are shared by the question and by the check in the solution, so the power
    // before and after integration is written the same way in both places.
    const [before, after] = [`${p}x${sup(n)}`, `x${sup(n + 1)}`]
    return num(
      [`∫ ${before} dx = B${after} + C है। B का मान कितना है?`, `What is B in ∫ ${before} dx = B${after} + C?`],
      k,
      [
        `गुणांक को नए घातांक से भाग दें: B = ${p} ÷ ${n + 1} = ${k}। जाँच: ${k}${after} का अवकलज ${before} है।`,
        `Divide the coefficient by the new power: B = ${p} ÷ ${n + 1} = ${k}. Check: the derivative of ${k}${after} is ${before}.`,
      ],
      [p, n + 1, p * n],
    )
  },
}

export const trigIntegral: Topic = {
  id: 'g12-trig-integral',
  name: ['त्रिकोणमितीय समाकल', 'trigonometric integral'],
  rule: '∫ sin(kx) dx = −cos(kx)/k + C, k ≠ 0',
  tip: ['cos(kx) के अवकलन से ऋण चिह्न और गुणक k आते हैं।', 'Differentiating cos(kx) brings a minus sign and the factor k.'],
  make(r) {
    const k = r(2, 9)
    // The upper limit π/k turns the argument kx into π, so the value is (−cos π + cos 0)/k = (1 +
    // 1)/k whatever k is. For k = 4 that is 2/4, or one half.
    const value = `[−cos π + cos 0]/${k} = ${simplified(2, k)}`
    return question(
      [
        `x रेडियन में है। 0 से π/${k} तक sin(${k}x) का निश्चित समाकल कितना है?`,
        `With x in radians, what is the definite integral of sin(${k}x) from 0 to π/${k}?`,
      ],
      fraction(2, k),
      [
        `प्रतिअवकलज −cos(${k}x)/${k} है। सीमाओं पर इसके मानों का अंतर ${value} है।`,
        `An antiderivative is −cos(${k}x)/${k}. Its values at the two limits differ by ${value}.`,
      ],
      [fraction(1, k), fraction(2, k * k), '0', '2'],
    )
  },
}

export const substitutionIntegral: Topic = {
  id: 'c12-substitution-integral',
  name: ['प्रतिस्थापन से समाकलन', 'Integration by substitution'],
  rule: 'u = x² + a ⇒ du = 2x dx',
  tip: [
    'हर को u मानें और देखें कि अंश में उसका अवकलज है या नहीं।',
    'Call the denominator u and look for its derivative in the numerator.',
  ],
  make(r) {
    // The numerator is printed as 2k·x, which is k times the derivative of x² + a, so B is k. With
    // k = 5 and a = 3, 10x/(x² + 3) integrates to 5 ln(x² + 3). Keeping a at 1 or more makes the
    // denominator positive for every real x, so the logarithm needs no absolute value.
    const [k, a] = [r(2, 30), r(1, 20)]
    return exactValue(
      [
        `∫ ${2 * k}x/(x² + ${a}) dx = B ln(x² + ${a}) + C है। B का मान कितना है?`,
        `If ∫ ${2 * k}x/(x² + ${a}) dx = B ln(x² + ${a}) + C, what is B?`,
      ],
      [k],
      [
        [`u = x² + ${a} रखें, तो du = 2x dx`, `Put u = x² + ${a}, so du = 2x dx`],
        [
          `समाकल ${k}∫du/u = ${k} ln u + C बनता है, और u धनात्मक है`,
          `The integral becomes ${k}∫du/u = ${k} ln u + C, and u is positive`,
        ],
        [
          `इसका अवकलन करने पर वही भिन्न लौट आती है, इसलिए B = ${k}`,
          `Differentiating this gives the fraction back, so B = ${k}`,
        ],
      ],
    )
  },
}

export const integrationParts: Topic = {
  id: 'c12-integration-parts',
  name: ['खंडशः समाकलन', 'Integration by parts'],
  rule: '∫u dv = uv − ∫v du',
  tip: ['u उसे चुनें, जो अवकलन करने पर सरल हो जाता है।', 'Choose as u what becomes simpler when differentiated.'],
  make(r) {
    // The integral of xeˣ from 0 to 1 is exactly 1, because (x − 1)eˣ rises from −1 to 0. The
    // factor k is therefore the whole answer, and e drops out. Other limits would generally leave
    // e in the result.
    const k = r(2, 50)
    return exactValue(
      [`x = 0 से x = 1 तक ${k}xeˣ का समाकल कितना है?`, `What is the integral of ${k}xeˣ from x = 0 to x = 1?`],
      [k],
      [
        [`u = x और dv = eˣdx रखें, तो du = dx और v = eˣ`, `Put u = x and dv = eˣdx, so du = dx and v = eˣ`],
        [`uv − ∫v du से प्रतिअवकलज ${k}(x − 1)eˣ मिलता है`, `With uv − ∫v du the antiderivative is ${k}(x − 1)eˣ`],
        [
          `उसका मान x = 1 पर 0 और x = 0 पर −${k} है: 0 − (−${k}) = ${k}`,
          `It is 0 at x = 1 and −${k} at x = 0: 0 − (−${k}) = ${k}`,
        ],
      ],
    )
  },
}

export const partialFractions: Topic = {
  id: 'c12-partial-fractions',
  name: ['आंशिक भिन्न', 'Partial fractions'],
  rule: '(px + q)/[(x + a)(x + b)] = A/(x + a) + B/(x + b), a ≠ b',
  tip: ['x का वह मान रखें, जिससे दूसरा अज्ञात हट जाए।', 'Put in the value of x that removes the other unknown.'],
  make(r) {
    const [a, t, A, B] = [r(1, 15), r(1, 15), r(1, 20), r(1, 20)]
    // `t` is the gap between a and b. It is at least 1, so the two factors differ and the
    // decomposition exists.
    const b = a + t
    // Expands A(x + b) + B(x + a) to get the printed numerator. With a = 2, t = 3, A = 4 and B =
    // 5, b is 5 and the numerator is 9x + 30. Putting x = −2 leaves 30 − 18 = 12 = A × 3, so A =
    // 4.
    const [p, q] = [A + B, A * b + B * a]
    return exactValue(
      [
        `x ≠ −${a}, −${b} के लिए (${p}x + ${q})/[(x + ${a})(x + ${b})] = A/(x + ${a}) + B/(x + ${b}) है। A का मान कितना है?`,
        `For x ≠ −${a}, −${b} we have (${p}x + ${q})/[(x + ${a})(x + ${b})] = A/(x + ${a}) + B/(x + ${b}). What is A?`,
      ],
      [A],
      [
        [
          `दोनों पक्षों को हर से गुणा करें: ${p}x + ${q} = A(x + ${b}) + B(x + ${a})`,
          `Multiply both sides by the denominator: ${p}x + ${q} = A(x + ${b}) + B(x + ${a})`,
        ],
        [
          `x = −${a} रखने पर B हट जाता है: ${q} − ${p} × ${a} = ${A * t} = A × ${t}`,
          `Putting x = −${a} removes B: ${q} − ${p} × ${a} = ${A * t} = A × ${t}`,
        ],
        t === 1
          ? [`इसलिए A = ${A}`, `So A = ${A}`]
          : [`इसलिए A = ${A * t} ÷ ${t} = ${A}`, `So A = ${A * t} ÷ ${t} = ${A}`],
      ],
    )
  },
}
