import { createHash } from 'node:crypto'
import { readFile, stat } from 'node:fs/promises'

/** A time that stands for a file's content, in whole seconds. */
export const timeOf = (content: Uint8Array): number =>
  Number.parseInt(createHash('sha256').update(content).digest('hex').slice(0, 7), 16)

/** The same as a server writes it into the file's validator, and a page into its address: in milliseconds, base 16. */
export const versionOf = (content: Uint8Array): string => (timeOf(content) * 1000).toString(16)

/** Whether a file is there in this version. Its time tells, unless it was copied without. */
export async function hasVersion(file: string, version: string): Promise<boolean> {
  try {
    return (await stat(file)).mtimeMs.toString(16) === version || versionOf(await readFile(file)) === version
  } catch {
    return false
  }
}
