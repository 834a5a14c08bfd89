import type { ActivityRow } from '../../kit/activities'
import * as algebra from './algebra'
import * as constructions from './constructions'
import * as data from './data'
import * as decimals from './decimals'
import * as fractions from './fractions'
import * as integers from './integers'
import * as largeNumbers from './large-numbers'
import * as lines from './lines'
import * as numberPlay from './number-play'
import * as percent from './percent'
import * as powers from './powers'
import * as rationalNumbers from './rational-numbers'
import * as shapes from './shapes'
import * as triangles from './triangles'

// The written work of class 7 in its final order: a paper picks a task by its place.

export const activities: readonly ActivityRow[] = [
  largeNumbers.cityPeople,
  largeNumbers.printingHour,
  algebra.pencilsAndErasers,
  algebra.areaOfSum,
  decimals.moreDigits,
  decimals.joinedRope,
  algebra.matchstickSquares,
  algebra.taxiFare,
  lines.crossingLines,
  lines.areTheyParallel,
  numberPlay.oddNumbers,
  numberPlay.staircase,
  triangles.threeSides,
  triangles.threeRods,
  triangles.angleSum,
  fractions.colouredTwice,
  fractions.cupsOfJuice,
  triangles.diagonalOfSquare,
  triangles.sameAngles,
  integers.coldNight,
  integers.minusTimesMinus,
  numberPlay.largestTile,
  numberPlay.productOfTwo,
  decimals.areaOfMat,
  decimals.lentilPrice,
  data.oneLongTime,
  data.twoTeams,
  constructions.perpendicularBisector,
  shapes.tilesAtCorner,
  algebra.unknownNumber,
  algebra.unbalanced,
  percent.soldAndSaved,
  rationalNumbers.twoBetween,
  rationalNumbers.minusNegative,
  shapes.roundField,
  shapes.movedTriangle,
  powers.onePower,
  shapes.symmetricSquare,
  shapes.netOfCube,
  data.likelierColour,
  numberPlay.hiddenDigits,
  constructions.halvedAngle,
  constructions.sixtyDegrees,
  triangles.altitudeAndMedian,
  triangles.rightTriangles,
]
