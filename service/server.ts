import { readFileSync } from 'node:fs'
import { join, resolve } from 'node:path'
import staticFiles from '@fastify/static'
import Fastify, { type FastifyInstance } from 'fastify'
import { pages } from '../src/game/scripts'
import { Refusal } from './school/refusal'
import { schoolService } from './school/service'
import type { Log, Settings } from './settings'
import { hasVersion } from './versions'

const contentPolicy = [
  "default-src 'self' blob: data:",
  "script-src 'self'",
  "style-src 'self'",
  "worker-src 'self'",
  "connect-src 'self'",
  "object-src 'none'",
  "base-uri 'none'",
  "form-action 'self'",
  "frame-ancestors 'none'",
].join('; ')

/** The web server with the site and the school service; `log` gets a line a request. */
export async function createServer(settings: Settings, log: Log) {
  const server = Fastify({
    trustProxy: settings.proxies,
    requestTimeout: 300_000,
    return503OnClosing: false, // what still arrives while the server ends is answered like the rest
  })
  let closing = false
  server.addHook('preClose', async () => {
    closing = true
  })
  server.removeAllContentTypeParsers() // only the school service reads what is sent
  server.addHook('onRequest', async ({ raw }, reply) => {
    if (reply.raw.socket) return // the answer before it has ended
    // No browser asks ahead, and all those answers would have to wait in the memory.
    reply.hijack()
    raw.socket.destroy()
  })
  server.addHook('onRequest', async (_, reply) => {
    reply.headers({ 'content-security-policy': contentPolicy, 'x-content-type-options': 'nosniff' })
  })
  server.addHook('onSend', async (_, reply) => {
    if (closing) reply.header('connection', 'close') // else the connection would hold the server open
  })
  server.addHook('onResponse', async ({ method, url }, { statusCode, elapsedTime }) => {
    log(`${new Date().toISOString()} ${method} ${pathOf(url)} ${statusCode} ${elapsedTime.toFixed(1)} ms`)
  })
  server.addHook('onError', async ({ method, url }, _, error) => {
    if (!(error instanceof Refusal) && (error.statusCode ?? 500) >= 500)
      log(`${method} ${pathOf(url)} failed: ${error.stack}`)
  })
  await server.register(schoolService(settings, log), { prefix: '/api/school' })
  await serveSite(server, resolve('dist'))
  return server
}

/** An address without its query, which may carry a one-time token. */
const pathOf = (url: string) => url.split('?', 1)[0]

async function serveSite(server: FastifyInstance, folder: string) {
  server.addHook('onRequest', async ({ url }, reply) => {
    const [, name, version] = /^\/([\w/-]+\.js)\?v=(\w+)$/.exec(url) ?? []
    if (!name || (await hasVersion(join(folder, name), version))) return
    return reply.header('vary', '*').type('text/javascript').send(reload) // so headed, no store takes it
  })
  await server.register(async site => {
    site.addHook('onSend', async ({ url }, reply) => {
      reply.header('cache-control', keeping(url, String(reply.getHeader('etag'))))
      // Firefox takes this as a promise, and keeps no compressed file any more whose loading once broke off.
      if (reply.getHeader('content-encoding')) reply.removeHeader('accept-ranges')
      if (!runsByItself(pathOf(url))) reply.removeHeader('content-security-policy')
    })
    await site.register(staticFiles, {
      root: folder,
      wildcard: false,
      globIgnore: ['**/*.br', '**/*.gz'],
      preCompressed: true,
      cacheControl: false,
      lastModified: false,
    })
    for (const { file } of pages) site.get(`/${file.replace(/\.html$/, '')}`, (_, reply) => reply.sendFile(file))
  })
  const notFound = readFileSync(resolve(folder, 'not-found.html'))
  server.setNotFoundHandler((request, reply) => {
    reply.code(404)
    if (request.headers.accept?.includes('text/html')) return reply.type('text/html; charset=utf-8').send(notFound)
    return reply.send('Not found')
  })
}

/**
 * What a page gets in place of a script of another release, which would not fit its own. While the page still loads, it
 * opens anew, though not again within ten minutes; later it does without. In a worker this fails.
 */
const reload = `if (!performance.timing.domContentLoadedEventStart && !(Date.now() - sessionStorage.renewed < 600000)) {
  sessionStorage.renewed = Date.now()
  location.reload()
}`

/** Pages and workers follow the content policy that they come with; it says nothing to scripts, styles, fonts or sounds. */
const runsByItself = (path: string) => !path.includes('.') || /(\.html|\/sw\.js|-worker\.js)$/.test(path)

/**
 * How long a device may use a file without asking: one named with its version for good, a sound for a week. A file's
 * validator ends with its version, so a name of another version is not kept.
 */
function keeping(url: string, validator: string) {
  const version = /\?v=(\w+)$/.exec(url)?.[1]
  const named = version ? validator.endsWith(`-${version}"`) : url.startsWith('/fonts/')
  if (named) return 'public, max-age=31536000, immutable'
  return url.startsWith('/sounds/') ? 'public, max-age=604800' : 'no-cache'
}
