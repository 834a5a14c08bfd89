/*
 * Builds a question on the addition rule from counts among 40 equally likely outcomes.
 */
import { probability } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const probabilityUnion: Topic = {
  id: 'g11-probability-union',
  name: ['प्रायिकता का योग नियम', 'Addition rule for probability'],
  rule: 'P(A ∪ B) = P(A) + P(B) − P(A ∩ B)',
  tip: [
    'दो घटनाओं की प्रायिकताएँ जोड़ने के बाद उनके सर्वनिष्ठ भाग की प्रायिकता एक बार घटाएँ।',
    'After adding the probabilities of two events, subtract the probability of their overlap once.',
  ],
  make(r) {
    // The overlap is at most 5 and b at least 6, so it fits inside both events. The union is at
    // most 15 + 14 − 2 = 27, below 40. For 10, 8 and 3 it is 15.
    const both = r(2, 5)
    const a = r(8, 15)
    const b = r(6, 14)
    const union = a + b - both
    return probability(
      [
        `40 समप्रायिक परिणामों में से ${a} घटना A में, ${b} घटना B में और ${both} दोनों में हैं। P(A ∪ B) कितनी है?`,
        `Among 40 equally likely outcomes, ${a} belong to A, ${b} to B and ${both} to both. What is P(A ∪ B)?`,
      ],
      union,
      40,
      [
        `अनुकूल परिणाम ${a} + ${b} − ${both} = ${union} हैं। P(A ∪ B)`,
        `The favourable outcomes are ${a} + ${b} − ${both} = ${union}. So P(A ∪ B)`,
      ],
    )
  },
}
