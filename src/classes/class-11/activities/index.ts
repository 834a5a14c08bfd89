import type { ActivityRow } from '../../kit/activities'
import * as algebra from './algebra'
import * as calculus from './calculus'
import * as chance from './chance'
import * as conics from './conics'
import * as counting from './counting'
import * as lines from './lines'
import * as setsAndFunctions from './sets-and-functions'
import * as space from './space'
import * as statistics from './statistics'
import * as trigonometry from './trigonometry'

// The written work of class 11 in its final order: a paper picks a task by its place.

export const activities: readonly ActivityRow[] = [
  setsAndFunctions.twoSports,
  setsAndFunctions.deMorgan,
  setsAndFunctions.modulusGraph,
  setsAndFunctions.domainOfQuotient,
  trigonometry.supplementaryAngles,
  trigonometry.doubleAngles,
  algebra.conjugatePoints,
  algebra.openAndClosedEnd,
  counting.committeeOrOfficers,
  algebra.pickTwoBrackets,
  algebra.doublingDots,
  algebra.greatestProduct,
  lines.nearestRoad,
  conics.equallyFarParabola,
  conics.uprightEllipse,
  space.distanceInSpace,
  calculus.limitWithoutValue,
  calculus.firstPrinciple,
  statistics.shiftAndScale,
  chance.multiplesOfTwoOrThree,
]
