import { examples as class10 } from '../classes/class-10/examples'
import { publishCards } from './formula-cards'

publishCards(class10)
