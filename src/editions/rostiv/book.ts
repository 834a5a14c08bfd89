/*
 * Adds a school book's lessons and practice papers as chapters behind the class 4 chapters of two
 * boards. Each row of lessons or papers becomes a chapter through chapterOf, and appendBook puts
 * the rows on in a fixed order. The numbers given to registerWritten and by placeOf are worked out
 * from that order, so moving or inserting a row shifts them. appendBook works once only: a second
 * call finds more chapters than it expects and throws.
 */
import type { Chapter } from '../../catalogue/book'
import type { Pair } from '../../common/text'
import { practicePapers } from './papers'
import { skillTopics } from './skills'

const schoolBook: Pair = ['रोस्तिव स्कूल, केलमार · Zentho 4', 'Rostiv School, Kelmar · Zentho 4']

/**
 * The ids of written tasks are left out where a lesson or paper has none.
 */
type Row = readonly [title: Pair, topics: readonly string[], writtenIds?: readonly string[]]

/** The lessons in the order of the book. */
const lessons: readonly Row[] = [
  [['दोहराई', 'Revision'], skillTopics.revision],
  [['बड़ी संख्याएँ', 'Large Numbers'], ['g4-place', 'c4-expanded', 'c4-wildlife-compare'], ['j4-thousand-expanded']],
  [['रोमन अंक', 'Roman Numerals'], skillTopics.roman],
  [['जोड़ और घटाव', 'Addition and Subtraction'], ['g4-large-total', 'g4-bill', 'c4-budget'], ['j4-wildlife-table']],
  [
    ['गुणा', 'Multiplication'],
    ['g4-split-product', 'g4-transport'],
  ],
  [['भाग', 'Division'], ['c4-sharing', 'g4-remainder'], ['j4-sharing-remainder']],
  [['गुणज और गुणनखंड', 'Multiples and Factors'], skillTopics.factors],
  [['भिन्न', 'Fractions'], ['g4-fraction', 'g4-fraction-picture', 'c4-equivalent'], ['j4-fraction-strip']],
  [['दशमलव', 'Decimals'], skillTopics.decimals],
  [['समय', 'Time'], ['g4-duration', 'g4-clock24', 'g4-leap', 'c4-time-convert'], ['j4-time-interval']],
  [
    ['लंबाई, वज़न और धारिता का मापन', 'Measurement of Length, Weight and Capacity'],
    ['g4-ruler', 'c4-mixed-length', 'g4-weight', 'g4-liquid', 'c4-capacity-fill'],
    ['j4-mixed-length', 'j4-mass-repacking'],
  ],
  [
    ['पैसे का हिसाब', 'Money'],
    ['g4-bill', 'c4-budget', 'c4-tickets'],
    ['j4-village-budget', 'j4-museum-tickets'],
  ],
  [
    ['ज्यामिति और सममिति', 'Geometry and Symmetry'],
    ['g4-nets', 'g4-angles', 'g4-circle', 'g4-symmetry', 'c4-reflection'],
    ['j4-circle-construction', 'j4-mirror-design'],
  ],
  [
    ['परिमाप', 'Perimeter'],
    ['g4-perimeter', 'g4-outline'],
  ],
  [['पैटर्न', 'Patterns'], ['g4-series', 'g4-odd'], ['j4-matchstick-pattern']],
  [['आँकड़ों का प्रबंधन', 'Data Handling'], ['g4-data', 'c4-data-difference'], ['j4-bar-chart']],
]

const { model1, model2, olympiad, writtenIds, registerWritten } = practicePapers
const papers: readonly Row[] = [
  [['मॉडल प्रश्नपत्र 1', 'Model Test Paper 1'], model1, writtenIds.model1],
  [['मॉडल प्रश्नपत्र 2', 'Model Test Paper 2'], model2, writtenIds.model2],
  [['गणित ओलंपियाड अभ्यास', 'Maths Olympiad Practice'], olympiad],
]

/**
 * The number of chapters the class has before the book is added; appendBook refuses to go on with
 * another number.
 */
const ownChapters = 14
/** Where a lesson of the book stands among the chapters of class 4. */
export const placeOf = (lesson: number): number => ownChapters + lesson

/**
 * Copies the lists, so that the chapters of the two boards do not share arrays. A paper has no
 * lesson number and gets no schoolChapter; a lesson number of 0 would be dropped in the same way.
 */
const chapterOf = ([[name, nameEn], topics, writtenIds]: Row, lesson?: number): Chapter => ({
  name,
  nameEn,
  topics: [...topics],
  ...(writtenIds && { writtenIds: [...writtenIds] }),
  schoolBook: schoolBook[0],
  schoolBookEn: schoolBook[1],
  ...(lesson && { schoolChapter: lesson }),
})

/** Puts the book behind the chapters of class 4. Their number is part of every chapter's id. */
export function appendBook(): void {
  for (const board of ['ncert', 'haryana'] as const) {
    // A board that is not loaded gives undefined here, which fails the check on the length and
    // throws as well.
    const chapters = globalThis.VONDRA_SYLLABUSES?.[board]?.books[4]?.chapters
    if (chapters?.length !== ownChapters || chapters[ownChapters - 1].nameEn !== 'Data Handling')
      throw new Error('Review the Class 4 chapter numbers before appending the Rostiv book.')
    // The papers go through an arrow function because map also passes the index, which chapterOf
    // would take for a lesson number.
    chapters.push(...lessons.map((row, place) => chapterOf(row, place + 1)), ...papers.map(row => chapterOf(row)))
  }
  // With 16 lessons this is 14 + 16 = 30, so the three papers, in the order of their rows, are
  // chapters 31, 32 and 33.
  const after = placeOf(lessons.length)
  registerWritten({ model1: after + 1, model2: after + 2, olympiad: after + 3 })
}
