/*
 * Drives the staff page for pupil accounts in a real browser, against a site whose database the
 * tests can read and change. The fixture hands each test a page that is signed in, unlocked and
 * showing an empty list. From there pupils come by the form, by a CSV file or straight from the
 * database, and the checks follow status lines, focus, scroll position and stored rows. Several
 * tests hold an answer back on its route, act on the page meanwhile, then let it go, so the route
 * must be in place before the action that sends the request.
 */
import type { Page, Route } from 'playwright-core'
import { expect } from 'vitest'
import type { Site } from '../../tools/site'
import { expectNothingLeft } from './classroom'
import {
  canPlay,
  contentOf,
  expectAccessible,
  expectAnswer,
  expectPlayer,
  handleNext,
  password,
  signUp,
  test as visit,
} from './visit'

/** A school's staff with the page open and unlocked. */
const test = visit.extend<{ roster: Page }>({
  roster: async ({ device, page, site, task }, use) => {
    // Keeps the last 12 word characters of the task's id, so an id of "-1840_12" gives
    // "school-1840_12". The hyphen goes and the underscore stays, as it counts as a word
    // character.
    const username = `school-${task.id.replace(/\W/g, '').slice(-12)}`
    await site.school({ name: 'सरस्वती विद्या मंदिर', username, password })
    // The login goes through the context's own request client, which shares its cookies with the
    // page, so the page opens signed in and has only to be unlocked.
    await device.request.post('/api/school/login', { data: { identifier: username, password } })
    await page.goto('/students')
    await page.fill('#teacher-password', password)
    await page.click('#unlock-button')
    // Waiting for the empty list means that a test starts after the first load, and no late answer
    // from the unlocking gets in its way.
    await page.getByText('0 विद्यार्थी दिख रहे हैं।').waitFor()
    await use(page)
  },
})

/**
 * Polls, because the status line changes some time after the action. A text that is there already
 * passes at once, so a test that expects the same words twice needs another check between them.
 * The result must be awaited.
 */
const says = (page: Page, text: string) => expect.poll(() => page.textContent('#roster-status')).toContain(text)

/** By keyboard: a test taps so fast that two taps could pass for one. */
const press = (page: Page, button: string) => page.press(button, 'Enter')

async function chooseFile(page: Page, rows: string[]) {
  // A click on the summary toggles the section, so a second file in the same test would close it
  // and hide the field. It is clicked only while the field is out of sight.
  if (!(await page.isVisible('#bulk-file'))) await page.click('#import > summary')
  const buffer = Buffer.from(rows.join('\n'))
  await page.setInputFiles('#bulk-file', { name: 'class.csv', mimeType: 'text/csv', buffer })
}

async function download(page: Page, button: string) {
  // The wait is started before the click, as the download event could otherwise pass before anyone
  // listens for it.
  const [file] = await Promise.all([page.waitForEvent('download'), page.click(button)])
  return { name: file.suggestedFilename(), text: await contentOf(file) }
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
  // The table shows 20 of the 40 rows at a time, while the downloaded file below has to hold all
  // 40 in the order of the class.
  expect(await roster.locator('#credentials-table tbody tr').count()).toBe(20)
  await expectAccessible(roster)

  const { name, text } = await download(roster, '#download-credentials')
  expect(name).toMatch(/^lumora-student-credentials-\d{4}-\d\d-\d\d\.csv$/)
  const [, ...rows] = text.trim().split('\r\n')
  // Cuts the outer quotes, then splits at the quotes and comma between cells: "a","b" becomes a
  // and b. This works as long as no cell holds a quote of its own.
  const cells = rows.map(row => row.slice(1, -1).split('","'))
  expect(cells.map(([, , student]) => student)).toEqual(names)

  const [schoolCode, studentCode, , , pin, username] = cells[39]
  // A new context shares no cookies with the staff's page, so the pupil signs in as on a separate
  // device.
  const phone = await (await browser.newContext({ baseURL: site.address })).newPage()
  await phone.goto('/student')
  await phone.click('#legacy-summary')
  // The school code gets a space in front and both codes are put in lower case, so the sign-in has
  // to accept them as a child might type them. The PIN goes in exactly as handed out.
  for (const [id, value] of [
    ['school-code', ` ${schoolCode.toLowerCase()}`],
    ['student-code', studentCode.toLowerCase()],
    ['student-pin', pin],
  ])
    await phone.fill(`#${id}`, value)
  await phone.click('#student-submit')
  await expect.poll(() => phone.textContent('#student-heading')).toBe('विद्यार्थी 40')
  await phone.click('#student-logout')
  // The second way in: the same PIN serves as the password beside the user ID, without either
  // code.
  await phone.fill('#student-username', username)
  await phone.fill('#student-password', pin)
  await phone.click('#username-submit')
  await phone.waitForURL(`${site.address}/?lang=hi`)
  await phone.context().close()

  await roster.click('#lock-roster')
  await says(roster, 'सूची लॉक है')
  await expectNothingLeft(roster, [pin, password, schoolCode, username, 'विद्यार्थी 40'])

  await roster.fill('#teacher-password', password)
  await roster.click('#unlock-button')
  await roster.getByText('40 विद्यार्थी दिख रहे हैं।').waitFor()
  await expect.poll(() => roster.isVisible('#add-form')).toBe(false) // the class comes first now
})

