import { shuffle } from '../common/random'
import type { Asked, GameSettings } from './game'

const triesInTopic = 40
const tries = 80
const seenInGame = 100
const seenBefore = 10

/** What tells one question from another. */
type Identity = { q: string; canonical?: { q: string }; practiceKey?: string }

/** By this a question counts as the same one, in this game and in later ones. */
export const questionKey = ({ practiceKey, canonical, q }: Identity): string => practiceKey ?? canonical?.q ?? q

export const shuffled = <T>(list: readonly T[]): T[] =>
  shuffle([...list], (low, high) => low + Math.floor(Math.random() * (high - low + 1)))

/** The questions of a game: its topics in turn, and as few as possible that the learner has met before. */
export function chooseQuestions<Question extends Identity>(
  { topics, count, seed }: { topics: readonly string[]; count: number; seed: number },
  ask: (topic: string, seed: number) => Question,
  recent: readonly string[],
): Question[] {
  const order = shuffled(topics)
  if (!order.length) throw new Error('No questions are available for this chapter.')
  const known = new Set(recent)
  const used = new Set<string>()

  function forSlot(slot: number): Question {
    const offer = (attempt: number) => {
      const turn = slot + (attempt < triesInTopic ? 0 : attempt)
      const question = ask(order[turn % order.length], (seed + 7919 * slot + 104729 * attempt) >>> 0)
      const key = questionKey(question)
      return { question, key, penalty: (used.has(key) ? seenInGame : 0) + (known.has(key) ? seenBefore : 0) }
    }
    let best = offer(0)
    for (let attempt = 1; attempt < tries && best.penalty; attempt++) {
      const other = offer(attempt)
      if (other.penalty < best.penalty) best = other
    }
    used.add(best.key)
    return best.question
  }

  return shuffled(Array.from({ length: count }, (_, slot) => forSlot(slot)))
}

/** In the mixed format every third question stays a four-choice one. */
export function inFormat(
  questions: readonly Asked[],
  { quizFormat, seed, lang }: Pick<GameSettings, 'quizFormat' | 'seed' | 'lang'>,
): readonly Asked[] {
  if (quizFormat !== 'varied') return questions
  const formats = globalThis.QuestionFormats
  if (!formats) throw new Error('Mixed questions could not load. Please reload.')
  return questions.map((question, place) =>
    place % 3 ? formats.alternate(question, (seed + place) >>> 0, lang) : question,
  )
}
