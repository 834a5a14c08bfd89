import { existsSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { resolve } from 'node:path'
import Database from 'libsql'
import { Refusal } from '../school/refusal'
import { databaseIn } from '../school/store'
import { command } from './command'

/** Copies everything that people have entered into one file, also while the server runs, and over an older copy. */
export default () =>
  command((folder, file) => {
    if (!file) throw new Refusal('VALIDATION', 'Usage: npm run backup -- <file>')
    const backup = resolve(file)
    renameSync(copied(databaseIn(folder), backup), backup)
    return `Everything is in ${backup} now.`
  })

/** Makes a whole copy beside the place where it will go, and gives its name. The release that reads it changes nothing. */
export function copied(database: string, place: string): string {
  if (!existsSync(database)) throw new Refusal('NOT_FOUND', `There is no ${database}.`)
  const copy = `${place}.new`
  try {
    writeFileSync(copy, '', { mode: 0o600 }) // children's names are nobody else's on this machine
  } catch {
    throw new Refusal('VALIDATION', `${place} can't be written. Choose a folder that you may write to.`)
  }
  const source = new Database(database)
  try {
    source.pragma('busy_timeout = 60000')
    source.prepare('SELECT 1 FROM login').get()
    source.prepare('VACUUM INTO ?').run(copy)
    return copy
  } catch (error) {
    rmSync(copy)
    const { code = '' } = error as { code?: string }
    if (!['SQLITE_NOTADB', 'SQLITE_CORRUPT', 'SQLITE_ERROR'].includes(code)) throw error
    throw new Refusal('VALIDATION', `${database} is damaged, or no database of this site.`)
  } finally {
    source.close()
  }
}
