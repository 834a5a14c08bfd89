import type { Pair } from '../../../common/text'
import type { Alias } from '../../kit/bank'
import type { Addition, Topic } from '../../kit/topic'
import * as measuring from './measuring'
import * as numbers from './numbers'
import * as shapes from './shapes'

// Class 2 in its final order. kit/topic.ts says why, and where a new one goes.

export const title: Pair = ['जोड़ और समूह', 'Addition and groups']

/** The earlier app has these too. */
export const bothApps: readonly Topic[] = [
  numbers.place,
  numbers.addCarry,
  numbers.subBorrow,
  numbers.equalGroups,
  measuring.money,
  numbers.half,
  measuring.fullHours,
  shapes.pattern,
  shapes.solidShapes,
  shapes.footprint,
  shapes.lines,
  measuring.measure,
  numbers.share,
  measuring.calendar,
  measuring.paise,
  measuring.data,
  numbers.twoDigits,
  measuring.daysLeft,
]

/** Only the game has these, each with the NCERT chapter that it joins, as `Addition` counts. */
export const gameOnly: readonly Addition[] = []

/** Only the books of the Haryana Board teach these, some of them borrowed from other classes. */
export const haryanaOnly: readonly (Topic | Alias)[] = []
