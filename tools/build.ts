import { createHash } from 'node:crypto'
import { existsSync } from 'node:fs'
import { readdir, readFile, rm } from 'node:fs/promises'
import { basename, join, relative, sep } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, brotliDecompress, constants, gunzip, gzip } from 'node:zlib'
import * as esbuild from 'esbuild'
import { timeOf, versionOf } from '../service/versions'
import type { Lang } from '../src/common/text'
import { manifest } from '../src/game/manifests'
import { firstScripts, gate, laterScripts, type Page, pages, pdfAssets, pdfScripts } from '../src/game/scripts'
import { paperFiles, reportFiles } from '../src/papers/pdf/generator'
import { pdfFonts } from './fonts'
import { isTimed, kept, replaceFile } from './kept'
import { pdfGenerator } from './pdf-generator'
import { sounds } from './sounds'
import { headingFontLicence, webFonts } from './web-fonts'

type Files = Map<string, Uint8Array>

const browsers = ['chrome91', 'firefox90', 'safari14.1', 'ios14.5']
const manifestName = (lang: Lang) => (lang === 'en' ? 'manifest-en.webmanifest' : 'manifest.webmanifest')

/** A script in a folder "en" is the English copy of the one beside that folder. */
const isEnglishCopy = (script: string) => script.includes('/en/')
const sourceOf = (script: string) => `src/${script.replace('/en/', '/')}.ts`
/** The site stands flat, except for the earlier app. */
const publishedName = (source: string) => (source.startsWith('earlier-app/') ? source : basename(source))

/** Builds the site, or says why it can't. */
export default async function command(options?: Parameters<typeof build>[0]) {
  try {
    await build(options)
  } catch (error) {
    explain(error)
    process.exitCode = 1
  }
}

/** Says what is wrong, in a line if it was foreseen. What esbuild finds it has said already. */
export function explain(error: unknown) {
  const { name, message, errors } = error as Error & Partial<esbuild.BuildFailure>
  if (!errors) console.error(name === 'Error' ? message : error)
}

/**
 * Builds the whole site into dist/, from the sources alone. What is large is only compressed for visitors: tests and the
 * site under work do without, and start sooner.
 */
export async function build({ forVisitors = true } = {}) {
  const started = performance.now()
  const site: Files = new Map([
    ...(await bundled()),
    ...(await copied('src/game/assets')),
    ...(await copied('src/earlier-app/assets')),
    ...sounds(),
    ...(await pdfParts()),
    ...(['hi', 'en'] as const).map(lang => [manifestName(lang), text(JSON.stringify(manifest(lang)))] as const),
  ])
  for (const page of pages) site.set(page.file, text(await written(page, site)))
  site.set('sw.js', await offlineWorker(site))
  await esbuild.stop()
  await publish(site, forVisitors)
  console.log(`Built ${site.size} files in ${((performance.now() - started) / 1000).toFixed(1)} s`)
}

const text = (content: string) => new TextEncoder().encode(content)
const nameIn = (folder: string, path: string) => relative(folder, path).split(sep).join('/')

/** Every script and style sheet, bundled by itself; scripts become one closure each. */
async function bundled(): Promise<Files> {
  const scripts = [...new Set([...pages.flatMap(page => page.scripts), ...pdfScripts])]
  const gameStyles = (await readdir('src/game')).filter(name => name.endsWith('.css')).map(name => `game/${name}`)
  const styles = [...gameStyles, 'earlier-app/app.css']
  const files = [
    ...(await bundledFor('hi', [...scripts.filter(script => !isEnglishCopy(script)), ...styles])),
    ...(await bundledFor('en', scripts.filter(isEnglishCopy))),
  ]
  await esbuild.stop() // its process would keep the memory, which small servers need for what follows
  return new Map(files.map(file => [nameIn('dist', file.path), file.contents]))
}

async function bundledFor(lang: Lang, sources: readonly string[]) {
  const { outputFiles } = await esbuild.build({
    entryPoints: sources.map(source => ({
      in: source.endsWith('.css') ? `src/${source}` : sourceOf(source),
      out: publishedName(source).replace('.css', ''),
    })),
    assetNames: 'fonts/[name]-[hash]',
    outdir: 'dist',
    write: false,
    bundle: true,
    format: 'iife',
    minify: true,
    charset: 'utf8',
    target: browsers,
    define: { LANG: JSON.stringify(lang) },
    plugins: [webFonts],
    logLevel: 'warning',
  })
  return outputFiles
}

