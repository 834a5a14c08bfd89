import { createServer } from './server'
import { BadSetting, readSettings } from './settings'

/** Runs the site until it is told to stop. */
export default async function main() {
  try {
    const settings = readSettings(process.env)
    const server = await createServer(settings, console.log)
    for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => server.close())
    await server.listen({ port: settings.port, host: '::' })
    console.log(`Lumora is open at ${settings.publicUrl.origin}`)
  } catch (error) {
    console.error(explained(error))
    process.exitCode = 1
  }
}

function explained(error: unknown) {
  if (error instanceof BadSetting) return error.message
  if ((error as NodeJS.ErrnoException).code === 'EADDRINUSE')
    return `Port ${(error as { port?: number }).port} is taken by another program. Choose another with PORT.`
  return error
}
