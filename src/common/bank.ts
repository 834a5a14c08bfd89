import type { Figure } from './figure'
import type { QuizQuestion, WorkedExample } from './question'
import type { Level, RandomInt } from './random'

/** What a generator makes, in one language. */
export type QuestionSample = {
  q: string
  /** Four different texts; the answer stands at the same place in both languages. */
  choices: string[]
  answer: string
  /** The working; the guide cuts it into steps at "।", "⇒", "; " and at ". " before a capital. */
  why: string
  /** Which kind of question of the topic it is. */
  variant?: number
  visual?: Figure
  /** Tells apart questions with the same words and different figures. */
  figureKey?: string
}

/** One formula of a collection: what it describes, the formula itself and a worked sentence. */
export type FormulaEntry = { label: string; formula: string; example: string }

/** A topic in one language. Its generators use nothing but their arguments: records are copied under other ids. */
export type BankTopic = {
  id: string
  name: string
  rule: string
  tip: string
  make(r: RandomInt): QuestionSample
  /** The chapter of the NCERT book that a collection of formulas belongs to. */
  chapter?: number
  formulas?: readonly FormulaEntry[]
  makeForFormula?(index: number, r: RandomInt): QuestionSample
  /** The topic sets its own ranges for each level. */
  makeForLevel?(r: RandomInt, level: Level | 'unrestricted'): QuestionSample
  makeExamples?(current: QuizQuestion): WorkedExample[]
  /** The topic's own examples are all there are. */
  examplesExhaustive?: boolean
  /** The wrong choices are final. */
  authoredChoices?: boolean
  /** The topic belongs to the chapters of one syllabus and is never additional practice. */
  syllabusOnly?: boolean | string
  /** The topic whose worked examples serve this one. */
  exampleTopicId?: string
  /** Where a copied topic comes from. */
  sourceGrade?: number
  sourceTopic?: string
}

export type BankClass = { title: string; topics: BankTopic[] }

/** The topics of one language by class number. */
export type QuestionBank = Record<number | string, BankClass>
