import type { ActivityPair, ActivityType, WrittenActivity } from '../../common/activity'
import type { Pair } from '../../common/text'

/** A task with its model solution, each in both languages. */
export type Task = { question: Pair; solution: Pair }

/** An activity as its class lists it; `make` gets a whole n from 2 to 11. */
export type ActivityRow = readonly [
  id: string,
  type: ActivityType,
  chapters: { ncert?: readonly number[]; haryana?: readonly number[] },
  make: (n: number) => Task,
]

export const bothLanguages = ({ question, solution }: Task): ActivityPair => ({
  hi: { question: question[0], solution: solution[0] },
  en: { question: question[1], solution: solution[1] },
})

/** Odd variant numbers count as the nearest one that there is. */
const variant = (n: unknown) => Math.max(2, Math.min(11, Math.floor(Number(n) || 2)))

export const activityOf = (grade: number, [id, type, chapters, make]: ActivityRow): WrittenActivity => ({
  id,
  grade,
  type,
  chapters,
  make: n => bothLanguages(make(variant(n))),
})

/** "4 + 4 + 4" */
export const repeated = (value: number, times: number): string => Array(times).fill(value).join(' + ')
