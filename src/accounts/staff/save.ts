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
  const link = Object.assign(document.createElement('a'), {
    href: URL.createObjectURL(file),
    download: name,
    hidden: true,
  })
  document.body.append(link)
  link.click()
  link.remove()
  const release = () => URL.revokeObjectURL(link.href)
  setTimeout(release, kept)
  signal.addEventListener('abort', release, { once: true })
}

const base64 = (file: Blob): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ''))
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(file)
  })

/** Today in UTC, as file names carry it. */
export const today = (): string => new Date().toISOString().slice(0, 10)
