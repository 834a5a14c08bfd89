/*
 * Builds questions on a limit and on the slope of a tangent, working only with integers. Each
 * `make` computes the answer from its draws and repeats the same numbers in the explanation.
 */
import { num, sup } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const limits: Topic = {
  id: 'g11-limits',
  name: ['फलन की सीमा', 'limit of function'],
  rule: ['x ≠ a हो, तो (x² − a²)/(x − a) = x + a', '(x² − a²)/(x − a) = x + a, WHEN x ≠ a'],
  tip: [
    'सीमा बिंदु के आस-पास के मानों से तय होती है। जहाँ हर शून्य नहीं है, वहाँ अंश और हर के समान गुणनखंड काटें।',
    'A limit depends on the values near the point. Cancel common factors where the denominator is not zero.',
  ],
  make(r) {
    // Putting x = a straight into the quotient gives 0/0, so the answer comes from the cancelled
    // form x + a. For a = 5 the limit of (x² − 25)/(x − 5) is 10.
    const a = r(2, 15)
    return num(
      [
        `जब x → ${a}, तब (x² − ${a * a})/(x − ${a}) की सीमा कितनी है?`,
        `What is the limit of (x² − ${a * a})/(x − ${a}) as x → ${a}?`,
      ],
      2 * a,
      [
        `अंश (x − ${a})(x + ${a}) है। x = ${a} के आस-पास भागफल x + ${a} के बराबर है। इसलिए सीमा ${a} + ${a} = ${2 * a} है।`,
        `The numerator is (x − ${a})(x + ${a}). Near x = ${a} the quotient equals x + ${a}. So the limit is ${a} + ${a} = ${2 * a}.`,
      ],
      [a * a, a, 0],
    )
  },
}

export const derivative: Topic = {
  id: 'g11-derivative',
  name: ['घात नियम', 'power law'],
  rule: 'd(xⁿ)/dx = nxⁿ⁻¹',
  tip: ['किसी बिंदु पर अवकलज वहाँ की स्पर्श रेखा की ढाल देता है।', 'The derivative gives the slope of the tangent at a point.'],
  make(r) {
    const n = r(2, 5)
    const x = r(2, 5)
    // Keeping xⁿ⁻¹ separate lets the answer and the wrong options share it. For n = 3 and x = 2 it
    // is 4 and the slope 12, while 8 is the height of the curve and 24 keeps the old exponent.
    const power = x ** (n - 1)
    const slope = `${n} × ${x}${sup(n - 1)} = ${n * power}`
    return num(
      [
        `x = ${x} पर वक्र y = x${sup(n)} की स्पर्श रेखा की ढाल कितनी है?`,
        `What is the slope of the tangent to the curve y = x${sup(n)} at x = ${x}?`,
      ],
      n * power,
      [
        `dy/dx = ${n}x${sup(n - 1)}। x = ${x} पर ढाल ${slope} है।`,
        `The derivative is dy/dx = ${n}x${sup(n - 1)}. At x = ${x} the slope is ${slope}.`,
      ],
      [x * power, power, n * x * power],
    )
  },
}
