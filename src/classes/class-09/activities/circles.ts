/*
 * Describes two circle exercises, a proof about the perpendicular to a chord and the construction
 * of a circumcircle. The measurements come from the shared givens for n, while the solutions state
 * facts about them in fixed words or formulas. Those givens must therefore keep the properties
 * that the solutions rely on.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const halvedChord: ActivityRow = [
  's9-chord-bisector-proof',
  'proof',
  { ncert: 5, haryana: 9 },
  n => {
    const { radius, distance } = given.chord(n)
    // The solution gives 4 * n as the root of this value without taking it, so the difference must
    // equal 16n². A radius of 5n and a distance of 3n fit. For n = 2 they are 10 and 6, which
    // gives 100 − 36 = 64, AM = 8 and AB = 16.
    const square = radius * radius - distance * distance
    return {
      question: [
        `O केंद्र वाले वृत्त की त्रिज्या ${radius} सेमी है। O से जीवा AB पर लंब OM डाला गया है और OM = ${distance} सेमी है। RHS नियम से सिद्ध करें कि AM = MB है। AB की लंबाई निकालें।`,
        `A circle with centre O has a radius of ${radius} cm. OM is the perpendicular from O to the chord AB, and OM = ${distance} cm. Use the RHS rule to prove that AM = MB. Find the length of AB.`,
      ],
      solution: [
        `त्रिभुज OMA और OMB में M पर समकोण हैं, त्रिज्याएँ OA और OB बराबर हैं और OM दोनों में है। RHS नियम से वे सर्वांगसम हैं, इसलिए AM = MB है। AM² = OA² − OM² = ${radius * radius} − ${distance * distance} = ${square} है, इसलिए AM = ${4 * n} सेमी और AB = 2 × ${4 * n} = ${8 * n} सेमी है।`,
        `The triangles OMA and OMB have right angles at M, the radii OA and OB are equal, and OM belongs to both. By the RHS rule they are congruent, so AM = MB. AM² = OA² − OM² = ${radius * radius} − ${distance * distance} = ${square}, so AM = ${4 * n} cm and AB = 2 × ${4 * n} = ${8 * n} cm.`,
      ],
    }
  },
]

export const circleThroughThree: ActivityRow = [
  's9-circumcentre-construction',
  'draw',
  { ncert: 5, haryana: 9 },
  n => {
    // The solution says that CA is the longest side and that AB and BC together exceed it. The
    // givens must satisfy both for every n used, otherwise the arcs around A and B would not meet
    // as described.
    const { ab, bc, ca } = given.triangle(n)
    // Both dimensions follow from the longest side plus 2, so they grow with the triangle. A CA of
    // 8 gives [10, 10].
    return {
      room: [ca + 2, ca + 2],
      question: [
        `AB = ${ab} सेमी, BC = ${bc} सेमी और CA = ${ca} सेमी का त्रिभुज बनाएँ। 2 भुजाओं के लंब समद्विभाजकों से उसका परिवृत्त बनाएँ। वृत्त तीसरे शीर्ष से भी क्यों गुज़रता है?`,
        `Construct a triangle with AB = ${ab} cm, BC = ${bc} cm and CA = ${ca} cm. Draw its circumcircle with the perpendicular bisectors of 2 sides. Why does the circle pass through the third vertex too?`,
      ],
      solution: [
        `CA सबसे लंबी भुजा है और ${ab} + ${bc} > ${ca} है, इसलिए त्रिभुज बनेगा। AB खींचें। A से ${ca} सेमी और B से ${bc} सेमी त्रिज्या के चाप C पर मिलते हैं। AB और AC के लंब समद्विभाजक O पर मिलते हैं। O, AB के लंब समद्विभाजक पर है, इसलिए OA = OB है। वह AC के लंब समद्विभाजक पर भी है, इसलिए OA = OC है। इसलिए O को केंद्र मानकर OA त्रिज्या का वृत्त A, B और C, तीनों से गुज़रता है।`,
        `CA is the longest side, and ${ab} + ${bc} > ${ca}, so there is such a triangle. Draw AB. The arcs with radius ${ca} cm around A and ${bc} cm around B meet at C. The perpendicular bisectors of AB and AC meet at O. O lies on the bisector of AB, so OA = OB. It lies on that of AC too, so OA = OC. So the circle with centre O and radius OA passes through A, B and C.`,
      ],
    }
  },
]