test('one pupil is added, gets a new PIN, and is shut out and let in again', async ({ roster }) => {
  await roster.fill('#add-name', 'Muhammad Ali')
  await roster.selectOption('#add-grade', '7')
  await roster.click('#add-form summary')
  // A small letter and Devanagari digits: the ID has to come back as A-07, with a capital, Western
  // digits and its leading zero.
  await roster.fill('#add-code', 'a-०७')
  await press(roster, '#add-button')
  await says(roster, '1 विद्यार्थी के खाते')
  expect(await roster.textContent('#credentials-table')).toContain('A-07')
  const pin = await roster.textContent('#credentials-table .pin :last-child')
  // While one set of details is on show no other PIN can be made, so a new one cannot push the
  // first off the page unread.
  expect(await roster.isDisabled('.reset-pin')).toBe(true)
  const focused = () => roster.evaluate(() => document.activeElement?.textContent)
  expect(await roster.getByRole('region', { name: 'नए प्रवेश विवरण सुरक्षित करें' }).count()).toBe(1)
  await roster.click('#dismiss-credentials')
  // The button that had the focus has gone with the panel, so the heading takes it. After a new
  // PIN the focus goes back to the button that asked for it, as checked below.
  expect(await focused()).toBe('विद्यार्थी खाते')
  await press(roster, '.reset-pin')
  await says(roster, 'नया PIN तैयार है')
  expect(await roster.textContent('#credentials-table .pin :last-child')).not.toBe(pin)
  await roster.click('#dismiss-credentials')
  expect(await roster.evaluate(() => document.activeElement?.className)).toContain('reset-pin')
  // The same button shuts the pupil out on the first press and lets them in on the second. The
  // focus has to stay inside the list both times, or a keyboard user would have to start again
  // from the top.
  for (const state of ['बंद', 'सक्रिय']) {
    await roster.press('#students-list .reset-pin + button', 'Enter')
    await expect.poll(() => roster.textContent('#students-list .badge')).toBe(state)
    await expect.poll(() => roster.locator('#students-list :focus').count()).toBe(1)
  }
  await roster.selectOption('#roster-language', 'en')
  expect(await roster.textContent('#students-list .badge')).toBe('Active')

  await roster.focus('#students-list .reset-pin')
  // The service now says that the access is locked, and the page learns of it when it asks again
  // on the visibility event. The focused button belongs to the list, so the focus has to move to
  // the heading, which is in English by now.
  await roster.route('**/me', route => route.fulfill({ status: 403, json: { error: { code: 'TEACHER_LOCKED' } } }))
  await roster.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect.poll(focused).toBe('Manage student accounts')
})

function enrol({ store }: Site, count: number) {
  // Takes the newest school, which is the fixture's own as long as the test has not made another
  // one since.
  const { id } = store.get(`SELECT id FROM school ORDER BY created_at DESC`) as { id: string }
  // Each pupil is a millisecond older than the one before, and the list shows the newest first, so
  // Pupil n stands at index n. The page knows nothing of these rows until it reloads or searches.
  for (let n = 0; n < count; n++)
    store.run(
      `INSERT INTO login (id, school_id, role, password, name, grade, code, created_at)
       VALUES (?, ?, 'student', '', ?, '5', ?, ?)`,
      ...[crypto.randomUUID(), id, `Pupil ${n}`, `${n}`, 1e12 - n],
    )
}

test('a new PIN stays on show when the service turns the game away in another tab', async ({ roster, device }) => {
  await roster.fill('#add-name', 'आशा')
  await roster.selectOption('#add-grade', '4')
  await press(roster, '#add-button')
  await roster.waitForSelector('#credentials-panel')
  const game = await device.newPage()
  await game.goto('/')
  expect(await canPlay(game)).toBe(true)
  const isForgotten = await expectPlayer(roster)
  // The refusal is set for the game's tab alone; requests from the staff's tab still reach the
  // service. What is checked is how news from one tab acts on the other.
  await game.route('**/api/school/me', route => route.fulfill({ status: 403, json: {} }))
  await game.reload()
  await isForgotten()
  expect(await roster.isVisible('#credentials-panel')).toBe(true)
})

