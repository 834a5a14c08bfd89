/*
 * Stores finished games and reads them back through the school's list, its search and export, the
 * learner's own results and the owner's register of schools. One site and one staff caller serve
 * the whole file: tests sign that caller in to other schools and add accounts as they go, and
 * later tests count on what earlier ones left. Large sets of games go straight into the store
 * through keepAttempt, within one change, while reading goes through the routes.
 */
import { join } from 'node:path'
import { gunzipSync } from 'node:zlib'
import Database from 'libsql'
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest'
import { keepAttempt } from '../../service/school/attempts'
import type { Answer, AttemptFilters, AttemptRecord } from '../../src/accounts/protocol'
import { finishedGame, openSite } from '../../tools/site'

// What becomes of finished games, and how their school finds them.

const site = await openSite()
afterAll(() => site.close())
// The owner's test moves the clock; without this the later tests would run with a wrong date.
afterEach(() => void vi.useRealTimers())

const password = 'a quiet mango tree'
const staff = site.caller()
const [wrong] = finishedGame().wrong

beforeAll(async () => {
  await site.school({ name: 'Neem', username: 'neem', password })
  await staff.ask('POST login', { identifier: 'neem', password })
  await staff.ask('POST reauth', { password })
})

test('a game under the school’s account is kept as it was sent, with tidy names', async () => {
  // The first letter can be one code point or a letter with a separate dot. NFC settles on the
  // latter, so the expected name is normalized too, and the spaces around both fields are gone.
  const sent = finishedGame({ studentName: ' क़ासिम ', studentCode: ' R-7 ' })
  const { attemptId } = await staff.ask('POST attempts', sent)
  const { attempt } = await staff.ask('GET attempts/:id', { id: attemptId })
  expect(attempt).toEqual({
    attemptId,
    studentName: 'क़ासिम'.normalize('NFC'),
    studentCode: 'R-7',
    grade: '5',
    board: 'ncert',
    score: 9,
    total: 10,
    wrongCount: 1,
    wrong: [wrong],
    createdAt: expect.stringMatching(/Z$/),
  })
})

test('a resent game is acknowledged as it was sent, and kept once', async () => {
  const sent = finishedGame({ studentName: 'Resent' })
  // The same id in capitals must count as the same game, yet the answer repeats it in the form in
  // which it came.
  const again = { ...sent, attemptId: sent.attemptId.toUpperCase() }
  await staff.ask('POST attempts', sent)
  expect(await staff.ask('POST attempts', again)).toEqual({ ok: true, attemptId: again.attemptId })
  expect((await staff.ask('GET attempts', { name: 'resent' })).attempts).toHaveLength(1)
})

test('while the database is busy, a game hears that it should come back', async () => {
  const other = new Database(join(site.settings.dataFolder, 'lumora.db'))
  // Takes the write lock without changing anything, which is enough to keep the site from storing.
  other.exec('BEGIN IMMEDIATE')
  const sent = finishedGame()
  const refused = await staff.send('POST attempts', sent)
  expect([refused.status, refused.headers.get('retry-after')]).toEqual([503, '15'])
  // Closing the connection drops its open transaction and so the lock. The refused game is then
  // accepted under its old id.
  other.close()
  await staff.ask('POST attempts', sent)
})

/** Everything that a search finds, over all its pages. */
async function search(filters: AttemptFilters) {
  const found: AttemptRecord[] = []
  let cursor: string | undefined = ''
  // An empty cursor asks for the first page, so the loop must run once before it tests the cursor.
  // A page without nextCursor is the last.
  do {
    const page: Answer<'GET attempts'> = await staff.ask('GET attempts', { ...filters, limit: '30', cursor })
    found.push(...page.attempts)
    cursor = page.nextCursor
  } while (cursor)
  return found
}

