import { elements, pageLang, write } from '../common/dom'
import { identityKey } from '../common/storage'
import { fill, type Pair, type Text } from '../common/text'
import { attemptCard, attemptPanel, shownAttempt, shownAttempts } from './attempts'
import { goOnFrom, returnFocus } from './focus'
import { bringGameAhead, untilFileIsThere } from './game-ahead'
import { failureWords, gradeLabel, joined, labelled } from './labels'
import { followLanguage } from './language'
import { deliverAll, deliverLast, waitingOf } from './link/delivery'
import { keepSignedIn } from './link/identity'
import { endsElsewhere, finishSignOut, keepLeaver, keptLeaver } from './link/leaving'
import { pending, sending, signingOut } from './link/words'
import { pagedList } from './list'
import { patience, type Request, type RouteName } from './protocol'
import { isLearner, isRecord, rowsAtOnce } from './rules'
import { type Identity, identityOf, type Received, ServiceFailure, ask as send } from './service'
import { holdButton, statusLine } from './status'

const checkEvery = 30_000

const words = {
  ...failureWords,
  loginTitle: ['विद्यार्थी प्रवेश', 'Student sign in'],
  title: ['मेरे परिणाम', 'My results'],
  studentCode: ['विद्यार्थी ID', 'Student ID'],
  chosen: ['आपका उत्तर', 'Your answer'],
  checking: ['सत्र की जाँच हो रही है…', 'Checking your session…'],
  loading: ['आपके परिणाम लोड हो रहे हैं…', 'Loading your results…'],
  empty: [
    'अभी कोई परिणाम नहीं है। अभ्यास पूरा करने पर परिणाम यहाँ आएगा।',
    'No results yet. Complete a practice session to see your results here.',
  ],
  shown: ['{n} परिणाम दिख रहे हैं।', '{n} results shown.'],
  invalid: [
    'यूज़र आईडी और पासवर्ड जाँचें। स्कूल कोड से प्रवेश करते समय कोड और रोल नंबर भी जाँचें।',
    'Check your user ID and password. For school-code sign-in also check the school code and roll number.',
  ],
  blocked: [
    'खाते में प्रवेश नहीं हो पाया। अपने शिक्षक या केंद्र से संपर्क करें।',
    'Could not sign in to this account. Please contact your teacher or centre.',
  ],
  changed: ['खाता बदल गया है। पहचान फिर जाँची जा रही है।', 'The account changed. Checking the identity again.'],
} as const

const at = elements({
  'student-heading': HTMLElement,
  'student-school': HTMLElement,
  'student-language': HTMLSelectElement,
  'student-logout': HTMLButtonElement,
  'student-status': HTMLElement,
  'student-login': HTMLElement,
  'username-login-form': HTMLFormElement,
  'student-username': HTMLInputElement,
  'student-password': HTMLInputElement,
  'username-submit': HTMLButtonElement,
  'login-form': HTMLFormElement,
  'school-code': HTMLInputElement,
  'student-code': HTMLInputElement,
  'student-pin': HTMLInputElement,
  'student-submit': HTMLButtonElement,
  'login-error': HTMLElement,
  'student-results': HTMLElement,
  'identity-note': HTMLElement,
  'waiting-note': HTMLElement,
  'refresh-results': HTMLButtonElement,
  'list-note': HTMLElement,
  'attempts-list': HTMLElement,
  'load-more': HTMLButtonElement,
})

/** Whose results are on show, if anyone's. */
let learner: Identity | undefined
/** Ends everything that is under way for that learner. */
let work = new AbortController()
let checking: ReturnType<typeof setInterval> | undefined
/**
 * Who signed out on this device, until the service knows it or someone signs in: it still calls this one signed in. First the
 * last results leave; then the service is told, or that waits for another try.
 */
let leaving: { who: Identity; step: 'sending' | 'telling' | 'waiting' } | undefined

async function ask<Name extends RouteName>(route: Name, request: Request<Name>, signal = work.signal) {
  const identity = route === 'GET me' ? {} : learner
  // Long lists may take their time: the page says that they are loading.
  const timeout = route.startsWith('GET student-attempts') ? undefined : patience.usual
  const answer = await send(route, request, { signal, identity, timeout })
  if (signal.aborted) throw new ServiceFailure('cancelled')
  return answer
}

const { say, sayMeanwhile, uncover } = statusLine(at['student-status'])

const detail = attemptPanel(words.chosen)