test('a list that comes late leaves a teacher alone who is typing a new pupil’s name', async ({ roster, site }) => {
  enrol(site, 1)
  // The first list request ends up as the value of the promise and stays unanswered until the test
  // continues it. The route has to be set before the reload that sends the request.
  const asked = new Promise<Route>(resolve => roster.route('**/students?*', resolve))
  await roster.reload()
  const request = await asked
  await roster.click('#add > summary')
  await roster.type('#add-name', 'मुहम्मद ')
  await request.continue()
  await roster.getByText('1 विद्यार्थी दिख रहे हैं।').waitFor()
  // Typed at the keyboard, not into a field, so the letters go wherever the focus is. Had the late
  // list moved the focus or closed the form, the second half of the name would be missing.
  await roster.keyboard.type('अली')
  expect(await roster.inputValue('#add-name')).toBe('मुहम्मद अली')
  expect(await roster.isVisible('#add-name')).toBe(true)
})

test('in a long list a changed pupil stays in sight and is named, whatever is on its way', async ({ roster, site }) => {
  // One more than two pages of 100: after "load more" a pupil is still left over, so a list that
  // was fetched anew after a change would show in the count, which has to stay at 200.
  enrol(site, 201)
  const cards = roster.locator('#students-list > li')
  await roster.click('#search > summary')
  await roster.click('#search-button')
  await expect.poll(() => cards.count()).toBe(100)
  await roster.click('#load-more')
  await expect.poll(() => cards.count()).toBe(200)

  const button = cards.nth(150).locator('.plain')
  const top = () => button.evaluate(element => element.getBoundingClientRect().top)
  // Hovering scrolls the button into view first. Measured before that, the position would differ
  // from the one after the click for a reason that has nothing to do with the change.
  await button.hover()
  const place = await top()
  await button.click()
  await says(roster, 'Pupil 150: विद्यार्थी की स्थिति')
  // A precision of -1 allows a difference of less than 5 pixels.
  await expect.poll(top).toBeCloseTo(place, -1) // nobody else comes under the finger
  expect(await cards.count()).toBe(200)
  expect(await cards.nth(150).locator('.badge').textContent()).toBe('बंद')
  // The pointer is put on the button again, and a press with a click count of 2 must not let the
  // pupil back in. The database query at the end proves it: Pupil 150 is still shut out there.
  await button.hover()
  await roster.mouse.down({ clickCount: 2 }) // the second half of a double tap
  await roster.mouse.up({ clickCount: 2 })

  // The list is asked for, then changed, and comes as it was before.
  const answers: (() => Promise<void>)[] = []
  await roster.route('**/students?*', async route => {
    // The answer is fetched at once and handed over later, so it shows the list as it was when
    // asked for, whatever changes in between.
    const response = await route.fetch()
    answers.push(() => route.fulfill({ response }))
  })
  await roster.click('#search-button')
  // The first answer must have been fetched before the pupil is changed, or it would already
  // contain the change and prove nothing.
  await expect.poll(() => answers.length).toBe(1)
  await cards.nth(1).getByText('खाता बंद करें').click()
  await says(roster, 'Pupil 1: ')
  await answers[0]()
  // The outdated answer makes the page ask a second time, and that answer has the new state of
  // Pupil 1.
  await expect.poll(() => answers.length).toBe(2)
  await answers[1]()
  await expect.poll(() => cards.count()).toBe(100)
  expect(await cards.nth(1).locator('.badge').textContent()).toBe('बंद')

  // A second thought takes the place of the first search, which says nothing more.
  await roster.fill('#filter-name', 'Pupil 3')
  await roster.click('#search-button')
  await expect.poll(() => answers.length).toBe(3)
  await roster.fill('#filter-name', 'Pupil 77')
  await roster.click('#search-button')
  await expect.poll(() => answers.length).toBe(4)
  await answers[2]().catch(() => {}) // the page has given it up
  // The given-up search may neither fill the list nor clear the message that belongs to the second
  // one, which is still under way.
  expect(await roster.textContent('#roster-status')).toContain('लोड हो रही है')
  await answers[3]()
  await expect.poll(() => cards.locator('h3').allTextContents()).toEqual(['Pupil 77'])
  await expect.poll(() => roster.textContent('#roster-status')).toBe('')
  // Oldest first: Pupil 150 was created at 1e12 - 150 and Pupil 1 at 1e12 - 1, so 150 leads
  // although both were changed in that order by chance of the test.
  const shutOut = site.store.all<{ name: string }>('SELECT name FROM login WHERE NOT active ORDER BY created_at')
  expect(shutOut.map(({ name }) => name)).toEqual(['Pupil 150', 'Pupil 1'])
})

