import { typed } from '../../formulas/atoms'
import type { Part, Piece } from '../../formulas/parts'
import { formulas } from '../../formulas/show'
import { memory } from '../memory'
import type { FontRun, FontRuns } from './font-runs'
import { type Box, boxes, type Stroke } from './formula-boxes'
import type { Run, RunStyle } from './generator'
import { type FormulaFont, type PdfFont, type PdfPages, rgb, short, written } from './pages'

// Texts of questions as the generator sets them. It knows a formula as one letter in a font of its own, which measures and
// draws the whole.

/** No formula makes a line lower than others; what is higher keeps some distance to the next. */
const [usualUp, usualDown, distance] = [1.069, 0.293, 0.08]
const strokeWidth = { normal: 0.055, bold: 0.08 }

/** Stands for a formula where the generator looks for the ends of words, and says whether the line may end behind it. */
const letter = 'x'
const mayBreak = '\u200b'

export const hardBlank = '\u00a0'
/** The text of a part, in which hard blanks hold together what stays on a line. */
export const withHardBlanks = (part: Part): string =>
  part.kind === 'word'
    ? part.text
    : part.pieces.map(({ row, isApart }) => (isApart ? ' ' : '') + typed(row).replace(/ /g, hardBlank)).join('')

const hex = (text: string) =>
  Array.from({ length: text.length }, (_, place) => text.charCodeAt(place).toString(16).padStart(4, '0')).join('')

/** The operators that write a text in a font. */
type Write = (font: PdfFont, text: string, size: number) => string

function formulaFont({ width, up, down, marks }: Box, text: string, bold: boolean, write: Write): FormulaFont {
  const ascent = Math.max(usualUp, up + distance)
  const descent = Math.max(usualDown, down + distance)
  let last: { size: number; operators: string; fonts: readonly PdfFont[] } | undefined

  /** All strokes and letters, seen from where the formula begins on its line. */
  function drawing(document: PdfPages, size: number) {
    const fonts: PdfFont[] = []
    const at = (x: number, y: number) => `${short(x * size)} ${short(-y * size)}`
    const operators = marks.map(mark => {
      if ('points' in mark) return `${path(mark, at)} S`
      const font = document.provideFont(mark.font, bold, false)
      fonts.push(font)
      const own = mark.size * size
      return `BT /${font.id} ${short(own)} Tf 1 0 0 -1 ${at(mark.x, mark.y)} Tm ${write(font, mark.text, own)}ET`
    })
    return { size, fonts, operators: operators.join(' ') }
  }

  return {
    ascender: ascent * 1000,
    lineHeight: size => (ascent + descent) * size,
    widthOfString: (_, size) => width * size,
    draw(document, { x, y, size, color }) {
      if (last?.size !== size) last = drawing(document, size)
      for (const font of last.fonts) document.page.fonts[font.id] ??= font.ref()
      const pen = `${rgb(color)} rg ${rgb(color)} RG ${short(size * strokeWidth[bold ? 'bold' : 'normal'])} w 1 j`
      const place = `1 0 0 1 ${short(x)} ${short(y + ascent * size)} cm`
      // Readers look for the text where its mark ends, so that must be before the place is given up.
      const marked = `/Span <</ActualText <feff${hex(text)}>>> BDC ${last.operators} EMC`
      document.addContent(`q ${place} ${pen} ${marked} Q`)
    },
  }
}

function path({ points, isArc }: Stroke, at: (x: number, y: number) => string): string {
  const [start, ...others] = points.map(([x, y]) => at(x, y))
  if (!isArc) return [`${start} m`, ...others.map(point => `${point} l`)].join(' ')
  const [[x, top], [bulge], [, foot]] = points
  const bend = bulge - (x - bulge) / 3 // so that the curve itself reaches the bulge
  return `${start} m ${at(bend, top + (foot - top) / 4)} ${at(bend, foot - (foot - top) / 4)} ${others[1]} c`
}

export function questionRuns({ runs, width }: FontRuns) {
  const measures = [false, true].map(bold => (run: FontRun) => width(run, bold))
  const layouts = measures.map(measure => boxes(runs, measure))

  // Formulas come again and again, above all those of short questions, and so do their letters.
  const formulasKnown = memory<FormulaFont>()
  const lettersKnown = memory<string>()
  const write: Write = (font, text, size) =>
    lettersKnown(`${font.id} ${size} ${text}`, () => written(...font.encode(text, []), size))
  const fontOf = ({ row }: Piece, bold: boolean) =>
    formulasKnown((bold ? 'b' : ' ') + typed(row), () => formulaFont(layouts[+bold](row), typed(row), bold, write))

  /** The runs of a text, with its formulas drawn. */
  function set(text: string, style: RunStyle = {}): Run[] {
    const found: Run[] = []
    let plain = ''
    const flush = () => {
      if (plain) for (const run of runs(plain)) found.push({ ...run, ...style })
      plain = ''
    }
    for (const [place, line] of text.split('\n').entries()) {
      if (place) plain += '\n'
      for (const [number, part] of formulas().partsOf(line).entries()) {
        if (number) plain += ' '
        if (part.kind !== 'formula') {
          plain += withHardBlanks(part)
          continue
        }
        for (const [number, piece] of part.pieces.entries()) {
          if (piece.isApart) plain += ' '
          else if (number) found[found.length - 1].text += mayBreak
          flush()
          found.push({ text: letter, font: fontOf(piece, Boolean(style.bold)), ...style })
        }
      }
    }
    flush()
    return found.length ? found : [{ text: '', font: 'Sans', ...style }]
  }

  /** How much room they need on one line, in sizes of their letters. */
  const widthOf = (found: readonly Run[]): number =>
    found.reduce((sum, { text, font, bold }) => {
      if (typeof font !== 'string') return sum + font.widthOfString(text, 1)
      return sum + measures[bold ? 1 : 0]({ text, font })
    }, 0)

  /** Four options that a text lists in a line: all stay side by side, or two and two, or each has its own line. */
  function inColumns(text: string, room: number, style?: RunStyle): string {
    return text
      .split('\n')
      .map(line => {
        const options = formulas().optionsIn(line)
        if (!options || widthOf(set(line, style)) <= room) return line
        const pairs = [options.slice(0, 2), options.slice(2)].map(pair => pair.join('   '))
        return (pairs.every(pair => widthOf(set(pair, style)) <= room) ? pairs : options).join('\n')
      })
      .join('\n')
  }

  return { fontOf, set, widthOf, inColumns }
}
