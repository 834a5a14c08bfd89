/*
 * Follows pupils who share a phone through the page with their own results: signing in, looking at
 * mistakes, signing out, and the checks of the session in between. The tests hold back, refuse or
 * drop the requests, turn the page's clock, and then compare what the page shows with what the
 * browser's storage and the service hold. Much of it turns on the time between pressing sign-out
 * and the service hearing of it, when a note in the storage keeps the child out and finished games
 * may still wait to be sent. One classroom serves all the tests, so whatever changes it must put
 * it back.
 */
import type { BrowserContext, Page, Route } from 'playwright-core'
import { describe, expect } from 'vitest'
import { finishedGame, type Site } from '../../tools/site'
import { expectNothingLeft, openClassroom, question } from './classroom'
import {
  canPlay,
  expectAccessible,
  expectAnswer,
  handleNext,
  nextCheck,
  password,
  signUp,
  test as visit,
} from './visit'

type Classroom = Awaited<ReturnType<typeof openClassroom>>
type Pupil = Classroom['asha']

/**
 * Opened once and shared, since it has file scope.
 */
const test = visit.extend<{ classroom: Classroom }>({
  classroom: [({ site }, use) => openClassroom(site, 'gyan').then(use), { scope: 'file' }],
})

const signInCard = '#student-login'
const results = '#student-results'
const status = '#student-status'
/**
 * Counts direct children only, so that a card nested in another one would not count.
 */
const cards = (page: Page) => page.locator('#attempts-list > .card')

/**
 * What the browser notes about the session, as text, or undefined once the entry is gone.
 */
const remembered = (page: Page) => page.evaluate(() => localStorage['vondra:school-session'])

/** Signs in as a child would, with the code on the blackboard. */
async function signIn(page: Page, schoolCode: string, { studentCode, pin }: Pupil) {
  await page.waitForSelector(signInCard)
  // The summary opens and closes the form, so it is pressed only while the school code is hidden;
  // a second press would hide the field again.
  if (!(await page.isVisible('#school-code'))) await page.click('#legacy-summary')
  // Spaces around the code and small letters must do no harm, as that is how it may be typed.
  await page.fill('#school-code', ` ${schoolCode.toLowerCase()} `)
  await page.fill('#student-code', studentCode.toLowerCase())
  await page.fill('#student-pin', pin)
  await page.press('#student-pin', 'Enter')
}

describe.each(['hi', 'en'])('in "%s"', lang => {
  test('a pupil learns from the mistakes; the next one on the phone sees nothing of them', async ({
    page,
    classroom: { schoolCode, asha, bela },
  }) => {
    await page.goto(`/student?lang=${lang}`)
    await signIn(page, schoolCode, { ...asha, pin: 'forgotten' })
    const refusal = page.locator('#login-error')
    await expect
      .poll(() => refusal.textContent())
      .toContain(lang === 'hi' ? 'रोल नंबर भी जाँचें' : 'school code and roll number')
    // A refusal that isn't drawn has no box and gives -1, which fails the next line. A value below
    // 0 would mean that it lies above the visible part, where the child would miss it.
    const { y = -1 } = (await refusal.boundingBox()) ?? {}
    expect(y).toBeGreaterThanOrEqual(0)
    expect(await page.inputValue('#student-pin')).toBe('')
    await expectAccessible(page)

    await signIn(page, schoolCode, asha)
    await expect.poll(() => cards(page).count()).toBe(2)
    expect(await page.textContent('#identity-note')).toBe(
      lang === 'hi' ? 'कक्षा 4 · विद्यार्थी ID: A-1' : 'Class 4 · Student ID: A-1',
    )
    const opener = cards(page).last().getByRole('button')
    await opener.click()
    await expect.poll(() => page.innerText('#wrong-list')).toContain(`1. ${question}`)
    expect(await page.evaluate(() => document.activeElement?.id)).toBe('detail-panel')
    await expectAccessible(page)
    await page.click('#close-detail')
    // Closing puts the focus back on the very button that opened the mistakes, so that the
    // keyboard goes on from there.
    expect(await opener.evaluate(button => button === document.activeElement)).toBe(true)
    // Opened again on purpose: the sign-out has to clear away an open detail as well.
    await opener.click()
    await page.waitForSelector('#detail-panel')

    await page.click('#student-logout')
    await page.waitForSelector(signInCard)
    await expect.poll(() => remembered(page)).toBeUndefined()
    // Looks for the first child's name, the school, the word from the mistakes, the roll number in
    // either case and the PIN.
    await expectNothingLeft(page, ['आशा', 'ज्ञान भारती', 'लड्डू', /a-1/i, asha.pin])

    await signIn(page, schoolCode, bela)
    await page.getByText(lang === 'hi' ? 'अभी कोई परिणाम नहीं है' : 'No results yet').waitFor()
  })
})

