import { elements, write } from '../../common/dom'
import { goOnFrom } from '../focus'
import type { Request, StudentRecord } from '../protocol'
import { ServiceFailure } from '../service'
import { managesStudents, staffFrame } from '../staff/frame'
import type { ClassList } from '../staff/import'
import { problems, words } from '../staff/student-words'

// The student accounts page: its elements, what it knows while it is open, and what can be done by that.

export const at = elements({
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
  add: HTMLDetailsElement,
  'add-form': HTMLFormElement,
  'add-name': HTMLInputElement,
  'add-grade': HTMLSelectElement,
  'add-username': HTMLInputElement,
  'add-password': HTMLInputElement,
  'add-code': HTMLInputElement,
  'add-button': HTMLButtonElement,
  'add-obstacle': HTMLElement,
  'code-advice': HTMLElement,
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
  'clear-search': HTMLButtonElement,
  'list-note': HTMLElement,
  'students-list': HTMLElement,
  'load-more': HTMLButtonElement,
})

/** Beside each button that creates, the way on when it is not known what became of the last students. */
export const againButtons = document.querySelectorAll<HTMLButtonElement>('.check-again')

/** Students to be created, and the list of a file from which they come. */
export type Batch = { request: Request<'POST students/bulk'>; classList?: ClassList }

export const noClass: ClassList = { students: [], problems: [] }

const nothing = () => ({
  schoolCode: '',
  /** Sign-in details that only this page has, until they are saved. */
  credentials: [] as StudentRecord[],
  /** Those that were saved last. */
  saved: [] as StudentRecord[],
  /** A creation whose answer never came: it is asked for again, not made anew. */
  batch: undefined as Batch | undefined,
  /** The student in the list who got the new PIN on show. */
  resetFor: '',
  classList: noClass,
  isChanging: false,
  /** The fields in which someone typed since students were last sent. */
  typed: new Set<EventTarget | null>(),
})

/** All that the open page knows. A lock puts a new record in its place, by which late answers see that they are late. */
export let page = nothing()

export const forget = (): void => {
  page = nothing()
}

export const staff = staffFrame({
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
  admits: managesStudents,
  judge({ code }) {
    if (code === 'STAFF_REQUIRED') return 'denied'
    if (code === 'USERNAME_TAKEN' || code === 'STUDENT_CODE_EXISTS') return problems[code]
  },
})

/** Goes on from where someone was in the list, which has been drawn anew since, or else from the top of the page's content. */
export function goTo(id: string, button: string) {
  const last = document.getElementById(id)?.querySelector<HTMLElement>(button)
  if (last) last.focus()
  else goOnFrom(at['roster-panel'].querySelector('h2'))
}

/** Where someone is typing, who is to be left alone. */
export const fieldInUse = (): Element | null =>
  page.typed.size ? document.querySelector('input:not([type="file"]):focus, select:focus') : null

export function takeSchoolCode({ schoolCode }: { schoolCode?: unknown }) {
  if (!schoolCode) return
  page.schoolCode = String(schoolCode)
  write(at['school-code'], page.schoolCode)
}

export type Say = typeof staff.say

/** Runs a change; once the page is locked it has nothing more to say. */
export async function changing(step: (say: Say) => Promise<void>) {
  if (!staff.isOpen() || page.isChanging) return
  const own = page
  own.isChanging = true
  refresh()
  await staff.attempt(() => step((...message) => own === page && staff.say(...message)))
  own.isChanging = false
  refresh()
}

/** The service may have done what it was asked, though it never said so. */
export const isUncertain = (failure: unknown): boolean =>
  failure instanceof ServiceFailure &&
  (failure.reason === 'network' || failure.reason === 'timeout' || Number(failure.status) >= 500)

/** Enables what can be done now. */
export function refresh() {
  const { isChanging, batch, classList } = page
  const hasCredentials = page.credentials.length > 0
  const canCreate = !isChanging && !hasCredentials && !batch
  at['add-button'].disabled = !canCreate
  at['bulk-create'].disabled = !canCreate || !classList.students.length || classList.problems.length > 0
  const isUnclear = batch !== undefined && !isChanging
  const obstacle = hasCredentials ? words.keepCredentials : isUnclear ? words.pendingRequest : ''
  for (const id of ['add-obstacle', 'bulk-obstacle'] as const) write(at[id], obstacle)
  at['retry-create'].hidden = !isUnclear
  for (const button of againButtons) button.hidden = obstacle !== words.pendingRequest
  for (const button of at['students-list'].querySelectorAll('button'))
    button.disabled = isChanging || (hasCredentials && button.classList.contains('reset-pin'))
}
