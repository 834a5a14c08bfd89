/*
 * Turns the global books and question banks into the lists of classes, chapters and topics to
 * choose from. A book says which topic ids belong to a chapter, the bank of a language holds the
 * topics themselves, and chapterTest joins the two. The lists are built afresh on each call from
 * the globals, so books and banks must be loaded first.
 */
import type { Book, Chapter } from '../catalogue/book'
import type { BankTopic, FormulaEntry, QuestionBank } from '../common/bank'
import type { Lang } from '../common/text'

// What can be played: the chosen syllabus names the chapters, the banks hold their topics.

type Named = { id: string; value: string; name: string; label: string }
export type ClassItem = Named & { book: string }
export type ChapterItem = Named & {
  bookTitle?: string
  schoolBook?: string
  schoolChapter?: number
  supplement?: boolean
  topicIds: string[]
}
type FormulaItem = FormulaEntry & { id: string; index: number }
export type TopicItem = Named & { topicId: string; rule: string; tip: string } & (
    | { kind: 'topic'; formulas: FormulaItem[] }
    | { kind: 'formula'; formulaIndex: number; formula: FormulaEntry }
  )

/** "all", "extra" or the place of a chapter in its book. */
export type ChapterChoice = string | number | undefined

/**
 * Stands between a topic id and a formula's index, counted from 0: the third formula of topic `x`
 * has the id `x::formula:2`.
 */
export const formulaMark = '::formula:'

const named = (id: string, name: string): Named => ({ id, value: id, name, label: name })

/**
 * Anything but exactly 'en', including undefined, counts as Hindi.
 */
export const language = (lang: unknown): Lang => (lang === 'en' ? 'en' : 'hi')

function bank(lang: Lang): QuestionBank {
  const found = globalThis.VONDRA_BANKS?.[lang]
  if (!found) throw new Error('The bilingual curriculum has not loaded.')
  return found
}

function book(grade: number | string): Book {
  const found = globalThis.NCERT_BOOKS?.[grade]
  if (!found) throw new RangeError(`Unknown class ${grade}`)
  return found
}

/**
 * A class that the bank lacks gives an empty list, whereas a bank that has not loaded throws.
 */
const topicsOf = (grade: number | string, lang: Lang): BankTopic[] => bank(lang)[grade]?.topics ?? []

export const topicOf = (grade: number | string, lang: Lang, id: string): BankTopic | undefined =>
  topicsOf(grade, lang).find(topic => topic.id === id)

/** The test whether a chapter choice holds a topic. It builds no list, since a game asks it thousands of times. */
export function chapterTest(grade: number | string, choice: ChapterChoice): (topic: BankTopic) => boolean {
  const { chapters, allowExtras } = book(grade)
  const isIn = (some: readonly Chapter[], { id }: BankTopic) => some.some(chapter => chapter.topics.includes(id))
  // An extra is a topic that no chapter of the book lists, school chapters included. A book with
  // allowExtras false has none, and a syllabusOnly topic is never one.
  const isExtra = (topic: BankTopic) => allowExtras !== false && !topic.syllabusOnly && !isIn(chapters, topic)
  const wanted = String(choice ?? '')
  if (wanted === 'extra') return isExtra
  if (wanted === '' || wanted === 'all') {
    // School chapters are left out of "all". Their topics are no extras either, so a topic listed
    // only there is reached just by choosing its chapter.
    const textbook = chapters.filter(chapter => !chapter.schoolBook)
    return topic => isIn(textbook, topic) || isExtra(topic)
  }
  const place = Number(wanted)
  // The number must be written exactly as a place from 1: '2' gives chapters[1], while '02', '0'
  // and '2.5' end in the RangeError.
  const chapter = String(place) === wanted ? chapters[place - 1] : undefined
  if (!chapter) throw new RangeError(`Unknown chapter ${choice}`)
  return topic => isIn([chapter], topic)
}

/** The topics that a chapter choice offers, in the order of the bank. */
export function allowedTopics(grade: number | string, chapter: ChapterChoice, lang: Lang): BankTopic[] {
  const inChapter = chapterTest(grade, chapter)
  return topicsOf(grade, lang).filter(inChapter)
}

export function grades(lang?: Lang): ClassItem[] {
  const inEnglish = language(lang) === 'en'
  // Classes without an entry in the bank of this language are left out, and with no books loaded
  // the list is empty.
  return Object.entries(globalThis.NCERT_BOOKS ?? {})
    .filter(([grade]) => bank(language(lang))[grade])
    .map(([grade, { book, bookEn }]) => ({
      ...named(grade, `${inEnglish ? 'Class' : 'कक्षा'} ${grade}`),
      book: inEnglish ? bookEn : book,
    }))
}

export function chapters(grade: number | string, lang?: Lang): ChapterItem[] {
  const items = book(grade).chapters.map((chapter, place) => chapterItem(grade, chapter, place + 1, language(lang)))
  // Only the ids are used from these topics, so the list does not vary with the language asked
  // for.
  const extras = allowedTopics(grade, 'extra', 'hi')
  if (extras.length) {
    const school = items.findIndex(item => item.schoolBook)
    const label = language(lang) === 'en' ? 'Additional practice' : 'अतिरिक्त अभ्यास'
    // The extras go before the first school chapter, or last if there is none. Each chapter took
    // its id from its place in the book beforehand, so the insertion renumbers nothing.
    items.splice(school < 0 ? items.length : school, 0, {
      ...named('extra', label),
      topicIds: extras.map(topic => topic.id),
    })
  }
  return items
}

function chapterItem(grade: number | string, chapter: Chapter, place: number, lang: Lang): ChapterItem {
  const bookTitle = lang === 'en' ? chapter.nameEn : chapter.name
  const schoolBook = lang === 'en' ? chapter.schoolBookEn : chapter.schoolBook
  // School chapters keep their book title as name. For the others a subject is used if
  // ChapterSubject is loaded and gives one; an empty subject falls back to the title.
  const subject = schoolBook ? undefined : globalThis.ChapterSubject?.(grade, chapter, lang).subject
  return {
    ...named(String(place), subject || bookTitle),
    bookTitle,
    ...(schoolBook && { schoolBook }),
    ...(chapter.schoolChapter && { schoolChapter: chapter.schoolChapter }),
    supplement: chapter.curriculumSupplement === true,
    topicIds: [...chapter.topics],
  }
}

export const topics = (grade: number | string, chapter: ChapterChoice = 'all', lang?: Lang): TopicItem[] =>
  allowedTopics(grade, chapter, language(lang)).flatMap(topicItems)

/**
 * Gives the topic as a whole first, then one item for each formula, which shows the formula itself
 * as its rule. Both places build the formula id with idOf, so the ids agree.
 */
function topicItems({ id: topicId, name, rule, tip, formulas = [] }: BankTopic): TopicItem[] {
  const idOf = (index: number) => topicId + formulaMark + index
  return [
    {
      ...named(topicId, name),
      topicId,
      kind: 'topic',
      rule,
      tip,
      formulas: formulas.map((formula, index) => ({ ...formula, id: idOf(index), index })),
    },
    ...formulas.map((formula, formulaIndex) => ({
      ...named(idOf(formulaIndex), `${name} · ${formula.label}`),
      topicId,
      kind: 'formula' as const,
      formulaIndex,
      rule: formula.formula,
      tip,
      formula,
    })),
  ]
}
