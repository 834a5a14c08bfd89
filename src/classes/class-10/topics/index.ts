import type { Pair } from '../../../common/text'
import type { Topic } from '../../kit/topic'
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

// Class 10 in its final order: a seed picks a topic by its place. Each list is what one run adds to the bank.

export const title: Pair = ['बीजगणित और त्रिकोणमिति', 'Algebra and Trigonometry']

export const senior: readonly Topic[] = [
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
