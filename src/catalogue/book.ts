import type { BoardId, WholeBoard } from '../common/boards'

/** One chapter of a textbook. Everywhere in the system its place in the book, counted from 1, is its id. */
export type Chapter = {
  name: string
  nameEn: string
  /** The topics that practise the chapter. */
  topics: string[]
  /** The number printed in the book, which may start again in its second part. */
  number?: number
  /** A link to the document that the chapter comes from. */
  source?: string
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
  /** The class's topics that no chapter lists. */
  supplementary?: string[]
  /** The NCERT class whose chapters lend this book their topics. */
  inheritNcertGrade?: number
  syllabus?: string
  edition?: string
  editionEn?: string
  /** What the book teaches, in one sentence. */
  scope?: string
  scopeEn?: string
  /** Links to the book at its publisher. */
  sources?: string[]
  parts?: { name: string; nameEn: string; chapters: number[] }[]
}

/** The textbooks of one syllabus by class number. */
export type Books = Record<number | string, Book>

/** `verifiedAt` is the day on which the chapter lists were last compared with the board's own. */
export type Syllabus = { label: string; labelEn: string; books: Books; verifiedAt?: string }

/** The syllabuses of all boards; a school's joins them with a script of its own. */
export type Syllabuses = Record<WholeBoard, Syllabus> & Partial<Record<BoardId, Syllabus>>
