import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { chmod, mkdtemp, readdir, readFile, rm, stat } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import Database from 'libsql'
import { expect, onTestFinished, test } from 'vitest'
import { explained } from '../../service/explained'
import { openStore } from '../../service/school/store'
import { steps } from '../../service/school/tables'
import { BadSetting } from '../../service/settings'
import { openSite } from '../../tools/site'

// What a school has entered outlives every update.

async function newFolder() {
  const folder = await mkdtemp(join(tmpdir(), 'lumora-'))
  onTestFinished(() => rm(folder, { recursive: true, force: true }))
  return folder
}

/** A folder as the first version left it, with a school, its pupil Asha and her game. */
async function firstVersion({ version = 1 } = {}) {
  const folder = await newFolder()
  const database = new Database(join(folder, 'lumora.db'))
  database.exec(await readFile('tests/service/version-1.sql', 'utf8'))
  database.pragma(`user_version = ${version}`)
  database.close()
  return folder
}

/** The version of a file, with its tables and its people. */
function contents(folder: string) {
  const database = new Database(join(folder, 'lumora.db'))
  const [version] = database.prepare('PRAGMA user_version').raw().all()
  const tables = database.prepare('SELECT name, sql FROM sqlite_master ORDER BY name').raw().all()
  const people = tables.length ? database.prepare('SELECT * FROM login').raw().all() : []
  database.close()
  return { version, tables, people }
}

const addTown = 'ALTER TABLE school ADD town TEXT'

test.each([
  ['file', 1],
  ['backup as SQL text, which names no version,', 0],
])('a %s of the first version opens with its people and results', async (_, version) => {
  const folder = await firstVersion({ version })
  const site = await openSite({ DATA_DIR: folder })
  onTestFinished(site.close)
  const staff = site.caller()
  const password = 'a quiet mango tree'
  await staff.ask('POST login', { identifier: 'neem', password })
  await staff.ask('POST reauth', { password })
  expect((await staff.ask('GET attempts', {})).attempts).toMatchObject([{ studentName: 'आशा', score: 9 }])

  const unused = await newFolder()
  openStore(unused).close()
  const { version: latest, tables } = contents(unused)
  expect(contents(folder)).toMatchObject({ version: latest, tables })
})

test('a step that builds a table anew keeps what refers to it', async () => {
  const folder = await firstVersion()
  const { people } = contents(folder)
  const renewed = `CREATE TABLE next (id TEXT PRIMARY KEY, name TEXT, code TEXT, email TEXT);
    INSERT INTO next SELECT id, name, code, email FROM school;
    DROP TABLE school;
    ALTER TABLE next RENAME TO school`
  openStore(folder, [...steps, renewed]).close()
  expect(people).toHaveLength(2)
  expect(contents(folder).people).toEqual(people)
})

test.each([
  ['breaks off', 'DELETE FROM login; INSERT INTO nowhere VALUES (1)', 'no such table: nowhere'],
  ['ends early, as on a full disk,', 'ROLLBACK; INSERT INTO nowhere VALUES (1)', 'no such table: nowhere'],
  ['leaves people without their school', 'DELETE FROM school', 'that refer to nothing'],
])('a step that %s changes nothing', async (_, step, message) => {
  const folder = await firstVersion()
  openStore(folder).close()
  const before = contents(folder)
  expect(() => openStore(folder, [...steps, `${addTown}; ${step}`])).toThrow(message)
  expect(contents(folder)).toEqual(before)
  openStore(folder).close()
})

test('a file of a newer version is left alone', async () => {
  const folder = await firstVersion()
  openStore(folder, [...steps, addTown]).close()
  const before = contents(folder)
  expect(() => openStore(folder)).toThrow(BadSetting)
  expect(contents(folder)).toEqual(before)
})

test('a database of another user is refused at once, not when the first game comes', async () => {
  const folder = await firstVersion()
  openStore(folder).close()
  await chmod(folder, 0o777)
  await chmod(join(folder, 'lumora.db'), 0o444)
  const isRoot = process.getuid?.() === 0 // who may write to everything
  if (isRoot) process.seteuid?.(65_534)
  try {
    openStore(folder).close()
    expect.unreachable()
  } catch (error) {
    expect(explained(error)).toContain('The database belongs to another user.')
  } finally {
    if (isRoot) process.seteuid?.(0)
  }
})

test('nobody but the owner and the group reads the data, and at the end one file holds them all', async () => {
  const folder = await firstVersion()
  await chmod(join(folder, 'lumora.db'), 0o664)
  const store = openStore(folder)
  const names = await readdir(folder)
  const modes = await Promise.all(names.map(async name => ((await stat(join(folder, name))).mode & 0o777).toString(8)))
  expect(Object.fromEntries(names.map((name, place) => [name, modes[place]]))).toEqual({
    'lumora.db': '660',
    'lumora.db-shm': '660',
    'lumora.db-wal': '660',
  })
  await store.change(() => store.run('UPDATE school SET name = ?', 'Banyan'))
  store.close()
  await rm(join(folder, 'lumora.db-wal'), { force: true })
  const reopened = openStore(folder)
  expect(reopened.get('SELECT name FROM school')).toEqual({ name: 'Banyan' })
  reopened.close()
})

test('a server that starts while another one brings the file up to date waits for it, and repeats no step', async () => {
  const folder = await firstVersion()
  openStore(folder).close()
  const first = spawn('node', [
    '--input-type=module',
    '--eval',
    `import Database from 'libsql'
     const database = new Database(${JSON.stringify(join(folder, 'lumora.db'))})
     database.exec('BEGIN IMMEDIATE')
     console.log('at work')
     setTimeout(() => database.exec('${addTown}; PRAGMA user_version = ${steps.length + 1}; COMMIT'), 1500)`,
  ])
  await once(first.stdout, 'data')
  openStore(folder, [...steps, addTown]).close()
  expect(contents(folder).version).toEqual([steps.length + 1])
})
