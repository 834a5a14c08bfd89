/*
 * Draws the sign-in page from one mutable state object, `page`. Callers change `page` and then
 * call `render`, which works out a view from the mode and the kind of account and either shows the
 * session panel or lays out one shared form by the table `forms`. Messages take a separate path:
 * `tell` writes them at once and remembers their key, so that a later `render` can word them anew
 * for the kind of account chosen by then. `refuse` builds on `tell` and moves the message next to
 * the field at fault. Importing the module already collects the elements and fills the class list,
 * so the page's markup must be there first.
 */
import { elements, fillSelect, write } from '../../common/dom'
import { fill, type Pair, type Text } from '../../common/text'
import { gradeOptions } from '../labels'
import type { Hint } from '../link/identity'
import { isRecord, isStaff, shortestPassword } from '../rules'
import type { Received } from '../service'
import { mark } from '../status'
import type { Field, View } from './faults'
import { ownWords, type Word, words } from './words'

/**
 * The views 'learner' and 'school' are one mode here, 'register'; `page.isIndividual` tells them
 * apart, and `viewOf` puts the two together again.
 */
export type Mode = Exclude<View, 'learner' | 'school'> | 'register'

/** All that the page knows; nothing secret of it outlives the page. */
export const page = {
  mode: 'login' as Mode,
  isIndividual: true,
  /** From a mailed link. */
  token: '',
  isBusy: false,
  showsPassword: false,
  session: null as Received<'GET me'> | null,
  recoveryCode: '',
  hint: null as Hint | null,
}

/**
 * The class beside each name gives the element its type, so that `drawForm` can set `disabled` and
 * `required` on `at[id]`. Whatever `fieldIds` lists must therefore be a key here too.
 */
export const at = elements({
  schoolLanguage: HTMLSelectElement,
  schoolName: HTMLElement,
  schoolHint: HTMLElement,
  account: HTMLElement,
  accountChoices: HTMLElement,
  chooseIndividual: HTMLButtonElement,
  chooseInstitution: HTMLButtonElement,
  accountTabs: HTMLElement,
  loginTab: HTMLButtonElement,
  registerTab: HTMLButtonElement,
  formHeading: HTMLElement,
  formDescription: HTMLElement,
  authStatus: HTMLElement,
  recoveryPanel: HTMLElement,
  recoveryCode: HTMLElement,
  copyRecovery: HTMLButtonElement,
  recoveryMethods: HTMLElement,
  emailRecoveryTab: HTMLButtonElement,
  recoveryTab: HTMLButtonElement,
  schoolForm: HTMLFormElement,
  usernameField: HTMLElement,
  accountUsername: HTMLInputElement,
  details: HTMLElement,
  optional: HTMLDetailsElement,
  nameLabel: HTMLElement,
  accountName: HTMLInputElement,
  accountPhone: HTMLInputElement,
  emailLabel: HTMLElement,
  accountEmail: HTMLInputElement,
  accountGrade: HTMLSelectElement,
  recoveryCredentials: HTMLElement,
  recoverUsername: HTMLInputElement,
  recoverCode: HTMLInputElement,
  accountPassword: HTMLInputElement,
  accountConfirm: HTMLInputElement,
  passwordHint: HTMLElement,
  passwordActions: HTMLElement,
  showPassword: HTMLButtonElement,
  forgotPassword: HTMLButtonElement,
  submitForm: HTMLButtonElement,
  privacyNote: HTMLElement,
  sessionActions: HTMLElement,
  sessionUsername: HTMLElement,
  continueGame: HTMLButtonElement,
  usernameSettings: HTMLDetailsElement,
  usernameForm: HTMLFormElement,
  profileUsername: HTMLInputElement,
  profilePassword: HTMLInputElement,
  profileNewPasswordField: HTMLElement,
  profileNewPassword: HTMLInputElement,
  signOut: HTMLButtonElement,
  backToLogin: HTMLButtonElement,
  accountNote: HTMLElement,
  downloadLink: HTMLAnchorElement,
})

/**
 * What one view of the shared form says and asks for. The texts are keys, not pairs, because the
 * wording is picked by `t` at drawing time and depends on the kind of account.
 */
type Form = {
  title: Word
  about: Word
  submit: Word
  note?: Word
  /**
   * A field left out is hidden and disabled, while an 'optional' one is shown but may stay empty.
   */
  fields: Partial<Record<Field, 'needed' | 'optional'>>
}

/**
 * Without `as const` the values would widen to plain strings and no longer fit `Form`, where just
 * 'needed' and 'optional' are allowed.
 */