test('nobody else comes under the finger in a browser that lets a list move', async ({ roster, site }) => {
  enrol(site, 30)
  // Turns off the browser's own scroll anchoring and makes any question about supported CSS come
  // out as no, so the page itself has to keep the button in place. A reload would undo both, so
  // the list is fetched by a search instead.
  await roster.evaluate(() => {
    document.documentElement.style.overflowAnchor = 'none'
    CSS.supports = () => false
  })
  await roster.click('#search > summary')
  await roster.click('#search-button')
  const button = roster.locator('#students-list .plain').nth(20)
  const top = () => button.evaluate(element => element.getBoundingClientRect().top)
  await button.hover()
  const place = await top()
  await button.click()
  await says(roster, 'Pupil 20: ')
  expect(await top()).toBeCloseTo(place, -1)
})

test('a faulty file tells what to mend, and changes nothing', async ({ roster }) => {
  const advice = 'पूरे स्कूल में हर बच्चे की ID अलग रखें, जो हर साल वही रहे, जैसे दाखिला नंबर।'
  expect(await roster.textContent('#code-advice')).toBe(advice) // before there is any file
  // The header counts as row 1, so the faults are in rows 2, 3 and 4: no name, a grade above 12,
  // and the ID 1 for the second time. The ID of row 2 counts as used even though that row is
  // faulty itself.
  await chooseFile(roster, ['name,grade,roll', ',5,1', 'Asha,15,2', 'Bela,6,1'])
  await expect.poll(() => roster.textContent('#bulk-summary')).toContain('3 त्रुटियाँ')
  expect(await roster.locator('#bulk-errors li').allTextContents()).toEqual([
    'पंक्ति 2: नाम 1 से 120 अक्षर का होना चाहिए; नई पंक्ति नहीं रखें।',
    'पंक्ति 3: कक्षा 1 से 12 का अंक होनी चाहिए।',
    `पंक्ति 4: इस CSV में विद्यार्थी ID दोहराई गई है। ${advice}`,
  ])
  expect(await roster.isDisabled('#bulk-create')).toBe(true)
  await expectAccessible(roster)
  // A browser tells of a chosen file only when it is another one, so the mended file must find an empty field.
  const [chooser] = await Promise.all([roster.waitForEvent('filechooser'), roster.click('#bulk-file')])
  expect(await roster.inputValue('#bulk-file')).toBe('')
  await chooser.setFiles({ name: 'class.csv', mimeType: 'text/csv', buffer: Buffer.from('name,grade\nAsha,5') })
  await expect.poll(() => roster.textContent('#bulk-summary')).toContain('1 विद्यार्थी जाँचे गए')
  expect(await roster.locator('#bulk-errors li').count()).toBe(0)
})

test('user IDs and roll numbers that others have are told with their rows, where the file is chosen', async ({
  roster,
  site,
}) => {
  // Another school takes the user ID asha.1, so user IDs have to be unique across schools. The
  // file writes it as Asha.1, which has to count as the same.
  await site.school({ name: 'Neem', username: 'asha.1', password })
  await chooseFile(roster, ['name,grade,roll', 'Asha,5,A-1'])
  await roster.click('#bulk-create')
  await says(roster, '1 विद्यार्थी के खाते')
  await roster.click('#dismiss-credentials')

  // The 20 good rows are rows 2 to 21 of the file, which puts Bela in row 22 and Asha in row 23.
  // Their roll and user ID are left empty, which is no fault.
  const names = Array.from({ length: 20 }, (_, place) => `Child ${place},5,,`)
  await chooseFile(roster, ['name,grade,roll,username', ...names, 'Bela,5,a-1,', 'Asha,5,,Asha.1'])
  // Goes to the end of the preview, so that the summary can be in the middle of the screen later
  // only if the page brings it there.
  await roster.locator('#bulk-preview tr').last().scrollIntoViewIfNeeded()
  await roster.click('#bulk-create')
  await expect.poll(() => roster.textContent('#bulk-summary')).toContain('2 त्रुटियाँ')
  expect(await roster.locator('#bulk-errors li').allTextContents()).toEqual([
    expect.stringMatching(/^पंक्ति 22: यह विद्यार्थी ID पहले से मौजूद है।/),
    'पंक्ति 23: यह यूज़र आईडी उपलब्ध नहीं है। दूसरी चुनें।',
  ])
  expect(await roster.textContent('#roster-status')).toBe('')
  // In the middle of the screen: below the file, it might be below the screen of a phone.
  const middle = (summary: Element) => {
    // Gives how far the middle of the summary is from the middle of the window: with top 380,
    // bottom 420 and a height of 800 it is (800 - 800) / 2 = 0.
    const { top, bottom } = summary.getBoundingClientRect()
    return (top + bottom - innerHeight) / 2
  }
  await expect.poll(() => roster.locator('#bulk-summary').evaluate(middle)).toBeCloseTo(0, -1)
  expect(await roster.isDisabled('#bulk-create')).toBe(true)

  // These rows belong to the file alone.
  await roster.click('#add-form summary')
  await roster.fill('#add-name', 'Asha')
  await roster.fill('#add-username', 'asha.1')
  await press(roster, '#add-button')
  // The same clash from the form is told in the status line, and the two faults listed for the
  // file stay as they are.
  await says(roster, 'यह यूज़र आईडी उपलब्ध नहीं है')
  expect(await roster.locator('#bulk-errors li').count()).toBe(2)
})

