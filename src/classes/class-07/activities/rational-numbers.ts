/*
 * Builds two tasks on negative fractions: finding numbers between two of them, and testing a claim
 * about subtraction. Both builders derive a finer denominator from a first one, so that the
 * fractions can be compared or added by their numerators. Fractions are written as text and are
 * not reduced, which keeps the common denominator visible.
 */
import type { ActivityRow } from '../../kit/activities'

export const twoBetween: ActivityRow = [
  'm7-rational-between',
  'calculate',
  { haryana: 8 },
  n => {
    const parts = n + 2
    // Tripling the denominator turns the ends into −6 and −3 over the finer one, which leaves
    // exactly two numerators, −5 and −4, in between. Doubling would leave only one.
    const finer = 3 * parts
    // The larger numerator comes first, because with negative fractions it is the smaller number.
    // For n = 3 the chain is −2/5 < −5/15 < −4/15 < −1/5, where the ends equal −6/15 and −3/15.
    const chain = `−2/${parts} < −5/${finer} < −4/${finer} < −1/${parts}`
    return {
      question: [
        `−2/${parts} और −1/${parts} के बीच की 2 परिमेय संख्याएँ निकालें। चारों संख्याओं को बढ़ते क्रम में लिखें। बीच की और संख्याएँ कैसे मिल सकती हैं?`,
        `Find 2 rational numbers between −2/${parts} and −1/${parts}. Write all four numbers in increasing order. How can you find more numbers between them?`,
      ],
      solution: [
        `अंश और हर को 3 से गुणा करें: −2/${parts} = −6/${finer} और −1/${parts} = −3/${finer} है। इनके बीच −5/${finer} और −4/${finer} हैं। बढ़ता क्रम ${chain} है। 3 की जगह और बड़ी संख्या से गुणा करने पर बीच में और संख्याएँ मिलती हैं।`,
        `Multiply the numerators and denominators by 3: −2/${parts} = −6/${finer} and −1/${parts} = −3/${finer}. Between them are −5/${finer} and −4/${finer}. In increasing order: ${chain}. Multiplying by a number larger than 3 gives more numbers in between.`,
      ],
    }
  },
]

export const minusNegative: ActivityRow = [
  'm7-rational-subtract',
  'reasoning',
  { haryana: 8 },
  n => {
    // Cycles through denominators 3 to 8; n = 4 gives 7.
    const parts = (n % 6) + 3
    // Twice the denominator makes the number taken away half as large as the first, so the result
    // stays below zero and disproves the claim. With 7 parts, −2/14 + 1/14 = −1/14, which is
    // larger than −1/7 but still negative.
    const finer = 2 * parts
    return {
      question: [
        `−1/${parts} − (−1/${finer}) का मान निकालें। क्या यह कथन सही है: “ऋणात्मक संख्या घटाने पर हमेशा धनात्मक संख्या मिलती है”?`,
        `Work out −1/${parts} − (−1/${finer}). Is this claim true: “Subtracting a negative number always gives a positive number”?`,
      ],
      solution: [
        `−1/${parts} − (−1/${finer}) = −1/${parts} + 1/${finer} = −2/${finer} + 1/${finer} = −1/${finer} है। यह −1/${parts} से बड़ा है, पर अब भी ऋणात्मक है। इसलिए कथन गलत है। ऋणात्मक संख्या घटाने पर मान बढ़ता है, पर वह हमेशा धनात्मक नहीं हो जाता।`,
        `−1/${parts} − (−1/${finer}) = −1/${parts} + 1/${finer} = −2/${finer} + 1/${finer} = −1/${finer}. This is larger than −1/${parts}, but it is still negative. So the claim is false. Subtracting a negative number makes a number larger, but not always positive.`,
      ],
    }
  },
]
