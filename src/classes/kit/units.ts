import type { Pair } from '../../common/text'

// The engine knows these English units when it looks for close wrong choices.

export const rupees: Pair = ['रुपये', 'rupees']
export const metres: Pair = ['मीटर', 'm']
export const centimetres: Pair = ['सेमी', 'cm']
export const squareCm: Pair = ['वर्ग सेमी', 'square cm']
export const cubicCm: Pair = ['घन सेमी', 'cubic cm']
export const degrees: Pair = ['डिग्री', 'degrees']
export const minutes: Pair = ['मिनट', 'minutes']
export const parcels: Pair = ['पार्सल', 'parcels']
export const percent: Pair = ['%', '%']
