/*
 * Renders the written activities that the page scripts register and checks their texts, the paper
 * they ask for and their place in the books. `runScripts` runs once, and the tests read the one
 * registry it yields; `listed` gives the activities of a class and `find` looks one up by id. The
 * first tests sweep whole classes for faults of form, the later ones compare with fixed tables.
 * Variant numbers start at 2 throughout.
 */
import { expect, test } from 'vitest'
import { variantsOf, type WrittenActivity } from '../../src/common/activity'
import { type Level, levels } from '../../src/common/random'
import { withSigns } from '../../src/formulas/signs'
import { detours, numbersIn, operatorsIn, wrongSums } from '../classes/arithmetic'
import { runScripts } from '../page-scripts'

const { page } = runScripts()
const registry = page.MathActivities
if (!registry) throw new Error('The activities did not load')

const boards = ['ncert', 'haryana'] as const
const grades = Array.from({ length: 12 }, (_, place) => place + 1)
/**
 * The set compares by identity, so an activity in the books of both boards counts once if both
 * lists hold the same object.
 */
const listed = (grade: number) => [...new Set(boards.flatMap(board => registry.list(board, grade, 'all')))]
/**
 * The cast hides the undefined that an unknown id gives, so a mistyped id fails later, at the
 * render.
 */
const find = (id: string) => grades.flatMap(listed).find(activity => activity.id === id) as WrittenActivity

/** Sentences here hold more than a sum: two units, a remainder, several equations. */
const notASum = new Set(
  `j4-mixed-length j4-mass-repacking j4-time-interval m7-large-number-units m7-euclid-tiles m8-ratio-mixture
  m8-three-way-ratio m8-cube-factor-completion applied9-stacked-bars s10-bpt-area-proof`.split(/\s+/),
)

