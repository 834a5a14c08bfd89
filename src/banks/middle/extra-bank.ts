import type { Lang } from '../../common/text'
import { inLanguage, type Topic } from '../../common/topic'
import { challenges } from './challenges'
import { class6Extra, class6Late } from './class-6-extra'
import { class7Extra, class7Late } from './class-7-extra'
import { class8Extra, class8Late } from './class-8-extra'
import { class9Extra, class9Late } from './class-9-extra'

/** Topics that came later, in the order in which they joined their classes; it is final. */
const additions: readonly Topic[] = [
  ...class6Extra,
  ...class7Extra,
  ...class8Extra,
  ...class9Extra,
  ...class6Late,
  ...class7Late,
  ...class8Late,
  ...class9Late,
  ...challenges,
]

/** Adds the topics of the newer textbooks to the classes that their ids name: "n7-…" to class 7. */
export function buildMiddleExtraBank(lang: Lang): void {
  for (const topic of additions) globalThis.MATH_CLASSES[topic.id[1]].topics.push(inLanguage(topic, lang))
}
