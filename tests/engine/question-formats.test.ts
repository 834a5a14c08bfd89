/*
 * Checks how a question with four options becomes one to fill in or a claim to judge as true or
 * false, and how a typed number is read. The answer and the form of the question decide the
 * format, and for a claim the seed decides which option it names. The two functions are taken off
 * the global service and called on their own.
 */
import { expect, test } from 'vitest'
import type { QuizQuestion } from '../../src/common/question'
import '../../src/engine/question-formats'
import type { FormatService } from '../../src/engine/question-formats'

const { alternate, numeric } = globalThis.QuestionFormats as FormatService

const asked = (q: string, correct: string, opts = ['4', '5', '19', '2/3'], other = true) =>
  ({
    q,
    correct,
    opts,
    why: 'So.',
    ...(other && { other: { q: 'कितना?', correct, opts, why: 'तो।' } }),
  }) as QuizQuestion

// Filling in needs a bare sum of two numbers in Latin digits and an answer that is a plain number,
// so 2/3 or a third term leads to a claim instead. The answer is not worked out: −3.5×-2 passes
// with 4. No format is set for 20, which is not among the options.
test.each<[q: string, correct: string, format: string | undefined]>([
  ['12 + 7 = ?', '19', 'fill'],
  [' −3.5×-2 ?', '4', 'fill'],
  ['12 + 7 = ?', '2/3', 'truth'],
  ['12 + 7 + 3 = ?', '19', 'truth'],
  ['१२ + ७ = ?', '19', 'truth'],
  ['What is 12 + 7?', '19', 'truth'],
  ['What is 12 + 7?', '20', undefined],
])('%s with the answer %s becomes %s', (q, correct, format) => {
  expect(alternate(asked(q, correct), 1, 'en').format).toBe(format)
})

// Both languages have to claim the same option, and the claim is true just when that option is the
// correct answer.
test.each([
  [2, 'C. 19', '19', 'True'],
  [1, 'A. 4', '4', 'False'],
  [5, 'B. 5', '5', 'False'],
])('the seed %i claims the option %s', (seed, _, option, correct) => {
  const claim = alternate(asked('How many?', '19'), seed, 'en')
  expect(claim).toMatchObject({
    q: `How many?\nA. 4   B. 5   C. 19   D. 2/3\nClaim: ${option} is the correct answer.`,
    correct,
    opts: ['True', 'False'],
    why: 'So.',
    other: {
      q: `कितना?\nA. 4   B. 5   C. 19   D. 2/3\nदावा: ${option} सही उत्तर है।`,
      correct: correct === 'True' ? 'सही' : 'गलत',
      opts: ['सही', 'गलत'],
    },
  })
})

// Seeds 3, 2, 1 and 5 reach each of the four steps once. The colon in 3:05 follows a digit and
// needs no quotes.
test('a claim quotes an option of several words, or with a colon behind one', () => {
  const steps = ['Join the two points', 'two points', 'False: 4 + 0 equals 4', '3:05']
  const claims = [3, 2, 1, 5].map(seed =>
    alternate(asked('How?', steps[0], steps), seed, 'en')
      .q.split('\n')
      .pop(),
  )
  expect(claims).toEqual([
    'Claim: two points is the correct answer.',
    'Claim: “Join the two points” is the correct answer.',
    'Claim: “False: 4 + 0 equals 4” is the correct answer.',
    'Claim: 3:05 is the correct answer.',
  ])
})

test('a question in one language only stays as it is', () => {
  const question = asked('How many?', '19', undefined, false)
  // The very same object comes back, not an equal copy.
  expect(alternate(question, 1, 'en')).toBe(question)
})

// Empty input has to be undefined, although Number('') would give 0.
test.each<[typed: string, value: number | undefined]>([
  [' ३.५ ', 3.5],
  ['−4', -4],
  ['+5.', 5],
  ['.5', 0.5],
  ['', undefined],
  ['1e3', undefined],
  ['1,000', undefined],
  ['½', undefined],
  ['.', undefined],
])('typed %j reads as %s', (typed, value) => {
  expect(numeric(typed)).toBe(value)
})