test('a user ID opens the game, and the results are there afterwards; signed out, it forgets the name', async ({
  page,
  site,
  classroom: { asha },
}) => {
  await page.goto('/student?lang=en')
  await page.fill('#student-username', asha.username)
  await page.fill('#student-password', asha.pin)
  await page.click('#username-submit')
  await page.waitForURL(`${site.address}/?lang=en`)
  await expect.poll(() => remembered(page)).toContain('आशा')
  await page.goto('/student?lang=en&results=1')
  await expect.poll(() => cards(page).count()).toBe(2)
  await page.click('#student-logout')
  await expect.poll(() => remembered(page)).toBeUndefined()
})

test('whoever was let in isn’t asked again while the game loads', async ({ page, classroom: { asha } }) => {
  await page.goto('/student')
  // An answer with status 204 has no content, so the browser keeps the present page. That
  // stretches out the moment between being let in and the game's appearing.
  await page.route(/\/\?lang=hi$/, route => route.fulfill({ status: 204 })) // the page stays
  const enter = async () => {
    await page.fill('#student-username', asha.username)
    await page.fill('#student-password', asha.pin)
    // The page may fetch the game before, while people type.
    await Promise.all([page.waitForRequest(asked => asked.isNavigationRequest()), page.click('#username-submit')])
    // The button stays off after the sign-in has succeeded, until somebody types or signs out.
    expect(await page.isDisabled('#username-submit')).toBe(true)
  }
  await enter()
  await page.press('#student-password', '1')
  expect(await page.isDisabled('#username-submit'), 'once somebody types again').toBe(false)
  await enter()
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange'))) // it looks who is signed in
  await page.click('#student-logout')
  expect(await page.isDisabled('#username-submit'), 'for the next child').toBe(false)
})

test('the late answer to a sign-out leaves the next child signed in', async ({ device, page, classroom }) => {
  const { schoolCode, asha, bela } = classroom
  await page.goto('/student?lang=en')
  await signIn(page, schoolCode, asha)
  await expect.poll(() => cards(page).count()).toBe(2)
  // Resolves once the service has carried out the sign-out, and yields a function that delivers
  // the answer. In between, the next child can sign in.
  const answered = new Promise<() => Promise<void>>(resolve =>
    handleNext(page, '**/api/school/logout', async route => {
      const response = await route.fetch()
      resolve(() => route.fulfill({ response }))
    }),
  )
  await page.click('#student-logout')
  const bring = await answered
  await signIn(page, schoolCode, bela)
  await page.getByText('No results yet').waitFor()
  // Waits for the late answer to reach the page, and only then asks the service whose session it
  // is.
  await Promise.all([page.waitForResponse('**/api/school/logout'), bring()])
  const { student } = await (await device.request.get('/api/school/me')).json()
  expect(student?.name).toBe('बेला')
})

test('a learner without a school has the own name there, and a long one breaks', async ({ device, page }) => {
  // A name without a single space offers no natural place to break. The page must still be no
  // wider than the screen's 360 pixels.
  const name = 'W'.repeat(120)
  await signUp(device, 'on-my-own', name)
  await page.goto('/student?lang=en')
  await page.getByRole('heading', { name }).waitFor()
  expect(await page.textContent('#identity-note')).toBe('Class 1')
  expect(await page.textContent('#student-school')).toBe('')
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(360)
})

