/*
 * Fixes the exact SVG written for a figure, the errors for malformed shapes, and how a place on
 * the page is filled, hidden and emptied. The writer is tested directly, while showing and
 * registering go through the figures object of the loaded page.
 */
import { expect, test } from 'vitest'
import type { Figure } from '../../src/common/figure'
import { svg } from '../../src/figures/svg'
import { runScripts } from '../page-scripts'

const { page } = runScripts()
const figures = page.MathFigures
if (!figures) throw new Error('The figures did not load')

test('a figure is written stroke by stroke, its texts safe and in the reader’s language', () => {
  // The values are picked for their edge cases: 0.125 is rounded to 0.13, -0.001 must become 0 and
  // not -0, and the descriptions and labels hold characters that XML has to escape.
  const figure: Figure = {
    alt: ['"दो" रेखाएँ', 'Two <lines>'],
    shapes: [
      ['line', 0, 0.125, -0.001, 12.5],
      ['circle', 1, 2, 3, true],
      [
        'polygon',
        [
          [1, 2],
          [3, 4],
        ],
      ],
      ['text', 5, 6, ['डिब्बा', "A & B's"]],
      ['text', 7, 8, 12],
    ],
  }
  const ink = 'stroke="#243c65" stroke-width="2"'
  const root = 'xmlns="http://www.w3.org/2000/svg" width="300" height="130" viewBox="0 0 300 130" role="img"'
  expect(svg(figure)).toBe(
    `<svg ${root} aria-label="Two &lt;lines&gt;"><line x1="0" y1="0.13" x2="0" y2="12.5" ${ink}/>` +
      `<circle cx="1" cy="2" r="3" fill="#95c8f0" ${ink}/><polygon points="1,2 3,4" fill="none" ${ink}/>` +
      `<text x="5" y="6" fill="#243c65" font-family="Sans" font-size="11">A &amp; B&apos;s</text>` +
      `<text x="7" y="8" fill="#243c65" font-family="Sans" font-size="11">12</text></svg>`,
  )
  expect(svg(figure, 'hi')).toContain('aria-label="&quot;दो&quot; रेखाएँ"')
  expect(svg(figure, 'hi')).toContain('font-family="Hindi" font-size="11">डिब्बा<')
  expect(svg(null)).toBe('')
})

// Not only NaN is refused: a finite 10,000.01 is too large, a missing coordinate counts as
// invalid, and the string '12' isn't converted. The cast further down lets these shapes past the
// type checker.
test.each([
  [['line', 0, 0, 0, 10_000.01], 'Invalid figure coordinate'],
  [['line', 0, 0, 1], 'Invalid figure coordinate'],
  [['circle', Number.NaN, 0, 1], 'Invalid figure coordinate'],
  [['text', '12', 0, 'A'], 'Invalid figure coordinate'],
  [['rect', 0, 0, 1, 1], 'Unsupported maths figure primitive rect'],
])('%j is refused', (shape, message) => {
  expect(() => svg({ alt: '', shapes: [shape] } as unknown as Figure)).toThrow(message)
})

test('the place of a drawing shows only what can be drawn', () => {
  // Whatever attribute is toggled, the new state lands in hidden, where the test can read it.
  const place = { hidden: false, innerHTML: '', toggleAttribute: (_: string, on: boolean) => (place.hidden = on) }
  const show = (figure: Figure | null) => figures.show(place as unknown as Element, figure, 'en')
  const dot: Figure = { alt: ['बिंदु', 'A dot'], shapes: [['circle', 5, 5, 3]] }
  show(dot)
  expect(place).toMatchObject({ hidden: false, innerHTML: svg(dot) })
  // A dot is already on show here, so this proves that a failed drawing hides the earlier one as
  // well as throwing.
  expect(() => show({ ...dot, shapes: [['circle', Number.NaN, 5, 3]] })).toThrow('Invalid figure coordinate')
  expect(place.hidden).toBe(true)
  // Shown again first, so that null is tried on a visible place that has content.
  show(dot)
  show(null)
  expect(place).toMatchObject({ hidden: true, innerHTML: '' })
})

test('an activity has one drawing', () => {
  // The id is already taken once the page scripts have run; a second registration throws instead
  // of replacing the first.
  expect(() => figures.register('applied9-tri-proof', () => null)).toThrow('Duplicate figure applied9-tri-proof')
})
