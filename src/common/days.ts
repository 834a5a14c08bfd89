/*
 * Holds the Hindi and English names of weekdays and months as constant pairs, found by their place
 * in the list.
 */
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

/**
 * From January at 0, as `getMonth()` counts; `getDay()` gives Sunday as 0, which is place 6 in
 * `days`.
 */
export const months: readonly Pair[] = [
  ['जनवरी', 'January'],
  ['फ़रवरी', 'February'],
  ['मार्च', 'March'],
  ['अप्रैल', 'April'],
  ['मई', 'May'],
  ['जून', 'June'],
  ['जुलाई', 'July'],
  ['अगस्त', 'August'],
  ['सितंबर', 'September'],
  ['अक्टूबर', 'October'],
  ['नवंबर', 'November'],
  ['दिसंबर', 'December'],
]
