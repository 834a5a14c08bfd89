import type { QuestionDrawings } from '../kit/drawings/reading'
import { rightTriangle } from '../kit/drawings/shapes'

export const questionDrawings: QuestionDrawings = {
  'n8-pythagoras': rightTriangle,
}