/** The generator of PDFs and its fonts, which no page loads before it needs them. */
async function pdfParts(): Promise<Files> {
  const [generator, fonts] = pdfAssets
  const { script, licences } = await pdfFonts()
  const code = await pdfGenerator()
  const options = { sourcefile: generator, minify: true, charset: 'utf8', target: browsers, logLevel: 'error' } as const
  const smaller = await kept([code, JSON.stringify(options), esbuild.version], async () =>
    text((await esbuild.transform(code, options)).code),
  )
  return new Map([
    [generator, smaller],
    [fonts, text(script)],
    ['vondra-pdf-font-licenses.txt', text([licences, await headingFontLicence()].join('\n\n'))],
  ])
}

async function copied(folder: string): Promise<Files> {
  const names = await readdir(folder, { recursive: true, withFileTypes: true })
  const files = names.filter(entry => entry.isFile()).map(entry => join(entry.parentPath, entry.name))
  return new Map(await Promise.all(files.map(async file => [nameIn(folder, file), await readFile(file)] as const)))
}

/**
 * Others on the line add scripts of theirs, so the page's own are marked. A page takes what it needs later out of its
 * templates, in which nothing is fetched.
 */
function scriptTag(script: string) {
  const tag = `<script src="${publishedName(script)}.js" data-own${[...firstScripts, gate].includes(script) ? '' : ' defer'}></script>`
  return laterScripts.includes(script) ? `<template class="later">${tag}</template>` : tag
}

const pair = /\{\{(.*?)\|(.*?)\}\}/gs

/** Keeps both texts on each element that holds nothing but a pair, as the page's scripts do for what they write. */
const withBothTexts = (template: string) =>
  template.replaceAll(
    /(<\w[^<>]*)>(\{\{([^|]*)\|([^}]*)\}\})(?=<\/)/g,
    (_, tag, text, hi, en) => `${tag} data-hi="${hi}" data-en="${en}">${text}`,
  )

const pdfFiles = [...pdfAssets, ...pdfScripts.map(script => `${publishedName(script)}.js`)]
/** A page asks for these again when it makes a PDF, and sees by their size whether they came whole. */
const sized = new Set([...paperFiles, ...reportFiles])

/** A page from its template: the texts of its language, the common head, and each file named with its version. */
async function written(page: Page, site: Files) {
  const template = await readFile(`src/game/${page.template}`, 'utf8')
  const makesPdf = page.scripts.some(script => script.startsWith('papers/'))
  // Nobody puts a page without scripts on the home screen, and one of them travels with each offline worker.
  const forHomeScreen = `
<meta name="apple-mobile-web-app-title" content="Lumora">
<link rel="apple-touch-icon" href="icon-192.png">
<link rel="manifest" href="${manifestName(page.lang)}">`
  const head = `<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta name="google" content="notranslate">
<meta name="theme-color" content="#274fca">
<link rel="icon" href="icon.svg">${page.scripts.length ? forHomeScreen : ''}`
  // A script below a style sheet would wait for it.
  const styles = '<link rel="stylesheet" href="lumora.css">'
  const first = page.scripts.filter(script => firstScripts.includes(script)).map(scriptTag)
  const others = page.scripts.filter(script => ![...firstScripts, gate].includes(script)).map(scriptTag)
  const gated = ['<template class="game">', ...others, '</template>', scriptTag(gate)]
  const scripts = page.scripts.includes(gate) ? [...first, ...gated, styles] : [...first, styles, ...others]
  const named = makesPdf ? pdfFiles.map(file => `<link rel="pdf" href="${file}">`) : []
  return (page.bothLanguages ? withBothTexts(template) : template)
    .replaceAll(pair, (_, hi, en) => (page.lang === 'en' ? en : hi))
    .replace(/<html lang="(..)"/, '$& data-lang="$1" translate="no"') // both languages are there, one tap apart
    .replace('<!-- head -->', [head, ...scripts, ...named].join('\n'))
    .replaceAll(/(href|src)="([\w.-][\w./-]*)"/g, (_, attribute, name) => {
      if (name.endsWith('.html')) return `${attribute}="${page.anywhere ? '/' : ''}${name}"` // asked for anew each time
      const content = site.get(name)
      if (!content) throw new Error(`${page.template} names ${name}, which is not built`)
      const size = makesPdf && sized.has(name) ? ` data-size="${content.length}"` : ''
      return `${attribute}="${page.anywhere ? '/' : ''}${name}?v=${versionOf(content)}"${size}`
    })
}

