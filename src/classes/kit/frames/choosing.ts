import { pick, type RandomInt } from '../../../common/random'
import type { Pair } from '../../../common/text'
import type { Exercise } from '../topic'

type Case = readonly [q: Pair, answer: number, why: Pair]

/** A question about a method: which step, rule or kind of argument fits. Worked examples know the English answers. */
export function choosing(r: RandomInt, choices: readonly Pair[], cases: readonly Case[]): Exercise {
  const [q, answer, why] = pick(r, cases)
  return { q, choices, answer, why }
}
