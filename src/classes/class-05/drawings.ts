/*
 * Draws the pictures that go with class 5 questions and with the tasks done on paper. A question
 * drawing gets only the question's text and takes its shape or numbers from the English wording by
 * pattern, so that wording and these patterns must change together. It gives null, and so no
 * picture, when no pattern fits or there would be too much to draw. A task drawing instead gets
 * the task number n and, where a measure varies, asks the givens for it.
 */
import { dot, figure, line, onCircle, polygon, rect, rows, text, times } from '../kit/draw'
import { bars, blue, red } from '../kit/drawings/everyday'
import { type Drawn, firstOf, type QuestionDrawings, reads } from '../kit/drawings/reading'
import {
  bottle,
  box,
  centred,
  cube,
  dots,
  emptyClock,
  grid,
  northArrow,
  star,
  type TaskDrawings,
} from '../kit/drawings/tasks'
import * as given from './givens'

function regularPolygon(asked: string): Drawn {
  // The square pattern refuses a hyphen or word character in front, so "non-square rectangle"
  // finds no side count and gets no picture, while "unmarked square" gives 4.
  const sides = firstOf(asked, [
    [/regular pentagon/, 5],
    [/regular hexagon/, 6],
    [/equilateral triangle/, 3],
    [/(?:^|[^-\w])square\b/, 4],
  ])
  if (!sides) return null
  // Neighbouring corners lie 1/sides of the circle apart, 0.2 for a pentagon, which makes the
  // polygon regular.
  const corners = times(sides, corner => onCircle(145, 64, 52, corner / sides))
  return figure('प्रश्न की सममित आकृति', 'The unmarked figure in the question', [polygon(corners)])
}

/**
 * Serves both the perimeter and the area question: it tries the wording with metres first, then
 * the rows of tiles.
 */
