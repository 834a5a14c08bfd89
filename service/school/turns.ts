import { Refusal } from './refusal'

/** Whoever asks for costly work: an address, or a school. Who has gone meanwhile needs none. */
export type Asker = { name: string; gone?: AbortSignal }

/**
 * Lets costly work be done a few at a time, and everything else in between, for at least so many milliseconds. Whoever has
 * had the least time of late comes next: what is cheap hardly waits, and nobody waits for one who asks for much.
 */
export function turns(most: number, between = 0) {
  type Line = { had: number; waiting: Set<() => void>; asked: number }
  const lines = new Map<string, Line>()
  let running = 0
  /** The time that the last to end has had. Newcomers start with it, so that nobody gains by coming anew. */
  let latest = 0

  function next() {
    let first: Line | undefined
    for (const line of lines.values()) if (line.waiting.size && (!first || line.had < first.had)) first = line
    if (!first || running >= most) return
    running++
    const [begin] = first.waiting
    first.waiting.delete(begin)
    begin()
  }

  function end() {
    running--
    next()
  }

  const turnIn = (line: Line, gone?: AbortSignal) =>
    new Promise<void>((done, refuse) => {
      const begin = () => {
        gone?.removeEventListener('abort', leave)
        done()
      }
      const leave = () => {
        line.waiting.delete(begin)
        refuse(new Refusal('UNAVAILABLE'))
      }
      if (gone?.aborted) return leave()
      gone?.addEventListener('abort', leave)
      line.waiting.add(begin)
      next()
    })

  return async <Result>({ name, gone }: Asker, work: () => Result | Promise<Result>): Promise<Result> => {
    const line = lines.get(name) ?? { had: latest, waiting: new Set(), asked: 0 }
    lines.set(name, line)
    line.asked++
    try {
      await turnIn(line, gone)
      const from = performance.now()
      try {
        return await work()
      } finally {
        line.had += performance.now() - from
        latest = line.had
        if (between) setTimeout(end, between)
        else setImmediate(end)
      }
    } finally {
      if (!--line.asked) lines.delete(name)
    }
  }
}
