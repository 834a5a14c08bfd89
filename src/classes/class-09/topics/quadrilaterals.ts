/*
 * Sets questions on the angles and sides of four-sided figures, with an answer in degrees or
 * centimetres. Each `make` chooses the given measures so that the figure can exist, then derives
 * the missing one from a fixed sum or from the midpoint property. The bounds and offsets therefore
 * carry geometry and are not just a matter of difficulty.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const parallelogram: Topic = {
  id: 'g9-parallelogram',
  name: ['समांतर चतुर्भुज', 'parallelogram'],
  rule: ['आसन्न कोणों का योग = 180°', 'Sum of adjacent angles = 180°'],
  tip: [
    'सम्मुख कोण बराबर होते हैं; एक ही भुजा पर बने दो कोणों का योग 180° होता है।',
    'Opposite angles are equal; the two angles on one side add to 180°.',
  ],
  make(r) {
    // Multiples of 5 from 20 to 85 keep ∠A acute, so ∠B is obtuse, from 95° to 160°, and never
    // equals ∠A. The bound also keeps 90 − a positive in the closing list. For a = 65 the answer
    // is 115, and that list holds 65 for treating the angles as equal, 25 for a sum of 90°, and
    // 180 for the sum itself.
    const a = 5 * r(4, 17)
    return num(
      [
        `समांतर चतुर्भुज ABCD में ∠A = ${a}° है। ∠B कितने डिग्री का है?`,
        `In the parallelogram ABCD, ∠A = ${a}°. How many degrees is ∠B?`,
      ],
      180 - a,
      [
        `∠A और ∠B आसन्न कोण हैं, इसलिए उनका योग 180° है। ∠B = 180° − ${a}° = ${180 - a}°।`,
        `Angles A and B are adjacent, so they add to 180°. This gives ∠B = 180° − ${a}° = ${180 - a}°.`,
      ],
      [a, 90 - a, 180],
    )
  },
}

/**
 * The export name and the id differ here: the id is `n9-parallelogram`, while `parallelogram`
 * above has `g9-parallelogram`. Anything that looks a topic up by id has to tell the two prefixes
 * apart.
 */
export const parallelogramTests: Topic = {
  id: 'n9-parallelogram',
  name: ['समांतर चतुर्भुज की पहचान', 'Identification of parallelogram'],
  rule: [
    'चतुर्भुज समांतर चतुर्भुज है, यदि सम्मुख भुजाओं के दोनों जोड़े बराबर हों, या सम्मुख कोण बराबर हों, या विकर्ण एक-दूसरे को समद्विभाजित करें, या सम्मुख भुजाओं का एक जोड़ा बराबर और समांतर हो।',
    'A quadrilateral is a parallelogram when both pairs of opposite sides are equal, or both pairs of opposite angles are equal, or the diagonals bisect each other, or one pair of opposite sides is equal and parallel.',
  ],
  tip: [
    'किसी भी चतुर्भुज की भुजाओं के मध्य-बिंदु क्रम से मिलाने पर समांतर चतुर्भुज बनता है।',
    'Joining the midpoints of the sides of any quadrilateral in order gives a parallelogram.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The diagonals are doubled so that each half is whole. Every new side joins the midpoints of
    // two neighbouring sides and is half the diagonal across from it, so the perimeter equals the
    // sum of both diagonals. For a = 3 and b = 5 the diagonals are 6 and 10, and the sides 3, 5, 3
    // and 5 add up to 16.
    return nearby({
      q: [
        `एक चतुर्भुज के विकर्ण ${2 * a} सेमी और ${2 * b} सेमी हैं। उसकी भुजाओं के मध्य-बिंदु क्रम से मिलाए गए। इस तरह बने चतुर्भुज का परिमाप कितने सेमी है?`,
        `A quadrilateral has diagonals of ${2 * a} cm and ${2 * b} cm. The midpoints of its sides are joined in order. What is the perimeter of the new quadrilateral in cm?`,
      ],
      answer: 2 * (a + b),
      why: [
        `हर नई भुजा एक विकर्ण की आधी है। भुजाएँ ${a}, ${b}, ${a} और ${b} सेमी हैं। परिमाप 2 × (${a} + ${b}) = ${2 * (a + b)} सेमी है।`,
        `Each new side is half a diagonal. The sides are ${a}, ${b}, ${a} and ${b} cm. So the perimeter is 2 × (${a} + ${b}) = ${2 * (a + b)} cm.`,
      ],
    })
  },
}

export const fourgon: Topic = {
  id: 'n9-fourgon',
  name: ['चतुर्भुज से तल बिछाना', 'Tiling with quadrilaterals'],
  rule: [
    'चतुर्भुज के चारों अंतःकोणों का योग 360° होता है। किसी भी सरल चतुर्भुज की प्रतियों से पूरा तल ढका जा सकता है।',
    'The sum of four interior angles is 360°. The entire plane can be tiled with copies of any simple quadrilateral.',
  ],
  tip: [
    'चार अलग-अलग कोने एक बिंदु पर मिलकर पूरा चक्कर बनाते हैं।',
    'Four different corners meet at one point and make a full turn.',
  ],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // The offsets 60, 70 and 80 add up to 210, which leaves 150 − (a + b + c) for the fourth
    // angle. It stays positive only while the three draws together are below 150. For 2, 3 and 4
    // the angles are 62°, 73° and 84°, their sum is 219°, and the fourth is 141°.
    const [first, second, third] = [60 + a, 70 + b, 80 + c]
    const known = first + second + third
    return nearby({
      q: [
        `एक चतुर्भुज टाइल के तीन अंतःकोण ${first}°, ${second}° और ${third}° हैं। चौथा कोण कितने डिग्री का है?`,
        `Three interior angles of a four-sided tile are ${first}°, ${second}° and ${third}°. How many degrees is the fourth angle?`,
      ],
      answer: 360 - known,
      why: [
        `तीनों कोणों का योग ${first}° + ${second}° + ${third}° = ${known}° है। चौथा कोण 360° − ${known}° = ${360 - known}° है।`,
        `The three angles add up to ${first}° + ${second}° + ${third}° = ${known}°. So the fourth angle is 360° − ${known}° = ${360 - known}°.`,
      ],
    })
  },
}
