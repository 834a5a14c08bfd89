import { execFile } from 'node:child_process'
import { promisify } from 'node:util'
import { afterAll, expect, test } from 'vitest'
import { openSite } from '../../tools/site'

// What whoever runs the platform does from the command line, while the server runs.

const site = await openSite()
afterAll(() => site.close())

const run = (command: string, ...words: string[]) =>
  promisify(execFile)('npm', ['run', '--silent', command, '--', ...words], {
    env: { ...process.env, DATA_DIR: site.settings.dataFolder },
  })

test('a school made by command can sign in, choose another password and become the owner', async () => {
  const { stdout } = await run('school', 'नीम विद्यालय', 'neem')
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
  expect((await staff.ask('GET registrations', {})).summary.total).toBe(1)
})

test.each([
  [['school'], 'Usage: npm run school -- "<name>" <user ID>'],
  [['school', 'Oak', 'o'], 'The user ID must have 3 to 32 letters, digits, dots, hyphens or underscores.'],
  [['school', 'Oak', 'NEEM'], 'The user ID NEEM is taken.'],
  [['owner'], 'Usage: npm run owner -- <user ID>'],
  [['owner', 'oak'], 'No school and no learner of its own has the user ID oak.'],
])('%o ends with one line', async ([command, ...words], message) => {
  await expect(run(command, ...words)).rejects.toMatchObject({ code: 1, stdout: '', stderr: `${message}\n` })
})
