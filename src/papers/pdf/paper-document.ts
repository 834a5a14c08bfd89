/*
 * Turns a bundle of test papers into the definition that writePdf hands to the generator: sheets
 * for pupils or, with isKey, the answers to them. Each paper becomes a table whose heading row
 * repeats on the pages it runs over. Each question becomes a block in ask, which tells answered or
 * open how much of the line its text fills, and these choose what stands beside it and what below.
 * The code counts on what check refuses, such as a paper without questions or a right answer that
 * is not among the options, so check has to come before paperDocument.
 */
import type { Room } from '../../common/activity'
import { inOneLanguage, type Pair } from '../../common/text'
import { inPrint, type TestBundle, type TestPaper, type TestQuestion } from '../bundle'
import { type ProgressUpdate, turn } from '../progress'
import { paperWords } from '../words'
import { fontRuns } from './font-runs'
import { questionRuns } from './formula-runs'
import type { Block, PdfDefinition, Run, RunStyle } from './generator'

const words = {
  ...paperWords,
  written: ['जहाँ कहा गया है, उत्तर लिखें या चित्र बनाएँ।', 'Write your answer or draw where requested.'],
  answer: ['उत्तर', 'Answer'],
  reason: ['हल', 'Working'],
  page: ['पृष्ठ', 'Page'],
} satisfies Record<string, Pair>

const title = 'Lumora'
const dot = '  ·  '
const gap = '     '
const spaced: Run = { text: gap, font: 'Sans' }
const sheetWidth = 539
const fontSize = 10.5
/** How much stands on a line of the sheet, and on one of two columns, in sizes of its letters. */
const room = (sheetWidth - 4) / fontSize
/**
 * Two columns with a gap of 14 leave 262.5 points each, or 25 sizes of 10.5; one is kept back for
 * indents, which makes 24.
 */
const halfRoom = (sheetWidth - 14) / 2 / fontSize - 1
const ink = '#374151'
/** Black: printers make grey of dots, and of a thin line of dots a copy shows only some. Thinner ones would break, too. */
const pencil = { lineWidth: 0.5, lineColor: 'black' }
const fine = { ...pencil, lineWidth: 0.4 }
/**
 * The generator asks a table layout for these six by calling functions, so each name gets one that
 * returns 0.
 */
const noRules = Object.fromEntries(
  ['hLineWidth', 'vLineWidth', 'paddingLeft', 'paddingRight', 'paddingTop', 'paddingBottom'].map(name => [
    name,
    () => 0,
  ]),
)

const isRepeated = (options: readonly string[]) => new Set(options).size < options.length
const isChoice = ({ format }: Pick<TestQuestion, 'format'>) => format !== 'fill' && format !== 'written'
const feeds = (text: string) => text.split('\n').length - 1
const hasBreak = (...texts: readonly string[]) => texts.some(text => /[\r\n]/.test(text))

/** Refuses what could not be printed whole. */
export function check(bundle: TestBundle): void {
  // A missing list gives undefined here, and comparing that with a number is false, so it is
  // refused like an empty one.
  const count = bundle?.papers?.length
  if (!bundle?.meta || !(count >= 1 && count <= 100)) throw new Error('A PDF must contain 1 to 100 student papers.')
  const { students } = bundle.meta
  // The count may be absent or come as text: '30' passes for 30 papers.
  if (students != null && Number(students) !== count) throw new Error('Student count does not match the papers.')
  for (const { questions } of bundle.papers) {
    if (!(questions?.length >= 1 && questions.length <= 100))
      throw new Error('Each paper must contain 1 to 100 questions.')
    if (!questions.every(canBePrinted)) throw new Error('A question has invalid answer choices.')
  }
}

function canBePrinted(question: TestQuestion): boolean {
  // A null question becomes an empty object and fails on its text, before isChoice could read from
  // null.
  const { q, opts, correct, format } = question ?? {}
  if (typeof q !== 'string' || !q) return false
  // Through String a right answer of 0 counts as given, while blanks alone do not.
  if (!isChoice(question)) return Boolean(String(correct ?? '').trim())
  // The order matters: missing options fail on their length, so the later tests always have a
  // list. Repeated options are refused because the letter of the answer is found by its text.
  return opts?.length === (format === 'truth' ? 2 : 4) && !isRepeated(opts) && opts.includes(correct)
}

