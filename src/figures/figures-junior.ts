/*
 * Registers the task drawings of classes 1 to 5 on import, together with juniorVariant.
 */
import { taskDrawings as class1 } from '../classes/class-01/drawings'
import { taskDrawings as class2 } from '../classes/class-02/drawings'
import { taskDrawings as class3 } from '../classes/class-03/drawings'
import { taskDrawings as class4 } from '../classes/class-04/drawings'
import { taskDrawings as class5 } from '../classes/class-05/drawings'
import { juniorVariant } from '../classes/kit/activities'
import { registerDrawings } from '../classes/kit/drawings/tasks'

const figures = globalThis.MathFigures
// Tests the method too, since an object without register would be of no use to registerDrawings
// below.
if (!figures?.register) throw new Error('Load MathFigures before junior figures.')
registerDrawings(figures, [class1, class2, class3, class4, class5], juniorVariant)
