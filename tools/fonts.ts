import { readFile } from 'node:fs/promises'
import { create } from 'fontkit'
import subset from 'subset-font'
import { type Family, families, type PdfFonts } from '../src/papers/pdf/font-runs'
import { kept } from './kept'

// The fonts that travel with every PDF, cut down to what papers and reports can hold, as one script.

type Source = {
  folder: string
  file: string
  hasBold?: true
  /** The characters it is asked for, as ranges of code points; it gives those that it has. */
  ranges: string
}

const sources: Record<Family, Source> = {
  // Latin with its accents, Greek, small raised and lowered letters, punctuation, currencies, fractions
  Sans: {
    folder: 'noto-sans',
    file: 'NotoSans',
    hasBold: true,
    ranges: '20-7e a0-17f 1cd-1dc 2b0-3ff 1d2c-1dbf 1e00-1eff 2000-218f 2212 2c7c',
  },
  Hindi: {
    folder: 'noto-sans-devanagari',
    file: 'NotoSansDevanagari',
    hasBold: true,
    ranges: '20-7e b7 900-97f 200c-200d 20b9 25cc',
  },
  // Letters too, since a sign above one, such as the arrow of a vector, joins it only in the same font.
  Math: { folder: 'noto-sans-math', file: 'NotoSansMath', ranges: '20-7e 300-36f 20d0-23ff 25a0-27ff 1d4b8' },
  Symbols: { folder: 'noto-sans-symbols-2', file: 'NotoSansSymbols2', ranges: '2300-2bff' },
  Emoji: { folder: 'noto-emoji', file: 'NotoEmoji', ranges: '2300-2bff 1f300-1faff' },
}

/** Each sign beyond the letters comes from the first font that draws it; text in Hindi keeps its own. */
const shared = (family: Family, code: number) => family === 'Hindi' || code <= 0x36f

/** The script with the fonts, and their licences. */
export async function pdfFonts(): Promise<{ script: string; licences: string }> {
  const made = await kept([JSON.stringify([families, sources]), ...(await fontTools())], async () =>
    Buffer.from(JSON.stringify(await cutFonts())),
  )
  return JSON.parse(String(made))
}

/** What decides, beside the choice of characters, how a font comes out: the packages, and the code in this folder. */
export const fontTools = () =>
  Promise.all(['package-lock.json', 'tools/fonts.ts', 'tools/web-fonts.ts'].map(file => readFile(file)))

async function cutFonts() {
  const vfs: PdfFonts['vfs'] = {}
  const fonts = {} as PdfFonts['fonts']
  const coverage = {} as Record<Family, number[]>
  const widths = {} as PdfFonts['widths']
  const taken = new Set<number>()
  const licences = new Set<string>()
  for (const family of families) {
    const { folder, file, hasBold, ranges } = sources[family]
    const path = `node_modules/@expo-google-fonts/${folder}`
    const isWanted = within(ranges)
    const cut = async (style: string) => {
      const whole = await readFile(`${path}/${style}/${file}_${style}.ttf`)
      const codes = codesOf(whole).filter(code => isWanted(code) && (shared(family, code) || !taken.has(code)))
      return subset(whole, String.fromCodePoint(...codes), { targetFormat: 'truetype' })
    }
    const normal = await cut('400Regular')
    const bold = hasBold ? await cut('700Bold') : normal
    vfs[`${file}-Regular.ttf`] = normal.toString('base64')
    if (hasBold) vfs[`${file}-Bold.ttf`] = bold.toString('base64')
    fonts[family] = { normal: `${file}-Regular.ttf`, bold: `${file}-${hasBold ? 'Bold' : 'Regular'}.ttf` }
    coverage[family] = codesOf(normal)
    widths[family] = { normal: widthsOf(normal, coverage[family]), bold: widthsOf(bold, coverage[family]) }
    for (const code of coverage[family]) taken.add(code)
    licences.add(await readFile(`${path}/LICENSE_FONT`, 'utf8'))
  }
  const table: PdfFonts = { vfs, fonts, coverage, widths }
  return { script: `globalThis.VONDRA_PDF_FONTS=${JSON.stringify(table)}`, licences: [...licences].join('\n\n') }
}

export function within(ranges: string) {
  const ends = ranges.split(' ').map(range => range.split('-').map(code => Number.parseInt(code, 16)))
  return (code: number) => ends.some(([first, last = first]) => code >= first && code <= last)
}

function fontOf(file: Buffer) {
  const font = create(file)
  if (!('characterSet' in font)) throw new Error('A font file must hold one font.')
  return font
}

export const codesOf = (file: Buffer): number[] => fontOf(file).characterSet

function widthsOf(file: Buffer, codes: readonly number[]): number[] {
  const font = fontOf(file)
  return codes.map(code => Math.round((font.glyphForCodePoint(code).advanceWidth * 1000) / font.unitsPerEm))
}
