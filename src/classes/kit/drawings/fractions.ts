/*
 * Draws a strip of equal parts, the first `shaded` of them marked.
 */
import { rect, times } from '../draw'

export const fractionStrip = (shaded: number, parts: number, x: number, y: number, width = 230) =>
  times(parts, place => rect(x + (place * width) / parts, y, width / parts, 24, place < shaded))
