/*
 * Plays the quiz in a browser as a child, a teacher or a class at a smartboard would, and checks
 * what the page shows, tells, keeps and fetches. Most tests sign up on a device, load the page
 * with `open`, and go on with `start` and `answer`, which learns the right option from the state
 * that `game` reads. Tests of slow lines call `holdBack` before the page loads: requests then wait
 * until the function it returned is called, and the page can be looked at in between. Others block
 * scripts, go offline or resize the window.
 */
import type { Page, Route } from 'playwright-core'
import { describe, expect } from 'vitest'
import type { TestBundle } from '../../src/papers/bundle'
import type { PaperPdf } from '../../src/papers/vondra-pdf'
import { outcomeOf } from '../../tools/browser'
import { finishedGame } from '../../tools/site'
import { openClassroom } from './classroom'
import { canPlay, expectAccessible, password, signIn, signUp, test } from './visit'

/** What the page tells of its game. */
const game = (page: Page) =>
  page.evaluate(() => {
    // What comes back is a copy of that moment. After any press `game` has to be called again, as
    // an older snapshot doesn't follow the page.
    const { snapshot } = globalThis.VondraGame as { snapshot(): Snapshot }
    return snapshot()
  })
/**
 * The part of the page's state that the tests read. `index` counts from 0, so a fresh game stands
 * at 0 with `answered` false. A question whose `format` is `fill` is answered in a field, the
 * others with one button for each of `opts`.
 */
type Snapshot = {
  screen: string
  index: number
  score: number
  answered: boolean
  timeRemaining: number
  question: { q: string; correct: string; opts: string[]; format?: string }
  questions: { q: string }[]
  settings: Record<string, unknown>
}

/**
 * Loads the page, waits until it can be played and then makes the choices. It also waits for the
 * name field to be read-only, as it is when the account itself plays. Where a teacher types the
 * name this would wait in vain, so those tests load the page themselves and call `canPlay`.
 */
async function open(page: Page, choices: Record<string, string> = {}, path = '/') {
  await page.goto(path, { waitUntil: 'domcontentloaded' })
  await canPlay(page)
  await page.waitForFunction(() => document.querySelector<HTMLInputElement>('#studentName')?.readOnly)
  // Choices are made in the order of their keys. A chapter has to come after its grade, because
  // the grade decides which chapters can be chosen; `count` stays first even if a test gives its
  // own.
  for (const [id, value] of Object.entries({ count: '10', ...choices })) await page.selectOption(`#${id}`, value)
}

/** Waits until the device keeps the game. */
const isKept = (page: Page) =>
  outcomeOf(page, async () => {
    // A worker that is ready need not control this page yet, and its cache may still be missing.
    // Both are asked for every 50 ms, since a page that went offline before that could not be
    // loaded again.
    await navigator.serviceWorker.ready
    while (!(await caches.keys()).length || !navigator.serviceWorker.controller)
      await new Promise(done => setTimeout(done, 50))
  })

/** Lets what the page asks for there wait until it is brought. */
async function holdBack(page: Page, path: string | RegExp) {
  // The promise runs its function at once, so `bring` is already the one that resolves when it is
  // returned. The route has to be set before the page asks, or the request is gone.
  let bring = () => {}
  const hasTime = new Promise<void>(done => {
    bring = done
  })
  await page.route(path, async route => {
    // Once brought, the promise stays resolved, and later requests pass without a wait. `fallback`
    // hands them on to routes that were set earlier, so several can be held on one page.
    await hasTime
    await route.fallback()
  })
  return bring
}

/**
 * Returns when the game is on show, not just after the click: the start may first have to wait for
 * the account. After that `game` can be asked for the first question.
 */
async function start(page: Page) {
  await page.click('#start')
  await page.waitForSelector('#game:not([hidden])')
}

/** Opens the written work. Its tasks come after the form, and the keyboard presses what isn't there yet too. */
async function openTasks(page: Page) {
  await page.press('#writtenHeading', 'Enter')
  await page.waitForSelector('#nextActivity')
}

/** Answers the question on show, rightly or not. By keyboard: a test taps so fast that two taps could pass for one. */
async function answer(page: Page, isRight = true) {
  // Leaves the page at the marked answer, so the caller goes on with `#next` itself. The question
  // is read anew each time, as the right answer changes with it.
  const { question } = await game(page)
  const wrong = question.opts.find(option => option !== question.correct) as string
  if (question.format === 'fill') {
    // The tests count on -1 being wrong for every question with a field. For the others the first
    // option that isn't the correct one is pressed.
    await page.fill('#answers input', isRight ? question.correct : '-1')
    await page.press('#answers input', 'Enter')
  } else
    await page
      .locator('.answer')
      .nth(question.opts.indexOf(isRight ? question.correct : wrong))
      .press('Enter')
}

describe.each([
  ['hi', 'अंक', '✓ परिणाम आपके खाते में सहेजा गया।'],
  ['en', 'points', '✓ Result saved to your account.'],
])('in "%s"', (lang, points, saved) => {
  test('a child plays a mixed game, with a guide, a translation and a clock that runs out', async ({
    device,
    page,
  }) => {
    await signUp(device, `player-${lang}`, 'मीरा \u095bैदी') // typed as one character, which normal forms split
    // The clock is taken over before the page loads, so that the page's timers run on it from the
    // start and 90 seconds can pass at once.
    await page.clock.install()
    await open(page, { grade: '4', quizFormat: 'varied', quizSeconds: '90' }, `/?lang=${lang}`)
    await expectAccessible(page)
    await start(page)
    expect(await page.evaluate(() => document.activeElement?.id)).toBe('question')
    await expectAccessible(page)

    await page.click('#guideOpen')
    await page.waitForSelector('#guideOverlay')
    const { timeRemaining } = await game(page)
    await expectAccessible(page)
    // Going backwards from where the focus is when the guide opens would leave it, unless the
    // guide keeps the focus inside.
    await page.keyboard.press('Shift+Tab')
    expect(await page.evaluate(() => document.activeElement?.closest('#guideOverlay') !== null)).toBe(true)
    // These are the whole 90 seconds of the question. If the clock went on behind the guide, the
    // time would be up when it closes.
    await page.clock.fastForward(90_000)
    expect((await game(page)).timeRemaining, 'the clock rests while the guide is open').toBe(timeRemaining)
    await page.keyboard.press('Escape')
    expect(await page.evaluate(() => document.activeElement?.id)).toBe('guideOpen')

    await page.click('#translateToggle')
    expect(await page.getAttribute('#translationText', 'lang')).toBe(lang === 'en' ? 'hi' : 'en')
    // Now the guide is closed and the same 90 seconds do count: the first question is lost without
    // an answer.
    await page.clock.fastForward(90_000)
    expect(await page.textContent('#status')).toContain('⏰')
    await expectAccessible(page)
    await page.click('#next')
    for (let place = 1; place < 10; place++) {
      // Place 0 ran out of time and place 1 is answered wrongly, while places 2 to 9 are right.
      // That gives 8 of 10 and two entries among the mistakes.
      await answer(page, place !== 1)
      await page.click('#next')
    }
    expect(await page.textContent('#final')).toBe(`8 / 10 ${points}`)
    expect(await page.evaluate(() => document.activeElement?.id), 'the result is read first').toBe('final')
    expect(await page.locator('#mistakes > details').count()).toBe(2)
    // The result travels to the server after the last question, so its message is waited for
    // rather than read at once.
    await expect.poll(() => page.textContent('#resultSaveStatus')).toBe(saved)
    await expectAccessible(page)
    await page.click('#back')
    expect(await page.textContent('#last')).toContain('8/10')
  })
})

