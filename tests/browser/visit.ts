import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core'
import { test as base, expect } from 'vitest'
import { createServer } from '../../service/server'
import { findBrowser } from '../../tools/browser'

type Visit = {
  /** A running site: its address, and a line for each request that it answered. */
  site: { address: string; log: string[] }
  browser: Browser
  /** A device with empty storage, of phone width. */
  device: BrowserContext
  /** A tab of the device; the test fails when the page reports an error. */
  page: Page
}

/** A test that visits the real site in a real browser. */
export const test = base.extend<Visit>({
  site: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names that a fixture asks for
    async ({}, use) => {
      const log: string[] = []
      const server = await createServer(line => log.push(line))
      await use({ address: await server.listen({ port: 0 }), log })
      await server.close()
    },
    { scope: 'file' },
  ],
  browser: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names that a fixture asks for
    async ({}, use) => {
      const browser = await chromium.launch({ executablePath: await findBrowser() })
      await use(browser)
      await browser.close()
    },
    { scope: 'file' },
  ],
  device: async ({ browser, site }, use) => {
    const device = await browser.newContext({ baseURL: site.address, viewport: { width: 360, height: 740 } })
    await use(device)
    await device.close()
  },
  page: async ({ device }, use) => {
    const page = await device.newPage()
    const errors: string[] = []
    page.on('pageerror', error => errors.push(String(error)))
    page.on('console', message => message.type() === 'error' && errors.push(message.text()))
    await use(page)
    expect(errors).toEqual([])
  },
})
