/*
 * Builds a second release with some shared names changed, then swaps the running server between
 * the two while pages stay open. Both releases use the same address and data folder, so accounts,
 * kept files and workers carry over. Each test starts a release, opens the game and the results
 * through `open`, swaps with `release`, and reads what `makePapers` and `makeReport` end with.
 * Every case runs in both directions.
 */
import { execFile, spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { promisify } from 'node:util'
import type { BrowserContext, Page, Route } from 'playwright-core'
import { afterAll, beforeAll, describe, expect } from 'vitest'
import { openSchool } from '../../service/commands/school'
import { openStore } from '../../service/school/store'
import { identityKey } from '../../src/common/storage'
import { outcomeOf } from '../../tools/browser'
import { finishedGame } from '../../tools/site'
import { copySources } from '../sources'
import { canPlay, handleNext, password, signIn, test as visit } from './visit'

// Pages stay open and devices keep files while the site moves to another release, or back.

const folder = await mkdtemp(join(tmpdir(), 'lumora-'))
/**
 * Lies inside the temporary folder, so removing that one at the end takes the build along.
 */
const next = join(folder, 'next')
const today = resolve('.')

/** Names that scripts share with what they read: nothing of one release fits the other. */
const renamed = { VONDRA_PDF_FONTS: 'NEXT_PDF_FONTS', setupError: 'nextError' }

/** Builds another release beside this one. */
async function buildNext() {
  await copySources(next)
  for (const name of await readdir(next, { recursive: true })) {
    // Only sources that end up in pages and their tools are changed; the service stays as it is in
    // both releases.
    if (!/^(src|tools)\/.*\.(ts|html|css)$/.test(name)) continue
    const text = await readFile(join(next, name), 'utf8')
    const changed = Object.entries(renamed).reduce((all, [from, to]) => all.replaceAll(from, to), text)
    if (changed !== text) await writeFile(join(next, name), changed)
  }
  await promisify(execFile)('node', ['tools/run.mjs', 'tools/build.ts'], { cwd: next })
}

/**
 * Derived from the process, so that two runs side by side seldom meet: process 4321 gives 30321.
 * It stays the same for both releases, because a browser ties storage and workers to the address,
 * port included.
 */
const port = 30_000 + (process.pid % 2000)
const address = `http://localhost:${port}`
let stop = async () => {}

/** Puts a release in the place of the one that runs. */
async function release(site: string) {
  // The old server must have exited before the new one can take its port.
  await stop()
  const env = { ...process.env, DATA_DIR: folder, PORT: String(port) }
  const server = spawn('node', ['tools/run.mjs', 'service/main.ts'], { cwd: site, env })
  // Listened for from the start, so `stop` also returns when the server has ended already, as when
  // a test stops it and the next one calls `release`.
  const exit = once(server, 'exit')
  stop = async () => {
    server.kill()
    await exit
  }
  // The first output is taken as the sign that the server is ready.
  await once(server.stdout, 'data')
}

beforeAll(async () => {
  await buildNext()
  const store = openStore(folder)
  await openSchool(store, { name: 'Neem School', username: 'neem', password })
  // Closed before a server opens the same folder.
  store.close()
})
afterAll(async () => {
  await stop()
  await rm(folder, { recursive: true })
})

/** A teacher's phone, which keeps the game, with its two pages open. */
const test = visit.extend<{ device: BrowserContext; open: () => Promise<{ game: Page; results: Page }> }>({
  device: async ({ browser }, use) => {
    const device = await browser.newContext({ viewport: { width: 360, height: 740 }, baseURL: address })
    await use(device)
    await device.close()
  },
  // Gives the test a function instead of open pages, because a release must be running before
  // anything can be visited. The attempt is posted first so that the results have a card to wait
  // for.
  open: async ({ device }, use) =>
    use(async () => {
      await signIn(device, 'neem')
      await device.request.post('/api/school/attempts', { data: finishedGame() })
      const [game, results] = [await device.newPage(), await device.newPage()]
      await game.goto('/?lang=en')
      await canPlay(game)
      await isKept(game)
      await results.goto('/results?lang=en')
      await results.fill('#teacher-password', password)
      await results.click('#unlock-button')
      await results.locator('#attempts-list > .card').first().waitFor()
      return { game, results }
    }),
})

/** Waits until the device keeps the game. */
const isKept = (page: Page) =>
  outcomeOf(page, async () => {
    await navigator.serviceWorker.ready
    while (!navigator.serviceWorker.controller) await new Promise(done => setTimeout(done, 20))
  })

/** Has the device take over the site's release, and waits for it: browsers look for one when they like. */
const takeOver = (page: Page) =>
  outcomeOf(page, async () => {
    const registration = await navigator.serviceWorker.ready
    await registration.update()
    // Done when no worker is installing or waiting and the active one has finished activating. If
    // the update finds nothing new, this holds at once.
    const isDone = () => !registration.installing && !registration.waiting && registration.active?.state === 'activated'
    while (!isDone()) await new Promise(done => setTimeout(done, 20))
  })

/** Makes papers and tells what the page says in the end. */
async function makePapers(page: Page) {
  if (!(await page.isVisible('#downloadTests'))) await page.click('#testHeading')
  // Removes the mark of an earlier run, or its end would be taken for the end of this one.
  await page.evaluate(() => document.querySelector('#testProgress')?.removeAttribute('data-kind'))
  await page.click('#downloadTests')
  const end = page.locator('#testProgress:is([data-kind="saved"], [data-kind="error"])')
  return end.textContent()
}

/** The same with a report of the results. */
async function makeReport(page: Page) {
  await page.click('#download-pdf')
  // The button is disabled while the report is made. The outcome then stands in one of two places,
  // and an empty first one leads to the second.
  await page.waitForFunction(() => !document.querySelector<HTMLButtonElement>('#download-pdf')?.disabled)
  return (await page.textContent('#results-status')) || (await page.textContent('#export-status'))
}

const papersReady = /^The PDF contains papers/
const reportReady = /^The file is ready/
const outdated = /Lumora has been updated. Reload this page/

describe.each([
  ['on the way to the next release', today, next],
  ['on the way back', next, today],
])('%s', (_, from, to) => {
  test('papers fit together after a report, and can then be made without a connection', async ({ open }) => {
    await release(from)
    const { game, results } = await open()
    expect(await makeReport(results)).toMatch(reportReady)
    await release(to)
    // The report has run before the swap, and the old page can still make papers although the site
    // now has other files. Compare the test below, where nothing was made before and the page asks
    // for a reload.
    expect(await makePapers(game)).toMatch(papersReady)
    await takeOver(game)
    // With the server gone, the reload and the papers must come from what the device took over.
    await stop()
    await game.reload()
    expect(await makePapers(game)).toMatch(papersReady)
  })

  test('a report fits together after papers', async ({ open }) => {
    await release(from)
    const { game, results } = await open()
    expect(await makePapers(game)).toMatch(papersReady)
    await release(to)
    expect(await makeReport(results)).toMatch(reportReady)
    await results.reload()
    await results.locator('#attempts-list > .card').first().waitFor()
    expect(await makeReport(results)).toMatch(reportReady)
  })

  test('a page whose files are gone asks for one reload', async ({ open }) => {
    await release(from)
    const { game, results } = await open()
    await release(to)
    // Neither page has made anything before the swap, so both still need files that the site no
    // longer has.
    expect(await makePapers(game)).toMatch(outdated)
    expect(await makeReport(results)).toMatch(outdated)
    await Promise.all([game, results].map(page => page.reload()))
    expect(await makePapers(game)).toMatch(papersReady)
    await results.locator('#attempts-list > .card').first().waitFor()
    expect(await makeReport(results)).toMatch(reportReady)
  })

  test.for([
    ['vondra', 'opens anew while it loads', 2],
    ['vondra-pdf', 'stays as it is once its form is ready', 1],
  ] as const)('a page that lacks %s.js %s', async ([script, , times], { browser }) => {
    await release(from)
    // Without a worker the script has to come from the site, where the swap can affect it.
    const device = await browser.newContext({ baseURL: address, serviceWorkers: 'block' })
    await signIn(device, 'neem')
    const page = await device.newPage()
    let opened = 0
    // The first opening counts as 1, so 2 means that the page has reloaded itself exactly once.
    page.on('framenavigated', () => opened++)
    const asked = new Promise<Route>(hold => handleNext(page, `**/${script}.js?*`, hold))
    await page.goto('/?lang=en', { waitUntil: 'commit' })
    const route = await asked
    // Between two releases nobody answers who plays, and the page would leave for sign-in.
    await page.waitForFunction(key => localStorage[key], identityKey)
    await release(to)
    // The held request now reaches the new release, though the page that asked came from the old
    // one.
    await route.continue()
    await page.waitForFunction(() => document.querySelector('#grade option') && !document.querySelector('.later'))
    expect(opened).toBe(times)
    await device.close()
  })
})
