/*
 * Puts the school service together and hangs it into Fastify, one handler for each route name. A
 * request passes the check of its site, then of its session and right, before its body is read;
 * after that the session is checked again, then the order of changes, and only then do the route's
 * `read` and `answer` run. Whatever throws on the way ends in the error handler, which gives
 * refusals one JSON shape. The store, the counts of guesses and the turns are shared by all
 * requests.
 */
import type { Readable } from 'node:stream'
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify'
import type { RouteName } from '../../src/accounts/protocol'
import { isRecord } from '../../src/accounts/rules'
import type { Log, Settings } from '../settings'
import { isFromSite, mustBeSame, mustHaveRight } from './admission'
import { attemptRoutes } from './attempts'
import { bodyReader } from './bodies'
import { knownOn, withAccount } from './devices'
import { countGuesses } from './guesses'
import { openMail } from './mail'
import { changesInOrder } from './order'
import { compressed } from './pieces'
import { Refusal } from './refusal'
import { registrationRoutes } from './registration'
import { registryRoutes } from './registry'
import { roomForGames } from './room'
import type { Call, Route, RoutesOf } from './route'
import { sessionRecord, sessionsIn } from './sessions'
import { signInRoutes } from './sign-in'
import { openStore } from './store'
import { studentRoutes } from './students'
import { turns } from './turns'

const cookies = { session: 'lumora', device: 'lumora-device' }
/** As long as browsers allow; the service itself ends a session that nobody uses. */
const cookieSeconds = 400 * 86_400

/** The school service, for the web server to hold under its path. */
export const schoolService = (settings: Settings, log: Log) => async (api: FastifyInstance) => {
  const { publicUrl } = settings
  const store = openStore(settings.dataFolder)
  api.addHook('onClose', async () => store.close())
  const sessions = sessionsIn(store)
  const mail = openMail(settings, log)
  const withRoom = roomForGames(settings.dataFolder, log)
  // All route groups get this same object. With `turns(1)`, long searches in the store run one at
  // a time.
  const service = { store, sessions, guesses: countGuesses(), withRoom, inTurn: turns(1), mail, publicUrl, log }
  // The type demands a handler for each name in the protocol, so a forgotten one fails to compile.
  // Were two groups to share a name, the later would win silently.
  const routes: RoutesOf<RouteName> = {
    ...signInRoutes(service),
    ...registrationRoutes(service),
    ...studentRoutes(service),
    ...attemptRoutes(service),
    ...registryRoutes(service),
  }

  // A body is read only once it is known who sends it.
  api.addContentTypeParser('application/json', async (_: FastifyRequest, body: Readable) => body)
  const readBody = bodyReader()
  const mustBeInOrder = changesInOrder()
  // Runs before any body is parsed. The header is set ahead of the check, so that a refusal
  // carries it too.
  api.addHook('onRequest', async (request, reply) => {
    reply.header('cache-control', 'no-store')
    if (request.method === 'POST' && !isFromSite(request, publicUrl)) throw new Refusal('CROSS_SITE')
  })
  api.setNotFoundHandler(() => {
    throw new Refusal('NOT_FOUND')
  })
  api.setErrorHandler<Error & { statusCode?: number }>((error, { raw }, reply) => {
    const { statusCode, code, message, taken } = refusalFor(error)
    if (statusCode === 429 || statusCode === 503) reply.header('retry-after', statusCode === 429 ? '300' : '15')
    if (statusCode === 503 && !raw.complete) reply.header('connection', 'close') // whoever took too long gives its place up
    return reply.code(statusCode).send({ error: { code, message, taken } })
  })

  for (const [name, route] of Object.entries(routes) as [RouteName, Route<RouteName>][]) {
    // "GET registrations" becomes the method GET and the path /registrations.
    const [method, path] = name.split(' ')
    api.route({
      method,
      url: `/${path}`,
      async handler(request, reply) {
        const admitted = () => {
          const session = sessions.find(cookieOf(request, cookies.session))
          if (session) mustBeSame(session, route.meantFor, request)
          mustHaveRight(session, route.right)
          return session
        }
        const sender = admitted()
        const body = request.body as Readable | undefined
        const sent = method === 'GET' ? request.query : body && (await readBody(body, route.body, sender?.id))
        const session = body ? admitted() : sender // it may have ended while the body came
        if (!isRecord(sent)) throw new Refusal('VALIDATION')
        // Checked here once the body has arrived, and handed on so that a route can ask again
        // after waiting for something itself.
        const mustBeLatest = () => mustBeInOrder(request.headers['x-change-number'])
        mustBeLatest()
        const kept = cookieOf(request, cookies.device)
        const gone = new AbortController()
        // This event also follows a complete answer; the signal matters to work that still waits
        // for its turn.
        reply.raw.once('close', () => gone.abort())
        const call: Call = {
          mustBeLatest,
          asker: { name: networkOf(request.ip), gone: gone.signal },
          known: account => knownOn(kept, account, id => sessions.accountWhere('login.id = ?', id)),
          remember: account => setCookie(reply, cookies.device, withAccount(kept, account), cookieSeconds),
          async signIn(account) {
            // Opening comes first because it throws if the password has changed meanwhile or the
            // account is inactive. The old session is then still there, and no cookie was set.
            setCookie(reply, cookies.session, await sessions.open(account), cookieSeconds)
            call.remember(account)
            if (session) await sessions.close(session)
            return sessionRecord(account)
          },
        }
        const { read, answer } = route as unknown as { read(sent: object): never; answer(...asked: unknown[]): unknown }
        reply.type('application/json; charset=utf-8')
        // Path parameters are spread last, so they win over a field of the same name in the query
        // or body.
        const given = await answer(read({ ...sent, ...(request.params as object) }), session, call)
        if (!route.isCompressed || !takesGzip(request)) return given
        reply.headers({ 'content-encoding': 'gzip', vary: 'accept-encoding' })
        return compressed(given as Readable)
      },
    })
  }

  function setCookie(reply: FastifyReply, name: string, value: string, seconds: number) {
    // Browsers don't keep a Secure cookie from a plain http address, so there the attribute is
    // left out.
    const secure = publicUrl.protocol === 'https:' ? '; Secure' : ''
    reply.header(
      'set-cookie',
      `${name}=${value}; Path=/api/school; Max-Age=${seconds}; HttpOnly; SameSite=Strict${secure}`,
    )
  }
}

