import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { type FSWatcher, watch } from 'node:fs'

/** Each in a process of its own: this one would know its sources only as they were when it started. */
function run(file: string) {
  const started = spawn('node', ['tools/run.mjs', file], { stdio: 'inherit' })
  return { started, end: once(started, 'exit') }
}

/** Runs the site, and builds and starts it anew whenever a source changes. */
export default function dev() {
  let stop = async () => {}
  let watchers: FSWatcher[] = []
  let waiting: NodeJS.Timeout | undefined

  async function renew() {
    const [code] = await run('tools/dev-build.ts').end
    if (code !== 0) return // the last good site goes on
    await stop()
    const { started, end } = run('service/main.ts')
    stop = async () => {
      started.kill()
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
