import type { Figure } from '../../../common/figure'
import { axes, dot, figure, type Point, text } from '../draw'

// The points of a question on its coordinate axes, each with its name where it covers nothing.

const origin = [145, 65] as const

/** The size of a letter in a drawing. */
const [width, height] = [6, 11]

type Label = readonly [left: number, base: number, words: string]

export function points(asked: string): Figure | null {
  const pairs = [...asked.replace(/−/g, '-').matchAll(/\(\s*(-?\d+)\s*,\s*(-?\d+)\s*\)/g)]
  if (!pairs.length || pairs.length > 2) return null
  const places = pairs.map(([, x, y]) => [Number(x), Number(y)] as const).sort(([, y], [, otherY]) => otherY - y)
  const scale = 45 / Math.max(1, ...places.flat().map(Math.abs))
  const dots = places.map(([x, y]): Point => [origin[0] + x * scale, origin[1] - y * scale])
  const labels: Label[] = [nameOfOrigin(dots), [256, 62, 'x'], [149, 12, 'y']]
  places.forEach(([x, y], place) => {
    labels.push(nameOf(dots[place], `(${x}, ${y})`.replace(/-/g, '−'), labels))
  })
  return figure('निर्देशांक अक्ष और दिए हुए बिंदु', 'Axes and the given coordinate points', [
    ...axes(45, 257, 118, 8, ...origin),
    ...dots.map(at => dot(...at)),
    ...labels.map(label => text(...label)),
  ])
}

/** The zero stands below and left of the origin, or where no point is in its way. */
function nameOfOrigin(dots: readonly Point[]): Label {
  const usual: Label = [132, 79, '0']
  const isFree = ([left, base]: Label) =>
    dots.every(([x, y]) => Math.abs(left + width / 2 - x) > 7 || Math.abs(base - height / 2 - y) > 9)
  return [usual, [149, 79, '0'] as const, [132, 61, '0'] as const].find(isFree) ?? usual
}

/** A point's name stands right of it and above, or on another side where it covers no other name and no axis. */
function nameOf([x, y]: Point, words: string, others: readonly Label[]): Label {
  const sides = [x + 5, x - 5 - width * words.length].flatMap(left =>
    [y - 4, y + 13].map((base): Label => [left, base, words]),
  )
  const free = sides.filter(side => !others.some(other => touch(side, other)))
  return free.find(side => !isOnAxis(side)) ?? free[0] ?? sides[0]
}

/** Whether a name covers another one or the dot below it. */
const touch = ([left, base, words]: Label, [otherLeft, otherBase, otherWords]: Label) =>
  left < otherLeft + width * otherWords.length &&
  otherLeft < left + width * words.length &&
  Math.abs(base - otherBase) < 18

const isOnAxis = ([left, base, words]: Label) =>
  (left < origin[0] && left + width * words.length > origin[0]) || (base - height < origin[1] && base > origin[1])
