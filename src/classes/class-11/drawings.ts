import { axes, figure, polygon, text, times } from '../kit/draw'
import { points } from '../kit/drawings/points'
import { type QuestionDrawings, reads } from '../kit/drawings/reading'

const ellipse = reads(/x²\/(\d+)\s*\+\s*y²\/(\d+)\s*=\s*1/, (aSquared, bSquared) => {
  const [a, b] = [Math.sqrt(aSquared), Math.sqrt(bSquared)]
  const scale = Math.min(86 / a, 45 / b)
  const rim = times(80, place => {
    const at = (Math.PI * place) / 40
    return [150 + scale * a * Math.cos(at), 65 + scale * b * Math.sin(at)] as const
  })
  return figure('निर्देशांक अक्षों पर दीर्घवृत्त', 'Ellipse centred on the coordinate axes', [
    ...axes(34, 263, 122, 8, 150, 65),
    polygon(rim),
    text(260, 58, 'x'),
    text(154, 12, 'y'),
  ])
})

export const questionDrawings: QuestionDrawings = {
  'g11-slope': points,
  'g11-ellipse': ellipse,
}
