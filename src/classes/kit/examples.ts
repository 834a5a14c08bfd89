import type { Collection, ForEach } from './formulas'
import type { Example } from './topic'

// A formula's worked examples grow from a size: 2, 3, 4 … give the same exercise with other numbers.

/** Works one example. `place` counts the sizes from 0, for cards that go through a list. */
export type Card = (size: number, place: number) => Example

/** One card for each formula of a collection, in its order. */
export type Cards<Of extends Collection> = ForEach<Of['rows'], Card>

/** The cards of several collections, by the ids of their topics. */
export type CardsByTopic = Readonly<Record<string, readonly Card[]>>

/** The card with larger numbers, where small ones would repeat what the formula's own questions ask. */
export const larger =
  (by: number, card: Card): Card =>
  (size, place) =>
    card(size + by, place)

/** "2 + 3 × 4 का मान निकालिए।" */
export const calculate = (expression: string, answer: Example['answer'], ...steps: Example['steps']): Example => ({
  question: [`${expression} का मान निकालिए।`, `Evaluate ${expression}.`],
  answer,
  steps,
})

/** The steps of putting numbers into a formula. */
export const putInto = (formula: string, numbers: string, result: string | number): Example['steps'] => [
  [`नियम: ${formula}`, `Rule: ${formula}`],
  numbers,
  `= ${result}`,
]
