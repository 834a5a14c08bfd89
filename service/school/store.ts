import { chmodSync, existsSync, statSync, writeFileSync } from 'node:fs'
import { resolve } from 'node:path'
import Database from 'libsql'
import { bringUpToDate, steps } from './tables'

type Value = string | number | null
type Change = { make: () => unknown; done: (result: unknown) => void; failed: (reason: unknown) => void }

export type Store = ReturnType<typeof openStore>

/** What SQL selects for each field of a row, in this order. The row's type asks for all of them, so none is forgotten. */
export const columnsOf = <Row>(sources: Record<keyof Row, string>): string =>
  Object.entries(sources)
    .map(([field, source]) => `${source} AS ${field}`)
    .join(', ')

/** Lets readers and a writer work at once. Of several first starts all but one are turned away here, without waiting. */
function keepLog(database: Database.Database, tries = 100) {
  try {
    database.pragma('journal_mode = WAL')
  } catch (error) {
    if (!tries || (error as { code?: string }).code !== 'SQLITE_BUSY') throw error
    Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 20)
    keepLog(database, tries - 1)
  }
}

/** The one file that holds everything. */
export const databaseIn = (folder: string): string => resolve(folder, 'lumora.db')

/** Children's names are nobody else's on this machine; the group keeps its rights, since it may fetch backups. */
function closeToOthers(file: string) {
  // The log of changes gets the rights of the file. Opened once more, the file would lose the locks of this process.
  if (!existsSync(file)) writeFileSync(file, '', { flag: 'wx', mode: 0o660 })
  for (const part of [file, `${file}-wal`, `${file}-shm`]) {
    const found = statSync(part, { throwIfNoEntry: false })
    if (found?.isFile()) chmodSync(part, found.mode & 0o770)
  }
}

/** Opens it as the latest version of its tables. */
export function openStore(folder: string, toLatest = steps) {
  const file = databaseIn(folder)
  try {
    closeToOthers(file)
  } catch {
    // Some disks know no rights, and another user's file shows when it is opened.
  }
  const database = new Database(file)
  try {
    database.pragma('busy_timeout = 60000') // another start may be bringing the file up to date
    keepLog(database)
    database.pragma('synchronous = FULL') // what was acknowledged survives a power cut too
    bringUpToDate(database, toLatest)
    database.pragma('busy_timeout = 1000') // for the commands, which write to the same file
  } catch (error) {
    database.close()
    throw error
  }

  const prepared = new Map<string, Database.Statement>()
  function statement(sql: string): Database.Statement {
    const known = prepared.get(sql) ?? database.prepare(sql)
    prepared.set(sql, known)
    return known
  }

  let waiting: Change[] = []

  /** Makes the waiting changes in one transaction; one that fails takes back only its own. */
  function commit() {
    const changes = waiting
    waiting = []
    if (!changes.length) return
    const results: (() => void)[] = []
    try {
      database.exec('BEGIN IMMEDIATE')
      for (const { make, done, failed } of changes) {
        database.exec('SAVEPOINT change')
        try {
          const result = make()
          results.push(() => done(result))
        } catch (reason) {
          database.exec('ROLLBACK TO change')
          results.push(() => failed(reason))
        }
        database.exec('RELEASE change')
      }
      database.exec('COMMIT')
    } catch (reason) {
      if (database.open && database.inTransaction) database.exec('ROLLBACK')
      for (const { failed } of changes) failed(reason)
      return
    }
    for (const tell of results) tell()
  }

  return {
    get<Row>(sql: string, ...values: Value[]): Row | undefined {
      const row = statement(sql).get(...values) as (Row & { _metadata?: unknown }) | undefined
      if (row) delete row._metadata // the library's own measurement
      return row
    },
    all: <Row>(sql: string, ...values: Value[]) => statement(sql).all(...values) as Row[],
    run: (sql: string, ...values: Value[]) => statement(sql).run(...values).changes,
    /** Makes a change and answers once it is on disk; changes that come together share one transaction. */
    change: <Result>(make: () => Result) =>
      new Promise<Result>((done, failed) => {
        if (!waiting.length) setImmediate(commit)
        waiting.push({ make, done: done as Change['done'], failed })
      }),
    close() {
      commit()
      try {
        database.pragma('wal_checkpoint(TRUNCATE)') // brings the log of changes into the one file
      } catch {
        // A full disk keeps it beside the file, where the next start finds it.
      } finally {
        database.close()
      }
    },
  }
}