test('a search finds the same, whether many results fit or few, and an export has all of them', async () => {
  await site.school({ name: 'Big', username: 'big', password })
  await staff.ask('POST login', { identifier: 'big', password })
  // From here on the shared staff caller belongs to Big, also in the tests that follow.
  const { school } = await staff.ask('POST reauth', { password })
  const start = Date.parse('2026-01-01T00:00:00+05:30')
  // Four games an hour spread the 10,500 over 2,625 hours, about 109 days, so the searches by date
  // cut through the set.
  const hour = 3_600_000
  // Each third game is Meera's, each hundredth of them the tables; four of a moment.
  const games = Array.from({ length: 10_500 }, (_, index) => ({
    createdAt: start + Math.floor(index / 4) * hour,
    result: finishedGame({
      studentName: index % 3 ? `Child ${index % 50}` : 'Meera',
      studentCode: index % 3 ? '' : index % 9 ? 'M-1' : 'm -१',
      grade: index % 300 ? '5' : 'tables',
      board: index % 2 ? 'ncert' : 'haryana',
    }),
  }))
  const account = { schoolId: school.id, id: '', role: 'school', name: '', code: '' } as const
  await site.store.change(() => {
    for (const { result, createdAt } of games) keepAttempt(site.store, account, result, createdAt)
  })

  // Midnight by Indian time, as for the first game. The last day of a search counts in full, so
  // the conditions below compare with the start of the day after it.
  const day = (date: string) => Date.parse(`${date}T00:00:00+05:30`)
  // Each search stands beside a plain condition that picks the same games from the array. The code
  // "m- १" must find both "M-1" and "m -१", whatever the case, the spaces or the script of the
  // digit, so its condition asks merely for a code. Child numbers end at 49, so "Child 7" can't
  // also match a Child 70.
  const searches: [AttemptFilters, (game: (typeof games)[0]) => boolean][] = [
    [{ name: 'meer' }, ({ result }) => result.studentName === 'Meera'],
    [{ name: 'Child 7' }, ({ result }) => result.studentName === 'Child 7'],
    [
      { studentCode: 'm- १', board: 'haryana' },
      ({ result }) => result.studentCode !== '' && result.board === 'haryana',
    ],
    [{ class: 'tables' }, ({ result }) => result.grade === 'tables'],
    [{ name: 'nobody' }, () => false],
    [
      { from: '2026-01-05', to: '2026-01-06' },
      ({ createdAt }) => createdAt >= day('2026-01-05') && createdAt < day('2026-01-07'),
    ],
    [
      { class: 'tables', to: '2026-02-01' },
      game => game.result.grade === 'tables' && game.createdAt < day('2026-02-02'),
    ],
  ]
  for (const [filters, fits] of searches) {
    // The games were stored oldest first, so reversing gives the newest first, and among the four
    // of one moment the one stored last comes first.
    const wanted = games
      .filter(fits)
      .map(({ result }) => result.attemptId)
      .reverse()
    expect(
      (await search(filters)).map(({ attemptId }) => attemptId),
      JSON.stringify(filters),
    ).toEqual(wanted)
    const exported = await staff.ask('GET export', filters)
    expect(exported.attempts.map(({ attemptId }) => attemptId)).toEqual(wanted)
    // Not even the largest of these results, the 3,500 games of Meera, reaches the limit of an
    // export.
    expect(exported).toMatchObject({ school: { id: school.id }, truncated: false })
  }

  const all = await staff.ask('GET export', {})
  expect([all.attempts.length, all.truncated]).toEqual([10_000, true])
  // With the newest first, the last of 10,000 entries is game 10,499 − 9,999 = 500: the 500 oldest
  // were left out.
  expect(all.attempts[9_999]).toMatchObject({ attemptId: games[500].result.attemptId, wrong: [wrong], wrongCount: 1 })
})

test('an export travels in less than a quarter of its length, and nothing with a secret is compressed', async () => {
  const ask = (path: string, encoding: string) =>
    site.server.inject({ url: `/api/school/${path}`, headers: { cookie: staff.cookie(), 'accept-encoding': encoding } })
  // The staff caller is still signed in to Big, so this export holds 10,000 games. In the second
  // request q=0 refuses gzip, and the answer comes uncompressed although br is offered.
  const [small, plain] = [await ask('export', 'gzip, deflate, br'), await ask('export', 'br, gzip;q=0')]
  expect([small.headers['content-encoding'], plain.headers['content-encoding']]).toEqual(['gzip', undefined])
  expect(small.rawPayload.length).toBeLessThan(plain.rawPayload.length / 4)
  expect(JSON.parse(String(gunzipSync(small.rawPayload))).attempts).toEqual(plain.json().attempts)
  for (const path of ['me', 'students'])
    expect((await ask(path, 'gzip')).headers).not.toHaveProperty('content-encoding')
})

test('a learner reads the own results, the newest first', async () => {
  const child = site.caller()
  await child.ask('POST register', { accountType: 'individual', name: 'Asha', username: 'asha', password: 'mango' })
  const sent = []
  // unshift puts the later game in front, the order in which the list must come. A total one above
  // the score leaves room for exactly the one wrong answer that a finished game has by default.
  for (const score of [8, 9]) sent.unshift(await child.ask('POST attempts', finishedGame({ score, total: score + 1 })))
  const { attempts } = await child.ask('GET student-attempts', {})
  expect(attempts.map(({ attemptId }) => attemptId)).toEqual(sent.map(({ attemptId }) => attemptId))
  const { attempt } = await child.ask('GET student-attempts/:id', { id: sent[0].attemptId })
  // A single result is its entry in the list with the wrong answers added.
  expect(attempt).toEqual({ ...attempts[0], wrong: [wrong] })
})

