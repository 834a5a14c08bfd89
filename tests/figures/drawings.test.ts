/*
 * Asks for the drawing of a question by its topic and English words, then measures the returned
 * shapes against the numbers in the question. Each table row gives a topic, a question, one reader
 * and the value that reader should find. The readers work on the list of shapes, not on SVG text,
 * and share filters by kind, a bounding box and an angle helper. Canvas y grows downwards, so the
 * angle and point readers turn it round.
 */
import { expect, test } from 'vitest'
import type { FigureShape } from '../../src/common/figure'
import { say } from '../../src/common/text'
import { runScripts } from '../page-scripts'

const { page } = runScripts()

// What a child reads off a drawing.

type Shapes = readonly FigureShape[]
type Point = readonly [x: number, y: number]

/**
 * Narrows the type along with the list, so that the readers can take a tuple apart without casts.
 */
const only =
  <Kind extends FigureShape[0]>(kind: Kind) =>
  (shapes: Shapes) =>
    shapes.filter((shape): shape is Extract<FigureShape, readonly [Kind, ...unknown[]]> => shape[0] === kind)
const [lines, circles, polygons, texts] = [only('line'), only('circle'), only('polygon'), only('text')]

/**
 * Adding 0 turns -0 into 0; toEqual tells the two apart, so a tiny negative value would otherwise
 * fail against 0.
 */
const round = (value: number) => Math.round(value * 100) / 100 + 0
/**
 * Counted anticlockwise from the right, within 0 to 360. Straight up is [0, -1], which gives
 * atan2(1, 0), so 90.
 */
const degrees = ([x, y]: Point) => (round((Math.atan2(-y, x) * 180) / Math.PI) + 360) % 360

/**
 * Needs at least one point: with none, Math.max gives -Infinity. The bottom is the largest y, as y
 * grows downwards.
 */
function sizeOf(points: readonly Point[]) {
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)]
  const bottom = Math.max(...ys)
  return { bottom, width: Math.max(...xs) - Math.min(...xs), height: bottom - Math.min(...ys) }
}
/**
 * One box round all polygons together; lines, circles and texts don't widen it.
 */
const wholeSize = (shapes: Shapes) => sizeOf(polygons(shapes).flatMap(([, points]) => points))

/**
 * Keeps the order in which the texts are drawn, so a row fixes that order too.
 */
const labels = (shapes: Shapes) =>
  texts(shapes)
    .map(([, , , label]) => (typeof label === 'number' ? label : say(label, 'en')))
    .join(' | ')

/**
 * A filled shape ends in true, while one without the flag ends in its radius or points, hence the
 * strict comparison. For 1/4 + 2/3, the 1 + 2 filled parts among 4 + 3 give "3 of 7".
 */
const shaded = (shapes: Shapes) => {
  const areas = [...polygons(shapes), ...circles(shapes)]
  return `${areas.filter(area => area.at(-1) === true).length} of ${areas.length}`
}

/**
 * Looks at the first polygon alone and throws when there is none.
 */
const corners = (shapes: Shapes) => polygons(shapes)[0][1].length

const widthToHeight = (shapes: Shapes) => round(wholeSize(shapes).width / wholeSize(shapes).height)

/** The lengths below and beside an area, and what the second must be when the first is true. */
function sides(shapes: Shapes) {
  const { bottom, width, height } = wholeSize(shapes)
  // A label in two languages becomes one string here, and parseInt reads the number at its start.
  // Words give NaN and an origin gives 0; both are falsy, so the searches below pass over them.
  const lengths = texts(shapes).map(([, , y, label]) => ({
    isBelow: y > bottom,
    length: Number.parseInt(`${label}`, 10),
  }))
  const below = lengths.find(({ isBelow, length }) => isBelow && length)?.length ?? 0
  const beside = lengths.find(({ isBelow, length }) => !isBelow && length)?.length
  // The scale along the bottom is applied to the height. For the garden, 9 × height / width must
  // come to 4, the length written beside it, so the drawing is in proportion.
  return [below, beside, round((below * height) / width)]
}

/** How high each bar is beside the highest. */
function heights(shapes: Shapes) {
  // A bar of no height must still be a polygon to be counted: red 3, blue 6 and green 0 give 0.5,
  // 1 and 0.
  const all = polygons(shapes).map(([, points]) => sizeOf(points).height)
  return all.map(height => round(height / Math.max(...all)))
}

/** How far right of the axes and above them each point lies, when the furthest lies at 1. */
function points(shapes: Shapes) {
  // The first two lines must be the axes, the horizontal one first: its y and the x of the second
  // give the origin.
  const [[, , originY], [, originX]] = lines(shapes)
  const places = circles(shapes).map(([, x, y]) => [x - originX, originY - y])
  // One divisor serves both directions, which keeps the proportion between x and y. For (−3, −4)
  // it stands for 4, so the result is [-0.75, -1].
  const furthest = Math.max(...places.flat().map(Math.abs))
  return places.map(place => place.map(value => round(value / furthest)))
}

/** Where the short hand of a clock points, and where the long one, in degrees from 12 o'clock. */
const hands = (shapes: Shapes) =>
  lines(shapes)
    .map(([, x1, y1, x2, y2]) => [x2 - x1, y2 - y1] as const)
    .sort((one, other) => Math.hypot(...one) - Math.hypot(...other))
    .map(hand => (450 - degrees(hand)) % 360)

/**
 * The polygon must begin with the centre and then follow the rim. The result is the direction of
 * the last rim point from the centre, which equals the angle of the sector when the rim starts
 * straight to the right.
 */
