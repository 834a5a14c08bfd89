/*
 * Answers the one route by which the platform's owner pages through registered accounts, newest
 * first, with a summary beside them. The request's filters go into `findNewest`, which searches
 * the `school` table part by part and lets other work run in between. The rows found are then cut
 * to a page, given ISO times and matched with counts of sessions in the foreground. The summary
 * ignores the filters: it counts the whole table each time.
 */
import { presenceEvery, type RegistrationRecord, type RouteName } from '../../src/accounts/protocol'
import { paged, pageFields, pageOf, timeOf } from './paging'
import { optional, type RoutesOf, type Service } from './route'
import { findNewest, nameHolds } from './search'
import { columnsOf } from './store'

/** One report may be late. */
const activeFor = 2 * presenceEvery

type Row = {
  id: string
  accountType: RegistrationRecord['accountType']
  name: string
  username: string | null
  email: string | null
  phone: string | null
  createdAt: number
  verifiedAt: number | null
  status: RegistrationRecord['status']
  lastLoginAt: number | null
  lastSeenAt: number | null
}

/**
 * The missing address is tested first, so an account without one is never pending. This expression
 * serves both the shown column and the filter; `countByStatus` states the same rules by itself and
 * has to change with it.
 */
const status = `CASE WHEN school.email IS NULL THEN 'active' WHEN verified_at IS NULL THEN 'pending' ELSE 'verified' END`

const columns = columnsOf<Row>({
  id: 'school.id',
  accountType: 'kind',
  name: 'school.name',
  username: 'username',
  email: 'email',
  phone: 'phone',
  createdAt: 'school.created_at',
  verifiedAt: 'verified_at',
  status,
  lastLoginAt: 'last_login_at',
  lastSeenAt: 'last_seen_at',
})

/** Everyone who registered, for the platform's owner. Students that a school created count for their school. */
export function registryRoutes(service: Service) {
  const { store } = service
  // Grouping leaves out schools without such a session, so the number of rows is also the number
  // of active schools. A page that goes to the background has its time set to 0 and drops out at
  // once.
  const activeSessions = () =>
    store.all<{ schoolId: string; count: number }>(
      `SELECT school_id AS schoolId, count(*) AS count FROM session JOIN login ON login.id = session.login_id
       WHERE foreground_at > ? GROUP BY 1`,
      Date.now() - activeFor,
    )

  /** Each from an index: the owner's page asks often. */
  function countByStatus() {
    const count = (which: string) => `(SELECT count(*) FROM school WHERE ${which})`
    const { total, verified, active } = store.get(
      `SELECT ${count('true')} AS total, ${count('email IS NOT NULL AND verified_at IS NOT NULL')} AS verified,
        ${count('email IS NULL')} AS active`,
    ) as Record<'total' | 'verified' | 'active', number>
    // The three statuses share out all rows, so the rest is pending: of 10 with 4 verified and 3
    // active, 3 remain.
    return { total, verified, pending: total - verified - active, active }
  }

  return {
    'GET registrations': {
      right: 'owner',
      meantFor: 'school',
      read: sent => ({ ...pageFields(sent), name: optional(sent, 'name'), status: optional(sent, 'status') }),
      async answer({ name = '', status: wanted = '', ...paging }, { schoolId }, { asker: { gone } }) {
        const asker = { name: schoolId, gone }
        const { size, ...after } = pageOf(paging)
        // `of` stays empty because the search finds the end of each part in `school` alone, while
        // `wanted` may name columns of `login`. The one row beyond `size` is for `paged`.
        const found = await findNewest<Row>(service, asker, {
          table: 'school',
          of: [],
          after,
          select: `SELECT ${columns}
            FROM school CROSS JOIN login ON login.school_id = school.id AND login.role <> 'student'`,
          wanted: [
            [`? IN ('', ${status})`, wanted],
            ...nameHolds(`school.name || ' ' || coalesce(username, '')`, name),
          ],
          most: size + 1,
        })
        const { rows, nextCursor } = paged(found, size)
        const active = activeSessions()
        return {
          registrations: rows.map(row => ({
            ...row,
            createdAt: new Date(row.createdAt).toISOString(),
            verifiedAt: timeOf(row.verifiedAt),
            lastLoginAt: timeOf(row.lastLoginAt),
            lastSeenAt: timeOf(row.lastSeenAt),
            activeSessionCount: active.find(({ schoolId }) => schoolId === row.id)?.count ?? 0,
          })),
          summary: {
            ...countByStatus(),
            activeSchools: active.length,
            activeSessions: active.reduce((sum, { count }) => sum + count, 0),
          },
          nextCursor,
        }
      },
    },
  } satisfies Partial<RoutesOf<RouteName>>
}
