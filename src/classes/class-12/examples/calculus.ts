import type { CardsByTopic } from '../../kit/examples'
import * as definiteIntegrals from './definite-integrals'
import * as derivatives from './derivatives'
import * as differentialEquations from './differential-equations'
import * as integrals from './integrals'
import * as inverseFunctions from './inverse-functions'

/** The inverse trigonometric functions, and all of calculus. */
export const calculus: CardsByTopic = {
  'g12-inverse-trig-branches': inverseFunctions.inverseTrigBranches,
  'g12-inverse-trig-identities': inverseFunctions.inverseTrigIdentities,
  'g12-deriv-trig': derivatives.derivTrig,
  'g12-deriv-inverse': derivatives.derivInverse,
  'g12-deriv-exponential': derivatives.derivExponential,
  'g12-deriv-methods': derivatives.derivMethods,
  'g12-rate-and-turn': derivatives.rateAndTurn,
  'g12-basic-integrals': integrals.basicIntegrals,
  'g12-trig-antiderivatives': integrals.trigAntiderivatives,
  'g12-special-integrals': integrals.specialIntegrals,
  'g12-radical-integrals': integrals.radicalIntegrals,
  'g12-integral-methods': integrals.integralMethods,
  'g12-definite-properties': definiteIntegrals.definiteProperties,
  'g12-bounded-area': definiteIntegrals.boundedArea,
  'g12-differential-methods': differentialEquations.differentialMethods,
}
