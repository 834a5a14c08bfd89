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

/** No game gives answers with longer lines, or as much text in all. */
const longest = { line: 350, together: 800 }

/** Whether formulas are drawn in the texts of an answer: in what someone else sends, looking for them could take minutes. */
export const isDrawable = (...texts: readonly (string | null)[]): boolean => {
  const all = texts.join('\n')
  return all.length <= longest.together && all.split('\n').every(line => line.length <= longest.line)
}
