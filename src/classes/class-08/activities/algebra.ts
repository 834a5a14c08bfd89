/*
 * Generates class 8 algebra exercises with full solutions, covering identities, products,
 * equations, factorising and division. Each row is a tuple whose position gives the meaning: an
 * id, a kind of task, a record of numbers and finally a function that turns n into texts. The
 * function derives all varying coefficients from n, or from n and a level, so the question, the
 * solution and its check stay consistent in both languages. The Hindi text comes first in each
 * pair and the English second.
 */
import { type ActivityRow, scaled } from '../../kit/activities'

/**
 * The four areas come from cutting both sides at the same place, so the two rectangles are equal
 * and merge into 2nx. With n = 3 the parts are x², 3x, 3x and 9, and x² + 9 misses 6x.
 */
export const squareOfSum: ActivityRow = [
  'm8-identity-area-proof',
  'draw',
  { ncert: 6, haryana: 8 },
  n => ({
    room: [4, 4],
    question: [
      `x + ${n} भुजा का एक वर्ग बनाएँ। हर भुजा को x और ${n} में बाँटकर वर्ग के 4 भाग करें। उनके क्षेत्रफलों से (x + ${n})² का विस्तार लिखें। x² + ${n * n} में क्या छूट जाता है?`,
      `Draw a square with sides of x + ${n}. Divide each side into x and ${n}, so that the square has 4 parts. Use their areas to expand (x + ${n})². What does x² + ${n * n} leave out?`,
    ],
    solution: [
      `चारों भागों के क्षेत्रफल x², ${n}x, ${n}x और ${n * n} हैं। इसलिए (x + ${n})² = x² + ${2 * n}x + ${n * n} है। x² + ${n * n} में दोनों आयत छूट जाते हैं, जिनका कुल क्षेत्रफल ${2 * n}x है।`,
      `The areas of the four parts are x², ${n}x, ${n}x and ${n * n}. So (x + ${n})² = x² + ${2 * n}x + ${n * n}. x² + ${n * n} leaves out the two rectangles, which together have an area of ${2 * n}x.`,
    ],
  }),
]

export const differenceOfSquares: ActivityRow = [
  'm8-difference-squares',
  'proof',
  { ncert: 6, haryana: [8, 12] },
  n => {
    // For n from 0 upwards b cycles through 2 to 5 and a is at least 20, so b² is easy to work out
    // and a − b stays positive.
    const [a, b] = [20 + n, (n % 4) + 2]
    // The question shows just these two factors, and the pupil has to find a halfway between them.
    // With n = 3, a is 23 and b is 5, so 28 × 18 = 529 − 25 = 504.
    const [sum, difference] = [a + b, a - b]
    return {
      question: [
        `वितरण गुण से सिद्ध करें कि (a + b)(a − b) = a² − b² है। इसकी मदद से ${sum} × ${difference} का मान निकालें।`,
        `Use the distributive property to prove that (a + b)(a − b) = a² − b². Then use it to work out ${sum} × ${difference}.`,
      ],
      solution: [
        `(a + b)(a − b) = a² − ab + ab − b² = a² − b² है, क्योंकि −ab और +ab कट जाते हैं। ${sum} और ${difference} के ठीक बीच में ${a} है: ${sum} = ${a} + ${b} और ${difference} = ${a} − ${b} है। इसलिए ${sum} × ${difference} = ${a}² − ${b}² = ${a * a} − ${b * b} = ${sum * difference} होता है।`,
        `(a + b)(a − b) = a² − ab + ab − b² = a² − b², because −ab and +ab cancel. Halfway between ${sum} and ${difference} is ${a}: ${sum} = ${a} + ${b} and ${difference} = ${a} − ${b}. So ${sum} × ${difference} = ${a}² − ${b}² = ${a * a} − ${b * b} = ${sum * difference}.`,
      ],
    }
  },
]

