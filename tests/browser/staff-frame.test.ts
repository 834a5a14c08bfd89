/*
 * Drives the teachers' results page through unlocking, locking, expiry, sign-outs and lost
 * connections, and checks what is shown and what the service believes. Each test starts from a
 * page that is signed in but locked and whose clock the test turns. Most of them first arrange how
 * a request will fail, hang or be answered late, then cause it, turn the clock and look at the
 * panel, the password field or the status. That order counts, since a route has no effect on
 * requests that are already out.
 */
import type { BrowserContext, Page, Route } from 'playwright-core'
import { describe, expect } from 'vitest'
import { outcomeOf } from '../../tools/browser'
import { test as base, canPlay, expectAnswer, handleNext, nextCheck, password, signIn } from './visit'

const field = '#teacher-password'
const panel = '#teacher-results'
const status = '#results-status'

/**
 * Signs in before the visit, so that the page finds a session, and installs the clock before it
 * too, so that the page's own timers obey it. It hands the page over once the password field is
 * there.
 */
const test = base.extend<{ results: Page }>({
  /** The results page of the first school, locked, with a clock to turn. */
  results: async ({ device, page }, use) => {
    await signIn(device, 'pine')
    await page.clock.install()
    await page.goto('/results?lang=en')
    await page.waitForSelector(field)
    await use(page)
  },
})

// Made once for all the tests here. The second school serves the test in which the account changes
// under an open page.
test.beforeAll(async ({ site }) => {
  await site.school({ name: 'Pine', username: 'pine', password })
  await site.school({ name: 'Oak', username: 'oak', password })
})

/**
 * Returns when the key is pressed, not when the answer is there, so a caller can act while the
 * unlocking is under way.
 */
async function unlock(page: Page, word = password) {
  await page.fill(field, word)
  await page.press(field, 'Enter')
}

/** Holds the service's answers to a path back, as a slow line does, until they are let go. */
async function hold(page: Page, path: string) {
  let letGo = () => {}
  const held = new Promise<void>(resolve => {
    letGo = resolve
  })
  await page.route(`**/api/school/${path}`, async route => {
    // The service is asked at once and only its answer waits. What is let go later therefore tells
    // how things stood before whatever the test did in between. The path may hold a wildcard, as
    // "attempts*" does.
    const response = await route.fetch()
    await held
    await route.fulfill({ response })
  })
  // A promise runs its executor at once, so this is already the function that resolves it, not the
  // empty one.
  return letGo
}

test('an unlocking without an answer says so after a while, and can be tried again', async ({ results }) => {
  // A handler that does nothing leaves the request open, with neither an answer nor an error. Only
  // the page's own time limit can end it.
  await results.route('**/api/school/reauth', () => {})
  await unlock(results)
  await expect.poll(() => results.textContent('#unlock-button')).toBe('Please wait…')
  await results.clock.runFor(20_000)
  await expect.poll(() => results.textContent('#unlock-error')).toContain('Could not reach the server.')
  expect(await results.isEnabled('#unlock-button')).toBe(true)
  expect(await results.inputValue(field)).toBe('')
})

test('stays closed after a sign-out that the service has not heard of; the password undoes it', async ({ results }) => {
  const left = await results.request.get('/api/school/me').then(answer => answer.json())
  // Writes the note of a sign-out that is still to be told to the service. The session itself
  // stays valid, so the note alone has to keep the page closed.
  const leave = () =>
    results.evaluate(school => {
      localStorage['vondra:school-session'] = JSON.stringify({ leaver: { school } })
    }, left.school.id)
  await leave()
  await unlock(results)
  await results.waitForSelector(panel)
  // The check after the unlocking must not find the old note and close the panel again.
  await nextCheck(results)
  expect(await results.isVisible(panel)).toBe(true)
  await leave()
  await results.reload()
  await results.waitForURL('**/school?*')
})

/** The game in another tab of the device, once the staff's page is open. */
async function openBeside(results: Page, device: BrowserContext) {
  await unlock(results)
  await results.waitForSelector(panel)
  const game = await device.newPage()
  await game.goto('/')
  await canPlay(game)
  return game
}

