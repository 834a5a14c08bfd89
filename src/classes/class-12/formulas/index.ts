/*
 * Gathers the formula collections of the topic modules into one ordered, read-only list, so that a
 * caller can walk through them all by importing a single name.
 */
import type { Collection } from '../../kit/formulas'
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

/**
 * A collection exported by a topic module is absent from this list until it is added here by hand.
 * The matrix, integral, line and linear-programming entries keep rising chapter order: 3, 4, 7,
 * 11, 12.
 */
export const formulas: readonly Collection[] = [
  functions.relationLaws,
  functions.inverseTrigBranches,
  functions.inverseTrigIdentities,
  matrices.matrixOperations,
  matrices.detProperties,
  matrices.detApplications,
  derivatives.derivTrig,
  derivatives.derivInverse,
  derivatives.derivExponential,
  derivatives.derivMethods,
  derivatives.rateAndTurn,
  integrals.basicIntegrals,
  integrals.trigAntiderivatives,
  integrals.specialIntegrals,
  integrals.radicalIntegrals,
  integrals.integralMethods,
  definiteIntegrals.definiteProperties,
  definiteIntegrals.boundedArea,
  differentialEquations.differentialMethods,
  vectors.vectorMagnitude,
  vectors.vectorProducts,
  space.threeDLines,
  space.lineDistances,
  linearProgramming.lpConditions,
  chance.probabilityRules,
]
