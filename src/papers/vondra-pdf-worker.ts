import type { TestBundle } from './bundle'
import { serve } from './pdf/worker'

// Writes the PDF of the papers in the background, so that the page stays alive meanwhile.

serve<{ bundle: TestBundle; answerKey: boolean }>(async ({ bundle, answerKey }, reply) => {
  const renderer = globalThis.VondraPDF
  if (!renderer) throw new Error('The PDF renderer has not loaded.')
  return renderer.create(bundle, { answerKey, onProgress: value => reply({ type: 'progress', value }) })
})
