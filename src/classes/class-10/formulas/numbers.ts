/*
 * Defines a constant table on prime factors, HCF and LCM, divisibility and irrational roots. The
 * rows with a numeric result add a question and its answer, while the two rows that state a
 * conclusion end with the reason. Pairs keep Hindi before English throughout.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The exponent rows lead to the product formula, since min(m,n) + max(m,n) = m + n for each prime.
 * For 72 and 48 the HCF is 2³ × 3 = 24 and the LCM is 2⁴ × 3² = 144, and 24 × 144 = 3456 = 72 ×
 * 48. This works for two numbers, not for three: 2, 2, 2 would give 8/2 = 4 in place of 2. The row
 * on p ∣ a² needs p to be prime, and the irrationality proof below it relies on that step to pass
 * from m² = 3n² to 3 dividing m.
 */
export const primeProducts = {
  slug: 'prime-products',
  chapter: 1,
  name: ['अभाज्य गुणनखंडन', 'prime factorization'],
  rule: [
    'अभाज्य गुणनखंडन में म.स.प. के लिए सबसे छोटी और ल.स.प. के लिए सबसे बड़ी घात ली जाती है।',
    'In prime factorization, HCF takes the minimum power and LCM takes the maximum power.',
  ],
  tip: [
    'दोनों संख्याओं को एक ही अभाज्य संख्याओं की घातों के गुणनफल के रूप में लिखें; जो अभाज्य संख्या किसी एक में न आए, वहाँ उसका घातांक 0 है।',
    'Write both numbers as products of powers of the same primes; a prime that is missing from one of them has exponent 0 there.',
  ],
  rows: [
    [
      [
        'दो संख्याओं में p के घातांक m और n हों, तो म.स.प. में p का घातांक',
        'Exponent of p in the HCF when its exponents in the two numbers are m and n',
      ],
      'min(m,n)',
      [
        '72 = 2³ × 3² और 48 = 2⁴ × 3 है। म.स.प. में 2 का घातांक min(3, 4) = 3 है।',
        'We have 72 = 2³ × 3² and 48 = 2⁴ × 3. So the exponent of 2 in the HCF is min(3, 4) = 3.',
      ],
      ['72 और 48 के म.स.प. में 2 का घातांक कितना है?', 'What is the exponent of 2 in the HCF of 72 and 48?'],
      '3',
    ],
    [
      [
        'दो संख्याओं में p के घातांक m और n हों, तो ल.स.प. में p का घातांक',
        'Exponent of p in the LCM when its exponents in the two numbers are m and n',
      ],
      'max(m,n)',
      [
        '72 = 2³ × 3² और 48 = 2⁴ × 3 है। ल.स.प. में 2 का घातांक max(3, 4) = 4 है।',
        'We have 72 = 2³ × 3² and 48 = 2⁴ × 3. So the exponent of 2 in the LCM is max(3, 4) = 4.',
      ],
      ['72 और 48 के ल.स.प. में 2 का घातांक कितना है?', 'What is the exponent of 2 in the LCM of 72 and 48?'],
      '4',
    ],
    [
      ['p अभाज्य और a पूर्णांक हो, तो p ∣ a² से मिलने वाला निष्कर्ष', 'Conclusion from p ∣ a² for primes p and integers a'],
      'p ∣ a',
      [
        '5 अभाज्य है। इसलिए यदि 5 से a² विभाज्य है, तो a भी विभाज्य है। 4 अभाज्य नहीं है: 6² = 36 उससे विभाज्य है, पर 6 नहीं।',
        'The prime 5 divides a whenever it divides a². The number 4 is not a prime: it divides 6² = 36, but not 6.',
      ],
    ],
    [
      ['अभाज्य संख्या p का वर्गमूल', 'Square root of prime p'],
      ['एक अपरिमेय संख्या', 'an irrational number'],
      [
        'मान लें कि √3 = m/n सरलतम रूप में है। तब m² = 3n² है, इसलिए m और n दोनों 3 से विभाज्य हैं। सरलतम रूप में यह असंभव है, इसलिए √3 अपरिमेय है।',
        'Suppose √3 = m/n in lowest terms. Then m² = 3n², so 3 divides both m and n. In lowest terms that is impossible, so √3 is irrational.',
      ],
    ],
    [
      ['धनात्मक पूर्णांकों a और b का ल.स.प.', 'Least Common Multiple of Positive Integers a,b'],
      'ab/HCF(a,b)',
      [
        '12 और 18 का म.स.प. (HCF) 6 है। ल.स.प. = 12 × 18/6 = 216/6 = 36।',
        'The HCF of 12 and 18 is 6. So the LCM = 12 × 18/6 = 216/6 = 36.',
      ],
      ['12 और 18 का ल.स.प. कितना है?', 'What is the LCM of 12 and 18?'],
      '36',
    ],
  ],
} as const satisfies Collection
