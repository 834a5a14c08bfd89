import { expect, test } from 'vitest'
import { judgeTaps } from '../../src/common/double-taps'

/** Each tap is its control, time and height on the page, and how many the browser counts: an iPhone never more than one. */
test.each([
  ['a double tap', 'next 0 500 1, answer 300 525 1', 'next'],
  ['taps that go on', 'next 0 500 1, answer 250 510 1, answer 500 500 1, next 750 500 1', 'next next'],
  ['taps with a pause', 'next 0 500 1, answer 200 500 1, answer 600 500 1', 'next answer'],
  ['taps on the same control', 'guide 0 500 1, guide 100 500 1', 'guide guide'],
  ['a fast child', 'answer 0 420 1, next 150 480 1', 'answer next'],
  ['a slower double click, which the browser counts', 'next 0 500 1, answer 450 500 2', 'next'],
  ['a keyboard, which has no place', 'next 0 0 0, answer 50 0 0', 'next answer'],
])('%s', (_, taps, pressed) => {
  const counts = judgeTaps()
  const heard = taps.split(', ').flatMap(tap => {
    const [control, ...numbers] = tap.split(' ')
    const [timeStamp, clientY, detail] = numbers.map(Number)
    return counts({ control, timeStamp, clientX: 180, clientY, detail }) ? control : []
  })
  expect(heard.join(' ')).toBe(pressed)
})
