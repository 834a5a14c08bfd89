/*
 * Runs the development server on a copy of the sources and edits them as someone at work would.
 * Its output is gathered in one string, which is emptied after each expected text, so that every
 * wait needs a fresh message. A broken source must bring an error while the old site still
 * answers, and a mended one must open it again.
 */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { copySources } from '../sources'

test('the site under work follows its lists of scripts, and outlives a slip in any source', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'lumora-'))
  await copySources(folder)
  // Keeps test processes apart, mostly: process 4321 gets port 18321.
  const port = 18_000 + (process.pid % 2000)
  const env = { ...process.env, DATA_DIR: join(folder, 'data'), PORT: String(port) }
  // Detached, it leads a process group of its own, which the negative number below ends as a
  // whole.
  const dev = spawn('node', ['tools/run.mjs', 'tools/dev.ts'], { cwd: folder, env, detached: true })
  const end = once(dev, 'exit')
  onTestFinished(async () => {
    process.kill(-Number(dev.pid)) // its server, too
    await end
    await rm(folder, { recursive: true, maxRetries: 9 })
  })
  let said = ''
  for (const stream of [dev.stdout, dev.stderr]) stream.on('data', text => (said += text))
  /** Waits until it says something new. */
  const says = async (text: string) => {
    await expect.poll(() => said).toContain(text)
    said = ''
  }
  const get = async (path: string) => (await fetch(`http://localhost:${port}${path}`)).status
  await says('open at')

  for (const source of ['src/game/scripts.ts', 'service/server.ts']) {
    const file = join(folder, source)
    const good = await readFile(file, 'utf8')
    await writeFile(file, `${good}\nconst slip =`)
    await says('ERROR')
    await expect.poll(() => get('/'), { message: source }).toBe(200)
    await writeFile(file, good)
    await says('open at')
  }

  const list = join(folder, 'src/game/scripts.ts')
  // Written before the list names it, so that no build looks for a script that isn't there yet.
  await writeFile(join(folder, 'src/game-page/added.ts'), 'globalThis.name = "added"')
  await writeFile(list, (await readFile(list, 'utf8')).replace("'game-page/vondra',", "$& 'game-page/added',"))
  await expect.poll(() => get('/added.js')).toBe(200)
})
