import { Refusal } from '../school/refusal'
import { openStore, type Store } from '../school/store'
import { BadSetting, readSettings } from '../settings'

/** Runs a command on the site's data, also while its server runs; a mistake ends it with one line that says why. */
export async function command(run: (store: Store, ...words: string[]) => Promise<string>) {
  try {
    const store = openStore(readSettings(process.env).dataFolder)
    try {
      console.log(await run(store, ...process.argv.slice(2)))
    } finally {
      store.close()
    }
  } catch (error) {
    console.error(error instanceof Refusal || error instanceof BadSetting ? error.message : error)
    process.exitCode = 1
  }
}
