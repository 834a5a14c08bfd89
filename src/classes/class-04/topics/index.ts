import type { Pair } from '../../../common/text'
import type { Topic } from '../../kit/topic'
import * as charts from './charts'
import * as fractions from './fractions'
import * as measuring from './measuring'
import * as money from './money'
import * as numbers from './numbers'
import * as shapes from './shapes'
import * as time from './time'

// Class 4 in its final order: a seed picks a topic by its place. Each list is what one run adds to the bank.

export const title: Pair = ['माप और नक्शे', 'Measurements and maps']

export const junior: readonly Topic[] = [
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
