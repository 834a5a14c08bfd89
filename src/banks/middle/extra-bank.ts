import { type Lang, say } from '../../common/text'
import { inLanguage, type Topic } from '../../common/topic'
import { algorithmSteps, circleProof, logicSteps, tools, triangleBuild, triangleCriteria, views } from './challenges'
import { class6Extra, class6Late } from './class-6-extra'
import { class7Extra, class7Late } from './class-7-extra'
import { class8Extra, class8Late } from './class-8-extra'
import { class9Extra, class9Late } from './class-9-extra'

/** Topics that came later, in the order in which they joined their classes; it is final. */
const additions: readonly (readonly [grade: number, topics: readonly Topic[]])[] = [
  [6, class6Extra],
  [7, class7Extra],
  [8, class8Extra],
  [9, class9Extra],
  [6, class6Late],
  [7, class7Late],
  [8, class8Late],
  [9, class9Late],
  [6, [tools]],
  [7, [triangleBuild, triangleCriteria]],
  [8, [views]],
  [9, [circleProof, logicSteps, algorithmSteps]],
]

/** Adds the topics of the newer textbooks to the classes of the bank under construction. */
export function buildMiddleExtraBank(lang: Lang): void {
  const classes = globalThis.MATH_CLASSES
  classes[9] ??= { title: say(['निर्देशांक, बहुपद और प्रमाण', 'Coordinates, Polynomials and Proofs'], lang), topics: [] }
  for (const [grade, topics] of additions) classes[grade].topics.push(...topics.map(topic => inLanguage(topic, lang)))
}