/** One question as a block, and how it may be placed. */
type Printed = { block: Block; canPair: boolean }

/** The sheets of every pupil, or the answers to them. `tell` hears how many papers stand. */
export async function paperDocument(
  { meta, papers }: TestBundle,
  isKey: boolean,
  tell: (done: number, extra: Partial<ProgressUpdate>) => void,
): Promise<PdfDefinition> {
  const { lang, grade, chapterNames = [], schoolName, syllabusName, book, levelName, seed } = meta
  const say = inOneLanguage(words, lang)
  const fonts = fontRuns(
    code => `The PDF font is missing character U+${code}. Please update the bundled font subset.`,
    'Hindi',
  )
  const { runs, together, legible } = fonts
  const { set, widthOf, inColumns } = questionRuns(fonts)
  const rich = (value: unknown, style: RunStyle = {}): Run[] => runs(value).map(run => ({ ...run, ...style }))
  const line = (
    value: unknown,
    { fontSize, margin, ...style }: RunStyle & Pick<Block, 'fontSize' | 'margin'>,
  ): Block => ({
    text: rich(value, style),
    fontSize,
    margin,
  })

  const content: Block[] = []
  for (const [place, paper] of papers.entries()) {
    content.push(sheet(paper, place === 0))
    tell(place + 1, { student: place + 1, students: papers.length })
    // Awaited after papers 1, 6, 11 and so on, as place counts from 0.
    if (place % 5 === 0) await turn()
  }
  // The functions below are hoisted, so the loop above can call them already; constants they use
  // must stay above that loop.
  return {
    pageMargins: [28, 24, 28, 28],
    info: {
      title: `${title} - ${isKey ? say.key : say.paper}`,
      author: 'Tarvel',
      subject: `${say.class} ${grade} | ${chapterNames.join(', ')}`,
      keywords: 'mathematics, printable classroom papers',
      creator: 'Lumora offline PDF',
    },
    defaultStyle: { font: 'Sans', fontSize, lineHeight: 1.06, color: '#17213c' },
    content,
    footer: (page, pages) => ({
      ...line(`${say.page} ${page} / ${pages}`, { fontSize: 8, margin: [28, 6, 28, 0] }),
      alignment: 'right',
    }),
  }

  function sheet(paper: TestPaper, isFirst: boolean): Block {
    const printed = paper.questions.map((question, place) => ask(inPrint(question), place + 1))
    // Answers keep one row for each question, while sheets may join two short ones, so rows can be
    // fewer than questions.
    const rows = isKey ? printed.map(({ block }) => block) : paired(printed)
    return {
      table: {
        widths: [sheetWidth],
        headerRows: 1,
        keepWithHeaderRows: isKey && rows[0].unbreakable ? 2 : 1,
        body: [[header(paper)], [details(paper, isFirst)], ...rows.map(row => [row])],
      },
      layout: noRules,
      ...(!isFirst && (isKey ? { margin: [0, 8, 0, 0] } : { pageBreak: 'before' })),
    }
  }

  function header({ id }: TestPaper): Block {
    const heading = [title, isKey ? say.key : say.paper, `${say.class} ${grade}`, `${say.student} ${id}`].join(dot)
    return {
      stack: [
        ...(schoolName ? [line(legible(schoolName), { fontSize: 12, bold: true })] : []),
        line(heading, { fontSize: 10.5, bold: true, color: '#214893', margin: [0, 0, 0, 2] }),
      ],
    }
  }

  function details({ questions }: TestPaper, isFirst: boolean): Block {
    const total = `${say.marks}: ${questions.length}`
    const about = [syllabusName, book, levelName, seed && `${say.set}: ${seed}`].filter(Boolean).join(dot)
    // A paper that mixes both kinds gets both instructions; an unneeded one is false here and
    // filtered out below.
    const tasks = [questions.some(isChoice) && say.circle, !questions.every(isChoice) && say.written]
    const lines = [
      ...(isKey && !isFirst ? [] : [about, chapterNames.length ? `${say.chapter}: ${chapterNames.join(' · ')}` : '']),
      ...(isKey
        ? [total]
        : [
            [`${say.name}: ${'_'.repeat(24)}`, `${say.date}: ${'_'.repeat(10)}`, total].join(dot),
            tasks.filter(Boolean).join(' '),
          ]),
    ]
    return {
      stack: lines.filter(Boolean).map(text => line(text, { fontSize: 9.5, color: ink })),
      margin: [0, 0, 0, 1],
    }
  }

  function ask(question: TestQuestion, number: number): Printed {
    const { q, why, visual, opts } = question
    // The number belongs to the measured text, and so does the bold style, since bold letters
    // differ in width.
    const stem = inColumns(`${number}. ${q}`, room, { bold: true })
    const asked = set(stem, { bold: true })
    // With a figure or a line break there is no single line to continue, and an infinite width
    // makes each later comparison with the room fail.
    const taken = visual || hasBreak(stem) ? Number.POSITIVE_INFINITY : widthOf(asked)
    const figure: Block[] = visual ? [{ svg: figureOf(question), width: 190, margin: [6, 2, 0, 2] }] : []
    const {
      beside = [],
      below = [],
      length,
      canPair = false,
    } = isKey ? answered(question, taken) : open(question, taken)
    // Short blocks stay whole on a page; one with 550 characters or more, or at least 9 line
    // feeds, may be split. The feeds of the working count on the pupils' sheet too.
    return {
      canPair,
      block: {
        stack: [{ text: [...asked, ...beside] }, ...figure, ...below],
        // Below the last question it could open one more page, for nothing but the header.
        margin: [0, 4, 0, 0],
        unbreakable: stem.length + length < 550 && feeds([q, why, ...opts].join('')) < 9,
      },
    }
  }

  /** What stands beside the question and below it, and how long that text is. */
  type Response = { beside?: readonly Run[]; below?: readonly Block[]; length: number; canPair?: boolean }

  /** `taken` is how much of its last line the question fills; nothing fits beside one that takes more. */
  function answered({ format, correct, why, opts }: TestQuestion, taken: number): Response {
    // The third option gives '(C) '; questions to fill in or write have no letter.
    const letter = isChoice({ format }) ? `(${'ABCD'[opts.indexOf(correct)]}) ` : ''
    const answer = inColumns(`${say.answer}: ${letter}${correct}`, room, { bold: true })
    const text = set(answer, { bold: true, color: '#155b38' })
    // With 30 sizes taken and 12 for gap and answer, 42 fit into the room of about 51, and the
    // answer stands beside the question.
    const isShort = taken + widthOf([spaced, ...text]) <= room && !hasBreak(answer)
    const working = why ? [{ text: set(`${say.reason}: ${inColumns(why, room)}`, { color: '#334155' }) }] : []
    return {
      ...(isShort ? { beside: [spaced, ...text], below: working } : { below: [{ text }, ...working] }),
      length: answer.length + why.length,
    }
  }

  function open(question: TestQuestion, taken: number): Response {
    const { format, opts } = question
    if (format === 'fill') return { beside: [{ text: gap + '_'.repeat(14), font: 'Sans' }], length: 0 }
    if (format === 'written') return { below: workplace(question), length: 0 }
    const options = opts.map((option, place) => `(${'ABCD'[place]}) ${option}`)
    const row = set(options.join('    '))
    const length = opts.join('').length
    const width = hasBreak(...opts) ? Number.POSITIVE_INFINITY : widthOf(row)
    // Options go to the first place that holds them. If 10 are taken and gap and options need 11,
    // the 21 stay within halfRoom, so the question may also share its row. If 40 are taken and the
    // options need 20, they get a line below. Options of 60 stand two and two if each fits half a
    // line, otherwise one under another.
    const whole = taken + widthOf([spaced]) + width
    if (whole <= room) return { beside: [spaced, ...row], length, canPair: whole <= halfRoom }
    const below = (text: readonly Run[]): Block => ({ text, margin: [7, 1, 0, 0] })
    // The indent of 7 points is less than one size of 10.5, so taking 1 off covers it.
    if (width <= room - 1) return { below: [below(row)], length }
    const own = options.map(option => set(option))
    if (hasBreak(...opts) || own.some(option => widthOf(option) > halfRoom)) return { below: own.map(below), length }
    // Even places start a pair and odd ones add nothing: A, B, C, D become A with B and C with D.
    // The outer brackets are needed because flatMap removes one level.
    const pairs = own.flatMap((option, place) => (place % 2 ? [] : [[option, ...own.slice(place + 1, place + 2)]]))
    return { below: pairs.map(pair => ({ columns: pair.map(below), columnGap: 9 })), length }
  }

  /** Where the pupil draws or writes; some do both. */
  function workplace({ type, box }: TestQuestion): Block[] {
    // Without a box this still gives the usual frame, which the next line leaves out unless the
    // pupil draws. A box on another type of question stands above the writing lines.
    const drawing = box === 'notebook' ? { text: rich(say.notebook) } : { canvas: frame(box) }
    return [...(type === 'draw' || box ? [drawing] : []), ...(type === 'draw' ? [] : [{ canvas: writingLines }])]
  }

  /** A label gets a font that draws all of it; the figure names only the usual two. */
  function figureOf({ visual }: TestQuestion): string {
    const figures = globalThis.MathFigures
    if (!figures) throw new Error('The figures have not loaded.')
    // Each match takes the rest of the tag and the text up to the next tag, so the font is chosen
    // by the label it will draw. Without a font from together, the label stays as it was.
    return figures.svg(visual, lang).replace(/font-family="\w+"([^>]*>)([^<]*)/g, (label, rest, text) => {
      const font = together(text)
      return font ? `font-family="${font}"${rest}${text}` : label
    })
  }
}