const newPassword = { accountPassword: 'needed', accountConfirm: 'needed' } as const

/**
 * The record demands an entry for each view but 'session', so a view added to `View` won't compile
 * until its form is described here. An empty `fields`, as for 'verify', leaves a form with nothing
 * but its texts and buttons.
 */
const forms: Record<Exclude<View, 'session'>, Form> = {
  login: {
    title: 'loginTitle',
    about: 'loginDescription',
    submit: 'loginSubmit',
    fields: { accountEmail: 'needed', accountPassword: 'needed' },
  },
  learner: {
    title: 'individualTitle',
    about: 'individualDescription',
    submit: 'quickSubmit',
    note: 'individualPrivacy',
    fields: {
      accountUsername: 'optional',
      accountName: 'optional',
      accountGrade: 'optional',
      accountEmail: 'optional',
      accountPhone: 'optional',
      ...newPassword,
    },
  },
  school: {
    title: 'registerTitle',
    about: 'registerDescription',
    submit: 'registerSubmit',
    note: 'registrationPrivacy',
    fields: {
      accountUsername: 'optional',
      accountName: 'needed',
      accountEmail: 'needed',
      accountPhone: 'needed',
      ...newPassword,
    },
  },
  forgot: {
    title: 'forgotTitle',
    about: 'forgotDescription',
    submit: 'forgotSubmit',
    fields: { accountEmail: 'needed' },
  },
  recover: {
    title: 'recoverTitle',
    about: 'recoverDescription',
    submit: 'recoverSubmit',
    fields: { recoverUsername: 'needed', recoverCode: 'needed', ...newPassword },
  },
  verify: { title: 'verifyTitle', about: 'verifyDescription', submit: 'verifySubmit', fields: {} },
  reset: { title: 'resetTitle', about: 'resetDescription', submit: 'resetSubmit', fields: newPassword },
}

/**
 * The fields that `drawForm` switches on and off. One that a form names but this list lacks would
 * keep whatever state it had in the view before. `satisfies` checks the names and still keeps them
 * as literals, which lets them index `at`.
 */
export const fieldIds = [
  'accountUsername',
  'accountName',
  'accountGrade',
  'accountEmail',
  'accountPhone',
  'recoverUsername',
  'recoverCode',
  'accountPassword',
  'accountConfirm',
] as const satisfies readonly Field[]

/**
 * Called without an argument it reads the current `page`. The kind of account matters in
 * 'register' alone: with `isIndividual` false that gives 'school', while 'login' stays 'login'
 * either way.
 */
export const viewOf = ({ mode, isIndividual } = page): View =>
  mode !== 'register' ? mode : isIndividual ? 'learner' : 'school'

/**
 * Recovery takes the learner's minimum even when `isIndividual` is false; a 'reset' with
 * `isIndividual` false takes the staff one. `drawForm` picks the password hint by this number, so
 * the hint follows the same rule.
 */
export const leastPassword = (): number =>
  page.mode === 'recover' || page.isIndividual ? shortestPassword.learner : shortestPassword.staff

/** A text as this kind of account reads it. */
const t = (key: Word): Pair =>
  (page.isIndividual || page.session?.role === 'individual' ? ownWords[key] : undefined) ?? words[key]

/**
 * The key of the message on show, not its text, so that `render` can write it again in other
 * words. Undefined means that the status line is empty.
 */
let message: Word | undefined

/** Shows a message, or none; with `focus` a reader hears it at once. */
export function tell(key?: Word, kind: 'info' | 'success' | 'error' = 'info', focus = false): void {
  message = key
  // Brings the status line back to the top of the form, since an earlier `refuse` may have left it
  // beside a field.
  at.formDescription.after(at.authStatus)
  mark(at.authStatus, kind)
  write(at.authStatus, key ? t(key) : '')
  // An empty line is not focused, even when `focus` is asked for: there would be nothing to read
  // out.
  if (focus && key) at.authStatus.focus()
}

/**
 * `work` asks this once its step is over, to decide whether the status line should get the focus.
 */
export const isTelling = (): boolean => message !== undefined

/**
 * Goes through the whole document, not just the form. Neither `tell` nor `render` takes a mark
 * away, so a field marked by `refuse` stays marked until this is called.
 */
export function clearMarks(): void {
  for (const field of document.querySelectorAll('[aria-invalid]')) field.removeAttribute('aria-invalid')
}

