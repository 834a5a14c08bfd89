/*
 * Plays games in browser pages against a running service and checks that each result is stored
 * once and that a sign-out leaves no account behind. A test signs up on a device, opens the game
 * with `openGame` and finishes games with `play`, which calls `SchoolGame.saveResult` in the page.
 * A result then shows up in the service's database, read by `stored`, or in the device's list
 * under `vondra:school-pending`, read by `waiting`. Tabs of one device share cookies and
 * localStorage, and this is where most conflicts come from. Routes and listeners must stand before
 * the action they are to catch.
 */
import { once } from 'node:events'
import { mkdtemp, rm } from 'node:fs/promises'
import { type AddressInfo, connect, createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { pipeline } from 'node:stream'
import type { BrowserContext, Page, Route } from 'playwright-core'
import { describe, expect, onTestFinished } from 'vitest'
import { outcomeOf } from '../../tools/browser'
import { startSite } from '../../tools/site-process'
import { openClassroom } from './classroom'
import { canPlay, expectAnswer, handleNext, signIn, signUp, test } from './visit'

type Pupil = Awaited<ReturnType<typeof openClassroom>>['asha']

/** Opens the game page and waits until it knows its account. */
async function openGame(device: BrowserContext) {
  const page = await device.newPage()
  await page.goto('/')
  expect(await canPlay(page)).toBe(true)
  return page
}

/** Finishes so many games in the page at once, and tells how each was saved. */
const play = (page: Page, games = 1) =>
  outcomeOf(
    page,
    async count => {
      // This function runs in the page, so it can use page globals and its argument but nothing
      // from the test around it.
      const link = globalThis.SchoolGame
      const student = link?.current()?.student
      // The ids are made before anything is sent, so that a game can be followed even if its
      // outcome doesn't carry one.
      const results = Array.from({ length: count }, () => ({
        attemptId: crypto.randomUUID(),
        studentName: student?.name ?? 'Anil',
        studentCode: student?.studentCode ?? '',
        grade: '4',
        board: 'ncert',
        score: 1,
        total: 2,
        wrong: [{ question: '6 × 7 = ?', chosen: '', correct: '42', why: '' }],
      }))
      // All the saves start before the first is awaited, so they compete for the list.
      // `Promise.all` keeps their order, which lets the next line match outcomes with ids by
      // place.
      const saved = await Promise.all(results.map(result => link?.saveResult(result)))
      return saved.map((outcome, place) => ({ ...outcome, attemptId: results[place].attemptId }))
    },
    games,
  )

/**
 * Reads the database past the service and for all accounts, so tests that may find earlier games
 * compare with what was there before.
 */
const stored = (site: { store: { all: <Row>(sql: string) => Row[] } }) =>
  site.store.all<{ id: string }>('SELECT attempt_id AS id FROM attempt').map(({ id }) => id)

/** The failure's code when a game can't be saved. */
const refusal = (page: Page) =>
  outcomeOf(page, async () => {
    const studentName = SchoolGame?.current()?.student?.name
    const wrong = [{ question: 'q', chosen: 'a', correct: 'b', why: '' }]
    const result = {
      attemptId: crypto.randomUUID(),
      studentName,
      grade: '4',
      board: 'ncert',
      score: 0,
      total: 1,
      wrong,
    }
    // A save that works gives its outcome as text, which equals none of the expected codes, so an
    // unexpected success fails the test as well.
    return SchoolGame?.saveResult(result).then(String, failure => failure.code)
  })

/**
 * A missing list counts as empty. The page may have left the game, but it must still be on the
 * site's origin to see the same storage.
 */
const waiting = (page: Page) =>
  page.evaluate(() =>
    JSON.parse(localStorage['vondra:school-pending'] ?? '[]').map(
      ({ payload }: { payload: { attemptId: string } }) => payload.attemptId,
    ),
  )

/** What a login portal or a filter answers in the service's place. */
const someonesPage = (status: number) => ({ status, contentType: 'text/html', body: '<h1>Sign in to this Wi-Fi</h1>' })

const ids = (played: { attemptId: string }[]) => played.map(({ attemptId }) => attemptId)

test('a finished game reaches the account, and the header tells whose it is', async ({ device, site }) => {
  await signUp(device, 'meera')
  const page = await openGame(device)
  expect(await page.textContent('#schoolName')).toBe('मीरा')
  expect(await page.isVisible('#schoolLock')).toBe(false)
  const saved = await play(page)
  expect(saved).toMatchObject([{ saved: true, queued: false, blocked: false, pendingCount: 0 }])
  // Exact equality needs a database without other games at this point.
  expect(stored(site)).toEqual(ids(saved))
  // The status line and the link have to follow the language without a reload.
  await page.evaluate(() => SchoolGame?.setLanguage('en'))
  expect(await page.textContent('#cloudStatus')).toBe('The result has been saved to your account.')
  expect(await page.getAttribute('#schoolResultsLink', 'href')).toBe('/student?results=1&lang=en')
})

describe.each([['with'], ['without']])('%s locks between tabs', kind => {
  test('two tabs that finish many games at once lose none and double none', async ({ device, site }) => {
    await signUp(device, `anil-${kind}`)
    // Init scripts run before a page's own scripts, but only in pages that load afterwards, so
    // this must come before `openGame`. The property sits on the prototype, hence the definition
    // there.
    if (kind === 'without')
      await device.addInitScript(() => Object.defineProperty(Navigator.prototype, 'locks', { value: undefined }))
    const tabs = [await openGame(device), await openGame(device)]
    const before = new Set(stored(site))
    // Two tabs with 15 games each make 30 saves that overlap.
    const played = await Promise.all(tabs.map(tab => play(tab, 15)))
    const arrived = () => stored(site).filter(id => !before.has(id))
    // Both sides are sorted because the order of arrival is open. A lost game makes the list
    // shorter than 30 and a doubled one makes it longer, so one comparison finds both.
    await expect.poll(() => arrived().sort()).toEqual(ids(played.flat()).sort()) // a busy service may take some later
  })

  test('without a connection the games of both tabs wait side by side', async ({ device }) => {
    await signUp(device, `apart-${kind}`)
    if (kind === 'without')
      await device.addInitScript(() => Object.defineProperty(Navigator.prototype, 'locks', { value: undefined }))
    const tabs = [await openGame(device), await openGame(device)]
    // Both pages must be open and know their account before the line goes.
    await device.setOffline(true)
    const played = await Promise.all(tabs.map(tab => play(tab, 15)))
    // The tabs share one list, so reading it in the first is enough. A tab that wrote back an old
    // copy would wipe out games of the other and leave fewer than 30.
    await expect.poll(async () => (await waiting(tabs[0])).sort()).toEqual(ids(played.flat()).sort())
  })
})

test('a game that one tab has sent is not put back by another whose own request is stuck', async ({ device, site }) => {
  await signUp(device, 'stuck-tab')
  const [quick, stuck] = [await openGame(device), await openGame(device)]
  const before = stored(site).length
  let requests = 0
  let ask = () => {}
  // The promise runs its function at once, so `ask` is the real resolver before any request can
  // call it.
  const isAsked = new Promise<void>(done => {
    ask = done
  })
  await device.route('**/api/school/attempts', async route => {
    requests++
    // Returning without an answer leaves this request hanging for good. It also releases the other
    // tab, whose requests wait until the stuck one is under way.
    if (route.request().frame().page() === stuck) return ask()
    await isAsked
    await route.continue()
  })
  await device.setOffline(true)
  const played = (await Promise.all([quick, stuck].map(tab => play(tab, 3)))).flat()
  await device.setOffline(false)
  // Six games arrive although one tab never gets an answer, so the quick tab sends those of the
  // stuck one too.
  await expect.poll(() => stored(site).length - before).toBe(played.length)
  await expect.poll(() => quick.textContent('#cloudStatus')).toBe('परिणाम आपके खाते में सहेज दिया गया है।')
  expect(await waiting(quick)).toEqual([])
  // 2 × 3 games and the hanging request make 7. An eighth would mean that a game already sent was
  // put back into the list and sent again.
  expect(requests, 'one for each game, and the one that is stuck').toBe(played.length + 1)
})

test('a server killed among the games has each of them once when it is back', async ({ browser }) => {
  // Both starts get this folder, so the second server finds what the first one stored.
  const folder = await mkdtemp(join(tmpdir(), 'lumora-'))
  onTestFinished(() => rm(folder, { recursive: true }))
  const start = async () => {
    const service = await startSite(folder)
    onTestFinished(service.kill)
    return service
  }
  let service = await start()
  // One address stands before the server, which comes back at another port.
  const front = createServer(visitor => {
    // `service` is looked up for each connection, so after the restart new ones reach the new
    // port. The browser ties localStorage to the origin, port included, so the pages need an
    // address that stays. The empty callback swallows the errors of connections that die with the
    // server.
    pipeline(visitor, connect(Number(new URL(service.address).port), '127.0.0.1'), visitor, () => {})
  })
  // Port 0 lets the system choose, and the chosen port can be read only once the server listens.
  await once(front.listen(0, '127.0.0.1'), 'listening')
  const device = await browser.newContext({ baseURL: `http://127.0.0.1:${(front.address() as AddressInfo).port}` })
  onTestFinished(async () => {
    await device.close()
    front.close()
  })
  await signUp(device, 'killed')
  const page = await openGame(device)
  let sent = 0 // the server dies over the tenth game, however fast it was with the others
  await device.route('**/api/school/attempts', async route => {
    // The tenth request goes out while the server is being killed, so it may or may not have been
    // stored. The page can't tell which, and either case must end with one record.
    await Promise.all([route.continue(), ++sent === 10 && service.kill()])
  })
  const played = await play(page, 30)
  // Without a queued game the kill would have come too late to test anything.
  expect(played.some(({ queued }) => queued)).toBe(true)

  service = await start()
  // Going offline and back makes the browser fire `online`, at which the page tries its waiting
  // games again.
  await device.setOffline(true)
  await device.setOffline(false)
  await expect.poll(() => waiting(page)).toEqual([])
  // The limit has to be above the 30 games played, or the comparison would miss some.
  const { attempts } = await (await device.request.get('/api/school/student-attempts?limit=50')).json()
  expect(ids(attempts).sort()).toEqual(ids(played).sort())
})

test('a game whose tab closed before the answer came is sent again, and counts once', async ({ device, site }) => {
  await signUp(device, 'closed')
  const page = await openGame(device)
  const before = stored(site).length
  // Waiting begins before the route is set, so the closing can't be missed.
  const closed = page.waitForEvent('close')
  await handleNext(device, '**/api/school/attempts', async route => {
    // `route.fetch` carries the request to the service, which stores the game, but hands the
    // answer to the test and not to the page.
    await route.fetch()
    await page.close()
  })
  // Not awaited, as the page closes under it. The catch keeps that failure from counting as an
  // unhandled rejection.
  play(page).catch(() => {})
  await closed
  expect(stored(site)).toHaveLength(before + 1)
  const next = await openGame(device)
  await expect.poll(() => waiting(next)).toEqual([])
  // The second sending carries the same attempt id, so the count stays at one more than before.
  expect(stored(site)).toHaveLength(before + 1)
})

// Each row ends with the outcomes of two games finished together, of which the first meets the odd
// answer. An answer that doesn't confirm that very game leaves both waiting. A refusal in the
// service's own form blocks the one game and lets the next through.
test.for([
  ['without a record', { status: 204 }, [{ queued: true, blocked: false }, { queued: true }]],
  [
    'for another game',
    { status: 201, json: { ok: true, attemptId: 'another' } },
    [{ queued: true, blocked: false }, { queued: true }],
  ],
  ['that isn’t the service’s', someonesPage(403), [{ queued: true, blocked: false }, { queued: true }]],
  [
    'that refuses one game',
    { status: 400, json: { error: { code: 'VALIDATION' } } },
    [{ queued: true, blocked: true }, { saved: true }],
  ],
] as const)('an answer %s takes no game off the device', async ([, answer, outcome], { device }) => {
  await signUp(device, `odd-${answer.status}`)
  const page = await openGame(device)
  await handleNext(device, '**/api/school/attempts', route => route.fulfill(answer))
  expect(await play(page, 2)).toMatchObject(outcome)
})

test('a game that vanished from the device is sent again, and never called saved without an answer', async ({
  device,
  site,
}) => {
  await signUp(device, 'vanished')
  const page = await openGame(device)
  const clear = async () => {
    await page.evaluate(() => localStorage.removeItem('vondra:school-pending'))
  }
  // The list is emptied while the request is out, and then the request fails, so the page has
  // neither an entry nor an answer to go by.
  await handleNext(device, '**/api/school/attempts', route => clear().then(() => route.abort()))
  const [saved] = await play(page)
  expect(saved).toMatchObject({ saved: true })
  expect(stored(site)).toContain(saved.attemptId)
  // Now this happens to each request, so sending again doesn't help and the page has to admit the
  // failure.
  await device.route('**/api/school/attempts', route => clear().then(() => route.abort()))
  expect(await refusal(page)).toBe('STORAGE_ERROR')
})

test('a list that is full or can’t be read takes no game, and stays as it is', async ({ device }) => {
  await signUp(device, 'stuck')
  const page = await openGame(device)
  await device.setOffline(true)
  // Leaves one real entry in the list, from which the broken lists below are made.
  await play(page)
  const lists = await page.evaluate(() => {
    const [entry] = JSON.parse(localStorage['vondra:school-pending'])
    const { role: _, actorId, studentId, ...ofSchool } = entry // the account of another school
    // In turn: 200 entries that fill the list, an entry whose time is text, an object in place of
    // an array, and JSON that breaks off.
    return [
      ['QUEUE_FULL', JSON.stringify(Array(200).fill(ofSchool))],
      ['QUEUE_CORRUPT', JSON.stringify([{ ...entry, queuedAt: 'now' }])],
      ['QUEUE_CORRUPT', '{}'],
      ['QUEUE_CORRUPT', '[{"schoolId":'],
    ]
  })
  for (const [code, list] of lists) {
    await page.evaluate(text => localStorage.setItem('vondra:school-pending', text), list)
    expect(await refusal(page)).toBe(code)
    // The text must be the same to the letter. A page that repaired or emptied the list would lose
    // games that might still be recovered.
    expect(await page.evaluate(() => localStorage['vondra:school-pending'])).toBe(list)
  }
  // Imitates a browser that denies storage altogether, where even reading the property throws.
  await page.evaluate(() =>
    Object.defineProperty(window, 'localStorage', {
      get() {
        throw new DOMException('denied', 'SecurityError')
      },
    }),
  )
  expect(await refusal(page)).toBe('STORAGE_ERROR')
})

test('without a connection the game waits on the device, and arrives when there is one', async ({ device, site }) => {
  await signUp(device, 'offline')
  const page = await openGame(device)
  await device.setOffline(true)
  const saved = await play(page)
  expect(saved).toMatchObject([{ saved: false, queued: true, pendingCount: 1 }])
  expect(await page.getAttribute('#cloudStatus', 'data-kind')).toBe('offline')
  // The listener has to be in place before the connection returns, as the event could otherwise
  // pass unheard. So the promise is kept here and awaited later.
  const arrival = outcomeOf(
    page,
    () =>
      new Promise(done =>
        addEventListener('school-result-saved', event => done((event as CustomEvent).detail.attemptId)),
      ),
  )
  await device.setOffline(false)
  expect(await arrival).toBe(saved[0].attemptId)
  expect(stored(site)).toContain(saved[0].attemptId)
})

test('while nothing gets through, no result is said to wait unless one does', async ({ device }) => {
  await signUp(device, 'all-sent')
  const page = await openGame(device)
  const says = (text: string) => expect.poll(() => page.textContent('#cloudStatus')).toContain(text)
  await says('नए खेलों के परिणाम')
  await device.route('**/api/school/**', route => route.abort())
  // Makes the page look for the service again, which now fails. With nothing in the list, it may
  // speak of offline practice but not of a waiting result.
  await page.evaluate(() => dispatchEvent(new Event('online')))
  await says('अभी ऑफ़लाइन अभ्यास है।')
  await play(page)
  await says('परिणाम इस डिवाइस पर सुरक्षित है')
})

test.for([
  ['the service itself says so', { status: 503, json: {} }],
  ['the web server before it says so', { status: 502, body: '' }],
  ['a login portal answers', someonesPage(200)],
] as const)(
  'a page opened while the service is away plays on with the remembered account: %s',
  async ([, answer], { device }) => {
    await signUp(device, `away${answer.status}`)
    // This visit leaves the account in localStorage, which the page below has to rely on. It is
    // closed before the routes are set so that it meets none of the failures.
    await (await openGame(device)).close()
    await device.route('**/api/school/**', route => route.fulfill(answer))
    const page = await openGame(device)
    expect(await page.getAttribute('#cloudStatus', 'data-kind')).toBe('offline')
    expect(await play(page)).toMatchObject([{ queued: true }])
    await page.evaluate(() => {
      const kept = JSON.parse(localStorage['vondra:school-session'])
      // A day has 86,400,000 ms, so the last confirmation now lies 31 days back. That is too old
      // to play on with, and the reload leads to the sign-in although the service is still away.
      localStorage['vondra:school-session'] = JSON.stringify({ ...kept, lastVerifiedAt: Date.now() - 31 * 86_400_000 })
    })
    await page.reload()
    await page.waitForURL('**/school?lang=hi')
  },
)

test('a game whose sign-in has ended waits for its account', async ({ device, site }) => {
  await signUp(device, 'expired')
  const page = await openGame(device)
  // The service no longer knows who is asking, while the page still holds its account.
  await device.clearCookies()
  // In one step that waits for nothing, as the page leaves.
  const attemptId = await page.evaluate(() => {
    const attemptId = crypto.randomUUID()
    const student = SchoolGame?.current()?.student
    const wrong = [{ question: 'q', chosen: 'a', correct: 'b', why: '' }]
    const names = { studentName: student?.name, studentCode: student?.studentCode }
    // The page leaves for the sign-in during this save, so its failure is expected. The id is
    // returned at once, before that can happen.
    SchoolGame?.saveResult({ attemptId, ...names, grade: '4', board: 'ncert', score: 0, total: 1, wrong }).catch(
      () => {},
    )
    return attemptId
  })
  await page.waitForURL('**/school?accountType=individual&lang=hi')
  expect(stored(site)).not.toContain(attemptId)
  // The game waits under its account, so signing in to the same one and opening the game is enough
  // to send it.
  await signIn(device, 'expired')
  await openGame(device)
  await expect.poll(() => stored(site)).toContain(attemptId)
})

test('another account in the same browser gets nobody else’s games, and stays signed in', async ({ device }) => {
  await signUp(device, 'first')
  const old = await openGame(device)
  await old.evaluate(() => {
    // This lock is never given back, so the save below can't reach the list until the browser
    // frees the lock as the page goes.
    navigator.locks.request('vondra-school-pending', () => new Promise(() => {})) // the list stays shut for now
  })
  // Within this test the name hides the helper `waiting`. The game begins under the first account
  // and is overtaken by the second sign-up.
  const waiting = play(old).catch(() => {})
  await signUp(device, 'second', 'सारा')
  const fresh = await openGame(device)
  await old.waitForURL('**/school?accountType=individual&lang=hi')
  await waiting
  expect(await fresh.evaluate(() => SchoolGame?.current()?.student?.name)).toBe('सारा')
  const saved = await play(fresh)
  expect(saved).toMatchObject([{ saved: true }])
  const { attempts } = await (await device.request.get('/api/school/student-attempts')).json()
  // Exactly the second child's own game: the one that was held up under the first account must not
  // turn up here.
  expect(ids(attempts)).toEqual(ids(saved))
})

test.for([
  ['for want of an answer', (route: Route) => route.abort()],
  ['at a login portal', (route: Route) => route.fulfill(someonesPage(200))],
] as const)(
  'a sign-out that fails %s forgets the account here, and is done when the page comes back',
  async ([name, answer], { device }) => {
    // The length of the name keeps the user names of the two cases apart: 21 and 17.
    await signUp(device, `leaving-${name.length}`)
    const page = await openGame(device)
    await handleNext(device, '**/api/school/logout', answer)
    await page.click('#schoolLogout')
    // Beside the button, wherever that stands: the status line is out of sight for a learner.
    await expect.poll(() => page.textContent('#identity')).toContain('सर्वर पर बाहर निकलने की पुष्टि नहीं हुई')
    expect(await page.textContent('#schoolResultsLink')).toBe('मेरे परिणाम')
    expect(await page.evaluate(() => localStorage['vondra:school-session'])).not.toContain('मीरा')
    // The service still has the session here, so it is the page that refuses, having forgotten the
    // account.
    expect(await refusal(page)).toBe('AUTH_REQUIRED')
    // Browsers fire `pageshow` with `persisted` set when they bring back a page kept in memory. It
    // makes the page try the unfinished sign-out again, and this time the service answers.
    await page.evaluate(() => dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })))
    await page.waitForURL('**/school?accountType=individual&lang=hi')
    expect((await device.request.get('/api/school/me')).status()).toBe(401)
  },
)

