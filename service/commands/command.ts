import { statSync } from 'node:fs'
import { explained } from '../explained'
import { Refusal } from '../school/refusal'
import { databaseIn, openStore, type Store } from '../school/store'
import { dataFolder, readSettings } from '../settings'

type Run = (folder: string, ...words: string[]) => Promise<string> | string

/** Runs a command on the data folder; a mistake ends it with one line that says why. */
export async function command(run: Run, check = (_folder: string) => {}) {
  try {
    check(dataFolder(process.env))
    console.log(await run(readSettings(process.env).dataFolder, ...process.argv.slice(2)))
  } catch (error) {
    console.error(explained(error))
    process.exitCode = 1
  }
}

/** The same for one that needs the data of a site: in a new folder it would seem to work, and change nothing. */
export const siteCommand = (run: Run) =>
  command(run, folder => {
    if (isMissing(databaseIn(folder)))
      throw new Refusal(
        'NOT_FOUND',
        `There are no data in ${folder}. Start the server first; if its data are elsewhere, name their folder with DATA_DIR.`,
      )
  })

/** The same for one that changes the site's data, also while its server runs. */
export const storeCommand = (run: (store: Store, ...words: string[]) => Promise<string>) =>
  siteCommand(async (folder, ...words) => {
    const store = openStore(folder)
    try {
      return await run(store, ...words)
    } finally {
      store.close()
    }
  })

/** Whether there is surely no such file: one that this user may not look for can be there. */
export function isMissing(file: string) {
  try {
    return !statSync(file, { throwIfNoEntry: false })
  } catch {
    return false
  }
}
