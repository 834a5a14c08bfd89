import { type Lang, type Pair, say } from '../../common/text'
import { inLanguage, type Topic } from '../../common/topic'
import { class5 } from './class-5'
import { class6 } from './class-6'
import { class7 } from './class-7'
import { class8 } from './class-8'

/** The order of a class is final: a seed picks a topic by its place. */
const classes: readonly (readonly [grade: number, title: Pair, topics: readonly Topic[]])[] = [
  [5, ['संख्याएँ और माप', 'Numbers and measurement'], class5],
  [6, ['संख्या, अनुपात और आकृतियाँ', 'Numbers, Ratios and Shapes'], class6],
  [7, ['समीकरण और व्यावहारिक गणित', 'Equations and Applied Mathematics'], class7],
  [8, ['घात, सर्वसमिकाएँ और अनुपात', 'Powers, Identities and Ratios'], class8],
]

/** Puts classes 5 to 8 into the bank under construction; class 5 keeps what it has, behind its new topics. */
export function buildMiddleBank(lang: Lang): void {
  const earlier = globalThis.MATH_CLASSES[5]?.topics ?? []
  for (const [grade, title, topics] of classes) {
    const own = topics.map(topic => inLanguage(topic, lang))
    globalThis.MATH_CLASSES[grade] = { title: say(title, lang), topics: grade === 5 ? [...own, ...earlier] : own }
  }
}
