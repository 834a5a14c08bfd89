import type { Pair } from './text'

// What a page can do without at first, it fetches once its form is ready. Whoever asks for it earlier waits here.

/** Tells of each script that a page fetches after its form, once it has run or failed. Its template stands until then. */
const settled = 'later-script'

/**
 * Fetches those scripts, which run in their order. A browser keeps half a script as long as a whole one, so what comes
 * damaged comes once more past its memory: it is there when the page is loaded again.
 */
export function fetchLater(): void {
  const fetched = new Set<string>()
  const renew = async (address: string) => (await fetch(address, { cache: 'reload' })).text()
  addEventListener('error', ({ filename }) => {
    if (fetched.delete(filename)) renew(filename).catch(() => {})
  })
  for (const template of document.querySelectorAll<HTMLTemplateElement>('template.later'))
    for (const script of template.content.querySelectorAll('script')) {
      script.async = false // else the first to come runs first
      script.onload = script.onerror = () => {
        template.remove()
        dispatchEvent(new Event(settled))
      }
      document.head.append(script)
      fetched.add(script.src) // in a template it stands for no address yet
    }
}

/**
 * Settles as soon as one of them has brought what is looked for, and at the latest when each has run or failed. The page
 * itself is done later: it waits for its fonts and pictures too.
 */
export const untilThere = (isThere = () => false): Promise<void> =>
  new Promise(done => {
    const look = () => (isThere() || !document.querySelector('template.later')) && done()
    look()
    addEventListener(settled, look)
  })

export const questionsLoading: Pair = ['प्रश्न लोड हो रहे हैं…', 'Loading the questions…']
export const questionsLost: Pair = [
  'प्रश्न लोड नहीं हुए। पेज दोबारा खोलें।',
  'The questions could not load. Reload this page.',
]