test('the platform’s owner sees who registered and who is there now', async () => {
  const owner = site.caller()
  await site.school({ name: 'Platform', username: 'platform', password })
  await site.owner('PLATFORM')
  await owner.ask('POST login', { identifier: 'platform', password })
  await owner.ask('POST reauth', { password })
  const waiting = { accountType: 'institution', name: 'Waiting', phone: '+919876543210', email: 'a@b.example' } as const
  await site.caller().ask('POST register', { ...waiting, password })

  await owner.ask('POST presence', { active: true })
  await staff.ask('POST presence', { active: true })
  const { registrations, summary } = await owner.ask('GET registrations', {})
  // The five are Neem, Big and Asha from earlier tests, with Platform and Waiting from this one.
  // The two active schools are Platform, through its owner, and Big, where the staff caller signed
  // in last.
  expect(summary).toEqual({ total: 5, verified: 0, pending: 1, active: 4, activeSchools: 2, activeSessions: 2 })
  expect(registrations.map(({ name, status, activeSessionCount }) => [name, status, activeSessionCount])).toEqual([
    ['Waiting', 'pending', 0],
    ['Platform', 'active', 1],
    ['Asha', 'active', 0],
    ['Big', 'active', 1],
    ['Neem', 'active', 0],
  ])
  expect(registrations[0]).toMatchObject({
    phone: waiting.phone,
    email: waiting.email,
    username: null,
    lastLoginAt: null,
  })
  const named = async (filters: { name?: string; status?: string }) =>
    (await owner.ask('GET registrations', filters)).registrations.map(({ name }) => name)
  expect([await named({ name: 'ASH' }), await named({ status: 'pending' })]).toEqual([['Asha'], ['Waiting']])

  await staff.ask('POST presence', { active: false })
  // The owner never signs off, so the count of sessions can fall to 0 only because three minutes
  // have passed. Just the date is faked; timers keep running, so requests still work.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 3 * 60_000 })
  // Waiting moves from pending to verified, but active stays at 4, since it still has no login of
  // its own.
  site.store.run(`UPDATE school SET verified_at = created_at WHERE name = 'Waiting'`)
  const later = { total: 5, verified: 1, pending: 0, active: 4, activeSchools: 0, activeSessions: 0 }
  expect((await owner.ask('GET registrations', {})).summary).toEqual(later)
})

const long = 'क'.repeat(1999)
/**
 * The extra 1 makes the chosen answer differ from the correct one. Such an answer has 11,995
 * characters, nearly 36 kB in UTF-8, so a game with a hundred of them takes about 3.6 MB and
 * fifteen games about 54 MB.
 */
const forged = { question: long, chosen: `${long}1`, correct: long, why: long.repeat(3) }
const usual = { question: 'आम'.repeat(45), chosen: '54', correct: '56', why: 'आम'.repeat(15) }

// No case has more than 10,000 games, so the number of games alone never cuts an export short. The
// first holds 100,000 wrong answers and must fit; the last holds 210,000 small ones and must not.
test.each([
  ['holds 10,000 usual games', 10_000, Array(10).fill(usual), false],
  ['ends before games of megabytes fill the memory', 15, Array(100).fill(forged), true],
  ['ends before countless wrong answers do', 2100, Array(100).fill(wrong), true],
])('an export %s', async (_, count, wrong, truncated) => {
  // The count makes the username unique, so each case exports a school with nothing but its own
  // games.
  const username = `export-${count}`
  await site.school({ name: 'Palm', username, password })
  await staff.ask('POST login', { identifier: username, password })
  const { school } = await staff.ask('POST reauth', { password })
  const account = { schoolId: school.id, id: '', role: 'school', name: '', code: '' } as const
  await site.store.change(() => {
    for (let n = 0; n < count; n++)
      keepAttempt(site.store, account, finishedGame({ score: 0, total: wrong.length, wrong }))
  })
  const exported = await staff.ask('GET export', {})
  expect(exported.truncated).toBe(truncated)
  // Games may be missing exactly when the export says that it was cut.
  expect(exported.attempts.length < count).toBe(truncated)
  expect(exported.attempts.at(-1)?.wrong).toEqual(wrong) // whole to the end
})
