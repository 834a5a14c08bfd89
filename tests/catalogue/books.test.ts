/*
 * Checks the chapter books of the two boards against the topics that the game has, and the built
 * registry that puts both sets of books on a page. Several tests read one page made when the
 * module loads; those that change books take a page of their own, from runScripts or from
 * register. Register runs dist/vondra-syllabuses.js, so the build has to come first. The counts
 * and titles are written out here, so a change to a book has to be made here too.
 */
import { readFileSync } from 'node:fs'
import { createContext, runInContext } from 'node:vm'
import { expect, test } from 'vitest'
import type { Books, Syllabus } from '../../src/catalogue/book'
import { ncertBooks } from '../../src/catalogue/ncert-books'
import type { WholeBoard } from '../../src/common/boards'
import { knownTopics } from '../classes/known-topics'
import { runScripts } from '../page-scripts'

/**
 * Shared by the tests that only read. One that swaps or changes books here would alter the results
 * of those after it.
 */
const { page } = runScripts()
const syllabuses = page.VONDRA_SYLLABUSES as Record<string, Syllabus>
const { ncert, haryana } = syllabuses

/** Runs the built registry on a page that holds these books. */
function register(books?: Books) {
  // The page holds the caller's very object, so what is pushed into the books later is seen there
  // as well.
  const page = createContext({ NCERT_BOOKS: books }) as typeof globalThis
  // Running is left to the caller, who may change the books first or hand the function itself to
  // toThrow.
  const run = () => runInContext(readFileSync('dist/vondra-syllabuses.js', 'utf8'), page)
  return { page, run }
}

/** How many chapters each book has, and how many places there the known topics take: some practise several chapters. */
const countsOf = (books: Books) =>
  Object.entries(books).map(([grade, { chapters }]) => {
    // A topic that stands in two chapters takes two places, and an id that knownTopics lacks takes
    // none.
    const places = chapters.flatMap(({ topics }) => topics.filter(id => knownTopics[grade].includes(id)))
    return [Number(grade), chapters.length, places.length]
  })

test('the books have all their chapters, with the topics that were there', () => {
  // Each row gives class, chapters and places: class 1 has 13 chapters with 25 places. These books
  // come straight from ncertBooks, so class 9 has 14 chapters, without the board units that the
  // page adds behind them.
  expect(countsOf(ncertBooks())).toEqual([
    [1, 13, 25],
    [2, 11, 20],
    [3, 14, 29],
    [4, 14, 31],
    [5, 15, 36],
    [6, 10, 41],
    [7, 15, 42],
    [8, 14, 50],
    [9, 14, 72],
    [10, 14, 41],
    [11, 14, 47],
    [12, 13, 48],
  ])
  // Inherited classes follow the NCERT books, which are counted above, so the classes 1, 2, 5, 7,
  // 8 and 9 remain.
  const ownBooks = Object.entries(haryana.books).filter(([, book]) => !book.inheritNcertGrade)
  expect(countsOf(Object.fromEntries(ownBooks))).toEqual([
    [1, 14, 36],
    [2, 12, 19],
    [5, 14, 37],
    [7, 13, 53],
    [8, 13, 60],
    [9, 12, 52],
  ])
})

/** What a board's own books leave out. NCERT pupils find it under additional practice. */
const leftOut: Readonly<Record<WholeBoard, string>> = {
  ncert: `g4-area g5-volume g6-ratio g6-unitary g6-algebra g7-percent g7-profit g7-interest g7-para g7-circle g8-linear
    g8-cylinder g8-probability g9-exponents g9-polynomial`,
  haryana: `g2-two-digits g5-time g5-round g5-balance-sums g5-circle g5-seconds n7-large n7-round n7-brackets
    n7-tenths n7-parity n7-virahanka n7-place-puzzle n7-congruent n7-product-hcf n7-euclid n7-bisect n7-tiling
    n7-measurement n7-triangle-build n7-triangle-criteria n8-primepower n8-numerals n8-roman n8-test11 n8-consecutive
    n8-split n8-units n8-diagonal n8-scale n8-many-ratio n8-fractal n8-net n8-balance n8-pyramid n8-multiples
    n8-netdistance n8-largest n8-views c8-ladder c8-data-mean n9-distance n9-cancel n9-planar n9-circle-measure n9-arc
    n9-sector n9-cyclic-area n9-prob n9-tree n9-ap n9-gp n9-sum-n n9-converse n9-weighted n9-mixture n9-stacked
    n9-gcd-algo n9-loop n9-centroid n9-slope n9-systems n9-classify n9-box n9-cylinder n9-pi n9-complement n9-logic
    n9-algorithm-cost n9-fourgon n9-boxvolume n9-cyl-volume n9-cyl-curved n9-logic-steps n9-algorithm-steps`,
}

