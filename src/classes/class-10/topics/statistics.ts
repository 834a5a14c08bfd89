/*
 * Makes tasks on the mean and the median of grouped data, with frequencies chosen so that the
 * result is a fixed or chosen whole step above a class limit. The answer is therefore known before
 * the formula is written out.
 */
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const groupedMean: Topic = {
  id: 'g10-grouped-mean',
  name: ['वर्गीकृत आँकड़ों का माध्य', 'mean of grouped data'],
  rule: 'x̄ = Σ(fᵢxᵢ)/Σfᵢ',
  tip: [
    'वर्ग चिह्न वर्ग अंतराल का मध्य-बिंदु होता है; हर वर्ग चिह्न को उसके वर्ग की बारंबारता से गुणा करें।',
    'A class mark is the midpoint of its class; multiply each mark by the frequency of its class.',
  ],
  make(r) {
    const a = 8 * r(2, 8)
    const f = r(2, 6)
    // These are the midpoints of two neighbouring classes of width 8. Weights f and 3f pull the
    // mean three quarters of the way to the upper one, so it is a + 10 for any f: a = 16 and f = 2
    // give (40 + 168) ÷ 8 = 26.
    const [low, high] = [a + 4, a + 12]
    const mean = `(${f} × ${low} + ${3 * f} × ${high}) ÷ ${4 * f} = ${a + 10}`
    return num(
      [
        `वर्ग ${a}–${a + 8} की बारंबारता ${f} और वर्ग ${a + 8}–${a + 16} की बारंबारता ${3 * f} है। माध्य कितना है?`,
        `The class ${a}–${a + 8} has frequency ${f} and the class ${a + 8}–${a + 16} has frequency ${3 * f}. What is the mean?`,
      ],
      a + 10,
      [`वर्ग चिह्न ${low} और ${high} हैं। माध्य = ${mean}।`, `The class marks are ${low} and ${high}. The mean = ${mean}.`],
      [low, high, a + 8],
    )
  },
}

export const groupedMedian: Topic = {
  id: 'g10-grouped-median',
  name: ['वर्गीकृत आँकड़ों का माध्यक', 'Median of grouped data'],
  rule: 'M = l + [(N/2 − cf)/f] × h',
  tip: [
    'l माध्यक वर्ग की निम्न सीमा, cf उससे पहले के वर्ग की संचयी बारंबारता, f माध्यक वर्ग की बारंबारता और h वर्ग माप है।',
    'l is the lower limit of the median class, cf the cumulative frequency before it, f its frequency and h its width.',
  ],
  make(r) {
    const l = 10 * r(1, 5)
    const cf = r(8, 12)
    const k = r(2, 8)
    // This makes N/2 equal cf + k. As k stays between 2 and 8, below the class frequency of 10,
    // the median falls inside the class, and the total is large enough to hold cf + 10
    // observations.
    const total = 2 * (cf + k)
    // Frequency and width are both 10 and cancel, leaving l + k. For l = 20, cf = 9 and k = 6, N
    // is 30 and M = 20 + (15 − 9) = 26.
    const median = `M = ${l} + [(${cf + k} − ${cf})/10] × 10 = ${l} + ${k} = ${l + k}`
    return num(
      [
        `${total} प्रेक्षणों का माध्यक वर्ग ${l}–${l + 10} है। उसकी बारंबारता 10 और उससे पहले के वर्ग की संचयी बारंबारता ${cf} है। माध्यक कितना है?`,
        `The median class of ${total} observations is ${l}–${l + 10}. Its frequency is 10 and the cumulative frequency before it is ${cf}. What is the median?`,
      ],
      l + k,
      [`N/2 = ${total} ÷ 2 = ${cf + k} है। ${median}।`, `First N/2 = ${total} ÷ 2 = ${cf + k}. So ${median}.`],
      [l + 5, l + 10, l],
    )
  },
}
