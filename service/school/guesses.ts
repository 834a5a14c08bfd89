import { type Limit, limit } from './limits'
import { Refusal } from './refusal'

/** Where a guess comes from; a device that was in the account before is known by its proof of that. */
export type Origin = { address: string; device?: string }

/** Counts the wrong passwords, PINs and codes, and refuses more once they are many. */
export function countGuesses() {
  const atAccount = limit(10, 15)
  const onDevice = limit(10, 15)
  const fromAddress = limit(1000, 15) // a whole school may share one
  const checks = new Map<string, Set<Promise<unknown>>>()

  /** A device that was in the account before has a count of its own, so that nobody else's guesses shut it out. */
  const countsFor = (account: string | undefined, { address, device }: Origin): [Limit, string][] =>
    device
      ? [[onDevice, device]]
      : [...(account ? [[atAccount, account] as [Limit, string]] : []), [fromAddress, `from ${address}`]]

  return {
    /**
     * Counts a guess before its slow check, so that many at once are no way around, and takes it back unless it is wrong.
     * Without an account only the address counts: for what is too long to be guessed.
     */
    async isRight(account: string | undefined, origin: Origin, check: () => Promise<boolean>): Promise<boolean> {
      const counts = countsFor(account, origin)
      const full = () => counts.find(([limit, name]) => limit.isReached(name))?.[1]
      // A check under way is no failure yet: who comes when no more may fail waits to see how the others fare.
      for (let name = full(); name; name = full()) {
        const [first] = checks.get(name) ?? []
        if (!first) throw new Refusal('RATE_LIMITED')
        await first
      }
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
    },
    /** Whoever gets a new password starts anew. */
    forget: atAccount.forget,
  }
}

export type Guesses = ReturnType<typeof countGuesses>
