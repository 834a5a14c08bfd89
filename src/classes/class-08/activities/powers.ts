/*
 * Builds class 8 tasks on exponents: zero and negative powers, lengths in powers of ten, and
 * simplifying an expression in powers of 3. Each function derives its base, coefficient or
 * exponent from n and puts it into the Hindi and English texts. The laws of exponents are spelled
 * out there step by step, and computed values complete the lines.
 */
import { type ActivityRow, decimal } from '../../kit/activities'

/**
 * The proof divides by n³, so n must not be 0. For n = 5 it shows 5⁰ = 1 and 5⁻² = 1/25. The
 * raised exponents are fixed characters, and n * n supplies the value of n².
 */
export const powersBelowOne: ActivityRow = [
  'm8-zero-negative-exponents',
  'proof',
  { ncert: 2, haryana: 10 },
  n => ({
    question: [
      `घातांकों के भाग के नियम से समझाएँ कि ${n}⁰ = 1 और ${n}⁻² = 1/${n * n} क्यों है। आधार 0 पर यह नियम क्यों नहीं लगता?`,
      `Use the quotient law of exponents to explain why ${n}⁰ = 1 and ${n}⁻² = 1/${n * n}. Why does this not work for the base 0?`,
    ],
    solution: [
      `किसी शून्येतर संख्या को उसी से भाग देने पर 1 मिलता है, इसलिए ${n}³/${n}³ = 1 है। नियम से यह ${n}³⁻³ = ${n}⁰ भी है, इसलिए ${n}⁰ = 1 है। इसी तरह ${n}¹/${n}³ = 1/${n}² = 1/${n * n} है और नियम से यह ${n}¹⁻³ = ${n}⁻² है। आधार 0 हो, तो हर में 0 आता है, और 0 से भाग नहीं दे सकते।`,
      `Any number except 0 divided by itself is 1, so ${n}³/${n}³ = 1. By the law this is also ${n}³⁻³ = ${n}⁰, so ${n}⁰ = 1. In the same way ${n}¹/${n}³ = 1/${n}² = 1/${n * n}, and by the law this is ${n}¹⁻³ = ${n}⁻². With the base 0 there would be a 0 in the denominator, and you cannot divide by 0.`,
    ],
  }),
]

export const smallLengths: ActivityRow = [
  'm8-scientific-scale',
  'case',
  { ncert: 2, haryana: 10 },
  n => {
    // The coefficient runs from 2 to 8 for whole n from 0 up, a single digit as scientific
    // notation needs. For n = 10 it is 5, and the lengths are 0.0005 m and 0.05 m. Both lengths
    // share the coefficient, so it cancels and the leaf is 100 times as long for every n.
    const a = (n % 7) + 2
    return {
      question: [
        `रेत का एक कण ${a} × 10⁻⁴ मीटर लंबा है और एक पत्ती ${a} × 10⁻² मीटर लंबी। दोनों लंबाइयाँ दशमलव में लिखें। पत्ती कण से कितने गुना लंबी है? राजू कहता है कि घातांक −4 है, इसलिए कण की लंबाई ऋणात्मक है। वह कहाँ गलत है?`,
        `A grain of sand is ${a} × 10⁻⁴ m long, and a leaf is ${a} × 10⁻² m long. Write both lengths as decimals. How many times as long as the grain is the leaf? Raju says that the length of the grain is negative, because the exponent is −4. Where is he wrong?`,
      ],
      solution: [
        `कण ${a}/10000 = ${decimal(a / 10000)} मीटर लंबा और पत्ती ${a}/100 = ${decimal(a / 100)} मीटर लंबी है। 10⁻² ÷ 10⁻⁴ = 10² = 100 है, इसलिए पत्ती 100 गुना लंबी है। ऋणात्मक घातांक से व्युत्क्रम मिलता है: 10⁻⁴ = 1/10000 है, जो छोटा है, पर धनात्मक है। दोनों लंबाइयाँ धनात्मक हैं।`,
        `The grain is ${a}/10000 = ${decimal(a / 10000)} m long and the leaf ${a}/100 = ${decimal(a / 100)} m. 10⁻² ÷ 10⁻⁴ = 10² = 100, so the leaf is 100 times as long. A negative exponent means a reciprocal: 10⁻⁴ = 1/10000, which is small but positive. Both lengths are positive.`,
      ],
    }
  },
]

export const powersOfThree: ActivityRow = [
  'm8-exponent-expression',
  'calculate',
  { ncert: 2, haryana: 10 },
  n => {
    // The exponent runs from 2 to 5 for whole n from 0 up, and the whole expression shrinks to
    // 3^(power − 1), since 2 × power − 1 − power = power − 1. For n = 7 power is 5: 10 − 1 − 5 = 4
    // and the answer is 81. At power 2, doubling the exponent and adding 2 to it agree, so the
    // example could not show the mistake that the warning is about.
    const power = (n % 4) + 2
    const [warningHi, warningEn] =
      power === 2 // where both give 4
        ? ['', '']
        : [
            ' ध्यान दें: वर्ग करने से घातांक 2 गुना होता है, उसमें 2 नहीं जुड़ता।',
            ' Take care: squaring multiplies the exponent by 2. It does not add 2 to it.',
          ]
    // The warnings begin with a space because the solutions attach them directly after the full
    // stop of the last sentence.
    return {
      question: [
        `(3^${power})² × 3⁻¹ ÷ 3^${power} को 3 की एक ही घात के रूप में लिखें। पहले कोष्ठक हटाएँ, फिर घातांक जोड़ें और घटाएँ।`,
        `Write (3^${power})² × 3⁻¹ ÷ 3^${power} as a single power of 3. First remove the bracket, then add and subtract the exponents.`,
      ],
      solution: [
        `घात की घात निकालने पर घातांक गुणा होते हैं: (3^${power})² = 3^${2 * power} है। गुणा में घातांक जुड़ते हैं और भाग में घटते हैं: ${2 * power} + (−1) − ${power} = ${power - 1} है। उत्तर 3^${power - 1} = ${3 ** (power - 1)} है।${warningHi}`,
        `For a power of a power, multiply the exponents: (3^${power})² = 3^${2 * power}. To multiply powers, add the exponents; to divide, subtract them: ${2 * power} + (−1) − ${power} = ${power - 1}. The answer is 3^${power - 1} = ${3 ** (power - 1)}.${warningEn}`,
      ],
    }
  },
]