function rectangleOrTiles(asked: string): Drawn {
  // Without a match the empty array leaves long undefined, and control falls through to the tile
  // pattern.
  const [, long, wide] = /(\d+) metres long and (\d+) metres wide/.exec(asked) ?? []
  if (long) {
    // Keeps the rectangle within 148 by 74 at its true proportions. For 18 by 7 metres the larger
    // of 7 and 9 is 9, so the scale is about 8.2 and the full width of 148 is used.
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
  // The tighter direction decides the tile size: 4 rows of 10 give min(21, 22) = 21. The same side
  // is used as the step between tiles, so they touch without gaps.
  const side = Math.min(210 / across, 88 / down)
  const tiles = rows(down * across, across, [35, 16], [side, side], (x, y) => rect(x, y, side, side))
  return figure('फर्श की टाइलें पंक्तियों में', 'Floor tiles arranged in rows', tiles)
}

/**
 * Heights arrive in the order of the sentence, red before blue, and the colour list has to keep
 * that order.
 */
const twoBars = reads(/red bar is (\d+) squares high and the blue bar (\d+) squares high/, (...heights) =>
  figure('दोनों दंडों की ऊँचाई वर्गों में', 'Bar heights in grid squares', bars(heights, [red, blue])),
)

/**
 * Shows the key and the pictures but not their product, which is the answer. With ten to a line,
 * the limit of 20 means two lines at most.
 */
const pictograph = reads(/one picture for (\d+) parcels.*? (\d+) pictures/i, (each, pictures) =>
  pictures > 20
    ? null
    : figure('पार्सलों का चित्रालेख', 'Parcel pictograph', [
        text(20, 21, `1 = ${each}`),
        ...rows(pictures, 10, [20, 38], [25, 31], (x, y) => rect(x, y, 16, 17, true)),
      ]),
)

export const questionDrawings: QuestionDrawings = {
  'g5-rotation': regularPolygon,
  'g5-reflection': regularPolygon,
  'g5-perimeter': rectangleOrTiles,
  'g5-area': rectangleOrTiles,
  'g5-bars': twoBars,
  'g5-pictograph': pictograph,
}

/** What the tasks on paper give; never what they ask for. */
export const taskDrawings: TaskDrawings = {
  'j5-fraction-compare': [
    [
      'दो बराबर लंबी बिना रंगी पट्टियाँ; दिए भिन्न स्वयं दिखाइए।',
      'Two equal-length unshaded strips; represent the requested fractions yourself.',
    ],
    () => [rect(27, 22, 246, 31), rect(27, 77, 246, 31)],
  ],
  'j5-turn-angles': [
    [
      'उत्तर की ओर आरंभिक तीर; घुमाने के बाद का तीर स्वयं बनाइए।',
      'The initial arrow points north; draw the rotated arrow yourself.',
    ],
    () => [...northArrow(91, 25, 94, [10, 14]), centred(91, 17, 'N'), ...emptyClock(219, 64)],
  ],
  'j5-tile-pattern': [
    [
      'टाइल के आयत की बाहरी सीमा; इकाई वर्ग और रंग स्वयं बनाइए।',
      'The rectangular boundary; add the unit tiles and colours yourself.',
    ],
    n => {
      // The strip is 3 to 7 tiles long and centred on x = 150. A tile is 26 units wide and the
      // height 78 is three of them, so the label's 3 holds to scale.
      const along = given.tilesAlong(n)
      return [rect(150 - 13 * along, 18, 26 * along, 78), centred(150, 114, `${along} × 3`)]
    },
  ],
  'j5-weight-capacity': [
    ['250 मिलीलीटर की एक बोतल का नमूना और दिया तेल।', 'A 250-millilitre bottle model and the given quantity of oil.'],
    n => [
      ...bottle(46, 18, '250 mL'),
      polygon([
        [170, 31],
        [272, 31],
        [260, 103],
        [182, 103],
      ]),
      centred(221, 72, `${n} L`),
    ],
  ],
  'j5-rotation-design': [
    ['बिना चिह्न का वर्ग; घुमाव के बाद का चित्र स्वयं बनाइए।', 'An unmarked square; draw its rotated positions yourself.'],
    n => [rect(107, 20, 86, 86), dot(150, 63, 2), centred(150, 125, `${given.squareSide(n)} cm`)],
  ],
  'j5-quilt-area-boundary': [
    [
      'आयत की दी लंबाई और चौड़ाई; क्षेत्रफल और सीमा की गणना स्वयं करें।',
      'The given rectangle dimensions; calculate area and perimeter yourself.',
    ],
    n => {
      // One centimetre is 24 units, which makes the fixed height of 72 the labelled 3 cm. A length
      // of 8 starts at x = 54 and is 192 wide.
      const length = given.quiltLength(n)
      const left = 150 - 12 * length
      return [rect(left, 24, 24 * length, 72), centred(150, 115, `${length} cm`), centred(left - 26, 64, '3 cm')]
    },
  ],
  'j5-factor-arrays': [
    [
      'कुछ इकाई बिंदु और खाली आयत; पूरी व्यवस्था स्वयं बनाइए।',
      'Sample unit dots and an empty rectangle; make your full arrangement yourself.',
    ],
    () => [...dots(6, [30, 30], 3, 19), rect(128, 22, 141, 84), centred(198, 66, '?')],
  ],
  'j5-scaled-map': [
    [
      'नक्शे की जाली, शुरुआती बिंदु और उत्तर दिशा; मार्ग स्वयं खींचिए।',
      'A map grid, starting point and north arrow; draw the route yourself.',
    ],
    () => [...grid(35, 17, 8, 4, 23), dot(58, 86), ...northArrow(263, 27, 85, [6, 11]), centred(263, 16, 'N')],
  ],
  'j5-pictograph-scale': [
    [
      'पहली और दूसरी पंक्ति-समूह में दिए सितारे; हर सितारा पाँच पुस्तकें दिखाता है।',
      'The given stars in the first and second row-groups; each star represents five books.',
    ],
    n => {
      // Both groups wrap after six stars. Lines of stars are 18 apart, so the first group has room
      // for two, at 25 and 43, before the dividing line at 58.
      const { monday, tuesday } = given.stars(n)
      return [
        centred(13, 30, 'A'),
        ...rows(monday, 6, [40, 25], [43, 18], star),
        line(25, 58, 282, 58),
        centred(13, 83, 'B'),
        ...rows(tuesday, 6, [40, 78], [43, 18], star),
      ]
    },
  ],
  'j5-cube-net': [
    ['बंद घन का नमूना; छह वर्गों वाला जाल स्वयं बनाइए।', 'A closed cube model; draw the six-square net yourself.'],
    n => [...cube(114, 39, 53), centred(146, 122, `${given.cubeEdge(n)} cm`)],
  ],
  'j5-box-volume': [
    [
      'डिब्बे की तीन दी हुई मापें; परतों के घन स्वयं बनाइए।',
      'The three stated box dimensions; draw the cubes in each layer yourself.',
    ],
    n => {
      // The length scale is 28 units per centimetre, and 56 is the stated 2 cm on that scale.
      // Labels that depend on the length are placed from right, so they move with the box.
      const length = given.boxLength(n)
      const right = 80 + 28 * length
      return [
        ...box(80, 44, 28 * length, 56, 34, -34),
        centred((80 + right) / 2, 116, `${length} cm`),
        centred(right + 52, 59, '2 cm'),
        centred(70, 24, '3 cm'),
      ]
    },
  ],
}
