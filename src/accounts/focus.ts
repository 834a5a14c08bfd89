/** The keyboard, and who only hears the page, go on with what has just come, not at the top of the page. */
export function goOnFrom(part?: HTMLElement | null): void {
  if (!part) return
  part.tabIndex = -1
  part.focus({ preventScroll: true })
}

/** Leaves a part where it stands on the screen, whatever comes or goes above it. */
export function holdStill(part: Element | null, change: () => void): void {
  const before = part?.getBoundingClientRect()
  change()
  const isOnScreen = before && before.bottom > 0 && before.top < innerHeight
  if (part && isOnScreen) scrollBy({ top: part.getBoundingClientRect().top - before.top, behavior: 'instant' })
}

/** A button that rests while it works loses the focus. It gets it back, unless the keyboard has moved on. */
export function returnFocus(): void {
  let last: EventTarget | null
  addEventListener('focusin', ({ target }) => {
    last = target
  })
  new MutationObserver(changes => {
    const isBack = changes.some(({ target }) => target === last && !(target as HTMLButtonElement).disabled)
    if (isBack && document.activeElement === document.body) (last as HTMLElement).focus({ preventScroll: true })
  }).observe(document, { subtree: true, attributeFilter: ['disabled'] })
}
