/*
 * Makes tasks on equal tangents, the area of a sector and the length of an arc. The tangent task
 * hides a chosen x in a linear expression, while the other two ask only for the factor k in front
 * of π, which avoids rounding. Their angles and radii are limited so that k is a whole number.
 */
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const tangents: Topic = {
  id: 'g10-tangents',
  name: ['स्पर्श रेखाएँ', 'tangent lines'],
  rule: ['बाह्य बिंदु P से खींची गई स्पर्श रेखाओं के लिए PA = PB।', 'For tangents from an external point P, PA = PB.'],
  tip: ['A और B एक ही वृत्त पर दोनों स्पर्श बिंदु हैं।', 'A and B are the two points of contact on the same circle.'],
  make(r) {
    const x = r(3, 14)
    const a = r(2, 5)
    const b = r(2, 7)
    // Building the length from x makes the equation solvable in whole numbers: x = 4, a = 3 and b
    // = 5 give 17, and (17 − 5) ÷ 3 leads back to 4. Among the further values, a * x is the result
    // before the last division.
    const length = a * x + b
    return num(
      [
        `P से वृत्त पर खींची गई स्पर्श रेखाओं की लंबाइयाँ PA = ${a}x + ${b} और PB = ${length} हैं। x का मान कितना है?`,
        `The lengths of the tangents to a circle from P are PA = ${a}x + ${b} and PB = ${length}. How much is x?`,
      ],
      x,
      [
        `PA = PB है, इसलिए ${a}x + ${b} = ${length}। इससे ${a}x = ${length} − ${b} = ${a * x}। अतः x = ${a * x} ÷ ${a} = ${x}।`,
        `As PA = PB, we have ${a}x + ${b} = ${length}. This gives ${a}x = ${length} − ${b} = ${a * x}. So x = ${a * x} ÷ ${a} = ${x}.`,
      ],
      [a * x, length - b + a, length],
    )
  },
}

export const sector: Topic = {
  id: 'g10-sector',
  name: ['त्रिज्यखंड का क्षेत्रफल', 'area of sector'],
  rule: 'A = (θ/360°) × πr²',
  tip: [
    'केंद्रीय कोण पूरे चक्कर का जितना भाग है, त्रिज्यखंड का क्षेत्रफल वृत्त का उतना ही भाग है।',
    'The sector is the same part of the circle as its central angle is of the full turn.',
  ],
  make(r) {
    const angle = [90, 180, 270][r(0, 2)]
    // The angles are quarters of a full turn, so r² must be divisible by 4, which an even radius
    // ensures. Radius 6 at 270° gives 270 × 36 ÷ 360 = 27, whereas radius 5 at 90° would give
    // 6.25.
    const radius = 2 * r(2, 8)
    const area = (angle * radius * radius) / 360
    // The further values are the whole circle's r², the circumference factor 2r and twice the
    // right area.
    return num(
      [
        `एक त्रिज्यखंड की त्रिज्या ${radius} सेमी और केंद्रीय कोण ${angle}° है। उसका क्षेत्रफल kπ सेमी² है। k का मान कितना है?`,
        `The radius is ${radius} cm and the central angle is ${angle}°. The area of the sector is kπ cm². Find the value of k.`,
      ],
      area,
      [
        `क्षेत्रफल (${angle}/360) × π × ${radius}² सेमी² है। इसलिए k = (${angle}/360) × ${radius * radius} = ${area}।`,
        `The area is (${angle}/360) × π × ${radius}² cm². So k = (${angle}/360) × ${radius * radius} = ${area}.`,
      ],
      [radius * radius, 2 * radius, 2 * area],
    )
  },
}

export const arc: Topic = {
  id: 'g10-arc',
  name: ['चाप की लंबाई', 'arc length'],
  rule: 'L = (θ/360°) × 2πr',
  tip: ['चाप पूरी परिधि का एक भाग है।', 'An arc is a part of the whole circumference.'],
  make(r) {
    const angle = [90, 180, 270][r(0, 2)]
    // An even radius is needed here too, as a quarter of 2r is r/2: radius 6 at 90° gives 3, but 5
    // would give 2.5.
    const radius = 2 * r(2, 8)
    // The factor π is left out, so this is k itself. Radius 6 at 270° gives 270 × 12 ÷ 360 = 9.
    const length = (angle * 2 * radius) / 360
    return num(
      [
        `${radius} सेमी त्रिज्या वाले वृत्त में ${angle}° का एक चाप है। उसकी लंबाई kπ सेमी है। k का मान कितना है?`,
        `There is an arc of ${angle}° in a circle of radius ${radius} cm. If its length is kπ cm then what is k?`,
      ],
      length,
      [
        `पूरी परिधि 2πr = ${2 * radius}π सेमी है। चाप परिधि का ${angle}/360 भाग है। इसलिए चाप की लंबाई (${angle}/360) × ${2 * radius}π = ${length}π सेमी और k = ${length} है।`,
        `The whole circumference is 2πr = ${2 * radius}π cm. The arc is ${angle}/360 of it. So its length is (${angle}/360) × ${2 * radius}π = ${length}π cm and k = ${length}.`,
      ],
      [2 * radius, radius * radius, 2 * length],
    )
  },
}
