/*
 * Drives the school's results page in a real browser: searching, reading a result, downloading,
 * locking, and what happens when answers come late. The `results` fixture signs in, unlocks the
 * page and waits for the classroom's two results, so a test starts from a loaded list. Further
 * results go straight into the store through `keepResults`, which borrows the school's session
 * from the same browser context; a reload, a search or a download then brings them out. Races are
 * staged by catching a request with `handleNext`, doing something else, and letting the request go
 * on afterwards.
 */
import type { BrowserContext, Page, Route } from 'playwright-core'
import { expect } from 'vitest'
import { keepAttempt } from '../../service/school/attempts'
import type { ResultPayload } from '../../src/accounts/protocol'
import { outcomeOf } from '../../tools/browser'
import { finishedGame, type Site } from '../../tools/site'
import { expectNothingLeft, openClassroom, question } from './classroom'
import { contentOf, expectAccessible, expectAnswer, handleNext, password, test as visit } from './visit'

/** The results page of a school with two results, unlocked. */
const test = visit.extend<{ results: Page }>({
  results: async ({ device, page, site, task }, use) => {
    // The task's id without its punctuation, cut to its last 12 characters, sets the tests'
    // schools apart: `-1099_0_3` becomes `gyan-1099_0_3`.
    const username = `gyan-${task.id.replace(/\W/g, '').slice(-12)}`
    await openClassroom(site, username)
    // Requests of the context share its cookies with the page, so the page is signed in when it
    // opens and asks just for the password that unlocks it.
    await device.request.post('/api/school/login', { data: { identifier: username, password } })
    await page.goto('/results')
    await page.fill('#teacher-password', password)
    await page.click('#unlock-button')
    await expect.poll(() => cards(page).count()).toBe(2)
    await use(page)
  },
})

/**
 * A locator looks the cards up anew at each use. It therefore follows a list that is drawn again,
 * where an element handle would stay with the old card.
 */
const cards = (page: Page) => page.locator('#attempts-list > .card')
/** So many more results, all of the newest moment. */
async function keepResults(device: BrowserContext, site: Site, count: number, game?: Partial<ResultPayload>) {
  // The school's id comes from the session of the device, which must still be signed in as the
  // school at this point.
  const { school } = await (await device.request.get('/api/school/me')).json()
  const staff = { id: school.id, schoolId: school.id, role: 'school', name: '', code: '' } as const
  await site.store.change(() => {
    for (let n = 0; n < count; n++) keepAttempt(site.store, staff, finishedGame(game))
  })
}

/**
 * Polled, because the message may come after an answer from the service; a part of the text is
 * enough.
 */
const says = (page: Page, text: string) => expect.poll(() => page.textContent('#results-status')).toContain(text)

/**
 * Saves the CSV file and returns its lines, the heading first. The pattern for the name refuses
 * `-partial`, so this helper is for downloads that hold everything.
 */
async function download(page: Page) {
  // Waiting starts together with the click; begun after it, the wait could miss a quick download.
  const [file] = await Promise.all([page.waitForEvent('download'), page.click('#download-csv')])
  expect(file.suggestedFilename()).toMatch(/^lumora-results-\d{4}-\d\d-\d\d\.csv$/)
  // Trimming drops the line break at the end, which would otherwise count as one more row.
  // Splitting at `\r\n` leaves a lone `\n` inside a field alone.
  return (await contentOf(file)).trim().split('\r\n')
}