export const twoBrackets: ActivityRow = [
  'm8-binomial-product',
  'calculate',
  { ncert: 6, haryana: 8 },
  n => {
    // The coefficient of x is the sum of the two constants, n + (n + 2), and the last term is
    // their product. With n = 3 this gives x² + 8x + 15.
    const [middle, last] = [2 * n + 2, n * (n + 2)]
    // This is the value of the brackets at x = 2, worked out separately from the expanded form.
    // For n = 3 it is 5 × 7 = 35, which matches 4 + 16 + 15. The 2 is also written into the texts,
    // so another test value needs changes in both places.
    const value = (n + 2) * (n + 4)
    return {
      question: [
        `(x + ${n})(x + ${n + 2}) का गुणनफल निकालें और समान पद जोड़ें। x = 2 रखकर अपना उत्तर जाँचें।`,
        `Multiply out (x + ${n})(x + ${n + 2}) and combine the like terms. Check your answer with x = 2.`,
      ],
      solution: [
        `पहले कोष्ठक के हर पद को दूसरे कोष्ठक के हर पद से गुणा करें: x² + ${n + 2}x + ${n}x + ${last} = x² + ${middle}x + ${last} मिलता है। x = 2 पर यह 4 + ${2 * middle} + ${last} = ${value} है। कोष्ठकों से भी ${n + 2} × ${n + 4} = ${value} आता है।`,
        `Multiply every term of the first bracket by every term of the second: x² + ${n + 2}x + ${n}x + ${last} = x² + ${middle}x + ${last}. For x = 2 this is 4 + ${2 * middle} + ${last} = ${value}. The brackets give ${n + 2} × ${n + 4} = ${value} too.`,
      ],
    }
  },
]

export const cardStall: ActivityRow = [
  'm8-business-equation',
  'case',
  { ncert: 13, haryana: 2 },
  n => {
    // Each card earns ₹9 − ₹5 = ₹4, and 20n ÷ 4 = 5n, so the stall breaks even at a whole number
    // of cards. With n = 6 the cost is ₹120 and the answer 30 cards. The prices stand in the texts
    // as plain numbers, so changing one means working out this pair again.
    const [fixed, fewest] = [20 * n, 5 * n]
    return {
      question: [
        `मेले में कार्ड की दुकान लगाने का खर्च ₹${fixed} है। एक कार्ड बनाने में ₹5 लगते हैं और वह ₹9 में बिकता है। x कार्ड बिकने पर कितना लाभ होगा? घाटा न हो, इसके लिए कम से कम कितने कार्ड बिकने चाहिए?`,
        `A card stall at a fair costs ₹${fixed}. Each card costs ₹5 to make and sells for ₹9. What is the profit when x cards are sold? What is the smallest number of cards that must be sold so that there is no loss?`,
      ],
      solution: [
        `बिक्री से 9x रुपये मिलते हैं और खर्च 5x + ${fixed} रुपये है। लाभ 9x − 5x − ${fixed} = 4x − ${fixed} रुपये है। घाटा न हो, इसके लिए 4x ≥ ${fixed}, यानी x ≥ ${fewest} होना चाहिए। ${fewest} कार्ड बिकने पर लाभ ₹0 है और हर अगले कार्ड से ₹4 बढ़ता है। यहाँ माना है कि बनाए हुए सभी कार्ड बिक जाते हैं।`,
        `The sales bring 9x rupees, and the costs are 5x + ${fixed} rupees. The profit is 9x − 5x − ${fixed} = 4x − ${fixed} rupees. There is no loss when 4x ≥ ${fixed}, that is x ≥ ${fewest}. With ${fewest} cards the profit is ₹0, and each further card adds ₹4. We assume that every card made is sold.`,
      ],
    }
  },
]

