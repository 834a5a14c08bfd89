/*
 * Runs the server as a child process through npm and judges it by its output, its exit code and
 * its answers to requests written by hand. The starts share one port and one data folder unless a
 * test passes others, so a server must have ended before the next one can open. The tests also
 * depend on their order, since the learner whom the first one registers signs in during the
 * second. startOpen waits for the opening line, begin leaves requests unfinished, and tellToStop
 * returns once the port is shut, while answers may still be under way.
 */
import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { connect, createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, onTestFinished, test } from 'vitest'
import { type Caller, caller } from '../../tools/site'

const DATA_DIR = mkdtempSync(join(tmpdir(), 'lumora-'))
afterAll(() => rmSync(DATA_DIR, { recursive: true }))

/** Systems give out higher ports by themselves, so nobody else takes this one meanwhile. */
const port = 20_000 + (process.pid % 10_000)
const address = `http://localhost:${port}`

/** The server as whoever runs it starts it, but for the build, with all that it has said so far. */
function start(env: Record<string, string> = {}) {
  // The test's own settings come last and so win over the shared folder and port.
  const server = spawn('npm', ['start', '--silent', '--ignore-scripts'], {
    env: { ...process.env, DATA_DIR, PORT: String(port), ...env },
  })
  // Listened for at once, because a server that fails early could be gone before a test asks. The
  // result is the code and the signal: [0, null] is an orderly end, not a kill.
  const exit = once(server, 'exit')
  let said = ''
  // Both streams go into one text, so comparing it with a single line also proves that nothing
  // else was printed.
  for (const stream of [server.stdout, server.stderr]) stream.on('data', text => (said += text))
  return { server, exit, said: () => said }
}

async function startOpen(env?: Record<string, string>) {
  const started = start(env)
  onTestFinished(() => void started.server.kill())
  // The text is looked at before waiting, as the line may have come already. The listener in start
  // was added first, so the text is up to date when this wait ends.
  while (!started.said().includes('open at')) await once(started.server.stdout, 'data')
  expect(started.said()).toBe(`Lumora is open at ${address}\n`)
  return started
}

/** As a terminal does it, which tells the server itself and also the command that started it; until the port is shut. */
async function tellToStop(server: ChildProcess) {
  const isOpen = () => fetch(address, { method: 'HEAD' }).then(Boolean, () => false)
  server.kill('SIGINT')
  // Any response counts as open, even one with an error status; the loop ends when the connection
  // itself fails.
  while (await isOpen());
  server.kill('SIGINT')
}

/** Begins a request by hand and gives what is answered to it. */
function begin(path: string, { cookie = '', length = '' }, body: string) {
  const request = connect(port, '127.0.0.1')
  onTestFinished(() => void request.destroy())
  request.write(`POST /api/school/${path} HTTP/1.1\r\nHost: localhost\r\nContent-Type: application/json\r\n`)
  request.write(`Cookie: ${cookie}\r\n${length ? `Content-Length: ${length}` : 'Transfer-Encoding: chunked'}\r\n\r\n`)
  // With a length, the body may be shorter than announced. Without one, a single chunk goes out
  // with its size in hex, 60,010 characters as ea6a, and the closing empty chunk never follows.
  // Characters are counted as bytes, so bodies must be plain ASCII.
  request.write(length ? body : `${body.length.toString(16)}\r\n${body}\r\n`)
  return { request, answer: once(request, 'data').then(([text]) => String(text)) }
}

const learner = { accountType: 'individual', name: 'Asha', username: 'asha', password: 'mango' } as const

test('told to stop, the server answers what is under way and ends', async () => {
  const { server, exit } = await startOpen()
  const body = JSON.stringify(learner)
  // The length counts the whole body but its last brace is held back, so the request is still open
  // when the server is told to stop.
  const { request, answer } = begin('register', { length: String(body.length) }, body.slice(0, -1))
  await fetch(address) // the server has read the first part by now
  await tellToStop(server)
  request.write('}')
  expect(await answer).toContain('recoveryCode')
  expect(await exit).toEqual([0, null])
})

test('costly and half-sent requests neither keep others waiting nor the server from stopping', async () => {
  const { server, exit } = await startOpen()
  const child: Caller = caller(address)
  await child.ask('POST login', { identifier: learner.username, password: learner.password })
  const costly = `{"wrong":[${'{},'.repeat(20_000)}`
  // Each is answered although its body hasn't ended: nobody has tried to understand it.
  for (const length of ['8000000', '']) {
    expect(await begin('attempts', { length }, costly).answer).toContain('AUTH_REQUIRED')
    expect(await begin('attempts', { length, cookie: child.cookie() }, costly).answer).toContain('VALIDATION')
  }
  // Nobody awaits this one: it stays half-sent while the next request is answered and the server
  // stops.
  begin('attempts', { length: '8000000', cookie: child.cookie() }, '{"wrong":[')
  expect((await child.ask('GET me', {})).username).toBe(learner.username)
  await tellToStop(server)
  expect(await exit).toEqual([0, null])
})

test('a server that can’t start says why in one line', async () => {
  const other = createServer().listen(port)
  await once(other, 'listening')
  onTestFinished(() => void other.close())
  const withDatabase = (make: (file: string) => void) => {
    const folder = mkdtempSync(join(DATA_DIR, 'new-'))
    make(join(folder, 'lumora.db'))
    return { DATA_DIR: folder }
  }
  // The other program holds the port throughout. The two database cases use that same port, so
  // their messages also show that trouble with the database is reported ahead of a taken port.
  const causes: [Record<string, string>, string][] = [
    [{}, `Port ${port} is taken by another program. Choose another with PORT.`],
    [{ PORT: String(port + 1), HOST: '192.0.2.1' }, 'HOST must be a name or an address of this machine.'],
    [{ PORT: 'x' }, 'PORT must be a number from 1 to 65535, not "x".'],
    [
      withDatabase(file => writeFileSync(file, 'x'.repeat(5000))),
      'The database is damaged. Put back the last backup: npm run restore -- <file>',
    ],
    [
      withDatabase(file => symlinkSync('/dev/full', file)),
      'The disk is full, or it fails. Make room on it and start again.',
    ],
  ]
  for (const [env, message] of causes) {
    const { exit, said } = start(env)
    expect(await exit).toEqual([1, null])
    expect(said()).toBe(`${message}\n`)
  }
})
