import { expect, test } from 'vitest'
import { chooseQuestions } from '../../src/game-page/choose'
import type { Asked } from '../../src/game-page/game'
import { tableExamples, tablePairs, tableQuestion } from '../../src/game-page/tables'

/** A topic that can ask only so many different questions. */
const asker = (variety: Record<string, number>) => {
  const asked: [topic: string, seed: number][] = []
  const ask = (topic: string, seed: number) => {
    asked.push([topic, seed])
    return { q: `${topic} ${seed % variety[topic]}` } as Asked
  }
  return { ask, asked }
}
const choose = (variety: Record<string, number>, count: number, recent: string[] = []) => {
  const { ask, asked } = asker(variety)
  const questions = chooseQuestions({ topics: Object.keys(variety), count, seed: 2 ** 32 - 5 }, ask, recent)
  return { texts: questions.map(({ q }) => q), asked }
}

test('topics take turns, and no question comes twice while there are others', () => {
  const { texts, asked } = choose({ a: 1e6, b: 1e6, c: 1e6 }, 10)
  expect(new Set(texts).size).toBe(10)
  const turns = texts
    .map(text => text[0])
    .sort()
    .join('')
  expect(turns).toMatch(/^a{3,4}b{3,4}c{3,4}$/)
  expect(asked.slice(0, 2).map(([, seed]) => seed)).toEqual([2 ** 32 - 5, 7914])
})

test('what the learner met lately is better than a question twice in one game', () => {
  const { texts } = choose({ a: 4 }, 4, ['a 0', 'a 1'])
  expect(texts.sort()).toEqual(['a 0', 'a 1', 'a 2', 'a 3'])
  expect(choose({ a: 4 }, 2, ['a 0', 'a 1']).texts.sort()).toEqual(['a 2', 'a 3'])
})

test('a topic without enough questions gives way to the others', () => {
  const { texts } = choose({ a: 1, b: 1e6 }, 6)
  expect(new Set(texts).size).toBe(6)
})

test('a chapter without topics says so', () => expect(() => choose({}, 10)).toThrow('No questions are available'))

const table7 = { tableMode: 'single', from: 9, to: 2, table: 7 } as const

test('every pair of a table comes once before any comes again', () => {
  const pairs = tablePairs(table7, 20, []).map(([table, times]) => `${table}×${times}`)
  const all = Array.from({ length: 10 }, (_, place) => `7×${place + 1}`).sort()
  expect([pairs.slice(0, 10).sort(), pairs.slice(10).sort()]).toEqual([all, all])
  expect(
    tablePairs(
      table7,
      1,
      all.slice(1).map(pair => `${pair.replace('×', ' × ')} = ?`),
    ),
  ).toEqual([[7, 1]])
  const range = tablePairs({ ...table7, tableMode: 'range' }, 80, [])
  expect(new Set(range.map(String)).size).toBe(80)
  expect(Math.min(...range.map(([table]) => table))).toBe(2)
})

test('a table question offers four neighbours with the product among them', () => {
  for (const factors of [
    [1, 1],
    [20, 10],
    [6, 9],
  ] as const) {
    const { q, correct, opts } = tableQuestion(factors, 'hi')
    const numbers = opts.map(Number).sort((a, b) => a - b)
    expect([q, Number(correct)]).toEqual([`${factors[0]} × ${factors[1]} = ?`, factors[0] * factors[1]])
    expect(opts).toContain(correct)
    expect(numbers).toEqual([0, 1, 2, 3].map(step => numbers[0] + step))
  }
  expect(tableExamples([6, 9], 'en').map(({ question }) => question)).toEqual(
    [10, 1, 2, 3, 4].map(times => `6 × ${times} = ?`),
  )
})
