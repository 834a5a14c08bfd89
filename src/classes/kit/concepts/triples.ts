import type { Example } from '../topic'

/** Right triangles with whole sides that no question uses, the hypotenuse last. */
const triples = [
  [9, 40, 41],
  [11, 60, 61],
  [12, 35, 37],
  [13, 84, 85],
  [16, 63, 65],
  [28, 45, 53],
  [33, 56, 65],
] as const

export const forTriples = (make: (a: number, b: number, c: number) => Example) => () =>
  triples.map(([a, b, c]) => make(a, b, c))
