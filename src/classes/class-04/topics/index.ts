import type { Pair } from '../../../common/text'
import type { Addition, Topic } from '../../kit/topic'
import * as charts from './charts'
import * as fractions from './fractions'
import * as measuring from './measuring'
import * as money from './money'
import * as numbers from './numbers'
import * as shapes from './shapes'
import * as time from './time'

// Class 4 in its final order. kit/topic.ts says why, and where a new one goes.

export const title: Pair = ['माप और नक्शे', 'Measurements and maps']

/** The earlier app has these too. */
export const bothApps: readonly Topic[] = [
  numbers.place,
  numbers.splitProduct,
  numbers.remainder,
  fractions.fraction,
  measuring.perimeter,
  measuring.area,
  measuring.weight,
  time.duration,
  shapes.nets,
  shapes.angleTypes,
  shapes.circle,
  shapes.grid,
  numbers.odd,
  numbers.series,
  fractions.fractionPicture,
  measuring.ruler,
  measuring.outline,
  money.bill,
  measuring.liquid,
  numbers.inBothTables,
  numbers.largeTotal,
  shapes.symmetry,
  time.leap,
  numbers.transport,
  charts.data,
  time.clock24,
]

/** Only the game has these, each with the NCERT chapter that it joins, as `Addition` counts. */
export const gameOnly: readonly Addition[] = [
  [2, shapes.gridRoute],
  [4, numbers.expanded],
  [5, fractions.equivalent],
  [6, measuring.mixedLength],
  [7, money.budget],
  [8, measuring.capacityFill],
  [9, numbers.sharing],
  [10, numbers.wildlifeCompare],
  [11, shapes.reflection],
  [12, time.timeConvert],
  [13, money.tickets],
  [14, charts.dataDifference],
]
