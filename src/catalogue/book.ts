/** One chapter of a textbook. Everywhere in the system its place in the book, counted from 1, is its id. */
export type Chapter = {
  name: string
  nameEn: string
  /** The topics that practise the chapter. */
  topics: string[]
  /** The board's curriculum asks for it beyond the textbook. */
  curriculumSupplement?: boolean
  /** The school's own book that the chapter belongs to, and its lesson number there. */
  schoolBook?: string
  schoolBookEn?: string
  schoolChapter?: number
  /** Written activities that the chapter shares. */
  writtenIds?: string[]
}

/** The textbook of one class. */
export type Book = {
  book: string
  bookEn: string
  chapters: Chapter[]
  /** False: topics that no chapter lists are not offered as additional practice. */
  allowExtras?: boolean
}

/** The textbooks of one syllabus by class number. */
export type Books = Record<number | string, Book>

export type Syllabus = { label: string; labelEn: string; books: Books }
