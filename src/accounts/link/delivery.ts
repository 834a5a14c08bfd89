import { store } from '../../common/storage'
import { patience } from '../protocol'
import { actorIdOf } from '../rules'
import { exchange, type Identity, ServiceFailure } from '../service'
import { holdSignOut } from './leaving'
import { changePending, isOf, ownerOf, type PendingResult, readPending } from './pending'
import { verdict } from './verdict'

// How a waiting result reaches the service: from the game, from the learner's own page, and before a sign-out.

/** How long a sign-out waits for results that are on their way, in milliseconds. */
export const lastChance = 10_000

/** The attempts that the service acknowledged, to this page or to another one that said so. */
export const acknowledged = new Set<string>()

/** Under this a page says what it has sent just before that leaves the list: the others would take it for lost. */
const sentKey = 'vondra:school-sent'

export function heedSent({ key, newValue }: StorageEvent): void {
  if (key === sentKey && newValue) acknowledged.add(JSON.parse(newValue))
}

/** Sends a result and takes it off the list, or marks it when the service will never have it; true when it was sent. */
export async function deliver(entry: PendingResult, signal?: AbortSignal): Promise<boolean> {
  try {
    await send(entry, signal)
  } catch (failure) {
    const meaning = verdict(failure)
    if (!('refused' in meaning)) throw failure
    await change(entry, [{ ...entry, error: meaning.refused }])
    return false
  }
  acknowledged.add(entry.payload.attemptId)
  store(sentKey, entry.payload.attemptId)
  await change(entry, [])
  return true
}

async function send({ schoolId, studentId, payload }: PendingResult, signal?: AbortSignal) {
  const { status, answer } = await exchange('POST attempts', payload, {
    accept: 'application/json',
    timeout: patience.usual,
    identity: { school: schoolId, student: studentId },
    signal,
  })
  const isAcknowledged = (status === 200 || status === 201) && answer.ok === true
  if (!isAcknowledged || answer.attemptId !== payload.attemptId) throw new ServiceFailure('refused', 502)
}

/** Puts something else, or nothing, in the place of a waiting result. */
const change = (entry: PendingResult, next: PendingResult[]) =>
  changePending(list => list.flatMap(each => (isSameResult(each, entry) ? next : [each])))

const isSameResult = (one: PendingResult, other: PendingResult) =>
  one.schoolId === other.schoolId &&
  ownerOf(one) === ownerOf(other) &&
  one.payload.attemptId === other.payload.attemptId

/** What waits of an account; a list that can't be read is the game's to tell of. */
export function waitingOf({ school = '', student }: Identity): PendingResult[] {
  const owner = { id: school, actorId: actorIdOf(school, student) }
  try {
    return readPending().filter(entry => !entry.error && isOf(entry, owner))
  } catch {
    return []
  }
}

/** Sends what waits of an account, one after the other, until something fails; tells how many arrived. */
export async function deliverAll(owner: Identity, signal: AbortSignal): Promise<number> {
  let sent = 0
  try {
    for (let [next] = waitingOf(owner); next && !signal.aborted; [next] = waitingOf(owner))
      if (await deliver(next, signal)) sent++
  } catch {
    // they wait on
  }
  return sent
}

/** Gives what waits of an account some seconds to leave before its sign-out, but none once the page goes. */
export async function deliverLast(owner: Identity): Promise<void> {
  const ending = new AbortController()
  const end = () => ending.abort()
  const isOver = new Promise(done => ending.signal.addEventListener('abort', done))
  const timer = setTimeout(end, lastChance)
  addEventListener('pagehide', end)
  holdSignOut(isOver)
  await Promise.race([deliverAll(owner, ending.signal), isOver])
  removeEventListener('pagehide', end)
  clearTimeout(timer)
  end()
}
