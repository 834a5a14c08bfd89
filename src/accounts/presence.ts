import { presenceEvery } from './protocol'
import { isLearner } from './rules'
import { ask, type Identity, identityOf, type Received, type ServiceFailure } from './service'

// Tells the service that an account is in use on an open account page, and whether anyone is looking at it.

let session: Identity | undefined
let timer: ReturnType<typeof setInterval> | undefined

const isVisible = () => !document.hidden

async function send(active: boolean, keepalive = false) {
  const reported = session
  if (!reported) return
  try {
    await ask('POST presence', { active }, { identity: reported, keepalive })
  } catch (failure) {
    const { status = 0 } = failure as ServiceFailure
    if (session === reported && [401, 403, 409].includes(status)) stop(false)
  }
}

function start() {
  clearInterval(timer)
  send(isVisible())
  timer = setInterval(() => isVisible() && send(true), presenceEvery)
}

function setSession(record?: Received<'GET me'>) {
  const next = identityOf(record ?? {})
  if (!next.school || (isLearner(record?.role) && !next.student)) return stop()
  if (session?.school === next.school && session.student === next.student) return
  session = next
  start()
}

function stop(notify = true) {
  if (notify) send(false, true)
  session = undefined
  clearInterval(timer)
}

const service = Object.freeze({
  /** The account of the latest session answer; another one takes the place of the last. */
  setSession,
  stop,
})

export type PresenceService = typeof service

if (!globalThis.LumoraPresence) {
  globalThis.LumoraPresence = service
  document.addEventListener('visibilitychange', () => send(isVisible(), true))
  addEventListener('pagehide', () => {
    send(false, true)
    clearInterval(timer)
  })
  addEventListener('pageshow', ({ persisted }) => persisted && session && start())
}
