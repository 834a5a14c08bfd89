import type { ActivityType, Room } from '../common/activity'
import type { Figure } from '../common/figure'
import type { QuizQuestion } from '../common/question'
import { asLine, say } from '../common/text'
import { formulas } from '../formulas/show'
import type { Meta } from './request'

/** One printed question. */
export type TestQuestion = {
  q: string
  /** In printed order; none where the pupil writes. */
  opts: readonly string[]
  correct: string
  why: string
  topicId: string
  sub?: string
  chapterId: string
  sourceSeed?: number
  signature?: string
  /** By this a question and its translation count as one. */
  canonical?: string
  visual?: Figure
  format?: 'fill' | 'truth' | 'written'
  type?: ActivityType
  /** Where a drawing fits: a box of so many cm, or only the pupil's notebook; without it, the usual box. */
  box?: Room | 'notebook'
}

/** A question with its texts as they are printed. */
export function inPrint(question: TestQuestion): TestQuestion {
  const { withSigns } = formulas()
  const printed = (line: string) => withSigns(asLine(line))
  return {
    ...question,
    q: printed(question.q),
    opts: question.opts.map(printed),
    correct: printed(question.correct),
    why: withSigns(question.why),
  }
}

/** The paper of one pupil. */
export type TestPaper = {
  number: number
  id: string
  questions: readonly TestQuestion[]
  uniqueQuestions: number
  chapters: readonly string[]
  signature: string
}

/** The papers of one request, a different one for each pupil. */
export type TestBundle = {
  meta: Meta
  papers: readonly TestPaper[]
  diversity: {
    uniquePapers: number
    uniqueQuestionOrders?: number
    uniqueQuestionStems: number
    repeatedWithinPapers: number
    topicCount?: number
  }
  note: string
}

/** A question of the curriculum, when a paper can carry it. */
export function printable(question: QuizQuestion, chapterId: string, sourceSeed: number): TestQuestion {
  if (typeof question?.q !== 'string' || !question.q.trim() || question.opts?.length !== 4)
    throw new Error('A test question has incomplete content.')
  const opts = question.opts.map(String)
  const correct = String(question.correct)
  if (new Set(opts).size !== 4 || !opts.includes(correct))
    throw new Error('A test question has invalid answer choices.')
  const { q, why, topicId, sub, signature, practiceKey, canonical, visual } = question
  return {
    q,
    opts,
    correct,
    why: why ?? '',
    topicId: topicId ?? '',
    sub,
    chapterId,
    sourceSeed,
    signature: signature ?? '',
    canonical: practiceKey ?? canonical?.q ?? q,
    visual,
  }
}

/** Letters, and the ends of lines, stand around a drawing. */
const around = 1
/** A line of the sheet and half its height, in a PDF as on a page that a browser prints. */
const largest: Room = [17.9, 13.8]

/** About as many as the usual box would hold. */
const leastSquares: Room = [10, 3]

export function boxFor([width, height, ...paper]: Room): TestQuestion['box'] {
  const [wide, high] = paper.length ? leastSquares : [0, 0]
  const box: Room = [Math.max(wide, width + around), Math.max(high, height + around), ...paper]
  return box[0] <= largest[0] && box[1] <= largest[1] ? box : 'notebook'
}

/** Two papers with the same signature look the same. */
export const signatureOf = (questions: readonly TestQuestion[]): string =>
  JSON.stringify(questions.map(({ q, opts }) => [q, opts]))

/** What the papers of a request have in common: which were made, and which questions they hold. */
export function collect(meta: Meta, identity: (question: TestQuestion) => string, idLength: number) {
  const signatures = new Set<string>()
  const identities = new Set<string>()
  const papers: TestPaper[] = []
  let repeated = 0
  return {
    isNew: (signature: string) => !signatures.has(signature),
    wasAsked: (question: string) => identities.has(question),
    add(questions: readonly TestQuestion[], signature: string) {
      const own = new Set(questions.map(identity))
      const number = papers.length + 1
      papers.push({
        number,
        id: String(number).padStart(idLength, '0'),
        questions,
        uniqueQuestions: own.size,
        chapters: [...new Set(questions.map(({ chapterId }) => chapterId))],
        signature,
      })
      signatures.add(signature)
      for (const each of own) identities.add(each)
      repeated += questions.length - own.size
    },
    bundle: (orders: { uniqueQuestionOrders?: number; topicCount?: number } = {}): TestBundle => ({
      meta,
      papers,
      diversity: {
        uniquePapers: signatures.size,
        uniqueQuestionStems: identities.size,
        repeatedWithinPapers: repeated,
        ...orders,
      },
      note: say(
        [
          'हर प्रश्नपत्र में प्रश्नों और विकल्पों का क्रम अलग है। सीमित प्रश्न-प्रकार वाले अध्यायों में कुछ प्रश्न दोहराए जा सकते हैं।',
          'Question and answer-option order vary across papers. Chapters with limited question types may reuse some questions.',
        ],
        meta.lang,
      ),
    }),
  }
}