test('a child who only hears the page is told all of it, and never sent back to its top', async ({ device, page }) => {
  await signUp(device, 'listener')
  await page.clock.install()
  await open(page, { grade: '12', quizFormat: 'varied', quizSeconds: '90', count: '40' }, '/?lang=en')
  await start(page)
  const focused = () =>
    page.evaluate(() => {
      const { id, className, ariaLabel, textContent } = document.activeElement as HTMLElement
      return { id, className, ariaLabel, textContent }
    })
  // What a second answer could change: the message, the score and the text in the field. For
  // questions with buttons there is no field, and the last value is undefined both times.
  const standing = () =>
    page.evaluate(() => [
      ...['#status', '#score'].map(id => document.querySelector(id)?.textContent),
      document.querySelector<HTMLInputElement>('#answers input')?.value,
    ])
  const formats = new Set<string | undefined>()
  for (let place = 0; place < 12; place++) {
    const asked = await focused()
    expect(asked.id).toBe('question')
    expect(asked.ariaLabel, 'with its formulas and all its lines').toBe(asked.textContent)
    formats.add((await game(page)).question.format)
    // Places 3, 7 and 11 run out of time. Of the rest, even places are answered rightly and odd
    // ones wrongly, so every way in which a question can end is met. The focus is put among the
    // answers first, to see that it stays there when the time is up.
    if (place % 4 === 3) {
      await page.focus('#answers > *')
      await page.clock.fastForward(90_000)
    } else await answer(page, place % 2 === 0)
    const told = await standing()
    // The answer with the focus is marked by `aria-disabled` alone, because a truly disabled
    // control would lose the focus and send a listener back to the top of the page.
    expect(await page.locator('#answers :focus').getAttribute('aria-disabled')).toBe('true')
    // `:enabled` doesn't heed `aria-disabled`, so the one that is counted here is the answer with
    // the focus; the others are disabled in earnest.
    expect(await page.locator('#answers > :enabled').count(), 'the others').toBe(1)
    for (const key of ['Enter', 'Space', '7']) await page.keyboard.press(key)
    // `force` is needed because Playwright would otherwise wait for a control that is marked as
    // disabled to become enabled.
    await page.locator('#answers :focus').click({ force: true })
    expect(await standing(), 'a second answer counts for nothing').toEqual(told)
    await page.press('#next', 'Enter')
  }
  // Without a mix of formats the checks above would have seen either fields or buttons, but not
  // both.
  expect(formats.size).toBeGreaterThan(1)

  await page.press('#translateToggle', 'Enter')
  const translated = await focused()
  // The page is in English, so the translation has to contain Devanagari letters.
  expect(translated.ariaLabel).toMatch(/[\u0900-\u097f]/)
  await page.press('#translationClose', 'Enter')
  expect((await focused()).id).toBe('translateToggle')

  await page.press('#guideOpen', 'Enter')
  await page.waitForSelector('#guideTabs button')
  await page.focus('#guideTabs button')
  // The focus begins on the first example. Each arrow moves it by one, so the way is 2, 3 and back
  // to 2.
  for (const [key, tab] of [
    ['ArrowRight', 'Example 2'],
    ['ArrowRight', 'Example 3'],
    ['ArrowLeft', 'Example 2'],
  ]) {
    await page.keyboard.press(key)
    expect((await focused()).ariaLabel).toBe(tab)
  }
})

test('a number half typed when the time is up stays as it is, and the keyboard with it', async ({ device, page }) => {
  await signUp(device, 'typist')
  await page.clock.install()
  await open(page, { quizFormat: 'varied', grade: 'tables' }, '/?lang=en')
  // Games of tables have their own list for the time. Its second entry has to run out within the
  // 60 seconds that pass below.
  await page.selectOption('#tableSeconds', { index: 1 })
  await start(page)
  await answer(page)
  await page.click('#next')
  const field = page.locator('#answers input')
  // A lone minus is a number only half typed. When the time is up it may neither be cleared nor
  // completed by the keys that follow, and the field keeps the focus, without which a phone would
  // put its keyboard away.
  await field.press('-')
  await page.clock.fastForward(60_000)
  for (const key of ['7', 'Enter']) await page.keyboard.press(key)
  expect(await field.inputValue()).toBe('-')
  expect(await field.evaluate(element => element.matches(':focus'))).toBe(true)
  expect(await page.textContent('#status')).toContain('Time up.')
})

test('what a press brings is read out once, in one piece', async ({ device, page }) => {
  await signUp(device, 'reader')
  await open(page, { grade: '12' }, '/?lang=en')
  // As a reader does, it notes what comes into a live part of the page that was there before.
  const heard = await page.evaluateHandle(() => {
    const pieces: (string | null)[] = []
    let known: Element[] = []
    // The visible live parts are noted once in every frame. A part that appears together with its
    // text isn't known yet when the change is reported, so that text isn't counted as heard, just
    // as a reader may miss it.
    const look = () => {
      known = [...document.querySelectorAll('[aria-live]')].filter(part => part.checkVisibility())
      requestAnimationFrame(look)
    }
    look()
    new MutationObserver(changes => {
      for (const { target, addedNodes } of changes)
        if (known.some(part => part.contains(target))) pieces.push(...[...addedNodes].map(node => node.textContent))
    }).observe(document.body, { subtree: true, childList: true })
    return pieces
  })
  await openTasks(page)
  // Each control stands with the parts whose text has to be heard after it, in that order. The
  // start has none, because the focus moves to the question, which is read for that reason. The
  // order of the rows matters too: a solution needs a task, and an answer needs a game.
  const presses: [control: string, told: string[]][] = [
    ['#nextActivity', ['#activityPrompt']],
    ['#nextActivity', ['#activityPrompt']],
    ['#activityReveal', ['#activitySolution']],
    ['#start', []],
    ['.answer >> nth=1', ['#status', '#explain']],
    ['#guideOpen', ['#guideSteps']],
    ['#guideNext', ['#guideSteps']],
  ]
  for (const [control, told] of presses) {
    // `splice` empties the same array that the observer writes to; a new array would never be
    // filled.
    await heard.evaluate(pieces => pieces.splice(0))
    await page.press(control, 'Enter')
    // The texts are read after the pieces have arrived, since the presses change them. Equal lists
    // mean that each part came whole, in one piece and in this order.
    const texts = () => Promise.all(told.map(part => page.textContent(part)))
    await expect.poll(() => heard.jsonValue(), { message: control }).toHaveLength(told.length)
    expect(await heard.jsonValue(), control).toEqual(await texts())
  }
})

test('opened once, the game opens and plays without a connection, and the result arrives later', async ({
  keeper: device,
  site,
}) => {
  const page = await device.newPage()
  await signUp(device, 'far-away')
  await open(page)
  // All that the page needs has to be kept before the connection goes, or the reload below would
  // find nothing.
  await isKept(page)
  await device.setOffline(true)
  await page.reload()
  // The page is opened under another address and in another language than before, and still
  // without a connection.
  await open(page, { grade: 'tables' }, '/?lang=hi')
  await start(page)
  for (let place = 0; place < 10; place++) {
    await answer(page)
    await page.click('#next')
  }
  // Without a connection the result can't be sent. The page has to say that it is waiting, not
  // that it failed or was saved.
  await expect.poll(() => page.getAttribute('#resultSaveStatus', 'data-kind')).toBe('pending')
  await device.setOffline(false)
  // A first try that comes too early is repeated after a quarter of a minute.
  await expect.poll(() => page.getAttribute('#resultSaveStatus', 'data-kind')).toBe('saved')
  // The newest row on the server proves that the result really arrived, beyond what the page
  // claims.
  expect(site.store.get('SELECT score, total FROM attempt ORDER BY id DESC')).toMatchObject({ score: 10, total: 10 })
})

test.for(['Android', 'iPhone'])('%s: a double tap presses nothing that appears', async (kind, { browser, site }) => {
  const phone = { viewport: { width: 360, height: 592 }, hasTouch: true, isMobile: true }
  const device = await browser.newContext({ ...phone, baseURL: site.address, serviceWorkers: 'block' })
  await signUp(device, `quick-${kind}`)
  const page = await device.newPage()
  // With this every event says it belongs to a first click. The page can't tell a double tap by
  // the count of clicks and has to know it by other means.
  const takeEachForFirst = () => Object.defineProperty(UIEvent.prototype, 'detail', { get: () => 1 })
  if (kind === 'iPhone') await page.addInitScript(takeEachForFirst)
  await open(page, { grade: '5' })
  const finger = await device.newCDPSession(page)
  // Touches carry their time in seconds, while `Date.now` gives milliseconds.
  let now = Date.now() / 1000
  /** Each touch says when it was: taps stay close together, though the page hears of the second one late. */
  const tap = async (place: { x: number; y: number }, later: number) => {
    // The stated time doesn't depend on when the touch is sent. For the pair 0 and 0.1 the second
    // tap claims to come 0.1 s after the first, although the test waited 400 ms in between for the
    // page to act on it.
    const start = now + later
    await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place], timestamp: start })
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp: start + 0.02 })
    await page.waitForTimeout(400)
  }
  const middleOf = async (selector: string) => {
    await page.locator(selector).scrollIntoViewIfNeeded()
    const { x, y, width, height } = (await page.locator(selector).boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 }
    return { x: x + width / 2, y: y + height / 2 }
  }
  const standing = async () => {
    const { screen, index, answered } = await game(page)
    return `${screen} ${index} ${answered}`
  }
  const tapTwice = async (selector: string) => {
    const place = await middleOf(selector)
    // Each pair begins a second after the one before, so that the first tap of a new pair can't
    // pass for the end of the last.
    now += 1
    for (const later of [0, 0.1]) await tap(place, later)
    return standing()
  }
  const { y: top } = (await page.locator('#syllabus').boundingBox()) ?? { y: 0 }
  await page.click('#openLesson')
  // The button back is moved to the height at which the list of syllabuses stands on the home
  // screen. The second tap then lands where that list has just appeared, and would open it.
  await page.$eval('#lessonBack', (back, top) => Object.assign(back.style, { position: 'fixed', top: `${top}px` }), top)
  expect(await tapTwice('#lessonBack')).toMatch('home')
  expect(await page.evaluate(() => document.activeElement?.id), 'no list opens').toBe('who')
  // The same once more with a link in that place, which would lead to another page.
  await page.$eval(
    '#schoolResultsLink',
    (link, y) => Object.assign(link.style, { position: 'fixed', top: `${y}px` }),
    top,
  )
  await page.click('#openLesson')
  expect(await tapTwice('#lessonBack')).toMatch('home')
  expect(new URL(page.url()).pathname, 'no link leads away').toBe('/')
  await page.$eval('#schoolResultsLink', link => link.removeAttribute('style'))

  expect(await tapTwice('#start')).toBe('game 0 false')
  for (const place of [0, 1, 2]) {
    // The second tap falls on answers that are already marked, and after `#next` on a question
    // that has just appeared. Neither may change anything: the place rises by one, and the new
    // question is unanswered.
    expect(await tapTwice(`.answer:nth-child(${place + 1})`)).toBe(`game ${place} true`)
    expect(await tapTwice('#next')).toBe(`game ${place + 1} false`)
  }

  const tellWhoPlays = await holdBack(page, '**/api/school/me')
  await page.goto('/', { waitUntil: 'domcontentloaded' })
  const place = await middleOf('#start')
  now += 1
  // Two taps come while the account is still unknown. The game can't begin yet, but the start is
  // remembered, and the game appears as soon as the account is told.
  for (const later of [0, 0.3]) await tap(place, later)
  expect(await standing(), 'the account is not known yet').toBe('home 0 false')
  tellWhoPlays()
  await page.waitForSelector('#game')
  // An answer is put under the finger, its upper edge 24 pixels above the spot that was tapped.
  await page.$eval('.answer', (one, y) => Object.assign(one.style, { position: 'fixed', top: `${y - 24}px` }), place.y)
  // This tap claims to come 0.3 s after the second one. It belongs to the same burst as the taps
  // on the start and may not answer the first question.
  await tap(place, 0.6)
  expect(await standing(), 'the third tap was still for the start').toBe('game 0 false')
  await device.close()
})

