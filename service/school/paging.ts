import { rowsAtOnce } from '../../src/accounts/rules'
import { mustHold, optional } from './route'

/** Where a page ends: rows come newest first, and by id where they are of the same moment. */
export type Place = { createdAt: number; id: string | number }

/** The size of a page and the place after which it begins; without a cursor it begins at the newest. */
export function pageOf({ limit, cursor }: { limit?: string; cursor?: string }) {
  const size = Math.min(rowsAtOnce.most, Math.max(1, Math.trunc(Number(limit)) || rowsAtOnce.usual))
  if (!cursor) return { size, createdAt: Number.MAX_SAFE_INTEGER, id: '' }
  const [createdAt, id, ...rest] = Buffer.from(cursor, 'base64url').toString().split(' ')
  mustHold(/^\d{1,15}$/.test(createdAt) && /^[\da-f-]{1,36}$/.test(id ?? '') && !rest.length)
  return { size, createdAt: Number(createdAt), id }
}

/** Cuts the one row too many, which tells that there is a next page. */
export function paged<Row extends Place>(rows: readonly Row[], size: number): { rows: Row[]; nextCursor?: string } {
  const shown = rows.slice(0, size)
  if (rows.length <= size) return { rows: shown }
  const { createdAt, id } = shown[size - 1]
  return { rows: shown, nextCursor: Buffer.from(`${createdAt} ${id}`).toString('base64url') }
}

export const pageFields = (sent: Record<string, unknown>) => ({
  limit: optional(sent, 'limit'),
  cursor: optional(sent, 'cursor'),
})

export const timeOf = (milliseconds: number | null): string | null =>
  milliseconds === null ? null : new Date(milliseconds).toISOString()