/** The worker that keeps the game on a device, with the names of all that the game needs there. */
async function offlineWorker(site: Files) {
  const named = ['index.html', 'english.html'].flatMap(page =>
    [...String(Buffer.from(site.get(page) ?? [])).matchAll(/(?:href|src)="([\w.-]+)(\?v=\w+)"/g)].map(
      ([, name, query]) => [name, query],
    ),
  )
  const others = [...site.keys()].filter(name => /^(fonts|sounds)\//.test(name)).map(name => [name, ''])
  const needed = [...named, ...others].filter(([name]) => name !== 'icon-192.png') // the home screen keeps its own
  const files = new Map(needed.map(([name, query]) => [name, `/${name}${query}`]))
  const release = createHash('sha256')
  for (const name of ['index.html', 'english.html', ...files.keys()]) release.update(site.get(name) ?? '')
  const sizes = (names: readonly string[]) => names.map(name => [files.get(name), site.get(name)?.length])
  const forGame = [...files.keys()].filter(name => !pdfFiles.includes(name))
  const { outputFiles } = await esbuild.build({
    entryPoints: ['src/game/sw.ts'],
    write: false,
    bundle: true,
    format: 'iife',
    minify: true,
    charset: 'utf8',
    target: browsers,
    define: {
      OFFLINE_PAGE: JSON.stringify(String(Buffer.from(site.get('offline.html') ?? []))),
      PDF_FILES: JSON.stringify(Object.fromEntries(sizes(pdfFiles))),
      FILES: JSON.stringify(Object.fromEntries([['/', 0], ['/english', 0], ...sizes(forGame)])),
      RELEASE: JSON.stringify(release.digest('hex').slice(0, 12)),
    },
  })
  return outputFiles[0].contents
}

const endings = ['.br', '.gz']
/** In bytes: what is compressed in a few milliseconds. */
const small = 30_000

/**
 * Writes what has changed, each file also compressed, with a time made from its content. Servers make a file's validator
 * from its time, so what did not change stays valid on every device, whenever and wherever the site was built. A site
 * that runs from this folder meanwhile always finds its files.
 */
async function publish(site: Files, forVisitors: boolean) {
  const old = existsSync('dist') ? await copied('dist') : new Map<string, Uint8Array>()
  await Promise.all(
    [...site].map(async ([name, content]) => {
      const file = join('dist', name)
      const time = timeOf(content)
      const forms = endings.map(ending => name + ending)
      // A folder that was copied has lost its times.
      const isThere = Buffer.compare(old.get(name) ?? text(''), content) === 0 && isTimed(file, time)
      const isPacked = async (form: string) =>
        isTimed(join('dist', form), time) && (await unpacked(form, old.get(form)))?.equals(content)
      if (isThere && (await Promise.all(forms.map(isPacked))).every(Boolean)) return
      await Promise.all(forms.map(form => rm(join('dist', form), { force: true })))
      if (!isThere) await replaceFile(file, content, time)
      if (/\.(woff2|png)$/.test(name) || !(forVisitors || content.length < small)) return
      for (const [ending, form] of await compressed(name, content)) await replaceFile(file + ending, form, time)
    }),
  )
  const gone = [...old.keys()].filter(name => !site.has(name.replace(/\.(br|gz)$/, '')))
  await Promise.all(gone.map(name => rm(join('dist', name), { force: true })))
}

/** What a compressed file holds, unless a power cut has left only a part of it. */
const unpacked = (name: string, form: Uint8Array = text('')): Promise<Buffer | undefined> =>
  promisify(name.endsWith('.br') ? brotliDecompress : gunzip)(form).catch(() => undefined)

async function compressed(name: string, content: Uint8Array): Promise<[string, Uint8Array][]> {
  const { BROTLI_PARAM_SIZE_HINT, BROTLI_PARAM_QUALITY } = constants
  const quality = (pdfAssets as readonly string[]).includes(name) ? 6 : 11 // the best would take seconds for these
  const brotli = { params: { [BROTLI_PARAM_SIZE_HINT]: content.length, [BROTLI_PARAM_QUALITY]: quality } }
  return [
    ['.br', await promisify(brotliCompress)(content, brotli)],
    ['.gz', await promisify(gzip)(content, { level: 9 })],
  ]
}
