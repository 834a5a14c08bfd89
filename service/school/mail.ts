import { randomUUID } from 'node:crypto'
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { createTransport } from 'nodemailer'
import type { Log, Settings } from '../settings'
import type { Letter } from './letters'
import { Refusal } from './refusal'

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
        log(`A mail could not be sent: ${(error as Error).message}`)
        throw unavailable
      }
    },
  }
}

export type Mail = ReturnType<typeof openMail>

type Post = (letter: Letter & { from: string; to: string }) => Promise<unknown>

function toServer({ href }: URL): Post {
  // A page waits for its answer 20 seconds.
  const server = createTransport({ url: href, connectionTimeout: 8000, greetingTimeout: 8000, socketTimeout: 8000 })
  // An address of its own kind, so that no odd one is read as several.
  return ({ to, ...letter }) => server.sendMail({ ...letter, to: { name: '', address: to } })
}

const toFolder =
  (folder: string): Post =>
  ({ from, to, subject, text }) =>
    writeFile(
      join(folder, `${Date.now()}-${randomUUID()}.txt`),
      `From: ${from}\nTo: ${to}\nSubject: ${subject}\n\n${text}`,
    )
