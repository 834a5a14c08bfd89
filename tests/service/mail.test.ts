import { once } from 'node:events'
import { type AddressInfo, createServer } from 'node:net'
import { createInterface } from 'node:readline'
import { expect, onTestFinished, test } from 'vitest'
import { openSite } from '../../tools/site'

/** A mail server that takes every letter, or refuses every sender; it keeps what it was told. */
async function openMailServer(isWilling: boolean) {
  const heard: string[] = []
  const server = createServer(socket => {
    socket.write('220 ready\r\n')
    let isLetter = false
    createInterface(socket).on('line', line => {
      heard.push(line)
      if (line === '.') isLetter = false
      if (isLetter) return
      if (line === 'DATA') isLetter = true
      socket.write(isLetter ? '354 go on\r\n' : isWilling || !line.startsWith('MAIL') ? '250 fine\r\n' : '550 no\r\n')
    })
  })
  await once(server.listen(0, '127.0.0.1'), 'listening')
  onTestFinished(() => void server.close())
  return { url: `smtp://127.0.0.1:${(server.address() as AddressInfo).port}`, heard }
}

const school = {
  accountType: 'institution',
  name: 'नीम विद्यालय',
  phone: '9876543210',
  email: 'head@neem.example',
  username: 'neem',
  password: 'a quiet mango tree',
}

async function register(isWilling: boolean) {
  const mailServer = await openMailServer(isWilling)
  const site = await openSite({ MAIL_DIR: '', SMTP_URL: mailServer.url, MAIL_FROM: 'Lumora <hello@lumora.example>' })
  onTestFinished(site.close)
  const send = async () => {
    const { status, code } = await site.caller().send('POST register', school)
    return code ?? status
  }
  return { answers: [await send(), await send()], heard: mailServer.heard }
}

test('a mail server gets the letter for the address alone', async () => {
  const { answers, heard } = await register(true)
  expect(answers).toEqual([200, 'USERNAME_TAKEN'])
  expect(heard.filter(line => /^(MAIL|RCPT)/.test(line))).toEqual([
    'MAIL FROM:<hello@lumora.example>',
    'RCPT TO:<head@neem.example>',
  ])
})

test('when no mail can be sent nothing is kept, so the school can try again', async () => {
  expect((await register(false)).answers).toEqual(['MAIL_UNAVAILABLE', 'MAIL_UNAVAILABLE'])
})
