/*
 * Pins, by fixed examples, how question texts are reduced to a comparable pattern and how a
 * written working is split into steps.
 */
import { expect, test } from 'vitest'
import type { BankTopic, QuestionSample } from '../../src/common/bank'
import { signature, workedSteps } from '../../src/engine/wording'

test('a signature masks numbers and the length of rows', () => {
  expect(signature(' Count  ● ● ●\n● in 1,234.5 m² and 7. ')).toBe('Count ● in # m# and #.')
  expect(signature('🍎🍎🍎 ★')).toBe('🍎 ★')
})

test('a working falls into steps, each told once', () => {
  const topic = { tip: 'Look.', rule: 'a' } as BankTopic
  // The point in 2.5 and the one after "5" don't split, and repeats of "Look." and "So 3" are
  // dropped.
  const why = 'Add 2.5 to it. So 3; then 4 ⇒ 5 । Look.।5. and on. So 3'
  const steps = ['Look.', 'Rule — a', 'Add 2.5 to it', 'So 3', 'then 4', '5', '5. and on']
  expect(workedSteps(topic, { why } as QuestionSample, 'en')).toEqual(steps)
})
