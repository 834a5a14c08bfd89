import type { BankTopic, QuestionBank, QuestionSample } from '../common/bank'
import { draws, type RandomInt, shuffle } from '../common/random'
import { newUuid } from '../common/uuid'
import type { BackLink } from './chapters'
import type { RoundRecord } from './rounds'

// A mission of five questions on a topic, or the practice of a single formula. The seed makes the whole quiz: the page
// of the other language builds the same one from it.

export type MissionQuiz = {
  id: string
  /** The class. */
  g: number
  /** The topic's id. */
  t: string
  /** The place of the formula, where a single one is practised. */
  formulaIndex?: number
  seed: number
  questions: readonly QuestionSample[]
  /** The chosen texts, one for each answered question. */
  answers: readonly string[]
  /** The place of the present question. */
  i: number
  /** Where the screen leads back to. */
  parent?: BackLink
}

export type Miss = Pick<QuestionSample, 'q' | 'answer' | 'why'>

/** A finished round as its results show it. */
export type MissionResult = RoundRecord & { parent?: BackLink; misses: readonly Miss[] }

/** What the page of the other language needs to go on with a quiz. */
export type PackedQuiz = {
  g: number
  t: string
  id: string
  seed: number
  fi?: number
  i: number
  chosen: readonly { at: number; correct: boolean }[]
}

const missionLength = 5
/** How often a question that stands in the quiz already is made anew. */
const tries = 25

export const ordinary: RandomInt = (low, high) => low + Math.floor(Math.random() * (high - low + 1))

const freshSeed = () => Math.floor(Math.random() * 2 ** 32)

export function makeQuiz(g: number, topic: BankTopic, formulaIndex?: number, seed = freshSeed()): MissionQuiz {
  const r = draws(seed)
  const questions =
    formulaIndex === undefined ? missionQuestions(topic, r) : [shuffled(formulaQuestion(topic, formulaIndex, r), r)]
  return { id: newUuid(), g, t: topic.id, formulaIndex, seed, questions, answers: [], i: 0 }
}

function formulaQuestion(topic: BankTopic, index: number, r: RandomInt) {
  if (!topic.makeForFormula) throw new Error(`The formulas of ${topic.id} are not asked for one at a time.`)
  return topic.makeForFormula(index, r)
}

function missionQuestions(topic: BankTopic, r: RandomInt): QuestionSample[] {
  const questions: QuestionSample[] = []
  while (questions.length < missionLength) {
    let question = topic.make(r)
    for (let again = 1; again < tries && questions.some(({ q }) => q === question.q); again++) question = topic.make(r)
    questions.push(shuffled(question, r))
  }
  return questions
}

const shuffled = (question: QuestionSample, r: RandomInt) => ({
  ...question,
  choices: shuffle([...question.choices], r),
})

const isRight = (quiz: MissionQuiz, place: number) => quiz.answers[place] === quiz.questions[place].answer

export type Mark = 'right' | 'wrong' | 'open'
export const markOf = (quiz: MissionQuiz, place: number): Mark =>
  place >= quiz.answers.length ? 'open' : isRight(quiz, place) ? 'right' : 'wrong'

const missesOf = (quiz: MissionQuiz): Miss[] =>
  quiz.questions.filter((_, place) => !isRight(quiz, place)).map(({ q, answer, why }) => ({ q, answer, why }))

/** Five right answers earn 3 stars, three or four 2, and one earns 1, also in the practice of a single formula. */
const starsFor = (score: number) => [0, 1, 1, 2, 2, 3][score]

export function resultOf(quiz: MissionQuiz): MissionResult {
  const { id, g, t: topic, formulaIndex, questions, parent } = quiz
  const misses = missesOf(quiz)
  const score = questions.length - misses.length
  const stars = starsFor(score)
  return { id, g, topic, parent, time: Date.now(), score, total: questions.length, formulaIndex, stars, misses }
}

export function packQuiz(quiz: MissionQuiz | undefined): PackedQuiz | null {
  if (!quiz) return null
  const { g, t, id, seed, formulaIndex: fi, i, questions, answers } = quiz
  const chosen = answers.map((answer, place) => ({
    at: questions[place].choices.indexOf(answer),
    correct: isRight(quiz, place),
  }))
  return { g, t, id, seed, fi, i, chosen }
}

/** The same quiz in this page's language. A wrong answer stays wrong. */
export function unpackQuiz(packed: PackedQuiz | null, classes: QuestionBank): MissionQuiz | undefined {
  const topic = packed && classes[packed.g]?.topics.find(({ id }) => id === packed.t)
  if (!topic) return undefined
  const quiz = makeQuiz(packed.g, topic, packed.fi, packed.seed)
  const answers = packed.chosen.map(({ at, correct }, place) => {
    const { answer, choices } = quiz.questions[place]
    if (correct) return answer
    const wrong = choices.filter(choice => choice !== answer)
    return wrong.includes(choices[at]) ? choices[at] : wrong[0]
  })
  return { ...quiz, id: packed.id, i: packed.i, answers }
}
