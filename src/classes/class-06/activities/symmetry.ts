/*
 * Builds two symmetry tasks, one on reflecting points in a line and one on the symmetries of a
 * rectangle. Both take their measurements from the shared givens, and the drawings kept under the
 * same task names call the same helpers with n. The wording fixes everything else, such as the
 * position of Q, so a change there has to be made in the picture too.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const mirrorImages: ActivityRow = [
  'm6-reflect-grid',
  'draw',
  9,
  n => {
    // The only number that varies here. P′ lies as far to the right, so PP′ is twice this: 4
    // squares give 8. Q stays 1 square from the line, which keeps QQ′ at 2. The first two values
    // of room match the spread of the points, 2 × away across and 3 squares up.
    const away = given.fromMirror(n)
    return {
      room: [2 * away, 3, 'squared'],
      question: [
        `खानों वाले कागज़ पर एक खड़ी दर्पण रेखा m खींचें। P उससे ${away} खाने बाईं ओर है। Q उससे 1 खाना बाईं ओर और P से 3 खाने ऊपर है। प्रतिबिंब P′ और Q′ बनाएँ। PP′ और QQ′ कितने खाने लंबे हैं?`,
        `Draw an upright mirror line m on squared paper. P is ${away} squares to its left. Q is 1 square to its left and 3 squares higher than P. Draw the images P′ and Q′. How many squares long are PP′ and QQ′?`,
      ],
      solution: [
        `प्रतिबिंब दर्पण रेखा की दूसरी ओर उतनी ही दूर होता है, जितनी दूर बिंदु है। P′ रेखा से ${away} खाने दाईं ओर, P की ऊँचाई पर है। Q′ रेखा से 1 खाना दाईं ओर, Q की ऊँचाई पर है। PP′ = ${2 * away} खाने और QQ′ = 2 खाने हैं। दर्पण रेखा PP′ और QQ′, दोनों को बीच में और समकोण पर काटती है।`,
        `An image is as far from the mirror line as its point, but on the other side. P′ is ${away} squares to the right of the line, level with P. Q′ is 1 square to the right, level with Q. PP′ = ${2 * away} squares and QQ′ = 2 squares. The mirror line cuts both PP′ and QQ′ in the middle, at right angles.`,
      ],
    }
  },
]

export const foldAndTurn: ActivityRow = [
  'm6-rotation-and-reflection',
  'reasoning',
  9,
  n => {
    // The solution needs length to be greater than width. Equal sides would make a square, with 4
    // lines of symmetry, a matching quarter turn and diagonals that are lines of symmetry, so
    // every answer below would be wrong.
    const { length, width } = given.card(n)
    return {
      question: [
        `एक आयत ${length} सेमी लंबा और ${width} सेमी चौड़ा है। उसकी सममिति रेखाएँ बनाएँ। 0° और 360° के बीच का वह कोण बताएँ, जिससे आयत को उसके केंद्र पर घुमाने पर वह पहले जैसा दिखता है। क्या उसका विकर्ण सममिति रेखा है?`,
        `A rectangle is ${length} cm long and ${width} cm wide. Draw its lines of symmetry. Which turn about its centre, between 0° and 360°, makes it look the same as before? Is a diagonal a line of symmetry?`,
      ],
      solution: [
        `${length} और ${width} बराबर नहीं हैं, इसलिए यह वर्ग नहीं है। इसकी 2 सममिति रेखाएँ हैं, जो आमने-सामने की भुजाओं के मध्य-बिंदुओं से होकर जाती हैं। 180° घुमाने पर यह पहले जैसा दिखता है। विकर्ण सममिति रेखा होता, तो उस पर मोड़ने से लंबी भुजा छोटी भुजा को ठीक-ठीक ढक लेती। पर दोनों की लंबाई अलग है। इसलिए विकर्ण सममिति रेखा नहीं है।`,
        `${length} and ${width} are different, so this is not a square. It has 2 lines of symmetry, through the midpoints of opposite sides. A turn of 180° makes it look the same. If a diagonal were a line of symmetry, a fold along it would put a long side exactly on a short side. But their lengths are different. So a diagonal is not a line of symmetry.`,
      ],
    }
  },
]
