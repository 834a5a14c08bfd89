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

  return apart(shuffled(Array.from({ length: count }, (_, slot) => forSlot(slot))))
}

/** Puts equal questions as far apart as they can be: a small chapter has to repeat some. */
export function apart<Question extends Identity>(questions: readonly Question[]): Question[] {
  const kinds = new Map<string, { left: Question[]; next: number }>()
  for (const question of questions) {
    const kind = kinds.get(questionKey(question))
    if (kind) kind.left.push(question)
    else kinds.set(questionKey(question), { left: [question], next: 0 })
  }
  const most = Math.max(...Array.from(kinds.values(), ({ left }) => left.length))
  if (most === 1) return [...questions]
  const frequent = [...kinds.values()].filter(({ left }) => left.length === most).length
  const distance = Math.floor((questions.length - frequent) / (most - 1))
  return questions.map((_, place) => {
    const free = [...kinds.values()].filter(({ left, next }) => left.length && next <= place)
    // Of those that come up again soonest, the one that was away longest.
    const [kind] = free.sort((a, b) => b.left.length - a.left.length || a.next - b.next)
    kind.next = place + distance
    return kind.left.pop() as Question
  })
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
