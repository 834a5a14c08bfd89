import type { CardsByTopic } from '../../kit/examples'
import * as calculus from './calculus'
import * as chance from './chance'
import * as conics from './conics'
import * as lines from './lines'
import * as space from './space'
import * as statistics from './statistics'

export const examples: CardsByTopic = {
  'g11-line-forms': lines.lineForms,
  'g11-line-metrics': lines.lineMetrics,
  'g11-conics': conics.conics,
  'g11-coordinate-planes': space.coordinatePlanes,
  'g11-limit-laws': calculus.limitLaws,
  'g11-derivative-rules': calculus.derivativeRules,
  'g11-dispersion': statistics.dispersion,
  'g11-event-algebra': chance.eventAlgebra,
  'g11-line-coefficients': lines.lineCoefficients,
  'g11-parabola-directions': conics.parabolaDirections,
  'g11-conic-axes': conics.conicAxes,
}
