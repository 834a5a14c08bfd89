import { expect, test } from 'vitest'
import { say } from '../../src/common/text'
import { runScripts } from '../page-scripts'
import { madeFrom } from './made-from'
import { topics } from './written'

const { page } = runScripts()

// They stand behind the topics of the banks and of their chapters: a seed picks a topic by its place.
test.each([
  [
    1,
    'position-step shape-count zero ten-part missing-add compare-difference handspan hundred-chart number-pattern calendar-days two-groups change data-total',
    '1 2 3 4 5 6 7 8 9 10 11 12 13',
  ],
  [
    4,
    'grid-route expanded equivalent mixed-length budget capacity-fill sharing wildlife-compare reflection time-convert tickets data-difference',
    '2 4 5 6 7 8 9 10 11 12 13 14',
  ],
  [
    8,
    'smallest-square power-combine parallelogram-angle middle-coefficient unitary successive-percent ladder rate-distance data-mean equation composite-area',
    '1 2 4 6 7 8 9 10 12 13 14',
  ],
])('the additional practice of class %i closes its chapters', (grade, slugs, chapters) => {
  const ids = slugs.split(' ').map(slug => `c${grade}-${slug}`)
  for (const lang of ['hi', 'en'] as const) {
    const all = page.VONDRA_BANKS?.[lang]?.[grade].topics.map(({ id }) => id) ?? []
    expect(all.filter(id => id.startsWith('c'))).toEqual(ids)
  }
  const book = page.VONDRA_SYLLABUSES?.ncert.books[grade].chapters ?? []
  const places = chapters.split(' ').map(Number)
  expect(places.map(place => book[place - 1].topics.at(-1))).toEqual(ids)
  expect(book.flatMap(chapter => chapter.topics).filter(id => id.startsWith('c'))).toHaveLength(ids.length)
})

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
])('%s from the draws %j', (id, draws, choices) => {
  const made = madeFrom(topics[id], draws)
  expect(made.choices.map(choice => say(choice, 'en')).join(' | ')).toBe(choices)
})
