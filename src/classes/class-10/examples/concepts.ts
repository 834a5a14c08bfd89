/*
 * Builds the concept card that finds cos α from sin α, with a question and worked steps in Hindi
 * and English. forTriples supplies a, b and c, and the card relies on a²+b²=c²: with 3, 4, 5 the
 * middle step is (25−9)/25=16/25, so the answer is fraction(4, 5).
 */
import type { Concepts } from '../../kit/concepts/concept'
import { forTriples } from '../../kit/concepts/triples'
import { fraction } from '../../kit/numbers'

export const concepts: Concepts = {
  'g10-trig-identity': forTriples((a, b, c) => ({
    question: [
      `α न्यून कोण है और sin α=${a}/${c} है। cos α का यथार्थ मान ज्ञात करें।`,
      `The angle α is acute and sin α=${a}/${c}. Find the exact value of cos α.`,
    ],
    answer: fraction(b, c),
    steps: [
      [
        'सर्वसमिका sin²α+cos²α=1 लगाएँ, क्योंकि उसमें sin और cos दोनों हैं।',
        'Use the identity sin²α+cos²α=1, which links sine and cosine.',
      ],
      `cos²α=1−${a}²/${c}²=(${c}²−${a}²)/${c}²=${b}²/${c}²`,
      [
        `न्यून कोण का cos धनात्मक होता है, इसलिए धनात्मक वर्गमूल लें: cos α=${b}/${c}।`,
        `The cosine of an acute angle is positive, so take the positive square root: cos α=${b}/${c}.`,
      ],
    ],
  })),
}
