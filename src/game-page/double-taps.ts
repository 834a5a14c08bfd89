/**
 * A click that follows another at once counts only on the control where the first one was. So a double tap never presses
 * what has just appeared under the finger: an answer not yet read, or the way past an explanation.
 */
export function ignoreDoubleTaps(): void {
  let pressed: Element | null = null
  const guard = (event: MouseEvent) => {
    const control = (event.target as Element).closest('a, button, summary')
    if (event.detail <= 1) pressed = control
    else if (control && control !== pressed) {
      event.preventDefault()
      event.stopImmediatePropagation()
    }
  }
  addEventListener('click', guard, true)
}
