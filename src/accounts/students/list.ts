/*
 * Loads the school's students page by page and lets staff reset a PIN or switch an account on or
 * off. Both changes run inside `changing()`, carry a fresh change number and tell their outcome
 * with the student's name. A new PIN goes to the credentials panel, while a new status redraws
 * that one card in place.
 */
import { write } from '../../common/dom'
import { fill } from '../../common/text'
import { newUuid } from '../../common/uuid'
import { labelled } from '../labels'
import { pagedList } from '../list'
import type { StudentRecord } from '../protocol'
import { rowsAtOnce } from '../rules'
import { shownStudents, studentCard } from '../staff/roster'
import { words } from '../staff/student-words'
import { pleaseWait } from '../status'
import { lookAtCredentials, showCredentials } from './credentials'
import { at, changing, goTo, isUncertain, page, refresh, staff, takeSchoolCode } from './page'

// The school's students, and what can be changed about each.

type Filters = { name: string; status: string }

export const list = pagedList({
  async ask({ name, status }: Filters, signal, cursor) {
    // The service gets no status at all for 'all'; 'active' and 'inactive' go as they are.
    const chosen = status === 'all' ? undefined : status
    const request = { limit: String(rowsAtOnce.most), name, status: chosen, cursor }
    const answer = await staff.ask('GET students', request, { signal })
    takeSchoolCode(answer)
    return { rows: shownStudents(answer.students), cursor: answer.nextCursor }
  },
  place: at['students-list'],
  card,
  empty: words.empty,
  drawn(n) {
    write(at['list-note'], fill(words.shown, { n }))
    refresh()
  },
  more: at['load-more'],
})

export const search = () =>
  staff.loading(words.loading, () =>
    list.load({ name: at['filter-name'].value.trim(), status: at['filter-status'].value }),
  )

const visit = newUuid()
let changes = 0
/**
 * Gives the visit's id with 1, then with 2, and so on. A failed request uses its number up too,
 * and the id keeps two visits apart though both count from 1.
 */
const nextNumber = () => `${visit} ${++changes}`

function card(student: StudentRecord) {
  return studentCard(student, resetPin, changeStatus)
}

function resetPin({ id, name }: StudentRecord) {
  // `showCredentials()` replaces what is on show, so even one PIN there blocks the next reset.
  if (page.credentials.length) return staff.say(words.keepCredentials, 'error')
  return changing(async say => {
    say(pleaseWait)
    try {
      const answer = await staff.ask('POST students/:id/reset-pin', { id }, { changeNumber: nextNumber() })
      takeSchoolCode(answer)
      showCredentials([answer.student])
    } catch (failure) {
      if (isUncertain(failure)) return say(labelled(name, words.pinUncertain), 'error')
      throw failure
    }
    // `dismissCredentials()` leads back to this student's reset button.
    page.resetFor = id
    say(labelled(name, words.pinReset))
    lookAtCredentials()
  })
}

async function changeStatus(student: StudentRecord) {
  const { id, name } = student
  // Sends the state wanted, not a toggle: an active student goes out as false, and the new card,
  // holding false, next sends true.
  const active = !student.active
  await changing(async say => {
    say(pleaseWait)
    takeSchoolCode(await staff.ask('POST students/:id/status', { id, active }, { changeNumber: nextNumber() }))
    // It stays where it stands, so that staff see whom they changed, however far down the list.
    document.getElementById(id)?.replaceWith(card({ ...student, active }))
    list.outdate()
    say(labelled(name, words.updated))
  })
  // Replacing the card removes the pressed button, which drops the focus to the body; a focus
  // moved elsewhere meanwhile is left there.
  if (document.activeElement === document.body) goTo(id, '.plain')
}