/** Points at a field that can't be taken as it is. */
export function refuse(field: HTMLElement, text: Word): void {
  // A field inside a closed section can't take the focus, so the section is opened before anything
  // else.
  const section = field.closest('details')
  if (section) section.open = true
  field.setAttribute('aria-invalid', 'true')
  // Has to come before the line is moved: `tell` puts it back under the description and would undo
  // the move.
  tell(text, 'error')
  field.after(at.authStatus) // on a phone the top of a long form is out of sight
  field.focus()
}

/**
 * The fields are emptied at once, but their type goes back to 'password' at the next `render`,
 * which reads `showsPassword`. The passwords of the profile form are not touched.
 */
export function clearPasswords(): void {
  at.accountPassword.value = ''
  at.accountConfirm.value = ''
  page.showsPassword = false
}

/** Draws everything anew from what the page knows. */
export function render(): void {
  const { mode, isIndividual, isBusy, session, recoveryCode } = page
  const view = viewOf()
  write(document.querySelector('title') as HTMLElement, t('title'))
  const isEntry = mode === 'login' || mode === 'register'
  const isRecovery = mode === 'forgot' || mode === 'recover'
  at.accountChoices.hidden = !isEntry
  // Most who come have an account: signing in stands first, and who is new finds the choices below it.
  const above = mode === 'login' ? at.schoolForm : at.accountTabs
  // Moving an element takes the focus away from whatever is inside it. The choices are moved just
  // when they stand in the wrong place, so pressing one of their buttons doesn't lose the focus at
  // each drawing.
  if (above.nextElementSibling !== at.accountChoices) above.after(at.accountChoices)
  at.accountTabs.hidden = !isEntry
  at.recoveryMethods.hidden = !isRecovery
  at.backToLogin.hidden = isEntry || mode === 'session'
  at.sessionActions.hidden = mode !== 'session'
  at.schoolForm.hidden = mode === 'session'
  press(at.loginTab, mode === 'login')
  press(at.registerTab, mode === 'register')
  press(at.emailRecoveryTab, mode === 'forgot')
  press(at.recoveryTab, mode === 'recover')
  press(at.chooseIndividual, isIndividual)
  press(at.chooseInstitution, !isIndividual)
  // Depends on the code alone and not on the mode, so the panel stays in sight through a change of
  // view until `page.recoveryCode` is emptied.
  at.recoveryPanel.hidden = !recoveryCode
  write(at.recoveryCode, recoveryCode)
  // The test also narrows the type: `drawForm` looks the view up in `forms`, which has no entry
  // for 'session'.
  if (view === 'session') drawSession()
  else drawForm(view)
  write(at.accountNote, t('note'))
  // The key stays, the words may change: 'unverified' speaks of the school's email until
  // `isIndividual` turns true, and then of the learner's own. The kind set by `tell` is left as it
  // was.
  if (message) write(at.authStatus, t(message))
  // Sets each button of the document both ways. A button disabled for some other reason is enabled
  // again by the next drawing that isn't busy, so such a reason would have to be applied after
  // this line.
  for (const button of document.querySelectorAll('button')) button.disabled = isBusy
  at.schoolForm.setAttribute('aria-busy', String(isBusy))
  // Without a session or a role the field is hidden, as it is for staff. A `platformOwner` that is
  // not exactly true counts as false.
  at.profileNewPasswordField.hidden = !session?.role || isStaff(session.role, session.platformOwner === true)
  drawHeader()
}

/**
 * The attribute needs the words "true" and "false", hence the `String`. As a constant this exists
 * only once the module has run this far, so `render` can't be called while the module is still
 * loading.
 */
const press = (button: HTMLElement, isOn: boolean) => button.setAttribute('aria-pressed', String(isOn))

/**
 * Lays out the one form for the view given. Each setting is written both ways, on and off, so
 * nothing lingers from the view before. It assigns no values, so an email typed at 'login' is
 * still in the field at 'forgot'.
 */
