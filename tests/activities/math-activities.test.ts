/*
 * Checks the registry of written activities as the page's own scripts set it up: what register
 * refuses, what list finds and what render returns. The registry is shared by all tests here and
 * keeps what was registered, so later tests use other ids, classes or chapters.
 */
import { expect, test } from 'vitest'
import type { WrittenActivity } from '../../src/common/activity'
import { runScripts } from '../page-scripts'

const { page } = runScripts()
const registry = page.MathActivities
if (!registry) throw new Error('The activities did not load')

// Classes that no school has, so that only these activities are found.
const text = { question: '?', solution: '!' }
/**
 * Builds a valid activity with some fields replaced; the cast lets through the wrong types that
 * the refusals need.
 */
const activity = (changes: Partial<Record<keyof WrittenActivity, unknown>> = {}) =>
  ({
    id: 'x21-fold',
    grade: 21,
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
  // A refused activity must not stay behind in the list.
  expect(listed('ncert', 21, 3)).toEqual([])
})

test('activities are found by board, class, chapter and type', () => {
  registry.register(activity({ id: 'x22-both', grade: '22', chapters: { ncert: [2, 5], haryana: [4] } }))
  registry.register(
    activity({ id: 'x22-school', grade: 22, type: 'word', schoolBook: true, chapters: { haryana: [4] } }),
  )
  // Class and chapter match whether given as text or as a number.
  expect(listed('haryana', '22', '4')).toEqual(['x22-both', 'x22-school'])
  expect(listed('haryana', 22, 4, 'word')).toEqual(['x22-school'])
  // Asking for all chapters leaves out activities marked schoolBook, which appear only under their
  // own chapter.
  expect(listed('haryana', 22, 'all')).toEqual(['x22-both'])
  expect(listed('ncert', 22, 5)).toEqual(['x22-both'])
  for (const [board, grade, chapter] of [
    ['brisca', 22, 'all'],
    ['ncert', 'tables', 'all'],
    ['ncert', 22, 'extra'],
    ['ncert', 22, 4],
  ] as const)
    expect(listed(board, grade, chapter)).toEqual([])
})

test('a chapter of a school’s own book borrows activities, and offers its own after them', () => {
  // Chapters count from 1, so the second item is chapter 2, which borrows an activity registered
  // for chapter 1.
  const chapters = [{}, { writtenIds: ['x22-lent'] }]
  Object.assign(page.VONDRA_SYLLABUSES?.haryana.books ?? {}, { 22: { chapters } })
  // Registered before the lent one, yet expected after it, so the order is not that of
  // registration.
  registry.register(activity({ id: 'x22-own', grade: 22, schoolBook: true, chapters: { haryana: [2] } }))
  registry.register(activity({ id: 'x22-lent', grade: 22, chapters: { haryana: [1] } }))
  expect(listed('haryana', 22, 2)).toEqual(['x22-lent', 'x22-own'])
})

test('a variant needs all its texts, and gets the figure of what it gives', () => {
  const blank = activity({ make: () => ({ hi: text, en: { ...text, solution: ' ' } }) })
  expect(() => registry.render(blank, 2, 'easy')).toThrow('Incomplete activity: x21-fold')
  const pair = { hi: text, en: text }
  const plain = activity({ make: () => pair })
  // Without a figure the very object from make comes back, not a copy.
  expect(registry.render(plain, 2, 'easy')).toBe(pair)
  // The figure is drawn from the same number that render receives, so 4 gives fold 4.
  page.MathFigures?.register('x21-fold', n => ({ alt: ['', `fold ${n}`], shapes: [] }))
  expect(registry.render(plain, 4, 'easy')).toEqual({ ...pair, visual: { alt: ['', 'fold 4'], shapes: [] } })
})
