// Runs the default function of a TypeScript file: node tools/run.mjs tools/build.ts
import { basename, resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { build } from 'esbuild'

const [entry] = process.argv.slice(2)
const outfile = resolve('build', `${basename(entry, '.ts')}.mjs`)
await build({
  entryPoints: [entry],
  outfile,
  bundle: true,
  platform: 'node',
  format: 'esm',
  packages: 'external',
  sourcemap: true,
  logLevel: 'warning',
})
process.argv.splice(1, 2, outfile)
process.setSourceMapsEnabled(true)
const { default: run } = await import(pathToFileURL(outfile).href)
await run()
