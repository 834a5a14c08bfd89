import type { ActivityPair, ActivityType, Room, WrittenActivity } from '../../common/activity'
import type { WholeBoard } from '../../common/boards'
import type { Level } from '../../common/random'
import { type Lang, type Pair, say } from '../../common/text'

/**
 * A task with its model solution, each in both languages. One with a drawing to measure, or too large for the usual box, says
 * what room that takes.
 */
export type Task = { room?: Room; question: Pair; solution: Pair }

type Places = number | readonly number[]

/** An activity as its class lists it. One number stands for the same chapter in the books of both boards. */
export type ActivityRow = readonly [
  id: string,
  type: ActivityType,
  chapters: number | Partial<Record<WholeBoard, Places>>,
  make: (n: number, level: Level) => Task,
]

/** The variant that a class makes for the number it was asked for. */
export type Variant = (n: number, level: Level) => number

const clamped = (n: unknown) => Math.max(2, Math.min(11, Math.floor(Number(n) || 2)))
const furtherOn: Partial<Record<Level, number>> = { normal: 1, medium: 2, expert: 3 }

/** In classes 1 to 5 a number that no variant has counts as the nearest one. */
export const juniorVariant: Variant = n => clamped(n)
/** From class 9 on a higher level has larger numbers too. */
export const seniorVariant: Variant = (n, level) => clamped(n) + (furtherOn[level] ?? 0)

const scales: Partial<Record<Level, (n: number) => number>> = {
  normal: n => n + 2,
  medium: n => 2 * n + 3,
  expert: n => 3 * n + 5,
}

/** In classes 6 to 8 some tasks take their main number from here, so that it grows with the level. */
export const scaled = (n: number, level: Level): number => scales[level]?.(n) ?? n

const chaptersOf = (chapters: ActivityRow[2]): WrittenActivity['chapters'] =>
  typeof chapters === 'number'
    ? { ncert: [chapters], haryana: [chapters] }
    : Object.fromEntries(Object.entries(chapters).map(([board, places]) => [board, [places].flat()]))

type Register = { register(activity: WrittenActivity): void }
type Manner = { variant?: Variant; write?: (text: string) => string }

/** Registers the activities of some classes, each class in its order. */
export function registerClasses(
  registry: Register,
  classes: Readonly<Record<number, readonly ActivityRow[]>>,
  { variant = n => n, write = text => text }: Manner = {},
): void {
  for (const [grade, rows] of Object.entries(classes))
    for (const [id, type, chapters, make] of rows)
      registry.register({
        id,
        grade: Number(grade),
        type,
        chapters: chaptersOf(chapters),
        make: (n, level) => inBothLanguages(make(variant(n, level), level), write),
      })
}

export function inBothLanguages({ room, question, solution }: Task, write = (text: string) => text): ActivityPair {
  const inLanguage = (lang: Lang) => ({ question: write(say(question, lang)), solution: write(say(solution, lang)) })
  return { hi: inLanguage('hi'), en: inLanguage('en'), ...(room && { room }) }
}

/** "4 + 4 + 4" */
export const repeated = (value: number, times: number): string => Array(times).fill(value).join(' + ')

/** A number as it is written by hand: at most four decimals, and none for nothing. */
export const decimal = (value: number): string => String(Number(value.toFixed(4)) + 0)
