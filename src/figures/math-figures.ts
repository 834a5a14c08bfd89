import type { Figure } from '../common/figure'
import type { QuizQuestion } from '../common/question'
import type { Level } from '../common/random'
import type { Pair } from '../common/text'
import { svg } from './svg'

type Asked = Pick<QuizQuestion, 'topicId' | 'q'> & Partial<QuizQuestion>

/** Draws what the English text of a question gives, and nothing when it doesn't know the text. */
export type QuestionFigureMaker = (text: string, question: Asked) => Figure | null | undefined | false

export type ActivityText = { question: Pair | string; solution: Pair | string }
/** Draws what a written activity gives in its variant n. */
export type ActivityFigureMaker = (n: number, level: Level, pair: unknown) => Figure | null | undefined | false

const ofActivities = new Map<string, ActivityFigureMaker>()
const ofTopics = new Map<string, QuestionFigureMaker>()

const service = {
  register(id: string, maker: ActivityFigureMaker): void {
    if (ofActivities.has(id)) throw new Error(`Duplicate figure ${id}`)
    ofActivities.set(id, maker)
  },
  registerQuestion(topicIds: readonly string[], maker: QuestionFigureMaker): void {
    for (const id of topicIds) ofTopics.set(id, maker)
  },
  fromQuestion: (question: Asked): Figure | null =>
    ofTopics.get(question.topicId)?.(question.canonical?.q || question.q, question) || null,
  fromActivity: (id: string, n: number, level: Level, pair: unknown): Figure | null =>
    ofActivities.get(id)?.(n, level, pair) || null,
  svg,
  show(element: Element | null | undefined, figure: Figure | null | undefined, lang?: string): void {
    if (!element) return
    element.toggleAttribute('hidden', true) // also when the figure can't be drawn
    element.innerHTML = svg(figure, lang) // every text in it was escaped
    element.toggleAttribute('hidden', !figure)
  },
}

export type FigureService = typeof service

globalThis.MathFigures = service
