import type { Text } from './text'

type Point = readonly [x: number, y: number]

/** One stroke of a drawing, on a canvas 300 wide and 130 high; y grows downwards. */
export type FigureShape =
  | readonly ['line', x1: number, y1: number, x2: number, y2: number]
  | readonly ['circle', cx: number, cy: number, r: number, filled?: boolean]
  | readonly ['polygon', points: readonly Point[], filled?: boolean]
  | readonly ['text', x: number, y: number, label: Text | number]

/** A drawing that goes with a question, as plain data; later shapes paint over earlier ones. */
export type Figure = { alt: Text; shapes: readonly FigureShape[] }
