/*
 * Checks that shownAttempt tidies the wording of stored questions and leaves out an answer whose
 * chosen text equals the correct one.
 */
import { expect, test } from 'vitest'
import { shownAttempt } from '../../src/accounts/attempts'
import '../../src/formulas/formulas'

test('stored questions read as they did in the game', () => {
  const stored = { question: 'what is the 3th term?', chosen: null, correct: 'x^2', why: 'It is x^2.' }
  const same = { ...stored, chosen: 'x^2' }
  expect(shownAttempt({ wrong: [stored, same] }).wrong).toEqual([
    { question: 'What is the 3rd term?', chosen: null, correct: 'x²', why: 'It is x².' },
  ])
})
