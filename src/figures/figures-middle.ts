/*
 * Registers the task drawings of classes 6 to 8 on import, with no variant function, once
 * MathFigures is there.
 */
import { taskDrawings as class6 } from '../classes/class-06/drawings'
import { taskDrawings as class7 } from '../classes/class-07/drawings'
import { taskDrawings as class8 } from '../classes/class-08/drawings'
import { registerDrawings } from '../classes/kit/drawings/tasks'

const figures = globalThis.MathFigures
if (!figures?.register) throw new Error('MathFigures must load before figures-middle')
registerDrawings(figures, [class6, class7, class8])
