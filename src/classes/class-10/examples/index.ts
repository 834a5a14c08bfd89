import type { CardsByTopic } from '../../kit/examples'
import * as algebra from './algebra'

export const examples: CardsByTopic = {
  'g10-vieta': algebra.vieta,
  'g10-system-tests': algebra.systemTests,
  'g10-root-tests': algebra.rootTests,
}
