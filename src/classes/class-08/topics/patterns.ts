/*
 * Asks how many pieces a self-similar figure has after some stages, using one drawn number to
 * choose a row of the table and another as the power to which that row's multiplier is raised.
 */
import { counted, type Pair } from '../../../common/text'
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import type { Topic } from '../../kit/topic'

/** What a self-similar figure starts from, and how many smaller ones take the place of each piece. */
const fractals: readonly (readonly [shape: Pair, copies: number])[] = [
  [['त्रिभुज', 'triangle'], 3],
  [['रेखाखंड', 'line segment'], 4],
  [['वर्ग', 'square'], 8],
]

export const fractal: Topic = {
  id: 'n8-fractal',
  name: ['स्वसमान आकृति', 'self-similar shape'],
  rule: [
    'हर चरण में एक टुकड़े के k छोटे टुकड़े बनें, तो n चरणों के बाद kⁿ टुकड़े होते हैं।',
    'If one piece gives k smaller pieces at every stage, one starting piece gives kⁿ pieces after n stages.',
  ],
  tip: [
    'हर चरण में टुकड़ों की संख्या को उसी संख्या से गुणा करें।',
    'At every stage multiply the number of pieces by the same factor.',
  ],
  make(r) {
    const { a, d } = fourNumbers(r)
    // The 3 has to match the number of rows in fractals. a = 7 leaves 1, which is the line segment
    // with 4 copies.
    const [[hi, en], copies] = fractals[a % 3]
    const pieces = copies ** d
    // The leading 1 is the single starting piece. With 4 copies and d = 3 the text reads 1 × 4 × 4
    // × 4 = 64.
    const product = `1${` × ${copies}`.repeat(d)} = ${pieces}`
    return nearby({
      q: [
        `एक ${hi} से शुरू करें। हर चरण में हर टुकड़े की जगह ${copies} छोटे टुकड़े आते हैं। ${counted(d, 'चरण', 'चरणों')} के बाद कितने टुकड़े होंगे?`,
        `Start with one ${en}. At each stage replace each piece by ${copies} smaller pieces. How many pieces are there after ${d} stages?`,
      ],
      answer: pieces,
      why: [
        `1 टुकड़े से शुरू करें और हर चरण में ${copies} से गुणा करें: ${product}।`,
        `Start with 1 piece and multiply by ${copies} at every stage: ${product}.`,
      ],
    })
  },
}
