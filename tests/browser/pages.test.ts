/*
 * Opens each of the site's pages on a narrow screen, then looks at what only a browser can show:
 * forced colours, scrolling, the order of requests and the files that a service worker keeps. The
 * worker tests use the `keeper` device and share three helpers: `release` reads the names of the
 * stores once a worker controls the page, `offerNext` serves an altered worker at its own address,
 * and `keepRelease` registers a worker and reports its final state. `meddle` lets a test answer in
 * the site's place until the function it returns is called.
 */
import type { ServerResponse } from 'node:http'
import type { Page, Route } from 'playwright-core'
import { describe, expect } from 'vitest'
import { pages } from '../../src/game/scripts'
import { outcomeOf } from '../../tools/browser'
import type { Site } from '../../tools/site'
import { expectAccessible, meddle, password, sendFilterPage, sendPart, signIn, signUp, test } from './visit'

test.beforeAll(async ({ site }) => {
  await site.school({ name: 'Neem School', username: 'neem', password })
  await site.owner('neem')
})

/**
 * These templates need an account first. A learner's username comes from the file name up to its
 * first character that is not a letter, digit or underscore: `student-en.html` would give
 * `learner-student`.
 */
const forLearners = ['game.html', 'student.html']
const forSchools = ['students.html', 'results.html', 'owner.html']

describe.each(pages)('$file', ({ file, template, lang }) => {
  test('opens without an error and fits a narrow phone', async ({ device, page }) => {
    // A page leads everyone else away.
    if (forLearners.includes(template)) await signUp(device, `learner-${file.replace(/\W.*/, '')}`)
    if (forSchools.includes(template)) await signIn(device, 'neem')
    await page.setViewportSize({ width: 320, height: 640 })
    await page.goto(file)
    expect(await page.getAttribute('html', 'lang')).toBe(lang)
    expect(await page.evaluate(() => document.documentElement.translate)).toBe(false)
    // Anything that sticks out to the side would make this wider than the 320 pixels of the
    // screen.
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(320)
    // Polled, because a font may arrive after the page has loaded.
    await expect.poll(() => page.evaluate(() => document.fonts.check('700 20px "Baloo 2"'))).toBe(true)
    await expectAccessible(page)
  })
})

test('with high contrast, what is chosen stands out', async ({ device, page }) => {
  await signUp(device, 'chooser')
  await page.emulateMedia({ forcedColors: 'active' })
  const background = (selector: string) =>
    page
      .locator(selector)
      .first()
      .evaluate(element => getComputedStyle(element).backgroundColor)
  await page.goto('/')
  // Puts in one chosen and one other tab, so the comparison doesn't depend on which tabs the game
  // would show.
  await page.evaluate(() => {
    const tabs = document.querySelector('#guideTabs')
    if (tabs) tabs.innerHTML = '<button aria-selected="true">1</button><button aria-selected="false">2</button>'
  })
  const chosen = await background('#guideTabs > [aria-selected="true"]')
  expect(chosen).not.toBe(await background('#guideTabs > [aria-selected="false"]'))
  await page.goto('/earlier-app/')
  expect(await background('.outline[aria-pressed="true"]')).toBe(chosen)
  expect(await background('nav > [aria-current]')).toBe(chosen)
})

test('with high contrast, drawings keep the paper that their dark lines need', async ({ device, page }) => {
  await signUp(device, 'drawer')
  await page.emulateMedia({ forcedColors: 'active', colorScheme: 'dark' })
  await page.goto('/')
  const paper = await page.$eval('#questionFigure', figure => getComputedStyle(figure).backgroundColor)
  expect(paper).toBe('rgb(246, 249, 255)')
})

test('a browser that darkens pages leaves the colours of drawings as they are', async ({ page }) => {
  await page.goto('/download')
  // The keyword `only` in `color-scheme` tells a browser not to darken the page by itself.
  expect(await page.$eval('html', html => getComputedStyle(html).colorScheme)).toMatch(/only/)
})

test('on a phone, the chapters for papers show that more of them follow', async ({ device, page }) => {
  await signUp(device, 'chapters')
  await page.goto('/')
  await page.click('#testHeading')
  for (let grade = 1; grade <= 12; grade++) {
    await page.selectOption('#grade', String(grade))
    const shown = await page.$eval('#testChapters', list => {
      const end = list.getBoundingClientRect().bottom
      // Finds the first row that reaches below the list and tells how much of it is in sight: a
      // row 40 pixels high that starts 20 above the end gives 0.5. Without such a row the result
      // is undefined, and the comparisons below fail as well.
      const last = [...list.children].map(row => row.getBoundingClientRect()).find(({ bottom }) => bottom > end)
      return last && (end - last.top) / last.height
    })
    expect(shown, `class ${grade}`).toBeGreaterThan(0.4)
    expect(shown, `class ${grade}`).toBeLessThan(0.8)
  }
  const belowFocus = await page.$$eval('#testChapters input', boxes =>
    boxes.map(box => {
      // Focus scrolls the box into view, so the distance to the lower edge is measured where a
      // keyboard user would meet it.
      box.focus()
      const list = box.closest('#testChapters') as Element
      return list.getBoundingClientRect().bottom - box.getBoundingClientRect().bottom
    }),
  )
  expect(Math.min(...belowFocus), 'the keyboard reaches none that is faded out').toBeGreaterThan(30)
})

