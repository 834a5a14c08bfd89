import type { Received } from '../service'

export type Session = Received<'GET me'>

/** What a staff page knows of its being open, by this device's clock, which may be wrong by days. */
export type Unlocking = {
  /** Locked by the page itself: only the password opens it again, whatever the service says. */
  shut: boolean
  /** When the access ends, where the page keeps that in mind; else 0. */
  end: number
  /** How far the clock is ahead of the service's, at the least. */
  ahead: number
}

const unknownEnd = 60_000

/** What a staff page shows next to an account that may use it: its content until then, or why it is locked. */
export function nextView(
  { teacherUnlocked, teacherUnlockExpiresAt }: Session,
  { shut, end, ahead }: Unlocking,
  now: number,
): { until: number } | 'locked' | 'expired' {
  if (!teacherUnlocked || shut) return 'locked'
  const until = Date.parse(String(teacherUnlockExpiresAt)) + ahead || end || now + unknownEnd
  return until > now ? { until } : 'expired'
}