test('the browser asks before a running game is lost, and never else', async ({ device, page }) => {
  let asked = 0
  // Every dialog is counted and accepted, so the page is left each time and the number tells how
  // often the browser asked.
  page.on('dialog', dialog => {
    asked++
    return dialog.accept()
  })
  // Pulling the page down reloads it on a phone. `none` switches that off while a game is running,
  // and `auto` allows it again at home.
  const pulling = () => page.evaluate(() => getComputedStyle(document.documentElement).overscrollBehaviorY)
  await signUp(device, 'careful')
  await open(page, { grade: 'tables' })
  await start(page)
  expect(await pulling()).toBe('none')
  await page.reload()
  expect(asked).toBe(1)

  await open(page)
  expect(await pulling()).toBe('auto')
  await start(page)
  for (let place = 0; place < 10; place++) {
    await answer(page)
    await page.click('#next')
  }
  await page.reload()
  expect(asked, 'a finished game is kept').toBe(1)

  await open(page)
  await start(page)
  // Signing out on another page of the same device ends the account here too. This page then has
  // to leave its running game without a question, so the count stays at 1.
  const other = await device.newPage()
  await open(other)
  await other.click('#schoolLogout')
  await page.waitForURL('**/school?*')
  expect(asked, 'without an account nobody should stay').toBe(1)
})

test('what opens comes into view, above the button that starts the game', async ({ device, page }) => {
  // With less motion asked for, the page scrolls at once instead of gliding, and places can be
  // measured soon after a press.
  await page.emulateMedia({ reducedMotion: 'reduce' })
  await page.setViewportSize({ width: 360, height: 480 })
  await signUp(device, 'looker')
  await open(page, { grade: '10', chapter: '6' })
  // No student is a number that is refused, so the button for the key brings a message at once
  // instead of a file.
  await page.$eval('#testStudentCount', field => Object.assign(field, { value: '0' }))
  /** Presses a control that stands at that edge of the window. */
  const press = async (control: string, edge: 'start' | 'end') => {
    const button = await page.waitForSelector(control)
    await button.evaluate((element, block) => element.scrollIntoView({ block }), edge)
    await button.press('Enter')
  }
  /** How much of it, or of what fits of it from its beginning, can't be seen. */
  const hidden = (opened: string) =>
    page.$eval(opened, element => {
      // The lowest 84 pixels belong to the button that starts the game. In a window 480 high the
      // floor is at 396, and of something taller than 384 just that much has to be seen. With its
      // top at 40, 40 + 384 - 396 = 28 pixels would be hidden; what sticks out above the window
      // counts as well.
      const { top, height } = element.getBoundingClientRect()
      const floor = innerHeight - 84
      return Math.max(0, -top, top + Math.min(height, floor - 12) - floor)
    })
  // Each row needs the ones before it: the form is opened before a task is asked for, and the task
  // before its translation and solution. The edge is where the pressed control stands, so that
  // what opens below or above it would lie out of sight without scrolling.
  for (const [control, opened, edge] of [
    ['#writtenHeading', '#writtenPractice', 'end'],
    ['#nextActivity', '#activityBody', 'end'],
    ['#activityTranslate', '#activityPrompt', 'start'],
    ['#activityReveal', '#activitySolution', 'end'],
    ['#testHeading', '#testSetup', 'end'],
    ['#downloadAnswerKey', '#testProgress:not(:empty)', 'end'],
  ] as const) {
    await press(control, edge)
    await page.waitForSelector(opened)
    await expect.poll(() => hidden(opened), { message: opened }).toBeLessThan(1)
  }
  await start(page)
  await page.click('#guideOpen')
  await page.click('#guideNext')
  expect(await page.$eval('[role="dialog"]', guide => guide.scrollTop), 'the next example, from the top').toBe(0)
  await page.click('#guideClose')
  await answer(page)
  await press('#translateToggle', 'start')
  expect(await hidden('#translationPanel'), 'at once, for those who want it calm').toBeLessThan(1)
  const height = await page.$eval('#translationPanel', panel => panel.clientHeight)
  await page.press('#translationClose', 'Enter')
  // With 60 pixels more than the panel, and 84 of the window taken at the bottom, the panel is too
  // long by about 24. Its beginning has to be in view then.
  await page.setViewportSize({ width: 360, height: height + 60 })
  await press('#translateToggle', 'start')
  expect(await hidden('#translationPanel'), 'a little longer than its room').toBeLessThan(1)
})

