import { speak } from '../common/dom'
import { gameLanguage } from './language'
import { keptAccount } from './link/identity'

// Runs before the page is drawn, so that it opens as it will stay: who played here last decides what it begins with.
document.documentElement.dataset.player = keptAccount()?.role ?? 'unknown'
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