test.for([
  ['/student', '#student-login'],
  ['/school', '#schoolForm'],
])(
  'a sign-out that fails leaves nobody on %s in another tab, which finishes it once someone looks',
  async ([path, form], { device }) => {
    await signUp(device, `seen-on-${path.slice(1)}`)
    const game = await openGame(device)
    const other = await device.newPage()
    await other.goto(path)
    // The name must have been on show first, or its absence later would prove nothing.
    await other.getByRole('heading', { name: 'मीरा' }).waitFor()
    await device.setOffline(true)
    await game.click('#schoolLogout')
    // The device is offline, so this tab can have learned of the sign-out only from the other one
    // and not from the service.
    await other.waitForSelector(form)
    await expect.poll(() => game.textContent('#playerName')).toContain('पुष्टि नहीं हुई')
    for (const page of [other, game]) expect(await page.innerText('body')).not.toMatch(/मीरा|seen-on/)
    await device.setOffline(false)
    // Stands for someone turning to this tab, which then finishes the sign-out that the game could
    // not.
    await other.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await expect.poll(async () => (await device.request.get('/api/school/me')).status()).toBe(401)
  },
)

test.for([
  ['/student', '#student-login', `document.dispatchEvent(new Event('visibilitychange'))`],
  ['/school', '#schoolForm', 'location.reload()'],
])(
  'an answer about the session that comes after a sign-out in another tab shows nobody on %s',
  async ([path, form, lookAgain], { device }) => {
    // Opened before the sign-up, so it shows the form and has not yet been told of any account.
    const other = await device.newPage()
    await other.goto(path)
    await other.waitForSelector(form)
    await signUp(device, `late-on-${path.slice(1)}`)
    const game = await openGame(device)
    // Resolves to a function that delivers the answer. The answer is fetched while the child is
    // signed in and held back until after the sign-out, when it is out of date.
    const answered = new Promise<() => Promise<void>>(resolve =>
      handleNext(other, '**/api/school/me', async route => {
        const response = await route.fetch()
        resolve(() => route.fulfill({ response }))
      }),
    )
    await other.evaluate(lookAgain)
    const bring = await answered
    // The sign-out doesn't reach the service either, so the held answer still names an account
    // that is valid there. The page has to discard it on what the device knows.
    await handleNext(game, '**/api/school/logout', route => route.abort())
    await game.click('#schoolLogout')
    await expect.poll(() => game.textContent('#playerName')).toContain('पुष्टि नहीं हुई')
    // Listening starts before the answer is released, and the text is read after the page has
    // heard it. Otherwise the check could pass too early.
    const isHeard = await expectAnswer(other, 'me')
    await bring()
    await isHeard()
    expect(await other.innerText('body')).not.toContain('मीरा')
  },
)

