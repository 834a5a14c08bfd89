import { clock } from '../kit/drawings/everyday'
import type { QuestionDrawings } from '../kit/drawings/reading'
import { solid } from '../kit/drawings/shapes'

export const questionDrawings: QuestionDrawings = {
  'g2-solids': solid,
  'g2-clock': clock,
}
