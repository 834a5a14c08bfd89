/*
 * Builds one task in two parts: powers of 2 joined by the exponent laws, and a count of millions
 * written in standard form.
 */
import { type ActivityRow, decimal } from '../../kit/activities'

export const onePower: ActivityRow = [
  'm7-exponent-laws',
  'calculate',
  { haryana: 11 },
  n => {
    // Gives exponents from 2 to 5. The net change from × 2³ and ÷ 2² is + 1, so the answers run
    // from 2^3 = 8 to 2^6 = 64.
    const power = (n % 4) + 2
    // Standard form needs a factor of at least 1 and below 10. One-digit n keeps six zeros, so
    // 7000000 is 7 × 10^6, and two-digit n needs seven, so 12000000 is 1.2 × 10^7. This covers n
    // from 1 to 99; at 100 the factor would reach 10.
    const zeros = n < 10 ? 6 : 7
    const [a, unit] = [decimal((1000000 * n) / 10 ** zeros), 10 ** zeros]
    const standard = `${1000000 * n} = ${a} × ${unit} = ${a} × 10^${zeros}`
    return {
      question: [
        `(2^${power} × 2³) ÷ 2² को 2 की एक ही घात के रूप में लिखें और उसका मान निकालें। फिर ${1000000 * n} को मानक रूप a × 10^k में लिखें, जिसमें a कम से कम 1 और 10 से छोटा हो।`,
        `Write (2^${power} × 2³) ÷ 2² as a single power of 2 and find its value. Then write ${1000000 * n} in standard form a × 10^k, where a is at least 1 and less than 10.`,
      ],
      solution: [
        `आधार एक ही हो, तो गुणा में घातांक जोड़ते हैं और भाग में घटाते हैं: ${power} + 3 − 2 = ${power + 1} होता है। इसलिए उत्तर 2^${power + 1} = ${2 ** (power + 1)} है। मानक रूप: ${standard} है।`,
        `With the same base, exponents are added when you multiply and subtracted when you divide: ${power} + 3 − 2 = ${power + 1}. So the answer is 2^${power + 1} = ${2 ** (power + 1)}. The standard form: ${standard}.`,
      ],
    }
  },
]