// Each row gives how it ends, by how many milliseconds the kept account is newer than the page's
// own, and how long after the confirmation the news arrives.
test.for([
  ['in the same moment', 'ends', 0, 0],
  ['before the same child signed in there again', 'goes on', 1, 0],
  ['long after it', 'goes on', 0, 5000],
] as const)('a game that hears of a sign-out %s %s', async ([, end, newer, late], { device }) => {
  await signUp(device, `crossed-${newer}-${late}`)
  const game = await openGame(device)
  // What the tabs keep at once reaches each other late: the game has its own account there still, or a newer one.
  await outcomeOf(game, async () => {
    // The stored text changes once the account is confirmed. The timeout in the loop gives the
    // page its turn to do that, which a plain loop would deny it.
    const before = localStorage['vondra:school-session']
    dispatchEvent(new Event('online')) // it confirms its account
    while (localStorage['vondra:school-session'] === before) await new Promise(done => setTimeout(done))
  })
  // In one step that waits for nothing: the page may leave at once.
  await game.evaluate(
    ([newer, late]) => {
      const key = 'vondra:school-session'
      const own = JSON.parse(localStorage[key])
      // With 1 added, the kept account was confirmed a millisecond after the one the page holds,
      // as after a new sign-in.
      const lastVerifiedAt = own.lastVerifiedAt + newer
      if (newer) localStorage[key] = JSON.stringify({ ...own, lastVerifiedAt })
      // Stops the clock at a known distance from the confirmation, 0 or 5000 ms, so that the
      // result doesn't hang on the speed of the machine.
      Date.now = () => lastVerifiedAt + late
      const newValue = JSON.stringify({ leaver: { school: own.id, student: own.student.id } })
      // Browsers send `storage` events to the other tabs and not to the one that wrote, so the
      // test makes one by hand.
      dispatchEvent(new StorageEvent('storage', { key, newValue }))
    },
    [newer, late] as const,
  )
  if (end === 'goes on') {
    await game.reload()
    expect(await canPlay(game)).toBe(true)
  } else await expect.poll(async () => (await device.request.get('/api/school/me')).status()).toBe(401)
})

