import type { Pair } from '../../../common/text'
import type { Alias } from '../../kit/bank'
import type { Addition, Topic } from '../../kit/topic'
import * as calculating from './calculating'
import * as measuring from './measuring'
import * as numbers from './numbers'
import * as shapes from './shapes'

// Class 1 in its final order. kit/topic.ts says why, and where a new one goes.

export const title: Pair = ['गिनती की सैर', 'Counting trail']

/** The earlier app has these too. */
export const bothApps: readonly Topic[] = [
  numbers.count,
  numbers.neighbor,
  numbers.compare,
  calculating.add,
  calculating.takeAway,
  shapes.shapes,
  numbers.tens,
  shapes.position,
  shapes.roundLong,
  calculating.makeTen,
  calculating.twenty,
  measuring.measure,
  shapes.repeat,
  measuring.day,
  calculating.groups,
  calculating.rupee,
  measuring.data,
  measuring.compareMeasures,
]

/** Only the game has these, each with the NCERT chapter that it joins, as `Addition` counts. */
export const gameOnly: readonly Addition[] = [
  [1, numbers.positionStep],
  [2, shapes.shapeCount],
  [3, numbers.zero],
  [4, calculating.tenPart],
  [5, calculating.missingAdd],
  [6, calculating.compareDifference],
  [7, measuring.handspan],
  [8, numbers.hundredChart],
  [9, numbers.numberPattern],
  [10, measuring.calendarDays],
  [11, calculating.twoGroups],
  [12, calculating.change],
  [13, measuring.dataTotal],
]

/** Only the books of the Haryana Board teach these, some of them borrowed from other classes. */
export const haryanaOnly: readonly (Topic | Alias)[] = [numbers.teen]
