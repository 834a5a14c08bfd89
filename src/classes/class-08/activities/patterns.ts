/*
 * Builds a drawing task in which the middle ninth of every remaining square is removed stage after
 * stage. It works out from n how many stages to ask about, then how many squares remain and what
 * fraction of the whole they cover.
 */
import type { ActivityRow } from '../../kit/activities'

export const holesInSquares: ActivityRow = [
  'm8-fractal-repetition',
  'draw',
  { ncert: 11 },
  n => {
    // The stage runs from 1 to 3 for whole n from 0 up, which keeps the powers small. For n = 7 it
    // is 2, so 8 × 8 = 64 squares remain, each 1/81 of the whole, or 64/81 together. From stage 2
    // on the solution writes out the product, and at stage 1 there is nothing to multiply.
    const stages = (n % 3) + 1
    const [left, all] = [8 ** stages, 9 ** stages]
    return {
      room: [10, 5],
      question: [
        `एक वर्ग को 3 × 3 बराबर वर्गों में बाँटकर बीच का वर्ग हटा दें। यह चरण 1 है। हर अगले चरण में बचे हुए हर वर्ग के साथ यही करें। चरण 1 और चरण 2 का चित्र बनाएँ। चरण ${stages} के बाद कितने छोटे वर्ग बचेंगे? वे पूरे वर्ग का कितना भाग हैं?`,
        `Divide a square into 3 × 3 equal squares and remove the one in the middle. This is stage 1. At every further stage do the same with each square that is left. Draw stage 1 and stage 2. How many small squares are left after stage ${stages}? What fraction of the whole square are they?`,
      ],
      solution: [
        `हर चरण में एक वर्ग से 8 छोटे वर्ग बचते हैं। चरण ${stages} के बाद ${stages === 1 ? '' : `${Array(stages).fill(8).join(' × ')} = `}${left} वर्ग बचेंगे। हर चरण में नए वर्ग का क्षेत्रफल पिछले वर्ग का 1/9 होता है, इसलिए अब हर छोटा वर्ग पूरे वर्ग का 1/${all} भाग है। कुल ${left}/${all} भाग बचता है। यही नियम बार-बार और भी छोटे वर्गों पर लगता है।`,
        `At every stage, 8 smaller squares are left from each square. After stage ${stages} there are ${stages === 1 ? '' : `${Array(stages).fill(8).join(' × ')} = `}${left} squares. At every stage a new square has 1/9 of the area of the one before, so each small square is now 1/${all} of the whole. In all, ${left}/${all} of the whole square is left. The same rule is used again and again on smaller and smaller squares.`,
      ],
    }
  },
]
