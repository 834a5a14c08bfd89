import type { Pair } from '../../../common/text'
import type { Example } from '../topic'

// Some topics ask about a few fixed things, such as the name of a shape. Their worked examples keep what is practised and
// change the situation.

/** Reads the English answer of a question, in small letters, or its English text; what it doesn't know has no examples. */
export type Concept = (answer: string, question: string) => readonly Example[]

/** The concepts of a class by their topics. */
export type Concepts = Readonly<Record<string, Concept>>

export const six = <Item>(make: (place: number) => Item): Item[] => [0, 1, 2, 3, 4, 5].map(make)

/** Sentences that follow each other. */
export const told = (...sentences: readonly Pair[]): Pair => [
  sentences.map(([hi]) => hi).join(' '),
  sentences.map(([, en]) => en).join(' '),
]

/** Works out what a table says of the answer, once for each of the givens. */
export const byAnswer =
  <Row, Given>(
    rows: Readonly<Record<string, Row>>,
    givens: readonly Given[],
    make: (row: Row, given: Given, answer: string) => Example,
  ): Concept =>
  answer => {
    const row = Object.entries(rows).find(([known]) => known === answer)
    return row ? givens.map(given => make(row[1], given, answer)) : []
  }

/** Six examples for answers that begin in one of these ways. */
export const byBeginning =
  (makers: Readonly<Record<string, (place: number) => Example>>): Concept =>
  answer => {
    const maker = Object.entries(makers).find(([beginning]) => answer.startsWith(beginning))
    return maker ? six(maker[1]) : []
  }
