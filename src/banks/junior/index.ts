import { type Lang, type Pair, say } from '../../common/text'
import { inLanguage, type Topic } from '../../common/topic'
import { class1 } from './class-1'
import { class2 } from './class-2'
import { class3 } from './class-3'
import { class4 } from './class-4'
import { class5 } from './class-5'

/** The order of a class is final: a seed picks a topic by its place, so new topics go to the end. */
const classes: readonly (readonly [grade: number, title: Pair, topics: readonly Topic[]])[] = [
  [1, ['गिनती की सैर', 'Counting trail'], class1],
  [2, ['जोड़ और समूह', 'Addition and groups'], class2],
  [3, ['पहाड़े और हिस्से', 'Times tables and fractions'], class3],
  [4, ['माप और नक्शे', 'Measurements and maps'], class4],
  [5, ['संख्याएँ और माप', 'Numbers and measurement'], class5],
]

/** Adds classes 1 to 5 to the bank under construction. */
export function buildJuniorBank(lang: Lang) {
  for (const [grade, title, topics] of classes)
    globalThis.MATH_CLASSES[grade] = { title: say(title, lang), topics: topics.map(topic => inLanguage(topic, lang)) }
}
