/*
 * Drives the registration list at /owner in a real browser, against a site that gets its two
 * schools and two learners once, before the tests. The `owner` fixture signs in, unlocks the list
 * and waits for four rows, so tests that take it start from the full list. The sign-out tests go
 * through those steps themselves because they need other accounts or a second tab. `download`
 * turns an export into its name and lines, whether the service or a made-up route supplied the
 * registrations.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { test as base, canPlay, contentOf, password, signIn } from './visit'

const test = base.extend<{ owner: Page }>({
  /** The owner's page with the list open. */
  owner: async ({ device, page }, use) => {
    await signIn(device, 'lumora')
    await page.goto('/owner?lang=en')
    await page.fill('#owner-password', password)
    await page.click('#unlock-button')
    await page.getByText('4 registrations shown.').waitFor()
    await use(page)
  },
})

test.beforeAll(async ({ site }) => {
  await site.school({ name: 'Lumora', username: 'lumora', password })
  await site.owner('lumora')
  await site.school({ name: 'Pine School', username: 'pine', password })
  // The list shows the newest first, so the order of these calls is what the first test expects in
  // reverse. The learner with an email address is the one that the pending filter finds later.
  const learners = [
    { name: 'मीरा', username: 'meera', phone: '+919876543210' },
    { name: 'Dev', email: 'dev@example.in' },
  ]
  for (const learner of learners)
    await site.caller().ask('POST register', { accountType: 'individual', password, ...learner })
})

const names = (page: Page) => page.locator('#registrations h3').allTextContents()

async function download(page: Page) {
  // The wait begins before the click, or a quick download could pass unnoticed.
  const [file] = await Promise.all([page.waitForEvent('download'), page.click('#download-csv')])
  const rows = (await contentOf(file)).split('\r\n')
  return { name: file.suggestedFilename(), rows }
}

test('the owner sees who registered, finds an account and takes the list home', async ({ owner }) => {
  expect((await owner.locator('#totals dd').allTextContents()).slice(0, 4)).toEqual(['4', '0', '1', '3'])
  expect(await names(owner)).toEqual(['Dev', 'मीरा', 'Pine School', 'Lumora'])

  await owner.click('#search > summary')
  await owner.selectOption('#filter-status', 'pending')
  await owner.click('#search-button')
  await owner.getByText('1 registrations shown.').waitFor()
  expect(await names(owner)).toEqual(['Dev'])

  await owner.click('#clear-search')
  await owner.getByText('4 registrations shown.').waitFor()
  // The name is in Devanagari, so Latin letters can only match another field, here the username
  // meera. Spaces around them and capitals must not matter.
  await owner.fill('#filter-name', ' MEER ')
  await owner.press('#filter-name', 'Enter')
  await owner.getByText('1 registrations shown.').waitFor()

  const { name, rows } = await download(owner)
  expect(name).toMatch(/^lumora-registrations-\d{4}-\d\d-\d\d\.csv$/)
  // The title line, one learner, and the empty string after the last line break: the export
  // follows the filter.
  expect(rows).toHaveLength(3)
  expect(rows[0]).toMatch(/^\uFEFF"Account name","Account type","Email","Contact phone","Registered at \(UTC\)",/)
  // The apostrophe keeps a spreadsheet from reading the leading plus as a formula.
  expect(rows[1]).toMatch(/^"मीरा","individual","","'\+919876543210","\d{4}-[^"]+Z","active","","\d",.*,"meera"$/)
})

test('another account is turned away, and may sign out', async ({ device, page }) => {
  await signIn(device, 'pine')
  await page.goto('/owner?lang=en')
  await page.getByText('For the authorized owner only').waitFor()
  expect(await page.isVisible('#owner-password')).toBe(false)
  await page.click('#sign-out')
  await page.waitForURL('/school?lang=en&next=%2Fowner%3Flang%3Den')
})

test.for([
  ['a school', 'lumora', 'institution'],
  ['a learner', 'meera', 'individual'],
])(
  'signing out closes the list and the game at once, also when the service can’t be reached: %s',
  async ([, username, type], { device, page, site }) => {
    await site.owner(username)
    await signIn(device, username)
    const game = await device.newPage()
    await game.goto('/?lang=en')
    expect(await canPlay(game)).toBe(true)
    await page.goto('/owner?lang=en')
    await page.fill('#owner-password', password)
    await page.click('#unlock-button')
    await page.getByText('4 registrations shown.').waitFor()
    // Set on the device, this cuts off the list and the game alike, after both have loaded.
    await device.route('**/api/school/**', route => route.abort())
    await page.click('#sign-out')
    await page.getByText('Sign-out could not be confirmed.').waitFor()
    expect(await names(page)).toEqual([])
    await game.waitForURL(`/school?accountType=${type}&lang=en`)
    await device.unrouteAll()
    await page.reload() // finishes it first
    await page.waitForURL('/school?lang=en&next=%2Fowner%3Flang%3Den')
    // The request shares the device's cookies, so 401 shows that the service ended the session
    // too.
    expect((await device.request.get('/api/school/me')).status()).toBe(401)
  },
)

test('an export holds each registration once and says when there are more', async ({ owner }) => {
  let page = 0
  const registration = (id: number) => ({ id, status: id % 100 ? 'active' : 'unheard-of', name: `=${id}` })
  // Each answer repeats two registrations of the next: 0 to 101, then 100 to 201. The counter
  // rises only after the list is built, and the cursor never runs out, so the export must stop by
  // itself.
  const answer = () => ({
    registrations: [...Array(102).keys()].map(index => registration(page * 100 + index)),
    nextCursor: `${++page}`,
  })
  await owner.route('**/api/school/registrations*', route => route.fulfill({ json: answer() }))
  const { name, rows } = await download(owner)
  expect(name).toMatch(/-partial\.csv$/)
  expect(new Set(rows).size).toBe(10_002) // the titles, and nothing after the last line
  expect(rows[1]).toMatch(/^"'=1","",/)
  await owner.getByText('Partial CSV: the first 10,000 registrations').waitFor()
})

test('an export that goes in circles ends without a file', async ({ owner }) => {
  await owner.route('**/api/school/registrations*', route =>
    route.fulfill({ json: { registrations: [{ id: '1', status: 'active' }], nextCursor: 'same' } }),
  )
  await owner.click('#download-csv')
  const failure = owner.getByText('This could not be completed.')
  await failure.waitFor()
  expect(await owner.textContent('#export-status')).toBe('')
  // The count of 1 can only come from the made-up answer, so it proves that the list was fetched
  // again.
  await owner.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await owner.getByText('1 registrations shown.').waitFor()
  expect(await failure.isVisible()).toBe(true) // the list was renewed, the file is still missing
})
