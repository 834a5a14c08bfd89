/*
 * Reads coordinate pairs back from the written SVG; edges count as inside, radii and text widths
 * aren't measured.
 */
import type { Figure } from '../../src/common/figure'
import { svg } from '../../src/figures/svg'

/** Whether a drawing can be seen whole. */
export function keepsToCanvas(figure: Figure): boolean {
  const places = svg(figure).matchAll(/[ "](-?[\d.]+)(?:,|" c?y\d?=")(-?[\d.]+)/g)
  return [...places].every(([, x, y]) => Number(x) >= 0 && Number(x) <= 300 && Number(y) >= 0 && Number(y) <= 130)
}
