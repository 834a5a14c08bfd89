import { readFileSync } from 'node:fs'
import { createContext, runInContext } from 'node:vm'
import { expect, test } from 'vitest'
import type { Books, Syllabus } from '../../src/catalogue/book'
import { ncertBooks } from '../../src/catalogue/ncert-books'
import { runScripts } from '../page-scripts'

const { page } = runScripts()
const syllabuses = page.VONDRA_SYLLABUSES as Record<string, Syllabus>
const { ncert, haryana } = syllabuses

/** Runs the built registry on a page that holds these books. */
function register(books?: Books) {
  const page = createContext({ NCERT_BOOKS: books }) as typeof globalThis
  const run = () => runInContext(readFileSync('dist/vondra-syllabuses.js', 'utf8'), page)
  return { page, run }
}

/** The numbers of chapters, topics and different topics of each class, and the topics that are not the class's own. */
const shapeOf = (books: Books, kinds: string) =>
  Object.entries(books).map(([grade, { chapters }]) => {
    const topics = chapters.flatMap(chapter => chapter.topics)
    const foreign = topics.filter(topic => !new RegExp(`^[${kinds}]${grade}-[a-z0-9-]+$`).test(topic))
    return [Number(grade), chapters.length, topics.length, new Set(topics).size, ...foreign]
  })

test('the books list every chapter with its topics', () => {
  expect(shapeOf(ncertBooks(), 'gn')).toEqual([
    [1, 13, 25, 18],
    [2, 11, 20, 18],
    [3, 14, 29, 21],
    [4, 14, 31, 25],
    [5, 15, 36, 35],
    [6, 10, 41, 41],
    [7, 15, 42, 42],
    [8, 14, 50, 50],
    [9, 14, 72, 72],
    [10, 14, 41, 41],
    [11, 14, 47, 47],
    [12, 13, 48, 48],
  ])
  const ownBooks = Object.entries(haryana.books).filter(([, book]) => !book.inheritNcertGrade)
  expect(shapeOf(Object.fromEntries(ownBooks), 'cghn')).toEqual([
    [1, 14, 36, 32],
    [2, 12, 19, 17],
    [5, 14, 37, 33],
    [7, 13, 53, 50],
    [8, 13, 60, 56],
    [9, 12, 52, 52],
  ])
})

test.each(Object.entries(syllabuses))('%s chapters name only topics that their class has', (_, { books }) => {
  const lost = Object.entries(books).flatMap(([grade, { chapters }]) => {
    const known = new Set(page.VONDRA_BANKS?.hi?.[grade].topics.map(({ id }) => id))
    return chapters.flatMap(({ topics }) => topics.filter(id => !known.has(id)))
  })
  expect(lost).toEqual([])
})

test('additional practice holds what no NCERT chapter teaches, and so no topic that its chapter has lost', () => {
  const extra = Object.keys(ncert.books).flatMap(grade => {
    const chapters = page.VondraContent?.chapters(grade) ?? []
    return chapters.filter(({ id }) => id === 'extra').map(({ topicIds }) => topicIds.join(' '))
  })
  expect(extra).toEqual([
    'g4-area',
    'g5-volume',
    'g6-ratio g6-unitary g6-algebra',
    'g7-percent g7-profit g7-interest g7-para g7-circle',
    'g8-linear g8-cylinder g8-probability',
    'g9-exponents g9-polynomial',
  ])
})

test('a collection of formulas stands in the chapter it was made for', () => {
  const strays = [10, 11, 12].flatMap(grade => {
    const { chapters } = ncert.books[grade]
    const topics = page.VONDRA_BANKS?.hi?.[grade].topics ?? []
    return topics.filter(({ id, chapter }) => chapter && !chapters[chapter - 1].topics.includes(id))
  })
  expect(strays.map(({ id }) => id)).toEqual([])
})

test('the Haryana Board offers no topic outside its chapters', () => {
  const { page } = runScripts()
  page.NCERT_BOOKS = haryana.books
  const choices = page.VondraContent?.grades().flatMap(({ id }) => page.VondraContent?.chapters(id) ?? [])
  expect(choices?.map(chapter => chapter.id)).toContain('14')
  expect(choices?.map(chapter => chapter.id)).not.toContain('extra')
})

test.each([
  [7, 9, 'Geometric Twins', 1, 'gegp201'],
  [8, 8, 'Fractions in Disguise', 1, 'hegp201'],
  [9, 9, 'Propositions and their Converses', 9, 'iegm201'],
  [12, 7, 'Integrals', undefined, 'lemh201'],
])('class %i: chapter %i is "%s", whatever number and file its part gives it', (grade, place, title, number, file) => {
  const item = page.VondraContent?.chapters(grade, 'en').find(chapter => chapter.id === String(place))
  expect(item?.bookTitle).toBe(title)
  const source = `https://ncert.nic.in/textbook/pdf/${file}.pdf`
  expect(ncert.books[grade].chapters[place - 1]).toMatchObject({ nameEn: title, source, ...(number && { number }) })
})

test('Haryana chapters of an NCERT book offer what the NCERT chapters listed when the page loaded', () => {
  const books = ncertBooks()
  books[4].chapters[1].topics.push('c4-early')
  const { page, run } = register(books)
  run()
  const { ncert, haryana } = page.VONDRA_SYLLABUSES as Record<string, Syllabus>
  books[4].chapters[1].topics.push('c4-late')
  haryana.books[4].chapters[2].topics.push('c4-own')

  expect(ncert.books).toBe(books)
  expect(haryana.books[4].chapters[1]).toMatchObject({ name: 'लुका-छिपी', topics: ['g4-grid', 'c4-early'] })
  expect(books[4].chapters[2].topics).not.toContain('c4-own')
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
  expect(run).toThrow(`Re-audit changed Haryana chapter ${part}`)
  expect(page.VONDRA_SYLLABUSES).toBeUndefined()
})

test('the registry needs the NCERT books', () => {
  expect(register().run).toThrow('Load curriculum before vondra-syllabuses')
})

test('class 9 of NCERT ends with three board units, which practise what Haryana chapters 5 to 7 do', () => {
  const units = ncert.books[9].chapters.filter(chapter => chapter.curriculumSupplement)
  expect(ncert.books[9].chapters.slice(14)).toEqual(units)
  expect(units.map(unit => unit.topics)).toEqual(haryana.books[9].chapters.slice(4, 7).map(chapter => chapter.topics))
  expect(page.VondraContent?.chapters(9, 'en')[14]).toMatchObject({ id: '15', supplement: true })
})
