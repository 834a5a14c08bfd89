import type { Pair } from '../../common/text'

// Options that several topics share. Worked examples, figures and close choices know them by their English words.

/** Clockwise from north: the next place is a quarter-turn to the right. */
export const directional: readonly Pair[] = [
  ['उत्तर', 'north'],
  ['पूर्व', 'east'],
  ['दक्षिण', 'south'],
  ['पश्चिम', 'west'],
]

/** By size. */
export const angleClasses: readonly Pair[] = [
  ['न्यून कोण', 'acute angle'],
  ['समकोण', 'right angle'],
  ['अधिक कोण', 'obtuse angle'],
  ['सरल कोण', 'straight angle'],
]

export const flatNames: readonly Pair[] = [
  ['वृत्त', 'circle'],
  ['त्रिभुज', 'triangle'],
  ['वर्ग', 'square'],
  ['आयत', 'rectangle'],
]

export const solidNames: readonly Pair[] = [
  ['गोला', 'Sphere'],
  ['घन', 'cube'],
  ['बेलन', 'cylinder'],
  ['शंकु', 'cone'],
]
