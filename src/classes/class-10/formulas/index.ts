/*
 * Gathers the chapter tables into one ordered list.
 */
import type { Collection } from '../../kit/formulas'
import * as algebra from './algebra'
import * as chance from './chance'
import * as circles from './circles'
import * as coordinates from './coordinates'
import * as numbers from './numbers'
import * as sequences from './sequences'
import * as solids from './solids'
import { standardValues } from './standard-values'
import * as statistics from './statistics'
import * as triangles from './triangles'
import * as trigonometry from './trigonometry'

/**
 * The order is the written one, as nothing here sorts by chapter. A new table joins the list only
 * when it is entered by hand. The spread is needed because standardValues is itself an array, with
 * one collection for each ratio.
 */
export const formulas: readonly Collection[] = [
  numbers.primeProducts,
  algebra.vieta,
  algebra.systemTests,
  algebra.rootTests,
  sequences.apForms,
  triangles.triangleTests,
  coordinates.coordinatesMore,
  ...standardValues,
  trigonometry.trigLaws,
  trigonometry.heightDistance,
  circles.tangentLength,
  circles.circleParts,
  solids.solidSurfaces,
  solids.solidVolumes,
  statistics.statsMethods,
  chance.eventBasics,
]
