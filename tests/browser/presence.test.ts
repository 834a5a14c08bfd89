/*
 * Loads the presence script into a bare page and compares what it reports, minute by minute, with
 * a list. A route stands in for the service: it records the account and its state, then answers
 * with the status that the test has set for that account. The page's clock is installed before the
 * script runs, so minutes pass at once.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { expectAnswer, test } from './visit'

const setSession = (page: Page, student: string) =>
  page.evaluate(
    id => globalThis.LumoraPresence?.setSession({ role: 'student', school: { id: 'school' }, student: { id } }),
    student,
  )

test('an account page reports its account each minute, until the service has enough of it', async ({ device }) => {
  const page = await device.newPage()
  await page.clock.install()
  await page.goto('/nothing-here')
  await page.addScriptTag({ url: '/presence.js' })

  const reports: string[] = []
  let statusFor: Record<string, number> = {}
  let holdBack = Promise.resolve()
  await device.route('**/api/school/presence', async route => {
    const request = route.request()
    const student = request.headers()['x-student-id']
    reports.push(`${student} ${request.postDataJSON().active}`)
    const status = statusFor[student] ?? 200
    // Only refusals wait, so one for an old account can be made to arrive after the next account
    // has reported.
    if (status !== 200) await holdBack
    await route.fulfill({ status, json: {} })
  })
  const reported = async (expected: string[]) => {
    await expect.poll(() => reports).toEqual(expected)
    reports.length = 0
  }

  let release = () => {}
  holdBack = new Promise(done => {
    release = done
  })
  statusFor = { meera: 401 }
  await setSession(page, 'meera')
  // Setting the same account twice must give one report, not two.
  await setSession(page, 'meera')
  await reported(['meera true'])

  // A late refusal of the last account says nothing of the new one.
  await setSession(page, 'anil')
  const refused = await expectAnswer(page, 'presence', 401)
  release()
  await refused()
  await page.clock.runFor(60_000)
  // One report comes at once and one after the minute, so the late 401 for meera has not stopped
  // anil.
  await reported(['anil true', 'anil true'])

  statusFor = { anil: 409 }
  const ended = await expectAnswer(page, 'presence', 409)
  await page.clock.runFor(60_000)
  await ended()
  statusFor = {}
  await page.clock.runFor(180_000)
  await setSession(page, 'anil')
  // The first of these got the 409. Three minutes then pass in silence, where three more would
  // have come, until the session is set again.
  await reported(['anil true', 'anil true'])

  // Nobody looks: the service hears it once.
  const look = (isHidden: boolean) =>
    page.evaluate(hidden => {
      Object.defineProperty(document, 'hidden', { value: hidden, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, isHidden)
  await look(true)
  await page.clock.runFor(120_000)
  await look(false)
  // Two hidden minutes bring a single false, and the return brings a report at once.
  await reported(['anil false', 'anil true'])

  await page.evaluate(() => globalThis.LumoraPresence?.stop())
  await page.evaluate(() => globalThis.LumoraPresence?.stop())
  await page.clock.runFor(60_000)
  await reported(['anil false'])
})
