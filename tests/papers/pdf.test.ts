import { runInContext } from 'node:vm'
import { inflateSync } from 'node:zlib'
import { expect, test, vi } from 'vitest'
import type { ResultsReport } from '../../src/accounts/staff/results-report'
import { draws, pick } from '../../src/common/random'
import type { TestBundle, TestQuestion } from '../../src/papers/bundle'
import type { Block } from '../../src/papers/pdf/generator'
import type { PdfFont, PdfPages } from '../../src/papers/pdf/pages'
import { paperDocument } from '../../src/papers/pdf/paper-document'
import { writeResults } from '../../src/papers/pdf/results-document'
import { addScript, runScripts } from '../page-scripts'

/** A page without a document works as a background worker does: it writes files itself. */
function loaded(file: string) {
  const { page } = runScripts(file)
  runInContext('delete Object.hasOwn', page) // as in the oldest browsers
  // Assigned before the two assets run, since a script may look for these names while it loads.
  Object.assign(page, { self: page, navigator: { userAgent: '' } })
  for (const asset of ['pdf-generator.js', 'vondra-pdf-fonts.js']) addScript(page, asset)
  return page
}
/**
 * Narrows the type and stops the whole file at load, so that a script that did not run gives one
 * clear message instead of a type error in each test.
 */
function present<Service>(service: Service | undefined): Service {
  if (!service) throw new Error('The PDF scripts did not load')
  return service
}
/**
 * The game and the results page get contexts of their own: papers and their writer come from the
 * first, the report writer from the second.
 */
const game = loaded('index.html')
const papers = present(game.VondraTests)
const writer = present(game.VondraPDF)
const reports = present(loaded('results.html').SchoolResultsPDF)
// paperDocument and writeResults run in this process and not in a page context, so what they look
// up by global name has to be put here before the first test.
globalThis.VONDRA_PDF_FONTS = game.VONDRA_PDF_FONTS
globalThis.MathFigures = game.MathFigures
globalThis.Formulas = game.Formulas

/**
 * The word boundary keeps the page tree, whose type is Pages, out of the count. A file without a
 * page gives undefined and not 0.
 */
const pagesOf = async (file: Blob) => (await file.text()).match(/\/Type \/Page\b/g)?.length

/**
 * The codes are UTF-16 with the high byte first, which Node can't decode, so each pair of bytes is
 * swapped: 0041 becomes 4100 and reads as A. An odd number of bytes makes swap16 throw.
 */
const decoded = (codes: string) => Buffer.from(codes, 'hex').swap16().toString('utf16le')

/** What is written onto each page. */
async function drawnPages(made: Blob): Promise<string[]> {
  // Latin-1 turns each byte into one character and back, so packed data survives the search by
  // regular expression. Every stream found is inflated, fonts and all; pages are then told apart
  // by their first operator, which puts the origin at the top of a sheet 841.89 points high.
  // Heights read from these texts therefore grow downwards.
  const file = Buffer.from(await made.arrayBuffer())
  const streams = [...file.toString('latin1').matchAll(/\bstream\n(.*?)\nendstream/gs)]
  const texts = streams.map(([, packed]) => inflateSync(Buffer.from(packed, 'latin1')).toString())
  return texts.filter(text => text.startsWith('1 0 0 -1 0 841.89 cm'))
}
const firstPage = async (made: Blob) => (await drawnPages(made))[0]

/**
 * The changes come last and win, so a test names just what matters to it. The answer must stay
 * among the options unless the format is changed as well.
 */
const question = (changes: Partial<TestQuestion>): TestQuestion => ({
  q: 'What is 2 + 2?',
  opts: ['3', '4', '5', '6'],
  correct: '4',
  why: '',
  topicId: '',
  chapterId: '1',
  ...changes,
})
/**
 * A generated bundle supplies valid details for one pupil, and its one paper keeps everything but
 * its questions. The details are not adjusted to the number of questions put in.
 */
async function bundleOf(...questions: Partial<TestQuestion>[]): Promise<TestBundle> {
  const bundle = await papers.generate({ lang: 'en', grade: 4, chapters: ['1'], seed: 1, count: 1 })
  return { ...bundle, papers: [{ ...bundle.papers[0], questions: questions.map(question) }] }
}

