import { cp, mkdir, symlink } from 'node:fs/promises'
import { join, resolve } from 'node:path'

/** Copies into a folder all that the site is built and run from, for a test that changes it. */
export async function copySources(folder: string) {
  await mkdir(join(folder, 'build'), { recursive: true })
  const sources = ['src', 'service', 'tools', 'package.json', 'package-lock.json', 'tsconfig.json']
  await Promise.all(sources.map(source => cp(source, join(folder, source), { recursive: true })))
  for (const made of ['node_modules', 'build/kept']) await symlink(resolve(made), join(folder, made))
}
