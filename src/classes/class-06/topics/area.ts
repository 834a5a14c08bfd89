/*
 * Makes questions on perimeter and area, from the side of a square field to two rectangles joined
 * along a side. The numbers are chosen so that the answers come out whole: where the learner has
 * to divide, the code starts from the result and multiplies to get the given length. Only the
 * square field goes through numberQuestion, with its own wrong answers and a unit; the other
 * topics pass their answer to nearby and name the unit in the question.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'
import { metres } from '../../kit/units'

export const square: Topic = {
  id: 'g6-square',
  name: ['वर्ग का परिमाप', 'perimeter of square'],
  rule: ['वर्ग की भुजा = परिमाप ÷ 4', 'side of square = perimeter ÷ 4'],
  tip: ['वर्ग की चारों भुजाएँ बराबर होती हैं।', 'The four sides of a square are equal.'],
  make(r) {
    // The side is drawn first and the question shows four times its length, so the division by 4
    // leaves no remainder.
    const side = r(3, 16)
    // The wrong answers stand for halving the perimeter, not dividing at all, and adding 4 to the
    // side. For a side of 7 m the question gives 28 m, and 14, 28 and 11 stand beside the answer
    // 7.
    return numberQuestion(
      [
        `एक वर्गाकार खेत के चारों ओर की कुल लंबाई ${4 * side} मीटर है। उसकी एक भुजा कितनी लंबी है?`,
        `The total length around a square field is ${4 * side} metres. How long is one side?`,
      ],
      side,
      [2 * side, 4 * side, side + 4],
      [
        `चारों भुजाएँ बराबर हैं। इसलिए एक भुजा ${4 * side} ÷ 4 = ${side} मीटर लंबी है।`,
        `All four sides are equal. So one side is ${4 * side} ÷ 4 = ${side} m.`,
      ],
      metres,
    )
  },
}

export const perimeter: Topic = {
  id: 'n6-perimeter',
  name: ['सीमा की कुल लंबाई', 'Perimeter of a polygon'],
  rule: [
    'परिमाप = भुजाओं का योग। आयत के लिए 2(l+b), वर्ग के लिए 4s और सम बहुभुज के लिए ns।',
    'Perimeter = Sum of sides. 2(l+b), for rectangle, 4s for square and ns for regular polygon.',
  ],
  tip: ['हर भुजा को एक ही बार गिनें।', 'Count each side once.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // A polygon needs at least three sides, and adding 2 ensures that for every a from 1 up. With
    // a = 4 and b = 5 there are 6 sides of 5 cm, so the perimeter is 30 cm.
    const sides = a + 2
    return nearby({
      q: [
        `एक बहुभुज की ${sides} बराबर भुजाएँ हैं। हर भुजा ${b} सेमी लंबी है। उसका परिमाप कितने सेमी है?`,
        `A polygon has ${sides} equal sides, each ${b} cm long. What is its perimeter in cm?`,
      ],
      answer: sides * b,
      why: [`परिमाप ${sides} × ${b} = ${sides * b} सेमी है।`, `The perimeter is ${sides} × ${b} = ${sides * b} cm.`],
    })
  },
}

export const rectArea: Topic = {
  id: 'n6-rect-area',
  name: ['आयत और वर्ग का क्षेत्रफल', 'area of rectangle and square'],
  rule: ['आयत: A = l × b। वर्ग: A = s²।', 'Rectangle: A = l × b. Square: A = s².'],
  tip: ['एक पंक्ति के इकाई वर्गों को पंक्तियों की संख्या से गुणा करें।', 'Multiply one row of unit squares by the number of rows.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The rectangle is described by its rows, so the product counts unit squares directly: 4 rows
    // of 6 squares make 24.
    return nearby({
      q: [
        `एक आयत में इकाई वर्गों की ${a} पंक्तियाँ हैं और हर पंक्ति में ${b} वर्ग हैं। उसका क्षेत्रफल कितनी वर्ग इकाई है?`,
        `A rectangle has ${a} rows of ${b} unit squares. What is its area in square units?`,
      ],
      answer: a * b,
      why: [`क्षेत्रफल ${a} × ${b} = ${a * b} वर्ग इकाई है।`, `The area is ${a} × ${b} = ${a * b} square units.`],
    })
  },
}

export const triArea: Topic = {
  id: 'n6-tri-area',
  name: ['त्रिभुज का क्षेत्रफल', 'area of triangle'],
  rule: ['A = आधार × लंबवत ऊँचाई / 2', 'A = Base × Perpendicular Height / 2'],
  tip: [
    'एक जैसे दो त्रिभुज मिलकर उसी आधार और ऊँचाई का समांतर चतुर्भुज बनाते हैं।',
    'Two copies of the triangle form a parallelogram with the same base and height.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The base is given as 2 × a, so halving base times height leaves exactly a × b, even when
    // both drawn numbers are odd. With a = 3 and b = 5 the working is 6 × 5 ÷ 2 = 15.
    return nearby({
      q: [
        `एक त्रिभुज का आधार ${2 * a} सेमी और उस पर लंबवत ऊँचाई ${b} सेमी है। उसका क्षेत्रफल कितने वर्ग सेमी है?`,
        `A triangle has a base of ${2 * a} cm and a perpendicular height of ${b} cm. What is its area in square cm?`,
      ],
      answer: a * b,
      why: [
        `क्षेत्रफल ${2 * a} × ${b} ÷ 2 = ${a * b} वर्ग सेमी है।`,
        `The area is ${2 * a} × ${b} ÷ 2 = ${a * b} square cm.`,
      ],
    })
  },
}

export const rectBorder: Topic = {
  id: 'n6-rect-border',
  name: ['आयतों को जोड़ना', 'connecting rectangles'],
  rule: [
    'साझी सीमा की लंबाई L हो, तो संयुक्त परिमाप = P₁+P₂−2L।',
    'If the length of the common boundary is L then the joint perimeter is = P₁+P₂−2L.',
  ],
  tip: ['अंदर की साझी भुजा बाहरी घेरे में नहीं गिनी जाती।', 'The shared inner side is not part of the outer boundary.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    const each = 2 * (a + b)
    // The joined side has length b and lies on the edge of both rectangles, so it comes off twice.
    // With a = 5 and b = 3 each perimeter is 16 and the result is 32 − 6 = 26, the same as for one
    // rectangle of 10 cm by 3 cm.
    const around = 2 * each - 2 * b
    return nearby({
      q: [
        `दो एक जैसे आयतों की भुजाएँ ${a} सेमी और ${b} सेमी हैं। उन्हें ${b} सेमी वाली पूरी भुजा पर जोड़ा गया। नई आकृति का परिमाप कितने सेमी है?`,
        `Two rectangles, each ${a} cm by ${b} cm, are joined along a whole side of ${b} cm. What is the perimeter of the new shape in cm?`,
      ],
      answer: around,
      why: [
        `एक आयत का परिमाप 2 × (${a} + ${b}) = ${each} सेमी है। साझी भुजा दोनों में से घटाएँ: ${each} + ${each} − 2 × ${b} = ${around} सेमी।`,
        `Each rectangle has a perimeter of 2 × (${a} + ${b}) = ${each} cm. Take the shared side off both: ${each} + ${each} − 2 × ${b} = ${around} cm.`,
      ],
    })
  },
}
