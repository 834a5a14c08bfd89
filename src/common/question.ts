import type { Figure } from './figure'
import type { Level } from './random'
import type { Lang } from './text'

/** A question as one language shows it. */
export type QuestionView = { q: string; correct: string; opts: string[]; why: string }

/** A question as a game asks it. */
export type Question = QuestionView & {
  rule: string
  tip: string
  sub: string
  topicId: string
  lang: Lang
  other?: QuestionView
  formulaIndex?: number
  visual?: Figure
  /** How the question is answered, when not by its four choices. */
  format?: 'fill' | 'truth'
}

/** One question with four choices, ready to be asked; both languages show the choices in the same order. */
export type QuizQuestion = Question & {
  seed: number
  grade: number
  level: Level
  chapter: string | number
  exampleTopicId?: string
  qHi: string
  qEn: string
  /** The English question, which figures and examples read in either language. */
  canonical: { q: string; answer: string; why: string }
  /** The English question with its numbers masked: equal for the same exercise with other numbers. */
  signature: string
  variant?: number
  practiceKey?: string
}

export type WorkedExample = {
  title?: string
  question: string
  questionEn?: string
  answer: string
  steps: readonly string[]
  visual?: Figure | null
}
