import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { dirname, join, resolve } from 'node:path'
import { expect, test } from 'vitest'
import type { QuizQuestion } from '../../src/common/question'
import { levels } from '../../src/common/random'
import { pages } from '../../src/game/scripts'
import { offerAll, runScripts } from '../page-scripts'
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

// What a seed picks rests on this order; new topics may stand between these, and change it too.
test.each(Object.entries(knownTopics))('the known topics of class %s are there, in their order', (grade, known) => {
  for (const lang of ['hi', 'en'] as const) {
    const ids = page.VONDRA_BANKS?.[lang]?.[grade].topics.map(({ id }) => id) ?? []
    expect(ids.filter(id => known.includes(id))).toEqual(known)
  }
})

/** What the classes and schools draw and show, each table under its name. */
const tables = async () =>
  Promise.all(
    files.filter(file => /(drawings|examples|concepts)$/.test(file)).map(file => import(resolve(`src/${file}.ts`))),
  )

test('every drawing and every kind of example is for a topic or a task that is there', async () => {
  const known = new Set<string>()
  for (const [grade, { topics }] of Object.entries(page.VONDRA_BANKS?.hi ?? {})) {
    const tasks = ['ncert', 'haryana'].flatMap(board => page.MathActivities?.list(board, grade, 'all') ?? [])
    for (const { id } of [...topics, ...tasks]) known.add(id)
  }
  const ids = (await tables()).flatMap(each => Object.values<object>(each).flatMap(Object.keys))
  expect(ids.filter(id => !known.has(id))).toEqual([])
})

// Nobody would miss them either: a question does without a drawing, and replays stand in for examples.
test('every drawing fits a question of its topic, and the examples of a topic fit all its questions', async () => {
  const { page } = runScripts()
  const found = await tables()
  const [drawings, concepts] = ['questionDrawings', 'concepts'].map(name =>
    Object.assign({}, ...found.map(each => each[name])),
  )
  const idle = new Set(Object.keys(drawings))
  const replayed = new Set<string>()
  for (const grade of Object.keys(knownTopics).map(Number))
    for (const topic of offerAll(page, grade).filter(id => id in drawings || id in concepts))
      for (let seed = 0; seed < 160; seed++) {
        const asked = { grade, topic, seed, level: levels[seed % 4] }
        const question = page.VondraContent?.question(asked) as QuizQuestion
        if (question.visual) idle.delete(topic)
        if (topic in concepts && !page.VondraExamples?.generate(question, {} as never).length) replayed.add(topic)
      }
  // A clock would tell the time that is asked for.
  expect([...idle]).toEqual(['g2-clock', 'g3-time'])
  // Its turns have examples of their own, its lengths on a map don't.
  expect([...replayed]).toEqual(['g5-maps'])
})
