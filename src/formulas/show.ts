import { h } from '../common/dom'
import { asLine } from '../common/text'

// What other scripts ask of the formulas.

/** The texts of a page need them: without them it can't go on. */
export function formulas() {
  const { Formulas: service } = globalThis
  if (!service) throw new Error('The formulas have not loaded.')
  return service
}

/** A question or an option as a line of its own on paper and in results. */
export const printed = (line: string): string => formulas().withSigns(asLine(line))

/** A text of a question as a textbook prints it, in one element. */
export function maths(text: string): HTMLElement {
  const element = h('span')
  element.innerHTML = formulas().typeset(text)
  return element
}