test('after a mistake the marked answers stand beside the rule and the working', async ({ device, page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' })
  await page.setViewportSize({ width: 360, height: 640 })
  await signUp(device, 'mistaken')
  await open(page, { grade: '5', chapter: '1' })
  await start(page)
  await answer(page, false)
  const within = await page
    .locator('.answer.right, .answer.wrong, #explain .guide-step, #next')
    .evaluateAll(parts => parts.map(part => part.getBoundingClientRect()).map(({ top, bottom }) => [top, bottom]))
  // Five parts: the right answer, the wrong one, two steps of the explanation and the button to go
  // on. The number makes sure that none of them is missing from the measures below.
  expect(within).toHaveLength(5)
  expect(Math.min(...within.flat())).toBeGreaterThanOrEqual(0)
  expect(Math.max(...within.flat())).toBeLessThanOrEqual(640)
  expect(await page.isVisible('#sound-toggle'), 'the sound can be turned off in a game too').toBe(true)
})

/** A smartboard as a page sees it: at 100 %, and with ever smaller windows at larger zooms. */
const boards = [3840, 2560, 1920, 1280].map(width => ({ width, height: (width * 9) / 16 }))

/** At every zoom, letters of these texts take as much of the board as those of a game; nothing lies beside it. */
async function expectReadable(page: Page, ...texts: string[]) {
  for (const board of boards) {
    await page.setViewportSize(board)
    for (const text of texts) {
      const size = await page
        .locator(text)
        .last()
        .evaluate(element => getComputedStyle(element).fontSize)
      // The share is taken of the height of the board, so it holds at every zoom. At 1920 by 1080
      // letters must be larger than 29.7 pixels, at 1280 by 720 larger than 19.8.
      expect(Number.parseFloat(size) / board.height, `${text} at ${board.width}`).toBeGreaterThan(0.0275)
    }
    // A document wider than the window would mean that something sticks out at the side.
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(board.width)
  }
}

test('a class reads tasks, lessons and results from a smartboard as well as the game', async ({ device, page }) => {
  await signUp(device, 'teacher', 'मीनाक्षी सुंदरराजन')
  await open(page, { grade: '10', chapter: '6' })
  await page.setViewportSize(boards[2])
  await openTasks(page)
  // The scrolled distance is added, so the place is counted from the top of the document and
  // doesn't change when the page scrolls to the task.
  const top = () => page.$eval('#writtenHeading', heading => heading.getBoundingClientRect().top + scrollY)
  const before = await top()
  await page.press('#nextActivity', 'Enter')
  // With no decimal places the two may differ by less than half a pixel.
  expect(await top(), 'the form stays where it is').toBeCloseTo(before, 0)
  await page.press('#activityReveal', 'Enter')
  await expectReadable(page, '#activityPrompt', '#activitySolution')
  await page.emulateMedia({ media: 'print' })
  // On paper the letters have a fixed size and don't grow with the board, whose window size is
  // still set here.
  expect(await page.$eval('#activityPrompt', task => getComputedStyle(task).fontSize)).toBe('17px')
  expect(await page.isVisible('#start'), 'on paper nothing lies over the task').toBe(false)
  await page.emulateMedia({ media: null })
  await page.press('#openLesson', 'Enter')
  await page.waitForSelector('#lesson:not([hidden])')
  await expectReadable(page, '#lessonText', '#lesson .guide-step')
  await page.press('#lessonPlay', 'Enter')
  await expectReadable(page, '#status')
  // The first `mistakes` questions are answered wrongly and the rest rightly. One mistake is
  // needed to have something to open under `#mistakes`, and none at all to bring the praise.
  const play = async (mistakes: number) => {
    for (let place = 0; place < 10; place++) {
      await answer(page, place >= mistakes)
      await page.press('#next', 'Enter')
    }
  }
  await play(1)
  await page.press('#mistakes summary', 'Enter')
  await expectReadable(page, '#summary', '#mistakes .guide-step')
  await page.press('#again', 'Enter')
  await play(0)
  await page.waitForSelector('#praise:not([hidden])')
  await page.setViewportSize({ width: 1366, height: 650 })
  const bottom = await page.$eval('#again', button => button.getBoundingClientRect().bottom + scrollY)
  expect(bottom, 'on a laptop the next game is in sight, under all praise').toBeLessThanOrEqual(650)
})

test('worked examples use the width of a smartboard, and fit a phone in large letters', async ({ device, page }) => {
  await signUp(device, 'explainer')
  await open(page, { grade: '10' }, '/english')
  await start(page)
  await page.press('#guideOpen', 'Enter')
  await expect.poll(() => page.locator('#guideTabs button').count()).toBe(5)
  /** The numbers that are cut off, or whose buttons are not round. */
  const spoilt = () =>
    page.locator('#guideTabs button').evaluateAll(tabs =>
      tabs.flatMap(tab => {
        const { width, height, right } = tab.getBoundingClientRect()
        const room = tab.closest('[role="dialog"]')?.getBoundingClientRect().right ?? 0
        // A number is whole if its content is no taller than its button and the button ends inside
        // the dialog. It is round if width and height differ by less than a pixel. Good ones
        // become an empty list, which `flatMap` drops, so the texts of the spoilt ones remain.
        const isWhole = tab.scrollHeight <= tab.clientHeight && right < room
        return isWhole && Math.abs(width - height) < 1 ? [] : tab.textContent
      }),
    )
  for (const board of boards) {
    await page.setViewportSize(board)
    const share = await page.locator('[role="dialog"]').evaluate(({ clientWidth }) => clientWidth / innerWidth)
    expect(share).toBeGreaterThanOrEqual(0.5)
    const lines = await page.locator('#guideHeading, #guideClose').evaluateAll(texts =>
      texts.map(text => {
        // The height of the text alone, divided by the height of a line, gives the number of
        // lines. Heading and button both have to stay on one.
        const range = document.createRange()
        range.selectNodeContents(text)
        return Math.round(range.getBoundingClientRect().height / Number.parseFloat(getComputedStyle(text).lineHeight))
      }),
    )
    expect(lines, `at ${board.width}`).toEqual([1, 1])
    expect(await spoilt(), `at ${board.width}`).toEqual([])
    const sign = await page.$eval('#sound-toggle', button => {
      const { clientWidth, firstElementChild } = button
      return (firstElementChild?.clientWidth ?? 0) / clientWidth
    })
    expect(sign, 'the loudspeaker fills its button').toBeGreaterThan(0.4)
  }
  await page.setViewportSize({ width: 360, height: 640 })
  await page.evaluate(() => {
    // Sizes that are given in `rem` follow the root element, so this enlarges the letters as a
    // reader's own setting would.
    document.documentElement.style.fontSize = '150%'
  })
  expect(await spoilt()).toEqual([])
})

test('the form keeps what belongs together', async ({ device, page }) => {
  await signUp(device, 'chooser')
  await open(page, { grade: '3', chapter: '2', level: 'expert', count: '20' })
  const topics = () => page.locator('#topic option').count()
  const inChapter = await topics()
  // All chapters together offer more topics than the second one, which shows that the list of
  // topics follows the chapter.
  await page.selectOption('#chapter', 'all')
  expect(await topics()).toBeGreaterThan(inChapter)
  await page.selectOption('#chapter', '2')
  await page.selectOption('#language', 'en')
  expect(await page.inputValue('#chapter')).toBe('2')
  // Another language renames the chapters but may not change which one is chosen: its value is
  // still 2, and its name now begins with a Latin letter.
  expect(await page.textContent('#chapter option:checked')).toMatch(/^2\. [A-Z]/)
  await start(page)
  await page.reload()
  // The start is what makes the page remember the choices. After the reload they come back from
  // there, without `open`, which would choose a count itself.
  await page.waitForFunction(() => document.querySelector<HTMLSelectElement>('#level')?.value === 'expert')
  expect(await page.inputValue('#count')).toBe('20')

  await page.selectOption('#grade', 'tables')
  // A range can't end before it begins, so the end moves along to 18 when the beginning is put
  // there.
  await page.selectOption('#tableFrom', '18')
  expect(await page.inputValue('#tableTo')).toBe('18')
  expect(await page.isVisible('#curriculumSetup')).toBe(false)
})

test('in large letters the chapters for a paper stand below each other', async ({ device, page }) => {
  await signUp(device, 'paper-reader')
  await open(page, { grade: '4' })
  await page.evaluate(() => {
    document.documentElement.style.fontSize = '150%'
  })
  await page.click('#testHeading')
  // A label is cut if its content is taller than its box. That more than five chapters are listed
  // is checked too, as an empty list would have no cut labels either.
  const overflowing = page.locator('#testChapters label').evaluateAll(labels => ({
    chapters: labels.length > 5,
    cut: labels.filter(({ scrollHeight, clientHeight }) => scrollHeight > clientHeight).length,
  }))
  expect(await overflowing).toEqual({ chapters: true, cut: 0 })
})

const chosen = (page: Page) =>
  page.evaluate(() => ['grade', 'chapter'].map(id => document.querySelector<HTMLSelectElement>(`#${id}`)?.value))

test('the class comes back that was played last, but a school’s pupil is in the one that the school says', async ({
  device,
  page,
  site,
}) => {
  await signUp(device, 'alone')
  await open(page)
  expect(await chosen(page)).toEqual(['1', 'all'])
  await open(page, { grade: '7', chapter: '2' })
  await start(page)
  // `open` without choices sets nothing but the count, so grade and chapter are those that the
  // page chose by itself.
  await open(page)
  expect(await chosen(page)).toEqual(['7', '2'])

  const { asha } = await openClassroom(site, 'class-four')
  // The sign-in goes through the requests of the device, which share its cookies with the page.
  // From the next visit on the page belongs to the pupil.
  await device.request.post('/api/school/login', { data: { identifier: asha.username, password: asha.pin } })
  await open(page)
  expect(await chosen(page)).toEqual(['4', 'all'])
  await page.selectOption('#chapter', '2')
  await start(page)
  await open(page)
  expect(await chosen(page)).toEqual(['4', '2'])
  // The pupil plays a class other than the school's. On the next visit class 4 is back, and the
  // remembered chapter 2 is dropped, because it was a chapter of class 7.
  await page.selectOption('#grade', '7')
  await page.selectOption('#chapter', '2')
  await start(page)
  await open(page)
  expect(await chosen(page), 'not the second chapter of another class').toEqual(['4', 'all'])
  await page.selectOption('#syllabus', 'brisca')
  await start(page)
  await open(page)
  expect(await chosen(page), 'that book has only class 1').toEqual(['4', 'all'])
})

test('who plays stands above the choices and below the score, with the way out beside it', async ({
  device,
  page,
  site,
}) => {
  const { asha } = await openClassroom(site, 'who-plays')
  await device.request.post('/api/school/login', { data: { identifier: asha.username, password: asha.pin } })
  await open(page)
  // Any comparison with NaN is false, so an element that isn't on the page fails the test instead
  // of passing for one at the top.
  const top = async (selector: string) => (await page.locator(selector).boundingBox())?.y ?? Number.NaN
  // Checks that the way out lies between two other elements, judged by their upper edges. The same
  // check serves for the home screen and for the result.
  const expectIdentity = async (above: string, below: string) => {
    expect(await page.textContent('#playerName')).toBe('आशा')
    expect(await top('#schoolLogout')).toBeGreaterThan(await top(above))
    expect(await top('#schoolLogout')).toBeLessThan(await top(below))
  }
  await expectIdentity('#who', '#language')
  await start(page)
  for (let question = 0; question < 10; question++) {
    await answer(page)
    await page.click('#next')
  }
  await expectIdentity('#final', '#summary')
  await page.click('#back')
  await expectIdentity('#who', '#language')

  await signIn(device, 'who-plays')
  await page.goto('/')
  await page.waitForSelector('[data-player="school"]')
  for (const link of ['#schoolResultsLink', '#schoolStudentsLink', '#schoolLock', '#schoolLogout'])
    expect(await top(link)).toBeLessThan(await top('#who'))
})

test('the longest name leaves the way out on the page', async ({ device, page }) => {
  await signUp(device, 'long-name', 'W'.repeat(120))
  await open(page)
  // If the button had no box, the width of 999 would fail the test. The name has no space at which
  // it could break, so it has to give way in itself.
  const { x, width } = (await page.locator('#schoolLogout').boundingBox()) ?? { x: 0, width: 999 }
  expect(x + width).toBeLessThanOrEqual(360)
})

test('a name beside the way out keeps its words whole, however large the letters', async ({ device, page }) => {
  await signUp(device, 'large-letters', 'Mohammed Imran Qureshi')
  await open(page)
  const lines = await page.evaluate(() => {
    document.documentElement.style.fontSize = '150%'
    const name = document.createRange()
    name.selectNodeContents(document.querySelector('#playerName') as Element)
    // A range gives one box for each line of its text. The name has three words, so three lines
    // are enough when no word is broken.
    return name.getClientRects().length
  })
  expect(lines).toBeLessThanOrEqual(3)
})

test('the first screen of a small phone shows the choices down to the chapter', async ({ device, page }) => {
  await signUp(device, 'small-phone', 'Mohammed Abdul Rahman Siddiqui')
  await page.setViewportSize({ width: 360, height: 640 })
  for (const lang of ['hi', 'en']) {
    await open(page, { grade: '4' }, `/?lang=${lang}`)
    // Elements come in the order of the document, whatever the order in the selector: the chapter
    // first, then the button.
    const [chapter, start] = await page
      .locator('#chapter, #start')
      .evaluateAll(parts => parts.map(part => part.getBoundingClientRect()))
    expect(chapter.bottom).toBeLessThan(start.top)
  }
})

test('a device that remembers nobody shows no form before it is known who plays', async ({ device, page }) => {
  await signUp(device, 'newcomer')
  const held = new Set<Route>()
  let isKnown = false
  // Until `isKnown` is set, questions about the account are put aside unanswered; afterwards they
  // pass. A set is kept, since the page may ask more than once.
  await page.route('**/api/school/me', route => (isKnown ? route.fallback() : held.add(route)))
  const visit = async () => {
    isKnown = false
    await page.goto('/?lang=en')
    // `canPlay` can't be used here, for the account is still held back. It is enough that the
    // script for the accounts has run.
    await page.waitForFunction(() => globalThis.SchoolGame)
  }
  const tell = () => {
    // The mark is set first, so that a request which comes while the held ones are let go isn't
    // held in turn.
    isKnown = true
    for (const route of held) route.continue()
    held.clear()
  }
  await visit()
  expect(await page.locator('main').innerText()).toBe('Checking your sign-in…')
  tell()
  await page.waitForSelector('#start')
  // The second visit finds a device on which somebody has played. The form is there at once,
  // though the account is held back again, but without the field for a name, which this account
  // doesn't need.
  await visit()
  expect(await page.isVisible('#start')).toBe(true)
  expect(await page.isVisible('#studentName'), 'a field that would be taken away again').toBe(false)
  tell()
})

test.for([['asha'], ['school']] as const)(
  'the page of who played here last (%s) stays as it is once the account is known',
  async ([who], { device, page, site }) => {
    const username = `again-${who}`
    const { asha } = await openClassroom(site, username)
    // A pupil signs in with a name and a PIN, the school with its password, and their pages differ
    // in what stands around the form.
    const data = who === 'asha' ? { identifier: asha.username, password: asha.pin } : { identifier: username, password }
    await device.request.post('/api/school/login', { data })
    await page.goto('/?lang=en')
    await canPlay(page)
    let tell = () => {}
    const told = new Promise<void>(resolve => {
      tell = resolve
    })
    // Held back only after a first full visit, which is needed for the device to remember who
    // played here.
    await page.route('**/api/school/me', route => told.then(() => route.continue()))
    await page.reload()
    // Something is chosen while the account is unknown, so the comparison also shows that its
    // arrival doesn't take the choice back.
    await page.selectOption('#level', 'expert')
    // Letters change their width when their font arrives. The places are measured after that, or a
    // late font would look like a jump of the page.
    await outcomeOf(page, () => document.fonts.ready.then(() => {}))
    const look = () =>
      page
        .locator('#who, .account a, .account button, #identity, #grade, #level, #chapter, #start')
        .evaluateAll(parts =>
          parts.map(part => {
            const { left, top, width, height } = part.getBoundingClientRect()
            return [part.id, (part as HTMLSelectElement).value ?? part.textContent, left, top, width, height]
          }),
        )
    const first = await look()
    tell()
    await canPlay(page)
    expect(await look()).toEqual(first)
  },
)

test('after Back the form is the account’s own again, not half of what was chosen there', async ({ device, page }) => {
  await signUp(device, 'returning')
  await open(page)
  const chosen = () =>
    page
      .locator('#home select, #testSetup input')
      .evaluateAll(fields => (fields as HTMLInputElement[]).map(({ id, value, checked }) => [id, value, checked]))
  // The reload takes back the count that `open` chose, so `own` is the form as the page fills it
  // for this account by itself.
  await page.reload()
  await canPlay(page)
  const own = await chosen()
  await page.selectOption('#grade', '8')
  await page.selectOption('#chapter', '3')
  await page.click('#testHeading')
  await page.click('#testClear')
  await page.fill('#testCount', '5')
  // None of these choices was played, so they may not survive. The way over another page and back
  // is where a browser would put old values into the fields again.
  await page.goto('/download')
  await page.goBack()
  await canPlay(page)
  expect(await chosen()).toEqual(own)
  // Older browsers fill selects anew in spite of the scripts, unless they belong to such a form.
  const forms = await page
    .locator('#home select')
    .evaluateAll(lists => (lists as HTMLSelectElement[]).map(({ form }) => form?.autocomplete))
  // A set with the single value `off` means that every list belongs to a form that says so; a list
  // outside a form would add `undefined`.
  expect(new Set(forms)).toEqual(new Set(['off']))
})

test('what is chosen stays when Safari brings the page back as it was, and resets such a form', async ({
  device,
  page,
}) => {
  await signUp(device, 'safari')
  await open(page)
  // What comes after the form takes back what doesn't go together, as these choices of the last in each list.
  await page.waitForFunction(() => !document.querySelector('template.later'))
  const chosen = () =>
    page.locator('#home select').evaluateAll(lists => (lists as HTMLSelectElement[]).map(({ value }) => value))
  await page.evaluate(() => {
    // The lists are set without an event, so the page's scripts don't hear of it and can't adjust
    // one list to another.
    for (const list of document.querySelectorAll<HTMLSelectElement>('#home select'))
      list.selectedIndex = list.length - 1
  })
  const before = await chosen()
  await page.evaluate(() => {
    // `persisted` announces that the page is put aside whole, to come back as it was. The reset
    // after it is what the browser does to the form, and the choices have to outlast it.
    dispatchEvent(new PageTransitionEvent('pagehide', { persisted: true }))
    document.forms[0].reset()
  })
  expect(await chosen()).toEqual(before)
})

test('the language that was chosen stays, whatever a translator makes of the document’s', async ({ device, page }) => {
  await signUp(device, 'translated')
  await open(page, {}, '/?lang=en')
  // A translator writes its own language into the document. The page has to remember which one was
  // chosen, instead of asking the document again.
  await page.evaluate(() => {
    document.documentElement.lang = 'mr'
  })
  await page.click('#sound-toggle')
  expect(await page.getAttribute('#sound-toggle', 'title')).toBe('Turn sound on')
  await start(page)
  expect((await game(page)).settings).toMatchObject({ lang: 'en', topicLabel: 'All topics (mixed practice)' })
})

test('the page speaks its visitor’s language before its scripts have come', async ({ device, page }) => {
  await signUp(device, 'slow-line')
  await open(page, {}, '/?lang=en')
  const bring = await holdBack(page, '**/vondra-banks.js*')
  // `commit` returns as soon as the answer begins to arrive. Waiting for the whole document could
  // take for ever here, as one of its scripts is held back.
  await page.goto('/', { waitUntil: 'commit' })
  await expect.poll(() => page.textContent('#start')).toBe('Start game ▶')
  expect(await page.inputValue('#language')).toBe('en')
  const colour = () => page.locator('#start').evaluate(start => getComputedStyle(start).backgroundColor)
  // The colour of the button while it can't start anything. It has to change once the script is
  // there, and not before.
  const waiting = 'rgb(227, 235, 255)'
  await expect.poll(colour).toBe(waiting) // it would start nothing yet
  bring()
  await expect.poll(colour).not.toBe(waiting)
})

test('what is begun before the account is known says what it waits for', async ({ device, page }) => {
  await signUp(device, 'waiting')
  await open(page, {}, '/?lang=en')
  for (const [button, screen] of [
    ['#openLesson', '#lesson'],
    ['#start', '#game'],
  ]) {
    // The account is held back anew for each button, since the route of the round before lets
    // everything pass by now.
    const tellWhoPlays = await holdBack(page, '**/api/school/me')
    await page.reload({ waitUntil: 'domcontentloaded' })
    await page.click(button)
    await expect.poll(() => page.locator('#setupError').innerText()).toBe('Checking your sign-in…')
    // The press is remembered while the button is disabled. When the account is told, the screen
    // opens without a second one, the message goes and the button works again.
    expect(await page.isDisabled(button)).toBe(true)
    tellWhoPlays()
    await page.waitForSelector(`${screen}:not([hidden])`)
    expect(await page.textContent('#setupError')).toBe('')
    expect(await page.isDisabled(button)).toBe(false)
  }

  const tellWhoPlays = await holdBack(page, '**/api/school/me')
  await page.reload({ waitUntil: 'domcontentloaded' })
  await page.click('#testHeading')
  await page.click('#downloadTests')
  await expect.poll(() => page.locator('#testProgress').innerText()).toBe('Checking your sign-in…')
  // Another class takes back the wish for papers, together with the message that they are waited
  // for.
  await page.selectOption('#grade', '5')
  expect(await page.textContent('#testProgress'), 'no papers are wanted').toBe('')
  // A lesson is asked for and then tables are chosen, which have none. The wish has to end
  // quietly, without a lesson and without a message left behind.
  await page.press('#openLesson', 'Enter')
  await page.selectOption('#grade', 'tables')
  tellWhoPlays()
  await page.waitForSelector('#start:enabled')
  expect(await page.textContent('#setupError'), 'tables have no lesson').toBe('')
})

test('a game begins only for the child who started it', async ({ device, page }) => {
  await signUp(device, 'starter', 'Asha')
  await open(page)
  const tellWhoPlays = await holdBack(page, '**/api/school/me')
  await page.reload({ waitUntil: 'domcontentloaded' })
  await page.click('#start')
  // While the start of the first child waits, another account signs in on the same device. The
  // answer then names Bela, so the remembered start is void and the page stays at home.
  await signUp(device, 'came-meanwhile', 'Bela')
  tellWhoPlays()
  await expect.poll(() => page.textContent('#playerName')).toBe('Bela')
  await page.waitForSelector('#start:enabled')
  expect((await game(page)).screen).toBe('home')
  await start(page)
  expect((await game(page)).settings).toMatchObject({ student: 'Bela' })
})

test('without the scripts that tell who plays the form is there', async ({ device }) => {
  await signUp(device, 'untold')
  const page = await device.newPage()
  // Both scripts that could tell who plays are lost. The form must not wait for an answer that
  // can't come any more.
  await page.route(/\/(school-game|vondra)\.js/, route => route.abort())
  await page.goto('/')
  expect(await page.isVisible('#start')).toBe(true)
})

test('without the script of the accounts nobody who is signed in is told to sign in', async ({ device }) => {
  await signUp(device, 'unlinked')
  const page = await device.newPage()
  await page.route('**/school-game.js*', route => route.abort())
  await page.goto('/?lang=en')
  await page.click('#start')
  // The page can't know whether somebody is signed in, so it speaks of its own loading and doesn't
  // ask for a sign-in.
  await expect.poll(() => page.textContent('#setupError')).toBe('This page did not load completely.')
})

test('a teacher types who plays; without a name the game waits', async ({ device, page, site }) => {
  await site.school({ name: 'ज्ञान भारती', username: 'gyan', password: 'four kind words here' })
  await device.request.post('/api/school/login', { data: { identifier: 'gyan', password: 'four kind words here' } })
  await page.clock.install()
  await page.goto('/')
  await canPlay(page)
  await page.click('#start')
  await expect.poll(() => page.textContent('#setupError')).toContain('विद्यार्थी का नाम लिखें')
  // The focus goes to the field that lacks something, so that the teacher can type at once.
  expect(await page.evaluate(() => document.activeElement?.id)).toBe('studentName')
  const { y, height } = (await page.locator('#setupError').boundingBox()) ?? { y: -1, height: 0 }
  expect(y).toBeGreaterThan(0)
  expect(y + height, 'the reason is in sight').toBeLessThan(740)
  await page.fill('#studentName', '  आशा ')
  // A tab inside the code is refused, while the spaces around the name are simply cut off, as the
  // name in the settings shows below.
  await page.fill('#studentCode', '7\t7')
  await page.click('#start')
  await expect.poll(() => page.textContent('#setupError')).toContain('विद्यार्थी कोड')
  await page.fill('#studentCode', '7')
  await page.selectOption('#quizSeconds', '90')
  await start(page)
  expect((await game(page)).settings.student).toBe('आशा')
  // Leaving a running game asks first. The answer is yes from here on, also for the restart below.
  page.on('dialog', dialog => dialog.accept())
  await page.click('#gameBack')
  expect((await game(page)).screen).toBe('home')

  await start(page)
  // The field is hidden during a game, so `fill` would wait for it in vain; its value is set
  // directly. Without a name the restart leads back to the form.
  await page.evaluate(() => Object.assign(document.querySelector('#studentName') as object, { value: '' }))
  await page.click('#gameRestart')
  await page.waitForSelector('#home:not([hidden])')
  const { timeRemaining } = await game(page)
  // A clock that went on behind the form would use up the 90 seconds of the question here.
  await page.clock.fastForward(90_000)
  expect((await game(page)).timeRemaining, 'the clock rests behind the form').toBe(timeRemaining)
})

test('a lesson explains first and leads into practice of its topic', async ({ device, page }) => {
  await signUp(device, 'learner')
  await open(page, { grade: '2' })
  await page.click('#openLesson')
  await page.waitForSelector('#lesson:not([hidden])')
  await expectAccessible(page)
  await page.setViewportSize({ width: 1536, height: 730 })
  // Without a box the height of 730 fails the check below.
  const { y, height } = (await page.locator('#lessonPlay').boundingBox()) ?? { y: 0, height: 730 }
  expect(y + height, 'the way on is in sight').toBeLessThan(730)
  await page.click('#lessonPlay')
  await page.waitForSelector('#game:not([hidden])')
  const { questions, settings } = await game(page)
  // The game takes over the topic of the lesson instead of mixing all of them, and still has to
  // have more than five different questions among its ten.
  expect(settings.topic).not.toBe('all')
  expect(new Set(questions.map(({ q }) => q)).size).toBeGreaterThan(5)
})

test.for([
  ['17', 'rv4-ex-3-3-1', 'Read the given information and work one step at a time.', 0], // its rule is its name
  ['23', 'rv4-decimal-add', 'Line up the decimal points before adding.', 1], // its tip is its rule
] as const)(
  'a lesson says nothing twice: chapter %s, %s',
  async ([chapter, topic, advice, rules], { device, page }) => {
    await signUp(device, `chapter${chapter}`)
    await open(page, { grade: '4', chapter, topic }, '/english')
    await page.click('#openLesson')
    await page.waitForSelector('#lesson:not([hidden])')
    expect(await page.innerText('#lessonText')).toBe(advice)
    // The heading is counted, so the rule stands there as often as the row says: not at all where
    // it would repeat the name, and once where the tip would repeat it.
    expect(await page.locator('#lesson').getByText('Rule / formula').count()).toBe(rules)
  },
)

test('written practice shows a task, its other language and its solution', async ({ device, page }) => {
  await signUp(device, 'writer')
  await open(page, { grade: '1', chapter: '5' })
  await openTasks(page)
  await page.press('#nextActivity', 'Enter')
  const task = await page.textContent('#activityPrompt')
  expect(task).toMatch(/[\u0900-\u097f]/)
  expect(await page.isVisible('#activitySolution')).toBe(false)
  await page.press('#activityReveal', 'Enter')
  expect(await page.isVisible('#activitySolution')).toBe(true)
  await page.press('#activityTranslate', 'Enter')
  // Printable ASCII and a few signs, with the no-break space and the word joiner that hold
  // formulas together. A single Devanagari letter would fail it.
  expect(await page.textContent('#activityPrompt')).toMatch(/^[\x20-\x7e’₹×−\u00a0\u2060]+$/)
  // The page turns to English while the task shows its translation. The task stays in the language
  // that isn't the page's, which is now Hindi, so the first text is back.
  await page.selectOption('#language', 'en')
  expect(await page.textContent('#activityPrompt'), 'still the other language').toBe(task)
  await expectAccessible(page)
  await page.press('#nextActivity', 'Enter')
  expect(await page.textContent('#activityPrompt')).not.toBe(task)
  await page.selectOption('#grade', 'tables')
  expect(await page.isVisible('#writtenPractice')).toBe(false)
})

/** Opens the game as on a slow line: what a page fetches after its form comes only when it is brought. */
async function openEarly(page: Page, choices: Record<string, string>) {
  // The order matters: requests are held before the page loads, and the papers are replaced after
  // it, since a new page would forget the replacement.
  const bring = await holdBack(page, isLater)
  await open(page, choices)
  await notePapers(page)
  return bring
}
/** What the papers are asked for is enough here; making them takes long. This comes when the page's own script does. */
const notePapers = (page: Page) =>
  page.evaluate(() => {
    // Takes the place of the real download and notes on the body which papers were asked for, and
    // with which seed. `papersAsked` reads the first of them, and the test of the keys reads both
    // kinds of marks through the same element.
    const download = async ({ paperFormat, seed }: { paperFormat: string; seed: number }) => {
      document.body.dataset.papers = paperFormat
      document.body.dataset.set = String(seed)
      for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame) // a disabled button loses the focus
      return { papers: [], printing: '' }
    }
    // The page may already have its script for papers or still wait for it. Until that script
    // assigns its object the getter gives `undefined`, as if nothing were there; afterwards it
    // gives `download` from above, and the script's own object is left aside.
    let isThere = Boolean(globalThis.VondraTests)
    const come = () => {
      isThere = true
    }
    Object.defineProperty(globalThis, 'VondraTests', { get: () => (isThere ? { download } : undefined), set: come })
  })
