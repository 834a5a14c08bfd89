import type { Figure, FigureShape } from '../../common/figure'
import type { Text } from '../../common/text'

// The words in which all figures are drawn.

export type Point = readonly [x: number, y: number]

export const figure = (hi: string, en: string, shapes: readonly FigureShape[]): Figure => ({ alt: [hi, en], shapes })

export const line = (x1: number, y1: number, x2: number, y2: number): FigureShape => ['line', x1, y1, x2, y2]
export const circle = (cx: number, cy: number, r: number, filled = false): FigureShape => ['circle', cx, cy, r, filled]
export const polygon = (points: readonly Point[], filled = false): FigureShape => ['polygon', points, filled]
export const text = (x: number, y: number, label: Text | number): FigureShape => ['text', x, y, label]
export const dot = (x: number, y: number, r = 3): FigureShape => circle(x, y, r, true)

export const rect = (x: number, y: number, width: number, height: number, filled = false): FigureShape =>
  polygon(
    [
      [x, y],
      [x + width, y],
      [x + width, y + height],
      [x, y + height],
    ],
    filled,
  )

/** An upright equilateral triangle around a point. */
export const triangle = (x: number, y: number, r: number): FigureShape =>
  polygon([
    [x, y - r],
    [x - 0.866 * r, y + 0.5 * r],
    [x + 0.866 * r, y + 0.5 * r],
  ])

export const times = <Item>(count: number, make: (place: number) => Item): Item[] =>
  Array.from({ length: count }, (_, place) => make(place))

/** So many things in rows, each drawn at its own place. */
export const rows = (
  count: number,
  perRow: number,
  [x, y]: Point,
  [dx, dy]: Point,
  draw: (x: number, y: number, place: number) => FigureShape,
): FigureShape[] => times(count, place => draw(x + dx * (place % perRow), y + dy * Math.floor(place / perRow), place))

/** A point on a circle, so many turns clockwise from its top. */
export const onCircle = (cx: number, cy: number, r: number, turn: number): Point => [
  cx + r * Math.sin(2 * Math.PI * turn),
  cy - r * Math.cos(2 * Math.PI * turn),
]

/** Straight pieces through the points of a curve. */
export const curve = (points: readonly Point[]): FigureShape[] =>
  points.slice(1).map((to, place) => line(...points[place], ...to))

/** An arc in the plane of the page; from 0 to half a turn it is the front half of a round edge. */
export const ellipseArc = (cx: number, cy: number, rx: number, ry: number, start: number, end: number): FigureShape[] =>
  curve(
    times(25, place => {
      const angle = start + ((end - start) * place) / 24
      return [cx + rx * Math.cos(angle), cy + ry * Math.sin(angle)] as const
    }),
  )

/** A box seen from its front: the open front, the shaded top, the open side. */
export function cuboid(x: number, y: number, width: number, height: number, dx: number, dy: number): FigureShape[] {
  const right = x + width
  return [
    rect(x, y, width, height),
    polygon(
      [
        [x, y],
        [x + dx, y + dy],
        [right + dx, y + dy],
        [right, y],
      ],
      true,
    ),
    polygon([
      [right, y],
      [right + dx, y + dy],
      [right + dx, y + dy + height],
      [right, y + height],
    ]),
  ]
}

export const axes = (x1: number, x2: number, y1: number, y2: number, cx: number, cy: number): FigureShape[] => [
  line(x1, cy, x2, cy),
  line(cx, y1, cx, y2),
]
