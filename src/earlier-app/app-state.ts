import type { Books } from '../catalogue/book'
import type { QuestionBank } from '../common/bank'
import type { PairGame } from './pairs'
import type { MissionQuiz, MissionResult } from './quiz'
import type { Rounds } from './rounds'

/** The classes that each filter of the home screen shows. */
export const ranges = { all: [1, 12], junior: [1, 5], middle: [6, 8], senior: [9, 12] } as const
export type Range = keyof typeof ranges

/** What the learner has open and chosen, for as long as the page stays. */
export type View = {
  range: Range
  /** The class of the formula book. */
  shelf: number
  /** The place of its chosen chapter; empty for all. */
  shelfChapter: string
  query: string
  quiz?: MissionQuiz
  pair?: PairGame
  result?: MissionResult
  /** The quiz behind the result. */
  lastQuiz?: MissionQuiz
}

/** What every screen draws from. */
export type App = { classes: QuestionBank; books: Books; rounds: Rounds; view: View }

export const gradesOf = ({ classes }: App): number[] => Object.keys(classes).map(Number)
