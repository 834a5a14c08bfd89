import { readFile } from 'node:fs/promises'
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import type { Site } from '../../tools/site'
import { expectAccessible, password, test } from './visit'

const question = 'एक डिब्बे में 6 लड्डू हैं।\n4 डिब्बों में कितने?'
const wrong = { question, chosen: '=20', correct: '24', why: '6 × 4 = 24।' }

/** A school with two pupils, one of whom has finished two games. */
async function openSchool(site: Site, username: string) {
  await site.school({ name: 'ज्ञान भारती', username, password })
  const staff = site.caller()
  await staff.ask('POST login', { identifier: username, password })
  await staff.ask('POST reauth', { password })
  const { students } = await staff.ask('POST students/bulk', {
    requestId: crypto.randomUUID(),
    students: [
      { name: 'आशा', grade: '4', studentCode: 'A-1' },
      { name: 'बेला', grade: '4', studentCode: 'A-2' },
    ],
  })
  const [asha, bela] = students
  const child = site.caller()
  await child.ask('POST login', { identifier: asha.username, password: asha.pin as string })
  for (const [grade, score] of [
    ['4', 1],
    ['tables', 2],
  ] as const)
    await child.ask('POST attempts', {
      attemptId: crypto.randomUUID(),
      studentName: 'आशा',
      studentCode: 'A-1',
      grade,
      board: 'ncert',
      score,
      total: 2,
      wrong: score === 2 ? [] : [wrong],
    })
  return { asha, bela }
}

const cards = (page: Page) => page.locator('#attempts-list > li')

test('a pupil sees the own results and learns from the mistakes; the next one on the phone sees none of them', async ({
  page,
  site,
}) => {
  const { asha, bela } = await openSchool(site, 'gyan-1')
  const signIn = async ({ username, pin = '' }: typeof asha) => {
    await page.goto('/student')
    await page.waitForSelector('#student-login:not([hidden])')
    await expectAccessible(page)
    await page.fill('#student-username', username)
    await page.fill('#student-password', pin)
    await page.click('#username-submit')
    await page.waitForURL(`${site.address}/?lang=hi`)
    await page.goto('/student?results=1')
  }
  await signIn(asha)
  await expect.poll(() => cards(page).count()).toBe(2)
  expect(await page.textContent('#identity-note')).toBe('कक्षा 4 · विद्यार्थी ID: A-1')
  expect(await cards(page).first().textContent()).toContain('पहाड़े')
  await cards(page).last().getByRole('button').click()
  await expect.poll(() => page.innerText('#wrong-list')).toContain(`1. ${question}`)
  expect(await page.evaluate(() => document.activeElement?.id)).toBe('detail-panel')
  await expectAccessible(page)
  await page.click('#student-logout')
  await page.waitForSelector('#student-login:not([hidden])')
  expect(await page.content()).not.toContain('लड्डू')
  await signIn(bela)
  await expect.poll(() => page.textContent('#list-note')).toContain('अभी कोई परिणाम नहीं है')
})

test('staff find a result, read it, take it home, and a lock leaves nothing', async ({ device, page, site }) => {
  await openSchool(site, 'gyan-2')
  await device.request.post('/api/school/login', { data: { identifier: 'gyan-2', password } })
  await page.goto('/results')
  await page.fill('#teacher-password', password)
  await page.click('#unlock-button')
  await expect.poll(() => cards(page).count()).toBe(2)
  await page.fill('#filter-code', 'a-1')
  await page.selectOption('#filter-class', '4')
  await page.click('#search-button')
  await expect.poll(() => cards(page).count()).toBe(1)
  await expectAccessible(page)
  await cards(page).getByRole('button').click()
  await expect.poll(() => page.textContent('#wrong-list')).toContain('=20')
  await expectAccessible(page)

  const [file] = await Promise.all([page.waitForEvent('download'), page.click('#download-csv')])
  expect(file.suggestedFilename()).toMatch(/^lumora-results-\d{4}-\d\d-\d\d\.csv$/)
  const rows = (await readFile(await file.path(), 'utf8')).trim().split('\r\n')
  expect(rows).toHaveLength(2)
  expect(rows[1]).toContain(`"ज्ञान भारती","आशा","A-1","4","ncert","CBSE / NCERT","1","2",`)
  expect(rows[1]).toContain(`"${question}","'=20","24","6 × 4 = 24।"`)

  await page.fill('#filter-from', '2026-02-01')
  await page.fill('#filter-to', '2026-01-01')
  await page.click('#search-button')
  await expect.poll(() => page.textContent('#results-status')).toContain('अंतिम तारीख')
  await page.click('#lock-results')
  await expect.poll(() => page.textContent('#results-status')).toContain('परिणाम लॉक कर दिए गए')
  const left = await page.evaluate(() => document.documentElement.innerHTML + JSON.stringify(localStorage))
  for (const record of ['आशा', 'लड्डू', 'A-1']) expect(left).not.toContain(record)
})
