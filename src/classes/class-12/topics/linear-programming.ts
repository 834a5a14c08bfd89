/*
 * Generates questions that maximise a linear objective Z over a bounded region by comparing its
 * values at the corners. One topic states the vertices outright, while the other gives the
 * constraints and lets the learner find them. In both, the values of Z are computed once and used
 * again in the answer and in the worked solution.
 */
import { exactValue } from '../../kit/frames/practice'
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const lpp: Topic = {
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
  make(r) {
    const a = r(2, 6)
    const b = r(3, 8)
    const x = r(3, 9)
    const y = r(4, 10)
    const [onX, onY] = [a * x, b * y]
    // The region is a triangle with the origin as a corner, where Z is 0. The coefficients are
    // positive, so only the two axis corners compete. For Z = 2x + 3y with corners (9, 0) and (0,
    // 4) the values are 18 and 12, and the maximum is 18.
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
}

export const corners: Topic = {
  id: 'c12-linear-program-corners',
  name: ['कोनों पर सबसे बड़ा मान', 'The greatest value at the corners'],
  rule: [
    'परिबद्ध सुसंगत क्षेत्र पर रैखिक उद्देश्य फलन अपना सबसे बड़ा मान किसी शीर्ष पर लेता है।',
    'On a bounded feasible region a linear objective function is greatest at a corner.',
  ],
  tip: ['क्षेत्र के सब शीर्ष खोजें और हर शीर्ष पर Z निकालें।', 'Find all corners of the region and work out Z at each of them.'],
  make(r) {
    const [a, b, q, more] = [r(2, 20), r(2, 20), r(1, 10), r(1, 10)]
    // p must exceed q. That makes (a, b) beat (0, a + b) by more × a, and it beats (a, 0) by q ×
    // b, so the maximum sits at one corner only. With a = 3, b = 4, q = 1 and more = 2, Z = 13
    // there, against 7 and 9.
    const p = q + more
    const best = p * a + q * b
    // When q is 1 the second product is shown as plain b, so the working reads 3 × 3 + 4 = 13
    // without a multiplication by 1.
    const greatest = `${p} × ${a} + ${q === 1 ? b : `${q} × ${b}`} = ${best}`
    return exactValue(
      [
        `व्यवरोध x ≥ 0, y ≥ 0, x ≤ ${a} और x + y ≤ ${a + b} हैं। Z = ${p}x + ${q}y का सबसे बड़ा मान कितना है?`,
        `The constraints are x ≥ 0, y ≥ 0, x ≤ ${a} and x + y ≤ ${a + b}. What is the greatest value of Z = ${p}x + ${q}y?`,
      ],
      [best],
      [
        [
          `सुसंगत क्षेत्र के शीर्ष (0, 0), (${a}, 0), (${a}, ${b}) और (0, ${a + b}) हैं`,
          `The corners of the feasible region are (0, 0), (${a}, 0), (${a}, ${b}) and (0, ${a + b})`,
        ],
        [
          `इन पर Z के मान 0, ${p * a}, ${best} और ${q * (a + b)} हैं`,
          `There Z is 0, ${p * a}, ${best} and ${q * (a + b)}`,
        ],
        [`सबसे बड़ा मान (${a}, ${b}) पर है: ${greatest}`, `It is greatest at (${a}, ${b}): ${greatest}`],
      ],
    )
  },
}
