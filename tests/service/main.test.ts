import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync } from 'node:fs'
import { connect, createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'

const DATA_DIR = mkdtempSync(join(tmpdir(), 'lumora-'))
afterAll(() => rmSync(DATA_DIR, { recursive: true }))

/** The server as its own program, with all that it has said so far. */
function start(env: Record<string, string>) {
  const server = spawn('node', ['tools/run.mjs', 'service/main.ts'], { env: { ...process.env, DATA_DIR, ...env } })
  let said = ''
  for (const stream of [server.stdout, server.stderr]) stream.on('data', text => (said += text))
  return { server, exit: once(server, 'exit'), said: () => said }
}

/** Systems give out higher ports by themselves, so nobody else takes this one meanwhile. */
const port = 20_000 + (process.pid % 10_000)

test('told to stop, the server answers what is under way and ends', async () => {
  const { server, exit, said } = start({ PORT: String(port) })
  while (!said().includes('open at')) await once(server.stdout, 'data')
  expect(said()).toBe(`Lumora is open at http://localhost:${port}\n`)
  const learner = { accountType: 'individual', name: 'Asha', username: 'asha', password: 'mango' }
  const body = JSON.stringify(learner)
  const request = connect(port, '127.0.0.1')
  request.write('POST /api/school/register HTTP/1.1\r\nHost: localhost\r\nContent-Type: application/json\r\n')
  request.write(`Content-Length: ${body.length}\r\n\r\n${body.slice(0, -1)}`)
  await fetch(`http://localhost:${port}/`) // the server has read the first part by now
  server.kill('SIGTERM')
  await new Promise(done => setTimeout(done, 100))
  request.write('}')
  const [answer] = await once(request, 'data')
  expect(String(answer)).toContain('recoveryCode')
  expect(await exit).toEqual([0, null])
})

test('a server that can’t start says why in one line', async () => {
  const other = createServer().listen(port)
  await once(other, 'listening')
  const taken = start({ PORT: String(port) })
  expect(await taken.exit).toEqual([1, null])
  expect(taken.said()).toBe(`Port ${port} is taken by another program. Choose another with PORT.\n`)
  other.close()
  const wrong = start({ PORT: 'x' })
  expect(await wrong.exit).toEqual([1, null])
  expect(wrong.said()).toBe('PORT must be a number from 1 to 65535, not "x".\n')
})
