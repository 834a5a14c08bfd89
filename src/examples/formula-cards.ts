import type { CardsByTopic } from '../classes/kit/examples'
import type { WorkedExample } from '../common/question'
import type { Lang } from '../common/text'
import { fresh } from './fresh'

/** Two more sizes than are shown, for those that repeat the question at hand. */
const sizes = [2, 3, 4, 5, 6, 7, 8]

/** Publishes the cards of formulas, each under its topic and its place; `record` gives the form in which they are read. */
export function publishCards(
  topics: CardsByTopic,
  record: (example: WorkedExample, lang: Lang) => WorkedExample = each => each,
) {
  globalThis.VONDRA_FORMULA_EXAMPLES ??= Object.create(null)
  const registry = globalThis.VONDRA_FORMULA_EXAMPLES
  if (!registry) return
  for (const [topicId, cards] of Object.entries(topics))
    cards.forEach((card, place) => {
      registry[`${topicId}/${place}`] = current =>
        fresh(sizes.map(card), current).map(example => record(example, current.lang))
    })
}
