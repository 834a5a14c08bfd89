import { readFile } from 'node:fs/promises'
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { expectAccessible, password, test as visit } from './visit'

/** A school's staff with the page open and unlocked. */
const test = visit.extend<{ roster: Page }>({
  roster: async ({ device, page, site, task }, use) => {
    const username = `school-${task.id.replace(/\W/g, '').slice(-12)}`
    await site.school({ name: 'सरस्वती विद्या मंदिर', username, password })
    await device.request.post('/api/school/login', { data: { identifier: username, password } })
    await page.goto('/students')
    await page.fill('#teacher-password', password)
    await page.click('#unlock-button')
    await page.waitForSelector('#roster-panel:not([hidden])')
    await use(page)
  },
})

const says = (page: Page, text: string) => expect.poll(() => page.textContent('#roster-status')).toContain(text)

const chooseFile = (page: Page, rows: string[]) =>
  page.setInputFiles('#bulk-file', { name: 'class.csv', mimeType: 'text/csv', buffer: Buffer.from(rows.join('\n')) })

async function download(page: Page, button: string) {
  const [file] = await Promise.all([page.waitForEvent('download'), page.click(button)])
  return { name: file.suggestedFilename(), text: await readFile(await file.path(), 'utf8') }
}

test('a class of forty comes from a file, and its pupils sign in with what was handed out', async ({
  roster,
  browser,
  site,
}) => {
  const names = Array.from({ length: 40 }, (_, place) => `विद्यार्थी ${place + 1}`)
  await chooseFile(roster, ['name,grade,roll', ...names.map((name, place) => `${name},4,A-${place + 1}`)])
  await expect.poll(() => roster.textContent('#bulk-summary')).toContain('40 विद्यार्थी जाँचे गए')
  await expectAccessible(roster)
  await roster.click('#bulk-create')
  await says(roster, '40 विद्यार्थी के खाते बनाए गए')
  expect(await roster.locator('#credentials-table tbody tr').count()).toBe(20)
  await expectAccessible(roster)

  const { name, text } = await download(roster, '#download-credentials')
  expect(name).toMatch(/^lumora-student-credentials-\d{4}-\d\d-\d\d\.csv$/)
  const [, ...rows] = text.trim().split('\r\n')
  const cells = rows.map(row => row.slice(1, -1).split('","'))
  expect(cells.map(([, , student]) => student)).toEqual(names)

  const [schoolCode, studentCode, , , pin, username] = cells[39]
  const phone = await (await browser.newContext({ baseURL: site.address })).newPage()
  await phone.goto('/student')
  await phone.click('#legacy-summary')
  for (const [id, value] of [
    ['school-code', ` ${schoolCode.toLowerCase()}`],
    ['student-code', studentCode.toLowerCase()],
    ['student-pin', pin],
  ])
    await phone.fill(`#${id}`, value)
  await phone.click('#student-submit')
  await expect.poll(() => phone.textContent('#student-heading')).toBe('विद्यार्थी 40')
  await phone.click('#student-logout')
  await phone.fill('#student-username', username)
  await phone.fill('#student-password', pin)
  await phone.click('#username-submit')
  await phone.waitForURL(`${site.address}/?lang=hi`)
  await phone.context().close()

  await roster.click('#lock-roster')
  await says(roster, 'सूची लॉक है')
  const left = await roster.evaluate(() => {
    const fields = [...document.querySelectorAll('input')].map(({ value }) => value)
    return document.documentElement.innerHTML + fields + JSON.stringify({ ...localStorage, ...sessionStorage })
  })
  for (const secret of [pin, password, schoolCode, 'विद्यार्थी 40']) expect(left).not.toContain(secret)
})

test('one pupil is added, gets a new PIN, and is shut out and let in again', async ({ roster }) => {
  await roster.fill('#add-name', 'Muhammad Ali')
  await roster.selectOption('#add-grade', '7')
  await roster.click('#add-button')
  await says(roster, '1 विद्यार्थी के खाते')
  const pin = await roster.textContent('#credentials-table .pin :last-child')
  expect(await roster.isDisabled('.reset-pin')).toBe(true)
  await roster.click('#dismiss-credentials')
  await roster.click('.reset-pin')
  await says(roster, 'नया PIN तैयार है')
  expect(await roster.textContent('#credentials-table .pin :last-child')).not.toBe(pin)
  for (const state of ['बंद', 'सक्रिय']) {
    await roster.click('#students-list .reset-pin + button')
    await expect.poll(() => roster.textContent('#students-list .badge')).toBe(state)
  }
  await roster.selectOption('#roster-language', 'en')
  expect(await roster.textContent('#students-list .badge')).toBe('Active')
})

test('a faulty file tells what to mend, and changes nothing', async ({ roster }) => {
  await chooseFile(roster, ['name,grade', ',5', 'Asha,15'])
  await expect.poll(() => roster.textContent('#bulk-summary')).toContain('2 त्रुटियाँ')
  expect(await roster.locator('#bulk-errors li').allTextContents()).toEqual([
    'पंक्ति 2: नाम 1 से 120 अक्षर का होना चाहिए; नई पंक्ति नहीं रखें।',
    'पंक्ति 3: कक्षा 1 से 12 का अंक होनी चाहिए।',
  ])
  expect(await roster.isDisabled('#bulk-create')).toBe(true)
  await expectAccessible(roster)
})

test('when the answer is lost, asking again hands out the same PINs', async ({ roster, site }) => {
  let isLost = false
  await roster.route('**/students/bulk', async route => {
    if (isLost) return route.continue()
    isLost = true
    await route.fetch()
    await route.abort()
  })
  await chooseFile(roster, ['name,grade', 'Asha,5', 'Bela,5'])
  await roster.click('#bulk-create')
  await says(roster, 'पिछले अनुरोध का परिणाम स्पष्ट नहीं है')
  expect(await roster.isDisabled('#add-button')).toBe(true)
  await roster.click('#retry-create')
  await says(roster, '2 विद्यार्थी के खाते बनाए गए')
  expect(site.store.all(`SELECT 1 FROM login WHERE name IN ('Asha', 'Bela')`)).toHaveLength(2)
})
