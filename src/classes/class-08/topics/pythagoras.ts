/*
 * Builds right-triangle questions in Hindi and English whose numbers are picked so that no answer
 * is an irrational root. Each make derives all numbers of a question from one small whole number,
 * then hands the question, the answer and the explanation to a frame. Text always comes as a pair
 * with Hindi first, and both halves are filled from the same values, so a changed formula reaches
 * both languages. The squares helper is exported because solids.ts writes the same sum in one of
 * its explanations.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import type { Topic } from '../../kit/topic'

/** How the squares of 3a and 4a add up to that of 5a. */
export const squares = (a: number) => `${9 * a * a} + ${16 * a * a} = ${25 * a * a}`

export const pythagoras: Topic = {
  id: 'n8-pythagoras',
  name: ['समकोण त्रिभुज', 'Right triangle'],
  rule: [
    'कर्ण c हो, तो a²+b²=c²। तीन भुजाओं में यही संबंध हो, तो c के सामने का कोण समकोण होता है।',
    'If the hypotenuse is c, then a²+b²=c². If three sides satisfy this, the angle opposite c is a right angle.',
  ],
  tip: ['सबसे लंबी भुजा कर्ण होती है।', 'The longest side is the hypotenuse.'],
  // Scaling the 3-4-5 triangle by a keeps the root whole. For a = 2 the legs are 6 and 8, squares
  // gives "36 + 64 = 100" and the answer is 10. The factors 3, 4 and 5 stand in the question, the
  // answer and squares, so they can only be changed together.
  make(r) {
    const { a } = fourNumbers(r)
    return nearby({
      q: [
        `एक समकोण त्रिभुज की समकोण बनाने वाली भुजाएँ ${3 * a} सेमी और ${4 * a} सेमी हैं। उसका कर्ण कितने सेमी है?`,
        `A right triangle has legs of ${3 * a} cm and ${4 * a} cm. Find its hypotenuse in centimetres.`,
      ],
      answer: 5 * a,
      why: [
        `भुजाओं के वर्ग जोड़ें: ${squares(a)}। इसलिए कर्ण √${25 * a * a} = ${5 * a} सेमी है।`,
        `Add the squares of the legs: ${squares(a)}. So the hypotenuse is √${25 * a * a} = ${5 * a} cm.`,
      ],
    })
  },
}

export const diagonal: Topic = {
  id: 'n8-diagonal',
  name: ['वर्ग का विकर्ण', 'diagonal of square'],
  rule: [
    's भुजा वाले वर्ग का विकर्ण s√2 होता है। विकर्ण पर बने वर्ग का क्षेत्रफल 2s² होता है।',
    'The diagonal of the square of side s is s√2. The square formed on the diagonal has the area 2s².',
  ],
  tip: [
    'विकर्ण वर्ग को दो बराबर समकोण त्रिभुजों में बाँटता है।',
    'The diagonal cuts the square into two equal right triangles.',
  ],
  make(r) {
    const { a } = fourNumbers(r)
    // The diagonal itself would be a√2, which is not whole, so the question asks for the area of
    // the square on it. For a = 5 that is 25 + 25 = 50.
    const area = 2 * a * a
    return nearby({
      q: [
        `एक वर्ग की भुजा ${a} सेमी है। उसके विकर्ण को भुजा मानकर एक नया वर्ग बनाया गया। नए वर्ग का क्षेत्रफल कितने वर्ग सेमी है?`,
        `A square has sides of ${a} cm. A new square is drawn on its diagonal. What is the area of the new square in square cm?`,
      ],
      answer: area,
      why: [
        `नए वर्ग का क्षेत्रफल विकर्ण² = ${a}² + ${a}² = ${a * a} + ${a * a} = ${area} वर्ग सेमी है।`,
        `The area of the new square is diagonal² = ${a}² + ${a}² = ${a * a} + ${a * a} = ${area} square cm.`,
      ],
    })
  },
}

export const ladder: Topic = {
  id: 'c8-ladder',
  name: ['दीवार पर सीढ़ी', 'A ladder on a wall'],
  rule: ['ऊँचाई² = सीढ़ी की लंबाई² − दीवार से दूरी²', 'height² = length of the ladder² − distance from the wall²'],
  tip: startWithGivens,
  make(r) {
    const k = r(1, 15)
    // The ladder has to take the factor 5 because it is the hypotenuse. With k = 3 it is 15 m long
    // and stands 9 m away, so 225 − 81 = 144 and the height is 12. The explanation prints high *
    // high for that difference, which is right only while the three factors satisfy 3² + 4² = 5².
    const [long, away, high] = [5 * k, 3 * k, 4 * k]
    return numberFound(
      [
        `${long} मीटर लंबी सीढ़ी एक खड़ी दीवार पर टिकी है। सीढ़ी का निचला सिरा दीवार से ${away} मीटर दूर है। सीढ़ी कितने मीटर की ऊँचाई तक पहुँचती है?`,
        `A ladder ${long} m long leans against a vertical wall. Its foot is ${away} m from the wall. How many metres up the wall does it reach?`,
      ],
      high,
      [
        `सीढ़ी, दीवार और ज़मीन से समकोण त्रिभुज बनता है और सीढ़ी उसका कर्ण है। इसलिए ऊँचाई² = ${long}² − ${away}² = ${high * high}। धनात्मक वर्गमूल लें: √${high * high} = ${high}।`,
        `The ladder, the wall and the ground form a right triangle, and the ladder is its hypotenuse. So height² = ${long}² − ${away}² = ${high * high}. Take the positive square root: √${high * high} = ${high}.`,
      ],
    )
  },
}
