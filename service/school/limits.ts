import { Refusal } from './refusal'

/** Lets something happen so many times in a while for each name. Nothing of it outlives the server. */
export function limit(most: number, minutes: number) {
  let counts = new Map<string, number>()
  let end = 0
  function count(name: string) {
    const now = performance.now() // it only runs forward, also when someone sets the machine's clock
    if (now > end) {
      counts = new Map()
      end = now + minutes * 60_000
    }
    return counts.get(name) ?? 0
  }
  const isReached = (name: string, amount = 1) => count(name) + amount > most
  return {
    isReached,
    take(name: string, amount = 1) {
      if (isReached(name, amount)) throw new Refusal('RATE_LIMITED')
      counts.set(name, count(name) + amount)
    },
    giveBack(name: string, amount = 1) {
      if (count(name)) counts.set(name, Math.max(0, count(name) - amount))
    },
    forget: (name: string) => counts.delete(name),
  }
}

export type Limit = ReturnType<typeof limit>

/** Counts some work for all of these names; for none when one has reached its limit, or the work fails or gives false. */
export async function counted<Result>(
  counts: readonly (readonly [Limit, string])[],
  work: () => Promise<Result>,
  amount = 1,
): Promise<Result> {
  if (counts.some(([limit, name]) => limit.isReached(name, amount))) throw new Refusal('RATE_LIMITED')
  for (const [limit, name] of counts) limit.take(name, amount)
  let result: Result | false = false
  try {
    result = await work()
    return result
  } finally {
    if (result === false) for (const [limit, name] of counts) limit.giveBack(name, amount)
  }
}
