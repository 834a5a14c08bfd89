import { presenceEvery, type RegistrationRecord, type RouteName } from '../../src/accounts/protocol'
import { tidy } from '../../src/accounts/rules'
import { holdsText, paged, pageFields, pageOf, timeOf } from './paging'
import { optional, type RoutesOf, type School } from './route'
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

/** How many there are of each. */
type Count = { what: string; count: number }
const countsOf = (what: string) => columnsOf<Count>({ what, count: 'count(*)' })

/** Everyone who registered, for the platform's owner. Students that a school created count for their school. */
export function registryRoutes({ store }: School) {
  const activeSessions = () =>
    store.all<Count>(
      `SELECT ${countsOf('school_id')} FROM session JOIN login ON login.id = session.login_id
       WHERE foreground_at > ? GROUP BY 1`,
      Date.now() - activeFor,
    )

  function countByStatus() {
    const rows = store.all<Count>(`SELECT ${countsOf(status)} FROM school GROUP BY 1`)
    return { verified: 0, pending: 0, active: 0, ...Object.fromEntries(rows.map(({ what, count }) => [what, count])) }
  }

  return {
    'GET registrations': {
      right: 'owner',
      read: sent => ({ ...pageFields(sent), name: optional(sent, 'name'), status: optional(sent, 'status') }),
      answer({ name = '', status: wanted = '', ...paging }) {
        const { size, createdAt, id } = pageOf(paging)
        const { rows, nextCursor } = paged(
          store.all<Row>(
            `SELECT ${columns}
             FROM school CROSS JOIN login ON login.school_id = school.id AND login.role <> 'student'
             WHERE (school.created_at, school.id) < (?, ?)
               AND ${holdsText("school.name || ' ' || coalesce(username, '')")} AND ? IN ('', ${status})
             ORDER BY school.created_at DESC, school.id DESC LIMIT ?`,
            ...[createdAt, id, tidy(name), wanted, size + 1],
          ),
          size,
        )
        const active = activeSessions()
        const counts = countByStatus()
        return {
          registrations: rows.map(row => ({
            ...row,
            createdAt: new Date(row.createdAt).toISOString(),
            verifiedAt: timeOf(row.verifiedAt),
            lastLoginAt: timeOf(row.lastLoginAt),
            lastSeenAt: timeOf(row.lastSeenAt),
            activeSessionCount: active.find(({ what }) => what === row.id)?.count ?? 0,
          })),
          summary: {
            total: counts.verified + counts.pending + counts.active,
            ...counts,
            activeSchools: active.length,
            activeSessions: active.reduce((sum, { count }) => sum + count, 0),
          },
          nextCursor,
        }
      },
    },
  } satisfies Partial<RoutesOf<RouteName>>
}
