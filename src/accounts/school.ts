import { pageLang, speak } from '../common/dom'
import { forgetAccount, keepHint, keptHint } from './link/identity'
import { type Request, type RouteName, staffPasswordMessage } from './protocol'
import { isPassword, isRecord, isUsername, longest, shortestPassword, tidyPhone } from './rules'
import { ask, type Received, ServiceFailure } from './service'
import { type Entry, firstFault } from './sign-in/faults'
import {
  at,
  clearPasswords,
  drawHeader,
  fieldIds,
  isTelling,
  leastPassword,
  type Mode,
  page,
  render,
  tell,
  viewOf,
} from './sign-in/view'
import type { Word } from './sign-in/words'

const timeout = 20_000

function send<Name extends RouteName>(route: Name, request: Request<Name>) {
  const { school, student } = page.session ?? {}
  const idOf = (value: unknown) => (isRecord(value) && value.id ? String(value.id) : undefined)
  const identity =
    route === 'POST logout' || route === 'POST username' ? { school: idOf(school), student: idOf(student) } : {}
  return ask(route, request, { accept: 'application/json', timeout, identity })
}

const isVerified = ({ school }: Received<'GET me'>) => isRecord(school) && school.verified === true

/** Keeps what greets this account here next time: never a learner's name. */
function remember(session: Received<'GET me'>) {
  const { school, role, emailHint } = session
  if (!isRecord(school) || typeof school.name !== 'string') return
  const hint = emailHint || school.emailHint
  page.hint = {
    name: role === 'individual' ? '' : school.name.slice(0, longest.name),
    emailHint: typeof hint === 'string' ? hint.slice(0, longest.email) : '',
  }
  keepHint(page.hint)
}

const byCode: Record<string, Word> = {
  USERNAME_TAKEN: 'usernameTaken',
  USERNAME_EXISTS: 'usernameTaken',
  USERNAME_UNAVAILABLE: 'usernameTaken',
  AUTH_REQUIRED: 'authRequired',
  INVALID_CREDENTIALS: 'invalidCredentials',
  INVALID_TOKEN: 'invalidToken',
  MAIL_UNAVAILABLE: 'mailUnavailable',
  VALIDATION: 'invalidFields',
  EMAIL_NOT_VERIFIED: 'unverified',
  UNVERIFIED_EMAIL: 'unverified',
  RATE_LIMITED: 'rateLimited',
  SCHOOL_CHANGED: 'schoolChanged',
  ACTOR_CHANGED: 'schoolChanged',
}
const byStatus: Record<number, Word> = { 429: 'rateLimited', 401: 'invalidCredentials', 403: 'unverified' }

/** The page's own words for a failure. */
function wordFor(failure: unknown): Word {
  if (!(failure instanceof ServiceFailure)) return 'serverError'
  const { status, code = '', said } = failure
  if (!status) return 'network'
  if (code === 'VALIDATION' && said === staffPasswordMessage) return 'passwordError'
  const isWrongCode = ['INVALID_TOKEN', 'INVALID_CREDENTIALS', 'INVALID_RECOVERY'].includes(code)
  if (page.mode === 'recover' && isWrongCode) return 'recoveryInvalid'
  return byCode[code] ?? byStatus[status] ?? 'serverError'
}

/** Does one thing at a time; afterwards a reader hears what came of it. */
async function work(step: () => Promise<void>, start?: Word) {
  if (page.isBusy) return
  const { recoveryCode } = page
  page.isBusy = true
  if (start) tell(start)
  render()
  try {
    await step()
  } catch (failure) {
    tell(wordFor(failure), 'error')
  }
  page.isBusy = false
  render()
  if (page.recoveryCode && page.recoveryCode !== recoveryCode) return at.recoveryPanel.focus()
  // Whoever types already while the page looks for a session goes on typing.
  if (isTelling() && start !== 'checking') at.authStatus.focus()
}

function changeMode(next: Mode) {
  if (page.isBusy) return
  if (next !== page.mode) clearPasswords()
  const identity = at.accountEmail.value.trim()
  if (page.mode === 'login' && next !== 'login' && !identity.includes('@')) {
    if (next === 'forgot') at.recoverUsername.value = identity
    at.accountEmail.value = ''
  }
  // What was typed elsewhere goes along with a learner's registration, but not unseen.
  if (at.accountEmail.value || at.accountPhone.value) at.optional.open = true
  page.token = ''
  page.mode = next
  clearMarks()
  tell()
  render()
}

