/*
 * Joins the collections of the topic modules into one ordered list. A collection is not found
 * automatically: exporting it from its module has no effect on this list until it is named here.
 */
import type { Collection } from '../../kit/formulas'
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

/**
 * Order is set by hand and is not grouped by module: lineCoefficients, for instance, stands far
 * behind lineForms. The annotation gives readers a readonly array.
 */
export const formulas: readonly Collection[] = [
  setsAndFunctions.setLaws,
  setsAndFunctions.functionOperations,
  setsAndFunctions.standardFunctions,
  trigonometry.trigCircle,
  trigonometry.trigSum,
  trigonometry.trigMultiple,
  trigonometry.trigProducts,
  algebra.complexOps,
  algebra.inequalityIntervals,
  counting.countingLaws,
  algebra.binomialTerms,
  algebra.geometricSum,
  lines.lineForms,
  lines.lineMetrics,
  conics.conics,
  space.coordinatePlanes,
  calculus.limitLaws,
  calculus.derivativeRules,
  statistics.dispersion,
  chance.eventAlgebra,
  trigonometry.angleShifts,
  trigonometry.productSums,
  trigonometry.tangentSquares,
  algebra.complexParts,
  lines.lineCoefficients,
  conics.parabolaDirections,
  conics.conicAxes,
]
