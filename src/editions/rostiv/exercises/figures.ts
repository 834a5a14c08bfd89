/*
 * Turns the numbers of an exercise into a labelled drawing. The kind selects a drawer, which
 * computes coordinates and passes the shapes to figure after a description in Hindi and in
 * English. Here y grows downwards, so heights are subtracted from a base line. Positions are fixed
 * numbers, so a shape and its label must move together.
 */
import { circle, dot, figure, line, onCircle, type Point, polygon, text, times } from '../../../classes/kit/draw'
import { clock } from '../../../classes/kit/numbers'
import type { Figure } from '../../../common/figure'
import type { Pair } from '../../../common/text'

/** What an exercise shows, as its numbers alone. */
export type ExerciseFigure =
  /** Up to seven digits, one for each rod from ten lakhs to ones. */
  | { kind: 'abacus'; digits: string }
  | { kind: 'clock'; hour: number; minute: number }
  /** AB, AC and the base BC, in centimetres. */
  | { kind: 'triangle'; sides: readonly [number, number, number] }
  /** How many marks each row has. */
  | { kind: 'pictograph'; counts: readonly number[] }

/** The name of each rod, and how far left of the rod it begins: long names must not touch the next. */
const rods: readonly (readonly [name: Pair, left: number])[] = [
  [['दस लाख', 'TL'], 18],
  [['लाख', 'L'], 9],
  [['दस हज़ार', 'TTh'], 18],
  [['हज़ार', 'Th'], 9],
  [['सैकड़ा', 'H'], 12],
  [['दहाई', 'T'], 12],
  [['इकाई', 'O'], 12],
]

function abacus(digits: string): Figure {
  // Short numbers gain zeros on the left: 4205 becomes 0004205. Padding never shortens, so an
  // eighth digit or another character makes the test below throw.
  const beads = [...digits.padStart(rods.length, '0')]
  if (!/^\d{7}$/.test(beads.join(''))) throw new Error('Invalid abacus number')
  const list = beads.join(', ')
  return figure(`गिनतारे पर बाएँ से दाएँ मनके: ${list}`, `Beads from left to right: ${list}`, [
    line(10, 100, 290, 100),
    ...beads.flatMap((digit, rod) => {
      const x = 26 + 41 * rod
      const [name, left] = rods[rod]
      return [line(x, 13, x, 100), text(x - left, 120, name), ...times(Number(digit), bead => dot(x, 94 - 9 * bead, 4))]
    }),
  ])
}

/**
 * Both hands are fractions of a full turn. The short one moves on with the minutes: at 3:30 it
 * stands at 3.5 / 12, the long one at 30 / 60. Hour 12 counts as 0.
 */
function clockFace(hour: number, minute: number): Figure {
  const [x, y] = [148, 62]
  const time = clock(hour, minute)
  return figure(`घड़ी की छोटी और बड़ी सुई ${time} दिखाती हैं।`, `Clock showing ${time}`, [
    circle(x, y, 55),
    ...times(12, place => {
      const [left, top] = onCircle(x, y, 44, (place + 1) / 12)
      return text(left - 4, top + 4, place + 1)
    }),
    line(x, y, ...onCircle(x, y, 25, ((hour % 12) + minute / 60) / 12)),
    line(x, y, ...onCircle(x, y, 38, minute / 60)),
    dot(x, y, 2),
  ])
}

function triangle(sides: readonly [number, number, number]): Figure {
  const [ab, ac, bc] = sides
  // The base may take 185 and the longer slanted side 85. The height never exceeds that side, so
  // it fits as well.
  const scale = Math.min(185 / bc, 85 / Math.max(ab, ac))
  // Distance from B to the point of the base under A, by the law of cosines. Sides 3, 4, 5 give (9
  // + 25 − 16) / 10 = 1.8 and a height of 2.4.
  const foot = (ab ** 2 + bc ** 2 - ac ** 2) / (2 * bc)
  // Rounding can push the difference of a flat triangle just below 0, and its root would be NaN.
  const height = Math.sqrt(Math.max(0, ab ** 2 - foot ** 2))
  const base = 100
  const b: Point = [82, base]
  const c: Point = [82 + bc * scale, base]
  const a: Point = [82 + foot * scale, base - height * scale]
  const middle = (base + a[1]) / 2
  const list = sides.join(', ')
  return figure(`त्रिभुज की भुजाएँ ${list} सेमी`, `Triangle with sides ${list} cm`, [
    polygon([b, a, c]),
    text(b[0] - 13, 102, 'B'),
    text(a[0] - 3, a[1] - 4, 'A'),
    text(c[0] + 4, 102, 'C'),
    text((b[0] + a[0]) / 2 - 34, middle, `${ab} cm`),
    text((c[0] + a[0]) / 2 + 5, middle, `${ac} cm`),
    text((b[0] + c[0]) / 2 - 10, 120, `${bc} cm`),
  ])
}

const groups: readonly Pair[] = [
  ['गायक', 'Singers'],
  ['नर्तक', 'Dancers'],
  ['तैराक', 'Swimmers'],
  ['पर्वतारोही', 'Climbers'],
]

function pictograph(counts: readonly number[]): Figure {
  // Up to ten marks keep the spacing 19; twenty get 9.5 and a radius of 3.42. The 1 prevents a
  // division by zero when no row has marks.
  const spacing = Math.min(19, 190 / Math.max(...counts, 1))
  const list = counts.join(', ')
  return figure(`पंक्ति क्रम में चिह्नों की संख्या ${list}`, `Symbols in each row, in order: ${list}`, [
    ...counts.flatMap((count, row) => {
      const y = 18 + 29 * row
      return [
        text(5, y + 4, groups[row]),
        ...times(count, place => dot(90 + place * spacing, y, Math.min(5, 0.36 * spacing))),
      ]
    }),
  ])
}

export function drawn(shown: ExerciseFigure): Figure {
  switch (shown.kind) {
    case 'abacus':
      return abacus(shown.digits)
    case 'clock':
      return clockFace(shown.hour, shown.minute)
    case 'triangle':
      return triangle(shown.sides)
    case 'pictograph':
      return pictograph(shown.counts)
    default:
      throw new Error(`Unknown school exercise figure ${(shown as ExerciseFigure).kind}`)
  }
}
