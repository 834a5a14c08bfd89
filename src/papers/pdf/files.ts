import { type Advice, type Lang, type Pair, say } from '../../common/text'
import { Cancelled } from '../progress'

// The files that only papers and reports need, the largest of the site. A page names each of them with its version, so it
// never gets one of another release, however long it stays open.

/** In milliseconds: how long nothing may come. A line may be as slow as it likes. */
const patience = 30_000

const advices = {
  connect: [
    'पहली बार PDF बनाने के लिए इंटरनेट चाहिए। इंटरनेट से जुड़कर फिर कोशिश करें।',
    'The first PDF on a device needs an internet connection. Connect and try again.',
  ],
  reload: ['Lumora अपडेट हो गया है। पेज दोबारा खोलें।', 'Lumora has been updated. Reload this page.'],
} satisfies Record<string, Pair>

/** The address by which the page names a file. */
export function addressOf(file: string): string {
  const named = document.querySelector(`[src^="${file}"], [href^="${file}"]`)
  return new URL(named?.getAttribute('src') ?? named?.getAttribute('href') ?? file, document.baseURI).href
}

/**
 * Brings files onto the device and gives their addresses, under which scripts and workers find them at once: while those
 * load, nobody hears whether anything comes.
 */
export async function bring(files: readonly string[], lang: Lang, signal?: AbortSignal): Promise<string[]> {
  const addresses = files.map(addressOf)
  if (location.protocol === 'file:') return addresses // they lie beside the page
  const ending = new AbortController()
  const end = () => ending.abort()
  let silence = setTimeout(end, patience)
  let isOutdated = false
  const read = async (address: string) => {
    const { status, headers, body } = await fetch(address, { signal: ending.signal })
    // Of another release the server has no scripts, and what it gives in their place is for nobody to keep.
    isOutdated ||= status === 404 || Boolean(headers.get('vary')?.includes('*'))
    if (status !== 200 || isOutdated) throw new Error(`There is no ${address}`)
    const reader = body?.getReader()
    while (reader && !(await reader.read()).done) {
      clearTimeout(silence)
      silence = setTimeout(end, patience)
    }
  }
  signal?.addEventListener('abort', end)
  try {
    await Promise.all(addresses.map(read))
  } catch {
    if (signal?.aborted) throw new Cancelled()
    if (isOutdated)
      await Promise.race([renewOfflineWorker().catch(() => {}), new Promise(done => setTimeout(done, patience))])
    const advice = isOutdated ? advices.reload : advices.connect
    throw Object.assign(new Error(say(advice, lang)), { advice }) satisfies Advice
  } finally {
    end()
    clearTimeout(silence)
    signal?.removeEventListener('abort', end)
  }
  navigator.serviceWorker?.ready.then(({ active }) => active?.postMessage('keep'))
  return addresses
}

/** The old one would open the old page once more. */
async function renewOfflineWorker() {
  const registration = await navigator.serviceWorker?.getRegistration()
  await registration?.update()
  const next = registration?.installing
  if (!next) return
  await new Promise<void>(done => {
    next.onstatechange = () => /activated|redundant/.test(next.state) && done()
  })
}
