import type { Pair } from '../../../common/text'
import type { Topic } from '../../kit/topic'
import * as measuring from './measuring'
import * as numbers from './numbers'
import * as shapes from './shapes'

// Class 2 in its final order: a seed picks a topic by its place. Each list is what one run adds to the bank.

export const title: Pair = ['जोड़ और समूह', 'Addition and groups']

export const junior: readonly Topic[] = [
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