test('staff find a result, read it, take it home, and a lock leaves nothing', async ({ results: page }) => {
  await page.click('#search > summary')
  await page.fill('#filter-name', 'आशा')
  // Typed in small letters although the result holds `A-1`: the search must not mind the case.
  await page.fill('#filter-code', 'a-1')
  await page.selectOption('#filter-class', '4')
  await page.selectOption('#filter-board', 'ncert')
  await page.click('#search-button')
  await expect.poll(() => cards(page).count()).toBe(1)
  await expectAccessible(page)
  await cards(page).getByRole('button').click()
  await expect.poll(() => page.textContent('#wrong-list')).toContain('=20')
  await expectAccessible(page)

  // The first line is the heading. One result with one wrong answer makes one row, so nothing may
  // be left over.
  const [, row, ...others] = await download(page)
  expect(others).toEqual([])
  expect(row).toContain(`"ज्ञान भारती","आशा","A-1","4","ncert","CBSE / NCERT","1","2",`)
  // The page shows the answer as `=20`, but the file puts an apostrophe before it, or a
  // spreadsheet would take it for a formula.
  expect(row).toContain(`"${question}","'=20","24","6 × 4 = 24।"`)

  // A range that ends before it begins is refused with a message, and the card found before stays.
  // With the same day at both ends the range is valid, and the message has to go.
  await page.fill('#filter-from', '2026-02-01')
  await page.fill('#filter-to', '2026-01-01')
  await page.click('#search-button')
  await says(page, 'अंतिम तारीख')
  expect(await cards(page).count()).toBe(1)
  await page.fill('#filter-to', '2026-02-01')
  await page.click('#download-csv')
  expect(await page.textContent('#results-status')).toBe('')

  await page.click('#lock-results')
  await says(page, 'परिणाम लॉक कर दिए गए')
  await expectNothingLeft(page, ['आशा', 'लड्डू', /a-1/i, password])
})

test('an opened result begins at its student’s name, whatever the page said while it came', async ({
  results: page,
}) => {
  // On so small a screen the opened result cannot be in view without scrolling.
  await page.setViewportSize({ width: 360, height: 400 })
  const top = await outcomeOf(page, async () => {
    // The listener is there before the click, so the end of the scrolling cannot be missed. The
    // click is made inside the page because Playwright's own would first scroll the button into
    // view.
    const scrolled = new Promise(done => addEventListener('scrollend', done, { once: true }))
    document.querySelector<HTMLElement>('#attempts-list > :last-child button')?.click()
    await scrolled
    return document.querySelector('#detail-heading')?.getBoundingClientRect().top
  })
  // A negative value would mean that the heading had been pushed out above the upper edge.
  expect(top).toBeGreaterThanOrEqual(0)
})

test('of two results that are asked for, the second stays, however late the first comes', async ({ results: page }) => {
  // Catches one request for a result and leaves it unanswered; the request for the second result
  // then passes freely.
  const first = new Promise<Route>(resolve => handleNext(page, '**/api/school/attempts/*', resolve))
  await cards(page).nth(0).getByRole('button').press('Enter')
  const late = await first
  await cards(page).nth(1).getByRole('button').press('Enter')
  // The second card is the result with 1 of 2 right, the other has 2 of 2, so the score tells
  // which of them is on show.
  await expect.poll(() => page.textContent('#detail-meta')).toContain('1/2')
  // The watch for the late answer is set before the request goes on, and awaited after it. Without
  // that, the last check could pass simply because the answer had not come yet.
  const isDone = await expectAnswer(page, new URL(late.request().url()).pathname.replace('/api/school/', ''))
  await late.continue()
  await isDone()
  expect(await page.textContent('#detail-meta')).toContain('1/2')
})

