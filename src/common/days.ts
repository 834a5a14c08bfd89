import type { Pair } from './text'

/** From Monday: the next place is the next day. */
export const days: readonly Pair[] = [
  ['सोमवार', 'Monday'],
  ['मंगलवार', 'Tuesday'],
  ['बुधवार', 'Wednesday'],
  ['गुरुवार', 'Thursday'],
  ['शुक्रवार', 'Friday'],
  ['शनिवार', 'Saturday'],
  ['रविवार', 'Sunday'],
]
