const atOnce = 350
/** In CSS pixels: a double tap strays less, and whoever means the next control goes further, for all are 48 high. */
const finger = 40

/** What a tap hit, if it was a control, with its event's own count, time and place: a slow phone hears of it late. */
export type Tap = Pick<MouseEvent, 'detail' | 'timeStamp' | 'clientX' | 'clientY'> & { control: unknown }

/** iPhones count every tap as a first one, so time and place tell too. */
const follows = (tap: Tap, last: Tap) =>
  tap.timeStamp - last.timeStamp < atOnce && Math.hypot(tap.clientX - last.clientX, tap.clientY - last.clientY) < finger

/** Tells of one tap after another whether it counts. However long a row of them goes on, it is its first control's. */
export function judgeTaps(): (tap: Tap) => boolean {
  let last: Tap | undefined
  return tap => {
    if (!tap.detail) return true // from a keyboard or a screen reader
    const isRepeated = tap.detail > 1 || (last && follows(tap, last))
    last = isRepeated ? { ...tap, control: last?.control } : tap
    return !tap.control || tap.control === last.control
  }
}

/** Without the boxes to tick, whose list a teacher goes through fast. */
const controls = 'a, button, summary, select, input:not([type="checkbox"]), label[for]'

/**
 * A tap that follows another at once counts only on the control where the first one was. So a double tap never presses
 * what has just appeared under the finger: an answer not yet read, or the account that a list now has there.
 */
export function ignoreDoubleTaps(): void {
  const counts = judgeTaps()
  const guard = (event: MouseEvent) => {
    const found = (event.target as Element).closest(controls)
    const control = found instanceof HTMLLabelElement ? found.control : found
    const { detail, timeStamp, clientX, clientY } = event
    if (counts({ control, detail, timeStamp, clientX, clientY })) return
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  addEventListener('mousedown', guard, true) // which opens a list, or the keyboard
  addEventListener('click', guard, true)
  // An answer that was given, or a start under way, hears no click; yet whoever drums on it hits what comes up next.
  addEventListener('touchstart', ({ target, timeStamp, touches: [{ clientX, clientY }] }) => {
    const control = (target as Element).closest(':disabled')
    if (control) counts({ control, detail: 1, timeStamp, clientX, clientY })
  })
}