/** Without the last of the examples, which has to wait for those before it. */
const isLater = /\/(coverage|figures-(junior|middle|senior)|vondra-formula-examples|vondra-(pdf|tests)\b)[\w-]*\.js/
const papersAsked = (page: Page) => page.getAttribute('body', 'data-papers')

test('what is asked for before it has come says so, and comes without being asked again', async ({ device, page }) => {
  await signUp(device, 'early')
  let bring = await openEarly(page, { grade: '10' })
  await start(page)
  await page.click('#guideOpen')
  expect(await page.textContent('#guideSteps')).toBe('उदाहरण लोड हो रहे हैं…')
  await expectAccessible(page)
  bring()
  await expect.poll(() => page.locator('#guideTabs button').count()).toBe(5)

  // The routes of the first visit are still set but let everything pass. The new one is asked
  // first and holds the scripts again.
  bring = await openEarly(page, { grade: '10' })
  await page.click('#writtenHeading')
  expect(await page.textContent('#activityStatus')).toBe('प्रश्न लोड हो रहे हैं…')
  expect(await page.isVisible('#nextActivity')).toBe(false)
  await page.click('#testHeading')
  await page.selectOption('#paperFormat', 'written')
  await page.click('#downloadTests')
  await expect.poll(() => page.textContent('#testProgress')).toBe('प्रश्न लोड हो रहे हैं…')
  expect(await papersAsked(page)).toBe(null)
  bring()
  // The papers are asked for with the format that was chosen before the scripts came, without
  // another click.
  await expect.poll(() => papersAsked(page)).toBe('written')
  await page.press('#nextActivity:enabled', 'Enter')
  expect(await page.isVisible('#activityPrompt')).toBe(true)

  bring = await openEarly(page, { grade: '10' })
  await page.click('#testHeading')
  await page.click('#downloadTests')
  await expect.poll(() => page.textContent('#testProgress')).toBe('प्रश्न लोड हो रहे हैं…')
  bring()
  // With no format chosen the form's own choice counts, which is `choice`.
  await expect.poll(() => papersAsked(page)).toBe('choice')
})

