/*
 * Builds two proofs about crossing lines, both by taking a shared angle away from two linear
 * pairs. The angles come from the givens module, and the proofs hold for any size strictly between
 * 0° and 180°.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const withoutProtractor: ActivityRow = [
  'applied9-vertical-proof',
  'proof',
  { ncert: 16, haryana: 6 },
  n => {
    // The answer is this same value, since ∠AOC and ∠BOD both equal 180° − ∠COB. With 50°, ∠COB is
    // 130° and ∠BOD is 50° again.
    const angle = given.crossing(n)
    return {
      question: [
        `रेखाएँ AB और CD एक-दूसरे को बिंदु O पर काटती हैं और ∠AOC = ${angle}° है। चाँदे के बिना ∠BOD निकालें और अपने उत्तर को सिद्ध करें।`,
        `The lines AB and CD cross at O, and ∠AOC = ${angle}°. Find ∠BOD without a protractor and prove your answer.`,
      ],
      solution: [
        `रैखिक युग्म के दोनों कोणों का योग 180° होता है। इसलिए रेखा AB पर ∠AOC + ∠COB = 180° है और रेखा CD पर ∠COB + ∠BOD = 180° है। दोनों में से ∠COB घटाने पर ∠AOC = ∠BOD मिलता है। इसलिए ∠BOD = ${angle}° है।`,
        `The angles of a linear pair add up to 180°. So on the line AB, ∠AOC + ∠COB = 180°, and on the line CD, ∠COB + ∠BOD = 180°. Take ∠COB away from both: ∠AOC = ∠BOD. So ∠BOD = ${angle}°.`,
      ],
    }
  },
]

export const allFourAngles: ActivityRow = [
  's9-vertically-opposite-proof',
  'proof',
  { haryana: 6 },
  n => {
    const angle = given.angle(n)
    // The neighbour on a straight line, which makes the four angles in order angle, next, angle,
    // next. With 65° they are 65°, 115°, 65° and 115°, and they add up to 360°. An angle of 90°
    // would make all four equal, which leaves the proof valid but the list dull.
    const next = 180 - angle
    return {
      question: [
        `दो रेखाएँ एक-दूसरे को O पर काटती हैं और उनके बीच का एक कोण ${angle}° है। रैखिक युग्मों से सिद्ध करें कि शीर्षाभिमुख कोण बराबर होते हैं। फिर O पर बने चारों कोण क्रम से लिखें।`,
        `Two lines cross at O, and one of the angles between them is ${angle}°. Use linear pairs to prove that vertically opposite angles are equal. Then list all four angles at O in order.`,
      ],
      solution: [
        `मान लें कि α और β आसन्न कोण हैं और γ, α का शीर्षाभिमुख कोण है। रैखिक युग्मों से α + β = 180° और β + γ = 180° है। दोनों में से β घटाने पर α = γ मिलता है। α = ${angle}° हो, तो β = 180° − ${angle}° = ${next}° है। चारों कोण क्रम से ${angle}°, ${next}°, ${angle}° और ${next}° हैं।`,
        `Let α and β be angles next to each other, and let γ be vertically opposite α. The linear pairs give α + β = 180° and β + γ = 180°. Take β away from both: α = γ. With α = ${angle}°, β = 180° − ${angle}° = ${next}°. The four angles in order are ${angle}°, ${next}°, ${angle}° and ${next}°.`,
      ],
    }
  },
]
