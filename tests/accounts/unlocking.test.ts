/*
 * Checks how nextView chooses between locked, expired and open until a given time. The service's
 * end, the known end and the clock's lead are all measured against one fixed now.
 */
import { expect, test } from 'vitest'
import { nextView, type Unlocking } from '../../src/accounts/staff/unlocking'

const minute = 60_000
const year = 365 * 24 * 60 * minute
const now = Date.parse('2026-12-01T10:00:00Z')
const over = '2026-12-01T10:00:00Z'
const later = '2026-12-01T10:10:00Z'

// The lead of the device's clock is added to the service's time. With a clock 11 minutes slow, an
// end 10 minutes away lies one minute back, so the view has expired.
test.each<[string, session: object, Partial<Unlocking>, ReturnType<typeof nextView>]>([
  ['opens until the service closes it', { teacherUnlockExpiresAt: later }, {}, { until: now + 10 * minute }],
  ['is over in that moment', { teacherUnlockExpiresAt: over }, {}, 'expired'],
  [
    'counts by a clock that is fast',
    { teacherUnlockExpiresAt: new Date(now - year + minute).toISOString() },
    { ahead: year },
    { until: now + minute },
  ],
  ['counts by a clock that is slow', { teacherUnlockExpiresAt: later }, { ahead: -11 * minute }, 'expired'],
  ['waits for a password', { teacherUnlocked: false, teacherUnlockExpiresAt: later }, {}, 'locked'],
  ['stays shut whatever the service says', { teacherUnlockExpiresAt: later }, { shut: true }, 'locked'],
  ['takes the end that it knows', {}, { end: now + 5 * minute }, { until: now + 5 * minute }],
  ['is over at the end that it knows', {}, { end: now }, 'expired'],
  ['opens for a minute without any end', { teacherUnlockExpiresAt: 'soon' }, {}, { until: now + minute }],
])('a staff page %s', (_, session, known, next) => {
  const unlocking = { shut: false, end: 0, ahead: 0, ...known }
  expect(nextView({ teacherUnlocked: true, ...session }, unlocking, now)).toEqual(next)
})
