/*
 * Makes two tasks on arithmetic progressions, one for a single term and one for the sum of the
 * first terms. Both choose the first term, the difference and the count, then compute the last
 * term needed as a + (n − 1)d.
 */
import { num } from '../../kit/frames/senior'
import { ordinal } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const ap: Topic = {
  id: 'g10-ap',
  name: ['समांतर श्रेढ़ी का n-वाँ पद', 'The nth term of an arithmetic progression'],
  rule: 'aₙ = a + (n − 1)d',
  tip: ['पहले पद से n-वें पद तक n − 1 बराबर कदम होते हैं।', 'From the first term, n − 1 equal steps lead to the nth term.'],
  make(r) {
    const a = r(2, 15)
    const d = r(2, 7)
    // A lower limit of 5 keeps the asked term beyond the three that are printed. The range also
    // suits the fixed English ending, since 5 to 15 take "th", while 3 or 21 would not.
    const n = r(5, 15)
    const value = a + (n - 1) * d
    const terms = `${a}, ${a + d}, ${a + 2 * d}, …`
    const working = `aₙ = ${a} + (${n} − 1) × ${d} = ${value}`
    // For a = 3, d = 4 and n = 6 the answer is 23. The further values are 27 for one step too
    // many, 20 for the first term left out and 13 for adding n and d.
    return num(
      [
        `समांतर श्रेढ़ी ${terms} का ${ordinal(n)} पद कितना है?`,
        `What is the ${n}th term of the arithmetic progression ${terms}?`,
      ],
      value,
      [
        `पहला पद a = ${a} और सार्व अंतर d = ${d} है। ${working}।`,
        `The first term is a = ${a} and the common difference d = ${d}. So ${working}.`,
      ],
      [value + d, (n - 1) * d, a + n + d],
    )
  },
}

export const apSum: Topic = {
  id: 'g10-ap-sum',
  name: ['समांतर श्रेढ़ी का योग', 'sum of arithmetic progression'],
  rule: 'Sₙ = n[2a + (n − 1)d]/2',
  tip: [
    'पहले और अंतिम पद का औसत निकालें और उसे पदों की संख्या से गुणा करें।',
    'Take the average of the first and last term and multiply it by the number of terms.',
  ],
  make(r) {
    const a = r(1, 12)
    const d = r(2, 5)
    // An even n also makes n ÷ 2 whole, so the sum can be worked as pairs: a = 3, d = 2 and n = 6
    // give last = 13 and 3 × 16 = 48.
    const n = 2 * r(3, 7)
    const last = a + (n - 1) * d
    const sum = (n * (a + last)) / 2
    return num(
      [
        `एक समांतर श्रेढ़ी का पहला पद ${a} और सार्व अंतर ${d} है। उसके पहले ${n} पदों का योग कितना है?`,
        `An arithmetic progression has first term ${a} and common difference ${d}. What is the sum of its first ${n} terms?`,
      ],
      sum,
      [
        `अंतिम पद = ${a} + (${n} − 1) × ${d} = ${last}। योग = ${n} × (${a} + ${last}) ÷ 2 = ${sum}।`,
        `The last term = ${a} + (${n} − 1) × ${d} = ${last}. The sum = ${n} × (${a} + ${last}) ÷ 2 = ${sum}.`,
      ],
      [2 * sum, last, sum + n],
    )
  },
}