test('closes as soon as its account signs out in the game, also when the service can’t be told', async ({
  results,
  device,
}) => {
  const game = await openBeside(results, device)
  expect(await results.isVisible(panel)).toBe(true)
  // Without a connection, the news of the sign-out can reach the other tab only within the
  // browser.
  await device.setOffline(true)
  await game.click('#schoolLogout')
  await results.waitForSelector(field)
  expect(await results.isVisible(panel)).toBe(false)
})

test('stays closed when the answer that would open it comes after a sign-out in the game', async ({
  results,
  device,
}) => {
  const game = await openBeside(results, device)
  const letGo = await hold(results, 'me')
  // The wait must begin before the reload, or the request could go by unseen.
  await Promise.all([results.waitForRequest('**/api/school/me'), results.reload()])
  // The service never hears of this sign-out, so the answer held back still speaks of an open
  // session. The game's words below show that the sign-out is noted before that answer is let go.
  await game.route('**/api/school/logout', route => route.abort())
  await game.click('#schoolLogout')
  await expect.poll(() => game.textContent('#playerName')).toContain('पुष्टि नहीं हुई')
  letGo()
  // Either may come up. Waiting for whichever does keeps the next line from passing merely because
  // nothing is drawn yet.
  await results.waitForSelector(`${field}, ${panel}`)
  expect(await results.isVisible(panel)).toBe(false)
})

test('opens with the right password alone, which stays nowhere', async ({ results }) => {
  await unlock(results, 'nine green carrots')
  await results.getByText('The password is incorrect. Please try again.').waitFor()
  expect(await results.inputValue(field)).toBe('')
  await unlock(results)
  await results.waitForSelector(panel)
  expect(await results.inputValue(field)).toBe('')
  expect(await results.isVisible(field)).toBe(false)
})

test('the keyboard goes on with what opened, what locked, or the button that had its answer', async ({ results }) => {
  // Names the focused element by its text, be it a heading or a button.
  const focused = () => results.evaluate(() => document.activeElement?.textContent)
  await results.fill(field, 'nine green carrots')
  await results.press('#unlock-button', 'Enter')
  await results.getByText('The password is incorrect. Please try again.').waitFor()
  await expect.poll(focused).toBe('Unlock results')
  await results.fill(field, password)
  await results.press('#unlock-button', 'Enter')
  await expect.poll(focused).toBe('Student results')
  await results.press('#download-csv', 'Enter')
  await results.getByText('There are no matching results to download.').waitFor()
  await expect.poll(focused).toBe('Download CSV')
  await results.press('#lock-results', 'Enter')
  // Not polled, unlike the others: locking moves the focus without waiting for the service.
  expect(await focused()).toBe('Results for teachers')
})

test('closes when the access runs out, and shows nothing that comes late', async ({ results }) => {
  await unlock(results)
  // Lets the first list arrive, so that the answer held back next is that of the search.
  await results.getByText('No results match').waitFor()
  const letGo = await hold(results, 'attempts*')
  await results.click('#search > summary')
  await results.click('#search-button')
  await results.clock.fastForward('10:01')
  await results.getByText('Teacher access has expired.').waitFor()
  letGo()
  // Waits until the held route has handed over its answer. Without this, the two checks below
  // could pass before the late answer had come.
  await results.unrouteAll({ behavior: 'wait' })
  expect(await results.isVisible(panel)).toBe(false)
  expect(await results.textContent('#attempts-list')).toBe('')
})

// The access lasts ten minutes by any clock. From 06:30:05 UTC it ends at 06:40:05, which is 12:10
// pm where the local time is five and a half hours ahead.
test.for([
  ['years fast', '2061-01-01T06:30:05Z'],
  ['years slow', '2001-01-01T06:30:05Z'],
])('opens on a device whose clock is %s, and names the end by that clock', async ([, time], { results }) => {
  await results.clock.setSystemTime(time)
  await unlock(results)
  await results.getByText('Results remain unlocked until 12:10 pm.').waitFor()
  await results.clock.fastForward('10:01')
  await results.getByText('Teacher access has expired.').waitFor()
})

test('closes no later for an answer that was long on its way', async ({ results }) => {
  const letGo = await hold(results, 'reauth')
  await Promise.all([results.waitForRequest('**/api/school/reauth'), unlock(results)])
  // Nineteen seconds pass before the answer and 9:42 after it, 10:01 in all since the request.
  // Counted from the answer, the access would still have 18 seconds left, so it has to count from
  // the asking.
  await results.clock.fastForward('00:19')
  letGo()
  await results.getByText('No results match').waitFor()
  await results.clock.fastForward('09:42')
  await results.getByText('Teacher access has expired.').waitFor()
})