test('the game fetches no font before its form can be used', async ({ device, page }) => {
  await signUp(device, 'early')
  let lastScript: Route | undefined
  // The route is neither continued nor answered here, so the script stays out until the test lets
  // it go.
  await page.route('**/vondra.js?*', route => {
    lastScript = route
  })
  const fonts: string[] = []
  page.on('request', request => request.resourceType() === 'font' && fonts.push(request.url()))
  // Waiting for the load event would never end while the script is held back.
  await page.goto('/', { waitUntil: 'commit' })
  await page.waitForFunction(() => globalThis.SchoolGame) // the script before the last has run
  await page.screenshot() // so the page has been drawn
  expect(fonts).toEqual([])
  await lastScript?.continue()
  await expect.poll(() => fonts).not.toEqual([])
})

/** Waits until the device keeps the game, and tells under which release. */
const release = (page: Page) =>
  outcomeOf(page, async () => {
    await navigator.serviceWorker.ready
    // A ready worker is active but need not control this page yet, and only a controlled page gets
    // its files from the worker.
    while (!navigator.serviceWorker.controller) await new Promise(done => setTimeout(done, 20))
    // Two stores give two names with a comma between them, so a wait for `lumora-next` alone also
    // waits until the old store is gone.
    return (await caches.keys()).join()
  })

/** At an address of its own, the site has the worker of a next release. */
async function offerNext(site: Site, release: string) {
  const worker = await (await fetch(`${site.address}/sw.js`)).text()
  // With a release `lumora-abc`, the first `abc` in the worker becomes `next`, and its store is
  // then called `lumora-next`.
  const next = worker.replace(release.replace('lumora-', ''), 'next')
  return meddle(site, (address, response) => {
    if (address === '/sw.js?next') response.writeHead(200, { 'content-type': 'text/javascript' }).end(next)
    // True once the line above has answered; otherwise the request goes on to the site.
    return response.writableEnded
  })
}

/** Has the device keep the release of a worker, and tells what became of it. */
const keepRelease = (page: Page, script: string) =>
  outcomeOf(
    page,
    async script => {
      const registration = await navigator.serviceWorker.register(script)
      // The newest worker comes first: one that is still installing, then one that waits, then the
      // active one. A failed installation ends as `redundant`.
      const next = registration.installing ?? registration.waiting ?? registration.active
      while (next && !/activated|redundant/.test(next.state)) await new Promise(done => setTimeout(done, 20))
      return next?.state
    },
    script,
  )

test('a second visit asks for no page, and a new release takes the place of the old one', async ({
  keeper: device,
  site,
}) => {
  const page = await device.newPage()
  await signUp(device, 'again')
  await page.goto('/', { waitUntil: 'networkidle' })
  const first = await release(page)
  // Emptied only once the device keeps the game, so the log holds just what the later visits ask
  // for. Calls to the service and for the worker itself are let through below.
  site.log.length = 0
  await page.goto('/english', { waitUntil: 'networkidle' })
  await page.goto('/?lang=hi', { waitUntil: 'networkidle' })
  expect(site.log.filter(line => !/ \/(api\/|sw\.js)/.test(line))).toEqual([])

  await offerNext(site, first)
  await outcomeOf(page, () => navigator.serviceWorker.register('/sw.js?next'))
  await expect.poll(() => release(page)).toBe('lumora-next')
})

