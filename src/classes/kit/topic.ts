import type { BankTopic, QuestionSample } from '../../common/bank'
import type { Figure } from '../../common/figure'
import type { QuizQuestion, WorkedExample } from '../../common/question'
import type { Level, RandomInt } from '../../common/random'
import { type Lang, say, type Text } from '../../common/text'

// A seed picks from all topics on offer by their order. So each new topic changes what some seeds pick, wherever it stands;
// the known ones keep their order, so that nothing else does.
//
// A new topic goes to the end of `gameOnly` in its class's topics/index.ts, or of `haryanaOnly` if no other board teaches
// it. The beginning of an id tells the class and who has the topic: c7- only the game, h7- only the Haryana Board, g7- and
// n7- the earlier app too, br1- and rv4- a single school.

/** One question in both languages. The first choice is the answer, unless `answer` names another place. */
export type Exercise = {
  q: Text
  /**
   * Wrong numbers show as written only in the earlier app: the game puts close neighbours of the answer in their place,
   * unless the topic has `authoredChoices`.
   */
  choices: readonly Text[]
  answer?: number
  why: Text
  /** Which kind of question of its topic it is. */
  variant?: number
  /** A new topic draws its question here, and its worked examples with it. Older drawings read the English question. */
  figure?: Figure
  /** Tells apart questions with the same words and different figures. */
  figureKey?: string
}

/** A solved question in both languages. */
export type Example = { title?: Text; question: Text; answer: Text | number; steps: readonly Text[]; figure?: Figure }

/**
 * A topic as it is written: its generator draws first, then writes both languages, so they always agree. Examples and
 * final choices of its own are for the books of single schools; all others have their examples in files beside it.
 */
export type Topic = {
  id: string
  name: Text
  rule: Text
  tip: Text
  /** Draws from ranges that the engine narrows to the level, unless the topic sets its own by the level that it gets. */
  make(r: RandomInt, level?: Level | 'unrestricted'): Exercise
  setsOwnRanges?: true
  examples?(current: QuizQuestion): readonly Example[]
  /** These examples are all there are. */
  examplesExhaustive?: true
  /** The wrong choices are final. */
  authoredChoices?: true
  /** The topic belongs to the chapters of this syllabus, or of a school's own book, and is never additional practice. */
  syllabusOnly?: string | true
}

/**
 * A topic that joins an NCERT chapter. The number is the chapter's place in its class's list in catalogue/ncert-books.ts,
 * counted from 1, and a second part counts on: it is not always the number in the printed book.
 */
export type Addition = readonly [chapter: number, topic: Topic]

/** The record of a topic in the bank of one language. */
export function inLanguage(topic: Topic, lang: Lang): BankTopic {
  const { id, name, rule, tip, make, examples } = topic
  const record: BankTopic = {
    id,
    name: say(name, lang),
    rule: say(rule, lang),
    tip: say(tip, lang),
    make: r => sampleIn(make(r), lang),
  }
  if (topic.setsOwnRanges) record.makeForLevel = (r, level) => sampleIn(make(r, level), lang)
  if (examples) record.makeExamples = current => examples(current).map(example => exampleIn(example, lang))
  if (topic.examplesExhaustive) record.examplesExhaustive = true
  if (topic.authoredChoices) record.authoredChoices = true
  if (topic.syllabusOnly) record.syllabusOnly = topic.syllabusOnly
  return record
}

function sampleIn({ q, choices, answer = 0, why, variant, figure, figureKey }: Exercise, lang: Lang): QuestionSample {
  const texts = choices.map(choice => say(choice, lang))
  const sample: QuestionSample = { q: say(q, lang), choices: texts, answer: texts[answer], why: say(why, lang) }
  if (variant !== undefined) sample.variant = variant
  if (figure) sample.visual = figure
  if (figureKey) sample.figureKey = figureKey
  return sample
}

export function exampleIn({ title, question, answer, steps, figure }: Example, lang: Lang): WorkedExample {
  return {
    ...(title && { title: say(title, lang) }),
    question: say(question, lang),
    questionEn: say(question, 'en'),
    answer: typeof answer === 'number' ? `${answer}` : say(answer, lang),
    steps: steps.map(step => say(step, lang)),
    ...(figure && { visual: figure }),
  }
}
