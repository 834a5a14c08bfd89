/*
 * Joins the example cards of the sibling modules into one lookup table keyed by topic id. It holds
 * no exercise logic of its own: most entries only tie an id to a card list, and the standard-value
 * entries arrive with their ids already built.
 */
import type { CardsByTopic } from '../../kit/examples'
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
 * The spread adds six entries, one for each ratio from sin to cosec. Later keys in an object
 * literal overwrite earlier ones, so an id repeated below the spread would replace its cards.
 */
export const examples: CardsByTopic = {
  'g10-prime-products': numbers.primeProducts,
  'g10-vieta': algebra.vieta,
  'g10-system-tests': algebra.systemTests,
  'g10-root-tests': algebra.rootTests,
  'g10-ap-forms': sequences.apForms,
  'g10-triangle-tests': triangles.triangleTests,
  'g10-coordinates-more': coordinates.coordinatesMore,
  ...standardValues,
  'g10-trig-laws': trigonometry.trigLaws,
  'g10-height-distance': trigonometry.heightDistance,
  'g10-tangent-length': circles.tangentLength,
  'g10-circle-parts': circles.circleParts,
  'g10-solid-surfaces': solids.solidSurfaces,
  'g10-solid-volumes': solids.solidVolumes,
  'g10-stats-methods': statistics.statsMethods,
  'g10-event-basics': chance.eventBasics,
}
