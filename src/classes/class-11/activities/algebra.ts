/*
 * Builds five written algebra tasks, from conjugates in the Argand plane to the greatest product
 * for a fixed sum. Each row ends in a function that takes one number n and returns a question and
 * its worked solution, both as a pair of Hindi and English texts. The two languages are filled
 * from the same values, so they agree for a given n. The prose also states facts about those
 * values, such as a whole root or an equal bound, so formulas and wording have to be changed
 * together.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction, series, upTo } from '../../kit/numbers'

export const conjugatePoints: ActivityRow = [
  's11-complex-argand',
  'draw',
  4,
  n => {
    // The multiples of 3, 4 and 5 make |z| a whole number for a whole n, so the root in the
    // solution can be printed as solved. With n = 2 the point is (6, 8) and √(36 + 64) = 10.
    const [x, y, r] = [3 * n, 4 * n, 5 * n]
    // Serves both as z·z̄ and as the denominator of 1/z. With n = 2 it is 100, so the parts of 1/z
    // come from 6/100 and 8/100.
    const square = r * r
    return {
      question: [
        `z = ${x} + ${y}i और उसके संयुग्मी z̄ को सम्मिश्र तल में अंकित करें। |z|, z·z̄ और 1/z निकालें। संयुग्मी लेने पर बिंदु कहाँ जाता है?`,
        `Plot z = ${x} + ${y}i and its conjugate z̄ in the Argand plane. Find |z|, z·z̄ and 1/z. Where does taking the conjugate move a point?`,
      ],
      solution: [
        `z का बिंदु (${x}, ${y}) और z̄ का (${x}, −${y}) है। संयुग्मी लेने पर बिंदु का वास्तविक अक्ष में परावर्तन होता है। |z| = √(${x * x} + ${y * y}) = ${r} और z·z̄ = |z|² = ${square} है। z शून्य नहीं है, इसलिए 1/z = z̄/|z|² = (${x} − ${y}i)/${square} = ${fraction(x, square)} − ${fraction(y, square)}i है।`,
        `z is the point (${x}, ${y}) and z̄ is (${x}, −${y}). Taking the conjugate reflects a point in the real axis. |z| = √(${x * x} + ${y * y}) = ${r} and z·z̄ = |z|² = ${square}. z is not zero, so 1/z = z̄/|z|² = (${x} − ${y}i)/${square} = ${fraction(x, square)} − ${fraction(y, square)}i.`,
      ],
    }
  },
]

/**
 * The right bound 5n is chosen so that subtracting n and halving both leave whole ends. With n =
 * 3, −3 < 2x + 3 ≤ 15 becomes −6 < 2x ≤ 12 and then −3 < x ≤ 6. One sign is strict and the other
 * is not, which gives one empty and one filled circle. The minus sign is part of the text, so n
 * has to be positive.
 */
export const openAndClosedEnd: ActivityRow = [
  's11-inequality-number-line',
  'draw',
  5,
  n => ({
    question: [
      `−${n} < 2x + ${n} ≤ ${5 * n} को हल करें। हल को संख्या रेखा पर दिखाएँ: कौन-सा सिरा शामिल है और कौन-सा नहीं? −2 से भाग देने पर असमिका का चिह्न क्यों उलट जाता है?`,
      `Solve −${n} < 2x + ${n} ≤ ${5 * n}. Show the solution on a number line: which end belongs to it, and which does not? Why must the inequality sign be reversed when you divide by −2?`,
    ],
    solution: [
      `हर भाग में से ${n} घटाने पर −${2 * n} < 2x ≤ ${4 * n} मिलता है। 2 से भाग देने पर −${n} < x ≤ ${2 * n} मिलता है। हल (−${n}, ${2 * n}] है। −${n} शामिल नहीं है, इसलिए वहाँ खाली वृत्त बनाएँ। ${2 * n} शामिल है, इसलिए वहाँ भरा हुआ वृत्त बनाएँ। ऋणात्मक संख्या से भाग देने पर चिह्न बदलते हैं। संख्या रेखा पर संख्याएँ शून्य के दूसरी ओर चली जाती हैं, इसलिए उनका क्रम उलट जाता है: 2 < 4 है, पर −1 > −2 है।`,
      `Subtract ${n} from every part: −${2 * n} < 2x ≤ ${4 * n}. Divide by 2: −${n} < x ≤ ${2 * n}. The solution is (−${n}, ${2 * n}]. −${n} does not belong to it, so draw an empty circle there. ${2 * n} does, so draw a filled one. Dividing by a negative number changes the signs. The numbers go to the other side of zero on the number line, so their order is reversed: 2 < 4, but −1 > −2.`,
    ],
  }),
]

