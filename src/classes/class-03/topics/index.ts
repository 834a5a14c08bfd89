import type { Pair } from '../../../common/text'
import type { Topic } from '../../kit/topic'
import * as charts from './charts'
import * as fractions from './fractions'
import * as measuring from './measuring'
import * as money from './money'
import * as numbers from './numbers'
import * as shapes from './shapes'

// Class 3 in its final order: a seed picks a topic by its place. Each list is what one run adds to the bank.

export const title: Pair = ['पहाड़े और हिस्से', 'Times tables and fractions']

export const junior: readonly Topic[] = [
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
