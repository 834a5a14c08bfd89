import type { Question, QuizQuestion, WorkedExample } from '../common/question'
import type { Level } from '../common/random'
import { type Lang, type Pair, say } from '../common/text'

// A game is one record. It changes here alone, but for the examples that the guide keeps in it.

/** What a game, a lesson or a test paper is made from. */
export type GameSettings = {
  quizFormat: 'choice' | 'varied'
  syllabus: string
  syllabusLabel: string
  /** "1" to "12", or "tables". */
  grade: string
  chapter: string
  topic: string
  level: Level
  count: number
  /** For each question; 0 without a limit. */
  seconds: number
  lang: Lang
  student: string
  studentCode: string
  chapterLabel: string
  topicLabel: string
  levelLabel: string
  tableMode: 'range' | 'single'
  from: number
  to: number
  table: number
  seed: number
}

/** Who plays, and which game it is, for the account that gets the result. */
export type Played = GameSettings & {
  schoolId: string
  actorId: string
  role: string
  studentId?: string
  attemptId: string
  startedAt: string
}

export type Factors = readonly [table: number, times: number]

/** A question of the tables challenge, which makes its own. */
export type TableQuestion = Question & { factors: Factors }

export type Asked = QuizQuestion | TableQuestion

export type Missed = { question: Asked; got: string }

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

const timeUp: Pair = ['समय समाप्त', 'Time up']

let present: Game | undefined

/** The running or last game. */
export const currentGame = (): Game | undefined => present
export const currentQuestion = (): Asked | undefined => present?.questions[present.index]

/** What the present question is about. Which formula it asks for stays unsaid, since that may be the answer. */
export function presentTopic(): string {
  const { sub = '', formulaIndex } = currentQuestion() ?? {}
  return formulaIndex === undefined ? sub : sub.split(' · ')[0]
}

export function begin(settings: Played, questions: readonly Asked[]): Game {
  present = { settings, questions, index: 0, score: 0, missed: [], phase: 'open' }
  return present
}

/** Marks the open question, and only once. Without a value its time is up. */
export function mark(game: Game, value?: string): 'right' | 'wrong' | undefined {
  if (game.phase !== 'open') return
  game.phase = 'answered'
  const question = game.questions[game.index]
  if (value !== undefined && isCorrect(question, value)) {
    game.score++
    return 'right'
  }
  game.missed.push({ question, got: value ?? say(timeUp, game.settings.lang) })
  return 'wrong'
}

function isCorrect({ format, correct }: Question, value: string) {
  if (format !== 'fill') return value === correct
  const numeric = globalThis.QuestionFormats?.numeric
  return numeric !== undefined && numeric(value) === numeric(correct)
}

/** Goes on from an answered question to the next one, or after the last to the end; tells whether it did. */
export function moveOn(game: Game): boolean {
  if (game.phase !== 'answered') return false
  if (game.index + 1 === game.questions.length) {
    game.phase = 'completed'
    return true
  }
  game.index++
  game.phase = 'open'
  game.examples = undefined
  return true
}
