// What is made again and again while papers are drawn up and written.

const mostKept = 20_000

/** Keeps what was made for a key, and forgets all of it when it grows too much. */
export function memory<Value>() {
  const known = new Map<string, Value>()
  return (key: string, make: () => Value): Value => {
    const found = known.get(key) ?? make()
    if (known.size >= mostKept) known.clear()
    known.set(key, found)
    return found
  }
}
