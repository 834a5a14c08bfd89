import type { CardsByTopic } from '../../kit/examples'
import * as chance from './chance'
import * as linearProgramming from './linear-programming'
import * as matrices from './matrices'
import * as relations from './relations'
import * as space from './space'
import * as vectors from './vectors'

/** All that is neither calculus nor inverse trigonometry. */
export const core: CardsByTopic = {
  'g12-relation-laws': relations.relationLaws,
  'g12-matrix-operations': matrices.matrixOperations,
  'g12-det-properties': matrices.detProperties,
  'g12-det-applications': matrices.detApplications,
  'g12-vector-magnitude': vectors.vectorMagnitude,
  'g12-vector-products': vectors.vectorProducts,
  'g12-three-d-lines': space.threeDLines,
  'g12-line-distances': space.lineDistances,
  'g12-lp-conditions': linearProgramming.lpConditions,
  'g12-probability-rules': chance.probabilityRules,
}
