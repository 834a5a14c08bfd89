import { elements, fillSelect, h, write } from '../common/dom'
import { fill } from '../common/text'
import { newUuid } from '../common/uuid'
import { gradeLabel } from './labels'
import { pagedList, searchForm } from './list'
import type { NewStudent, Request, StudentRecord } from './protocol'
import { isRecord, mostStudents, studentProblems } from './rules'
import { ServiceFailure } from './service'
import { staffFrame } from './staff/frame'
import { type ClassList, readClassList } from './staff/import'
import { credentialsCsv, rowsShown, sampleCsv, shownStudents, studentCard, studentTable } from './staff/roster'
import { saveFile, today } from './staff/save'
import { problems, words } from './staff/student-words'

const createWithin = 180_000
const problemsShown = 12

const at = elements({
  'school-name': HTMLElement,
  'roster-language': HTMLSelectElement,
  'roster-status': HTMLElement,
  'staff-denied': HTMLElement,
  'teacher-lock': HTMLElement,
  'unlock-form': HTMLFormElement,
  'teacher-password': HTMLInputElement,
  'unlock-button': HTMLButtonElement,
  'unlock-error': HTMLElement,
  'roster-panel': HTMLElement,
  'access-note': HTMLElement,
  'lock-roster': HTMLButtonElement,
  'school-code': HTMLElement,
  'retry-create': HTMLButtonElement,
  'credentials-panel': HTMLElement,
  'credentials-count': HTMLElement,
  'credentials-table': HTMLElement,
  'credentials-status': HTMLElement,
  'download-credentials': HTMLButtonElement,
  'dismiss-credentials': HTMLButtonElement,
  'add-form': HTMLFormElement,
  'add-name': HTMLInputElement,
  'add-grade': HTMLSelectElement,
  'add-username': HTMLInputElement,
  'add-password': HTMLInputElement,
  'add-code': HTMLInputElement,
  'add-button': HTMLButtonElement,
  'add-obstacle': HTMLElement,
  'csv-template': HTMLAnchorElement,
  'bulk-file': HTMLInputElement,
  'bulk-summary': HTMLElement,
  'bulk-errors': HTMLElement,
  'bulk-preview': HTMLElement,
  'bulk-create': HTMLButtonElement,
  'bulk-obstacle': HTMLElement,
  'search-form': HTMLFormElement,
  'filter-name': HTMLInputElement,
  'filter-status': HTMLSelectElement,
  'search-button': HTMLButtonElement,
  'clear-search': HTMLButtonElement,
  'list-note': HTMLElement,
  'students-list': HTMLElement,
  'load-more': HTMLButtonElement,
})

type Batch = Request<'POST students/bulk'>

const noClass: ClassList = { students: [], problems: [] }

const nothing = () => ({
  schoolCode: '',
  /** Sign-in details that only this page has, until they are saved. */
  credentials: [] as StudentRecord[],
  /** They were saved, or staff know that they were not. */
  mayForget: false,
  /** A creation whose answer never came: it is asked for again, not made anew. */
  batch: undefined as Batch | undefined,
  /** The student in the list who got the new PIN on show. */
  resetFor: '',
  classList: noClass,
  isChanging: false,
})
let page = nothing()

const staff = staffFrame({
  path: '/students',
  words: {
    checking: ['सत्र की जाँच हो रही है…', 'Checking the session…'],
    locked: [
      'सूची लॉक है। देखने के लिए पासवर्ड दोबारा दर्ज करें।',
      'The roster is locked. Enter your password again to view it.',
    ],
    lockedDone: [
      'सूची लॉक है। देखने के लिए पासवर्ड दोबारा दर्ज करें।',
      'The roster is locked. Enter your password again to view it.',
    ],
    expired: [
      'शिक्षक की पहुँच का समय पूरा हुआ। सूची और PIN हटा दिए गए हैं।',
      'Teacher access has expired. The roster and PINs have been cleared.',
    ],
    access: ['पहुँच {time} तक खुली है।', 'Access remains unlocked until {time}.'],
    changed: [
      'स्कूल सत्र बदल गया है। पहचान फिर जाँची जा रही है।',
      'The school session changed. Checking the identity again.',
    ],
  },
  at: {
    language: at['roster-language'],
    heading: at['school-name'],
    status: at['roster-status'],
    denied: at['staff-denied'],
    lockCard: at['teacher-lock'],
    unlockForm: at['unlock-form'],
    password: at['teacher-password'],
    unlock: at['unlock-button'],
    unlockError: at['unlock-error'],
    content: at['roster-panel'],
    access: at['access-note'],
    lock: at['lock-roster'],
  },
  shutsWhenOver: true,
  admits: ({ role, school }) =>
    role !== 'student' && role !== 'individual' && isRecord(school) && school.verified === true,
  judge({ code }) {
    if (code === 'STAFF_REQUIRED') return 'denied'
    if (code === 'USERNAME_TAKEN') return words.usernameTaken
    if (code === 'STUDENT_CODE_EXISTS') return words.duplicate
  },
  open: () => search(),
  clear() {
    page = nothing()
    for (const id of ['search-form', 'add-form'] as const) at[id].reset()
    list.clear()
    for (const id of ['students-list', 'list-note', 'school-code', 'access-note'] as const) write(at[id], '')
    at['bulk-file'].value = ''
    drawCredentials()
    showClass(noClass)
  },
})

