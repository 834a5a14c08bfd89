/*
 * Checks the class 4 material of the Rostiv edition: how its chapters join the books of both
 * boards, how its skills and exercises are worded, and how its written work is rendered. Some
 * tests read the page after its scripts have run; others call the builders directly with a variant
 * number or a list of draws. Long runs over many variants collect their faults in a set and
 * compare it with an empty list at the end, so that one failure shows several faults together. The
 * page is shared, and tests that depend on the chosen book set it first.
 */
import { expect, test, vi } from 'vitest'
import type { WrittenActivity } from '../../src/common/activity'
import type { WholeBoard } from '../../src/common/boards'
import type { Figure } from '../../src/common/figure'
import { levels } from '../../src/common/random'
import { type Lang, say, type Text } from '../../src/common/text'
import { appendBook } from '../../src/editions/rostiv/book'
import { addingAndSubtracting } from '../../src/editions/rostiv/exercises/adding-and-subtracting'
import { drawn } from '../../src/editions/rostiv/exercises/figures'
import { largeNumbers } from '../../src/editions/rostiv/exercises/large-numbers'
import type { ExerciseBuilder } from '../../src/editions/rostiv/exercises/lesson'
import { measuring } from '../../src/editions/rostiv/exercises/measuring'
import { revision } from '../../src/editions/rostiv/exercises/revision'
import { romanNumerals } from '../../src/editions/rostiv/exercises/roman-numerals'
import { model1, model2 } from '../../src/editions/rostiv/papers/model-papers'
import { olympiad } from '../../src/editions/rostiv/papers/olympiad'
import { skills as decimalSkills } from '../../src/editions/rostiv/skills/decimals'
import { skills as factorSkills } from '../../src/editions/rostiv/skills/factors'
import { skills as revisionSkills } from '../../src/editions/rostiv/skills/revision'
import { skills as romanSkills } from '../../src/editions/rostiv/skills/roman'
import { wrongSums } from '../classes/arithmetic'
import { madeFrom } from '../classes/made-from'
import { keepsToCanvas } from '../figures/canvas'
import { runScripts } from '../page-scripts'

const { page, failures } = runScripts()
const [content, activities] = [page.VondraContent, page.MathActivities]
if (!content || !activities) throw new Error('The questions did not load')

/**
 * The class 4 chapters of a board. Chapter numbers count from 1, so chapter 15 stands at place 14;
 * this is why the tests below cut the list at 14.
 */
const books = (board: WholeBoard) => page.VONDRA_SYLLABUSES?.[board].books[4].chapters ?? []

// What a seed picks rests on this order; new topics may stand between these, and change it too.
const order = `revision-place revision-shopping revision-sharing roman-read roman-write roman-next
  factors-list factor-pair common-multiple decimal-fraction decimal-compare decimal-add decimal-place
  paper-library paper-rope paper-garden paper-stationery paper-feet paper-tile-border paper-missing-score paper-repeat-bead
  ex-1-revision ex-3-3-1 ex-3-puzzle-bag ex-3-mental-maths ex-3-think-beyond ex-3-value-based
  ex-2-2-1 ex-2-2-2 ex-2-2-3 ex-2-2-4 ex-2-2-5 ex-2-2-6 ex-2-2-7
  ex-2-puzzle-bag ex-2-mental-maths ex-2-think-beyond ex-2-value-based
  ex-4-4-1 ex-4-4-2 ex-4-4-3 ex-4-4-4 ex-4-4-5 ex-4-4-6 ex-4-4-7 ex-4-4-8 ex-4-4-9 ex-4-4-10
  ex-4-puzzle-bag ex-4-mental-maths ex-4-value-based
  ex-11-11-1 ex-11-11-2 ex-11-11-3 ex-11-11-4 ex-11-puzzle-bag ex-11-mental-maths ex-11-think-beyond`

test('the school’s topics close class 4, and only its own chapters offer them', () => {
  expect(failures).not.toHaveProperty('rostiv-grade4')
  // The prefix is added here, so the list above stays readable. The line breaks in it count as
  // separators too, which is why the split is by any white space.
  const ids = order.split(/\s+/).map(slug => `rv4-${slug}`)
  for (const lang of ['hi', 'en'] as const)
    expect(page.VONDRA_BANKS?.[lang]?.[4].topics.slice(-ids.length).map(({ id }) => id)).toEqual(ids)
  for (const board of ['ncert', 'haryana'] as const) {
    page.NCERT_BOOKS = page.VONDRA_SYLLABUSES?.[board].books
    for (const chapter of ['all', 'extra'])
      expect(content.topics(4, chapter).filter(({ topicId }) => topicId.startsWith('rv4-'))).toEqual([])
    const inBook = books(board).slice(14)
    // Sets are compared because a topic may stand in more than one chapter. What matters is that
    // each topic is found in some chapter and that no other id with this prefix appears.
    expect(new Set(inBook.flatMap(({ topics }) => topics).filter(id => id.startsWith('rv4-')))).toEqual(new Set(ids))
  }
})

