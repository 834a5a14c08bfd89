import type { Figure } from '../../../common/figure'
import type { QuizQuestion } from '../../../common/question'
import type { Level } from '../../../common/random'

// These topics' questions keep their English wording, in which their makers find what they draw. They show what a
// question gives, never its answer; a wording they don't know has no drawing. New topics bring theirs, as `figure`.

export type Asked = Pick<QuizQuestion, 'topicId' | 'q'> & Partial<QuizQuestion>

/** Draws what the English text of a question gives, and nothing when it doesn't know the text. */
export type QuestionFigureMaker = (text: string, question: Asked) => Figure | null | undefined | false

/** Draws what a written activity gives in its variant n. */
export type ActivityFigureMaker = (n: number, level: Level, pair: unknown) => Figure | null | undefined | false

/** The makers of a class by the topics whose questions they read. */
export type QuestionDrawings = Readonly<Record<string, QuestionFigureMaker>>

export type Drawn = Figure | null

/** A maker that reads one wording and draws its numbers. */
export const reads =
  (pattern: RegExp, draw: (...numbers: number[]) => Drawn): QuestionFigureMaker =>
  asked => {
    const found = pattern.exec(asked)
    return found && draw(...found.slice(1).map(Number))
  }

/** The first wording that a text holds decides. */
export const firstOf = <Value>(asked: string, cases: readonly (readonly [RegExp, Value])[]): Value | undefined =>
  cases.find(([pattern]) => pattern.test(asked))?.[1]
