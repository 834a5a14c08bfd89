import { write } from '../../common/dom'
import { fill } from '../../common/text'
import { pagedList } from '../list'
import type { StudentRecord } from '../protocol'
import { rowsAtOnce } from '../rules'
import { shownStudents, studentCard } from '../staff/roster'
import { words } from '../staff/student-words'
import { lookAtCredentials, showCredentials } from './credentials'
import { at, changing, goTo, page, refresh, staff, takeSchoolCode } from './page'

// The school's students, and what can be changed about each.

type Filters = { name: string; status: string }

export const list = pagedList({
  async ask({ name, status }: Filters, cursor) {
    const chosen = status === 'all' ? undefined : status
    const answer = await staff.ask('GET students', { limit: String(rowsAtOnce.most), name, status: chosen, cursor })
    takeSchoolCode(answer)
    return { rows: shownStudents(answer.students), cursor: answer.nextCursor }
  },
  place: at['students-list'],
  card: student => studentCard(student, resetPin, changeStatus),
  empty: words.empty,
  drawn(n) {
    write(at['list-note'], fill(words.shown, { n }))
    refresh()
  },
  more: at['load-more'],
  controls: [at['search-button'], at['clear-search']],
})

export const search = () =>
  staff.attempt(() => list.load({ name: at['filter-name'].value.trim(), status: at['filter-status'].value }))

function resetPin({ id }: StudentRecord) {
  if (page.credentials.length) return staff.say(words.keepCredentials, 'error')
  return changing(async say => {
    const answer = await staff.ask('POST students/:id/reset-pin', { id })
    takeSchoolCode(answer)
    showCredentials([answer.student])
    page.resetFor = id
    await search()
    say(words.pinReset)
    lookAtCredentials()
  })
}

async function changeStatus({ id, active }: StudentRecord) {
  await changing(async say => {
    takeSchoolCode(await staff.ask('POST students/:id/status', { id, active: !active }))
    await search()
    say(words.updated)
  })
  if (document.activeElement === document.body) goTo(id, '.plain')
}
