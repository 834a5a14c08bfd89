import type { Collection } from './collection'

/** The formulas of the chapters, in the order in which they joined the class. */
export const class11Formulas: readonly Collection[] = [
  {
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
  },
  {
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
  },
  {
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
    alike: [3, 4],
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
  },
  {
    slug: 'trig-circle',
    chapter: 3,
    name: ['इकाई वृत्त और आवर्तकाल', 'unit circle and period'],
    rule: ['θ रेडियन में हो, तो चाप की लंबाई s=rθ है।', 'If θ is measured in radians, the arc length is s=rθ.'],
    tip: [
      'इकाई वृत्त पर कोण θ का बिंदु (cos θ, sin θ) है। sin और cos का आवर्तकाल 2π है, tan और cot का π।',
      'The point of the unit circle at the angle θ is (cos θ, sin θ). The period of sin and cos is 2π, that of tan and cot is π.',
    ],
    rows: [
      [
        ['त्रिज्या r और केंद्रीय कोण θ रेडियन वाले चाप की लंबाई', 'Length of an arc of radius r and central angle θ radians'],
        'rθ',
        ['r = 5 और θ = 2 रेडियन हों, तो लंबाई 5 × 2 = 10 है।', 'With r = 5 and θ = 2 radians the length is 5 × 2 = 10.'],
        [
          'त्रिज्या r = 5 वाले वृत्त का एक चाप केंद्र पर θ = 2 रेडियन का कोण बनाता है। चाप की लंबाई कितनी है?',
          'In a circle of radius r = 5, an arc makes the angle θ = 2 radians at the centre. How long is the arc?',
        ],
        '10',
      ],
      ['sin(−θ)', '−sin θ', 'sin(−30°) = −sin 30° = −1/2'],
      ['cos(−θ)', 'cos θ', 'cos(−60°) = cos 60° = 1/2'],
      [['tan(θ+π), जहाँ परिभाषित हो', 'tan(θ+π) where defined'], 'tan θ', 'tan(π/4 + π) = tan(π/4) = 1'],
      ['sin(π/2−θ)', 'cos θ', 'sin(π/2 − π/6) = sin(π/3) = √3/2 = cos(π/6)'],
      ['cos(π−θ)', '−cos θ', 'cos(π − π/3) = cos(2π/3) = −1/2 = −cos(π/3)'],
      ['sin(π+θ)', '−sin θ', 'sin(π + π/6) = sin(7π/6) = −1/2 = −sin(π/6)'],
    ],
  },
  {
    slug: 'trig-sum',
    chapter: 3,
    name: ['योग और अंतर के सूत्र', 'sum and difference formulas'],
    rule: ['sin(A±B)=sin A cos B ± cos A sin B।', 'sin(A±B)=sin A cos B ± cos A sin B.'],
    tip: [
      'cos(A±B) के दोनों गुणनफलों के बीच उलटा चिह्न ∓ होता है। tan और cot के सूत्र वहीं लगाएँ, जहाँ कोई हर शून्य न हो।',
      'In cos(A±B) the sign between the two products is the opposite one, ∓. Use the tan and cot forms only where no denominator is zero.',
    ],
    rows: [
      [
        'sin(A+B)',
        'sin A cos B + cos A sin B',
        [
          'A = 30° और B = 60° हों, तो 1/2 × 1/2 + √3/2 × √3/2 = 1 = sin 90°।',
          'With A = 30° and B = 60° we get 1/2 × 1/2 + √3/2 × √3/2 = 1 = sin 90°.',
        ],
      ],
      [
        'sin(A−B)',
        'sin A cos B − cos A sin B',
        [
          'A = 60° और B = 30° हों, तो √3/2 × √3/2 − 1/2 × 1/2 = 1/2 = sin 30°।',
          'With A = 60° and B = 30° we get √3/2 × √3/2 − 1/2 × 1/2 = 1/2 = sin 30°.',
        ],
      ],
      [
        'cos(A+B)',
        'cos A cos B − sin A sin B',
        [
          'A = 60° और B = 30° हों, तो 1/2 × √3/2 − √3/2 × 1/2 = 0 = cos 90°।',
          'With A = 60° and B = 30° we get 1/2 × √3/2 − √3/2 × 1/2 = 0 = cos 90°.',
        ],
      ],
      [
        'cos(A−B)',
        'cos A cos B + sin A sin B',
        [
          'A = 45° और B = 45° हों, तो 1/√2 × 1/√2 + 1/√2 × 1/√2 = 1 = cos 0°।',
          'With A = 45° and B = 45° we get 1/√2 × 1/√2 + 1/√2 × 1/√2 = 1 = cos 0°.',
        ],
      ],
      [
        'tan(A+B)',
        '(tan A+tan B)/(1−tan A tan B)',
        [
          'tan A = 1/2 और tan B = 1/3 हों, तो tan(A+B) = (1/2 + 1/3)/(1 − 1/2 × 1/3) = (5/6)/(5/6) = 1।',
          'With tan A = 1/2 and tan B = 1/3 we get tan(A+B) = (1/2 + 1/3)/(1 − 1/2 × 1/3) = (5/6)/(5/6) = 1.',
        ],
      ],
      [
        'tan(A−B)',
        '(tan A−tan B)/(1+tan A tan B)',
        [
          'tan A = 1/2 और tan B = 1/3 हों, तो tan(A−B) = (1/2 − 1/3)/(1 + 1/2 × 1/3) = (1/6)/(7/6) = 1/7।',
          'With tan A = 1/2 and tan B = 1/3 we get tan(A−B) = (1/2 − 1/3)/(1 + 1/2 × 1/3) = (1/6)/(7/6) = 1/7.',
        ],
      ],
      [
        'cot(A+B)',
        '(cot A cot B−1)/(cot B+cot A)',
        [
          'cot A = 2 और cot B = 3 हों, तो cot(A+B) = (2 × 3 − 1)/(3 + 2) = 1।',
          'With cot A = 2 and cot B = 3 we get cot(A+B) = (2 × 3 − 1)/(3 + 2) = 1.',
        ],
      ],
      [
        'cot(A−B)',
        '(cot A cot B+1)/(cot B−cot A)',
        [
          'cot A = 2 और cot B = 3 हों, तो cot(A−B) = (2 × 3 + 1)/(3 − 2) = 7।',
          'With cot A = 2 and cot B = 3 we get cot(A−B) = (2 × 3 + 1)/(3 − 2) = 7.',
        ],
      ],
    ],
  },
  {
    slug: 'trig-multiple',
    chapter: 3,
    name: ['दोगुने और तिगुने कोण', 'double and triple angles'],
    rule: ['cos 2x = cos²x−sin²x = 2cos²x−1 = 1−2sin²x।', 'cos 2x = cos²x−sin²x = 2cos²x−1 = 1−2sin²x.'],
    tip: [
      'tan के सूत्र तभी लगाएँ, जब tan x परिभाषित हो और सूत्र का हर शून्य न हो।',
      'Use a tan form only where tan x is defined and the denominator is not zero.',
    ],
    rows: [
      [
        'sin 2x',
        '2 sin x cos x',
        ['x = 30° हो, तो 2 × 1/2 × √3/2 = √3/2 = sin 60°।', 'With x = 30° we get 2 × 1/2 × √3/2 = √3/2 = sin 60°.'],
      ],
      [
        'tan 2x',
        '2 tan x/(1−tan²x)',
        [
          'tan x = 1/2 हो, तो tan 2x = (2 × 1/2)/(1 − 1/4) = 4/3।',
          'If tan x = 1/2, then tan 2x = (2 × 1/2)/(1 − 1/4) = 4/3.',
        ],
      ],
      [
        'sin 3x',
        '3 sin x−4 sin³x',
        ['x = 30° हो, तो 3 × 1/2 − 4 × 1/8 = 1 = sin 90°।', 'With x = 30° we get 3 × 1/2 − 4 × 1/8 = 1 = sin 90°.'],
      ],
      [
        'cos 3x',
        '4 cos³x−3 cos x',
        ['x = 60° हो, तो 4 × 1/8 − 3 × 1/2 = −1 = cos 180°।', 'With x = 60° we get 4 × 1/8 − 3 × 1/2 = −1 = cos 180°.'],
      ],
      [
        'tan 3x',
        '(3 tan x−tan³x)/(1−3 tan²x)',
        ['tan x = 1 हो, तो tan 3x = (3 − 1)/(1 − 3) = −1।', 'If tan x = 1, then tan 3x = (3 − 1)/(1 − 3) = −1.'],
      ],
      [
        ['cos 2x के पदों में sin²x', 'Express sin²x in terms of cos 2x'],
        '(1−cos 2x)/2',
        [
          'x = 45° हो, तो cos 90° = 0 और (1 − 0)/2 = 1/2 = sin²45°।',
          'With x = 45° we have cos 90° = 0 and (1 − 0)/2 = 1/2 = sin²45°.',
        ],
      ],
      [
        ['cos 2x के पदों में cos²x', 'Express cos²x in terms of cos 2x'],
        '(1+cos 2x)/2',
        [
          'x = 60° हो, तो cos 120° = −1/2 और (1 − 1/2)/2 = 1/4 = cos²60°।',
          'With x = 60° we have cos 120° = −1/2 and (1 − 1/2)/2 = 1/4 = cos²60°.',
        ],
      ],
    ],
  },
  {
    slug: 'trig-products',
    chapter: 3,
    name: ['योग को गुणनफल में बदलने की सर्वसमिकाएँ', 'Sum-to-product identities'],
    rule: ['M=(A+B)/2 और D=(A−B)/2 रखें।', 'Place M=(A+B)/2, D=(A−B)/2.'],
    tip: [
      'चारों सूत्र योग और अंतर के सूत्रों को जोड़ने या घटाने से मिलते हैं। उलटी दिशा में पढ़ने पर ये गुणनफल को योग में बदलते हैं।',
      'The four forms come from adding or subtracting the sum and difference formulas. Read backwards, they turn a product into a sum.',
    ],
    rows: [
      [
        'sin A+sin B',
        '2 sin M cos D',
        [
          'A = 60° और B = 0° हों, तो M = (A+B)/2 = 30° और D = (A−B)/2 = 30° है। 2 sin 30° cos 30° = √3/2 = sin 60° + sin 0°।',
          'With A = 60° and B = 0° we get M = (A+B)/2 = 30° and D = (A−B)/2 = 30°. Then 2 sin 30° cos 30° = √3/2 = sin 60° + sin 0°.',
        ],
      ],
      [
        'sin A−sin B',
        '2 cos M sin D',
        [
          'A = 90° और B = 30° हों, तो M = (A+B)/2 = 60° और D = (A−B)/2 = 30° है। 2 cos 60° sin 30° = 1/2 = sin 90° − sin 30°।',
          'With A = 90° and B = 30° we get M = (A+B)/2 = 60° and D = (A−B)/2 = 30°. Then 2 cos 60° sin 30° = 1/2 = sin 90° − sin 30°.',
        ],
      ],
      [
        'cos A+cos B',
        '2 cos M cos D',
        [
          'A = 90° और B = 30° हों, तो M = (A+B)/2 = 60° और D = (A−B)/2 = 30° है। 2 cos 60° cos 30° = √3/2 = cos 90° + cos 30°।',
          'With A = 90° and B = 30° we get M = (A+B)/2 = 60° and D = (A−B)/2 = 30°. Then 2 cos 60° cos 30° = √3/2 = cos 90° + cos 30°.',
        ],
      ],
      [
        'cos A−cos B',
        '−2 sin M sin D',
        [
          'A = 90° और B = 30° हों, तो M = (A+B)/2 = 60° और D = (A−B)/2 = 30° है। −2 sin 60° sin 30° = −√3/2 = cos 90° − cos 30°।',
          'With A = 90° and B = 30° we get M = (A+B)/2 = 60° and D = (A−B)/2 = 30°. Then −2 sin 60° sin 30° = −√3/2 = cos 90° − cos 30°.',
        ],
      ],
    ],
  },
  {
    slug: 'complex-ops',
    chapter: 4,
    name: ['सम्मिश्र संख्याओं पर संक्रियाएँ', 'operations on complex numbers'],
    rule: [
      'i²=−1। i की पूर्णांक घातों के मान हर चार घातांकों के बाद दोहराए जाते हैं।',
      'i²=−1. The integer powers of i repeat every four exponents.',
    ],
    tip: [
      'z=a+ib और w=c+id लिखें। वास्तविक भाग अलग जोड़ें और काल्पनिक भाग अलग।',
      'Write z=a+ib and w=c+id. Add real parts together and imaginary parts together.',
    ],
    rows: [
      ['z+w', '(a+c)+i(b+d)', '(2+3i) + (1−i) = 3+2i'],
      ['z−w', '(a−c)+i(b−d)', '(2+3i) − (1−i) = 1+4i'],
      ['zw', '(ac−bd)+i(ad+bc)', '(2+3i)(1−i) = (2+3) + i(−2+3) = 5+i'],
      [
        ['z का संयुग्मी', 'Conjugate of z'],
        'a−ib',
        [
          '2+3i का संयुग्मी 2−3i है। दोनों का गुणनफल 4 + 9 = 13 है।',
          'The conjugate of 2+3i is 2−3i. Their product is 4 + 9 = 13.',
        ],
      ],
      [
        '1/z, z≠0',
        '(a−ib)/(a²+b²)',
        [
          'अंश और हर को 2−i से गुणा करने पर 1/(2+i) = (2−i)/(4 + 1) = (2−i)/5। 2+i से भाग देने का अर्थ है इसी व्युत्क्रम से गुणा करना।',
          'Multiplying the numerator and denominator by 2−i gives 1/(2+i) = (2−i)/(4 + 1) = (2−i)/5. Dividing by 2+i means multiplying by this reciprocal.',
        ],
      ],
      [
        ['z का ध्रुवीय रूप', 'Polar form of z'],
        'r(cos θ+i sin θ)',
        [
          'z = 1+i में r = √(1 + 1) = √2 और θ = π/4 है, इसलिए z = √2(cos π/4 + i sin π/4)।',
          'For z = 1+i we have r = √(1 + 1) = √2 and θ = π/4, so z = √2(cos π/4 + i sin π/4).',
        ],
      ],
      [
        ['i⁴ᵏ⁺³, k पूर्णांक', 'i^(4k+3) for an integer k'],
        '−i',
        [
          'k = 1 हो, तो i⁷ = i⁴ × i³ = −i। i⁰ से शुरू होकर घातों के मान 1, i, −1, −i के क्रम में दोहराए जाते हैं।',
          'With k = 1 we get i⁷ = i⁴ × i³ = −i. From i⁰ on, the powers repeat in the cycle 1, i, −1, −i.',
        ],
      ],
      [
        [
          'a, b, c वास्तविक हों, a≠0 और D<0 हो, तो ax²+bx+c=0 के मूल',
          'Roots of ax²+bx+c=0 for real a,b,c with a≠0 and D<0',
        ],
        '(−b ± i√(−D))/(2a), a≠0',
        ['x²+4=0 में D = −16 है, इसलिए मूल ±4i/2 = ±2i हैं।', 'In x²+4=0 we have D = −16, so the roots are ±4i/2 = ±2i.'],
      ],
    ],
  },
  {
    slug: 'inequality-intervals',
    chapter: 5,
    name: ['असमिकाओं के अंतराल', 'interval of inequality'],
    rule: ['a<x≤b का अंतराल (a,b] है।', 'The interval of a<x≤b is (a,b].'],
    tip: [
      '< या > पर अंतराल का सिरा खुला होता है, ≤ या ≥ पर बंद।',
      'The signs < and > give an open end, the signs ≤ and ≥ a closed one.',
    ],
    rows: [
      [
        'x>a',
        '(a,∞)',
        ['x>3 का अंतराल (3,∞) है। 3 शामिल नहीं है।', 'The interval of x>3 is (3,∞). The endpoint 3 does not belong to it.'],
      ],
      [
        'x≤a',
        '(−∞,a]',
        ['x≤3 का अंतराल (−∞,3] है। 3 शामिल है।', 'The interval of x≤3 is (−∞,3]. The endpoint 3 belongs to it.'],
      ],
      [
        'a≤x<b',
        '[a,b)',
        ['2≤x<5 का अंतराल [2,5) है। 2 शामिल है, 5 नहीं।', 'The interval of 2≤x<5 is [2,5). It contains 2 but not 5.'],
      ],
      [
        'a<x≤b',
        '(a,b]',
        ['2<x≤5 का अंतराल (2,5] है। 5 शामिल है, 2 नहीं।', 'The interval of 2<x≤5 is (2,5]. It contains 5 but not 2.'],
      ],
      [
        'a≤x≤b',
        '[a,b]',
        [
          '−1≤x≤2 का अंतराल [−1,2] है। दोनों सिरे शामिल हैं।',
          'The interval of −1≤x≤2 is [−1,2]. It contains both endpoints.',
        ],
      ],
    ],
  },
  {
    slug: 'counting-laws',
    chapter: 6,
    name: ['गणना, क्रमचय और संचय', 'Counting, permutations and combinations'],
    rule: [
      'n!=n(n−1)!, 0!=1। बिना पुनरावृत्ति वाले चयन में 0≤r≤n लें।',
      'n!=n(n−1)!, 0!=1. Place 0≤r≤n in the selection without repetitions.',
    ],
    tip: [
      'एक के बाद एक होने वाले चयनों में विकल्पों की संख्याएँ गुणा करें। जो विकल्प एक साथ नहीं हो सकते, उनकी संख्याएँ जोड़ें।',
      'Multiply the numbers of choices of successive stages. Add the counts of alternatives that exclude each other.',
    ],
    rows: [
      [
        ['m और n विकल्पों वाले दो क्रमिक चयनों के कुल तरीके', 'Two successive choices with m and n options'],
        'mn',
        ['3 रंगों और 4 आकृतियों से 3 × 4 = 12 जोड़े बनते हैं।', 'With 3 colours and 4 shapes there are 3 × 4 = 12 pairs.'],
        [
          '3 रंगों और 4 आकृतियों से रंग और आकृति के कितने जोड़े बन सकते हैं?',
          'How many pairs of a colour and a shape can be made from 3 colours and 4 shapes?',
        ],
        '12',
      ],
      [
        [
          'पुनरावृत्ति की अनुमति हो, तो n भिन्न प्रतीकों से r स्थान भरने के तरीके',
          'Arrangements of r positions using n distinct symbols, with repetition allowed',
        ],
        'nʳ',
        [
          '4 स्थानों में से हर एक के लिए 3 प्रतीक हैं, इसलिए 3⁴ = 81 कोड बनते हैं।',
          'Each of the 4 places can take any of the 3 symbols, so there are 3⁴ = 81 codes.',
        ],
        [
          'प्रतीक दोहराए जा सकते हैं। 3 प्रतीकों से 4 स्थानों वाले कितने कोड बन सकते हैं?',
          'How many codes with 4 places can be made from 3 symbols if symbols may repeat?',
        ],
        '81',
      ],
      [
        [
          'n वस्तुओं में p एक प्रकार की, q दूसरे प्रकार की, … हों, तो भिन्न क्रमचयों की संख्या',
          'Distinct arrangements of n objects when groups of p,q,… objects are identical',
        ],
        'n!/(p!q!⋯)',
        [
          'AAB में 3 अक्षर हैं, जिनमें 2 A हैं। इसलिए 3!/2! = 3 क्रमचय हैं: AAB, ABA, BAA।',
          'AAB has 3 letters, and 2 of them are A. So there are 3!/2! = 3 arrangements: AAB, ABA, BAA.',
        ],
      ],
      [
        ['क्रमचय और संचय का संबंध', 'Relationship between permutations and combinations'],
        'ⁿPᵣ=r! × ⁿCᵣ',
        [
          '⁵C₂ = 10 जोड़ियों में से हर एक के 2! क्रम हैं, इसलिए ⁵P₂ = 2 × 10 = 20।',
          'Each of the ⁵C₂ = 10 pairs has 2! orders, so ⁵P₂ = 2 × 10 = 20.',
        ],
      ],
      [
        ['द्विपद गुणांकों की सममिति', 'Symmetry of binomial coefficients'],
        'ⁿCᵣ=ⁿCₙ₋ᵣ',
        [
          '6 में से 2 वस्तुएँ चुनना बाकी 4 को छोड़ना है, इसलिए ⁶C₂ = ⁶C₄ = 15।',
          'Choosing 2 of 6 things means leaving the other 4, so ⁶C₂ = ⁶C₄ = 15.',
        ],
      ],
      [['पास्कल की सर्वसमिका', 'Pascal’s identity'], 'ⁿCᵣ+ⁿCᵣ₋₁=ⁿ⁺¹Cᵣ', '⁵C₂ + ⁵C₁ = 10 + 5 = 15 = ⁶C₂'],
    ],
  },
  {
    slug: 'binomial-terms',
    chapter: 7,
    name: ['द्विपद प्रसार के पद और गुणांक', 'Binomial Terms and Coefficients'],
    rule: [
      '(a+b)ⁿ = Σᵣ₌₀ⁿ ⁿCᵣ aⁿ⁻ʳbʳ, जहाँ n धनात्मक पूर्णांक है।',
      '(a+b)ⁿ = Σ ᵣ ₌₀ⁿ ⁿC ᵣ aⁿ⁻ ʳ b ʳ, where n is a positive integer.',
    ],
    tip: ['पदों की गिनती 1 से शुरू होती है, जबकि r की 0 से।', 'Terms are counted from one, while r counts from zero.'],
    rows: [
      [
        ['प्रसार का (r+1)वाँ पद', '(r+1) th term of expansion'],
        'ⁿCᵣ aⁿ⁻ʳbʳ',
        [
          'तीसरे पद के लिए r = 2 है, इसलिए (a+b)⁵ का तीसरा पद ⁵C₂a³b² = 10a³b² है।',
          'For the third term r = 2, so in (a+b)⁵ it is ⁵C₂a³b² = 10a³b².',
        ],
      ],
      [
        ['(a+b)ⁿ के प्रसार में पदों की संख्या', 'Number of terms in the expansion of (a+b)ⁿ'],
        'n+1',
        ['(a+b)⁷ में 7 + 1 = 8 पद हैं।', 'The expansion of (a+b)⁷ has 7 + 1 = 8 terms.'],
        ['(a+b)⁷ के प्रसार में कितने पद हैं?', 'How many terms does the expansion of (a+b)⁷ have?'],
        '8',
      ],
      [
        ['(1+x)ⁿ के गुणांकों का योग', 'Sum of coefficients of (1+x)ⁿ'],
        '2ⁿ',
        [
          'x = 1 रखने पर (1+x)⁵ के गुणांकों का योग 2⁵ = 32 मिलता है।',
          'Putting x = 1 into (1+x)⁵ gives the sum of its coefficients, 2⁵ = 32.',
        ],
        ['(1+x)⁵ के गुणांकों का योग कितना है?', 'What is the sum of the coefficients of (1+x)⁵?'],
        '32',
      ],
      [
        ['n सम हो, तो मध्य पद का स्थान', 'Position of the middle term when n is even'],
        'n/2+1',
        [
          'n = 8 हो, तो 9 पद हैं और मध्य पद का स्थान 8/2 + 1 = 5 है।',
          'With n = 8 there are 9 terms, and the middle one is number 8/2 + 1 = 5.',
        ],
      ],
      [
        ['n विषम हो, तो दोनों मध्य पदों के स्थान', 'Positions of the two middle terms when n is odd'],
        ['(n+1)/2 और (n+3)/2', '(n+1)/2 and (n+3)/2'],
        [
          'n = 5 हो, तो 6 पद हैं। मध्य पदों के स्थान (5 + 1)/2 = 3 और (5 + 3)/2 = 4 हैं।',
          'With n = 5 there are 6 terms. The middle ones are number (5 + 1)/2 = 3 and number (5 + 3)/2 = 4.',
        ],
      ],
    ],
  },
  {
    slug: 'geometric-sum',
    chapter: 8,
    name: ['गुणोत्तर श्रेणी का योग और माध्य', 'geometric sum and mean'],
    rule: [
      'गुणोत्तर श्रेणी के क्रमागत शून्येतर पदों का अनुपात r हमेशा समान रहता है।',
      'The ratio of consecutive non-zero terms in G.P. remains the same as r.',
    ],
    tip: [
      'समांतर और गुणोत्तर माध्य की तुलना केवल धनात्मक संख्याओं पर करें। अनंत योग के लिए |r|<1 चाहिए।',
      'Compare AM and GM for positive numbers only. The infinite sum needs |r|<1.',
    ],
    rows: [
      [
        ['r≠1 हो, तो प्रथम n पदों का योग', 'Sum of the first n terms when r≠1'],
        'a(1−rⁿ)/(1−r)',
        [
          'a = 2, r = 3 और n = 4 है, इसलिए योग 2(1−3⁴)/(1−3) = 80 है।',
          'Here a = 2, r = 3 and n = 4, so the sum is 2(1−3⁴)/(1−3) = 80.',
        ],
        ['2 + 6 + 18 + 54 का मान कितना है?', 'What is 2 + 6 + 18 + 54?'],
        '80',
      ],
      [
        ['r=1 हो, तो प्रथम n पदों का योग', 'Sum of the first n terms when r=1'],
        'na',
        [
          'r=1 हो, तो हर पद 7 है। चार पदों का योग 4 × 7 = 28 है।',
          'With r=1 every term is 7. Four terms add up to 4 × 7 = 28.',
        ],
        [
          'एक गुणोत्तर श्रेणी का प्रथम पद 7 और सार्व अनुपात r=1 है। उसके प्रथम चार पदों का योग कितना है?',
          'A geometric progression has the first term 7 and the common ratio r=1. What is the sum of its first four terms?',
        ],
        '28',
      ],
      [
        ['|r|<1 वाली अनंत गुणोत्तर श्रेणी का योग', 'Sum of an infinite geometric series with |r|<1'],
        'a/(1−r)',
        [
          '8 + 4 + 2 + ⋯ में r = 1/2 है, इसलिए योग 8/(1 − 1/2) = 16 है।',
          'In 8 + 4 + 2 + ⋯ we have r = 1/2, so the sum is 8/(1 − 1/2) = 16.',
        ],
        ['अनंत श्रेणी 8 + 4 + 2 + ⋯ का योग कितना है?', 'What is the sum of the infinite series 8 + 4 + 2 + ⋯?'],
        '16',
      ],
      [
        ['दो धनात्मक संख्याओं a और b का गुणोत्तर माध्य', 'geometric mean of two positive numbers a,b'],
        '√(ab)',
        ['4 और 9 का गुणोत्तर माध्य √(4 × 9) = √36 = 6 है।', 'The geometric mean of 4 and 9 is √(4 × 9) = √36 = 6.'],
      ],
      [
        ['धनात्मक a और b के समांतर और गुणोत्तर माध्य की तुलना', 'Comparison of AM and GM for positive a,b'],
        '(a+b)/2 ≥ √(ab)',
        [
          '4 और 9 का समांतर माध्य 6.5 उनके गुणोत्तर माध्य 6 से बड़ा है। दोनों माध्य तभी बराबर होते हैं, जब a=b हो।',
          'For 4 and 9 the arithmetic mean 6.5 is greater than the geometric mean 6. The two are equal only when a=b.',
        ],
      ],
      [
        [
          'a और b के बीच n गुणोत्तर माध्य हों, तो धनात्मक सार्व अनुपात',
          'Positive common ratio when n geometric means are inserted between a and b',
        ],
        '(b/a)¹ᐟ⁽ⁿ⁺¹⁾',
        [
          '2 और 16 के बीच दो माध्य हों, तो r³ = 16/2 = 8 और r = 2 है। माध्य 4 और 8 हैं।',
          'For two means between 2 and 16 we need r³ = 16/2 = 8, so r = 2. The means are 4 and 8.',
        ],
      ],
    ],
  },
  {
    slug: 'line-forms',
    chapter: 9,
    name: ['सरल रेखा के समीकरण के रूप', 'straight line form'],
    rule: ['Ax+By+C=0 में A और B दोनों एक साथ शून्य नहीं हो सकते।', 'In Ax+By+C=0 both A and B cannot be zero.'],
    tip: [
      'देखें कि क्या दिया है (बिंदु, ढाल या अंतःखंड), और उसी के अनुसार समीकरण का रूप चुनें।',
      'Choose the form by what is given: a point, the slope or the intercepts.',
    ],
    rows: [
      [
        ['ढाल m वाली रेखा, जो बिंदु (x₀,y₀) से जाती है', 'gradient m, point (x₀,y₀)'],
        'y−y₀=m(x−x₀)',
        [
          'ढाल 2 वाली जो रेखा (3,1) से जाती है, उसका समीकरण y−1 = 2(x−3) है।',
          'The line with slope 2 through (3,1) is y−1 = 2(x−3).',
        ],
      ],
      [
        ['ढाल m और y-अंतःखंड c वाली रेखा', 'Slope m and y-intercept c'],
        'y=mx+c',
        ['ढाल −2 और y-अंतःखंड 5 हो, तो समीकरण y = −2x+5 है।', 'Slope −2 and y-intercept 5 give y = −2x+5.'],
      ],
      [
        ['शून्येतर x-अंतःखंड a और y-अंतःखंड b वाली रेखा', 'Non-zero x-intercept a and y-intercept b'],
        'x/a+y/b=1',
        [
          'x-अंतःखंड 3 और y-अंतःखंड 4 हो, तो समीकरण x/3+y/4 = 1 है।',
          'The x-intercept 3 and the y-intercept 4 give x/3+y/4 = 1.',
        ],
      ],
      [
        ['दो बिंदुओं से जाने वाली रेखा, x₁≠x₂', 'two points , x₁≠x₂'],
        'y−y₁=[(y₂−y₁)/(x₂−x₁)](x−x₁)',
        [
          '(1,2) और (3,6) से जाने वाली रेखा की ढाल (6−2)/(3−1) = 2 है, इसलिए y−2 = 2(x−1)।',
          'Through (1,2) and (3,6) the slope is (6−2)/(3−1) = 2, so y−2 = 2(x−1).',
        ],
      ],
      [
        ['x-अंतःखंड d वाली ऊर्ध्वाधर रेखा', 'Vertical line with x-intercept d'],
        'x=d',
        [
          '(3,1) और (3,7) दोनों में x = 3 है, इसलिए उनसे जाने वाली रेखा x=3 है।',
          'The points (3,1) and (3,7) both have x = 3, so the line through them is x=3.',
        ],
      ],
      [
        ['y-अंतःखंड c वाली क्षैतिज रेखा', 'Horizontal line with y-intercept c'],
        'y=c',
        [
          '(1,4) और (6,4) दोनों में y = 4 है, इसलिए उनसे जाने वाली रेखा y=4 है।',
          'The points (1,4) and (6,4) both have y = 4, so the line through them is y=4.',
        ],
      ],
      [
        ['ढाल m और x-अंतःखंड d वाली रेखा', 'Slope m and x-intercept d'],
        'y=m(x−d)',
        ['ढाल 3 और x-अंतःखंड 2 हो, तो समीकरण y = 3(x−2) है।', 'Slope 3 and x-intercept 2 give y = 3(x−2).'],
      ],
    ],
  },
  {
    slug: 'line-metrics',
    chapter: 9,
    name: ['रेखाओं की दूरियाँ और कोण', 'distances and angles of lines'],
    rule: ['रेखा से बिंदु की दूरी = |Ax₀+By₀+C|/√(A²+B²)।', 'Distance = |Ax₀+By₀+C|/√(A²+B²) of the point from the line.'],
    tip: [
      'समांतर रेखाओं के दोनों समीकरणों में पहले A और B के मान एक जैसे करें, फिर अचर पदों की तुलना करें। ढाल के सूत्र वहीं लगाएँ, जहाँ ढाल परिभाषित है।',
      'Rescale the equations of parallel lines until their A and B agree, then compare the constants. Use the slope formulas only where the slopes are defined.',
    ],
    rows: [
      [
        ['झुकाव α वाली रेखा की ढाल, α≠90°', 'Slope from angle of inclination α, α≠90°'],
        'tan α',
        [
          'झुकाव 45° हो, तो ढाल tan 45° = 1 है। झुकाव 0° हो, तो ढाल tan 0° = 0 है।',
          'An inclination of 45° gives the slope tan 45° = 1. An inclination of 0° gives tan 0° = 0.',
        ],
      ],
      [
        [
          'दो भिन्न समांतर रेखाओं की ढालों की शर्त (रेखाएँ ऊर्ध्वाधर नहीं)',
          'Condition on the slopes of two distinct non-vertical parallel lines',
        ],
        'm₁=m₂',
        [
          'y=2x और y=2x+4 दोनों की ढाल 2 है, इसलिए उनके बीच की दूरी हर जगह बराबर है।',
          'The lines y=2x and y=2x+4 both have slope 2, so the distance between them stays the same.',
        ],
      ],
      [
        ['परस्पर लंब दो रेखाओं की परिमित ढालों का गुणनफल', 'Product of finite slopes of two mutually perpendicular lines'],
        '−1',
        [
          'ढाल 2 वाली रेखा पर लंब की ढाल −1/2 है: 2 × (−1/2) = −1।',
          'The perpendicular to a line with slope 2 has slope −1/2: 2 × (−1/2) = −1.',
        ],
      ],
      [
        [
          'परिमित ढालों वाली दो भिन्न रेखाओं के बीच के छोटे कोण का tan (रेखाएँ लंब नहीं)',
          'Tangent of the smaller angle between two distinct non-perpendicular lines with finite slopes',
        ],
        '|(m₂−m₁)/(1+m₁m₂)|',
        [
          'ढालें 0 और 1 हों, तो tan θ = |(1 − 0)/(1 + 0)| = 1, इसलिए θ = 45° है।',
          'With the slopes 0 and 1 we get tan θ = |(1 − 0)/(1 + 0)| = 1, so θ = 45°.',
        ],
      ],
      [
        ['Ax+By+C₁=0 और Ax+By+C₂=0 के बीच की दूरी', 'Distance of Ax+By+C₁=0 and Ax+By+C₂=0'],
        '|C₂−C₁|/√(A²+B²)',
        [
          '3x+4y−5=0 और 3x+4y+10=0 के बीच की दूरी |10 − (−5)|/√(3² + 4²) = 15/5 = 3 है।',
          'The distance between 3x+4y−5=0 and 3x+4y+10=0 is |10 − (−5)|/√(3² + 4²) = 15/5 = 3.',
        ],
      ],
      [
        ['Ax+By+C=0 से (x₀,y₀) की दूरी', 'Distance from (x₀,y₀) to Ax+By+C=0'],
        '|Ax₀+By₀+C|/√(A²+B²)',
        [
          '3x+4y−10=0 से (0,0) की दूरी |−10|/√(3² + 4²) = 10/5 = 2 है।',
          'The distance from (0,0) to 3x+4y−10=0 is |−10|/√(3² + 4²) = 10/5 = 2.',
        ],
      ],
    ],
  },
  {
    slug: 'conics',
    chapter: 10,
    name: ['शंकु परिच्छेद की पहचान', 'identification of conic section'],
    rule: [
      'केंद्र या शीर्ष को मूल बिंदु मानकर अक्ष की दिशा पहचानें।',
      'Identify the direction of the axis by considering the center or vertex as the origin.',
    ],
    tip: [
      'परवलय का हर बिंदु नाभि और नियता से बराबर दूर होता है। दीर्घवृत्त में नाभियों से दूरियों का योग 2a है। अतिपरवलय में उन दूरियों का अंतर 2a है।',
      'Every point of a parabola is as far from the focus as from the directrix. On an ellipse the distances from the foci add up to 2a. On a hyperbola they differ by 2a.',
    ],
    rows: [
      [
        ['a>0 हो, तो परवलय y²=4ax की नियता', 'directrix of parabola y²=4ax, a>0'],
        'x=−a',
        [
          'y²=12x में a = 3 है। नाभि (3,0) और नियता x=−3 है। नाभिलंब जीवा की लंबाई 12 है।',
          'In y²=12x we have a = 3. The focus is (3,0) and the directrix x=−3. The latus rectum is 12 long.',
        ],
      ],
      [
        ['a>0 हो, तो परवलय x²=4ay की नाभि', 'Focus of the parabola x²=4ay, a>0'],
        '(0,a)',
        [
          'x²=8y में a = 2 है। नाभि (0,2) और नियता y=−2 है। गुणांक ऋणात्मक हो, तो परवलय उलटी दिशा में खुलता है।',
          'In x²=8y we have a = 2. The focus is (0,2) and the directrix y=−2. A negative coefficient reverses the opening.',
        ],
      ],
      [
        ['क्षैतिज दीर्घ अक्ष वाले दीर्घवृत्त का समीकरण (a>b>0)', 'ellipse, horizontal major axis (a>b>0)'],
        'x²/a²+y²/b²=1',
        [
          'a = 5 और b = 4 हों, तो c = √(25 − 16) = 3 है। नाभियाँ (±3,0) हैं। अक्षों की लंबाइयाँ 10 और 8 हैं।',
          'With a = 5 and b = 4 we get c = √(25 − 16) = 3. The foci are (±3,0). The axes are 10 and 8 long.',
        ],
      ],
      [
        ['क्षैतिज अनुप्रस्थ अक्ष वाले अतिपरवलय का समीकरण', 'hyperbola, horizontal transverse axis'],
        'x²/a²−y²/b²=1',
        [
          'a = 3 और b = 4 हों, तो c = √(9 + 16) = 5 है। नाभियाँ (±5,0) हैं। अनुप्रस्थ अक्ष ऊर्ध्वाधर हो, तो x और y को आपस में बदलें।',
          'With a = 3 and b = 4 we get c = √(9 + 16) = 5. The foci are (±5,0). For a vertical transverse axis, swap x and y.',
        ],
      ],
      [
        ['अतिपरवलय में केंद्र से नाभि की दूरी c', 'Focal distance in hyperbola c'],
        '√(a²+b²)',
        [
          'a = 3 और b = 4 हों, तो c = √(9 + 16) = 5। दीर्घवृत्त में c² = a²−b² होता है।',
          'With a = 3 and b = 4 we get c = √(9 + 16) = 5. For an ellipse c² = a²−b² holds instead.',
        ],
      ],
      [
        ['दीर्घवृत्त और अतिपरवलय की उत्केंद्रता', 'Eccentricity of ellipse and hyperbola'],
        'e=c/a',
        [
          'a = 5 और c = 3 वाले दीर्घवृत्त में e = 3/5 < 1 है। अतिपरवलय में e > 1 होता है।',
          'An ellipse with a = 5 and c = 3 has e = 3/5 < 1. For a hyperbola e > 1.',
        ],
      ],
      [
        ['दीर्घवृत्त या अतिपरवलय की नाभिलंब जीवा की लंबाई', 'Length of the latus rectum of an ellipse or hyperbola'],
        '2b²/a',
        [
          'a = 4 और b = 2 हों, तो लंबाई 2 × 2²/4 = 2 है। परवलय में यह 4a होती है।',
          'With a = 4 and b = 2 the length is 2 × 2²/4 = 2. For a parabola it is 4a.',
        ],
      ],
    ],
  },
  {
    slug: 'coordinate-planes',
    chapter: 11,
    name: ['त्रिविमीय अंतरिक्ष में निर्देशांक अक्ष और तल', 'Coordinate axes and planes in three dimensions'],
    rule: [
      'P(x,y,z) की XY, YZ और ZX तलों से दूरियाँ क्रमशः |z|, |x| और |y| हैं।',
      'The distances of P(x,y,z) from XY, YZ, ZX planes are |z|, |x|, |y| respectively.',
    ],
    tip: [
      'किसी निर्देशांक तल में उस पर लंब अक्ष का निर्देशांक शून्य होता है। x, y और z के चिह्नों के 2³ = 8 संयोजनों से आठ अष्टांश बनते हैं।',
      'In a coordinate plane, the coordinate of the axis perpendicular to it is zero. The eight octants come from the 2³ = 8 combinations of the signs of x, y and z.',
    ],
    rows: [
      [
        ['XY-तल का समीकरण', 'Equation of the XY-plane'],
        'z=0',
        [
          '(2,3,0) का z-निर्देशांक 0 है, इसलिए वह XY-तल में है। (2,3,−4) उस तल से 4 इकाई दूर है।',
          'The point (2,3,0) has z = 0, so it lies in the XY-plane. The point (2,3,−4) is 4 units from that plane.',
        ],
      ],
      [
        ['YZ-तल का समीकरण', 'Equation of the YZ-plane'],
        'x=0',
        ['(0,−2,4) का x-निर्देशांक 0 है, इसलिए वह YZ-तल में है।', 'The point (0,−2,4) has x = 0, so it lies in the YZ-plane.'],
      ],
      [
        ['ZX-तल का समीकरण', 'Equation of the ZX-plane'],
        'y=0',
        ['(3,0,7) का y-निर्देशांक 0 है, इसलिए वह ZX-तल में है।', 'The point (3,0,7) has y = 0, so it lies in the ZX-plane.'],
      ],
      [
        ['x-अक्ष पर स्थित बिंदु की शर्त', 'Condition for a point on the x-axis'],
        'y=z=0',
        [
          '(−3,0,0) के y- और z-निर्देशांक 0 हैं, इसलिए वह x-अक्ष पर है।',
          'The point (−3,0,0) has y = z = 0, so it lies on the x-axis.',
        ],
      ],
      [
        ['मूल बिंदु से P की दूरी', 'Distance of P from the origin'],
        '√(x²+y²+z²)',
        [
          'मूल बिंदु से (1,2,2) की दूरी √(1 + 4 + 4) = √9 = 3 है।',
          'The distance of (1,2,2) from the origin is √(1 + 4 + 4) = √9 = 3.',
        ],
      ],
    ],
  },
  {
    slug: 'limit-laws',
    chapter: 12,
    name: ['सीमाओं के नियम', 'Laws of limits'],
    rule: [
      'जब बाएँ पक्ष और दाएँ पक्ष की सीमाएँ परिमित और बराबर हों, तब फलन की सीमा का अस्तित्व होता है।',
      'A two-sided limit exists when the finite left-hand and right-hand limits exist and are equal.',
    ],
    tip: [
      'lim f=L और lim g=M परिमित हों, तो योग, अंतर और गुणनफल की सीमा इन्हीं दो सीमाओं से निकाली जा सकती है।',
      'When lim f=L and lim g=M are finite, the limits of sums, differences and products may be taken term by term.',
    ],
    rows: [
      [
        'lim(f+g)',
        'L+M',
        [
          'f की सीमा L = 2 और g की सीमा M = 3 हों, तो f+g की सीमा 2 + 3 = 5 है।',
          'If f tends to L = 2 and g to M = 3, then f+g tends to 2 + 3 = 5.',
        ],
      ],
      [
        'lim(fg)',
        'LM',
        [
          'f की सीमा L = 2 और g की सीमा M = 3 हों, तो fg की सीमा 2 × 3 = 6 है।',
          'If f tends to L = 2 and g to M = 3, then fg tends to 2 × 3 = 6.',
        ],
      ],
      [
        'lim(f/g), M≠0',
        'L/M',
        [
          'f की सीमा L = 2 और g की सीमा M = 3 हों, तो f/g की सीमा 2/3 है।',
          'If f tends to L = 2 and g to M = 3, then f/g tends to 2/3.',
        ],
      ],
      [
        ['limₓ→ₐ (xⁿ−aⁿ)/(x−a), n धनात्मक पूर्णांक', 'limₓ→ₐ (xⁿ−aⁿ)/(x−a), n positive integer'],
        'naⁿ⁻¹',
        [
          'n = 3 और a = 2 हों, तो x→2 पर (x³−2³)/(x−2) की सीमा 3 × 2² = 12 है।',
          'With n = 3 and a = 2 the limit of (x³−2³)/(x−2) for x→2 is 3 × 2² = 12.',
        ],
      ],
      [
        ['limₓ→₀ sin x/x, x रेडियन में', 'limₓ→₀ sin x/x, x in radians'],
        '1',
        [
          'x→0 पर sin(3x)/x = 3 × sin(3x)/(3x) की सीमा 3 × 1 = 3 है।',
          'For x→0 the limit of sin(3x)/x = 3 × sin(3x)/(3x) is 3 × 1 = 3.',
        ],
      ],
      [
        ['limₓ→₀ (1−cos x)/x, x रेडियन में', 'limₓ→₀ (1−cos x)/x, x in radians'],
        '0',
        [
          '1−cos x = 2sin²(x/2) है, इसलिए (1−cos x)/x = sin(x/2) × [sin(x/2)/(x/2)]। x→0 पर पहले गुणनखंड की सीमा 0 और दूसरे की 1 है, इसलिए गुणनफल की सीमा 0 है।',
          'Because 1−cos x = 2sin²(x/2), we get (1−cos x)/x = sin(x/2) × [sin(x/2)/(x/2)]. For x→0 the first factor tends to 0 and the second to 1, so the product tends to 0.',
        ],
      ],
    ],
  },
  {
    slug: 'derivative-rules',
    chapter: 12,
    name: ['अवकलज की परिभाषा और नियम', 'Definition and rules of derivative'],
    rule: [
      'f′(a)=limₕ→₀ [f(a+h)−f(a)]/h, जब इस सीमा का अस्तित्व हो।',
      'f′(a)=limₕ→₀ [f(a+h)−f(a)]/h, when this limit is present.',
    ],
    tip: [
      'u और v अवकलनीय हैं। त्रिकोणमितीय अवकलजों में x रेडियन में है।',
      'Here u and v are differentiable. In the trigonometric derivatives, x is in radians.',
    ],
    rows: [
      ['(u+v)′', 'u′+v′', '(x²+x)′ = 2x+1'],
      ['(u−v)′', 'u′−v′', '(x³−x²)′ = 3x²−2x'],
      [
        '(uv)′',
        'u′v+uv′',
        [
          'x⋅sin x का अवकलज 1⋅sin x+x⋅cos x = sin x+x cos x है।',
          'The derivative of x⋅sin x is 1⋅sin x+x⋅cos x = sin x+x cos x.',
        ],
      ],
      [
        '(u/v)′, v≠0',
        '(u′v−uv′)/v²',
        [
          'x/(x+1) का अवकलज [(x+1)−x]/(x+1)² = 1/(x+1)² है।',
          'The derivative of x/(x+1) is [(x+1)−x]/(x+1)² = 1/(x+1)².',
        ],
      ],
      ['(sin x)′', 'cos x', ['x = 0 पर sin x की ढाल cos 0 = 1 है।', 'At x = 0 the slope of sin x is cos 0 = 1.']],
      [
        '(cos x)′',
        '−sin x',
        ['x = π/2 पर cos x की ढाल −sin(π/2) = −1 है।', 'At x = π/2 the slope of cos x is −sin(π/2) = −1.'],
      ],
    ],
  },
  {
    slug: 'dispersion',
    chapter: 13,
    name: ['परिसर, माध्य विचलन और मानक विचलन', 'Range, Mean Deviation and Standard Deviation'],
    alike: [3, 4],
    rule: ['प्रसरण σ²=Σfᵢ(xᵢ−x̄)²/N, मानक विचलन σ=√σ²।', 'Variance σ²=Σf ᵢ (x ᵢ −x ̄ )²/N, Standard Deviation σ=√σ² .'],
    tip: [
      'अवर्गीकृत आँकड़ों में fᵢ=1 लें। वर्गीकृत आँकड़ों में xᵢ वर्ग चिह्न है। कुल बारंबारता N=Σfᵢ है।',
      'Take fᵢ=1 for ungrouped data. In grouped data xᵢ is the class mark. The total frequency is N=Σfᵢ.',
    ],
    rows: [
      [
        ['परिसर', 'range'],
        ['अधिकतम−न्यूनतम', 'max − min'],
        ['4, 6, 9 का परिसर 9 − 4 = 5 है।', 'The range of 4, 6, 9 is 9 − 4 = 5.'],
      ],
      [
        ['A के सापेक्ष माध्य विचलन (A माध्य या माध्यिका)', 'Mean deviation from center A (A mean or median)'],
        'Σfᵢ|xᵢ−A|/N',
        [
          '2, 4, 6 का माध्य 4 है। उसके सापेक्ष माध्य विचलन (2 + 0 + 2)/3 = 4/3 है।',
          'The mean of 2, 4, 6 is 4. The mean deviation about it is (2 + 0 + 2)/3 = 4/3.',
        ],
      ],
      [
        ['प्रसरण का संक्षिप्त रूप', 'short form of variance'],
        'Σfᵢxᵢ²/N−x̄²',
        [
          '2 और 4 के वर्गों का माध्य (4 + 16)/2 = 10 है। उनके माध्य का वर्ग 3² = 9 है। इसलिए प्रसरण 10 − 9 = 1 है।',
          'For 2 and 4 the mean of the squares is (4 + 16)/2 = 10. The square of the mean is 3² = 9. So the variance is 10 − 9 = 1.',
        ],
      ],
      [
        ['मानक विचलन', 'standard deviation'],
        '√σ²',
        ['प्रसरण 9 हो, तो σ = √9 = 3।', 'A variance of 9 gives σ = √9 = 3.'],
      ],
      [
        ['uᵢ=(xᵢ−a)/h, h>0 के पदों में मानक विचलन', 'Standard deviation using coded values uᵢ=(xᵢ−a)/h, h>0'],
        'h√[Σfᵢuᵢ²/N−(Σfᵢuᵢ/N)²]',
        [
          'u के मान −1 और 1 हों, तो उनके वर्गों का माध्य 1 और उनका माध्य 0 है। इसलिए उनका मानक विचलन √(1 − 0) = 1 है। h = 5 हो, तो x का मानक विचलन 5 × 1 = 5 है।',
          'The squares of the coded values −1 and 1 have the mean 1, the values themselves the mean 0. So their standard deviation is √(1 − 0) = 1. With h = 5 the standard deviation of x is 5 × 1 = 5.',
        ],
      ],
    ],
  },
  {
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
  },
  {
    slug: 'angle-shifts',
    chapter: 3,
    name: ['π से जुड़े कोण', 'Angle relative to π'],
    rule: [
      'इकाई वृत्त पर क्षैतिज निर्देशांक cos θ और ऊर्ध्वाधर निर्देशांक sin θ है।',
      'The unit circle has horizontal coordinate cos θ and vertical coordinate sin θ.',
    ],
    tip: [
      'π/2, π या 2π घूमने के बाद जिस चतुर्थांश में पहुँचें, उसी से चिह्न तय करें।',
      'After turning through π/2, π or 2π, read the sign from the quadrant that is reached.',
    ],
    rows: [
      ['cos(π/2−x)', 'sin x', 'cos(π/2 − π/6) = cos(π/3) = 1/2 = sin(π/6)'],
      ['cos(π/2+x)', '−sin x', 'cos(π/2 + π/6) = cos(2π/3) = −1/2 = −sin(π/6)'],
      ['sin(π/2+x)', 'cos x', 'sin(π/2 + π/3) = sin(5π/6) = 1/2 = cos(π/3)'],
      ['sin(π−x)', 'sin x', 'sin(π − π/6) = sin(5π/6) = 1/2 = sin(π/6)'],
      ['cos(π+x)', '−cos x', 'cos(π + π/3) = cos(4π/3) = −1/2 = −cos(π/3)'],
      ['cos(2π−x)', 'cos x', 'cos(2π − π/3) = cos(5π/3) = 1/2 = cos(π/3)'],
      ['sin(2π−x)', '−sin x', 'sin(2π − π/6) = sin(11π/6) = −1/2 = −sin(π/6)'],
    ],
  },
  {
    slug: 'product-sums',
    chapter: 3,
    name: ['गुणनफल को योग में बदलना', 'convert product into sum'],
    rule: [
      'दो कोणों के योग और अंतर की सर्वसमिकाओं को जोड़ने या घटाने से गुणनफल मिलता है।',
      'The product is revealed by adding or subtracting the identities of the sum and difference of two angles.',
    ],
    tip: [
      'पहले कोण A और B पहचानें। sin और cos की जगह बदलने पर अंतर का चिह्न जाँचें।',
      'First identify the angles A and B. Check the sign of the difference when sin and cos change places.',
    ],
    rows: [
      [
        '2 cos A cos B',
        'cos(A+B)+cos(A−B)',
        [
          'A = B = 60° हो, तो 2 × 1/2 × 1/2 = 1/2 = cos 120° + cos 0°।',
          'With A = B = 60° we get 2 × 1/2 × 1/2 = 1/2 = cos 120° + cos 0°.',
        ],
      ],
      [
        '2 sin A sin B',
        'cos(A−B)−cos(A+B)',
        [
          'A = B = 30° हो, तो 2 × 1/2 × 1/2 = 1/2 = cos 0° − cos 60°।',
          'With A = B = 30° we get 2 × 1/2 × 1/2 = 1/2 = cos 0° − cos 60°.',
        ],
      ],
      [
        '2 sin A cos B',
        'sin(A+B)+sin(A−B)',
        [
          'A = 30° और B = 0° हों, तो 2 × 1/2 × 1 = 1 = sin 30° + sin 30°।',
          'With A = 30° and B = 0° we get 2 × 1/2 × 1 = 1 = sin 30° + sin 30°.',
        ],
      ],
      [
        '2 cos A sin B',
        'sin(A+B)−sin(A−B)',
        [
          'A = 0° और B = 30° हों, तो 2 × 1 × 1/2 = 1 = sin 30° − sin(−30°)।',
          'With A = 0° and B = 30° we get 2 × 1 × 1/2 = 1 = sin 30° − sin(−30°).',
        ],
      ],
    ],
  },
  {
    slug: 'tangent-squares',
    chapter: 3,
    name: ['tan x के पदों में दोगुने कोण', 'Double angles in terms of tan x'],
    rule: [
      't=tan x लिखें। sin²x+cos²x=1 से cos²x=1/(1+t²) मिलता है।',
      'Write t=tan x. sin²x+cos²x=1 gives cos²x=1/(1+t²).',
    ],
    tip: [
      'इन सूत्रों में cos x शून्य नहीं हो सकता। पहले t का मान रखें, फिर हर निकालें।',
      'In these forms cos x may not be zero. Substitute t first, then work out the denominator.',
    ],
    rows: [
      [
        ['t=tan x के पदों में sin(2x)', 'sin(2x) in terms of t=tan x'],
        '2t/(1+t²)',
        ['t = 2 हो, तो sin(2x) = 4/(1 + 4) = 4/5।', 'If t = 2, then sin(2x) = 4/(1 + 4) = 4/5.'],
      ],
      [
        ['t=tan x के पदों में cos(2x)', 'cos(2x) in terms of t=tan x'],
        '(1−t²)/(1+t²)',
        ['t = 2 हो, तो cos(2x) = (1 − 4)/(1 + 4) = −3/5।', 'If t = 2, then cos(2x) = (1 − 4)/(1 + 4) = −3/5.'],
      ],
      [
        ['t=tan x के पदों में sin²x', 'sin²x in terms of t=tan x'],
        't²/(1+t²)',
        ['t = 2 हो, तो sin²x = 4/(1 + 4) = 4/5।', 'If t = 2, then sin²x = 4/(1 + 4) = 4/5.'],
      ],
      [
        ['t=tan x के पदों में cos²x', 'cos²x in terms of t=tan x'],
        '1/(1+t²)',
        ['t = 2 हो, तो cos²x = 1/(1 + 4) = 1/5।', 'If t = 2, then cos²x = 1/(1 + 4) = 1/5.'],
      ],
    ],
  },
  {
    slug: 'complex-parts',
    chapter: 4,
    name: ['मापांक और भागफल', 'modulus and quotient'],
    rule: [
      'z=a+ib को w=c+id से भाग देने के लिए अंश और हर को w के संयुग्मी से गुणा करें।',
      'Multiply the numerator and denominator by the conjugate of w to divide z=a+ib, w=c+id.',
    ],
    tip: ['w≠0 हो, तो c²+d²>0 है। मापांक कभी ऋणात्मक नहीं होता।', 'For w≠0, c²+d²>0. A modulus is never negative.'],
    rows: [
      [
        ['z/w का वास्तविक भाग', 'real part of z/w'],
        '(ac+bd)/(c²+d²)',
        [
          '(1+2i)/(2−i) का वास्तविक भाग (2 − 2)/(4 + 1) = 0/5 = 0 है।',
          'The real part of (1+2i)/(2−i) is (2 − 2)/(4 + 1) = 0/5 = 0.',
        ],
      ],
      [
        ['z/w का काल्पनिक भाग', 'imaginary part of z/w'],
        '(bc−ad)/(c²+d²)',
        [
          '(1+2i)/(2−i) का काल्पनिक भाग (4 + 1)/(4 + 1) = 5/5 = 1 है। वास्तविक भाग 0 है, इसलिए भागफल i है।',
          'The imaginary part of (1+2i)/(2−i) is (4 + 1)/(4 + 1) = 5/5 = 1. The real part is 0, so the quotient is i.',
        ],
      ],
      [
        ['z और उसके संयुग्मी का गुणनफल', 'Product of z and its conjugate'],
        'a²+b²',
        '(3+4i)(3−4i) = 9 + 16 = 25',
        ['(3+4i)(3−4i) का मान कितना है?', 'What is (3+4i)(3−4i)?'],
        '25',
      ],
      [
        ['सम्मिश्र तल में मूल बिंदु से z की दूरी', 'Distance of z from the origin in the complex plane'],
        '√(a²+b²)',
        ['3+4i का मापांक √(9 + 16) = 5 है।', 'The modulus of 3+4i is √(9 + 16) = 5.'],
        ['3+4i का मापांक कितना है?', 'What is the modulus of 3+4i?'],
        '5',
      ],
      [
        ['z+w का काल्पनिक भाग', 'imaginary part of z+w'],
        'b+d',
        [
          '(1+2i) + (3+4i) = 4+6i में काल्पनिक भाग 2 + 4 = 6 है।',
          'In (1+2i) + (3+4i) = 4+6i the imaginary part is 2 + 4 = 6.',
        ],
        ['(1+2i)+(3+4i) का काल्पनिक भाग कितना है?', 'What is the imaginary part of (1+2i)+(3+4i)?'],
        '6',
      ],
    ],
  },
  {
    slug: 'line-coefficients',
    chapter: 9,
    name: ['गुणांकों से रेखा के गुण', 'Line properties from its coefficients'],
    rule: ['Ax+By+C=0 में A और B एक साथ शून्य नहीं होने चाहिए।', 'In Ax+By+C=0 A and B should not be zero together.'],
    tip: [
      'अंतःखंड के लिए दूसरे निर्देशांक को शून्य रखें। ढाल के लिए भाग देने से पहले देखें कि रेखा ऊर्ध्वाधर न हो।',
      'Set the other coordinate to zero to find an intercept. Check for a vertical line before dividing to find a slope.',
    ],
    rows: [
      [
        ['रेखा की ढाल, B≠0', 'gradient of line , B≠0'],
        '−A/B',
        [
          '2x+3y−6=0 में A = 2 और B = 3 है, इसलिए ढाल −2/3 है।',
          'In 2x+3y−6=0 we have A = 2 and B = 3, so the slope is −2/3.',
        ],
      ],
      [
        ['रेखा का x-अंतःखंड, A≠0', 'x-intercept of the line, A≠0'],
        '−C/A',
        [
          '2x+3y−6=0 में y = 0 रखने पर 2x = 6 मिलता है, इसलिए x = 6/2 = 3।',
          'With y = 0 in 2x+3y−6=0 we get 2x = 6, so x = 6/2 = 3.',
        ],
        ['रेखा 2x+3y−6=0 का x-अंतःखंड कितना है?', 'What is the x-intercept of the line 2x+3y−6=0?'],
        '3',
      ],
      [
        ['रेखा का y-अंतःखंड, B≠0', 'y-intercept of the line, B≠0'],
        '−C/B',
        [
          '2x+3y−6=0 में x = 0 रखने पर 3y = 6 मिलता है, इसलिए y = 6/3 = 2।',
          'With x = 0 in 2x+3y−6=0 we get 3y = 6, so y = 6/3 = 2.',
        ],
        ['रेखा 2x+3y−6=0 का y-अंतःखंड कितना है?', 'What is the y-intercept of the line 2x+3y−6=0?'],
        '2',
      ],
      [
        [
          'तीन बिंदुओं A, B, C के संरेख होने की शर्त (A और B भिन्न)',
          'Condition for three points A,B,C to be collinear, with A and B distinct',
        ],
        '(x₂−x₁)(y₃−y₁)=(y₂−y₁)(x₃−x₁)',
        [
          '(1,1), (1,3) और (1,7) के लिए बायाँ पक्ष 0 × 6 = 0 और दायाँ पक्ष 2 × 0 = 0 है, इसलिए बिंदु संरेख हैं। यह जाँच ऊर्ध्वाधर रेखा पर भी चलती है।',
          'For (1,1), (1,3) and (1,7) the left side is 0 × 6 = 0 and the right side 2 × 0 = 0, so the points are collinear. The test works on a vertical line too.',
        ],
      ],
    ],
  },
  {
    slug: 'parabola-directions',
    chapter: 10,
    name: ['परवलय की चार दिशाएँ', 'four directions of parabola'],
    rule: [
      'शीर्ष (0,0) और a>0 लें। जिस चर का वर्ग नहीं है, वह अक्ष बताता है और उसके गुणांक का चिह्न खुलने की दिशा।',
      'Take the vertex at (0,0) and a>0. The variable without a square gives the axis, and the sign of its coefficient the direction of opening.',
    ],
    tip: [
      'नाभि खुलने की दिशा में शीर्ष से a इकाई दूर है। नियता दूसरी ओर उतनी ही दूर है।',
      'The focus lies a units from the vertex in the direction of opening. The directrix lies as far on the opposite side.',
    ],
    rows: [
      [
        ['दाईं ओर खुलने वाले परवलय का समीकरण', 'Equation of parabola opening to the right'],
        'y²=4ax',
        [
          'y²=8x में a = 2 है। नाभि (2,0) और नियता x=−2 है।',
          'In y²=8x we have a = 2. The focus is (2,0) and the directrix x=−2.',
        ],
      ],
      [
        ['बाईं ओर खुलने वाले परवलय का समीकरण', 'Equation of parabola opening to the left'],
        'y²=−4ax',
        [
          'y²=−12x में a = 3 है। नाभि (−3,0) और नियता x=3 है।',
          'In y²=−12x we have a = 3. The focus is (−3,0) and the directrix x=3.',
        ],
      ],
      [
        ['ऊपर की ओर खुलने वाले परवलय का समीकरण', 'equation of parabola opening up'],
        'x²=4ay',
        [
          'x²=16y में a = 4 है। नाभि (0,4) और नियता y=−4 है।',
          'In x²=16y we have a = 4. The focus is (0,4) and the directrix y=−4.',
        ],
      ],
      [
        ['नीचे की ओर खुलने वाले परवलय का समीकरण', 'equation of parabola opening below'],
        'x²=−4ay',
        [
          'x²=−20y में a = 5 है। नाभि (0,−5) और नियता y=5 है।',
          'In x²=−20y we have a = 5. The focus is (0,−5) and the directrix y=5.',
        ],
      ],
    ],
  },
  {
    slug: 'conic-axes',
    chapter: 10,
    name: ['दीर्घवृत्त और अतिपरवलय के अक्ष', 'axes of ellipse and hyperbola'],
    rule: [
      'केंद्र मूल बिंदु पर है। दीर्घवृत्त में a>b>0 है। अतिपरवलय में धनात्मक वर्ग वाले पद का हर a² है।',
      'The centre is the origin. For the ellipse a>b>0. For the hyperbola a² is the denominator of the positive squared term.',
    ],
    tip: [
      'अक्ष की दिशा बदले, तो x और y को आपस में बदलें। लंबाई और निर्देशांक को एक न समझें।',
      'Swap x and y when the axis changes its direction. Do not mix up lengths and coordinates.',
    ],
    rows: [
      [
        ['ऊर्ध्वाधर दीर्घ अक्ष वाले दीर्घवृत्त का समीकरण', 'Equation of an ellipse with vertical major axis'],
        'x²/b²+y²/a²=1',
        [
          'x²/9+y²/25=1 में बड़ा हर y² के नीचे है, इसलिए दीर्घ अक्ष ऊर्ध्वाधर है। a = 5 और b = 3 से c = √(25 − 9) = 4 मिलता है। नाभियाँ (0,±4) हैं।',
          'In x²/9+y²/25=1 the larger denominator is under y², so the major axis is vertical. With a = 5 and b = 3 we get c = √(25 − 9) = 4. The foci are (0,±4).',
        ],
      ],
      [
        ['ऊर्ध्वाधर अनुप्रस्थ अक्ष वाले अतिपरवलय का समीकरण', 'Equation of hyperbola with vertical transverse axis'],
        'y²/a²−x²/b²=1',
        [
          'y²/9−x²/16=1 में y² वाला पद धनात्मक है, इसलिए अनुप्रस्थ अक्ष ऊर्ध्वाधर है। a = 3 और b = 4 से c = √(9 + 16) = 5 मिलता है। नाभियाँ (0,±5) हैं।',
          'In y²/9−x²/16=1 the term with y² is positive, so the transverse axis is vertical. With a = 3 and b = 4 we get c = √(9 + 16) = 5. The foci are (0,±5).',
        ],
      ],
      [
        ['क्षैतिज अनुप्रस्थ अक्ष वाले अतिपरवलय के शीर्ष', 'Vertices of a hyperbola with horizontal transverse axis'],
        '(±a,0)',
        [
          'x²/9−y²/16=1 में y = 0 रखने पर x² = 9 मिलता है, इसलिए शीर्ष (±3,0) हैं।',
          'With y = 0 in x²/9−y²/16=1 we get x² = 9, so the vertices are (±3,0).',
        ],
      ],
      [
        ['ऊर्ध्वाधर दीर्घ अक्ष वाले दीर्घवृत्त के शीर्ष', 'Major-axis vertices of an ellipse with vertical major axis'],
        '(0,±a)',
        [
          'x²/9+y²/25=1 में x = 0 रखने पर y² = 25 मिलता है, इसलिए दीर्घ अक्ष के शीर्ष (0,±5) हैं।',
          'With x = 0 in x²/9+y²/25=1 we get y² = 25, so the major-axis vertices are (0,±5).',
        ],
      ],
    ],
  },
]
