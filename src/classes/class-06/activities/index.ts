import type { ActivityRow } from '../../kit/activities'
import * as angles from './angles'
import * as area from './area'
import * as charts from './charts'
import * as constructions from './constructions'
import * as factors from './factors'
import * as fractions from './fractions'
import * as integers from './integers'
import * as numberPlay from './number-play'
import * as patterns from './patterns'
import * as symmetry from './symmetry'

// The written work of class 6 in its final order: a paper picks a task by its place.

export const activities: readonly ActivityRow[] = [
  patterns.oddSquare,
  patterns.dotTriangle,
  patterns.growingShape,
  angles.withProtractor,
  angles.longerArms,
  angles.robot,
  numberPlay.sortedDigits,
  numberPlay.halving,
  numberPlay.raceToTarget,
  charts.booksLent,
  charts.unfairPictures,
  charts.survey,
  factors.beadPackets,
  factors.coprimePair,
  factors.missingDigit,
  area.bentWire,
  area.cutCorner,
  area.gardenFence,
  fractions.beyondOne,
  fractions.addedDenominators,
  fractions.juiceBottle,
  constructions.fromTwoSides,
  constructions.fromDiagonal,
  constructions.equallyFar,
  symmetry.mirrorImages,
  symmetry.foldAndTurn,
  integers.lift,
  integers.inOrder,
  factors.bells,
  numberPlay.wrongTotal,
  factors.primeSieve,
]
