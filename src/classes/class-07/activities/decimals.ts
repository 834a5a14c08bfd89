/*
 * Builds four written tasks on decimals. Each row holds an identifier, a kind, an object keyed by
 * ncert and haryana, and a builder that turns n, and for the rope also level, into a question and
 * a solution. Both come as pairs, Hindi first and English second, filled from the same constants
 * so that the two languages agree. Many figures in the texts are fixed, so a formula can change
 * only together with the sentences that rely on it.
 */
import { type ActivityRow, decimal, scaled } from '../../kit/activities'

export const moreDigits: ActivityRow = [
  'm7-decimal-comparison',
  'reasoning',
  { ncert: 3, haryana: 2 },
  n => {
    // Cycles through 1 to 9: n = 8 gives 9 and n = 9 starts again at 1. The endings .75 and .8 are
    // fixed in the texts, so the gap stays 80 − 75 = 5 hundredths whatever the whole part is.
    const whole = (n % 9) + 1
    return {
      question: [
        `मीना कहती है कि ${whole}.75 > ${whole}.8 है, क्योंकि 75 > 8 है। स्थानीय मान से बताएँ कि कौन-सी संख्या बड़ी है और कितनी बड़ी है।`,
        `Meena says that ${whole}.75 is larger than ${whole}.8, because 75 > 8. Use place value to find which number is larger, and by how much.`,
      ],
      solution: [
        `${whole}.8 = ${whole}.80 है। दोनों संख्याओं का पूर्ण भाग ${whole} है। ${whole}.80 में 80 सौवें भाग हैं और ${whole}.75 में 75 सौवें भाग। इसलिए ${whole}.8 बड़ी संख्या है। अंतर 80 − 75 = 5 सौवें भाग, यानी 0.05 है।`,
        `${whole}.8 = ${whole}.80. The whole part of both numbers is ${whole}. ${whole}.80 has 80 hundredths and ${whole}.75 has 75 hundredths. So ${whole}.8 is larger. The difference is 80 − 75 = 5 hundredths, that is 0.05.`,
      ],
    }
  },
]

export const joinedRope: ActivityRow = [
  'm7-decimal-measurement',
  'word',
  { ncert: 3, haryana: 2 },
  (n, level) => {
    // The piece cut off is written with metres − 1 in front, so metres must be at least 1. The
    // whole parts then differ by exactly 1 and the result does not depend on metres: for 7, 7.75 −
    // 6.60 = 1.15 and 1.15 + 0.85 = 2.00. That is why 2 m and 200 cm can stand as plain text in
    // the solution.
    const metres = scaled(n, level)
    return {
      question: [
        `एक रस्सी ${metres}.75 मीटर लंबी है। उसमें से ${metres - 1}.6 मीटर काट दी गई। फिर उसमें 0.85 मीटर रस्सी जोड़ी गई। अब उसकी लंबाई मीटर में कितनी है और सेमी में कितनी?`,
        `A rope is ${metres}.75 m long. ${metres - 1}.6 m is cut off. Then a piece of 0.85 m is joined on. How long is the rope now, in metres and in centimetres?`,
      ],
      solution: [
        `दोनों संख्याओं में दशमलव बिंदु के बाद 2 अंक लिखें और बिंदुओं को एक-दूसरे के नीचे रखकर घटाएँ: ${metres}.75 − ${metres - 1}.60 = 1.15 मीटर। फिर 1.15 + 0.85 = 2.00 मीटर। 1 मीटर = 100 सेमी, इसलिए रस्सी 2 मीटर, यानी 200 सेमी लंबी है।`,
        `Write both numbers with 2 digits after the point and subtract with the points below each other: ${metres}.75 − ${metres - 1}.60 = 1.15 m. Then 1.15 + 0.85 = 2.00 m. 1 m = 100 cm, so the rope is 2 m long, which is 200 cm.`,
      ],
    }
  },
]

export const areaOfMat: ActivityRow = [
  'm7-decimal-area',
  'draw',
  { ncert: 12, haryana: 2 },
  n => {
    const length = n / 10 + 0.5
    // The same area in square metres and in square centimetres, where 12000 is 1.2 × 10000. For n
    // = 3 the side is 0.8 m, which gives 0.96 and 9600, matching 80 × 120 in the solution.
    // Products such as 1.2 * length can carry a binary rounding error, so they pass through
    // decimal before they enter the text.
    const [metres, centimetres] = [decimal(1.2 * length), decimal(12000 * length)]
    return {
      question: [
        `एक आयताकार चटाई की भुजाएँ ${decimal(length)} मीटर और 1.2 मीटर की हैं। उसका चित्र बनाएँ और क्षेत्रफल निकालें। फिर सेमी में गणना करके जाँचें। वर्ग सेमी को वर्ग मीटर में बदलने के लिए 100 से भाग देना गलत क्यों है?`,
        `A rectangular mat has sides of ${decimal(length)} m and 1.2 m. Sketch it and find its area. Check your answer by calculating in centimetres. Why is it wrong to divide by 100 to change square centimetres into square metres?`,
      ],
      solution: [
        `क्षेत्रफल ${decimal(length)} × 1.2 = ${metres} वर्ग मीटर है। सेमी में यह ${decimal(100 * length)} × 120 = ${centimetres} वर्ग सेमी है। 1 वर्ग मीटर में 100 × 100 = 10000 वर्ग सेमी होते हैं। इसलिए 100 से नहीं, 10000 से भाग देते हैं: ${centimetres} ÷ 10000 = ${metres} मिलता है।`,
        `The area is ${decimal(length)} × 1.2 = ${metres} square metres. In centimetres it is ${decimal(100 * length)} × 120 = ${centimetres} square cm. 1 square metre has 100 × 100 = 10000 square cm. So divide by 10000, not by 100: ${centimetres} ÷ 10000 = ${metres}.`,
      ],
    }
  },
]

export const lentilPrice: ActivityRow = [
  'm7-decimal-unit-cost',
  'word',
  { ncert: 12, haryana: 2 },
  n => {
    // Every amount is a whole multiple of a, so no price needs paise: 3a ÷ 0.75 = 4a and 4a × 2.5
    // = 10a. For n = 1, a is 6, and the texts show ₹18, then 1800 ÷ 75 = 24 and ₹60.
    const a = n + 5
    return {
      question: [
        `0.75 किग्रा दाल ₹${3 * a} की है। 1 किग्रा दाल और 2.5 किग्रा दाल कितने की होगी? 0.75 से भाग देने से पहले दोनों संख्याओं को 100 से गुणा क्यों कर सकते हैं?`,
        `0.75 kg of lentils costs ₹${3 * a}. What do 1 kg and 2.5 kg cost? Why may you multiply both numbers by 100 before you divide by 0.75?`,
      ],
      solution: [
        `${3 * a} ÷ 0.75 = ${300 * a} ÷ 75 = ${4 * a}, इसलिए 1 किग्रा दाल ₹${4 * a} की है। 2.5 किग्रा दाल ${4 * a} × 2.5 = ₹${10 * a} की है। भाग को भिन्न की तरह देखें: अंश और हर, दोनों को 100 से गुणा करने पर मान नहीं बदलता।`,
        `${3 * a} ÷ 0.75 = ${300 * a} ÷ 75 = ${4 * a}, so 1 kg costs ₹${4 * a}. 2.5 kg cost ${4 * a} × 2.5 = ₹${10 * a}. Think of the division as a fraction: multiplying the numerator and the denominator by 100 does not change its value.`,
      ],
    }
  },
]