test('what was asked for too early is forgotten when something else comes up', async ({ device, page }) => {
  await signUp(device, 'moved-on')
  const bring = await openEarly(page, { grade: '10' })
  await page.click('#testHeading')
  await page.selectOption('#paperFormat', 'mixed')
  await page.emulateMedia({ reducedMotion: 'reduce' })
  // Two ways to turn to something else: another chapter and a game. Either has to take back the
  // wish for papers at once, before the scripts arrive.
  for (const goOn of [() => page.selectOption('#chapter', '2'), () => start(page)]) {
    // Puts the lower edge of the button exactly on that of the window, so a message below it is
    // out of sight unless the page scrolls to it.
    await page.$eval('#downloadTests', button => scrollBy(0, button.getBoundingClientRect().bottom - innerHeight))
    await page.press('#downloadTests', 'Enter')
    await expect.poll(() => page.textContent('#testProgress')).toBe('प्रश्न लोड हो रहे हैं…')
    const below = await page.$eval('#testProgress', told => told.getBoundingClientRect().bottom - innerHeight)
    expect(below, 'in sight').toBeLessThanOrEqual(0)
    await goOn()
    expect(await page.textContent('#testProgress')).toBe('')
  }
  await page.click('#guideOpen')
  await page.click('#guideClose')
  bring()
  await page.waitForLoadState('load')
  // The status of the written work is empty once its tasks are there. If anything were still
  // remembered, it would have come up by then: the guide was closed and the papers were given up.
  await page.waitForFunction(() => document.querySelector('#activityStatus')?.textContent === '')
  expect(await page.isVisible('#guideOverlay')).toBe(false)
  expect(await papersAsked(page)).toBe(null)

  // The same when the wait is for the account and not for scripts.
  const tellWhoPlays = await holdBack(page, '**/api/school/me')
  await page.goto('/', { waitUntil: 'domcontentloaded' })
  await notePapers(page)
  await page.click('#testHeading')
  await page.click('#downloadTests')
  await page.selectOption('#chapter', '3')
  tellWhoPlays()
  await canPlay(page)
  await expect.poll(() => page.isEnabled('#downloadTests')).toBe(true)
  expect(await papersAsked(page)).toBe(null)
})