/**
 * The name must be followed directly by "=", so the session's name doesn't match the device's
 * cookie. A value ends at the first character outside letters, digits, "_", "." and "-"; whatever
 * is stored in a cookie must keep to these.
 */
const cookieOf = ({ headers }: FastifyRequest, name: string) =>
  new RegExp(`(?:^|; )${name}=([\\w.-]+)`).exec(headers.cookie ?? '')?.[1] ?? ''

/**
 * "gzip;q=0.5" counts as yes, "gzip;q=0" as no, and a missing header as no.
 */
const takesGzip = ({ headers }: FastifyRequest) =>
  /\bgzip\b(?!\s*;\s*q=0(\.0*)?\s*(,|$))/.test(String(headers['accept-encoding']))

/** The address by which failures are counted: a home has one of IPv4, but countless ones of IPv6 that begin alike. */
function networkOf(ip: string) {
  if (ip.includes('.')) return ip
  // Keeps the first four groups and fills up what "::" cut short: "2001:db8::1" gives
  // "2001:db8:0:0", the same as "2001:db8::2".
  return [...ip.split('::')[0].split(':'), '0', '0', '0'].slice(0, 4).join(':')
}

/** Whatever isn't the sender's fault passes: a game then keeps its result and its account, and tries again. */
function refusalFor(error: Error & { statusCode?: number }) {
  if (error instanceof Refusal) return error
  if (error.statusCode === 415) return new Refusal('CROSS_SITE')
  // An error without a status, such as one thrown by the store, counts as unavailable; a 413 from
  // Fastify becomes a validation refusal.
  return new Refusal(error.statusCode && error.statusCode < 500 ? 'VALIDATION' : 'UNAVAILABLE')
}
