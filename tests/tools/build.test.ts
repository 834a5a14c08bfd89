import { copyFileSync, readdirSync, readFileSync, statSync, utimesSync } from 'node:fs'
import { brotliDecompressSync } from 'node:zlib'
import { transform } from 'esbuild'
import { beforeEach, expect, test, vi } from 'vitest'
import { build, explain } from '../../tools/build'

beforeEach(() => void vi.spyOn(console, 'log').mockReturnValue())

const files = () =>
  readdirSync('dist', { recursive: true })
    .sort()
    .map(name => [name, statSync(`dist/${name}`).ino])

test('built anew, the site leaves what has not changed to those who are using it', async () => {
  const before = files()
  await build({ forVisitors: false })
  expect(files()).toEqual(before)
})

test('a file that lost its time, and a compressed one of another content, are made right again', async () => {
  const file = 'dist/vondra-pdf-font-licenses.txt'
  const time = statSync(file).mtimeMs
  utimesSync(file, 1, 1)
  await build()
  expect(statSync(file).mtimeMs).toBe(time)
  copyFileSync('dist/icon.svg.br', `${file}.br`)
  await build()
  expect(brotliDecompressSync(readFileSync(`${file}.br`))).toEqual(readFileSync(file))
})

test('the fonts that the site gives away come with their licences', () => {
  const licences = readFileSync('dist/vondra-pdf-font-licenses.txt', 'utf8')
  for (const owners of ['The Noto Project Authors', 'The Baloo 2 Project Authors']) expect(licences).toContain(owners)
})

test('what keeps the site from being built is said in a line, and only once', async () => {
  const told = vi.spyOn(console, 'error').mockReturnValue()
  explain(new Error('game.html names lamp.png, which is not built'))
  explain(await transform('const', { logLevel: 'silent' }).catch(error => error)) // else esbuild says it
  expect(told.mock.calls).toEqual([['game.html names lamp.png, which is not built']])
})

test('an iPhone that is turned keeps the size of the letters, under the only name that it knows', () => {
  expect(readFileSync('dist/lumora.css', 'utf8')).toContain('-webkit-text-size-adjust:100%')
})
