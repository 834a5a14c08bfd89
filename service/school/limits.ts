import { Refusal } from './refusal'

/** Lets something happen so many times in a while for each name. Nothing of it outlives the server. */
export function limit(most: number, minutes: number) {
  let counts = new Map<string, number>()
  let end = 0
  function count(name: string) {
    if (Date.now() > end) {
      counts = new Map()
      end = Date.now() + minutes * 60_000
    }
    return counts.get(name) ?? 0
  }
  return {
    isReached: (name: string) => count(name) >= most,
    take(name: string) {
      if (count(name) >= most) throw new Refusal('RATE_LIMITED')
      counts.set(name, count(name) + 1)
    },
    giveBack(name: string) {
      if (count(name)) counts.set(name, count(name) - 1)
    },
    forget: (name: string) => counts.delete(name),
  }
}