const sectorAngle = (shapes: Shapes) => {
  const [[, [centre, ...rim]]] = polygons(shapes)
  const [x, y] = rim[rim.length - 1]
  return degrees([x - centre[0], y - centre[1]])
}

// Some rows show that a drawing gives what is known and not the answer: the clock stands at 3:30,
// with the short hand at 3.5 × 30 = 105 degrees, not at 5:30. Points are listed in drawing order,
// so (−4, 3) comes before (2, −1) in the slope row.
test.each<[topicId: string, question: string, read: (shapes: Shapes) => unknown, seen: unknown]>([
  ['br1-time-clock', 'What time is it 2 hours after 3:30?', hands, [105, 180]],
  ['br1-data-counting', 'Chart: red 3, blue 6, green 0. How many in all?', heights, [0.5, 1, 0]],
  ['br1-data-counting', 'Chart: red 3, blue 6, green 0.', labels, '3 | Red | 6 | Blue | 0 | Green'],
  ['br1-shapes-position', 'How many straight sides in 9 triangle shapes?', shaded, '0 of 9'],
  ['br1-multiplication', '6 × 10 = ?', shaded, '60 of 66'],
  ['g1-groups', 'There are 3 plates, each with 4 bananas.', shaded, '12 of 15'],
  ['g1-shapes', 'A sign has three straight sides and three corners.', corners, 3],
  ['c1-shape-count', 'Count: △ ○ △ □ △. How many?', shaded, '0 of 5'],
  ['c1-two-groups', 'Two plates each hold 5 sweets.', shaded, '10 of 12'],
  ['g2-solids', 'Which ball-like solid has no corners?', shaded, '0 of 1'],
  ['g3-flat', 'Count the corners on 4 separate shapes, each a triangle.', shaded, '0 of 4'],
  ['g3-mass', 'A box balances weights of 200 g, 50 g and 5 g. Weigh it.', labels, 'Box | 200 g | 50 g | 5 g'],
  ['g3-capacity', 'How many 200-millilitre cups will fill a 2-litre jug?', labels, '2 L | 200 mL'],
  ['c4-capacity-fill', 'You pour 900 mL of juice into 300 mL bottles.', labels, '900 mL | 300 mL'],
  ['g3-mirror', 'A point is 4 squares to the left of a mirror line.', labels, '4 | Mirror'],
  ['n6-reflection', 'A point is 4 cm from a mirror line.', labels, '4 cm | Mirror'],
  ['g4-fraction-picture', 'A strip has been cut into 5 equal parts. Of these, 3 are blue.', shaded, '3 of 5'],
  ['g6-fractions', 'What is 1/4 + 2/3?', shaded, '3 of 7'],
  ['g5-perimeter', 'A garden is 9 metres long and 4 metres wide.', sides, [9, 4, 4]],
  ['g5-area', 'A floor has 6 rows of 9 tiles.', shaded, '0 of 54'],
  ['g5-area', 'A floor has 6 rows of 9 tiles.', widthToHeight, 1.5],
  ['g5-bars', 'The red bar is 6 squares high and the blue bar 3 squares high.', heights, [1, 0.5]],
  ['g5-pictograph', 'With one picture for 5 parcels, what do 7 pictures mean?', shaded, '7 of 7'],
  ['g5-pictograph', 'With one picture for 5 parcels, what do 7 pictures mean?', labels, '1 = 5'],
  ['g5-rotation', 'How often does a regular hexagon fit?', corners, 6],
  ['n8-pythagoras', 'A triangle has legs of 3 cm and 4 cm.', sides, [4, 3, 3]],
  ['g10-trig-ratio', 'The opposite side is 8, the adjacent side is 15 and the hypotenuse is 17.', sides, [15, 8, 8]],
  ['n9-axis', 'Where does (−3, −4) lie?', points, [[-0.75, -1]]],
  [
    'g11-slope',
    'Join (2, −1) and (−4, 3).',
    points,
    [
      [-1, 0.75],
      [0.5, -0.25],
    ],
  ],
  ['g10-sector', 'The radius is 6 cm and the angle is 120°.', sectorAngle, 120],
  ['g10-arc', 'There is an arc of 60° in a circle of radius 6 cm.', labels, 'r = 6 cm | 60°'],
  ['g10-tangents', 'PA = 8 cm. Find PB.', labels, 'P | A | B'],
  ['g11-ellipse', 'For x²/25 + y²/4 = 1 find the foci.', widthToHeight, 2.5],
  ['g12-integral-area', 'From x = 0 to 3, find the area under y = 6x².', labels, 'x | y | 0 | 3'],
  ['c12-between-curves', 'Find the area between y=4x and y=x².', labels, 'x | y | 0 | 4'],
  ['g12-lpp', 'The region has vertices (0,0), (4,0) and (0,6).', sides, [4, 6, 6]],
])('%s draws what is given: %s', (topicId, q, read, seen) => {
  const figure = page.MathFigures?.fromQuestion({ topicId, q })
  // Without a figure the left side is null or undefined, which equals none of the expected values,
  // so a lost drawing fails here.
  expect(figure && read(figure.shapes)).toEqual(seen)
  // The Hindi description comes first and needs a Devanagari character; the English one may hold
  // printable ASCII only, so a sign such as ² or − fails.
  expect(figure?.alt).toEqual([expect.stringMatching(/[\u0900-\u097f]/), expect.stringMatching(/^[ -~]+$/)])
})