test('a sign-out takes along the result that is being sent', async ({ device, site }) => {
  await signUp(device, 'hurried')
  const page = await openGame(device)
  let arrive = () => {}
  // Resolves when the upload is on its way and held. `arrive` then lets it go on at a moment that
  // the test picks.
  const sent = new Promise<void>(resolve =>
    handleNext(page, '**/api/school/attempts', route => {
      arrive = () => route.continue()
      resolve()
    }),
  )
  play(page).catch(() => {}) // the page leaves before it can tell
  await sent
  // `play` has not returned, so the id is taken from the list, where the game stands even while it
  // is being sent.
  const [attemptId] = await waiting(page)
  await page.click('#schoolLogout')
  // The sign-out waits for the upload at this point. Letting the upload go comes after this check,
  // so that the waiting is sure to be seen.
  expect(await page.isDisabled('#schoolLogout')).toBe(true)
  arrive()
  await page.waitForURL('**/school?accountType=individual&lang=hi')
  expect(stored(site)).toContain(attemptId)
  expect(await waiting(page)).toEqual([])
  expect((await device.request.get('/api/school/me')).status()).toBe(401)
})

test('from the press on "Sign out" the page says so, and nothing begins that would be lost', async ({ device }) => {
  await signUp(device, 'slowly')
  const page = await openGame(device)
  // The request to sign out stays open until it is aborted below, which holds the page in the
  // state between.
  const sent = new Promise<Route>(resolve => page.route('**/api/school/logout', resolve))
  // Clicks at the button's place with the mouse, as a person would. Playwright's own click would
  // wait for the button to become reachable.
  const press = async (id: string) => {
    const { x, y, width, height } = (await page.locator(id).boundingBox()) as DOMRect
    await page.mouse.click(x + width / 2, y + height / 2)
  }
  const shown = () => page.getAttribute('html', 'data-screen')
  await page.click('#schoolLogout')
  const request = await sent
  expect(await page.textContent('#playerName')).toBe('बाहर निकल रहे हैं…')
  expect(await page.evaluate(() => document.activeElement?.id)).toBe('playerName')
  expect(await page.isDisabled('#schoolLogout')).toBe(true)
  await press('#start')
  expect(await page.textContent('#setupError'), 'out of reach').toBe('')
  // Browsers that know nothing of that let it be pressed.
  await page.$eval('#start', start => (start as HTMLElement).click())
  await page.$eval('#openLesson', open => (open as HTMLElement).click())
  // The game itself must refuse to start, not just put its buttons out of reach.
  await expect.poll(() => page.textContent('#setupError')).toContain('पहले स्कूल के खाते में प्रवेश करें')
  expect(await shown()).toBe('home')
  await request.abort()
  await expect.poll(() => page.isEnabled('#schoolLogout')).toBe(true)
  expect(await page.textContent('#playerName')).toContain('पुष्टि नहीं हुई')
  await page.selectOption('#grade', '5')
  // After the failure the page is usable again, with nothing left shut off.
  expect(await page.evaluate(() => document.querySelectorAll('[inert]').length)).toBe(0)
})

