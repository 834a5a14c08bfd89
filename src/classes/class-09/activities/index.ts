/*
 * Gathers the rows of the topic modules into two ordered lists and computes nothing itself. Each
 * module is imported under its own name, so an entry shows which topic it comes from. A newly
 * exported row is in neither list until it is named here.
 */
import type { ActivityRow } from '../../kit/activities'
import * as algorithms from './algorithms'
import * as area from './area'
import * as chance from './chance'
import * as circles from './circles'
import * as coordinates from './coordinates'
import * as data from './data'
import * as euclid from './euclid'
import * as identities from './identities'
import * as linearEquations from './linear-equations'
import * as lines from './lines'
import * as numbers from './numbers'
import * as polynomials from './polynomials'
import * as quadrilaterals from './quadrilaterals'
import * as reasoning from './reasoning'
import * as sequences from './sequences'
import * as solids from './solids'
import * as triangles from './triangles'

// The written work of class 9 in its final order: a paper picks a task by its place.

/** Mathematics at work. These come first and are the same at every level. */
export const models: readonly ActivityRow[] = [
  chance.drawsFromBag,
  sequences.towerOfHanoi,
  sequences.missingThirds,
  data.walkersAndRiders,
  data.classMean,
  coordinates.sharedTank,
  algorithms.runningTotal,
  solids.pyramidAndPrism,
  euclid.twoRopes,
  euclid.squareOnSegment,
  lines.withoutProtractor,
  triangles.medianIsAltitude,
  numbers.stripWidth,
  numbers.markTheRoot,
]

/**
 * Order matters more than grouping by topic here. A row inserted or removed in the middle shifts
 * each later one by a place, so the same position then gives a different task. The readonly type
 * stops changes at compile time only.
 */
export const activities: readonly ActivityRow[] = [
  coordinates.fourPoints,
  polynomials.printingCost,
  numbers.whyThisRoot,
  identities.areasOfSquare,
  polynomials.threeZeros,
  circles.halvedChord,
  circles.circleThroughThree,
  area.triangularField,
  chance.twoDrawsTree,
  reasoning.falseConverse,
  triangles.rightAngleFromSides,
  quadrilaterals.oppositeSides,
  linearEquations.manySolutions,
  solids.conesInCylinder,
  euclid.onlyOneMidpoint,
  lines.allFourAngles,
  triangles.equalBaseAngles,
  data.unequalWidths,
]
