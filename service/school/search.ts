import { tidy } from '../../src/accounts/rules'
import type { Place } from './paging'
import type { Service } from './route'
import type { Asker } from './turns'

type Value = string | number

/** What must hold for a row, in SQL, with its values. */
export type Condition = readonly [holds: string, ...values: Value[]]

/** All of them, to stand after WHERE. */
export const allOf = (conditions: readonly Condition[]): [where: string, values: Value[]] => [
  conditions.map(([holds]) => holds).join(' AND '),
  conditions.flatMap(([, ...values]) => values),
]

/** Rows of a table in the order of two columns, the greatest first, from a place on. */
type List = { table: string; of: readonly Condition[]; by: readonly [string, string]; after?: readonly [Value, Value] }

/** Even of names made up to be slow, so many take but some milliseconds. */
const atOnce = 500

/**
 * Looks through a list, some hundred rows in each turn, so that others go on in between. `look` gets what holds for the rows
 * of a part, and tells whether it has found enough.
 */
export async function lookThrough(
  { store, inTurn }: Pick<Service, 'store' | 'inTurn'>,
  asker: Asker,
  { table, of, by, after }: List,
  look: (part: readonly Condition[]) => boolean,
): Promise<void> {
  const [first, second] = by
  let place = after
  function lookOn() {
    const rest: readonly Condition[] = place ? [...of, [`(${by}) < (?, ?)`, ...place]] : of
    const [where, values] = allOf(rest)
    const last = store.get<{ first: Value; second: Value }>(
      `SELECT ${first} AS first, ${second} AS second FROM ${table} WHERE ${where}
       ORDER BY ${first} DESC, ${second} DESC LIMIT 1 OFFSET ${atOnce - 1}`,
      ...values,
    )
    const end: List['after'] = last && [last.first, last.second]
    const isEnough = look(end ? [...rest, [`(${by}) >= (?, ?)`, ...end]] : rest)
    return isEnough ? undefined : end
  }
  do place = await inTurn(asker, lookOn)
  while (place)
}

type Newest = Pick<List, 'table' | 'of'> & { after: Place; select: string; wanted: readonly Condition[]; most: number }

/** The first rows of a list by time that are wanted, the newest first. */
export async function findNewest<Row>(
  service: Pick<Service, 'store' | 'inTurn'>,
  asker: Asker,
  { table, of, after, select, wanted, most }: Newest,
): Promise<Row[]> {
  const [createdAt, id] = [`${table}.created_at`, `${table}.id`]
  const found: Row[] = []
  await lookThrough(service, asker, { table, of, by: [createdAt, id], after: [after.createdAt, after.id] }, part => {
    const [where, values] = allOf([...part, ...wanted])
    const sql = `${select} WHERE ${where} ORDER BY ${createdAt} DESC, ${id} DESC LIMIT ?`
    found.push(...service.store.all<Row>(sql, ...values, most - found.length))
    return found.length === most
  })
  return found
}

/**
 * The name holds the text searched for, as people see both. Many leave the nukta out when they type, so "खान" finds "ख़ान";
 * a hard blank or several look like one; and nobody sees a joiner, or the signs that come along with a copied name.
 */
export function nameHolds(name: string, text = ''): Condition[] {
  const sought = tidy(text)
  if (!sought) return []
  // Few names have the same letters in this order, and only these need a closer look, which takes long.
  const letters = [...sought.replace(/[^\p{L}\p{M}\p{N}]|\u093c/gu, '')]
  // The bytes with which an unseen sign begins, a hard blank, and two blanks: few names hold these.
  const isOdd = [`x'e2'`, `x'c2a0'`, `x'2020'`].map(bytes => `instr(CAST(${name} AS BLOB), ${bytes})`).join(' + ')
  return [
    [`${name} LIKE '%' || ?`, letters.map(letter => `${letter}%`).join('')],
    [`instr(iif(${isOdd}, ${asSeen(name)}, ${asTyped(name)}), ${asSeen('?')}) > 0`, sought],
  ]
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
