/** The fonts that travel with a PDF, and which characters each of them draws. */
export type PdfFonts = {
  /** Font files by name, in base64. */
  vfs: Record<string, string>
  fonts: Record<Family, { normal: string; bold: string }>
  coverage: Record<Family, readonly number[]>
  /** How wide they are, in thousandths of the size, in the same order. */
  widths: Record<Family, Record<'normal' | 'bold', readonly number[]>>
}

export const families = ['Sans', 'Hindi', 'Math', 'Symbols', 'Emoji'] as const
export type Family = (typeof families)[number]

/** A piece of text in the font that can draw it. */
export type FontRun = { text: string; font: Family }

const joiner = '\u200d'
/** Signs that choose how others look or stand at a file's start; no font draws them. */
const unseen = /[\ufe0e\ufe0f\ufeff]/g
const isSpace = (character: string) => /[\n\r\t]/.test(character)
/** Signs that stand on the letter before them. */
const isMark = (character: string) => /[\u0300-\u036f\u20d0-\u20ff]/.test(character)

/**
 * The fonts as sets, made once for each document. `missing` says what is wrong with a text that no font draws; a document
 * without it holds what people typed, and shows a box.
 */
export function fontRuns(missing?: (code: string) => string, startOfJoiner: Family = 'Sans') {
  const fonts = globalThis.VONDRA_PDF_FONTS
  if (!fonts) throw new Error('The PDF fonts have not loaded.')
  const coverage = Object.fromEntries(families.map(family => [family, new Set(fonts.coverage[family])]))
  const known = new Map<string, Family | undefined>()
  const has = (family: Family, character: string) => coverage[family].has(character.codePointAt(0) ?? 0)

  function preferred(character: string): Family | undefined {
    const code = character.codePointAt(0) ?? 0
    const special =
      code >= 0x900 && code <= 0x97f
        ? 'Hindi'
        : code >= 0x1f000
          ? 'Emoji'
          : code >= 0x2070 && code <= 0x2bff
            ? 'Math'
            : undefined
    return special && has(special, character) ? special : families.find(family => has(family, character))
  }

  function fontOf(character: string): Family | undefined {
    if (!known.has(character)) known.set(character, preferred(character))
    return known.get(character)
  }

  /** What people typed. Boxes stand for a script without a font here: it mustn't cost the whole file. */
  const legible = (typed: string): string =>
    typed.replace(unseen, '').replace(/./gsu, character => {
      if (character === joiner || isSpace(character) || fontOf(character)) return character
      return /\p{M}/u.test(character) ? '' : '□'
    })

  function familyOf(character: string, previous: Family | undefined): Family {
    if (character === joiner) return previous ?? startOfJoiner
    // As wide as any other, and a sentence stays in one piece.
    if (character === ' ' && previous === 'Hindi') return previous
    const family = fontOf(character) ?? (isSpace(character) ? (previous ?? 'Sans') : undefined)
    if (!family) throw new Error(missing?.((character.codePointAt(0) ?? 0).toString(16).toUpperCase()))
    return family
  }

  /** The first font that draws all of these, so that they join. */
  const together = (text: string) => families.find(family => [...text].every(character => has(family, character)))

  function runs(value: unknown): FontRun[] {
    const found: FontRun[] = []
    const text = String(value ?? '')
    for (const character of (missing ? text : legible(text)).replace(/\u141f/g, '\u2044').replace(unseen, '')) {
      const last = found[found.length - 1]
      const font = familyOf(character, last?.font)
      if (last?.font === font) last.text += character
      else if (last && isMark(character)) joinMark(found, character, font)
      else found.push({ text: character, font })
    }
    return found.length ? found : [{ text: '', font: 'Sans' }]
  }

  /** A mark needs its letter in its own font: anywhere else it would stand beside it. The letters before it come along. */
  function joinMark(found: FontRun[], mark: string, own: Family) {
    const last = found[found.length - 1]
    const [letter] = last.text.match(/[A-Za-z]+$|.$/su) ?? ['']
    last.text = last.text.slice(0, last.text.length - letter.length)
    if (!last.text) found.pop()
    found.push({ text: letter + mark, font: together(letter + mark) ?? own })
  }

  const widths = new Map<string, ReadonlyMap<number, number>>()
  function widthsOf(family: Family, weight: 'normal' | 'bold') {
    const known = widths.get(family + weight)
    if (known) return known
    const own = fonts?.widths[family][weight] ?? []
    const found = new Map(fonts?.coverage[family].map((code, place) => [code, own[place]]))
    widths.set(family + weight, found)
    return found
  }

  /** About how wide a run is, in sizes of its letters: Hindi letters that join take a little less. */
  function width({ text, font }: FontRun, bold: boolean): number {
    const own = widthsOf(font, bold ? 'bold' : 'normal')
    let sum = 0
    for (const character of text) sum += own.get(character.codePointAt(0) ?? 0) ?? 0
    return sum / 1000
  }

  return { runs, together, legible, width }
}
export type FontRuns = ReturnType<typeof fontRuns>
