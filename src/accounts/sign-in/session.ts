import { pageLang } from '../../common/dom'
import { untilFileIsThere } from '../game-ahead'
import { deliverLast, waitingOf } from '../link/delivery'
import { forgetAccount, isVerified, keepHint } from '../link/identity'
import { finishSignOut, isBack, keepLeaver, keptLeaver } from '../link/leaving'
import { isPassword, isRecord, isUsername, longest, shortestPassword, tidyCode } from '../rules'
import { type Received, ServiceFailure } from '../service'
import { at, clearMarks, clearPasswords, page, refuse, tell } from './view'
import type { Word } from './words'
import { holder, send, work } from './work'

// The account that is signed in on the sign-in page: how it opens, what can be changed about it, and how it ends.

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

export async function openGame() {
  await untilFileIsThere()
  location.assign(`/?lang=${pageLang()}`)
}

export function openSession(session: Received<'GET me'>, typedId = '') {
  if (keptLeaver()) return tell() // signed out in another tab before this answer came
  page.session = session
  page.mode = 'session'
  at.profileUsername.value = String(session.username || typedId)
  remember(session)
  tell()
}

/** Back to the sign-in form, with whom it is for. */
export function openLogin(text?: Word, identity = '') {
  page.token = ''
  page.session = null
  page.mode = 'login'
  if (identity) at.accountEmail.value = identity
  clearPasswords()
  tell(text, 'success')
}

export function saveUsername() {
  const username = tidyCode(at.profileUsername.value)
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

/** Leaves nothing of the account on the page. */
export function closeSession(text?: Word) {
  page.recoveryCode = ''
  at.usernameForm.reset()
  at.usernameSettings.open = false
  openLogin(text)
}

export const signOut = () =>
  work(async () => {
    const leaver = holder()
    const leave = () => keepLeaver(leaver)
    if (waitingOf(leaver).length) {
      leave() // it takes a while, and a phone may be switched off meanwhile
      await deliverLast(leaver)
      await finishSignOut(leaver, true)
      return closeSession(isBack(leaver) ? undefined : 'signedOut')
    }
    // Whoever leaves or reloads the page meanwhile is not brought back.
    addEventListener('pagehide', leave)
    // As the page goes, its requests may fail before this is heard: so it stays for that moment.
    await send('POST logout', {}).finally(() => setTimeout(() => removeEventListener('pagehide', leave)))
    leave()
    if (keptLeaver()) forgetAccount(null) // open game tabs follow, unless the next one plays there by now
    closeSession('signedOut')
  }, 'working')

export async function copyCode() {
  try {
    await navigator.clipboard.writeText(page.recoveryCode)
    tell('copied', 'success', true)
  } catch {
    getSelection()?.selectAllChildren(at.recoveryCode)
    tell('copyManual', 'info', true)
  }
}

export function checkSession() {
  // Who signed out here last is not greeted again, and the next one need not wait until the service has heard of it.
  if (keptLeaver()) return void finishSignOut().catch(() => {})
  return work(async () => {
    try {
      const session = await send('GET me', {})
      if (isVerified(session)) openSession(session)
      else tell('authRequired')
    } catch (failure) {
      if (!(failure instanceof ServiceFailure && failure.status === 401)) throw failure
      tell()
    }
  }, 'checking')
}
