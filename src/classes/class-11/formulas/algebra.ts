/*
 * Supplies formula collections for algebra as constant data: complex numbers, intervals, binomial
 * expansion and geometric progressions. Text that differs by language is a pair, Hindi first and
 * English second, while notation that reads the same in both is a single string. A row holds a
 * prompt, the formula and a worked example, in that order, and some rows add a concrete question
 * with its answer. The ending `as const satisfies Collection` checks the shape yet keeps the
 * literal types, so other code can take exact types from a collection with typeof.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The product formula rests on i²=−1, which turns the bd term negative: for (2+3i)(1−i), ac−bd is
 * 2+3=5 and ad+bc is −2+3=1. The reciprocal needs z≠0, or a²+b² is zero. In the polar form θ must
 * also fit the signs of a and b, since 1+i and −1−i have the same tangent but angles π/4 and 5π/4.
 * The roots row takes √(−D), which is real because D<0: x²+4 has D=0−4×1×4=−16, so √16=4 and the
 * roots are ±4i/2.
 */
export const complexOps = {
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
    [['z=a+ib और w=c+id हों, तो z+w', 'z+w for z=a+ib and w=c+id'], '(a+c)+i(b+d)', '(2+3i) + (1−i) = 3+2i'],
    [['z=a+ib और w=c+id हों, तो z−w', 'z−w for z=a+ib and w=c+id'], '(a−c)+i(b−d)', '(2+3i) − (1−i) = 1+4i'],
    [
      ['z=a+ib और w=c+id हों, तो zw', 'zw for z=a+ib and w=c+id'],
      '(ac−bd)+i(ad+bc)',
      '(2+3i)(1−i) = (2+3) + i(−2+3) = 5+i',
    ],
    [
      ['z=a+ib का संयुग्मी', 'Conjugate of z=a+ib'],
      'a−ib',
      [
        '2+3i का संयुग्मी 2−3i है। दोनों का गुणनफल 4 + 9 = 13 है।',
        'The conjugate of 2+3i is 2−3i. Their product is 4 + 9 = 13.',
      ],
    ],
    [
      ['z=a+ib≠0 हो, तो 1/z', '1/z for z=a+ib≠0'],
      '(a−ib)/(a²+b²)',
      [
        'अंश और हर को 2−i से गुणा करने पर 1/(2+i) = (2−i)/(4 + 1) = (2−i)/5। 2+i से भाग देने का अर्थ है इसी व्युत्क्रम से गुणा करना।',
        'Multiplying the numerator and denominator by 2−i gives 1/(2+i) = (2−i)/(4 + 1) = (2−i)/5. Dividing by 2+i means multiplying by this reciprocal.',
      ],
    ],
    [
      ['z=a+ib का ध्रुवीय रूप, r=|z|', 'Polar form of z=a+ib, r=|z|'],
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
      ['a, b, c वास्तविक हों, a≠0 और D<0 हो, तो ax²+bx+c=0 के मूल', 'Roots of ax²+bx+c=0 for real a,b,c with a≠0 and D<0'],
      '(−b ± i√(−D))/(2a), a≠0',
      ['x²+4=0 में D = −16 है, इसलिए मूल ±4i/2 = ±2i हैं।', 'In x²+4=0 we have D = −16, so the roots are ±4i/2 = ±2i.'],
    ],
  ],
} as const satisfies Collection

/**
 * Prompts and formulas are single strings here because the notation needs no translation; only the
 * examples come in pairs. Each end of an interval is decided on its own: in a<x≤b the strict sign
 * gives the round bracket at a and the other sign the square one at b. Infinity takes a round
 * bracket whatever the sign, as it is not a number x can reach. The half-open rows need a<b to
 * contain any number, while [a,b] with a=b still holds the single point a.
 */
export const inequalityIntervals = {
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
      ['−1≤x≤2 का अंतराल [−1,2] है। दोनों सिरे शामिल हैं।', 'The interval of −1≤x≤2 is [−1,2]. It contains both endpoints.'],
    ],
  ],
} as const satisfies Collection

/**
 * Term number and r differ by one, which is the usual slip these rows guard against: the third
 * term has r=2, and its exponents 3 and 2 add up to n=5. The sum of coefficients comes from x=1,
 * where each power of x becomes 1: 1+5+10+10+5+1=32. Since there are n+1 terms, an even n leaves
 * one middle term and an odd n leaves two. For n=5 these are terms 3 and 4, with r=2 and r=3 and
 * equal coefficients of 10. When changing a row with its own question, keep its example and answer
 * in step.
 */
