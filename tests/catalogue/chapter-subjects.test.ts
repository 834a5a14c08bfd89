/*
 * Checks the plain subject that a page puts beside a chapter's book title. Single rows show that
 * the subject depends on class and language, and that the title itself serves where there is none.
 * Whole books are then counted class by class, so a new story title without a subject shows up.
 */
import { expect, test } from 'vitest'
import type { Chapter } from '../../src/catalogue/book'
import type { WholeBoard } from '../../src/common/boards'
import type { Lang } from '../../src/common/text'
import { runScripts } from '../page-scripts'

const { page } = runScripts()
const name = (grade: number | string, chapter: Chapter, lang: Lang) => page.ChapterSubject?.(grade, chapter, lang)

test.each<[grade: number | string, nameEn: string, lang: Lang, subject: string]>([
  [6, 'Number Play', 'en', 'Digit puzzles, number sequences and estimation'],
  ['7', 'Number Play', 'en', 'Odd and even numbers and number patterns'],
  [8, 'Number Play', 'hi', 'विभाज्यता की जाँच और संख्या पहेलियाँ'],
  [9, 'Number Play', 'en', 'Number Play'],
  [12, 'Number Play', 'hi', 'शीर्षक'],
  [1, 'constructor', 'en', 'constructor'],
])('in class %s the chapter "%s" is called in %s: %s', (grade, nameEn, lang, subject) => {
  const bookTitle = lang === 'en' ? nameEn : 'शीर्षक'
  // A title such as "constructor", which every plain object inherits, must come back as itself and
  // not as a function.
  expect(name(grade, { name: 'शीर्षक', nameEn, topics: [] }, lang)).toEqual({ subject, bookTitle })
})

test.each<[board: WholeBoard, counts: number[]]>([
  ['ncert', [13, 11, 14, 14, 11, 4, 10, 9, 8, 0, 0, 0]],
  ['haryana', [14, 12, 14, 14, 11, 4, 0, 0, 0, 0, 0, 0]],
])('the story titles of the %s books have subjects, short and each its own within a class', (board, counts) => {
  const books = Object.entries(page.VONDRA_SYLLABUSES?.[board].books ?? {})
  for (const lang of ['hi', 'en'] as const) {
    const subjects = books.map(([grade, { chapters }]) => {
      const named = chapters.filter(chapter => !chapter.schoolBook).map(chapter => name(grade, chapter, lang))
      // Titles that serve as their own subject count here too, so a subject may not equal another
      // chapter's title.
      expect(new Set(named.map(found => found?.subject)).size).toBe(named.length)
      // Only subjects that differ from the title are counted: 4 of the 10 chapters in NCERT class
      // 6.
      return named.filter(found => found?.subject !== found?.bookTitle).map(found => found?.subject ?? '')
    })
    expect(subjects.map(ofClass => ofClass.length)).toEqual(counts)
    expect(subjects.flat().filter(subject => subject.length > 57)).toEqual([])
  }
})
