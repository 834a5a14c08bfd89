/*
 * Turns the English wording of a question into a small drawing by matching patterns against it and
 * placing shapes at fixed coordinates. Simple makers come from reads, which hands the captured
 * numbers to a drawing function; the others match their wordings themselves and often try several.
 * The table at the end ties topic ids to makers, and no maker keeps state between calls. Limits on
 * counts keep the shapes within the picture, and a number beyond them gives null.
 */
import type { Figure, FigureShape } from '../common/figure'
import type { Pair } from '../common/text'
import {
  axes,
  circle,
  cuboid,
  dot,
  ellipseArc,
  figure,
  line,
  onCircle,
  type Point,
  polygon,
  rect,
  rows,
  text,
  times,
  triangle,
} from './draw'
import type { QuestionFigureMaker } from './math-figures'
import { points } from './points'

// Each topic's questions keep their English wording, in which these makers find what they draw. They show what a
// question gives, never its answer; a wording they don't know has no figure.

type Drawn = Figure | null

/** A maker that reads one wording and draws its numbers. */
const reads =
  (pattern: RegExp, draw: (...numbers: number[]) => Drawn): QuestionFigureMaker =>
  asked => {
    // Patterns must not carry the g flag, or exec would start where the match in the previous
    // question ended. Captured groups become the arguments in order, so each pattern and its
    // drawing function have to agree.
    const found = pattern.exec(asked)
    return found && draw(...found.slice(1).map(Number))
  }

/** The first wording that a text holds decides. */
const firstOf = <Value>(asked: string, cases: readonly (readonly [RegExp, Value])[]): Value | undefined =>
  cases.find(([pattern]) => pattern.test(asked))?.[1]

const clock = reads(/\b(?:after|before|from|shows?)\s+(\d{1,2}):(\d{2})/i, (hour, minute) => {
  const [x, y] = [149, 63]
  // A turn is a fraction of the full circle, starting at the top.
  const hand = (turn: number, length: number) => line(x, y, ...onCircle(x, y, length, turn))
  return figure('दी गई शुरुआती घड़ी', 'Clock showing the given starting time', [
    circle(x, y, 49),
    ...times(12, place => {
      // Places count from 0, numerals from 1; numeral 12 makes a full turn and lands at the top.
      const numeral = place + 1
      const [left, middle] = onCircle(x, y, 40, numeral / 12)
      // Two-digit numerals start further left to stay centred on their mark.
      return text(left - (numeral > 9 ? 6 : 3), middle + 4, numeral)
    }),
    hand(((hour % 12) + minute / 60) / 12, 25),
    hand(minute / 60, 35),
    dot(x, y, 2),
  ])
})

/**
 * Draws bars on a base line at y = 98, the tallest 68 high and the others in proportion: 4, 8 and
 * 2 give 34, 68 and 17. Every value needs a name at the same place.
 */
function bars(values: readonly number[], names: readonly Pair[]): FigureShape[] {
  // At least 1, so that values which are all zero do not divide by zero.
  const top = Math.max(1, ...values)
  return [
    line(28, 98, 273, 98),
    ...values.flatMap((value, place) => {
      const [x, height] = [43 + 70 * place, (68 * value) / top]
      return [rect(x, 98 - height, 34, height, true), text(x, 90 - height, value), text(x - 5, 116, names[place])]
    }),
  ]
}
const [red, blue, green]: Pair[] = [
  ['लाल', 'Red'],
  ['नीला', 'Blue'],
  ['हरा', 'Green'],
]

/**
 * The names have to follow the order in which the pattern captures the counts.
 */
const colourCounts = reads(/red (\d+), blue (\d+), green (\d+)/i, (...counts) =>
  figure('दिए गए रंगों की गिनती का दंड आलेख', 'Bar chart of the given colour counts', bars(counts, [red, blue, green])),
)

/**
 * Splits one width into equal parts and fills the first ones. For 3 of 5 in a width of 230, each
 * part is 46 wide and those at offsets 0, 46 and 92 are filled.
 */
const fractionStrip = (shaded: number, parts: number, x: number, y: number, width = 230) =>
  times(parts, place => rect(x + (place * width) / parts, y, width / parts, 24, place < shaded))

/**
 * At most 25 parts, as thinner ones would be hard to count, and never more shaded than there are.
 */
