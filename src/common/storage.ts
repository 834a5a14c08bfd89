// What a device keeps of the site. Storage can be full, forbidden or edited: reading falls back, writing may fail.

/** The value under a key, or the fallback when there is none that can be read. */
export function stored<Value>(key: string, fallback: Value): Value {
  try {
    return JSON.parse(localStorage.getItem(key) ?? 'null') ?? fallback
  } catch {
    return fallback
  }
}

export function store(key: string, value: unknown): void {
  try {
    localStorage.setItem(key, JSON.stringify(value))
  } catch {
    // the page goes on without it
  }
}
