import { randomUUID } from 'node:crypto'
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { createTransport } from 'nodemailer'
import { tidyEmail } from '../../src/accounts/rules'
import type { Log, Settings } from '../settings'
import type { Letter } from './letters'
import { Refusal } from './refusal'

/** Mail to "teacher@x.org>" arrives too, at the same place. */
export const mailboxOf = (email: string): string => tidyEmail(email).toLowerCase().replace(/[<>]/g, '')

/** Sends letters as the settings say; without a setting, whoever needs one is told so. */
export function openMail({ mail }: Pick<Settings, 'mail'>, log: Log) {
  const post = mail && ('server' in mail ? toServer(mail.server) : toFolder(mail.folder))
  const unavailable = new Refusal('MAIL_UNAVAILABLE')
  return {
    mustWork() {
      if (post) return
      log('A mail could not be sent: SMTP_URL is not set.')
      throw unavailable
    },
    async send(to: string, letter: Letter): Promise<void> {
      if (!post) throw unavailable
      try {
        await post({ from: mail.from, to, ...letter })
      } catch (error) {
        const { name, message } = error as Error
        log(`A mail could not be sent: ${name === 'AbortError' ? 'the mail server took too long.' : message}`)
        throw unavailable
      }
    },
  }
}

export type Mail = ReturnType<typeof openMail>

type Post = (letter: Letter & { from: string; to: string }) => Promise<unknown>

function toServer({ href, hostname, password }: URL): Post {
  // Nobody listens in on the way to this machine itself, whose mail server has mostly signed its certificate alone.
  const isHere = ['localhost', '127.0.0.1', '[::1]'].includes(hostname)
  const server = createTransport({
    url: href,
    requireTLS: password !== '' && !isHere, // else whoever stands in between could ask for the password in the clear
    tls: { rejectUnauthorized: !isHere },
    socketCloseTimeout: 0,
  })
  return ({ from, to, ...letter }) =>
    server.sendMail({
      ...letter,
      from: from.includes('<') ? from : { name: 'Lumora', address: from }, // the address may be anybody's
      to: { name: '', address: to }, // an address of its own kind, so that no odd one is read as several
      signal: AbortSignal.timeout(15_000), // a page waits for its answer 20 seconds
    })
}

const toFolder =
  (folder: string): Post =>
  ({ from, to, subject, text }) =>
    writeFile(
      join(folder, `${Date.now()}-${randomUUID()}.txt`),
      `From: ${from}\nTo: ${to}\nSubject: ${subject}\n\n${text}`,
    )