test('what the school has already stays as typed, until it is mended', async ({ roster }) => {
  await roster.click('#add-form summary')
  await roster.fill('#add-name', 'आशा')
  await roster.fill('#add-code', 'a-1')
  await press(roster, '#add-button')
  await says(roster, '1 विद्यार्थी के खाते')
  await roster.click('#dismiss-credentials')

  await roster.fill('#add-name', 'बेला')
  await roster.fill('#add-code', 'A-1')
  await press(roster, '#add-button')
  await says(roster, 'यह विद्यार्थी ID पहले से मौजूद है')
  await says(roster, 'पूरे स्कूल में हर बच्चे की ID अलग रखें')
  expect(await roster.inputValue('#add-name')).toBe('बेला')
  await roster.fill('#add-code', 'क-1')
  // Closes the section with the ID in it. A refused ID has to open it again, or the staff would be
  // told of a field they cannot see.
  await roster.click('#add-form summary')
  await press(roster, '#add-button')
  expect(await roster.isVisible('#add-code')).toBe(true)
  await roster.fill('#add-code', 'a-2')
  await press(roster, '#add-button')
  await says(roster, '1 विद्यार्थी के खाते')
  // Newest first, and just two pupils: the refused attempts have left no account behind.
  expect(await roster.locator('#students-list h3').allTextContents()).toEqual(['बेला', 'आशा'])
})

test('a slip of the finger loses no PINs of a class', async ({ roster }) => {
  await chooseFile(roster, ['name,grade', 'Asha,5', 'Bela,5'])
  await roster.click('#bulk-create')
  await says(roster, '2 विद्यार्थी के खाते')
  // The dialog holds up the page until it is answered, so the listener is set before the click.
  // Dismissing it means staying on the page.
  const asked = roster.waitForEvent('dialog').then(async question => {
    await question.dismiss()
    return question.type()
  })
  await roster.click('#play-link', { noWaitAfter: true })
  expect(await asked).toBe('beforeunload')
  // The clock has to be replaced before the questions are asked, as their time limit must run on
  // it for the minute below to pass at once.
  await roster.clock.install()
  const questions = [
    ['#dismiss-credentials', '#credentials-status', 'ये विवरण अभी डाउनलोड नहीं हुए हैं।'],
    ['#lock-roster', '#roster-status', 'नए विद्यार्थियों के PIN अभी सहेजे नहीं गए हैं'],
  ]
  for (const [button, line, question] of questions) {
    await roster.focus(button)
    // Pressing a key that is already down sends repeats, as holding it does. They must count as
    // one press, so that a held key asks the question but does not answer it too.
    for (const _ of ['pressed', 'held', 'still held']) await roster.keyboard.down('Enter')
    await roster.keyboard.up('Enter')
    expect(await roster.textContent(line)).toContain(question)
    await roster.clock.runFor(60_000) // whoever comes back later is asked anew
    expect(await roster.textContent(line)).toBe('')
  }
  // Both halves of a double click count as one as well: the question stands and the two PINs are
  // still there.
  await roster.dblclick('#dismiss-credentials')
  await roster.getByText('ये विवरण अभी डाउनलोड नहीं हुए हैं।').waitFor()
  expect(await roster.locator('#credentials-table .pin').count()).toBe(2)

  await download(roster, '#download-credentials')
  await roster.getByText('CSV के लिए सेव विकल्प खुल गया है।').waitFor()
  await roster.click('#dismiss-credentials')
  await says(roster, 'प्रवेश विवरण पेज से हटा दिए गए हैं।')
  expect(await roster.locator('#credentials-table .pin').count()).toBe(0)
})

/** Creates the students of the chosen file, once it has been read. */
async function create(page: Page) {
  // A key press does not wait for a button to be enabled, as a click does, so it would be lost
  // while the file is still being read.
  await page.waitForSelector('#bulk-create:enabled')
  await press(page, '#bulk-create')
}

/** Holds back the answer to the next students that are sent: once they are made, there is a way to let it go. */
function holdNew(page: Page) {
  const answered = new Promise<() => Promise<void>>(resolve =>
    handleNext(page, '**/students/bulk', async route => {
      // The service has done its work by the time the promise resolves, so the accounts exist
      // while the page still waits. Call this before the students are sent, or the request goes
      // past it.
      const response = await route.fetch()
      resolve(() => route.fulfill({ response }))
    }),
  )
  return answered
}

