/*
 * Runs the page where a school's staff search their learners' results, open one in detail and
 * download them as CSV or PDF. `search` checks the form with `readFilters` and loads the list,
 * whose cards lead to `openDetail` for a single attempt. `download` reads the form again and asks
 * the service for one export, which `reportOf` turns into a report and `fileOf` into a file. The
 * frame made by `staffFrame` stands around all this: requests go through it, its signal tells a
 * download that it has been ended, and it is given `clear` to empty the page. The disabled
 * download buttons mark a running export.
 */
import { boards } from '../common/boards'
import { elements, fillSelect, pageLang, write } from '../common/dom'
import { fill, type Text } from '../common/text'
import { attemptCard, attemptPanel, shownAttempt, shownAttempts } from './attempts'
import { gradeLabel, gradeOptions } from './labels'
import { pagedList, searchForm } from './list'
import type { AttemptFilters } from './protocol'
import { isLearner, isRecord, mostExported, rowsAtOnce } from './rules'
import type { Received } from './service'
import { managesStudents, staffFrame } from './staff/frame'
import { type ResultsReport, resultsCsv } from './staff/results-report'
import { saveFile, today } from './staff/save'

const words = {
  loading: ['परिणाम लोड हो रहे हैं…', 'Loading results…'],
  empty: ['इस खोज में कोई परिणाम नहीं मिला।', 'No results match this search.'],
  shown: [
    '{n} परिणाम दिख रहे हैं। डाउनलोड में खोज से मेल खाने वाले सभी परिणाम आएँगे (अधिकतम {most})।',
    '{n} results shown. Downloads include all matching results, up to {most}.',
  ],
  chosen: ['विद्यार्थी का उत्तर', 'Student’s answer'],
  dateError: ['अंतिम तारीख पहली तारीख से पहले नहीं हो सकती।', 'The end date cannot be before the start date.'],
  exporting: ['स्कूल के परिणाम तैयार हो रहे हैं…', 'Preparing school results…'],
  rendering: ['PDF बन रही है… {n}%', 'Creating PDF… {n}%'],
  downloaded: [
    'फ़ाइल तैयार है। डाउनलोड करने या सहेजने का विकल्प खुल गया है।',
    'The file is ready. The download or save dialog has opened.',
  ],
  partial: [
    'पहले {n} परिणाम डाउनलोड किए गए हैं। बाकी के लिए तारीख या नाम से खोज छोटी करें।',
    'The first {n} results were downloaded. Narrow the date or name filters for the rest.',
  ],
  countOnce: [
    'जिस खेल की एक से अधिक पंक्तियाँ हों, औसत निकालते समय उसके अंक एक ही बार जोड़ें।',
    'If a game has several rows, count its score only once when you work out an average.',
  ],
  noExport: ['डाउनलोड के लिए कोई परिणाम नहीं मिला।', 'There are no matching results to download.'],
  scopeError: [
    'स्कूल सत्र बदल गया है। कृपया परिणाम दोबारा खोलें।',
    'The school session changed. Please unlock the results again.',
  ],
} as const

const at = elements({
  'results-language': HTMLSelectElement,
  'school-name': HTMLElement,
  'results-status': HTMLElement,
  'students-link': HTMLElement,
  'teacher-lock': HTMLElement,
  'unlock-form': HTMLFormElement,
  'teacher-password': HTMLInputElement,
  'unlock-button': HTMLButtonElement,
  'unlock-error': HTMLElement,
  'teacher-results': HTMLElement,
  'access-note': HTMLElement,
  'lock-results': HTMLButtonElement,
  'search-form': HTMLFormElement,
  'filter-name': HTMLInputElement,
  'filter-code': HTMLInputElement,
  'filter-class': HTMLSelectElement,
  'filter-board': HTMLSelectElement,
  'filter-from': HTMLInputElement,
  'filter-to': HTMLInputElement,
  'clear-search': HTMLButtonElement,
  'list-note': HTMLElement,
  'download-pdf': HTMLButtonElement,
  'download-csv': HTMLButtonElement,
  'export-status': HTMLElement,
  'attempts-list': HTMLElement,
  'load-more': HTMLButtonElement,
})

