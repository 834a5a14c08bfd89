/*
 * Checks how the questions of a game are picked, ordered and given a format. Small made-up askers
 * stand in for the engine, so a test decides which questions repeat and can count how many were
 * asked for. chooseQuestions draws from them and is told what the learner met lately, while apart
 * and inFormat work on a finished list. The last tests cover multiplication tables, whose pairs
 * come from tablePairs and become questions in tableQuestion.
 */
import { expect, test } from 'vitest'
import '../../src/engine/question-formats'
import { apart, chooseQuestions, inFormat, questionKey } from '../../src/game-page/choose'
import { tableExamples, tablePairs, tableQuestion } from '../../src/game-page/tables'

/** A topic that can ask only so many different questions. */
const asker = (variety: Record<string, number>) => {
  // Kept in the order of the calls, so that a test can look at the seeds too.
  const asked: [topic: string, seed: number][] = []
  const ask = (topic: string, seed: number) => {
    asked.push([topic, seed])
    // Seeds that leave the same remainder give the same question: a variety of 1 yields "a 0" for
    // any whole seed.
    return { q: `${topic} ${seed % variety[topic]}` }
  }
  return { ask, asked }
}
const choose = (variety: Record<string, number>, count: number) => {
  const { ask, asked } = asker(variety)
  // The seed lies 5 below 2 ** 32, so the next one has to wrap around.
  const questions = chooseQuestions({ topics: Object.keys(variety), count, seed: 2 ** 32 - 5 }, ask, [])
  return { texts: questions.map(({ q }) => q), asked }
}

test('topics take turns, and no question comes twice while there are others', () => {
  const { texts, asked } = choose({ a: 1e6, b: 1e6, c: 1e6 }, 10)
  expect(new Set(texts).size).toBe(10)
  // Ten questions over three topics make 3, 3 and 4 in some order. Sorting the first letters lets
  // one pattern check all three shares.
  const turns = texts
    .map(text => text[0])
    .sort()
    .join('')
  expect(turns).toMatch(/^a{3,4}b{3,4}c{3,4}$/)
  // 2 ** 32 − 5 plus a step of 7919 is 2 ** 32 + 7914, which wraps to 7914.
  expect(asked.slice(0, 2).map(([, seed]) => seed)).toEqual([2 ** 32 - 5, 7914])
})

// Each letter is a question that the engine offers for a place of the game; the learner met r and s lately.
test.each<[taken: string, offered: string[], game: string]>([
  ['the first question that repeats nothing', ['a', 'arsb'], 'ab'],
  ['one met lately, before one of this game', ['a', 'ar'.padEnd(80, 'a')], 'ar'],
  ['one of this game, before one also met lately', ['a', 'r'.repeat(80), 'ra'.padEnd(80, 'r')], 'aar'],
  ['the earlier of two that were met lately', ['rs'.padEnd(80, 's')], 'r'],
])('a game takes %s', (_, places, game) => {
  // All places draw from one string. With "a" and "arsb", the first place takes a; the second
  // passes over a, r and s and stops at b, which makes five questions asked.
  const offered = places.join('')
  let asked = 0
  const ask = () => ({ q: `सवाल ${asked}`, canonical: { q: offered[asked++] } })
  const questions = chooseQuestions({ topics: ['any'], count: places.length, seed: 1 }, ask, ['r', 's'])
  expect(questions.map(questionKey).sort().join('')).toBe(game)
  // A place stops asking at the first fresh question, and otherwise gives up after 80, which is
  // why the rows are padded to that length.
  expect(asked, 'no question is made in vain').toBe(offered.length)
})

// Each letter is a question; a small chapter repeats some.
test.each([
  ['abcdefghij', 10],
  ['aabcdefghi', 9],
  ['aaaabbcdef', 3],
  ['aaabbbcccd', 3],
  ['aaaaabbbbb', 2],
  ['aaaaaaaaab', 1],
])('the questions %s stand so that no equal ones are nearer than %i places', (letters, nearest) => {
  const order = apart([...letters].map(q => ({ q }))).map(({ q }) => q)
  // The letters of each row are already sorted, so this shows that no question was lost or added.
  expect([...order].sort().join('')).toBe(letters)
  // The distance from each question to its next equal. Where none follows, indexOf gives −1 and
  // the difference is negative, so the filter drops it.
  const gaps = order.map((q, place) => order.indexOf(q, place + 1) - place).filter(gap => gap > 0)
  // Without repeats there are no gaps and the 10 remains. Four equal ones among ten can stand at
  // places 0, 3, 6 and 9, hence 3.
  expect(Math.min(10, ...gaps)).toBe(nearest)
})

test('a question is known by its figure, else by its English words, else by its own', () => {
  const [own, english] = [{ q: 'कितने?' }, { canonical: { q: 'How many?' } }]
  expect(
    [own, { ...own, ...english }, { ...own, ...english, practiceKey: 'How many?|5 dots' }].map(questionKey),
  ).toEqual(['कितने?', 'How many?', 'How many?|5 dots'])
})

test('in the mixed format every third question keeps its four choices', () => {
  const questions = Array.from({ length: 7 }, (_, place) => tableQuestion([7, place + 1], 'en'))
  // A question without a format counts as one with choices.
  const formats = (quizFormat: 'choice' | 'varied') =>
    inFormat(questions, { quizFormat, seed: 1, lang: 'en' }).map(({ format = 'choice' }) => format)
  expect(formats('varied')).toEqual(['choice', 'fill', 'fill', 'choice', 'fill', 'fill', 'choice'])
  expect(new Set(formats('choice'))).toEqual(new Set(['choice']))
})

test('a topic without enough questions gives way to the others', () => {
  // The topic "a" knows one question, so at least five of the six must come from "b".
  const { texts } = choose({ a: 1, b: 1e6 }, 6)
  expect(new Set(texts).size).toBe(6)
})

test('a chapter without topics says so', () => expect(() => choose({}, 10)).toThrow('No questions are available'))

/**
 * The range is given backwards on purpose of the last check; in the single mode the table 7 counts
 * instead.
 */
const table7 = { tableMode: 'single', from: 9, to: 2, table: 7 } as const

test('every pair of a table comes once before any comes again', () => {
  const pairs = tablePairs(table7, 20, []).map(([table, times]) => `${table}×${times}`)
  const all = Array.from({ length: 10 }, (_, place) => `7×${place + 1}`).sort()
  // Twenty pairs are two rounds of ten, and each round must hold the whole table, in whatever
  // order.
  expect([pairs.slice(0, 10).sort(), pairs.slice(10).sort()]).toEqual([all, all])
  // Nine of the ten pairs are passed as met lately, written as tableQuestion words them, so 7 × 1
  // is the one left. It comes first in the sorted list, since "7×1" is the beginning of "7×10".
  expect(
    tablePairs(
      table7,
      1,
      all.slice(1).map(pair => `${pair.replace('×', ' × ')} = ?`),
    ),
  ).toEqual([[7, 1]])
  // From 9 to 2 is read as 2 to 9: eight tables of ten pairs are exactly 80 different ones.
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
    // The four numbers must follow each other without a gap. The product may be any of them.
    expect(numbers).toEqual([0, 1, 2, 3].map(step => numbers[0] + step))
  }
  // The examples go on from the factor asked for and start again after 10, so 9 is followed by 10,
  // 1, 2, 3 and 4, and the question itself is not given away.
  expect(tableExamples([6, 9], 'en').map(({ question }) => question)).toEqual(
    [10, 1, 2, 3, 4].map(times => `6 × ${times} = ?`),
  )
})
