/*
 * Turns the service's untyped answer about registered accounts into rows, cards, totals and a CSV
 * file. Rows go through `shownRegistrations` first, which drops what it can't place and makes
 * every field a text or a count, so the card and the CSV need no checks of their own. The card
 * swaps codes for labels in two languages, while the CSV keeps the codes and times as they were
 * sent. Totals take a separate path, straight from the summary.
 */
import { h } from '../../common/dom'
import { numberLabel, type Pair, type Text } from '../../common/text'
import { timeLabel } from '../labels'
import type { RegistrationRecord } from '../protocol'
import { isRecord } from '../rules'
import { csvFile } from './csv'

/** A registration as the page shows it; what the service left out is an empty text. */
export type Registration = Record<Exclude<keyof RegistrationRecord, 'activeSessionCount'>, string> & {
  /**
   * Zero or a positive whole number, as `count` makes it.
   */
  activeSessionCount: number
}

/**
 * A type that isn't a key here becomes an empty text in `registration`, and the card then shows a
 * dash; the row itself is kept.
 */
const accountTypes = new Map<string, Pair>([
  ['institution', ['स्कूल / केंद्र', 'School / centre']],
  ['individual', ['व्यक्तिगत खाता', 'Individual account']],
])

/**
 * The keys decide which rows are shown at all, and they are also names of counts in `totals`. A
 * new status here therefore lets its rows through and adds a total.
 */
export const statuses = new Map<string, Pair>([
  ['verified', ['सत्यापित', 'Verified']],
  ['pending', ['लंबित', 'Pending']],
  ['active', ['यूज़र आईडी से सक्रिय', 'Active with username']],
])

/**
 * Stands above `totals`, which reads it while the module loads.
 */
const activeSessions: Pair = ['सक्रिय सत्र', 'Active sessions']

/** The counts of the whole registry, in the order in which they are shown. */
const totals: [string, Pair][] = [
  ['total', ['कुल खाते', 'Total accounts']],
  ...statuses,
  ['activeSchools', ['सक्रिय खाते', 'Active accounts']],
  ['activeSessions', activeSessions],
]

/** The registrations of an answer, without those of an unknown status. */
export const shownRegistrations = (sent: unknown): Registration[] =>
  (Array.isArray(sent) ? sent : []).filter(row => isRecord(row) && statuses.has(text(row.status))).map(registration)

/**
 * Expects a record whose status has passed the filter.
 */
const registration = (sent: Record<string, unknown>): Registration => ({
  id: text(sent.id),
  accountType: accountTypes.has(text(sent.accountType)) ? text(sent.accountType) : '',
  name: text(sent.name),
  username: text(sent.username),
  email: text(sent.email),
  phone: text(sent.phone),
  createdAt: text(sent.createdAt),
  status: text(sent.status),
  verifiedAt: text(sent.verifiedAt),
  activeSessionCount: count(sent.activeSessionCount),
  lastLoginAt: text(sent.lastLoginAt),
  lastSeenAt: text(sent.lastSeenAt),
})

/**
 * Only null and undefined become empty: 0 gives "0" and false gives "false".
 */
const text = (value: unknown) => String(value ?? '')
/**
 * Anything but a positive safe integer counts as 0: 3 stays 3, while "3", 2.5 and -1 all give 0.
 */
const count = (value: unknown) => (Number.isSafeInteger(value) && Number(value) > 0 ? Number(value) : 0)

/** Who registered, how to reach them, and when they were last here. */
export const registrationCard = (row: Registration): HTMLElement =>
  h(
    'li',
    { className: 'card' },
    h('h3', {}, row.name || '—'),
    h(
      'div',
      { className: 'actions' },
      h('span', {}, accountTypes.get(row.accountType) ?? '—'),
      h('span', { className: row.status === 'pending' ? 'badge off' : 'badge' }, statuses.get(row.status) ?? ''),
    ),
    h(
      'dl',
      { className: 'facts' },
      ...(row.username ? [fact(['यूज़र आईडी', 'Username'], row.username)] : []),
      ...(row.email ? [fact(['ईमेल', 'Email'], row.email)] : []),
      fact(['संपर्क नंबर', 'Contact number'], row.phone || '—'),
      fact(['पंजीकरण की तारीख', 'Registration date'], timeLabel(row.createdAt)),
      ...(row.verifiedAt ? [fact(['ईमेल का सत्यापन', 'Email verified'], timeLabel(row.verifiedAt))] : []),
    ),
    h(
      'dl',
      { className: 'facts' },
      fact(activeSessions, String(row.activeSessionCount)),
      fact(['अंतिम लॉगिन', 'Last login'], timeLabel(row.lastLoginAt)),
      fact(['अंतिम संपर्क', 'Last contact'], timeLabel(row.lastSeenAt)),
    ),
  )

/** The counts of an answer, each with its label; none when it has no summary. */
export const totalFacts = (summary: unknown): HTMLElement[] =>
  isRecord(summary) ? totals.map(([name, label]) => fact(label, numberLabel(count(summary[name])))) : []

/**
 * The `div` keeps a term and its value together, which HTML allows inside a `dl`.
 */
const fact = (term: Text, value: Text) => h('div', {}, h('dt', {}, term), h('dd', {}, value))

/**
 * Account type and status go out as codes, such as "institution", whatever language the page is
 * in.
 */
export const registrationsCsv = (rows: readonly Registration[]): Blob =>
  csvFile(
    rows.map(row => ({
      'Account name': row.name,
      'Account type': row.accountType,
      Email: row.email,
      'Contact phone': row.phone,
      'Registered at (UTC)': row.createdAt,
      Status: row.status,
      'Verified at (UTC)': row.verifiedAt,
      'Active sessions (last 2 minutes)': row.activeSessionCount,
      'Last login (UTC)': row.lastLoginAt,
      'Last contact (UTC)': row.lastSeenAt,
      Username: row.username,
    })),
  )
