/*
 * Keeps makers of figures by activity id and by topic id, and publishes on globalThis one object
 * that registers them, looks them up and shows what they make. A maker has to be registered before
 * a lookup can find it. Until then the lookup gives null, which the showing step takes as nothing
 * to draw, leaving the element hidden.
 */
import type { ActivityFigureMaker, Asked, QuestionFigureMaker } from '../classes/kit/drawings/reading'
import type { Figure } from '../common/figure'
import type { Level } from '../common/random'
import { svg } from './svg'

const ofActivities = new Map<string, ActivityFigureMaker>()
const ofTopics = new Map<string, QuestionFigureMaker>()

const service = {
  register(id: string, maker: ActivityFigureMaker): void {
    if (ofActivities.has(id)) throw new Error(`Duplicate figure ${id}`)
    ofActivities.set(id, maker)
  },
  registerQuestion(topicIds: readonly string[], maker: QuestionFigureMaker): void {
    // Several topics may share a maker; a topic registered again takes the later one.
    for (const id of topicIds) ofTopics.set(id, maker)
  },
  // An empty canonical q also falls back to the question's own.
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