test('a teacher reads which papers a key belongs to, and when papers are the old ones', async ({ device, page }) => {
  await signUp(device, 'two-tests')
  const told = (text: string | RegExp) => expect.poll(() => page.textContent('#testProgress')).toMatch(text)
  const setMade = () => page.getAttribute('body', 'data-set')
  const openPapers = async () => {
    await open(page, { grade: '10' }, '/?lang=en')
    await notePapers(page)
    await page.click('#testHeading')
  }
  await openPapers()
  await page.press('#downloadTests', 'Enter')
  await told(/for 1 student\(s\)\.$/)
  // The button is disabled while papers are made and loses the focus by that; it has to get it
  // back, so that the next Tab leads to the button for the key.
  await expect.poll(() => page.evaluate(() => document.activeElement?.id)).toBe('downloadTests')
  await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  await told('for these same papers')
  await page.press('#downloadTests', 'Enter')
  await told('the same papers as last time')
  // One paper more, for a child who was ill, and the first ones are forgotten.
  await page.fill('#testStudentCount', '2')
  await told(/^$/)
  await page.press('#downloadTests', 'Enter')
  await told(/for 2 student\(s\)\.$/)
  await page.fill('#testStudentCount', '1')
  // The number of students has changed since the last papers, so the key can't belong to them. It
  // makes a new set, and the message has to name it.
  await page.press('#downloadAnswerKey', 'Enter')
  await told('for the new papers of set')
  const set = await setMade()
  await told(`for the new papers of set ${set}, not for older ones`)
  await page.press('#downloadTests', 'Enter')
  await told(/for 1 student\(s\)\.$/)
  // Papers that are asked for after such a key are those of its set, which the same seed shows.
  expect(await setMade(), 'the key’s own papers').toBe(set)

  // Another language, or a page loaded anew, cuts the tie to the papers made before. A key is then
  // again one for new papers, in whichever language the page speaks.
  for (const change of [() => page.selectOption('#language', 'hi'), openPapers]) {
    await change()
    await told(/^$/)
    await page.press('#downloadAnswerKey', 'Enter')
    await told(/for the new papers of set|के नए प्रश्नपत्रों की है/)
  }
  await page.press('#testClear', 'Enter')
  await told(/^$/)
  await expectAccessible(page)
})

test('a script that is lost takes nothing else with it, nor does a font or a picture that never comes', async ({
  device,
}) => {
  await signUp(device, 'unlucky')
  const page = await device.newPage()
  // A handler that does nothing leaves the request open for ever, unlike `abort`, which fails it
  // at once.
  await page.route(/\.(woff2|svg)/, () => {})
  await page.route(/coverage-middle|vondra-examples/, route => route.abort())
  const bring = await openEarly(page, { grade: '7' })
  await page.click('#testHeading')
  await page.selectOption('#paperFormat', 'mixed')
  await page.click('#downloadTests')
  await page.press('#writtenHeading', 'Enter')
  bring()
  // Class 7 needs one of the lost scripts. Papers and written work have to say so instead of
  // waiting on, and no papers may be asked for.
  await expect.poll(() => page.textContent('#testProgress')).toMatch(/लोड नहीं हुए/)
  expect(await papersAsked(page)).toBe(null)
  expect(await page.textContent('#activityStatus')).toMatch(/लोड नहीं हुए/)
  // Class 5 doesn't need that script, so its tasks and its guide work as if nothing were lost.
  await page.selectOption('#grade', '5')
  await page.click('#nextActivity')
  await start(page)
  await page.click('#guideOpen')
  expect(await page.textContent('#guideSteps')).not.toContain('लोड')

  await page.route(/vondra-tests/, route => route.abort())
  await open(page)
  await page.click('#testHeading')
  await page.click('#downloadTests')
  await expect.poll(() => page.textContent('#testProgress')).toMatch(/लोड नहीं हुए/)
})

