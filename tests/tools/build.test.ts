/*
 * Checks that building again repairs what is damaged in the finished site and leaves the rest
 * alone. The tests work on the real dist and build/kept folders, which must have been built
 * before: they note a file's state, spoil it, build again and compare. The last ones look at how
 * errors are told and at what the built files contain.
 */
import { randomUUID } from 'node:crypto'
import { copyFileSync, readdirSync, readFileSync, rmSync, statSync, truncateSync, utimesSync } from 'node:fs'
import { brotliDecompressSync, gunzipSync } from 'node:zlib'
import { transform } from 'esbuild'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { build, explain } from '../../tools/build'
import { kept } from '../../tools/kept'

beforeEach(() => void vi.spyOn(console, 'log').mockReturnValue())

/**
 * The inode tells a file that was left alone from a new one put in its place with the same
 * content.
 */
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
  // The build has to bring back the very time from before, so the moment of building won't do.
  utimesSync(file, 1, 1)
  await build()
  expect(statSync(file).mtimeMs).toBe(time)
  // This is valid Brotli, only of another file, so unpacking it without an error would prove
  // nothing.
  copyFileSync('dist/icon.svg.br', `${file}.br`)
  await build()
  expect(brotliDecompressSync(readFileSync(`${file}.br`))).toEqual(readFileSync(file))
})

/** Leaves so much of a file under its old time, as a power cut may. */
function cut(file: string, size: number) {
  // Both times are read first because truncating changes the time of modification; they are in
  // milliseconds, while setting them takes seconds.
  const { atimeMs, mtimeMs } = statSync(file)
  truncateSync(file, size)
  utimesSync(file, atimeMs / 1000, mtimeMs / 1000)
}

test.each([
  ['', 0],
  ['.br', 0],
  ['.gz', 1000],
])('licenses.txt%s is made right again once a power cut has left %d bytes of it', async (ending, size) => {
  const file = 'dist/vondra-pdf-font-licenses.txt'
  const whole = readFileSync(file)
  cut(file + ending, size)
  await build()
  const forms = [
    readFileSync(file),
    brotliDecompressSync(readFileSync(`${file}.br`)),
    gunzipSync(readFileSync(`${file}.gz`)),
  ]
  expect(forms).toEqual([whole, whole, whole])
})

test.each([0, 1000])('what was kept is made anew once a power cut has left %d bytes of it', async size => {
  // Random content can't have been kept before, so the first call has to make it; its 36 × 90 =
  // 3,240 bytes are more than either cut leaves.
  const made = Buffer.from(randomUUID().repeat(90))
  const make = vi.fn(async () => made)
  const keep = () => kept([made], make)
  await keep()
  const files = readdirSync('build/kept').map(name => `build/kept/${name}`)
  const file = files.find(name => readFileSync(name).equals(made)) ?? ''
  onTestFinished(() => rmSync(file))
  expect(await keep()).toEqual(made)
  expect(make).toHaveBeenCalledOnce()
  cut(file, size)
  // The first of these calls makes the cut file anew and the second finds it whole, so make has
  // run twice in all.
  expect([await keep(), await keep()]).toEqual([made, made])
  expect(make).toHaveBeenCalledTimes(2)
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
