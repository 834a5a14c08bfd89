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
    const numerator = a * k - b
    const denominator = (x + k) ** 2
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
