import { pageLang } from '../../common/dom'
import { say } from '../../common/text'
import type { ResultPayload } from '../protocol'
import { resultPayload } from '../rules'
import { acknowledged, deliver } from './delivery'
import { active, page, show } from './header'
import type { Account } from './identity'
import { addPending, isOf, ownerOf, type PendingResult, QueueFailure, readPending } from './pending'
import { confirm, signIn } from './session'
import { verdict } from './verdict'
import { words } from './words'

let running: Promise<void> | undefined
let retry: ReturnType<typeof setTimeout> | undefined

type Finished = { account: Account; payload: ResultPayload }
/** The games that this page put aside. */
const finished = new Set<Finished>()

/** Sends what waits for this account, one result after the other; who asks meanwhile joins the run. */
export function upload(): Promise<void> {
  running ??= Promise.resolve().then(run)
  return running
}

export function uploadIn(seconds: number): void {
  clearTimeout(retry)
  if (active() && navigator.onLine) retry = setTimeout(upload, seconds * 1000)
}

async function run() {
  try {
    if (!active()) return
    clearTimeout(retry)
    if (!navigator.onLine) {
      page.isConfirmed = false
      return show('offline', 'offline')
    }
    if (!(await confirm())) return
    let hasSent = false
    for (let next = nextResult(); next; next = nextResult()) hasSent = (await settle(next)) || hasSent
    if (!active()) return
    if (hasRefused()) show('error', 'blocked')
    else show(hasSent ? 'saved' : 'connected', hasSent ? 'saved' : 'connected')
  } catch (failure) {
    if (active()) stop(failure)
  } finally {
    running = undefined // in one step with the last look at the list, so that no later result is left waiting
  }
}

function ownResults() {
  const account = active()
  return account ? readPending().filter(entry => isOf(entry, account)) : []
}

const nextResult = () => ownResults().find(entry => !entry.error)
const hasRefused = () => ownResults().length > 0

async function settle(entry: PendingResult): Promise<boolean> {
  show('pending', 'sending')
  if (!(await deliver(entry))) return false
  const { schoolId, payload } = entry
  const detail = { schoolId, actorId: ownerOf(entry), attemptId: payload.attemptId }
  dispatchEvent(new CustomEvent('school-result-saved', { detail }))
  return true
}

/** Ends a run that could not go on. */
function stop(failure: unknown) {
  const meaning = verdict(failure)
  if ('sign' in meaning) return signIn(meaning.sign)
  if ('stuck' in meaning) return show('error', meaning.stuck)
  page.isConfirmed = false
  show('pending', navigator.onLine ? 'pending' : 'offline')
  uploadIn('retry' in meaning ? meaning.retry : 15)
}

const problems = {
  AUTH_REQUIRED: 'authRequired',
  INVALID_RESULT: 'invalidResult',
  QUEUE_FULL: 'queueFull',
  QUEUE_CORRUPT: 'corruptQueue',
  STORAGE_ERROR: 'storageError',
} as const

const waiting = ({ account, payload }: Finished) =>
  readPending().find(entry => isOf(entry, account) && entry.payload.attemptId === payload.attemptId)

const isLost = (game: Finished) => !acknowledged.has(game.payload.attemptId) && !waiting(game)

async function keepAndSend(game: Finished) {
  await addPending(game.account, game.payload)
  finished.add(game)
  show('pending', 'pending')
  await upload()
}

/**
 * Another tab may write over the list in the same moment: even under the lock, it reads changes some milliseconds late. The
 * loss goes back at once. This page may know the list already as it is after later changes, and not yet why a game left it:
 * so only what this very change lacks is lost.
 */
export function putBack({ newValue }: StorageEvent): void {
  try {
    for (const game of finished)
      if (!newValue?.includes(game.payload.attemptId) && isLost(game)) keepAndSend(game).catch(tell)
  } catch (failure) {
    tell(failure)
  }
}

/** Shows why a game could not be put aside, and makes it the failure's message. */
function tell(failure: unknown) {
  const key = failure instanceof QueueFailure ? problems[failure.code] : 'storageError'
  show('error', key)
  if (failure instanceof QueueFailure) failure.message = say(words[key], pageLang())
}

/** Takes a finished game; it is safe on the device before anything is sent. */
export async function saveResult(result: unknown) {
  const account = active()
  try {
    if (!account) throw new QueueFailure('AUTH_REQUIRED')
    const payload = resultPayload(result)
    const { student } = account
    const isOwn =
      !student || (payload?.studentName === student.name && (payload.studentCode ?? '') === student.studentCode)
    if (!payload || !isOwn) throw new QueueFailure('INVALID_RESULT')

    const { attemptId } = payload
    const game = { account, payload }
    acknowledged.delete(attemptId)
    await keepAndSend(game)
    // Another tab may have sent it, or written over the list before it saw this page's: what had no answer goes again.
    for (let tries = 0; tries < 5 && isLost(game); tries++) await keepAndSend(game)
    if (isLost(game)) throw new QueueFailure('STORAGE_ERROR')
    const saved = acknowledged.has(attemptId)
    const entry = saved ? undefined : waiting(game)
    return {
      saved,
      queued: entry !== undefined,
      blocked: entry?.error !== undefined,
      pendingCount: page.status.pendingCount,
    }
  } catch (failure) {
    tell(failure)
    throw failure
  }
}
