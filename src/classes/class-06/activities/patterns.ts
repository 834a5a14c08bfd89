/*
 * Builds three tasks about growing patterns: a square of dots, a triangle of dots and a shape
 * whose segments multiply. Each function settles on a size, derives the list of counts from it,
 * and prints the list together with the total or last value and a general rule. The square takes
 * its size from the shared givens, which the matching drawing also reads, so text and picture
 * agree for the same n. The other two get theirs from scaled and from a remainder.
 */
import { type ActivityRow, scaled } from '../../kit/activities'
import { series, upTo } from '../../kit/numbers'
import * as given from '../givens'

export const oddSquare: ActivityRow = [
  'm6-odd-square-drawing',
  'draw',
  1,
  n => {
    // Must come from the same call as the drawing of this task; a size worked out separately here
    // could disagree with the dots on paper.
    const side = given.dotsAlong(n)
    // Layer t adds t dots on each of two edges and shares the corner, hence 2t − 1. A side of 4
    // gives 1, 3, 5, 7, which add up to 16.
    const layers = upTo(side).map(layer => 2 * layer - 1)
    return {
      room: [side, side],
      question: [
        `${side} × ${side} बिंदुओं का एक वर्ग बनाएँ। एक कोने के बिंदु को एक रंग दें। फिर उससे सटी L जैसी हर परत को अलग रंग दें। हर परत में कितने बिंदु हैं? परतों से कुल बिंदु निकालने का नियम लिखें।`,
        `Draw a square of ${side} × ${side} dots. Colour the dot in one corner. Then give every L-shaped layer around it a colour of its own. How many dots does each layer have? Write a rule that gives the total from the layers.`,
      ],
      solution: [
        `पहले बिंदु से शुरू करें, तो परतों में ${series(layers)} बिंदु हैं। हर नई परत से वर्ग की भुजा में 1 बिंदु बढ़ता है। इसलिए कुल बिंदु ${series(layers, ' + ')} = ${side} × ${side} = ${side * side} हैं। नियम: पहली t विषम संख्याओं का योग t² होता है।`,
        `Starting with the first dot, the layers have ${series(layers)} dots. Every new layer makes the side of the square 1 dot longer. So the total is ${series(layers, ' + ')} = ${side} × ${side} = ${side * side}. The rule: the first t odd numbers add up to t².`,
      ],
    }
  },
]

export const dotTriangle: ActivityRow = [
  'm6-triangular-explain',
  'reasoning',
  1,
  (n, level) => {
    const rows = scaled(n, level)
    // Always whole, because one of two neighbouring numbers is even. With 5 rows the rectangle
    // holds 5 × 6 = 30 dots and the triangle 15; a sixth row would make 21.
    const total = (rows * (rows + 1)) / 2
    const rowsOfDots = series(upTo(rows))
    return {
      question: [
        `बिंदुओं के एक त्रिभुज की पंक्तियों में ${rowsOfDots} बिंदु हैं। कुल कितने बिंदु हैं? ऐसे दो त्रिभुज जोड़कर एक आयत बनाएँ और उससे अपना उत्तर समझाएँ।`,
        `A triangle of dots has rows of ${rowsOfDots} dots. How many dots are there in all? Put two such triangles together to make a rectangle, and use it to explain your answer.`,
      ],
      solution: [
        `दूसरे त्रिभुज को उलटकर पहले से सटाएँ। आयत में ${rows} पंक्तियाँ बनती हैं और हर पंक्ति में ${rows + 1} बिंदु होते हैं, यानी ${rows} × ${rows + 1} = ${2 * total} बिंदु। एक त्रिभुज उसका आधा है, इसलिए उसमें ${2 * total} ÷ 2 = ${total} बिंदु हैं। अगली पंक्ति में ${rows + 1} बिंदु आएँगे और कुल ${total + rows + 1} बिंदु हो जाएँगे।`,
        `Turn the second triangle upside down and put it beside the first. The rectangle has ${rows} rows of ${rows + 1} dots, which is ${rows} × ${rows + 1} = ${2 * total} dots. One triangle is half of it, so it has ${2 * total} ÷ 2 = ${total} dots. The next row would add ${rows + 1} dots and make ${total + rows + 1} in all.`,
      ],
    }
  },
]

export const growingShape: ActivityRow = [
  'm6-shape-growth',
  'calculate',
  1,
  n => {
    // Stays between 2 and 5, which limits the largest count to 3 × 4^5 = 3072.
    const steps = (n % 4) + 2
    // Counting from stage 0 includes the starting shape and makes the index equal to the stage, so
    // counts[steps] is the last entry. n = 1 gives 3, 12, 48, 192. Starting at 1 would leave that
    // lookup undefined.
    const counts = upTo(steps, 0).map(stage => 3 * 4 ** stage)
    return {
      question: [
        `एक आकृति 3 रेखाखंडों से शुरू होती है। हर चरण में हर रेखाखंड की जगह 4 छोटे रेखाखंड आ जाते हैं। शुरुआत से चरण ${steps} तक रेखाखंडों की संख्याएँ लिखें। चरण ${steps} में कितने रेखाखंड हैं?`,
        `A shape begins with 3 line segments. At every stage, 4 smaller segments take the place of each segment. Write the number of segments from the beginning to stage ${steps}. How many are there at stage ${steps}?`,
      ],
      solution: [
        `हर चरण में संख्या 4 गुनी हो जाती है। संख्याएँ ${counts.join(', ')} हैं। चरण ${steps} में ${counts[steps]} रेखाखंड हैं। नियम: 3 से शुरू करके k बार 4 से गुणा करें। चरण k में 3 × 4^k रेखाखंड होते हैं।`,
        `At every stage the number becomes 4 times as large: ${counts.join(', ')}. Stage ${steps} has ${counts[steps]} segments. The rule: start with 3 and multiply k times by 4. Stage k has 3 × 4^k segments.`,
      ],
    }
  },
]
