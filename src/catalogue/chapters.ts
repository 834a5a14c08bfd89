import type { Chapter } from './book'

/** A chapter as it is written: its English title, its Hindi title and its topics. */
export type Row = readonly [nameEn: string, name: string, topics: string]

export const chaptersOf = (rows: readonly Row[]): Chapter[] =>
  rows.map(([nameEn, name, topics]) => ({ name, nameEn, topics: topics.split(' ') }))

/** The chapters with their printed numbers, which may start again after each part. */
export const numbered = <Item>(chapters: Item[], perPart = chapters.length): (Item & { number: number })[] =>
  chapters.map((chapter, place) => ({ ...chapter, number: (place % perPart) + 1 }))