// The list

type Filters = { name: string; status: string }

const list = pagedList({
  async ask({ name, status }: Filters, cursor) {
    const chosen = status === 'all' ? undefined : status
    const answer = await staff.ask('GET students', { limit: '100', name, status: chosen, cursor })
    takeSchoolCode(answer)
    return { rows: shownStudents(answer.students), cursor: answer.nextCursor }
  },
  draw(rows) {
    const cards = rows.map(student => studentCard(student, resetPin, changeStatus))
    at['students-list'].replaceChildren(...(cards.length ? cards : [h('li', {}, words.empty)]))
    write(at['list-note'], fill(words.shown, { n: rows.length }))
    refresh()
  },
  more: at['load-more'],
  controls: [at['search-button'], at['clear-search']],
})

const search = () =>
  staff.attempt(() => list.load({ name: at['filter-name'].value.trim(), status: at['filter-status'].value }))

/** Goes on from where someone was in the list, which has been drawn anew since. */
const goTo = (id: string, button: string) => document.getElementById(id)?.querySelector<HTMLElement>(button)?.focus()

function takeSchoolCode({ schoolCode }: { schoolCode?: unknown }) {
  if (!schoolCode) return
  page.schoolCode = String(schoolCode)
  write(at['school-code'], page.schoolCode)
}

// Changes, one at a time

type Say = typeof staff.say

/** Runs a change; once the page is locked it has nothing more to say. */
async function changing(step: (say: Say) => Promise<void>) {
  if (!staff.isOpen() || page.isChanging) return
  const own = page
  own.isChanging = true
  refresh()
  await staff.attempt(() => step((...message) => own === page && staff.say(...message)))
  own.isChanging = false
  refresh()
}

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

/** What keeps these students from being created. */
function obstacle(entries: readonly NewStudent[]) {
  if (page.credentials.length) return words.keepCredentials
  if (page.batch) return words.pendingRequest
  const [problem] = entries.flatMap(studentProblems)
  if (problem) return problems[problem]
  if (!entries.length || entries.length > mostStudents) return problems.rowLimit
}

/** Creates students as one batch, or none of them. */
function create(entries: readonly NewStudent[]) {
  const inTheWay = obstacle(entries)
  if (inTheWay) return staff.say(inTheWay, 'error')
  const students = entries.map(({ name, grade, studentCode, username, password }) => ({
    name,
    grade,
    ...(studentCode && { studentCode }),
    ...(username && { username }),
    ...(password && { password }),
  }))
  return send({ requestId: newUuid(), students })
}

/** Sends a batch, or sends it again: the service carries it out once, whatever happened to its answer. */
async function send(batch: Batch) {
  await changing(async say => {
    const own = page
    own.batch = batch
    say(words.saving)
    try {
      const answer = await staff.ask('POST students/bulk', batch, createWithin)
      own.batch = undefined
      staff.check() // the service has prolonged the access, so that there is time to save what comes now
      takeSchoolCode(answer)
      const n = Array.isArray(answer.students) ? answer.students.length : 0
      const isHandedOut = showCredentials(answer.students)
      at['add-form'].reset()
      at['bulk-file'].value = ''
      showClass(noClass)
      await search()
      if (!isHandedOut) return say(words.duplicateRequest, 'error')
      say(fill(words.saved, { n }))
      lookAtCredentials()
    } catch (failure) {
      if (isUncertain(failure)) return say(words.pendingRequest, 'error')
      own.batch = undefined
      throw failure
    }
  })
  if (page.batch) at['retry-create'].focus()
}

/** The service may have done what it was asked, though it never said so. */
const isUncertain = (failure: unknown) =>
  failure instanceof ServiceFailure &&
  (failure.reason === 'network' || failure.reason === 'timeout' || Number(failure.status) >= 500)

// Sign-in details, shown once

/** Shows those that an answer hands out; false when there are none. */
function showCredentials(students: unknown): boolean {
  page.credentials = shownStudents(students).filter(({ pin }) => pin)
  page.mayForget = false
  drawCredentials()
  return page.credentials.length > 0
}

