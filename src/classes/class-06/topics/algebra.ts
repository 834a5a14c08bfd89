/*
 * Builds a question that asks for the value of ax + b at a given x, and shows the substitution
 * step by step in Hindi and English.
 */
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'

export const algebra: Topic = {
  id: 'g6-algebra',
  name: ['बीजीय व्यंजक', 'algebraic expression'],
  rule: [
    'व्यंजक का मान निकालने के लिए अक्षर की जगह दी हुई संख्या रखें।',
    'To find the value of an expression, substitute the given number in place of the letter.',
  ],
  tip: [
    'x के ठीक पहले लिखी संख्या x से गुणा होती है: 3x = 3 × x। पहले गुणा करें, फिर जोड़ें।',
    '3x means 3 × x. Multiply first, then add.',
  ],
  make(r) {
    const a = r(2, 7)
    const x = r(2, 9)
    const b = r(1, 8)
    const value = a * x + b
    // The wrong answers come from slips in the working: adding all three numbers, adding before
    // multiplying, and leaving out b. With a = 3, x = 5 and b = 4 the value is 19, beside 12, 27
    // and 15.
    return numberQuestion(
      [`x = ${x} हो, तो ${a}x + ${b} का मान क्या है?`, `If x = ${x}, what is the value of ${a}x + ${b}?`],
      value,
      [a + x + b, a * (x + b), a * x],
      [
        `x की जगह ${x} रखें: ${a} × ${x} + ${b} = ${a * x} + ${b} = ${value}।`,
        `Put ${x} in place of x: ${a} × ${x} + ${b} = ${a * x} + ${b} = ${value}.`,
      ],
    )
  },
}