const staff = staffFrame({
  path: '/results',
  words: {
    checking: ['स्कूल सत्र की जाँच हो रही है…', 'Checking school session…'],
    locked: [
      'परिणाम लॉक हैं। देखने के लिए पासवर्ड दोबारा दर्ज करें।',
      'Results are locked. Enter the password again to view them.',
    ],
    lockedDone: ['परिणाम लॉक कर दिए गए। बच्चे खेलना जारी रख सकते हैं।', 'Results are locked. Children can continue playing.'],
    expired: [
      'शिक्षक की पहुँच का समय पूरा हुआ। परिणाम फिर लॉक कर दिए गए हैं।',
      'Teacher access has expired. Results have been locked again.',
    ],
    access: ['परिणाम {time} तक खुले हैं।', 'Results remain unlocked until {time}.'],
    changed: words.scopeError,
  },
  at: {
    language: at['results-language'],
    heading: at['school-name'],
    status: at['results-status'],
    lockCard: at['teacher-lock'],
    unlockForm: at['unlock-form'],
    password: at['teacher-password'],
    unlock: at['unlock-button'],
    unlockError: at['unlock-error'],
    content: at['teacher-results'],
    access: at['access-note'],
    lock: at['lock-results'],
  },
  keepsEnd: true,
  // Learners are turned away and every other role is let in. The link to the students is set on
  // the way, before the answer is known.
  admits(session) {
    at['students-link'].hidden = !managesStudents(session)
    return !isLearner(session.role)
  },
  // Any 403 counts as expired access here, whatever its code; other failures get no verdict.
  judge: ({ status }) => (status === 403 ? 'expired' : undefined),
})

/**
 * One panel serves all cards: `openDetail` fills it, while a new search or `clear` closes it.
 */
const detail = attemptPanel(words.chosen)

const list = pagedList({
  async ask(filters: AttemptFilters, signal, cursor) {
    const request = { ...filters, limit: String(rowsAtOnce.usual), cursor }
    const answer = await staff.ask('GET attempts', request, { signal })
    return { rows: shownAttempts(answer.attempts), cursor: answer.nextCursor }
  },
  place: at['attempts-list'],
  // `openDetail` is defined further down, which works because it is looked up only when the
  // handler runs.
  card: attempt => attemptCard(attempt, () => openDetail(attempt.id), true),
  empty: words.empty,
  // `n` counts the rows of all pages loaded so far, while `most` is the limit of a download and
  // has nothing to do with the list.
  drawn: n => write(at['list-note'], fill(words.shown, { n, most: mostExported })),
  more: at['load-more'],
})

/** The filters of the form, or nothing when a date is none or both are the wrong way round. */
function readFilters(): Required<AttemptFilters> | undefined {
  if (!at['search-form'].reportValidity()) return
  const from = at['filter-from'].value
  const to = at['filter-to'].value
  // Compares text, which puts dates in order only because a date field gives year, month and day
  // at fixed width. The same day twice is a valid range, and an empty side skips the check.
  if (from && to && from > to) {
    staff.say(words.dateError, 'error')
    return
  }
  staff.unsay(words.dateError)
  return {
    name: at['filter-name'].value.trim(),
    studentCode: at['filter-code'].value.trim(),
    class: at['filter-class'].value,
    board: at['filter-board'].value,
    from,
    to,
  }
}

/**
 * Resolves to true only if the list has loaded and may be scrolled to. Wrong dates or a locked
 * page give false before anything on show is changed.
 */
async function search() {
  const filters = readFilters()
  if (!filters || !staff.isOpen()) return false
  if (!at['download-csv'].disabled) write(at['export-status'], '') // it told of another search
  detail.close()
  // A result opened while the list was loading keeps the view: true would make `searchForm` scroll
  // away from it.
  return (await staff.loading(words.loading, () => list.load(filters))) && !detail.isOpen()
}

const openDetail = (id: string) =>
  staff.loading(words.loading, async () => {
    // The card hands over only an id, and the attempt is asked for anew at each opening.
    const attempt = shownAttempt((await detail.newest(staff.ask('GET attempts/:id', { id }))).attempt)
    staff.say('') // its line must not leave while the panel scrolls into view
    // `busy` is read after the wait, so it tells whether the list is loading now and not at the
    // click.
    detail.show(attempt, attempt.studentName, list.now().busy)
  })