const list = pagedList({
  async ask(_: object, signal, cursor) {
    const answer = await ask('GET student-attempts', { limit: String(rowsAtOnce.usual), cursor }, signal)
    return { rows: shownAttempts(answer.attempts), cursor: answer.nextCursor }
  },
  place: at['attempts-list'],
  card: attempt => attemptCard(attempt, () => open(attempt.id)),
  empty: words.empty,
  drawn: n => write(at['list-note'], fill(words.shown, { n })),
  more: at['load-more'],
})

/** Forgets the learner, and removes everything of theirs from the page. */
function clear() {
  learner = undefined
  work.abort()
  work = new AbortController()
  list.clear()
  detail.close()
  for (const id of ['student-school', 'attempts-list', 'list-note', 'waiting-note', 'identity-note'] as const)
    write(at[id], '')
  for (const id of ['student-username', 'student-password', 'student-code', 'student-pin'] as const) at[id].value = ''
}

function showSignIn(text: Text) {
  clear()
  show(false)
  write(at['student-heading'], words.loginTitle)
  say(text)
}

function show(isSignedIn: boolean) {
  at['student-login'].hidden = isSignedIn
  at['student-results'].hidden = !isSignedIn
  at['student-logout'].hidden = !isSignedIn
}

/** Takes what the service says of the session: shows the learner's results, or the sign-in card. */
function apply(session: Received<'GET me'>) {
  globalThis.LumoraPresence?.setSession(session)
  uncover()
  const { role, school, student } = session
  const isSignedIn = !leaving && isLearner(role) && isRecord(school) && isRecord(student)
  if (!isSignedIn || !school.id || !student.id) {
    // An open sign-in card is left alone: someone may be typing.
    if (at['student-login'].hidden) showSignIn('')
    return
  }
  if (learner?.student !== String(student.id)) {
    clear()
    learner = identityOf(session)
    const isPupil = role === 'student'
    write(at['student-heading'], String(student.name ?? ''))
    write(at['student-school'], isPupil ? String(school.name ?? '') : '')
    const code = isPupil ? labelled(words.studentCode, String(student.studentCode ?? '')) : ''
    write(at['identity-note'], joined(gradeLabel(String(student.grade ?? '')), code))
    show(true)
  }
  const { pages, busy } = list.now()
  if (!pages && !busy) load()
  sendWaiting()
}

/** The work, as above, to which the sending of waiting results belongs. */
let sendingIn: AbortController | undefined

/** Sends what the learner's last games left on this device, and lists it once it has arrived. */
async function sendWaiting() {
  const own = work
  if (!learner || sendingIn === own) return
  sendingIn = own
  const waits = (text: Pair) => {
    const { length: n } = waitingOf(learner ?? {})
    const [hi, en] = fill(text, { n })
    if (!n) write(at['waiting-note'], '')
    else if (at['waiting-note'].dataset.en !== en) write(at['waiting-note'], [hi, en])
  }
  // On a quick line it would only flash.
  const telling = setTimeout(() => own === work && !at['waiting-note'].textContent && waits(sending), 1000)
  const arrived = await deliverAll(learner, own.signal)
  clearTimeout(telling)
  if (own !== work) return
  waits(pending)
  sendingIn = undefined
  if (arrived) list.renew(own.signal).catch(fail)
}

async function check() {
  if (leaving) return signOut()
  try {
    apply(await ask('GET me', {}))
  } catch (failure) {
    fail(failure, 'check')
  }
}

const load = () => loading(() => list.load({}))

async function loading(step: () => unknown) {
  say(words.loading)
  try {
    await step()
    say('')
  } catch (failure) {
    fail(failure)
  }
}

const open = (id: string) =>
  loading(async () => {
    const attempt = shownAttempt((await detail.newest(ask('GET student-attempts/:id', { id }))).attempt)
    say('') // its line must not leave while the panel scrolls into view
    detail.show({ ...attempt, studentCode: '' }, words.title, list.now().busy)
  })

/** How a failure is told, by what came to nothing. */
const explain = {
  action: (text: Text) => say(text, 'error'),
  check: (text: Text) => sayMeanwhile(text),
  signIn: (text: Text) => write(at['login-error'], text),
}

