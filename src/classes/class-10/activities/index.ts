import type { ActivityRow } from '../../kit/activities'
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

// The written work of class 10 in its final order: a paper picks a task by its place.

export const activities: readonly ActivityRow[] = [
  numbers.irrationalRoot,
  numbers.pencilKits,
  algebra.zerosAndCoefficients,
  algebra.notebooksAndPens,
  algebra.noCommonPoint,
  algebra.gardenSides,
  algebra.quadraticFormula,
  sequences.seatsInHall,
  triangles.basicProportionality,
  triangles.treeShadow,
  coordinates.midsegment,
  trigonometry.secantAndTangent,
  trigonometry.towerFromTwoPoints,
  circles.equalTangents,
  circles.quarterGarden,
  solids.domedCylinder,
  statistics.groupedData,
  chance.sumOfDice,
]