test.each(['ncert', 'haryana'] as const)(
  'every topic has a chapter in the %s books, or is left out on purpose',
  board => {
    const ownBooks = Object.entries(syllabuses[board].books).filter(([, book]) => !book.inheritNcertGrade)
    const missing = ownBooks.flatMap(([grade, { chapters }]) => {
      const taught = chapters.flatMap(({ topics }) => topics)
      const topics = page.VONDRA_BANKS?.hi?.[grade].topics ?? []
      // A topic without syllabusOnly takes the board at hand as its default and so counts for both
      // boards; one made for the other board is dropped.
      const ofBoard = topics.filter(({ syllabusOnly = board }) => syllabusOnly === board)
      return ofBoard.map(({ id }) => id).filter(id => !taught.includes(id))
    })
    const known = leftOut[board].split(/\s+/)
    const advice = `needs a chapter in src/catalogue/${board}-books.ts; if no chapter there teaches it, name it in leftOut here`
    // The advice is joined to each id, so a failing comparison itself tells what to do.
    expect(missing.filter(id => !known.includes(id)).map(id => `${id} ${advice}`)).toEqual([])
    // The list is held to the other direction too: once a chapter teaches a topic, or the topic is
    // gone, its id must leave leftOut.
    expect(known.filter(id => !missing.includes(id)).map(id => `${id} is not left out`)).toEqual([])
  },
)

test.each(Object.entries(syllabuses))('%s chapters name only topics that their class has', (_, { books }) => {
  const lost = Object.entries(books).flatMap(([grade, { chapters }]) => {
    const known = new Set(page.VONDRA_BANKS?.hi?.[grade].topics.map(({ id }) => id))
    // This catches a misspelt or removed id, the reverse of the test above. Inherited classes are
    // checked as well.
    return chapters.flatMap(({ topics }) => topics.filter(id => !known.has(id)))
  })
  expect(lost).toEqual([])
})

test('a collection of formulas stands in the chapter it was made for', () => {
  const strays = [10, 11, 12].flatMap(grade => {
    const { chapters } = ncert.books[grade]
    const topics = page.VONDRA_BANKS?.hi?.[grade].topics ?? []
    // The chapter of a topic counts from 1 and the array from 0: a topic with chapter 3 must be
    // listed in chapters[2]. Topics without a chapter are passed over.
    return topics.filter(({ id, chapter }) => chapter && !chapters[chapter - 1].topics.includes(id))
  })
  expect(strays.map(({ id }) => id)).toEqual([])
})

test('the Haryana Board offers no topic outside its chapters', () => {
  // A page of its own, since the next line replaces the books that the other tests read.
  const { page } = runScripts()
  page.NCERT_BOOKS = haryana.books
  const choices = page.VondraContent?.grades().flatMap(({ id }) => page.VondraContent?.chapters(id) ?? [])
  // Finding a chapter 14 proves that chapters were listed at all; otherwise the absence of "extra"
  // would say nothing.
  expect(choices?.map(chapter => chapter.id)).toContain('14')
  expect(choices?.map(chapter => chapter.id)).not.toContain('extra')
})

