/*
 * Wires the student accounts page: fills its select fields, ties its buttons and forms to the
 * functions that carry them out, and then hands `staff.start()` what to do when the page opens,
 * clears or is about to lock. The handlers share `page`, which holds the typed fields, the chosen
 * class and the credentials on show. Searching fills the list, and creating students searches
 * again afterwards.
 */
import { fillSelect, write } from '../common/dom'
import { gradeOptions } from './labels'
import { searchForm } from './list'
import { sampleCsv } from './staff/roster'
import { saveFile } from './staff/save'
import { acrossSchool, words } from './staff/student-words'
import {
  asksToLock,
  dismissCredentials,
  downloadCredentials,
  drawCredentials,
  wouldLoseClass,
} from './students/credentials'
import { list, search } from './students/list'
import { createClass, createOne, forgetFile, importFile, sendAgain } from './students/new-students'
import { againButtons, at, forget, page, staff } from './students/page'

// The student accounts page, where a school's staff create, find and change them.

fillSelect(at['add-grade'], gradeOptions)
fillSelect(at['filter-status'], [
  ['all', words.all],
  ['active', words.active],
  ['inactive', words.inactive],
])

write(at['code-advice'], acrossSchool)

searchForm(at['search-form'], at['clear-search'], at['list-note'], search)
at['load-more'].addEventListener('click', () => staff.loading(words.loading, list.next))

// `createOne()` empties this set as it sends, so it then holds just the fields typed in since:
// `emptyForm()` spares those when the answer comes.
at['roster-panel'].addEventListener('input', ({ target }) => page.typed.add(target))
at['add-form'].addEventListener('submit', event => {
  event.preventDefault()
  createOne()
})
at['csv-template'].addEventListener('click', event => {
  event.preventDefault()
  staff.attempt(() => saveFile(sampleCsv(), 'lumora-student-template.csv', staff.signal()))
})
// Opening the chooser already drops the old file and its preview, even if nothing is chosen then.
at['bulk-file'].addEventListener('click', forgetFile)
at['bulk-file'].addEventListener('change', importFile)
at['bulk-create'].addEventListener('click', createClass)
// Each button passes itself, to get the focus back if the batch is still pending.
for (const button of [at['retry-create'], ...againButtons]) button.addEventListener('click', () => sendAgain(button))

at['download-credentials'].addEventListener('click', downloadCredentials)
at['dismiss-credentials'].addEventListener('click', dismissCredentials)
addEventListener('beforeunload', event => {
  if (!wouldLoseClass()) return
  event.preventDefault()
  event.returnValue = '' // the browser asks whether to leave: older ones heed only this, WebKit shows any text in it
})

staff.start({
  async open() {
    if ((await search()) && !list.now().count) at.add.open = true // whoever has students looks for them first
  },
  clear() {
    forget()
    at.add.open = false
    for (const id of ['search-form', 'add-form'] as const) at[id].reset()
    list.clear()
    for (const id of ['students-list', 'list-note', 'school-code', 'access-note'] as const) write(at[id], '')
    // Draws from `page`, as `forgetFile()` does, so both follow `forget()`.
    drawCredentials()
    forgetFile()
  },
  asksToLock,
})