test('a pupil whose account was switched off is sent to the teacher', async ({ page, classroom }) => {
  const { staff, schoolCode, bela } = classroom
  await staff.ask('POST students/:id/status', { id: bela.id, active: false })
  await page.goto('/student?lang=en')
  await signIn(page, schoolCode, bela)
  await page.getByText('Please contact your teacher').waitFor()
  // Switched on again, because other tests sign the same pupil in.
  await staff.ask('POST students/:id/status', { id: bela.id, active: true })
})

describe('games that wait on this device', () => {
  /** Signs a new learner in on the device, on which so many finished games wait. */
  async function leaveGames(device: BrowserContext, page: Page, username: string, count: number) {
    await signUp(device, username)
    const { school, student, actorId } = await (await device.request.get('/api/school/me')).json()
    // Ties each waiting game to the account it was played under.
    const own = { schoolId: school.id, studentId: student.id, role: 'individual', actorId }
    const list = Array.from({ length: count }, () => ({ ...own, payload: finishedGame(), queuedAt: 1 }))
    // Any page of the same site will do to fill the storage. This one lets the games lie there
    // before the page under test starts.
    await page.goto('/download')
    await page.evaluate(text => localStorage.setItem('vondra:school-pending', text), JSON.stringify(list))
    return list.map(({ payload }) => payload.attemptId)
  }
  // Needs the entry to exist: an emptied queue must be stored as an empty list, which counts 0,
  // while a removed entry would make the parsing fail.
  const waiting = (page: Page) => page.evaluate(() => JSON.parse(localStorage['vondra:school-pending']).length)
  // Exactly one row, so a game that was stored twice would not pass either.
  const arrived = ({ store }: Site, id: string) =>
    store.all('SELECT 1 FROM attempt WHERE attempt_id = ?', id).length === 1
  const isSignedIn = async (device: BrowserContext) => (await device.request.get('/api/school/me')).ok()

  test('are sent from “My results”, which says so and then lists them', async ({ device, page }) => {
    await leaveGames(device, page, 'left-behind', 3)
    // The route reads this at each request, so a single assignment brings the connection back.
    let isDown = true
    await page.route('**/api/school/attempts', route => (isDown ? route.abort() : route.continue()))
    const lists: string[] = []
    page.on('request', request => request.url().includes('student-attempts') && lists.push(request.url()))
    await page.clock.install()
    await page.goto('/student?lang=en')
    await page.getByText('It will be retried. Pending: 3.').waitFor()
    await page.getByText('No results yet').waitFor()
    isDown = false
    await nextCheck(page)
    await expect.poll(() => cards(page).count()).toBe(3)
    await expect.poll(() => page.textContent('#waiting-note')).toBe('')
    // One list from the opening of the page and one after the games got through; the failed
    // sending asks for none.
    expect(lists).toHaveLength(2)
  })

  describe.each([
    ['/student', '#student-logout', '#student-username'],
    ['/school', '#signOut', '#accountEmail'],
  ])('before a sign-out on %s', (path, button, field) => {
    /** Presses sign-out while a game waits that has not got through so far; what becomes of it then is told. */
    async function pressInTime(
      device: BrowserContext,
      page: Page,
      username: string,
      then: (route: Route, game: Page) => unknown,
    ) {
      // The path goes into the username, so that the runs for the two pages don't ask for the same
      // account: "arrive-student" and "arrive-school".
      const [id] = await leaveGames(device, page, username + path.slice(1), 1)
      const game = await device.newPage()
      // Keeps the game's own tab from sending the waiting game, which has to be left for the page
      // that signs out.
      await game.route('**/api/school/attempts', route => route.abort())
      await game.goto('/')
      await canPlay(game)
      await page.clock.install()
      await page.route('**/api/school/attempts', route => route.abort())
      await page.goto(`${path}?lang=en`)
      if (path === '/student') await page.getByText('It will be retried.').waitFor()
      // The newer route goes before the one that aborts, and it hands the request that follows the
      // click to the caller. The promise makes sure that the test goes on only when that request
      // is out.
      const sent = new Promise<void>(resolve =>
        page.route('**/api/school/attempts', route => {
          resolve()
          return then(route, game)
        }),
      )
      await page.click(button)
      await sent
      return id
    }

    test('arrive, though the game in another tab notices the sign-out', async ({ device, page, site }) => {
      const id = await pressInTime(device, page, 'arrive-', async (route, game) => {
        // Holds the game back until the other tab has left for the sign-in page. The session must
        // last until the request is through, though the sign-out is already known on the device.
        await game.waitForURL('**/school?**', { waitUntil: 'load' })
        await route.continue()
      })
      await page.fill(field, 'next')
      await expect.poll(() => isSignedIn(device)).toBe(false)
      // Stored at the service and gone from the queue: neither lost nor left to be sent again.
      expect([arrived(site, id), await waiting(page)]).toEqual([true, 0])
    })

    test('keep nobody signed in when nothing gets through', async ({ device, page }) => {
      await pressInTime(device, page, 'stuck-', () => {})
      // While the game's request hangs, the sign-out waits: the session still stands and the
      // sign-in field isn't shown yet.
      expect([await isSignedIn(device), await page.isVisible(field)]).toEqual([true, false])
      // The note is written before the waiting begins, so the wish to sign out would outlast the
      // phone's being switched off.
      expect(await remembered(page), 'should the phone be switched off now').toContain('leaver')
      // Ten seconds are enough for the page to give up waiting and sign out. The game stays in the
      // queue.
      await page.clock.runFor(10_000)
      await page.fill(field, 'next')
      await expect.poll(() => isSignedIn(device)).toBe(false)
      expect(await waiting(page)).toBe(1)
    })

    test.for(['the same child', 'the next one'])(
      'leave %s signed in who has come since',
      async (who, { device, page }) => {
        // Cuts "same" or "next" out of the title, which gives names such as "again-same-student",
        // one for each run.
        const last = `again-${who.slice(4, 8).trim()}-`
        await pressInTime(device, page, last, () => {})
        const username = who === 'the next one' ? `after-${path.slice(1)}` : last + path.slice(1)
        const other = await device.newPage()
        // Nobody knows of a sign-in there yet, but the device will.
        await other.goto('/student?lang=en')
        if (who === 'the next one') await signUp(device, username)
        await other.fill('#student-username', username)
        await other.fill('#student-password', password)
        await other.click('#username-submit')
        await other.waitForURL('/?lang=en')
        expect(await canPlay(other)).toBe(true)
        // By now the first tab gives up waiting for the game. Its sign-out was meant for the
        // earlier session, and must spare the one that has begun since, even if the child is the
        // same.
        await page.clock.runFor(10_000)
        await page.waitForSelector(field)
        // One more second, for a sign-out that might still follow after the field has appeared.
        await page.clock.runFor(1000)
        expect(await isSignedIn(device)).toBe(true)
        await other.reload()
        expect(await canPlay(other)).toBe(true)
      },
    )

    test('keep nobody signed in who leaves the page', async ({ device, page }) => {
      await pressInTime(device, page, 'leaving-', () => {})
      await page.goto('/download')
      // Leaving cuts the waiting short: the session ends although the game never got through, and
      // the game stays on the device.
      await expect.poll(() => isSignedIn(device)).toBe(false)
      expect(await waiting(page)).toBe(1)
    })
  })
})

