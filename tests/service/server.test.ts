import { writeFileSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { Agent, request } from 'node:http'
import { connect } from 'node:net'
import { join } from 'node:path'
import { text } from 'node:stream/consumers'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { createServer } from '../../service/server'
import { hasVersion, versionOf } from '../../service/versions'
import { openSite, type Site } from '../../tools/site'

vi.mock('node:fs/promises', { spy: true }) // what is read is counted

let site: Site
beforeAll(async () => {
  site = await openSite()
})
afterAll(() => site.close())

const get = (url: string, headers = {}) => site.server.inject({ url, headers })

test.each([
  ['/', 200],
  ['/english', 200],
  ['/english.html', 200],
  ['/icon.svg.br', 404],
  ['/..%2fpackage.json', 404],
  ['/%2e%2e/package.json', 404],
])('GET %s gives %i', async (url, status) => {
  const { statusCode, headers } = await get(url)
  expect(statusCode).toBe(status)
  expect(headers['content-security-policy']).toContain("frame-ancestors 'none'")
  expect(headers['x-content-type-options']).toBe('nosniff')
})

test.each([
  ['/english.html', true],
  ['/sw.js', true],
  ['/vondra-pdf-worker.js', true],
  ['/sound.js', false],
  ['/sounds/tap.wav', false],
])('%s has a content policy of its own: %s', async (url, hasPolicy) => {
  const { statusCode, headers } = await get(url)
  expect([statusCode, headers['x-content-type-options']]).toEqual([200, 'nosniff'])
  expect('content-security-policy' in headers).toBe(hasPolicy)
})

test('a file named with its version is kept for good, under any other name it is asked for again', async () => {
  const script = /sound\.js\?v=\w+/.exec((await get('/')).body)?.[0]
  expect((await get(`/${script}`)).headers['cache-control']).toContain('immutable')
  expect((await get('/lumora.css?v=0')).headers['cache-control']).toBe('no-cache')
  expect((await get('/')).headers['cache-control']).toBe('no-cache')
  expect((await get('/download-en.html')).body).toContain('href="download.html"')
})

test.each(['/sound.js', '/gone.js', '/earlier-app/app.js'])(
  '%s of another release is not run, nor kept by anyone',
  async script => {
    const { statusCode, headers, body } = await get(`${script}?v=1a2b3c`)
    expect([statusCode, headers.vary]).toEqual([200, '*'])
    expect(body).toContain('location.reload()')
  },
)

test('a file that was copied without its time still has its version', async () => {
  const copy = join(site.settings.dataFolder, 'copy')
  writeFileSync(copy, 'content')
  expect(await hasVersion(copy, versionOf(Buffer.from('content')))).toBe(true)
  expect(await hasVersion(copy, versionOf(Buffer.from('other')))).toBe(false)
  writeFileSync(copy, 'other')
  expect(await hasVersion(copy, versionOf(Buffer.from('other')))).toBe(true)
})

test('a script is read once, however many versions of it are made up', async () => {
  const ask = (version: number) => get(`/arrival.js?v=${version}`)
  await Promise.all([1, 2, 3].map(ask))
  await ask(4)
  expect(vi.mocked(readFile).mock.calls.filter(([file]) => String(file).endsWith('arrival.js'))).toHaveLength(1)
})

test('a connection that asks ahead is closed', async () => {
  const connection = connect(Number(new URL(site.address).port))
  const get = 'GET / HTTP/1.1\r\nHost: x\r\n'
  connection.write(`${get}\r\n${get}Connection: close\r\n\r\n`)
  expect(await text(connection)).toBe('')
})

test('a connection that waits for each answer goes on', async () => {
  const agent = new Agent({ keepAlive: true, maxSockets: 1 })
  const headers = { 'content-type': 'application/json', expect: '100-continue' }
  const ask = (method: string, path: string, body?: string) =>
    new Promise((done, fail) => {
      const asked = request(site.address + path, { method, agent, headers: body ? headers : {} }, answer =>
        answer.resume().on('end', () => done([answer.statusCode, asked.reusedSocket])),
      )
      asked.on('error', fail).end(body)
    })
  expect(await ask('GET', '/vondra-pdf-fonts.js')).toEqual([200, false])
  expect(await ask('HEAD', '/vondra-pdf-fonts.js')).toEqual([200, true])
  expect(await ask('POST', '/api/school/logout', '{}')).toEqual([200, true])
  expect(await ask('POST', '/nowhere', 'x'.repeat(1_000_000))).toEqual([404, true])
  expect(await ask('GET', '/')).toEqual([200, true])
  agent.destroy()
})

test.each(['application/json', 'text/plain'])('nobody reads a body of %s that nobody asked for', async type => {
  const payload = 'x'.repeat(2_000_000) // whoever reads it finds it too long
  const { statusCode } = await site.server.inject({
    method: 'POST',
    url: '/nowhere',
    headers: { 'content-type': type },
    payload,
  })
  expect(statusCode).toBe(404)
})

test('files travel compressed, and not at all when the device has them', async () => {
  const first = await get('/', { 'accept-encoding': 'br' })
  expect(first.headers).toMatchObject({ 'content-encoding': 'br', vary: 'accept-encoding' })
  const again = await get('/', { 'accept-encoding': 'br', 'if-none-match': first.headers.etag })
  expect([again.statusCode, again.body]).toEqual([304, ''])
})

test.each([
  ['compressed', 'br', undefined], // Firefox would never keep it again once it broke off
  ['as it is, as sounds are asked for,', 'identity', 'bytes'],
])('a file that travels %s offers parts of itself: %s', async (_, encoding, parts) => {
  expect((await get('/sounds/tap.wav', { 'accept-encoding': encoding })).headers['accept-ranges']).toBe(parts)
})

test('an unknown address gets a page that leads back, in a browser', async () => {
  expect((await get('/nowhere/at/all', { accept: 'text/html,*/*' })).body).toContain('href="/lumora.css?v=')
  expect((await get('/nowhere')).body).toBe('Not found')
})

test('the log names paths, never what follows them', async () => {
  site.log.length = 0
  await get('/english?verify=secret')
  expect(site.log.join()).toMatch(/GET \/english 200 [\d.]+ ms$/)
})

test('only a trusted web server is believed when it names the visitor', async () => {
  const server = await createServer({ ...site.settings, proxies: ['loopback', '10.0.0.0/24'] }, () => {})
  server.get('/address', ({ ip }) => ip)
  const seen = async (remoteAddress: string) =>
    (await server.inject({ url: '/address', remoteAddress, headers: { 'x-forwarded-for': '203.0.113.7' } })).body
  expect([await seen('127.0.0.1'), await seen('10.0.0.2'), await seen('10.0.1.2')]).toEqual([
    '203.0.113.7',
    '203.0.113.7',
    '10.0.1.2',
  ])
  await server.close()
})
