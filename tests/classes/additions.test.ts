import { expect, test } from 'vitest'
import type { WholeBoard } from '../../src/common/boards'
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
  [
    12,
    'composition equivalence-class reflexive-completion arccos-principal symmetric-part skew-part inverse-entry determinant-three cofactor-value linear-system removable-continuity piecewise-differentiability implicit-derivative log-power tangent-slope rectangle-maximum related-rates substitution-integral integration-parts partial-fractions definite-symmetry between-curves separable-initial linear-differential scalar-projection skew-distance linear-program-corners total-probability bayes-weighted',
    '1 1 1 2 3 3 3 4 4 4 5 5 5 5 6 6 6 7 7 7 7 8 9 9 10 11 12 13 13',
  ],
])('the additional practice of class %i closes its chapters', (grade, slugs, chapters) => {
  const ids = slugs.split(' ').map(slug => `c${grade}-${slug}`)
  for (const lang of ['hi', 'en'] as const) {
    const all = page.VONDRA_BANKS?.[lang]?.[grade].topics.map(({ id }) => id) ?? []
    expect(all.filter(id => id.startsWith('c'))).toEqual(ids)
  }
  const book = page.VONDRA_SYLLABUSES?.ncert.books[grade].chapters.filter(({ schoolBook }) => !schoolBook) ?? []
  const places = chapters.split(' ').map(Number)
  for (const place of new Set(places)) {
    const joined = ids.filter((_, index) => places[index] === place)
    expect(book[place - 1].topics.slice(-joined.length)).toEqual(joined)
  }
  expect(book.flatMap(chapter => chapter.topics).filter(id => id.startsWith('c'))).toHaveLength(ids.length)
})

test.each([
  [1, 'teen'],
  [5, 'decimal-place nets'],
  [
    7,
    'rational-add rational-sub rational-order integer-add integer-sub fraction-add fraction-compare circle-area triangle-area pythagoras exponents exponent-quotient exponent-product rotation reflection nets views probability',
  ],
  [
    8,
    'rational-add rational-sub rational-between rational-multiply cube-factor factor-division histogram rational-division reciprocal cuboid-surface cuboid-volume cylinder-surface',
  ],
  [
    9,
    'histogram-width frequency-midpoint euclid-equals euclid-whole factor-theorem rationalisation histogram-frequency vertical-angles triangle-congruence congruence-criteria',
  ],
])('the Haryana Board’s own topics close class %i, and no other syllabus offers them', (grade, slugs) => {
  const ids = slugs.split(' ').map(slug => `h${grade}-${slug}`)
  const boardUnits = grade === 9 ? 5 : 0
  for (const lang of ['hi', 'en'] as const) {
    const ofBoards = page.VONDRA_BANKS?.[lang]?.[grade].topics.filter(({ id }) => !id.startsWith('br'))
    expect(ofBoards?.slice(-ids.length).map(({ id }) => id)).toEqual(ids)
  }
  const offered = (syllabus: WholeBoard) => {
    page.NCERT_BOOKS = page.VONDRA_SYLLABUSES?.[syllabus].books
    const chapters = page.VONDRA_SYLLABUSES?.[syllabus].books[grade].chapters.map((_, place) => `${place + 1}`) ?? []
    const topics = ['all', ...chapters].flatMap(chapter => page.VondraContent?.topics(grade, chapter) ?? [])
    return new Set(topics.map(({ topicId }) => topicId).filter(id => id.startsWith('h')))
  }
  expect(offered('haryana').size).toBe(ids.length)
  expect(offered('ncert').size).toBe(boardUnits)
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
  expect(made.choices.map(choice => say(choice, 'en')).join(' | ')).toBe(choices)
})
