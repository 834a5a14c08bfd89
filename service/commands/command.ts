import { explained } from '../explained'
import { openStore, type Store } from '../school/store'
import { readSettings } from '../settings'

/** Runs a command on the data folder; a mistake ends it with one line that says why. */
export async function command(run: (folder: string, ...words: string[]) => Promise<string> | string) {
  try {
    console.log(await run(readSettings(process.env).dataFolder, ...process.argv.slice(2)))
  } catch (error) {
    console.error(explained(error))
    process.exitCode = 1
  }
}

/** The same for one that changes the site's data, also while its server runs. */
export const storeCommand = (run: (store: Store, ...words: string[]) => Promise<string>) =>
  command(async (folder, ...words) => {
    const store = openStore(folder)
    try {
      return await run(store, ...words)
    } finally {
      store.close()
    }
  })