test('both boards end with 16 lessons and 3 practice papers, each with lists of its own', () => {
  const lessons = Array.from({ length: 16 }, (_, place) => place + 1)
  const [ncert, haryana] = (['ncert', 'haryana'] as const).map(books)
  // The first 14 chapters and the 3 papers have no school chapter, so undefined is expected there;
  // the 16 between are numbered from 1. That makes 33 chapters, and chapter 15 is lesson 1.
  expect(ncert.map(({ schoolChapter }) => schoolChapter)).toEqual([...Array(14), ...lessons, ...Array(3)])
  expect(haryana.slice(14)).toEqual(ncert.slice(14))
  // Equal content is not enough. If both boards held the same array, a topic added to one board's
  // chapter would appear in the other's as well.
  expect(haryana[14].topics).not.toBe(ncert[14].topics)
  const known = page.VONDRA_BANKS?.hi?.[4].topics.map(({ id }) => id) ?? []
  // A chapter names its topics by id only. An id that the bank lacks would leave a gap in the
  // chapter, so the leftovers must be none.
  expect(ncert.flatMap(({ topics }) => topics).filter(id => !known.includes(id))).toEqual([])
  // The map runs over all chapters before the cut, so that place + 1 is still the true chapter
  // number. Cutting first would ask for chapters 1 to 19.
  const written = ncert.map((_, place) => activities.list('ncert', 4, place + 1).length).slice(14)
  expect(written.join(' ')).toBe('3 13 7 15 1 2 2 2 2 2 10 3 3 1 2 2 11 11 4')
  // Work from the school's book is given out by chapter only; asking for all of class 4 leaves it
  // out.
  expect(activities.list('ncert', 4, 'all').filter(({ schoolBook }) => schoolBook)).toEqual([])
})

test('the book is not appended behind other chapters than it was made for', () => {
  const board = { label: '', labelEn: '', books: { 4: { book: '', bookEn: '', chapters: [] } } }
  // The function takes the syllabuses from the global scope, so they are replaced there. A class 4
  // book without chapters stands for one whose numbering has moved: the new chapters would get
  // other numbers than the ones they were written for.
  vi.stubGlobal('VONDRA_SYLLABUSES', { ncert: board, haryana: board })
  expect(appendBook).toThrow('Review the Class 4 chapter numbers before appending the Rostiv book.')
  vi.unstubAllGlobals()
})

test.each([
  [305, 'three hundred five', 'तीन सौ पाँच'],
  [40, 'forty', 'चालीस'],
  [100100, 'one lakh one hundred', 'एक लाख एक सौ'],
  [405320, 'four lakh five thousand three hundred twenty', 'चार लाख पाँच हज़ार तीन सौ बीस'],
  [9999999, 'ninety-nine lakh ninety-nine thousand nine hundred ninety-nine', 'निन्यानवे लाख निन्यानवे हज़ार नौ सौ निन्यानवे'],
])('%i in words', (n, en, hi) => {
  // The expected Hindi is decomposed first, so a letter with a dot below, as in हज़ार, is compared
  // as letter and dot. Without this, two spellings that look alike on the screen could count as
  // different.
  expect(page.RostivNumberWords?.(n)).toEqual([en, hi.normalize('NFD')])
})

/**
 * The skills are looked up by slug alone, and the first match wins, so a slug has to be unique
 * across these lists.
 */
const skills = [...revisionSkills, ...romanSkills, ...factorSkills, ...decimalSkills, ...model1, ...model2, ...olympiad]

function asked(slug: string, level: number, draws: readonly number[]) {
  const skill = skills.find(skill => skill.slug === slug) as (typeof skills)[number]
  // A skill asks with a level and has neither id nor tip, so it is dressed as a topic here. The
  // level is a number and is bound in make, which leaves only the draws to be supplied.
  return madeFrom({ ...skill, id: slug, tip: '', make: r => skill.ask(r, level) }, draws)
}

