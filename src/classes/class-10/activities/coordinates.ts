/*
 * Builds one drawing task on the segment joining the midpoints of two sides of a right triangle.
 * The size n fixes the numbers, and the Hindi and English texts are filled from the same values.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const midsegment: ActivityRow = [
  's10-coordinate-midsegment',
  'draw',
  7,
  n => {
    // The solution prints the midpoints as (n, 0) and (0, n), so legs(n) has to equal 2n. With n =
    // 3 the leg is 6, DE = 3√2 and BC = 6√2. The drawing with this id labels B and C from the same
    // call.
    const leg = given.legs(n)
    return {
      question: [
        `A(0, 0), B(${leg}, 0) और C(0, ${leg}) अंकित करें। AB का मध्य-बिंदु D और AC का मध्य-बिंदु E निकालें। दूरी सूत्र से जाँचें कि DE = ½BC है। DE ∥ BC क्यों है?`,
        `Plot A(0, 0), B(${leg}, 0) and C(0, ${leg}). Find the midpoint D of AB and the midpoint E of AC. Use the distance formula to check that DE = ½BC. Why is DE ∥ BC?`,
      ],
      solution: [
        `मध्य-बिंदु D(${n}, 0) और E(0, ${n}) हैं। DE = √(${n}² + ${n}²) = ${n}√2 और BC = √(${leg}² + ${leg}²) = ${leg}√2 है, इसलिए DE = ½BC है। DE रेखा x + y = ${n} पर और BC रेखा x + y = ${leg} पर है। दोनों की ढाल −1 है, इसलिए वे समांतर हैं।`,
        `The midpoints are D(${n}, 0) and E(0, ${n}). DE = √(${n}² + ${n}²) = ${n}√2 and BC = √(${leg}² + ${leg}²) = ${leg}√2, so DE = ½BC. DE lies on the line x + y = ${n} and BC on x + y = ${leg}. Both have the slope −1, so they are parallel.`,
      ],
    }
  },
]