/**
 * Points in a centimetre, about 28.35.
 */
const cm = 72 / 2.54
/** No box is smaller than the usual one, which also holds what a pupil writes. */
function frame([width, height, paper]: Room = [0, 0]) {
  // A box of 10 by 2 cm becomes 283.5 wide but 65 high, as 56.7 is below the least height.
  const [w, h] = [Math.max(268, width * cm), Math.max(65, height * cm)]
  // Ruled paper gets a line at each whole centimetre between the edges: 9 for a length of 10. The
  // frame itself draws the edges.
  const inside = (length: number) => Array.from({ length: paper ? length - 1 : 0 }, (_, n) => (n + 1) * cm)
  return [
    ...inside(width).map(x => ({ type: 'line', x1: x, y1: 3, x2: x, y2: 3 + h, ...fine })),
    ...inside(height).map(y => ({ type: 'line', x1: 0, y1: 3 + y, x2: w, y2: 3 + y, ...fine })),
    { type: 'rect', x: 0, y: 3, w, h, ...pencil },
  ]
}
/**
 * One list serves all questions that have writing lines, so a change to it shows in each of them.
 */
const writingLines = [14, 28, 42].map(y => ({ type: 'line', x1: 6, y1: y, x2: 520, y2: y, ...pencil }))

/** Short questions stand two in a row, as they come. */
function paired(questions: readonly Printed[]): Block[] {
  // Pairs form from the front, and order is kept: of three short questions in a row, the first two
  // share a row and the third looks to the fourth.
  const rows: Block[] = []
  for (let place = 0; place < questions.length; place++) {
    const [{ block, canPair }, next] = questions.slice(place, place + 2)
    if (!canPair || !next?.canPair) rows.push(block)
    else {
      // The pair moves to the next page as a whole, and the extra step keeps its second question
      // from being set again.
      rows.push({ columns: [block, next.block], columnGap: 14, unbreakable: true })
      place++
    }
  }
  return rows
}
