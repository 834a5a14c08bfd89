/*
 * Supplies ruler-and-compass exercises: a perpendicular bisector, a halved angle and an angle of
 * 60°. Each function derives one measurement from n, uses it throughout the question and the
 * solution, and returns room, a pair of numbers for the drawing, next to the texts. The steps and
 * the congruence proofs are the same for every n; just the measurement changes.
 */
import { type ActivityRow, decimal } from '../../kit/activities'
import * as given from '../givens'

export const perpendicularBisector: ActivityRow = [
  'm7-perpendicular-bisector',
  'draw',
  { ncert: 14 },
  n => {
    // The solution asks for a radius above half of this length, because arcs of a smaller radius
    // around A and B would not meet. For 6 cm the opening must exceed 3 cm. The room grows with
    // the segment.
    const length = given.segment(n)
    return {
      room: [length, length + 2],
      question: [
        `AB = ${length} सेमी खींचें। केवल पैमाने और परकार से AB का लंब समद्विभाजक बनाएँ। उस पर कोई बिंदु P लें। PA = PB क्यों है?`,
        `Draw AB = ${length} cm. Construct its perpendicular bisector with only a ruler and a compass. Take any point P on it. Why is PA = PB?`,
      ],
      solution: [
        `परकार को ${length / 2} सेमी से ज़्यादा खोलें। A से और B से उसी त्रिज्या के चाप AB के ऊपर और नीचे लगाएँ। जहाँ चाप कटते हैं, उन दोनों बिंदुओं को मिलाएँ। यह रेखा AB को मध्य-बिंदु M पर काटती है। AM = BM है, PM दोनों त्रिभुजों की भुजा है और M पर समकोण हैं। SAS नियम से त्रिभुज PAM और PBM सर्वांगसम हैं, इसलिए PA = PB है। P बिंदु M ही हो, तो भी PA = PB है, क्योंकि M मध्य-बिंदु है।`,
        `Open the compass to more than ${length / 2} cm. With this radius, draw arcs around A and around B, above and below AB. Join the two points where the arcs cross. The line meets AB at its midpoint M. AM = BM, PM is a side of both triangles, and there are right angles at M. By the SAS rule the triangles PAM and PBM are congruent, so PA = PB. If P is M itself, PA = PB because M is the midpoint.`,
      ],
    }
  },
]

export const halvedAngle: ActivityRow = [
  'm7-angle-bisector-construction',
  'draw',
  { ncert: 14 },
  n => {
    // The angle moves in steps of 5°, so an odd n gives a half angle that is not whole: n = 5
    // gives 65° and 32.5°. That is why the half goes through decimal before it is printed. The
    // angle stays below 180° while n is under 28.
    const angle = 40 + 5 * n
    return {
      room: [6, 5], // a protractor marks its angles so far from O
      question: [
        `चाँदे से ∠AOB = ${angle}° बनाएँ। फिर केवल पैमाने और परकार से इसके 2 बराबर भाग करें। यह रचना सही क्यों है?`,
        `Draw ∠AOB = ${angle}° with a protractor. Then divide it into 2 equal parts with only a ruler and a compass. Why does the construction work?`,
      ],
      solution: [
        `O से एक चाप लगाएँ, जो भुजाओं को P और Q पर काटे। P और Q से बराबर त्रिज्या के चाप लगाएँ, जो कोण के अंदर R पर मिलें। OR को मिलाएँ। OP = OQ और PR = QR है, और OR दोनों त्रिभुजों की भुजा है। SSS नियम से त्रिभुज OPR और OQR सर्वांगसम हैं। इसलिए दोनों कोण ${angle} ÷ 2 = ${decimal(angle / 2)} डिग्री के हैं।`,
        `Draw an arc around O that cuts the arms at P and Q. Draw arcs of equal radius around P and Q that meet at R inside the angle. Join OR. OP = OQ and PR = QR, and OR is a side of both triangles. By the SSS rule the triangles OPR and OQR are congruent. So each angle is ${angle} ÷ 2 = ${decimal(angle / 2)} degrees.`,
      ],
    }
  },
]

export const sixtyDegrees: ActivityRow = [
  'm7-sixty-degree-construction',
  'draw',
  { ncert: 14 },
  n => {
    // The remainder keeps the side between 3 and 6 cm for any whole n from 0 upwards, and the
    // lengths repeat after four values: 7 gives 6 cm, 8 gives 3 cm.
    const length = (n % 4) + 3
    // An equilateral triangle is only about 0.87 times as high as its side, so a square of this
    // side holds it.
    return {
      room: [length, length],
      question: [
        `AB = ${length} सेमी खींचें। चाँदे के बिना A पर 60° का कोण बनाएँ। समबाहु त्रिभुज से समझाएँ कि यह कोण 60° का ही क्यों है।`,
        `Draw AB = ${length} cm. Construct an angle of 60° at A without a protractor. Use an equilateral triangle to explain why it is exactly 60°.`,
      ],
      solution: [
        `परकार को ${length} सेमी खोलकर A से और B से चाप लगाएँ। वे C पर मिलते हैं। AC और BC को मिलाएँ। AB = BC = CA = ${length} सेमी है, इसलिए त्रिभुज ABC समबाहु है और उसके तीनों कोण बराबर हैं। उनका योग 180° है, इसलिए हर कोण 180° ÷ 3 = 60° का है।`,
        `Open the compass to ${length} cm and draw arcs around A and around B. They meet at C. Join AC and BC. AB = BC = CA = ${length} cm, so triangle ABC is equilateral and its angles are equal. They add up to 180°, so each is 180° ÷ 3 = 60°.`,
      ],
    }
  },
]