export const pickTwoBrackets: ActivityRow = [
  's11-binomial-coefficient-reason',
  'reasoning',
  7,
  n => {
    // Adding 2 keeps the power at 3 or more for n ≥ 1, so there is a further bracket that gives
    // the 1 in the explanation.
    const power = n + 2
    // One of two neighbouring whole numbers is even, so the half is whole. With n = 4 the power is
    // 6, the coefficient 6 × 5/2 = 15 and the sum of the coefficients 64.
    const coefficient = (power * (power - 1)) / 2
    return {
      question: [
        `(1 + x)^${power} के प्रसार में x² का गुणांक निकालें। समझाएँ कि वह ${power} कोष्ठकों में से 2 चुनने से क्यों मिलता है। x = 1 रखकर सभी गुणांकों का योग निकालें।`,
        `Find the coefficient of x² in the expansion of (1 + x)^${power}. Explain it by choosing 2 of the ${power} brackets. Put x = 1 to find the sum of all the coefficients.`,
      ],
      solution: [
        `x² पाने के लिए ठीक 2 कोष्ठकों से x और बाकी कोष्ठकों से 1 लेते हैं। ${power} में से 2 कोष्ठक C(${power}, 2) = ${power} × ${power - 1}/2 = ${coefficient} तरीकों से चुने जाते हैं। इसलिए x² का गुणांक ${coefficient} है। x = 1 पर हर पद अपने गुणांक के बराबर होता है, इसलिए सभी गुणांकों का योग (1 + 1)^${power} = 2^${power} = ${2 ** power} है।`,
        `To get x², we take x from exactly 2 brackets and 1 from the others. The 2 brackets can be chosen out of ${power} in C(${power}, 2) = ${power} × ${power - 1}/2 = ${coefficient} ways. So the coefficient of x² is ${coefficient}. For x = 1 each term equals its coefficient, so the sum of all the coefficients is (1 + 1)^${power} = 2^${power} = ${2 ** power}.`,
      ],
    }
  },
]

export const doublingDots: ActivityRow = [
  's11-gp-sum-derive',
  'proof',
  8,
  n => {
    // The exponent is one less than the stage, so stage 1 has 3 × 1 = 3 dots. With n = 3 the list
    // is 3, 6, 12.
    const dots = upTo(n).map(stage => 3 * 2 ** (stage - 1))
    // Doubling moves the terms one place along: 3 + 6 + 12 becomes 6 + 12 + 24. The terms in
    // between are therefore the same in both sums, which the cancelling step relies on. A ratio
    // other than 2 would break this.
    const [sum, doubled] = [
      series(dots, ' + '),
      series(
        dots.map(count => 2 * count),
        ' + ',
      ),
    ]
    // This is the last term of 2S, not of S, hence the exponent n and not n − 1. With n = 3 it is
    // 24, and S = 24 − 3 = 21.
    const last = 3 * 2 ** n
    return {
      question: [
        `एक पैटर्न के चरण 1 में 3 बिंदु हैं और हर अगले चरण में पिछले चरण के 2 गुने। चरण 1 से चरण ${n} तक कुल कितने बिंदु हैं? 2S − S से गुणोत्तर श्रेढ़ी के योग का सूत्र भी निकालें।`,
        `Stage 1 of a pattern has 3 dots, and every further stage has 2 times as many as the one before. How many dots are there in stages 1 to ${n} together? Use 2S − S to derive the formula for the sum of a geometric progression too.`,
      ],
      solution: [
        `कुल बिंदु S लें। S = ${sum} और 2S = ${doubled} है। घटाने पर बीच के सभी पद कट जाते हैं: 2S − S = ${last} − 3, यानी S = ${last - 3} है। पहला पद a, सार्व अनुपात r और पदों की संख्या m हो, तो इसी तरह rS − S = arᵐ − a होता है। इसलिए r ≠ 1 पर योग a(rᵐ − 1)/(r − 1) है। r = 1 पर सभी पद बराबर हैं और योग ma है।`,
        `Let S be the total. S = ${sum} and 2S = ${doubled}. Subtracting cancels all the terms in between: 2S − S = ${last} − 3, so S = ${last - 3}. With the first term a, the common ratio r and m terms, we get rS − S = arᵐ − a in the same way. So for r ≠ 1 the sum is a(rᵐ − 1)/(r − 1). For r = 1 all terms are equal, and the sum is ma.`,
      ],
    }
  },
]

export const greatestProduct: ActivityRow = [
  's11-am-gm-proof',
  'proof',
  8,
  n => {
    // Taking the sum as 4n makes its half whole, and the bound on √(ab) is that half. With n = 3
    // the sum is 12, the half 6 and the greatest product 36, reached at a = b = 6.
    const [sum, half] = [4 * n, 2 * n]
    return {
      question: [
        `a और b धनात्मक हैं। सिद्ध करें कि (a + b)/2 ≥ √(ab) है। दो धनात्मक संख्याओं का योग ${sum} हो, तो उनका गुणनफल ज़्यादा से ज़्यादा कितना हो सकता है, और कब?`,
        `a and b are positive. Prove that (a + b)/2 ≥ √(ab). If two positive numbers add up to ${sum}, what is the greatest product they can have, and when?`,
      ],
      solution: [
        `किसी वास्तविक संख्या का वर्ग ऋणात्मक नहीं होता, इसलिए (√a − √b)² = a + b − 2√(ab) ≥ 0 है। इससे (a + b)/2 ≥ √(ab) मिलता है। a + b = ${sum} हो, तो √(ab) ≤ ${half} है। दोनों पक्ष ऋणात्मक नहीं हैं, इसलिए वर्ग कर सकते हैं: ab ≤ ${half * half} है। बराबरी तभी होती है, जब √a = √b, यानी a = b = ${half} हो। सबसे बड़ा गुणनफल ${half * half} है।`,
        `The square of a real number is never negative, so (√a − √b)² = a + b − 2√(ab) ≥ 0. This gives (a + b)/2 ≥ √(ab). If a + b = ${sum}, then √(ab) ≤ ${half}. Neither side is negative, so we may square: ab ≤ ${half * half}. The two sides are equal only if √a = √b, that is a = b = ${half}. The greatest product is ${half * half}.`,
      ],
    }
  },
]
