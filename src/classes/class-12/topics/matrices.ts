/*
 * Generates questions on 2 × 2 and 3 × 3 matrices: products, determinants, cofactors, symmetric
 * and skew parts, inverse entries and linear systems. Each `make` computes a single entry or
 * number, so the learner never has to give a whole matrix. Where a division by a determinant is
 * needed, the entries are constructed so that the determinant is a known positive number. Answers
 * that may be fractions are passed to `exactValue` as a numerator and a denominator, and whole
 * ones as a single number.
 */
import { exactValue } from '../../kit/frames/practice'
import { num } from '../../kit/frames/senior'
import { fraction, simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const matrices: Topic = {
  id: 'g12-matrices',
  name: ['आव्यूहों का गुणन', 'matrix multiplication'],
  rule: '(AB)ᵢⱼ = Σₖ AᵢₖBₖⱼ',
  tip: [
    'पहले आव्यूह की पंक्ति i के अवयवों को दूसरे के स्तंभ j के संगत अवयवों से गुणा करें और जोड़ें।',
    'Multiply the entries of row i of the first matrix by the matching entries of column j of the second, and add.',
  ],
  make(r) {
    const a = r(1, 8)
    const b = r(2, 8)
    const c = r(2, 6)
    const d = r(1, 7)
    // Entry (1,2) of AB depends only on row 1 of A and column 2 of B, so the rest of both matrices
    // is left out of the question. With [3, 2] and [4, 5]ᵀ it is 3 × 4 + 2 × 5 = 12 + 10 = 22.
    const working = `${a} × ${c} + ${b} × ${d} = ${a * c} + ${b * d} = ${a * c + b * d}`
    return num(
      [
        `आव्यूह A की पहली पंक्ति [${a}, ${b}] और आव्यूह B का दूसरा स्तंभ [${c}, ${d}]ᵀ है। AB की पंक्ति 1 और स्तंभ 2 का अवयव कितना है?`,
        `The first row of matrix A is [${a}, ${b}] and the second column of matrix B is [${c}, ${d}]ᵀ. What is entry (1,2) of AB?`,
      ],
      a * c + b * d,
      [`संगत अवयवों के गुणनफल जोड़ें: ${working}।`, `Add the products of matching entries: ${working}.`],
      [a * d + b * c, a + b + c + d, a * c - b * d],
    )
  },
}

export const determinants: Topic = {
  id: 'g12-determinants',
  name: ['सारणिक', 'Determinants'],
  rule: ['|A| = ad − bc (2 × 2 आव्यूह)', '|A| = ad − bc (2 × 2 matrix)'],
  tip: [
    'मुख्य विकर्ण के अवयवों के गुणनफल में से दूसरे विकर्ण के अवयवों का गुणनफल घटाएँ।',
    'Take the product of the main diagonal and subtract that of the other diagonal.',
  ],
  make(r) {
    const a = r(2, 9)
    const b = r(1, 6)
    const c = r(2, 6)
    const d = r(2, 9)
    // The result can be negative, since nothing ties b × c to a × d. Rows [2, 3] and [4, 3] give 6
    // − 12 = −6. Code that relies on this value must not assume a positive determinant.
    const answer = a * d - b * c
    const working = `${a} × ${d} − ${b} × ${c} = ${a * d} − ${b * c} = ${answer}`
    return num(
      [
        `आव्यूह A की पंक्तियाँ [${a}, ${b}] और [${c}, ${d}] हैं। |A| का मान कितना है?`,
        `The rows of matrix A are [${a}, ${b}] and [${c}, ${d}]. What is |A|?`,
      ],
      answer,
      [`|A| = ${working}।`, `The determinant is |A| = ${working}.`],
      [a * d + b * c, -answer, a * b - c * d],
    )
  },
}

export const symmetricPart: Topic = {
  id: 'c12-symmetric-part',
  name: ['आव्यूह का सममित भाग', 'The symmetric part of a matrix'],
  rule: 'S = (A + Aᵀ)/2',
  tip: [
    'A और Aᵀ में एक ही स्थान के अवयव जोड़ें, फिर योग का आधा लें।',
    'Add the entries of A and Aᵀ in the same place, then take half of the sum.',
  ],
  make(r) {
    // Only b and c decide S₁₂; a and d merely fill the diagonal of the printed matrix.
    const [a, b, c, d] = [r(1, 20), r(1, 40), r(1, 40), r(1, 20)]
    // The pair b + c over 2 keeps the half exact when the sum is odd: b = 7 and c = 4 give 11/2.
    // S₂₁ would be the same number, because adding the transpose treats both places alike.
    return exactValue(
      [
        `A = [[${a}, ${b}], [${c}, ${d}]] और S = (A + Aᵀ)/2 है। S₁₂ का मान कितना है?`,
        `For A = [[${a}, ${b}], [${c}, ${d}]] and S = (A + Aᵀ)/2, what is S₁₂?`,
      ],
      [b + c, 2],
      [
        [`A₁₂ = ${b} है और Aᵀ में उसी स्थान पर A₂₁ = ${c} है`, `Here A₁₂ = ${b}, and Aᵀ has A₂₁ = ${c} in the same place`],
        [`दोनों को जोड़ें: ${b} + ${c} = ${b + c}`, `Add the two: ${b} + ${c} = ${b + c}`],
        [`योग का आधा लें: S₁₂ = ${simplified(b + c, 2)}`, `Take half of the sum: S₁₂ = ${simplified(b + c, 2)}`],
      ],
    )
  },
}

export const skewPart: Topic = {
  id: 'c12-skew-part',
  name: ['आव्यूह का विषम सममित भाग', 'The skew-symmetric part of a matrix'],
  rule: 'K = (A − Aᵀ)/2, Kᵀ = −K',
  tip: [
    'A के अवयव में से Aᵀ का अवयव घटाएँ, फिर अंतर का आधा लें।',
    'Subtract the entry of Aᵀ from that of A, then take half of the difference.',
  ],
  make(r) {
    // The order of b and c matters here, unlike in the symmetric part: swapping them flips the
    // sign of the answer.
    const [a, b, c, d] = [r(1, 20), r(1, 40), r(1, 40), r(1, 20)]
    // The numerator b − c can be negative or zero, while the denominator stays 2. For b = 4 and c
    // = 9 the entry is −5/2, and K₂₁ is 5/2. If b equals c, the entry is 0.
    return exactValue(
      [
        `A = [[${a}, ${b}], [${c}, ${d}]] और K = (A − Aᵀ)/2 है। K₁₂ का मान कितना है?`,
        `For A = [[${a}, ${b}], [${c}, ${d}]] and K = (A − Aᵀ)/2, what is K₁₂?`,
      ],
      [b - c, 2],
      [
        [`A₁₂ = ${b} है और Aᵀ में उसी स्थान पर A₂₁ = ${c} है`, `Here A₁₂ = ${b}, and Aᵀ has A₂₁ = ${c} in the same place`],
        [`पहले में से दूसरा घटाएँ: ${b} − ${c} = ${b - c}`, `Subtract the second from the first: ${b} − ${c} = ${b - c}`],
        [
          `अंतर का आधा लें; K₂₁ इसका ऋणात्मक है: K₁₂ = ${simplified(b - c, 2)}`,
          `Take half of the difference, of which K₂₁ is the negative: K₁₂ = ${simplified(b - c, 2)}`,
        ],
      ],
    )
  },
}

export const inverseEntry: Topic = {
  id: 'c12-inverse-entry',
  name: ['व्युत्क्रम आव्यूह का अवयव', 'An entry of the inverse matrix'],
  rule: [
    'A = [[a, b], [c, d]] और ad − bc ≠ 0 हो, तो A⁻¹ = (1/(ad − bc))[[d, −b], [−c, a]]',
    'If A = [[a, b], [c, d]] and ad − bc ≠ 0, then A⁻¹ = (1/(ad − bc))[[d, −b], [−c, a]]',
  ],
  tip: [
    'पहले सारणिक निकालें, फिर सहखंडज के अवयव को उससे भाग दें।',
    'Find the determinant first, then divide the entry of the adjoint by it.',
  ],
  make(r) {
    const [b, c, k] = [r(1, 20), r(1, 16), r(1, 20)]
    // With 1 as the top-left entry, the determinant is d − b × c, so adding k here makes it
    // exactly k. As k is at least 1, the inverse always exists, which the first solution step
    // relies on.
    const d = b * c + k
    // The wanted entry is −b over the determinant. For b = 6, c = 2 and k = 4, d is 16, the
    // determinant is 16 − 12 = 4, and the entry is −6/4, which equals −3/2. The minus sign goes in
    // the numerator, so the denominator stays positive.
    return exactValue(
      [
        `A = [[1, ${b}], [${c}, ${d}]] है। A⁻¹ की पंक्ति 1 और स्तंभ 2 का अवयव कितना है?`,
        `For A = [[1, ${b}], [${c}, ${d}]], what is the entry of A⁻¹ in row 1, column 2?`,
      ],
      [-b, k],
      [
        [
          `सारणिक शून्य नहीं है: 1 × ${d} − ${b} × ${c} = ${k}`,
          `The determinant is not zero: 1 × ${d} − ${b} × ${c} = ${k}`,
        ],
        [`सहखंडज में इस स्थान पर A₁₂ का ऋणात्मक −${b} आता है`, `In this place the adjoint has −${b}, the negative of A₁₂`],
        [
          `इसे सारणिक से भाग दें: −${b} ÷ ${k} = ${fraction(-b, k)}`,
          `Divide it by the determinant: −${b} ÷ ${k} = ${fraction(-b, k)}`,
        ],
      ],
    )
  },
}

export const determinantThree: Topic = {
  id: 'c12-determinant-three',
  name: ['3 × 3 आव्यूह का सारणिक', 'The determinant of a 3 × 3 matrix'],
  rule: [
    'पहली पंक्ति के अवयवों को उनके उपसारणिकों से गुणा करें और +, −, + चिह्न लगाएँ।',
    'Multiply the entries of the first row by their minors, with the signs +, −, +.',
  ],
  tip: [
    'हर अवयव के लिए उसकी पंक्ति और उसका स्तंभ हटाकर उपसारणिक निकालें।',
    'For each entry, delete its row and column to get the minor.',
  ],
  make(r) {
    const [a, b, c] = [r(1, 12), r(1, 12), r(1, 12)]
    const [d, e, f, g, h, i] = [r(1, 9), r(1, 9), r(1, 9), r(1, 9), r(1, 9), r(1, 9)]
    // These are plain minors without their signs. Each removes row 1 and one column, in column
    // order. Putting the sign into `second` here would count it twice, since the next line already
    // subtracts that term.
    const [first, second, third] = [e * i - f * h, d * i - f * g, d * h - e * g]
    // With first row 2, 3, 1 and the rows 4, 1, 5 and 2, 6, 3 below it, the minors are −27, 2 and
    // 22. The value is 2 × (−27) − 3 × 2 + 1 × 22 = −38. Minors can be negative, which is why the
    // solution text prints them in brackets.
    const value = a * first - b * second + c * third
    return exactValue(
      [
        `A = [[${a}, ${b}, ${c}], [${d}, ${e}, ${f}], [${g}, ${h}, ${i}]] है। det A का मान कितना है?`,
        `For A = [[${a}, ${b}, ${c}], [${d}, ${e}, ${f}], [${g}, ${h}, ${i}]], what is det A?`,
      ],
      [value],
      [
        [
          `${a} का उपसारणिक: ${e} × ${i} − ${f} × ${h} = ${first}`,
          `The minor of ${a} is ${e} × ${i} − ${f} × ${h} = ${first}`,
        ],
        [
          `बाकी दो उपसारणिक: ${d} × ${i} − ${f} × ${g} = ${second} और ${d} × ${h} − ${e} × ${g} = ${third}`,
          `The other minors are ${d} × ${i} − ${f} × ${g} = ${second} and ${d} × ${h} − ${e} × ${g} = ${third}`,
        ],
        [
          `+, −, + चिह्नों के साथ जोड़ें: ${a} × (${first}) − ${b} × (${second}) + ${c} × (${third}) = ${value}`,
          `Combine them with the signs +, −, +: ${a} × (${first}) − ${b} × (${second}) + ${c} × (${third}) = ${value}`,
        ],
      ],
    )
  },
}

export const cofactorValue: Topic = {
  id: 'c12-cofactor-value',
  name: ['सहखंड', 'Cofactors'],
  rule: 'Cᵢⱼ = (−1)^(i+j) × Mᵢⱼ',
  tip: ['पहले उपसारणिक निकालें, फिर स्थान के अनुसार चिह्न लगाएँ।', 'Find the minor first, then give it the sign of its place.'],
  make(r) {
    // The question prints the lower-left entry as −c, so the minor M₁₂ is −c and the odd position
    // 1 + 2 turns it into +c. For c = 7, M₁₂ = −7 and C₁₂ = 7. This makes the sign rule visible:
    // someone who stops at the minor gets the opposite sign. The other three entries do not affect
    // the answer.
    const [a, b, c, d] = [r(1, 30), r(1, 30), r(1, 30), r(1, 30)]
    return exactValue(
      [
        `A = [[${a}, ${b}], [−${c}, ${d}]] है। सहखंड C₁₂ का मान कितना है?`,
        `For A = [[${a}, ${b}], [−${c}, ${d}]], what is the cofactor C₁₂?`,
      ],
      [c],
      [
        [`पंक्ति 1 और स्तंभ 2 हटाएँ`, `Delete row 1 and column 2`],
        [`जो अवयव बचता है, वही उपसारणिक है: M₁₂ = −${c}`, `The entry that is left is the minor: M₁₂ = −${c}`],
        [
          `1 + 2 विषम है, इसलिए चिह्न बदलता है: C₁₂ = −(−${c}) = ${c}`,
          `Since 1 + 2 is odd, the sign changes: C₁₂ = −(−${c}) = ${c}`,
        ],
      ],
    )
  },
}

export const linearSystem: Topic = {
  id: 'c12-linear-system',
  name: ['सारणिकों से समीकरण निकाय का हल', 'Solving a system by determinants'],
  rule: 'x = Dₓ/D, D ≠ 0',
  tip: [
    'Dₓ के लिए x के गुणांकों की जगह दाएँ पक्ष की संख्याएँ रखें।',
    'For Dₓ, put the right-hand sides in place of the coefficients of x.',
  ],
  make(r) {
    // `a` starts at 2 because the determinant of the coefficients is a − 1. A value of 1 would
    // make both equations the same and D zero.
    const [a, x, y] = [r(2, 10), r(1, 20), r(1, 20)]
    // The solution x, y is chosen first and the right-hand sides follow from it, so Dₓ = p − q =
    // (a − 1) × x divides evenly by D. With a = 4, x = 5 and y = 3 the sides are 23 and 8, Dₓ =
    // 15, D = 3 and x = 5. y cancels in p − q, so it shapes the question but not the answer.
    const [p, q] = [a * x + y, x + y]
    return exactValue(
      [
        `समीकरण निकाय ${a}x + y = ${p}, x + y = ${q} को सारणिकों से हल करें। x का मान कितना है?`,
        `Solve the system ${a}x + y = ${p}, x + y = ${q} by determinants. What is x?`,
      ],
      [x],
      [
        [`गुणांकों का सारणिक: D = ${a} × 1 − 1 × 1 = ${a - 1}`, `The coefficients give D = ${a} × 1 − 1 × 1 = ${a - 1}`],
        [
          `x के गुणांकों की जगह दाएँ पक्ष रखें: Dₓ = ${p} × 1 − 1 × ${q} = ${p - q}`,
          `With the right-hand sides in place of the coefficients of x, Dₓ = ${p} × 1 − 1 × ${q} = ${p - q}`,
        ],
        [`भाग दें: x = ${p - q} ÷ ${a - 1} = ${x}`, `Divide: x = ${p - q} ÷ ${a - 1} = ${x}`],
      ],
    )
  },
}