function chooseType(isIndividual: boolean) {
  if (page.isBusy) return
  if (isIndividual !== page.isIndividual) {
    at.accountName.value = ''
    at.accountGrade.value = ''
    clearPasswords()
  }
  page.isIndividual = isIndividual
  changeMode('register')
  readdress('register')
  const chosen = isIndividual ? at.chooseIndividual : at.chooseInstitution
  chosen.focus()
}

const accountType = () => (page.isIndividual ? 'individual' : 'institution')

const readdress = (mode: string) =>
  history.replaceState(history.state, '', `?lang=${pageLang()}&accountType=${accountType()}&mode=${mode}`)

function clearMarks() {
  for (const field of document.querySelectorAll('[aria-invalid]')) field.removeAttribute('aria-invalid')
}

function refuse(field: HTMLElement, text: Word) {
  const section = field.closest('details')
  if (section) section.open = true
  field.setAttribute('aria-invalid', 'true')
  tell(text, 'error')
  field.after(at.authStatus) // on a phone the top of a long form is out of sight
  field.focus()
}

const openGame = () => location.assign(`/?lang=${pageLang()}`)

function openSession(session: Received<'GET me'>, typedId = '') {
  page.session = session
  page.mode = 'session'
  at.profileUsername.value = String(session.username || typedId)
  remember(session)
  tell()
}

/** Back to the sign-in form, with whom it is for. */
function openLogin(text: Word, identity = '') {
  page.token = ''
  page.session = null
  page.mode = 'login'
  if (identity) at.accountEmail.value = identity
  clearPasswords()
  tell(text, 'success')
}

const actions: Record<Exclude<Mode, 'session'>, () => Promise<void>> = {
  async login() {
    const session = await send('POST login', {
      identifier: at.accountEmail.value.trim(),
      password: at.accountPassword.value,
    })
    if (!isVerified(session)) throw new ServiceFailure('refused', 403, 'EMAIL_NOT_VERIFIED')
    clearPasswords()
    openSession(session)
    openGame()
  },

  async register() {
    const username = at.accountUsername.value.trim()
    const email = at.accountEmail.value.trim()
    const phone = tidyPhone(at.accountPhone.value)
    const session = await send('POST register', {
      accountType: accountType(),
      name: at.accountName.value.trim() || username || email.split('@')[0],
      password: at.accountPassword.value,
      ...(username && { username }),
      ...(email && { email }),
      ...(phone && { phone }),
      ...(page.isIndividual && { grade: at.accountGrade.value || '1' }),
    })
    if (session.role !== 'individual' || !isRecord(session.school) || !session.school.id)
      return openLogin('registered', username || email)
    clearPasswords()
    page.recoveryCode = String(session.recoveryCode ?? '')
    openSession(session, username)
  },

  async forgot() {
    await send('POST forgot', { email: at.accountEmail.value.trim() })
    tell('resetRequested', 'success')
  },

  async verify() {
    await send('POST verify-email', { token: page.token })
    openLogin('verified')
  },

  async reset() {
    await send('POST reset', { token: page.token, password: at.accountPassword.value })
    openLogin('passwordChanged')
  },

  async recover() {
    const username = at.recoverUsername.value.trim()
    const { recoveryCode } = await send('POST reset-recovery', {
      username,
      recoveryCode: at.recoverCode.value.trim(),
      password: at.accountPassword.value,
    })
    page.recoveryCode = String(recoveryCode ?? '')
    at.recoverCode.value = ''
    openLogin('passwordChanged', username)
  },
}

function submit() {
  const { mode, token, isBusy } = page
  if (isBusy || mode === 'session') return
  const entry = Object.fromEntries(fieldIds.map(id => [id, at[id].value])) as Entry
  clearMarks()
  const fault = firstFault(viewOf(), entry, leastPassword())
  if (fault) return refuse(at[fault.field], fault.text)
  if (!token && (mode === 'verify' || mode === 'reset')) return tell('invalidToken', 'error', true)
  work(actions[mode], 'working')
}

