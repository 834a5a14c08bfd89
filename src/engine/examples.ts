/*
 * Collects up to five worked examples for a question and remembers the lists. Examples from the
 * topic or the global example services come first; if they are too few, replay may generate more
 * questions and keep those with the same signature. One set of texts already seen runs through
 * both stages, so neither repeats the question or an earlier example.
 */
import type { Figure } from '../common/figure'
import type { QuizQuestion, WorkedExample } from '../common/question'
import { seedValue } from '../common/random'
import { topicOf } from './chapters'
import { generatePair } from './pair'
import { signature, workedSteps } from './wording'

const enough = 5
const replays = 1200
const remembered = 100

const exampleCache = new Map<string, WorkedExample[]>()

/** Up to five worked examples of the same kind as a question, never the question itself. */
export function examples(current: QuizQuestion): WorkedExample[] {
  const { grade, topicId, formulaIndex = '', seed, level, lang } = current
  // Without a formula the index is an empty part of the key, which keeps it apart from formula 0.
  const key = [grade, topicId, formulaIndex, seed, level, lang].join('/')
  const known = exampleCache.get(key)
  if (known) return known
  const found = gather(current)
  exampleCache.set(key, found)
  // A Map lists its keys in order of insertion, so the 101st entry pushes out the one stored
  // first. Reading an entry does not renew it.
  if (exampleCache.size > remembered) exampleCache.delete(exampleCache.keys().next().value as string)
  return found
}

function gather(current: QuizQuestion): WorkedExample[] {
  const topic = topicOf(current.grade, current.lang, current.topicId)
  // A true/false claim replaces the question's text, so its first texts count too.
  const texts = [current.q, current.canonical.q, current.qHi, current.qEn]
  // The text is entered both bare and with its figure, so an example with the same words and no
  // figure is refused, while one with a differently described figure may pass.
  const seen = new Set(texts.flatMap(text => [text, withFigure(text, current.visual)]))
  const found: WorkedExample[] = []
  for (const example of topic?.makeExamples?.(current) ?? authored(current)) {
    if (found.length === enough) break
    const key = withFigure(example.question, example.visual)
    // The loose comparison drops only null and undefined, so an answer of 0 stays.
    if (!example.question || example.answer == null || !example.steps?.length || seen.has(key)) continue
    seen.add(key)
    found.push(example)
  }
  // A formula question does without replays, even if fewer than five examples were found.
  if (current.formulaIndex === undefined && !topic?.examplesExhaustive) replay(current, found, seen)
  return found
}

const withFigure = (text: string, figure?: Figure | null) => (figure ? `${text}|${figure.alt[1]}` : text)

/** The examples written for a formula or a concept. */
function authored(current: QuizQuestion): WorkedExample[] {
  const { grade, lang, canonical } = current
  const topicId = current.exampleTopicId ?? current.topicId
  const forFormula = globalThis.VONDRA_FORMULA_EXAMPLES?.[`${topicId}/${current.formulaIndex}`]
  if (forFormula) return forFormula(current)
  return globalThis.VondraExamples?.generate({ ...current, topicId }, { grade, topicId, lang, canonical }) ?? []
}

/** Fills the list with the same exercise on other numbers. The seeds follow from the question's own. */
function replay(current: QuizQuestion, found: WorkedExample[], seen: Set<string>) {
  const { grade, topicId, lang, sub: title } = current
  // The number of attempts is bounded because a topic may have fewer than five fitting variants;
  // the list then stays short.
  for (let attempt = 1; attempt <= replays && found.length < enough; attempt++) {
    const seed = seedValue(`${current.seed}/example/${attempt}`)
    const pair = generatePair(grade, topicId, undefined, seed, 'unrestricted')
    const { sample, topic } = pair[lang]
    const { q: question, answer, visual } = sample
    const questionEn = pair.en.sample.q
    const isSeen = [question, questionEn].some(text => seen.has(withFigure(text, visual)))
    // The signature is taken from the English text in either language, so Hindi and English accept
    // the same replays.
    if (isSeen || signature(questionEn) !== current.signature) continue
    seen.add(withFigure(question, visual))
    const steps = workedSteps(topic, sample, lang)
    found.push({ question, questionEn, answer, steps, title, ...(visual && { visual }) })
  }
}
