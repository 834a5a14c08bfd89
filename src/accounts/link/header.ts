import { pageLang, write } from '../../common/dom'
import { fill, type Pair, say, type Text } from '../../common/text'
import { isLearner } from '../rules'
import { mark } from '../status'
import { type Account, keptAccount } from './identity'
import { isOf, QueueFailure, readPending } from './pending'
import { words } from './words'

type Kind = 'checking' | 'connected' | 'offline' | 'pending' | 'saved' | 'error'
type Status = { kind: Kind; key: keyof typeof words; pendingCount: number }

/** The account as this page holds it, and what its header tells of it. */
export const page = {
  account: null as Account | null,
  /** The service confirmed the account since the page opened, and nothing has spoken against it. */
  isConfirmed: false,
  /** From the moment someone presses sign-out, the page sends nothing else. */
  isSignedOut: false,
  /** Someone pressed sign-out, and the page waits to go. */
  isLeaving: false,
  status: { kind: 'checking', key: 'checking', pendingCount: 0 } as Status,
}

/** The account that may still send, unless someone signed out here. */
export const active = (): Account | null => (page.isSignedOut ? null : page.account)

/** Tells how things stand; a list of waiting results that can't be read is worse news than any. */
export function show(kind: Kind, key: Status['key']): void {
  const { account } = page
  try {
    const pendingCount = account ? readPending().filter(entry => isOf(entry, account)).length : 0
    const hasNone = key === 'pending' && !pendingCount // only the service is out of reach
    page.status = hasNone ? { kind: 'offline', key: 'offline', pendingCount } : { kind, key, pendingCount }
  } catch (failure) {
    const isCorrupt = failure instanceof QueueFailure && failure.code === 'QUEUE_CORRUPT'
    page.status = { kind: 'error', key: isCorrupt ? 'corruptQueue' : 'storageError', pendingCount: 0 }
  }
  render()
}

export const message = (): Pair => fill(words[page.status.key], { n: page.status.pendingCount })

export function render(): void {
  const { status } = page
  const lang = pageLang()
  // Who played here last is most likely back: the header begins as it will stay.
  const account = page.account ?? (status.kind === 'checking' ? keptAccount() : null)
  const isSchool = account?.role === 'school'
  const student = account?.student
  if (account) {
    document.documentElement.dataset.player = account.role
    set('schoolName', (account.role === 'individual' && student?.name) || account.name)
  } else if (page.isSignedOut) set('schoolName', '', undefined, false)
  // Without an account it says why, for the status line may be out of sight.
  const name = account ? (student?.name ?? account.name) : message()
  set('playerName', page.isLeaving ? words.signingOut : name)
  // Also when a sign-out has failed, and the page is still the one of who played here.
  if (isLearner(document.documentElement.dataset.player))
    set('schoolResultsLink', words.ownResults, `/student?results=1&lang=${lang}`)
  else set('schoolResultsLink', words.results, `/results?lang=${lang}`)
  set('schoolStudentsLink', words.students, `/students?lang=${lang}`, isSchool)
  set('platformOwnerLink', words.owner, `/owner?lang=${lang}`, account?.platformOwner === true)
  set('schoolLock', words.lock, undefined, isSchool)
  set('schoolLogout', words.logout)
  const line = set('cloudStatus', message())
  if (!line) return
  mark(line, status.kind)
  line.dataset.next = say(words.connected, lang)
}

/** Writes one element of the header; a page without it goes without. */
function set(id: string, text: Text, address?: string, isShown = true) {
  const element = document.getElementById(id)
  if (!element) return
  write(element, text)
  element.hidden = !isShown
  if (address && element instanceof HTMLAnchorElement) element.href = address
  return element
}
