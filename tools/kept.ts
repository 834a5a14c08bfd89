import { createHash } from 'node:crypto'
import { mkdir, readFile, rename, utimes, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'

/** What took long to make, kept in build/ and found again as long as all that it was made from is the same. */
export async function kept(madeFrom: readonly (string | Uint8Array)[], make: () => Promise<Uint8Array>) {
  const hash = createHash('sha256')
  for (const part of madeFrom) hash.update(part).update('\n')
  const file = join('build/kept', hash.digest('hex'))
  const found = await readFile(file).catch(() => undefined)
  if (found) return found
  const made = await make()
  await replaceFile(file, made)
  return made
}

let writes = 0

/** Writes a file in one step, with a time of change if one is given: who reads it meanwhile gets the old one or the new. */
export async function replaceFile(file: string, content: Uint8Array, time?: number) {
  const draft = join('build', `draft-${process.pid}-${writes++}`)
  await Promise.all([mkdir('build', { recursive: true }), mkdir(dirname(file), { recursive: true })])
  await writeFile(draft, content)
  if (time !== undefined) await utimes(draft, time, time)
  await rename(draft, file)
}