/**
 * Both formats share one status line, so they are held back together. `search` reads the CSV
 * button to learn whether an export is running.
 */
function setExporting(busy: boolean) {
  at['download-pdf'].disabled = busy
  at['download-csv'].disabled = busy
}

/** Downloads all results that match the form, as it stands now. */
async function download(format: 'csv' | 'pdf') {
  const filters = readFilters()
  const school = staff.school()
  // Returns before the buttons are disabled, so there is nothing to undo.
  if (!filters || !school) return
  const signal = staff.signal()
  let outcome: Text = ''
  setExporting(true)
  write(at['export-status'], words.exporting)
  await staff.attempt(async () => {
    const answer = await staff.ask('GET export', filters)
    // The session may have passed to another school since the page opened, and its results must
    // not be saved under this school's name. `String` lets an id sent as a number match: 7 equals
    // '7'.
    if (!isRecord(answer.school) || String(answer.school.id) !== school.id) return staff.lock(words.scopeError)
    const report = reportOf(answer, school, filters)
    // Counts what `shownAttempts` kept, so an answer whose rows all drop out is told as nothing to
    // download.
    const n = report.attempts.length
    const file = n ? await fileOf(report, format, signal) : undefined
    if (file) await saveFile(file, `lumora-results-${today()}${report.truncated ? '-partial' : ''}.${format}`, signal)
    outcome = !n ? words.noExport : report.truncated ? fill(words.partial, { n }) : words.downloaded
    // In the CSV a game can fill several rows, so its note follows whichever text was chosen
    // above, the partial one too.
    if (n && format === 'csv') outcome = fill('{outcome} {note}', { outcome, note: words.countOnce })
  })
  // Once ended, this download leaves line and buttons to `clear` or to a later download.
  if (signal.aborted) return
  setExporting(false)
  write(at['export-status'], outcome)
}

/**
 * Takes the answer's fields with care: an `exportedAt` that is no string is dropped, and only a
 * plain `true` marks the report as partial. The language is that of the page at this moment.
 */
const reportOf = (
  { attempts, exportedAt, truncated }: Received<'GET export'>,
  school: ResultsReport['school'],
  filters: ResultsReport['filters'],
): ResultsReport => ({
  school,
  attempts: shownAttempts(attempts),
  exportedAt: typeof exportedAt === 'string' ? exportedAt : undefined,
  filters,
  lang: pageLang(),
  truncated: truncated === true,
})

function fileOf(report: ResultsReport, format: 'csv' | 'pdf', signal: AbortSignal) {
  if (format === 'csv') return resultsCsv(report)
  // Stays silent once the signal has ended, or a late step would write its percentage into a line
  // already emptied.
  const onProgress = (percent: number) =>
    signal.aborted || write(at['export-status'], fill(words.rendering, { n: percent }))
  return globalThis.SchoolResultsPDF?.create(report, { signal, onProgress })
}

fillSelect(at['filter-class'], [['', ['सभी कक्षाएँ', 'All classes']], ...gradeOptions, ['tables', gradeLabel('tables')]])
fillSelect(at['filter-board'], [
  ['', ['सभी पाठ्यक्रम', 'All syllabuses']],
  ...Object.entries(boards).map(([board, { label }]) => [board, label] as const),
])
// Decided once, so the script that sets `SchoolResultsPDF` has to run before this one.
at['download-pdf'].hidden = !globalThis.SchoolResultsPDF
searchForm(at['search-form'], at['clear-search'], at['list-note'], search)
// Goes on with the filters the list was loaded with; edits in the form count only after a new
// search.
at['load-more'].addEventListener('click', () => staff.loading(words.loading, list.next))
at['download-csv'].addEventListener('click', () => download('csv'))
at['download-pdf'].addEventListener('click', () => download('pdf'))
staff.start({
  open: search,
  // `list.clear` leaves the drawn cards in place, so they are emptied by hand. The buttons must be
  // enabled here, since an ended download returns without doing it.
  clear() {
    at['search-form'].reset()
    list.clear()
    detail.close()
    for (const id of ['attempts-list', 'list-note', 'export-status', 'access-note'] as const) write(at[id], '')
    setExporting(false)
  },
})
