import type { FigureShape } from '../../common/figure'
import { circle, figure, rect, rows, triangle } from '../kit/draw'
import { equalGroups } from '../kit/drawings/everyday'
import type { Drawn, QuestionDrawings } from '../kit/drawings/reading'
import { describedShape } from '../kit/drawings/shapes'

const symbols: Record<string, (x: number, y: number) => FigureShape> = {
  '△': (x, y) => triangle(x, y, 12),
  '○': (x, y) => circle(x, y, 8),
  '□': (x, y) => rect(x - 7, y - 7, 14, 14),
}

function symbolRow(asked: string): Drawn {
  const found = asked.match(/[△○□]/g) ?? []
  if (!found.length || found.length > 24) return null
  const shapes = rows(found.length, 10, [23, 38], [27, 31], (x, y, place) => symbols[found[place]](x, y))
  return figure('गिनने के लिए अलग-अलग आकृतियाँ', 'Shapes to group and count', shapes)
}

export const questionDrawings: QuestionDrawings = {
  'g1-shapes': describedShape,
  'g1-groups': equalGroups,
  'c1-two-groups': equalGroups,
  'c1-shape-count': symbolRow,
}
