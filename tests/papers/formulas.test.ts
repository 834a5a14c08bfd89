/*
 * Draws formulas with the PDF code on pages that merely collect operators, and reads the result
 * back. One test turns the operators into marks with places and sizes, from which seen has to
 * recover the layout without knowing the text. The other takes the formulas of the whole
 * curriculum and compares the letters and signs that reach the web page and the paper with those
 * of the text.
 */
import { expect, test } from 'vitest'
import { typeset } from '../../src/formulas/markup'
import { read } from '../../src/formulas/read'
import { withSigns } from '../../src/formulas/signs'
import { type Family, fontRuns } from '../../src/papers/pdf/font-runs'
import { questionRuns } from '../../src/papers/pdf/formula-runs'
import type { Run } from '../../src/papers/pdf/generator'
import type { FormulaFont, PdfPages } from '../../src/papers/pdf/pages'
import { formulasSeen, type Mark, seen } from '../formulas/seen'
import { addScript, runScripts } from '../page-scripts'

const { page } = runScripts()
addScript(page, 'vondra-pdf-fonts.js')
// The scripts publish on the global object of their own context, so both values are handed over to
// this one before fontRuns is called.
globalThis.VONDRA_PDF_FONTS = page.VONDRA_PDF_FONTS
globalThis.Formulas = page.Formulas
const fonts = fontRuns(code => `No font has U+${code}`)
const { fontOf, set } = questionRuns(fonts)
const size = 100

/** What draws a formula, its letters written by their codes. */
function operatorsOf(formula: FormulaFont): string {
  const operators: string[] = []
  const pages: PdfPages = {
    page: { fonts: {} },
    provideFont: family => ({
      id: family,
      ascender: 0,
      lineHeight: () => 0,
      encode: letters => [
        Array.from(letters, letter => letter.codePointAt(0)?.toString(16).padStart(6, '0') ?? ''),
        Array.from(letters, () => ({ xAdvance: 0, advanceWidth: 0, xOffset: 0, yOffset: 0 })),
      ],
      markOf: () => '',
      ref() {},
    }),
    addPage() {},
    addContent: added => operators.push(added),
  }
  formula.draw(pages, { x: 0, y: 0, size, color: '#000000' })
  return operators.join(' ')
}

/**
 * Takes six digits at a time, as encode wrote them. Text without such a group gives an empty
 * string.
 */
const decoded = (written: string) =>
  String.fromCodePoint(...(written.match(/[0-9a-f]{6}/g) ?? []).map(code => Number.parseInt(code, 16)))

test.each(formulasSeen)('on paper %j looks like %j', (text, look) => {
  expect(seen(marksIn(operatorsOf(fontOf({ row: read(text), isApart: false }, false))))).toBe(look)
})

/** The letters, numbers and signs of a text, in whatever order they are drawn. */
const signsIn = (text: string) =>
  text
    .normalize('NFKC')
    .match(/[\p{L}\p{N}+−=×]/gu)
    ?.sort()
    .join('')
/**
 * A run in a named font carries its text itself. A formula run has to be drawn first, and its
 * letters stand between "Tm" and "ET".
 */
const onPaper = ({ text, font }: Run) =>
  typeof font === 'string'
    ? text
    : [...operatorsOf(font).matchAll(/Tm (.*?)ET/g)].map(([, each]) => decoded(each)).join('')
/**
 * The order matters. The first span inside a formula is emptied, then each data-t value is moved
 * out of its tag to count as text, and only then are the tags and entities removed, which would
 * otherwise take those values with them.
 */
const onPage = (text: string) =>
  typeset(text)
    .replace(/(<span class="formula">)<span>[^<]*/g, '$1')
    .replace(/ data-t="(.*?)"/g, '>$1<')
    .replace(/<.*?>|&\w+;/g, '')

test('whatever a formula of the curriculum says is drawn, on pages and on paper', () => {
  const classes = Object.values(page.VONDRA_BANKS ?? {}).flatMap(bank => Object.values(bank))
  const formulas = classes.flatMap(({ topics }) => topics.flatMap(topic => topic.formulas ?? []))
  // Without this count, banks that did not load would leave the loop empty and the test would
  // pass.
  expect(formulas).toHaveLength(2 * 420)
  for (const text of formulas.flatMap(({ formula, example }) => [formula, example]).map(withSigns)) {
    // The bounds of an integral are drawn at its sign, so the words around them are dropped from
    // what is expected. signsIn sorts the signs and folds raised and lowered ones, so this
    // compares what is drawn and not where.
    const said = signsIn(text.replace(/∫ from (.) to (.) of|(.) से (.) तक ∫/g, '$1$2$3$4').replace('ᵧ', 'y'))
    expect(signsIn(onPage(text)), text).toBe(said)
    expect(signsIn(set(text).map(onPaper).join('')), text).toBe(said)
  }
})

/** Letters and strokes as their operators place them, down from the top of the page. */
const marksIn = (operators: string): Mark[] =>
  (operators.match(/BT .*?ET|\S+ \S+ m .*?S/g) ?? []).flatMap(drawing => {
    // Letters come with font, size, left edge and baseline. A drawing without a font does not
    // match and is taken as a stroke.
    const [, font, size, left, line, written] = drawing.match(/(\w+) (\S+) Tf 1 0 0 -1 (\S+) (\S+) Tm (.*)/) ?? []
    return font ? letters(font as Family, Number(size), Number(left), Number(line), written) : stroke(drawing)
  })

function letters(font: Family, size: number, left: number, line: number, written: string): Mark[] {
  const sign = decoded(written)
  const right = left + fonts.width({ text: sign, font }, false) * size
  return sign ? [{ sign, left, right, middle: line - 0.3 * size, size }] : []
}

/** A bar, or a root that ends in one; anything else is a bracket, which begins at the side that it opens to. */
function stroke(drawing: string): Mark[] {
  const points = [...drawing.matchAll(/(-?[\d.]+) (-?[\d.]+)/g)].map(([, x, y]) => ({ x: Number(x), y: Number(y) }))
  const [{ x: left }, next] = points
  const [from, to] = points.slice(-2)
  // The last two points decide: level, and going right by more than 25 at size 100. The short arm
  // of a square bracket is level too, but must stay below that.
  const isBar = from.y === to.y && to.x - from.x > size / 4
  if (!isBar) {
    // Two points make an upright line, a curve makes a round bracket, and the rest are square.
    // When the second point lies to the right of the first, the bracket closes.
    const [open, close] = points.length === 2 ? '||' : drawing.includes(' c ') ? '()' : '[]'
    return [{ sign: next.x > left ? close : open, left, right: left, middle: 0, size: 0 }]
  }
  const bar = { sign: '—', left: from.x, right: to.x, middle: to.y, size: 0 }
  // A root gives two marks, its hook up to where the bar begins and the bar itself, which seen
  // joins again. Their size of 0 keeps them from being read as raised or lowered.
  return points.length === 2 ? [bar] : [{ ...bar, sign: '√', left, right: from.x }, bar]
}
