import { serves } from '../common/boards'
import { fillSelect, write } from '../common/dom'
import { heading, type Lang, type Pair, type Text } from '../common/text'
import type { ChapterItem, TopicItem } from '../engine/chapters'
import { printed } from '../formulas/show'
import type { GameSettings } from './game'
import { at, sound } from './page'
import { forgetPapers, listTestChapters } from './papers'
import { briscaBook, isOffered, listSyllabuses, refreshClass1Choice, setSyllabus } from './syllabus'

// The setup form is its own state: what is chosen stands in its selects, and is read from there. They belong to an empty
// form that is never filled in again: after Back, some browsers put old choices into selects, and tell no script.

const numbered = (numbers: readonly number[], text: (number: number) => Text) =>
  numbers.map(number => [String(number), text(number)] as const)

const seconds = (number: number): Pair =>
  number ? [`${number} सेकंड`, `${number} seconds`] : ['बिना समय सीमा', 'No time limit']

const levelOptions = [
  ['easy', ['आसान', 'Easy']],
  ['normal', ['सामान्य', 'Normal']],
  ['medium', ['मध्यम', 'Medium']],
  ['expert', ['बहुत कठिन', 'Expert']],
] as const

const formats = [
  ['choice', ['चार विकल्प · A, B, C, D', 'Four choices · A, B, C, D']],
  ['varied', ['मिश्रित · विकल्प, सही/गलत और खाली स्थान', 'Mixed · choices, true/false and number blanks']],
] as const

const tables = Array.from({ length: 20 }, (_, place) => place + 1)

/** Fills the lists that never change, and chooses what a first game has. */
export function fillForm(): void {
  listSyllabuses()
  fillSelect(at.level, levelOptions)
  fillSelect(at.testLevel, levelOptions)
  fillSelect(
    at.count,
    numbered([10, 20, 30, 40], count => [`${count} सवाल`, `${count} questions`]),
  )
  fillSelect(at.quizSeconds, numbered([0, 5, 10, 20, 30, 45, 60, 90], seconds))
  fillSelect(at.tableSeconds, numbered([5, 10, 20, 30, 60, 90], seconds))
  fillSelect(at.tableMode, [
    ['range', ['रेंज चुनें (जैसे 2–10)', 'Choose range (e.g. 2–10)']],
    ['single', ['सिर्फ एक पहाड़ा', 'One table only']],
  ])
  fillSelect(at.tableFrom, numbered(tables, String))
  fillSelect(at.tableTo, numbered(tables, String))
  fillSelect(
    at.tableSelect,
    numbered(tables, table => [`${table} का पहाड़ा`, `${table} times table`]),
  )
  for (const [select, value] of [
    [at.grade, '1'],
    [at.chapter, 'all'],
    [at.topic, 'all'],
    [at.quizFormat, 'choice'],
    [at.tableMode, 'range'],
    [at.tableFrom, '1'],
    [at.count, '20'],
    [at.quizSeconds, '30'],
    [at.tableSeconds, '30'],
    [at.tableTo, '15'],
    [at.tableSelect, '2'],
    [at.level, 'normal'],
    [at.testLevel, 'normal'],
  ] as const)
    select.value = value
}

type Both<Item> = readonly [hi: Item, en: Item]

/** What the engine lists in each language, side by side: the same things in the same order. */
function inBoth<Item>(list: (lang: Lang) => readonly Item[]): Both<Item>[] {
  const english = list('en')
  return list('hi').map((item, place) => [item, english[place]])
}

/** The chapters that can be played. */
const chapterItems = () =>
  inBoth<ChapterItem>(lang => globalThis.VondraContent?.chapters(at.grade.value, lang) ?? []).filter(
    ([{ id }]) => globalThis.VondraContent?.topics(at.grade.value, id, 'hi').length,
  )

export const topicItems = (): Both<TopicItem>[] =>
  inBoth(lang => globalThis.VondraContent?.topics(at.grade.value, at.chapter.value, lang) ?? [])

/** Opens a syllabus with its classes. */
export function activateSyllabus(id: string): void {
  setSyllabus(id)
  refreshClasses()
}

/** Another syllabus opens on all its chapters. */
export function changeSyllabus(id: string): void {
  at.chapter.value = 'all'
  at.topic.value = 'all'
  activateSyllabus(id)
}

export function chooseClass1School(): void {
  if (at.grade.value !== '1' || !briscaBook()) return
  changeSyllabus('brisca')
  at.chapter.focus()
  sound('tap')
}

function refreshClasses() {
  const classes = inBoth(lang => globalThis.VondraContent?.grades(lang) ?? [])
  fillSelect(at.grade, [
    ...classes.map(([hi, en]) => [hi.id, [hi.label, en.label]] as const),
    ...(serves(at.syllabus.value, 'tables')
      ? [['tables', ['🎯 पहाड़ा चैलेंज (1–20)', '🎯 Tables Challenge (1–20)']] as const]
      : []),
  ])
  refreshChapters()
}

