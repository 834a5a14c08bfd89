/*
 * Holds three bilingual collections: laws for sets, operations on functions with counts of
 * relations and functions, and the domains and ranges of standard functions. Rows start with a
 * label, a formula and an example, and some add a question with a short answer. The answer repeats
 * a result worked out in the example, so a changed number has to be followed through the example,
 * the question and the answer in both languages. Where a label or formula is pure notation it is
 * one string, and where it contains words it becomes a Hindi and English pair.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The first two rows are De Morgan's laws: taking the complement swaps union and intersection.
 * With U={1,2,3,4}, A={1,2} and B={2,3}, (A∪B)′ = {4} and A′∩B′ = {3,4}∩{1,4} = {4}. The next two
 * rows are the distributive laws, and there the brackets matter, since A∩B∪C without them has no
 * clear reading. The rows with A′ rely on the universal set named in the rule. The count 2ⁿ
 * includes the empty set and the set itself, so it gives 2⁰ = 1 for a set with no elements.
 */
export const setLaws = {
  slug: 'set-laws',
  chapter: 1,
  name: ['समुच्चयों पर संक्रियाएँ', 'set operations'],
  rule: [
    'A−B=A∩B′। पूरक हमेशा दिए गए सार्वत्रिक समुच्चय U के सापेक्ष होता है।',
    'A−B=A∩B′. The complement is always relative to the given universal set U.',
  ],
  tip: [
    'सम्मिलन में वे सब अवयव हैं, जो कम से कम एक समुच्चय में हैं। सर्वनिष्ठ में केवल वे अवयव हैं, जो दोनों में हैं।',
    'A union holds the elements of either set or of both. An intersection holds only the elements common to both.',
  ],
  rows: [
    [
      '(A∪B)′',
      'A′∩B′',
      [
        'जो अवयव A∪B में नहीं है, वह न A में है और न B में। इसलिए वह A′ और B′ दोनों में है।',
        'An element that is not in A∪B is neither in A nor in B. So it is in both A′ and B′.',
      ],
    ],
    [
      '(A∩B)′',
      'A′∪B′',
      [
        'जो अवयव A∩B में नहीं है, वह A और B में से कम से कम एक में नहीं है। इसलिए वह A′ या B′ में है।',
        'An element that is not in A∩B is missing from at least one of A and B. So it is in A′ or in B′.',
      ],
    ],
    [
      'A∩(B∪C)',
      '(A∩B)∪(A∩C)',
      [
        'A={1,2}, B={1,3} और C={2,4} लें। बायाँ पक्ष {1,2}∩{1,2,3,4} = {1,2} है। दायाँ पक्ष {1}∪{2} = {1,2} है।',
        'Take A={1,2}, B={1,3} and C={2,4}. The left side is {1,2}∩{1,2,3,4} = {1,2}. The right side is {1}∪{2} = {1,2}.',
      ],
    ],
    [
      'A∪(B∩C)',
      '(A∪B)∩(A∪C)',
      [
        'A={1}, B={2,3} और C={3,4} लें। बायाँ पक्ष {1}∪{3} = {1,3} है। दायाँ पक्ष {1,2,3}∩{1,3,4} = {1,3} है।',
        'Take A={1}, B={2,3} and C={3,4}. The left side is {1}∪{3} = {1,3}. The right side is {1,2,3}∩{1,3,4} = {1,3}.',
      ],
    ],
    [
      'A∪A′',
      'U',
      [
        'U का हर अवयव या तो A में है या A′ में, इसलिए दोनों मिलकर पूरा U बनाते हैं।',
        'Every element of U is either in A or in A′, so together they make up U.',
      ],
    ],
    [
      'A∩A′',
      '∅',
      [
        'कोई अवयव एक साथ A में और A के बाहर नहीं हो सकता, इसलिए सर्वनिष्ठ रिक्त समुच्चय है।',
        'No element can be in A and outside it at once, so the intersection is empty.',
      ],
    ],
    [
      ['n अवयवों वाले समुच्चय के उपसमुच्चयों की संख्या', 'Number of subsets of a set with n elements'],
      '2ⁿ',
      [
        'हर अवयव के लिए 2 विकल्प हैं: उसे लें या छोड़ दें। तीन अवयवों से 2³ = 8 उपसमुच्चय बनते हैं और चार अवयवों से 2⁴ = 16।',
        'For each element there are 2 choices: take it or leave it. Three elements give 2³ = 8 subsets, and four elements give 2⁴ = 16.',
      ],
      ['चार अवयवों वाले समुच्चय के कितने उपसमुच्चय होते हैं?', 'How many subsets does a set with four elements have?'],
      '16',
    ],
  ],
} as const satisfies Collection