// The text "x" marks what is secret. After the failure that field must be empty, while "asha",
// "ABC" and "A-1" are still there and needn't be typed again.
test.for([
  ['#username-submit', { '#student-username': 'asha', '#student-password': 'x' }],
  ['#student-submit', { '#school-code': 'ABC', '#student-code': 'A-1', '#student-pin': 'x' }],
] as const)(
  'without an answer %s says so after a while, and what may stay stays',
  async ([button, typed], { page }) => {
    await page.clock.install()
    await page.goto('/student?lang=en')
    await page.waitForSelector(signInCard)
    if (button === '#student-submit') await page.click('#legacy-summary')
    for (const [field, text] of Object.entries(typed)) await page.fill(field, text)
    // The wildcard covers both ways to sign in, "login" and "student-login". Neither ever gets an
    // answer, so the page's time limit has to end the waiting.
    await page.route('**/api/school/*login', () => {})
    await page.click(button)
    expect(await page.textContent(button)).toBe('Please wait…')
    await page.clock.runFor(20_000)
    await expect.poll(() => page.textContent('#login-error')).toContain('Could not reach the server.')
    expect(await page.isEnabled(button)).toBe(true)
    for (const [field, text] of Object.entries(typed))
      expect(await page.inputValue(field)).toBe(text === 'x' ? '' : text)
  },
)

