import type { Pair } from './text'

/**
 * Settles as soon as one of the scripts that a page fetches after its form has brought what is looked for, and at the
 * latest when each of them has run or failed.
 */
export const untilThere = (isThere = () => false): Promise<void> =>
  new Promise(done => {
    const look = () => (isThere() || document.readyState === 'complete') && done()
    look()
    document.addEventListener('load', look, true) // of a script
    addEventListener('load', look) // of the page, which waits for them all
  })

export const questionsLoading: Pair = ['प्रश्न लोड हो रहे हैं…', 'Loading the questions…']
export const questionsLost: Pair = ['प्रश्न लोड नहीं हुए। फिर पेज खोलें।', 'The questions could not load. Reload this page.']
