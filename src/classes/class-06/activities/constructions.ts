/*
 * Builds drawing activities for rectangles and circles made with ruler, protractor and compass.
 * The measurements come from the shared givens for n, and the same values fill the question, the
 * steps of the solution and the room entry that goes with the drawing. The written steps are
 * fixed, so they hold only for measurements with which the figure can really be drawn.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const fromTwoSides: ActivityRow = [
  'm6-rectangle-construction',
  'draw',
  8,
  n => {
    // These are the two sides AB and BC. Only the length enters room, since its second entry is
    // set by the protractor and not by the width. The closing check compares opposite sides and
    // the diagonals, which shows up an angle that is slightly off.
    const { length, width } = given.rectangle(n)
    return {
      room: [length, 5], // the protractor marks the right angle so high
      question: [
        `पैमाने और चाँदे से आयत ABCD बनाएँ, जिसमें AB = ${length} सेमी और BC = ${width} सेमी हो। रचना के चरण लिखें। जाँचने के लिए दोनों विकर्ण नापें।`,
        `Use a ruler and a protractor to draw the rectangle ABCD with AB = ${length} cm and BC = ${width} cm. Write down the steps. Measure both diagonals as a check.`,
      ],
      solution: [
        `AB = ${length} सेमी खींचें। A और B पर AB के एक ही ओर 90° के कोण बनाती किरणें खींचें। उन पर AD = BC = ${width} सेमी नापें और C को D से मिलाएँ। जाँच: चारों कोण 90° के हों, AB = CD, AD = BC और विकर्ण AC = BD हों। नापने में थोड़ा-सा अंतर आ सकता है।`,
        `Draw AB = ${length} cm. At A and at B, draw rays at 90° on the same side of AB. Mark AD = BC = ${width} cm on them and join C to D. Check: all four angles are 90°, AB = CD, AD = BC, and the diagonals AC and BD are equal. Small errors in measuring are normal.`,
      ],
    }
  },
]

export const fromDiagonal: ActivityRow = [
  'm6-rectangle-side-diagonal',
  'draw',
  8,
  n => {
    // The diagonal must be longer than the side, or the arc around A does not cross the
    // perpendicular at B and there is no point C. With a side of 6 cm and a diagonal of 10 cm, for
    // example, BC comes out as 8 cm by the Pythagorean theorem.
    const { side, diagonal } = given.sideAndDiagonal(n)
    // The diagonal is longer than either side of the rectangle, so using it in both directions
    // leaves enough space without working out BC.
    return {
      room: [diagonal, diagonal],
      question: [
        `एक आयत ABCD की भुजा AB = ${side} सेमी और विकर्ण AC = ${diagonal} सेमी है। यह आयत बनाएँ। परकार से C की जगह कैसे पता चलती है?`,
        `A rectangle ABCD has the side AB = ${side} cm and the diagonal AC = ${diagonal} cm. Construct it. How does the compass find the place of C?`,
      ],
      solution: [
        `AB खींचें और B पर AB का लंब बनाएँ। A को केंद्र मानकर ${diagonal} सेमी त्रिज्या का चाप लगाएँ। चाप लंब को C पर काटता है, इसलिए AC ठीक ${diagonal} सेमी है। A से BC के समांतर और C से AB के समांतर रेखा खींचें। वे D पर मिलती हैं। सभी कोण समकोण हैं, इसलिए ABCD आयत है।`,
        `Draw AB and a perpendicular to AB at B. Draw an arc with centre A and radius ${diagonal} cm. It meets the perpendicular at C, so AC is exactly ${diagonal} cm. Draw a parallel to BC through A and a parallel to AB through C. They meet at D. All angles are right angles, so ABCD is a rectangle.`,
      ],
    }
  },
]

export const equallyFar: ActivityRow = [
  'm6-circle-locus',
  'reasoning',
  8,
  n => {
    // The radius sets both the compass opening and the length of the diameter, so 3 cm leads to an
    // answer of 6 cm.
    const radius = given.radius(n)
    // The full circle measures one diameter each way, hence twice the radius in both entries.
    return {
      room: [2 * radius, 2 * radius],
      question: [
        `एक बिंदु O लगाएँ। वह आकृति बनाएँ, जिसका हर बिंदु O से ठीक ${radius} सेमी दूर हो। क्या उसके अंदर का कोई बिंदु भी O से ${radius} सेमी दूर है? एक व्यास खींचें और उसकी लंबाई बताएँ।`,
        `Mark a point O. Draw the shape made by all the points that are exactly ${radius} cm from O. Is any point inside it also ${radius} cm from O? Draw a diameter and give its length.`,
      ],
      solution: [
        `परकार को ${radius} सेमी खोलें और O को केंद्र मानकर वृत्त बनाएँ। केवल वृत्त के बिंदु O से ठीक ${radius} सेमी दूर हैं। अंदर का हर बिंदु O के ज़्यादा पास है। व्यास O से होकर जाता है और 2 × ${radius} = ${2 * radius} सेमी लंबा है।`,
        `Open the compass to ${radius} cm and draw a circle with centre O. Only the points on the circle are exactly ${radius} cm from O. Every point inside is nearer to O. A diameter passes through O and is 2 × ${radius} = ${2 * radius} cm long.`,
      ],
    }
  },
]