test.each([
  [7, 9, 'Geometric Twins', 1, 'gegp201'],
  [8, 8, 'Fractions in Disguise', 1, 'hegp201'],
  [9, 9, 'Propositions and their Converses', 9, 'iegm201'],
  [12, 7, 'Integrals', undefined, 'lemh201'],
])('class %i: chapter %i is "%s", whatever number and file its part gives it', (grade, place, title, number, file) => {
  // The id is the place in the whole class, not the number printed in a part: "Geometric Twins" is
  // found under "9", though its own number is 1.
  const item = page.VondraContent?.chapters(grade, 'en').find(chapter => chapter.id === String(place))
  expect(item?.bookTitle).toBe(title)
  const source = `https://ncert.nic.in/textbook/pdf/${file}.pdf`
  // Where the row has no number, as for "Integrals", nothing is spread in and the number goes
  // unchecked.
  expect(ncert.books[grade].chapters[place - 1]).toMatchObject({ nameEn: title, source, ...(number && { number }) })
})

test('Haryana chapters of an NCERT book offer what the NCERT chapters listed when the page loaded', () => {
  const books = ncertBooks()
  books[4].chapters[1].topics.push('c4-early')
  const { page, run } = register(books)
  run()
  const { ncert, haryana } = page.VONDRA_SYLLABUSES as Record<string, Syllabus>
  // Pushed after the run, so it must not reach Haryana. The comparison below would notice, because
  // toMatchObject wants arrays of the same length.
  books[4].chapters[1].topics.push('c4-late')
  haryana.books[4].chapters[2].topics.push('c4-own')

  // The registry keeps the NCERT object itself but gives Haryana topic lists of its own, so
  // "c4-own" stays out of the NCERT chapter.
  expect(ncert.books).toBe(books)
  expect(haryana.books[4].chapters[1]).toMatchObject({ name: 'लुका-छिपी', topics: ['g4-grid', 'c4-early'] })
  expect(books[4].chapters[2].topics).not.toContain('c4-own')
  // Number keys come in rising order, so the first size is that of class 1 and the last that of
  // class 12.
  const sizes = Object.values(haryana.books).map(book => book.chapters.length)
  expect(sizes).toEqual([14, 12, 14, 14, 14, 10, 13, 13, 12, 14, 14, 13])
})

test.each<[string, string, (books: Books) => void]>([
  ['a new chapter', 'list', ({ 4: { chapters } }) => chapters.push({ name: '', nameEn: '', topics: [] })],
  ['a missing class', 'list', books => delete books[12]],
  ['two chapters in each other’s place', 'order', ({ 11: { chapters } }) => chapters.push(...chapters.splice(12, 1))],
  ['a plain apostrophe', 'order', ({ 3: { chapters } }) => Object.assign(chapters[0], { nameEn: "What's in a Name?" })],
])('%s among the NCERT books stops the registry', (_, part, change) => {
  const books = ncertBooks()
  change(books)
  const { page, run } = register(books)
  // A changed number of chapters or classes is reported as "list". With the numbers intact, a
  // moved or retitled chapter is "order": taking out the 13th of 14 and pushing it back swaps the
  // last two.
  expect(run).toThrow(`Re-audit changed Haryana chapter ${part}`)
  // The check comes before anything is published, so a page never gets half a registry.
  expect(page.VONDRA_SYLLABUSES).toBeUndefined()
})

test('the registry needs the NCERT books', () => {
  expect(register().run).toThrow('Load curriculum before vondra-syllabuses')
})

test('class 9 of NCERT ends with three board units, which practise what Haryana chapters 5 to 7 do', () => {
  const units = ncert.books[9].chapters.filter(chapter => chapter.curriculumSupplement)
  // Comparing the tail with the filtered chapters proves two things: nothing else follows the 14
  // chapters, and no unit stands among them.
  expect(ncert.books[9].chapters.slice(14)).toEqual(units)
  // Places 4 to 6 of the array are chapters 5 to 7. Topics must agree in order too.
  expect(units.map(unit => unit.topics)).toEqual(haryana.books[9].chapters.slice(4, 7).map(chapter => chapter.topics))
  expect(page.VondraContent?.chapters(9, 'en')[14]).toMatchObject({ id: '15', supplement: true })
})