test.each(grades)('class %i has whole tasks that tell the same in both languages, and no two ask the same', grade => {
  // English question to the id that asked it first. The map is new for each class, so two classes
  // may ask the same.
  const asked = new Map<string, string>()
  // With 10 variants, n runs from 2 to 11.
  for (const activity of listed(grade))
    for (const level of levels)
      for (let n = 2; n < 2 + variantsOf(activity); n++) {
        const { hi, en } = registry.render(activity, n, level)
        const all = `${activity.id} ${n}: ${[hi.question, en.question, hi.solution, en.solution].join(' | ')}`
        // Catches values that failed to fill a template, doubled spaces, a space before
        // punctuation, Devanagari digits and badly grouped numbers: 12345,678 has five digits
        // before a comma and fails, while 1,23,456 passes.
        expect(all).not.toMatch(/undefined|NaN|Infinity|null|\[object| {2}| [।,;?]|[०-९]|\d{5},\d/)
        for (const part of ['question', 'solution'] as const) {
          // A number or an operator changed in one translation alone shows up here. `all` is the
          // message, so that a failure names the activity and the variant.
          expect(numbersIn(hi[part]), all).toBe(numbersIn(en[part]))
          expect(operatorsIn(hi[part]), all).toBe(operatorsIn(en[part]))
        }
        expect(detours(hi.solution + en.solution), all).toEqual([])
        if (!notASum.has(activity.id))
          expect(
            [hi, en].flatMap(({ solution }) => wrongSums(withSigns(solution))),
            all,
          ).toEqual([])
        // A new question falls back to the activity's own id and passes. The same activity may
        // repeat itself across levels and variants, but a question first asked by another activity
        // fails.
        expect(asked.get(en.question) ?? activity.id).toBe(activity.id)
        asked.set(en.question, activity.id)
      }
})

/** These are drawn into the figure that is given. */
const drawnInFigure = new Set(['m6-rotation-and-reflection'])

test.each(grades)('class %i says what room the drawings take that it asks for to measure', grade => {
  for (const board of boards)
    for (const place of page.VONDRA_SYLLABUSES?.[board].books[grade].chapters.keys() ?? [])
      for (const activity of registry.list(board, grade, place + 1))
        for (let n = 2; n < 12; n++) {
          // Without a room the sides count as 0 and the paper as undefined, so a drawing with a
          // length in centimetres then fails below.
          const { en, room = [0, 0] } = registry.render(activity, n, 'expert')
          const [width, height, paper] = room
          expect(en.question, 'the paper itself says what it has no room for').not.toContain('in your notebook')
          const isOnSquares = /\bsquared paper\b|\b1 cm squares\b|\b1 square stands\b/.test(en.question)
          // This holds in both directions and for tasks without a drawing too, so it has to come
          // before the `continue`.
          expect(paper, `${activity.id}: ${en.question}`).toBe(isOnSquares ? 'squared' : undefined)
          // A question with "7.5 cm" and "4 cm" gives 7.5 and 4. Lengths in metres are left out,
          // as they are not drawn at full size.
          const lengths = [...en.question.matchAll(/([\d.]+) cm\b/g)].map(([, length]) => Number(length))
          const isDrawn = activity.type === 'draw' || /\b(draw|construct)\b/i.test(en.question)
          // A sketch or a drawing to a scale of the pupil's choice need not have the lengths that
          // the question names.
          const isFree = /^Sketch|\bsuitable scale\b/.test(en.question) || drawnInFigure.has(activity.id)
          if (!isDrawn || isFree || !lengths.length) continue
          // A line may lie aslant, so the diagonal counts: a room of 6 by 8 holds a line of 10.
          expect(Math.hypot(width, height), `${activity.id}: ${en.question}`).toBeGreaterThanOrEqual(
            Math.max(...lengths),
          )
        }
})

/** The usual box holds these, or the lines for the answer do. */
const fitAnywhere = /\bnumber line\b|\bline segment\b|\bcoins\b|\bmat\b/

test.each(grades)('class %i says what room a drawing takes for which no figure is given', grade => {
  for (const activity of listed(grade)) {
    const { en, room, visual } = registry.render(activity, 5, 'normal')
    // The lookbehind passes over "wrong to draw", which asks for no drawing.
    const isDrawn = /(?<!wrong to )\b(draw|sketch|trace|make a (table|picture|dot plot))\b/i.test(en.question)
    if (!isDrawn || visual || fitAnywhere.test(en.question)) continue
    expect(room, `say what room ${activity.id} takes: ${en.question}`).toBeDefined()
  }
})

/** How many tasks each chapter has at least, in the books of both boards. */
test.each<[grade: number, ncert: string, haryana: string]>([
  [1, '1 1 1 1 2 1 1 1 1 1 1 1 1', '1 1 1 1 1 1 1 1 1 1 1 1 1 1'],
  [2, '1 1 1 1 1 2 1 1 1 1 1', '1 1 1 1 1 1 1 1 1 1 1 1'],
  [3, '1 1 1 1 1 1 1 1 1 1 1 1 1 1', '1 1 1 1 1 1 1 1 1 1 1 1 1 1'],
  [4, '1 1 1 1 1 1 1 1 1 1 1 1 1 1', '1 1 1 1 1 1 1 1 1 1 1 1 1 1'],
  [5, '1 1 1 1 1 1 1 1 1 1 1 1 1 1 1', '2 1 2 1 1 1 1 1 1 1 1 1 3 2'],
  [6, '3 3 4 3 5 3 3 3 2 2', '3 3 4 3 5 3 3 3 2 2'],
  [7, '2 2 2 2 2 3 4 2 3 2 2 2 2 4 2', '3 6 3 2 2 3 1 3 2 3 1 1 1'],
  [8, '4 3 2 3 3 3 2 3 2 3 3 3 3 3', '2 3 4 3 4 2 3 3 5 3 2 3 2'],
  [9, '2 1 2 1 2 1 2 2 2 2 1 1 1 2 2 1 1', '3 2 1 1 2 2 2 1 2 1 1 1'],
  [10, '2 1 2 2 1 2 1 1 1 1 1 1 1 1', '2 1 2 2 1 2 1 1 1 1 1 1 1 1'],
  [11, '2 2 2 1 1 1 1 2 1 2 1 2 1 1', '2 2 2 1 1 1 1 2 1 2 1 2 1 1'],
  [12, '2 2 2 2 3 3 5 2 3 2 2 2 2', '2 2 2 2 3 3 5 2 3 2 2 2 2'],
])('no chapter of class %i has lost a task', (grade, ...counts) => {
  // `counts` holds the columns in the order of `boards`, so the place of a board finds its column.
  for (const [place, board] of boards.entries()) {
    // The position left after this filter serves as the chapter number below, which fits as long
    // as chapters with a `schoolBook` stand last.
    const chapters = page.VONDRA_SYLLABUSES?.[board].books[grade].chapters.filter(({ schoolBook }) => !schoolBook) ?? []
    const least = counts[place].split(' ').map(Number)
    // The number of chapters must match exactly, whereas the counts of tasks are lower bounds, so
    // adding a task needs no change in the table.
    expect(chapters).toHaveLength(least.length)
    // Collects all the shortfalls before failing. One task in chapter 5 of class 1 would read
    // "ncert, chapter 5: 1 of 2".
    const lost = least.flatMap((count, chapter) => {
      const { length } = registry.list(board, grade, chapter + 1)
      return length < count ? [`${board}, chapter ${chapter + 1}: ${length} of ${count}`] : []
    })
    expect(lost).toEqual([])
    const places = registry.list(board, grade, 'all').flatMap(activity => activity.chapters[board] ?? [])
    // Fails both when a task names a chapter past the end of the book and when no task names the
    // last one.
    expect(Math.max(...places), 'the last chapter that a task names').toBe(chapters.length)
  }
})

// Results to compare with, worked out apart from the code that makes them. For the triangular
// numbers, 38 × 39 = 1482, half of it is 741, and 741 + 39 = 780.
test.each<[id: string, n: number, level: Level, told: readonly string[]]>([
  ['j1-count-and-record', 9, 'easy', ['The number below is 1. So there is 1 mango.']],
  ['j1-fruit-pictures', 5, 'easy', ['2 + 2 = 4', 'as many mangoes as bananas']],
  ['j2-festival-addition', 2, 'easy', ['2 + 7 = 9', 'no new ten', '22 + 17 = 39']],
  ['j2-festival-addition', 9, 'easy', ['9 + 4 = 13', '1 new ten', '29 + 24 = 53']],
  ['j2-flowers-left', 10, 'easy', ['change 1 ten into 10 ones', '60 − 28 = 32']],
  ['j2-grouping-tens', 5, 'easy', ['no shell is left over. So 30 = 10 × 3.']],
  ['j3-elapsed-time', 11, 'easy', ['12:15', 'ends at 12:45']],
  ['j4-mass-repacking', 2, 'easy', ['1250 ÷ 250 = 5']],
  ['j5-factor-arrays', 3, 'easy', ['1 × 30, 2 × 15, 3 × 10, 5 × 6']],
  ['m6-digit-reversal', 7, 'easy', ['2100', '0012', '2088', '2 + 1 + 0 + 0 = 3']],
  ['m6-target-game', 2, 'easy', ['is 1, 5, 9, so']],
  ['m6-survey-plan', 3, 'easy', ['equally popular']],
  ['m6-triangular-explain', 11, 'expert', ['38 × 39 = 1482', '741', '780']],
  ['m6-fence-gate', 2, 'easy', ['22 m', '20 × 12 = ₹240']],
  ['m7-staircase-recurrence', 5, 'easy', ['1, 1, 2, 3, 5, 8, 13, 21, 34', 'in 34 ways']],
  ['m7-cryptarithm-place-value', 10, 'easy', ['15, 24, 42, 51']],
  ['m7-exponent-laws', 11, 'easy', ['1.1 × 10^7']],
  ['m8-roman-positional', 9, 'easy', ['29 = XXIX']],
  ['m8-cuboid-unfold-path', 10, 'easy', ['√605 ≈ 24.60']],
  ['m8-polygon-angle-proof', 2, 'easy', ['900°', '51.4286° (approximately)']],
  ['m8-equation-both-sides', 11, 'expert', ['x = 76', '342']],
  ['applied9-hanoi', 11, 'expert', ['31 moves']],
  ['s9-probability-tree', 11, 'expert', ['421/841']],
  ['s9-coordinate-map', 2, 'easy', ['a square too']],
  ['s10-ap-seating-sum', 2, 'easy', ['S = 12 + 14.', 'S = 26']],
  ['s10-quarter-annulus', 2, 'easy', ['3π square metres', '3π + 4 m']],
  ['s10-grouped-data-analysis', 2, 'easy', ['1, 3, 5, 7', '25/6', '22/5', '24/5']],
  ['s10-dice-sample-space', 10, 'easy', ['(1, 1)', '1/36']],
  ['s11-demorgan-proof', 2, 'easy', ['{1, 2, 3}', '{4}']],
  ['s11-complex-argand', 2, 'easy', ['|z| = √(36 + 64) = 10', '3/50 − 2/25i']],
  ['s12-inverse-principal-branch', 10, 'easy', ['= 25°']],
  ['s12-parabola-area', 2, 'normal', ['= 36 square units']],
  ['s12-linear-programming-corner', 2, 'easy', ['0, 18, 22, 20, 8', 'maximum is 22, at (6, 2)']],
  ['s12-without-replacement', 3, 'easy', ['1/7']],
])('%s tells its result in variant %i, %s', (id, n, level, told) => {
  // English is enough here, since the first test holds the numbers of both languages together.
  const { solution } = registry.render(find(id), n, level).en
  // The pieces are looked for anywhere in the text, so the wording around them is free to change.
  for (const piece of told) expect(solution).toContain(piece)
})

test('an odd variant number counts as the nearest one that there is, and a higher level as a later one', () => {
  // `n` is unknown and cast, so that text can be passed where the types ask for a number.
  const asked = (id: string, n: unknown, level = 'easy') =>
    registry.render(find(id), n as number, level as Level).en.question
  // Too low or not a number gives 2, a fraction is cut off (5.9 gives 5), and too high gives the
  // last variant, 11.
  for (const [n, nearest] of [
    [0, 2],
    ['seven', 2],
    [5.9, 5],
    [30, 11],
  ])
    for (const id of ['j1-number-chart', 's10-hcf-packing']) expect(asked(id, n)).toBe(asked(id, nearest))
  // Expert lifts variant 2 to what variant 5 asks on easy, while hard leaves variant 5 where it
  // is.
  expect(asked('s10-hcf-packing', 2, 'expert')).toBe(asked('s10-hcf-packing', 5))
  expect(asked('s10-hcf-packing', 5, 'hard')).toBe(asked('s10-hcf-packing', 5))
})