test('without the drawing of formulas, texts stand as they were typed, and only papers refuse', async ({ device }) => {
  await signUp(device, 'plain-reader')
  // Set for the whole device, so it also holds for the page of results that is visited at the end.
  await device.route('**/formulas.js*', route => route.abort())
  const page = await device.newPage()
  await open(page, { grade: '8' })
  await page.click('#testHeading')
  await page.press('#downloadTests', 'Enter') // a tap would stand where the next one does, and make it a double one
  await expect.poll(() => page.textContent('#testProgress')).toMatch(/पेज दोबारा खोलें/)
  await start(page)
  const { question } = await game(page)
  // The question stands exactly as the data has it, since nothing typesets it.
  expect(await page.textContent('#question')).toBe(question.q)
  await answer(page)
  expect(await page.textContent('#score')).toBe('स्कोर: 1')

  // A tag and an entity stand in the question. Both have to be seen letter by letter: if the text
  // were taken for markup, the tag would vanish and the entity turn into a single sign.
  const wrong = [{ question: 'x^2 <b> 9 &amp; 3', chosen: '1', correct: '2', why: '' }]
  const sent = await device.request.post('/api/school/attempts', { data: finishedGame({ wrong }) })
  expect(sent.status()).toBe(200)
  await page.goto('/student')
  await page.click('#attempts-list button')
  await expect.poll(() => page.textContent('#wrong-list')).toContain('x^2 <b> 9 &amp; 3')
})

test('a teacher makes papers and their key, once online and then without a connection', async ({
  keeper: device,
  site,
}) => {
  await site.school({ name: 'ज्ञान भारती', username: 'papers', password: 'four kind words here' })
  await device.request.post('/api/school/login', { data: { identifier: 'papers', password: 'four kind words here' } })
  const page = await device.newPage()
  await page.goto('/?lang=en')
  await canPlay(page)
  await isKept(page)
  await page.selectOption('#grade', '4')
  await page.selectOption('#chapter', '2')
  await page.press('#testHeading', 'Enter')
  // The chapter of the form is already ticked for the papers when their part opens.
  expect(await page.locator('#testChapters input:checked').count()).toBe(1)
  await page.fill('#testStudentCount', '0')
  await page.click('#downloadTests')
  await expect.poll(() => page.textContent('#testProgress')).toContain('whole numbers from 1 to 100')
  await page.fill('#testStudentCount', '3')
  // Nobody can read the questions of a finished file, so the page keeps what it writes there.
  await page.evaluate(() => {
    const writer = globalThis.VondraPDF as PaperPdf
    // Notes the papers and then calls the writer as before, so the files are still real ones. A
    // copy of the object takes the writer's place; its other members stay.
    const create: PaperPdf['create'] = (bundle, options) => {
      Object.assign(globalThis, { written: bundle.papers })
      return writer.create(bundle, options)
    }
    globalThis.VondraPDF = { ...writer, create }
  })
  const save = async (button: string) => {
    // The wait for the file begins before the click, or a quick download could be missed.
    const [file] = await Promise.all([page.waitForEvent('download'), page.click(button)])
    const papers = await page.evaluate(() => (globalThis as unknown as { written: TestBundle['papers'] }).written)
    return { name: file.suggestedFilename(), papers }
  }
  const tests = await save('#downloadTests')
  expect(tests.name).toBe('vondra-class-4-chapters-2-normal-en-3-students.pdf')
  await expect.poll(() => page.getAttribute('#testProgress', 'data-kind')).toBe('saved')
  expect(await page.isEnabled('#start')).toBe(true)
  // The key is made without a connection, from what the page has kept. The papers themselves are
  // compared, not just the names of the files.
  await device.setOffline(true)
  const key = await save('#downloadAnswerKey')
  expect(key.name).toBe('vondra-class-4-chapters-2-normal-en-3-students-answer-key.pdf')
  expect(key.papers, 'the key answers the very papers that were made before it').toEqual(tests.papers)
  await expect.poll(() => page.textContent('#testProgress')).toContain('these same papers')

  await page.selectOption('#paperFormat', 'written')
  const others = await save('#downloadTests')
  await expect.poll(() => page.textContent('#testProgress')).toContain('Each paper has only 4 different questions.')
  expect(others.papers[0].questions, 'another choice makes new papers').not.toEqual(tests.papers[0].questions)
})

test('without its questions the page says so, and keeps what was chosen before', async ({ device }) => {
  await signUp(device, 'patient')
  const page = await device.newPage()
  await open(page, { grade: '3' })
  await start(page)
  const choices = () =>
    page.evaluate(() => localStorage[Object.keys(localStorage).find(key => /settings/.test(key)) ?? ''])
  const before = await choices()
  // One script is missing at a time; the route is taken away again before the next round.
  for (const lost of ['vondra-content', 'vondra-banks']) {
    await page.route(`**/${lost}.js*`, route => route.abort())
    await page.goto('/')
    await canPlay(page)
    expect(await page.textContent('#setupError')).toBe('Game content could not load. Please reload.')
    for (const button of ['#start', '#openLesson']) {
      // The old message is removed first, so the one that is found afterwards was written by this
      // very press.
      await page.evaluate(() => document.querySelector('#setupError')?.replaceChildren())
      await page.click(button)
      await expect.poll(() => page.textContent('#setupError')).toMatch(/Game content could not load. Please reload.$/)
    }
    expect(await choices()).toBe(before)
    await page.unroute(`**/${lost}.js*`)
  }
})

test('a board that is unknown here, or lacks its books, gives way to NCERT', async ({ device }) => {
  await signUp(device, 'moved-here')
  const page = await device.newPage()
  const offered = () => page.$$eval('#syllabus option:enabled', options => options.map(option => option.textContent))
  // Each row has the board that the device remembers and the names that are then offered. In the
  // first round the board is unknown. From the second on the script with the other boards is
  // blocked, so Haryana can't be had and NCERT alone is left.
  for (const [kept, names] of [
    ['elsewhere', ['CBSE (NCERT)', 'Haryana Board', 'Brisca · original Class 1']],
    ['haryana', ['NCERT']],
  ] as const) {
    await page.addInitScript(board => localStorage.setItem('vondra:syllabus', JSON.stringify(board)), kept)
    await open(page, { grade: '12' }, '/?lang=en')
    expect(await offered()).toEqual(names)
    expect(await page.inputValue('#syllabus')).toBe('ncert')
    expect(await page.textContent('#syllabusNote')).toMatch(/^NCERT textbooks/)
    await page.route('**/vondra-syllabuses.js*', route => route.abort())
  }
})

test('inside the app, papers go to the app as long as it can take them', async ({ device, page }) => {
  await signUp(device, 'in-the-app')
  await open(page)
  await page.waitForFunction(() => globalThis.VondraTests)
  const handOver = (size: number, request: object = {}) =>
    outcomeOf(
      page,
      async ([size, request]) => {
        const taken: string[] = []
        // Eight letters of base64 hold six bytes, enough for the five that are compared: they tell
        // a PDF from a ZIP without decoding the whole file.
        const take = (name: string, content: string) => taken.push(`${name} ${atob(content.slice(0, 8)).slice(0, 5)}`)
        globalThis.AndroidDownloads = { savePdf: take, saveZip: take }
        // The five letters and the filling together have exactly `size` bytes, so the limit can be
        // met to the byte.
        const create = async () => new Blob(['%PDF-', new Uint8Array(size - 5)])
        Object.assign(globalThis, { VondraPDF: { create } })
        const choice = { grade: 2, lang: 'en', count: 5, ...request } as const
        // Gives either what the app has taken or the text of the error, so one comparison serves
        // for both ends.
        return globalThis.VondraTests?.download(choice).then(() => taken.join(), String)
      },
      [size, request] as const,
    )
  // 30 * 1024 * 1024 = 31,457,280 bytes still go to the app; one byte more is refused with a
  // reason.
  const limit = 30 * 1024 * 1024
  expect(await handOver(limit)).toMatch(/-en-1-student\.pdf %PDF-$/)
  expect(await handOver(limit + 1)).toBe('Error: The file exceeds 30 MB. Choose fewer students or questions.')
  expect(await handOver(5, { format: 'zip', answerKey: true })).toMatch(/-en-1-student\.zip PK/)
})
