import { type Advice, type Lang, type Pair, say } from '../../common/text'
import { isWhole, sizeOf } from '../../common/whole'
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

/** Whether the script of a background worker was never answered: the page doesn't wait for it again. */
let isUnanswered = false

const namer = (file: string) => document.querySelector<HTMLElement>(`[src^="${file}"], [href^="${file}"]`)

/** The address by which the page names a file. */
export function addressOf(file: string): string {
  const named = namer(file)
  return new URL(named?.getAttribute('src') ?? named?.getAttribute('href') ?? file, document.baseURI).href
}

/** A failure that asks for a connection. */
export const lost = (message: string): Advice => Object.assign(new Error(message), { advice: advices.connect })

/**
 * Brings files onto the device and gives their addresses, under which scripts and workers find them at once: while those
 * load, nobody hears whether anything comes. The first is a background worker's own script, which some filters never let
 * through: if it alone is missing, its address is empty, and the page does the work.
 */
export async function bring(files: readonly string[], lang: Lang, signal?: AbortSignal): Promise<string[]> {
  const addresses = files.map(addressOf)
  if (location.protocol === 'file:') return addresses // they lie beside the page
  const ending = new AbortController()
  const end = () => ending.abort()
  let silence = setTimeout(end, patience)
  const hear = () => {
    clearTimeout(silence)
    silence = setTimeout(end, patience)
  }
  let isOutdated = false
  /** Reads a file to its end, and tells whether it is what was sent, with so many bytes. */
  const read = async (file: string, cache: RequestCache, sent: number) => {
    const answer = await fetch(addressOf(file), { signal: ending.signal, cache })
    // Of another release the server has no scripts, and what it gives in their place is for nobody to keep.
    const isGone = answer.status === 404 || Boolean(answer.headers.get('vary')?.includes('*'))
    isOutdated ||= isGone
    if (isGone) throw new Error(file)
    return isWhole(answer, await sizeOf(answer, hear), sent)
  }
  const get = async (file: string) => {
    // Browsers keep a wrong file as long as a right one, so it is asked for once more, past them. Then it may be shorter:
    // some hosts shorten scripts, and one that is cut off doesn't run.
    const size = Number(namer(file)?.dataset.size ?? 0)
    if (!(await read(file, await wayTo(file), size)) && !(await read(file, 'reload', 0))) throw new Error(file)
  }
  signal?.addEventListener('abort', end)
  try {
    const [script, ...others] = files
    const hasScript =
      !isUnanswered &&
      get(script).then(
        () => true,
        () => false,
      )
    await Promise.all(others.map(get))
    if (!(await hasScript)) addresses[0] = ''
    isUnanswered ||= ending.signal.aborted && !signal?.aborted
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

/**
 * Some browsers end an offline worker after half a minute, and with it whatever comes through it. It leaves these files
 * to the browser unless they are asked for in the usual way, so that is kept for those it has.
 */
const wayTo = async (file: string): Promise<RequestCache> => {
  const isKept = await globalThis.caches?.match(addressOf(file)).catch(() => undefined)
  return isKept ? 'default' : 'force-cache'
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
