import { copyWithFormulas } from './copy'
import { typeset } from './markup'
import { optionsIn, partsOf } from './parts'
import { mayHoldFormula } from './read'
import { withSigns } from './signs'

// One copy of all that reads and draws formulas, for every other script of a page.

const service = { withSigns, typeset, partsOf, optionsIn, mayHoldFormula }
export type FormulaService = typeof service
globalThis.Formulas = service
// Workers that lay out papers have no document.
if ('document' in globalThis) document.addEventListener('copy', copyWithFormulas)
