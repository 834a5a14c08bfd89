// Runs the default function of a TypeScript file: node tools/run.mjs tools/build.ts
import { rmSync } from 'node:fs'
import { basename, resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { build, stop } from 'esbuild'

const [entry] = process.argv.slice(2)
const outfile = resolve('build', `${basename(entry, '.ts')}-${process.pid}.mjs`) // several may run at once
await build({
  entryPoints: [entry],
  outfile,
  bundle: true,
  platform: 'node',
  format: 'esm',
  packages: 'external',
  sourcemap: 'inline',
  logLevel: 'warning',
}).catch(({ errors, message }) => {
  if (!errors) console.error(message) // what is wrong with a file the builder has said already
  rmSync(outfile, { force: true }) // a full disk leaves it empty
  process.exit(1)
})
stop()
process.argv.splice(1, 2, outfile)
process.setSourceMapsEnabled(true)
const { default: run } = await import(pathToFileURL(outfile).href)
rmSync(outfile)
await run()
