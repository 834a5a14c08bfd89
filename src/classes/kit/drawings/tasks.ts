import type { Figure, FigureShape } from '../../../common/figure'
import type { Pair } from '../../../common/text'
import type { Variant } from '../activities'
import { circle, dot, line, onCircle, type Point, polygon, rect, rows, text, times } from '../draw'
import type { ActivityFigureMaker } from './reading'

// What the drawings of written tasks are made of. They show what a task gives, never what it asks for.

/** What each drawing shows, in words, and its strokes for a variant of the task. */
export type TaskDrawings = Readonly<Record<string, readonly [alt: Pair, draw: (n: number) => readonly FigureShape[]]>>

type Register = { register(id: string, maker: ActivityFigureMaker): void }

export function registerDrawings(figures: Register, classes: readonly TaskDrawings[], variant: Variant = n => n): void {
  for (const drawings of classes)
    for (const [id, [alt, draw]] of Object.entries(drawings))
      figures.register(id, (n, level): Figure => ({ alt, shapes: draw(variant(n, level)) }))
}

/** A label in the middle above a point. */
export const centred = (x: number, y: number, label: string | number): FigureShape =>
  text(x - 2.8 * String(label).length, y, String(label))

export const dots = (count: number, at: Point, perRow: number, gap: number): FigureShape[] =>
  rows(count, perRow, at, [gap, gap], (x, y) => dot(x, y, 4))

export const grid = (x: number, y: number, columns: number, rowCount: number, cell: number): FigureShape[] => [
  ...times(columns + 1, place => line(x + place * cell, y, x + place * cell, y + rowCount * cell)),
  ...times(rowCount + 1, place => line(x, y + place * cell, x + columns * cell, y + place * cell)),
]

export const cube = (x: number, y: number, edge: number): FigureShape[] =>
  box(x, y, edge, edge, 0.4 * edge, -0.35 * edge)

/** A cuboid in outline: its front, its top and its right side. */
export const box = (x: number, y: number, width: number, height: number, dx: number, dy: number): FigureShape[] => [
  rect(x, y, width, height),
  polygon([
    [x, y],
    [x + dx, y + dy],
    [x + dx + width, y + dy],
    [x + width, y],
  ]),
  polygon([
    [x + width, y],
    [x + dx + width, y + dy],
    [x + dx + width, y + dy + height],
    [x + width, y + height],
  ]),
]

export const bottle = (x: number, y: number, label: string): FigureShape[] => [
  polygon([
    [x + 10, y],
    [x + 24, y],
    [x + 24, y + 12],
    [x + 30, y + 20],
    [x + 30, y + 67],
    [x + 4, y + 67],
    [x + 4, y + 20],
    [x + 10, y + 12],
  ]),
  line(x + 4, y + 37, x + 30, y + 37),
  centred(x + 17, y + 83, label),
]

export const star = (x: number, y: number): FigureShape =>
  polygon(times(10, place => onCircle(x, y, place % 2 ? 3 : 7, place / 10)))

/** A clock; its numbers stand outside, where the hands don't cover them. */
export const clockFace = (x: number, y: number, hour: number, minute: number): FigureShape[] => [
  circle(x, y, 35),
  centred(x, y - 40, 12),
  centred(x + 43, y + 4, 3),
  centred(x, y + 47, 6),
  centred(x - 43, y + 4, 9),
  line(x, y, ...onCircle(x, y, 16.8, (hour + minute / 60) / 12)),
  line(x, y, ...onCircle(x, y, 25.55, minute / 60)),
  dot(x, y, 2),
]

/** Where an answer belongs. */
export const emptyClock = (x: number, y: number): FigureShape[] => [circle(x, y, 35), centred(x, y + 5, '?')]

/** An arrow up from a point, with its letter at the tip. */
export const northArrow = (x: number, tip: number, foot: number, head: readonly [number, number]): FigureShape[] => [
  line(x, foot, x, tip),
  line(x, tip, x - head[0], tip + head[1]),
  line(x, tip, x + head[0], tip + head[1]),
]

/** The axes of an empty chart. */
export const chartAxes: readonly FigureShape[] = [line(35, 105, 280, 105), line(35, 105, 35, 12), text(25, 118, '0')]

/** Empty coordinate axes that cross at a point. */
export const coordinateAxes = (cx: number, cy: number): FigureShape[] => [
  line(25, cy, 280, cy),
  line(cx, 14, cx, 117),
  text(281, cy - 3, 'x'),
  text(cx + 5, 14, 'y'),
  text(cx + 4, cy + 12, 'O'),
]

/** Named corners of an outline, each with the place of its name. */
export const named = (labels: Readonly<Record<string, Point>>): FigureShape[] =>
  Object.entries(labels).map(([name, [x, y]]) => text(x, y, name))

/** The triangle ABC, A at its top, each corner with its name. */
export const triangleABC = (a: Point, b: Point, c: Point): FigureShape[] => [
  polygon([a, b, c]),
  ...named({ A: [a[0] - 12, Math.max(16, a[1] - 7)], B: [b[0] - 12, b[1] + 12], C: [c[0] + 4, c[1] + 12] }),
]
