import { addressOf, lost } from './files'
import type { Family, PdfFonts } from './font-runs'
import type { FormulaFont, PdfPages } from './pages'

// The layer between our documents and the generator that lays them out.

type Margin = readonly [left: number, top: number, right: number, bottom: number]
export type RunStyle = { bold?: boolean; color?: string }
export type Run = { text: string; font: Family | FormulaFont } & RunStyle

/** What a document is made of, as the generator reads it. */
export type Block = {
  text?: readonly Run[]
  stack?: readonly Block[]
  columns?: readonly Block[]
  table?: {
    widths: readonly (number | string)[]
    headerRows?: number
    keepWithHeaderRows?: number
    body: readonly (readonly Block[])[]
  }
  layout?: object | string
  canvas?: readonly object[]
  svg?: string
  width?: number | string
  columnGap?: number
  fontSize?: number
  alignment?: 'right'
  margin?: Margin
  unbreakable?: boolean
  pageBreak?: 'before'
}

export type PdfDefinition = {
  info: Record<string, string>
  pageMargins: Margin
  defaultStyle: { font: Family; fontSize: number; lineHeight: number; color: string }
  content: readonly Block[]
  footer?(page: number, pages: number): Block
}

type PdfStream = PdfPages & {
  on(event: 'data', act: (chunk: Uint8Array) => void): void
  on(event: 'end', act: () => void): void
  on(event: 'error', act: (error: unknown) => void): void
  end(): void
}

export type PdfGenerator = {
  setFonts(fonts: PdfFonts['fonts']): void
  addVirtualFileSystem(files: PdfFonts['vfs']): void
  setProgressCallback(tell: (fraction: number) => void): void
  createPdf(definition: object): { getStream(): Promise<PdfStream> }
}

export const pdfType = 'application/pdf'
const files = {
  pdfMake: 'pdf-generator.js',
  VONDRA_PDF_FONTS: 'vondra-pdf-fonts.js',
  Formulas: 'formulas.js',
} as const
const assets = Object.values(files)
/** What papers and reports are written with: first the script of their background worker, then what it loads. */
export const paperFiles: readonly string[] = ['vondra-pdf-worker.js', 'math-figures.js', ...assets, 'vondra-pdf.js']
export const reportFiles: readonly string[] = ['results-pdf.js', ...assets]

export const isInWorker = typeof document === 'undefined'

/** Loads them into the page, when it writes its first document itself; after a failure the next one tries again. */
export function assetLoader(failure: (file: string) => string): () => Promise<void> {
  const missing = () => (Object.keys(files) as (keyof typeof files)[]).filter(name => !globalThis[name])
  let loading: Promise<unknown> | undefined
  return async () => {
    if (!missing().length) return
    loading ??= Promise.all(missing().map(name => addScript(name, failure(files[name])))).finally(() => {
      loading = undefined
    })
    await loading
  }
}

const addScript = (name: keyof typeof files, failure: string) =>
  new Promise<void>((done, fail) => {
    const script = document.createElement('script')
    script.src = addressOf(files[name])
    script.onload = script.onerror = () => {
      if (globalThis[name]) return done()
      script.remove()
      fail(lost(failure))
    }
    document.head.append(script)
  })

/** Writes a document; `tell` hears which share of it stands, and `more` may add pages before it ends. */
export async function writePdf(
  definition: PdfDefinition,
  tell: (fraction: number) => void,
  more?: (document: PdfPages) => Promise<void>,
): Promise<Blob> {
  const { pdfMake: generator, VONDRA_PDF_FONTS: fonts } = globalThis
  if (!generator || !fonts) throw new Error('The PDF generator has not loaded.')
  generator.addVirtualFileSystem(fonts.vfs)
  generator.setFonts(fonts.fonts)
  generator.setProgressCallback(tell)
  const stream = await generator.createPdf({ pageSize: 'A4', compress: true, ...definition }).getStream()
  const chunks: Uint8Array[] = []
  const file = new Promise<Blob>((done, fail) => {
    stream.on('data', chunk => chunks.push(chunk))
    stream.on('error', fail)
    stream.on('end', () => done(new Blob(chunks as BlobPart[], { type: pdfType })))
  })
  await more?.(stream)
  stream.end()
  return file
}
