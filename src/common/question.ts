import type { Figure } from './figure'
import type { Level } from './random'
import type { Lang } from './text'

/** A question as one language shows it. */
export type QuestionView = { q: string; correct: string; opts: string[]; why: string }

/** One question with four choices, ready to be asked; both languages show the choices in the same order. */
export type QuizQuestion = QuestionView & {
  rule: string
  tip: string
  sub: string
  topicId: string
  seed: number
  grade: number
  level: Level
  lang: Lang
  chapter: string | number
  exampleTopicId?: string
  other?: QuestionView
  qHi: string
  qEn: string
  /** The English question, which figures and examples read in either language. */
  canonical: { q: string; answer: string; why: string }
  /** The English question with its numbers masked: equal for the same exercise with other numbers. */
  signature: string
  formulaIndex?: number
  variant?: number
  practiceKey?: string
  visual?: Figure
  /** How the question is answered, when not by its four choices. */
  format?: 'fill' | 'truth'
}

export type WorkedExample = {
  title?: string
  question: string
  questionEn?: string
  answer: string
  steps: readonly string[]
  visual?: Figure | null
}
