import { pageLang } from '../../common/dom'
import { say } from '../../common/text'
import { resultPayload } from '../rules'
import { exchange, ServiceFailure } from '../service'
import { active, message, page, show } from './header'
import { addPending, changePending, isOf, ownerOf, type PendingResult, QueueFailure, readPending } from './pending'
import { asAccount, confirm, signIn } from './session'
import { verdict } from './verdict'

let running: Promise<void> | undefined
let retry: ReturnType<typeof setTimeout> | undefined
/** Results that the service acknowledged to this page. */
const acknowledged = new Set<string>()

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
      page.isVerified = false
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

/** Sends a result and takes it off the list, or marks it when the service will never have it; true when it was sent. */
async function settle(entry: PendingResult): Promise<boolean> {
  show('pending', 'sending')
  try {
    await sendOne(entry)
  } catch (failure) {
    const meaning = verdict(failure)
    if (!('refused' in meaning)) throw failure
    await change(entry, [{ ...entry, error: meaning.refused }])
    show('error', 'blocked')
    return false
  }
  const { schoolId, payload } = entry
  acknowledged.add(payload.attemptId)
  await change(entry, [])
  const detail = { schoolId, actorId: ownerOf(entry), attemptId: payload.attemptId }
  dispatchEvent(new CustomEvent('school-result-saved', { detail }))
  show('saved', 'saved')
  return true
}

/** Puts something else, or nothing, in the place of a waiting result. */
const change = (entry: PendingResult, next: PendingResult[]) =>
  changePending(list => list.flatMap(each => (isSameResult(each, entry) ? next : [each])))

const isSameResult = (one: PendingResult, other: PendingResult) =>
  one.schoolId === other.schoolId &&
  ownerOf(one) === ownerOf(other) &&
  one.payload.attemptId === other.payload.attemptId

async function sendOne({ payload, studentId }: PendingResult) {
  const asked = asAccount()
  const { status, answer } = await exchange('POST attempts', payload, {
    ...asked,
    identity: { school: asked.identity.school, student: studentId },
  })
  const isAcknowledged = (status === 200 || status === 201) && answer.ok === true
  if (!isAcknowledged || answer.attemptId !== payload.attemptId) throw new ServiceFailure('refused', 502)
}

/** Ends a run that could not go on. */
function stop(failure: unknown) {
  const meaning = verdict(failure)
  if ('sign' in meaning) return signIn(meaning.sign)
  if ('stuck' in meaning) return show('error', meaning.stuck)
  page.isVerified = false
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
    const find = () => readPending().find(entry => isOf(entry, account) && entry.payload.attemptId === attemptId)
    acknowledged.delete(attemptId)
    let tries = 0
    do {
      await addPending(account, payload)
      show('pending', 'pending')
      await upload()
      // Another tab may have written over the list, or someone cleared it: what nobody acknowledged goes once more.
    } while (!find() && !acknowledged.has(attemptId) && ++tries < 2)
    const entry = find()
    return {
      saved: !entry,
      queued: entry !== undefined,
      blocked: entry?.error !== undefined,
      pendingCount: page.status.pendingCount,
    }
  } catch (failure) {
    show('error', failure instanceof QueueFailure ? problems[failure.code] : 'storageError')
    if (failure instanceof QueueFailure) failure.message = say(message(), pageLang())
    throw failure
  }
}
