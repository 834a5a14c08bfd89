/*
 * Builds a task on the probability of a union, with tickets whose numbers are multiples of 2 or of
 * 3. The counts come from one number n and fill the Hindi and English texts alike.
 */
import type { ActivityRow } from '../../kit/activities'

export const multiplesOfTwoOrThree: ActivityRow = [
  's11-event-union-proof',
  'proof',
  14,
  n => {
    // A total of 6n makes the halves, thirds and sixths whole, so the fractions 1/2, 1/3, 1/6 and
    // 2/3 typed into the solution hold for each positive whole n. The last count must stay equal
    // to twos + threes − sixes. With n = 5 there are 30 tickets, and 15 + 10 − 5 = 20.
    const [all, twos, threes, sixes, either] = [6 * n, 3 * n, 2 * n, n, 4 * n]
    return {
      question: [
        `1 से ${all} तक की संख्याओं वाली पर्चियों में से एक यादृच्छया निकाली जाती है। A: संख्या 2 का गुणज है। B: संख्या 3 का गुणज है। समुच्चयों से समझाएँ कि P(A∪B) = P(A) + P(B) − P(A∩B) क्यों है, और P(A∪B) निकालें।`,
        `One of the tickets numbered 1 to ${all} is drawn at random. A: the number is a multiple of 2. B: the number is a multiple of 3. Use the sets to explain why P(A∪B) = P(A) + P(B) − P(A∩B), and find P(A∪B).`,
      ],
      solution: [
        `A में ${twos}, B में ${threes} और A∩B में, यानी 6 के गुणजों में, ${sixes} पर्चियाँ हैं। A और B की पर्चियाँ जोड़ने पर A∩B की पर्चियाँ दो बार गिनी जाती हैं, इसलिए उन्हें एक बार घटाते हैं: ${twos} + ${threes} − ${sixes} = ${either}। हर पर्ची के निकलने की संभावना समान है, इसलिए ${all} से भाग देने पर प्रायिकताएँ मिलती हैं: P(A∪B) = P(A) + P(B) − P(A∩B) = 1/2 + 1/3 − 1/6 = ${either}/${all} = 2/3 है। 6 का गुणज दोनों घटनाओं में है, इसलिए वे परस्पर अपवर्जी नहीं हैं।`,
        `A has ${twos} tickets, B has ${threes}, and A∩B, the multiples of 6, has ${sixes}. Adding the tickets of A and of B counts those of A∩B twice, so they are subtracted once: ${twos} + ${threes} − ${sixes} = ${either}. All tickets are equally likely, so dividing by ${all} gives the probabilities: P(A∪B) = P(A) + P(B) − P(A∩B) = 1/2 + 1/3 − 1/6 = ${either}/${all} = 2/3. A multiple of 6 belongs to both events, so they are not mutually exclusive.`,
      ],
    }
  },
]
