import { readdirSync, statSync } from 'node:fs'
import { expect, test, vi } from 'vitest'
import build from '../../tools/build'

const files = () =>
  readdirSync('dist', { recursive: true })
    .sort()
    .map(name => [name, statSync(`dist/${name}`).ino])

test('built anew, the site leaves what has not changed to those who are using it', async () => {
  vi.spyOn(console, 'log').mockReturnValue()
  const before = files()
  await build({ forVisitors: false })
  expect(files()).toEqual(before)
})
