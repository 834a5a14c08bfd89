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

/**
 * In SQL: the name holds the text searched for, as people see both. Many leave the nukta out when they type, so "खान" finds
 * "ख़ान"; a hard blank or several look like one; and nobody sees a joiner, or the signs that come along with a copied name.
 * Few names hold these, and replacing them in all would take longer than the search.
 */
export const holdsText = (name: string): string => {
  // The bytes with which an unseen sign begins, a hard blank, and two blanks.
  const isOdd = [`x'e2'`, `x'c2a0'`, `x'2020'`].map(bytes => `instr(CAST(${name} AS BLOB), ${bytes})`).join(' + ')
  return `instr(iif(${isOdd}, ${asSeen(name)}, ${asTyped(name)}), ${asSeen('?')}) > 0`
}

const unseen = [0x200b, 0x200c, 0x200d, 0x200e, 0x200f, 0x2060]
const mark = 'char(1)'
const asTyped = (text: string) => `replace(lower(${text}), char(0x93c), '')`
const asSeen = (text: string) =>
  [
    ...unseen.map(sign => [`char(${sign})`, `''`]),
    ['char(0xa0)', `' '`],
    // Of blanks that follow each other, each with a mark behind it, the first is left.
    [`' '`, `' ' || ${mark}`],
    [`${mark} || ' '`, `''`],
    [mark, `''`],
  ].reduce((sql, [kept, seen]) => `replace(${sql}, ${kept}, ${seen})`, asTyped(text))

export const pageFields = (sent: Record<string, unknown>) => ({
  limit: optional(sent, 'limit'),
  cursor: optional(sent, 'cursor'),
})

export const timeOf = (milliseconds: number | null): string | null =>
  milliseconds === null ? null : new Date(milliseconds).toISOString()
