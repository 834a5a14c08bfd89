import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import { readSettings } from '../../service/settings'

const folder = mkdtempSync(join(tmpdir(), 'lumora-'))
afterAll(() => rmSync(folder, { recursive: true }))
const DATA_DIR = join(folder, 'data')

test('a server needs no setting, and takes what it is given', () => {
  expect(readSettings({ DATA_DIR })).toEqual({
    port: 8080,
    host: '::',
    dataFolder: DATA_DIR,
    publicUrl: new URL('http://localhost:8080'),
    proxies: ['loopback'],
  })
  expect(readSettings({ DATA_DIR, HOST: 'localhost' }).host).toBe('127.0.0.1')
  const TRUSTED_PROXY = '10.0.0.2, 10.1.0.0/16,fd00::/8'
  expect(readSettings({ DATA_DIR, TRUSTED_PROXY }).proxies).toEqual(['loopback', '10.0.0.2', '10.1.0.0/16', 'fd00::/8'])
  const given = { DATA_DIR, PUBLIC_URL: 'https://maths.example', MAIL_DIR: join(folder, 'mail') }
  expect(readSettings(given).mail).toEqual({ from: 'lumora@maths.example', folder: join(folder, 'mail') })
  const withServer = readSettings({
    DATA_DIR,
    SMTP_URL: 'smtps://me:secret@mail.example',
    MAIL_FROM: 'Lumora <a@b.in>',
  })
  expect(withServer.mail).toEqual({ from: 'Lumora <a@b.in>', server: new URL('smtps://me:secret@mail.example') })
})

test.each([
  ['smtps://office%40neem.example:secret@mail.example', 'office@neem.example'],
  ['smtp://office@neem.example:secret@mail.example:587', 'office@neem.example'],
  ['smtps://100%office:secret@mail.example', 'lumora@localhost'],
  ['smtp://localhost:25', 'lumora@localhost'],
])('the account of %s sends as itself if it can', (SMTP_URL, from) => {
  expect(readSettings({ DATA_DIR, SMTP_URL }).mail?.from).toBe(from)
})

test.each([
  [{ PORT: 'eighty' }, 'PORT must be a number from 1 to 65535, not "eighty".'],
  [{ PORT: '70000' }, 'PORT must be a number from 1 to 65535, not "70000".'],
  ...['maths.example', 'ftp://a.in', 'https://a.in/game'].map((PUBLIC_URL): [object, string] => [
    { PUBLIC_URL },
    `PUBLIC_URL must be an address without a path, such as https://maths.example.org, not "${PUBLIC_URL}".`,
  ]),
  [{ DATA_DIR: '/dev/null/data' }, 'DATA_DIR must be a folder that the server can write to, not "/dev/null/data".'],
  ...['proxy.example', '10.0.0.0/33', '10.0.0.2/', '10.0.0.2:8080'].map((TRUSTED_PROXY): [object, string] => [
    { TRUSTED_PROXY },
    `TRUSTED_PROXY must be an address such as 10.0.0.2 or a network such as 10.0.0.0/24, not "${TRUSTED_PROXY}".`,
  ]),
  ...[
    'http://me:secret@a.in',
    ...['lamp#', '2041#lamp', '2041/lamp', '2041?lamp'].map(as => `smtp://me:${as}@a.in`),
  ].map((SMTP_URL): [object, string] => [
    { SMTP_URL },
    'SMTP_URL must be an address such as smtps://user:password@mail.example.org, or smtp://user:password@mail.example.org:587 for port 587. In the password, write % as %25, # as %23, / as %2F and ? as %3F.',
  ]),
  [{ SMTP_URL: 'smtp://a.in', MAIL_DIR: 'mail' }, 'Set SMTP_URL or MAIL_DIR, not both.'],
  [{ MAIL_FROM: 'a@b.in\nBcc: c@d.in' }, 'MAIL_FROM must be an e-mail address, not "a@b.in\nBcc: c@d.in".'],
])('%o is refused with one clear line', (env, message) => {
  expect(() => readSettings({ DATA_DIR, ...env })).toThrow(message)
})
