import type { Pair } from '../../../common/text'
import type { Addition, Topic } from '../../kit/topic'
import * as charts from './charts'
import * as fractions from './fractions'
import * as measuring from './measuring'
import * as money from './money'
import * as numbers from './numbers'
import * as shapes from './shapes'

// Class 3 in its final order. kit/topic.ts says why, and where a new one goes.

export const title: Pair = ['पहाड़े और हिस्से', 'Times tables and fractions']

/** The earlier app has these too. */
export const bothApps: readonly Topic[] = [
  numbers.hundreds,
  numbers.multiply,
  numbers.share,
  fractions.quarter,
  measuring.length,
  money.moneyChange,
  measuring.time,
  measuring.capacity,
  charts.tally,
  shapes.toys,
  numbers.lineJumps,
  numbers.mental,
  shapes.flat,
  numbers.formNumbers,
  numbers.estimate,
  fractions.doubleHalf,
  measuring.mass,
  money.bill,
  measuring.calendar,
  shapes.directions,
  shapes.mirror,
]

/** Only the game has these, each with the NCERT chapter that it joins, as `Addition` counts. */
export const gameOnly: readonly Addition[] = []
