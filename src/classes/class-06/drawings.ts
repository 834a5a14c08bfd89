import { figure } from '../kit/draw'
import { fractionStrip } from '../kit/drawings/fractions'
import { type QuestionDrawings, reads } from '../kit/drawings/reading'
import { mirror } from '../kit/drawings/shapes'

const twoFractions = reads(/(\d+)\/(\d+)\s*[+−-]\s*(\d+)\/(\d+)/, (a, b, c, d) =>
  a > b || c > d || !b || !d || b > 24 || d > 24
    ? null
    : figure('एक ही लंबाई की दो भिन्न पट्टियाँ', 'Two fraction strips using the same whole', [
        ...fractionStrip(a, b, 35, 22),
        ...fractionStrip(c, d, 35, 76),
      ]),
)

export const questionDrawings: QuestionDrawings = {
  'g6-fractions': twoFractions,
  'n6-reflection': mirror,
}
