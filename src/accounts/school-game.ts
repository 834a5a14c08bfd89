import { pageLang, speak } from '../common/dom'
import { identityKey } from '../common/storage'
import { say } from '../common/text'
import { heedSent, lastChance } from './link/delivery'
import { active, message, page, render, show } from './link/header'
import { pendingKey } from './link/pending'
import { report, reportPresence } from './link/reports'
import { comeBack, follow, lock, open, signOut } from './link/session'
import { putBack, saveResult, upload, uploadIn } from './link/upload'

// The game page's account: who plays, and the way of every finished game to the service.

const offlineRetry = 15

document.getElementById('schoolLogout')?.addEventListener('click', sendAndSignOut)
document.getElementById('schoolLock')?.addEventListener('click', () => ready.then(lock))
render()

const ready = open().then(isOpen => {
  if (!isOpen) return false
  if (page.isConfirmed) upload()
  else uploadIn(offlineRetry)
  reportPresence()
  return true
})

/**
 * Signs out once the results of this account have left; what can't be sent now waits here until it comes back. Meanwhile
 * the page says so, and nothing can be begun that would be lost.
 */
async function sendAndSignOut() {
  const player = active()
  rest(true)
  const isLeft = new Promise(done => addEventListener('pagehide', done, { once: true }))
  if (page.status.pendingCount)
    await Promise.race([upload(), isLeft, new Promise(done => setTimeout(done, lastChance))])
  const isLeaving = active() || !player ? await signOut() : true // else the page is on its way to sign-in
  if (!isLeaving) rest(false)
}

/** Lets everything on the page rest but the line that tells who plays, or frees it again. */
function rest(isLeaving: boolean) {
  page.isLeaving = isLeaving
  render()
  const name = document.getElementById('playerName')
  const button = document.getElementById('schoolLogout')
  for (let part = name?.parentElement; part && part.localName !== 'main'; part = part.parentElement)
    for (const other of part.parentElement?.children ?? []) if (other !== part) (other as HTMLElement).inert = isLeaving
  if (button instanceof HTMLButtonElement) button.disabled = isLeaving
  if (isLeaving) name?.setAttribute('tabindex', '-1')
  else name?.removeAttribute('tabindex')
  ;(isLeaving ? name : button)?.focus() // by ear one notices it too
}

addEventListener('storage', change => {
  heedSent(change)
  if (change.key === pendingKey) {
    show(page.status.kind, page.status.key)
    putBack(change)
  }
  if (change.key === identityKey) follow(change)
})
addEventListener('offline', () => {
  if (!active()) return
  page.isConfirmed = false
  show('offline', 'offline')
})
addEventListener('online', () => {
  if (page.isSignedOut) return
  upload()
  reportPresence()
})
document.addEventListener('visibilitychange', () => (document.hidden ? report(false) : reportPresence()))
addEventListener('pagehide', () => report(false))
addEventListener('pageshow', ({ persisted }) => persisted && comeBack())

const service = {
  /** Whether someone can play; settles once, and never fails. */
  ready,
  current: () =>
    page.account && !page.isLeaving ? (JSON.parse(JSON.stringify(page.account)) as typeof page.account) : null,
  saveResult,
  status: () => ({
    kind: page.status.kind,
    message: say(message(), pageLang()),
    pendingCount: page.status.pendingCount,
    cloudVerified: page.isConfirmed,
  }),
  setLanguage: (lang: unknown) => {
    speak(lang === 'en' ? 'en' : 'hi')
    render()
  },
}

export type AccountLink = typeof service

globalThis.SchoolGame = service