test('a class that is being made is not lost by a link or a lock, nor is the second one of the day', async ({
  roster,
}) => {
  const asked: string[] = []
  roster.on('dialog', question => {
    asked.push(question.type())
    return question.dismiss()
  })
  const question = 'नए विद्यार्थियों के PIN अभी सहेजे नहीं गए हैं'
  // Two rounds, because a class saved and dismissed must not leave the next one without its guard.
  for (const names of [
    ['Asha,5', 'Bela,5'],
    ['Gita,6', 'Hari,6'],
  ]) {
    const answered = holdNew(roster)
    await chooseFile(roster, ['name,grade', ...names])
    await create(roster)
    await says(roster, 'खाते बनाए जा रहे हैं')
    await roster.click('#play-link', { noWaitAfter: true })
    // Taking the entries out leaves the list empty for the second round.
    await expect.poll(() => asked.splice(0)).toEqual(['beforeunload'])
    await press(roster, '#lock-roster')
    await says(roster, question)
    await (await answered)()
    await says(roster, '2 विद्यार्थी के खाते बनाए गए')
    // The press made during the creation does not count as the first of two: the question comes
    // anew, and both PINs are still on the page.
    await press(roster, '#lock-roster')
    await says(roster, question)
    expect(await roster.locator('#credentials-table .pin').count()).toBe(2)
    await download(roster, '#download-credentials')
    await expect.poll(() => roster.textContent('#roster-status')).toBe('')
    await press(roster, '#dismiss-credentials')
  }

  const answered = holdNew(roster)
  await chooseFile(roster, ['name,grade', 'Esha,5', 'Farid,5'])
  await create(roster)
  await roster.clock.install()
  await press(roster, '#lock-roster')
  // After a minute the question gives way to the progress message, so the next press asks again
  // and only the one after it locks.
  await roster.clock.runFor(60_000)
  await says(roster, 'खाते बनाए जा रहे हैं')
  await press(roster, '#lock-roster')
  await press(roster, '#lock-roster')
  await says(roster, 'सूची लॉक है')
  await (await answered)().catch(() => {}) // the page has given the request up
  await expectNothingLeft(roster, ['Esha'])
})

test('what staff begin while students are being made stays, and so does the keyboard', async ({ roster }) => {
  let answered = holdNew(roster)
  await press(roster, '#add-form summary')
  await roster.fill('#add-name', 'आशा')
  await roster.selectOption('#add-grade', '4')
  await roster.fill('#add-code', 'A-1')
  await roster.press('#add-name', 'Enter')
  // The form has just been sent with Enter and its answer is held back, so this is already the
  // next pupil's name, typed in two halves around that answer.
  await roster.fill('#add-name', '')
  await roster.type('#add-name', 'मुहम्मद ')
  const top = () => roster.evaluate(() => document.querySelector('#add-name')?.getBoundingClientRect().top)
  const place = await top()
  await (await answered)()
  await says(roster, '1 विद्यार्थी के खाते बनाए गए')
  await roster.keyboard.type('अली')
  const form = () => Promise.all(['name', 'grade', 'code'].map(field => roster.inputValue(`#add-${field}`)))
  // The ID went with the pupil who was made, the grade stays for the next one, and the name that
  // is being typed is left alone.
  expect(await form()).toEqual(['मुहम्मद अली', '4', ''])
  expect(await top()).toBeCloseTo(place as number, -1)
  await press(roster, '#dismiss-credentials')

  // The next list, too; and who only waits gets the PINs.
  answered = holdNew(roster)
  await chooseFile(roster, ['name,grade', 'Bela,5'])
  await create(roster)
  await chooseFile(roster, ['name,grade', 'Gita,6', 'Hari,6', 'Esha,6'])
  await (await answered)()
  await says(roster, '1 विद्यार्थी के खाते बनाए गए')
  expect(await roster.textContent('#bulk-summary')).toContain('3 विद्यार्थी जाँचे गए')
  expect(await form()).toEqual(['मुहम्मद अली', '4', ''])
  // Nobody is typing now, so the focus goes to the new PINs; above, it had to stay in the name
  // field.
  await expect.poll(() => roster.evaluate(() => document.activeElement?.id)).toBe('credentials-panel')
  await press(roster, '#dismiss-credentials')

  // Who could not be added is named: the next one stands in the form by now.
  answered = holdNew(roster)
  // A-1 belongs to the first pupil of this test, so the service has to refuse it.
  await roster.fill('#add-code', 'A-1')
  await press(roster, '#add-button')
  await roster.fill('#add-name', 'फ़रीदा')
  await (await answered)()
  await says(roster, 'मुहम्मद अली: यह विद्यार्थी ID पहले से मौजूद है')
  expect(await roster.inputValue('#add-name')).toBe('फ़रीदा')
})

