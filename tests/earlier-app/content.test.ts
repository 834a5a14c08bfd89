import { expect, test } from 'vitest'
import type { QuestionBank } from '../../src/common/bank'
import { draws } from '../../src/common/random'
import { runScripts } from '../page-scripts'

const banks = runScripts().page.VONDRA_BANKS

/** What stands first in a class of the game: its additions come later. */
const beginning = (bank: QuestionBank, grade: string, length: number) => bank[grade].topics.slice(0, length)

test.each([
  ['hi', 'index.html'],
  ['en', 'english.html'],
] as const)('the earlier app has the same topics as the game, without what was added to it: %s', (lang, file) => {
  const classes = runScripts(`earlier-app/${file}`).page.MATH_CLASSES
  const asked = (topics: QuestionBank[string]['topics']) =>
    topics.map(({ id, name, make }) => ({ id, name, question: make(draws(7)) }))
  for (const [grade, { topics }] of Object.entries(classes))
    expect(asked(topics)).toEqual(asked(beginning(banks?.[lang] ?? {}, grade, topics.length)))
  expect(Object.values(classes).map(({ topics }) => topics.length)).toEqual([
    18, 18, 21, 26, 36, 44, 47, 53, 76, 41, 47, 48,
  ])
})
