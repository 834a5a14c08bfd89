import { existsSync, renameSync } from 'node:fs'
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
    const copy = copied(resolve(file), database)
    const older = setAside(database)
    renameSync(copy, database)
    return `The data of ${file} are back.${older && ` What was there before is in ${older}.`}`
  })

function setAside(database: string): string {
  if (!existsSync(database)) return ''
  mustBeUnused(database)
  const older = database.replace(/db$/, `before-${new Date().toISOString().replace(/\W/g, '')}.db`)
  for (const part of ['', '-wal', '-shm']) if (existsSync(database + part)) renameSync(database + part, older + part) // the last changes of a file that broke
  return older
}

/** A server would go on with the old data. Nobody can take back the log of changes while another one uses it. */
function mustBeUnused(file: string) {
  const database = new Database(file)
  try {
    database.pragma('journal_mode = DELETE')
  } catch (error) {
    if ((error as { code?: string }).code === 'SQLITE_BUSY')
      throw new Refusal('CONFLICT', 'The server still runs. Stop it first.')
  } finally {
    database.close()
  }
}
