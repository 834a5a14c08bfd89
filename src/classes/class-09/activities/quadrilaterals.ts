/*
 * Builds one proof task that splits a parallelogram into two congruent triangles and then uses the
 * equal opposite sides to find a perimeter.
 */
import type { ActivityRow } from '../../kit/activities'

export const oppositeSides: ActivityRow = [
  's9-parallelogram-diagonal-proof',
  'proof',
  { ncert: 12, haryana: 8 },
  n => {
    // The sides differ by 2 for any n, so the figure is never a rhombus, and the proof cannot lean
    // on equal neighbours. With n = 4 they are 7 and 9, and the perimeter is 2 × 16 = 32.
    const [ab, bc] = [n + 3, n + 5]
    return {
      question: [
        `ABCD एक समांतर चतुर्भुज है और AC उसका विकर्ण है। एकांतर अंतः कोणों और ASA नियम से सिद्ध करें कि AB = CD और BC = AD है। AB = ${ab} सेमी और BC = ${bc} सेमी हो, तो परिमाप निकालें।`,
        `ABCD is a parallelogram with the diagonal AC. Use alternate interior angles and the ASA rule to prove that AB = CD and BC = AD. Find the perimeter if AB = ${ab} cm and BC = ${bc} cm.`,
      ],
      solution: [
        `AB ∥ CD है, इसलिए ∠BAC = ∠DCA है। BC ∥ AD है, इसलिए ∠BCA = ∠DAC है। AC दोनों त्रिभुजों में है। ASA नियम से ΔBAC ≅ ΔDCA है, इसलिए AB = CD और BC = AD है। परिमाप 2 × (${ab} + ${bc}) = ${2 * (ab + bc)} सेमी है।`,
        `AB ∥ CD, so ∠BAC = ∠DCA. BC ∥ AD, so ∠BCA = ∠DAC. AC belongs to both triangles. By the ASA rule ΔBAC ≅ ΔDCA, so AB = CD and BC = AD. The perimeter is 2 × (${ab} + ${bc}) = ${2 * (ab + bc)} cm.`,
      ],
    }
  },
]
