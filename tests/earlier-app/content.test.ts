/*
 * Runs the pages of the earlier app beside the game and compares the topics of each class, in
 * order, by id, name and one question made from the same draws.
 */
import { expect, test } from 'vitest'
import type { QuestionBank } from '../../src/common/bank'
import { draws } from '../../src/common/random'
import { runScripts } from '../page-scripts'

const banks = runScripts().page.VONDRA_BANKS

/** By the beginnings of their ids: what only the game has has others. */
const ofBothApps = (bank: QuestionBank[string]) => bank.topics.filter(({ id }) => /^[gn]\d/.test(id))

test.each([
  ['hi', 'index.html'],
  ['en', 'english.html'],
] as const)('the earlier app has the same topics as the game, without what only the game has: %s', (lang, file) => {
  const classes = runScripts(`earlier-app/${file}`).page.MATH_CLASSES
  // Each topic gets fresh draws from seed 7, so one topic's number of draws cannot shift the next
  // one's question.
  const asked = (topics: QuestionBank[string]['topics'] = []) =>
    topics.map(({ id, name, make }) => ({ id, name, question: make(draws(7)) }))
  for (const [grade, bank] of Object.entries(banks?.[lang] ?? {}))
    expect(asked(classes[grade]?.topics), `class ${grade}`).toEqual(asked(ofBothApps(bank)))
})