/**
 * Flattens a block depth first: its own runs become one string, then come the stack, the columns
 * and the cells of the table. No-break spaces turn into plain ones so that expected texts can be
 * typed normally; a block without runs adds no entry of its own.
 */
const words = ({ text = [], stack = [], columns = [], table }: Block): string[] => [
  ...(text.length ? [text.map(run => run.text.replace(/\u00a0/g, ' ')).join('')] : []),
  ...[...stack, ...columns, ...(table?.body.flat() ?? [])].flatMap(words),
]
/**
 * The first two rows of the table hold the title and the details, so questions start at the third.
 * Two questions that share a row come back as two strings of one list.
 */
const rowsOf = async (isKey: boolean, ...questions: Partial<TestQuestion>[]) => {
  const { content } = await paperDocument(await bundleOf(...questions), isKey, () => {})
  return (content[0].table?.body.slice(2) ?? []).map(([cell]) => words(cell))
}

test('each pupil’s paper begins on its own page, and the answers need fewer', async () => {
  const bundle = await papers.generate({ lang: 'hi', grade: 5, students: 4, count: 4, seed: 3 })
  const seen: number[] = []
  const file = await writer.create(bundle, { onProgress: ({ completed }) => seen.push(completed) })
  expect(await file.slice(0, 5).text()).toBe('%PDF-')
  expect(await pagesOf(file)).toBe(4)
  expect(await pagesOf(await writer.create(bundle, { answerKey: true }))).toBeLessThan(4)
  // The exact first steps are pinned, then the whole list is compared with its sorted copy:
  // progress may stand still but not go back, and must end at 100.
  expect(seen.slice(0, 6)).toEqual([0, 5, 9, 13, 16, 20])
  expect(seen).toEqual([...seen].sort((a, b) => a - b))
  expect(seen[seen.length - 1]).toBe(100)
})

test('short questions share a row; options stand where they fit', async () => {
  const long = 'A length that is much longer than the others are'
  const rows = await rowsOf(
    false,
    {},
    {},
    {},
    { q: 'How long is it?', opts: [`${long} 1`, `${long} 2`, `${long} 3`, `${long} 4`], correct: `${long} 1` },
    { format: 'fill', opts: [], correct: '7' },
  )
  // Between stem and options stand five spaces, between options four. Question 3 is as short as 1
  // and 2, yet has a row alone because the long question 4 follows: order is kept, and the short
  // question 5 is not moved up beside it.
  const short = 'What is 2 + 2?     (A) 3    (B) 4    (C) 5    (D) 6'
  expect(rows).toEqual([
    [`1. ${short}`, `2. ${short}`],
    [`3. ${short}`],
    ['4. How long is it?', `(A) ${long} 1`, `(B) ${long} 2`, `(C) ${long} 3`, `(D) ${long} 4`],
    ['5. What is 2 + 2?     ______________'],
  ])
})

test('a paper says whose it is, what it is about and what it is worth', async () => {
  const { content } = await paperDocument(await bundleOf({}, {}, {}), false, () => {})
  const [[title], [details]] = content[0].table?.body ?? []
  expect(words(title)).toEqual(['Lumora  ·  Question paper  ·  Class 4  ·  Student 01'])
  // Three questions were put in, each worth one mark, which makes the total of 3 although the
  // bundle was generated with a single question.
  expect(words(details).join(' ')).toMatch(/Maths Mela.*Normal.*Set: 1.*Chapter: .*Name: _+.*Total marks: 3/)
})

test('the key names the letter under which the answer is printed', async () => {
  // With the options turned round, the answer 4 stands third and so under C; in the default order
  // it would be B. A key that worked from any other order than the printed one fails here.
  const asked = { opts: ['6', '5', '4', '3'], why: '2 + 2 = 4' }
  expect(await rowsOf(false, asked)).toEqual([['1. What is 2 + 2?     (A) 6    (B) 5    (C) 4    (D) 3']])
  // A written answer has no letter, so the key gives its text, on a line of its own and with its
  // line break kept.
  expect(await rowsOf(true, asked, { format: 'written', opts: [], correct: 'Line one\nLine two' })).toEqual([
    ['1. What is 2 + 2?     Answer: (C) 4', 'Working: 2 + 2 = 4'],
    ['2. What is 2 + 2?', 'Answer: Line one\nLine two'],
  ])
})

