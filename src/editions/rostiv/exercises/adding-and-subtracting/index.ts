/*
 * Runs the addition and subtraction builders in a fixed order on one random stream, so moving a
 * call changes the numbers of those after it.
 */
import { grouped } from '../../../../classes/kit/numbers'
import { draws } from '../../../../common/random'
import { around } from '../choices'
import type { ExerciseBuilder } from '../lesson'
import { additionProblems, additionWithCarrying, additionWithoutCarrying, propertiesOfAddition } from './addition'
import type { Calc } from './columns'
import { estimates, mentalMaths, mixedAndPuzzles } from './estimates-and-puzzles'
import { subtractionProblems, subtractions } from './subtraction'

/** Addition and subtraction. */
export const addingAndSubtracting: ExerciseBuilder = (v, add) => {
  // Adding 1 keeps the seed for v = 0 from being 0.
  const seed = Math.imul(v + 1, 2654435761)
  const r = draws(seed)
  // The sums in words have a stream of their own, so that other exercises don't depend on them.
  const rForWords = draws(seed ^ 0x76518caf)
  const calc: Calc = (section, ref, q, answer, why, step = 1) => {
    // An answer below step would turn negative with −step, so the wrong ones all lie above it: 0
    // with step 1 gets 1, 2 and 3.
    const offsets = answer < step ? [step, 2 * step, 3 * step] : [-step, step, 2 * step]
    add(section, ref, q, grouped(answer), around(answer, offsets, grouped), why)
  }
  additionWithoutCarrying(r, rForWords, add, calc)
  additionWithCarrying(r, rForWords, add, calc)
  propertiesOfAddition(r, add, calc)
  additionProblems(r, add, calc)
  subtractions(r, calc)
  subtractionProblems(r, calc)
  estimates(r, calc)
  mixedAndPuzzles(r, calc)
  mentalMaths(r, add, calc)
}
