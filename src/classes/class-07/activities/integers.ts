/*
 * Builds two tasks on multiplying negative integers: a falling temperature, and a proof that a
 * product of two negatives is positive. The first derives its temperatures from scaled(n, level),
 * the second needs n alone. Minus signs in front of inserted values are mostly typed into the
 * texts, so those values are expected to be positive.
 */
import { type ActivityRow, scaled } from '../../kit/activities'

export const coldNight: ActivityRow = [
  'm7-integer-product-context',
  'word',
  { ncert: 10, haryana: 1 },
  (n, level) => {
    const start = scaled(n, level)
    // The fall is 3 °C in each of n hours. With a start of 20 and n = 4 the change is −12, the
    // night 8 °C and the morning 13 °C. The solution ends by saying that a negative change need
    // not give a negative temperature, and the numbers show this only while start is larger than
    // 3n.
    const night = start - 3 * n
    return {
      question: [
        `शाम को तापमान ${start} °C था। फिर ${n} घंटे तक वह हर घंटे 3 °C गिरा। सुबह वह 5 °C बढ़ा। गिरावट को ऋणात्मक संख्या के गुणा के रूप में लिखें। गिरने के बाद और सुबह तापमान कितना था?`,
        `In the evening it was ${start} °C. Then the temperature fell by 3 °C an hour for ${n} hours. In the morning it rose by 5 °C. Write the fall as a product with a negative number. What was the temperature after the fall, and in the morning?`,
      ],
      solution: [
        `कुल बदलाव ${n} × (−3) = ${-3 * n} °C है। गिरने के बाद तापमान ${start} − ${3 * n} = ${night} °C था। सुबह वह ${night} + 5 = ${night + 5} °C था। बदलाव ऋणात्मक होने का मतलब यह नहीं कि तापमान भी ऋणात्मक हो।`,
        `The change is ${n} × (−3) = ${-3 * n} °C. After the fall it was ${start} − ${3 * n} = ${night} °C. In the morning it was ${night} + 5 = ${night + 5} °C. A negative change does not mean that the temperature itself is negative.`,
      ],
    }
  },
]

/**
 * The proof multiplies −n by 2 + (−2), which is 0, and splits the product. For n = 4 this reads −8
 * + (−4) × (−2) = 0, so the unknown product must be 8. The texts type the minus before n, so a
 * negative n would print two signs.
 */
export const minusTimesMinus: ActivityRow = [
  'm7-negative-product-proof',
  'proof',
  { ncert: 10, haryana: 1 },
  n => ({
    question: [
      `(−${n}) × (−2) धनात्मक क्यों है? केवल चिह्नों का नियम न दोहराएँ। वितरण गुण से समझाएँ।`,
      `Why is (−${n}) × (−2) positive? Do not just repeat the rule of signs: explain it with the distributive property.`,
    ],
    solution: [
      `2 + (−2) = 0 है, इसलिए (−${n}) × (2 + (−2)) = 0 है। वितरण गुण से यह (−${n}) × 2 + (−${n}) × (−2) = −${2 * n} + (−${n}) × (−2) के बराबर है। −${2 * n} में ${2 * n} जोड़ने पर ही 0 मिलता है। इसलिए (−${n}) × (−2) = ${2 * n} है।`,
      `2 + (−2) = 0, so (−${n}) × (2 + (−2)) = 0. By the distributive property this equals (−${n}) × 2 + (−${n}) × (−2) = −${2 * n} + (−${n}) × (−2). Only adding ${2 * n} to −${2 * n} gives 0. So (−${n}) × (−2) = ${2 * n}.`,
    ],
  }),
]
