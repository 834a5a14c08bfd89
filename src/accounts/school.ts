import { pageLang, speak } from '../common/dom'
import { bringGameAhead } from './game-ahead'
import { keptHint } from './link/identity'
import { endsElsewhere, finishSignOut, isBack, isToldElsewhere, keptLeaver } from './link/leaving'
import { longest } from './rules'
import { accountType, submit } from './sign-in/forms'
import { checkSession, closeSession, copyCode, openGame, saveUsername, signOut } from './sign-in/session'
import { at, clearMarks, clearPasswords, drawHeader, type Mode, page, render, tell } from './sign-in/view'
import { holder, work } from './sign-in/work'

// The page where people register, sign in, and look after their account.

function changeMode(next: Mode) {
  if (page.isBusy) return
  if (next !== page.mode) clearPasswords()
  const identity = at.accountEmail.value.trim()
  if (page.mode === 'login' && next !== 'login' && !identity.includes('@')) {
    if (next === 'forgot') at.recoverUsername.value = identity
    at.accountEmail.value = ''
  }
  // What was typed elsewhere goes along with a learner's registration, but not unseen.
  const details = [at.accountName, at.accountGrade, at.accountEmail, at.accountPhone]
  if (next === 'register') at.optional.open = details.some(field => field.value)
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

const readdress = (mode: string) =>
  history.replaceState(history.state, '', `?lang=${pageLang()}&accountType=${accountType()}&mode=${mode}`)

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

const onClick = (button: HTMLElement, act: () => unknown) => button.addEventListener('click', () => act())
onClick(at.loginTab, () => changeMode('login'))
onClick(at.backToLogin, () => changeMode('login'))
onClick(at.registerTab, () => changeMode('register'))
onClick(at.forgotPassword, () => changeMode('forgot'))
onClick(at.emailRecoveryTab, () => changeMode('forgot'))
onClick(at.recoveryTab, () => changeMode('recover'))
onClick(at.chooseIndividual, () => chooseType(true))
onClick(at.chooseInstitution, () => chooseType(false))
onClick(at.continueGame, () => work(openGame, 'working'))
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
addEventListener(
  'pageshow',
  ({ persisted }) => persisted && (page.mode === 'session' || page.recoveryCode) && location.reload(),
)

/** Who has left is shown no more, unless with a new recovery code: it stands nowhere else. */
function closeLeft(text?: 'signedOut') {
  if (page.mode !== 'session' || page.recoveryCode) return
  closeSession(text)
  render()
}
addEventListener('storage', change => {
  if (isToldElsewhere(change)) closeLeft('signedOut')
  else if (endsElsewhere(holder(), change)) closeLeft()
})
// If the service has not heard of a sign-out, it does when someone looks here.
document.addEventListener('visibilitychange', async () => {
  const { session } = page
  const leaver = holder()
  if (document.hidden || page.isBusy || !keptLeaver()) return // a sign-out under way ends by itself
  const isTold = await finishSignOut().then(
    () => true,
    () => false,
  )
  if (isTold && session === page.session) closeLeft(isBack(leaver) ? undefined : 'signedOut') // else someone has signed in here meanwhile
})

page.hint = keptHint()
tell()
readAddress()
render()
const isEntry = page.mode === 'login' || page.mode === 'register'
bringGameAhead(isEntry ? checkSession() : undefined)
