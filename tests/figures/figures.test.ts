import { expect, test } from 'vitest'
import { activityDrawings } from '../../src/classes/class-09/drawings'
import type { Figure } from '../../src/common/figure'
import { svg } from '../../src/figures/svg'
import { runScripts } from '../page-scripts'

const { page } = runScripts()
const figures = page.MathFigures
if (!figures) throw new Error('The figures did not load')

test('a figure is written stroke by stroke, its texts safe and in the reader’s language', () => {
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

test.each([
  [['line', 0, 0, 0, 10_000.01], 'Invalid figure coordinate'],
  [['line', 0, 0, 1], 'Invalid figure coordinate'],
  [['circle', Number.NaN, 0, 1], 'Invalid figure coordinate'],
  [['text', '12', 0, 'A'], 'Invalid figure coordinate'],
  [['rect', 0, 0, 1, 1], 'Unsupported maths figure primitive rect'],
])('%j is refused', (shape, message) => {
  expect(() => svg({ alt: '', shapes: [shape] } as unknown as Figure)).toThrow(message)
})

test.each([
  ['br1-time-clock', 'What time is it 2 hours after 3:05?', 'Clock showing'],
  ['br1-data-counting', 'Chart: red 3, blue 5, green 2. How many in all?', 'Bar chart'],
  ['g6-fractions', 'What is 1/4 + 2/4?', 'Two fraction strips'],
  ['br1-shapes-position', 'How many straight sides in 9 triangle shapes?', 'Shapes to inspect'],
  ['br1-shapes-position', 'How many straight sides in 10 triangle shapes?', undefined],
  ['c1-shape-count', 'Count: △ ○ △. How many?', 'Shapes to group'],
  ['br1-multiplication', '6 × 10 = ?', 'Objects arranged'],
  ['br1-multiplication', '7 × 2 = ?', undefined],
  ['c4-capacity-fill', 'A jug holds 900 mL. How many 300 mL bottles does it fill?', 'Containers'],
  ['n6-reflection', 'A point is 4 cm from a mirror line.', 'Mirror line'],
  ['n9-axis', 'Where does (−3, −4) lie?', 'Axes and'],
  ['g12-integral-area', 'From x = 0 to 3, find the area under y = 6x².', 'Shading'],
  ['c12-between-curves', 'Find the area between y=4x and y=x².', 'Shading'],
  ['g5-perimeter', 'A garden is 9 metres long and 4 metres wide.', 'A rectangle'],
  ['g5-area', 'A floor has 6 rows of 8 tiles.', 'Floor tiles'],
  ['g5-pictograph', 'With one picture for 5 parcels, what do 7 pictures mean?', 'Parcel pictograph'],
  ['n8-pythagoras', 'A triangle has legs of 3 cm and 4 cm.', 'Right triangle'],
  ['g10-trig-ratio', 'The opposite side is 3, the adjacent side is 4 and the hypotenuse is 5.', 'Right triangle'],
  ['g10-sector', 'The radius is 6 cm and the angle is 60°.', 'Radius'],
  ['g10-tangents', 'PA = 8 cm. Find PB.', 'Two tangents'],
  ['g11-ellipse', 'For x²/25 + y²/9 = 1 find the foci.', 'Ellipse'],
  ['g12-lpp', 'The region has vertices (0,0), (4,0) and (0,6).', 'Given feasible region'],
  ['g5-rotation', 'How often does a non-square rectangle fit?', undefined],
  ['unknown', '6 × 10 = ?', undefined],
])('%s reads "%s"', (topicId, q, alt) => {
  const figure = figures.fromQuestion({ topicId, q })
  expect(figure?.alt[1]?.slice(0, alt?.length)).toBe(alt)
  if (figure) expect(svg(figure, 'hi')).toMatch(/^<svg .*<\/svg>$/)
})

test('activities draw what they give in every variant, each under one id', () => {
  for (const [id, draw] of Object.entries(activityDrawings))
    for (let n = 2; n <= 11; n++) {
      expect(svg(figures.fromActivity(id, n, 'easy', null))).toBe(svg(draw(n, 'easy', null) || null))
      expect(svg(draw(n, 'easy', null) || null)).not.toBe('')
    }
  expect(() => figures.register('applied9-tri-proof', () => null)).toThrow('Duplicate figure applied9-tri-proof')
})
