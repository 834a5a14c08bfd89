/*
 * Runs the page where the platform's owner looks through registrations and downloads them as CSV.
 * The frame made by `staffFrame` is given `admits` and `judge` to decide about accounts and
 * failures, and `search`, `renew` and `clear` to fill, refresh and empty the page. A search goes
 * from the form through `readFilters` to `list.load`, which calls `ask` and draws the cards. A
 * download reads the same form, but walks the pages by itself in `collect` and leaves the list
 * alone. The two meet in the CSV button: while it is disabled an export is running, and `search`
 * and `renew` go by that.
 */
import { elements, fillSelect, write } from '../common/dom'
import { fill, type Text } from '../common/text'
import { timeLabel } from './labels'
import { finishSignOut, keepLeaver } from './link/leaving'
import { pagedList, searchForm } from './list'
import type { Request } from './protocol'
import { isRecord, rowsAtOnce } from './rules'
import { staffFrame } from './staff/frame'
import {
  type Registration,
  registrationCard,
  registrationsCsv,
  shownRegistrations,
  statuses,
  totalFacts,
} from './staff/registrations'
import { saveFile, today } from './staff/save'

const words = {
  loading: ['पंजीकरण लोड हो रहे हैं…', 'Loading registrations…'],
  empty: ['इस खोज में कोई पंजीकरण नहीं मिला।', 'No registrations match this search.'],
  shown: ['{n} पंजीकरण दिख रहे हैं। अंतिम जाँच: {time}।', '{n} registrations shown. Last checked: {time}.'],
  exporting: ['{n} पंजीकरण डाउनलोड के लिए तैयार किए गए…', 'Prepared {n} registrations for download…'],
  downloaded: ['{n} पंजीकरण की CSV तैयार है।', 'The CSV with {n} registrations is ready.'],
  partial: [
    'आंशिक CSV: पहले {n} पंजीकरण हैं। बाकी के लिए नाम या स्थिति से खोज छोटी करें।',
    'Partial CSV: the first {n} registrations are included. Narrow the name or status filters for the rest.',
  ],
  noExport: ['डाउनलोड के लिए कोई पंजीकरण नहीं मिला।', 'There are no matching registrations to download.'],
  logoutFailed: [
    'खाते से बाहर निकलने की पुष्टि नहीं हो पाई। सूची लॉक है; इंटरनेट आने पर फिर प्रयास करें।',
    'Sign-out could not be confirmed. The list is locked; try again when connected.',
  ],
} as const

/** The most registrations that one file holds. */
const fileLimit = 10_000

type Filters = Pick<Request<'GET registrations'>, 'name' | 'status'>

const at = elements({
  'owner-language': HTMLSelectElement,
  'account-name': HTMLElement,
  'sign-out': HTMLButtonElement,
  'owner-status': HTMLElement,
  'owner-denied': HTMLElement,
  'owner-lock': HTMLElement,
  'unlock-form': HTMLFormElement,
  'owner-password': HTMLInputElement,
  'unlock-button': HTMLButtonElement,
  'unlock-error': HTMLElement,
  'owner-registry': HTMLElement,
  totals: HTMLElement,
  'access-note': HTMLElement,
  'lock-registry': HTMLButtonElement,
  'search-form': HTMLFormElement,
  'filter-name': HTMLInputElement,
  'filter-status': HTMLSelectElement,
  'clear-search': HTMLButtonElement,
  'list-note': HTMLElement,
  'download-csv': HTMLButtonElement,
  'export-status': HTMLElement,
  registrations: HTMLElement,
  'load-more': HTMLButtonElement,
})

const staff = staffFrame({
  path: '/owner',
  words: {
    checking: ['सत्र की जाँच हो रही है…', 'Checking the session…'],
    locked: ['सूची लॉक है। देखने के लिए पासवर्ड दोबारा दर्ज करें।', 'The list is locked. Enter your password again to view it.'],
    lockedDone: ['सूची लॉक कर दी गई है।', 'The list has been locked.'],
    expired: ['पहुँच का समय पूरा हो गया। सूची फिर लॉक कर दी गई है।', 'Access has expired. The list has been locked again.'],
    access: ['पहुँच {time} तक खुली है।', 'Access remains unlocked until {time}.'],
    changed: [
      'खाते का सत्र बदल गया है। पहचान फिर जाँची जा रही है।',
      'The account session changed. Checking the identity again.',
    ],
  },
  at: {
    language: at['owner-language'],
    heading: at['account-name'],
    status: at['owner-status'],
    denied: at['owner-denied'],
    lockCard: at['owner-lock'],
    unlockForm: at['unlock-form'],
    password: at['owner-password'],
    unlock: at['unlock-button'],
    unlockError: at['unlock-error'],
    content: at['owner-registry'],
    access: at['access-note'],
    lock: at['lock-registry'],
  },
  shutsWhenOver: true,
  keepsEnd: true,
  // Both flags must be exactly `true`; one that is missing or merely truthy turns the account
  // away.
  admits({ platformOwner, school }) {
    at['sign-out'].hidden = false // whoever is signed in may leave
    return platformOwner === true && isRecord(school) && school.verified === true
  },
  // OWNER_REQUIRED denies at any status, and so does a 403 with another code or none. A 403 with
  // TEACHER_LOCKED gets no verdict here, as locked is not denied.
  judge: ({ status, code }) =>
    code === 'OWNER_REQUIRED' || (status === 403 && code !== 'TEACHER_LOCKED') ? 'denied' : undefined,
})

