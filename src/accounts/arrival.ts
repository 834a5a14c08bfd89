import { speak } from '../common/dom'
import { store } from '../common/storage'
import { gameLanguage } from './language'
import { keptAccount } from './link/identity'

// Runs before the page is drawn, so that it opens as it will stay: who played here last decides what it begins with.
const player = keptAccount()
document.documentElement.dataset.player = player?.role ?? 'unknown'
addEventListener('load', () => {
  if (!globalThis.SchoolGame) delete document.documentElement.dataset.player // nobody will tell who plays
})
// On a slow line the other scripts come many seconds after the page: it speaks its visitor's language until then, too.
const speakOwn = () => {
  const lang = gameLanguage()
  speak(lang)
  ;(document.getElementById('language') as HTMLSelectElement).value = lang
}
document.addEventListener('readystatechange', speakOwn, { once: true })

/** Whoever has to sign in first need not wait for the game. The page's head asks already, before all its scripts. */
async function meet() {
  const answer = await fetch('/api/school/me')
  await answer.text() // unread, it would hold its connection
  if (answer.status !== 401 || keptAccount()) return // in another tab someone may have signed in meanwhile
  const lang = gameLanguage()
  store('vondra:language', lang)
  location.replace(`/school?accountType=individual&lang=${lang}`)
}
if (!player) meet().catch(() => {}) // the game itself knows what to do without an answer
