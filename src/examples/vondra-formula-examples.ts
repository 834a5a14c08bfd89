/*
 * Publishes the calculus cards, adding a heading in the question's language unless they bring one.
 */
import { calculus } from '../classes/class-12/examples/calculus'
import { type Pair, say } from '../common/text'
import { publishCards } from './formula-cards'

const title: Pair = ['इस सूत्र का प्रयोग', 'Apply this formula']

publishCards(calculus, (example, lang) => ({ title: say(title, lang), ...example }))
