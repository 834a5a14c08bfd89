import type { Book, Chapter } from '../catalogue/book'
import { gradeName, words } from './words'

/** Where a screen leads back to. */
export type BackLink = { route: string; label: string }

/** The chapter that a key in an address names: its place in the book as a plain number. */
export const chapterAt = (book: Book, key = ''): Chapter | undefined =>
  /^[1-9]\d*$/.test(key) ? book.chapters[Number(key) - 1] : undefined

export const extraPractice = (): string => words('अतिरिक्त अभ्यास', 'Extra practice')

/** The chapter from which a topic was opened, or else the first that lists it. */
export function topicParent(grade: number, topic: string, key?: string): BackLink {
  const book = globalThis.NCERT_BOOKS?.[grade]
  const first = book?.chapters.find(({ topics }) => topics.includes(topic))
  if (key === 'extra' && !first) return { route: `chapter/${grade}/extra`, label: extraPractice() }
  const named = book && chapterAt(book, key)
  const chapter = named?.topics.includes(topic) ? named : first
  if (!book || !chapter) return { route: `grade/${grade}`, label: gradeName(grade) }
  return { route: `chapter/${grade}/${book.chapters.indexOf(chapter) + 1}`, label: chapter.name }
}
