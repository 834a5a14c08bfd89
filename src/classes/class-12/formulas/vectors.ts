/*
 * Holds reference tables on vectors for a formula collection, with no logic of its own. A row runs
 * from a label through the formula to an example with small whole numbers, so its three places
 * must keep that order. Where wording depends on the language, a pair gives Hindi first and
 * English second; a plain string, as in the row on a+b, stands where the same text serves both.
 * Both tables end in `as const satisfies Collection`, which checks their shape against the type
 * and still keeps the exact literal strings.
 */
import type { Collection } from '../../kit/formulas'

/**
 * In the division rows m multiplies b, the far end, since a larger m moves the point away from P.
 * With P at 0, Q at 6 and 1:2, the weights give (1·6+2·0)/3 = 2, which is 2 from P and 4 from Q.
 * The external form changes both signs: 2:1 gives (2·6−0)/(2−1) = 12, which is 12 from P and 6
 * from Q. Equal m and n would make its denominator zero, hence the condition in the tip.
 */
export const vectorMagnitude = {
  slug: 'vector-magnitude',
  chapter: 10,
  name: ['सदिश के घटक, मात्रक सदिश और विभाजन', 'Vector components, unit vectors and section formulas'],
  rule: ['शून्येतर सदिश a की दिशा में मात्रक सदिश â=a/|a| है।', 'The unit vector of the direction of nonzero a is â =a/|a|.'],
  tip: [
    'P और Q के स्थिति सदिश a और b हैं। P से Q तक का सदिश b−a है। बाह्य विभाजन में m≠n होना चाहिए।',
    'Here a and b are the position vectors of P and Q. The vector from P to Q is b−a. External division needs m≠n.',
  ],
  rows: [
    [
      ['a=(p,q,s) का परिमाण', 'a=(p,q,s) magnitude'],
      '√(p²+q²+s²)',
      ['(1,2,2) का परिमाण √(1 + 4 + 4) = 3 है।', 'The magnitude of (1,2,2) is √(1 + 4 + 4) = 3.'],
    ],
    [
      ['λa का परिमाण', 'λa magnitude'],
      '|λ| |a|',
      [
        '|a| = 3 और λ = −2 हों, तो परिमाण |−2| × 3 = 6 है और दिशा उलट जाती है।',
        'With |a| = 3 and λ = −2 the magnitude is |−2| × 3 = 6, and the direction is reversed.',
      ],
    ],
    [
      ['a की दिशा में मात्रक सदिश, |a|≠0', 'Unit vector of direction a , |a|≠0'],
      'a/|a|',
      [
        '(3,4,0) का परिमाण 5 है, इसलिए उसकी दिशा में मात्रक सदिश (3/5,4/5,0) है।',
        'The magnitude of (3,4,0) is 5, so the unit vector in its direction is (3/5,4/5,0).',
      ],
    ],
    [
      ['P और Q के स्थिति सदिश a और b हों, तो P से Q तक का सदिश', 'Vector from P to Q in terms of position vectors a and b'],
      'b−a',
      [
        'P=(1,2,0) और Q=(3,1,4) हों, तो PQ⃗ = (3−1,1−2,4−0) = (2,−1,4)।',
        'With P=(1,2,0) and Q=(3,1,4) we get PQ⃗ = (3−1,1−2,4−0) = (2,−1,4).',
      ],
    ],
    [
      ['PQ को m:n में अंतः विभाजित करने वाले बिंदु का स्थिति सदिश', 'Position vector for internally dividing PQ into m:n'],
      '(mb+na)/(m+n)',
      [
        'a=(0,0,0), b=(6,0,0) और m:n=1:2 हों, तो बिंदु (b+2a)/3 = (2,0,0) है।',
        'With a=(0,0,0), b=(6,0,0) and m:n=1:2 the point is (b+2a)/3 = (2,0,0).',
      ],
    ],
    [
      ['PQ को m:n में बाह्य विभाजित करने वाले बिंदु का स्थिति सदिश', 'Position vector for externally dividing PQ into m:n'],
      '(mb−na)/(m−n)',
      [
        'a=(0,0,0), b=(6,0,0) और m:n=2:1 हों, तो बाह्य बिंदु (2b−a)/1 = (12,0,0) है।',
        'With a=(0,0,0), b=(6,0,0) and m:n=2:1 the external point is (2b−a)/1 = (12,0,0).',
      ],
    ],
    [['a+b के घटक', 'Components of a+b'], '(a₁+b₁,a₂+b₂,a₃+b₃)', '(1,2,3)+(2,−1,0) = (3,1,3)'],
  ],
} as const satisfies Collection

