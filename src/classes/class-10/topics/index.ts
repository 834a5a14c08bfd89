import type { Pair } from '../../../common/text'
import type { Addition, Topic } from '../../kit/topic'
import * as algebra from './algebra'
import * as chance from './chance'
import * as circles from './circles'
import * as coordinates from './coordinates'
import * as numbers from './numbers'
import * as sequences from './sequences'
import * as solids from './solids'
import * as statistics from './statistics'
import * as triangles from './triangles'
import * as trigonometry from './trigonometry'

// Class 10 in its final order. kit/topic.ts says why, and where a new one goes.

export const title: Pair = ['बीजगणित और त्रिकोणमिति', 'Algebra and Trigonometry']

/** The earlier app has these too. */
export const bothApps: readonly Topic[] = [
  numbers.hcfLcm,
  algebra.zeroes,
  algebra.equations,
  algebra.discriminant,
  sequences.ap,
  sequences.apSum,
  triangles.similarity,
  coordinates.distance,
  coordinates.section,
  trigonometry.trigRatio,
  trigonometry.trigIdentity,
  trigonometry.height,
  circles.tangents,
  circles.sector,
  solids.composite,
  statistics.groupedMean,
  chance.simpleProbability,
  algebra.quadraticRoots,
  statistics.groupedMedian,
  circles.arc,
]

/** Only the game has these, each with the NCERT chapter that it joins, as `Addition` counts. */
export const gameOnly: readonly Addition[] = []
