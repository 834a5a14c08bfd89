/*
 * Holds the class 12 maths topics as plain data, with Hindi text first and English second wherever
 * a pair is given. A topic's make draws small integers through r, derives the answer from them and
 * builds the question, the worked solution and the wrong options out of the same values. The draws
 * are often made backwards, from the answer to the given numbers, so that results stay whole.
 * Numeric answers go to num, fractions and ready-made strings to question, and two counts to
 * probability. The topics share no state, but within a make the ranges, the texts and the answer
 * depend on each other and have to change together.
 */
import type { Topic } from '../../common/topic'
import { fraction, simplified } from '../numbers'
import { num, probability, question, sup, triangles } from './frame'

/** The exercises of class 12; its formulas follow them. */
export const class12: readonly Topic[] = [
  {
    id: 'g12-inverse',
    name: ['प्रतिलोम फलन', 'inverse function'],
    rule: 'f(x) = ax + b ⇒ f⁻¹(y) = (y − b)/a, a ≠ 0',
    tip: [
      'वास्तविक संख्याओं पर यह फलन एकैकी और आच्छादक है। इसका प्रतिलोम हर मान f(x) से वापस x देता है।',
      'On the real numbers this function is one-to-one and onto. Its inverse leads from each value f(x) back to x.',
    ],
    // The answer x is drawn first and y is computed from it, so undoing f gives a whole number.
    // With a = 3, b = 4 and x = 5, y is 19 and the wrong options are 61 (f applied again), 15
    // (division by a left out) and 9 (b added to x).
    make(r) {
      // Starting at 2 matters: with a = 1 the option y − b would equal the answer x. In the same
      // way b has to be at least 1, or x + b would equal x.
      const a = r(2, 7)
      const b = r(1, 8)
      const x = r(2, 13)
      const y = a * x + b
      return num(
        [
          `वास्तविक संख्याओं पर f(x) = ${a}x + ${b} है। f⁻¹(${y}) का मान कितना है?`,
          `On the real numbers, f(x) = ${a}x + ${b}. What is f⁻¹(${y})?`,
        ],
        x,
        [
          `वह x खोजें, जिसके लिए ${a}x + ${b} = ${y} हो। इसलिए x = (${y} − ${b})/${a} = ${x}।`,
          `Find the x for which ${a}x + ${b} = ${y}. So x = (${y} − ${b})/${a} = ${x}.`,
        ],
        [a * y + b, y - b, x + b],
      )
    },
  },
  {
    id: 'g12-arcsin',
    name: ['sin⁻¹ का मुख्य मान', 'principal value of inverse sine'],
    rule: ['sin⁻¹ की मुख्य शाखा का परिसर [−90°, 90°] है।', 'The principal range of sin⁻¹ is [−90°, 90°].'],
    tip: ['दूसरे चतुर्थांश के कोण θ के लिए sin θ = sin(180° − θ)।', 'For θ in the second quadrant, sin θ = sin(180° − θ).'],
    // The angle lies beyond 90°, outside the principal range, so sin⁻¹ can't simply return it. For
    // 130° the answer is 50°, and the wrong options are 130, −50 and 310.
    make(r) {
      // The draw gives multiples of ten from 100 to 170. At 90 the angle would be its own answer,
      // and at 180 the answer would be 0, the same as its negative.
      const angle = 10 * r(10, 17)
      const answer = 180 - angle
      return num(
        [
          `sin⁻¹(sin ${angle}°) का मुख्य मान कितने डिग्री है?`,
          `What is the principal value of sin⁻¹(sin ${angle}°), in degrees?`,
        ],
        answer,
        [
          `${angle}° का संदर्भ कोण 180° − ${angle}° = ${answer}° है। यह मुख्य शाखा के परिसर में है और इसका sin भी उतना ही है। इसलिए उत्तर ${answer}° है।`,
          `The reference angle of ${angle}° is 180° − ${angle}° = ${answer}°. It lies in the principal range and has the same sine. So the answer is ${answer}°.`,
        ],
        [angle, -answer, 180 + angle],
      )
    },
  },
  {
    id: 'g12-matrices',
    name: ['आव्यूहों का गुणन', 'matrix multiplication'],
    rule: '(AB)ᵢⱼ = Σₖ AᵢₖBₖⱼ',
    tip: [
      'पहले आव्यूह की पंक्ति i के अवयवों को दूसरे के स्तंभ j के संगत अवयवों से गुणा करें और जोड़ें।',
      'Multiply the entries of row i of the first matrix by the matching entries of column j of the second, and add.',
    ],
    // Only one row of A and one column of B are drawn, because entry (1,2) depends on nothing
    // else. With row [3, 4] and column [5, 2] the answer is 15 + 8 = 23. The wrong options pair
    // the entries crosswise (6 + 20 = 26), add all four (14) or subtract the products (7).
    make(r) {
      const a = r(1, 8)
      const b = r(2, 8)
      const c = r(2, 6)
      const d = r(1, 7)
      const working = `${a} × ${c} + ${b} × ${d} = ${a * c} + ${b * d} = ${a * c + b * d}`
      return num(
        [
          `आव्यूह A की पहली पंक्ति [${a}, ${b}] और आव्यूह B का दूसरा स्तंभ [${c}, ${d}]ᵀ है। AB की पंक्ति 1 और स्तंभ 2 का अवयव कितना है?`,
          `The first row of matrix A is [${a}, ${b}] and the second column of matrix B is [${c}, ${d}]ᵀ. What is entry (1,2) of AB?`,
        ],
        a * c + b * d,
        [`संगत अवयवों के गुणनफल जोड़ें: ${working}।`, `Add the products of matching entries: ${working}.`],
        [a * d + b * c, a + b + c + d, a * c - b * d],
      )
    },
  },
  {
    id: 'g12-determinants',
    name: ['सारणिक', 'Determinants'],
    rule: ['|A| = ad − bc (2 × 2 आव्यूह)', '|A| = ad − bc (2 × 2 matrix)'],
    tip: [
      'मुख्य विकर्ण के अवयवों के गुणनफल में से दूसरे विकर्ण के अवयवों का गुणनफल घटाएँ।',
      'Take the product of the main diagonal and subtract that of the other diagonal.',
    ],
    // The four entries are drawn independently, so the determinant can be negative: rows [2, 6]
    // and [6, 2] give 4 − 36 = −32. With rows [5, 2] and [3, 4] the answer is 20 − 6 = 14, and the
    // wrong options are 26 (products added), −14 (order reversed) and −2 (products taken along the
    // rows).
    make(r) {
      const a = r(2, 9)
      const b = r(1, 6)
      const c = r(2, 6)
      const d = r(2, 9)
      const answer = a * d - b * c
      const working = `${a} × ${d} − ${b} × ${c} = ${a * d} − ${b * c} = ${answer}`
      return num(
        [
          `आव्यूह A की पंक्तियाँ [${a}, ${b}] और [${c}, ${d}] हैं। |A| का मान कितना है?`,
          `The rows of matrix A are [${a}, ${b}] and [${c}, ${d}]. What is |A|?`,
        ],
        answer,
        [`|A| = ${working}।`, `The determinant is |A| = ${working}.`],
        [a * d + b * c, -answer, a * b - c * d],
      )
    },
  },
  {
    id: 'g12-continuity',
    name: ['एक बिंदु पर सांतत्य', 'continuity at point'],
    rule: [
      'a पर सांतत्य के लिए बाएँ पक्ष की सीमा, दाएँ पक्ष की सीमा और f(a) बराबर होने चाहिए।',
      'Continuity at a requires the left-hand limit, right-hand limit and f(a) to be equal.',
    ],
    tip: [
      'बिंदु पर फलन का मान अलग से दिया जाता है। उसे वहाँ की सीमा के बराबर रखें।',
      'The value at the point is given separately. Set it equal to the limit there.',
    ],
    // The formula is given only for x ≠ a, so f(a) is free and has to be set to the limit. A
    // linear expression has the same limit from both sides, found by putting in a. With m = 3, a =
    // 5 and c = 2 the answer is 17; the wrong options are 15 (c dropped), 10 (all added) and 2 (c
    // alone).
    make(r) {
      const a = r(2, 9)
      const m = r(2, 6)
      const c = r(1, 8)
      const value = m * a + c
      const limit = `${m} × ${a} + ${c} = ${value}`
      return num(
        [
          `x ≠ ${a} के लिए f(x) = ${m}x + ${c} है। x = ${a} पर f को संतत बनाने के लिए f(${a}) का मान कितना होना चाहिए?`,
          `For x ≠ ${a}, f(x) = ${m}x + ${c}. What must f(${a}) be to make f continuous at x = ${a}?`,
        ],
        value,
        [
          `रैखिक व्यंजक की सीमा दोनों पक्षों से ${limit} है। इसलिए f(${a}) का मान ${value} होना चाहिए।`,
          `The limit of the linear expression from both sides is ${limit}. So f(${a}) must be ${value}.`,
        ],
        [m * a, m + a + c, c],
      )
    },
  },
  {
    id: 'g12-chain',
    name: ['शृंखला नियम', 'chain rule'],
    rule: 'd[f(g(x))]/dx = f′(g(x)) × g′(x)',
    tip: [
      'बाहरी फलन का अवकलज लें और उसे भीतरी फलन के अवकलज से गुणा करें।',
      'Take the derivative of the outer function and multiply it by that of the inner one.',
    ],
    // With a = 3, b = 1, x = 2 and n = 2, u is 7, outer is 2 × 7 = 14 and the answer is 3 × 14 =
    // 42. The wrong options are 14 (inner derivative left out), 49 (the value of y itself) and 98
    // (the power not lowered).
    make(r) {
      // From 2 upwards, because with a = 1 the inner derivative would change nothing and the
      // option outer would equal the answer.
      const a = r(2, 5)
      const b = r(1, 5)
      const x = r(1, 4)
      const n = r(2, 3)
      const u = a * x + b
      // Holds the derivative of the outer power alone. The factor a is kept out so that this value
      // can also serve as a wrong option.
      const outer = n * u ** (n - 1)
      const derivative = `dy/dx = ${n}(${a}x + ${b})${sup(n - 1)} × ${a}`
      const value = `${n} × ${u}${sup(n - 1)} × ${a} = ${a * outer}`
      return num(
        [
          `y = (${a}x + ${b})${sup(n)} है। x = ${x} पर dy/dx का मान कितना है?`,
          `Let y = (${a}x + ${b})${sup(n)}. What is dy/dx at x = ${x}?`,
        ],
        a * outer,
        [
          `${derivative}। x = ${x} पर इसका मान ${value} है।`,
          `The chain rule gives ${derivative}. At x = ${x} this is ${value}.`,
        ],
        [outer, u ** n, n * u ** n],
      )
    },
  },
  {
    id: 'g12-product-rule',
    name: ['गुणनफल नियम', 'The product rule'],
    rule: '(uv)′ = u′v + uv′',
    tip: [
      'एक बार में एक गुणनखंड का अवकलन करें और दोनों गुणनफल जोड़ें।',
      'Differentiate one factor at a time and add the two products.',
    ],
    // The factors are x² and x + a, and the second has derivative 1, so its term is simply x².
    // With a = 3 and x = 4 the terms are 2 × 4 × 7 = 56 and 16, and the answer is 72. The wrong
    // options are one term alone, 56 or 16, and 8, the product of the two derivatives 2x and 1.
    make(r) {
      const a = r(2, 6)
      const x = r(1, 5)
      const [first, second] = [2 * x * (x + a), x * x]
      const value = `${first} + ${second} = ${first + second}`
      return num(
        [`y = x²(x + ${a}) है। x = ${x} पर dy/dx का मान कितना है?`, `Let y = x²(x + ${a}). What is dy/dx at x = ${x}?`],
        first + second,
        [
          `y′ = 2x(x + ${a}) + x² × 1। x = ${x} पर मान ${value} है।`,
          `The product rule gives y′ = 2x(x + ${a}) + x² × 1. At x = ${x} the value is ${value}.`,
        ],
        [first, second, 2 * x],
      )
    },
  },
  {
    id: 'g12-maxima',
    name: ['उच्चतम और निम्नतम', 'Maxima and minima'],
    rule: ['f′(a) = 0 और f″(a) < 0 ⇒ स्थानीय उच्चतम', 'f′(a) = 0 and f″(a) < 0 ⇒ local maximum'],
    tip: [
      'वह x खोजें, जिस पर f′ = 0 है। नीचे की ओर खुलने वाले परवलय का शीर्ष उच्चतम मान देता है।',
      'Find the x at which f′ = 0. The vertex of a parabola that opens downward gives the maximum.',
    ],
    // The coefficient of x is shown as 2a, which puts the vertex at the whole number a and makes
    // the maximum a² + b. With a = 4 and b = 3 the function is −x² + 8x + 3 and its maximum is −16
    // + 32 + 3 = 19. The wrong options are 4 (the place instead of the value), 16 (b dropped) and
    // 3 (the value at x = 0).
    make(r) {
      const a = r(2, 10)
      const b = r(1, 9)
      const square = a * a
      const value = `f(${a}) = −${square} + ${2 * square} + ${b} = ${square + b}`
      return num(
        [
          `f(x) = −x² + ${2 * a}x + ${b} का उच्चतम मान कितना है?`,
          `What is the maximum value of f(x) = −x² + ${2 * a}x + ${b}?`,
        ],
        square + b,
        [
          `f′ = −2x + ${2 * a} = 0 से x = ${a} मिलता है। f″ = −2 है, इसलिए परवलय नीचे की ओर खुलता है। उच्चतम मान ${value} है।`,
          `Solving f′ = −2x + ${2 * a} = 0 gives x = ${a}. As f″ = −2, the parabola opens downward. The maximum is ${value}.`,
        ],
        [a, square, b],
      )
    },
  },
  {
    id: 'g12-antiderivative',
    name: ['अनिश्चित समाकल', 'indefinite integral'],
    rule: '∫ xⁿ dx = xⁿ⁺¹/(n+1) + C, n ≠ −1',
    tip: [
      'घात में 1 जोड़ें, नई घात से भाग दें और अवकलन करके जाँचें।',
      'Raise the power by one, divide by the new power, and check by differentiating.',
    ],
    // The answer k comes first and the shown coefficient p is built as k(n + 1), so dividing by
    // the new power leaves no remainder. With n = 3 and k = 5 the integrand is 20x³ and B is 5.
    // The wrong options are 20 (no division), 4 (the new power) and 60 (the coefficient after
    // differentiating instead).
    make(r) {
      const n = r(2, 6)
      const k = r(2, 8)
      const p = k * (n + 1)
      const [before, after] = [`${p}x${sup(n)}`, `x${sup(n + 1)}`]
      return num(
        [`∫ ${before} dx = B${after} + C है। B का मान कितना है?`, `What is B in ∫ ${before} dx = B${after} + C?`],
        k,
        [
          `गुणांक को नई घात से भाग दें: B = ${p} ÷ ${n + 1} = ${k}। जाँच: ${k}${after} का अवकलज ${before} है।`,
          `Divide the coefficient by the new power: B = ${p} ÷ ${n + 1} = ${k}. Check: the derivative of ${k}${after} is ${before}.`,
        ],
        [p, n + 1, p * n],
      )
    },
  },
  {
    id: 'g12-defintegral',
    name: ['निश्चित समाकल', 'definite integral'],
    rule: ['∫ₐᵇ f(x)dx = F(b) − F(a), जहाँ F′ = f', '∫ₐ ᵇ f(x)dx = F(b) − F(a), where F′ = f'],
    tip: [
      'प्रतिअवकलज में पहले ऊपरी सीमा और फिर निचली सीमा रखें। पहले मान में से दूसरा घटाएँ।',
      'Put the upper limit into the antiderivative, then the lower one. Subtract the second value from the first.',
    ],
    // The integrand is shown as 2kx so that its antiderivative kx² has a whole coefficient. With a
    // = 2, b = 5 and k = 3 the answer is 75 − 12 = 63. The wrong options are 75 (lower limit
    // ignored), 27 (the difference of the limits squared) and 87 (values added).
    make(r) {
      const a = r(1, 4)
      // Adding to a keeps the limits in order, so the integral is positive. As a is at least 1 and
      // b is larger, none of the three wrong options can equal the answer.
      const b = a + r(2, 5)
      const k = r(2, 6)
      const [upper, lower] = [k * b * b, k * a * a]
      const value = `F(${b}) − F(${a}) = ${upper} − ${lower} = ${upper - lower}`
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
  },
  {
    id: 'g12-integral-area',
    name: ['वक्र के नीचे का क्षेत्रफल', 'area under the curve'],
    rule: ['f(x) ≥ 0 हो, तो क्षेत्रफल = ∫ₐᵇ f(x)dx', 'Area on f(x) ≥ 0 = ∫ₐ ᵇ f(x)dx'],
    tip: [
      'x-अक्ष के ऊपर निश्चित समाकल वक्र के नीचे का क्षेत्रफल देता है।',
      'Above the x-axis the definite integral gives the area under the curve.',
    ],
    // With k = 6 and b = 4 the area is 6 × 64 / 3 = 128. The wrong options are 96 (the height at b
    // times b), 384 (no division by 3) and 64 (half the area).
    make(r) {
      // A multiple of 3 makes k / 3 whole, and with it the area and the coefficient of the
      // antiderivative.
      const k = 3 * r(1, 4)
      const b = r(2, 6)
      const area = (k * b ** 3) / 3
      // When k is 3 the coefficient is 1 and is left out, so the text reads x³ and not 1x³. The
      // next line drops the factor 1 in the same case. The − 0 there is the antiderivative at the
      // lower limit 0.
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
  },
  {
    id: 'g12-differential',
    name: ['अवकल समीकरण', 'differential equation'],
    rule: 'dy/dx = f(x) ⇒ y = ∫ f(x)dx + C',
    tip: ['प्रारंभिक शर्त से समाकलन का अचर C निकलता है।', 'The initial condition fixes the constant of integration C.'],
    // The slope is shown as 2kx so that integrating gives kx² with a whole coefficient, and the
    // condition at x = 0 makes C equal to a. With k = 3, a = 4 and x = 5 the answer is 75 + 4 =
    // 79. The wrong options are 75 (C forgotten), 34 (slope plus a, without integrating) and 154
    // (no division by 2).
    make(r) {
      const k = r(2, 6)
      const a = r(1, 8)
      const x = r(2, 5)
      const grown = k * x * x
      const value = `y(${x}) = ${grown} + ${a} = ${grown + a}`
      return num(
        [
          `dy/dx = ${2 * k}x और y(0) = ${a} है। y(${x}) का मान कितना है?`,
          `Given dy/dx = ${2 * k}x and y(0) = ${a}, what is y(${x})?`,
        ],
        grown + a,
        [
          `समाकलन से y = ${k}x² + C मिलता है। y(0) = ${a} से C = ${a} मिलता है। इसलिए ${value}।`,
          `Integrating gives y = ${k}x² + C. The condition y(0) = ${a} gives C = ${a}. So ${value}.`,
        ],
        [grown, 2 * k * x + a, 2 * grown + a],
      )
    },
  },
  {
    id: 'g12-dot',
    name: ['अदिश गुणनफल', 'Scalar (dot) product'],
    rule: 'a · b = a₁b₁ + a₂b₂ + a₃b₃',
    tip: [
      'संगत घटकों को आपस में गुणा करें और गुणनफलों को जोड़ें। परिणाम एक अदिश होता है।',
      'Multiply corresponding components and add the products. The result is a scalar.',
    ],
    // With a = (4, −2, 5) and b = (3, 3, 2) the answer is 12 − 6 + 10 = 16. The wrong options are
    // 28 (minus sign ignored), 6 (third product left out) and 19 (the sizes of all components
    // added).
    make(r) {
      // The second component is stored as a positive size a2. Its minus sign stands in the texts
      // and in the subtraction below, so all of these must agree if the sign changes.
      const [a1, a2, a3] = [r(1, 6), r(2, 7), r(1, 5)]
      const [b1, b2, b3] = [r(2, 6), r(1, 4), r(1, 5)]
      const [first, second, third] = [a1 * b1, a2 * b2, a3 * b3]
      const answer = first - second + third
      const products = `${a1} × ${b1} + (−${a2}) × ${b2} + ${a3} × ${b3}`
      const working = `${products} = ${first} − ${second} + ${third} = ${answer}`
      return num(
        [
          `सदिश a = (${a1}, −${a2}, ${a3}) और b = (${b1}, ${b2}, ${b3}) हैं। a · b का मान कितना है?`,
          `Let a = (${a1}, −${a2}, ${a3}) and b = (${b1}, ${b2}, ${b3}) be vectors. What is a · b?`,
        ],
        answer,
        [`a · b = ${working}।`, `The dot product is ${working}.`],
        [first + second + third, first - second, a1 + a2 + a3 + b1 + b2 + b3],
      )
    },
  },
  {
    id: 'g12-vector-area',
    name: ['सदिश गुणनफल और क्षेत्रफल', 'Cross product and area'],
    rule: ['समांतर चतुर्भुज का क्षेत्रफल = |a × b| = |a||b| sin θ', 'Area of parallelogram = |a × b| = |a||b| sin θ'],
    tip: [
      'इन्हीं दो भुजाओं वाले त्रिभुज का क्षेत्रफल इसका आधा होता है।',
      'The triangle with the same two sides has half this area.',
    ],
    // The area is p × q × sin 30°, which is half the product. With p = 10 and q = 7 it is 35; the
    // wrong options are 70 (the sine left out), 17 (the sides added) and 34 (the perimeter).
    make(r) {
      // An even p keeps half of p × q whole, whatever q is.
      const p = 2 * r(2, 8)
      const q = r(3, 9)
      const area = (p * q) / 2
      return num(
        [
          `एक समांतर चतुर्भुज की आसन्न भुजाएँ ${p} और ${q} इकाई लंबी हैं और उनके बीच का कोण 30° है। उसका क्षेत्रफल कितनी वर्ग इकाई है?`,
          `Two adjacent sides of a parallelogram are ${p} and ${q} units long, and the angle between them is 30°. What is its area in square units?`,
        ],
        area,
        [
          `sin 30° = 1/2 है। इसलिए क्षेत्रफल ${p} × ${q} × 1/2 = ${area} है।`,
          `We know sin 30° = 1/2. So the area is ${p} × ${q} × 1/2 = ${area}.`,
        ],
        [p * q, p + q, 2 * (p + q)],
      )
    },
  },
  {
    id: 'g12-line',
    name: ['अंतरिक्ष में रेखा', 'three dimensional line'],
    rule: 'r = a + λb',
    tip: [
      'a रेखा का एक बिंदु और b उसका दिशा सदिश है। a के हर निर्देशांक में b के संगत घटक का λ गुना जोड़ें।',
      'Here a is a point of the line and b its direction vector. To each coordinate of a, add λ times the matching component of b.',
    ],
    // With point (3, 7, 2), s = 3 and t = 4 the answer is 7 − 12 = −5, so negative results are
    // normal here. The wrong options are 7 (the x-coordinate), 10 (the z-coordinate) and 19 (the
    // minus sign lost).
    make(r) {
      const a = r(1, 7)
      const b = r(2, 8)
      const c = r(1, 6)
      // s is the size of the y-component of the direction, and the minus sign is written into the
      // line's text. The z-component is fixed at 2, which is why the wrong option for z uses 2 *
      // t.
      const s = r(2, 5)
      const t = r(2, 6)
      const answer = b - s * t
      const line = `r = (${a}, ${b}, ${c}) + λ(1, −${s}, 2)`
      const working = `y = ${b} + ${t} × (−${s}) = ${b} − ${s * t} = ${answer}`
      return num(
        [
          `रेखा ${line} पर λ = ${t} वाले बिंदु का y-निर्देशांक कितना है?`,
          `What is the y-coordinate of the point with λ = ${t} on the line ${line}?`,
        ],
        answer,
        [`λ = ${t} रखने पर ${working}।`, `With λ = ${t}, ${working}.`],
        [a + t, c + 2 * t, b + s * t],
      )
    },
  },
  {
    id: 'g12-lpp',
    name: ['रैखिक प्रोग्रामन', 'linear programming'],
    rule: [
      'परिबद्ध सुसंगत बहुभुज के शीर्षों पर उद्देश्य फलन का मान निकालें।',
      'Evaluate the objective function at the vertices of the bounded feasible polygon.',
    ],
    tip: [
      'हर शीर्ष पर Z का मान निकालें। इनमें सबसे बड़ा मान ही अधिकतम मान है।',
      'Work out Z at each feasible vertex. The greatest of these values is the maximum.',
    ],
    // The vertices are the origin and one point on each axis, so Z is 0, ax and by. Both
    // coefficients and both coordinates are positive, so the origin can't win and comparing two
    // values is enough. With Z = 4x + 5y, x = 6 and y = 7, the values are 24 and 35 and the answer
    // is 35. The wrong option 59 adds them, as if (6, 7) were a vertex too.
    make(r) {
      const a = r(2, 6)
      const b = r(3, 8)
      const x = r(3, 9)
      const y = r(4, 10)
      const [onX, onY] = [a * x, b * y]
      const most = Math.max(onX, onY)
      return num(
        [
          `सुसंगत क्षेत्र के शीर्ष (0, 0), (${x}, 0) और (0, ${y}) हैं। Z = ${a}x + ${b}y का अधिकतम मान कितना है?`,
          `The feasible region has vertices (0,0), (${x},0) and (0,${y}). Find the maximum of Z = ${a}x + ${b}y.`,
        ],
        most,
        [
          `इन शीर्षों पर Z के मान क्रम से 0, ${onX} और ${onY} हैं। इनमें सबसे बड़ा मान ${most} है।`,
          `At these vertices Z is 0, ${onX} and ${onY}, in this order. The largest value, ${most}, is the maximum.`,
        ],
        [onX + onY, Math.min(onX, onY), 0],
      )
    },
  },
  {
    id: 'g12-conditional',
    name: ['सप्रतिबंध प्रायिकता', 'conditional probability'],
    rule: 'P(A | B) = P(A ∩ B)/P(B), P(B) > 0',
    tip: [
      'अब केवल वे परिणाम गिनें, जो शर्त B पूरी करते हैं।',
      'Only the outcomes that satisfy the condition B now count as possible.',
    ],
    // With a = 4, b = 10 and rest = 8 the text speaks of 18 passengers, but the answer is 4 out of
    // 10. The value rest only enlarges the total in the question and must stay out of the
    // probability. The counts are passed with the favourable one first. The explanation breaks off
    // after the words for conditional probability, without a full stop, unlike those of the other
    // topics.
    make(r) {
      const a = r(2, 8)
      // Adding at least 3 keeps the online bookings a true part of the reservations, so the
      // probability stays below 1.
      const b = a + r(3, 10)
      const rest = r(5, 15)
      return probability(
        [
          `कुल ${b + rest} यात्रियों में से ${b} ने आरक्षण कराया है। इनमें से ${a} ने ऑनलाइन आरक्षण कराया है। आरक्षण वाले यात्रियों में से एक को यादृच्छया चुना गया। उसने ऑनलाइन आरक्षण कराया हो, इसकी प्रायिकता कितनी है?`,
          `Of ${b + rest} passengers, ${b} have a reservation, and ${a} of these booked online. One passenger with a reservation is chosen at random. What is the probability that this passenger booked online?`,
        ],
        a,
        b,
        [
          `चुने गए यात्री के पास आरक्षण है, इसलिए केवल आरक्षण वाले ${b} यात्री गिनें। उनमें से ${a} ने ऑनलाइन आरक्षण कराया है। इसलिए सप्रतिबंध प्रायिकता`,
          `The chosen passenger has a reservation, so only the ${b} passengers with a reservation count. Of these, ${a} booked online. So the conditional probability`,
        ],
      )
    },
  },
  {
    id: 'g12-bayes',
    name: ['बेज़ प्रमेय', "bayes' theorem"],
    rule: 'P(Bᵢ | A) = P(Bᵢ)P(A | Bᵢ)/Σⱼ P(Bⱼ)P(A | Bⱼ)',
    tip: [
      'परिणाम A मालूम है। अब देखें कि उसमें हर स्रोत का कितना योगदान है।',
      'The result A is known. Now compare what each source contributes to it.',
    ],
    // Both bags hold 12 tickets and are equally likely, so the factors 1/2 and 1/12 cancel and
    // a/(a + b) remains. With 4 and 7 red tickets, 4/24 divided by 11/24 is 4/11. Among the wrong
    // options are 7/11 (bag B instead), 4/12 (the chance of red given bag A) and 4/24 (bag A and
    // red together).
    make(r) {
      const a = r(2, 5)
      // b is always larger than a, so the answer is below one half and the option 1/2 stays wrong.
      // Both counts also have to fit into a bag of 12.
      const b = r(6, 9)
      const both = a + b
      return question(
        [
          `थैलों A और B में 12-12 पर्चियाँ हैं। A में ${a} और B में ${b} पर्चियाँ लाल हैं। दोनों थैलों के चुने जाने की प्रायिकता समान है। एक थैला चुनकर उसमें से एक पर्ची निकाली गई। पर्ची लाल निकली। उसके थैले A से होने की प्रायिकता कितनी है?`,
          `Bags A and B hold 12 tickets each. In A, ${a} are red; in B, ${b} are red. Each bag is equally likely to be chosen. A ticket drawn from the chosen bag is red. What is the probability that it came from bag A?`,
        ],
        fraction(a, both),
        [
          `थैला A चुने जाने और लाल पर्ची निकलने की प्रायिकता 1/2 × ${a}/12 = ${a}/24 है। लाल पर्ची निकलने की कुल प्रायिकता ${a}/24 + ${b}/24 = ${both}/24 है। पहली प्रायिकता को दूसरी से भाग देने पर ${simplified(a, both)} मिलता है।`,
          `The probability of bag A and a red ticket is 1/2 × ${a}/12 = ${a}/24. The probability of a red ticket from either bag is ${a}/24 + ${b}/24 = ${both}/24. Dividing the first by the second gives ${simplified(a, both)}.`,
        ],
        [fraction(b, both), fraction(a, 12), fraction(a, 24), '1/2', fraction(1, both)],
      )
    },
  },
  {
    id: 'g12-relation',
    name: ['तुल्यता संबंध', 'equivalence relation'],
    rule: [
      'तुल्यता संबंध स्वतुल्य, सममित और संक्रामक होता है।',
      'An equivalence relation is reflexive, symmetric and transitive.',
    ],
    tip: [
      'जिन पूर्णांकों को भाग देने पर एक ही शेषफल बचता है, वे एक ही तुल्यता वर्ग में होते हैं।',
      'Whole numbers that leave the same remainder belong to the same equivalence class.',
    ],
    // Two numbers are equivalent when they leave the same remainder a. With m = 5 and a = 2, the
    // numbers could be x = 17 and y = 32, which differ by 15. The wrong options 33, 34 and 35
    // leave the remainders 3, 4 and 0.
    make(r) {
      // m must be at least 4, because the wrong options lie 1, 2 and 3 above y. With m = 3, y + 3
      // would be equivalent to x as well. It also keeps a, at most 3, smaller than m, so that a is
      // the true remainder.
      const m = r(4, 9)
      const a = r(1, 3)
      const x = m * r(1, 4) + a
      // The multipliers from 5 up lie above those used for x, so y is always larger and the
      // question never offers x itself as the answer.
      const y = m * r(5, 8) + a
      return num(
        [
          `पूर्णांकों पर x ∼ y का अर्थ है कि अंतर x − y संख्या ${m} से विभाज्य है। इनमें से कौन-सी संख्या ${x} के तुल्य है?`,
          `On the integers, x ∼ y when ${m} divides x − y. Which number is equivalent to ${x}?`,
        ],
        y,
        [
          `${x} और ${y} दोनों को ${m} से भाग देने पर शेषफल ${a} बचता है। इसलिए उनका अंतर भी ${m} से विभाज्य है: ${y} − ${x} = ${y - x}।`,
          `Dividing ${x} and ${y} by ${m} leaves the remainder ${a} both times. So ${m} also divides their difference, ${y} − ${x} = ${y - x}.`,
        ],
        [y + 1, y + 2, y + 3],
      )
    },
  },
  {
    id: 'g12-log-derivative',
    name: ['लघुगणक का अवकलज', 'derivative of logarithm'],
    rule: 'd[ln u]/dx = u′/u, u > 0',
    tip: [
      'प्राकृतिक लघुगणक का अवकलज निकालने के लिए अंदर के व्यंजक के अवकलज को उसी व्यंजक से भाग दें।',
      'To differentiate a natural logarithm, divide the derivative of the expression inside by that expression.',
    ],
    // As a, b and x are positive, u is positive, which the logarithm needs, and larger than a, so
    // the answer is a proper fraction. With a = 3, b = 2 and x = 4 it is 3/14. The wrong options
    // are 1/14 (u′ forgotten), 14/3 (turned over), 14 and 3.
    make(r) {
      const a = r(2, 5)
      const b = r(1, 6)
      const x = r(1, 5)
      const u = a * x + b
      return question(
        [
          `y = ln(${a}x + ${b}) है। x = ${x} पर dy/dx का मान कितना है?`,
          `Let y = ln(${a}x + ${b}). What is dy/dx at x = ${x}?`,
        ],
        fraction(a, u),
        [
          `u = ${a}x + ${b} रखें, तो u′ = ${a} और u(${x}) = ${u} है। इसलिए y′ = u′/u = ${simplified(a, u)}।`,
          `With u = ${a}x + ${b}, u′ = ${a} and u(${x}) = ${u}. So y′ = u′/u = ${simplified(a, u)}.`,
        ],
        [fraction(1, u), fraction(u, a), u, a],
      )
    },
  },
  {
    id: 'g12-trig-integral',
    name: ['त्रिकोणमितीय समाकल', 'trigonometric integral'],
    rule: '∫ sin(kx) dx = −cos(kx)/k + C, k ≠ 0',
    tip: ['cos(kx) के अवकलन से ऋण चिह्न और गुणक k आते हैं।', 'Differentiating cos(kx) brings a minus sign and the factor k.'],
    // The upper limit π/k turns kx into π, so the bracket is 1 + 1 = 2 for any k and the answer is
    // 2/k. For k = 5 that is 2/5, against 1/5, 2/25, 0 and 2. With k = 1 the options 2/k² and 2
    // would match the answer, so k starts at 2.
    make(r) {
      const k = r(2, 9)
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
  },
  {
    id: 'g12-3d-angle',
    name: ['दो रेखाओं के बीच का कोण', 'angle between two lines'],
    rule: ['छोटे कोण के लिए cos θ = |b₁ · b₂| / (|b₁| |b₂|)।', 'For the smaller angle, cos θ = |b₁ · b₂| / (|b₁| |b₂|).'],
    tip: [
      'दिशा सदिशों के अदिश गुणनफल का निरपेक्ष मान लें और उसे सदिशों के परिमाणों के गुणनफल से भाग दें।',
      'Take the absolute value of the dot product of the direction vectors and divide it by the product of their magnitudes.',
    ],
    // p and k only stretch the two vectors and cancel, which leaves a/c. For the sides 3, 4, 5
    // with p = 2 and k = 2, the vectors are (2, 0, 0) and (−6, 8, 0), and the cosine is 12/(2 ×
    // 10) = 3/5. The wrong options include the sine b/c and −a/c, the cosine of the larger angle.
    make(r) {
      const p = r(1, 8)
      const k = r(1, 6)
      // The length below is taken as c * k without a root, so an entry must satisfy a² + b² = c²
      // with c last. The answer is written as a/c without reducing, so a and c should share no
      // factor.
      const [a, b, c] = triangles[r(0, 2)]
      // dot is already the absolute value. The real product is −p × a × k, because the second
      // vector points towards negative x.
      const [dot, length] = [p * a * k, c * k]
      return question(
        [
          `दो रेखाओं के दिशा सदिश (${p}, 0, 0) और (−${a * k}, ${b * k}, 0) हैं। उनके बीच के छोटे कोण का cos कितना है?`,
          `Two lines have the direction vectors (${p}, 0, 0) and (−${a * k}, ${b * k}, 0). What is the cosine of the smaller angle between them?`,
        ],
        `${a}/${c}`,
        [
          `अदिश गुणनफल का निरपेक्ष मान ${dot} है और सदिशों के परिमाण ${p} तथा ${length} हैं। इसलिए cos θ = ${dot}/(${p} × ${length}) = ${a}/${c}।`,
          `The absolute value of the dot product is ${dot} and the magnitudes are ${p} and ${length}. So cos θ = ${dot}/(${p} × ${length}) = ${a}/${c}.`,
        ],
        [`${b}/${c}`, `${a}/${b}`, `${c}/${a}`, `-${a}/${c}`],
      )
    },
  },
]
