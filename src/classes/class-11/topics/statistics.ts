/*
 * Builds a variance question from two equal pairs placed symmetrically around a chosen mean.
 */
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const variance: Topic = {
  id: 'g11-variance',
  name: ['प्रसरण', 'variance'],
  rule: 'σ² = Σ(xᵢ − x̄)²/n',
  tip: [
    'माध्य से हर प्रेक्षण के विचलन का वर्ग करें और इन वर्गों का औसत लें।',
    'Square each deviation from the mean and average the squares.',
  ],
  make(r) {
    const a = r(6, 20)
    const k = r(2, 5)
    // Every deviation is k or −k, so the variance is k². With a = 10 and k = 3 the data are 7, 7,
    // 13, 13 and the variance 9. As a is at least 6 and k at most 5, every observation stays
    // positive.
    const [low, high, square] = [a - k, a + k, k * k]
    return num(
      [
        `चार प्रेक्षणों ${low}, ${low}, ${high} और ${high} का प्रसरण कितना है?`,
        `What is the variance of the four observations ${low}, ${low}, ${high} and ${high}?`,
      ],
      square,
      [
        `माध्य ${a} है। हर विचलन का वर्ग ${square} है। चारों वर्गों का योग ${4 * square} है, इसलिए प्रसरण ${4 * square} ÷ 4 = ${square} है।`,
        `The mean is ${a}. The square of every deviation is ${square}. The four squares add up to ${4 * square}, so the variance is ${4 * square} ÷ 4 = ${square}.`,
      ],
      [k, 4 * square, 0],
    )
  },
}