test('a result opened while a search is loading stays in sight, and leads back into the list', async ({
  device,
  results: page,
  site,
}) => {
  await cards(page).first().getByRole('button').press('Enter')
  await page.waitForSelector('#detail-panel')
  await keepResults(device, site, 40)
  // An empty name finds 2 + 40 = 42 results, among them the opened one, so closing it leads back
  // to its button. The second name finds just the 40 new ones; the opened result is not among
  // them, and the focus goes to a list item instead.
  for (const [name, count, back] of [
    ['', 42, 'BUTTON'],
    ['मीरा', 40, 'LI'],
  ] as const) {
    const search = new Promise<Route>(resolve => handleNext(page, '**/api/school/attempts?*', resolve))
    // A click on the summary of an open form would fold it up, and in the second round it is still
    // open.
    if (!(await page.isVisible('#filter-name'))) await page.click('#search > summary')
    await page.fill('#filter-name', name)
    await page.press('#search-button', 'Enter')
    const late = await search
    // The old result is put away as soon as the search starts, while its answer is still held
    // back.
    expect(await page.isVisible('#detail-panel')).toBe(false)
    await page.getByRole('button', { name: 'गलत प्रश्न देखें' }).last().press('Enter')
    await page.waitForSelector('#detail-panel')
    const top = () => page.evaluate(() => document.querySelector('#detail-panel')?.getBoundingClientRect().top)
    const place = await top()
    await late.continue()
    await expect.poll(() => cards(page).count()).toBe(count)
    await expect.poll(() => page.textContent('#results-status')).toBe('')
    // A precision of -1 allows a shift of less than 5 pixels: the list that grows must not move
    // what is being read.
    expect(await top()).toBeCloseTo(place as number, -1)
    await page.press('#close-detail', 'Enter')
    // Gives the tag name just when the focus is inside the list; elsewhere the value is null or
    // undefined and matches neither expectation.
    expect(
      await page.evaluate(() => document.activeElement?.closest('#attempts-list') && document.activeElement.tagName),
    ).toBe(back)
  }
})

test('a search takes the place of a result on its way, and leaves alone who is in the list by then', async ({
  results: page,
}) => {
  const hold = (path: string) =>
    new Promise<Route>(resolve => handleNext(page, `**/api/school/attempts${path}`, resolve))
  const result = hold('/*')
  const button = cards(page).nth(1).getByRole('button')
  await button.press('Enter')
  const lateResult = await result
  await page.click('#search > summary')
  await page.press('#search-button', 'Enter')
  // The held result is let go after the search has begun. Its answer must be in before the panel
  // is checked, or a panel that opens late would go unnoticed.
  const isHere = await expectAnswer(page, new URL(lateResult.request().url()).pathname.replace('/api/school/', ''))
  await lateResult.continue()
  await isHere()
  expect(await page.isVisible('#detail-panel')).toBe(false)

  const search = hold('?*')
  await page.press('#search-button', 'Enter')
  const lateList = await search
  await button.press('Enter')
  await page.waitForSelector('#detail-panel')
  await page.press('#close-detail', 'Enter')
  // A handle stays with this very card, so its leaving the document shows that the late list has
  // been drawn.
  const before = await cards(page).first().elementHandle()
  await lateList.continue()
  await expect.poll(() => before?.evaluate(card => card.isConnected)).toBe(false)
  // Closing the result had put the focus on a card that is now gone; it has to be carried over to
  // the new list.
  expect(await page.locator('#attempts-list :focus').count()).toBe(1)
})

test('more results come below those on show, and the keyboard goes on with them', async ({
  device,
  results: page,
  site,
}) => {
  await keepResults(device, site, 50)
  await page.reload()
  // Of the 52 results, the first load shows 50 and leaves 2 for the button.
  await expect.poll(() => cards(page).count()).toBe(50)
  const first = await cards(page).first().elementHandle()
  await page.press('#load-more', 'Enter')
  await expect.poll(() => cards(page).count()).toBe(52)
  // Counting from zero, card 50 is the first of the two that were added, and the keyboard goes on
  // from there.
  expect(
    await cards(page)
      .nth(50)
      .evaluate(card => card === document.activeElement),
  ).toBe(true)
  // The earlier cards must be the same elements as before, not copies drawn again.
  expect(await first?.evaluate(card => card.isConnected)).toBe(true)
})

