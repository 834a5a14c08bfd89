import { motion, write } from '../../common/dom'
import { judgeTaps } from '../../common/double-taps'
import { fill, type Pair } from '../../common/text'
import { credentialsCsv, rowsShown, shownStudents, studentTable } from '../staff/roster'
import { saveFile, today } from '../staff/save'
import { words } from '../staff/student-words'
import { at, fieldInUse, goTo, page, refresh, type Say, staff } from './page'

// Sign-in details, shown once: nobody can look them up later.

/** Who comes back to the page later has forgotten what was asked. */
const questionStands = 60_000

/** Shows those that an answer hands out; false when there are none. */
export function showCredentials(students: unknown): boolean {
  page.credentials = shownStudents(students).filter(({ pin }) => pin)
  drawCredentials()
  return page.credentials.length > 0
}

/** Comes last: what the status line says moves everything below it. */
export function lookAtCredentials() {
  if (fieldInUse()) return
  at['credentials-panel'].focus({ preventScroll: true })
  at['credentials-panel'].scrollIntoView({ behavior: motion(), block: 'start' })
}

export function drawCredentials() {
  const { credentials } = page
  const n = credentials.length
  at['credentials-panel'].hidden = !n
  write(at['credentials-count'], n ? fill(words.credentialsCount, { n, shown: Math.min(rowsShown, n) }) : '')
  write(at['credentials-status'], '')
  at['credentials-table'].replaceChildren(...(n ? [studentTable(credentials, true)] : []))
  refresh()
}

export async function downloadCredentials() {
  const own = page
  const { credentials } = own
  const signal = staff.signal()
  at['download-credentials'].disabled = true
  await staff.attempt(async () => {
    const file = credentialsCsv(own.schoolCode, credentials)
    await saveFile(file, `lumora-student-credentials-${today()}.csv`, signal)
    if (signal.aborted) return
    own.saved = credentials
    staff.say('') // it said to save them
    sayOfCredentials(words.downloaded)
  })
  at['download-credentials'].disabled = false
}

/** One lost PIN is soon made anew; those of a class, on show or being made, would cost its teacher an hour. */
export const wouldLoseClass = () => isClassUnsaved() || (page.batch?.request.students.length ?? 0) > 1

const isClassUnsaved = () => page.credentials.length > 1 && page.credentials !== page.saved

const isNewPress = judgeTaps()

/** Asks before a press loses the PINs of a class. Whoever presses again means it, but a double tap is one press. */
function asksFirst(question: Pair, press: MouseEvent, line?: HTMLElement) {
  const { detail, timeStamp, clientX, clientY } = press
  const isNew = isNewPress({ control: press, detail, timeStamp, clientX, clientY })
  const isAsked = () => (line ?? at['roster-status']).dataset.en === question[1]
  if (isAsked()) return !isNew
  staff.say(question, 'error', line)
  setTimeout(() => {
    const isMaking = page.batch && page.isChanging
    if (isAsked()) staff.say(isMaking ? words.saving : '', 'info', line)
  }, questionStands)
  return true
}

export const asksToLock = (press: MouseEvent) => wouldLoseClass() && asksFirst(words.notLocked, press)

export function dismissCredentials(press: MouseEvent) {
  if (isClassUnsaved() && asksFirst(words.notSaved, press, at['credentials-status'])) return
  page.credentials = []
  drawCredentials()
  staff.say(words.dismissed)
  goTo(page.resetFor, '.reset-pin')
  page.resetFor = ''
}

const sayOfCredentials: Say = (text, kind) => staff.say(text, kind, at['credentials-status'])
