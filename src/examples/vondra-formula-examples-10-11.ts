/*
 * Publishes the formula cards of classes 10 and 11 on import.
 */
import { examples as class10 } from '../classes/class-10/examples'
import { examples as class11 } from '../classes/class-11/examples'
import { publishCards } from './formula-cards'

publishCards(class10)
publishCards(class11)
