import { explained } from './explained'
import { createServer } from './server'
import { readSettings } from './settings'

/** How long requests may still take once the server is told to stop. */
const lastSeconds = 3

/** Runs the site until it is told to stop. */
export default async function main() {
  try {
    const settings = readSettings(process.env)
    const server = await createServer(settings, console.log)
    const stop = () => {
      setTimeout(() => server.server.closeAllConnections(), lastSeconds * 1000)
      server.close(() => process.exit()) // also when work goes on for someone whose connection is gone
    }
    for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, stop) // a terminal may send it twice
    await server.listen({ port: settings.port, host: settings.host })
    console.log(`Lumora is open at ${settings.publicUrl.origin}`)
  } catch (error) {
    console.error(explained(error))
    process.exitCode = 1
  }
}