test('where a browser opens files instead of saving them, the PINs stay on the page', async ({ roster }) => {
  await roster.evaluate(() => {
    // With a setter that does nothing, the link never gets its download attribute, so the browser
    // opens the file in a new tab.
    Object.defineProperty(HTMLAnchorElement.prototype, 'download', { set() {} })
    const addressOf = URL.createObjectURL
    URL.createObjectURL = file => addressOf(new Blob([file as Blob], { type: 'text/plain' })) // the browser shows these
  })
  await roster.fill('#add-name', 'आशा')
  await press(roster, '#add-button')
  await says(roster, '1 विद्यार्थी के खाते')
  const [beside] = await Promise.all([roster.waitForEvent('popup'), press(roster, '#download-credentials')])
  const pin = (await roster.textContent('#credentials-table .pin :last-child')) as string
  expect(await beside.textContent('body')).toContain(pin)
})

test('whoever creates a class in the last minutes still has time to save its PINs', async ({ roster, site }) => {
  // Leaves three minutes to the sessions that are unlocked. The page learns the new end by the
  // reload, and its note has to change once the class is created.
  site.store.run('UPDATE session SET unlocked_until = ? WHERE unlocked_until > 0', Date.now() + 180_000)
  await roster.reload()
  await roster.getByText('0 विद्यार्थी दिख रहे हैं।').waitFor()
  const end = await roster.textContent('#access-note')
  await chooseFile(roster, ['name,grade', 'Asha,5'])
  await roster.click('#bulk-create')
  await expect.poll(() => roster.textContent('#access-note')).not.toBe(end)
})

test('a class that takes longer than the rest of the access still finds its page open', async ({ roster, site }) => {
  await roster.clock.install()
  // The rest of the access is 25 seconds. The clock runs on by 3 and then 25 while the answer is
  // held, 28 in all, so the creation outlasts it and the PINs still have to appear.
  site.store.run('UPDATE session SET unlocked_until = ? WHERE unlocked_until > 0', Date.now() + 25_000)
  await roster.reload()
  await roster.getByText('0 विद्यार्थी दिख रहे हैं।').waitFor()
  const answered = holdNew(roster)
  await chooseFile(roster, ['name,grade', 'Asha,5'])
  await create(roster)
  const letGo = await answered
  const isChecked = await expectAnswer(roster, 'me')
  await roster.clock.runFor(3000)
  await isChecked()
  await roster.clock.runFor(25_000)
  await letGo()
  await says(roster, '1 विद्यार्थी के खाते बनाए गए')
})

test('a lock while accounts are being made shows nothing of them later', async ({ roster }) => {
  const answered = holdNew(roster)
  await chooseFile(roster, ['name,grade', 'Asha,5'])
  await roster.click('#bulk-create')
  const letGo = await answered
  // One click is enough for a file with a single pupil, where the classes of two are asked about
  // first.
  await roster.click('#lock-roster')
  await letGo().catch(() => {}) // the page has given the request up
  await says(roster, 'सूची लॉक है')
  expect(await roster.isVisible('#retry-create')).toBe(false)
  await expectNothingLeft(roster, ['Asha'])
})

test('a learner is told that the page is for staff', async ({ device, page }) => {
  await signUp(device, 'meera.k')
  await page.goto('/students?lang=en')
  await page.getByText('For school teachers only').waitFor()
  expect(await page.isVisible('#teacher-lock')).toBe(false)
  await expectAccessible(page)
})

test('a new PIN whose answer is lost leaves nobody with an old one that is dead', async ({ roster, site }) => {
  enrol(site, 1)
  await roster.clock.install()
  await roster.reload()
  await roster.getByText('1 विद्यार्थी दिख रहे हैं।').waitFor()
  // This request is neither answered nor passed on. Its change number is kept, so that the test
  // can send the same change itself later on.
  const first = new Promise<string | undefined>(resolve =>
    handleNext(roster, '**/reset-pin', route => resolve(route.request().headers()['x-change-number'])),
  )
  await press(roster, '.reset-pin')
  await says(roster, 'कृपया प्रतीक्षा करें…')
  const number = await first
  // By the end of these 20 seconds the page has stopped waiting, and warns that the old PIN may be
  // dead, since it cannot know whether the change was made.
  await roster.clock.runFor(20_000)
  await says(roster, 'हो सकता है कि पुराना PIN अब काम न करे')
  await press(roster, '.reset-pin')
  await says(roster, 'नया PIN तैयार है')

  const made = () => site.store.get(`SELECT password FROM login WHERE name = 'Pupil 0' ORDER BY rowid DESC`)
  const handedOut = made()
  const id = await roster.getAttribute('#students-list > .card', 'id')
  // Plays the first request arriving late, with its own number. If it were carried out, it would
  // replace the PIN that the staff have handed out since.
  const late = await roster.request.post(`/api/school/students/${id}/reset-pin`, {
    data: {},
    headers: { 'x-change-number': number ?? '' },
  })
  expect(late.status(), 'the first request arrives after the second').toBe(409)
  expect(made()).toEqual(handedOut)
})

