/*
 * Puts the skills and written tasks of four lessons into class 4. addSkills adds the topics of all
 * lessons first, then the written work under each lesson's chapter number, and finally registers
 * the empty grid. Topic ids come from idOf both here and in skillTopics, so the two lists agree.
 */
import { figure, line, times } from '../../../classes/kit/draw'
import type { Topic } from '../../../classes/kit/topic'
import { draws, rankOf } from '../../../common/random'
import { replays } from '../../replays'
import { addToClass4 } from '../bank'
import { addWritten } from '../written'
import * as decimals from './decimals'
import * as factors from './factors'
import * as revision from './revision'
import * as roman from './roman'
import type { Skill } from './skill'

/** The lessons that no topic of class 4 covers yet, with their places in its list of chapters. */
const lessons = {
  revision: [15, revision],
  roman: [17, roman],
  factors: [21, factors],
  decimals: [23, decimals],
} as const

const idOf = ({ slug }: Skill) => `rv4-${slug}`
const idsOf = (skills: readonly Skill[]): readonly string[] => Object.freeze(skills.map(idOf))

/** The topics of each of these lessons, in order. */
export const skillTopics = Object.freeze({
  revision: idsOf(revision.skills),
  roman: idsOf(roman.skills),
  factors: idsOf(factors.skills),
  decimals: idsOf(decimals.skills),
})

function topicOf(skill: Skill): Topic {
  const { name, rule, ask } = skill
  return {
    id: idOf(skill),
    name,
    rule,
    tip: rule,
    syllabusOnly: true,
    setsOwnRanges: true,
    make: (r, level = 'normal') => ask(r, rankOf(level, 1)),
    // One generator, seeded from current, serves all calls of the callback, so each exercise
    // continues the same sequence of draws. Taking the first choice as the answer relies on solved
    // putting it there.
    examples(current) {
      const r = draws(current.seed)
      const solved = replays(current, 150, () => ask(r, rankOf(current.level, 1)))
      return solved.map(({ q, choices: [answer], steps }) => ({ title: name, question: q, answer, steps }))
    },
  }
}

/** One variant for each pair of numbers from 1 to 12. */
const variantCount = 144

export function addSkills(): void {
  for (const [, { skills }] of Object.values(lessons)) addToClass4(skills.map(topicOf))
  for (const [chapter, { tasks }] of Object.values(lessons))
    for (const [slug, type, make] of tasks)
      addWritten([`rv4-written-${slug}`, type, chapter, variantCount], (n, level) => {
        // Variant 2 is the first pair and smaller values share it. x moves fastest: 2 gives (1,
        // 1), 13 gives (12, 1), 14 gives (1, 2), 145 gives (12, 12), and 146 starts again.
        const place = Math.max(0, Math.floor(n) - 2) % variantCount
        return make((place % 12) + 1, Math.floor(place / 12) + 1, rankOf(level, 1))
      })
  globalThis.MathFigures?.register('rv4-written-decimal-grid', () => emptyGrid)
}

/**
 * Eleven lines each way, 12 units apart, enclose ten squares each way.
 */
const emptyGrid = figure(
  'दस पंक्तियाँ और दस स्तंभ, कुल सौ खाली खाने।',
  'Ten rows and ten columns, with one hundred empty squares.',
  times(11, place => [
    line(90 + 12 * place, 5, 90 + 12 * place, 125),
    line(90, 5 + 12 * place, 210, 5 + 12 * place),
  ]).flat(),
)
