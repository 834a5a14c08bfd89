import { h, write } from '../common/dom'
import { incomplete, loadAgain, loading, lostScripts, whileLoading } from '../common/incomplete'
import { store } from '../common/storage'
import { gameLanguage, speakAtOnce } from './language'
import { keptAccount } from './link/identity'
import { mark } from './status'

// Runs before the page is drawn, so that it opens as it will stay: who played here last decides what it begins with.
const player = keptAccount()
const { dataset } = document.documentElement
dataset.player = player?.role ?? 'unknown'
speakAtOnce(gameLanguage, '#language')

const lost = lostScripts()
// The button that starts the game tells that it still loads: in sight wherever the page stands, and nothing moves.
whileLoading(() => {
  const start = document.getElementById('start')
  if (!start) return
  const { hi = '', en = '' } = start.dataset
  write(start, loading)
  addEventListener('DOMContentLoaded', () => write(start, [hi, en]))
})
addEventListener('DOMContentLoaded', () => {
  if (dataset.session === 'none') return // the sign-in form is on its way
  if (!globalThis.SchoolGame) delete dataset.player // nobody will tell who plays
  const isWhole = globalThis.SchoolGame && globalThis.VondraGame
  const missing = lost()
  if (isWhole && !missing.length) return
  const line = h('p', { className: 'status' }, h('span', {}, incomplete), ' ', loadAgain(missing))
  mark(line, 'error')
  document.getElementById('home')?.prepend(line)
})

/** Whoever has to sign in first need not wait for the game. The page's head asks already, before all its scripts. */
async function meet() {
  const answer = await fetch('/api/school/me')
  await answer.json() // unread, it would hold its connection; a login portal's page fails here
  if (answer.status !== 401 || keptAccount()) return // in another tab someone may have signed in meanwhile
  dataset.session = 'none'
  const lang = gameLanguage()
  store('vondra:language', lang)
  location.replace(`/school?accountType=individual&lang=${lang}`)
}

if (!player) {
  if (!navigator.serviceWorker?.controller) dataset.session = 'asked' // else the game is here already
  meet()
    .catch(() => {}) // the game itself knows what to do without an answer
    .then(() => dataset.session === 'asked' && delete dataset.session)
}
