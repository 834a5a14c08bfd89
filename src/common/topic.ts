import type { BankTopic, QuestionSample } from './bank'
import type { RandomInt } from './random'
import { type Lang, say, type Text } from './text'

/** One question in both languages. The first choice is the answer, unless `answer` names another place. */
export type Exercise = { q: Text; choices: readonly Text[]; answer?: number; why: Text }

/** A topic as it is written: its generator draws first, then writes both languages, so they always agree. */
export type Topic = {
  id: string
  name: Text
  rule: Text
  tip: Text
  make(r: RandomInt): Exercise
}

/** The record of a topic in the bank of one language. */
export function inLanguage({ id, name, rule, tip, make }: Topic, lang: Lang): BankTopic {
  return {
    id,
    name: say(name, lang),
    rule: say(rule, lang),
    tip: say(tip, lang),
    make: r => sampleIn(make(r), lang),
  }
}

function sampleIn({ q, choices, answer = 0, why }: Exercise, lang: Lang): QuestionSample {
  const texts = choices.map(choice => say(choice, lang))
  return { q: say(q, lang), choices: texts, answer: texts[answer], why: say(why, lang) }
}
