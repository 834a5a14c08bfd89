import { Refusal } from './school/refusal'
import { BadSetting } from './settings'

/** What else can keep the server or a command from its work, by the sign that the system gives. */
const troubles: [sign: RegExp, words: string][] = [
  [/^ENOENT .*not-found\.html/, 'The site is not built yet. Run this first: npm run build'],
  [/^(EADDRNOTAVAIL|ENOTFOUND|EAI_AGAIN)/, 'HOST must be a name or an address of this machine.'],
  [
    /^SQLITE_(READONLY|CANTOPEN|PERM)|Unable to open .*: 14/,
    'The database belongs to another user. Give all files in DATA_DIR to the user who runs the server (chown).',
  ],
  [/^SQLITE_(NOTADB|CORRUPT)/, 'The database is damaged. Put back the last backup: npm run restore -- <file>'],
  [/^(ENOSPC|SQLITE_(FULL|IOERR))/, 'The disk is full, or it fails. Make room on it and start again.'],
  [/^SQLITE_BUSY/, 'Another program keeps the database locked. End it and start again.'],
]

/** One line for whoever started the server or a command: what is wrong, and what to do. */
export function explained(error: unknown): unknown {
  if (error instanceof BadSetting || error instanceof Refusal) return error.message
  const { code = '', message, port } = error as NodeJS.ErrnoException & { port?: number }
  if (code === 'EADDRINUSE') return `Port ${port} is taken by another program. Choose another with PORT.`
  if (code === 'EACCES' && port) return `Port ${port} is only for the superuser. Choose one from 1024 on with PORT.`
  return troubles.find(([sign]) => sign.test(`${code} ${message}`))?.[1] ?? error
}
