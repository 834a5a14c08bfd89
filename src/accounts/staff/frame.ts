import { pageLang, write } from '../../common/dom'
import { ignoreDoubleTaps } from '../../common/double-taps'
import { type Advice, fill, type Text } from '../../common/text'
import { goOnFrom, returnFocus } from '../focus'
import { failureWords, timeLabel } from '../labels'
import { followLanguage } from '../language'
import { keepSignedIn } from '../link/identity'
import { endsElsewhere, finishSignOut, keptLeaver } from '../link/leaving'
import { patience, type Request, type RouteName } from '../protocol'
import { isLearner, isRecord } from '../rules'
import { exchange, identityOf, type Sending, ServiceFailure, ask as send } from '../service'
import { holdButton, type Kind, statusLine, tell } from '../status'
import { nextView, type Session, type Unlocking } from './unlocking'

// What the three staff pages have in common: their content is open for some minutes after the account's password was
// entered, and a lock leaves nothing of it on the page or under way.

export type StaffPage = {
  path: '/results' | '/students' | '/owner'
  words: Record<'checking' | 'locked' | 'lockedDone' | 'expired' | 'access' | 'changed', Text>
  at: {
    language: HTMLSelectElement
    heading: HTMLElement
    status: HTMLElement
    /** For accounts that may not use the page; without it they are sent away. */
    denied?: HTMLElement
    lockCard: HTMLElement
    unlockForm: HTMLFormElement
    password: HTMLInputElement
    unlock: HTMLButtonElement
    unlockError: HTMLElement
    content: HTMLElement
    access: HTMLElement
    lock: HTMLButtonElement
  }
  /** Access that ran out by the service's word keeps the page shut until the password is entered here. */
  shutsWhenOver?: true
  /** Without a told end of access, the one known before holds. */
  keepsEnd?: true
  admits(session: Session): boolean
  /** What a failure means on this page alone: no access, access run out, or a text of its own. */
  judge(failure: ServiceFailure): 'denied' | 'expired' | Text | undefined
}

export type Content = {
  /** Loads what the open page shows first. */
  open(): void
  /** The page was open at a check and stays so; what fails here fails the check. */
  renew?(): unknown
  /** Forgets and removes everything that only the open page may hold. */
  clear(): void
  /** Asks before a press locks the page; true when it must be pressed again. */
  asksToLock?(press: MouseEvent): boolean
}

const words = {
  ...failureWords,
  passwordWrong: ['पासवर्ड सही नहीं है। फिर प्रयास करें।', 'The password is incorrect. Please try again.'],
} as const

/** Whether the student accounts page is open to an account. */
export const managesStudents = ({ role, school }: Session): boolean =>
  !isLearner(role) && isRecord(school) && school.verified === true

const checkEvery = 30_000

