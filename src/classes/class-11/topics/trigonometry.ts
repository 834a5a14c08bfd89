/*
 * Builds questions on converting degrees to multiples of π and on sin(2θ), with answers written as
 * fractions.
 */
import { question, triangles } from '../../kit/frames/senior'
import { fraction, simplified, timesPi } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const radians: Topic = {
  id: 'g11-radians',
  name: ['कोण की रेडियन माप', 'radian measure of angle'],
  rule: ['रेडियन में कोण = डिग्री में कोण × π/180।', 'Angle in radians = angle in degrees × π/180.'],
  tip: ['आधा चक्कर 180° या π रेडियन होता है।', 'Half a turn is 180° or π radians.'],
  make(r) {
    const k = r(1, 11)
    // The k in the question text is this fraction, not the variable: for k = 5 the angle is 150°
    // and the answer 5/6.
    const answer = fraction(k, 6)
    return question(
      [`${30 * k}° का कोण kπ रेडियन के बराबर है। k का मान कितना है?`, `An angle of ${30 * k}° is kπ radians. What is k?`],
      answer,
      k === 6
        ? ['180° में π रेडियन होते हैं, इसलिए k = 1।', '180° is π radians, so k = 1.']
        : [
            `180° में π रेडियन होते हैं, इसलिए k = ${30 * k}/180 = ${answer}। यह कोण ${timesPi(k, 6)} रेडियन है।`,
            `As 180° is π radians, k = ${30 * k}/180 = ${answer}. So the angle is ${timesPi(k, 6)} radians.`,
          ],
      [fraction(k, 12), fraction(k, 3), fraction(k + 1, 6), fraction(k + 2, 6)],
    )
  },
}

export const doubleAngle: Topic = {
  id: 'g11-double-angle',
  name: ['दोगुना कोण', 'double angle'],
  rule: 'sin(2θ) = 2 sin θ cos θ',
  tip: ['एक ही कोण के sin और cos लें।', 'Use the sine and the cosine of the same angle.'],
  make(r) {
    // c must be the hypotenuse, because it divides both sides to give sine and cosine.
    const [a, b, c] = triangles[[0, 1, 3, 2][r(0, 3)]]
    const square = c * c
    return question(
      [
        `sin θ = ${a}/${c} और cos θ = ${b}/${c} है। sin(2θ) का मान कितना है?`,
        `sin θ = ${a}/${c} and cos θ = ${b}/${c}. How much is sin(2θ)?`,
      ],
      fraction(2 * a * b, square),
      [
        `sin(2θ) = 2 × (${a}/${c}) × (${b}/${c}) = ${simplified(2 * a * b, square)}।`,
        `By the rule, sin(2θ) = 2 × (${a}/${c}) × (${b}/${c}) = ${simplified(2 * a * b, square)}.`,
      ],
      [fraction(a * b, square), fraction(2 * a, c), fraction(b * b - a * a, square), fraction(a * a, square)],
    )
  },
}
