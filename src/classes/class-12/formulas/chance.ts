/*
 * Holds the revision data for conditional probability as one constant object, with a main rule, a
 * tip and rows that run from prompt to result to worked example. The closing "as const satisfies
 * Collection" checks the shape yet keeps the exact literal types, which a plain type annotation
 * would widen.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The conditions in the prompts keep each conditional probability defined, since P(B|A) divides by
 * P(A). The total probability and Bayes rows share one setting, so their numbers must change
 * together: 1/2×0.8=0.4 and 1/2×0.6=0.3 add up to 0.7, and the first share of that is 0.4/0.7=4/7.
 * Three events need the triple product besides the pairs. Toss two fair coins and take "first is
 * heads", "second is heads" and "both agree": each pair has probability 1/4, as independence asks,
 * but all three together also have 1/4, not 1/8.
 */
export const probabilityRules = {
  slug: 'probability-rules',
  chapter: 13,
  name: ['गुणन नियम, स्वतंत्रता और संपूर्ण प्रायिकता', 'Multiplication, independence and total probability'],
  rule: ['P(A∩B)=P(A)P(B|A), यदि P(A)>0।', 'P(A∩B)=P(A)P(B|A), if P(A)>0 .'],
  tip: [
    'स्वतंत्र घटनाओं में एक के घटित होने से दूसरी की प्रायिकता नहीं बदलती। विभाजन की घटनाएँ परस्पर अपवर्जी होती हैं और उनका सम्मिलन S है।',
    'When one of two independent events occurs, the probability of the other does not change. The events of a partition are mutually exclusive, and their union is S.',
  ],
  rows: [
    [
      'P(A′|B), P(B)>0',
      '1−P(A|B)',
      ['P(A|B) = 0.4 हो, तो P(A′|B) = 1 − 0.4 = 0.6।', 'If P(A|B) = 0.4, then P(A′|B) = 1 − 0.4 = 0.6.'],
    ],
    [
      ['P(A)>0 और P(A∩B)>0 हो, तो P(A∩B∩C)', 'P(A∩B∩C) when P(A)>0 and P(A∩B)>0'],
      'P(A)P(B|A)P(C|A∩B)',
      [
        'P(A) = 1/2, P(B|A) = 2/3 और P(C|A∩B) = 3/4 हों, तो P(A∩B∩C) = 1/2 × 2/3 × 3/4 = 1/4।',
        'If P(A) = 1/2, P(B|A) = 2/3 and P(C|A∩B) = 3/4, then P(A∩B∩C) = 1/2 × 2/3 × 3/4 = 1/4.',
      ],
    ],
    [
      ['A और B के स्वतंत्र होने की शर्त', 'A,B criterion of independence'],
      'P(A∩B)=P(A)P(B)',
      [
        'दो निष्पक्ष सिक्कों के परिणाम स्वतंत्र हैं, इसलिए दोनों पर चित आने की प्रायिकता 1/2 × 1/2 = 1/4 है।',
        'Two fair coins fall independently, so both show heads with probability 1/2 × 1/2 = 1/4.',
      ],
    ],
    [
      ['विभाजन Bᵢ पर A की संपूर्ण प्रायिकता', 'Total probability of A over a partition Bᵢ'],
      'Σᵢ P(Bᵢ)P(A|Bᵢ)',
      [
        'दो स्रोतों में से हर एक की प्रायिकता 1/2 है। उनकी सफलता दरें 0.8 और 0.6 हैं। सफलता की संपूर्ण प्रायिकता 1/2 × 0.8 + 1/2 × 0.6 = 0.7 है।',
        'Two sources have probability 1/2 each. Their success rates are 0.8 and 0.6. The total probability of success is 1/2 × 0.8 + 1/2 × 0.6 = 0.7.',
      ],
    ],
    [
      ['P(Bₖ|A) के लिए बेज़ का सूत्र, P(A)>0', 'Bayes’ formula for P(Bₖ|A), with P(A)>0'],
      'P(Bₖ)P(A|Bₖ) / ΣᵢP(Bᵢ)P(A|Bᵢ)',
      [
        'दो स्रोतों में से हर एक की प्रायिकता 1/2 है। उनकी सफलता दरें 0.8 और 0.6 हैं। सफलता मिली हो, तो उसके पहले स्रोत से आने की प्रायिकता 0.4/0.7 = 4/7 है।',
        'Two sources have probability 1/2 each. Their success rates are 0.8 and 0.6. A success came from the first source with probability 0.4/0.7 = 4/7.',
      ],
    ],
    [
      ['तीन घटनाओं की परस्पर स्वतंत्रता', 'mutual independence of three events'],
      [
        'तीनों युग्मों के गुणन नियम और P(A∩B∩C)=P(A)P(B)P(C)',
        'Multiplication rules of all three pairs and P(A∩B∩C)=P(A)P(B)P(C)',
      ],
      [
        'केवल दो-दो घटनाओं के स्वतंत्र होने से तीनों की परस्पर स्वतंत्रता सिद्ध नहीं होती।',
        'Pairwise independence alone does not prove that all three are mutually independent.',
      ],
    ],
  ],
} as const satisfies Collection
