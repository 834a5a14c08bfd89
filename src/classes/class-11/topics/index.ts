import type { Pair } from '../../../common/text'
import type { Addition, Topic } from '../../kit/topic'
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

// Class 11 in its final order. kit/topic.ts says why, and where a new one goes.

export const title: Pair = ['फलन, श्रेणियाँ और सीमाएँ', 'Functions, sequences and limits']

/** The earlier app has these too. */
export const bothApps: readonly Topic[] = [
  setsAndFunctions.sets,
  setsAndFunctions.cartesian,
  setsAndFunctions.functionDomain,
  trigonometry.radians,
  trigonometry.doubleAngle,
  algebra.complex,
  algebra.inequalities,
  counting.permutations,
  counting.combinations,
  algebra.binomial,
  algebra.geometric,
  lines.slope,
  conics.parabola,
  space.distance,
  calculus.limits,
  calculus.derivative,
  statistics.variance,
  chance.probabilityUnion,
  conics.ellipse,
  conics.circleEquation,
]

/** Only the game has these, each with the NCERT chapter that it joins, as `Addition` counts. */
export const gameOnly: readonly Addition[] = []
