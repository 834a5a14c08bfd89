import { base64, offerDownload } from '../../common/files'

const largest = 30 * 1024 * 1024
const kept = 30_000

/** Hands a finished file to the app around the page, or to the browser's downloads; not once `signal` has ended it. */
export async function saveFile(file: Blob, name: string, signal: AbortSignal): Promise<void> {
  const bridge = globalThis.AndroidDownloads
  const operation = name.endsWith('.pdf') ? 'savePdf' : 'saveCsv'
  if (typeof bridge?.[operation] === 'function') {
    if (file.size > largest) throw new Error('The file is too large for the app.')
    const content = await base64(file)
    if (!signal.aborted) bridge[operation](name, content)
    return
  }
  if (signal.aborted) return
  signal.addEventListener('abort', offerDownload(file, name, kept), { once: true })
}

/** Today in UTC, as file names carry it. */
export const today = (): string => new Date().toISOString().slice(0, 10)
