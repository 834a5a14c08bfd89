import type { Exercise } from '../../../classes/kit/topic'
import type { ActivityType } from '../../../common/activity'
import type { RandomInt } from '../../../common/random'
import type { Pair } from '../../../common/text'

/** Something that a practice paper asks, at a level from 0 (easy) to 3: as a question, and as written work. */
export type PaperSkill = {
  slug: string
  type: ActivityType
  name: Pair
  rule: Pair
  ask(r: RandomInt, level: number): Exercise
}