describe('a check of the session', () => {
  test.for(['nobody', 'a teacher'])(
    'leaves a child alone who is signing in where %s is signed in',
    async (who, { device, page, classroom: { schoolCode, asha } }) => {
      // A teacher's session is no pupil's, so the page offers the sign-in here just as it does
      // when nobody is signed in.
      if (who === 'a teacher')
        await device.request.post('/api/school/login', { data: { identifier: 'gyan', password } })
      await page.clock.install()
      await page.goto('/student')
      await page.waitForSelector(signInCard)
      await page.fill('#student-password', 'half a pass')
      await nextCheck(page)
      expect(await page.inputValue('#student-password')).toBe('half a pass')

      // Keeps the sign-in from reaching the service until a whole check has come and gone. That
      // check finds no pupil, and must neither clear the form nor drop the sign-in that is under
      // way.
      const sent = new Promise<Route>(resolve => page.route('**/api/school/student-login', resolve))
      await signIn(page, schoolCode, asha)
      const request = await sent
      const isChecked = await expectAnswer(page, 'me')
      await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
      await isChecked()
      await request.continue()
      await expect.poll(() => cards(page).count()).toBe(2)
    },
  )

  test('brings nobody back who signed out on a line that hangs; the next child need not wait', async ({
    page,
    classroom: { schoolCode, asha, bela },
  }) => {
    await page.clock.install()
    await page.goto('/student?lang=en')
    await signIn(page, schoolCode, asha)
    await expect.poll(() => cards(page).count()).toBe(2)
    let tries = 0
    // Counts each try to sign out and leaves it hanging.
    await page.route('**/api/school/logout', () => void tries++)
    const asked: string[] = []
    page.on('request', request => asked.push(new URL(request.url()).pathname))
    await page.click('#student-logout')
    await expect.poll(() => page.textContent(status)).toBe('Signing out…')
    await page.clock.runFor(30_000)
    // A refused sign-in doesn't replace the old session, so the sign-out must go on being tried
    // after it.
    await signIn(page, schoolCode, { ...asha, pin: 'forgotten' })
    await expect.poll(() => page.textContent('#login-error')).toContain('Check your user ID')
    await page.clock.runFor(30_000)
    await expect.poll(() => tries).toBe(3)
    // As long as the sign-out isn't confirmed, the service would still name the first child, so
    // asking who is signed in could bring that child back.
    expect(asked).not.toContain('/api/school/me')
    await signIn(page, schoolCode, bela)
    await page.getByText('No results yet').waitFor()
    await nextCheck(page)
    expect(await page.textContent('#student-heading')).toBe('बेला')
    // No further try once the next child is in, for it would end the new session instead of the
    // old one.
    expect(tries).toBe(3)
  })

  test('waits for no sign-out any more that another tab has finished', async ({ device, page, classroom }) => {
    await page.goto('/student?lang=en')
    await signIn(page, classroom.schoolCode, classroom.asha)
    await expect.poll(() => cards(page).count()).toBe(2)
    // Holds for this tab alone. The other one reaches the service, finds the note in the shared
    // storage and finishes the sign-out.
    await page.route('**/api/school/*', () => {}) // nothing gets through for this tab
    await page.click('#student-logout')
    await expect.poll(() => page.textContent(status)).toBe('Signing out…')
    await device.newPage().then(other => other.goto('/student'))
    await expect.poll(() => page.textContent(status)).toBe('')
  })

  test.for(['/student', '/school', '/'])(
    'finds a sign-out done on %s, also when that page comes first',
    async (next, { page, classroom }) => {
      await page.goto('/student')
      await signIn(page, classroom.schoolCode, classroom.asha)
      await expect.poll(() => cards(page).count()).toBe(2)
      // Only the first sign-out hangs. Leaving the page gives it up, so the page that comes next
      // has to read the note and see to it.
      await handleNext(page, '**/api/school/logout', () => {}) // it is still on its way
      await page.click('#student-logout')
      await page.goto(next)
      await page.waitForSelector(next === '/student' ? signInCard : '#schoolForm')
      await expect.poll(() => remembered(page)).toBeUndefined()
      await page.goto('/student')
      await page.waitForSelector(signInCard)
      expect(await page.isVisible(results)).toBe(false)
    },
  )

  test('finds another child, and shows that one’s results alone', async ({ device, page, classroom }) => {
    const { schoolCode, asha, bela } = classroom
    await page.goto('/student?lang=en')
    await signIn(page, schoolCode, asha)
    await expect.poll(() => cards(page).count()).toBe(2)
    const data = { schoolCode, studentCode: bela.studentCode, pin: bela.pin }
    // Goes through the device's cookies, behind the page's back, so the page meets the other child
    // only when it refreshes.
    await device.request.post('/api/school/student-login', { data })
    await page.click('#refresh-results')
    await page.getByRole('heading', { name: 'बेला' }).waitFor()
    await page.getByText('No results yet').waitFor()

    // With a teacher signed in there are no own results to show. The page returns to the sign-in
    // without calling it an error.
    await device.request.post('/api/school/login', { data: { identifier: 'gyan', password } })
    await page.click('#refresh-results')
    await page.waitForSelector(signInCard)
    await expect.poll(() => page.textContent(status)).toBe('')
  })

  test('makes good what a lost connection kept back', async ({ device, page, classroom: { schoolCode, asha } }) => {
    await page.clock.install()
    // Waits for the network to fall quiet, so that going offline interrupts nothing the page was
    // still loading.
    await page.goto('/student?lang=en', { waitUntil: 'networkidle' })
    await page.waitForSelector(signInCard)
    const says = (text: string) => expect.poll(() => page.textContent(status)).toContain(text)
    await device.setOffline(true)
    await page.clock.runFor(30_000)
    await says('Could not reach the server.')
    await device.setOffline(false)
    // The connection is back but the service fails once, so the message must change from the one
    // cause to the other before a good check clears it.
    await handleNext(page, '**/api/school/me', route => route.fulfill({ status: 503 }))
    await nextCheck(page)
    await says('This could not be completed.')
    await nextCheck(page)
    await expect.poll(() => page.textContent(status)).toBe('')

    // The sign-in succeeds and only the list is lost. The next check fetches it again without the
    // child's doing anything.
    await handleNext(page, '**/api/school/student-attempts*', route => route.abort())
    await signIn(page, schoolCode, asha)
    await says('Could not reach the server.')
    await nextCheck(page)
    await expect.poll(() => cards(page).count()).toBe(2)
    await expect.poll(() => page.textContent(status)).toBe('')

    // Here a good check doesn't clear the message, as it does not fetch the single result that
    // failed.
    await handleNext(page, '**/api/school/student-attempts/*', route => route.fulfill({ status: 503 }))
    await cards(page).first().getByRole('button').click()
    await says('This could not be completed.')
    await nextCheck(page)
    await says('This could not be completed.') // nobody has opened the result since
  })
})