test('a page left in the middle of a sign-out signs out all the same', async ({ device }) => {
  await signUp(device, 'impatient')
  const page = await openGame(device)
  await device.setOffline(true)
  // Leaves one game in the list, so that the sign-out has an upload to wait for.
  await play(page)
  await page.evaluate(() => {
    navigator.locks.request('vondra-school-pending', () => new Promise(() => {})) // the upload will not end
  })
  await device.setOffline(false)
  await page.click('#schoolLogout')
  // The page is left before the sign-out is through, as its upload can't get hold of the list.
  await page.goto('/download')
  await expect.poll(async () => (await device.request.get('/api/school/me')).status()).toBe(401)
  // The game was not sent, and it must not be dropped with the account: it still waits on the
  // device.
  expect(await waiting(page)).toHaveLength(1)
})

test('a reload in the middle of a sign-out brings nobody back', async ({ device }) => {
  await signUp(device, 'reloading')
  const page = await openGame(device)
  // The request is neither sent on nor answered, so the service hasn't heard of the sign-out when
  // the page reloads.
  await handleNext(page, '**/api/school/logout', () => {}) // it is still on its way
  await page.click('#schoolLogout')
  await page.reload()
  await page.waitForURL('**/school?accountType=individual&lang=hi')
  expect((await device.request.get('/api/school/me')).status()).toBe(401)
})

