/*
 * Registers the task drawings of classes 9 to 12 on import, together with seniorVariant.
 * MathFigures and its register method have to exist first, or loading stops with an error.
 */
import { taskDrawings as class9 } from '../classes/class-09/drawings'
import { taskDrawings as class10 } from '../classes/class-10/drawings'
import { taskDrawings as class11 } from '../classes/class-11/drawings'
import { taskDrawings as class12 } from '../classes/class-12/drawings'
import { seniorVariant } from '../classes/kit/activities'
import { registerDrawings } from '../classes/kit/drawings/tasks'

const figures = globalThis.MathFigures
if (!figures?.register) throw new Error('Load MathFigures before senior figures.')
registerDrawings(figures, [class9, class10, class11, class12], seniorVariant)
