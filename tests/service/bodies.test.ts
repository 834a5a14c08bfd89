/*
 * Feeds streams to the body reader and checks which of them it answers, refuses or holds back, and
 * when. `begin` writes the first part but leaves the stream open, so a test decides itself when a
 * body grows or ends. The tests share one reader, except the one on pauses, and tell refusals
 * apart by the `code` of the rejection. Where time matters only timeouts are faked, so
 * `setImmediate` still lets pending work run.
 */
import { PassThrough } from 'node:stream'
import { setImmediate as afterOthers } from 'node:timers/promises'
import { afterEach, expect, test, vi } from 'vitest'
import { bodyReader } from '../../service/school/bodies'

// What one body may cost, judged while it still comes.

const MiB = 1024 * 1024
const read = bodyReader()

afterEach(() => void vi.useRealTimers())

/** A body of which the first part has come. */
function begin(text: string, account = 'asha', reader = read) {
  const body = new PassThrough()
  body.write(text)
  return { body, answer: reader(body, { most: 4 * MiB, within: 20_000 }, account) }
}

// None of these bodies is ever ended, so a reader that waited for the end would not refuse them.
// In the third, the text holds one escaped backslash: the quote after it closes the text, and the
// commas behind it count. The last is one byte longer than `most`.
test.each([
  ['has too many parts', `{"wrong":[${'{},'.repeat(10_000)}`],
  ['is too deep', '['.repeat(10_001)],
  ['has parts behind a text that ends in a backslash', `["\\\\",${'0,'.repeat(10_000)}`],
  ['is too long', `"${'x'.repeat(4 * MiB)}`],
])('a body that %s is refused before its end', async (_, text) => {
  await expect(begin(text).answer).rejects.toMatchObject({ code: 'VALIDATION' })
})

test('what stands inside a text is no part, wherever the text is cut', async () => {
  const sent = { question: '[{,\\"'.repeat(5000), why: 'क' }
  const { body, answer } = begin('')
  // Single bytes cut the escapes in two, and also the three bytes of the Devanagari letter.
  for (const byte of Buffer.from(JSON.stringify(sent))) body.write(Buffer.of(byte))
  body.end()
  expect(await answer).toEqual(sent)
})

test('an account may send four large bodies at a time, and any number of small ones', async () => {
  const large = `"${'x'.repeat(200_000)}`
  const underWay = [1, 2, 3, 4].map(() => begin(large))
  await expect(begin(large).answer).rejects.toMatchObject({ code: 'RATE_LIMITED' })
  const others = [begin('"small'), begin(large, 'ravi')]
  for (const { body } of [...others, ...underWay]) body.end('"')
  for (const { answer } of [...others, ...underWay]) await answer
  const next = begin(large)
  next.body.end('"')
  await next.answer
})

test('between two large bodies everyone else has a while', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const reader = bodyReader() // its last pause never ends
  const send = (text: string, account: string) => {
    const { body, answer } = begin(text, account, reader)
    body.end('"')
    return answer
  }
  const large = `"${'x'.repeat(200_000)}`
  const first = send(large, 'asha')
  const read = vi.fn()
  const second = send(large, 'ravi').then(read)
  await first
  await send('"small', 'ravi')
  vi.advanceTimersByTime(199)
  // A large body let through too early gets its chance to call `read` here; otherwise the next
  // check would prove nothing.
  await afterOthers()
  expect(read).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1)
  await second
})

test('when too much is under way, what began first goes, whoever sends more', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }) // to read so much may take a busy machine too long
  const ends: Promise<string>[] = []
  const sent = (text: string, place: number) => {
    const { body, answer } = begin(text, `learner-${place % 5}`)
    ends[place] = answer.then(
      () => {
        vi.advanceTimersByTime(200) // the pause before the next
        return 'read'
      },
      ({ code }) => code,
    )
    return body
  }
  // Sixteen of these hold 64 MiB less 144 bytes. The thousand bytes added to body 0 go past 64
  // MiB, and once it is gone the 1001 bytes of the last body do so again, which costs body 1.
  const half = `"${'x'.repeat(4 * MiB - 10)}`
  const bodies = Array.from({ length: 17 }, (_, place) => sent(place ? half : '"', place))
  await afterOthers()
  bodies[0].write('x'.repeat(1000))
  await afterOthers()
  bodies.push(sent(`"${'x'.repeat(1000)}`, 17))
  for (const body of bodies) body.end('"')
  expect(await Promise.all(ends)).toEqual(['UNAVAILABLE', 'UNAVAILABLE', ...Array(16).fill('read')])
})

test('a body that isn’t complete when its page gives up is dropped', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const { answer } = begin('{"name":')
  vi.advanceTimersByTime(19_000)
  const next = begin('{"name":')
  vi.advanceTimersByTime(1000)
  await expect(answer).rejects.toMatchObject({ code: 'UNAVAILABLE' })
  next.body.end('1}')
  expect(await next.answer).toEqual({ name: 1 })
})
