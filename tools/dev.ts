import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { type FSWatcher, watch } from 'node:fs'
import { build, explain } from './build'

/** Runs the site, and builds and starts it anew whenever a source changes. */
export default function dev() {
  let stop = async () => {}
  let watchers: FSWatcher[] = []
  let waiting: NodeJS.Timeout | undefined

  async function renew() {
    try {
      await build({ forVisitors: false })
    } catch (error) {
      return explain(error) // the last good site goes on
    }
    await stop()
    const server = spawn('node', ['tools/run.mjs', 'service/main.ts'], { stdio: 'inherit' })
    const end = once(server, 'exit')
    stop = async () => {
      server.kill()
      await end
    }
  }

  /** Begins anew after each change: a file that was replaced, as many editors save it, is out of sight. */
  function look() {
    for (const watcher of watchers) watcher.close()
    watchers = ['src', 'service'].map(folder => watch(folder, { recursive: true }, changed))
  }

  function changed() {
    clearTimeout(waiting)
    waiting = setTimeout(() => {
      look()
      working = working.then(renew)
    }, 100)
  }

  look()
  let working = renew()
}
