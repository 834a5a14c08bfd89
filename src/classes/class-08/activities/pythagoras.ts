/*
 * Builds two paper tasks about right triangles. Each row holds an id, a kind, a small table of
 * numbers and a function that turns n into a question and a solution. Every text is a pair, Hindi
 * first and English second, and both halves must print the same values. The ids are also the keys
 * under which drawings.ts keeps the matching pictures, so an id has to change in both places. The
 * ladder lengths come from the shared givens, which keeps text and picture in step.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const tiltedSquare: ActivityRow = [
  'm8-pythagoras-area-proof',
  'proof',
  { ncert: 9, haryana: 5 },
  n => {
    // Multiples of 3, 4 and 5 let the final check come out exactly for whatever n is passed: n = 2
    // gives 6, 8 and 10, and 36 + 64 = 100.
    const [a, b, c] = [3 * n, 4 * n, 5 * n]
    return {
      question: [
        `a + b भुजा के वर्ग के कोनों में 4 सर्वांगसम समकोण त्रिभुज हैं। हर त्रिभुज की समकोण बनाने वाली भुजाएँ a और b हैं और कर्ण c है। बीच में c भुजा का तिरछा वर्ग बचता है। क्षेत्रफलों से सिद्ध करें कि a² + b² = c² है। a = ${a}, b = ${b} पर जाँचें।`,
        `A square with sides of a + b has 4 congruent right triangles in its corners. Each has legs a and b and the hypotenuse c. A tilted square with sides of c is left in the middle. Use the areas to prove that a² + b² = c². Check this for a = ${a}, b = ${b}.`,
      ],
      solution: [
        `बीच की आकृति का हर कोना बड़े वर्ग की एक भुजा पर है। वहाँ समकोण त्रिभुज के दोनों न्यून कोण मिलकर 90° बनाते हैं। इसलिए आकृति का कोण 180° − 90° = 90° है और वह सचमुच वर्ग है। बड़े वर्ग का क्षेत्रफल 4 त्रिभुजों और बीच के वर्ग के योग के बराबर है: (a + b)² = 4 × ab/2 + c²। यानी a² + 2ab + b² = 2ab + c² है। दोनों पक्षों से 2ab घटाने पर a² + b² = c² मिलता है। जाँच: ${a * a} + ${b * b} = ${c * c} = ${c}² होता है।`,
        `Each corner of the shape in the middle lies on a side of the large square. There, the two acute angles of the right triangle make 90° together. So the angle of the shape is 180° − 90° = 90°, and it really is a square. The area of the large square is that of the 4 triangles and the square in the middle: (a + b)² = 4 × ab/2 + c². That is a² + 2ab + b² = 2ab + c². Subtract 2ab from both sides: a² + b² = c². Check: ${a * a} + ${b * b} = ${c * c} = ${c}².`,
      ],
    }
  },
]

export const leaningLadder: ActivityRow = [
  'm8-ladder-pythagoras',
  'word',
  { ncert: 9, haryana: 5 },
  n => {
    const { length, foot } = given.ladder(n)
    // The solution prints the root of this number as 4 * n instead of computing it, so
    // given.ladder has to return lengths whose squares differ by (4n)². A ladder of 5n with its
    // foot at 3n fits: n = 2 gives 100 − 36 = 64 = 8².
    const square = length * length - foot * foot
    return {
      question: [
        `${length} मीटर लंबी सीढ़ी एक सीधी खड़ी दीवार से टिकी है। उसका निचला सिरा दीवार से ${foot} मीटर दूर है। सीढ़ी दीवार पर कितनी ऊँचाई तक पहुँचती है? यह ऊँचाई सीढ़ी की लंबाई के बराबर क्यों नहीं है?`,
        `A ladder ${length} m long leans against an upright wall. Its foot is ${foot} m from the wall. How high up the wall does it reach? Why is this height not the length of the ladder?`,
      ],
      solution: [
        `दीवार और ज़मीन के बीच समकोण है, इसलिए सीढ़ी कर्ण है। पाइथागोरस प्रमेय से ऊँचाई² = ${length}² − ${foot}² = ${length * length} − ${foot * foot} = ${square} है, इसलिए ऊँचाई √${square} = ${4 * n} मीटर है। सीढ़ी तिरछी रखी है और कर्ण समकोण त्रिभुज की सबसे लंबी भुजा होती है। इसलिए ऊँचाई उससे कम है।`,
        `The wall and the ground make a right angle, so the ladder is the hypotenuse. By Pythagoras, height² = ${length}² − ${foot}² = ${length * length} − ${foot * foot} = ${square}, so the height is √${square} = ${4 * n} m. The ladder slants, and the hypotenuse is the longest side of a right triangle. So the height is less.`,
      ],
    }
  },
]
