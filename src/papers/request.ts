import { draws, hashText, type Level, levels, type RandomInt, shuffle } from '../common/random'
import { type Lang, type Pair, say } from '../common/text'
import type { ChapterItem } from '../engine/chapters'
import type { ProgressUpdate } from './progress'

export type PaperFormat = 'choice' | 'objective' | 'mixed' | 'written'

/** What papers are made from. All of it may be missing, and numbers may come as texts. */
export type TestRequest = {
  grade?: number | string
  lang?: Lang
  level?: Level
  /** Ids of chapters; "all" stands for every chapter of the book. */
  chapters?: readonly (string | number)[]
  chapter?: string | number
  paperFormat?: string
  /** Whose written activities are used. */
  syllabus?: string
  syllabusName?: string
  boardName?: string
  syllabusLabel?: string
  schoolName?: string
  /** Questions on each paper. */
  count?: number | string
  students?: number | string
  /** The same seed makes the same papers, which is what the answer key rests on. */
  seed?: number | string
  /** The answers to the papers, in place of the papers. */
  answerKey?: boolean
  format?: 'pdf' | 'zip'
  onProgress?(update: ProgressUpdate): void
  signal?: AbortSignal
}

/** The request as it was understood, with the names that are printed. */
export type Meta = {
  grade: number
  lang: Lang
  level: Level
  chapter: string
  chapters: readonly string[]
  chapterNames: readonly string[]
  chapterName: string
  book: string
  levelName: string
  syllabusName: string
  schoolName: string
  count: number
  students: number
  seed: string
  generatedAt: string
  paperFormat?: PaperFormat
}

const levelNames: Record<Level, Pair> = {
  easy: ['आसान', 'Easy'],
  normal: ['सामान्य', 'Normal'],
  medium: ['मध्यम', 'Medium'],
  expert: ['विशेषज्ञ', 'Expert'],
}

const longestSchoolName = 120

/** The page's questions, without which there are no papers. */
export function curriculum(): NonNullable<typeof globalThis.VondraContent> {
  const content = globalThis.VondraContent
  if (!content?.question) throw new Error('The maths curriculum has not loaded.')
  return content
}

export function readRequest(request: TestRequest): Meta {
  const grade = whole('Class', request.grade ?? 1, 12)
  const lang = request.lang === 'en' ? 'en' : 'hi'
  const level = request.level ?? 'normal'
  if (!levels.includes(level)) throw new Error('Unknown difficulty.')
  const chosen = chaptersOf(request, curriculum().chapters(grade, lang), lang)
  const ids = chosen.map(({ id }) => id)
  const chapterNames = chosen.map(({ schoolBook, schoolChapter, name }) =>
    schoolBook && schoolChapter ? `${schoolChapter}. ${name}` : name,
  )
  const { syllabusName, boardName, syllabusLabel } = request
  return {
    grade,
    lang,
    level,
    chapter: ids.length === 1 ? ids[0] : 'multi',
    chapters: ids,
    chapterNames,
    chapterName: chapterNames.join(' · '),
    book: booksOf(chosen, grade, lang),
    levelName: say(levelNames[level], lang),
    syllabusName: [syllabusName, boardName, syllabusLabel].find(name => name && typeof name === 'string') ?? '',
    // A cut through a sign of two units would leave half of it, which no font can print.
    schoolName: String(request.schoolName ?? '')
      .trim()
      .slice(0, longestSchoolName)
      .replace(/[\ud800-\udbff]$/, ''),
    count: whole('Questions', request.count ?? 20, 100),
    students: whole('Students', request.students ?? 1, 100),
    seed: String(request.seed ?? freshSeed()),
    generatedAt: new Date().toISOString(),
  }
}

function whole(label: string, value: number | string, most: number): number {
  const number = Number(value)
  if (!Number.isInteger(number) || number < 1 || number > most)
    throw new Error(`${label} must be between 1 and ${most}.`)
  return number
}

function chaptersOf(request: TestRequest, known: readonly ChapterItem[], lang: Lang): ChapterItem[] {
  const asked = request.chapters ?? [String(request.chapter ?? 'all')]
  if (!Array.isArray(asked) || !asked.length)
    throw new Error(say(['कम से कम एक अध्याय चुनें।', 'Choose at least one chapter.'], lang))
  const ofBook = known.filter(({ id, schoolBook }) => !schoolBook && id !== 'extra').map(({ id }) => id)
  const ids = new Set(asked.flatMap(id => (String(id) === 'all' ? ofBook : [String(id)])))
  return [...ids].map(id => {
    const chapter = known.find(each => each.id === id)
    if (!chapter) throw new Error(`Unknown chapter for this class: ${id}`)
    return chapter
  })
}

function booksOf(chapters: readonly ChapterItem[], grade: number, lang: Lang): string {
  const own = curriculum()
    .grades(lang)
    .find(({ id }) => id === String(grade))?.book
  const titles = new Set(chapters.map(({ schoolBook }) => schoolBook || own))
  return [...titles].filter(Boolean).join(' / ')
}

function freshSeed(): string {
  const source = globalThis.crypto
  if (source?.getRandomValues) return String(source.getRandomValues(new Uint32Array(1))[0])
  return `${Date.now()}-${Math.random()}`
}

/** The draws of one paper. */
export const paperStream = (seed: string): RandomInt => draws(hashText(seed))

export const shuffled = <Item>(list: readonly Item[], r: RandomInt): Item[] => shuffle([...list], r)
