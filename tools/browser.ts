import { existsSync, mkdirSync, rmSync, writeFileSync } from 'node:fs'
import { delimiter, join, resolve } from 'node:path'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']

/** The browser for tests and measurements: the one that CHROMIUM names, an installed one, or the one of the development packages. */
export async function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const folders = (process.env.PATH ?? '').split(delimiter)
  const installed = names.flatMap(name => folders.map(folder => join(folder, name))).find(existsSync)
  return installed ?? unpackedBrowser(resolve('build/browser'))
}

/** The packed browser, unpacked once, with the system libraries that a bare machine lacks. */
async function unpackedBrowser(folder: string) {
  const complete = join(folder, 'complete')
  if (!existsSync(complete)) rmSync(folder, { recursive: true, force: true })
  mkdirSync(folder, { recursive: true })
  const { TMPDIR, AWS_EXECUTION_ENV } = process.env
  try {
    // The package unpacks into the temporary folder, and brings its libraries only where it sees this name.
    Object.assign(process.env, { TMPDIR: folder, AWS_EXECUTION_ENV: 'AWS_Lambda_nodejs20.x' })
    if (existsSync('/etc/fonts')) process.env.FONTCONFIG_PATH ??= '/etc/fonts'
    const { default: packed } = await import('@sparticuz/chromium')
    const browser = await packed.executablePath()
    writeFileSync(complete, '')
    return browser
  } finally {
    restore({ TMPDIR, AWS_EXECUTION_ENV })
  }
}

function restore(before: Record<string, string | undefined>) {
  for (const [name, value] of Object.entries(before)) {
    if (value === undefined) delete process.env[name]
    else process.env[name] = value
  }
}
