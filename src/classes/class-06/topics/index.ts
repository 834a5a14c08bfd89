import type { Pair } from '../../../common/text'
import type { Addition, Topic } from '../../kit/topic'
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

// Class 6 in its final order. kit/topic.ts says why, and where a new one goes.

export const title: Pair = ['संख्या, अनुपात और आकृतियाँ', 'Numbers, Ratios and Shapes']

/** The earlier app has these too. */
export const bothApps: readonly Topic[] = [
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

/** The earlier app has these too. They practise the chapters of the NCERT book. */
export const bothAppsByChapter: readonly Topic[] = [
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

/** Only the game has these, each with the NCERT chapter that it joins, as `Addition` counts. */
export const gameOnly: readonly Addition[] = []