test('a sign-out in one tab is finished by another that is just opening', async ({ device }) => {
  await signUp(device, 'two-tabs')
  const page = await openGame(device)
  const opening = await device.newPage()
  // Holds the new tab's question about the session until the other tab has begun its sign-out.
  const asked = new Promise<Route>(resolve => handleNext(opening, '**/api/school/me', resolve))
  await opening.goto('/')
  const request = await asked
  // The first tab's request never gets through, so a session that has ended at the last line was
  // ended by the new tab.
  await page.route('**/api/school/logout', () => {}) // it is still on its way
  await page.click('#schoolLogout')
  // The service still answers this with a valid account, and the tab has to set that against the
  // sign-out begun next door.
  await request.continue()
  await opening.waitForURL('**/school?accountType=individual&lang=hi')
  expect((await device.request.get('/api/school/me')).status()).toBe(401)
})

test('a second press on "Sign out" signs out, also where the device keeps nothing', async ({ device }) => {
  await signUp(device, 'unkept')
  // Set after the sign-up and before the game opens, so the page can't store a note of its
  // sign-out with `setItem`. The second press then has to work without one.
  await device.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new Error('There is no room.')
    }
  })
  const page = await openGame(device)
  await handleNext(page, '**/api/school/logout', route => route.abort())
  await page.click('#schoolLogout')
  await expect.poll(() => page.textContent('#playerName')).toContain('पुष्टि नहीं हुई')
  await page.click('#schoolLogout')
  await page.waitForURL('**/school?accountType=individual&lang=hi')
  expect((await device.request.get('/api/school/me')).status()).toBe(401)
})

