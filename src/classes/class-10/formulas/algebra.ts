/*
 * Holds three tables of algebra formulas as plain data: zeros and coefficients of polynomials,
 * pairs of linear equations, and the roots of quadratic equations. A row gives what is asked, the
 * result and a worked example, and some rows add a further question with its answer. Translated
 * texts are pairs with Hindi first and English second, while results such as −b/a are single
 * strings. The closing "as const" keeps the literal types and makes the data read-only for the
 * type checker, and "satisfies" checks the shape against Collection without widening those types.
 */
import type { Collection } from '../../kit/formulas'

/**
 * Where a row has five entries, the last two are a question and its answer, and they reuse the
 * numbers of the example, so the three change together: 3x−12 has the zero 4 in both places. The
 * signs alternate down the cubic rows, with −b/a for the sum, c/a for the products in pairs and
 * −d/a for the product. One polynomial serves all three: x³−6x²+11x−6, with the zeros 1, 2 and 3,
 * gives 6, 11 and 6.
 */
export const vieta = {
  slug: 'vieta',
  chapter: 2,
  name: ['शून्यक, ग्राफ और गुणांक', 'Zeros, Graphs and Coefficients'],
  rule: ['p(α)=0 का अर्थ है कि ग्राफ (α,0) से गुज़रता है।', 'p(α)=0 means that the graph passes through (α,0).'],
  tip: [
    'a सबसे बड़ी घात वाले पद का गुणांक है; शून्यकों के सूत्रों में a ≠ 0 होना चाहिए।',
    'Here a is the leading coefficient, that of the highest power; the formulas for zeros need a ≠ 0.',
  ],
  rows: [
    [
      ['रैखिक बहुपद ax+b का शून्यक', 'Zeros of linear polynomial ax+b'],
      '−b/a',
      ['3x − 12 शून्य हो, तो 3x = 12। इसलिए x = 4।', 'When 3x − 12 is zero, 3x = 12. So x = 4.'],
      ['3x−12 का शून्यक कितना है?', 'What is the zero of 3x−12?'],
      '4',
    ],
    [
      [
        'वह द्विघात बहुपद, जिसमें x² का गुणांक 1, शून्यकों का योग S और गुणनफल P है',
        'Monic quadratic with root sum S and root product P',
      ],
      'x²−Sx+P',
      [
        'शून्यक 2 और 5 हों, तो S = 7 और P = 10 है। बहुपद (x−2)(x−5) = x²−7x+10 है।',
        'The zeros 2 and 5 give S = 7 and P = 10. The polynomial is (x−2)(x−5) = x²−7x+10.',
      ],
    ],
    [
      ['त्रिघात बहुपद ax³+bx²+cx+d के तीनों शून्यकों का योग', 'Sum of three zeros of cubic polynomial ax³+bx²+cx+d'],
      '−b/a',
      [
        'x³−6x²+11x−6 के शून्यक 1, 2 और 3 हैं। उनका योग 6 है, और −b/a = −(−6)/1 भी 6 है।',
        'The zeros of x³−6x²+11x−6 are 1, 2 and 3. They add up to 6, and −b/a = −(−6)/1 is 6 too.',
      ],
      ['x³−6x²+11x−6 के शून्यकों का योग कितना है?', 'What is the sum of the zeros of x³−6x²+11x−6?'],
      '6',
    ],
    [
      [
        'त्रिघात बहुपद ax³+bx²+cx+d के शून्यकों α, β, γ के लिए αβ+βγ+γα',
        'αβ+βγ+γα for the zeros α, β, γ of the cubic polynomial ax³+bx²+cx+d',
      ],
      'c/a',
      [
        'शून्यक 1, 2 और 3 हों, तो 1 × 2 + 2 × 3 + 3 × 1 = 2 + 6 + 3 = 11। उनके बहुपद x³−6x²+11x−6 में c/a = 11/1 भी 11 है।',
        'For the zeros 1, 2 and 3 we get 1 × 2 + 2 × 3 + 3 × 1 = 2 + 6 + 3 = 11. In their polynomial x³−6x²+11x−6, c/a = 11/1 is 11 too.',
      ],
      [
        'एक त्रिघात बहुपद के शून्यक 1, 2 और 3 हैं। दो-दो शून्यकों के गुणनफलों का योग कितना है?',
        'The zeros of a cubic polynomial are 1, 2 and 3. What is the sum of their products in pairs?',
      ],
      '11',
    ],
    [
      [
        'त्रिघात बहुपद ax³+bx²+cx+d के शून्यकों α, β, γ के लिए αβγ',
        'αβγ for the zeros α, β, γ of the cubic polynomial ax³+bx²+cx+d',
      ],
      '−d/a',
      [
        'x³−6x²+11x−6 में d = −6 है, इसलिए −d/a = −(−6)/1 = 6। शून्यक 1, 2 और 3 का गुणनफल भी 6 है।',
        'The constant term of x³−6x²+11x−6 is d = −6, so −d/a = −(−6)/1 = 6. The product of the zeros 1, 2 and 3 is 6 too.',
      ],
    ],
    [
      [
        'शून्येतर घात n वाले बहुपद के भिन्न वास्तविक शून्यकों की अधिकतम संख्या',
        'Maximum number of distinct real zeros of a polynomial of non-zero degree n',
      ],
      'n',
      [
        'घात 2 के बहुपद का ग्राफ x-अक्ष से अधिक से अधिक 2 बिंदुओं पर मिलता है। इसलिए उसके वास्तविक शून्यक भी 2 से अधिक नहीं होते।',
        'The graph of a polynomial of degree 2 meets the x-axis in at most 2 points. So the polynomial has no more than 2 real zeros.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * The first three rows exclude one another: the ratios of a and b differ, or they agree and that
 * of c differs, or all three agree. The examples write the constants on the right, while the rule
 * has c on the left; moving both flips both signs, so c₁/c₂ is unchanged, as in 2/6. A case for
 * cross products is x+y=3 with x=1, where b₂=0: a₁b₂=0 and a₂b₁=1 differ, so there is one
 * solution. The last row shows substitution, not a ratio test.
 */
export const systemTests = {
  slug: 'system-tests',
  chapter: 3,
  name: ['रेखाओं के युग्म और उनके हल', 'Pairs of lines and their solutions'],
  rule: [
    'a₁x+b₁y+c₁=0 और a₂x+b₂y+c₂=0 के गुणांकों की तुलना करें।',
    'Compare the coefficients in a₁x+b₁y+c₁=0 and a₂x+b₂y+c₂=0.',
  ],
  tip: [
    'अनुपातों की तुलना तभी करें, जब उनके हर शून्य न हों; नहीं तो वज्र-गुणन करके तुलना करें।',
    'Compare ratios only when their denominators are not zero; otherwise compare the cross products.',
  ],
  rows: [
    [
      ['a₁/a₂ ≠ b₁/b₂ होने पर हल', 'Solution if a₁/a₂ ≠ b₁/b₂'],
      ['एक अद्वितीय हल', 'a unique solution'],
      [
        'x+y=4 और x−y=2 में अनुपात 1/1 और 1/(−1) अलग हैं। इन रेखाओं की ढालें अलग हैं और ये केवल (3,1) पर मिलती हैं।',
        'For x+y=4 and x−y=2 the ratios 1/1 and 1/(−1) differ. The lines have different slopes and meet only at (3,1).',
      ],
    ],
    [
      ['a₁/a₂ = b₁/b₂ ≠ c₁/c₂ होने पर हल', 'Solution if a₁/a₂ = b₁/b₂ ≠ c₁/c₂'],
      ['कोई हल नहीं', 'no solution'],
      [
        'x+y=2 और 2x+2y=6 में अनुपात 1/2, 1/2 और 2/6 हैं। ये रेखाएँ समांतर हैं और इनका कोई उभयनिष्ठ बिंदु नहीं है।',
        'For x+y=2 and 2x+2y=6 the ratios are 1/2, 1/2 and 2/6. The lines are parallel and have no point in common.',
      ],
    ],
    [
      ['a₁/a₂ = b₁/b₂ = c₁/c₂ होने पर हल', 'Solution if a₁/a₂ = b₁/b₂ = c₁/c₂'],
      ['अपरिमित रूप से अनेक हल', 'Infinitely many solutions'],
      [
        'x+y=3 और 2x+2y=6 में अनुपात 1/2, 1/2 और 3/6 हैं। दोनों समीकरण एक ही रेखा के हैं, जिसका हर बिंदु एक हल है।',
        'For x+y=3 and 2x+2y=6 the ratios are 1/2, 1/2 and 3/6. Both equations give the same line, and each of its points is a solution.',
      ],
    ],
    [
      ['x+y=7 में y=2x−2 रखने पर x का मान', 'Value of x when y=2x−2 is placed in x+y=7'],
      '3',
      [
        'x + (2x − 2) = 7 से 3x = 9 मिलता है। इसलिए x = 3 और y = 4।',
        'Substituting gives x + (2x − 2) = 7, which means 3x = 9. So x = 3 and y = 4.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * The first three rows split by the sign of D, so exactly one of them fits a given quadratic with
 * real coefficients. The double root −b/(2a) is what the quadratic formula leaves when √D is 0.
 * The examples all have a=1; with a=2, 2x²−4x+2=0 has D=16−16=0 and the root 4/4=1. In the last
 * row the signs inside the factors matter: x+2 is x−(−2), so it gives the root −2, and two equal
 * factors give a single value.
 */
export const rootTests = {
  slug: 'root-tests',
  chapter: 4,
  name: ['द्विघात समीकरणों के मूल और गुणनखंड', 'Classifying and factorising quadratic equations'],
  rule: ['D=b²−4ac मूलों की प्रकृति बताता है।', 'D=b²−4ac determines the nature of the roots.'],
  tip: [
    'a ≠ 0 लें; फिर D का चिह्न देखें या हर रैखिक गुणनखंड को शून्य के बराबर रखें।',
    'Keep a ≠ 0; read the sign of D, or set each linear factor to zero.',
  ],
  rows: [
    [
      ['D > 0 का अर्थ', 'Meaning of D > 0'],
      ['दो भिन्न वास्तविक मूल', 'two different real roots'],
      [
        'x²−5x+6=0 में D = 25 − 24 = 1 है, जो धनात्मक है। मूल 2 और 3 हैं।',
        'In x²−5x+6=0, D = 25 − 24 = 1, which is positive. The roots are 2 and 3.',
      ],
    ],
    [
      ['D = 0 होने पर दोनों बराबर मूलों का मान', 'Value of both equal roots in D = 0'],
      '−b/(2a)',
      [
        'x²−6x+9=0 में D = 36 − 36 = 0 है। दोनों मूल −b/(2a) = 6/2 = 3 हैं।',
        'In x²−6x+9=0, D = 36 − 36 = 0. Both roots are −b/(2a) = 6/2 = 3.',
      ],
    ],
    [
      ['D < 0 का अर्थ', 'Meaning of D < 0'],
      ['कोई वास्तविक मूल नहीं', 'No real roots'],
      [
        'x²+x+1=0 में D = 1 − 4 = −3 है, और √(−3) वास्तविक संख्या नहीं है।',
        'In x²+x+1=0, D = 1 − 4 = −3, and √(−3) is not a real number.',
      ],
    ],
    [
      ['(x−u)(x−v)=0 का हल', 'Solution of (x−u)(x−v)=0'],
      ['x=u अथवा x=v', 'x=u or x=v'],
      [
        '(x−4)(x+2)=0 में कोई एक गुणनखंड शून्य है। इसलिए x = 4 या x = −2।',
        'In (x−4)(x+2)=0 one of the factors is zero. So x = 4 or x = −2.',
      ],
    ],
  ],
} as const satisfies Collection
