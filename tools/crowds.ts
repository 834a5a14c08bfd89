import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { connect } from 'node:net'
import type { Request } from '../src/accounts/protocol'
import { type Caller, caller, finishedGame } from './site'

// Many who come to a school service at once. They come from a process of their own, so that nothing else is slowed down.

const times = <Result>(count: number, make: (index: number) => Result) =>
  Array.from({ length: count }, (_, index) => make(index))
const pause = (milliseconds: number) => new Promise(done => setTimeout(done, milliseconds))

async function again(seconds: number, act: () => Promise<unknown>) {
  for (const end = performance.now() + seconds * 1000; performance.now() < end; ) await act()
}

const post = async (address: string, path: string, cookie: string, body: string | Uint8Array<ArrayBuffer>) => {
  const headers = { cookie, 'content-type': 'application/json' }
  await (await fetch(`${address}/api/school/${path}`, { method: 'POST', headers, body })).text()
}

async function learners(address: string, count: number, headers = {}): Promise<Caller[]> {
  const devices = times(count, () => caller(address))
  const register = (device: Caller, index: number) => {
    const username = `asha-${index}-${process.pid}`
    const account = { accountType: 'individual', name: 'Asha', username, password: 'mango' }
    return device.send('POST register', account, headers)
  }
  await Promise.all(devices.map(register))
  return devices
}

/** A forged game, as large as one may be. */
function greatestGame() {
  const long = 'क'.repeat(1999)
  const answer = { question: long, chosen: `${long}1`, correct: long, why: long.repeat(3) }
  return finishedGame({ score: 0, total: 100, wrong: Array(100).fill(answer) })
}

/** Sends the same over many connections at once, and reads none of the answers. */
function sendUnread(address: string, count: number, text: string) {
  for (const connection of times(count, () => connect(Number(new URL(address).port)))) {
    connection.on('error', () => {}) // it may be closed at any time
    connection.pause().write(text)
  }
}

const crowds = {
  /** Strangers and learners who all at once send what costs the most. */
  async costly(address: string) {
    const parts = new TextEncoder().encode(`{"wrong":[${'{},'.repeat(1_300_000)}{}]}`)
    const greatest = () => new TextEncoder().encode(JSON.stringify(greatestGame()))
    const requests = (await learners(address, 10)).flatMap(learner => [
      ['', parts] as const,
      [learner.cookie(), parts] as const,
      [learner.cookie(), greatest()] as const,
      [learner.cookie(), greatest()] as const,
    ])
    await Promise.all(requests.map(([cookie, body]) => post(address, 'attempts', cookie, body)))
  },

  /** A learner who asks for one forged game over and over: six hundred times without reading it, else in too much of a hurry. */
  async readers(address: string) {
    const [learner] = await learners(address, 1)
    const { attemptId } = await learner.ask('POST attempts', greatestGame())
    const read = (signal?: AbortSignal) =>
      fetch(`${address}/api/school/student-attempts/${attemptId}`, { headers: { cookie: learner.cookie() }, signal })
    const unread = times(600, () => read())
    await again(10, async () => {
      read(AbortSignal.timeout(50)).catch(() => {})
      await pause(10)
    })
    for (const { ok } of await Promise.all(unread)) if (!ok) throw new Error('A game was not given back')
    process.exit()
  },

  /** Strangers who ask for versions of the largest script that never were. */
  async versions(address: string) {
    const ask = async (version: number) => {
      await (await fetch(`${address}/vondra-pdf-fonts.js?v=${version}`)).text()
    }
    await Promise.all(times(1300, ask))
  },

  /** A learner who asks for one forged game sixty times on each connection, without waiting for an answer. */
  async ahead(address: string) {
    const [learner] = await learners(address, 1)
    const { attemptId } = await learner.ask('POST attempts', greatestGame())
    const request = `GET /api/school/student-attempts/${attemptId} HTTP/1.1\r\nHost: x\r\nCookie: ${learner.cookie()}\r\n\r\n`
    await again(10, async () => {
      sendUnread(address, 100, request.repeat(60))
      await pause(1000)
    })
    process.exit()
  },

  /** Strangers who send 2,000 long texts where nobody wants any, and end none of them. */
  async endless(address: string) {
    const size = 1_000_000
    const head = `POST /x HTTP/1.1\r\nHost: x\r\nContent-Type: application/json\r\nContent-Length: ${size + 1}\r\n\r\n`
    sendUnread(address, 2000, head + 'x'.repeat(size))
    await pause(10_000)
    process.exit()
  },

  /** A whole school in the first three seconds of a lesson. */
  async lesson(address: string, pupils: Request<'POST student-login'>[]) {
    const from = { 'X-Forwarded-For': '198.51.100.1' }
    await Promise.all(
      pupils.map(async (pupil, index) => {
        await pause((3000 * index) / pupils.length)
        const { status } = await caller(address).send('POST student-login', pupil, from)
        if (status !== 200) throw new Error(`A right PIN was answered ${status}`)
      }),
    )
  },

  /** One address that signs in to accounts of its own, over and over. */
  async eager(address: string) {
    const from = { 'X-Forwarded-For': '198.51.100.2' }
    const devices = await learners(address, 50, from)
    const signIn = (_: Caller, index: number) => {
      const account = { identifier: `asha-${index}-${process.pid}`, password: 'mango' }
      return again(10, () => caller(address).send('POST login', account, from))
    }
    await Promise.all(devices.map(signIn))
  },

  /** One pupil who signs in to 250 accounts of his own, ten times each and all at once; he gives up after a while. */
  async own(address: string) {
    const from = { 'X-Forwarded-For': '198.51.100.3' }
    await learners(address, 250, from)
    const signIn = (index: number) => {
      const account = { identifier: `asha-${index % 250}-${process.pid}`, password: 'mango' }
      return caller(address).send('POST login', account, from)
    }
    await Promise.race([Promise.all(times(2500, signIn)), pause(20_000)])
    process.exit()
  },

  /** The staff of a school who search its results forty times at once, over and over. */
  async searches(address: string, cookie: string) {
    const search = async () => {
      await (await fetch(`${address}/api/school/attempts?name=pupil`, { headers: { cookie } })).text()
    }
    await Promise.all(times(40, () => again(10, search)))
  },

  /** Sixty classes of a thousand new pupils each; it gives up when it has been heard. */
  async classes(address: string, cookie: string) {
    const students = times(1000, index => ({ name: `Pupil ${index}`, grade: '5' }))
    const send = () =>
      post(address, 'students/bulk', cookie, JSON.stringify({ requestId: crypto.randomUUID(), students }))
    await Promise.race([Promise.all(times(60, send)), pause(15_000)])
    process.exit()
  },
}

export default async function come() {
  const [, , address, name, given] = process.argv
  await crowds[name as keyof typeof crowds](address, JSON.parse(given))
}

/** Lets a crowd come, and tells when it has gone. */
export async function crowd<Name extends keyof typeof crowds>(
  address: string,
  name: Name,
  given?: Parameters<(typeof crowds)[Name]>[1],
): Promise<void> {
  const words = [address, name, JSON.stringify(given ?? null)]
  const [code] = await once(spawn('node', ['tools/run.mjs', 'tools/crowds.ts', ...words], { stdio: 'inherit' }), 'exit')
  if (code) throw new Error(`The crowd "${name}" was turned away.`)
}
