import { figure } from '../kit/draw'
import { containers } from '../kit/drawings/everyday'
import { fractionStrip } from '../kit/drawings/fractions'
import { type QuestionDrawings, reads } from '../kit/drawings/reading'
import { describedShape, mirror } from '../kit/drawings/shapes'

const fraction = reads(/into (\d+) equal parts.*? (\d+) are (?:blue|shaded)/i, (parts, shaded) =>
  parts >= 26 || shaded > parts
    ? null
    : figure(
        'बराबर भागों में बँटी पट्टी में दिए गए भाग रंगे हैं',
        'Equal parts of a strip with the stated pieces shaded',
        fractionStrip(shaded, parts, 35, 52),
      ),
)

export const questionDrawings: QuestionDrawings = {
  'g4-fraction-picture': fraction,
  'g4-symmetry': describedShape,
  'c4-capacity-fill': containers,
  'c4-reflection': mirror,
}
