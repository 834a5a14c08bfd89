import { chmodSync, chownSync, existsSync, renameSync, statSync } from 'node:fs'
import { resolve } from 'node:path'
import Database from 'libsql'
import { Refusal } from '../school/refusal'
import { databaseIn } from '../school/store'
import { copied } from './backup'
import { command } from './command'

/** Puts a backup in the place of the site's data, which stay beside it under another name. */
export default () =>
  command((folder, file) => {
    if (!file) throw new Refusal('VALIDATION', 'Usage: npm run restore -- <file>')
    const database = databaseIn(folder)
    const isFirst = !existsSync(database)
    if (!isFirst) mustBeUnused(database)
    const copy = copied(resolve(file), database)
    keepOwner(isFirst ? folder : database, copy)
    if (!isFirst) keepRights(database, copy)
    const older = database.replace(/db$/, `before-${new Date().toISOString().replace(/\W/g, '')}.db`)
    // A damaged database still has its log of changes beside it, which would spoil the new one.
    for (const part of ['', '-wal', '-shm']) if (existsSync(database + part)) renameSync(database + part, older + part)
    renameSync(copy, database)
    return `The data of ${file} are back.${isFirst ? '' : ` What was there before is in ${older}.`}`
  })

/** The server's user needs the data, whoever brings them back. */
function keepOwner(old: string, next: string) {
  try {
    const { uid, gid } = statSync(old)
    chownSync(next, uid, gid)
  } catch {
    // Only the superuser gives files away, and some disks know no owners.
  }
}

/** The group of the old data may fetch backups, and goes on to do so. */
function keepRights(old: string, next: string) {
  try {
    chmodSync(next, statSync(old).mode & 0o770)
  } catch {
    // Some disks know no rights.
  }
}

/** A server would go on with the old data. While one has them open, nobody can take back the log of changes. */
function mustBeUnused(file: string) {
  const database = new Database(file)
  try {
    database.exec('PRAGMA journal_mode = DELETE') // "pragma()" keeps the file open, and Windows moves no open file
  } catch (error) {
    if ((error as { code?: string }).code === 'SQLITE_BUSY')
      throw new Refusal('CONFLICT', 'The server still runs. Stop it first.')
  } finally {
    database.close()
  }
}
