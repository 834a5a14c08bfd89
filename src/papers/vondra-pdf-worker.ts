import type { TestBundle } from './bundle'
import { answer } from './pdf/worker'

// Writes the PDF of the papers in the background, so that the page stays alive meanwhile.

importScripts('math-figures.js', 'pdf-generator.js', 'vondra-pdf-fonts.js', 'vondra-pdf.js')

addEventListener('message', ({ data }: MessageEvent<{ bundle: TestBundle; answerKey: boolean }>) =>
  answer(reply => {
    const renderer = globalThis.VondraPDF
    if (!renderer) throw new Error('The PDF renderer has not loaded.')
    const onProgress = (value: unknown) => reply({ type: 'progress', value })
    return renderer.create(data.bundle, { answerKey: data.answerKey, onProgress })
  }),
)
