/*
 * Turns a bundle of papers into one file, either a PDF or a zip of HTML pages, and hands it to the
 * device. deliverPapers runs the steps in order: choose the format, build the file, name it,
 * deliver it, report completion, and return the bundle with facts about the file added. The PDF
 * comes from a renderer found on globalThis, while the pages are built here from the HTML
 * functions. A failure while building or delivering rejects before completion is reported.
 */
import { base64, offerDownload } from '../common/files'
import { say, type Text } from '../common/text'
import type { TestBundle } from './bundle'
import { answerKeyHTML, combinedHTML, studentHTML } from './html'
import { report, turn } from './progress'
import type { Meta, TestRequest } from './request'
import { zip } from './zip'

export type TestDownload = TestBundle & {
  filename: string
  bytes: number
  fileCount: number
  format: 'pdf' | 'zip'
  answerKey: boolean
  delivery: 'android' | 'browser'
  /** What whoever prints the file should know. */
  printing: Text
}

type Format = TestDownload['format']

const megabyte = 1024 * 1024
const addressKept = 60_000

/** What the Android app around the page takes. */
const bridges = {
  pdf: { save: 'savePdf', megabytes: 30 },
  zip: { save: 'saveZip', megabytes: 10 },
} as const

const oneSided: Text = [
  ' इन्हें काग़ज़ के एक ही ओर प्रिंट करें, नहीं तो दो बच्चों के प्रश्नपत्र एक ही पन्ने पर आ सकते हैं।',
  ' Print them on one side of the paper only, or two students’ papers may end up on one sheet.',
]

/** Makes one file of the papers, or of their answers, and hands it to the device. */
export async function deliverPapers(bundle: TestBundle, request: TestRequest): Promise<TestDownload> {
  // Whatever isn't 'zip', a missing format included, becomes a PDF.
  const format: Format = request.format === 'zip' ? 'zip' : 'pdf'
  const answerKey = Boolean(request.answerKey)
  const pages = format === 'zip' ? await htmlPages(bundle, request) : undefined
  const file = pages ? await zip(pages, request) : await pdf(bundle, request)
  const filename = nameOf(bundle.meta, format, answerKey)
  const delivery = await deliver(file, filename, bundle.meta, format)
  report(request, 'complete', 1, 1, { filename })
  // The advice matters only where several children's papers share one file, so an answer key or a
  // single paper goes without it.
  const printing = answerKey || bundle.papers.length === 1 ? '' : oneSided
  return { ...bundle, filename, bytes: file.size, fileCount: pages?.length ?? 1, format, answerKey, delivery, printing }
}

async function htmlPages(bundle: TestBundle, request: TestRequest) {
  // The two extra steps are the answer key and the combined page: three papers make a total of 5.
  const total = bundle.papers.length + 2
  const pages: { name: string; text: string }[] = []
  for (const paper of bundle.papers) {
    pages.push({ name: `student-${paper.id}.html`, text: studentHTML(bundle, paper) })
    report(request, 'pages', pages.length, total)
    // With ten papers this waits twice, after the 4th and the 8th.
    if (pages.length % 4 === 0) await turn()
  }
  pages.push({ name: 'answer-key.html', text: answerKeyHTML(bundle) })
  await turn()
  pages.push({ name: 'combined-all-students.html', text: combinedHTML(bundle) })
  report(request, 'pages', total, total)
  return pages
}

async function pdf(bundle: TestBundle, { answerKey, onProgress, signal }: TestRequest): Promise<Blob> {
  const renderer = globalThis.VondraPDF
  if (!renderer?.create)
    throw new Error(
      say(
        [
          'PDF बनाने वाला भाग अभी तैयार नहीं हुआ। ऐप दोबारा खोलें।',
          'The PDF renderer has not loaded. Please reopen the app.',
        ],
        bundle.meta.lang,
      ),
    )
  const file = await renderer.create(bundle, { answerKey: Boolean(answerKey), onProgress, signal })
  if (!(file instanceof Blob) || !file.size) throw new Error('The PDF renderer did not produce a valid file.')
  // Only the first five bytes are read, not the whole file. A file shorter than that gives a
  // shorter text and fails the same test.
  const start = new TextDecoder().decode(await file.slice(0, 5).arrayBuffer())
  if (start !== '%PDF-') throw new Error('The PDF renderer returned an invalid PDF header.')
  return file
}

export function nameOf({ grade, chapters, level, lang, students }: Meta, format: Format, answerKey: boolean): string {
  // Whatever isn't an ASCII letter, digit, underscore or hyphen becomes a hyphen: chapters "a.b"
  // and "c d" give "a-b-c-d".
  const slug = chapters.join('-').replace(/[^\w-]/g, '-')
  const pupils = `${students}-student${students === 1 ? '' : 's'}`
  // The zip holds the answer key in either case, so only a PDF's name tells the two apart.
  const key = answerKey && format === 'pdf' ? '-answer-key' : ''
  return `vondra-class-${grade}-chapters-${slug}-${level}-${lang}-${pupils}${key}.${format}`
}

async function deliver(file: Blob, name: string, { lang }: Meta, format: Format): Promise<TestDownload['delivery']> {
  const { save, megabytes } = bridges[format]
  const app = globalThis.AndroidDownloads
  // The method itself is looked up, not just the bridge: an app with savePdf but no saveZip gets
  // PDFs, while zips go the browser's way.
  if (!app?.[save]) {
    offerDownload(file, name, addressKept)
    return 'browser'
  }
  // Checked before encoding, and only on the way to the app. A PDF of exactly 31,457,280 bytes
  // still passes.
  if (file.size > megabytes * megabyte)
    throw new Error(
      say(
        [
          `फ़ाइल ${megabytes} MB से बड़ी है। विद्यार्थियों या प्रश्नों की संख्या कम करें।`,
          `The file exceeds ${megabytes} MB. Choose fewer students or questions.`,
        ],
        lang,
      ),
    )
  app[save](name, await base64(file))
  return 'android'
}