test('stays locked until the password comes, though the service never heard of the lock', async ({ results }) => {
  await unlock(results)
  await results.waitForSelector(panel)
  await results.route('**/api/school/lock', route => route.abort())
  await results.click('#lock-results')
  await results.getByText('Could not reach the server.').waitFor()
  // To the service the results are still open, and the check brings that answer. It must not
  // overrule the lock that was made here.
  await nextCheck(results)
  expect(await results.isVisible(panel)).toBe(false)
  await unlock(results)
  await results.waitForSelector(panel)
})

test('a lock without a connection reaches the service as soon as there is one', async ({ results, device }) => {
  await unlock(results)
  await results.waitForSelector(panel)
  await device.setOffline(true)
  await results.click('#lock-results')
  await results.getByText('Could not reach the server.').waitFor()
  await device.setOffline(false)
  await results.clock.runFor(30_000)
  await results.getByText('Results are locked. Children can continue playing.').waitFor()
  // A fresh page knows only what the service says, so this shows that the lock has arrived there.
  await results.reload()
  await results.getByText('Results are locked. Enter').waitFor()
})

test('a lock never undoes an unlocking that came after it, here or in another tab', async ({ results, device }) => {
  await unlock(results)
  await results.waitForSelector(panel)
  // Catches the first lock and keeps it waiting, while the password is entered again behind it.
  const waiting = new Promise<Route>(resolve => handleNext(results, '**/api/school/lock', resolve))
  await results.click('#lock-results')
  const late = await waiting
  const asked: string[] = []
  results.on('request', request => asked.push(new URL(request.url()).pathname))
  await unlock(results)
  // A whole round trip from the same page gives a premature unlocking the time to show up among
  // the requests. There is none: the unlocking waits until the lock is through, so that the two
  // can't arrive in the wrong order.
  await outcomeOf(results, () => fetch('/api/school/me'))
  expect(asked).not.toContain('/api/school/reauth')
  await late.continue()
  await results.waitForSelector(panel)
  await nextCheck(results)
  expect(await results.isVisible(panel)).toBe(true)

  await handleNext(results, '**/api/school/lock', route => route.abort())
  await results.click('#lock-results')
  await results.getByText('Could not reach the server.').waitFor()
  // Uses the device's cookies outside the page, as an unlocking in another tab would. The failed
  // lock is sent again 30 seconds later and is older than this, so the page locks while the
  // service stays unlocked.
  await device.request.post('/api/school/reauth', { data: { password } })
  await results.clock.runFor(30_000)
  await results.getByText('Results are locked. Children can continue playing.').waitFor()
  expect(await (await device.request.get('/api/school/me')).json()).toMatchObject({ teacherUnlocked: true })
})

test('says when the password was wrong too often, for the right one is refused too', async ({ results }) => {
  // The password entered below is the right one, so the message can only come from this answer.
  await handleNext(results, '**/api/school/reauth', route =>
    route.fulfill({ status: 429, json: { error: { code: 'RATE_LIMITED' } } }),
  )
  await unlock(results)
  await results.getByText('Too many attempts. Try again later.').waitFor()
})

