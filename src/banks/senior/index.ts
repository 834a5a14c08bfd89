/*
 * Fills the senior classes of the global bank in one language, in steps that build on each other.
 * The first step creates each class entry, and the other two append to the topic lists it made, so
 * it must run first. Since a topic is picked by its place, additions go at the end, formulas
 * before the quotient rule.
 */
import { type Lang, type Pair, say } from '../../common/text'
import { inLanguage, type Topic } from '../../common/topic'
import { class9 } from './class-9'
import { class10 } from './class-10'
import { class11 } from './class-11'
import { class12 } from './class-12'
import { class10Formulas } from './formulas/class-10'
import { class11Formulas } from './formulas/class-11'
import { class12Formulas } from './formulas/class-12'
import { type Collection, formulaTopic } from './formulas/collection'
import { quotientRule } from './quotient-rule'

type SeniorClass = { grade: number; title: Pair; topics: readonly Topic[]; collections: readonly Collection[] }

/** The order of a class is final: a seed picks a topic by its place. */
const classes: readonly SeniorClass[] = [
  { grade: 9, title: ['संख्याएँ और आकृतियाँ', 'numbers and shapes'], topics: class9, collections: [] },
  {
    grade: 10,
    title: ['बीजगणित और त्रिकोणमिति', 'Algebra and Trigonometry'],
    topics: class10,
    collections: class10Formulas,
  },
  {
    grade: 11,
    title: ['फलन, श्रेणियाँ और सीमाएँ', 'Functions, sequences and limits'],
    topics: class11,
    collections: class11Formulas,
  },
  {
    grade: 12,
    title: ['कलन, सदिश और प्रायिकता', 'Calculus, vectors and probability'],
    topics: class12,
    collections: class12Formulas,
  },
]

/** Puts classes 9 to 12 into the bank under construction. */
export function buildSeniorBank(lang: Lang): void {
  // Assigning replaces the whole entry, so a later run would drop topics appended since. `map`
  // makes a new array, which keeps those appends out of the imported lists.
  for (const { grade, title, topics } of classes)
    globalThis.MATH_CLASSES[grade] = { title: say(title, lang), topics: topics.map(topic => inLanguage(topic, lang)) }
}

/** Adds the formulas of each chapter, to be practised one at a time. */
export function seniorChapterCollections(lang: Lang): void {
  // Class 9 has an empty list, so nothing is pushed there.
  for (const { grade, collections } of classes)
    globalThis.MATH_CLASSES[grade].topics.push(...collections.map(each => formulaTopic(grade, each, lang)))
}

export function buildQuotientRuleTopic(lang: Lang): void {
  globalThis.MATH_CLASSES[12].topics.push(inLanguage(quotientRule, lang))
}
