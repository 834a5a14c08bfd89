/*
 * Generates one question in Hindi and English and checks that the two match. Each language draws
 * from its own generator started with the same seed, and both samples must pass validation before
 * their answer places are compared.
 */
import type { BankTopic, QuestionSample } from '../common/bank'
import { type Level, random } from '../common/random'
import type { Lang } from '../common/text'
import { topicOf } from './chapters'

/** One question in both languages, each with the topic of its bank. The distractor services change the choices. */
export type SamplePair = Record<Lang, { sample: QuestionSample; topic: BankTopic }>

/** Makes a question in both languages from the same draws. */
export function generatePair(
  grade: number,
  topicId: string,
  formulaIndex: number | undefined,
  seed: number,
  level: Level | 'unrestricted',
): SamplePair {
  const make = (lang: Lang) => {
    const topic = topicOf(grade, lang, topicId)
    if (!topic) throw new RangeError(`Unknown topic ${topicId}`)
    // A new generator for each language makes both start from the same state; a shared one would
    // give the second language later draws.
    const r = random(seed, topic.makeForLevel ? 'unrestricted' : level)
    const sample =
      formulaIndex !== undefined && topic.makeForFormula
        ? topic.makeForFormula(formulaIndex, r)
        : topic.makeForLevel
          ? topic.makeForLevel(r, level)
          : topic.make(r)
    validate(sample)
    // The choices are copied because forPair overwrites them in place, which must not reach an
    // array the topic may keep.
    return { sample: { ...sample, choices: [...sample.choices] }, topic }
  }
  const pair = { hi: make('hi'), en: make('en') }
  // forPair finds the answer's place in English and spares that place in both languages, so it
  // must be the same.
  if (answerPlace(pair.hi.sample) !== answerPlace(pair.en.sample))
    throw new Error('The bilingual answer positions differ.')
  return pair
}

export const answerPlace = ({ choices, answer }: QuestionSample) => choices.indexOf(answer)

function validate(sample: QuestionSample | undefined) {
  const choices = sample?.choices
  const sound =
    typeof sample?.q === 'string' &&
    typeof sample.why === 'string' &&
    Array.isArray(choices) &&
    choices.length === 4 &&
    choices.every((choice, place) => choices.indexOf(choice) === place) &&
    choices.includes(sample.answer)
  if (!sound) throw new Error('A curriculum question has invalid answer choices.')
}
