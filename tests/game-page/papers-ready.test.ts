/*
 * Checks the sentence that tells a teacher when papers repeat questions. It names the smallest
 * number of different questions, so 20, 18 and 17 give 17, and it is empty when no paper repeats
 * any.
 */
import { expect, test } from 'vitest'
import { say } from '../../src/common/text'
import { repeats } from '../../src/game-page/papers-ready'

test.each<[different: readonly number[], en: string, hi: string]>([
  [[20, 20], '', ''],
  [[17], ' The paper has only 17 different questions.', ' इस प्रश्नपत्र में केवल 17 अलग-अलग सवाल हैं।'],
  [[17, 17], ' Each paper has only 17 different questions.', ' हर प्रश्नपत्र में केवल 17 अलग-अलग सवाल हैं।'],
  [[20, 18, 17], ' Some papers have only 17 different questions.', ' कुछ प्रश्नपत्रों में केवल 17 अलग-अलग सवाल हैं।'],
])('of papers with %j different questions among 20 the teacher reads “%s”', (different, en, hi) => {
  // The list of questions needs only its length here, so its 20 places stay empty.
  const told = repeats(different.map(uniqueQuestions => ({ uniqueQuestions, questions: Array(20) })))
  expect([say(told, 'en'), say(told, 'hi')]).toEqual([en, hi])
})
