import type { FigureShape } from '../../common/figure'
import { dot, figure, line, type Point, polygon, rect, rows, text, triangle } from '../kit/draw'
import { clock, containers } from '../kit/drawings/everyday'
import type { Drawn, QuestionDrawings } from '../kit/drawings/reading'
import { mirror, solid } from '../kit/drawings/shapes'

const flatShapes: Record<string, (x: number, y: number) => FigureShape> = {
  triangle: (x, y) => triangle(x, y, 13),
  square: (x, y) => rect(x - 10, y - 8, 16, 16),
  rectangle: (x, y) => rect(x - 10, y - 8, 24, 16),
}

function separateShapes(asked: string): Drawn {
  const [, count, shape] = /on (\d+) separate shapes, each a (triangle|square|rectangle)/i.exec(asked) ?? []
  if (!shape || Number(count) > 20) return null
  const shapes = rows(Number(count), 8, [23, 35], [34, 32], flatShapes[shape.toLowerCase()])
  return figure('कोने गिनने के लिए दी गई आकृतियाँ', 'The shapes whose corners are to be counted', shapes)
}

function balance(asked: string): Drawn {
  const [, stated = ''] = /balances weights of (.*?)\. /i.exec(asked) ?? []
  const weights = [...stated.matchAll(/(\d+) g/g)].map(([, grams]) => `${grams} g`)
  if (!weights.length || weights.length > 4) return null
  const width = 94 / weights.length
  const pan = (points: readonly Point[]) => polygon(points, true)
  return figure('संतुलित तराज़ू पर डिब्बा और दिए हुए बाट', 'A balanced scale holding the box and the stated weights', [
    line(63, 23, 225, 23),
    dot(144, 23, 4),
    line(144, 26, 144, 95),
    pan([
      [144, 86],
      [129, 108],
      [159, 108],
    ]),
    line(116, 109, 171, 109),
    line(63, 23, 26, 78),
    line(63, 23, 101, 78),
    pan([
      [24, 78],
      [102, 78],
      [92, 84],
      [35, 84],
    ]),
    rect(47, 54, 34, 23, true),
    text(51, 69, ['डिब्बा', 'Box']),
    line(225, 23, 169, 78),
    line(225, 23, 280, 78),
    pan([
      [166, 78],
      [283, 78],
      [272, 84],
      [178, 84],
    ]),
    ...weights.flatMap((weight, place) => {
      const x = 177 + place * width
      return [rect(x, 61, width - 3, 16, true), rect(x + width / 2 - 5, 56, 7, 4), text(x, 100, weight)]
    }),
  ])
}

export const questionDrawings: QuestionDrawings = {
  'g3-toys': solid,
  'g3-flat': separateShapes,
  'g3-mirror': mirror,
  'g3-mass': balance,
  'g3-capacity': containers,
  'g3-time': clock,
}
