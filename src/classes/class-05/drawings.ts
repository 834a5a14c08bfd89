import { figure, onCircle, polygon, rect, rows, text, times } from '../kit/draw'
import { bars, blue, red } from '../kit/drawings/everyday'
import { type Drawn, firstOf, type QuestionDrawings, reads } from '../kit/drawings/reading'

function regularPolygon(asked: string): Drawn {
  const sides = firstOf(asked, [
    [/regular pentagon/, 5],
    [/regular hexagon/, 6],
    [/equilateral triangle/, 3],
    [/(?:^|[^-\w])square\b/, 4],
  ])
  if (!sides) return null
  const corners = times(sides, corner => onCircle(145, 64, 52, corner / sides))
  return figure('प्रश्न की सममित आकृति', 'The unmarked figure in the question', [polygon(corners)])
}

function rectangleOrTiles(asked: string): Drawn {
  const [, long, wide] = /(\d+) metres long and (\d+) metres wide/.exec(asked) ?? []
  if (long) {
    const scale = 74 / Math.max(Number(wide), Number(long) / 2)
    const [width, height] = [Number(long) * scale, Number(wide) * scale]
    return figure('आयत की दो भुजाओं पर उनकी माप', 'A rectangle labelled with its given dimensions', [
      rect(52, 19, width, height),
      text(54, 35 + height, `${long} m`),
      text(58 + width, 40, `${wide} m`),
    ])
  }
  const found = /(\d+) rows of (\d+) tiles/.exec(asked)
  if (!found) return null
  const [down, across] = [Number(found[1]), Number(found[2])]
  if (down * across > 150) return null
  const side = Math.min(210 / across, 88 / down)
  const tiles = rows(down * across, across, [35, 16], [side, side], (x, y) => rect(x, y, side, side))
  return figure('फर्श की टाइलें पंक्तियों में', 'Floor tiles arranged in rows', tiles)
}

const twoBars = reads(/red bar is (\d+) squares high and the blue bar (\d+) squares high/, (...heights) =>
  figure('दोनों दंडों की ऊँचाई वर्गों में', 'Bar heights in grid squares', bars(heights, [red, blue])),
)

const pictograph = reads(/one picture for (\d+) parcels.*? (\d+) pictures/i, (each, pictures) =>
  pictures > 20
    ? null
    : figure('पार्सलों का चित्रालेख', 'Parcel pictograph', [
        text(20, 21, `1 = ${each}`),
        ...rows(pictures, 10, [20, 38], [25, 31], (x, y) => rect(x, y, 16, 17, true)),
      ]),
)

export const questionDrawings: QuestionDrawings = {
  'g5-rotation': regularPolygon,
  'g5-reflection': regularPolygon,
  'g5-perimeter': rectangleOrTiles,
  'g5-area': rectangleOrTiles,
  'g5-bars': twoBars,
  'g5-pictograph': pictograph,
}