test('a release is kept only when each of its files is what was sent, whatever the line adds or leaves out', async ({
  keeper: device,
  site,
}) => {
  const page = await device.newPage()
  await signUp(device, 'cut-off')
  const { body } = await site.server.inject('/')
  const { body: script } = await site.server.inject('/vondra-brisca.js')
  // While this is true, three files are spoilt in different ways: one is cut short, one is
  // replaced by a filter's page and one is redirected. The added comment and the trimmed end stay
  // in both rounds, and must not stop the release from being kept.
  let isBad = true
  const stop = meddle(site, (address, response) => {
    if (address === '/') response.writeHead(200, { 'content-type': 'text/html' }).end(`${body}<!-- checked -->`)
    if (address.startsWith('/vondra-brisca.js')) response.writeHead(200).end(script.trimEnd())
    if (isBad && address.startsWith('/vondra-banks.js')) return sendPart(response)
    if (isBad && address.startsWith('/fonts/hindi')) return sendFilterPage(response)
    if (isBad && address === '/english') response.writeHead(302, { location: '/download-en.html' }).end()
    return response.writableEnded
  })
  await page.goto('/')
  expect(await keepRelease(page, '/sw.js')).toBe('redundant')
  isBad = false
  expect(await keepRelease(page, '/sw.js')).toBe('activated')
  // The site sends its own files again from here, so the added comment found below can only come
  // from the device's store.
  stop()
  await page.reload()
  expect(await page.evaluate(() => Boolean(globalThis.VondraContent))).toBe(true)
  expect(await outcomeOf(page, async () => (await fetch('/')).text())).toContain('<!-- checked -->')
})

test('a release without room leaves nothing behind, and the game that was there plays on', async ({
  keeper: device,
  site,
}) => {
  const page = await device.newPage()
  await signUp(device, 'full-phone')
  await page.goto('/')
  const first = await release(page)
  await offerNext(site, first)
  const stores = () => outcomeOf(page, () => caches.keys())
  const keepNext = () => keepRelease(page, '/sw.js?next')
  const phone = await device.newCDPSession(page)
  // Sets how many bytes the site may store; without a number the limit is lifted.
  const leaveRoom = (quotaSize?: number) =>
    phone.send('Storage.overrideQuotaForOrigin', { origin: site.address, quotaSize })
  const [early, late] = ['/sounds/finish.wav', '/english']

  // Otherwise the browser's own cache could supply the sound, and the broken line would go
  // unnoticed.
  await phone.send('Network.clearBrowserCache')
  const mend = meddle(site, (address, response) => address === early && Boolean(response.destroy()))
  expect(await keepNext()).toBe('redundant')
  // A broken line leaves the unfinished store in place, whereas the attempts without room below
  // must remove it.
  expect(await stores(), 'the line broke off').toEqual([first, 'lumora-next'])
  mend()

  await leaveRoom(1000)
  expect(await keepNext()).toBe('redundant')
  expect(await stores(), 'no room from the start').toEqual([first])

  await leaveRoom()
  const held: ServerResponse[] = []
  const isHeld = new Promise<void>(hold => {
    meddle(site, (address, response) => {
      // Only the first request for this file is held; a later one goes to the site.
      if (address !== late || held.length) return false
      hold(void held.push(response))
      return true
    })
  })
  // Not awaited yet: the installation must be under way and stuck at the held file before the room
  // shrinks, and only then does the answer arrive.
  const outcome = keepNext()
  await isHeld
  await leaveRoom(1000)
  held[0].writeHead(200, { 'content-type': 'text/html' }).end((await site.server.inject(late)).body)
  expect(await outcome).toBe('redundant')
  expect(await stores(), 'other files took the room').toEqual([first])

  await leaveRoom()
  expect(await keepNext()).toBe('activated')
  await leaveRoom(1000)
  const [worker] = device.serviceWorkers().slice(-1)
  const papers = worker.evaluate(() => {
    // The made-up event stands for a message from a page. Its `waitUntil` hands the worker's
    // promise to the test, so a failure inside the worker reaches the expectation below.
    const message = Object.assign(new Event('message'), { waitUntil: (work: Promise<unknown>) => (kept = work) })
    let kept: Promise<unknown> | undefined
    dispatchEvent(message)
    return kept
  })
  await expect(papers).rejects.toThrow('room')
  expect(await outcomeOf(page, async () => Boolean(await caches.match('/'))), 'without room for papers').toBe(true)
})

test('without a connection, a page that the device lacks says so, and opens once there is one', async ({
  keeper: device,
  site,
}) => {
  const page = await device.newPage()
  await signUp(device, 'cut-off-later')
  await page.goto('/')
  // The line may be cut only when the device keeps the game, or there would be no worker to show
  // the notice.
  await release(page)
  const connect = meddle(site, (_, response) => Boolean(response.destroy()))
  await page.goto('/school?lang=hi')
  expect(await page.textContent('h1')).toBe('इस पेज के लिए इंटरनेट चाहिए')
  // A picture that failed to load has a width of 0, so this shows that it came from the device.
  expect(await page.$eval('img', lamp => (lamp as HTMLImageElement).naturalWidth)).toBeGreaterThan(0)
  connect()
  await page.click('.button')
  await page.waitForSelector('#schoolName')
  expect(page.url()).toBe(`${site.address}/school?lang=hi`)
})
