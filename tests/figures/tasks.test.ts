/*
 * Renders the tasks of both boards for classes 1 to 12 and checks their drawings against the
 * questions. Broad tests run over all listed activities: numbers shown, canvas edges, and lines
 * that cross a length. Narrower ones take named activities and check scale, counts or positions.
 * The geometric tests first break a figure into straight strokes and then measure distances from a
 * label to them.
 */
import { expect, test } from 'vitest'
import type { Figure, FigureShape } from '../../src/common/figure'
import { levels } from '../../src/common/random'
import { say } from '../../src/common/text'
import { runScripts } from '../page-scripts'
import { keepsToCanvas } from './canvas'

const { page } = runScripts()
const registry = page.MathActivities
if (!registry) throw new Error('The activities did not load')

const activities = Array.from({ length: 12 }, (_, place) =>
  ['ncert', 'haryana'].flatMap(board => registry.list(board, place + 1, 'all')),
).flat()

/** Numbers that a drawing brings itself: the marks of a ruler, a clock or an axis, and what counts its parts. */
const ownNumbers: Readonly<Record<string, string>> = {
  'j2-measure-ribbon': '0 3 6 9 12 15',
  'j3-hundreds-blocks': '100 10 1',
  'j3-elapsed-time': '12 3 6 9',
  'j4-matchstick-pattern': '1 2',
  'j4-time-interval': '12 3 6 9',
  'j4-bar-chart': '0',
  'm8-line-graph-change': '0',
  'm8-histogram-intervals': '0',
  's11-unit-circle-signs': '1',
}

const labels = ({ shapes }: Figure) =>
  shapes.flatMap(shape =>
    shape[0] === 'text' ? [typeof shape[3] === 'number' ? `${shape[3]}` : say(shape[3], 'en')] : [],
  )
/**
 * Gives runs of digits, so 2.5 counts as 2 and 5, on the drawing and in the question alike.
 */
const numbers = (text: string) => text.match(/\d+/g) ?? []

test('the drawings of tasks show the numbers of their questions, inside the canvas', () => {
  const wrong = new Set<string>()
  const drawn = new Set<string>()
  for (const activity of activities)
    for (const level of levels)
      for (let n = 2; n <= 11; n++) {
        const { visual, en } = registry.render(activity, n, level)
        if (!visual) continue
        drawn.add(activity.id)
        // A number on the drawing is allowed if the English question has it or the activity is
        // listed with it above. Any other could be a wrong value or give the answer away.
        const known = new Set([...numbers(en.question), ...numbers(ownNumbers[activity.id] ?? '')])
        const strange = numbers(labels(visual).join(' ')).filter(number => !known.has(number))
        if (strange.length) wrong.add(`${activity.id} ${n} ${level} shows ${strange}, but asks: ${en.question}`)
        if (!keepsToCanvas(visual)) wrong.add(`${activity.id} ${n} leaves the canvas`)
      }
  expect([...wrong].slice(0, 9)).toEqual([])
  // An activity counts once, if any variant at any level draws. The bound is a minimum, so new
  // drawings pass.
  expect(drawn.size, 'a task has lost its drawing').toBeGreaterThanOrEqual(106)
})

type Point = readonly [x: number, y: number]
type Stroke = readonly [from: Point, to: Point]

/**
 * Circles and texts give no strokes, so the distance tests see straight edges only.
 */
function strokes({ shapes }: Figure): Stroke[] {
  const found: Stroke[] = []
  for (const shape of shapes) {
    if (shape[0] === 'line') found.push([shape.slice(1, 3), shape.slice(3)] as unknown as Stroke)
    // For the first corner, at(-1) is the last one, which closes the outline: a triangle gives
    // three strokes.
    if (shape[0] === 'polygon') found.push(...shape[1].map((from, place, all) => [from, all.at(place - 1)] as Stroke))
  }
  return found
}

const length = ([[x1, y1], [x2, y2]]: Stroke) => Math.hypot(x2 - x1, y2 - y1)

/**
 * Distance to the stroke itself, not to the endless line through it. The stroke must have some
 * length, or the division gives NaN.
 */
function distance([x, y]: Point, stroke: Stroke) {
  const [[x1, y1], [x2, y2]] = stroke
  const along = ((x - x1) * (x2 - x1) + (y - y1) * (y2 - y1)) / length(stroke) ** 2
  // Holds the nearest place between the two ends. For a stroke from (0, 0) to (10, 0), the point
  // (14, 3) has along 1.4, cut to 1, so the distance is 5 and not 3.
  const at = Math.max(0, Math.min(1, along))
  return Math.hypot(x1 + at * (x2 - x1) - x, y1 + at * (y2 - y1) - y)
}

