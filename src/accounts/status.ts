import { write } from '../common/dom'
import type { Pair, Text } from '../common/text'

// What the account pages tell of how things stand.

export const pleaseWait: Pair = ['कृपया प्रतीक्षा करें…', 'Please wait…']

/** Has a button say that its work is under way, until the returned function frees it. */
export function holdButton(button: HTMLButtonElement): () => void {
  const { hi = '', en = '' } = button.dataset
  button.disabled = true
  write(button, pleaseWait)
  return () => {
    button.disabled = false
    write(button, [hi, en])
  }
}

export type Kind = 'info' | 'success' | 'error'

export function tell(line: HTMLElement, text: Text, kind: Kind): void {
  line.dataset.kind = kind
  write(line, text)
}

/** Marks a line that may tell of an error. A reader says one at once, but some do so by the role alone, others never. */
export function mark(line: HTMLElement, kind: string): void {
  const isError = kind === 'error'
  line.dataset.kind = kind
  line.setAttribute('role', isError ? 'alert' : 'status')
  line.setAttribute('aria-live', isError ? 'assertive' : 'polite')
}

/** Safari moves all that is on the screen when a line above it comes or goes: the next tap would hit someone else. */
function inPlace({ previousElementSibling: above }: HTMLElement, change: () => void) {
  const isOnScreen = !above || above.getBoundingClientRect().bottom > 0
  if (isOnScreen || CSS.supports('overflow-anchor', 'auto')) return change()
  const end = () => document.body.getBoundingClientRect().bottom
  const before = end()
  change()
  scrollBy(0, end() - before)
}

/** The status line of a page that looks at its session again and again. */
export function statusLine(line: HTMLElement) {
  let said: [text: Text, kind: Kind] = ['', 'info']
  let isCovered = false
  const show = (text: Text, kind: Kind) => inPlace(line, () => tell(line, text, kind))
  function say(text: Text, kind: Kind = 'info') {
    said = [text, kind]
    isCovered = false
    show(text, kind)
  }
  return {
    say,
    /** Takes a text back, unless the line says something else by now. */
    unsay(text: Text) {
      if (said[0] === text) say('')
    },
    /** Covers what the line says until a check succeeds. */
    sayMeanwhile(text: Text, kind: Kind = 'error') {
      isCovered = true
      show(text, kind)
    },
    /** A check succeeded. */
    uncover() {
      if (isCovered) show(...said)
      isCovered = false
    },
  }
}
