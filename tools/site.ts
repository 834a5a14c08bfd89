import { mkdtemp, readdir, readFile, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { makeOwner } from '../service/commands/owner'
import { openSchool } from '../service/commands/school'
import { openStore } from '../service/school/store'
import { createServer } from '../service/server'
import { readSettings } from '../service/settings'
import type { Answer, Request, ResultPayload, RouteName } from '../src/accounts/protocol'

export type Site = Awaited<ReturnType<typeof openSite>>

/** A running site with a data folder and a mailbox of its own, at a free port. */
export async function openSite(env: Record<string, string> = {}) {
  const folder = await mkdtemp(join(tmpdir(), 'lumora-'))
  const settings = readSettings({ DATA_DIR: join(folder, 'data'), MAIL_DIR: join(folder, 'mail'), ...env })
  const log: string[] = []
  const server = await createServer(settings, line => log.push(line))
  const address = await server.listen({ port: 0 })
  const store = openStore(settings.dataFolder)

  return {
    address,
    /** A line for each request that it answered. */
    log,
    store,
    settings,
    server,
    /** A verified school. */
    school: (account: { name: string; username: string; password: string }) => openSchool(store, account),
    owner: (username: string) => makeOwner(store, username),
    /** Every mail so far, the latest last. */
    async mails() {
      const names = (await readdir(join(folder, 'mail'))).sort()
      return Promise.all(names.map(name => readFile(join(folder, 'mail', name), 'utf8')))
    },
    /** Someone who talks to the service without a page, and keeps its cookies. */
    caller: () => caller(address),
    async close() {
      store.close()
      await server.close()
      await rm(folder, { recursive: true, force: true })
    },
  }
}

/** A game with one wrong answer, as the learner's page sends it. */
export const finishedGame = (changed: Partial<ResultPayload> = {}): ResultPayload => ({
  attemptId: crypto.randomUUID(),
  studentName: 'मीरा',
  studentCode: '',
  grade: '5',
  board: 'ncert',
  score: 9,
  total: 10,
  wrong: [{ question: '7 × 8 = ?', chosen: '54', correct: '56', why: '7 × 8 = 56' }],
  ...changed,
})

export type Caller = ReturnType<typeof caller>

export function caller(address: string) {
  const cookies = new Map<string, string>()
  const cookie = () => [...cookies].map(([name, value]) => `${name}=${value}`).join('; ')
  async function send(route: string, sent: unknown = {}, headers: Record<string, string> = {}) {
    const [method, path] = route.split(' ')
    const isGet = method === 'GET'
    const query = isGet ? new URLSearchParams(sent as Record<string, string>).toString() : ''
    const response = await fetch(`${address}/api/school/${path}${query && `?${query}`}`, {
      method,
      headers: { cookie: cookie(), ...(!isGet && { 'content-type': 'application/json' }), ...headers },
      body: isGet ? undefined : typeof sent === 'string' ? sent : JSON.stringify(sent),
    })
    for (const [, name, value] of response.headers.getSetCookie().map(set => /^([^=]*)=([^;]*)/.exec(set) ?? []))
      cookies.set(name, value)
    const body = await response.json()
    return { status: response.status, code: body.error?.code as string | undefined, body, headers: response.headers }
  }
  return {
    /** Sends anything anywhere and gives the whole answer. */
    send,
    /** Asks as a page would, and expects success. */
    async ask<Name extends RouteName>(route: Name, request: Request<Name>): Promise<Answer<Name>> {
      const { id, ...rest } = request as { id?: string }
      const { status, body } = await send(route.replace(':id', id ?? ''), rest)
      if (status !== 200) throw new Error(`${route} was answered ${status}: ${JSON.stringify(body)}`)
      return body
    },
    cookie,
  }
}
