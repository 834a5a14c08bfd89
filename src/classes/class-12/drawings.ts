import { axes, figure, type Point, polygon, text, times } from '../kit/draw'
import { type Drawn, type QuestionDrawings, reads } from '../kit/drawings/reading'

function area(asked: string): Drawn {
  const under = /From x = 0 to (\d+).*?y = (\d+)x²/.exec(asked)
  const between = /y=(\d+)x and y=x²/.exec(asked)
  const bound = under?.[1] ?? between?.[1]
  if (!bound) return null
  const parabola = times(25, place => [38 + 8 * place, 103 - 69 * (place / 24) ** 2] as const)
  const region: readonly Point[] = between ? parabola : [[38, 103], [230, 103], ...[...parabola].reverse()]
  return figure('छायांकित भाग सवाल में दी गई सीमाओं के बीच है', 'Shading marks the region bounded by the given curves', [
    polygon(region, true),
    ...axes(26, 266, 118, 12, 38, 103),
    text(261, 100, 'x'),
    text(43, 14, 'y'),
    text(25, 118, '0'),
    text(228, 118, bound),
  ])
}

const feasibleRegion = reads(/vertices \(0,\s*0\), \((\d+),\s*0\) and \(0,\s*(\d+)\)/, (across, up) => {
  const scale = Math.min(150 / across, 74 / up)
  const [x, y] = [58 + scale * across, 97 - scale * up]
  return figure('अक्षों के बीच दिया हुआ सुसंगत क्षेत्र', 'Given feasible region on the coordinate axes', [
    polygon(
      [
        [58, 97],
        [x, 97],
        [58, y],
      ],
      true,
    ),
    ...axes(40, 260, 112, 6, 58, 97),
    text(46, 114, '0'),
    text(x, 114, String(across)),
    text(34, y + 4, String(up)),
    text(260, 95, 'x'),
    text(64, 13, 'y'),
  ])
})

export const questionDrawings: QuestionDrawings = {
  'g12-integral-area': area,
  'c12-between-curves': area,
  'g12-lpp': feasibleRegion,
}
