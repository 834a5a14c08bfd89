import { keep } from '../../common/storage'
import type { ResultPayload, Role } from '../protocol'
import { actorIdOf, isLearner, isRecord, isUuid, resultPayload } from '../rules'
import type { Account } from './identity'

// Finished games wait on the device, whoever played them, until the service has them. Every tab shares the one list.

export const pendingKey = 'vondra:school-pending'
const lockName = 'vondra-school-pending'
const most = 200

export type PendingResult = {
  schoolId: string
  role?: Role
  actorId?: string
  studentId?: string
  payload: ResultPayload
  queuedAt: number
  /** Why the service will never take it. */
  error?: string
}

type Problem = 'AUTH_REQUIRED' | 'INVALID_RESULT' | 'QUEUE_FULL' | 'QUEUE_CORRUPT' | 'STORAGE_ERROR'

/** A result that could not be put aside. */
export class QueueFailure extends Error {
  constructor(readonly code: Problem) {
    super(code)
  }
}

/** The account that an entry belongs to; entries of the first release name only their school. */
export function ownerOf({ schoolId, role, actorId, studentId }: Partial<PendingResult>): string | undefined {
  const owner = actorIdOf(schoolId, studentId)
  if (role === undefined && actorId === undefined && studentId === undefined) return owner
  const isWhole = role === 'school' ? studentId === undefined : isLearner(role) && isUuid(studentId)
  return isWhole && actorId === owner ? owner : undefined
}

const isPending = (value: unknown): value is PendingResult =>
  isRecord(value) &&
  isUuid(value.schoolId) &&
  Number.isFinite(value.queuedAt) &&
  ownerOf(value) !== undefined &&
  resultPayload(value.payload) !== null

export const isOf = (entry: PendingResult, { id, actorId }: Pick<Account, 'id' | 'actorId'>): boolean =>
  entry.schoolId === id && ownerOf(entry) === actorId

/** The whole list. One that can't be understood is left as it is: it may still be saved by hand. */
export function readPending(): PendingResult[] {
  let text: string | null
  try {
    text = localStorage.getItem(pendingKey)
  } catch {
    throw new QueueFailure('STORAGE_ERROR')
  }
  if (!text) return []
  try {
    const list = JSON.parse(text)
    if (Array.isArray(list) && list.every(isPending)) return list
  } catch {
    // told below
  }
  throw new QueueFailure('QUEUE_CORRUPT')
}

/** Changes the list while no other tab does. */
export async function changePending(change: (list: PendingResult[]) => PendingResult[]): Promise<void> {
  const work = async () => write(change(readPending()))
  await (navigator.locks ? navigator.locks.request(lockName, work) : work())
}

function write(list: PendingResult[]) {
  try {
    keep(pendingKey, JSON.stringify(list))
  } catch {
    throw new QueueFailure('STORAGE_ERROR')
  }
}

/** Puts a finished game aside; the same game twice stands there once. */
export async function addPending(account: Account, payload: ResultPayload): Promise<void> {
  const { id: schoolId, role, actorId, student } = account
  await changePending(list => {
    const known = list.find(entry => isOf(entry, account) && entry.payload.attemptId === payload.attemptId)
    if (known && JSON.stringify(known.payload) !== JSON.stringify(payload)) throw new QueueFailure('INVALID_RESULT')
    if (known) return list
    if (list.length >= most) throw new QueueFailure('QUEUE_FULL')
    return [
      ...list,
      { schoolId, role, actorId, ...(student && { studentId: student.id }), payload, queuedAt: Date.now() },
    ]
  })
}
