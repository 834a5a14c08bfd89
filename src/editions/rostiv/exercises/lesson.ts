import type { Exercise, Topic } from '../../../classes/kit/topic'
import type { WholeBoard } from '../../../common/boards'
import { nextState, rankOf, shuffle } from '../../../common/random'
import { both, say, type Text } from '../../../common/text'
import { replays } from '../../replays'
import { addToClass4 } from '../bank'
import { addWritten } from '../written'
import { drawn, type ExerciseFigure } from './figures'
import { captionOf, isSection, numberOf, type Section } from './sections'

/** Files one exercise under its section and its number there. The choices must differ in both languages. */
export type AddExercise = (
  section: Section,
  ref: string,
  q: Text,
  answer: Text,
  wrong: readonly Text[],
  why: Text,
  figure?: ExerciseFigure,
) => void

/**
 * Adds all exercises of a lesson in their variant v, from 1 to 10,000. The same v always makes the same exercises, and
 * every v as many in the same order, since one that was chosen in one variant is looked up in others.
 */
export type ExerciseBuilder = (v: number, add: AddExercise) => void

/** One question needs one exercise of a variant, so each is only written out when it is asked for. */
type Exercises = Map<Section, (() => Exercise)[]>

const variantsOfLevel = 2500
const remembered = 12

/** The exercises of a variant. Both languages of a question, and its neighbours, ask for the same one. */
function remembering(build: ExerciseBuilder): (v: number) => Exercises {
  const known = new Map<number, Exercises>()
  return v => {
    const before = known.get(v)
    if (before) return before
    const exercises: Exercises = new Map()
    build(v, (section, ref, q, answer, wrong, why, figure) => {
      if (!isSection(section)) throw new Error(`Unknown Rostiv exercise section ${section}`)
      const list = exercises.get(section) ?? []
      const variant = list.length
      list.push(() => {
        const number = numberOf(section, ref)
        return {
          q: both(lang => `${say(number, lang)} — ${say(q, lang)}`),
          choices: [answer, ...wrong],
          why,
          variant,
          ...(figure && { figure: drawn(figure), figureKey: JSON.stringify(figure) }),
        }
      })
      exercises.set(section, list)
    })
    if (known.size >= remembered) known.delete(known.keys().next().value as number)
    known.set(v, exercises)
    return exercises
  }
}

/** Gives every section of a lesson a topic of its own and written work for its chapter. */
export function addLesson(lesson: number, build: ExerciseBuilder): void {
  const exercisesOf = remembering(build)
  for (const [section, { length: count }] of exercisesOf(1)) {
    const exercise = (v: number, place: number) => (exercisesOf(v).get(section) as (() => Exercise)[])[place]()
    const slug = section.toLowerCase().replace(/[^a-z\d]+/g, '-')
    const id = `rv4-ex-${lesson}-${slug}`
    // The chapter has the same place in both books.
    const [place] = (['ncert', 'haryana'] as const).map(board => listTopic(board, lesson, id))
    addToClass4([topicOf(id, section, count, exercise)])
    addWritten([`${id}-paper`, 'calculate', place, count * 80], (n, level) => {
      const ordinal = Math.max(0, Math.trunc(n) - 2)
      const v = 1 + rankOf(level, 1) * variantsOfLevel + Math.floor(ordinal / count)
      return onPaper(exercise(v, ordinal % count), Math.imul(n + lesson, 2654435761) ^ Math.imul(v, 97))
    })
  }
}

/** Adds a topic to the lesson's chapter in the book of a board, and returns the chapter's place. */
function listTopic(board: WholeBoard, lesson: number, id: string): number {
  const chapters = globalThis.VONDRA_SYLLABUSES?.[board]?.books[4]?.chapters ?? []
  const place = chapters.findIndex(
    ({ schoolChapter, schoolBookEn }) => schoolChapter === lesson && schoolBookEn?.includes('Zentho 4'),
  )
  if (place < 0) throw new Error(`Missing Rostiv school chapter ${lesson}`)
  chapters[place].topics.push(id)
  return place + 1
}

function topicOf(id: string, section: Section, count: number, exercise: (v: number, place: number) => Exercise): Topic {
  const name = captionOf(section)
  return {
    id,
    name,
    rule: name,
    tip: ['दी गई जानकारी पढ़कर एक-एक कदम हल करें।', 'Read the given information and work one step at a time.'],
    syllabusOnly: true,
    authoredChoices: true,
    examplesExhaustive: true,
    setsOwnRanges: true,
    make(r, level = 'normal') {
      const place = r(0, count - 1)
      return exercise(rankOf(level, 1) * variantsOfLevel + r(1, variantsOfLevel), place)
    },
    examples: current =>
      replays(current, 32, attempt =>
        exercise(1 + (((current.seed % 10000) + 137 * attempt) % 10000), current.variant ?? 0),
      ).map(({ q, choices: [answer], why, figure }) => ({ title: name, question: q, answer, steps: [why], figure })),
  }
}

/** The exercise with its choices in a line, in an order that follows from the state. */
function onPaper({ q, choices, why, figure }: Exercise, state: number) {
  let stream = state
  const shuffled = shuffle([...choices], (_low, high) => {
    stream = nextState(stream)
    return stream % (high + 1)
  })
  const options = both(lang => shuffled.map((choice, place) => `(${'ABCD'[place]}) ${say(choice, lang)}`).join('   '))
  return {
    question: both(lang =>
      [say(q, lang), say(options, lang), lang === 'hi' ? 'अपने उत्तर का कारण लिखें।' : 'Explain your answer.'].join('\n'),
    ),
    solution: both(lang => `${say(choices[0], lang)}\n${say(why, lang)}`),
    figure,
  }
}
