/*
 * Defines two written circle exercises whose measurements come from the shared givens module,
 * while parts of the solutions are computed straight from n. The two sources have to agree: a
 * changed ratio in the givens would leave the printed results inconsistent unless the formulas
 * here change too.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction } from '../../kit/numbers'
import * as given from '../givens'

export const equalTangents: ActivityRow = [
  's10-equal-tangents-proof',
  'proof',
  10,
  n => {
    const { op, radius } = given.tangents(n)
    // The solution prints this difference as PA² and then states the length as 4n, so the givens
    // must satisfy op² − radius² = 16n². Lengths of 5n and 3n would fit: for n = 2, 100 − 36 = 64
    // = 8².
    const square = op * op - radius * radius
    return {
      question: [
        `P से O केंद्र वाले वृत्त पर स्पर्श रेखाएँ PA और PB खींची गई हैं। OP = ${op} सेमी और त्रिज्या ${radius} सेमी है। सिद्ध करें कि PA = PB है। दोनों की लंबाई निकालें।`,
        `PA and PB are the tangents from P to a circle with centre O. OP = ${op} cm, and the radius is ${radius} cm. Prove that PA = PB and find their length.`,
      ],
      solution: [
        `स्पर्श बिंदु पर त्रिज्या स्पर्श रेखा पर लंब होती है, इसलिए A और B पर समकोण हैं। त्रिभुज OAP और OBP में कर्ण OP एक ही है और त्रिज्याएँ OA और OB बराबर हैं। RHS नियम से वे सर्वांगसम हैं, इसलिए PA = PB है। PA² = OP² − OA² = ${op * op} − ${radius * radius} = ${square} है, इसलिए PA = PB = ${4 * n} सेमी है।`,
        `At the point of contact the radius is perpendicular to the tangent, so there are right angles at A and B. The triangles OAP and OBP share the hypotenuse OP, and the radii OA and OB are equal. By the RHS rule they are congruent, so PA = PB. PA² = OP² − OA² = ${op * op} − ${radius * radius} = ${square}, so PA = PB = ${4 * n} cm.`,
      ],
    }
  },
]

export const quarterGarden: ActivityRow = [
  's10-quarter-annulus',
  'case',
  11,
  n => {
    const { outer, inner } = given.quarterRing(n)
    // Both results use n alone and hold only when the radii are 2n and n: then ¼(4n² − n²) = 3n²/4
    // and ½(2n + n) = 3n/2. With n = 4 the radii are 8 and 4, the area is 12π and the arcs total
    // 6π. The two straight edges add 2 × 4 = 8, so the fence is 6π + 8 m.
    const [area, arcs] = [`${fraction(3 * n * n, 4)}π`, `${fraction(3 * n, 2)}π`]
    return {
      question: [
        `एक क्यारी ${outer} मीटर और ${inner} मीटर त्रिज्या के दो संकेंद्री चौथाई वृत्तों के बीच है। क्यारी का क्षेत्रफल और उसके चारों ओर की बाड़ की लंबाई π के पदों में निकालें।`,
        `A flower bed lies between two quarter circles with the same centre and radii of ${outer} m and ${inner} m. Find its area, and the length of a fence all round it, in terms of π.`,
      ],
      solution: [
        `क्षेत्रफल ¼π(${outer}² − ${inner}²) = ${area} वर्ग मीटर है। दोनों चापों की लंबाई ¼ × 2π(${outer} + ${inner}) = ${arcs} मीटर है। दो सीधे किनारे ${inner}-${inner} मीटर के हैं। इसलिए बाड़ ${arcs} + ${2 * inner} मीटर लंबी है। केवल बाहरी चाप पूरी सीमा नहीं है।`,
        `The area is ¼π(${outer}² − ${inner}²) = ${area} square metres. The two arcs together are ¼ × 2π(${outer} + ${inner}) = ${arcs} m long. The two straight edges are ${inner} m each. So the fence is ${arcs} + ${2 * inner} m long. The outer arc alone is not the whole boundary.`,
      ],
    }
  },
]
