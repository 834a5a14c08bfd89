import type { Known } from './devices'
import { counted, type Limit, limit } from './limits'
import { Refusal } from './refusal'
import { hashing } from './secrets'
import type { Asker } from './turns'

type Count = [Limit, string]
/** Where a guess may count when it is wrong, and the line in which it then waits for its check. */
type Place = { line: string; counts: Count[] }

const isFull = ([limit, name]: Count) => limit.isReached(name)

/** Counts the wrong passwords, PINs and codes, and refuses more once they are many. */
export function countGuesses() {
  const few = limit(10, 15)
  const many = limit(1000, 15) // a whole school may share an address, or what its computers know after each start
  const half = limit(5, 15) // of those many, so that each account has tries left where a pupil was signed in
  const codesFrom = limit(1000, 15)
  const checks = new Map<string, Set<Promise<unknown>>>()

  /**
   * A wrong guess counts for the device if it was in this account before; at a school's computer for one of the latest
   * three there, or for the school if it was, and for the account; else for the account and the address. So strangers shut
   * nobody out of the first two, and nobody gains by new devices.
   */
  function placesFor(account: string, address: string, { device, schoolmates, school = address }: Known) {
    const place = (line: string, ...counts: Count[]): Place => ({ line, counts })
    if (device) return [place(school, [few, `on ${device}`])]
    const inside: Count = [few, `inside ${account}`]
    // Whoever guesses there uses their tries up: those of all twenty would shut out most of a class.
    const answering = schoolmates.filter(({ isSchool }, index) => isSchool || index < 3)
    const atSchool = answering.map(({ name, isSchool }) => {
      const by = `by ${name}`
      return isSchool ? place(school, [many, by], [half, account], inside) : place(school, [few, by], inside)
    })
    return [...atSchool, place(address, [few, `at ${account}`], [many, `from ${address}`])]
  }

  /** The first place with tries left. A check under way is no failure yet. */
  function openAmong(places: Place[]) {
    const isUsedUp = (count: Count) => isFull(count) && !checks.has(count[1])
    const place = places.find(({ counts }) => !counts.some(isUsedUp))
    if (!place) throw new Refusal('RATE_LIMITED')
    return place
  }

  /**
   * Counts a guess before its slow check, so that many at once are no way around, and takes it back unless it is wrong.
   * Who comes when no more may fail waits to see how the others fare.
   */
  async function isRightAt(places: Place[], check: () => Promise<boolean>): Promise<boolean> {
    const { counts } = openAmong(places)
    const full = counts.find(isFull)
    if (full) {
      const [first] = checks.get(full[1]) ?? []
      await first
      return isRightAt(places, check) // who waited too may have been quicker
    }
    const isWrong = counted(counts, async () => !(await check()))
    const ended = isWrong.catch(() => undefined)
    for (const [, name] of counts) checks.set(name, (checks.get(name) ?? new Set()).add(ended))
    await ended
    for (const [, name] of counts) {
      checks.get(name)?.delete(ended)
      if (!checks.get(name)?.size) checks.delete(name)
    }
    return !(await isWrong)
  }

  return {
    /** Checks a password in its turn. */
    async isRight(account: string, asker: Asker, known: Known, check: () => Promise<boolean>): Promise<boolean> {
      const places = placesFor(account, asker.name, known)
      const { line } = openAmong(places) // who is refused anyway takes nobody's turn
      return hashing({ ...asker, name: line, person: account }, () => isRightAt(places, check))
    },
    /** Nobody can guess a recovery code, so many wrong ones keep no right one out. */
    countCode: (asker: Asker) => codesFrom.take(asker.name),
    /** Whoever gets a new password starts anew. */
    forget(account: string) {
      few.forget(`at ${account}`)
      few.forget(`inside ${account}`)
      half.forget(account)
    },
  }
}

export type Guesses = ReturnType<typeof countGuesses>
