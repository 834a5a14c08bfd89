import type { ServerResponse } from 'node:http'
import { buffer } from 'node:stream/consumers'
import axe from 'axe-core'
import { type Browser, type BrowserContext, chromium, type Download, type Page, type Route } from 'playwright-core'
import { test as base, expect, inject } from 'vitest'
import { outcomeOf } from '../../tools/browser'
import { openSite, type Site } from '../../tools/site'

type Visit = {
  site: Site
  browser: Browser
  /** A device with empty storage, of phone width. It asks the site for everything, every time. */
  device: BrowserContext
  /** The same, but it keeps the game to open it without a connection. */
  keeper: BrowserContext
  /** A tab of the device; the test fails when the page reports an error. */
  page: Page
}

export const password = 'four kind words here'

/** Makes a learner's account and signs it in on the device: the game is for those who have one. */
export async function signUp(device: BrowserContext, username: string, name = 'मीरा') {
  const data = { accountType: 'individual', name, username, password }
  expect((await device.request.post('/api/school/register', { data })).status()).toBe(200)
}

export const signIn = (device: BrowserContext, identifier: string) =>
  device.request.post('/api/school/login', { data: { identifier, password } })

/** What the page gave to take home. */
export const contentOf = async (file: Download) => String(await buffer(await file.createReadStream()))

/** Whether someone can play on a page, as soon as it knows. */
export const canPlay = (page: Page) => outcomeOf(page, () => SchoolGame?.ready)

/**
 * Handles only the next such request. The browser stays on the watch for later ones: when it stops, those that are just
 * under way may never be answered.
 */
export async function handleNext(visitor: BrowserContext | Page, path: string, handle: (route: Route) => unknown) {
  let isHandled = false
  await visitor.route(path, route => {
    if (isHandled) return route.fallback()
    isHandled = true
    return handle(route)
  })
}

/** Someone on the line may answer in the site's place, until the returned function is called; true if he does. */
export function meddle({ server: { server } }: Site, answer: (address: string, response: ServerResponse) => boolean) {
  const [own] = server.listeners('request') as ((...exchange: unknown[]) => void)[]
  server.removeAllListeners('request').on('request', (request, response) => {
    if (!answer(request.url ?? '', response)) own(request, response)
  })
  return () => {
    server.removeAllListeners('request').on('request', own)
  }
}

/** A filter's own page, as it answers any address. */
export function sendFilterPage(response: ServerResponse) {
  const page = `<!doctype html><html><body>${'<p>This address is blocked.</p>'.repeat(999)}</body></html>`
  response.writeHead(200, { 'content-type': 'text/html' }).end(page)
  return true
}

/** What begins like the file, and ends as if that were all. */
export function sendPart(response: ServerResponse, part = '"use strict";(()=>{') {
  const headers = { 'content-type': 'text/javascript', 'cache-control': 'max-age=31536000, immutable' }
  response.writeHead(200, headers).end(part)
  return true
}

/** Nothing on the page, as it stands now, keeps anyone from using it. */
export async function expectAccessible(page: Page) {
  if (!(await page.evaluate(() => 'axe' in globalThis))) await page.evaluate(axe.source)
  const serious = await outcomeOf(page, async () => {
    const { violations } = await (globalThis as unknown as { axe: typeof axe }).axe.run({ resultTypes: ['violations'] })
    const mute = [...document.querySelectorAll('[role="alert"]:not([aria-live="assertive"])')] // to some readers
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ id, nodes }) => [id, ...nodes.map(({ html }) => html)])
      .concat(mute.map(({ outerHTML }) => ['mute', outerHTML]))
  })
  expect(serious).toEqual([])
}

/**
 * Looks out for an answer of the service. What it returns waits until the page has acted on that answer: one that has
 * only arrived has changed nothing yet.
 */
export async function expectAnswer(page: Page, path: string, status?: number) {
  const lookout = await page.evaluateHandle(
    ([path, status]) => {
      const { text } = Response.prototype
      const heard = new Promise<void>(resolve => {
        Response.prototype.text = async function () {
          const read = await text.call(this)
          if (this.url.endsWith(`/api/school/${path}`) && this.status === (status ?? this.status)) resolve()
          return read
        }
      })
      return { heard: heard.then(() => scheduler.yield()) }
    },
    [path, status] as const,
  )
  return () => lookout.evaluate(({ heard }) => heard)
}

/**
 * Looks out for a change of who plays on the device, made in another tab. What it returns waits until the page has acted
 * on it, and the text must be in what is kept then; without one, nobody is.
 */
export async function expectPlayer(page: Page, text?: string) {
  const lookout = await page.evaluateHandle(text => {
    const changed = new Promise<void>(resolve =>
      addEventListener('storage', ({ key, newValue }) => {
        if (key === 'vondra:school-session' && (text ? newValue?.includes(text) : newValue === null)) resolve()
      }),
    )
    return { changed: changed.then(() => scheduler.yield()) }
  }, text)
  return () => lookout.evaluate(({ changed }) => changed)
}

/** An account page's next regular look at the session. */
export async function nextCheck(page: Page) {
  const isDone = await expectAnswer(page, 'me')
  await page.clock.runFor(30_000)
  await isDone()
}

const phone = { viewport: { width: 360, height: 740 } }
/** Nearly as long as a test may take: only its own limit ends what hangs, or this does, and tells what never came. */
const patience = 170_000

/** A test that visits the real site in a real browser. */
export const test = base.extend<Visit>({
  site: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names that a fixture asks for
    async ({}, use) => {
      const site = await openSite()
      await use(site)
      await site.close()
    },
    { scope: 'file' },
  ],
  browser: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names that a fixture asks for
    async ({}, use) => {
      const browser = await chromium.connect(inject('browser'), { timeout: patience })
      browser.on('context', device => device.setDefaultTimeout(patience))
      await use(browser)
      await browser.close()
    },
    { scope: 'file' },
  ],
  device: async ({ browser, site }, use) => {
    const device = await browser.newContext({ ...phone, baseURL: site.address, serviceWorkers: 'block' })
    await use(device)
    await device.close()
  },
  keeper: async ({ browser, site }, use) => {
    const keeper = await browser.newContext({ ...phone, baseURL: site.address })
    await use(keeper)
    await keeper.close()
  },
  page: async ({ device }, use) => {
    const page = await device.newPage()
    const errors: string[] = []
    page.on('pageerror', error => errors.push(String(error)))
    page.on('console', message => {
      const isRefusal = message.location().url.includes('/api/school/') // a page may be told no
      if (message.type() === 'error' && !isRefusal) errors.push(message.text())
    })
    await use(page)
    expect(errors).toEqual([])
  },
})
