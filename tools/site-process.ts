import { execFile, spawn } from 'node:child_process'
import { once } from 'node:events'
import { promisify } from 'node:util'
import { createServer } from '../service/server'
import { readSettings } from '../service/settings'

/** Runs the site at a free port and prints its address. */
export default async function serve() {
  const server = await createServer(readSettings(process.env), () => {})
  console.log(await server.listen({ port: 0 }))
}

/** Starts that as a process of its own, which can be killed, or measured without slowing it down. */
export async function startSite(dataFolder: string) {
  const server = spawn('node', ['tools/run.mjs', 'tools/site-process.ts'], {
    env: { ...process.env, DATA_DIR: dataFolder },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  const exit = once(server, 'exit')
  const [address] = await once(server.stdout, 'data')
  return {
    address: String(address).trim(),
    /** What it takes of the machine's memory, in megabytes. */
    async memory() {
      const { stdout } = await promisify(execFile)('ps', ['-o', 'rss=', '-p', String(server.pid)])
      return Number(stdout) / 1024
    },
    async kill() {
      server.kill('SIGKILL')
      await exit
    },
  }
}
