import type { WholeBoard } from './boards'
import type { Figure } from './figure'
import type { Level } from './random'
import type { Pair } from './text'

/** The kinds of written work, in the order in which they are offered. */
export const labels = {
  word: ['शब्द-प्रश्न', 'Word problems'],
  reasoning: ['कारण समझाएँ', 'Reasoning'],
  proof: ['प्रमाण और व्युत्पत्ति', 'Proofs and derivations'],
  draw: ['चित्र और रचना', 'Drawing and construction'],
  data: ['आँकड़े और ग्राफ', 'Data and graphs'],
  case: ['परिस्थिति आधारित प्रश्न', 'Case studies'],
  calculate: ['गणना और हल', 'Calculation and working'],
} satisfies Record<string, Pair>

export type ActivityType = keyof typeof labels

/** What a drawing takes on paper with the arcs of its construction, in cm; some want paper with squares of 1 cm. */
export type Room = readonly [width: number, height: number, paper?: 'squared']

/** A task for paper with its model solution, in both languages. */
export type ActivityPair = Record<'hi' | 'en', { question: string; solution: string }> & {
  visual?: Figure
  room?: Room
}

export type WrittenActivity = {
  id: string
  grade: number | string
  type: ActivityType
  /** The chapters, counted from 1, that it belongs to in each board's book. */
  chapters: Partial<Record<WholeBoard, readonly number[]>>
  /** The same n and level always make the same task. */
  make(n: number, level: Level): ActivityPair
  /** Of a school's own book: it is offered in its own chapters only. */
  schoolBook?: true
  /** How many variants there are, from n = 2. */
  variantCount?: number
}

export const variantsOf = ({ variantCount = 10 }: WrittenActivity): number => variantCount
