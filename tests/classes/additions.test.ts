/*
 * Checks the topics that the game adds to the books, told apart by the first letter of their ids:
 * "c" for the game's own and "h" for those of the Haryana Board. The tests look at where these
 * stand in the chapters, then at what the page offers under each board's books, and last at the
 * choices made from fixed draws. They share one page, whose books the offering test replaces.
 */
import { expect, test } from 'vitest'
import type { Books } from '../../src/catalogue/book'
import { say } from '../../src/common/text'
import { runScripts } from '../page-scripts'
import { knownTopics } from './known-topics'
import { madeFrom } from './made-from'
import { lists, topics } from './written'

const { page } = runScripts()

const { ncert, haryana } = page.VONDRA_SYLLABUSES ?? {}
/**
 * School books are filtered out first, so the places counted below are places in what remains.
 */
const chaptersOf = (grade: number | string) =>
  ncert?.books[grade].chapters.filter(({ schoolBook }) => !schoolBook) ?? []

test.each([
  [1, '1 2 3 4 5 6 7 8 9 10 11 12 13'],
  [4, '2 4 5 6 7 8 9 10 11 12 13 14'],
  [8, '1 2 4 6 7 8 9 10 12 13 14'],
  [12, '1 1 1 2 3 3 3 4 4 4 5 5 5 5 6 6 6 7 7 7 7 8 9 9 10 11 12 13 13'],
])('the known topics that only the game has stand in their chapters of class %i', (grade, places) => {
  // Gives every chapter that lists the topic, counted from 1. One in chapters 2 and 5 would read
  // "2+5"; one in none leaves a gap that breaks the comparison.
  const placesOf = (id: string) =>
    chaptersOf(grade).flatMap(({ topics }, place) => (topics.includes(id) ? [place + 1] : []))
  const added = knownTopics[grade].filter(id => id.startsWith('c'))
  expect(added.map(id => placesOf(id).join('+')).join(' ')).toBe(places)
})

test('what only the game has stands behind the other topics of its chapter', () => {
  const chapters = Object.keys(ncert?.books ?? {}).flatMap(chaptersOf)
  // A chapter becomes a word such as "--cc", one sign for each topic.
  const kinds = chapters.map(({ topics }) => topics.map(id => (id.startsWith('c') ? 'c' : '-')).join(''))
  expect(kinds.join(' ')).toContain('-c')
  // The "-c" above proves that mixed chapters exist; a "c-" would be another topic behind one of
  // the game's own. The spaces keep neighbouring chapters apart.
  expect(kinds.filter(each => each.includes('c-'))).toEqual([])
})

test('what only the Haryana Board teaches is offered there, and elsewhere in the board units of class 9 alone', () => {
  const offered = (books?: Books) => {
    // The page is asked after the swap, and keeps these books until the next call.
    page.NCERT_BOOKS = books
    const ids = Object.entries(books ?? {}).flatMap(([grade, { chapters }]) =>
      ['all', ...chapters.map((_, place) => place + 1)].flatMap(chapter =>
        page.VondraContent?.topics(grade, chapter).map(({ topicId }) => topicId),
      ),
    )
    // "all" and the single chapters repeat topics, so doubles are dropped. The lists compared with
    // this are not thinned, so an id written twice there fails.
    return [...new Set(ids)].filter(id => id?.startsWith('h')).sort()
  }
  const written = lists.flatMap(({ name, entries }) => (name === 'haryanaOnly' ? entries.map(({ id }) => id) : []))
  expect(offered(haryana?.books)).toEqual(written.sort())
  const units = chaptersOf(9).filter(({ curriculumSupplement }) => curriculumSupplement)
  const inUnits = units.flatMap(({ topics }) => topics).filter(id => id.startsWith('h'))
  expect(offered(ncert?.books)).toEqual(inUnits.sort())
})

// Draws and choices can be followed by hand. The nine draws of "c12-determinant-three", read as
// rows 2 1 3, 1 2 3 and 4 5 6, give 2×(12−15) − 1×(6−12) + 3×(5−8) = −9, the first choice. The
// others there are one more, one less and two more.
test.each<[id: string, draws: number[], choices: string]>([
  ['c1-zero', [5], '0 | 1 | 2 | 5'],
  ['c1-ten-part', [9], '1 | 2 | 0 | 3'],
  ['c1-shape-count', [3, 5], '3 | 4 | 2 | 5'],
  ['c4-expanded', [1, 0, 9, 4], '1094 | 1095 | 1093 | 1096'],
  ['c4-data-difference', [9, 1, 2], '2 | 3 | 1 | 4'],
  ['c8-smallest-square', [4, 2], '11 | 12 | 10 | 13'],
  ['c8-power-combine', [2, 3, 2, 3], '2 | 3 | 1 | 4'],
  ['c8-successive-percent', [2], '144 | 145 | 143 | 146'],
  ['c8-data-mean', [10, 3], '14.5 | 15.5 | 13.5 | 16.5'],
  ['c12-equivalence-class', [3, 2, 1], '3 | 4 | 2 | 5'],
  ['c12-skew-part', [1, 7, 7, 1], '0 | 1 | -1 | 2'],
  ['c12-inverse-entry', [3, 1, 6], '-1/2 | 1/2 | -3/2 | 3/2'],
  ['c12-determinant-three', [2, 1, 3, 1, 2, 3, 4, 5, 6], '-9 | -8 | -10 | -7'],
  ['c12-between-curves', [5], '125/6 | 131/6 | 119/6 | 137/6'],
  ['c12-linear-differential', [2, 1, 3], '5/2 | 7/2 | 3/2 | 9/2'],
  ['c12-skew-distance', [1, 30, 5, 5], '30 | 31 | 29 | 32'],
  ['c12-total-probability', [2, 3, 4, 5], '23/50 | 73/50 | -27/50 | 123/50'],
  ['c12-bayes-weighted', [2, 1, 3, 3], '2/3 | 5/3 | -1/3 | 8/3'],
  ['h5-decimal-place', [2, 5], '1/4 | 13/50 | 6/25 | 27/100'],
  ['h7-rational-order', [3, 6], '-2 | -8/3 | -10/3 | -4'],
  ['h8-rational-multiply', [1, 2, 1, 2], '1/4 | 1/2 | 0 | 3/4'],
  ['h8-factor-division', [3, 5], 'x+5 | x+6 | 3x+5 | x−5'],
  ['h9-factor-theorem', [2, 3], '-10 | -9 | -11 | -8'],
])('%s from the draws %j', (id, draws, choices) => {
  const made = madeFrom(topics[id], draws)
  // Joining the choices compares their order as well as their wording.
  expect(made.choices.map(choice => say(choice, 'en')).join(' | ')).toBe(choices)
})