const fraction = reads(/into (\d+) equal parts.*? (\d+) are (?:blue|shaded)/i, (parts, shaded) =>
  parts >= 26 || shaded > parts
    ? null
    : figure(
        'बराबर भागों में बँटी पट्टी में दिए गए भाग रंगे हैं',
        'Equal parts of a strip with the stated pieces shaded',
        fractionStrip(shaded, parts, 35, 52),
      ),
)

/**
 * Both strips have the same width, so their shaded lengths can be compared. Improper fractions
 * would overrun a strip and a zero denominator has no parts, so neither is drawn. The sum or
 * difference itself is left out.
 */
const twoFractions = reads(/(\d+)\/(\d+)\s*[+−-]\s*(\d+)\/(\d+)/, (a, b, c, d) =>
  a > b || c > d || !b || !d || b > 24 || d > 24
    ? null
    : figure('एक ही लंबाई की दो भिन्न पट्टियाँ', 'Two fraction strips using the same whole', [
        ...fractionStrip(a, b, 35, 22),
        ...fractionStrip(c, d, 35, 76),
      ]),
)

const shapeRow: Record<string, (x: number, y: number) => FigureShape> = {
  circle: (x, y) => circle(x, y, 16),
  triangle: (x, y) => triangle(x, y, 19),
  square: (x, y) => rect(x - 16, y - 12, 24, 24),
  rectangle: (x, y) => rect(x - 16, y - 12, 35, 24),
}

function describedShape(asked: string): Drawn {
  const many = /^How many straight sides in (\d+) (circle|triangle|square|rectangle) shapes\?/i.exec(asked)
  // NaN when the wording does not match.
  const count = Number(many?.[1])
  if (many && count >= 1 && count <= 9) {
    const draw = shapeRow[many[2].toLowerCase()]
    const shapes = rows(count, 5, [45, 36], [50, 55], draw)
    return figure('प्रश्न में दी गई आकृतियाँ', 'Shapes to inspect in this example', shapes)
  }
  // Reached for questions about a single shape, and also when the count above is out of range.
  const shape = firstOf(asked, [
    [/triangle (?:have|has)|equilateral triangle|three (?:straight |equal )?sides/i, triangle(150, 70, 57)],
    [/four equal sides and four right angles|shape.*: square|square have/i, rect(110, 20, 78, 78)],
    [/rectangle have|shape.*: rectangle/i, rect(84, 32, 130, 65)],
    [/circle have|shape.*: circle/i, circle(150, 64, 46)],
  ])
  return shape ? figure('सवाल में बताई गई आकृति', 'The shape described in the question', [shape]) : null
}

/**
 * A full turn in radians, for ellipseArc; the hands of the clock measure theirs as a fraction of a
 * circle.
 */
const turn = 2 * Math.PI

