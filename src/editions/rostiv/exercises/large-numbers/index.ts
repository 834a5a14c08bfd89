/*
 * Builds one variant of the large-number exercises. All groups draw from a single stream seeded by
 * v, so moving a call or adding a draw changes the numbers that come after it.
 */
import { grouped } from '../../../../classes/kit/numbers'
import { draws } from '../../../../common/random'
import type { ExerciseBuilder } from '../lesson'
import { type Draw, near } from './digits'
import { abacus, expandedForm, namesAndNumerals, placeAndFaceValue } from './forms'
import { comparing, formingNumbers, rounding } from './order'
import { puzzles } from './puzzles'

/** Large numbers. */
export const largeNumbers: ExerciseBuilder = (v, add) => {
  const r = draws(v ^ 0x69e82135)
  const draw: Draw = {
    r,
    big: () => r(1010000, 9789990),
    // step is handed on to near for the wrong answers; exercises that don't count in ones pass a
    // larger one.
    numeric: (section, ref, q, n, why, step = 1) => add(section, ref, q, grouped(n), near(n, step), why),
  }
  namesAndNumerals(add, draw)
  abacus(v, add, draw)
  placeAndFaceValue(v, add, draw)
  expandedForm(add, draw)
  comparing(v, add, draw)
  formingNumbers(add, draw)
  rounding(draw)
  puzzles(v, add, draw)
}
