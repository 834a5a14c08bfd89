import { num } from '../../kit/frames/senior'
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
