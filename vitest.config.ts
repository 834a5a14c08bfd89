import { defineConfig } from 'vitest/config'

const inBrowser = 'tests/browser/**/*.test.ts'
/** Long enough for a machine with much else to do: these only end what hangs. */
const limits = { testTimeout: 180_000, hookTimeout: 180_000, expect: { poll: { timeout: 60_000 } } }

export default defineConfig({
  test: {
    globalSetup: 'tests/site.ts',
    projects: [
      { test: { name: 'site', include: ['tests/**/*.test.ts'], exclude: [inBrowser], ...limits } },
      { test: { name: 'browser', include: [inBrowser], globalSetup: 'tests/browser/open.ts', ...limits } },
    ],
  },
})
