import { realpathSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { basename, dirname, resolve } from 'node:path'
import Database from 'libsql'
import { Refusal } from '../school/refusal'
import { databaseIn } from '../school/store'
import { isMissing, siteCommand } from './command'

/** Copies everything that people have entered into one file, also while the server runs, and over an older copy. */
export default () =>
  siteCommand((folder, file) => {
    if (!file) throw new Refusal('VALIDATION', 'Usage: npm run backup -- <file>')
    const [database, backup] = [databaseIn(folder), resolve(file)]
    if (isLive(database, backup))
      throw new Refusal('CONFLICT', `The server itself writes to ${backup}. Choose another file for the copy.`)
    renameSync(copied(database, backup), backup)
    return `Everything is in ${backup} now.`
  })

/** Whether the server writes there, under whatever name: with a copy in that place it would go on in a file that is gone. */
function isLive(database: string, place: string) {
  const live = realpathSync(database)
  const ownNames = ['-wal', '-shm', '-journal'].map(end => basename(live + end).toLowerCase())
  return (
    isSame(live, place) || (isSame(dirname(live), dirname(place)) && ownNames.includes(basename(place).toLowerCase()))
  )
}

function isSame(one: string, other: string) {
  const [first, second] = [found(one), found(other)]
  return first !== undefined && first.dev === second?.dev && first.ino === second.ino
}

function found(path: string) {
  try {
    return statSync(path, { bigint: true })
  } catch {
    return undefined // nothing is there, or nothing that this user may see
  }
}

/** Makes a whole copy beside the place where it will go, and gives its name. The release that reads it changes nothing. */
export function copied(database: string, place: string): string {
  if (isMissing(database)) throw new Refusal('NOT_FOUND', `There is no ${database}.`)
  for (const file of [database, place])
    if (found(file)?.isDirectory()) throw new Refusal('VALIDATION', `${file} is a folder. Name a file in it.`)
  const copy = `${place}.new`
  try {
    writeFileSync(copy, '', { mode: 0o600 }) // children's names are nobody else's on this machine
  } catch {
    throw new Refusal('VALIDATION', `${place} can't be written. Choose a folder that you may write to.`)
  }
  let source: Database.Database | undefined
  try {
    source = new Database(database)
    source.pragma('busy_timeout = 60000')
    source.prepare('SELECT 1 FROM login').get()
    source.prepare('VACUUM INTO ?').run(copy)
    return copy
  } catch (error) {
    rmSync(copy)
    const { code, message } = error as { code?: string; message: string }
    const trouble = troubles.find(([sign]) => sign.test(`${code} ${message}`))
    throw trouble ? new Refusal('VALIDATION', `${database} ${trouble[1]}`) : error
  } finally {
    source?.close()
  }
}

/** What can be wrong with the file that is copied, by the sign that the system gives. */
const troubles: [sign: RegExp, words: string][] = [
  [/^SQLITE_(NOTADB|CORRUPT|ERROR)/, 'is damaged, or no database of this site.'],
  [
    /^SQLITE_(CANTOPEN|READONLY|PERM)|Unable to open .*: 14/,
    "can't be read. Give it to the user who runs this command (chown), in a folder open to that user.",
  ],
]
