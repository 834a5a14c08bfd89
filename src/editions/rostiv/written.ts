/*
 * Registers a written activity for class 4 with the global registry. The given maker supplies the
 * exercise; the activity stored here wraps it, adding both languages and the optional figure each
 * time one is made.
 */
import { inBothLanguages, type Task } from '../../classes/kit/activities'
import type { ActivityType, WrittenActivity } from '../../common/activity'
import type { Figure } from '../../common/figure'
import type { Level } from '../../common/random'

/** Adds written work to a chapter of the school's book, at its place in the list of class 4. */
export function addWritten(
  [id, type, chapter, variantCount]: readonly [string, ActivityType, chapter: number, variantCount: number],
  make: (n: number, level: Level) => Task & { figure?: Figure },
): void {
  const activity: WrittenActivity = {
    id,
    grade: 4,
    type,
    chapters: { ncert: [chapter], haryana: [chapter] },
    schoolBook: true,
    variantCount,
    make(n, level) {
      // Inside this method `make` is still the parameter of addWritten, so the call does not
      // recurse. The figure is split off because the activity carries it as `visual`.
      const { figure, ...task } = make(n, level)
      return { ...inBothLanguages(task), ...(figure && { visual: figure }) }
    },
  }
  activities().register(activity)
}

function activities() {
  const registry = globalThis.MathActivities
  if (!registry) throw new Error('Load MathActivities before the Rostiv book.')
  return registry
}
