import { h, motion } from '../../common/dom'
import { fill } from '../../common/text'
import { newUuid } from '../../common/uuid'
import { holdStill } from '../focus'
import { labelled } from '../labels'
import { type NewStudent, patience } from '../protocol'
import { mostStudents, studentProblems, tidyCode } from '../rules'
import { ServiceFailure } from '../service'
import { type ClassList, readClassList, takenRows } from '../staff/import'
import { rowsShown, studentTable } from '../staff/roster'
import { problems, words } from '../staff/student-words'
import { lookAtCredentials, showCredentials } from './credentials'
import { search } from './list'
import {
  at,
  type Batch,
  changing,
  fieldInUse,
  isUncertain,
  noClass,
  page,
  refresh,
  staff,
  takeSchoolCode,
} from './page'

// New students: one from the form, or a class from a file.

const problemsShown = 12

/** What keeps these students from being created. */
function obstacle(entries: readonly NewStudent[]) {
  if (page.credentials.length) return words.keepCredentials
  if (page.batch) return words.pendingRequest
  const [problem] = entries.flatMap(studentProblems)
  if (problem) return problems[problem]
  if (!entries.length || entries.length > mostStudents) return problems.rowLimit
}

const typedStudent = (): NewStudent => ({
  name: at['add-name'].value.trim(),
  grade: at['add-grade'].value,
  studentCode: tidyCode(at['add-code'].value).toUpperCase(),
  username: tidyCode(at['add-username'].value),
  password: at['add-password'].value,
})

/** Creates the student in the form. */
export const createOne = () => create([typedStudent()])

/** Creates the students of the file. */
export const createClass = () => create(page.classList.students, page.classList)

/** Creates students as one batch, or none of them. */
function create(entries: readonly NewStudent[], classList?: ClassList) {
  const inTheWay = obstacle(entries)
  if (inTheWay) return staff.say(inTheWay, 'error')
  page.typed.clear()
  return send({ request: { requestId: newUuid(), students: entries.map(asSent) }, classList })
}

const asSent = ({ name, grade, studentCode, username, password }: NewStudent): NewStudent => ({
  name,
  grade,
  ...(studentCode && { studentCode }),
  ...(username && { username }),
  ...(password && { password }),
})

/** After a lost answer the same file may be chosen again, or the same student typed: they must not be created twice. */
const isSame = (some: readonly NewStudent[], others: readonly NewStudent[]) =>
  JSON.stringify(some.map(asSent)) === JSON.stringify(others.map(asSent))

/** Sends a batch, or sends it again: the service carries it out once, whatever happened to its answer. */
async function send(batch: Batch, again = at['retry-create']) {
  const own = page
  let made: { handedOut?: typeof page.credentials; n: number } | undefined
  await changing(async say => {
    own.batch = batch
    say(words.saving)
    // The service prolongs the access as it begins: the page must not close before the PINs have come.
    const soon = setTimeout(staff.check, 3000)
    try {
      const answer = await staff.ask('POST students/bulk', batch.request, { timeout: patience.newStudents })
      own.batch = undefined
      clearTimeout(soon)
      staff.check() // so that there is time to save them
      takeSchoolCode(answer)
      const n = Array.isArray(answer.students) ? answer.students.length : 0
      holdStill(fieldInUse(), () => {
        made = { handedOut: showCredentials(answer.students) ? own.credentials : undefined, n }
        if (!batch.classList) emptyForm(isSame(batch.request.students, [typedStudent()]))
        else if (isSame(batch.request.students, own.classList.students)) forgetFile()
      })
    } catch (failure) {
      if (isUncertain(failure)) return say(words.pendingRequest, 'error')
      own.batch = undefined
      // The next one may stand in the form by now.
      const [{ name }] = batch.request.students
      if (!batch.classList) return staff.fail(failure, text => say(labelled(name, text), 'error'))
      const taken = failure instanceof ServiceFailure ? takenRows(failure.said.taken) : []
      if (!taken.length || !isSame(batch.request.students, own.classList.students)) throw failure
      showClass({ ...own.classList, problems: taken })
      say('')
      if (fieldInUse()) return
      // The long preview has gone, and with it the place on the page; what is wrong stands below the file.
      at['bulk-file'].focus({ preventScroll: true })
      at['bulk-summary'].scrollIntoView({ behavior: motion(), block: 'center' })
    }
  })
  if (page.batch && !fieldInUse()) again.focus()
  if (!made) return
  // The next student need not wait for the list.
  const { handedOut, n } = made
  await search()
  if (own !== page || own.isChanging) return
  if (!handedOut) return staff.say(words.duplicateRequest, 'error')
  if (own.credentials !== handedOut || handedOut === own.saved) return // while the list was loading
  staff.say(fill(words.saved, { n }))
  lookAtCredentials()
}

/** Whoever types the next student already keeps that, and the class, which is mostly the same. */
function emptyForm(isCreated: boolean) {
  const fields = [...at['add-form'].elements]
  if (isCreated || !fields.some(field => page.typed.has(field))) return at['add-form'].reset()
  for (const field of fields) if (field instanceof HTMLInputElement && !page.typed.has(field)) field.value = ''
}

export function sendAgain(button: HTMLButtonElement) {
  if (page.credentials.length) return staff.say(words.keepCredentials, 'error') // a new PIN, which would go
  return page.batch && send(page.batch, button)
}

/** Takes the chosen file and what came of it off the page. */
export function forgetFile() {
  at['bulk-file'].value = '' // else the browser keeps silent when the same file, now mended, is chosen again
  showClass(noClass)
}

export async function importFile() {
  const own = page
  const [file] = at['bulk-file'].files ?? []
  showClass(noClass)
  if (!file) return
  const found = await readClassList(file)
  // Locked, or another file was chosen meanwhile?
  if (own === page && at['bulk-file'].files?.[0] === file) showClass(found)
}

function showClass(classList: ClassList) {
  page.classList = classList
  const { students, problems: found } = classList
  const [count, wrong] = [students.length, found.length]
  const summary = wrong ? fill(words.errors, { n: wrong }) : count ? fill(words.valid, { n: count }) : ''
  staff.say(summary, wrong ? 'error' : 'success', at['bulk-summary'])
  const faults = found.slice(0, problemsShown).map(({ text, row }) => {
    const fault = problems[text]
    const place = fill(words.row, { n: String(row) }) // without commas, as spreadsheets number their rows
    return h('li', {}, row ? fill('{place}: {fault}', { place, fault }) : fault)
  })
  at['bulk-errors'].replaceChildren(...faults)
  const preview = wrong || !count ? [] : [studentTable(students, false)]
  if (preview.length && count > rowsShown)
    preview.push(h('p', { className: 'hint' }, fill(words.previewNote, { n: rowsShown })))
  at['bulk-preview'].replaceChildren(...preview)
  refresh()
}