export const unknownOnBothSides: ActivityRow = [
  'm8-equation-both-sides',
  'calculate',
  { haryana: 2 },
  (n, level) => {
    // This is the one row here whose numbers also depend on the level. The equation holds together
    // for any a, since all its constants are multiples of it.
    const a = scaled(n, level)
    // Taking 3x away and adding a leaves 2x = 4a, so x is 2a. With a = 7, 5x − 7 = 3x + 21 gives x
    // = 14, and both sides come to 63.
    const answer = 2 * a
    return {
      question: [
        `5x − ${a} = 3x + ${3 * a} को हल करें। हर चरण दोनों पक्षों पर करें और अंत में उत्तर जाँचें।`,
        `Solve 5x − ${a} = 3x + ${3 * a}. Do every step on both sides, and check your answer at the end.`,
      ],
      solution: [
        `दोनों पक्षों से 3x घटाएँ: 2x − ${a} = ${3 * a} मिलता है। दोनों पक्षों में ${a} जोड़ें: 2x = ${4 * a} मिलता है। दोनों पक्षों को 2 से भाग दें: x = ${answer} मिलता है। जाँच: 5 × ${answer} − ${a} = ${9 * a} और 3 × ${answer} + ${3 * a} = ${9 * a} बराबर हैं।`,
        `Subtract 3x from both sides: 2x − ${a} = ${3 * a}. Add ${a} to both sides: 2x = ${4 * a}. Divide both sides by 2: x = ${answer}. Check: 5 × ${answer} − ${a} = ${9 * a} and 3 × ${answer} + ${3 * a} = ${9 * a}.`,
      ],
    }
  },
]

/**
 * The constant term must be the product of the two coefficients, or the groups would share no
 * bracket. With n = 3, xy + 3x + 4y + 12 becomes x(y + 3) + 4(y + 3) = (x + 4)(y + 3). Because n
 * and n + 1 differ, swapping them between the brackets gives a wrong result.
 */
export const grouping: ActivityRow = [
  'm8-factor-grouping',
  'calculate',
  { haryana: 12 },
  n => ({
    question: [
      `xy + ${n}x + ${n + 1}y + ${n * (n + 1)} के पदों को समूहों में रखकर गुणनखंड करें। गुणा करके जाँचें।`,
      `Factorise xy + ${n}x + ${n + 1}y + ${n * (n + 1)} by grouping the terms. Check by multiplying.`,
    ],
    solution: [
      `पहले 2 पदों में x और बाकी 2 पदों में ${n + 1} सार्व है: x(y + ${n}) + ${n + 1}(y + ${n}) मिलता है। अब y + ${n} दोनों समूहों में है, इसलिए गुणनखंड (x + ${n + 1})(y + ${n}) हैं। इन्हें गुणा करने पर वही 4 पद वापस मिलते हैं।`,
      `The first 2 terms share x, and the other 2 terms share ${n + 1}: x(y + ${n}) + ${n + 1}(y + ${n}). Now both groups share y + ${n}, so the factors are (x + ${n + 1})(y + ${n}). Multiplying them gives the same 4 terms back.`,
    ],
  }),
]

/**
 * The factor n cancels from both terms, so the answer is 2x + 3y whatever n is. With n = 4 the
 * task reads (8x²y + 12xy²) ÷ 4xy. The condition that x and y are not zero belongs to the task, as
 * the solution refers back to it.
 */
export const termByTerm: ActivityRow = [
  'm8-polynomial-division',
  'calculate',
  { haryana: 12 },
  n => ({
    question: [
      `x और y शून्य नहीं हैं। (${2 * n}x²y + ${3 * n}xy²) ÷ ${n}xy का मान निकालें। हर पद को भाग क्यों देना पड़ता है?`,
      `x and y are not zero. Work out (${2 * n}x²y + ${3 * n}xy²) ÷ ${n}xy. Why must every term be divided?`,
    ],
    solution: [
      `${2 * n}x²y ÷ ${n}xy = 2x और ${3 * n}xy² ÷ ${n}xy = 3y है, इसलिए उत्तर 2x + 3y है। भाजक पूरे योग को भाग देता है, इसलिए योग के हर पद को भाग देना पड़ता है। x या y शून्य हो, तो भाजक 0 हो जाता है और भाग नहीं दे सकते।`,
      `${2 * n}x²y ÷ ${n}xy = 2x and ${3 * n}xy² ÷ ${n}xy = 3y, so the answer is 2x + 3y. The whole sum is divided, so each of its terms is divided. If x or y were zero, the divisor would be 0, and you cannot divide by it.`,
    ],
  }),
]
