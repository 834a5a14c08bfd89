import { h } from '../common/dom'
import { asLine } from '../common/text'

// What other scripts ask of the formulas. A text of the banks is first brought into print, once, and then drawn.

/** The texts of a page need them: without them it can't go on. */
export function formulas() {
  const { Formulas: service } = globalThis
  if (!service) throw new Error('The formulas have not loaded.')
  return service
}

/** A question or an option as a line of its own on paper and in results. */
export const printed = (line: string): string => formulas().withSigns(asLine(line))

/** A printed text as a textbook sets it, in one element. */
export function printedMaths(text: string): HTMLElement {
  const element = h('span')
  element.innerHTML = formulas().typeset(text)
  return element
}

/** The same for a text of the banks. */
export const maths = (text: string): HTMLElement => printedMaths(formulas().withSigns(text))

/** No game gives results with longer texts. What someone else sends may have them, and drawing those takes minutes. */
export const isDrawable = (result: string): boolean => result.length <= 320
