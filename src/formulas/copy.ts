/**
 * A browser copies the look of a page along, and so takes the text of each formula unseen to where nobody draws it.
 * What is copied with formulas is therefore handed over as plain text, with each formula whole.
 */
export function copyWithFormulas(event: ClipboardEvent): void {
  const selection = getSelection()
  const isField = event.target instanceof Element && event.target.matches('input, textarea') // it may be a text
  if (!selection || selection.isCollapsed || isField) return
  const range = selection.getRangeAt(0)
  const held = [...document.querySelectorAll('.formula')].filter(formula => range.intersectsNode(formula))
  if (!held.length) return
  const [first, last] = [held[0], held[held.length - 1]]
  if (first.contains(range.startContainer)) range.setStartBefore(first)
  if (last.contains(range.endContainer)) range.setEndAfter(last)
  event.clipboardData?.setData('text/plain', selection.toString())
  event.preventDefault()
}