test.for([
  ['/student', '#student-logout'],
  ['/owner', '#sign-out'],
])('a sign-out on %s reaches the service, also where the device keeps nothing', async ([path, button], { device }) => {
  // The path goes into the user name to keep the two cases apart.
  await signUp(device, `unkept-on-${path.slice(1)}`)
  await device.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new Error('There is no room.')
    }
  })
  const page = await device.newPage()
  await page.goto(path)
  await page.click(button)
  await expect.poll(async () => (await device.request.get('/api/school/me')).status()).toBe(401)
})

test('a page that the browser kept begins anew for who has signed in since', async ({ device }) => {
  await signUp(device, 'kept-before')
  const page = await openGame(device)
  await signUp(device, 'came-since', 'सारा')
  // The cookie now belongs to the second child, so this gives the id and the name as the service
  // knows them.
  const { id, name } = (await (await device.request.get('/api/school/me')).json()).student
  const loaded = page.waitForEvent('load')
  await page.evaluate(
    student => {
      const kept = JSON.parse(localStorage['vondra:school-session'])
      // The kept account becomes the second child's, as another tab would have written it. The
      // open page still has the first in memory.
      Object.assign(kept, { actorId: `student:${student.id}`, student: { ...kept.student, ...student } })
      localStorage['vondra:school-session'] = JSON.stringify(kept) // unheard, as while the page was away
      // The page compares its own account with the kept one when it comes back, and has to load
      // anew because they differ.
      dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }))
    },
    { id, name },
  )
  await loaded
  expect(await canPlay(page)).toBe(true)
  expect(await page.textContent('#playerName')).toBe('सारा')
})

test('a sign-out leaves another account signed in that came since', async ({ device }) => {
  await signUp(device, 'before')
  const page = await openGame(device)
  await signUp(device, 'since')
  await page.click('#schoolLogout')
  await page.waitForURL('**/school?accountType=individual&lang=hi')
  // The page signs out the first child while the cookie is the second's. The service must go on
  // answering for that session.
  expect((await device.request.get('/api/school/me')).status()).toBe(200)
})

