import { accessSync, constants, mkdirSync } from 'node:fs'
import { isIP } from 'node:net'
import { resolve } from 'node:path'
import querystring from 'node:querystring'

export type Settings = {
  port: number
  /** The name or address of this machine under which it can be reached. */
  host: string
  /** The folder of everything that must outlive the server. */
  dataFolder: string
  /** The address that people use; https there makes cookies secure. */
  publicUrl: URL
  /** The web servers before this one, which name the visitor's address. */
  proxies: string[]
  /** Where mail goes: to a mail server, or as files into a folder. Without it the site sends none. */
  mail?: { from: string } & ({ server: URL } | { folder: string })
}

/** Takes what there is to tell whoever runs the server, line by line. */
export type Log = (line: string) => void

/** A setting that the server can't start with; the message is one line for whoever starts it. */
export class BadSetting extends Error {}

type Environment = Record<string, string | undefined>

/** The folder of the data, whether it is there or not. */
export const dataFolder = ({ DATA_DIR }: Environment) => resolve(DATA_DIR || 'data')

/** Reads and checks the settings, and makes the folders that they name. */
export function readSettings(env: Environment): Settings {
  const port = Number(env.PORT || 8080)
  if (!Number.isInteger(port) || port < 1 || port > 65535)
    throw new BadSetting(`PORT must be a number from 1 to 65535, not "${env.PORT}".`)
  const publicUrl = address(env.PUBLIC_URL || `http://localhost:${port}`, ['http:', 'https:'])
  if (!publicUrl)
    throw new BadSetting(
      `PUBLIC_URL must be an address without a path, such as https://maths.example.org, not "${env.PUBLIC_URL}".`,
    )
  if (env.SMTP_URL && env.MAIL_DIR) throw new BadSetting('Set SMTP_URL or MAIL_DIR, not both.')
  const server = env.SMTP_URL ? mailServer(env.SMTP_URL) : undefined
  const user = querystring.unescape(server?.username ?? '')
  // Most mail servers let an account send only as itself.
  const from = env.MAIL_FROM || (user.includes('@') ? user : `lumora@${publicUrl.hostname}`)
  if (!/^[^\s@<>]+@[^\s@<>]+$|^[^<>\r\n]*<[^\s@<>]+@[^\s@<>]+>$/.test(from))
    throw new BadSetting(`MAIL_FROM must be an e-mail address, not "${from}".`)
  const settings = {
    port,
    // Under that name the web server would listen twice, and when it ends cut off what is under way at the second address.
    host: env.HOST === 'localhost' ? '127.0.0.1' : env.HOST || '::',
    dataFolder: folder('DATA_DIR', dataFolder(env)),
    publicUrl,
    proxies: ['loopback', ...proxies(env.TRUSTED_PROXY)],
  }
  if (server) return { ...settings, mail: { from, server } }
  if (env.MAIL_DIR) return { ...settings, mail: { from, folder: folder('MAIL_DIR', env.MAIL_DIR) } }
  return settings
}

/** Addresses and networks, as 10.0.0.2 or 10.0.0.0/24. */
function proxies(value = '') {
  const all = value.split(',').flatMap(each => each.trim() || [])
  for (const each of all) {
    const [ip, bits = '1', ...rest] = each.split('/')
    const most = { 0: 0, 4: 32, 6: 128 }[isIP(ip)] ?? 0
    if (rest.length || !/^\d+$/.test(bits) || Number(bits) < 1 || Number(bits) > most)
      throw new BadSetting(
        `TRUSTED_PROXY must be an address such as 10.0.0.2 or a network such as 10.0.0.0/24, not "${each}".`,
      )
  }
  return all
}

function mailServer(value: string) {
  const server = address(value, ['smtp:', 'smtps:'])
  if (server) return server
  // The value is not repeated: it holds a password.
  throw new BadSetting(
    'SMTP_URL must be an address such as smtps://user:password@mail.example.org, or smtp://user:password@mail.example.org:587 for port 587. In the password, write % as %25, # as %23, / as %2F and ? as %3F.',
  )
}

/** An address that ends with its host: whatever follows belongs to a password, or to another setting. */
function address(value: string, protocols: readonly string[]) {
  const url = URL.canParse(value) ? new URL(value) : undefined
  const isKnown = url?.hostname && protocols.includes(url.protocol)
  return isKnown && /^\/?$/.test(url.pathname) && !url.search && !url.hash ? url : undefined
}

function folder(name: string, value: string) {
  const path = resolve(value)
  try {
    mkdirSync(path, { recursive: true, mode: 0o700 }) // children's names are nobody else's on this machine
    accessSync(path, constants.W_OK)
    return path
  } catch {
    throw new BadSetting(`${name} must be a folder that the server can write to, not "${value}".`)
  }
}