const list = pagedList({
  async ask(filters: Filters, signal, cursor) {
    const request = { limit: String(rowsAtOnce.usual), ...filters, cursor }
    const answer = await staff.ask('GET registrations', request, { signal })
    // The totals come with every page of rows, so loading a further page refreshes them as well.
    at.totals.replaceChildren(...totalFacts(answer.summary))
    return { rows: shownRegistrations(answer.registrations), cursor: answer.nextCursor }
  },
  place: at.registrations,
  card: registrationCard,
  empty: words.empty,
  drawn: n => write(at['list-note'], fill(words.shown, { n, time: timeLabel(Date.now(), 'clock') })),
  more: at['load-more'],
})

function readFilters(): Filters {
  const status = at['filter-status'].value
  // A status that `statuses` doesn't hold goes out as ''.
  return { name: at['filter-name'].value.trim(), status: statuses.has(status) ? status : '' }
}

function search() {
  // A running export keeps its progress in this line, so a search wipes it only while the button
  // is enabled.
  if (!at['download-csv'].disabled) write(at['export-status'], '') // it told of another search
  return staff.loading(words.loading, () => list.load(readFilters()))
}

/** Downloads the registrations that match the form, as it stands now. */
async function download() {
  // Taken before the first await: the check at the end must ask the signal this download began
  // with.
  const signal = staff.signal()
  let outcome: Text = ''
  at['download-csv'].disabled = true
  await staff.attempt(async () => {
    const { rows, isWhole } = await collect(readFilters())
    const n = rows.length
    if (n) {
      const name = `lumora-registrations-${today()}${isWhole ? '' : '-partial'}.csv`
      await saveFile(registrationsCsv(rows), name, signal)
    }
    outcome = n ? fill(isWhole ? words.downloaded : words.partial, { n }) : words.noExport
  })
  // An ended download touches neither the button nor the line, as a later one may be using them by
  // then.
  if (signal.aborted) return
  at['download-csv'].disabled = false
  write(at['export-status'], outcome)
}

/** Asks for page after page, and tells how far it is. */
async function collect(filters: Filters) {
  // Keyed by id, since rows can shift between two requests and turn up on two pages. The first
  // copy stays, and the size counts different registrations.
  const found = new Map<string, Registration>()
  let cursor = ''
  do {
    write(at['export-status'], fill(words.exporting, { n: found.size }))
    const answer = await staff.ask('GET registrations', { limit: String(rowsAtOnce.most), ...filters, cursor })
    for (const row of shownRegistrations(answer.registrations)) if (!found.has(row.id)) found.set(row.id, row)
    const next = String(answer.nextCursor ?? '')
    // The same cursor twice running would fetch one page for ever.
    if (next && next === cursor) throw new Error('The service hands out the same page again.')
    cursor = next
  } while (cursor && found.size < fileLimit)
  // The last page may overshoot: 9,950 found and 100 new ones make 10,050, which are cut to 10,000
  // and called partial even if no cursor is left. Exactly 10,000 without a cursor are whole, with
  // one they are partial.
  return { rows: [...found.values()].slice(0, fileLimit), isWhole: !cursor && found.size <= fileLimit }
}

async function signOut() {
  // Comes first, because `stop` still sends a last report under the identity it then drops.
  globalThis.LumoraPresence?.stop()
  // Locks before the service has answered, so the list is out of sight even if signing out fails,
  // as `logoutFailed` says.
  if (staff.isOpen()) staff.lock('', true)
  at['sign-out'].disabled = true
  const leaver = staff.holder()
  keepLeaver(leaver) // open game tabs follow, and a reload opens the list no more
  try {
    await finishSignOut(leaver)
    staff.signIn()
  } catch (failure) {
    staff.fail(failure, () => staff.say(words.logoutFailed, 'error'))
  }
  at['sign-out'].disabled = false
}

fillSelect(at['filter-status'], [['all', ['सभी', 'All']], ...statuses])
searchForm(at['search-form'], at['clear-search'], at['list-note'], search)
at['load-more'].addEventListener('click', () => staff.loading(words.loading, list.next))
at['download-csv'].addEventListener('click', download)
at['sign-out'].addEventListener('click', signOut)
staff.start({
  open: search,
  renew() {
    // Only a list of one page is refreshed: loading puts the first page in place of everything, so
    // someone who had opened three would lose two.
    const { busy, pages, filters } = list.now()
    const isExporting = at['download-csv'].disabled
    if (busy || isExporting || pages > 1 || document.visibilityState !== 'visible') return
    // Goes by the filters of the list on show, not by what is half typed in the form. Before any
    // list has loaded there are none, and a full search runs.
    return filters ? list.load(filters) : search()
  },
  // `list.clear` ends a page on its way but leaves the drawn cards standing, so they are emptied
  // here. The button is enabled again because an ended download returns without doing so.
  clear() {
    at['search-form'].reset()
    list.clear()
    at['download-csv'].disabled = false
    for (const id of ['totals', 'registrations', 'list-note', 'export-status', 'access-note'] as const)
      write(at[id], '')
  },
})
