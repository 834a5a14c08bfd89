/*
 * Runs the npm scripts for schools, owners, backups and restores as child processes and checks
 * their output, their exit code and the files they leave. One site stays open for all tests, and
 * most commands work on its data folder; restores go to temporary folders that are removed after
 * each test. What a command changed is then looked up through a caller of the site or in the file
 * system. The tests build on each other: the school `neem` from the first one must exist when a
 * later one finds its user ID taken.
 */
import { execFile } from 'node:child_process'
import { existsSync } from 'node:fs'
import { chmod, chown, copyFile, link, mkdir, mkdtemp, readdir, rename, rm, stat, symlink } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join, relative, resolve } from 'node:path'
import { promisify } from 'node:util'
import { afterAll, expect, onTestFinished, test } from 'vitest'
import { finishedGame, openSite } from '../../tools/site'

// What whoever runs the platform does from the command line, while the server runs.

const site = await openSite()
afterAll(() => site.close())

/**
 * `--silent` keeps npm's own lines out of the output, which the tests compare word for word, and
 * `--` hands the words on to the script. The given variables come last, so they win over those of
 * this process. A command that fails rejects with an error that carries `code`, `stdout` and
 * `stderr`.
 */
const runIn = (env: Record<string, string>, command: string, ...words: string[]) =>
  promisify(execFile)('npm', ['run', '--silent', command, '--', ...words], { env: { ...process.env, ...env } })
const runOn = (DATA_DIR: string, ...words: [string, ...string[]]) => runIn({ DATA_DIR }, ...words)
const run = (command: string, ...words: string[]) => runOn(site.settings.dataFolder, command, ...words)

test('a school made by command can sign in, choose another password and become the owner', async () => {
  const { stdout } = await run('school', 'नीम विद्यालय', 'neem')
  // The password is read from its own line and the recovery code from the end of the line after
  // it. Without a match both are undefined, and the sign-in below fails.
  const [, first, recoveryCode] = /^Password: (\S+)\n.*: (\S+)$/m.exec(stdout) ?? []
  const staff = site.caller()
  await staff.ask('POST login', { identifier: 'neem', password: first })
  const password = 'a quiet mango tree'
  await staff.ask('POST reset-recovery', { username: 'neem', recoveryCode, password })
  expect(await staff.ask('POST login', { identifier: 'neem', password })).toMatchObject({
    school: { name: 'नीम विद्यालय', verified: true },
  })
  expect((await run('owner', 'neem')).stdout).toContain("neem is the platform's owner now")
  await staff.ask('POST reauth', { password })
  // `neem` is the only account so far. A later test registers a learner on the same site, so this
  // one has to run before it.
  expect((await staff.ask('GET registrations', {})).summary.total).toBe(1)
})

async function newFolder() {
  const folder = await mkdtemp(join(tmpdir(), 'lumora-'))
  onTestFinished(() => rm(folder, { recursive: true }))
  return folder
}

test('a backup never takes the place of the live data, whatever they are called', async () => {
  const folder = await newFolder()
  const live = join(site.settings.dataFolder, 'lumora.db')
  await symlink(site.settings.dataFolder, join(folder, 'linked'))
  // A hard link shares the inode but not the path, so comparing resolved paths would not find it
  // out. It can only be made if both folders lie on one file system.
  await link(live, join(folder, 'hard.db'))
  const { ino } = await stat(live)
  const names = [live, relative('.', live), join(folder, 'linked', 'lumora.db'), join(folder, 'hard.db')]
  for (const name of [...names, `${live}-wal`, join(folder, 'linked', 'LUMORA.DB-journal')])
    await expect(run('backup', name), name).rejects.toMatchObject({
      stderr: `The server itself writes to ${resolve(name)}. Choose another file for the copy.\n`,
    })
  // The same inode shows that no other file was moved into the place of the live one.
  expect((await stat(live)).ino).toBe(ino)
  // The folder itself is not forbidden, only the names that the database uses.
  await run('backup', join(site.settings.dataFolder, 'copy.db'))
})

test.each([
  ['school', 'Oak', 'oak'],
  ['owner', 'neem'],
  ['backup', 'copy.db'],
])('%s in a folder without data says where it looked, and leaves nothing there', async (command, ...words) => {
  const folder = await newFolder()
  const wrong = join(folder, 'data')
  await expect(runOn(wrong, command, ...words)).rejects.toMatchObject({
    code: 1,
    stdout: '',
    stderr: expect.stringMatching(`^There are no data in ${wrong}\\. .*\n$`),
  })
  expect(await readdir(folder)).toEqual([])
})

// Only the superuser may give files away, and `getuid` doesn't exist on Windows. Files left to
// root could shut out a server that runs as another user, so a restored file takes the owner of
// the data it replaces or, where there are none, of the folder.
test.runIf(process.getuid?.() === 0)('the superuser brings data back for the user of the server', async () => {
  const folder = await newFolder()
  const [backup, data] = [join(folder, 'backup.db'), join(folder, 'data')]
  const owner = async () => {
    const { uid, gid } = await stat(join(data, 'lumora.db'))
    return [uid, gid]
  }
  await run('backup', backup)
  await mkdir(data)
  await chown(data, 1234, 1235)
  await runOn(data, 'restore', backup)
  expect(await owner(), 'the owner of the folder').toEqual([1234, 1235])
  await chown(join(data, 'lumora.db'), 1236, 1237)
  await runOn(data, 'restore', backup)
  expect(await owner(), 'the owner of the older data').toEqual([1236, 1237])
})

