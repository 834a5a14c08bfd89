/*
 * Builds whole HTML documents from a bundle: one student's paper, all papers together, or the
 * answer key for all of them. Sections are put together as strings, from heading to questions to
 * the space for each answer, and page wraps them with the styles. Papers and key both pass each
 * question through inPrint first and number by position, so a row of the key matches the question
 * on the paper. Plain text is escaped where it is inserted, while questions, options and key cells
 * go through the formula typesetter.
 */
import type { Room } from '../common/activity'
import { escaped } from '../common/markup'
import { inOneLanguage, type Lang, type Pair } from '../common/text'
import formulaStyles from '../formulas/formulas.css' with { type: 'text' }
import { formulas } from '../formulas/show'
import { inPrint, type TestBundle, type TestPaper, type TestQuestion } from './bundle'
import { styles } from './print-styles'
import type { Meta } from './request'
import { paperWords } from './words'

// Papers as pages that any browser prints. Each file stands alone: its styles and figures are inside.

const words = {
  ...paperWords,
  difficulty: ['कठिनाई', 'Difficulty'],
  questions: ['प्रश्न', 'questions'],
  fill: ['खाली स्थान में उत्तर लिखें।', 'Fill in the blanks.'],
  write: ['जहाँ कहा गया है, हल लिखें या चित्र बनाएँ।', 'Show your working or draw where requested.'],
  answer: ['सही उत्तर', 'Correct answer'],
  option: ['विकल्प', 'Option'],
  working: ['हल / कारण', 'Working / reason'],
  question: ['प्रश्न', 'Question'],
  print: ['ब्राउज़र के प्रिंट विकल्प से प्रिंट करें या PDF में सहेजें।', 'Use your browser’s Print command to print or save as PDF.'],
} satisfies Record<string, Pair>

const wordsIn = (lang: Lang) => inOneLanguage(words, lang)

/**
 * The title is escaped here but the body goes in as it is, so callers must hand over finished
 * markup. The print styles come after the formula styles and win where both are equally specific.
 */
const page = (title: string, lang: Lang, body: string) => `<!doctype html>
<html lang="${lang}" translate="no">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta name="google" content="notranslate">
<meta name="referrer" content="no-referrer">
<title>${escaped(`Lumora — ${title}`)}</title>
<style>${formulaStyles}${styles}</style>
</head>
<body>
<p class="toolbar">${escaped(wordsIn(lang).print)}</p>
${body}
</body>
</html>
`

function heading(meta: Meta, id: string, isKey = false): string {
  const { grade, lang, count, chapterName, levelName, seed, schoolName } = meta
  const say = wordsIn(lang)
  // One count serves as the number of questions and as the marks, so each question is worth one:
  // 20 questions, 20 marks.
  const details = [
    `${say.class} ${grade}`,
    `${say.chapter}: ${chapterName}`,
    `${say.difficulty}: ${levelName}`,
    `${count} ${say.questions}`,
    `${say.marks}: ${count}`,
    `${say.set}: ${seed}`,
  ]
  // With an empty school name the && yields that empty text, which leaves a blank line in place of
  // the h1.
  return `<header>
${schoolName && `<h1>${escaped(schoolName)}</h1>`}
<h2>${escaped(`Lumora · ${isKey ? say.key : say.paper} · ${say.student} ${id}`)}</h2>
<p>${escaped(details.join(' · '))}</p>
</header>`
}

function instructions({ questions }: TestPaper, lang: Lang): string {
  const { circle, fill, write } = wordsIn(lang)
  // Each sentence appears only if some question calls for it. The others are false here and drop
  // out before joining, so a paper with options alone gets just the first.
  const sentences = [
    questions.some(({ opts }) => opts.length) && circle,
    questions.some(({ format }) => format === 'fill') && fill,
    questions.some(({ format }) => format === 'written') && write,
  ]
  return sentences.filter(Boolean).join(' ')
}