function drawForm(view: Exclude<View, 'session'>) {
  const { title, about, submit, note, fields } = forms[view]
  write(at.formHeading, t(title))
  write(at.formDescription, t(about))
  write(at.submitForm, t(page.isBusy ? 'working' : submit))
  write(at.privacyNote, note ? t(note) : '')

  // A learner needs none of the details, so they wait in a section of their own.
  if (view === 'learner') at.optional.append(at.details)
  else at.usernameField.after(at.details)
  at.optional.hidden = view !== 'learner'
  // The email field stands for the whole block: 'login', 'learner', 'school' and 'forgot' ask for
  // it and show the block, while 'recover', 'verify' and 'reset' don't. A new form that needs a
  // name or phone but no email would find them hidden.
  at.details.hidden = !('accountEmail' in fields)
  at.recoveryCredentials.hidden = view !== 'recover'
  for (const id of fieldIds) {
    const field = at[id]
    // Browsers leave disabled fields out of their validity check, so a field out of sight can't
    // hold up the form. For 'forgot', `accountEmail` comes out enabled and required, and
    // `accountPhone` disabled, not required and hidden.
    field.disabled = !(id in fields)
    field.required = fields[id] === 'needed'
    // The parent is hidden to take the label along with the field. Each field needs a parent of
    // its own: with two in one, the later in `fieldIds` would decide for both.
    if (field.parentElement) field.parentElement.hidden = field.disabled
  }

  const isLogin = view === 'login'
  write(at.emailLabel, t(isLogin ? 'loginId' : page.isIndividual ? 'individualEmail' : 'email'))
  // One input serves for both purposes. At sign-in it must be plain text, as a browser would turn
  // down a user ID such as tarvel01 in a field of type 'email'.
  const email = isLogin
    ? { type: 'text', name: 'identifier', autocomplete: 'username', placeholder: 'tarvel01' }
    : { type: 'email', name: 'email', autocomplete: 'email', placeholder: '' }
  Object.assign(at.accountEmail, email)
  write(at.nameLabel, t(page.isIndividual ? 'individualName' : 'name'))
  at.accountName.autocomplete = page.isIndividual ? 'name' : 'organization'

  const least = leastPassword()
  const type = page.showsPassword ? 'text' : 'password'
  Object.assign(at.accountPassword, { type, autocomplete: isLogin ? 'current-password' : 'new-password' })
  // The second password follows the first, so both are readable or both are covered.
  Object.assign(at.accountConfirm, { type })
  // The hint is chosen by comparing numbers, not by the kind of account, which gives 'recover' the
  // learner's hint in either case. Were the two minimums ever equal, that hint would appear for
  // staff as well.
  write(at.passwordHint, isLogin ? '' : t(least === shortestPassword.learner ? 'childPasswordHint' : 'passwordHint'))
  // Reads what the loop above has just set, so it must come after it: in 'forgot' the password is
  // disabled, and its buttons go too.
  at.passwordActions.hidden = at.accountPassword.disabled
  at.forgotPassword.hidden = !isLogin
  write(at.showPassword, t(page.showsPassword ? 'hidePassword' : 'showPassword'))
  press(at.showPassword, page.showsPassword)
}

function drawSession() {
  // With no session both values are undefined, and the school's titles with an empty user ID are
  // drawn instead of an error. A known role other than 'school' counts as personal.
  const { role, username } = page.session ?? {}
  const isPersonal = role !== undefined && role !== 'school'
  write(at.formHeading, t(isPersonal ? 'personalSessionTitle' : 'sessionTitle'))
  write(at.formDescription, t(isPersonal ? 'personalSessionDescription' : 'sessionDescription'))
  write(
    at.sessionUsername,
    username ? fill('{label} · {username}', { label: words.userId, username: String(username) }) : '',
  )
}

/**
 * Takes anything and answers with an empty string where there is no usable name, so that the `||`
 * chain in `drawHeader` goes on to its next choice.
 */
const nameOf = (value: unknown) => (isRecord(value) && typeof value.name === 'string' ? value.name : '')

/** Greets whoever is here, or was here last; a new school sees its name while typing it. */
export function drawHeader(): void {
  const { mode, session, hint, isIndividual } = page
  // While registering, only the typed name counts, so the name of an earlier account doesn't show
  // up over a new one. Otherwise a learner's own name comes before the school's, and the
  // remembered hint comes last. An empty result falls through to a welcome.
  const name =
    mode === 'register'
      ? at.accountName.value.trim()
      : (session?.role === 'individual' && nameOf(session.student)) || nameOf(session?.school) || hint?.name
  write(at.schoolName, name || t(isIndividual ? 'individualWelcome' : 'welcome'))
  // Leaves the hint to 'login', 'forgot', 'recover' and 'session'. The other modes concern a new
  // account or a mailed link, which need not belong to the account remembered.
  const isHinted = Boolean(hint?.emailHint) && mode !== 'register' && mode !== 'reset' && mode !== 'verify'
  const label: Text = t(session ? 'signedInHint' : 'knownHint')
  write(at.schoolHint, isHinted ? fill('{label}{hint}', { label, hint: hint?.emailHint ?? '' }) : '')
  at.schoolHint.hidden = !isHinted
}

// Done once at import and not in `render`, so drawing the page again leaves the chosen class
// alone. The first entry has an empty value and stands for no choice.
fillSelect(at.accountGrade, [['', words.chooseGrade], ...gradeOptions])
