/*
 * Matches a question's English text against known wordings and sketches the flat shape, solid,
 * mirror line or right triangle it describes, or gives null. Flat shapes and solids are fixed
 * sketches chosen by the first pattern that fits, so the order of the patterns matters. The mirror
 * and the triangle put the question's own numbers into their labels, and only the triangle is also
 * scaled by them.
 */
import type { FigureShape } from '../../../common/figure'
import { circle, cuboid, dot, ellipseArc, figure, line, polygon, rect, rows, text, triangle } from '../draw'
import { type Drawn, firstOf } from './reading'

/**
 * The keys are the lower-case words that the pattern in `describedShape` captures; a new word
 * there needs an entry here.
 */
const shapeRow: Record<string, (x: number, y: number) => FigureShape> = {
  circle: (x, y) => circle(x, y, 16),
  triangle: (x, y) => triangle(x, y, 19),
  square: (x, y) => rect(x - 16, y - 12, 24, 24),
  rectangle: (x, y) => rect(x - 16, y - 12, 35, 24),
}

export function describedShape(asked: string): Drawn {
  const many = /^How many straight sides in (\d+) (circle|triangle|square|rectangle) shapes\?/i.exec(asked)
  const count = Number(many?.[1])
  // A count outside 1 to 9 isn't drawn as a row but goes on to the single shapes below. Nine
  // shapes fill a row of five and one of four.
  if (many && count >= 1 && count <= 9) {
    const draw = shapeRow[many[2].toLowerCase()]
    const shapes = rows(count, 5, [45, 36], [50, 55], draw)
    return figure('प्रश्न में दी गई आकृतियाँ', 'Shapes to inspect in this example', shapes)
  }
  const shape = firstOf(asked, [
    [/triangle (?:have|has)|equilateral triangle|three (?:straight |equal )?sides/i, triangle(150, 70, 57)],
    [/four equal sides and four right angles|shape.*: square|square have/i, rect(110, 20, 78, 78)],
    [/rectangle have|shape.*: rectangle/i, rect(84, 32, 130, 65)],
    [/circle have|shape.*: circle/i, circle(150, 64, 46)],
  ])
  return shape ? figure('सवाल में बताई गई आकृति', 'The shape described in the question', [shape]) : null
}

/**
 * A full turn in radians. Half of it draws one side of an ellipse, for an edge whose other side
 * stays hidden.
 */
const turn = 2 * Math.PI

export function solid(asked: string): Drawn {
  const shapes = firstOf(asked, [
    [
      /ball-like|round and has no corners|entire surface is curved/i,
      [circle(146, 65, 44), ...ellipseArc(146, 65, 44, 11, 0, turn / 2)],
    ],
    [
      /two equal circular flat ends|two flat circular (?:ends|faces)/i,
      [
        ...ellipseArc(147, 36, 42, 12, 0, turn),
        line(105, 36, 105, 88),
        line(189, 36, 189, 88),
        ...ellipseArc(147, 88, 42, 12, 0, turn / 2),
      ],
    ],
    [
      /circular base.*(?:one tip|one vertex)|one circular base.*point/i,
      [line(147, 16, 101, 91), line(147, 16, 193, 91), ...ellipseArc(147, 91, 46, 12, 0, turn)],
    ],
    [/^(?!.*(?:cuboid|not a cube)).*(?:cube|(?:six|6) equal square faces)/is, cuboid(112, 45, 50, 50, 17, -13)],
  ])
  return shapes ? figure('दिए गए ठोस का रेखाचित्र', 'Sketch of the described solid', shapes) : null
}

/**
 * The sketch isn't to scale: the point stays in one place and only the label carries the distance.
 * A distance in squares is written as a bare number, one in cm with its unit.
 */
export function mirror(asked: string): Drawn {
  const [, distance, unit] = /(\d+) (squares|cm) (?:to the left of|from) a mirror line/.exec(asked) ?? []
  if (!distance) return null
  return figure('दर्पण रेखा और उससे बाईं ओर दिया बिंदु', 'Mirror line and the given point on its left', [
    line(155, 13, 155, 113),
    dot(76, 65, 4),
    line(81, 67, 152, 67),
    text(94, 60, unit === 'cm' ? `${distance} cm` : distance),
    text(161, 24, ['दर्पण', 'Mirror']),
  ])
}

/**
 * The first number is the upright side and the second the base, in both wordings. One scale serves
 * both, so the proportions hold: 3 and 4 give min(175 / 4, 78 / 3) = 26, a triangle 104 wide and
 * 78 high. The hypotenuse and θ are labelled only where the wording gives all three sides.
 */
export function rightTriangle(asked: string): Drawn {
  const legs = /legs of (\d+) cm and (\d+) cm/.exec(asked)
  const sides = /opposite side is (\d+), the adjacent side is (\d+) and the hypotenuse is (\d+)/.exec(asked)
  const found = legs ?? sides
  if (!found) return null
  const [upright, base] = [Number(found[1]), Number(found[2])]
  const scale = Math.min(175 / base, 78 / upright)
  const [x, y] = [65 + base * scale, 105 - upright * scale]
  const [middle, middleUp] = [65 + (base * scale) / 2, 105 - (upright * scale) / 2]
  return figure('दी गई भुजाओं वाला समकोण त्रिभुज', 'Right triangle showing the given sides', [
    polygon([
      [65, 105],
      [x, 105],
      [x, y],
    ]),
    line(x - 7, 105, x - 7, 98),
    line(x - 7, 98, x, 98),
    text(middle, 123, String(base)),
    text(x + 6, middleUp - 5, String(upright)),
    ...(legs
      ? []
      : [text(middle - 6 * found[3].length, middleUp - 6, found[3]), text(65 + (17 * base) / upright, 99, 'θ')]),
  ])
}
