import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { dirname, join, resolve } from 'node:path'
import { expect, test } from 'vitest'
import { pages } from '../../src/game/scripts'
import { runScripts } from '../page-scripts'
import { knownTopics } from './known-topics'
import { listed, lists } from './written'

const { page } = runScripts()

const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter(path => /^(classes\/class-|editions\/).*\.ts$/.test(path))
  .map(path => path.slice(0, -'.ts'.length))

const textOf = (file: string) => readFileSync(`src/${file}.ts`, 'utf8')

/** The files that a file imports, each with the names that are used of it. A type alone brings nothing into the game. */
function importsOf(file: string) {
  const text = textOf(file)
  const imports = text.matchAll(/^import (?:\{([^}]*)\}|\* as (\w+)) from '(\..*)'$/gm)
  return [...imports].map(([, names, all, from]) => {
    const path = join(dirname(file), from)
    const source = existsSync(`src/${path}.ts`) ? path : join(path, 'index')
    return [source, names?.match(/\w+/g) ?? text.match(new RegExp(`(?<=\\b${all}\\.|{ )\\w+`, 'g')) ?? []] as const
  })
}

// Nobody would miss a topic that no list names, or a list that no script takes.
test('all that is written for a class or a school reaches the game', () => {
  const [game] = pages
  const reached = new Set(game.scripts)
  const used = new Set<string>()
  for (const file of reached)
    for (const [source, names] of importsOf(file)) {
      reached.add(source)
      for (const name of names) used.add(`${source} ${name}`)
    }
  const written = files.flatMap(file =>
    [...textOf(file).matchAll(/^export (?:const|function) (\w+)/gm)].map(([, name]) => `${file} ${name}`),
  )
  expect(written.filter(each => !used.has(each))).toEqual([])
})

test('no topic has the id of another, which would keep it out of its class', () => {
  const ids = listed.map(({ id }) => id)
  expect(ids.filter((id, place) => ids.indexOf(id) !== place)).toEqual([])
})

const letters: Readonly<Record<string, string>> = {
  bothApps: 'gn',
  bothAppsByChapter: 'gn',
  gameOnly: 'c',
  haryanaOnly: 'h',
}

test('the beginning of an id tells the class and the list of a topic', () => {
  const wrong = lists.flatMap(({ grade, name, entries }) =>
    entries
      .filter(({ id }) => !new RegExp(`^[${letters[name]}]${grade}-[a-z0-9-]+$`).test(id))
      .map(({ id }) => `${id} in ${name} of class ${grade}`),
  )
  expect(wrong).toEqual([])
})

// A seed picks a topic by its place, so saved games and papers rest on this order.
test.each(Object.entries(knownTopics))('the known topics of class %s are there, in their order', (grade, known) => {
  for (const lang of ['hi', 'en'] as const) {
    const ids = page.VONDRA_BANKS?.[lang]?.[grade].topics.map(({ id }) => id) ?? []
    expect(ids.filter(id => known.includes(id))).toEqual(known)
  }
})

test('every drawing and every kind of example is for a topic or a task that is there', async () => {
  const known = new Set<string>()
  for (const [grade, { topics }] of Object.entries(page.VONDRA_BANKS?.hi ?? {})) {
    const tasks = ['ncert', 'haryana'].flatMap(board => page.MathActivities?.list(board, grade, 'all') ?? [])
    for (const { id } of [...topics, ...tasks]) known.add(id)
  }
  const lost: string[] = []
  for (const file of files.filter(file => /(drawings|examples|concepts)$/.test(file)))
    for (const table of Object.values(await import(resolve(`src/${file}.ts`))))
      lost.push(...Object.keys(table as object).filter(id => !known.has(id)))
  expect(lost).toEqual([])
})