// Small or awkward numbers are chosen on purpose. A drawn 1 gives I, and the wrong choices lie
// above it, because there is no Roman numeral for 0. For roman-next, 999 and 10 make 1009, which
// is MIX. For decimal-fraction, 107 hundredths are 1.07, where the zero in the middle must not be
// lost.
test.each<[slug: string, level: number, draws: number[], choices: string]>([
  ['revision-place', 1, [5, 0, 4, 1], '0 | 10 | 1 | 2'],
  ['revision-place', 2, [5, 0, 4, 7, 3], '7000 | 7 | 1000 | 70'],
  ['revision-sharing', 0, [2, 2, 1], '1 | 2 | 0 | 3'],
  ['roman-write', 0, [1], 'I | II | III | XI'],
  ['roman-next', 3, [999, 10], 'MIX | MX | MVIII | MXI'],
  ['factors-list', 0, [2, 2], '1, 2, 4 | 2, 4 | 1, 2 | 1, 2, 4, 5'],
  ['common-multiple', 0, [4, 2, 0, 12], '12 | 13 | 11 | 14'],
  ['decimal-fraction', 1, [0, 107], '1.07 | 1.08 | 1.06 | 1.09'],
  ['decimal-compare', 1, [0, 1, 8, 8, 0, 0, 0], '0.19 | 0.18 | 0.02 | 0.10'],
  ['decimal-place', 0, [0, 3, 8, 0], '0.30 | 3 | 0.03 | 0.31'],
  ['stationery', 0, [2, 5, 3, 37], '37 | 40 | 42 | 13'],
  ['tile-border', 0, [3, 4], '10 | 14 | 12 | 2'],
  ['repeat-bead', 0, [3, 2, 4, 4], '15 | 12 | 9 | 24'],
])('%s at level %i, draws %j', (slug, level, draws, choices) => {
  expect(asked(slug, level, draws).choices.join(' | ')).toBe(choices)
})

