import type { Pair } from '../../../common/text'
import type { Alias } from '../../kit/bank'
import type { Addition, Topic } from '../../kit/topic'
import * as algebra from './algebra'
import * as area from './area'
import * as chance from './chance'
import * as data from './data'
import * as numberPlay from './number-play'
import * as numberSystems from './number-systems'
import * as patterns from './patterns'
import * as percent from './percent'
import * as powers from './powers'
import * as proportion from './proportion'
import * as pythagoras from './pythagoras'
import * as quadrilaterals from './quadrilaterals'
import * as rationalNumbers from './rational-numbers'
import * as roots from './roots'
import * as solids from './solids'

// Class 8 in its final order. kit/topic.ts says why, and where a new one goes.

export const title: Pair = ['घात, सर्वसमिकाएँ और अनुपात', 'Powers, Identities and Ratios']

/** The earlier app has these too. */
export const bothApps: readonly Topic[] = [
  powers.exponents,
  roots.square,
  roots.cube,
  algebra.identity,
  algebra.factor,
  algebra.linear,
  proportion.inverse,
  area.trapezium,
  solids.cylinder,
  percent.compound,
  chance.probability,
]

/** The earlier app has these too. They practise the chapters of the NCERT book. */
export const bothAppsByChapter: readonly Topic[] = [
  roots.sqdiff,
  powers.primepower,
  powers.quotient,
  powers.zeroNegative,
  powers.standards,
  numberSystems.numerals,
  numberSystems.roman,
  quadrilaterals.angles4,
  quadrilaterals.diagonals,
  quadrilaterals.kite,
  numberPlay.test11,
  numberPlay.consecutive,
  algebra.product,
  algebra.common,
  proportion.proportion,
  proportion.split,
  proportion.units,
  percent.percent,
  percent.trade,
  percent.simple,
  pythagoras.pythagoras,
  pythagoras.diagonal,
  proportion.scale,
  data.pie,
  proportion.manyRatio,
  patterns.fractal,
  solids.net,
  data.balance,
  data.lineChart,
  numberPlay.pyramid,
  numberPlay.trick,
  area.areas,
  area.rhombusArea,
  area.areaunits,
  powers.powerProduct,
  quadrilaterals.rhombus,
  numberPlay.multiples,
  percent.tax,
  percent.profit,
  solids.netdistance,
  numberPlay.largest,
  solids.views,
]

/** Only the game has these, each with the NCERT chapter that it joins, as `Addition` counts. */
export const gameOnly: readonly Addition[] = [
  [1, roots.smallestSquare],
  [2, powers.powerCombine],
  [4, quadrilaterals.parallelogramAngle],
  [6, algebra.middleCoefficient],
  [7, proportion.unitary],
  [8, percent.successivePercent],
  [9, pythagoras.ladder],
  [10, proportion.rateDistance],
  [12, data.dataMean],
  [13, algebra.linearEquation],
  [14, area.compositeArea],
]

/** Only the books of the Haryana Board teach these, some of them borrowed from other classes. */
export const haryanaOnly: readonly (Topic | Alias)[] = [
  rationalNumbers.add,
  rationalNumbers.subtract,
  rationalNumbers.between,
  rationalNumbers.multiply,
  roots.cubeFactor,
  algebra.factorDivision,
  data.histogram,
  { id: 'h8-rational-division', sourceGrade: 7, sourceTopic: 'g7-rational' },
  { id: 'h8-reciprocal', sourceGrade: 9, sourceTopic: 'n9-reciprocal' },
  { id: 'h8-cuboid-surface', sourceGrade: 9, sourceTopic: 'n9-box' },
  { id: 'h8-cuboid-volume', sourceGrade: 9, sourceTopic: 'n9-boxvolume' },
  { id: 'h8-cylinder-surface', sourceGrade: 9, sourceTopic: 'n9-cyl-curved' },
]
