import { elements, fillSelect, h, write } from '../common/dom'
import { fill } from '../common/text'
import { newUuid } from '../common/uuid'
import { gradeLabel } from './labels'
import { pagedList, searchForm } from './list'
import type { NewStudent, StudentRecord } from './protocol'
import { isRecord, isText, studentProblems } from './rules'
import { ServiceFailure } from './service'
import { csvFile } from './staff/csv'
import { staffFrame } from './staff/frame'
import { type ClassList, readClassList } from './staff/import'
import { saveFile, today } from './staff/save'
import { rowsShown, studentTable } from './staff/student-table'
import { problems, words } from './staff/student-words'

const createWithin = 180_000
const mostStudents = 1000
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
  'csv-template': HTMLAnchorElement,
  'bulk-file': HTMLInputElement,
  'bulk-summary': HTMLElement,
  'bulk-errors': HTMLElement,
  'bulk-preview': HTMLElement,
  'bulk-create': HTMLButtonElement,
  'search-form': HTMLFormElement,
  'filter-name': HTMLInputElement,
  'filter-status': HTMLSelectElement,
  'search-button': HTMLButtonElement,
  'clear-search': HTMLButtonElement,
  'list-note': HTMLElement,
  'students-list': HTMLElement,
  'load-more': HTMLButtonElement,
})

type Batch = { requestId: string; students: NewStudent[] }

const nothing = () => ({
  schoolCode: '',
  /** Sign-in details that only this page has, until they are saved. */
  credentials: [] as StudentRecord[],
  /** A creation whose answer never came: it is asked for again, not made anew. */
  batch: undefined as Batch | undefined,
  classList: { students: [], problems: [] } as ClassList,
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
    drawClassList()
  },
})

// The list

type Filters = { name: string; status: string }

const list = pagedList({
  async ask({ name, status }: Filters, cursor) {
    const chosen = status === 'all' ? undefined : status
    const answer = await staff.ask('GET students', { limit: '100', name, status: chosen, cursor })
    takeSchoolCode(answer)
    return { rows: recordsOf(answer.students), cursor: answer.nextCursor }
  },
  draw(rows) {
    at['students-list'].replaceChildren(...(rows.length ? rows.map(studentCard) : [h('li', {}, words.empty)]))
    write(at['list-note'], fill(words.shown, { n: rows.length }))
    refresh()
  },
  more: at['load-more'],
  controls: [at['search-button'], at['clear-search']],
})

const search = () =>
  staff.attempt(() => list.load({ name: at['filter-name'].value.trim(), status: at['filter-status'].value }))

const textOf = (value: unknown) => (value === undefined || value === null ? '' : String(value))

const recordsOf = (students: unknown): StudentRecord[] =>
  Array.isArray(students) ? students.filter(isRecord).map(recordOf) : []

function recordOf({
  id,
  name,
  grade,
  username,
  studentCode,
  active,
  createdAt,
  pin,
}: Record<string, unknown>): StudentRecord {
  return {
    id: textOf(id),
    name: textOf(name),
    grade: textOf(grade),
    username: textOf(username),
    studentCode: textOf(studentCode),
    active: active === true,
    createdAt: textOf(createdAt),
    ...(isText(pin, 128) && pin.length >= 4 && { pin }),
  }
}

function takeSchoolCode({ schoolCode }: { schoolCode?: unknown }) {
  if (!schoolCode) return
  page.schoolCode = String(schoolCode)
  write(at['school-code'], page.schoolCode)
}

const studentCard = (student: StudentRecord) =>
  h(
    'li',
    { className: 'card' },
    h(
      'div',
      { className: 'title' },
      h('h3', {}, student.name),
      h('span', { className: student.active ? 'badge' : 'badge off' }, student.active ? words.active : words.inactive),
    ),
    h('p', {}, gradeLabel(student.grade)),
    ...(student.studentCode
      ? [h('p', {}, fill('{label}: {code}', { label: words.code, code: student.studentCode }))]
      : []),
    ...(student.username ? [h('p', {}, fill('{label} · {id}', { label: words.username, id: student.username }))] : []),
    h(
      'div',
      { className: 'actions' },
      h('button', { type: 'button', className: 'outline reset-pin', onclick: () => resetPin(student) }, words.resetPin),
      h(
        'button',
        { type: 'button', className: student.active ? 'plain warning' : 'plain', onclick: () => changeStatus(student) },
        student.active ? words.deactivate : words.activate,
      ),
    ),
  )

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

const resetPin = ({ id }: StudentRecord) =>
  page.credentials.length
    ? staff.say(words.keepCredentials, 'error')
    : changing(async say => {
        const answer = await staff.ask('POST students/:id/reset-pin', { id })
        takeSchoolCode(answer)
        showCredentials(isRecord(answer.student) ? [answer.student] : [])
        await search()
        say(words.pinReset)
      })

const changeStatus = ({ id, active }: StudentRecord) =>
  changing(async say => {
    takeSchoolCode(await staff.ask('POST students/:id/status', { id, active: !active }))
    await search()
    say(words.updated)
  })

const canCreate = () => staff.isOpen() && !page.isChanging && !page.credentials.length && !page.batch

