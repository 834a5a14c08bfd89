import { readFileSync } from 'node:fs'
import { basename } from 'node:path'
import { createContext, Script } from 'node:vm'
import { laterScripts } from '../src/game/scripts'

const compiled = new Map<string, Script>()

/** What the scripts of a page publish, and why some failed: those that need a document always do here. */
export type PageScripts = { page: typeof globalThis; failures: Record<string, string> }

const later = new Set(laterScripts.map(script => `${basename(script)}.js`))

/**
 * Runs the built scripts of a page as a browser does: each by itself, in one fresh context, and last those that it fetches
 * after the form. There is no document, so a test can ask the finished site for questions in milliseconds.
 */
export function runScripts(file = 'index.html'): PageScripts {
  const platform = { console, crypto, performance, queueMicrotask, setTimeout, clearTimeout, structuredClone, URL }
  const files = {
    Blob,
    atob,
    btoa,
    TextEncoder,
    TextDecoder,
    MessageChannel,
    location: new URL('https://lumora.example/'),
  }
  const page = createContext({ ...platform, ...files }) as typeof globalThis
  const failures: Record<string, string> = {}
  const found = readFileSync(`dist/${file}`, 'utf8').matchAll(/<script src="\/?([\w/-]+\.js)/g)
  const names = Array.from(found, ([, name]) => name)
  for (const name of [...names.filter(name => !later.has(name)), ...names.filter(name => later.has(name))]) {
    try {
      scriptOf(name).runInContext(page)
    } catch (error) {
      failures[basename(name, '.js')] = String(error)
    }
  }
  return { page, failures }
}

/** Puts all topics of a class into the only chapter of its book, so that any of them can be asked for; returns their ids. */
export function offerAll(page: typeof globalThis, grade: number): string[] {
  const topics = page.VONDRA_BANKS?.hi?.[grade].topics.map(({ id }) => id) ?? []
  page.NCERT_BOOKS = { [grade]: { book: '', bookEn: '', chapters: [{ name: '', nameEn: '', topics }] } }
  return topics
}

/** Runs one more built script, as a page does when it needs it. */
export const addScript = (page: typeof globalThis, name: string): void => scriptOf(name).runInContext(page)

function scriptOf(name: string) {
  const script = compiled.get(name) ?? new Script(readFileSync(`dist/${name}`, 'utf8'), { filename: `dist/${name}` })
  compiled.set(name, script)
  return script
}
