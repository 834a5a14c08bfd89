/*
 * Holds one table of probability rules as plain data, with no logic. Texts come as pairs, Hindi
 * first and English second, and a plain string stands where both languages share the same
 * notation.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The rows mark both ends of the range 0 ≤ P(E) ≤ 1: 6/6 = 1 when every outcome is favourable, 0/6
 * = 0 when none is. The complement row follows from the rule, 1 − 0.3 = 0.7, so its example must
 * change along with its label.
 */
export const eventBasics = {
  slug: 'event-basics',
  chapter: 14,
  name: ['पूरक, निश्चित और असंभव घटनाएँ', 'Complementary, certain and impossible events'],
  rule: ['0 ≤ P(E) ≤ 1 और P(Ē)=1−P(E)।', '0 ≤ P(E) ≤ 1 and P(E ̄ )=1−P(E) .'],
  tip: [
    'किसी प्रयोग के परिणाम परिमित और समप्रायिक हों, तो सभी प्रारंभिक घटनाओं की प्रायिकताओं का योग 1 होता है।',
    'With finitely many equally likely outcomes, the probabilities of all elementary outcomes add up to 1.',
  ],
  rows: [
    [['P(E)=0.3 हो, तो P(Ē)', 'P(E)=0.3 then P(E ̄)'], '0.7', '1 − 0.3 = 0.7'],
    [
      ['निश्चित घटना की प्रायिकता P(S)', 'certain event P(S)'],
      '1',
      ['पासे पर 1 से 6 तक की कोई संख्या आना निश्चित है: 6/6 = 1।', 'A die is certain to show a number from 1 to 6: 6/6 = 1.'],
    ],
    [
      ['असंभव घटना की प्रायिकता P(∅)', 'impossible event P(∅)'],
      '0',
      [
        'छह फलकों वाले पासे पर 7 नहीं आ सकता। अनुकूल परिणाम 0 हैं, इसलिए प्रायिकता 0/6 = 0 है।',
        'A six-sided die cannot show 7. There are 0 favourable outcomes, so the probability is 0/6 = 0.',
      ],
    ],
    [
      ['निष्पक्ष सिक्के पर चित आने की प्रायिकता', 'Probability of heads in a fair coin'],
      '1/2',
      [
        'दो समप्रायिक परिणामों में से एक चित है, इसलिए प्रायिकता 1/2 है।',
        'Heads is one of two equally likely outcomes, so the probability is 1/2.',
      ],
    ],
  ],
} as const satisfies Collection
