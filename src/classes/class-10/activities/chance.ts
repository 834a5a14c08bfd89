/*
 * Defines one probability exercise in which n selects a dice sum, and the matching ordered pairs
 * are listed, counted and turned into a probability out of 36.
 */
import type { ActivityRow } from '../../kit/activities'
import { simplified, upTo } from '../../kit/numbers'

export const sumOfDice: ActivityRow = [
  's10-dice-sample-space',
  'draw',
  14,
  n => {
    // For a non-negative whole n the remainder keeps the sum between 2 and 11, so at least one
    // pair exists. n = 17 gives 9.
    const sum = (n % 10) + 2
    const pairs = upTo(6)
      .map(first => [first, sum - first])
      .filter(([, second]) => second >= 1 && second <= 6)
    const listed = pairs.map(pair => `(${pair.join(', ')})`).join(', ')
    return {
      room: [10, 6],
      question: [
        `दो निष्पक्ष पासे एक साथ फेंके जाते हैं। 6 × 6 की सारणी बनाकर उसमें वे क्रमित युग्म दिखाएँ, जिनका योग ${sum} है। उनकी संख्या और योग ${sum} आने की प्रायिकता निकालें। सभी योगों की प्रायिकता बराबर क्यों नहीं है?`,
        `Two fair dice are thrown together. Draw a 6 × 6 table and mark the ordered pairs with the sum ${sum}. How many are there, and what is the probability of the sum ${sum}? Why are the sums not all equally likely?`,
      ],
      solution: [
        `सारणी में 6 × 6 = 36 समप्रायिक युग्म हैं। योग ${sum} वाले युग्मों की संख्या ${pairs.length} है: ${listed}। प्रायिकता ${simplified(pairs.length, 36)} है। अलग-अलग योग अलग-अलग संख्या में युग्मों से बनते हैं: योग 2 केवल (1, 1) से बनता है, पर योग 7 के 6 युग्म हैं।`,
        `The table has 6 × 6 = 36 equally likely pairs. The number of pairs with the sum ${sum} is ${pairs.length}: ${listed}. The probability is ${simplified(pairs.length, 36)}. Different sums come from different numbers of pairs: the sum 2 only from (1, 1), but the sum 7 from 6 pairs.`,
      ],
    }
  },
]
