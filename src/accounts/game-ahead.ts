import { pageLang } from '../common/dom'
import { ownScripts } from '../common/incomplete'
import { patience } from './protocol'

// While people type, the game can come: what its form needs, one file after the other, so that the line stays free.

let leaving = new AbortController()
let isWanted = true
let file: Promise<unknown> | undefined

/** Begins once the sign-in form can be used, which `opening` tells. */
export function bringGameAhead(opening?: Promise<unknown>): void {
  addEventListener('pageshow', async () => {
    leaving = new AbortController()
    isWanted = true
    const { signal } = leaving
    await opening
    delete document.documentElement.dataset.opening // the page's own font comes first
    bring(signal).catch(() => {}) // the game fetches what is missing
  })
  addEventListener('pagehide', () => leaving.abort())
}

async function bring(signal: AbortSignal) {
  const { connection } = navigator as { connection?: { saveData?: boolean } }
  if (connection?.saveData || (await navigator.serviceWorker?.getRegistration())) return // the game is kept here
  await document.fonts.ready
  const read = async (address: string) => (await fetch(address, { signal, priority: 'low' })).text()
  const game = new DOMParser().parseFromString(await read(`/?lang=${pageLang()}`), 'text/html')
  for (const { content } of game.querySelectorAll<HTMLTemplateElement>('template.game')) game.head.append(content)
  for (const address of ownScripts(game)) {
    if (!isWanted) return
    file = read(address)
    await file
  }
}

/** For who opens the game now: a file that breaks off would have to come again from its beginning. */
export async function untilFileIsThere(): Promise<void> {
  isWanted = false
  await Promise.race([file, new Promise(done => setTimeout(done, patience.usual))]).catch(() => {})
}