/**
 * The scalar projection divides by |b| once, the vector one by |b|², because multiplying by b
 * brings its length back in: 8/16 × 4 = 2, the same size as 8/4. With a=(−2,3,0) and b=(4,0,0)
 * they become −2 and (−2,0,0). Swapping the factors of a×b flips its sign but not the area, which
 * uses the magnitude. Both conditions say nonzero because a zero vector makes a·b and a×b vanish
 * whatever the other vector is.
 */
export const vectorProducts = {
  slug: 'vector-products',
  chapter: 10,
  name: ['प्रक्षेप, सदिश गुणनफल और क्षेत्रफल', 'Projections, cross products and area'],
  rule: ['a·b=|a||b|cos θ और |a×b|=|a||b|sin θ।', 'a · b=|a||b|cos θ and |a×b|=|a||b|sin θ.'],
  tip: [
    'अदिश प्रक्षेप का चिह्न बना रहता है, इसलिए वह ऋणात्मक भी हो सकता है। b पर सदिश प्रक्षेप b की रेखा पर होता है, पर उसकी दिशा उलटी भी हो सकती है। दिशा या कोण लेते समय सदिश शून्येतर होने चाहिए।',
    'A scalar projection keeps its sign, so it can be negative. A vector projection onto b lies along the line of b and may point either way. The vector b must not be zero.',
  ],
  rows: [
    [
      ['b की दिशा में a का अदिश प्रक्षेप', 'Scalar projection of a towards b'],
      '(a·b)/|b|',
      [
        'a=(2,3,0) और b=(4,0,0) हों, तो अदिश प्रक्षेप 8/4 = 2 है।',
        'With a=(2,3,0) and b=(4,0,0) the scalar projection is 8/4 = 2.',
      ],
    ],
    [
      ['b पर a का सदिश प्रक्षेप', 'Vector projection of a onto b'],
      '[(a·b)/|b|²]b',
      [
        'a=(2,3,0) और b=(4,0,0) हों, तो सदिश प्रक्षेप (8/16)(4,0,0) = (2,0,0) है।',
        'With a=(2,3,0) and b=(4,0,0) the vector projection is (8/16)(4,0,0) = (2,0,0).',
      ],
    ],
    [
      ['a×b के तीनों घटक', 'Three components of a×b'],
      '(a₂b₃−a₃b₂, a₃b₁−a₁b₃, a₁b₂−a₂b₁)',
      [
        '(1,0,0)×(0,1,0) = (0,0,1)। क्रम उलटने पर चिह्न बदल जाता है।',
        'For example, (1,0,0)×(0,1,0) = (0,0,1). Reversing the order changes the sign.',
      ],
    ],
    [
      ['आसन्न भुजाओं a और b वाले त्रिभुज का क्षेत्रफल', 'Area of triangle with adjacent sides a,b'],
      '½|a×b|',
      [
        'भुजाएँ (2,0,0) और (0,3,0) हों, तो उनके सदिश गुणनफल का परिमाण 6 और त्रिभुज का क्षेत्रफल 6/2 = 3 है।',
        'The cross product of the sides (2,0,0) and (0,3,0) has magnitude 6, so the area is 6/2 = 3.',
      ],
    ],
    [
      ['दो शून्येतर सदिशों के परस्पर लंब होने की शर्त', 'condition of two nonzero vectors being perpendicular'],
      'a·b=0',
      [
        '(1,1,0)·(1,−1,0) = 1 − 1 = 0 है, इसलिए ये सदिश परस्पर लंब हैं।',
        'We have (1,1,0)·(1,−1,0) = 1 − 1 = 0, so these vectors are perpendicular.',
      ],
    ],
    [
      ['दो शून्येतर सदिशों के समांतर होने की शर्त', 'condition of two nonzero vectors being parallel'],
      'a×b=0⃗',
      [
        '(1,2,0) और (3,6,0) के सदिश गुणनफल का हर घटक शून्य है, इसलिए ये सदिश समांतर हैं।',
        'Every component of the cross product of (1,2,0) and (3,6,0) is zero, so these vectors are parallel.',
      ],
    ],
  ],
} as const satisfies Collection
