import { createHash } from 'node:crypto'
import { readFile, stat } from 'node:fs/promises'

/** A time that stands for a file's content, in whole seconds. */
export const timeOf = (content: Uint8Array): number =>
  Number.parseInt(createHash('sha256').update(content).digest('hex').slice(0, 7), 16)

/** The same as a server writes it into the file's validator, and a page into its address: in milliseconds, base 16. */
export const versionOf = (content: Uint8Array): string => (timeOf(content) * 1000).toString(16)

/** By content, for each file as it stands: read only once, however many other versions are asked for. */
const known = new Map<string, Promise<string>>()

/** Whether a file is there in this version. Its time tells, unless it was copied without. */
export async function hasVersion(file: string, version: string): Promise<boolean> {
  try {
    const { mtimeMs, size } = await stat(file)
    return mtimeMs.toString(16) === version || (await contentVersion(file, `${file} ${mtimeMs} ${size}`)) === version
  } catch {
    return false
  }
}

function contentVersion(file: string, state: string) {
  const version = known.get(state) ?? readFile(file).then(versionOf)
  known.set(state, version)
  version.catch(() => known.delete(state)) // it may be read the next time
  return version
}
