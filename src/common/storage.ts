// What a device keeps of the site. Storage can be full, forbidden or edited: reading falls back, writing may fail.

/** The value under a key, or the fallback when there is none that can be read. */
export function stored<Value>(key: string, fallback: Value): Value {
  try {
    return JSON.parse(localStorage.getItem(key) ?? 'null') ?? fallback
  } catch {
    return fallback
  }
}

/** Under this the account that plays is remembered. */
export const identityKey = 'vondra:school-session'

/** What gives way when a device is full: questions met lately only keep games varied, and accounts have their scores. */
const leastWorth = ['vondra:recent-questions:', 'vondra:records:']

/** Writes a text. Where there is no room, one thing after the other gives way to it, but never a result that waits. */
export function keep(key: string, text: string): void {
  let spare: string[] | undefined
  for (;;) {
    try {
      localStorage.setItem(key, text)
      return
    } catch (failure) {
      spare ??= spareFor(key)
      const next = spare.shift()
      if (!next) throw failure
      localStorage.removeItem(next)
    }
  }
}

/** In the order in which it goes; what belongs to the account that plays comes last. */
function spareFor(key: string) {
  const player = localStorage.getItem(identityKey) ?? ''
  const all = Object.keys(localStorage).filter(other => other !== key)
  const [own, others] = [true, false].map(isOwn =>
    leastWorth.flatMap(name =>
      all.filter(each => each.startsWith(name) && player.includes(each.slice(name.length)) === isOwn),
    ),
  )
  return [...others, ...own]
}

/** Writes a value if there is any way; without it the page goes on. */
export function store(key: string, value: unknown): boolean {
  try {
    keep(key, JSON.stringify(value))
    return true
  } catch {
    return false
  }
}
