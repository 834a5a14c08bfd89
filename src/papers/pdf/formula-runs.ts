import { typed } from '../../formulas/atoms'
import type { Piece } from '../../formulas/parts'
import { formulas } from '../../formulas/show'
import type { FontRun, FontRuns } from './font-runs'
import { type Box, boxes, type Stroke } from './formula-boxes'
import type { Run, RunStyle } from './generator'
import { type PdfPages, rgb, short, written } from './lines'

// Texts of questions as the generator sets them. It knows a formula as one letter in a font of its own, which measures and
// draws the whole.

/** What the generator and its pages ask of a font. */
export type DrawnFont = {
  ascender: number
  lineHeight(size: number): number
  widthOfString(text: string, size: number): number
  draw(document: PdfPages, place: { x: number; y: number; size: number; color: string }): void
}

/** No formula makes a line lower than others; what is higher keeps some distance to the next. */
const [usualUp, usualDown, distance] = [1.069, 0.293, 0.08]
const strokeWidth = { normal: 0.055, bold: 0.08 }

/** Stands for a formula where the generator looks for the ends of words, and says whether the line may end behind it. */
const letter = 'x'
const mayBreak = '\u200b'

const hex = (text: string) =>
  Array.from({ length: text.length }, (_, place) => text.charCodeAt(place).toString(16).padStart(4, '0')).join('')

function drawnFont({ width, up, down, marks }: Box, text: string, bold: boolean): DrawnFont {
  const ascent = Math.max(usualUp, up + distance)
  const descent = Math.max(usualDown, down + distance)
  return {
    ascender: ascent * 1000,
    lineHeight: size => (ascent + descent) * size,
    widthOfString: (_, size) => width * size,
    draw(document, { x, y, size, color }) {
      const line = y + ascent * size
      const at = (left: number, high: number) => `${short(x + left * size)} ${short(line - high * size)}`
      let operators = `/Span <</ActualText <feff${hex(text)}>>> BDC q ${rgb(color)} rg ${rgb(color)} RG ${short(size * strokeWidth[bold ? 'bold' : 'normal'])} w 1 j`
      for (const mark of marks) {
        if ('points' in mark) {
          operators += ` ${path(mark, at)} S`
          continue
        }
        const font = document.provideFont(mark.font, bold, false)
        document.page.fonts[font.id] ??= font.ref()
        const own = mark.size * size
        const letters = written(...font.encode(mark.text, []), own)
        operators += ` BT /${font.id} ${short(own)} Tf 1 0 0 -1 ${at(mark.x, mark.y)} Tm ${letters}ET`
      }
      document.addContent(`${operators} Q EMC`)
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

  const drawn = ({ row }: Piece, bold: boolean) => drawnFont(layouts[+bold](row), typed(row), bold)

  /** The runs of a text, with its formulas drawn. */
  function set(text: string, style: RunStyle = {}): Run[] {
    const bold = Boolean(style.bold)
    const found: Run[] = []
    let plain = ''
    const flush = () => {
      if (plain) for (const run of runs(plain)) found.push({ ...run, ...style })
      plain = ''
    }
    for (const [place, line] of text.split('\n').entries()) {
      if (place) plain += '\n'
      for (const { text, pieces, isDrawn } of formulas().partsOf(line)) {
        if (!isDrawn) plain += pieces ? text.replace(/ /g, '\u00a0') : text
        else
          for (const [number, piece] of (pieces ?? []).entries()) {
            if (piece.isApart) plain += ' '
            else if (number) found[found.length - 1].text += mayBreak
            flush()
            const own = isDrawn ? [] : runs(typed(piece.row))
            if (own.length === 1) found.push({ ...own[0], ...style, noWrap: true })
            else found.push({ text: letter, font: drawn(piece, bold), ...style })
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
  function inColumns(text: string, room: number): string {
    return text
      .split('\n')
      .map(line => {
        const options = formulas().optionsIn(line)
        if (!options || widthOf(set(line)) <= room) return line
        const pairs = [options.slice(0, 2), options.slice(2)].map(pair => pair.join('   '))
        return (pairs.every(pair => widthOf(set(pair)) <= room) ? pairs : options).join('\n')
      })
      .join('\n')
  }

  return { drawn, set, widthOf, inColumns }
}
