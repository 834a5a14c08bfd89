import { typed } from '../../formulas/atoms'
import type { Piece as FormulaPiece } from '../../formulas/parts'
import { formulas, isDrawable } from '../../formulas/show'
import { memory } from '../memory'
import type { FontRun } from './font-runs'
import { hardBlank, withHardBlanks } from './formula-runs'
import { type FormulaFont, type PdfFont, type PdfPages, rgb, short, written } from './pages'

// Text set line by line straight onto the page, for reports of thousands of pages: the generator's own layout keeps each
// word of a document as an object, and no school computer has room for so many.

export type Paragraph = {
  text: string
  size: number
  color: string
  bold?: boolean
  below?: number
  /** For what is in an answer: whether its formulas are drawn. */
  isQuestion?: boolean
}
type Style = Pick<Paragraph, 'size' | 'bold' | 'isQuestion'> & { isEndless?: boolean }

/** So many thousandths of its size nobody sees a sign aside; readers would still take it for a word of its own. */
const hair = 5

/** Letters as a font shapes them. */
type Shaped = { text: string; codes: readonly string[]; glyphs: ReturnType<PdfFont['encode']>[1] }

/** A piece of a word in one font, with the operators that write it; or a formula, with where it begins and what follows. */
type Piece = { font: PdfFont; operators: string } | { font: FormulaFont; from: number; to: number }
type Word = { pieces: readonly Piece[]; width: number; space: number }

/** A line that only needs its place. */
export type Line = {
  pieces: readonly Piece[]
  size: number
  color: string
  ascent: number
  height: number
  width: number
}

/** Letters with the signs that belong to them: they stay together where a word is too long for a line. */
const clusters = /.(?:\u094d\u200d?\P{M}|[\p{M}\u200d]){0,5}/gsu
/** Endless texts, which no game sends, could hold a new one at every place, and take minutes. These are soon all known. */
const shortClusters = /.\p{M}?/gsu
const clustersOf = (text: string, isEndless?: boolean): readonly string[] =>
  text.match(isEndless ? shortClusters : clusters) ?? [text]

