/*
 * Builds a finished quiz question from a grade, a seed and optional wishes about chapter, topic,
 * formula, level and language. Control runs from choosing a topic, through generating a Hindi and
 * English pair, to shuffling the choices and viewing the pair in both languages. The topic choice
 * and the shuffle each start their own random stream from the seed, so a draw in one never shifts
 * the other. The global services for close choices and for figures are used when loaded and passed
 * over otherwise.
 */
import type { BankTopic } from '../common/bank'
import type { QuestionView, QuizQuestion } from '../common/question'
import { type Level, levels, pick, type RandomInt, random, seedValue, shuffle } from '../common/random'
import type { Lang } from '../common/text'
import { allowedTopics, type ChapterChoice, chapterTest, formulaMark, language, topicOf } from './chapters'
import { generatePair, type SamplePair } from './pair'
import { signature } from './wording'

export type QuestionOptions = {
  grade: number | string
  chapter?: ChapterChoice
  /** "all", a topic's id, or a topic's id, "::formula:" and the place of a formula. */
  topic?: string
  formulaIndex?: number
  level?: Level
  lang?: Lang
  /** A number, or any text; without one, the time decides. */
  seed?: number | string
}

/** One question with four close choices. The same options always give the same question. */
export function question(options: QuestionOptions): QuizQuestion {
  const grade = Number(options.grade)
  const lang = language(options.lang)
  // A missing or unknown level falls back to medium.
  const level = levels.find(each => each === options.level) ?? 'medium'
  const seed = seedValue(options.seed)
  const { topic, formulaIndex } = choose(grade, options, seed)

  const pair = generatePair(grade, topic.id, formulaIndex, seed, level)
  // Has to run before the views are taken, because view copies the choices as they stand at that
  // moment.
  if (!topic.authoredChoices) globalThis.CloseMathOptions?.forPair(pair, level, seed)
  // One order serves both languages, so the same place holds the same choice when the learner
  // switches.
  const order = shuffle([0, 1, 2, 3], random(seed ^ 0xa24761c9))

  const { sample, topic: shown } = pair[lang]
  const formula = formulaIndex === undefined ? undefined : shown.formulas?.[formulaIndex]
  const english = pair.en.sample
  const { q, correct, opts, why } = view(pair, lang, order)
  // A literal that spreads the view would cost as much as all the rest.
  const asked: QuizQuestion = {
    q,
    correct,
    opts,
    why,
    rule: formula?.formula || shown.rule,
    tip: shown.tip,
    sub: formula ? `${shown.name} · ${formula.label}` : shown.name,
    topicId: topic.id,
    seed,
    grade,
    level,
    lang,
    chapter: options.chapter || 'all',
    other: view(pair, lang === 'en' ? 'hi' : 'en', order),
    qHi: pair.hi.sample.q,
    qEn: english.q,
    canonical: { q: english.q, answer: english.answer, why: english.why },
    signature: signature(english.q),
  }
  if (topic.exampleTopicId) asked.exampleTopicId = topic.exampleTopicId
  // Compared with undefined because 0 names the first formula; a truth test would lose it.
  if (formulaIndex !== undefined) asked.formulaIndex = formulaIndex
  if (Number.isInteger(sample.variant)) asked.variant = sample.variant
  if (sample.figureKey) asked.practiceKey = `${english.q}|${sample.figureKey}`
  // A figure made with the sample wins. Otherwise the maker gets the question as built so far, so
  // the optional fields above have to be set first.
  const visual = sample.visual ?? globalThis.MathFigures?.fromQuestion(asked)
  if (visual) asked.visual = visual
  return asked
}

/** The topic, and for a collection of formulas the formula, that the options name or the seed picks. */
function choose(grade: number, options: QuestionOptions, seed: number): { topic: BankTopic; formulaIndex?: number } {
  const [topicId, formulaPart] = (options.topic || 'all').split(formulaMark)
  const r = random(seed ^ 0x51f02b7)
  const topic = namedTopic(grade, options.chapter, topicId) ?? anyTopic(grade, options.chapter, topicId, r)
  const formulas = topic.makeForFormula ? (topic.formulas ?? []) : []
  // A place written into the topic wins over formulaIndex.
  const named = formulaPart === undefined ? options.formulaIndex : formulaPlace(formulaPart)
  if (named == null && !formulas.length) return { topic }
  // With four formulas the draw runs from 0 to 3. If anyTopic has already drawn from r, this is a
  // later draw of the same stream.
  const formulaIndex = named ?? r(0, formulas.length - 1)
  // Also catches a formula asked of a topic that has none, and the -1 of a crooked place.
  if (!Number.isInteger(formulaIndex) || !formulas[formulaIndex]) throw new RangeError('Unknown formula in this topic.')
  return { topic, formulaIndex }
}

function namedTopic(grade: number, chapter: ChapterChoice, id: string): BankTopic | undefined {
  const inChapter = chapterTest(grade, chapter)
  const topic = topicOf(grade, 'hi', id)
  return topic && inChapter(topic) ? topic : undefined
}

function anyTopic(grade: number, chapter: ChapterChoice, id: string, r: RandomInt): BankTopic {
  const offered = allowedTopics(grade, chapter, 'hi')
  if (!offered.length) throw new RangeError('This chapter has no topics.')
  // Reached when namedTopic found nothing: only "all" may fall through to a random pick, so a
  // wrong id fails loudly.
  if (id !== 'all') throw new RangeError('The topic does not belong to the selected class and chapter.')
  return pick(r, offered)
}

/** An empty or crooked place names no formula. */
const formulaPlace = (text: string) => (/^\d+$/.test(text) ? Number(text) : -1)

/**
 * The answer is passed on as text, not as a position, so shuffling cannot make it point at another
 * choice.
 */
function view(pair: SamplePair, lang: Lang, order: readonly number[]): QuestionView {
  const { q, answer, choices, why } = pair[lang].sample
  return { q, correct: answer, opts: order.map(place => choices[place]), why }
}
