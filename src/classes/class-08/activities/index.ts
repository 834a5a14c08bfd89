import type { ActivityRow } from '../../kit/activities'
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

// The written work of class 8 in its final order: a paper picks a task by its place.

export const activities: readonly ActivityRow[] = [
  roots.oddlyManyFactors,
  roots.toASquare,
  roots.cubeOfCubes,
  powers.powersBelowOne,
  powers.smallLengths,
  powers.powersOfThree,
  numberSystems.romanNumber,
  numberSystems.whatZeroDoes,
  quadrilaterals.fourthAngle,
  quadrilaterals.bisectingDiagonals,
  quadrilaterals.fromDiagonals,
  numberPlay.threeInARow,
  numberPlay.elevenTest,
  numberPlay.byFourAndSix,
  algebra.squareOfSum,
  algebra.differenceOfSquares,
  algebra.twoBrackets,
  proportion.juiceAndWater,
  proportion.sharedMoney,
  percent.upAndDown,
  percent.twoKindsOfInterest,
  percent.discountAndTax,
  pythagoras.tiltedSquare,
  pythagoras.leaningLadder,
  proportion.machinesAndHours,
  proportion.prizeForThree,
  data.waysToSchool,
  patterns.holesInSquares,
  solids.antOnBox,
  solids.threeViews,
  data.aroundTheMean,
  data.waterInTank,
  data.dotPlot,
  numberPlay.alwaysTheSame,
  numberPlay.pyramid,
  algebra.cardStall,
  area.twoTrapeziums,
  area.houseShape,
  area.roomInCentimetres,
  rationalNumbers.neutralAndInverse,
  rationalNumbers.twoWaysOneResult,
  algebra.unknownOnBothSides,
  data.minutesOnTheWay,
  chance.fourEvenDraws,
  solids.waterBottle,
  solids.doubledCuboid,
  algebra.grouping,
  algebra.termByTerm,
  data.steadyBoat,
  roots.toACube,
  quadrilaterals.polygonAngles,
]
