/*
 * Lists the formulas for arithmetic progressions as constant data. Every row pairs a general
 * formula with a small progression, then asks for the same result as a question with a numeric
 * answer. Changing one example therefore touches its reason, question and answer.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The count formula adds 1 because (l−a)/d counts the steps between terms, not the terms: from 5
 * to 26 in steps of 3 there are 7 steps and 8 terms. It needs d ≠ 0, and l has to be a term of the
 * progression or the result is not a whole number. The sum multiplies n by the average of the two
 * ends, 10 × 22/2 = 110, which holds only when the differences are equal.
 */
export const apForms = {
  slug: 'ap-forms',
  chapter: 5,
  name: ['समांतर श्रेढ़ी के उपयोगी सूत्र', 'Useful forms for arithmetic progressions'],
  rule: ['d=aₙ₊₁−aₙ और अंतिम पद l हो, तो Sₙ=n(a+l)/2।', 'If d=aₙ₊₁−aₙ and the last term is l then Sₙ=n(a+l)/2.'],
  tip: [
    'पहले जाँचें कि लगातार पदों के सभी अंतर बराबर हैं।',
    'First check that all differences of consecutive terms are the same.',
  ],
  rows: [
    [
      ['सार्व अंतर d', 'common difference d'],
      'aₖ₊₁−aₖ',
      ['7, 11, 15 का सार्व अंतर 11 − 7 = 15 − 11 = 4 है।', 'The common difference of 7, 11, 15 is 11 − 7 = 15 − 11 = 4.'],
      [
        'समांतर श्रेढ़ी 7, 11, 15 का सार्व अंतर कितना है?',
        'What is the common difference of the arithmetic progression 7, 11, 15?',
      ],
      '4',
    ],
    [
      ['पहले और अंतिम पद से n पदों का योग', 'Sum from first and last term'],
      'n(a+l)/2',
      [
        'पहली दस धनात्मक सम संख्याएँ 2 से 20 तक हैं। योग = 10 × (2 + 20)/2 = 110।',
        'The first ten positive even numbers run from 2 to 20. Their sum = 10 × (2 + 20)/2 = 110.',
      ],
      ['पहली दस धनात्मक सम संख्याओं का योग कितना है?', 'What is the sum of the first ten positive even numbers?'],
      '110',
    ],
    [
      [
        'पहला पद a, अंतिम पद l और सार्व अंतर d ≠ 0 हो, तो पदों की संख्या',
        'Number of terms given first term a, last term l and common difference d ≠ 0',
      ],
      '1+(l−a)/d',
      [
        '5, 8, …, 26 में a = 5, l = 26 और d = 3 है। पदों की संख्या 1 + (26 − 5)/3 = 1 + 21/3 = 8 है।',
        'In 5, 8, …, 26 we have a = 5, l = 26 and d = 3. The number of terms is 1 + (26 − 5)/3 = 1 + 21/3 = 8.',
      ],
      ['समांतर श्रेढ़ी 5, 8, …, 26 में कितने पद हैं?', 'How many terms are there in the arithmetic progression 5, 8, …, 26?'],
      '8',
    ],
    [
      ['a और c का समांतर माध्य', 'Arithmetic mean between a,c'],
      '(a+c)/2',
      [
        '4 और 10 का समांतर माध्य (4 + 10)/2 = 7 है, और 7 − 4 = 10 − 7 = 3।',
        'The arithmetic mean of 4 and 10 is (4 + 10)/2 = 7, and 7 − 4 = 10 − 7 = 3.',
      ],
      ['4 और 10 का समांतर माध्य कितना है?', 'What is the arithmetic mean of 4 and 10?'],
      '7',
    ],
  ],
} as const satisfies Collection
