/*
 * Sends mail against a scripted mail server on the loopback address, then checks what that server
 * heard and what the sender was told. openMailServer records the lines it gets and answers by
 * their first word; a test can replace single answers, and an empty one means silence. register
 * puts a whole site in front of such a server and sends the same registration twice, so the second
 * answer shows whether the first one left anything behind. selfSigned supplies the certificate
 * when the server speaks TLS from the start.
 */
import { generateKeyPairSync, sign } from 'node:crypto'
import { once } from 'node:events'
import { type AddressInfo, createServer, type Socket } from 'node:net'
import { createInterface } from 'node:readline'
import { PassThrough } from 'node:stream'
import { createServer as createSecureServer } from 'node:tls'
import { expect, onTestFinished, test, vi } from 'vitest'
import { openMail } from '../../service/school/mail'
import { openSite } from '../../tools/site'

/** A certificate that nobody vouches for, with its key. */
function selfSigned() {
  const { privateKey, publicKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' })
  // One element of the binary form of a certificate: tag, length, content. Below 128 bytes the
  // length is a single byte; from there on 0x82 announces two, so 300 becomes 0x82, 1, 44. Two
  // bytes reach up to 65,535.
  const part = (tag: number, ...content: Uint8Array[]) => {
    const bytes = Buffer.concat(content)
    const length = bytes.length < 128 ? [bytes.length] : [0x82, bytes.length >> 8, bytes.length & 255]
    return Buffer.from([tag, ...length, ...bytes])
  }
  const list = (...content: Uint8Array[]) => part(0x30, ...content)
  const text = (tag: number, content: string) => part(tag, Buffer.from(content))
  const algorithm = list(part(6, Buffer.from('2a8648ce3d040302', 'hex'))) // ECDSA with SHA-256
  const name = list(part(0x31, list(part(6, Buffer.from('550403', 'hex')), text(12, 'mail'))))
  // Tag 23 has two digits for the year, tag 24 has four. X.509 wants the second from 2050 on, so
  // the end in 2100 can't use the first.
  const lifetime = list(text(23, '200101000000Z'), text(24, '21000101000000Z'))
  const key = publicKey.export({ type: 'spki', format: 'der' })
  // The name stands for the issuer and again for the subject, which makes the certificate
  // self-signed. The key needs no wrapping, as its export is already a complete element.
  const body = list(part(2, Buffer.from([1])), algorithm, name, lifetime, name, key)
  const signature = sign('sha256', body, privateKey)
  // The signature covers the exact bytes of body, so the same buffer must go in unchanged. The 0
  // before the signature says that no bits of its last byte are unused.
  const certificate = list(body, algorithm, part(3, Buffer.from([0]), signature)).toString('base64')
  return {
    cert: `-----BEGIN CERTIFICATE-----\n${certificate}\n-----END CERTIFICATE-----`,
    key: privateKey.export({ type: 'pkcs8', format: 'pem' }),
  }
}

/** A mail server that takes every letter, but for some answers of its own: none at all where one is empty. */
async function openMailServer(answers: Record<string, string>, protocol: 'smtp' | 'smtps' = 'smtp') {
  const heard: string[] = []
  let callers = 0
  const serve = (socket: Socket) => {
    callers++
    socket.on('close', () => callers--)
    socket.on('error', () => {}) // a caller may leave in the midst of an answer
    const answer = (command: string, usual: string) => {
      // With ?? an empty answer stays empty and the client waits for nothing; || would bring back
      // the usual one.
      const line = answers[command] ?? usual
      if (line) socket.write(`${line}\r\n`)
    }
    answer('', '220 ready')
    let isLetter = false
    // Read directly, its lines would throw the error of the connection once more.
    createInterface(socket.pipe(new PassThrough())).on('line', line => {
      heard.push(line)
      // Lines of the letter are recorded but not answered. The lone dot ends it and is then
      // answered like a command, so a test can replace that answer under the key ".".
      if (isLetter && line !== '.') return
      isLetter = line === 'DATA'
      answer(line.split(' ')[0], isLetter ? '354 go on' : '250 fine')
    })
  }
  const server = protocol === 'smtp' ? createServer(serve) : createSecureServer(selfSigned(), serve)
  await once(server.listen(0, '127.0.0.1'), 'listening')
  onTestFinished(() => void server.close())
  const { port } = server.address() as AddressInfo
  return { url: `${protocol}://127.0.0.1:${port}`, heard, callers: () => callers }
}

const school = {
  accountType: 'institution',
  name: 'नीम विद्यालय',
  phone: '9876543210',
  email: 'head@neem.example',
  username: 'neem',
  password: 'a quiet mango tree',
}

async function register(answers: Record<string, string> = {}) {
  const mailServer = await openMailServer(answers)
  const site = await openSite({ MAIL_DIR: '', SMTP_URL: mailServer.url, MAIL_FROM: 'Lumora <hello@lumora.example>' })
  onTestFinished(site.close)
  const send = async () => {
    const { status, code } = await site.caller().send('POST register', school)
    return code ?? status
  }
  // The array awaits its items in order, so the second registration starts after the first has its
  // answer.
  return { answers: [await send(), await send()], ...mailServer }
}

test('a mail server gets the letter for the address alone', async () => {
  const { answers, heard } = await register()
  expect(answers).toEqual([200, 'USERNAME_TAKEN'])
  // One sender and one recipient in total: the second registration fails on the username and sends
  // no letter.
  expect(heard.filter(line => /^(MAIL|RCPT)/.test(line))).toEqual([
    'MAIL FROM:<hello@lumora.example>',
    'RCPT TO:<head@neem.example>',
  ])
})

test.each([
  ['in the clear', 'smtp'],
  ['by a certificate that it signed itself', 'smtps'],
] as const)('a mail server elsewhere gets no password %s, though this machine’s own does', async (_, protocol) => {
  const answers = { EHLO: '250 AUTH PLAIN', STARTTLS: '502 no', AUTH: '235 welcome' }
  const { url, heard } = await openMailServer(answers, protocol)
  const send = (host: string) => {
    const server = new URL(url.replace('127.0.0.1', `me:secret@${host}`))
    const mail = openMail({ mail: { from: 'hello@lumora.example', server } }, () => {})
    return mail.send(school.email, { subject: 'Hello', text: 'Hello' })
  }
  await send('127.0.0.1')
  // splice empties the record while reading it, so the last check sees nothing but the second
  // connection.
  expect(heard.splice(0).join()).toContain('AUTH')
  await expect(send('127.1')).rejects.toThrow() // the same machine under a name that it isn't known by
  expect(heard.join()).not.toContain('AUTH')
})

test('when no mail can be sent nothing is kept, so the school can try again', async () => {
  expect((await register({ MAIL: '550 no' })).answers).toEqual(['MAIL_UNAVAILABLE', 'MAIL_UNAVAILABLE'])
})

test.each([
  ['its greeting', ''],
  ['a command', 'RCPT'],
  ['the whole letter', '.'],
])('a mail server that says nothing to %s is left while the page still waits', async (_, command) => {
  const { timeout } = AbortSignal
  const limits = vi.spyOn(AbortSignal, 'timeout').mockImplementation(() => timeout(50))
  onTestFinished(() => limits.mockRestore())
  const { answers, callers } = await register({ [command]: '' })
  expect(answers).toEqual(['MAIL_UNAVAILABLE', 'MAIL_UNAVAILABLE'])
  expect(limits.mock.lastCall?.[0]).toBeLessThan(20_000)
  await expect.poll(callers).toBe(0)
})