/** Comes last: what the status line says moves everything below it. */
function lookAtCredentials() {
  at['credentials-panel'].focus({ preventScroll: true })
  at['credentials-panel'].scrollIntoView({ behavior: 'smooth', block: 'start' })
}

function drawCredentials() {
  const { credentials } = page
  const n = credentials.length
  at['credentials-panel'].hidden = !n
  write(at['credentials-count'], n ? fill(words.credentialsCount, { n, shown: Math.min(rowsShown, n) }) : '')
  write(at['credentials-status'], '')
  at['credentials-table'].replaceChildren(...(n ? [studentTable(credentials, true)] : []))
  refresh()
}

async function downloadCredentials() {
  const own = page
  const signal = staff.signal()
  at['download-credentials'].disabled = true
  await staff.attempt(async () => {
    const file = credentialsCsv(own.schoolCode, own.credentials)
    await saveFile(file, `lumora-student-credentials-${today()}.csv`, signal)
    if (signal.aborted) return
    own.mayForget = true
    staff.say('') // it said to save them
    sayOfCredentials(words.downloaded)
  })
  at['download-credentials'].disabled = false
}

/** One lost PIN is soon made anew; those of a class would cost its teacher an hour. */
const wouldLoseClass = () => page.credentials.length > 1 && !page.mayForget

function dismissCredentials() {
  if (wouldLoseClass()) {
    page.mayForget = true
    return sayOfCredentials(words.notSaved, 'error')
  }
  page.credentials = []
  drawCredentials()
  staff.say(words.dismissed)
  goTo(page.resetFor, '.reset-pin')
  page.resetFor = ''
}

const sayOfCredentials: Say = (text, kind) => staff.say(text, kind, at['credentials-status'])

// A class from a file

async function importFile() {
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
    return h('li', {}, row ? fill('{row}: {fault}', { row: fill(words.row, { n: row }), fault }) : fault)
  })
  at['bulk-errors'].replaceChildren(...faults)
  const preview = wrong || !count ? [] : [studentTable(students, false)]
  if (preview.length && count > rowsShown)
    preview.push(h('p', { className: 'hint' }, fill(words.previewNote, { n: rowsShown })))
  at['bulk-preview'].replaceChildren(...preview)
  refresh()
}

/** Enables what can be done now. */
function refresh() {
  const { isChanging, batch, classList } = page
  const hasCredentials = page.credentials.length > 0
  const canCreate = !isChanging && !hasCredentials && !batch
  at['add-button'].disabled = !canCreate
  at['bulk-create'].disabled = !canCreate || !classList.students.length || classList.problems.length > 0
  for (const id of ['add-obstacle', 'bulk-obstacle'] as const)
    write(at[id], hasCredentials ? words.keepCredentials : '')
  at['retry-create'].hidden = !batch || isChanging
  for (const button of at['students-list'].querySelectorAll('button'))
    button.disabled = isChanging || (hasCredentials && button.classList.contains('reset-pin'))
}

fillSelect(
  at['add-grade'],
  Array.from({ length: 12 }, (_, place) => [String(place + 1), gradeLabel(String(place + 1))] as const),
)
fillSelect(at['filter-status'], [
  ['all', words.all],
  ['active', words.active],
  ['inactive', words.inactive],
])
searchForm(at['search-form'], at['clear-search'], () => {
  staff.say('')
  search()
})
at['load-more'].addEventListener('click', () => {
  staff.say('')
  staff.attempt(list.next)
})
at['add-form'].addEventListener('submit', event => {
  event.preventDefault()
  create([
    {
      name: at['add-name'].value.trim(),
      grade: at['add-grade'].value,
      studentCode: at['add-code'].value.trim().toUpperCase(),
      username: at['add-username'].value.trim(),
      password: at['add-password'].value,
    },
  ])
})
at['add-form'].addEventListener(
  'invalid',
  ({ target }) => target instanceof Element && target.closest('details')?.setAttribute('open', ''),
  true, // a wrong field must be in sight for the browser to point at it
)
at['retry-create'].addEventListener('click', () => page.batch && send(page.batch))
at['download-credentials'].addEventListener('click', downloadCredentials)
at['dismiss-credentials'].addEventListener('click', dismissCredentials)
addEventListener('beforeunload', event => {
  if (!wouldLoseClass()) return
  event.preventDefault()
  event.returnValue = true // the browser asks whether to leave
})
at['csv-template'].addEventListener('click', event => {
  event.preventDefault()
  staff.attempt(() => saveFile(sampleCsv(), 'lumora-student-template.csv', staff.signal()))
})
at['bulk-file'].addEventListener('click', () => {
  at['bulk-file'].value = '' // else the browser keeps silent when the same file, now mended, is chosen again
  showClass(noClass)
})
at['bulk-file'].addEventListener('change', importFile)
at['bulk-create'].addEventListener('click', () => create(page.classList.students))
staff.start()
