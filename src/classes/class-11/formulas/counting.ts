/*
 * Gathers the counting rules for successive choices, arrangements and selections in one bilingual
 * collection. A row has a label, a formula and an example, and two rows go on with a question and
 * its short answer. In those rows the question uses the numbers of the example, so example,
 * question and answer have to be edited together in both languages.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The bound 0≤r≤n applies to selections without repetition. The row nʳ is free of it, since 3
 * symbols can fill 4 places when they may repeat. Setting 0! = 1 keeps the limits working: ⁿCₙ =
 * n!/(n! × 0!) = 1. Pascal's identity splits the selections by one fixed object, which is either
 * left out (ⁿCᵣ) or taken (ⁿCᵣ₋₁). Its example is a plain string because it contains no words to
 * translate.
 */
export const countingLaws = {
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
} as const satisfies Collection
