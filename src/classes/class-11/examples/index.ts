import type { CardsByTopic } from '../../kit/examples'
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

export const examples: CardsByTopic = {
  'g11-set-laws': setsAndFunctions.setLaws,
  'g11-function-operations': setsAndFunctions.functionOperations,
  'g11-standard-functions': setsAndFunctions.standardFunctions,
  'g11-trig-circle': trigonometry.trigCircle,
  'g11-trig-sum': trigonometry.trigSum,
  'g11-trig-multiple': trigonometry.trigMultiple,
  'g11-trig-products': trigonometry.trigProducts,
  'g11-complex-ops': algebra.complexOps,
  'g11-inequality-intervals': algebra.inequalityIntervals,
  'g11-counting-laws': counting.countingLaws,
  'g11-binomial-terms': algebra.binomialTerms,
  'g11-geometric-sum': algebra.geometricSum,
  'g11-line-forms': lines.lineForms,
  'g11-line-metrics': lines.lineMetrics,
  'g11-conics': conics.conics,
  'g11-coordinate-planes': space.coordinatePlanes,
  'g11-limit-laws': calculus.limitLaws,
  'g11-derivative-rules': calculus.derivativeRules,
  'g11-dispersion': statistics.dispersion,
  'g11-event-algebra': chance.eventAlgebra,
  'g11-angle-shifts': trigonometry.angleShifts,
  'g11-product-sums': trigonometry.productSums,
  'g11-tangent-squares': trigonometry.tangentSquares,
  'g11-complex-parts': algebra.complexParts,
  'g11-line-coefficients': lines.lineCoefficients,
  'g11-parabola-directions': conics.parabolaDirections,
  'g11-conic-axes': conics.conicAxes,
}
