import { type Example, exampleIn } from '../classes/kit/topic'
import type { QuizQuestion, WorkedExample } from '../common/question'
import { say } from '../common/text'

const enough = 5

/** Two texts that read alike count as one, however they are spaced or raised. */
export const asRead = (text = '') => text.normalize('NFKC').replace(/\s+/g, ' ').trim().toLowerCase()

/** The first five examples in the language of a question, without the question itself and without repeats. */
export function fresh(examples: readonly Example[], current: QuizQuestion): WorkedExample[] {
  const { q, qHi, qEn, canonical, other, lang } = current
  const seen = new Set([q, qHi, qEn, canonical?.q, other?.q].map(asRead))
  const unseen = examples.filter(({ question }) => {
    const text = asRead(say(question, lang))
    return !seen.has(text) && seen.add(text)
  })
  return unseen.slice(0, enough).map(example => exampleIn(example, lang))
}
