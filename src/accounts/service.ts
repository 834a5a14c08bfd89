import type { Answer, Request, RouteName } from './protocol'
import { isLearner, isRecord } from './rules'

/** Why a request came to nothing. The service's own words are never shown: the pages have texts for each code. */
export class ServiceFailure extends Error {
  constructor(
    readonly reason: 'refused' | 'network' | 'timeout' | 'cancelled',
    readonly status?: number,
    readonly code?: string,
    /** Seconds after which to ask again. */
    readonly retryAfter?: number,
    /** What the service said of it. */
    readonly said: Record<string, unknown> = {},
  ) {
    super(code ?? reason)
  }
}

/** An answer as it came: its fields may be missing or odd. */
export type Received<Name extends RouteName> = {
  [Field in Answer<Name> extends infer Each ? (Each extends unknown ? keyof Each : never) : never]?: unknown
}

/** An account as requests name it: a learner's own, or a school's. */
export type Identity = { school?: string; student?: string }

const idOf = (value: unknown) => (isRecord(value) && value.id ? String(value.id) : undefined)

/** Whose account an answer names. */
export const identityOf = ({ role, school, student }: Received<'GET me'>): Identity => ({
  school: idOf(school),
  student: isLearner(role) ? idOf(student) : undefined,
})

export type Sending = {
  /** Whom the page believes to be signed in; the service refuses when it is someone else. */
  identity?: Identity
  accept?: 'application/json'
  /** The page and its count of changes that must not undo each other, should one arrive late. */
  changeNumber?: string
  keepalive?: boolean
  /** Milliseconds until the request is given up. */
  timeout?: number
  signal?: AbortSignal
}

/** Asks the school service. What others on the line answer in its place counts as no answer. */
export async function ask<Name extends RouteName>(
  route: Name,
  request: Request<Name>,
  sending: Sending = {},
): Promise<Received<Name>> {
  return (await exchange(route, request, sending)).answer
}

/** The same with the answer's status, for who must tell one success from another, and with the service's clock. */
export async function exchange<Name extends RouteName>(
  route: Name,
  request: Request<Name>,
  { identity = {}, accept, changeNumber, keepalive = false, timeout, signal }: Sending = {},
): Promise<{ status: number; answer: Received<Name>; now: number }> {
  const headers: Record<string, string> = {}
  if (accept) headers.Accept = accept
  if (changeNumber) headers['X-Change-Number'] = changeNumber
  if (identity.school) headers['X-School-ID'] = identity.school
  if (identity.school && identity.student) headers['X-Student-ID'] = identity.student
  const { method, url, body } = addressed(route, request)
  if (body) headers['Content-Type'] = 'application/json'

  const ending = new AbortController()
  const cancel = () => ending.abort()
  let late = false
  const timer = timeout
    ? setTimeout(() => {
        late = true
        cancel()
      }, timeout)
    : undefined
  signal?.addEventListener('abort', cancel)
  if (signal?.aborted) cancel()
  const begun = performance.now()
  try {
    const response = await fetch(url, {
      method,
      headers,
      body,
      keepalive,
      credentials: 'same-origin',
      cache: 'no-store',
      signal: ending.signal,
    })
    const answer = record(response, await response.text()) // an answer that breaks off is none
    if (response.ok) return { status: response.status, answer, now: clockOf(response, performance.now() - begun) }
    const said = isRecord(answer.error) ? answer.error : {}
    throw new ServiceFailure(
      'refused',
      response.status,
      typeof said.code === 'string' ? said.code : undefined,
      Number(response.headers.get('Retry-After')) || undefined,
      said,
    )
  } catch (error) {
    if (error instanceof ServiceFailure) throw error
    throw new ServiceFailure(late ? 'timeout' : ending.signal.aborted ? 'cancelled' : 'network')
  } finally {
    clearTimeout(timer)
    signal?.removeEventListener('abort', cancel)
  }
}

/**
 * What the service's clock shows now, at the latest: its answers name whole seconds, and were on their way for no longer
 * than the whole request took.
 */
function clockOf({ headers }: Response, took: number) {
  const answered = Date.parse(headers.get('Date') ?? '')
  return Number.isNaN(answered) ? Date.now() : answered + 1000 + took
}

/** Where and how a request goes: ":id" into the path, the rest into the query or the body. */
function addressed<Name extends RouteName>(route: Name, request: Request<Name>) {
  const [method, template] = route.split(' ')
  let path = `/api/school/${template}`
  if (!path.includes('/:id')) return sent(method, path, request)
  const { id, ...rest } = request as { id: string }
  path = path.replace(':id', () => encodeURIComponent(id))
  return sent(method, path, rest)
}

function sent(method: string, path: string, rest: object) {
  if (method === 'POST') return { method, url: path, body: JSON.stringify(rest) }
  const query = new URLSearchParams(Object.entries(rest).filter(([, value]) => value)).toString()
  return { method, url: query ? `${path}?${query}` : path }
}

/**
 * What the service says. Login portals and filters answer any address with a page of their own, whatever its status and
 * type; proxies may drop the type of a real answer.
 */
function record({ ok, status, headers }: Response, text: string): Record<string, unknown> {
  try {
    const value = JSON.parse(text)
    if (isRecord(value)) return value
  } catch {
    // not what the service writes
  }
  const isBare = !ok && !text && headers.get('content-type')?.includes('json')
  const isFromBefore = status >= 502 && status <= 504 // the web server before it tells that the service is down
  if (status === 204 || isBare || isFromBefore) return {}
  throw new TypeError('Someone else answered')
}
