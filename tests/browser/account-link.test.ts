import type { BrowserContext, Page } from 'playwright-core'
import { describe, expect } from 'vitest'
import { password, signUp, test } from './visit'

const signIn = (device: BrowserContext, identifier: string) =>
  device.request.post('/api/school/login', { data: { identifier, password } })

/** Opens the game page and waits until it knows its account. */
async function openGame(device: BrowserContext) {
  const page = await device.newPage()
  await page.goto('/')
  expect(await page.evaluate(() => SchoolGame?.ready)).toBe(true)
  return page
}

/** Finishes so many games in the page at once, and tells how each was saved. */
const play = (page: Page, games = 1) =>
  page.evaluate(async count => {
    const link = globalThis.SchoolGame
    const student = link?.current()?.student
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
    const saved = await Promise.all(results.map(result => link?.saveResult(result)))
    return saved.map((outcome, place) => ({ ...outcome, attemptId: results[place].attemptId }))
  }, games)

const stored = (site: { store: { all: <Row>(sql: string) => Row[] } }) =>
  site.store.all<{ id: string }>('SELECT attempt_id AS id FROM attempt').map(({ id }) => id)

const ids = (played: { attemptId: string }[]) => played.map(({ attemptId }) => attemptId)

test('a finished game reaches the account, and the header tells whose it is', async ({ device, site }) => {
  await signUp(device, 'meera')
  const page = await openGame(device)
  expect(await page.textContent('#schoolName')).toBe('मीरा')
  expect(await page.isVisible('#schoolLock')).toBe(false)
  const saved = await play(page)
  expect(saved).toMatchObject([{ saved: true, queued: false, blocked: false, pendingCount: 0 }])
  expect(stored(site)).toEqual(ids(saved))
  await page.evaluate(() => SchoolGame?.setLanguage('en'))
  expect(await page.textContent('#cloudStatus')).toBe('The result has been saved to your account.')
  expect(await page.getAttribute('#schoolResultsLink', 'href')).toBe('/student?results=1&lang=en')
})

describe.each([['with'], ['without']])('%s locks between tabs', kind => {
  test('two tabs that finish many games at once lose none and double none', async ({ device, site }) => {
    await signUp(device, `anil-${kind}`)
    if (kind === 'without')
      await device.addInitScript(() => Object.defineProperty(Navigator.prototype, 'locks', { value: undefined }))
    const tabs = [await openGame(device), await openGame(device)]
    const before = new Set(stored(site))
    const played = await Promise.all(tabs.map(tab => play(tab, 15)))
    const arrived = stored(site).filter(id => !before.has(id))
    expect(arrived.sort()).toEqual(ids(played.flat()).sort())
  })
})

test('without a connection the game waits on the device, and arrives when there is one', async ({ device, site }) => {
  await signUp(device, 'offline')
  const page = await openGame(device)
  await device.setOffline(true)
  const saved = await play(page)
  expect(saved).toMatchObject([{ saved: false, queued: true, pendingCount: 1 }])
  expect(await page.getAttribute('#cloudStatus', 'data-kind')).toBe('offline')
  const arrival = page.evaluate(
    () =>
      new Promise(done =>
        addEventListener('school-result-saved', event => done((event as CustomEvent).detail.attemptId)),
      ),
  )
  await device.setOffline(false)
  expect(await arrival).toBe(saved[0].attemptId)
  expect(stored(site)).toContain(saved[0].attemptId)
})

test('a page opened while the service is away plays on with the remembered account', async ({ device }) => {
  await signUp(device, 'away')
  await (await openGame(device)).close()
  await device.route('**/api/school/**', route => route.fulfill({ status: 503, json: {} }))
  const page = await openGame(device)
  expect(await page.getAttribute('#cloudStatus', 'data-kind')).toBe('offline')
  expect(await play(page)).toMatchObject([{ queued: true }])
  await page.evaluate(() => {
    const kept = JSON.parse(localStorage['vondra:school-session'])
    localStorage['vondra:school-session'] = JSON.stringify({ ...kept, lastVerifiedAt: Date.now() - 31 * 86_400_000 })
  })
  await page.reload()
  await page.waitForURL('**/school?lang=hi')
})

test('a game whose sign-in has ended waits for its account', async ({ device, site }) => {
  await signUp(device, 'expired')
  const page = await openGame(device)
  await device.clearCookies()
  const { attemptId } = await page.evaluate(async () => {
    const attemptId = crypto.randomUUID()
    const student = SchoolGame?.current()?.student
    const wrong = [{ question: 'q', chosen: 'a', correct: 'b', why: '' }]
    const names = { studentName: student?.name, studentCode: student?.studentCode }
    SchoolGame?.saveResult({ attemptId, ...names, grade: '4', board: 'ncert', score: 0, total: 1, wrong }).catch(
      () => {},
    )
    return { attemptId }
  })
  await page.waitForURL('**/school?accountType=individual&lang=hi')
  expect(stored(site)).not.toContain(attemptId)
  await signIn(device, 'expired')
  await openGame(device)
  await expect.poll(() => stored(site)).toContain(attemptId)
})

test('another account in the same browser gets nobody else’s games, and stays signed in', async ({ device }) => {
  await signUp(device, 'first')
  const old = await openGame(device)
  await old.evaluate(() => {
    navigator.locks.request('vondra-school-pending', () => new Promise(() => {})) // the list stays shut for now
  })
  const waiting = play(old).catch(() => {})
  await signUp(device, 'second', 'सारा')
  const fresh = await openGame(device)
  await old.waitForURL('**/school?accountType=individual&lang=hi')
  await waiting
  expect(await fresh.evaluate(() => SchoolGame?.current()?.student?.name)).toBe('सारा')
  const saved = await play(fresh)
  expect(saved).toMatchObject([{ saved: true }])
  const { attempts } = await (await device.request.get('/api/school/student-attempts')).json()
  expect(ids(attempts)).toEqual(ids(saved))
})

test('a device without room gives up other learners’ old questions for a result', async ({ device }) => {
  await signUp(device, 'crowded')
  const page = await openGame(device)
  await page.evaluate(() => {
    const fill = (key: string, size: number) => {
      for (let step = size; step >= 1; step = Math.floor(step / 2))
        try {
          for (;;) localStorage[key] = `${localStorage[key] ?? ''}${'x'.repeat(step)}`
        } catch {
          // full for this step
        }
    }
    fill('vondra:recent-questions:student:someone-else', 1_000_000)
  })
  await device.setOffline(true)
  expect(await play(page)).toMatchObject([{ queued: true }])
})
