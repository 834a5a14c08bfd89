/*
 * Checks a results report, then has a worker write its PDF or writes it on this thread. create
 * picks the place, and both ways end in local, which loads the assets and lets writeResults draw
 * the pages. Loaded as a worker, the same script answers the page's message through serve instead.
 * Cancelling is looked for between the steps, since a step that is under way doesn't stop by
 * itself.
 */
import { mostExported } from '../accounts/rules'
import type { ResultsReport } from '../accounts/staff/results-report'
import { numberLabel, say } from '../common/text'
import { bring } from './pdf/files'
import { assetLoader, isInWorker, reportFiles, writePdf } from './pdf/generator'
import { paper, reportWord, writeResults } from './pdf/results-document'
import { inWorker, serve } from './pdf/worker'
import { Cancelled } from './progress'

// Writes a school’s results as one PDF on the device; the same script does it in the background where it can.

type Options = {
  signal?: AbortSignal
  /** Hears a percentage. */
  onProgress?(percent: number): void
  /** Writes the file on this thread, whatever the device offers. */
  forceMainThread?: boolean
}

const loadAssets = assetLoader(() => 'Unable to load PDF asset')

function check({ signal }: Options) {
  if (signal?.aborted) throw new Cancelled()
}

async function create(report: ResultsReport, options: Options = {}): Promise<Blob> {
  const { school, attempts } = report ?? {}
  // Written as a negated range so that a missing list fails too: undefined >= 1 is false.
  if (!school?.id || !school.name || !(attempts?.length >= 1 && attempts.length <= mostExported))
    throw new Error(`A report needs a school and 1 to ${numberLabel(mostExported)} attempts.`)
  check(options)
  options.onProgress?.(0)
  // The listener just called may itself have aborted.
  check(options)
  const onPage = () => local(report, options)
  // Inside a worker the file is written right there, without starting another worker.
  if (isInWorker) return onPage()
  const [script, ...scripts] = await bring(reportFiles, report.lang, options.signal)
  if (!script || options.forceMainThread || typeof Worker === 'undefined') return onPage()
  return inWorker<number>({
    script,
    scripts,
    job: report,
    startedBy: 'ready',
    lost: 'Could not create the report PDF.',
    ...options,
    onPage,
  })
}

async function local(report: ResultsReport, options: Options): Promise<Blob> {
  check(options)
  await loadAssets()
  check(options)
  // The content is one empty text; the pages are filled by the callback given to writePdf.
  const definition = {
    pageMargins: [paper.side, paper.top, paper.side, paper.bottom] as const,
    info: {
      title: `${report.school.name} - ${say(reportWord, report.lang)}`,
      author: 'Tarvel',
      creator: 'Lumora school results',
    },
    defaultStyle: { font: 'Sans', fontSize: 10.5, lineHeight: 1.25, color: '#172541' } as const,
    content: [{ text: [] }],
  }
  const tell = (percent: number) => options.onProgress?.(percent)
  // writePdf's own progress is ignored, because writeResults already tells percentages up to 99.
  const file = await writePdf(
    definition,
    () => {},
    document => writeResults(document, report, () => check(options), tell),
  )
  check(options)
  tell(100)
  return file
}

const service = Object.freeze({ create })

export type ResultsPdf = typeof service

globalThis.SchoolResultsPDF = service

if (isInWorker)
  serve<ResultsReport>((report, reply) => {
    // Sent once the scripts are loaded and before the writing starts. From here on a crash of the
    // worker rejects on the page; before it, the page would write the file itself.
    reply({ type: 'ready' })
    // No signal reaches the worker, so its checks pass; the page cancels by terminating it.
    return local(report, { onProgress: value => reply({ type: 'progress', value }) })
  })