test('whoever has put the PINs away while the list was loading is not told to save them', async ({ roster }) => {
  await chooseFile(roster, ['name,grade', 'Ela,5', 'Farid,5'])
  // Holds the list that is loaded after the creation, so the PINs can be saved and dismissed while
  // the page is still busy with it.
  const listed = new Promise<Route>(resolve => handleNext(roster, '**/api/school/students?*', resolve))
  await roster.click('#bulk-create')
  const list = await listed
  await download(roster, '#download-credentials')
  await roster.getByText('CSV के लिए सेव विकल्प खुल गया है।').waitFor()
  await press(roster, '#dismiss-credentials')
  await list.continue()
  await roster.getByText('2 विद्यार्थी दिख रहे हैं।').waitFor()
  await expect.poll(() => roster.isEnabled('.reset-pin')).toBe(true) // the creation is over
  expect(await roster.textContent('#roster-status')).not.toContain('सुरक्षित करें')
})

test('when the answer is lost, asking again hands out the same PINs', async ({ roster, site }) => {
  enrol(site, 1)
  await roster.reload()
  await roster.getByText('1 विद्यार्थी दिख रहे हैं।').waitFor()
  let isLost = false
  await roster.route('**/students/bulk', async route => {
    if (isLost) return route.continue()
    isLost = true
    // The service gets the request and makes both accounts; the page sees nothing but a failed
    // connection. Later requests pass unhindered.
    await route.fetch()
    await route.abort()
  })
  await chooseFile(roster, ['name,grade', 'Chand,5', 'Dev,5'])
  await roster.click('#bulk-create')
  await says(roster, 'पिछले अनुरोध का परिणाम स्पष्ट नहीं है')
  expect(await roster.isDisabled('#add-button')).toBe(true)
  await expect.poll(() => roster.evaluate(() => document.activeElement?.id)).toBe('retry-create')
  const beside = roster.locator('#import').getByRole('button', { name: 'पिछले अनुरोध की स्थिति दोबारा जाँचें' })
  await roster.click('#search > summary')
  await roster.press('#filter-name', 'Enter')
  await expect.poll(() => roster.textContent('#roster-status')).toBe('') // the search has wiped the reason
  await chooseFile(roster, ['name,grade', 'Chand,5', 'Dev,5'])
  await roster.getByText('2 विद्यार्थी जाँचे गए').waitFor()
  // The same file chosen again could be taken for a new class, so the page points to the open
  // request, with a button for it beside the file.
  expect(await roster.textContent('#bulk-obstacle')).toContain('नीचे दिए बटन से वही अनुरोध दोबारा जाँचें')
  expect(await beside.isVisible()).toBe(true)
  await expectAccessible(roster)

  // A pupil who needs a new PIN meanwhile gets it, and the class is guarded as before.
  await press(roster, '.reset-pin')
  await says(roster, 'नया PIN तैयार है')
  // The retry has to wait while another pupil's new PIN is on show, or the PINs of the class would
  // take its place before it is saved.
  await press(roster, '#retry-create')
  await says(roster, 'पहले दिख रहे प्रवेश विवरण सुरक्षित करें')
  await download(roster, '#download-credentials')
  await roster.getByText('CSV के लिए सेव विकल्प खुल गया है।').waitFor()
  // The visible PIN is saved by now, but those of the class are still to come, so the lock has to
  // ask all the same.
  await press(roster, '#lock-roster')
  await says(roster, 'नए विद्यार्थियों के PIN अभी सहेजे नहीं गए हैं')
  await press(roster, '#dismiss-credentials')
  await beside.press('Enter')
  await says(roster, '2 विद्यार्थी के खाते बनाए गए')
  expect(await roster.locator('.check-again:not([hidden])').count()).toBe(0)
  await download(roster, '#download-credentials')
  await press(roster, '#dismiss-credentials')
  expect(await roster.textContent('#bulk-summary'), 'the file has gone with its answer').toBe('')
  // Two rows for the two names: the repeated request found the first one's accounts and made no
  // second pair.
  expect(site.store.all(`SELECT 1 FROM login WHERE name IN ('Chand', 'Dev')`)).toHaveLength(2)
})
