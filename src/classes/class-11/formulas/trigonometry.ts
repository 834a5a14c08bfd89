/*
 * Supplies trigonometry reference data as constant objects, with no logic of its own. Each
 * collection pairs a short rule and tip with rows that run from prompt to answer to worked
 * example, so the position inside a row carries its meaning. Text is either a pair, Hindi first
 * and English second, or a single string where symbols read the same in both languages. The
 * examples are literal text that nothing here computes, so a changed formula needs its example
 * recalculated by hand in both languages. `as const satisfies Collection` checks the shape while
 * keeping the exact literal types.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The first row has two elements more than the others: after the worked example come a question
 * with concrete numbers and its result, so '10' must stay equal to 5 × 2 in both the example and
 * the question. Its θ has to be in radians, since s = rθ fails for degrees. The remaining rows
 * cover negative angles, the period of tan and three shifts by π/2 or π. None of those shifts is
 * repeated in `angleShifts`, which holds their sine or cosine counterparts.
 */
export const trigCircle = {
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
} as const satisfies Collection

/**
 * The order of A and B matters in the difference rows. For cot(A−B) the denominator is cot B − cot
 * A, so cot A = 2 and cot B = 3 give (6 + 1)/(3 − 2) = 7, while swapping the two terms would give
 * −7. The tan and cot examples describe the same angles, because 2 and 3 are the reciprocals of
 * 1/2 and 1/3. Their results therefore check each other: 1 against 1 for the sum, and 1/7 against
 * 7 for the difference.
 */
export const trigSum = {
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
} as const satisfies Collection

/**
 * The double angle of cosine is stated in the rule and has no row of its own, but the last two
 * rows depend on it: solving 1−2sin²x and 2cos²x−1 for the square gives (1−cos 2x)/2 and (1+cos
 * 2x)/2. The tan forms need a non-zero denominator, which rules out x = 45° for tan 2x and x = 30°
 * for tan 3x. An example with tan x = 1 therefore works for 3x, giving 2/(−2) = −1, but could not
 * be used for 2x.
 */
export const trigMultiple = {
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
} as const satisfies Collection

/**
 * With M=(A+B)/2 and D=(A−B)/2 we have A = M + D and B = M − D, so expanding both terms and
 * combining them cancels one product and doubles the other. Each prompt repeats the definitions of
 * M and D because the answer uses only those letters. Swapping A and B changes the sign of D,
 * which leaves the two sums alone but negates the two differences. The minus in the last row is
 * part of the formula: cos 90° − cos 30° = −√3/2.
 */
export const trigProducts = {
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
      ['sin A+sin B, जहाँ M=(A+B)/2 और D=(A−B)/2', 'sin A+sin B, where M=(A+B)/2 and D=(A−B)/2'],
      '2 sin M cos D',
      [
        'A = 60° और B = 0° हों, तो M = (A+B)/2 = 30° और D = (A−B)/2 = 30° है। 2 sin 30° cos 30° = √3/2 = sin 60° + sin 0°।',
        'With A = 60° and B = 0° we get M = (A+B)/2 = 30° and D = (A−B)/2 = 30°. Then 2 sin 30° cos 30° = √3/2 = sin 60° + sin 0°.',
      ],
    ],
    [
      ['sin A−sin B, जहाँ M=(A+B)/2 और D=(A−B)/2', 'sin A−sin B, where M=(A+B)/2 and D=(A−B)/2'],
      '2 cos M sin D',
      [
        'A = 90° और B = 30° हों, तो M = (A+B)/2 = 60° और D = (A−B)/2 = 30° है। 2 cos 60° sin 30° = 1/2 = sin 90° − sin 30°।',
        'With A = 90° and B = 30° we get M = (A+B)/2 = 60° and D = (A−B)/2 = 30°. Then 2 cos 60° sin 30° = 1/2 = sin 90° − sin 30°.',
      ],
    ],
    [
      ['cos A+cos B, जहाँ M=(A+B)/2 और D=(A−B)/2', 'cos A+cos B, where M=(A+B)/2 and D=(A−B)/2'],
      '2 cos M cos D',
      [
        'A = 90° और B = 30° हों, तो M = (A+B)/2 = 60° और D = (A−B)/2 = 30° है। 2 cos 60° cos 30° = √3/2 = cos 90° + cos 30°।',
        'With A = 90° and B = 30° we get M = (A+B)/2 = 60° and D = (A−B)/2 = 30°. Then 2 cos 60° cos 30° = √3/2 = cos 90° + cos 30°.',
      ],
    ],
    [
      ['cos A−cos B, जहाँ M=(A+B)/2 और D=(A−B)/2', 'cos A−cos B, where M=(A+B)/2 and D=(A−B)/2'],
      '−2 sin M sin D',
      [
        'A = 90° और B = 30° हों, तो M = (A+B)/2 = 60° और D = (A−B)/2 = 30° है। −2 sin 60° sin 30° = −√3/2 = cos 90° − cos 30°।',
        'With A = 90° and B = 30° we get M = (A+B)/2 = 60° and D = (A−B)/2 = 30°. Then −2 sin 60° sin 30° = −√3/2 = cos 90° − cos 30°.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * Shifts by π/2 exchange sin and cos, while shifts by π or 2π keep the function, and only the sign
 * then depends on the quadrant. Taking x as acute is enough to find that sign: π/2+x lies in the
 * second quadrant, where cosine is negative, hence −sin x. The identities still hold for every
 * real x. The examples use x = π/6 or π/3 so that each one comes out at 1/2 or −1/2. These rows
 * write x where `trigCircle` writes θ.
 */
export const angleShifts = {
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
} as const satisfies Collection

/**
 * These rows run opposite to `trigProducts`, and the letters change their role: A and B are here
 * the angles of the factors, where the other collection calls them M and D. The leading 2 belongs
 * to each prompt, so leaving it out would require halving the answer. For 2 sin A sin B the term
 * cos(A−B) comes first. With A = B = 30° this gives 1 − 1/2 = 1/2, and the reverse order would
 * give −1/2. The last example also relies on sin(−30°) = −1/2.
 */
export const productSums = {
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
} as const satisfies Collection

/**
 * Dividing sin²x+cos²x=1 by cos²x gives 1+t² = 1/cos²x, and the other three rows follow from that.
 * The denominator 1+t² is at least 1 for real t, so the condition cos x ≠ 0 is there because t
 * itself would be undefined. All examples share t = 2 and can be checked together: sin²x + cos²x =
 * 4/5 + 1/5 = 1, and cos²x − sin²x = −3/5 = cos(2x). The rows for sin(2x) and sin²x both reach 4/5
 * because 2t and t² are equal at t = 2.
 */
export const tangentSquares = {
  slug: 'tangent-squares',
  chapter: 3,
  name: ['tan x के पदों में दोगुने कोण', 'Double angles in terms of tan x'],
  rule: ['t=tan x लिखें। sin²x+cos²x=1 से cos²x=1/(1+t²) मिलता है।', 'Write t=tan x. sin²x+cos²x=1 gives cos²x=1/(1+t²).'],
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
} as const satisfies Collection
