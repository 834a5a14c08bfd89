import type { Exercise, Topic } from '../../src/classes/kit/topic'
import type { RandomInt } from '../../src/common/random'

/** Makes a question from given draws, each of which its range has to allow. */
export function madeFrom({ id, make }: Topic, draws: readonly number[]): Exercise {
  const left = [...draws]
  const r: RandomInt = (low, high) => {
    const drawn = left.shift()
    if (drawn === undefined || drawn < low || drawn > high) throw new Error(`${drawn} is not from ${low} to ${high}`)
    return drawn
  }
  const made = make(r)
  if (left.length) throw new Error(`${id} did not use all draws`)
  return made
}
