import type { QuizQuestion, WorkedExample } from '../common/question'
import type { GameSettings } from './settings'
import type { Factors } from './tables'

/** A question as a game asks it, from the engine or from the tables. */
export type Asked = Pick<QuizQuestion, 'q' | 'correct' | 'opts' | 'why' | 'rule' | 'tip' | 'sub' | 'topicId'> &
  Partial<QuizQuestion> & { factors?: Factors }

/** Who plays, and which game it is, for the account that gets the result. */
export type Played = GameSettings & {
  schoolId: string
  actorId: string
  role: string
  studentId?: string
  attemptId: string
  startedAt: string
}

export type Missed = { question: Asked; got: string; expired: boolean }

export type Game = {
  settings: Played
  questions: readonly Asked[]
  index: number
  score: number
  missed: Missed[]
  /** The present question waits for its answer, or was answered; the whole game is over. */
  phase: 'open' | 'answered' | 'completed'
  /** The present question's worked examples, once someone asked for them. */
  examples?: readonly WorkedExample[]
}

let game: Game | undefined

/** The running or last game. */
export const currentGame = (): Game | undefined => game
export const currentQuestion = (): Asked | undefined => game?.questions[game.index]

/** What the present question is about. Which formula it asks for stays unsaid, since that may be the answer. */
export function presentTopic(): string {
  const { sub = '', formulaIndex } = currentQuestion() ?? {}
  return formulaIndex === undefined ? sub : sub.split(' · ')[0]
}

export function begin(settings: Played, questions: readonly Asked[]): Game {
  game = { settings, questions, index: 0, score: 0, missed: [], phase: 'open' }
  return game
}
