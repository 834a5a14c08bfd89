/*
 * Supplies one bilingual formula collection on probabilities of events, which the formulas list in
 * index.ts picks up by name. Text that differs by language is a pair, Hindi first and English
 * second, while a formula that reads the same in both is a plain string. Each row holds a label,
 * its formula and a worked example.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The difference row works because A splits into the disjoint parts A−B and A∩B. The plain sum for
 * P(A∪B) needs exclusive events: with P(A) = 0.5, P(B) = 0.4 and P(A∩B) = 0.2 it would count the
 * overlap twice, giving 0.9 instead of 0.7.
 */
export const eventAlgebra = {
  slug: 'event-algebra',
  chapter: 14,
  name: ['घटनाओं का बीजगणित', 'event algebra'],
  rule: ['परस्पर अपवर्जी घटनाओं के लिए P(A∩B)=0।', 'P(A∩B)=0 in mutually exclusive events.'],
  tip: [
    'पूरी प्रतिदर्श समष्टि S की प्रायिकता 1 है। परिमित प्रतिदर्श समष्टि में किसी घटना की प्रायिकता उसके सभी परिणामों की प्रायिकताओं का योग है।',
    'The whole sample space S has probability 1. In a finite sample space, the probability of an event is the sum of the probabilities of its outcomes.',
  ],
  rows: [
    [
      ['पूरक घटना की प्रायिकता P(A′)', 'Complement event P(A′)'],
      '1−P(A)',
      ['P(A) = 0.8 हो, तो P(A′) = 1 − 0.8 = 0.2।', 'If P(A) = 0.8, then P(A′) = 1 − 0.8 = 0.2.'],
    ],
    [
      'P(A−B)',
      'P(A)−P(A∩B)',
      [
        'P(A) = 0.7 और P(A∩B) = 0.2 हों, तो P(A−B) = 0.7 − 0.2 = 0.5।',
        'If P(A) = 0.7 and P(A∩B) = 0.2, then P(A−B) = 0.7 − 0.2 = 0.5.',
      ],
    ],
    [
      ['परस्पर अपवर्जी घटनाओं के लिए P(A∪B)', 'P(A∪B) for mutually exclusive events'],
      'P(A)+P(B)',
      [
        'पासे पर 1 और 2 एक साथ नहीं आते, इसलिए 1 या 2 आने की प्रायिकता 1/6 + 1/6 = 1/3 है।',
        'A die cannot show 1 and 2 at once, so the probability of 1 or 2 is 1/6 + 1/6 = 1/3.',
      ],
    ],
    [
      ['A और B में से किसी के भी घटित न होने की प्रायिकता', 'Probability that neither A nor B happens'],
      '1−P(A∪B)',
      [
        'कम से कम एक के घटित होने की प्रायिकता 0.6 हो, तो किसी के भी घटित न होने की प्रायिकता 1 − 0.6 = 0.4 है।',
        'If the probability that at least one happens is 0.6, the probability that neither happens is 1 − 0.6 = 0.4.',
      ],
    ],
    [
      [
        'परस्पर अपवर्जी और निःशेष घटनाओं Eᵢ की प्रायिकताओं का योग',
        'Sum of the probabilities of mutually exclusive and exhaustive events Eᵢ',
      ],
      '1',
      ['निष्पक्ष पासे के छह परिणामों के लिए 6 × 1/6 = 1।', 'The six outcomes of a fair die give 6 × 1/6 = 1.'],
    ],
  ],
} as const satisfies Collection