describe('a check of the session', () => {
  test('leaves a password that is being typed or looked at alone', async ({ results }) => {
    await results.fill(field, 'nine gr')
    await nextCheck(results)
    expect(await results.inputValue(field)).toBe('nine gr')
    // The check runs from start to end while the unlocking is still held. It finds the page
    // locked, and must not take the password's pending answer away.
    const letGo = await hold(results, 'reauth')
    await unlock(results)
    // Somebody looks at the page again: by its clock, the unlocking would be given up before the next regular check.
    const isChecked = await expectAnswer(results, 'me')
    await results.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await isChecked()
    letGo()
    await results.waitForSelector(panel)
  })

  test('that is older than the unlocking does not lock again', async ({ results }) => {
    const letGo = await hold(results, 'me')
    // The check is answered by the service before the password is sent, so it says "locked". Let
    // go afterwards, it is out of date.
    await Promise.all([results.waitForRequest('**/api/school/me'), results.clock.runFor(30_000)])
    await unlock(results)
    await results.getByText('No results match').waitFor()
    letGo()
    await results.unrouteAll({ behavior: 'wait' })
    expect(await results.isVisible(panel)).toBe(true)
  })

  test('finds another account of the same browser, and leaves nothing of the first', async ({ results, device }) => {
    await unlock(results)
    await results.waitForSelector(panel)
    await results.click('#search > summary')
    await results.fill('#filter-name', 'Meera')
    // Changes the session under the open page, which learns of it only from its next request, here
    // the search.
    await signIn(device, 'oak')
    await results.click('#search-button')
    await results.getByRole('heading', { name: 'Oak' }).waitFor()
    await results.waitForSelector(field)
    expect(await results.isVisible(panel)).toBe(false)
    expect(await results.inputValue('#filter-name')).toBe('')
  })

  test('goes to the sign-in page when the session has ended, and knows the way back', async ({ results, device }) => {
    // Ends the session from outside the page, so that the regular check is the one to find out.
    await device.request.post('/api/school/logout', { data: {} })
    await results.clock.runFor(30_000)
    await results.waitForURL('/school?lang=en&next=%2Fresults%3Flang%3Den')
  })

  test('tells of a lost connection only while it is lost', async ({ results, device }) => {
    await unlock(results)
    await results.getByText('No results match').waitFor()
    await device.setOffline(true)
    await results.clock.runFor(30_000)
    await results.getByText('Could not reach the server.').waitFor()
    // A lost connection is no reason to lock: the panel stays open beneath the message.
    expect(await results.isVisible(panel)).toBe(true)
    await device.setOffline(false)
    await results.clock.runFor(30_000)
    await results.waitForSelector(status, { state: 'hidden' })
  })

  test('that failed covers what went wrong before only until one succeeds', async ({ results }) => {
    // Spoils one request only; the next to the same path gets through again.
    const fail = (path: string, status: number) =>
      handleNext(results, `**/api/school/${path}`, route => route.fulfill({ status }))
    await unlock(results)
    await results.getByText('No results match').waitFor()
    await fail('me', 502)
    await results.clock.runFor(30_000)
    await results.getByText('This could not be completed.').waitFor()
    await results.clock.runFor(30_000)
    await results.waitForSelector(status, { state: 'hidden' })

    await fail('attempts*', 503)
    await results.click('#search > summary')
    await results.click('#search-button')
    await results.getByText('This could not be completed.').waitFor()
    // The failed check puts its own message over that of the failed search. When a check succeeds,
    // the search's message returns, since no search has succeeded since.
    await handleNext(results, '**/api/school/me', route => route.abort())
    await results.clock.runFor(30_000)
    await results.getByText('Could not reach the server.').waitFor()
    await results.clock.runFor(30_000)
    await results.getByText('This could not be completed.').waitFor()
  })
})

test('locks the service too when the page is left before a slow line took the request', async ({ results }) => {
  await unlock(results)
  await results.waitForSelector(panel)
  const waiting = new Promise<Route>(resolve => results.route('**/api/school/lock', resolve))
  await results.click('#lock-results')
  const request = await waiting
  // The event is sent by hand, so the page lives on and the waiting request can still be let
  // through. The page must not give that request up as it is left.
  await results.evaluate(() => dispatchEvent(new PageTransitionEvent('pagehide')))
  await Promise.all([results.waitForResponse('**/api/school/lock'), request.continue()])
  await results.goto('/results?lang=en')
  await results.getByText('Results are locked. Enter').waitFor()
})

test('comes back from the browser’s memory closed, and opens after a new check', async ({ results }) => {
  await unlock(results)
  await results.getByText('No results match').waitFor()
  // "persisted" marks a page that the browser keeps in memory. It has to be closed and emptied at
  // once, with no waiting, or its names would still be there on the way back.
  await results.evaluate(() => dispatchEvent(new PageTransitionEvent('pagehide', { persisted: true })))
  expect(await results.isVisible(panel)).toBe(false)
  expect(await results.textContent('#attempts-list')).toBe('')
  await results.evaluate(() => dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })))
  // Opens without the password, because the service still holds the access.
  await results.getByText('No results match').waitFor()
})
