/*
 * Makes questions on the derivative of (ax+b)/(x+k) at a point, with four fractions to choose from
 * and an explanation worked from the same drawn numbers.
 */
import type { Topic } from '../../common/topic'
import { fraction } from '../numbers'

/** It joined class 12 after the formulas, and keeps that place. */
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
    // The x terms cancel: a(x+k) − (ax+b) = ak − b. With a=3, b=1, k=2 this is 5 at every x.
    const numerator = a * k - b
    const denominator = (x + k) ** 2
    // The correct value comes first, and `why` relies on that. At x=1 the example gives 5, 6, 7
    // and 8 over 9.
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