// The working follows the number: IV is explained by a subtraction, while V has none to show. For
// 109 hundredths the remainder 9 has one digit but needs two places, hence the sentence about
// writing 0 before it.
test.each<[slug: string, draws: number[], why: RegExp]>([
  ['roman-read', [4], /^IV means 5 − 1 = 4\.$/],
  ['roman-read', [5], /^V means 5\.$/],
  ['roman-write', [90], /^XC means 100 − 10 = 90\. The number 90 is written XC\.$/],
  ['decimal-fraction', [109], / two decimal places\. Write 0 before the remainder 9: 1\.09\.$/],
  ['missing-score', [12, 29, 2], /^Blue's total is 12 \+ 29 = 41\. /],
])('%s, draws %j: the working explains', (slug, draws, why) => {
  expect(say(asked(slug, 2, draws).why, 'en')).toMatch(why)
})

/**
 * One exercise as a builder hands it over, with the right answer moved to the front of the
 * choices. Section and ref together name it; a ref alone repeats, as 2 does in sections 2.3 and
 * Think Beyond.
 */
type Filed = { section: string; ref: string; q: Text; choices: Text[]; why: Text }

/**
 * A builder returns nothing that is used here; it calls back once for each exercise. Collecting
 * the calls keeps their order, on which the comparison of variants by place depends.
 */
function exercisesOf(build: ExerciseBuilder, v: number): Filed[] {
  const filed: Filed[] = []
  build(v, (section, ref, q, answer, wrong, why) => filed.push({ section, ref, q, choices: [answer, ...wrong], why }))
  return filed
}

test.each<[lesson: string, build: ExerciseBuilder, counts: string]>([
  ['1', revision, '17'],
  ['2', largeNumbers, '5 2 5 4 7 2 3 3 2 1 1'],
  ['3', romanNumerals, '10 2 2 2 1'],
  ['4', addingAndSubtracting, '5 6 3 5 1 3 2 4 7 2 2 7 1'],
  ['11', measuring, '4 9 5 5 4 1 1'],
])('every variant of lesson %s has the same exercises, sound in both languages', (_lesson, build, counts) => {
  // Faults are gathered, not thrown, so the run goes through all its variants. The text of a fault
  // holds section, ref and variant, which is enough to build the same exercise again.
  const faults = new Set<string>()
  // Steps of 23 take 435 variants, from 1 to 9983, a sample spread over the range at a cost that a
  // test can bear.
  for (let v = 1; v <= 10000; v += 23) {
    const exercises = exercisesOf(build, v)
    // A map keeps the order in which sections first appear, so the joined counts check the order
    // of the sections as well as their sizes. Lesson 3 has to give 10, 2, 2, 2 and 1.
    const sections = new Map<string, number>()
    for (const { section, ref, q, choices, why } of exercises) {
      sections.set(section, (sections.get(section) ?? 0) + 1)
      for (const lang of ['hi', 'en'] as const) {
        const options = choices.map(choice => say(choice, lang))
        const texts = [say(q, lang), ...options, say(why, lang)]
        // Choices are compared after translation, since two that differ in one language may read
        // the same in the other. Fewer than four different texts would leave a choice twice on the
        // page.
        if (new Set(options).size !== 4) faults.add(`${section} ${ref}, ${v}: ${options}`)
        // An empty text is a fault, and so are the traces of a missing value, two spaces in a row,
        // and a space before a comma or another closing mark.
        if (!texts.every(text => text && !/undefined|NaN|null| {2}| [।,;?]/.test(text)))
          faults.add(`${section} ${ref}, ${v}: ${texts}`)
        // "39,500, 41,200" reads as one number.
        if (/,\d{3}, \d/.test(`${say(q, lang)} ${say(why, lang)}`)) faults.add(`${section} ${ref}, ${v}: ${texts}`)
        // The sums written in the working are recalculated, so a step can be wrong even where the
        // final answer is right.
        for (const sum of wrongSums(say(why, lang))) faults.add(`${section} ${ref}, ${v}: ${sum}`)
      }
    }
    expect([...sections.values()].join(' ')).toBe(counts)
  }
  expect([...faults].slice(0, 9)).toEqual([])
})

/** The last exercises depend on every draw before them. */
test.each<[build: ExerciseBuilder, v: number, section: string, ref: string, choices: string]>([
  [revision, 1, 'Revision', '24(b)', '2:00 | 1:55 | 2:05 | 2:10'],
  [revision, 5, 'Revision', '25', 'T, F, T | F, F, T | T, T, T | T, F, F'],
  [romanNumerals, 2, 'Value Based', '(a)–(b)', 'CLVI, CLIV | CLIV, CLVI | CLIV, CLIV | CLVI, CLVI'],
  [romanNumerals, 1, '3.1', '1(j)', 'CXXVII | CXXVI | CXXVIII | CXXIX'],
  [largeNumbers, 1, 'Think Beyond', '2', '55,531 | 55,513 | 55,351 | 53,551'],
  [largeNumbers, 3, '2.5', '1(d)', '= | > | < | Cannot be determined'],
  [largeNumbers, 5, '2.3', '2', '(a), (d), (f) | (a), (b), (f) | (a), (c), (f) | (a), (e), (f)'],
  [addingAndSubtracting, 1, 'Value Based', '1', '260 | 259 | 261 | 262'],
  [addingAndSubtracting, 1, '4.2', '6', '6,93,643 | 6,93,642 | 6,93,644 | 6,93,645'],
  [addingAndSubtracting, 1, '4.7', '5', '0 | 1 | 2 | 3'],
  [measuring, 1, '11.1', '1', '40 | 30 | 50 | 60'],
  [measuring, 2, '11.1', '1', '120 | 90 | 100 | 110'],
])('%o, variant %i: %s %s', (build, v, section, ref, choices) => {
  const exercise = exercisesOf(build, v).find(each => each.section === section && each.ref === ref)
  // The right answer comes first here, before any shuffling: 260 is the answer in the row "260 |
  // 259 | 261 | 262", and the others are the wrong choices in the order they were filed.
  expect(exercise?.choices.map(choice => say(choice, 'en')).join(' | ')).toBe(choices)
})

// The patterns leave the digits open, because the variants differ in their numbers. What they fix
// is the reason given: which place a digit stands in, which unit is changed and by how much, or
// why a column has to borrow.
test.each<[build: ExerciseBuilder, section: string, ref: string, why: RegExp]>([
  [
    largeNumbers,
    '2.2',
    '2(a)',
    /^Beads from the left: (?:\d, ){6}\d\. A rod for 0 stays empty\. The number is [\d,]+\.$/,
  ],
  [largeNumbers, '2.3', '1(g)', /^The digit \d is in the [a-z ]+ place: /],
  [largeNumbers, '2.3', '3(f)', /^The digit \d is in the ten lakhs, ten thousands and tens places: /],
  [largeNumbers, '2.6', '6', / the other digits in rising order: .* all digits in falling order: /],
  [
    addingAndSubtracting,
    '4.6',
    '1(d)',
    /^In the ones column, you cannot take \d from \d, so borrow from the left: 1\d − \d = \d\. /,
  ],
  [measuring, '11.2', '1(b)', /^1 kg = 1000 g\. So [\d.]+ × 1000 = /],
  [measuring, '11.2', '2(d)', /^1 km = 10000 dm\. So \d+ ÷ 10000 = /],
])('%o, %s %s: the working says where its numbers come from', (build, section, ref, why) => {
  for (let v = 1; v <= 9; v++) {
    const exercise = exercisesOf(build, v).find(each => each.section === section && each.ref === ref)
    // A ref that no longer exists gives an empty text, which matches none of the patterns, so a
    // removed exercise fails instead of being passed over.
    expect(say(exercise?.why ?? '', 'en')).toMatch(why)
  }
})

// Each variant was picked because its numbers make one step idle. In variant 4 of 4.9, 75,960 is
// already a whole ten and only 16,724 is rounded, to 16,720; a fixed sentence would round both. In
// variant 13 neither number changes, and the working says so once.
test.each<[build: ExerciseBuilder, v: number, section: string, ref: string, why: string]>([
  [revision, 111, 'Revision', '16(e)', '300 has only hundreds: 300 × 9 = 2700.'],
  [revision, 56, 'Revision', '22(b)', '1 m = 100 cm. So 2 × 100 = 200.'],
  [largeNumbers, 66, '2.7', '2(c)', '20,700 is exactly 207 hundreds, so it stays 20,700.'],
  [
    addingAndSubtracting,
    4,
    '4.9',
    '1(a)',
    '75,960 stays as it is, and 16,724 rounds to 16,720. So 75,960 + 16,720 = 92,680.',
  ],
  [addingAndSubtracting, 13, '4.9', '7', 'Both numbers stay as they are. So 29,110 + 5,570 = 34,680.'],
  [measuring, 23, 'Puzzle Bag', '4', '1 quintal = 100 kilograms.'],
])('%o, variant %i: %s %s has no step that changes nothing', (build, v, section, ref, why) => {
  const exercise = exercisesOf(build, v).find(each => each.section === section && each.ref === ref)
  expect(say(exercise?.why ?? '', 'en')).toBe(why)
})

test('no exercise tells its answer by the length: the longest choice is not the right one in every variant', () => {
  const isLongest = ({ choices }: Filed, lang: Lang) => {
    const [answer, ...wrong] = choices.map(choice => say(choice, lang).length)
    // With wrong choices of at most 6 letters, an answer of 8 does not count as longest, but one
    // of 9 does.
    return answer > Math.max(...wrong) + 2 // a letter or two tell nothing
  }
  for (const build of [revision, largeNumbers, romanNumerals, addingAndSubtracting, measuring]) {
    // One hundred variants, from 1 to 9604 in steps of 97.
    const variants = Array.from({ length: 100 }, (_, place) => exercisesOf(build, 1 + 97 * place))
    // An exercise is followed through the variants by its place in the list, which works only
    // while each variant files the same exercises in the same order. It is reported when its
    // answer is the longest in all hundred variants of one language; a single variant in which it
    // is not clears it for that language.
    const telling = variants[0].filter((_, place) =>
      (['hi', 'en'] as const).some(lang => variants.every(exercises => isLongest(exercises[place], lang))),
    )
    expect(telling.map(({ section, ref }) => `${section} ${ref}`)).toEqual([])
  }
})

test('an exercise keeps its number in the book, its figure and its choices, on the page and on paper', () => {
  // An earlier test leaves the other board's book on the page, so the book is set again before a
  // question is asked by chapter.
  page.NCERT_BOOKS = page.VONDRA_SYLLABUSES?.ncert.books
  const question = content.question({ grade: 4, chapter: '15', topic: 'rv4-ex-1-revision', seed: 8, lang: 'en' })
  expect(question.q).toMatch(/^Revision · Q\.\d+\(?\w?\)? — /)
  // The question carries its counterpart in the other language, and both must name the section and
  // the number in the book.
  expect(question.other?.q).toMatch(/^दोहराई · प्र\. \d+/)
  const [paper] = activities.list('ncert', 4, 15).filter(({ id }) => id === 'rv4-ex-1-revision-paper')
  const texts = (n: number) => activities.render(paper, n, 'easy')
  // The lesson has 17 exercises, so 1360 papers are 80 rounds through it.
  expect(paper.variantCount).toBe(1360)
  // The text for a figure is a pair, Hindi first and English second. Both must give the time that
  // the hands show.
  expect(texts(15 + 1).visual?.alt).toEqual(['घड़ी की छोटी और बड़ी सुई 2:00 दिखाती हैं।', 'Clock showing 2:00'])
  expect(texts(2).en.question).toMatch(/\n\(A\) .+ {3}\(B\) .+ {3}\(C\) .+ {3}\(D\) .+\nExplain your answer\.$/)
  // Numbers 2 and 19 are 17 apart, one whole round of the lesson. The later paper must still have
  // another text, or the rounds would only repeat each other.
  expect(texts(2 + 17).en.question).not.toBe(texts(2).en.question)
  const optionsOf = (text: string) => text.split('\n')[1]
  // The choices are the second line of the text. They have to agree in both languages, letters
  // included, so that a key fits either sheet.
  expect(optionsOf(texts(2).hi.question)).toBe(optionsOf(texts(2).en.question))
})

test('a lesson that the book lacks, a strange section and a crooked abacus are refused', () => {
  // Files one exercise under the given section of lesson 17, which the book does not have. The
  // other values only fill the places, because the call is expected to throw.
  const exercise = (section: string) =>
    page.RostivSampleChapter?.(17, (_v, file) => file(section, '1', '', '', 1, [2, 3, 4], '', ''))
  expect(() => exercise('Revision')).toThrow('Missing Rostiv school chapter 17')
  // Revision is a section that the code knows, so there the missing chapter is reported; 17.1 is
  // refused as a section, with a message of its own. A misspelt section and a missing lesson can
  // thus be told apart.
  expect(() => exercise('17.1')).toThrow('Unknown Rostiv exercise section 17.1')
  expect(() => drawn({ kind: 'abacus', digits: '12345678' })).toThrow('Invalid abacus number')
})

test.each([
  [27, 'symmetry'],
  [28, 'perimeter'],
])('the task of chapter %i to draw a rectangle shows the given sides, not the rectangle', (chapter, slug) => {
  const task = activities.list('ncert', 4, chapter).find(({ id }) => id === `rv4-written-${slug}`) as WrittenActivity
  // Takes 320 tasks one after another, without steps, since a label that runs off the canvas may
  // depend on a single pair of sides.
  for (let n = 2; n <= 321; n++) {
    const { visual, en } = activities.render(task, n, 'easy')
    const { shapes } = visual as Figure
    // Only shapes of the kind text carry a label, in their fourth item. The number is read from
    // its beginning, so a unit behind it does no harm.
    const labels = shapes.flatMap(shape => (shape[0] === 'text' ? [Number.parseInt(`${shape[3]}`, 10)] : []))
    // The labels must be the numbers of the question in the same order, which also rules out a
    // label that gives away a result, such as the perimeter.
    expect(labels).toEqual(en.question.match(/\d+/g)?.map(Number))
    // Drawing the rectangle is the pupil's work, so a finished polygon in the figure would be the
    // solution.
    expect(shapes.map(([kind]) => kind)).not.toContain('polygon')
    expect(keepsToCanvas(visual as Figure), en.question).toBe(true)
  }
})

test('the written work of the school’s chapters is whole in both languages', () => {
  const faults = new Set<string>()
  // Chapters 15 to 33 are the ones that the edition adds. They are listed one by one, because the
  // list for the whole class leaves the school's work out.
  for (let chapter = 15; chapter <= 33; chapter++)
    for (const activity of activities.list('haryana', 4, chapter).filter(({ schoolBook }) => schoolBook))
      for (const level of levels)
        for (let n = 2; n < 2 + (activity.variantCount ?? 10); n += 19) {
          // The numbers start at 2 and go up in steps of 19. An activity without a variant count
          // is taken to have 10, so only number 2 is rendered for it, once at each level.
          const { hi, en } = activities.render(activity, n, level)
          const texts = [hi.question, hi.solution, en.question, en.solution]
          // The last of these patterns finds an object that was joined to a string without being
          // put into words first, such as a text still holding both languages.
          if (texts.some(text => /undefined|NaN|null|\[object/.test(text))) faults.add(`${activity.id} ${n}: ${texts}`)
          for (const text of [hi.solution, en.solution])
            for (const sum of wrongSums(text)) faults.add(`${activity.id} ${n}: ${sum}`)
        }
  expect([...faults].slice(0, 9)).toEqual([])
})
