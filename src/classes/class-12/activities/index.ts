import type { ActivityRow } from '../../kit/activities'
import * as chance from './chance'
import * as definiteIntegrals from './definite-integrals'
import * as derivatives from './derivatives'
import * as differentialEquations from './differential-equations'
import * as functions from './functions'
import * as integrals from './integrals'
import * as linearProgramming from './linear-programming'
import * as matrices from './matrices'
import * as space from './space'
import * as vectors from './vectors'

// The written work of class 12 in its final order: a paper picks a task by its place.

export const activities: readonly ActivityRow[] = [
  functions.sameRemainder,
  functions.linearInverse,
  functions.principalValue,
  functions.reciprocalTangents,
  matrices.orderOfFactors,
  matrices.symmetricPart,
  matrices.solvedByInverse,
  matrices.areaAndCollinearity,
  derivatives.cornerOfModulus,
  derivatives.logarithmFirst,
  derivatives.parameterTwice,
  derivatives.riverFence,
  derivatives.growingBalloon,
  derivatives.risingAndFalling,
  integrals.logarithmicIntegral,
  integrals.productByParts,
  integrals.partialFractions,
  definiteIntegrals.reflectedIntegral,
  definiteIntegrals.variableLimit,
  definiteIntegrals.underParabola,
  definiteIntegrals.bothSidesOfAxis,
  differentialEquations.steadyGrowth,
  differentialEquations.integratingFactor,
  differentialEquations.ratioAsVariable,
  vectors.noWorkDone,
  vectors.crossProducts,
  space.linesThatMiss,
  space.directionCosines,
  linearProgramming.bestCorner,
  linearProgramming.openRegion,
  chance.whichBag,
  chance.bothRed,
]
