import { patience, type Request, type RouteName, staffPasswordMessage } from '../protocol'
import { ask, identityOf, ServiceFailure } from '../service'
import { at, isTelling, page, render, tell } from './view'
import type { Word } from './words'

// What the sign-in page has under way at the service, one thing at a time, and how it tells of failures.

/** Whom the page believes to be signed in. */
export const holder = () => identityOf(page.session ?? {})

export function send<Name extends RouteName>(route: Name, request: Request<Name>) {
  const isSignOut = route === 'POST logout'
  const identity = isSignOut || route === 'POST username' ? holder() : {}
  // Who signs out and leaves the page at once is signed out all the same.
  return ask(route, request, { accept: 'application/json', timeout: patience.usual, identity, keepalive: isSignOut })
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
  if (code === 'VALIDATION' && said.message === staffPasswordMessage) return 'passwordError'
  const isWrongCode = ['INVALID_TOKEN', 'INVALID_CREDENTIALS', 'INVALID_RECOVERY'].includes(code)
  if (page.mode === 'recover' && isWrongCode) return 'recoveryInvalid'
  return byCode[code] ?? byStatus[status] ?? 'serverError'
}

/** Does one thing at a time; afterwards a reader hears what came of it. */
export async function work(step: () => Promise<void>, start?: Word) {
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