function solid(asked: string): Drawn {
  // Round solids get their depth from flattened ellipses, of which a half arc shows just one side
  // of the rim. The cube comes last and first rules out texts holding "cuboid" or "not a cube";
  // without that, a question that only mentions a cube to deny it would show one.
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

const symbols: Record<string, (x: number, y: number) => FigureShape> = {
  '△': (x, y) => triangle(x, y, 12),
  '○': (x, y) => circle(x, y, 8),
  '□': (x, y) => rect(x - 7, y - 7, 14, 14),
}

function symbolRow(asked: string): Drawn {
  const found = asked.match(/[△○□]/g) ?? []
  // With ten to a row, 24 symbols fill three rows.
  if (!found.length || found.length > 24) return null
  // The place picks the symbol, so a mixed row keeps the order it has in the question.
  const shapes = rows(found.length, 10, [23, 38], [27, 31], (x, y, place) => symbols[found[place]](x, y))
  return figure('गिनने के लिए अलग-अलग आकृतियाँ', 'Shapes to group and count', shapes)
}

function equalGroups(asked: string): Drawn {
  const two = /^Two plates each hold (\d+)/.exec(asked)
  // Reads "3 plates, each with 4" as well as a text that starts with "3 × 4"; in both the groups
  // come first.
  const any = /(\d+) plates, each with (\d+)/.exec(asked) ?? /^(\d+)\s*×\s*(\d+)/.exec(asked)
  const [groups, items] = two ? [2, Number(two[1])] : [Number(any?.[1]), Number(any?.[2])]
  // Written as a negated range on purpose: without a match both numbers are NaN, every comparison
  // is false and the result is null. Tests such as groups > 6 would let NaN through.
  if (!(groups >= 1 && groups <= 6 && items >= 1 && items <= 10)) return null
  // Three groups get 90 each, with plates at 14, 104 and 194 that are 86 wide, which leaves a gap
  // of 4.
  const width = 270 / groups
  const plates = times(groups, group => {
    const left = 14 + group * width
    // Items stand two to a row, 14 apart. The allowed ten make five rows from y = 33 to 89, still
    // inside the plate, which ends at 106.
    return [
      rect(left, 20, width - 4, 86),
      ...rows(items, 2, [left + 7, 33], [(width - 20) / 2, 14], (x, y) => dot(x, y)),
    ]
  })
  return figure('बराबर समूहों में रखी वस्तुएँ', 'Objects arranged into equal groups', plates.flat())
}

/**
 * Smaller than in shapeRow, because these stand eight to a row. The keys have to cover every shape
 * the pattern in separateShapes accepts.
 */
const flatShapes: Record<string, (x: number, y: number) => FigureShape> = {
  triangle: (x, y) => triangle(x, y, 13),
  square: (x, y) => rect(x - 10, y - 8, 16, 16),
  rectangle: (x, y) => rect(x - 10, y - 8, 24, 16),
}

function separateShapes(asked: string): Drawn {
  // Without a match the empty list leaves shape undefined, which the next line turns into no
  // figure.
  const [, count, shape] = /on (\d+) separate shapes, each a (triangle|square|rectangle)/i.exec(asked) ?? []
  if (!shape || Number(count) > 20) return null
  const shapes = rows(Number(count), 8, [23, 35], [34, 32], flatShapes[shape.toLowerCase()])
  return figure('कोने गिनने के लिए दी गई आकृतियाँ', 'The shapes whose corners are to be counted', shapes)
}

function balance(asked: string): Drawn {
  // Takes the text up to the first full stop followed by a blank, so weights named later in the
  // question are not put on the pan.
  const [, stated = ''] = /balances weights of (.*?)\. /i.exec(asked) ?? []
  const weights = [...stated.matchAll(/(\d+) g/g)].map(([, grams]) => `${grams} g`)
  if (!weights.length || weights.length > 4) return null
  // The weights share 94 units of the right pan. Two of them are 47 apart, at 177 and 224, and
  // each is 44 wide.
  const width = 94 / weights.length
  // Serves for the foot of the stand as well as for both pans.
  const pan = (points: readonly Point[]) => polygon(points, true)
  // The beam is level because the question says the scale balances. The box bears only its name,
  // since its weight is what the stated ones add up to.
  return figure('संतुलित तराज़ू पर डिब्बा और दिए हुए बाट', 'A balanced scale holding the box and the stated weights', [
    line(63, 23, 225, 23),
    dot(144, 23, 4),
    line(144, 26, 144, 95),
    pan([
      [144, 86],
      [129, 108],
      [159, 108],
    ]),
    line(116, 109, 171, 109),
    line(63, 23, 26, 78),
    line(63, 23, 101, 78),
    pan([
      [24, 78],
      [102, 78],
      [92, 84],
      [35, 84],
    ]),
    rect(47, 54, 34, 23, true),
    text(51, 69, ['डिब्बा', 'Box']),
    line(225, 23, 169, 78),
    line(225, 23, 280, 78),
    pan([
      [166, 78],
      [283, 78],
      [272, 84],
      [178, 84],
    ]),
    ...weights.flatMap((weight, place) => {
      const x = 177 + place * width
      return [rect(x, 61, width - 3, 16, true), rect(x + width / 2 - 5, 56, 7, 4), text(x, 100, weight)]
    }),
  ])
}

function containers(asked: string): Drawn {
  const cups = /(\d+)[- ]millilitre cups.*?(\d+)[- ]litre jug/i.exec(asked)
  const bottles = /(\d+) mL.*?(\d+) mL bottles/i.exec(asked)
  const found = cups ?? bottles
  if (!found) return null
  // The two wordings name the vessels in opposite order: "250-millilitre cups" comes before
  // "2-litre jug", while the other gives the larger container first. Both end up as jug, then cup.
  const [jug, cup] = cups ? [`${cups[2]} L`, `${cups[1]} mL`] : [`${found[1]} mL`, `${found[2]} mL`]
  // The vessels keep one size whatever the amounts; only the labels change.
  return figure('जग और कप पर दी गई मात्राएँ', 'Containers labelled with the stated amounts', [
    polygon([
      [38, 29],
      [55, 29],
      [59, 19],
      [106, 19],
      [102, 93],
      [49, 93],
    ]),
    polygon([
      [106, 31],
      [128, 32],
      [124, 60],
      [104, 65],
      [105, 58],
      [117, 56],
      [119, 39],
      [106, 38],
    ]),
    polygon([
      [171, 56],
      [218, 56],
      [211, 93],
      [178, 93],
    ]),
    polygon([
      [217, 60],
      [231, 60],
      [228, 75],
      [215, 79],
      [216, 73],
      [222, 70],
      [224, 65],
      [217, 65],
    ]),
    text(59, 113, jug),
    text(174, 113, cup),
  ])
}

function mirror(asked: string): Drawn {
  const [, distance, unit] = /(\d+) (squares|cm) (?:to the left of|from) a mirror line/.exec(asked) ?? []
  if (!distance) return null
  // The point stands at a fixed spot and the distance is only written beside it, so the drawing is
  // not to scale. A count of squares is labelled without a unit.
  return figure('दर्पण रेखा और उससे बाईं ओर दिया बिंदु', 'Mirror line and the given point on its left', [
    line(155, 13, 155, 113),
    dot(76, 65, 4),
    line(81, 67, 152, 67),
    text(94, 60, unit === 'cm' ? `${distance} cm` : distance),
    text(161, 24, ['दर्पण', 'Mirror']),
  ])
}

/**
 * Shades the region under a parabola from 0 to a bound, or between a straight line and y = x². The
 * axes are stretched to the region, so one curve fits every question and only the bound's label
 * changes.
 */
function area(asked: string): Drawn {
  const under = /From x = 0 to (\d+).*?y = (\d+)x²/.exec(asked)
  const between = /y=(\d+)x and y=x²/.exec(asked)
  // For the second wording the line's slope is the bound: y = 3x and y = x² meet at 0 and 3.
  const bound = under?.[1] ?? between?.[1]
  if (!bound) return null
  // 25 points from (38, 103) up to (230, 34). Halfway, place 12 gives x = 134 and a height of 69 /
  // 4 = 17.25.
  const parabola = times(25, place => [38 + 8 * place, 103 - 69 * (place / 24) ** 2] as const)
  // Between the curves, the edge that closes the polygon from its last point to its first is the
  // straight line itself. Under the curve, the base is drawn first and the parabola is walked
  // backwards, so that the outline does not cross itself.
  const region: readonly Point[] = between ? parabola : [[38, 103], [230, 103], ...[...parabola].reverse()]
  return figure('छायांकित भाग सवाल में दी गई सीमाओं के बीच है', 'Shading marks the region bounded by the given curves', [
    polygon(region, true),
    ...axes(26, 266, 118, 12, 38, 103),
    text(261, 100, 'x'),
    text(43, 14, 'y'),
    text(25, 118, '0'),
    text(228, 118, bound),
  ])
}

function regularPolygon(asked: string): Drawn {
  // The square has to be a word of its own, not the end of a hyphenated one.
  const sides = firstOf(asked, [
    [/regular pentagon/, 5],
    [/regular hexagon/, 6],
    [/equilateral triangle/, 3],
    [/(?:^|[^-\w])square\b/, 4],
  ])
  if (!sides) return null
  // The first corner is at the top, so a square stands on its tip. Neither centre nor axes are
  // marked.
  const corners = times(sides, corner => onCircle(145, 64, 52, corner / sides))
  return figure('प्रश्न की सममित आकृति', 'The unmarked figure in the question', [polygon(corners)])
}

function rectangleOrTiles(asked: string): Drawn {
  const [, long, wide] = /(\d+) metres long and (\d+) metres wide/.exec(asked) ?? []
  if (long) {
    // Fits the rectangle into 148 by 74 with true proportions. For 10 by 4 metres the larger of 4
    // and 5 is 5, so the scale is 14.8 and the drawing 148 by 59.2.
    const scale = 74 / Math.max(Number(wide), Number(long) / 2)
    const [width, height] = [Number(long) * scale, Number(wide) * scale]
    return figure('आयत की दो भुजाओं पर उनकी माप', 'A rectangle labelled with its given dimensions', [
      rect(52, 19, width, height),
      text(54, 35 + height, `${long} m`),
      text(58 + width, 40, `${wide} m`),
    ])
  }
  const found = /(\d+) rows of (\d+) tiles/.exec(asked)
  if (!found) return null
  const [down, across] = [Number(found[1]), Number(found[2])]
  if (down * across > 150) return null
  // Tiles stay square, so the tighter direction decides: 4 rows of 6 give the smaller of 35 and
  // 22. The same side serves as the step below, so the tiles touch.
  const side = Math.min(210 / across, 88 / down)
  const tiles = rows(down * across, across, [35, 16], [side, side], (x, y) => rect(x, y, side, side))
  return figure('फर्श की टाइलें पंक्तियों में', 'Floor tiles arranged in rows', tiles)
}

/**
 * Heights are relative to the taller bar: 3 and 6 squares are drawn 34 and 68 high.
 */
const twoBars = reads(/red bar is (\d+) squares high and the blue bar (\d+) squares high/, (...heights) =>
  figure('दोनों दंडों की ऊँचाई वर्गों में', 'Bar heights in grid squares', bars(heights, [red, blue])),
)

/**
 * The key tells what one picture stands for and the pictures are drawn as counted; the product is
 * left to the learner. Twenty fill two rows.
 */
const pictograph = reads(/one picture for (\d+) parcels.*? (\d+) pictures/i, (each, pictures) =>
  pictures > 20
    ? null
    : figure('पार्सलों का चित्रालेख', 'Parcel pictograph', [
        text(20, 21, `1 = ${each}`),
        ...rows(pictures, 10, [20, 38], [25, 31], (x, y) => rect(x, y, 16, 17, true)),
      ]),
)

function rightTriangle(asked: string): Drawn {
  const legs = /legs of (\d+) cm and (\d+) cm/.exec(asked)
  const sides = /opposite side is (\d+), the adjacent side is (\d+) and the hypotenuse is (\d+)/.exec(asked)
  const found = legs ?? sides
  if (!found) return null
  // In both wordings the first number is the upright side and the second the base, with the right
  // angle at the lower right.
  const [upright, base] = [Number(found[1]), Number(found[2])]
  // One scale for both sides keeps the angles true. Sides of 6 and 8 give the smaller of 175 / 8
  // and 78 / 6, which is 13, so the triangle is 104 wide and 78 high.
  const scale = Math.min(175 / base, 78 / upright)
  const [x, y] = [65 + base * scale, 105 - upright * scale]
  // The midpoint of the base and that of the upright together also give the middle of the
  // hypotenuse, where its label goes.
  const [middle, middleUp] = [65 + (base * scale) / 2, 105 - (upright * scale) / 2]
  // The hypotenuse and θ are labelled only when the question states them; with two legs given, its
  // length may be what is asked. θ moves to the right as the triangle gets flatter, to stay within
  // the narrowing corner.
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

function sector(asked: string): Drawn {
  const [, radius] = /radius (?:is |of )?(\d+) cm/.exec(asked) ?? []
  const [, angle] = /(?:angle is|arc of) (\d+)°/.exec(asked) ?? []
  // Radius and angle are looked for separately, so they may come in either order, but both are
  // needed.
  if (!radius || !angle) return null
  // 48 equal steps need 49 points; for 90° each step is 1.875°. The sine is subtracted because y
  // grows downwards, so the sector opens anticlockwise from the right.
  const rim = times(49, place => {
    const at = ((Number(angle) * place) / 48) * (Math.PI / 180)
    return [136 + 48 * Math.cos(at), 65 - 48 * Math.sin(at)] as const
  })
  return figure('त्रिज्या और निर्दिष्ट त्रिज्यखंड', 'Radius and indicated sector', [
    circle(136, 65, 48),
    polygon([[136, 65], ...rim], true),
    text(201, 51, `r = ${radius} cm`),
    text(201, 73, `${angle}°`),
  ])
}

/**
 * A fixed drawing that shows none of the numbers. The touching points belong to this circle and
 * this P: with radius 42 and P 110 from the centre, they lie 42² / 110 ≈ 16 to the right of the
 * centre and about 39 above and below it. Moving P or changing the radius means working them out
 * again.
 */
const tangents: QuestionFigureMaker = asked =>
  /PA\s*=/.test(asked) &&
  figure('बाहरी बिंदु से वृत्त पर दो स्पर्श रेखाएँ', 'Two tangents drawn from an external point', [
    circle(114, 65, 42),
    line(224, 65, 130, 26),
    line(224, 65, 130, 104),
    text(226, 67, 'P'),
    text(129, 22, 'A'),
    text(129, 118, 'B'),
  ])

const ellipse = reads(/x²\/(\d+)\s*\+\s*y²\/(\d+)\s*=\s*1/, (aSquared, bSquared) => {
  // The equation holds the squares of the half axes, so 25 and 9 stand for 5 and 3.
  const [a, b] = [Math.sqrt(aSquared), Math.sqrt(bSquared)]
  // One scale for both directions keeps the shape true: 5 and 3 give the smaller of 17.2 and 15,
  // so the half axes are drawn 75 and 45 long.
  const scale = Math.min(86 / a, 45 / b)
  // 80 steps of π / 40 make one full turn; the polygon closes the last step itself.
  const rim = times(80, place => {
    const at = (Math.PI * place) / 40
    return [150 + scale * a * Math.cos(at), 65 + scale * b * Math.sin(at)] as const
  })
  return figure('निर्देशांक अक्षों पर दीर्घवृत्त', 'Ellipse centred on the coordinate axes', [
    ...axes(34, 263, 122, 8, 150, 65),
    polygon(rim),
    text(260, 58, 'x'),
    text(154, 12, 'y'),
  ])
})

const feasibleRegion = reads(/vertices \(0,\s*0\), \((\d+),\s*0\) and \(0,\s*(\d+)\)/, (across, up) => {
  // Both axes share the scale, so the slanting edge keeps its slope. For (6, 0) and (0, 4) it is
  // the smaller of 25 and 18.5, which puts the corners at x = 169 and y = 23.
  const scale = Math.min(150 / across, 74 / up)
  const [x, y] = [58 + scale * across, 97 - scale * up]
  return figure('अक्षों के बीच दिया हुआ सुसंगत क्षेत्र', 'Given feasible region on the coordinate axes', [
    polygon(
      [
        [58, 97],
        [x, 97],
        [58, y],
      ],
      true,
    ),
    ...axes(40, 260, 112, 6, 58, 97),
    text(46, 114, '0'),
    text(x, 114, String(across)),
    text(34, y + 4, String(up)),
    text(260, 95, 'x'),
    text(64, 13, 'y'),
  ])
})

/** Which topics' questions each maker reads. */
export const questionFigures: readonly (readonly [topicIds: readonly string[], maker: QuestionFigureMaker])[] = [
  [['br1-time-clock', 'g3-time', 'g2-clock'], clock],
  [['br1-data-counting'], colourCounts],
  [['g4-fraction-picture'], fraction],
  [['g6-fractions'], twoFractions],
  [['br1-shapes-position', 'g1-shapes', 'g4-symmetry'], describedShape],
  [['g2-solids', 'g3-toys'], solid],
  [['c1-shape-count'], symbolRow],
  [['g1-groups', 'c1-two-groups', 'br1-multiplication'], equalGroups],
  [['g3-flat'], separateShapes],
  [['g3-mass'], balance],
  [['g3-capacity', 'c4-capacity-fill'], containers],
  [['g3-mirror', 'c4-reflection', 'n6-reflection'], mirror],
  [['g9-coordinates', 'n9-distance', 'n9-axis', 'n9-slope', 'g11-slope'], points],
  [['g12-integral-area', 'c12-between-curves'], area],
  [['g5-rotation', 'g5-reflection'], regularPolygon],
  [['g5-perimeter', 'g5-area'], rectangleOrTiles],
  [['g5-bars'], twoBars],
  [['g5-pictograph'], pictograph],
  [['n8-pythagoras', 'g10-trig-ratio'], rightTriangle],
  [['g10-sector', 'g10-arc'], sector],
  [['g10-tangents'], tangents],
  [['g11-ellipse'], ellipse],
  [['g12-lpp'], feasibleRegion],
]
