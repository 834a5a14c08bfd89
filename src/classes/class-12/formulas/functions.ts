/*
 * Collects the revision data on relations, functions and inverse trigonometric functions in three
 * constant objects that build on one another. The first states when a function has an inverse,
 * namely when it is one-to-one and onto. The second applies this to the six trigonometric
 * functions by limiting each to a range of angles where it takes every value once. The third lists
 * identities whose constants, such as π/2 and π, depend on exactly those ranges, so a changed
 * range in the second set would make results in the third wrong.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The composition row alone carries an extra question and answer, with the numbers of its example:
 * f acts first, so 4 becomes 6 and then 18, while the other order would give 3×4+2=14. The tip
 * asks for the codomain because it decides the onto row: f(x)=2x+1 reaches all of ℝ, but from
 * integers to integers it misses the even ones. f⁻¹∘f is the identity on the domain; f∘f⁻¹ would
 * be the identity on the codomain. The last row reverses the order: 4 goes to 6 and 18, and back
 * through 6 to 4.
 */
export const relationLaws = {
  slug: 'relation-laws',
  chapter: 1,
  name: ['संबंधों और फलनों की शर्तें', 'Relations and functions'],
  rule: ['तुल्यता = स्वतुल्य + सममित + संक्रामक।', 'An equivalence relation is reflexive, symmetric and transitive.'],
  tip: [
    'हर शर्त A के हर अवयव और हर संबंधित युग्म पर जाँचें। फलन का प्रकार बताते समय सहप्रांत साफ़ लिखें।',
    'Check each condition for every element of A and every related pair. Name the codomain when classifying a function.',
  ],
  rows: [
    [
      ['स्वतुल्य संबंध की शर्त', 'Condition for a reflexive relation'],
      ['हर a∈A के लिए (a,a)∈R', '(a,a)∈R for every a∈A'],
      [
        'पूर्णांकों पर संबंध ≤ स्वतुल्य है, क्योंकि हर a के लिए a≤a है।',
        'The relation ≤ on the integers is reflexive, because a≤a for every a.',
      ],
    ],
    [
      ['सममित संबंध की शर्त', 'condition of symmetric relation'],
      'aRb ⇒ bRa',
      [
        '“समान शेषफल” वाला संबंध सममित है, क्योंकि बराबरी दोनों ओर से लागू होती है।',
        'The relation “leaves the same remainder” is symmetric, because equality works both ways.',
      ],
    ],
    [
      ['संक्रामक संबंध की शर्त', 'Condition for a transitive relation'],
      ['aRb और bRc ⇒ aRc', 'aRb and bRc ⇒ aRc'],
      [
        'संबंध ≤ संक्रामक है, क्योंकि a≤b और b≤c से a≤c मिलता है।',
        'The relation ≤ is transitive, because a≤b and b≤c give a≤c.',
      ],
    ],
    [
      ['एकैकी फलन की शर्त', 'Condition for a one-to-one (injective) function'],
      'f(a)=f(b) ⇒ a=b',
      [
        'फलन f(x)=3x एकैकी है, क्योंकि 3a=3b से a=b मिलता है।',
        'The function f(x)=3x is one-to-one, because 3a=3b gives a=b.',
      ],
    ],
    [
      ['आच्छादक फलन की शर्त', 'Condition for an onto (surjective) function'],
      ['सहप्रांत के हर y के लिए ऐसा x है कि f(x)=y', 'For every y in the codomain there is an x in the domain with f(x)=y.'],
      [
        'फलन f:ℝ→ℝ, f(x)=2x+1 आच्छादक है, क्योंकि हर y का पूर्व प्रतिबिंब x=(y−1)/2 है।',
        'The function f:ℝ→ℝ, f(x)=2x+1 is onto, because every y has the preimage x=(y−1)/2.',
      ],
    ],
    [
      '(g∘f)(x)',
      'g(f(x))',
      [
        'f(x)=x+2 और g(x)=3x हों, तो f(4) = 4 + 2 = 6 और (g∘f)(4) = g(6) = 3 × 6 = 18।',
        'With f(x)=x+2 and g(x)=3x we get f(4) = 4 + 2 = 6 and (g∘f)(4) = g(6) = 3 × 6 = 18.',
      ],
      'f(x)=x+2, g(x)=3x; (g∘f)(4)=?',
      '18',
    ],
    [
      ['व्युत्क्रमणीय फलन f के लिए संयोजन f⁻¹∘f', 'Composition f⁻¹∘f for an invertible function f'],
      ['प्रांत पर तत्समक फलन Iₐ', 'The identity function Iₐ on the domain'],
      [
        'f(x)=2x+1 और f⁻¹(y)=(y−1)/2 हों, तो f⁻¹(f(3)) = f⁻¹(7) = 3। किसी फलन का प्रतिलोम तभी होता है, जब वह एकैकी और आच्छादक दोनों हो।',
        'With f(x)=2x+1 and f⁻¹(y)=(y−1)/2 we get f⁻¹(f(3)) = f⁻¹(7) = 3. A function has an inverse only when it is both one-to-one and onto.',
      ],
    ],
    [
      ['व्युत्क्रमणीय फलनों के संयोजन का प्रतिलोम', 'Inverse of a composition of invertible functions'],
      '(g∘f)⁻¹=f⁻¹∘g⁻¹',
      [
        'जो क्रिया पहले हुई, उसे सबसे अंत में उलटें। 3(x+2) से वापस x पाने के लिए पहले 3 से भाग दें, फिर 2 घटाएँ।',
        'What was done first is undone last. To undo 3(x+2), first divide by 3, then subtract 2.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * The range decides which of many angles is the answer: sin(7π/6) is −1/2 as well, but only −π/6
 * lies in [−π/2,π/2]. For negative input, cos⁻¹, cot⁻¹ and sec⁻¹ give angles between π/2 and π,
 * while the other three give negative angles. Brackets carry meaning: the ranges of tan⁻¹ and
 * cot⁻¹ are open because tan and cot have no value at those ends. The ranges for sec⁻¹ and cosec⁻¹
 * leave out π/2 and 0, where cos and sin are 0, and their examples are checked through the
 * reciprocals −1/2.
 */
export const inverseTrigBranches = {
  slug: 'inverse-trig-branches',
  chapter: 2,
  name: ['छह प्रतिलोम त्रिकोणमितीय फलनों की मुख्य शाखाएँ', 'Principal branches of the six inverse trigonometric functions'],
  rule: [
    'मुख्य मान ज्ञात करने के लिए फलन का प्रांत और चुना हुआ कोण-परिसर, दोनों देखें।',
    'To find the principal value, look at both the domain of the function and the chosen angle-range.',
  ],
  tip: [
    'सभी कोण रेडियन में हैं। sin⁻¹ प्रतिलोम फलन है, व्युत्क्रम 1/sin नहीं।',
    'All angles are in radians. The sign sin⁻¹ means the inverse function. The reciprocal is 1/sin.',
  ],
  rows: [
    [
      ['sin⁻¹x का प्रांत और मुख्य शाखा का परिसर', 'Domain and principal range of sin⁻¹x'],
      '[−1,1] → [−π/2,π/2]',
      [
        'sin⁻¹(−1/2) = −π/6 है, क्योंकि sin(−π/6) = −1/2 है और यह कोण मुख्य शाखा के परिसर में है।',
        'We have sin⁻¹(−1/2) = −π/6, because sin(−π/6) = −1/2 and this angle lies in the principal range.',
      ],
    ],
    [
      ['cos⁻¹x का प्रांत और मुख्य शाखा का परिसर', 'Domain and principal range of cos⁻¹x'],
      '[−1,1] → [0,π]',
      [
        'cos⁻¹(−1/2) = 2π/3 है, क्योंकि cos(2π/3) = −1/2 है और यह कोण [0,π] में है।',
        'We have cos⁻¹(−1/2) = 2π/3, because cos(2π/3) = −1/2 and this angle lies in [0,π].',
      ],
    ],
    [
      ['tan⁻¹x का प्रांत और मुख्य शाखा का परिसर', 'Domain and principal range of tan⁻¹x'],
      'ℝ → (−π/2,π/2)',
      [
        'tan⁻¹(−1) = −π/4 है, क्योंकि tan(−π/4) = −1 है और यह कोण (−π/2,π/2) में है।',
        'We have tan⁻¹(−1) = −π/4, because tan(−π/4) = −1 and this angle lies in (−π/2,π/2).',
      ],
    ],
    [
      ['cot⁻¹x का प्रांत और मुख्य शाखा का परिसर', 'Domain and principal range of cot⁻¹x'],
      'ℝ → (0,π)',
      [
        'cot⁻¹(−1) = 3π/4 है, क्योंकि cot(3π/4) = −1 है और यह कोण (0,π) में है।',
        'We have cot⁻¹(−1) = 3π/4, because cot(3π/4) = −1 and this angle lies in (0,π).',
      ],
    ],
    [
      ['sec⁻¹x का प्रांत और मुख्य शाखा का परिसर', 'Domain and principal range of sec⁻¹x'],
      ['|x|≥1 → [0,π] से π/2 हटाकर', '|x|≥1 → [0,π] excluding π/2'],
      ['sec⁻¹(−2) = 2π/3 है, क्योंकि cos(2π/3) = −1/2 है।', 'We have sec⁻¹(−2) = 2π/3, because cos(2π/3) = −1/2.'],
    ],
    [
      ['cosec⁻¹x का प्रांत और मुख्य शाखा का परिसर', 'Domain and principal range of cosec⁻¹x'],
      ['|x|≥1 → [−π/2,π/2] से 0 हटाकर', '|x|≥1 → [−π/2,π/2] excluding 0'],
      ['cosec⁻¹(−2) = −π/6 है, क्योंकि sin(−π/6) = −1/2 है।', 'We have cosec⁻¹(−2) = −π/6, because sin(−π/6) = −1/2.'],
    ],
  ],
} as const satisfies Collection

/**
 * The signs of the first two rows follow from the principal ranges: −sin⁻¹x stays within
 * [−π/2,π/2], whereas −cos⁻¹x would leave [0,π], so π is needed. In the sec⁻¹ row, |x|≥1 keeps 1/x
 * within [−1,1], where cos⁻¹ is defined. The tangent sum needs xy<1 because the true sum may pass
 * π/2, which tan⁻¹ cannot return. With x=y=√3 the quotient is 2√3/(1−3)=−√3 and its tan⁻¹ is −π/3;
 * adding π gives 2π/3, the true sum of π/3 and π/3. At xy=1 the denominator is 0 and the formula
 * has no value.
 */
export const inverseTrigIdentities = {
  slug: 'inverse-trig-identities',
  chapter: 2,
  name: ['प्रतिलोम त्रिकोणमितीय सर्वसमिकाएँ', 'Inverse trigonometric identities'],
  rule: ['sin⁻¹x+cos⁻¹x=π/2, जब |x|≤1।', 'sin⁻ ¹ x+cos⁻ ¹ x=π/2, when |x|≤1 .'],
  tip: [
    'एक त्रिकोणमितीय मान कई कोणों से मिल सकता है। प्रतिलोम लेते समय मुख्य शाखा के परिसर का कोण चुनें।',
    'One trigonometric value can come from several angles. When taking an inverse, choose the angle in the principal range.',
  ],
  rows: [
    ['sin⁻¹(−x), |x|≤1', '−sin⁻¹x', 'sin⁻¹(−1/2) = −sin⁻¹(1/2) = −π/6'],
    ['cos⁻¹(−x), |x|≤1', 'π−cos⁻¹x', 'cos⁻¹(−1/2) = π − cos⁻¹(1/2) = π − π/3 = 2π/3'],
    [
      'tan⁻¹x+cot⁻¹x',
      'π/2',
      [
        'x = 1 पर tan⁻¹1 + cot⁻¹1 = π/4 + π/4 = π/2। इसी तरह |x|≥1 के लिए sec⁻¹x+cosec⁻¹x=π/2 होता है।',
        'At x = 1 we get tan⁻¹1 + cot⁻¹1 = π/4 + π/4 = π/2. In the same way sec⁻¹x+cosec⁻¹x=π/2 for |x|≥1.',
      ],
    ],
    [
      'sec⁻¹x, |x|≥1',
      'cos⁻¹(1/x)',
      [
        'sec⁻¹2 = cos⁻¹(1/2) = π/3। इसी तरह cosec⁻¹x=sin⁻¹(1/x) होता है।',
        'We have sec⁻¹2 = cos⁻¹(1/2) = π/3. Likewise cosec⁻¹x=sin⁻¹(1/x).',
      ],
    ],
    [
      'tan⁻¹x+tan⁻¹y, xy<1',
      'tan⁻¹[(x+y)/(1−xy)]',
      [
        'x = y = 1/2 हो, तो योग tan⁻¹(1/(1 − 1/4)) = tan⁻¹(4/3) है। xy>1 हो, तो x और y धनात्मक होने पर π जोड़ें और ऋणात्मक होने पर π घटाएँ।',
        'With x = y = 1/2 the sum is tan⁻¹(1/(1 − 1/4)) = tan⁻¹(4/3). If xy>1, add π when x and y are positive, and subtract π when they are negative.',
      ],
    ],
    [
      'tan⁻¹x−tan⁻¹y, xy>−1',
      'tan⁻¹[(x−y)/(1+xy)]',
      [
        'x = 1 और y = 0 हों, तो tan⁻¹[(1 − 0)/(1 + 0)] = tan⁻¹1 = π/4।',
        'With x = 1 and y = 0 we get tan⁻¹[(1 − 0)/(1 + 0)] = tan⁻¹1 = π/4.',
      ],
    ],
  ],
} as const satisfies Collection