export function staffFrame(page: StaffPage) {
  const { at } = page
  const { say: sayHere, unsay, sayMeanwhile, uncover } = statusLine(at.status)
  let content: Content
  let view: 'checking' | 'denied' | 'locked' | 'open' = 'checking'
  let school: { id: string; name: string } | undefined
  let latest: Session = {}
  const unlocking: Unlocking = { shut: false, end: 0, ahead: 0 }
  /** Ends everything that the open page has under way. */
  let work = new AbortController()
  /** The end of the access that was open here last, by which the service tells one from another. */
  let access: unknown
  /** Ends once no lock is on its way to the service: one that came late would undo the next unlocking. */
  let locking: Promise<unknown> | undefined
  let closing: ReturnType<typeof setTimeout> | undefined
  let polling: ReturnType<typeof setInterval> | undefined

  async function ask<Name extends RouteName>(
    route: Name,
    request: Request<Name>,
    { signal = work.signal, ...sending }: Pick<Sending, 'timeout' | 'signal' | 'changeNumber'> = {},
  ) {
    // Lists and downloads may take their time: the page says that they are coming.
    const timeout = route.startsWith('POST') || route === 'GET me' ? patience.usual : undefined
    const identity = route === 'GET me' ? {} : { school: school?.id }
    const { answer, now } = await exchange(route, request, { identity, timeout, signal, ...sending })
    if (signal.aborted) throw new ServiceFailure('cancelled')
    unlocking.ahead = Date.now() - now
    return answer
  }

  const say = (text: Text, kind?: Kind, line?: HTMLElement) =>
    line ? tell(line, text, kind ?? 'info') : sayHere(text, kind)

  function show(next: typeof view) {
    view = next
    at.content.hidden = view !== 'open'
    at.lockCard.hidden = view !== 'locked'
    if (at.denied) at.denied.hidden = view !== 'denied'
  }

  /** Leaves nothing of the open page, neither shown nor under way. */
  function close(next: Exclude<typeof view, 'open'>, text: Text) {
    clearTimeout(closing)
    work.abort()
    work = new AbortController()
    unlocking.end = 0
    const wasInside = at.content.contains(document.activeElement)
    content.clear()
    at.password.value = ''
    show(next)
    say(text)
    if (wasInside && next === 'locked') goOnFrom(at.lockCard.querySelector('h2'))
  }

  function lock(text: Text, untilPassword = false) {
    unlocking.shut ||= untilPassword
    close('locked', text)
  }

  /** Takes what the service says of the session, and opens or closes the page by it. */
  function apply(session: Session): unknown {
    const { id, name } = isRecord(session.school) ? session.school : {}
    if (!id) throw new Error('The session has no school.')
    globalThis.LumoraPresence?.setSession(session)
    if (school && school.id !== String(id)) close('checking', '')
    school = { id: String(id), name: String(name ?? '') }
    latest = session
    write(at.heading, school.name)
    // A page that is closed already is left alone: someone may be typing the password.
    if (!page.admits(session)) {
      if (!at.denied) leave('/student', { results: '1', lang: pageLang() })
      else if (view !== 'denied') close('denied', '')
      return
    }
    // An answer may come after a sign-out in another tab.
    const next = keptLeaver() ? 'locked' : nextView(session, unlocking, Date.now())
    if (next === 'locked') {
      if (view !== 'locked') lock(page.words.locked)
      return
    }
    if (next === 'expired') return lock(page.words.expired, page.shutsWhenOver)
    access = session.teacherUnlockExpiresAt
    stayOpen(next.until)
    if (view === 'open') return content.renew?.()
    show('open')
    say('')
    content.open()
  }

  function stayOpen(until: number) {
    if (page.keepsEnd) unlocking.end = until
    clearTimeout(closing)
    closing = setTimeout(() => lock(page.words.expired, true), until - Date.now())
    write(at.access, fill(page.words.access, { time: timeLabel(until, 'clock') }))
  }

  async function check() {
    try {
      await finishSignOut()
      const session = await ask('GET me', {})
      await apply(session)
      // The service never heard of the lock: whoever loads the page anew would find it open.
      const isOwed = unlocking.shut && session.teacherUnlocked && session.teacherUnlockExpiresAt === access
      if (isOwed && !at.unlock.disabled) await lockService()
      uncover()
    } catch (failure) {
      const isCutOff = failure instanceof ServiceFailure && ['network', 'timeout'].includes(failure.reason)
      // Where no account is turned away, the password may be tried.
      if (isCutOff && view === 'checking' && !at.denied) {
        show('locked')
        say(page.words.locked)
      }
      fail(failure, sayMeanwhile)
    }
  }

  /** Does what a failure calls for, or tells of it. */
  function fail(failure: unknown, explain = (text: Text) => say(text, 'error')) {
    if (!(failure instanceof ServiceFailure)) return explain((failure as Partial<Advice>)?.advice ?? words.failed)
    const { reason, status, code } = failure
    if (reason === 'cancelled') return
    if (code === 'AUTH_REQUIRED' || (status === 401 && code !== 'INVALID_CREDENTIALS')) return signIn()
    if (code === 'SCHOOL_CHANGED' || code === 'ACTOR_CHANGED') {
      close('checking', page.words.changed)
      check()
      return
    }
    const meaning = page.judge(failure)
    if (meaning === 'denied') return close('denied', '')
    if (meaning === 'expired' || code === 'TEACHER_LOCKED') return lock(page.words.expired)
    if (meaning) return explain(meaning)
    if (code === 'INVALID_CREDENTIALS') return explain(words.passwordWrong)
    if (status === 429) return explain(words.rateLimited)
    explain(reason === 'refused' ? words.failed : words.network)
  }

  function leave(path: string, query: Record<string, string>) {
    clearInterval(polling)
    close('checking', '')
    location.replace(`${path}?${new URLSearchParams(query)}`)
  }

  function signIn() {
    globalThis.LumoraPresence?.stop()
    leave('/school', { lang: pageLang(), next: `${page.path}?lang=${pageLang()}` })
  }

  async function unlock() {
    const password = at.password.value
    at.password.value = ''
    const release = holdButton(at.unlock)
    say('', 'error', at.unlockError)
    const { signal } = work
    try {
      await locking
      const session = await ask('POST reauth', { password }, { signal })
      if (keptLeaver()) keepSignedIn(session) // a sign-out that the service has not heard of is taken back
      close('locked', '') // ends a check from before, which would lock the page again
      unlocking.shut = false
      apply(session)
      if (view === 'open') goOnFrom(at.content.querySelector('h2'))
    } catch (failure) {
      fail(failure, text => say(text, 'error', at.unlockError))
    }
    release()
  }

  /** Ends the access at the service too, even when the page is left in this moment. */
  function lockService() {
    const sent = send('POST lock', {}, { identity: { school: school?.id }, keepalive: true, timeout: 10_000 })
    locking = sent.catch(() => {})
    return sent
  }

  function begin() {
    close('checking', page.words.checking)
    check()
    polling = setInterval(check, checkEvery)
  }

  at.unlockForm.addEventListener('submit', event => {
    event.preventDefault()
    if (!at.unlock.disabled) unlock()
  })
  at.lock.addEventListener('click', press => {
    if (content.asksToLock?.(press)) return
    lock(page.words.lockedDone, true)
    lockService().catch(failure => fail(failure, sayMeanwhile))
  })
  // A key held down presses once, not again and again whatever has the focus by then.
  document.addEventListener('keydown', event => event.repeat && event.key === 'Enter' && event.preventDefault())
  document.addEventListener(
    'invalid',
    ({ target }) => target instanceof Element && target.closest('details')?.setAttribute('open', ''),
    true, // a wrong field must be in sight for the browser to point at it
  )
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible') check()
  })
  addEventListener('storage', change => {
    // Without a connection no check would notice.
    if (view === 'open' && endsElsewhere(identityOf(latest), change)) lock(page.words.locked)
  })
  addEventListener('pagehide', () => {
    clearInterval(polling)
    close('checking', '')
  })
  addEventListener('pageshow', event => {
    if (event.persisted) begin()
  })

  /** Runs a step of the open page; what goes wrong is shown, and a lock ends it silently. */
  async function attempt(step: () => unknown) {
    const { signal } = work
    try {
      await step()
    } catch (failure) {
      if (!signal.aborted) fail(failure)
    }
  }

  /** Says that something is loading until it has come; false when it never does. */
  async function loading(text: Text, step: () => unknown): Promise<boolean> {
    let isThere = false
    await attempt(async () => {
      say(text)
      await step()
      unsay(text)
      isThere = true
    })
    return isThere
  }

  return {
    ask,
    attempt,
    loading,
    /** Asks anew how long the page may stay open. */
    check,
    fail,
    say,
    unsay,
    lock,
    signIn,
    isOpen: () => view === 'open',
    school: () => school,
    /** Whom the page believes to be signed in. */
    holder: () => identityOf(latest),
    /** Ends when the page locks, with everything that began under it. */
    signal: () => work.signal,
    start(shown: Content) {
      content = shown
      ignoreDoubleTaps()
      returnFocus()
      followLanguage(at.language)
      begin()
    },
  }
}
