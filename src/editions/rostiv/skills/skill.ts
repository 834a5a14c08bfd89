import type { Task } from '../../../classes/kit/activities'
import { firstFour } from '../../../classes/kit/choices'
import type { Exercise } from '../../../classes/kit/topic'
import type { ActivityType } from '../../../common/activity'
import type { RandomInt } from '../../../common/random'
import { both, type Pair, say, type Text } from '../../../common/text'

export type Solved = Exercise & { steps: readonly Text[] }

/** Something that a lesson practises, at a level from 0 (easy) to 3. */
export type Skill = { slug: string; name: Pair; rule: Pair; ask(r: RandomInt, level: number): Solved }

/** Written work on a lesson, made from two small numbers and the level. */
export type SkillTask = readonly [slug: string, type: ActivityType, make: (x: number, y: number, level: number) => Task]

/** A question with its steps. The first three choices that differ from the answer and each other stay. */
export function solved(
  q: Text,
  answer: string | number,
  others: readonly (string | number)[],
  steps: readonly Text[],
): Solved {
  const choices = firstFour([answer, ...others].map(String))
  if (choices.length < 4) throw new Error(`Too few distinct answer choices for ${say(q, 'en')}`)
  return { q, choices, why: both(lang => steps.map(step => say(sentence(step), lang)).join(' ')), steps }
}

/** A step that is only arithmetic gets its full stop among the others. */
const sentence = (step: Text): Text => (typeof step === 'string' ? [`${step}।`, `${step}.`] : step)

export const nearby = (n: number): number[] => [n + 1, n - 1, n + 2, n + 10, n - 2, n + 5].filter(other => other >= 0)
