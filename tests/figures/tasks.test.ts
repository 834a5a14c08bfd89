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
        const known = new Set([...numbers(en.question), ...numbers(ownNumbers[activity.id] ?? '')])
        const strange = numbers(labels(visual).join(' ')).filter(number => !known.has(number))
        if (strange.length) wrong.add(`${activity.id} ${n} ${level} shows ${strange}, but asks: ${en.question}`)
        if (!keepsToCanvas(visual)) wrong.add(`${activity.id} ${n} leaves the canvas`)
      }
  expect([...wrong].slice(0, 9)).toEqual([])
  expect(drawn.size).toBe(106)
})

const count =
  (kind: FigureShape[0], filled?: boolean) =>
  ({ shapes }: Figure) =>
    shapes.filter(shape => shape[0] === kind && (filled === undefined || shape.at(-1) === filled)).length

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
  ['m6-odd-square-drawing', 4, count('circle', true), 36],
  ['m7-matchstick-expression', 5, count('line'), 8],
  ['m8-solid-three-views', 2, figure => labels(figure).join(' '), '4 1 3 4 ↓'],
])('%s draws in variant %i what the question counts', (id, n, read, seen) => {
  const activity = activities.find(each => each.id === id)
  const figure = activity && registry.render(activity, n, 'easy').visual
  expect(figure && read(figure)).toBe(seen)
})
