import type { Known } from './devices'
import { type Limit, limit } from './limits'
import { Refusal } from './refusal'
import { hashing } from './secrets'
import type { Asker } from './turns'

type Counts = [Limit, string][]

/** Counts the wrong passwords, PINs and codes, and refuses more once they are many. */
export function countGuesses() {
  const few = limit(10, 15)
  const fromAddress = limit(1000, 15) // a whole school may share one
  const codesFrom = limit(1000, 15)
  const checks = new Map<string, Set<Promise<unknown>>>()

  /**
   * In which line a guess waits for its check, and what it counts for when it is wrong. Nobody else's guesses shut out a
   * device that was in the account before. At a computer of the account's school the first ones count for who was there
   * before, and for the account apart from those of strangers: so nobody shuts these computers, or gains by new devices.
   */
  function placeOf(account: string, address: string, { device, schoolmates, school }: Known) {
    const place = (line: string, ...counts: Counts) => ({ line, counts })
    if (device) return place(school ?? address, [few, `on ${device}`])
    const mate = schoolmates.find(name => !few.isReached(`by ${name}`))
    if (school && mate && !few.isReached(`inside ${account}`))
      return place(school, [few, `by ${mate}`], [few, `inside ${account}`])
    return place(address, [few, `at ${account}`], [fromAddress, `from ${address}`])
  }

  /** A check under way is no failure yet: who comes when no more may fail waits to see how the others fare. */
  async function mustHaveRoom(counts: Counts) {
    const full = () => counts.find(([limit, name]) => limit.isReached(name))?.[1]
    for (let name = full(); name; name = full()) {
      const [first] = checks.get(name) ?? []
      if (!first) throw new Refusal('RATE_LIMITED')
      await first
    }
  }

  /** Counts a guess before its slow check, so that many at once are no way around, and takes it back unless it is wrong. */
  async function counted(counts: Counts, check: () => Promise<boolean>) {
    await mustHaveRoom(counts)
    for (const [limit, name] of counts) limit.take(name)
    const checked = check()
    const ended = checked.catch(() => undefined)
    for (const [, name] of counts) checks.set(name, (checks.get(name) ?? new Set()).add(ended))
    const isWrong = (await ended) === false
    for (const [limit, name] of counts) {
      if (!isWrong) limit.giveBack(name)
      checks.get(name)?.delete(ended)
      if (!checks.get(name)?.size) checks.delete(name)
    }
    return checked
  }

  return {
    /** Checks a password in its turn. */
    async isRight(account: string, asker: Asker, known: Known, check: () => Promise<boolean>): Promise<boolean> {
      const { line, counts } = placeOf(account, asker.name, known)
      await mustHaveRoom(counts) // who is refused anyway takes nobody's turn
      return hashing({ ...asker, name: line, person: account }, () => counted(counts, check))
    },
    /** Nobody can guess a recovery code, so many wrong ones keep no right one out. */
    countCode: (asker: Asker) => codesFrom.take(asker.name),
    /** Whoever gets a new password starts anew. */
    forget(account: string) {
      few.forget(`at ${account}`)
      few.forget(`inside ${account}`)
    },
  }
}

export type Guesses = ReturnType<typeof countGuesses>
