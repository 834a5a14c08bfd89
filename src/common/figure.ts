import type { Pair } from './text'

/** A drawing that goes with a question, described in both languages. */
export type Figure = { alt: Pair; shapes: readonly unknown[] }