/** Creates students as one batch, or none of them. */
function create(entries: readonly NewStudent[]) {
  if (page.credentials.length) return staff.say(words.keepCredentials, 'error')
  if (page.batch) return staff.say(words.pendingRequest, 'error')
  const [problem] = entries.flatMap(studentProblems)
  if (problem) return staff.say(problems[problem], 'error')
  if (!entries.length || entries.length > mostStudents) return staff.say(problems.rowLimit, 'error')
  const students = entries.map(({ name, grade, studentCode, username, password }) => ({
    name,
    grade,
    ...(studentCode && { studentCode }),
    ...(username && { username }),
    ...(password && { password }),
  }))
  page.batch = { requestId: newUuid(), students }
  send()
}

/** Sends the waiting batch; whatever happened to an earlier answer, the service carries it out once. */
const send = () =>
  changing(async say => {
    const own = page
    if (!own.batch) return
    say(words.saving)
    try {
      const answer = await staff.ask('POST students/bulk', own.batch, createWithin)
      own.batch = undefined
      takeSchoolCode(answer)
      const created = Array.isArray(answer.students) ? answer.students : []
      const isHandedOut = showCredentials(created)
      at['add-form'].reset()
      own.classList = nothing().classList
      at['bulk-file'].value = ''
      drawClassList()
      await search()
      if (isHandedOut) say(fill(words.saved, { n: created.length }))
      else say(words.duplicateRequest, 'error')
    } catch (failure) {
      const { reason, status = 0 } = failure instanceof ServiceFailure ? failure : ({} as Partial<ServiceFailure>)
      const isUncertain = reason === 'network' || reason === 'timeout' || status >= 500
      if (isUncertain) return say(words.pendingRequest, 'error')
      own.batch = undefined
      throw failure
    }
  })

// Sign-in details, shown once

function showCredentials(students: readonly unknown[]): boolean {
  page.credentials = recordsOf(students).filter(({ pin }) => pin)
  drawCredentials()
  if (page.credentials.length) at['credentials-panel'].scrollIntoView({ behavior: 'smooth', block: 'start' })
  return page.credentials.length > 0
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
  const { credentials, schoolCode } = page
  if (!credentials.length) return
  const signal = staff.signal()
  at['download-credentials'].disabled = true
  await staff.attempt(async () => {
    const rows = credentials.map(({ studentCode, name, grade, pin, username }) => [
      schoolCode,
      studentCode,
      name,
      grade,
      pin,
      username,
    ])
    const file = csvFile([['schoolCode', 'studentCode', 'name', 'grade', 'pin', 'username'], ...rows])
    await saveFile(file, `lumora-student-credentials-${today()}.csv`, signal)
    if (!signal.aborted) write(at['credentials-status'], words.downloaded)
  })
  at['download-credentials'].disabled = false
}

// A class from a file

async function importFile() {
  const own = page
  const [file] = at['bulk-file'].files ?? []
  own.classList = nothing().classList
  drawClassList()
  if (!file) return
  const found = await readClassList(file)
  if (own !== page || at['bulk-file'].files?.[0] !== file) return // locked, or another file was chosen meanwhile
  own.classList = found
  drawClassList()
}

function drawClassList() {
  const { students, problems: found } = page.classList
  const [count, wrong] = [students.length, found.length]
  const summary = wrong ? fill(words.errors, { n: wrong }) : count ? fill(words.valid, { n: count }) : ''
  at['bulk-summary'].dataset.kind = wrong ? 'error' : 'success'
  write(at['bulk-summary'], summary)
  at['bulk-errors'].replaceChildren(
    ...found
      .slice(0, problemsShown)
      .map(({ text, row }) =>
        h(
          'li',
          {},
          row ? fill('{row}: {text}', { row: fill(words.row, { n: row }), text: problems[text] }) : problems[text],
        ),
      ),
  )
  const preview = wrong || !count ? [] : [studentTable(students, false)]
  const note =
    count > rowsShown && !wrong ? [h('p', { className: 'hint' }, fill(words.previewNote, { n: rowsShown }))] : []
  at['bulk-preview'].replaceChildren(...preview, ...note)
  refresh()
}

/** Enables what can be done now. */
function refresh() {
  const { isChanging, credentials, batch, classList } = page
  at['add-button'].disabled = !canCreate()
  at['bulk-create'].disabled = !canCreate() || !classList.students.length || classList.problems.length > 0
  at['retry-create'].hidden = !batch || isChanging
  for (const button of at['students-list'].querySelectorAll('button'))
    button.disabled = isChanging || (button.classList.contains('reset-pin') && credentials.length > 0)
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
searchForm(at['search-form'], at['clear-search'], search)
at['load-more'].addEventListener('click', () => staff.attempt(list.next))
at['add-form'].addEventListener('submit', event => {
  event.preventDefault()
  if (!canCreate()) return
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
at['retry-create'].addEventListener('click', send)
at['download-credentials'].addEventListener('click', downloadCredentials)
at['dismiss-credentials'].addEventListener('click', () => {
  page.credentials = []
  drawCredentials()
  staff.say(words.dismissed)
})
at['csv-template'].addEventListener('click', event => {
  event.preventDefault()
  const sample = csvFile([
    ['name', 'grade', 'studentCode', 'username'],
    ['Example Student', '5', 'ROLL-01', ''],
  ])
  staff.attempt(() => saveFile(sample, 'lumora-student-template.csv', staff.signal()))
})
at['bulk-file'].addEventListener('change', importFile)
at['bulk-create'].addEventListener('click', () => create(page.classList.students))
staff.start()