test.each([
  'j3-party-length',
  'j5-quilt-area-boundary',
  'm6-rotation-and-reflection',
  'm8-rhombus-construction',
  's10-equal-tangents-proof',
  's10-quarter-annulus',
])('%s writes each length beside its line, and all lines have one scale', id => {
  const activity = activities.find(each => each.id === id)
  for (const n of [2, 5, 11]) {
    const figure = activity && registry.render(activity, n, 'easy').visual
    const scales = (figure?.shapes ?? []).flatMap(shape => {
      const [, x, y, label] = shape[0] === 'text' ? shape : []
      const measured = Number.parseInt(String(label), 10)
      // Words give NaN and are skipped, as is a zero, which could not be divided by.
      if (!measured || !figure) return []
      // A text starts at x and stands on y, so its middle is estimated by moving right by 2.8 a
      // character and up by 4. For "6 cm" that is 11.2 to the right.
      const middle: Point = [Number(x) + 2.8 * String(label).length, Number(y) - 4]
      const [nearest] = strokes(figure).sort((a, b) => distance(middle, a) - distance(middle, b))
      // Canvas units for each unit of length. A line of 60 labelled "6 cm" gives 10, and the other
      // labels must round to the same number.
      return [Math.round(length(nearest) / measured)]
    })
    // A size of 1 also demands that some length was found: a lost figure or one without lengths
    // gives an empty set and fails.
    expect(new Set(scales).size, `${id} ${n}: ${scales}`).toBe(1)
  }
})

test('no line runs through a length, in the letters of the page', () => {
  const crossed = new Set<string>()
  for (const activity of activities)
    for (let n = 2; n <= 11; n++) {
      const { visual } = registry.render(activity, n, 'easy')
      for (const shape of visual?.shapes ?? []) {
        // Takes labels that end in a digit, a space and m or cm; areas and bare numbers are left
        // out.
        if (!visual || shape[0] !== 'text' || !/\d c?m$/.test(String(shape[3]))) continue
        const [, x, y, label] = shape
        // Wider than the estimate in the scale test, so "6 cm" is taken to reach 30.4 to the
        // right.
        const width = 7.6 * String(label).length
        // Five places from the start to the end of the text, at about half its height, so a line
        // that passes near either end is noticed too.
        const places = [0, 0.25, 0.5, 0.75, 1].map((part): Point => [x + part * width, y - 4])
        const gaps = strokes(visual).flatMap(stroke => places.map(place => distance(place, stroke)))
        // A figure without strokes gives Infinity here and so never counts as crossed.
        if (Math.min(...gaps) < 3) crossed.add(`${activity.id} ${n}: ${label}`)
      }
    }
  expect([...crossed]).toEqual([])
})

/**
 * Without the second argument, filled and unfilled shapes both count; with true, only those whose
 * last element is true.
 */
const count =
  (kind: FigureShape[0], filled?: boolean) =>
  ({ shapes }: Figure) =>
    shapes.filter(shape => shape[0] === kind && (filled === undefined || shape.at(-1) === filled)).length

const widthToHeight = (figure: Figure) => {
  // Takes the first two strokes alone. In a polygon these are the sides that meet at its first
  // corner, so 1 means that they are equally long.
  const [across, down] = strokes(figure).map(length)
  return down / across
}

/** What is said of a point stands beside it. */
const isBesidePoint = ({ shapes }: Figure) => {
  // Uses the first circle and the first text with a digit. If either is lacking, the distance is
  // NaN, the comparison is false and the row fails.
  const [, x, y] = shapes.find(shape => shape[0] === 'circle') ?? []
  const [, left, base] = shapes.find(shape => shape[0] === 'text' && /\d/.test(String(shape[3]))) ?? []
  return Math.hypot(Number(left) - Number(x), Number(base) - Number(y)) < 25
}

test.each<[id: string, n: number, read: (figure: Figure) => unknown, seen: unknown]>([
  ['j1-count-and-record', 8, count('circle', true), 9],
  ['j1-addition-story', 3, count('circle', true), 8],
  ['j1-take-away-story', 7, count('circle', true), 10],
  ['j1-teen-bundles', 5, count('line'), 16],
  ['j1-fruit-pictures', 4, count('circle', true), 8],
  ['j2-grouping-tens', 11, count('circle', true), 66],
  ['j2-sharing-groups', 4, count('circle'), 6],
  ['j3-toy-solids', 2, count('polygon'), 9],
  ['j5-pictograph-scale', 11, count('polygon'), 24],
  ['j5-tile-pattern', 5, widthToHeight, 1],
  ['m6-circle-locus', 2, isBesidePoint, true],
  ['m6-protractor-construction', 2, isBesidePoint, true],
  ['m6-odd-square-drawing', 4, count('circle', true), 36],
  ['m7-matchstick-expression', 5, count('line'), 8],
  ['m8-solid-three-views', 2, figure => labels(figure).join(' '), '4 1 3 4 Front'],
])('%s draws in variant %i what the question tells', (id, n, read, seen) => {
  const activity = activities.find(each => each.id === id)
  const figure = activity && registry.render(activity, n, 'easy').visual
  // Since toBe compares by identity, each reader has to return a plain number, string or boolean;
  // that is why the last row joins its labels.
  expect(figure && read(figure)).toBe(seen)
})
