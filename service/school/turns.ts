import { Refusal } from './refusal'

/** Whoever asks for costly work: an address, or a school, and for whom there. Who has gone meanwhile needs none. */
export type Asker = { name: string; person?: string; gone?: AbortSignal }

/**
 * Lets costly work be done a few at a time, and everything else in between, for at least so many milliseconds. Whoever has
 * had the least time of late comes next: what is cheap hardly waits, and nobody waits for one who asks for much. The people
 * of an address or a school come one after the other, however much each of them asks for.
 */
export function turns(most: number, between = 0) {
  type Line = { had: number; waiting: Map<string, Set<() => void>>; asked: number }
  const lines = new Map<string, Line>()
  let running = 0
  /** The time that the last to end has had. Newcomers start with it, so that nobody gains by coming anew. */
  let latest = 0

  function next() {
    let first: Line | undefined
    for (const line of lines.values()) if (line.waiting.size && (!first || line.had < first.had)) first = line
    if (!first || running >= most) return
    running++
    const [[person, begins]] = first.waiting
    first.waiting.delete(person)
    first.waiting.set(person, begins) // behind the others
    const [begin] = begins
    begin()
  }

  function end() {
    running--
    next()
  }

  const turnIn = ({ waiting }: Line, person: string, gone?: AbortSignal) =>
    new Promise<void>((done, refuse) => {
      const begins = waiting.get(person) ?? new Set()
      const leave = () => {
        gone?.removeEventListener('abort', giveUp)
        begins.delete(begin)
        if (!begins.size) waiting.delete(person)
      }
      const begin = () => {
        leave()
        done()
      }
      const giveUp = () => {
        leave()
        refuse(new Refusal('UNAVAILABLE'))
      }
      if (gone?.aborted) return giveUp()
      gone?.addEventListener('abort', giveUp)
      waiting.set(person, begins.add(begin))
      next()
    })

  return async <Result>({ name, person = '', gone }: Asker, work: () => Result | Promise<Result>): Promise<Result> => {
    const line = lines.get(name) ?? { had: latest, waiting: new Map(), asked: 0 }
    lines.set(name, line)
    line.asked++
    try {
      await turnIn(line, person, gone)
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