/**
 * The quotient keeps its restriction even when the formula simplifies: x²/x equals x, yet 0 stays
 * outside the domain. The two counting rows use the same sizes and are easy to confuse. A relation
 * is any subset of the mn pairs, which gives 2^(mn), while a function picks one of n images for
 * each of the m elements, which gives nᵐ. The order matters in the second: from 2 to 3 elements
 * there are 3² = 9 functions, from 3 to 2 only 2³ = 8. The relation count is a language pair
 * because the Hindi text also spells out the exponent.
 */
export const functionOperations = {
  slug: 'function-operations',
  chapter: 2,
  name: ['फलनों पर संक्रियाएँ और परिसर', 'operations and ranges of functions'],
  rule: ['(f⋅g)(x)=f(x)g(x)। भागफल में g(x) ≠ 0 लें।', '(f⋅g)(x)=f(x)g(x). Put g(x) ≠ 0 in the quotient.'],
  tip: [
    'उभयनिष्ठ प्रांत पर फलनों को जोड़ें, घटाएँ और गुणा करें। फलन में प्रांत के हर अवयव का ठीक एक प्रतिबिंब होता है।',
    'Add, subtract and multiply on the common domain. A function gives exactly one output for each input.',
  ],
  rows: [
    [
      '(f+g)(x)',
      'f(x)+g(x)',
      ['f(x)=x² और g(x)=x हों, तो (f+g)(2) = 4 + 2 = 6।', 'With f(x)=x² and g(x)=x we get (f+g)(2) = 4 + 2 = 6.'],
      ['यदि f(x)=x² और g(x)=x है, तो (f+g)(2) का मान कितना है?', 'If f(x)=x² and g(x)=x, what is (f+g)(2)?'],
      '6',
    ],
    [
      '(f−g)(x)',
      'f(x)−g(x)',
      ['f(x)=x² और g(x)=x हों, तो (f−g)(2) = 4 − 2 = 2।', 'With f(x)=x² and g(x)=x we get (f−g)(2) = 4 − 2 = 2.'],
    ],
    [
      '(fg)(x)',
      'f(x)g(x)',
      ['f(x)=x² और g(x)=x हों, तो (fg)(3) = 9 × 3 = 27।', 'With f(x)=x² and g(x)=x we get (fg)(3) = 9 × 3 = 27.'],
    ],
    [
      '(f/g)(x), g(x)≠0',
      'f(x)/g(x)',
      [
        'f(x)=x² और g(x)=x हों, तो (f/g)(4) = 16/4 = 4। x = 0 पर g(x) शून्य है, इसलिए प्रांत में x ≠ 0 है।',
        'With f(x)=x² and g(x)=x we get (f/g)(4) = 16/4 = 4. At x = 0 the denominator g(x) is zero, so the domain has x ≠ 0.',
      ],
    ],
    [
      ['|A|=m और |B|=n हों, तो A से B में संबंधों की संख्या', 'Number of relations from A to B when |A|=m and |B|=n'],
      ['2ᵐⁿ (घात m×n)', '2^(mn)'],
      [
        '2 और 3 अवयवों वाले समुच्चयों से 2 × 3 = 6 क्रमित युग्म बनते हैं। इन युग्मों का हर उपसमुच्चय एक संबंध है, इसलिए 2⁶ = 64 संबंध हैं।',
        'Sets of 2 and 3 elements form 2 × 3 = 6 ordered pairs. Every subset of these pairs is a relation, so there are 2⁶ = 64 relations.',
      ],
      [
        'A में 2 और B में 3 अवयव हैं। A से B में कितने संबंध हैं?',
        'Set A has 2 elements and set B has 3. How many relations from A to B are there?',
      ],
      '64',
    ],
    [
      ['m अवयवों वाले A से n अवयवों वाले B में फलनों की संख्या', 'Number of functions from m members of A to n members of B'],
      'nᵐ',
      [
        'A में 2 और B में 3 अवयव हों, तो A के हर अवयव के लिए 3 प्रतिबिंब हो सकते हैं। इसलिए 3² = 9 फलन हैं।',
        'If A has 2 elements and B has 3, each element of A can have any of 3 images. So there are 3² = 9 functions.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * Counted from zero, the pair 3 and 4 in alike falls on the domain of ln x and the range of eˣ.
 * Both are the set of positive real numbers, once written as (0,∞) and once in words, so either
 * answer would be true for either label. The numbers are positions, so inserting, removing or
 * moving a row before them means adjusting the pair. In the first row −x is not a negative result:
 * that branch applies for x<0, where −x is positive. The floor goes down, not towards zero, so
 * ⌊−0.5⌋ is −1.
 */
export const standardFunctions = {
  slug: 'standard-functions',
  chapter: 2,
  name: ['मानक वास्तविक फलन', 'standard real function'],
  rule: [
    'प्रांत x के उन मानों का समुच्चय है, जिन पर फलन परिभाषित है।',
    'The domain is the set of inputs on which the function is defined.',
  ],
  tip: [
    'परिसर उन मानों का समुच्चय है, जिन्हें फलन वास्तव में लेता है। |x|, [x] और sgn(x) को ऋणात्मक x पर भी जाँचें।',
    'The range is the set of values that the function actually takes. Check |x|, [x] and sgn(x) at negative x as well.',
  ],
  alike: [[3, 4]],
  rows: [
    [
      ['मापांक फलन |x|', 'Modulus Function |x|'],
      ['x यदि x≥0, अन्यथा −x', 'x if x≥0, otherwise −x'],
      [
        '−7 ऋणात्मक है, इसलिए |−7| = −(−7) = 7। उसी तरह |−5| = 5 है, और |0| = 0। परिसर [0,∞) है।',
        'Because −7 is negative, |−7| = −(−7) = 7. In the same way |−5| = 5, and |0| = 0. The range is [0,∞).',
      ],
      ['|−7| का मान कितना है?', 'What is the value of |−7|?'],
      '7',
    ],
    [
      ['महत्तम पूर्णांक फलन ⌊x⌋', 'Greatest integer ⌊ x ⌋'],
      ['x से छोटा या बराबर सबसे बड़ा पूर्णांक', 'Largest integer less than or equal to x'],
      [
        '−1.2 से छोटा सबसे बड़ा पूर्णांक −2 है, इसलिए ⌊−1.2⌋ = −2। उसी तरह ⌊1.2⌋ = 1। ⌊x⌋ को [x] भी लिखते हैं।',
        'The largest integer below −1.2 is −2, so ⌊−1.2⌋ = −2. In the same way ⌊1.2⌋ = 1. Many books write [x] for ⌊x⌋.',
      ],
    ],
    [
      ['चिह्न फलन sgn(x)', 'Signum function sgn(x)'],
      ['ऋण पर −1, शून्य पर 0, धन पर 1', '−1 for x<0, 0 for x=0, 1 for x>0'],
      [
        '−3 ऋणात्मक है, इसलिए sgn(−3) = −1। 5 धनात्मक है, इसलिए sgn(5) = 1।',
        'Because −3 is negative, sgn(−3) = −1. Because 5 is positive, sgn(5) = 1.',
      ],
    ],
    [
      ['ln x का वास्तविक प्रांत', 'Real domain of ln x'],
      '(0,∞)',
      [
        'x = 1 के लिए ln 1 = 0 है, लेकिन ln(−1) वास्तविक संख्याओं में परिभाषित नहीं है।',
        'For x = 1 we get ln 1 = 0, but ln(−1) is not defined in the real numbers.',
      ],
    ],
    [
      ['वास्तविक x के लिए eˣ का परिसर', 'Range of eˣ for real x'],
      ['सभी धनात्मक वास्तविक मान', 'all positive real values'],
      [
        'x = 0 पर e⁰ = 1 है, और हर वास्तविक x के लिए eˣ धनात्मक है।',
        'For x = 0 we get e⁰ = 1, and eˣ is positive for every real x.',
      ],
    ],
  ],
} as const satisfies Collection
