import { type ActivityPair, type ActivityType, labels, type WrittenActivity } from '../common/activity'
import { isWholeBoard, type WholeBoard } from '../common/boards'
import type { Level } from '../common/random'

const activities: WrittenActivity[] = []

const isPosition = (value: unknown) => Number.isInteger(value) && (value as number) >= 1
const isChapterList = ([board, list]: [string, unknown]) =>
  isWholeBoard(board) && Array.isArray(list) && list.length > 0 && list.every(isPosition)

function isWhole({ id, grade, type, make, chapters }: WrittenActivity): boolean {
  const lists = Object.entries(chapters ?? {})
  return (
    Boolean(id) &&
    !activities.some(known => known.id === id) &&
    Number.isInteger(Number(grade ?? Number.NaN)) &&
    Object.keys(labels).includes(type) &&
    typeof make === 'function' &&
    lists.length > 0 &&
    lists.every(isChapterList)
  )
}

/** Activities that a chapter of a school's own book borrows. */
const borrowed = (board: WholeBoard, grade: number | string, chapter: number): readonly string[] =>
  globalThis.VONDRA_SYLLABUSES?.[board]?.books[grade]?.chapters[chapter - 1]?.writtenIds ?? []

const service = Object.freeze({
  register(activity: WrittenActivity): void {
    if (!isWhole(activity)) throw new Error(`Invalid written activity: ${activity.id}`)
    activities.push(activity)
  },

  /** Whether there are any, known before they have come: a whole board has some for every chapter of its books. */
  covers: (board: string, chapter: string): boolean => isWholeBoard(board) && chapter !== 'extra',

  /**
   * The activities of a chapter, or of the whole class for "all", in the order of their registration. Those of a school's
   * book come last, although pages register them first.
   */
  list(
    board: string,
    grade: number | string,
    chapter: number | string,
    type: ActivityType | 'all' = 'all',
  ): WrittenActivity[] {
    if (!isWholeBoard(board)) return []
    const place = Number(chapter)
    const shared = borrowed(board, grade, place)
    const found = activities.filter(activity => {
      const own = activity.chapters[board]
      const isInChapter =
        chapter === 'all' ? !activity.schoolBook : own?.includes(place) || shared.includes(activity.id)
      return (
        own && Number(activity.grade) === Number(grade) && isInChapter && (type === 'all' || activity.type === type)
      )
    })
    return [...found.filter(({ schoolBook }) => !schoolBook), ...found.filter(({ schoolBook }) => schoolBook)]
  },

  /** One variant with the figure of what it gives. */
  render(activity: WrittenActivity, n: number, level: Level): ActivityPair {
    const pair = activity.make(n, level)
    const texts = [pair?.hi?.question, pair?.hi?.solution, pair?.en?.question, pair?.en?.solution]
    if (!texts.every(text => typeof text === 'string' && text.trim()))
      throw new Error(`Incomplete activity: ${activity.id}`)
    const visual = globalThis.MathFigures?.fromActivity(activity.id, n, level, pair)
    return visual ? { ...pair, visual } : pair
  },

  labels,
})

export type ActivityService = typeof service

globalThis.MathActivities = service
