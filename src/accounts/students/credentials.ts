import { motion, write } from '../../common/dom'
import { fill } from '../../common/text'
import { credentialsCsv, rowsShown, shownStudents, studentTable } from '../staff/roster'
import { saveFile, today } from '../staff/save'
import { words } from '../staff/student-words'
import { at, goTo, page, refresh, type Say, staff } from './page'

// Sign-in details, shown once: nobody can look them up later.

/** Shows those that an answer hands out; false when there are none. */
export function showCredentials(students: unknown): boolean {
  page.credentials = shownStudents(students).filter(({ pin }) => pin)
  page.mayForget = false
  drawCredentials()
  return page.credentials.length > 0
}

/** Comes last: what the status line says moves everything below it. */
export function lookAtCredentials() {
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
export const wouldLoseClass = () => page.credentials.length > 1 && !page.mayForget

export function dismissCredentials() {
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
