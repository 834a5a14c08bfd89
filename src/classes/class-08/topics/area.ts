/*
 * Sets questions on the areas of plane shapes and on converting units of area. Where a formula
 * takes a half, the lengths it halves are built as doubles, so the result needs no rounding. The
 * solution texts reuse the same computed values as the answer, so a change to a draw carries
 * through to both. The frames of the kit then turn question, answer and solution into the finished
 * item.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import type { Topic } from '../../kit/topic'
import { squareCm } from '../../kit/units'

export const trapezium: Topic = {
  id: 'g8-trapezium',
  name: ['समलंब का क्षेत्रफल', 'area of trapezium'],
  rule: ['क्षेत्रफल = ½ × (समांतर भुजाओं का योग) × लंबवत ऊँचाई', 'Area = ½ × ( Sum of parallel sides ) × Perpendicular height'],
  tip: ['दोनों समांतर भुजाओं का औसत लें और उसे ऊँचाई से गुणा करें।', 'Average the two parallel sides and multiply by the height.'],
  make(r) {
    // Both sides are doubles, so their average is whole, and the ranges keep a at 10 or less and b
    // at 12 or more. The average therefore lies strictly between them, and the wrong answers,
    // which forget the half or use only one side, can't match the area. For a = 6, b = 14 and
    // height 5 the area is 50, against 100, 30 and 70.
    const a = 2 * r(2, 5)
    const b = 2 * r(6, 10)
    const height = r(3, 9)
    const average = (a + b) / 2
    const area = average * height
    return numberQuestion(
      [
        `एक समलंब की समांतर भुजाएँ ${a} सेमी और ${b} सेमी हैं। उनके बीच की लंबवत दूरी ${height} सेमी है। समलंब का क्षेत्रफल कितना है?`,
        `The parallel sides of a trapezium are ${a} cm and ${b} cm. The perpendicular distance between them is ${height} cm. What is the area of the trapezium?`,
      ],
      area,
      [2 * area, a * height, b * height],
      [
        `समांतर भुजाओं का औसत (${a} + ${b}) ÷ 2 = ${average} सेमी है। इसलिए क्षेत्रफल ${average} × ${height} = ${area} वर्ग सेमी है।`,
        `The average of the parallel sides is (${a} + ${b}) ÷ 2 = ${average} cm. So the area is ${average} × ${height} = ${area} square cm.`,
      ],
      squareCm,
    )
  },
}

export const areas: Topic = {
  id: 'n8-areas',
  name: ['त्रिभुज और समांतर चतुर्भुज', 'triangle and parallelogram'],
  rule: [
    'आधार b और ऊँचाई h हो, तो त्रिभुज का क्षेत्रफल bh/2 और समांतर चतुर्भुज का bh होता है। बहुभुज को त्रिभुजों में बाँटकर उनके क्षेत्रफल जोड़ें।',
    'For base b and height h, the area of a triangle is bh/2 and that of a parallelogram is bh. Split a polygon into triangles and add their areas.',
  ],
  tip: ['ऊँचाई आधार पर लंबवत नापें।', 'Measure the height perpendicular to the base.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The base is 2a so that the triangle, half of the parallelogram, has the area ab without a
    // fraction. The difference asked for is then the same number as the triangle's area. With a =
    // 3 and b = 5 the base is 6, the areas are 30 and 15, and the answer is 15.
    const [base, whole] = [2 * a, 2 * a * b]
    return nearby({
      q: [
        `एक समांतर चतुर्भुज और एक त्रिभुज, दोनों का आधार ${base} सेमी और ऊँचाई ${b} सेमी है। उनके क्षेत्रफलों का अंतर कितने वर्ग सेमी है?`,
        `A parallelogram and a triangle both have a base of ${base} cm and a height of ${b} cm. By how many square cm do their areas differ?`,
      ],
      answer: a * b,
      why: [
        `समांतर चतुर्भुज का क्षेत्रफल ${base} × ${b} = ${whole} वर्ग सेमी है। त्रिभुज का क्षेत्रफल इसका आधा है: ${whole} ÷ 2 = ${a * b} वर्ग सेमी। इसलिए अंतर ${whole} − ${a * b} = ${a * b} वर्ग सेमी है।`,
        `The area of the parallelogram is ${base} × ${b} = ${whole} square cm. The area of the triangle is half of that: ${whole} ÷ 2 = ${a * b} square cm. So the difference is ${whole} − ${a * b} = ${a * b} square cm.`,
      ],
    })
  },
}

export const rhombusArea: Topic = {
  id: 'n8-rhombus-area',
  name: ['समचतुर्भुज का क्षेत्रफल', 'area of rhombus'],
  rule: ['समचतुर्भुज का क्षेत्रफल A = d₁d₂/2, जहाँ d₁ और d₂ उसके विकर्ण हैं।', 'A = d₁d₂/2, where d₁,d₂ are its diagonals.'],
  tip: ['लंबवत विकर्णों से चार समकोण त्रिभुज बनते हैं।', 'Perpendicular diagonals form four right triangles.'],
  make(r) {
    // Only the first diagonal is doubled, which is enough to cancel the ½ whether b is odd or
    // even. For a = 4 and b = 7 the diagonals are 8 cm and 7 cm, and 8 × 7 ÷ 2 = 28.
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [
        `एक समचतुर्भुज के विकर्ण ${2 * a} सेमी और ${b} सेमी हैं। उसका क्षेत्रफल कितने वर्ग सेमी है?`,
        `A rhombus has diagonals of ${2 * a} cm and ${b} cm. What is its area in square cm?`,
      ],
      answer: a * b,
      why: [
        `क्षेत्रफल ${2 * a} × ${b} ÷ 2 = ${a * b} वर्ग सेमी है।`,
        `The area is ${2 * a} × ${b} ÷ 2 = ${a * b} square cm.`,
      ],
    })
  },
}

export const areaunits: Topic = {
  id: 'n8-areaunits',
  name: ['क्षेत्रफल की इकाइयाँ', 'units of area'],
  rule: [
    '1 वर्ग मीटर = 10000 वर्ग सेमी। 1 हेक्टेयर = 10000 वर्ग मीटर। 1 वर्ग किमी = 10⁶ वर्ग मीटर।',
    '1 m ²=10,000 cm². 1 hectare =10,000 m². 1 km ²=10⁶ m².',
  ],
  tip: [
    'लंबाई और चौड़ाई दोनों की इकाई बदलती है: 1 मीटर = 100 सेमी, इसलिए 1 वर्ग मीटर = 100 × 100 वर्ग सेमी।',
    'The unit changes for both the length and the width: 1 m = 100 cm, so 1 square metre = 100 × 100 square cm.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The field is converted from hectares, while the crop is given in square metres from the
    // start. The story relies on b being less than 10a, as otherwise no land would be left empty.
    // With a = 2 and b = 7 it is 20000 − 7000 = 13000.
    const [field, crop] = [10000 * a, 1000 * b]
    return nearby({
      q: [
        `एक खेत ${a} हेक्टेयर का है। उसके ${crop} वर्ग मीटर में फ़सल है। बाकी कितने वर्ग मीटर खाली हैं?`,
        `A field covers ${a} hectares. Crops grow on ${crop} square metres of it. How many square metres are left empty?`,
      ],
      answer: field - crop,
      why: [
        `${a} हेक्टेयर = ${field} वर्ग मीटर। इसलिए ${field} − ${crop} = ${field - crop} वर्ग मीटर खाली हैं।`,
        `The field covers ${a} hectares = ${field} square metres. So ${field} − ${crop} = ${field - crop} square metres are left empty.`,
      ],
    })
  },
}

export const compositeArea: Topic = {
  id: 'c8-composite-area',
  name: ['जुड़े हुए दो आयत', 'Two joined rectangles'],
  rule: [
    'जुड़ी हुई आकृति का क्षेत्रफल उसके भागों के क्षेत्रफलों का योग है।',
    'The area of a joined shape is the sum of the areas of its parts.',
  ],
  tip: startWithGivens,
  make(r) {
    // The elements are evaluated from left to right, so r is called for a, b, c and d in that
    // order, each with its own range. The rectangles need no side of equal length, because only
    // the sum of their areas counts. For 8 × 5 and 6 × 3 the answer is 40 + 18 = 58.
    const [a, b, c, d] = [r(3, 19), r(2, 12), r(2, 13), r(2, 9)]
    const [one, other] = [a * b, c * d]
    return numberFound(
      [
        `${a} मीटर × ${b} मीटर और ${c} मीटर × ${d} मीटर के दो आयत आपस में जुड़े हैं, पर एक-दूसरे को ढकते नहीं। कुल क्षेत्रफल कितने वर्ग मीटर है?`,
        `Two rectangles of ${a} m × ${b} m and ${c} m × ${d} m are joined without overlapping. What is the total area in square metres?`,
      ],
      one + other,
      [
        `हर आयत का क्षेत्रफल निकालें: ${a} × ${b} = ${one} और ${c} × ${d} = ${other}। दोनों को जोड़ें: ${one} + ${other} = ${one + other}।`,
        `Find the area of each rectangle: ${a} × ${b} = ${one} and ${c} × ${d} = ${other}. Add both: ${one} + ${other} = ${one + other}.`,
      ],
    )
  },
}
