/*
 * Makes a task that carries the scale factor from one pair of corresponding sides of similar
 * triangles over to another side. The factor is chosen first, so the missing side is a whole
 * number.
 */
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const similarity: Topic = {
  id: 'g10-similarity',
  name: ['समरूप त्रिभुज', 'Similar triangles'],
  rule: [
    'समरूप त्रिभुजों की संगत भुजाओं के अनुपात बराबर होते हैं।',
    'The ratios of corresponding sides of similar triangles are equal.',
  ],
  tip: [
    'पहले तय करें कि छोटी आकृति की कौन-सी भुजा बड़ी आकृति की किस भुजा के संगत है।',
    'First decide which side of the smaller figure matches which side of the larger one.',
  ],
  make(r) {
    const m = r(2, 5)
    const a = r(2, 5)
    // The range starts above the largest a, so the two sides of the smaller triangle differ and (b
    // − a) * m stays positive. With m = 3, a = 4 and b = 7 the pair 4 and 12 gives 7 × 3 = 21; the
    // further value b + m is 10, from adding the factor.
    const b = r(6, 10)
    return num(
      [
        `दो त्रिभुज समरूप हैं। छोटे त्रिभुज की ${a} सेमी वाली भुजा बड़े त्रिभुज की ${a * m} सेमी वाली भुजा के संगत है। छोटे त्रिभुज की एक और भुजा ${b} सेमी है। बड़े त्रिभुज में इसकी संगत भुजा कितने सेमी लंबी है?`,
        `Two triangles are similar. The ${a} cm side of the smaller one matches the ${a * m} cm side of the larger one. Another side of the smaller one is ${b} cm. How many cm long is the matching side of the larger one?`,
      ],
      b * m,
      [
        `बड़ी भुजा : छोटी भुजा = ${a * m} : ${a} = ${m} : 1। संगत भुजा = ${b} × ${m} = ${b * m} सेमी।`,
        `The larger side : the smaller side = ${a * m} : ${a} = ${m} : 1. The matching side = ${b} × ${m} = ${b * m} cm.`,
      ],
      [b + m, a * b, (b - a) * m],
    )
  },
}
