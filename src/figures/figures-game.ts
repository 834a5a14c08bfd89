/*
 * Registers question drawings with MathFigures, topic by topic, for the listed classes and one
 * edition, then adds the model drawings of class 9. It all happens on import, so MathFigures has
 * to be on the global object by then.
 */
import { questionDrawings as class1 } from '../classes/class-01/drawings'
import { questionDrawings as class2 } from '../classes/class-02/drawings'
import { questionDrawings as class3 } from '../classes/class-03/drawings'
import { questionDrawings as class4 } from '../classes/class-04/drawings'
import { questionDrawings as class5 } from '../classes/class-05/drawings'
import { questionDrawings as class6 } from '../classes/class-06/drawings'
import { questionDrawings as class8 } from '../classes/class-08/drawings'
import { questionDrawings as class9, modelDrawings } from '../classes/class-09/drawings'
import { questionDrawings as class10 } from '../classes/class-10/drawings'
import { questionDrawings as class11 } from '../classes/class-11/drawings'
import { questionDrawings as class12 } from '../classes/class-12/drawings'
import { registerDrawings } from '../classes/kit/drawings/tasks'
import { questionDrawings as brisca } from '../editions/brisca/drawings'

const figures = globalThis.MathFigures
// Stops here with a clear message instead of failing later on a missing method.
if (!figures) throw new Error('The figures have not loaded.')
// Each table maps topic ids to makers; an id is wrapped in a list because registerQuestion takes
// several.
for (const drawings of [
  class1,
  class2,
  class3,
  class4,
  class5,
  class6,
  class8,
  class9,
  class10,
  class11,
  class12,
  brisca,
])
  for (const [topicId, maker] of Object.entries(drawings)) figures.registerQuestion([topicId], maker)
registerDrawings(figures, [modelDrawings])
