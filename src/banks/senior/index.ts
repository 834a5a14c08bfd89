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

/** The order of a class is final: a seed picks a topic by its place. */
const classes: readonly (readonly [grade: number, title: Pair, topics: readonly Topic[]])[] = [
  [9, ['संख्याएँ और आकृतियाँ', 'numbers and shapes'], class9],
  [10, ['बीजगणित और त्रिकोणमिति', 'Algebra and Trigonometry'], class10],
  [11, ['फलन, श्रेणियाँ और सीमाएँ', 'Functions, sequences and limits'], class11],
  [12, ['कलन, सदिश और प्रायिकता', 'Calculus, vectors and probability'], class12],
]

/** Puts classes 9 to 12 into the bank under construction. */
export function buildSeniorBank(lang: Lang): void {
  for (const [grade, title, topics] of classes)
    globalThis.MATH_CLASSES[grade] = { title: say(title, lang), topics: topics.map(topic => inLanguage(topic, lang)) }
}

const collections: readonly (readonly [grade: number, collections: readonly Collection[]])[] = [
  [10, class10Formulas],
  [11, class11Formulas],
  [12, class12Formulas],
]

/** Adds the formulas of each chapter, to be practised one at a time. */
export function seniorChapterCollections(lang: Lang): void {
  for (const [grade, list] of collections)
    globalThis.MATH_CLASSES[grade].topics.push(...list.map(each => formulaTopic(grade, each, lang)))
}

export function buildQuotientRuleTopic(lang: Lang): void {
  globalThis.MATH_CLASSES[12].topics.push(inLanguage(quotientRule, lang))
}
