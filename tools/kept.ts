import { createHash } from 'node:crypto'
import { statSync } from 'node:fs'
import { mkdir, readFile, rename, utimes, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { timeOf } from '../service/versions'

/** What took long to make, kept in build/ and found again as long as all that it was made from is the same. */
export async function kept(madeFrom: readonly (string | Uint8Array)[], make: () => Promise<Uint8Array>) {
  const hash = createHash('sha256')
  for (const part of madeFrom) hash.update(part).update('\n')
  const file = join('build/kept', hash.digest('hex'))
  const found = await readFile(file).catch(() => undefined)
  if (found && isTimed(file, timeOf(found))) return found // a power cut can leave a file empty, or a part of it
  const made = await make()
  await replaceFile(file, made, timeOf(made))
  return made
}

/** Whether a file has this time of change, in seconds. */
export const isTimed = (file: string, time: number): boolean =>
  statSync(file, { throwIfNoEntry: false })?.mtimeMs === time * 1000

let writes = 0

/**
 * Writes a file in one step, with a time of change: who reads it meanwhile gets the old one or the new. It takes its name
 * only once its content is on the disk, so that a power cut leaves one of them, too.
 */
export async function replaceFile(file: string, content: Uint8Array, time: number) {
  const draft = join('build', `draft-${process.pid}-${writes++}`)
  await Promise.all([mkdir('build', { recursive: true }), mkdir(dirname(file), { recursive: true })])
  await writeFile(draft, content, { flush: true })
  await utimes(draft, time, time)
  await rename(draft, file)
}
