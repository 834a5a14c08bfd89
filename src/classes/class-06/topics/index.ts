import type { Pair } from '../../../common/text'
import type { Topic } from '../../kit/topic'
import * as algebra from './algebra'
import * as angles from './angles'
import * as area from './area'
import * as charts from './charts'
import * as constructions from './constructions'
import * as factors from './factors'
import * as fractions from './fractions'
import * as integers from './integers'
import * as numberPlay from './number-play'
import * as patterns from './patterns'
import * as ratio from './ratio'
import * as symmetry from './symmetry'

// Class 6 in its final order: a seed picks a topic by its place. Each list is what one run adds to the bank.

export const title: Pair = ['संख्या, अनुपात और आकृतियाँ', 'Numbers, Ratios and Shapes']

export const middle: readonly Topic[] = [
  integers.integers,
  factors.hcf,
  factors.lcm,
  fractions.fractions,
  ratio.ratio,
  ratio.unitary,
  algebra.algebra,
  angles.angles,
  area.square,
  charts.frequency,
]

export const middleExtra: readonly Topic[] = [
  patterns.triangular,
  patterns.oddSquare,
  patterns.growth,
  angles.turn,
  angles.measure,
  angles.rays,
  numberPlay.digits,
  numberPlay.kaprekar,
  numberPlay.collatz,
  numberPlay.estimate,
  charts.picture,
  factors.factor,
  factors.divisibility,
  factors.coprime,
  area.perimeter,
  area.rectArea,
  area.triArea,
  fractions.mixed,
  fractions.equivalent,
  fractions.compare,
  constructions.compass,
  constructions.rectangleDiag,
  symmetry.reflection,
  symmetry.rotation,
  integers.integerDiff,
  integers.zero,
  patterns.polyPattern,
  numberPlay.palindrome,
  numberPlay.winning,
  factors.primeCheck,
  area.rectBorder,
  fractions.lineFr,
  symmetry.axes,
  constructions.tools,
]