export function typesetter(
  document: PdfPages,
  runs: (text: string) => FontRun[],
  lineHeight: number,
  fontOf: (formula: FormulaPiece, bold: boolean) => FormulaFont,
) {
  const known = memory<Word>()
  const clustersKnown = memory<Shaped>()
  const word = (text: string, style: Style) =>
    known(`${style.size}${style.bold ? 'b' : ''}${style.isEndless ? 'e' : ''} ${text}`, () => shaped(text, style))

  function encoded(font: PdfFont, text: string): Shaped {
    const [codes, found] = font.encode(text, [])
    const glyphs = found.map(glyph => (Math.abs(glyph.xOffset) < hair ? { ...glyph, xOffset: 0 } : glyph))
    return { text, codes, glyphs }
  }

  /**
   * Hindi letters shape each other only within a cluster, and there are few of those. Where a sign is moved to its letter,
   * the clusters are written as one, or readers would see a gap behind it.
   */
  function partsOf(font: PdfFont, { text, ...run }: FontRun, isEndless?: boolean): readonly Shaped[] {
    if (run.font !== 'Hindi' && !isEndless) return [encoded(font, text)]
    const parts = clustersOf(text, isEndless).map(each => clustersKnown(font.id + each, () => encoded(font, each)))
    const glyphs = parts.flatMap(part => part.glyphs)
    if (!glyphs.some(({ xOffset, yOffset }) => xOffset || yOffset)) return parts
    return [{ text, codes: parts.flatMap(part => part.codes), glyphs }]
  }

  /** A word with the space behind it, which takes no room at the end of a line. Blanks within it are found as any other. */
  function shaped(text: string, { size, bold, isEndless }: Style): Word {
    let width = 0
    let space = 0
    const found = runs(`${text.replaceAll(hardBlank, ' ')} `)
    const pieces = found.map((run, place) => {
      const font = document.provideFont(run.font, Boolean(bold), false)
      const isLast = place === found.length - 1
      const parts = partsOf(font, run, isEndless)
      const glyphs = parts.flatMap(part => part.glyphs)
      for (const { xAdvance } of glyphs) width += (xAdvance * size) / 1000
      if (isLast) space = (glyphs[glyphs.length - 1].xAdvance * size) / 1000
      const operators = parts.map(({ text, codes, glyphs }) => {
        const mark = font.markOf(codes, glyphs, text)
        return mark ? `${mark} ${written(codes, glyphs, size)}EMC ` : written(codes, glyphs, size)
      })
      return { font, operators: operators.join('') }
    })
    return { pieces, width: width - space, space }
  }

  /** The lines of a paragraph, broken between words. */
  function lines({ text, color, ...given }: Paragraph, room: number): Line[] {
    const style = { ...given, isEndless: !(given.isQuestion ?? isDrawable(text)) }
    const found: Line[] = []
    for (const source of text.split(/\r\n|\r|\n/)) {
      let row: Word[] = []
      let width = 0
      const end = () => {
        found.push(lineOf(row, width, style.size, color))
        row = []
        width = 0
      }
      for (const next of wordsOf(source, style, room)) {
        if (row.length && width + next.width > room) end()
        row.push(next)
        width += next.width + next.space
      }
      end()
    }
    return found
  }

  function wordsOf(source: string, style: Style, room: number): readonly Word[] {
    if (!style.isQuestion || !formulas().mayHoldFormula(source)) return plainWords(source.split(' '), style, room)
    return formulas()
      .partsOf(source)
      .flatMap(part => {
        if (part.kind === 'formula') return formulaWords(part.pieces, style, room)
        const words = withHardBlanks(part).split(' ')
        return words.flatMap(text => asOne(plainWords(text.split(hardBlank), style, room), room))
      })
  }

  const plainWords = (texts: readonly string[], style: Style, room: number) =>
    texts.flatMap(text => fitting(text, style, room)).map(text => word(text, style))

  function formulaWords(pieces: readonly FormulaPiece[], style: Style, room: number): readonly Word[] {
    const { space } = word('', style)
    return pieces.flatMap((piece, place) => {
      const font = fontOf(piece, Boolean(style.bold))
      const width = font.widthOfString('', style.size)
      if (width > room) return plainWords([typed(piece.row)], style, room)
      const isJoined = pieces[place + 1]?.isApart === false
      return { pieces: [{ font, from: 0, to: 0 }], width, space: isJoined ? 0 : space }
    })
  }

  /** Words that stay on one line, if one can hold them. */
  function asOne(words: readonly Word[], room: number): readonly Word[] {
    const { space } = words[words.length - 1]
    const width = words.reduce((sum, each) => sum + each.width + each.space, -space)
    return width > room ? words : [{ pieces: words.flatMap(each => each.pieces), width, space }]
  }

  /** A word too long for a line falls into pieces that fit. */
  function fitting(text: string, style: Style, room: number): string[] {
    if (word(text, style).width <= room) return [text]
    const parts = ['']
    let taken = 0
    for (const cluster of clustersOf(text, style.isEndless)) {
      const { width } = word(cluster, style)
      if (taken + width > room) {
        parts.push('')
        taken = 0
      }
      parts[parts.length - 1] += cluster
      taken += width
    }
    return parts.filter(Boolean)
  }

  function lineOf(row: readonly Word[], width: number, size: number, color: string): Line {
    let to = 0
    const pieces = row.flatMap(each => {
      const from = to
      to += each.width + each.space
      return each.pieces.map(piece => ('from' in piece ? { ...piece, from, to } : piece))
    })
    const fonts = [...new Set(pieces.map(({ font }) => font))]
    const ascent = Math.max(...fonts.map(font => (font.ascender * size) / 1000))
    const height = Math.max(...fonts.map(font => font.lineHeight(size))) * lineHeight
    return { pieces, size, color, ascent, height, width: width - row[row.length - 1].space }
  }

  function write({ pieces, size, color, ascent }: Line, x: number, y: number): void {
    const start = (from: number) => `BT ${rgb(color)} rg 1 0 0 -1 ${short(x + from)} ${short(y + ascent)} Tm`
    let font: PdfFont | undefined
    let operators = start(0)
    for (const piece of pieces) {
      if ('from' in piece) {
        document.addContent(`${operators} ET`)
        const above = ascent - (piece.font.ascender * size) / 1000
        piece.font.draw(document, { x: x + piece.from, y: y + above, size, color })
        operators = start(piece.to)
        font = undefined
        continue
      }
      if (piece.font !== font) {
        font = piece.font
        document.page.fonts[font.id] ??= font.ref()
        operators += ` /${font.id} ${size} Tf`
      }
      operators += piece.operators
    }
    document.addContent(`${operators} ET`.replace(/>\]TJ \[</g, '')) // what stands side by side is written at once
  }

  const rule = (x: number, y: number, length: number, color: string) =>
    document.addContent(`${rgb(color)} RG 0.4 w ${short(x)} ${short(y)} m ${short(x + length)} ${short(y)} l S`)

  return { lines, write, rule }
}
