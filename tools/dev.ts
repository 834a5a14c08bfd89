import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { watch } from 'node:fs'
import build from './build'

/** Runs the site, and builds and starts it anew whenever a source changes. */
export default async function dev() {
  let server: ChildProcess | undefined
  let waiting: NodeJS.Timeout | undefined
  let working = Promise.resolve()

  async function renew() {
    try {
      await build({ forVisitors: false })
    } catch {
      return // the build has said what is wrong; the last good site goes on
    }
    if (server?.exitCode === null) {
      server.kill()
      await once(server, 'exit')
    }
    server = spawn('node', ['tools/run.mjs', 'service/main.ts'], { stdio: 'inherit' })
  }

  await renew()
  for (const folder of ['src', 'service'])
    watch(folder, { recursive: true }, () => {
      clearTimeout(waiting)
      waiting = setTimeout(() => {
        working = working.then(renew)
      }, 100)
    })
}
