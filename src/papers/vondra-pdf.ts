/*
 * Turns a bundle of papers, or its answer key, into one PDF. create checks the bundle and chooses
 * between a worker and this thread; local does the writing in either case. The worker calls create
 * again on its side, where isInWorker sends it straight to local.
 */
import type { TestBundle } from './bundle'
import { bring } from './pdf/files'
import { assetLoader, isInWorker, paperFiles, writePdf } from './pdf/generator'
import { check, paperDocument } from './pdf/paper-document'
import { inWorker } from './pdf/worker'
import { type ProgressUpdate, progress } from './progress'

// Writes the papers of a class, or their answers, as one PDF on the device.

type Options = {
  answerKey?: boolean
  onProgress?(update: ProgressUpdate): void
  signal?: AbortSignal
  /** Writes the file on this thread, whatever the device offers. */
  forceMainThread?: boolean
}

const loadAssets = assetLoader(file => `Unable to load offline PDF asset ${file}`)

async function create(bundle: TestBundle, options: Options = {}): Promise<Blob> {
  check(bundle)
  const { answerKey, onProgress, forceMainThread } = options
  // Also the sign of life from the worker: this first progress reply is what `startedBy` waits
  // for. Without it, a later crash would make the page start over.
  onProgress?.(progress('pdf', 0, 100))
  const onPage = () => local(bundle, options)
  if (isInWorker) return onPage()
  const [script, ...scripts] = await bring(paperFiles, bundle.meta.lang)
  // Without a script to run or a Worker to run it, the page writes the file.
  if (!script || forceMainThread || typeof Worker === 'undefined') return onPage()
  return inWorker<ProgressUpdate>({
    script,
    scripts,
    job: { bundle, answerKey: Boolean(answerKey) },
    startedBy: 'progress',
    lost: 'PDF generation failed. Please try fewer questions per download.',
    onProgress,
    onPage,
  })
}

async function local(bundle: TestBundle, { answerKey, onProgress }: Options): Promise<Blob> {
  // The scale is shared out: 5 once the assets are loaded, up to 20 for laying out the papers, up
  // to 98 for writing. With 10 of 40 papers done it is 5 + round(3.75) = 9; half written is 20 +
  // 39 = 59.
  const tell = (completed: number, extra = {}) => onProgress?.(progress('pdf', completed, 100, extra))
  await loadAssets()
  tell(5)
  const definition = await paperDocument(bundle, Boolean(answerKey), (done, extra) =>
    tell(5 + Math.round((15 * done) / bundle.papers.length), extra),
  )
  const file = await writePdf(definition, fraction => tell(20 + Math.floor(78 * fraction)))
  tell(100)
  return file
}

const service = Object.freeze({ create, version: '1.0.0' })

export type PaperPdf = typeof service

globalThis.VondraPDF = service
