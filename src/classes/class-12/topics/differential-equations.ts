/*
 * Builds practice questions on first-order differential equations whose answers are known before
 * the question is written. Each `make` takes its numbers from `r`, derives the solution's value
 * from them, and hands a Hindi and English question, the answer and the worked solution to `num`
 * or `exactValue`. No state is kept between calls, so a question depends only on what `r` returns.
 * The same constants feed the answer and the printed working, so a changed formula must be changed
 * in both.
 */
import { exactValue } from '../../kit/frames/practice'
import { num } from '../../kit/frames/senior'
import { fraction } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const differential: Topic = {
  id: 'g12-differential',
  name: ['अवकल समीकरण', 'differential equation'],
  rule: 'dy/dx = f(x) ⇒ y = ∫ f(x)dx + C',
  tip: ['प्रारंभिक शर्त से समाकलन का अचर C निकलता है।', 'The initial condition fixes the constant of integration C.'],
  make(r) {
    const k = r(2, 6)
    const a = r(1, 8)
    const x = r(2, 5)
    // The question prints the slope as 2k·x, so integrating leaves the whole coefficient k. With k
    // = 3, a = 4 and x = 2 the slope is 6x, `grown` is 3 × 2 × 2 = 12, and y(2) = 12 + 4 = 16.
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
}

export const separableInitial: Topic = {
  id: 'c12-separable-initial',
  name: ['आरंभिक मान वाला अवकल समीकरण', 'A differential equation with an initial value'],
  rule: 'dy/dx = ky ⇒ y = Ce^(kx)',
  tip: ['चरों को अलग करें, फिर आरंभिक मान से C निकालें।', 'Separate the variables, then find C from the initial value.'],
  make(r) {
    // The question asks at x = (ln factor)/k, so k cancels in the exponent and e^(kx) is exactly
    // `factor`. For k = 3, first = 5 and factor = 4, y = 5 × 4 = 20, with no rounding. k therefore
    // appears in the text but not in the answer.
    const [k, first, factor] = [r(2, 20), r(2, 25), r(2, 12)]
    return exactValue(
      [
        `dy/dx = ${k}y और y(0) = ${first} है। x = (ln ${factor})/${k} पर y का मान कितना है?`,
        `If dy/dx = ${k}y and y(0) = ${first}, what is y at x = (ln ${factor})/${k}?`,
      ],
      [first * factor],
      [
        [
          `चरों को अलग करके समाकलन करें: dy/y = ${k} dx से y = Ce^(${k}x) मिलता है`,
          `Separate the variables and integrate: dy/y = ${k} dx gives y = Ce^(${k}x)`,
        ],
        [`x = 0 पर y = ${first} है, इसलिए C = ${first}`, `At x = 0 we have y = ${first}, so C = ${first}`],
        [
          `दिए हुए x पर e^(ln ${factor}) = ${factor} है, इसलिए y = ${first} × ${factor} = ${first * factor}`,
          `At the given x, e^(ln ${factor}) is ${factor}, so y = ${first} × ${factor} = ${first * factor}`,
        ],
      ],
    )
  },
}

export const linearDifferential: Topic = {
  id: 'c12-linear-differential',
  name: ['रैखिक अवकल समीकरण', 'A linear differential equation'],
  rule: 'y′ + ay = b ⇒ y = b/a + Ce^(−ax), a ≠ 0',
  tip: ['समाकलन गुणक e^(ax) से दोनों पक्षों को गुणा करें।', 'Multiply both sides by the integrating factor e^(ax).'],
  make(r) {
    // `level` is the constant solution b/a and `above` is C. The right-hand side is printed as a ×
    // level, which keeps b/a whole.
    const [a, level, above] = [r(2, 16), r(1, 20), r(2, 30)]
    const first = level + above
    // At x = (ln 2)/a the exponential is 1/2, so y = level + above/2. It is passed as numerator
    // and denominator to stay exact: level = 4 and above = 5 give y(0) = 9 and the pair 13, 2,
    // that is 13/2.
    return exactValue(
      [
        `y′ + ${a}y = ${a * level} और y(0) = ${first} है। x = (ln 2)/${a} पर y का मान कितना है?`,
        `If y′ + ${a}y = ${a * level} and y(0) = ${first}, what is y at x = (ln 2)/${a}?`,
      ],
      [2 * level + above, 2],
      [
        [
          `समाकलन गुणक e^(${a}x) से गुणा करके समाकलन करने पर y = ${level} + Ce^(−${a}x) मिलता है`,
          `Multiplying by the integrating factor e^(${a}x) and integrating gives y = ${level} + Ce^(−${a}x)`,
        ],
        [
          `x = 0 पर y = ${first} है, इसलिए C = ${first} − ${level} = ${above}`,
          `At x = 0 we have y = ${first}, so C = ${first} − ${level} = ${above}`,
        ],
        [
          `दिए हुए x पर e^(−ln 2) = 1/2 है, इसलिए y = ${level} + ${above}/2 = ${fraction(2 * level + above, 2)}`,
          `At the given x, e^(−ln 2) is 1/2, so y = ${level} + ${above}/2 = ${fraction(2 * level + above, 2)}`,
        ],
      ],
    )
  },
}