function fail(failure: unknown, of: keyof typeof explain = 'action') {
  const { reason, status, code } = failure instanceof ServiceFailure ? failure : ({} as Partial<ServiceFailure>)
  if (reason === 'cancelled') return
  if (code === 'ACTOR_CHANGED' || code === 'SCHOOL_CHANGED') {
    showSignIn('')
    sayMeanwhile(words.changed, 'info')
    check()
  } else if (of === 'signIn' && status === 429) explain[of](words.rateLimited)
  else if (of === 'signIn' && status === 401) explain[of](words.invalid)
  else if (status === 401) apply({})
  else if (status === 403) {
    globalThis.LumoraPresence?.stop()
    showSignIn(words.blocked)
  } else explain[of](reason === 'network' || reason === 'timeout' ? words.network : words.failed)
}

/** Tells the service who left, even when the page is left too in this moment: others use this phone. */
async function signOut(atOnce = false) {
  const last = leaving
  if (last?.step !== 'waiting') return
  last.step = 'telling'
  sayMeanwhile(signingOut, 'info')
  try {
    await finishSignOut(last.who, atOnce)
    if (leaving === last) {
      leaving = undefined
      uncover()
    }
  } catch (failure) {
    if (leaving === last) fail(failure, 'check')
  }
  last.step = 'waiting'
}

/** Takes over who left according to the device. */
function readLeaver() {
  const who = keptLeaver()
  leaving = who && { who, step: 'waiting' }
}

/** Sends a sign-in form; its button waits, and its password leaves the field. */
async function signIn(
  button: HTMLButtonElement,
  password: HTMLInputElement,
  enter: (password: string) => Promise<Received<'GET me'>>,
  open: (session: Received<'GET me'>) => unknown,
) {
  if (button.disabled) return
  const release = holdButton(button)
  write(at['login-error'], '')
  uncover()
  const typed = password.value
  password.value = ''
  try {
    const session = await enter(typed)
    leaving = undefined
    keepSignedIn(session)
    await open(session)
  } catch (failure) {
    fail(failure, 'signIn')
  }
  release()
}

/**
 * Settles when the form is cleared, as it is when the page goes, or when somebody types in it again: free while the game
 * loads, the button would look as if nobody was let in.
 */
const openGame = () =>
  new Promise<void>(done => {
    let isWanted = true
    const stay = () => {
      isWanted = false
      done()
    }
    untilFileIsThere().then(() => isWanted && location.assign(`/?lang=${pageLang()}`))
    work.signal.addEventListener('abort', () => done())
    at['username-login-form'].addEventListener('input', stay, { once: true })
  })

at['username-login-form'].addEventListener('submit', event => {
  event.preventDefault()
  signIn(
    at['username-submit'],
    at['student-password'],
    password => ask('POST login', { identifier: at['student-username'].value.trim(), password }),
    openGame,
  )
})

at['login-form'].addEventListener('submit', event => {
  event.preventDefault()
  const [schoolCode, studentCode] = [at['school-code'], at['student-code']].map(({ value }) =>
    value.trim().toUpperCase(),
  )
  signIn(
    at['student-submit'],
    at['student-pin'],
    pin => ask('POST student-login', { schoolCode, studentCode, pin }),
    session => {
      apply(session)
      goOnFrom(at['student-heading'])
    },
  )
})

at['student-logout'].addEventListener('click', async () => {
  if (!learner) return
  globalThis.LumoraPresence?.stop()
  const last: typeof leaving = { who: learner, step: 'sending' }
  leaving = last
  showSignIn('')
  goOnFrom(at['student-heading'])
  keepLeaver(last.who) // else the game would greet the next one by this name
  if (waitingOf(last.who).length) {
    at['student-login'].hidden = true // nobody signs in before it is over
    sayMeanwhile(signingOut, 'info')
    await deliverLast(last.who)
    at['student-login'].hidden = false
  }
  last.step = 'waiting'
  signOut(true)
})
at['refresh-results'].addEventListener('click', load)
at['load-more'].addEventListener('click', () => loading(list.next))

function begin() {
  readLeaver()
  if (leaving) showSignIn('')
  checking = setInterval(check, checkEvery)
  return check()
}

document.addEventListener('visibilitychange', () => document.hidden || check())
addEventListener('pagehide', () => {
  clearInterval(checking)
  showSignIn('')
  at['login-form'].reset()
  if (leaving) signOut(true)
})
addEventListener('pageshow', ({ persisted }) => persisted && begin())
addEventListener('storage', change => {
  if (change.key !== identityKey || leaving?.step === 'sending') return
  const last = leaving
  readLeaver()
  // In another tab someone signed out or in, or told the service.
  if (last || leaving || (learner && endsElsewhere(learner, change))) apply({})
})

returnFocus()
followLanguage(at['student-language'])
sayMeanwhile(words.checking, 'info')
bringGameAhead(begin())