describe('on a device that remembers the last child', () => {
  // The ways to sign in, by the words that complete the test's title. Each has to end on the game
  // page in English, so two of them need one more click after the form.
  const enter = {
    async 'with a user ID'(page: Page, { username, pin }: Pupil) {
      await page.goto('/student?lang=en')
      await page.fill('#student-username', username)
      await page.fill('#student-password', pin)
      await page.click('#username-submit')
    },
    async 'with the school’s code'(page: Page, { studentCode, pin }: Pupil, schoolCode: string) {
      await page.goto('/student?lang=en')
      await page.click('#legacy-summary')
      await page.fill('#school-code', schoolCode)
      await page.fill('#student-code', studentCode)
      await page.fill('#student-pin', pin)
      await page.click('#student-submit')
      await page.click('#play-link')
    },
    async 'on the page for all accounts'(page: Page, { username, pin }: Pupil) {
      await page.goto('/school?lang=en')
      await page.fill('#accountEmail', username)
      await page.fill('#accountPassword', pin)
      await page.click('#submitForm')
    },
    async 'with a new account'(page: Page, { pin }: Pupil) {
      await page.goto('/school?lang=en&mode=register')
      await page.fill('#accountUsername', 'bela-alone')
      await page.fill('#accountPassword', pin)
      await page.fill('#accountConfirm', pin)
      await page.click('#submitForm')
      await page.click('#continueGame')
    },
  }
  test.for(Object.entries(enter))(
    'the next one who signs in %s plays as no other when the line drops',
    async ([way, signIn], { device, site }) => {
      // The place of the way in the list gives each case its own class, line0 to line3.
      const { asha, bela, schoolCode } = await openClassroom(site, `line${Object.keys(enter).indexOf(way)}`)
      // This request shares its cookies with the device's pages, so the game opens as the first
      // child and remembers her.
      await device.request.post('/api/school/login', { data: { identifier: asha.username, password: asha.pin } })
      const page = await openGame(device)
      await page.goto('/download')
      await device.clearCookies() // a new PIN has ended the sign-in
      // Requests from the game page alone are cut off, while the sign-in pages still reach the
      // service. The game must therefore go by what the sign-in left on the device, and that must
      // not be the first child.
      await device.route('**/api/school/**', (route, request) =>
        new URL(request.frame().url()).pathname === '/' ? route.abort() : route.fallback(),
      )
      await signIn(page, bela, schoolCode)
      await page.waitForURL(`${site.address}/?lang=en`)
      expect(await canPlay(page)).toBe(true)
      // A new account has no name from the class list, so its user name is shown.
      expect(await page.textContent('#playerName')).toBe(way === 'with a new account' ? 'bela-alone' : 'बेला')
      await device.unrouteAll()
      expect(await play(page)).toMatchObject([{ saved: true }])
    },
  )

  test('a late answer about the session brings nobody back', async ({ device }) => {
    await signUp(device, 'late-first')
    await openGame(device).then(page => page.close())
    const old = await device.newPage()
    // The answer names the first child and is held until the second has signed in.
    const answered = new Promise<() => Promise<void>>(resolve =>
      handleNext(old, '**/api/school/me', async route => {
        const response = await route.fetch()
        resolve(() => route.fulfill({ response }))
      }),
    )
    await old.goto('/')
    const bring = await answered
    await device.request.post('/api/school/logout', { data: {} })
    await signUp(device, 'late-second', 'सारा')
    const fresh = await openGame(device)
    await bring()
    // The old page ends up playable, but as the second child, as the loop below checks in both
    // tabs.
    expect(await canPlay(old)).toBe(true)
    for (const page of [old, fresh])
      expect(await page.evaluate(() => SchoolGame?.current()?.student?.name)).toBe('सारा')
    expect(await play(fresh)).toMatchObject([{ saved: true }])
  })
})

test('the game tells that it is played, and closes when the service knows another account', async ({ device }) => {
  await signUp(device, 'present')
  const reports: boolean[] = []
  await device.route('**/api/school/presence', route => {
    reports.push(route.request().postDataJSON().active)
    return route.fallback()
  })
  const page = await openGame(device)
  // `hidden` is laid over the document's own property, and `configurable` lets later calls define
  // it again. The event has to be sent by hand, as the page doesn't really change its visibility.
  const look = (isHidden: boolean) =>
    page.evaluate(hidden => {
      Object.defineProperty(document, 'hidden', { value: hidden, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, isHidden)
  await expect.poll(() => reports).toEqual([true])
  await device.setOffline(true)
  await look(false)
  await device.setOffline(false)
  // Looking at the page offline and the return of the connection add one report between them, not
  // two.
  await expect.poll(() => reports).toEqual([true, true])
  await look(true)
  await expect.poll(() => reports).toEqual([true, true, false])
  const json = { error: { code: 'ACTOR_CHANGED' } }
  // Playwright asks the newest route first, so this one answers in place of the one that counts
  // the reports.
  await device.route('**/api/school/presence', route => route.fulfill({ status: 409, json }))
  await look(false)
  await page.waitForURL('**/school?accountType=individual&lang=hi')
})

// Each row names the kind of data that fills the device, the kind of which there is little, and
// whether the little one survives (1) or goes (0).
test.for([
  ['recent questions', ['recent-questions', 'records'], 1],
  ['scores', ['records', 'recent-questions'], 0],
] as const)(
  'a device full of others’ %s has room for the next child and for results',
  async ([, [much, little], left], { device }) => {
    await signUp(device, `before-${much}`)
    const first = await openGame(device)
    await device.setOffline(true)
    const [{ attemptId }] = await play(first)
    await first.evaluate(
      ([much, little]) => {
        localStorage[`vondra:${little}:student:someone`] = '[]'
        const key = `vondra:${much}:student:another`
        // Adds text until the storage refuses, then halves the piece: 1,000,000, 500,000, 250,000
        // and so on down to 1. In the end not one more character fits.
        for (let size = 1_000_000; size >= 1; size = Math.floor(size / 2))
          try {
            for (;;) localStorage[key] = `${localStorage[key] ?? ''}${'x'.repeat(size)}`
          } catch {
            // full for this size
          }
      },
      [much, little],
    )
    await first.close()
    await device.setOffline(false)
    await signUp(device, `next-${much}`, 'सारा अब्राहम')
    const page = await openGame(device)
    // The new account could be kept only because others' data made room for it.
    expect(await page.evaluate(() => localStorage['vondra:school-session'])).toContain('सारा')
    await device.setOffline(true)
    const [next] = await play(page)
    expect(next).toMatchObject({ queued: true })
    // The first child's game is still there beside the new one: results that wait are not given up
    // for room.
    expect(await waiting(page)).toEqual([attemptId, next.attemptId])
    const kept = await page.evaluate(little => `vondra:${little}:student:someone` in localStorage, little)
    // When recent questions fill the device, dropping them is enough and the scores stay. When
    // scores fill it, the few recent questions go as well.
    expect(Number(kept), 'what is worth more stays while there is another way').toBe(left)
  },
)
