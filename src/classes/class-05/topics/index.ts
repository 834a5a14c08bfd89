import type { Pair } from '../../../common/text'
import type { Alias } from '../../kit/bank'
import type { Addition, Topic } from '../../kit/topic'
import * as area from './area'
import * as charts from './charts'
import * as factors from './factors'
import * as fractions from './fractions'
import * as measuring from './measuring'
import * as numbers from './numbers'
import * as shapes from './shapes'
import * as time from './time'

// Class 5 in its final order. kit/topic.ts says why, and where a new one goes.

export const title: Pair = ['संख्याएँ और माप', 'Numbers and measurement']

/** The earlier app has these too. */
export const bothApps: readonly Topic[] = [
  numbers.place,
  fractions.part,
  fractions.decimal,
  measuring.length,
  time.time,
  area.perimeter,
  area.area,
  area.volume,
  numbers.pattern,
  charts.pictograph,
]

/** The earlier app has these too. They practise the chapters of the NCERT book. */
export const bothAppsByChapter: readonly Topic[] = [
  numbers.round,
  time.trip,
  fractions.equivalent,
  fractions.compareFractions,
  fractions.improper,
  shapes.turn,
  numbers.balanceSums,
  numbers.largeArith,
  measuring.inMillimetres,
  numbers.multiply,
  numbers.efficientProduct,
  factors.tiles,
  shapes.quadrilateral,
  shapes.circle,
  measuring.mass,
  measuring.capacity,
  numbers.divide,
  shapes.rotation,
  shapes.reflection,
  area.square,
  area.patch,
  time.inSeconds,
  factors.commonFactors,
  factors.prime,
  shapes.maps,
  charts.bars,
]

/** Only the game has these, each with the NCERT chapter that it joins, as `Addition` counts. */
export const gameOnly: readonly Addition[] = []

/** Only the books of the Haryana Board teach these, some of them borrowed from other classes. */
export const haryanaOnly: readonly (Topic | Alias)[] = [
  fractions.decimalPlace,
  { id: 'h5-nets', sourceGrade: 4, sourceTopic: 'g4-nets' },
]
