/*
 * Builds exercises on continuity, differentiation rules and their uses, worded in Hindi and
 * English. Each `make` draws small whole numbers through `r` and works out the result from a
 * closed formula, then puts the same numbers into question, answer and explanation. Up to
 * `logDerivative` the topics go through `num` or `question` with a list of other values, while
 * `quotientRule` assembles its own choices. From `removableContinuity` on, they pass `exactValue`
 * the answer as one number or a numerator and denominator, with the working as steps. The topics
 * are independent of one another and share only these helpers.
 */
import { exactValue } from '../../kit/frames/practice'
import { num, question, sup } from '../../kit/frames/senior'
import { fraction, simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const continuity: Topic = {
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
  make(r) {
    const a = r(2, 9)
    const m = r(2, 6)
    const c = r(1, 8)
    // The formula is linear, so its limit at a is found by putting a in, even though the question
    // defines f by it only for x ≠ a. With m = 2, a = 3 and c = 5 this is 11.
    const value = m * a + c
    const limit = `${m} × ${a} + ${c} = ${value}`
    // The other values leave out c, add m and a instead of multiplying them, or give the constant
    // alone.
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
}

export const chain: Topic = {
  id: 'g12-chain',
  name: ['शृंखला नियम', 'chain rule'],
  rule: 'd[f(g(x))]/dx = f′(g(x)) × g′(x)',
  tip: [
    'बाहरी फलन का अवकलज लें और उसे भीतरी फलन के अवकलज से गुणा करें।',
    'Take the derivative of the outer function and multiply it by that of the inner one.',
  ],
  make(r) {
    const a = r(2, 5)
    const b = r(1, 5)
    const x = r(1, 4)
    const n = r(2, 3)
    const u = a * x + b
    // Derivative of the outer power at u, still without the inner derivative a. For (2x + 1)² at x
    // = 3, u = 7 and `outer` is 14, so the answer is 2 × 14 = 28.
    const outer = n * u ** (n - 1)
    const derivative = `dy/dx = ${n}(${a}x + ${b})${sup(n - 1)} × ${a}`
    const value = `${n} × ${u}${sup(n - 1)} × ${a} = ${a * outer}`
    // `outer` itself is offered as the result of forgetting the inner derivative. The other two
    // are y undifferentiated, and the power rule with the exponent not lowered: 14, 49 and 98
    // beside the answer 28.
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
}

export const productRule: Topic = {
  id: 'g12-product-rule',
  name: ['गुणनफल नियम', 'The product rule'],
  rule: '(uv)′ = u′v + uv′',
  tip: [
    'एक बार में एक गुणनखंड का अवकलन करें और दोनों गुणनफल जोड़ें।',
    'Differentiate one factor at a time and add the two products.',
  ],
  make(r) {
    const a = r(2, 6)
    const x = r(1, 5)
    // These are u′v and uv′ for u = x² and v = x + a; as v′ is 1, the second is just x². With a =
    // 2 and x = 3 they are 30 and 9, so the answer is 39.
    const [first, second] = [2 * x * (x + a), x * x]
    const value = `${first} + ${second} = ${first + second}`
    // Each product alone is offered as a half-finished answer, and 2x is the product of the two
    // derivatives, which the rule does not allow.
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
}

export const maxima: Topic = {
  id: 'g12-maxima',
  name: ['उच्चतम और निम्नतम', 'Maxima and minima'],
  rule: ['f′(a) = 0 और f″(a) < 0 ⇒ स्थानीय उच्चतम', 'f′(a) = 0 and f″(a) < 0 ⇒ local maximum'],
  tip: [
    'वह x खोजें, जिस पर f′ = 0 है। नीचे की ओर खुलने वाले परवलय का शीर्ष उच्चतम मान देता है।',
    'Find the x at which f′ = 0. The vertex of a parabola that opens downward gives the maximum.',
  ],
  make(r) {
    const a = r(2, 10)
    const b = r(1, 9)
    // The linear coefficient is printed as 2a, so the vertex lies at the whole number a and the
    // maximum is a² + b. For a = 4 and b = 3, f(4) = −16 + 32 + 3 = 19.
    const square = a * a
    const value = `f(${a}) = −${square} + ${2 * square} + ${b} = ${square + b}`
    // The other values are the place of the maximum instead of its height, the height without b,
    // and f(0).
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
}

export const logDerivative: Topic = {
  id: 'g12-log-derivative',
  name: ['लघुगणक का अवकलज', 'derivative of logarithm'],
  rule: 'd[ln u]/dx = u′/u, u > 0',
  tip: [
    'प्राकृतिक लघुगणक का अवकलज निकालने के लिए अंदर के व्यंजक के अवकलज को उसी व्यंजक से भाग दें।',
    'To differentiate a natural logarithm, divide the derivative of the expression inside by that expression.',
  ],
  make(r) {
    const a = r(2, 5)
    const b = r(1, 6)
    const x = r(1, 5)
    // Positive draws keep u above 0, where the logarithm is defined. They also make u larger than
    // a, so the answer a/u is below 1 and cannot be mistaken for the inverted u/a in the list.
    // With a = 3, b = 2 and x = 4 the answer is 3/14.
    const u = a * x + b
    // 1/u is what remains when the inner derivative is forgotten.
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
}

export const quotientRule: Topic = {
  id: 'g12-quotient-rule',
  name: ['भागफल का अवकलन', 'The quotient rule'],
  rule: '(u/v)′ = (u′v − uv′)/v², v ≠ 0',
  tip: [
    'अंश के अवकलज को हर से गुणा करें। उसमें से अंश × (हर का अवकलज) घटाएँ। परिणाम को हर के वर्ग से भाग दें।',
    'Multiply the derivative of the numerator by the denominator. Subtract the numerator times the derivative of the denominator. Divide the result by the square of the denominator.',
  ],
  make(r) {
    const a = r(2, 8)
    const b = r(1, 6)
    const k = r(2, 6)
    const x = r(0, 5)
    // In a(x + k) − (ax + b) the terms in x cancel, so the numerator does not depend on x. It may
    // be zero or negative: a = 2, k = 2 and b = 6 give −2.
    const numerator = a * k - b
    // k is at least 2 and x is not negative, so the denominator cannot be zero.
    const denominator = (x + k) ** 2
    // The first entry is the answer, and the explanation quotes it as choices[0], so the order
    // matters here. The others raise the numerator by 1, 2 and 3 over the same denominator, which
    // keeps all four different. With a = 3, b = 1, k = 2 and x = 1 the values are 5/9, 6/9, 7/9
    // and 8/9.
    const choices = [0, 1, 2, 3].map(more => fraction(numerator + more, denominator))
    const f = `f(x)=(${a}x+${b})/(x+${k})`
    const top = `${a}(x+${k})−(${a}x+${b})=${numerator}`
    const bottom = `(${x}+${k})²=${denominator}`
    return {
      q: [`${f}। x=${x} पर f′(x) का मान कितना है?`, `For ${f}, what is f′(x) at x=${x}?`],
      choices,
      why: [
        `भागफल नियम से अंश ${top} है। x=${x} पर हर ${bottom} है। इसलिए f′(${x})=${choices[0]}।`,
        `The quotient rule gives a numerator of ${top}. At x=${x} the denominator is ${bottom}. Hence f′(${x})=${choices[0]}.`,
      ],
    }
  },
}

export const removableContinuity: Topic = {
  id: 'c12-removable-continuity',
  name: ['फलन को संतत बनाने वाला मान', 'The value that makes a function continuous'],
  rule: 'x² − a² = (x − a)(x + a)',
  tip: ['अंश और हर का साझा गुणनखंड हटाएँ, फिर सीमा निकालें।', 'Cancel the common factor, then take the limit.'],
  make(r) {
    const [a, k] = [r(2, 30), r(1, 20)]
    // After x − a cancels, k(x + a) is left, and at x = a it equals 2ka. For a = 5 and k = 3 the
    // numerator is 3x² − 75 and the value is 3 × 10 = 30.
    const value = 2 * k * a
    const factor = k === 1 ? '' : k
    // With k = 1 the factor and its brackets disappear from the working, so it reads x + 5 and not
    // 1(x + 5). Both strings switch together with `factor`, which keeps the three steps
    // consistent.
    const [rest, limit] = k === 1 ? [`x + ${a}`, `${a} + ${a}`] : [`${k}(x + ${a})`, `${k} × (${a} + ${a})`]
    return exactValue(
      [
        `x ≠ ${a} के लिए f(x) = (${k}x² − ${k * a * a})/(x − ${a}) है। f(${a}) का कौन-सा मान f को x = ${a} पर संतत बनाता है?`,
        `For x ≠ ${a}, f(x) = (${k}x² − ${k * a * a})/(x − ${a}). What must f(${a}) be to make f continuous at x = ${a}?`,
      ],
      [value],
      [
        [`अंश के गुणनखंड करें: ${factor}(x − ${a})(x + ${a})`, `Factorise the numerator: ${factor}(x − ${a})(x + ${a})`],
        [
          `x ≠ ${a} के लिए x − ${a} कट जाता है और f(x) = ${rest} बचता है`,
          `For x ≠ ${a} the factor x − ${a} cancels and leaves f(x) = ${rest}`,
        ],
        [`f(${a}) को इसकी सीमा के बराबर रखें: ${limit} = ${value}`, `Set f(${a}) equal to its limit: ${limit} = ${value}`],
      ],
    )
  },
}

export const piecewiseDifferentiability: Topic = {
  id: 'c12-piecewise-differentiability',
  name: ['दो सूत्रों वाला अवकलनीय फलन', 'A differentiable function with two formulas'],
  rule: [
    'x = a पर फलन अवकलनीय है, जब वह वहाँ संतत हो और बाएँ और दाएँ अवकलज बराबर हों।',
    'A function is differentiable at x = a when it is continuous there and its left and right derivatives are equal.',
  ],
  tip: [
    'पहले दोनों सूत्रों के मान मिलाएँ, फिर दोनों अवकलज।',
    'Compare the values of both formulas first, then the two derivatives.',
  ],
  make(r) {
    const [a, k] = [r(1, 24), r(1, 16)]
    // `value` is the constant in the second formula. Since m(x − a) is 0 at x = a, both formulas
    // meet there for any m, and only the slopes are left to match. With a = 3 and k = 2 the value
    // is 18 and m must be 12.
    const [value, slope] = [k * a * a, 2 * k * a]
    const fromLeft = k === 1 ? `2 × ${a} = ${slope}` : `2 × ${k} × ${a} = ${slope}`
    return exactValue(
      [
        `x ≤ ${a} के लिए f(x) = ${k}x² और x > ${a} के लिए f(x) = m(x − ${a}) + ${value} है। m का कौन-सा मान f को x = ${a} पर अवकलनीय बनाता है?`,
        `Let f(x) = ${k}x² for x ≤ ${a} and f(x) = m(x − ${a}) + ${value} for x > ${a}. What must m be to make f differentiable at x = ${a}?`,
      ],
      [slope],
      [
        [
          `x = ${a} पर दोनों सूत्र ${value} देते हैं, इसलिए f वहाँ संतत है`,
          `At x = ${a} both formulas give ${value}, so f is continuous there`,
        ],
        [`बाएँ से अवकलज: ${fromLeft}`, `From the left the derivative is ${fromLeft}`],
        [
          `दाएँ से अवकलज m है और उसे इसके बराबर होना चाहिए: m = ${slope}`,
          `From the right it is m, which must be equal: m = ${slope}`,
        ],
      ],
    )
  },
}

export const implicitDerivative: Topic = {
  id: 'c12-implicit-derivative',
  name: ['वृत्त पर dy/dx', 'The derivative dy/dx on a circle'],
  rule: 'x² + y² = R² ⇒ dy/dx = −x/y, y ≠ 0',
  tip: [
    'दोनों पक्षों का x के सापेक्ष अवकलन करें; y भी x का फलन है।',
    'Differentiate both sides with respect to x; y is a function of x too.',
  ],
  make(r) {
    // The point is drawn first and the right side of the equation is computed from it, so the
    // point is sure to lie on the circle. The range also keeps y away from 0, where −x/y would
    // have no value.
    const [x, y] = [r(2, 30), r(2, 30)]
    // The minus sign travels with the numerator. At (6, 8) the curve is x² + y² = 100, and −6/8
    // becomes −3/4.
    return exactValue(
      [
        `वक्र x² + y² = ${x * x + y * y} के बिंदु (${x}, ${y}) पर dy/dx का मान कितना है?`,
        `What is dy/dx at the point (${x}, ${y}) of the curve x² + y² = ${x * x + y * y}?`,
      ],
      [-x, y],
      [
        [`दोनों पक्षों का अवकलन करें: 2x + 2y(dy/dx) = 0`, `Differentiate both sides: 2x + 2y(dy/dx) = 0`],
        [`y शून्य नहीं है, इसलिए dy/dx = −x/y`, `Here y is not zero, so dy/dx = −x/y`],
        [
          `बिंदु के निर्देशांक रखें: dy/dx = ${simplified(-x, y)}`,
          `Put in the coordinates of the point: dy/dx = ${simplified(-x, y)}`,
        ],
      ],
    )
  },
}

export const logPower: Topic = {
  id: 'c12-log-power',
  name: ['लघुगणकीय अवकलन', 'Logarithmic differentiation'],
  rule: 'y = x^(kx) ⇒ y′ = kx^(kx)(ln x + 1), x > 0',
  tip: [
    'घातांक में x हो, तो पहले दोनों पक्षों का लघुगणक लें।',
    'When x stands in the exponent, take logarithms of both sides first.',
  ],
  make(r) {
    // The factor s goes beyond the stated rule, which has none. It vanishes on differentiating, as
    // ln s is constant, but returns through y.
    const [k, s] = [r(2, 40), r(2, 20)]
    // The point x = 1 is fixed in the text because ln 1 = 0 there and the power equals 1, so the
    // answer is the whole number k × s. With k = 4 and s = 3, y is 3 and y′ is 3 × 4 = 12.
    return exactValue(
      [
        `x > 0 के लिए y = ${s}x^(${k}x) है। x = 1 पर dy/dx का मान कितना है?`,
        `For x > 0 let y = ${s}x^(${k}x). What is dy/dx at x = 1?`,
      ],
      [k * s],
      [
        [`लघुगणक लें: ln y = ln ${s} + ${k}x ln x`, `Take logarithms: ln y = ln ${s} + ${k}x ln x`],
        [`अवकलन करें: y′/y = ${k}(ln x + 1)`, `Differentiate: y′/y = ${k}(ln x + 1)`],
        [
          `x = 1 पर ln 1 = 0 और y = ${s} है, इसलिए y′ = ${s} × ${k} = ${k * s}`,
          `At x = 1 we have ln 1 = 0 and y = ${s}, so y′ = ${s} × ${k} = ${k * s}`,
        ],
      ],
    )
  },
}

export const tangentSlope: Topic = {
  id: 'c12-tangent-slope',
  name: ['स्पर्श रेखा की ढाल', 'The slope of a tangent'],
  rule: ['वक्र y = f(x) की स्पर्श रेखा की ढाल f′(x) है।', 'The slope of the tangent to y = f(x) is f′(x).'],
  tip: ['पहले अवकलज निकालें, फिर उसमें x का मान रखें।', 'Find the derivative first, then put in the value of x.'],
  make(r) {
    const [a, b, x] = [r(2, 20), r(1, 30), r(1, 20)]
    // b only shifts the curve up and drops out of the derivative, so it does not enter the slope.
    // For y = 3x² + 7 at x = 2 the slope is 2 × 3 × 2 = 12.
    const slope = 2 * a * x
    return exactValue(
      [
        `वक्र y = ${a}x² + ${b} पर x = ${x} वाले बिंदु की स्पर्श रेखा की ढाल कितनी है?`,
        `What is the slope of the tangent to the curve y = ${a}x² + ${b} at x = ${x}?`,
      ],
      [slope],
      [
        [`अवकलज निकालें: dy/dx = ${2 * a}x`, `Find the derivative: dy/dx = ${2 * a}x`],
        [`x = ${x} रखें: ${2 * a} × ${x} = ${slope}`, `Put in x = ${x}: ${2 * a} × ${x} = ${slope}`],
        [`यही स्पर्श रेखा की ढाल है: m = ${slope}`, `This is the slope of the tangent: m = ${slope}`],
      ],
    )
  },
}

export const rectangleMaximum: Topic = {
  id: 'c12-rectangle-maximum',
  name: ['सबसे बड़ा आयत', 'The largest rectangle'],
  rule: [
    'परिमाप P वाले आयतों में वर्ग का क्षेत्रफल सबसे बड़ा है: P²/16',
    'Of all rectangles with perimeter P the square has the largest area: P²/16',
  ],
  tip: [
    'क्षेत्रफल को एक ही भुजा x में लिखें और उसके अवकलज को 0 के बराबर रखें।',
    'Write the area with one side x alone, and set its derivative to 0.',
  ],
  make(r) {
    // Starting from the side of the best square, not from the perimeter, keeps the wire length,
    // the critical point and the area whole.
    const side = r(3, 40)
    // Half the perimeter is the sum of two adjacent sides, which makes the other side half − x.
    // With side = 5 the wire is 20 m, A = x(10 − x) peaks at x = 5, and the area 25 agrees with
    // 20²/16.
    const half = 2 * side
    return exactValue(
      [
        `${4 * side} मीटर लंबे तार को मोड़कर एक आयत बनाना है। उस आयत का क्षेत्रफल अधिक से अधिक कितने वर्ग मीटर हो सकता है?`,
        `A wire of ${4 * side} m is bent into a rectangle. What is the largest area, in square metres, that it can enclose?`,
      ],
      [side * side],
      [
        [
          `एक भुजा x हो, तो दूसरी ${half} − x है और क्षेत्रफल A = x(${half} − x)`,
          `If one side is x, the other is ${half} − x, and the area is A = x(${half} − x)`,
        ],
        [
          `A′ = ${half} − 2x तब 0 है, जब x = ${side}; दूसरी भुजा भी ${side} है`,
          `The derivative A′ = ${half} − 2x is 0 at x = ${side}, and the other side is ${side} too`,
        ],
        [
          `A″ = −2 ऋणात्मक है, इसलिए यही सबसे बड़ा क्षेत्रफल है: ${side} × ${side} = ${side * side}`,
          `As A″ = −2 is negative, this is the largest area: ${side} × ${side} = ${side * side}`,
        ],
      ],
    )
  },
}

export const relatedRates: Topic = {
  id: 'c12-related-rates',
  name: ['गोले के आयतन की दर', 'How fast a sphere grows'],
  rule: 'V = 4πr³/3 ⇒ dV/dt = 4πr² × dr/dt',
  tip: [
    'आयतन के सूत्र का समय के सापेक्ष अवकलन करें, फिर मान रखें।',
    'Differentiate the volume with respect to time, then put in the values.',
  ],
  make(r) {
    const [radius, speed] = [r(2, 20), r(1, 15)]
    // This is the rate without π: the question asks for K in Kπ, so the answer remains a whole
    // number. Differentiating r³ brings down a 3 that cancels the one in 4πr³/3. For radius 3 and
    // speed 2, K = 4 × 9 × 2 = 72.
    const rate = 4 * radius * radius * speed
    return exactValue(
      [
        `एक गोले की त्रिज्या ${speed} सेमी/सेकंड की दर से बढ़ रही है। जब r = ${radius} सेमी है, तब dV/dt = Kπ सेमी³/सेकंड है। K का मान कितना है?`,
        `The radius of a sphere grows at ${speed} cm/s. When r = ${radius} cm, dV/dt = Kπ cm³/s. What is K?`,
      ],
      [rate],
      [
        [`समय के सापेक्ष अवकलन करें: dV/dt = 4πr² × dr/dt`, `Differentiate with respect to time: dV/dt = 4πr² × dr/dt`],
        [`मान रखें: dV/dt = 4π × ${radius}² × ${speed}`, `Put in the values: dV/dt = 4π × ${radius}² × ${speed}`],
        [
          `π के साथ की संख्या K है: K = 4 × ${radius * radius} × ${speed} = ${rate}`,
          `The number beside π is K = 4 × ${radius * radius} × ${speed} = ${rate}`,
        ],
      ],
    )
  },
}
