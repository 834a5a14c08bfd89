import { chromium } from 'playwright-core'
import type { TestProject } from 'vitest/node'
import { findBrowser } from '../../tools/browser'

declare module 'vitest' {
  export interface ProvidedContext {
    browser: string
  }
}

/** Opens one browser for all tests that visit a page. */
export default async function open(project: TestProject) {
  const browser = await chromium.launchServer({ executablePath: await findBrowser() })
  project.provide('browser', browser.wsEndpoint())
  return () => browser.close()
}
