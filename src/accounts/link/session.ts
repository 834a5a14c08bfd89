import { pageLang } from '../../common/dom'
import { identityKey, store, stored } from '../../common/storage'
import { patience, type Request, type RouteName } from '../protocol'
import { ask, type Identity, ServiceFailure } from '../service'
import { active, page, show } from './header'
import {
  type Account,
  accountOf,
  forgetAccount,
  isSameAccount,
  isVerified,
  keepAccount,
  keepHint,
  keptAccount,
} from './identity'
import { endsElsewhere, finishSignOut, keepLeaver } from './leaving'
import { verdict } from './verdict'

const timeout = patience.usual

/** Asks the service as the page's account. */
export const send = <Name extends RouteName>(route: Name, request: Request<Name>, keepalive = false) =>
  ask(route, request, { ...asAccount(), keepalive })

const asAccount = () =>
  ({
    accept: 'application/json',
    timeout,
    identity: { school: page.account?.id, student: page.account?.student?.id },
  }) as const

const lastKept = () => JSON.stringify(stored(identityKey, null))

/** Whether the device, too, takes this account for the one that plays. */
function isKept(account: Account | null) {
  const kept = keptAccount()
  return account !== null && kept !== null && isSameAccount(account, kept)
}

/** The account that is signed in at the service now; a failure with 401 when none can be used. */
async function signedIn(): Promise<Account> {
  await finishSignOut()
  const kept = lastKept()
  const asking = ask('GET me', {}, { accept: 'application/json', timeout })
  const session = await asking.catch(() => null)
  const account = isVerified(session) ? accountOf(session) : null
  // In another tab someone signed in or out meanwhile: a late answer would bring the one before back.
  if (lastKept() !== kept && !isKept(account)) return signedIn()
  await asking
  if (!account) throw new ServiceFailure('refused', 401)
  return account
}

/** When this page last confirmed its account, and what the device kept then. */
let confirmed = { at: 0, kept: '' }

function remember(account: Account) {
  page.account = account
  page.isConfirmed = true
  keepAccount(account)
  confirmed = { at: Date.now(), kept: lastKept() }
  keepHint({ name: account.role === 'individual' ? '' : account.name, emailHint: account.emailHint ?? '' })
}

/** The first check of a page; true when someone can play. */
export async function open(): Promise<boolean> {
  try {
    const account = await signedIn()
    if (page.isSignedOut) return false
    remember(account)
    show('connected', 'connected')
    return true
  } catch (failure) {
    if (page.isSignedOut) return false
    const { reason, status } = failure as ServiceFailure
    if (status === 401 || status === 403) signIn('authRequired')
    else if (isDown(status)) return openKept('unavailable')
    else if (reason !== 'refused') return openKept('offline')
    else leave()
    return false
  }
}

/** The service says so itself, or the web server before it does. */
const isDown = (status = 0) => status >= 502 && status <= 504

/** Practice goes on with the account that the device remembers. */
function openKept(key: 'unavailable' | 'offline') {
  page.account = keptAccount()
  if (!page.account) {
    leave()
    return false
  }
  show('offline', key)
  return true
}

/** Without a service and without a remembered account only the sign-in page can help. */
function leave() {
  show('error', 'noConnection')
  location.assign(`/school?lang=${pageLang()}`)
}

/** Confirms the account before anything is sent for it; false when the page is on its way elsewhere. */
export async function confirm(): Promise<boolean> {
  const account = await signedIn()
  const held = active()
  if (!held) return false
  if (!isSameAccount(held, account)) {
    signIn('schoolChanged')
    return false
  }
  remember(account)
  return true
}

const signInAddress = (account: Account | null) =>
  account?.role === 'student'
    ? `/student?lang=${pageLang()}`
    : `/school?accountType=${account?.role === 'school' ? 'institution' : 'individual'}&lang=${pageLang()}`

function clear() {
  const { account } = page
  page.account = null
  page.isConfirmed = false
  forgetAccount(account)
}

/** Sends the learner to sign in; waiting results stay with their account. */
export function signIn(key: 'authRequired' | 'schoolChanged'): void {
  const address = signInAddress(page.account)
  clear()
  show('error', key)
  location.assign(address)
}

/** Who signed out here, for another try. */
let leaver: Identity | undefined

/** True when the page is on its way to sign-in; if it can't be done now, the next page here does it first. */
export async function signOut(): Promise<boolean> {
  const address = signInAddress(page.account ?? keptAccount())
  leaver ??= asAccount().identity
  keepLeaver(leaver)
  page.isSignedOut = true
  const isDone = await finishSignOut(leaver, true).then(
    () => true,
    () => false,
  )
  page.account = null
  page.isConfirmed = false
  if (isDone) location.assign(address)
  else show('error', 'logoutFailed')
  return isDone
}

/** Closes the staff's pages; the children play on. */
export async function lock(): Promise<void> {
  if (active()?.role !== 'school') return
  try {
    await send('POST lock', {})
    show('connected', 'locked')
  } catch (failure) {
    if (!leftFor(failure)) show('error', 'actionFailed')
  }
}

/** Goes to sign-in when a failure means that the account has ended or changed. */
export function leftFor(failure: unknown): boolean {
  const meaning = verdict(failure)
  if (!('sign' in meaning)) return false
  signIn(meaning.sign)
  return true
}

/** Follows what other tabs did to the account. */
export function follow(change: StorageEvent): void {
  const account = active()
  if (!account) return
  // Confirmed in the same moment, the account took the place of who signed out or in there. Heard of later, it is left so:
  // the next child may play there by now.
  const isSameMoment = lastKept() === confirmed.kept && Date.now() - confirmed.at < 1000
  if (isSameMoment && endsElsewhere(asAccount().identity, change))
    store(identityKey, JSON.parse(String(change.newValue)))
  const kept = keptAccount()
  if (!kept) signIn('authRequired')
  else if (!isSameAccount(account, kept)) signIn('schoolChanged')
}

/** A page that comes back as it was left begins anew, unless its account still plays here: it would be the last child's. */
export function comeBack(): void {
  if (isKept(active())) return
  page.account = null // nobody is asked whether to leave the game of someone else
  location.reload()
}
