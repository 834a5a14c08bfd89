import { Refusal } from './refusal'

const pagesKept = 1000

/**
 * Pages number the changes that must not undo each other. On a line that stalls, one that its page gave up may arrive
 * after the next: it comes too late.
 */
export function changesInOrder() {
  const latest = new Map<string, number>()
  return (number: unknown): void => {
    const [, page, count] = /^([\w-]{36}) (\d{1,9})$/.exec(String(number)) ?? []
    if (!page) return
    if (Number(count) < (latest.get(page) ?? 0)) throw new Refusal('CONFLICT')
    latest.delete(page)
    latest.set(page, Number(count))
    if (latest.size > pagesKept) latest.delete([...latest.keys()][0])
  }
}
