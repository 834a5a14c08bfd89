import { core } from '../classes/class-12/examples/core'
import { publishCards } from './formula-cards'

// Most of these questions are formulas alone, which read the same in both languages.
publishCards(core, ({ question, answer, steps }) => ({ question, answer, steps }))
