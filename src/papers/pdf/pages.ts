import type { Family } from './font-runs'

// Pages as operators are written onto them, and what is asked of their fonts, which measure in thousandths of the size.

type Glyph = { xAdvance: number; xOffset: number; yOffset: number; advanceWidth: number }

export type PdfFont = {
  id: string
  ascender: number
  lineHeight(size: number): number
  encode(text: string, features: readonly string[]): [codes: string[], glyphs: Glyph[]]
  /** Opens a mark with the text, where readers would take another one from its glyphs. */
  markOf(codes: readonly string[], glyphs: readonly Glyph[], text: string): string
  ref(): unknown
}

/** A formula, which the generator takes for a letter in a font of its own. */
export type FormulaFont = {
  ascender: number
  lineHeight(size: number): number
  widthOfString(text: string, size: number): number
  draw(document: PdfPages, place: { x: number; y: number; size: number; color: string }): void
}

export type PdfPages = {
  page: { fonts: Record<string, unknown> }
  provideFont(family: Family, bold: boolean, italics: false): PdfFont
  addPage(options: { size: readonly [width: number, height: number] }): void
  addContent(operators: string): void
}

export const short = (value: number): string => String(Math.round(value * 100) / 100)
const shift = (thousandths: number) => (Math.round(thousandths) ? String(-Math.round(thousandths)) : '')

export const rgb = (color: string): string =>
  [1, 3, 5].map(place => short(Number.parseInt(color.slice(place, place + 2), 16) / 255)).join(' ')

/** Signs above and below the line are lifted to their place, and the pen goes on where the font says. */
export function written(codes: readonly string[], glyphs: readonly Glyph[], size: number): string {
  let operators = ''
  let level = ''
  const flush = () => {
    if (level) operators += `[${level.replace(/></g, '')}]TJ `
    level = ''
  }
  for (const [place, { xAdvance, xOffset, yOffset, advanceWidth }] of glyphs.entries()) {
    const glyph = `${shift(xOffset)}<${codes[place]}>${shift(xAdvance - xOffset - advanceWidth)}`
    if (!yOffset) {
      level += glyph
      continue
    }
    flush()
    operators += `${short((yOffset * size) / 1000)} Ts[${glyph}]TJ 0 Ts `
  }
  flush()
  return operators
}