test('a drawing to measure has its room on paper, or is left to the notebook', async () => {
  // A box is width and height in centimetres, or a word that sends the drawing to the notebook.
  // Without one the default size applies.
  const task = (type: TestQuestion['type'], box?: TestQuestion['box']) =>
    ({ format: 'written', opts: [], type, box }) as const
  const bundle = await bundleOf(
    task('draw'),
    task('draw', [12, 2]),
    task('reasoning', [8, 9]),
    task('draw', 'notebook'),
    task('draw', [11, 4, 'squared']),
  )
  const { content } = await paperDocument(bundle, false, () => {})
  const cells = content[0].table?.body.slice(2).map(([cell]) => cell) ?? []
  // Canvas lengths are in points, 72 to an inch of 2.54 cm, so 340.16 points read as 12.
  // Rectangles become their size and other shapes their type, which keeps the expected lists
  // short.
  const drawn = cells.map(({ stack = [] }) =>
    stack.flatMap(({ canvas = [] }) =>
      (canvas as { type: string; w?: number; h?: number }[]).map(({ type, w = 0, h = 0 }) =>
        type === 'rect' ? [w, h].map(length => Number(((length / 72) * 2.54).toFixed(1))).join(' × ') : type,
      ),
    ),
  )
  // Squares of 1 cm in a box of 11 by 4 need 10 upright and 3 level lines inside, drawn before the
  // outline.
  const squares = [...Array(10 + 3).fill('line'), '11 × 4']
  // The default of 9.5 × 2.3 is also the least size of a plain box, side by side: 12 × 2 is raised
  // to 12 × 2.3, and 8 × 9 to 9.5 × 9. A task with reasoning gets three lines to write on as well,
  // and a notebook task draws nothing.
  expect(drawn).toEqual([['9.5 × 2.3'], ['12 × 2.3'], ['9.5 × 9', 'line', 'line', 'line'], [], squares])
  expect(words(cells[3])).toContain('Draw it in your notebook.')
  expect(JSON.stringify(content), 'a copy loses grey lines').not.toMatch(/"lineColor":"(?!black)/)
  const page = papers.studentHTML(bundle, bundle.papers[0])
  expect(page, 'a copy loses grey lines').not.toMatch(/\.(drawing|writing)[^{}]*{[^}]*#/)
  // Each question is one line of the HTML, so the matches follow the order of the tasks. Here the
  // sizes asked for are minimums in the style, without the rounding up seen in the PDF.
  const [plain, wide, both, left, squared] = page.match(/<li>.*/g) ?? []
  expect(plain).toContain('class="drawing"></span>')
  expect(wide).toContain('min-width: 12cm; min-height: 2cm')
  expect(both).toMatch(/min-width: 8cm; min-height: 9cm.*class="writing"/)
  // The lookahead wants no drawing box after the sentence, since a box on the sheet would
  // contradict it.
  expect(left).toMatch(/Draw it in your notebook\.(?!.*"drawing")/)
  expect(squared).toContain('<path d="M1 0V4M2 0V4')
})

test('no page holds only its header, however full the one before is', async () => {
  const task = (height: number) => ({ format: 'written', opts: [], type: 'draw', box: [12, height] }) as const
  const counts = new Set<number>()
  // The second box grows in steps of half a millimetre across the height where it stops fitting
  // under the first. A page with no rectangle would hold nothing but its header.
  for (let height = 11.5; height < 12; height += 0.05) {
    const pages = await drawnPages(await writer.create(await bundleOf(task(12), task(height))))
    for (const page of pages) expect(page, `a box of ${height} cm`).toMatch(/ re$/m)
    counts.add(pages.length)
  }
  // A set keeps the order of arrival, so this proves that the sweep began with one page and
  // crossed over to two. If a change of layout moves that limit, the range of heights has to move
  // too, or the test no longer meets the edge.
  expect([...counts]).toEqual([1, 2])
})

test('each sign is printed in a font that has it', async () => {
  const { content } = await paperDocument(await bundleOf({ q: 'क्षेत्रफल ∅ of 5 ÷ 2 🎉' }), false, () => {})
  // The first question row follows the title and the details, and the first block of its stack is
  // the stem with its options. A space goes with the run before it, and the division sign is tied
  // to its numbers by no-break spaces so that no line breaks there.
  const [stem] = content[0].table?.body[2][0].stack ?? []
  expect(stem.text?.map(({ font, text }) => [font, text])).toEqual([
    ['Sans', '1. '],
    ['Hindi', 'क्षेत्रफल '],
    ['Math', '∅'],
    ['Sans', ' of 5\u00a0÷\u00a02 '],
    ['Emoji', '🎉'],
    ['Sans', '     '],
    ['Sans', '(A) 3    (B) 4    (C) 5    (D) 6'],
  ])
})

test('a formula is drawn as in a textbook, and its text can still be found', async () => {
  const page = await firstPage(await writer.create(await bundleOf({ q: 'How much is 3/4 + √2?' })))
  // The mark feff opens UTF-16 text in a PDF. The first group is the text that search and copying
  // find, the second the operators that draw it, up to the end of the marked part.
  const [text, drawing] = page.match(/ActualText <feff(.*?)>(.*?)EMC/s)?.slice(1) ?? []
  expect(decoded(text)).toBe('3/4 + √2?')
  expect(drawing, 'readers put the text where its mark ends').not.toMatch(/\bq\b/i)
  // The number before Tm is the height of a piece of text. The first two belong to the 3 and the 4
  // of the fraction, and the bar must lie between them; the rest has to stay within 3 points of
  // their middle, or it would not look like one line.
  const [above, below, ...others] = [...drawing.matchAll(/(\S+) Tm/g)].map(([, line]) => Number(line))
  const bar = Number(drawing.match(/ m \S+ (\S+) l S/)?.[1])
  expect(above).toBeLessThan(bar) // the page is written from its top
  expect(bar).toBeLessThan(below)
  for (const line of others) expect(Math.abs(line - (above + below) / 2)).toBeLessThan(3)
})

test('Hindi words whose letters join, change places or are moved say their text', async () => {
  const question = 'कितने सही कुल झाड़ु?'
  const wrong = [{ question, chosen: '1', correct: '2', why: '' }]
  // Both writers must pass, the papers' and the reports'. The report helpers are declared further
  // down, which works because a test body runs after the whole module has been evaluated.
  for (const file of [
    await writer.create(await bundleOf({ q: question })),
    await reports.create(report({ attempts: [{ ...attempt, wrong }] })),
  ]) {
    // Finds marked parts that end straight after a text operator. The inner lookahead stops a
    // match from running over the start of the next part and mixing two texts.
    const marks = (await firstPage(file)).matchAll(/<feff(\w+)>>> BDC\s(?:(?!BDC).)*?(?:TJ|Ts|Tm)\sEMC/gs)
    const told = [...marks].map(([, text]) => decoded(text))
    // The vowel sign of कि is drawn before its letter, so glyph order alone would give back the
    // wrong text. In सही the signs follow their letters as typed, and such a word needs no mark.
    expect(told.join()).toContain('कि')
    expect(told.map(text => text.trim())).toEqual(expect.arrayContaining(['कुल', 'झाड़ु']))
    expect(told.join()).not.toContain('सही')
  }
})

test('the labels of a figure keep the signs above and below their letters', async () => {
  // A glyph is four hexadecimal digits, so the joined length divided by four counts glyphs. Stem
  // and options are counted too, but equally in both calls, so the difference is what matters.
  const lettersIn = async (label: string) => {
    const visual = { alt: '', shapes: [['text', 20, 40, label]] } as unknown as TestQuestion['visual']
    const page = await firstPage(await writer.create(await bundleOf({ visual })))
    return [...page.matchAll(/<([0-9a-f]+)>/g)].map(([, codes]) => codes).join('').length / 4
  }
  const bare = await lettersIn('दपण समह')
  // The second label adds a र् that joins into one mark above प, and the sign ू below म: two
  // glyphs more than the bare letters.
  expect(await lettersIn('दर्पण समूह')).toBe(bare + 2)
})

test('every question of the curriculum can be printed, with all its options', async () => {
  const levels = ['easy', 'normal', 'medium', 'expert'] as const
  const content = game.VondraContent as NonNullable<typeof game.VondraContent>
  for (const lang of ['hi', 'en'] as const)
    for (const { id: grade } of content.grades()) {
      // A chapter without topics has nothing to ask, so it is left out before generating.
      const playable = content.chapters(grade).filter(({ id }) => content.topics(grade, id).length)
      const bundle = await papers.generate({
        lang,
        grade,
        chapters: playable.map(({ id }) => id),
        level: levels[Number(grade) % 4],
        students: 4,
        count: 40,
        seed: 9,
      })
      await expect(paperDocument(bundle, true, () => {})).resolves.toBeDefined()
      const sheets = await paperDocument(bundle, false, () => {})
      const letters = sheets.content
        .flatMap(words)
        .join(' ')
        .match(/(?<= )\([A-D]\)(?= )/g)
      // Four papers of 40 questions must show the letters A to D in order 160 times. A lost,
      // doubled or misplaced option breaks the pattern, and the spaces required around each letter
      // keep it apart from other text.
      expect(letters?.join('')).toBe('(A)(B)(C)(D)'.repeat(4 * 40))
    }
})

// Each case spoils one thing in a bundle that would otherwise print: no paper at all, details that
// speak of 3 pupils beside one paper, or a paper without questions.
test.each<[string, (bundle: TestBundle) => unknown, string]>([
  ['no papers', bundle => ({ ...bundle, papers: [] }), 'A PDF must contain 1 to 100 student papers.'],
  [
    'another class size',
    ({ meta, papers }) => ({ meta: { ...meta, students: 3 }, papers }),
    'Student count does not match',
  ],
  [
    'no questions',
    ({ meta, papers }) => ({ meta, papers: [{ ...papers[0], questions: [] }] }),
    'Each paper must contain',
  ],
])('a bundle with %s is refused', async (_, changed, message) => {
  await expect(writer.create(changed(await bundleOf({})) as TestBundle)).rejects.toThrow(message)
})

// The cases are a repeated option, a true-or-false question that still has the four default
// options, a blank answer, and a sign that no bundled font has. A paper is refused over such a
// sign, while a report prints a box for it.
test.each<[Partial<TestQuestion>, string]>([
  [{ opts: ['3', '4', '4', '5'] }, 'A question has invalid answer choices.'],
  [{ format: 'truth' }, 'A question has invalid answer choices.'],
  [{ format: 'written', opts: [], correct: ' ' }, 'A question has invalid answer choices.'],
  [{ q: 'Private \ue000' }, 'The PDF font is missing character U+E000. Please update the bundled font subset.'],
])('%j can’t be printed', async (changes, message) => {
  await expect(writer.create(await bundleOf(changes))).rejects.toThrow(message)
})

const attempt = {
  studentName: 'मीरा',
  studentCode: '7',
  grade: '5',
  board: 'ncert',
  score: 9,
  total: 10,
  createdAt: '2026-12-01T10:00:00Z',
  wrong: [{ question: '7 × 8 = ?', chosen: '54', correct: '56', why: '7 × 8 = 56' }],
}
/**
 * The changes replace whole fields, so a test that changes attempts gives the full list. The cast
 * is needed because the attempts carry just some of the fields of the real type.
 */
const report = (changes: object = {}) =>
  ({
    school: { id: 's', name: 'ज्ञान भारती' },
    attempts: [attempt],
    filters: {},
    lang: 'hi',
    truncated: false,
    ...changes,
  }) as unknown as ResultsReport

test('a school’s results: pages as needed, numbered to the end, and true progress', async () => {
  const seen: number[] = []
  const attempts = Array(41).fill(attempt)
  const file = await reports.create(report({ attempts }), { onProgress: percent => seen.push(percent) })
  expect(await pagesOf(file)).toBeGreaterThan(8)
  expect(seen.slice(0, 4)).toEqual([0, 0, 8, 15])
  expect(seen).toEqual([...seen].sort((a, b) => a - b))
  expect(seen[seen.length - 1]).toBe(100)
  // One attempt that can't fit on a page: a very long working that must flow on, and 900 letters
  // without a space, which must be broken inside the word.
  const endless = {
    ...attempt,
    wrong: [{ ...attempt.wrong[0], why: 'यह हल बहुत लंबा है। '.repeat(900), chosen: 'a'.repeat(900) }],
  }
  expect(await pagesOf(await reports.create(report({ attempts: [endless] })))).toBeGreaterThan(3)
})

const ignore = () => {}

/** Pages whose only font calls each letter by its code, so that their lines can be read. */
function readablePages() {
  const lines: string[] = []
  const font: PdfFont = {
    id: 'F',
    ascender: 800,
    lineHeight: size => size,
    // Each UTF-16 unit becomes its own code in four digits, A giving 0041, so that decoded can
    // turn it back; an emoji gives two codes that join again. The equal widths make line breaks
    // depend on the number of letters alone.
    encode: text => [
      text.split('').map(letter => letter.charCodeAt(0).toString(16).padStart(4, '0')),
      text.split('').map(() => ({ xAdvance: 500, advanceWidth: 500, xOffset: 0, yOffset: 0 })),
    ],
    markOf: () => '',
    ref() {},
  }
  const pages: PdfPages = {
    page: { fonts: {} },
    provideFont: () => font,
    addPage() {},
    // Each call adds at most one line. The text of a mark is preferred, as the glyphs of a formula
    // are not in reading order; without a mark the glyph codes are joined. Content without text,
    // such as a rule, adds nothing.
    addContent(operators) {
      const [, drawn] = operators.match(/ActualText <feff(.*?)>/) ?? []
      const codes = drawn ?? [...operators.matchAll(/<(.*?)>/g)].map(([, letters]) => letters).join('')
      if (codes) lines.push(decoded(codes).trim())
    },
  }
  return { pages, lines }
}

test('a report tells each score, and what was answered in place of what', async () => {
  const skipped = { question: '3 × 4 = ?', chosen: null, correct: '12', why: '' }
  const attempts = [{ ...attempt, wrong: [...attempt.wrong, skipped] }]
  const { pages, lines } = readablePages()
  await writeResults(pages, report({ lang: 'en', attempts }), ignore, ignore)
  // Ten o'clock in UTC is printed as 03:30 pm, which is Indian time, five and a half hours ahead.
  // A null answer gets words of its own, and an empty reason gets no line.
  expect(lines.slice(lines.indexOf('मीरा') + 1)).toEqual([
    expect.stringMatching(/^Student code: 7 · Class 5 · .* · Score: 9\/10 · 01 Dec 2026, 03:30 pm$/),
    '1. 7 × 8 = ?',
    'Student’s answer: 54',
    'Correct answer: 56',
    'Working / reason: 7 × 8 = 56',
    '2. 3 × 4 = ?',
    'Student’s answer: No answer given',
    'Correct answer: 12',
  ])
})

test('whatever one pupil sent, the school gets its report', async () => {
  // The seed makes the random text the same on each run, so a failure can be repeated.
  const draw = draws(1)
  // The sign that joins consonants is in the list three times and so is picked more often, which
  // gives long clusters that are costly to shape.
  const hindi = (length: number) => Array.from({ length }, () => pick(draw, [...'कखगतदनपमयरलवशषसह्््ािीुेैोौं'])).join('')
  const nested = '√'.repeat(150) + '√('.repeat(80)
  const worst = () => ({ question: hindi(3000), chosen: nested, correct: '\ue000 7', why: hindi(6000) })
  // The worst text is made once here and shared by all hundred entries; the twenty further down
  // are each drawn anew.
  const file = await reports.create(report({ attempts: [{ ...attempt, wrong: Array(100).fill(worst()) }] }))
  expect(await pagesOf(file)).toBeGreaterThan(100)
  const { pages, lines } = readablePages()
  const shaped = vi.spyOn(pages.provideFont('Hindi', false, false), 'encode')
  const wrong = Array.from({ length: 20 }, worst)
  await writeResults(pages, report({ lang: 'en', attempts: [{ ...attempt, wrong }] }), ignore, ignore)
  expect(lines).toContain('Correct answer: □ 7')
  // Twenty entries with 9,000 Hindi letters each are 180,000 letters, so under 2,000 calls means
  // pieces of more than 90 letters on average. Shaping the rest of a text again for every line
  // would go far beyond that.
  expect(shaped.mock.calls.length).toBeLessThan(2000) // it takes the longest by far
})

const same = (text: string) => [text, text] as const

/** What people and spreadsheets put into fields, and what a report shows of it; a box stands for a sign that no font has. */
const typed: readonly (readonly [text: string, shown: string])[] = [
  ...'੧੨ ৭ক ௧௨ ೧೨ ൧൨ ౧౨ ୧୨ ૧૨ ۱۲ 漢字 ਮੀਰਾ'.split(' ').map(text => [text, '□□'] as const),
  ...['007', '5E12', '5-12', '=1+1', '<b>&amp;', 'मीरा १२', 'Ram  Kumar', 'Zoë 🎉', '\u0301a'].map(same),
  ...['क्\u200dष', '\u200d7', '👩🏽\u200d🏫', '\u202e12\u202c', 'a\tb'].map(same),
  ['ક-7', '□-7'],
  ['א7', '□7'],
  ['1\ufe0f\ufeff', '1'],
  ['a\0\x07\x7fb', 'a□□□b'],
  ['a\ud83c', 'a□'],
  ['\udf89a', '□a'],
  ['\ue000', '□'],
]
/**
 * Each piece is repeated to about 190 and 900 UTF-16 units. Repeat drops fractions: क्ष has 3
 * units, so 190 gives 63 copies.
 */
const endless = ['a', 'क्ष', '੧', '𝟙', '√('].flatMap(text => [190, 900].map(length => text.repeat(length / text.length)))

/** A report that holds a text wherever people or other programs may have put it. */
function filledWith(text: string): ResultsReport {
  // Option C is 150 characters long, so the options can't share a line and each can be checked on
  // its own. The full stop added to the correct answer keeps it different from the chosen one.
  const options = `Which?\n(A) ${text}   (B) ${text}   (C) ${'long '.repeat(30)}   (D) 4`
  const answers = { chosen: text, correct: `${text}.`, why: text }
  const wrong = [text, options].map(question => ({ question, ...answers }))
  return report({
    lang: 'en',
    school: { id: 's', name: text },
    filters: { name: text, studentCode: text, class: text, board: text, from: text, to: text },
    attempts: [{ ...attempt, studentName: text, studentCode: text, grade: text, board: text, createdAt: text, wrong }],
  })
}

test('no text in any field stops a report, and each shows what can be read of it', async () => {
  for (const [text, shown] of typed) {
    const { pages, lines } = readablePages()
    await writeResults(pages, filledWith(text), ignore, ignore)
    // The lines are joined by bars, so a place that begins and ends with one must match whole
    // lines, in this order and with nothing between them.
    const places = [
      `|${shown}|`,
      `Name: ${shown} · Student code: ${shown} · Class: ${shown} · ${shown} · From ${shown} · To ${shown}|`,
      `|${shown}|Student code: ${shown} · Class ${shown} · ${shown} · Score: 9/10`,
      `|1. ${shown}|Student’s answer: ${shown}|Correct answer: ${shown}.|Working / reason: ${shown}|2. Which?`,
      `|(A) ${shown}|(B) ${shown}|`,
    ]
    for (const place of places) expect(`|${lines.join('|')}|`).toContain(place)
  }
  const texts = [...typed.map(([text]) => text), ...endless]
  const all = texts.map(filledWith)
  // One large report holds every text in its attempts, but its school name and filters come from
  // the first text alone. The loop after it therefore gives each endless text a report of its own,
  // where it fills those fields too.
  const file = await reports.create({ ...all[0], attempts: all.flatMap(({ attempts }) => attempts) })
  expect(await pagesOf(file)).toBeGreaterThan(5)
  for (const text of endless) await reports.create(filledWith(text))
})

test('whatever a school is called, it gets its papers', async () => {
  const bundle = await bundleOf({})
  for (const [schoolName, shown] of typed) {
    const { content } = await paperDocument({ ...bundle, meta: { ...bundle.meta, schoolName } }, false, () => {})
    // The first line of the title must be the name and nothing else, with boxes where no font has
    // the sign.
    expect(words(content[0].table?.body[0][0] ?? {})[0]).toBe(shown)
  }
})

test('a report draws formulas, and keeps calculations as they are', async () => {
  const sum = '1+2+3+4+5+6+7+8+9+10=55'
  const wrong = [{ question: 'How much is 1/2 + 1/3?', chosen: sum, correct: '5/6', why: '' }]
  const { pages, lines } = readablePages()
  await writeResults(pages, report({ lang: 'en', attempts: [{ ...attempt, wrong }] }), ignore, ignore)
  // The sum comes back in one piece with its label, so it was set as plain text. The fractions of
  // the question form an entry of their own, as a drawn formula does.
  expect(lines).toContain(`Student’s answer: ${sum}`)
  expect(lines).toContain('1/2 + 1/3?')
})

test('a report draws the formulas of a long claim, and gives each option a line', async () => {
  // Each option has 65 characters before its fraction, and three spaces join the options, so the
  // report itself has to find where each begins. Four separate entries of 3/4 show that every
  // fraction was still drawn.
  const options = ['A', 'B', 'C', 'D'].map(letter => `${letter}. ${'long '.repeat(13)}3/4`)
  const question = `Which?\n${options.join('   ')}\nClaim: 5 is the correct answer.`
  const wrong = [{ question, chosen: 'True', correct: 'False', why: 'So.' }]
  const { pages, lines } = readablePages()
  await writeResults(pages, report({ lang: 'en', attempts: [{ ...attempt, wrong }] }), ignore, ignore)
  expect(lines.filter(line => line === '3/4')).toHaveLength(4)
  expect(lines).toContain('Claim: 5 is the correct answer.')
})

test('a report shows every line in its own place, whatever the names and words are', async () => {
  const hard = {
    ...attempt,
    studentName: 'ਮੀਰਾ 🎉 Zoë',
    wrong: [{ ...attempt.wrong[0], question: 'सम षट्भुज और PQ⃗ 🎉 के बाद' }],
  }
  const school = { id: 's', name: 'GOVERNMENT SENIOR SECONDARY SCHOOL '.repeat(3) }
  const page = await firstPage(await reports.create(report({ school, attempts: [hard] })))
  expect(page).toContain(' Ts[')
  expect(page).not.toMatch(/TJ[^\s]/)
  // Runs on one line share a height, so repeats are removed before neighbours are compared. The
  // smallest step must be more than 9 points, or two lines would run into each other.
  const heights = [...page.matchAll(/^BT .*? ([\d.]+) Tm/gm)].map(([, y]) => Number(y)).sort((a, b) => a - b)
  const steps = [...new Set(heights)].map((y, place, all) => y - (all[place - 1] ?? 0))
  expect(heights.length).toBeGreaterThan(10)
  expect(Math.min(...steps)).toBeGreaterThan(9)
})

test('a report needs a school, results, and its reader’s patience', async () => {
  const needed = 'A report needs a school and 1 to 10,000 attempts.'
  for (const changes of [
    { school: { id: 's', name: '' } },
    { attempts: [] },
    { attempts: Array(10_001).fill(attempt) },
  ])
    await expect(reports.create(report(changes))).rejects.toThrow(needed)
  const cancel = new AbortController()
  // The signal is raised from inside the progress callback, so the work is already under way when
  // it is cancelled. The promise must then reject with the usual AbortError and not return a
  // partial file.
  const options = { signal: cancel.signal, onProgress: (percent: number) => percent > 10 && cancel.abort() }
  const long = reports.create(report({ attempts: Array(200).fill(attempt) }), options)
  await expect(long).rejects.toMatchObject({ name: 'AbortError', message: 'Cancelled' })
})
