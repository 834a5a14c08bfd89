import { statfsSync } from 'node:fs'
import type { Log } from '../settings'
import { counted, type Limit, limit } from './limits'
import { Refusal } from './refusal'
import type { Account } from './sessions'

const MB = 1_000_000
const hour = 3_600_000
const month = 30 * 24 * hour
const minutesOfDay = 24 * 60
/** On a full disk nobody signs in, so games leave this much of it to everything else. */
const reserve = 200 * MB
const betweenLooks = 3000

type Player = Pick<Account, 'id' | 'role' | 'schoolId' | 'schoolKind' | 'verifiedAt'>

/** Stores new games, but none that take the room of others. */
export function roomForGames(folder: string, log: Log) {
  const own = limit(20 * MB, minutesOfDay) // 5,000 usual games
  const shared = limit(500 * MB, minutesOfDay) // a school's own account, where one child could use up what all pupils have
  const together = limit(1000 * MB, minutesOfDay) // more than a school plays in months
  let free = 0
  let [nextLook, nextWord] = [0, 0]

  function mustHaveDisk() {
    const now = performance.now()
    if (now >= nextLook) {
      free = freeIn(folder)
      nextLook = now + betweenLooks
    }
    if (free >= reserve) return
    if (now >= nextWord) {
      log(
        `The disk of ${folder} is nearly full: less than 200 MB are free. Make room on it; until then new games wait on their devices.`,
      )
      nextWord = now + hour
    }
    throw new Refusal('UNAVAILABLE')
  }

  /** What `keep` doesn't store after all, which it tells, takes no room. */
  return async (
    { id, role, schoolId, schoolKind, verifiedAt }: Player,
    address: string,
    size: number,
    keep: () => Promise<boolean>,
  ): Promise<void> => {
    mustHaveDisk()
    const counts: [Limit, string][] = [
      [role === 'school' ? shared : own, id],
      [together, schoolId],
    ]
    // Anyone registers as many learners as they like, and with a mailbox as many schools.
    const isStranger = schoolKind === 'individual' || Number(verifiedAt) > Date.now() - month
    if (isStranger) counts.push([together, `${schoolKind} at ${address}`])
    if (await counted(counts, keep, size)) free -= size // much may come before the next look
  }
}

/** A disk that doesn't tell counts as free. */
function freeIn(folder: string) {
  try {
    const { blocks, bavail, bsize } = statfsSync(folder)
    return blocks ? bavail * bsize : Number.POSITIVE_INFINITY
  } catch {
    return Number.POSITIVE_INFINITY
  }
}