/** Opens the class that the account names, on all its chapters; a school's own book may lack it. */
export function openClass(grade: string): void {
  if (at.grade.value === grade) return
  if (!serves(at.syllabus.value, grade)) activateSyllabus('ncert')
  if (![...at.grade.options].some(option => option.value === grade)) return
  at.grade.value = grade
  at.chapter.value = 'all'
  at.topic.value = 'all'
  refreshChapters()
}

export function refreshChapters(): void {
  const isTables = at.grade.value === 'tables'
  at.tablesSetup.hidden = !isTables
  for (const part of [at.curriculumSetup, at.quizTimerSetup, at.quizSecondsHint]) part.hidden = isTables
  at.grade.parentElement?.classList.toggle('long', isTables) // its name is long
  at.testSetup.hidden = isTables
  if (!isTables)
    fillSelect(at.chapter, [
      ['all', ['सभी अध्याय (मिश्रित अभ्यास)', 'All chapters (mixed practice)']],
      ...chapterItems().map(item => [item[0].id, chapterLabel(item), schoolBook(item)] as const),
    ])
  refreshTopics()
  refreshTables()
}

const schoolBook = ([hi, en]: Both<ChapterItem>): Pair | undefined =>
  hi.schoolBook && en.schoolBook ? [hi.schoolBook, en.schoolBook] : undefined

function chapterLabel([hi, en]: Both<ChapterItem>): Pair {
  const { id, schoolBook, schoolChapter: lesson, supplement } = hi
  const [inHindi, inEnglish] = lesson
    ? [`पाठ ${lesson} · `, `Ch. ${lesson} · `]
    : supplement
      ? ['बोर्ड की इकाई · ', 'Board unit · ']
      : schoolBook || id === 'extra'
        ? ['', '']
        : [`${id}. `, `${id}. `]
  return [inHindi + hi.label, inEnglish + en.label]
}

export function refreshTopics(): void {
  forgetPapers()
  refreshClass1Choice()
  if (at.grade.value === 'tables') refreshFormats(false)
  else listTopics()
  globalThis.WrittenPractice?.refresh()
}

function listTopics() {
  const chapters = chapterItems()
  const chapter = chapters.find(([{ id }]) => id === at.chapter.value)
  refreshFormats(Boolean(chapter && schoolBook(chapter)))
  write(at.chapterBookTitle, chapter ? bookLine(chapter) : '')
  at.chapterBookTitle.hidden = !at.chapterBookTitle.textContent
  fillSelect(at.topic, [
    ['all', ['सभी विषय (मिश्रित अभ्यास)', 'All topics (mixed practice)']],
    ...topicItems().map(([hi, en]) => [hi.id, [printed(hi.label), printed(heading(en.label))]] as const),
  ])
  listTestChapters(
    chapters
      .filter(([{ id }]) => id !== 'extra')
      .map(each => ({ id: each[0].id, label: chapterLabel(each), book: schoolBook(each) })),
    at.chapter.value,
  )
}

/** Where a chapter is named by its subject, or stands in a school's own book, the line tells its book's words. */
function bookLine(chapter: Both<ChapterItem>): Text {
  const [hi, en] = chapter
  const own = schoolBook(chapter)
  if (own) return own
  if (!hi.bookTitle || hi.bookTitle === hi.label) return ''
  return [`किताब में: ${hi.bookTitle}`, `In your textbook: ${en.bookTitle}`]
}

/** A school's own book has four-choice questions only; a format chosen before comes back after it. */
function refreshFormats(isSchoolBook: boolean) {
  const wasRestricted = at.quizFormat.length === 1
  if (isSchoolBook && !wasRestricted) at.quizFormat.dataset.previousFormat = at.quizFormat.value
  fillSelect(at.quizFormat, isSchoolBook ? formats.slice(0, 1) : formats)
  if (!isSchoolBook && wasRestricted && at.quizFormat.dataset.previousFormat === 'varied')
    at.quizFormat.value = 'varied'
}

export function refreshTables(): void {
  at.tableRangeControls.hidden = at.tableMode.value !== 'range'
  at.tableSingleControls.hidden = at.tableMode.value !== 'single'
}

/** Puts the choices of an earlier game back, as far as they are still offered. */
export function restoreSettings(saved: Partial<GameSettings>): void {
  const choose = (select: HTMLSelectElement, value: unknown) => {
    if ([...select.options].some(option => option.value === String(value))) select.value = String(value)
  }
  if (isOffered(saved.syllabus)) activateSyllabus(saved.syllabus)
  choose(at.grade, saved.grade)
  choose(at.quizFormat, saved.quizFormat)
  choose(at.level, saved.level)
  choose(at.count, saved.count)
  choose(at.tableMode, saved.tableMode)
  choose(at.tableFrom, saved.from)
  choose(at.tableTo, saved.to)
  choose(at.tableSelect, saved.table)
  refreshChapters()
  choose(at.chapter, saved.chapter)
  refreshTopics()
  choose(at.topic, saved.topic)
  choose(saved.grade === 'tables' ? at.tableSeconds : at.quizSeconds, saved.seconds)
}
