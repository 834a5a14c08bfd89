/*
 * Checks the sign-in page's main form and carries out what its current mode asks for. Submitting
 * gathers the fields, stops at the first fault, and otherwise hands the mode's action to `work`.
 * The actions send their request before they touch the page, so a failed one skips the steps after
 * it. A login or a learner's registration can open a session; the others lead back to the login
 * form or leave a message.
 */
import { isVerified, keepSignedIn } from '../link/identity'
import { isRecord, tidyCode, tidyEmail, tidyIdentity, tidyPhone } from '../rules'
import { ServiceFailure } from '../service'
import { type Entry, firstFault } from './faults'
import { openGame, openLogin, openSession } from './session'
import { at, clearMarks, clearPasswords, fieldIds, leastPassword, type Mode, page, refuse, tell, viewOf } from './view'
import { send, work } from './work'

// What each form of the sign-in page does once it is filled in.

export const accountType = () => (page.isIndividual ? 'individual' : 'institution')

const actions: Record<Exclude<Mode, 'session'>, () => Promise<void>> = {
  async login() {
    const session = await send('POST login', {
      identifier: at.accountEmail.value.trim(),
      password: at.accountPassword.value,
    })
    if (!isVerified(session)) throw new ServiceFailure('refused', 403, 'EMAIL_NOT_VERIFIED')
    clearPasswords()
    keepSignedIn(session)
    openSession(session)
    // openSession ends with an empty tell(), so the message is set again for the wait in openGame.
    tell('working')
    await openGame()
  },

  async register() {
    const username = tidyCode(at.accountUsername.value)
    const email = tidyEmail(at.accountEmail.value)
    const phone = tidyPhone(at.accountPhone.value)
    // Optional fields left empty are omitted, not sent as ''. Without a name, the user ID serves,
    // or else the part of the address before "@"; a learner's class that was not chosen goes as
    // '1'.
    const session = await send('POST register', {
      accountType: accountType(),
      name: at.accountName.value.trim() || username || email.split('@')[0],
      password: at.accountPassword.value,
      ...(username && { username }),
      ...(email && { email }),
      ...(phone && { phone }),
      ...(page.isIndividual && { grade: at.accountGrade.value || '1' }),
    })
    // Unless the answer is a learner's session with a school id, the new account has to sign in
    // through the form, which gets its ID filled in.
    if (session.role !== 'individual' || !isRecord(session.school) || !session.school.id)
      return openLogin('registered', username || email)
    clearPasswords()
    at.schoolForm.reset() // the next one here must not get this one's name and class
    page.recoveryCode = String(session.recoveryCode ?? '')
    keepSignedIn(session)
    // `username` was read before the form's reset and stands in when the answer names none.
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
    const username = tidyIdentity(at.recoverUsername.value)
    const { recoveryCode, username: present } = await send('POST reset-recovery', {
      username,
      recoveryCode: at.recoverCode.value.trim(),
      password: at.accountPassword.value,
    })
    // Outlasts the move to the login form, since openLogin leaves recoveryCode alone.
    page.recoveryCode = String(recoveryCode ?? '')
    at.recoverCode.value = ''
    openLogin('passwordChanged', String(present || username))
  },
}

export function submit() {
  const { mode, token, isBusy } = page
  if (isBusy || mode === 'session') return
  const entry = Object.fromEntries(fieldIds.map(id => [id, at[id].value])) as Entry
  clearMarks()
  const fault = firstFault(viewOf(), entry, leastPassword())
  if (fault) return refuse(at[fault.field], fault.text)
  // Comes after the field checks, so a bad new password is reported before a missing token.
  if (!token && (mode === 'verify' || mode === 'reset')) return tell('invalidToken', 'error', true)
  work(actions[mode], 'working')
}
