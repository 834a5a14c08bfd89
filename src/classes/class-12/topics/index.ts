import type { Pair } from '../../../common/text'
import type { Topic } from '../../kit/topic'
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

// Class 12 in its final order: a seed picks a topic by its place. Each list is what one run adds to the bank.

export const title: Pair = ['कलन, सदिश और प्रायिकता', 'Calculus, vectors and probability']

export const senior: readonly Topic[] = [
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

export const quotientRule: readonly Topic[] = [derivatives.quotientRule]
