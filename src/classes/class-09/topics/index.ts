import type { Pair } from '../../../common/text'
import type { Alias } from '../../kit/bank'
import type { Addition, Topic } from '../../kit/topic'
import * as algorithms from './algorithms'
import * as area from './area'
import * as chance from './chance'
import * as circles from './circles'
import * as coordinates from './coordinates'
import * as data from './data'
import * as euclid from './euclid'
import * as identities from './identities'
import * as linearEquations from './linear-equations'
import * as numbers from './numbers'
import * as polynomials from './polynomials'
import * as quadrilaterals from './quadrilaterals'
import * as reasoning from './reasoning'
import * as sequences from './sequences'
import * as solids from './solids'
import * as triangles from './triangles'

// Class 9 in its final order. kit/topic.ts says why, and where a new one goes.

export const title: Pair = ['संख्याएँ और आकृतियाँ', 'numbers and shapes']

/** The earlier app has these too. */
export const bothApps: readonly Topic[] = [
  numbers.radicals,
  numbers.exponents,
  polynomials.polynomial,
  identities.identity,
  coordinates.coordinates,
  linearEquations.linear,
  triangles.linearPair,
  triangles.triangle,
  quadrilaterals.parallelogram,
  circles.circle,
  area.heron,
  solids.cone,
  data.statistics,
]

/** The earlier app has these too. They practise the chapters of the NCERT book. */
export const bothAppsByChapter: readonly Topic[] = [
  coordinates.distance,
  coordinates.axis,
  polynomials.linearPoly,
  linearEquations.linearModel,
  numbers.decimalForm,
  numbers.repeat,
  numbers.irrational,
  identities.sum2,
  identities.threeSquare,
  identities.twoBinomial,
  identities.cubeSum,
  identities.binomialCube,
  identities.threeCube,
  polynomials.cancel,
  circles.chord,
  circles.equalChords,
  circles.cyclicQuadrilateral,
  area.planar,
  area.circleMeasure,
  area.arc,
  area.sector,
  area.cyclicArea,
  chance.prob,
  chance.tree,
  sequences.ap,
  sequences.gp,
  sequences.sumN,
  reasoning.converse,
  data.weighted,
  data.mixture,
  data.stacked,
  algorithms.gcdAlgo,
  algorithms.loop,
  triangles.midpoint,
  triangles.centroid,
  quadrilaterals.parallelogramTests,
  linearEquations.slope,
  linearEquations.systems,
  linearEquations.classify,
  solids.box,
  solids.cylinder,
  solids.coneArea,
  solids.sphere,
  solids.hemi,
  polynomials.degree,
  numbers.reciprocal,
  identities.pluscube,
  identities.sumCubes,
  circles.semicircle,
  area.pi,
  chance.complement,
  reasoning.logic,
  algorithms.algorithmCost,
  quadrilaterals.fourgon,
  linearEquations.intercept,
  solids.boxvolume,
  solids.cylVolume,
  solids.cylCurved,
  solids.spherearea,
  solids.hemivol,
  circles.circleProof,
  reasoning.logicSteps,
  algorithms.algorithmSteps,
]

/** Only the game has these, each with the NCERT chapter that it joins, as `Addition` counts. */
export const gameOnly: readonly Addition[] = []

/** Only the books of the Haryana Board teach these, some of them borrowed from other classes. */
export const haryanaOnly: readonly (Topic | Alias)[] = [
  data.histogramWidth,
  data.classMark,
  euclid.equals,
  euclid.whole,
  polynomials.factorTheorem,
  numbers.rationalisation,
  { id: 'h9-histogram-frequency', sourceGrade: 8, sourceTopic: 'h8-histogram' },
  { id: 'h9-vertical-angles', sourceGrade: 7, sourceTopic: 'n7-vert' },
  { id: 'h9-triangle-congruence', sourceGrade: 7, sourceTopic: 'n7-congruent' },
  { id: 'h9-congruence-criteria', sourceGrade: 7, sourceTopic: 'n7-triangle-criteria' },
]
