import { existsSync, mkdirSync, rmSync, writeFileSync } from 'node:fs'
import { delimiter, join, resolve } from 'node:path'
import type { Page } from 'playwright-core'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']

/** The browser for tests and measurements: the one that CHROMIUM names, an installed one, or the one of the development packages. */
export async function findBrowser() {
  useProjectFonts(resolve('build/browser-fonts'))
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const folders = (process.env.PATH ?? '').split(delimiter)
  const installed = names.flatMap(name => folders.map(folder => join(folder, name))).find(existsSync)
  return installed ?? unpackedBrowser(resolve('build/browser'))
}

/**
 * What comes of work that a page has under way. `evaluate` alone now and then takes the promise for lost: when the browser
 * clears its memory just as it settles, as it does while a page loads. So it settles in a task where nothing else happens.
 */
export const outcomeOf = <Result, Argument>(page: Page, work: (argument: Argument) => Result, argument?: Argument) =>
  page.evaluate<Awaited<Result>>(`(async () => {
    try {
      return await (${work})(${JSON.stringify(argument)})
    } finally {
      await scheduler.yield()
    }
  })()`)

/** The packed browser, unpacked once, with the system libraries that a bare machine lacks. */
async function unpackedBrowser(folder: string) {
  const complete = join(folder, 'complete')
  if (!existsSync(complete)) rmSync(folder, { recursive: true, force: true })
  mkdirSync(folder, { recursive: true })
  const { TMPDIR, AWS_EXECUTION_ENV } = process.env
  try {
    // The package unpacks into the temporary folder, and brings its libraries only where it sees this name.
    Object.assign(process.env, { TMPDIR: folder, AWS_EXECUTION_ENV: 'AWS_Lambda_nodejs20.x' })
    const { default: packed } = await import('@sparticuz/chromium')
    const browser = await packed.executablePath()
    writeFileSync(complete, '')
    return browser
  } finally {
    restore({ TMPDIR, AWS_EXECUTION_ENV })
  }
}

/** A bare machine has no fonts, without which a browser fails at the first field to type in; and pages measure alike. */
function useProjectFonts(folder: string) {
  mkdirSync(folder, { recursive: true })
  const file = join(folder, 'fonts.conf')
  const families = ['Noto Sans', 'Noto Sans Devanagari', 'Noto Sans Math', 'Noto Sans Symbols 2', 'Noto Emoji']
  const config = `<?xml version="1.0"?>
<fontconfig>
  <dir>${resolve('node_modules/@expo-google-fonts')}</dir>
  <cachedir>${join(folder, 'cache')}</cachedir>
  <alias><family>sans-serif</family><prefer>${families.map(name => `<family>${name}</family>`).join('')}</prefer></alias>
</fontconfig>`
  writeFileSync(file, config)
  process.env.FONTCONFIG_FILE ??= file
}

function restore(before: Record<string, string | undefined>) {
  for (const [name, value] of Object.entries(before)) {
    if (value === undefined) delete process.env[name]
    else process.env[name] = value
  }
}