test('a download holds what the form asks for now, in the language of the page', async ({ results: page }) => {
  await page.selectOption('#results-language', 'en')
  // The heading and one row for each of the two results; nothing is filtered yet.
  expect(await download(page)).toHaveLength(3)
  await page.getByText(/dialog has opened\. If a game has several rows, count its score only once/).waitFor()
  // The message already on show has to change its language too, without another download.
  await page.selectOption('#results-language', 'hi')
  await page.getByText(/विकल्प खुल गया है। जिस खेल की .* एक ही बार जोड़ें।/).waitFor()
  await page.selectOption('#results-language', 'en')
  await page.click('#search > summary')
  // The search button is not pressed, so the list still shows both results while the file must
  // follow the form.
  await page.selectOption('#filter-class', 'tables')
  const [, row] = await download(page)
  // A game without a mistake still gets a row, 2 of 2 right, with the four columns about a wrong
  // answer left empty.
  expect(row).toMatch(
    /^"ज्ञान भारती","आशा","A-1","tables","haryana","Haryana \/ HBSE","2","2","[\dT:.-]+Z","","","",""$/,
  )
  await page.selectOption('#filter-class', '12')
  await page.click('#download-csv')
  const nothing = page.getByText('There are no matching results to download.')
  await nothing.waitFor()
  await page.click('#clear-search')
  await nothing.waitFor({ state: 'hidden' })
})

test('a download leaves out no date, however wrong it is', async ({ results: page }) => {
  await page.click('#search > summary')
  // 2027 is no leap year, so its 29 February does not exist; the second entry is a real day, but
  // in the year 26.
  for (const typed of ['02292027', '01010026']) {
    await page.fill('#filter-to', '')
    await page.focus('#filter-to')
    await page.keyboard.type(typed)
    // Leaves the field and folds the form up. The download has to open it again, since the wrong
    // field must be both visible and focused.
    await page.click('#search > summary')
    await page.click('#download-csv')
    expect(await page.isVisible('#filter-to:focus:invalid')).toBe(true)
  }
  // A leap day that did exist is accepted, and simply finds nothing so early.
  await page.fill('#filter-to', '2000-02-29')
  await page.click('#download-csv')
  await page.getByText('डाउनलोड के लिए कोई परिणाम नहीं मिला।').waitFor()
})

test('what was found comes into view, its number first', async ({ device, results: page, site }) => {
  await keepResults(device, site, 50)
  await page.click('#search > summary')
  const top = () => page.evaluate(() => document.querySelector('#list-note')?.getBoundingClientRect().top ?? 0)
  // The note starts far down the page, so its later place near the top can come just from the
  // search.
  expect(await top()).toBeGreaterThan(700)
  await page.click('#search-button')
  await expect.poll(top).toBeLessThan(30)
})

test('the students’ accounts are one step away, in the language of the page', async ({ results: page }) => {
  await page.selectOption('#results-language', 'en')
  await page.getByRole('link', { name: 'Student accounts' }).click()
  await page.waitForURL('/students?lang=en')
})

test('the results come as a report to print, too', async ({ results: page }) => {
  const [file] = await Promise.all([page.waitForEvent('download'), page.click('#download-pdf')])
  expect(file.suggestedFilename()).toMatch(/\.pdf$/)
  // A PDF file begins with these five characters.
  expect((await contentOf(file)).slice(0, 5)).toBe('%PDF-')
  await page.getByText(/विकल्प खुल गया है।$/).waitFor() // and no advice on tables
})

test('a download that cannot hold everything says so', async ({ device, results: page, site }) => {
  await page.getByText('(अधिकतम 10,000)').waitFor()
  // With the two from the classroom there are 10,002 results, two more than a file takes.
  await keepResults(device, site, 10_000)
  const [file] = await Promise.all([page.waitForEvent('download'), page.click('#download-csv')])
  expect(file.suggestedFilename()).toMatch(/-partial\.csv$/)
  // The heading, 10,000 rows and the empty piece after the last line break make 10,002; the text
  // is not trimmed here. That this equals the number of results is chance.
  expect((await contentOf(file)).split('\r\n')).toHaveLength(10_002)
  await page.getByText(/^पहले 10,000 परिणाम डाउनलोड किए गए हैं।.* एक ही बार जोड़ें।/).waitFor()
})

