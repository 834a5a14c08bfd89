import { flatNames } from '../../classes/kit/names'
import type { Example, Topic } from '../../classes/kit/topic'
import type { QuizQuestion } from '../../common/question'
import { draws, type Level, type RandomInt, rankOf } from '../../common/random'
import { both, say } from '../../common/text'
import { replays } from '../replays'
import { addition, money, multiplication, subtraction } from './calculating'
import type { ReferenceChapter } from './chapter'
import { calendar, counting, measurement, shapes, sidesOf, time } from './everyday'
import { comparison, neighbours, ordinalNumbers, skipCounting, upTo20, upTo100 } from './numbers'

/** The school's book in its order: each chapter has one topic. */
export const chapters: readonly ReferenceChapter[] = [
  upTo20,
  upTo100,
  neighbours,
  comparison,
  addition,
  subtraction,
  multiplication,
  skipCounting,
  shapes,
  measurement,
  time,
  calendar,
  money,
  counting,
  ordinalNumbers,
]

/** How far the numbers of a level go together. */
const caps = [12, 30, 60, 100]

/** Draws the kind first, unless it is given, and then two numbers: the chapter's own draws follow on these. */
function ask(chapter: ReferenceChapter, r: RandomInt, at: Level | 'unrestricted', variant?: number) {
  const level = rankOf(at, 0)
  const cap = caps[level]
  const kind = variant ?? r(0, 5)
  const a = r(1, Math.max(4, cap - 5))
  const b = r(1, Math.max(4, cap - a))
  r(3, cap) // a third number that no chapter uses any more
  return { ...chapter.make({ r, level, kind, a, b }), variant: kind }
}

export const idOf = ({ slug }: ReferenceChapter): string => `br1-${slug}`

export const topics: readonly Topic[] = chapters.map(chapter => ({
  id: idOf(chapter),
  name: chapter.title,
  rule: chapter.rule,
  tip: ['दिए हुए मानों को पढ़ें और एक-एक कदम से हल करें।', 'Read the given values and work one step at a time.'],
  syllabusOnly: true,
  setsOwnRanges: true,
  make: (r, level = 'normal') => ask(chapter, r, level),
  examples: current => (chapter === shapes ? countedSides(current) : solved(chapter, current)),
}))

/** The same kind of question with other numbers. */
function solved(chapter: ReferenceChapter, current: QuizQuestion): Example[] {
  const replay = (attempt: number) =>
    ask(chapter, draws(current.seed ^ Math.imul(attempt, 2654435761)), current.level, current.variant)
  return replays(current, 1500, replay).map(({ q, choices: [answer], why }) => ({
    title: chapter.title,
    question: q,
    answer,
    steps: [chapter.rule, why, both(lang => `${lang === 'hi' ? 'उत्तर' : 'Answer'}: ${say(answer, lang)}`)],
  }))
}

/** The sides of one, two, three … such shapes as the question is about. */
function countedSides(current: QuizQuestion): Example[] {
  const shape = flatNames.find(([, name]) => current.canonical.q.includes(name)) ?? flatNames[0]
  return replays(current, 9, count => sidesOf(count, shape)).map(({ q, total, steps }) => ({
    title: shapes.title,
    question: q,
    answer: total,
    steps,
  }))
}