function response({ format, type, opts, box }: TestQuestion, lang: Lang): string {
  if (format === 'fill') return '<span class="blank"></span>'
  // A drawing question gets only room to draw, even if it has no box. Another written question
  // gets writing space, with the drawing before it if it has a box.
  if (format === 'written')
    return (type === 'draw' || box ? drawing(box, lang) : '') + (type === 'draw' ? '' : '<span class="writing"></span>')
  // Letters go by position in 'ABCD', so a question can have four options at most. The key finds
  // its letter by the same order.
  const options = opts.map(
    (option, place) => `<span class="option"><b>${'ABCD'[place]}.</b> ${formulas().typeset(option)}</span>`,
  )
  // Options are grouped in twos: four give A B and C D, three give A B and C. With two, the empty
  // second half is dropped instead of leaving an empty span.
  const pairs = [options.slice(0, 2), options.slice(2)].flatMap(pair =>
    pair.length ? `<span>${pair.join(' ')}</span>` : [],
  )
  return `<span class="options">${pairs.join(' ')}</span>`
}

function drawing(box: TestQuestion['box'], lang: Lang): string {
  if (box === 'notebook') return `<span class="notebook">${wordsIn(lang).notebook}</span>`
  if (!box) return '<span class="drawing"></span>'
  // Width and height are in centimetres and serve as minimums. The third entry decides whether
  // squares are drawn inside.
  const [width, height, paper] = box
  return `<span class="drawing" style="min-width: ${width}cm; min-height: ${height}cm">${paper ? squares(box) : ''}</span>`
}

/** Drawn, since browsers leave out backgrounds when they print. */
function squares([width, height]: Room): string {
  // Only inner lines are drawn, one at each whole unit. A box 3 wide and 2 high gets M1 0V2 and M2
  // 0V2 here, then M0 1H3 below; the edges are left out.
  const across = Array.from({ length: width - 1 }, (_, n) => `M${n + 1} 0V${height}`)
  const down = Array.from({ length: height - 1 }, (_, n) => `M0 ${n + 1}H${width}`)
  return `<svg viewBox="0 0 ${width} ${height}"><path d="${across.join('')}${down.join('')}"/></svg>`
}

/**
 * If MathFigures hasn't loaded, the question appears with no figure and no error. What svg and
 * typeset give is inserted as markup, without escaping.
 */
const asked = (question: TestQuestion, lang: Lang) =>
  `<li>${globalThis.MathFigures?.svg(question.visual, lang) ?? ''}<span class="stem">${formulas().typeset(question.q)}</span> ${response(question, lang)}</li>`

function paperSection({ meta }: TestBundle, paper: TestPaper): string {
  const { name, date } = wordsIn(meta.lang)
  return `<section class="paper">
${heading(meta, paper.id)}
<p class="identity"><span>${name}: ${'_'.repeat(24)}</span><span>${date}: ${'_'.repeat(14)}</span></p>
<p class="instructions">${escaped(instructions(paper, meta.lang))}</p>
<ol>
${paper.questions.map(question => asked(inPrint(question), meta.lang)).join('\n')}
</ol>
</section>`
}

/**
 * The letter comes from finding the correct answer among the options by exact match, so it must
 * equal one of them character for character: a match in third place gives C. Questions without
 * options show a dash.
 */
function keySection({ meta }: TestBundle, { id, questions }: TestPaper): string {
  const { question, option, answer, working } = wordsIn(meta.lang)
  const row = (cells: readonly string[], tag: 'th' | 'td') =>
    `<tr>${cells.map(cell => `<${tag}>${formulas().typeset(cell)}</${tag}>`).join('')}</tr>`
  return `<section>
${heading(meta, id, true)}
<table>
<thead>${row([question, option, answer, working], 'th')}</thead>
<tbody>
${questions
  .map(inPrint)
  .map(({ opts, correct, why }, place) =>
    row([String(place + 1), opts.length ? 'ABCD'[opts.indexOf(correct)] : '—', correct, why], 'td'),
  )
  .join('\n')}
</tbody>
</table>
</section>`
}

export const studentHTML = (bundle: TestBundle, paper: TestPaper): string =>
  page(`${wordsIn(bundle.meta.lang).student} ${paper.id}`, bundle.meta.lang, paperSection(bundle, paper))

/**
 * All papers share one page, so the styles are included once, while each section keeps its own
 * heading and student id.
 */
export function combinedHTML(bundle: TestBundle): string {
  const { lang, students } = bundle.meta
  const sections = bundle.papers.map(paper => paperSection(bundle, paper))
  return page(`${students} ${wordsIn(lang).paper}`, lang, sections.join('\n'))
}

export function answerKeyHTML(bundle: TestBundle): string {
  const sections = bundle.papers.map(paper => keySection(bundle, paper))
  return page(wordsIn(bundle.meta.lang).key, bundle.meta.lang, sections.join('\n'))
}