test('a lock ends a download that is under way', async ({ results: page }) => {
  const answered = new Promise<() => Promise<void>>(resolve =>
    page.route('**/api/school/export*', async route => {
      // The service has already answered, but the page gets nothing until the function handed out
      // here is called.
      const response = await route.fetch()
      resolve(() => route.fulfill({ response }))
    }),
  )
  await page.click('#download-csv')
  const letGo = await answered
  let isSaved = false
  page.on('download', () => {
    isSaved = true
  })
  await page.click('#lock-results')
  await letGo().catch(() => {}) // the browser may wait no longer
  await says(page, 'परिणाम लॉक कर दिए गए')
  await page.fill('#teacher-password', password)
  await page.click('#unlock-button')
  await expect.poll(() => cards(page).count()).toBe(2)
  expect(await page.textContent('#export-status')).toBe('')
  expect(await page.isEnabled('#download-csv')).toBe(true)
  // Checked last, after a whole unlocking, so that a file saved in spite of the lock has had time
  // to show up.
  expect(isSaved).toBe(false)
})

test('a pupil who opens the school’s results gets the own ones', async ({ device, results: page, site }) => {
  const { asha } = await openClassroom(site, 'pupils-own')
  // Signing in as the pupil replaces the school's session in this device, so the address of the
  // school's page is now opened by a pupil.
  await device.request.post('/api/school/login', { data: { identifier: asha.username, password: asha.pin } })
  await page.goto('/results?lang=en')
  await page.waitForURL(`${site.address}/student?results=1&lang=en`)
  await expect.poll(() => cards(page).count()).toBe(2)
})

test('the worst result that a pupil can send opens like any other', async ({ device, results: page, site }) => {
  const answers = ['√', '√(', 'x² ', '½', 'क्'].flatMap(sign =>
    [195, 1900].map(length => {
      // `repeat` drops the fraction: 1900 / 3 gives 633 times `x² `, which is 1899 characters, so
      // no text is longer than asked.
      const text = sign.repeat(length / sign.length)
      return { question: text, chosen: `1${text}`, correct: text, why: text }
    }),
  )
  // Five signs in two lengths make 10 answers, and ten times those make 100, as many as the total.
  await keepResults(device, site, 1, { score: 0, total: 100, wrong: Array(10).fill(answers).flat() })
  await page.reload()
  await cards(page).first().getByRole('button').click()
  await expect.poll(() => page.locator('#detail-panel .wrong-answer').count()).toBe(100)
  expect(await page.locator('.wrong-answer').first().textContent()).toContain('√√√')
})

test('a long claim keeps its lines and its drawn formulas, and its lines in a table', async ({
  device,
  results: page,
  site,
}) => {
  // Each option is 80 characters long and ends in a formula of its own; the four stand on one
  // line.
  const options = ['A', 'B', 'C', 'D'].map(letter => `${letter}. ${'One of the lengths '.repeat(4)}½`)
  const question = `What is it?\n${options.join('   ')}\nClaim: ½ is the correct answer.`
  const why = 'It is halved: ½.'
  await keepResults(device, site, 1, { wrong: [{ question, chosen: 'True', correct: 'False', why }] })
  await page.reload()
  await cards(page).first().getByRole('button').click()
  const shown = page.locator('.wrong-answer .question')
  // Four and not five: the `½` in the claim stands outside the options.
  await expect.poll(() => shown.locator('.options .formula').count()).toBe(4)
  expect(await shown.textContent()).toContain('\nClaim: ')
  // The question's own line breaks are a plain `\n`, so `download` does not split there and the
  // text must come back whole.
  expect((await download(page)).join()).toContain(question)
})