export const binomialTerms = {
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
      ['(a+b)ⁿ के प्रसार का (r+1)वाँ पद', '(r+1)th term in the expansion of (a+b)ⁿ'],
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
} as const satisfies Collection

/**
 * The finite sum is split into two rows because a(1−rⁿ)/(1−r) divides by zero at r=1, where the n
 * equal terms give na instead. For a=2, r=3, n=4 the first formula gives 2×(−80)/(−2)=80, matching
 * 2+6+18+54. The infinite sum is the same formula with rⁿ tending to 0, which is why it needs
 * |r|<1. In the last row n means between a and b make n+1 steps, so the root is of degree n+1: two
 * means between 2 and 16 take three steps, and r³=8 gives r=2.
 */
export const geometricSum = {
  slug: 'geometric-sum',
  chapter: 8,
  name: ['गुणोत्तर श्रेढ़ी का योग और माध्य', 'geometric sum and mean'],
  rule: [
    'गुणोत्तर श्रेढ़ी के क्रमागत शून्येतर पदों का अनुपात r हमेशा समान रहता है।',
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
        'एक गुणोत्तर श्रेढ़ी का प्रथम पद 7 और सार्व अनुपात r=1 है। उसके प्रथम चार पदों का योग कितना है?',
        'A geometric progression has the first term 7 and the common ratio r=1. What is the sum of its first four terms?',
      ],
      '28',
    ],
    [
      ['|r|<1 वाली अनंत गुणोत्तर श्रेढ़ी का योग', 'Sum of an infinite geometric series with |r|<1'],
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
} as const satisfies Collection

/**
 * Both parts of the quotient share the denominator c²+d², which comes from multiplying w by its
 * conjugate and is zero only for w=0. Signs matter in the example: (1+2i)/(2−i) has d=−1, so ac+bd
 * is 2−2=0 and bc−ad is 4+1=5, giving 0/5 and 5/5. The product and modulus rows use the same
 * number 3+4i on purpose of comparison: 25 and its square root 5. An imaginary part is the real
 * factor of i, so the last answer is 6 and not 6i.
 */
export const complexParts = {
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
      ['z=a+ib और w=c+id हों, तो z/w का वास्तविक भाग', 'Real part of z/w for z=a+ib and w=c+id'],
      '(ac+bd)/(c²+d²)',
      [
        '(1+2i)/(2−i) का वास्तविक भाग (2 − 2)/(4 + 1) = 0/5 = 0 है।',
        'The real part of (1+2i)/(2−i) is (2 − 2)/(4 + 1) = 0/5 = 0.',
      ],
    ],
    [
      ['z=a+ib और w=c+id हों, तो z/w का काल्पनिक भाग', 'Imaginary part of z/w for z=a+ib and w=c+id'],
      '(bc−ad)/(c²+d²)',
      [
        '(1+2i)/(2−i) का काल्पनिक भाग (4 + 1)/(4 + 1) = 5/5 = 1 है। वास्तविक भाग 0 है, इसलिए भागफल i है।',
        'The imaginary part of (1+2i)/(2−i) is (4 + 1)/(4 + 1) = 5/5 = 1. The real part is 0, so the quotient is i.',
      ],
    ],
    [
      ['z=a+ib और उसके संयुग्मी का गुणनफल', 'Product of z=a+ib and its conjugate'],
      'a²+b²',
      '(3+4i)(3−4i) = 9 + 16 = 25',
      ['(3+4i)(3−4i) का मान कितना है?', 'What is (3+4i)(3−4i)?'],
      '25',
    ],
    [
      ['सम्मिश्र तल में मूल बिंदु से z=a+ib की दूरी', 'Distance of z=a+ib from the origin in the complex plane'],
      '√(a²+b²)',
      ['3+4i का मापांक √(9 + 16) = 5 है।', 'The modulus of 3+4i is √(9 + 16) = 5.'],
      ['3+4i का मापांक कितना है?', 'What is the modulus of 3+4i?'],
      '5',
    ],
    [
      ['z=a+ib और w=c+id हों, तो z+w का काल्पनिक भाग', 'Imaginary part of z+w for z=a+ib and w=c+id'],
      'b+d',
      [
        '(1+2i) + (3+4i) = 4+6i में काल्पनिक भाग 2 + 4 = 6 है।',
        'In (1+2i) + (3+4i) = 4+6i the imaginary part is 2 + 4 = 6.',
      ],
      ['(1+2i)+(3+4i) का काल्पनिक भाग कितना है?', 'What is the imaginary part of (1+2i)+(3+4i)?'],
      '6',
    ],
  ],
} as const satisfies Collection
