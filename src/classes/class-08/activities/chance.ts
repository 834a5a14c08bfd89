/*
 * Generates a class 8 exercise on complementary probabilities and on the belief that a run of even
 * numbers makes an odd one due.
 */
import type { ActivityRow } from '../../kit/activities'

export const fourEvenDraws: ActivityRow = [
  'm8-probability-complement',
  'case',
  { haryana: 4 },
  n => {
    // An even number of cards starting at 1 splits into n even and n odd ones, so both
    // probabilities are exactly 1/2. With n = 5 there are 10 cards and each chance is 5/10. An odd
    // total such as 7 would give 3 even and 4 odd cards.
    const cards = 2 * n
    return {
      question: [
        `1 से ${cards} तक की संख्याओं वाले ${cards} कार्डों में से 1 कार्ड यादृच्छया निकाला जाता है। सम संख्या आने की और विषम संख्या आने की प्रायिकता निकालें। हर बार कार्ड वापस रखा गया और लगातार 4 बार सम संख्या आई। क्या अब विषम संख्या ही आएगी?`,
        `1 card is drawn at random from ${cards} cards numbered 1 to ${cards}. Find the probability of an even number and of an odd number. The card is put back each time, and 4 draws in a row have been even. Must the next one be odd?`,
      ],
      solution: [
        `${cards} कार्डों में ${n} सम और ${n} विषम हैं। दोनों की प्रायिकता ${n}/${cards} = 1/2 है और उनका योग 1 है। अगली बार विषम संख्या आना पक्का नहीं है। कार्ड वापस रखने पर हर बार वही ${cards} कार्ड होते हैं, इसलिए विषम संख्या की प्रायिकता फिर 1/2 ही है। पहले क्या निकला, इसका अगली बार पर कोई असर नहीं पड़ता।`,
        `Of the ${cards} cards, ${n} are even and ${n} are odd. Each probability is ${n}/${cards} = 1/2, and together they make 1. The next one need not be odd. With the card put back there are the same ${cards} cards every time, so the probability of odd is 1/2 again. Earlier draws have no influence on the next one.`,
      ],
    }
  },
]