/** As on Windows, a process moves no file that it has open. */
const movesNothingOpen = `
  import fs from 'node:fs'
  import { syncBuiltinESMExports } from 'node:module'
  const { renameSync } = fs
  const isOpen = file => fs.readdirSync('/proc/self/fd').some(fd => {
    try { return fs.readlinkSync('/proc/self/fd/' + fd) === fs.realpathSync(file) } catch { return false }
  })
  fs.renameSync = (from, to) => {
    if (isOpen(from)) throw new Error('EBUSY: ' + from)
    renameSync(from, to)
  }
  syncBuiltinESMExports()`

test.runIf(existsSync('/proc/self/fd'))('data are brought back where open files stay in their place', async () => {
  const folder = await newFolder()
  const [backup, DATA_DIR] = [join(folder, 'backup.db'), join(folder, 'data')]
  await mkdir(DATA_DIR)
  // Node splits this variable at spaces, so the module has to be encoded. Child processes inherit
  // it, which brings it through npm to the script.
  const NODE_OPTIONS = `--import=data:text/javascript,${encodeURIComponent(movesNothingOpen)}`
  await runIn({ DATA_DIR: site.settings.dataFolder, NODE_OPTIONS }, 'backup', backup)
  // This restore fills an empty folder. Only the next one finds older data that it must move
  // aside, and it does so under the stricter rule.
  await runOn(DATA_DIR, 'restore', backup)
  expect((await runIn({ DATA_DIR, NODE_OPTIONS }, 'restore', backup)).stdout).toContain('What was there before is in')
})

test('a backup of any night brings back every account and result, whatever stands in its place', async () => {
  const folder = await newFolder()
  const [backup, data] = [join(folder, 'backup.db'), join(folder, 'data')]
  const account = { accountType: 'individual', name: 'Asha', username: 'asha', password: 'mango' } as const
  const child = site.caller()
  await child.ask('POST register', account)
  await run('backup', backup)
  // The game comes after the first backup, so finding it later proves that the second backup
  // replaced the first in the same file.
  const { attemptId } = await child.ask('POST attempts', finishedGame())
  await run('backup', backup) // the next night, while the server still runs
  await expect(run('restore', backup)).rejects.toMatchObject({ stderr: 'The server still runs. Stop it first.\n' })

  async function expectAll() {
    const restored = await openSite({ DATA_DIR: data })
    const device = restored.caller()
    await device.ask('POST login', { identifier: 'asha', password: account.password })
    // The list must have exactly this one entry. The game sent next is in no backup, so if the
    // second restore kept anything of the older data, the second round would find two.
    expect((await device.ask('GET student-attempts', {})).attempts).toMatchObject([{ attemptId }])
    await device.ask('POST attempts', finishedGame())
    // As a killed server leaves it: the last changes are in the log beside the file.
    await mkdir(join(folder, 'killed'), { recursive: true })
    // The copy is made before `close`, while the log still stands beside the database.
    for (const file of await readdir(data)) await copyFile(join(data, file), join(folder, 'killed', file))
    await restored.close()
  }
  await expect(runOn(data, 'restore', 'package.json')).rejects.toMatchObject({
    stderr: expect.stringMatching(/package.json is damaged, or no database of this site.\n$/),
  })
  const closed = join(folder, 'closed.db')
  // A link to itself can't be opened by the superuser either, whom file modes would not stop.
  await symlink(closed, closed) // nobody can open it
  await expect(runOn(data, 'restore', closed)).rejects.toMatchObject({
    stderr: expect.stringMatching(`^${closed} can't be read. .*\n$`),
  })
  await runOn(data, 'restore', backup)
  await expectAll()
  await rm(data, { recursive: true })
  // The second restore meets a leftover log. If that log stayed beside the restored file, it would
  // belong to another database.
  await rename(join(folder, 'killed'), data)
  expect(await readdir(data)).toContain('lumora.db-wal')
  await chmod(join(data, 'lumora.db'), 0o640)
  await runOn(data, 'restore', backup)
  // The mask drops the bits for the kind of file and leaves the permissions.
  expect((await stat(join(data, 'lumora.db'))).mode & 0o777, 'the group may still fetch backups').toBe(0o640)
  await expectAll()
})

// `NEEM` is refused because of `neem`, so case makes no difference between user IDs. The whole of
// `stderr` is compared, which rules out a stack trace or a second line.
test.each([
  [['school'], 'Usage: npm run school -- "<name>" <user ID>'],
  [['school', 'Oak', 'o'], 'The user ID must have 3 to 32 letters, digits, dots, hyphens or underscores.'],
  [['school', 'Oak', 'NEEM'], 'The user ID NEEM is taken.'],
  [['owner'], 'Usage: npm run owner -- <user ID>'],
  [['backup'], 'Usage: npm run backup -- <file>'],
  [['backup', '/nowhere/lumora.db'], "/nowhere/lumora.db can't be written. Choose a folder that you may write to."],
  [['backup', tmpdir()], `${tmpdir()} is a folder. Name a file in it.`],
  [['owner', 'oak'], 'No school and no learner of its own has the user ID oak.'],
])('%o ends with one line', async ([command, ...words], message) => {
  await expect(run(command, ...words)).rejects.toMatchObject({ code: 1, stdout: '', stderr: `${message}\n` })
})
