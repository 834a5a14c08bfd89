import { limit } from './limits'

/** Counts the wrong passwords, PINs and codes of every account and every address, and refuses more once they are many. */
export function countGuesses() {
  const ofAccount = limit(10, 15)
  const fromAddress = limit(300, 15) // a whole class may share one
  const lastCheck = new Map<string, Promise<boolean>>()

  return {
    /** Counts a guess before its slow check, so that many at once are no way around, and takes it back when it is right. */
    async isRight(account: string, address: string, check: () => Promise<boolean>): Promise<boolean> {
      fromAddress.take(address)
      // A computer room signs in to its school all at once: the eleventh waits to see how the first ten fare.
      while (ofAccount.isReached(account) && lastCheck.has(account)) await lastCheck.get(account)
      ofAccount.take(account)
      const checked = check()
      lastCheck.set(account, checked)
      try {
        if (!(await checked)) return false
        ofAccount.forget(account)
        fromAddress.giveBack(address)
        return true
      } finally {
        if (lastCheck.get(account) === checked) lastCheck.delete(account)
      }
    },
    /** Whoever gets a new password starts anew. */
    forget: ofAccount.forget,
  }
}

export type Guesses = ReturnType<typeof countGuesses>