function saveUsername() {
  const username = at.profileUsername.value.trim()
  const currentPassword = at.profilePassword.value
  const newPassword = at.profileNewPasswordField.hidden ? '' : at.profileNewPassword.value
  if (page.isBusy || !page.session) return
  clearMarks()
  if (!isUsername(username)) return refuse(at.profileUsername, 'usernameError')
  if (!currentPassword) return refuse(at.profilePassword, 'passwordRequired')
  if (newPassword && !isPassword(newPassword, shortestPassword.learner))
    return refuse(at.profileNewPassword, 'childPasswordHint')
  work(async () => {
    try {
      openSession(
        await send('POST username', { username, currentPassword, ...(newPassword && { newPassword }) }),
        username,
      )
      at.usernameSettings.open = false
      tell('idSaved', 'success')
    } finally {
      at.profilePassword.value = ''
      at.profileNewPassword.value = ''
    }
  })
}

const signOut = () =>
  work(async () => {
    await send('POST logout', {})
    page.recoveryCode = ''
    at.usernameForm.reset()
    at.usernameSettings.open = false
    forgetAccount(null) // open game tabs follow
    openLogin('signedOut')
  }, 'working')

async function copyCode() {
  try {
    await navigator.clipboard.writeText(page.recoveryCode)
    tell('copied', 'success', true)
  } catch {
    getSelection()?.selectAllChildren(at.recoveryCode)
    tell('copyManual', 'info', true)
  }
}

function setLanguage(asked: string | null) {
  const lang = asked === 'en' ? 'en' : 'hi'
  speak(lang)
  at.schoolLanguage.value = lang
  at.downloadLink.href = lang === 'en' ? '/download-en' : '/download'
  return lang
}

/** Takes what the address says; a one-time token leaves it at once. */
function readAddress() {
  const address = new URLSearchParams(location.search)
  const lang = setLanguage(address.get('lang'))
  page.isIndividual = address.get('accountType') !== 'institution'
  const [verify, reset] = [address.get('verify'), address.get('reset')]
  if (verify === null && reset === null) {
    page.mode = address.get('mode') === 'register' ? 'register' : 'login'
    return
  }
  history.replaceState(history.state, '', `?lang=${lang}`)
  page.mode = verify === null ? 'reset' : 'verify'
  const token = verify ?? reset ?? ''
  if (verify !== null && reset !== null) return tell('invalidToken', 'error')
  if (!token || token.length > longest.token) return tell('invalidToken', 'error')
  page.token = token
}

const checkSession = () =>
  work(async () => {
    try {
      const session = await send('GET me', {})
      if (isVerified(session)) openSession(session)
      else tell('authRequired')
    } catch (failure) {
      if (!(failure instanceof ServiceFailure && failure.status === 401)) throw failure
      tell()
    }
  }, 'checking')

const onClick = (button: HTMLElement, act: () => unknown) => button.addEventListener('click', () => act())
onClick(at.loginTab, () => changeMode('login'))
onClick(at.backToLogin, () => changeMode('login'))
onClick(at.registerTab, () => changeMode('register'))
onClick(at.forgotPassword, () => changeMode('forgot'))
onClick(at.emailRecoveryTab, () => changeMode('forgot'))
onClick(at.recoveryTab, () => changeMode('recover'))
onClick(at.chooseIndividual, () => chooseType(true))
onClick(at.chooseInstitution, () => chooseType(false))
onClick(at.continueGame, openGame)
onClick(at.signOut, signOut)
onClick(at.copyRecovery, copyCode)
onClick(at.showPassword, () => {
  page.showsPassword = !page.showsPassword
  render()
})
at.accountName.addEventListener('input', drawHeader)
at.schoolLanguage.addEventListener('change', () => {
  setLanguage(at.schoolLanguage.value)
  readdress(page.mode === 'register' ? 'register' : 'login')
})
at.schoolForm.addEventListener('submit', event => {
  event.preventDefault()
  submit()
})
at.usernameForm.addEventListener('submit', event => {
  event.preventDefault()
  saveUsername()
})

// Back from the game a browser may show this page as it was left, code and all, to whoever holds the device now.
addEventListener('pageshow', ({ persisted }) => persisted && page.mode === 'session' && location.reload())

page.hint = keptHint()
readAddress()
render()
if (page.mode === 'login' || page.mode === 'register') checkSession()
