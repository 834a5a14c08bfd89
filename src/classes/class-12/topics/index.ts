import type { Pair } from '../../../common/text'
import type { Addition, Topic } from '../../kit/topic'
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

// Class 12 in its final order. kit/topic.ts says why, and where a new one goes.

export const title: Pair = ['कलन, सदिश और प्रायिकता', 'Calculus, vectors and probability']

/** The earlier app has these too. */
export const bothApps: readonly Topic[] = [
  functions.inverse,
  functions.arcsin,
  matrices.matrices,
  matrices.determinants,
  derivatives.continuity,
  derivatives.chain,
  derivatives.productRule,
  derivatives.maxima,
  integrals.antiderivative,
  definiteIntegrals.defintegral,
  definiteIntegrals.integralArea,
  differentialEquations.differential,
  vectors.dot,
  vectors.vectorArea,
  space.line,
  linearProgramming.lpp,
  chance.conditional,
  chance.bayes,
  functions.relation,
  derivatives.logDerivative,
  integrals.trigIntegral,
  space.angleBetweenLines,
]

/** The earlier app has these too. They practise the chapters of the NCERT book. */
export const bothAppsByChapter: readonly Topic[] = [derivatives.quotientRule]

/** Only the game has these, each with the NCERT chapter that it joins, as `Addition` counts. */
export const gameOnly: readonly Addition[] = [
  [1, functions.composition],
  [1, functions.equivalenceClass],
  [1, functions.reflexiveCompletion],
  [2, functions.arccosPrincipal],
  [3, matrices.symmetricPart],
  [3, matrices.skewPart],
  [3, matrices.inverseEntry],
  [4, matrices.determinantThree],
  [4, matrices.cofactorValue],
  [4, matrices.linearSystem],
  [5, derivatives.removableContinuity],
  [5, derivatives.piecewiseDifferentiability],
  [5, derivatives.implicitDerivative],
  [5, derivatives.logPower],
  [6, derivatives.tangentSlope],
  [6, derivatives.rectangleMaximum],
  [6, derivatives.relatedRates],
  [7, integrals.substitutionIntegral],
  [7, integrals.integrationParts],
  [7, integrals.partialFractions],
  [7, definiteIntegrals.definiteSymmetry],
  [8, definiteIntegrals.betweenCurves],
  [9, differentialEquations.separableInitial],
  [9, differentialEquations.linearDifferential],
  [10, vectors.scalarProjection],
  [11, space.skewDistance],
  [12, linearProgramming.corners],
  [13, chance.totalProbability],
  [13, chance.bayesWeighted],
]
