import { expect, test } from 'vitest'
import { variantsOf, type WrittenActivity } from '../../src/common/activity'
import { runScripts } from '../page-scripts'

const { page } = runScripts()
const registry = page.MathActivities
if (!registry) throw new Error('The activities did not load')

const text = { question: '?', solution: '!' }
const activity = (changes: Partial<Record<keyof WrittenActivity, unknown>> = {}) =>
  ({
    id: 'x7-fold',
    grade: 7,
    type: 'draw',
    chapters: { ncert: [3] },
    make: () => ({ hi: text, en: text }),
    ...changes,
  }) as WrittenActivity
const listed = (...place: Parameters<typeof registry.list>) => registry.list(...place).map(({ id }) => id)

test.each([
  { id: '' },
  { id: 'j1-position-drawing' },
  { grade: undefined },
  { grade: 'seven' },
  { type: 'toString' },
  { make: undefined },
  { chapters: undefined },
  { chapters: {} },
  { chapters: { brisca: [1] } },
  { chapters: { ncert: [3], haryana: [] } },
  { chapters: { ncert: [0] } },
  { chapters: { ncert: ['3'] } },
])('an activity with %o is refused', changes => {
  expect(() => registry.register(activity(changes))).toThrow(/^Invalid written activity: /)
  expect(listed('ncert', 7, 3)).toEqual([])
})

test('activities are found by board, class, chapter and type', () => {
  registry.register(activity({ id: 'x8-both', grade: '8', chapters: { ncert: [2, 5], haryana: [4] } }))
  registry.register(activity({ id: 'x8-school', grade: 8, type: 'word', schoolBook: true, chapters: { haryana: [4] } }))
  expect(listed('haryana', '8', '4')).toEqual(['x8-both', 'x8-school'])
  expect(listed('haryana', 8, 4, 'word')).toEqual(['x8-school'])
  expect(listed('haryana', 8, 'all')).toEqual(['x8-both'])
  expect(listed('ncert', 8, 5)).toEqual(['x8-both'])
  for (const [board, grade, chapter] of [
    ['brisca', 8, 'all'],
    ['ncert', 'tables', 'all'],
    ['ncert', 8, 'extra'],
    ['ncert', 8, 4],
  ] as const)
    expect(listed(board, grade, chapter)).toEqual([])
})

test('a chapter of a school’s own book borrows activities', () => {
  const chapter = page.VONDRA_SYLLABUSES?.haryana.books['8'].chapters[6]
  Object.assign(chapter ?? {}, { writtenIds: ['x8-lent'] })
  registry.register(activity({ id: 'x8-lent', grade: 8, chapters: { haryana: [1] } }))
  expect(listed('haryana', 8, 7)).toEqual(['x8-lent'])
})

test('a variant needs all its texts, and gets the figure of what it gives', () => {
  const blank = activity({ make: () => ({ hi: text, en: { ...text, solution: ' ' } }) })
  expect(() => registry.render(blank, 2, 'easy')).toThrow('Incomplete activity: x7-fold')
  const pair = { hi: text, en: text }
  const plain = activity({ make: () => pair })
  expect(registry.render(plain, 2, 'easy')).toBe(pair)
  page.MathFigures?.register('x7-fold', n => ({ alt: ['', `fold ${n}`], shapes: [] }))
  expect(registry.render(plain, 4, 'easy')).toEqual({ ...pair, visual: { alt: ['', 'fold 4'], shapes: [] } })
})

test('every variant of every activity is whole, names the same numbers in both languages and comes back the same', () => {
  const all = ['ncert', 'haryana'].flatMap(board =>
    [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12].flatMap(grade => registry.list(board, grade, 'all')),
  )
  const own = new Set(all.filter(({ id }) => !id.startsWith('x')))
  expect(own.size).toBeGreaterThan(10)
  const numbers = (words: string) => [...new Set(words.match(/\d+(?:[.:]\d+)?/g))].sort()
  for (const each of own)
    for (let n = 2; n < 2 + variantsOf(each); n++) {
      const pair = registry.render(each, n, 'normal')
      const { hi, en } = pair
      expect(registry.render(each, n, 'normal')).toEqual(pair)
      for (const part of ['question', 'solution'] as const)
        expect(numbers(hi[part]), `${each.id} ${n}: ${hi[part]} | ${en[part]}`).toEqual(numbers(en[part]))
      expect(`${hi.question}${hi.solution}${en.question}${en.solution}`).not.toMatch(/undefined|NaN|null/)
    }
})
