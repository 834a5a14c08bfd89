import { ServiceFailure } from '../service'
import { QueueFailure } from './pending'

/** What a failed step of an upload means for the account's results. */
export type Verdict =
  /** Someone has to sign in again first. */
  | { sign: 'authRequired' | 'schoolChanged' }
  /** The service will never take this result. */
  | { refused: string }
  /** The device itself stands in the way. */
  | { stuck: 'corruptQueue' | 'storageError' }
  /** Later, after so many seconds. */
  | { retry: number }

const [usual, soonest, latest] = [15, 5, 300]

export function verdict(failure: unknown): Verdict {
  if (failure instanceof QueueFailure)
    return { stuck: failure.code === 'QUEUE_CORRUPT' ? 'corruptQueue' : 'storageError' }
  const {
    status,
    code,
    retryAfter = usual,
  } = failure instanceof ServiceFailure ? failure : ({} as Partial<ServiceFailure>)
  if (status === 401) return { sign: 'authRequired' }
  if (code === 'SCHOOL_CHANGED' || code === 'ACTOR_CHANGED') return { sign: 'schoolChanged' }
  if (status === 400 || status === 403 || status === 409) return { refused: (code || 'REJECTED').slice(0, 80) }
  return { retry: Math.min(latest, Math.max(soonest, retryAfter)) }
}
