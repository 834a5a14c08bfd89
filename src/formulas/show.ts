import { h } from '../common/dom'
import { escaped } from '../common/markup'
import { asLine } from '../common/text'

// What other scripts ask of the formulas. A text of the banks is first brought into print, once, and then drawn.

/** Papers are made with them or not at all. */
export function formulas() {
  const { Formulas: service } = globalThis
  if (!service) throw new Error('The formulas have not loaded.')
  return service
}

const asTyped = { withSigns: (text: string) => text, typeset: escaped }

/** A page goes on without them: its texts then stand as they were typed. */
export const onPage = () => globalThis.Formulas ?? asTyped

/** A question or an option as a line of its own in print. */
export const printed = (line: string): string => onPage().withSigns(asLine(line))

/** A printed text as a textbook sets it, in one element. */
export function printedMaths(text: string): HTMLElement {
  const element = h('span')
  element.innerHTML = onPage().typeset(text)
  return element
}

/** The same for a text of the banks. */
export const maths = (text: string): HTMLElement => printedMaths(onPage().withSigns(text))

/** No game gives results with longer texts. What someone else sends may have them, and drawing those takes minutes. */
export const isDrawable = (result: string): boolean => result.length <= 320
