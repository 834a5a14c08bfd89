/*
 * Draws the pictures for questions and for paper tasks, using two different sources for the
 * numbers. A question drawing receives the finished question text and reads its values back out of
 * the English wording, giving null when the text does not fit. A task drawing receives n and,
 * where the givens module has a function for its values, calls the same one as the task text, so
 * both show the same numbers. Task drawings leave blanks or question marks where the child has to
 * find something.
 */
import type { FigureShape } from '../../common/figure'
import {
  circle,
  dot,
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
} from '../kit/draw'
import { clock, containers } from '../kit/drawings/everyday'
import type { Drawn, QuestionDrawings } from '../kit/drawings/reading'
import { mirror, solid } from '../kit/drawings/shapes'
import {
  bottle,
  centred,
  clockFace,
  cube,
  dots,
  emptyClock,
  grid,
  northArrow,
  type TaskDrawings,
} from '../kit/drawings/tasks'
import * as given from './givens'

/**
 * Each function draws one shape near the point x, y. Square and rectangle share the same corner
 * offset and a height of 16, so they differ only in width, 16 against 24. The keys must match the
 * shape words in the pattern of separateShapes, because the Record type would not report a missing
 * one.
 */
const flatShapes: Record<string, (x: number, y: number) => FigureShape> = {
  triangle: (x, y) => triangle(x, y, 13),
  square: (x, y) => rect(x - 10, y - 8, 16, 16),
  rectangle: (x, y) => rect(x - 10, y - 8, 24, 16),
}

/**
 * Depends on the exact English phrase "on 6 separate shapes, each a triangle". If the question is
 * reworded, the drawing disappears without an error.
 */
function separateShapes(asked: string): Drawn {
  // When nothing matches, exec gives null and the empty array leaves count and shape undefined,
  // which the next line catches.
  const [, count, shape] = /on (\d+) separate shapes, each a (triangle|square|rectangle)/i.exec(asked) ?? []
  // Testing shape first covers a failed match; the count limit then keeps more than 20 shapes from
  // being drawn.
  if (!shape || Number(count) > 20) return null
  // The pattern ignores case, so the word is put in lower case before it is used as a key.
  const shapes = rows(Number(count), 8, [23, 35], [34, 32], flatShapes[shape.toLowerCase()])
  return figure('कोने गिनने के लिए दी गई आकृतियाँ', 'The shapes whose corners are to be counted', shapes)
}

function balance(asked: string): Drawn {
  // The lazy group stops at the first full stop followed by a space, so later amounts in the
  // question are not taken for weights. Without a match, stated is an empty string and the list of
  // weights below stays empty.
  const [, stated = ''] = /balances weights of (.*?)\. /i.exec(asked) ?? []
  // The g flag is required, since matchAll throws without it. The text "200 g and 50 g" becomes
  // the two labels "200 g" and "50 g".
  const weights = [...stated.matchAll(/(\d+) g/g)].map(([, grams]) => `${grams} g`)
  if (!weights.length || weights.length > 4) return null
  // Shares 94 units of the right pan equally. Two weights get 47 each and start at x = 177 and
  // 224; four get 23.5 each. Each block is drawn 3 units narrower than its share, which leaves the
  // gap between neighbours.
  const width = 94 / weights.length
  // Also used for the foot of the stand. The parameter type lets the number pairs below be read as
  // points instead of plain number arrays.
  const pan = (points: readonly Point[]) => polygon(points, true)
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
      const low = place % 2 ? 14 : 0 // neighbours' labels would touch on one line
      return [rect(x, 61, width - 3, 16, true), rect(x + width / 2 - 5, 56, 7, 4), text(x, 98 + low, weight)]
    }),
  ])
}

/**
 * The clock here draws a picture and comes from a different module than the function of the same
 * name used by the task texts.
 */
export const questionDrawings: QuestionDrawings = {
  'g3-toys': solid,
  'g3-flat': separateShapes,
  'g3-mirror': mirror,
  'g3-mass': balance,
  'g3-capacity': containers,
  'g3-time': clock,
}

/** What the tasks on paper give; never what they ask for. */
export const taskDrawings: TaskDrawings = {
  'j3-name-votes': [
    [
      'तीन नामों के दिए वोट A, B, C में दिखाए गए हैं; मिलान-चिह्न स्वयं बनाइए।',
      'The three given vote counts labelled A, B and C; make your own tallies.',
    ],
    n => [
      rect(28, 16, 244, 96),
      line(28, 48, 272, 48),
      line(28, 80, 272, 80),
      line(100, 16, 100, 112),
      ...given
        .votes(n)
        .flatMap((votes, place) => [centred(60, 38 + 32 * place, 'ABC'[place]), centred(185, 38 + 32 * place, votes)]),
    ],
  ],
  'j3-toy-solids': [
    [
      'एक गेंद और प्रश्न में दिए पासों का रेखाचित्र; ठोसों के नाम स्वयं बताइए।',
      'A ball and the stated number of die-shaped objects; name the solids yourself.',
    ],
    n => [
      circle(34, 65, 25),
      line(9, 65, 59, 65),
      ...times(given.dice(n), place => cube(85 + 70 * place, 49, 35)).flat(),
    ],
  ],
  'j3-hundred-line': [
    [
      'संख्या-रेखा पर शुरुआत लिखी है; दस के कदम स्वयं दिखाइए।',
      'The starting value is marked on a number line; draw the jumps of ten yourself.',
    ],
    n => [
      line(30, 72, 270, 72),
      ...[given.firstMark(n), '?', '?', '?'].flatMap((label, place) => {
        // Marks stand at 30, 110, 190 and 270, so the first and last meet the ends of the line.
        const x = 30 + 80 * place
        return [line(x, 65, x, 79), centred(x, 101, label)]
      }),
    ],
  ],
  'j3-nani-mental': [
    ['दिया बीज-समूह और 29 नए बीज; उत्तर खाली है।', 'The stated seed count and 29 new seeds; the answer is blank.'],
    n => [
      rect(28, 34, 83, 57),
      centred(70, 68, given.seeds(n)),
      centred(145, 69, '+'),
      rect(180, 34, 82, 57),
      centred(220, 68, 29),
    ],
  ],
  'j3-shape-symmetry': [
    ['खाली वर्ग; मध्य-रेखा और मोड़ स्वयं दिखाइए।', 'An unmarked square; add the middle line and fold yourself.'],
    n => [rect(107, 19, 86, 86), centred(150, 124, `${given.squareSide(n)} cm`)],
  ],
  'j3-hundreds-blocks': [
    [
      'सैकड़ा, दहाई, इकाई के स्थानों की खाली तालिका; मान स्वयं भरिए।',
      'An empty hundreds, tens and ones table; enter the given values yourself.',
    ],
    () => [
      rect(27, 23, 246, 85),
      line(109, 23, 109, 108),
      line(191, 23, 191, 108),
      line(27, 57, 273, 57),
      ...[100, 10, 1].map((place, column) => centred(68 + 82 * column, 46, place)),
    ],
  ],
  'j3-rakhi-beads': [
    [
      'छह मोतियों वाली एक राखी का नमूना और उपलब्ध चार मोती।',
      'A model rakhi with six beads, and the four beads already available.',
    ],
    n => [
      ...times(6, bead => circle(...onCircle(70, 54, 27, 0.25 + bead / 6), 6)),
      centred(70, 109, `× ${n}`),
      ...dots(4, [190, 54], 4, 22),
    ],
  ],
  'j3-fair-quarters': [
    ['बिना बाँटे आयत; बराबर चौथाई स्वयं बनाइए और रंगिए।', 'Undivided rectangles; make and shade equal quarters yourself.'],
    n => times(given.rectangles(n), place => rect(12 + 96 * place, 33, 84, 62)),
  ],
  'j3-three-digit-order': [
    [
      'तीन दिए अंक अलग कार्डों पर; क्रम स्वयं बनाइए।',
      'The three given digits on separate cards; choose their order yourself.',
    ],
    n =>
      given
        .digits(n)
        .flatMap((digit, place) => [rect(30 + 90 * place, 34, 60, 60), centred(60 + 90 * place, 73, digit)]),
  ],
  'j3-party-length': [
    [
      'लाल फीते की लंबाई दी है और दूसरे में तीन मीटर अतिरिक्त है; कुल नहीं दिया है।',
      'The first ribbon length and an additional three metres for the other; no total is shown.',
    ],
    n => {
      // Scales the picture so that the longer ribbon, n + 3 metres, fills 250 units. For n = 7 a
      // metre is 25 units wide.
      const metre = 250 / (n + 3)
      // Takes from and length in metres and centres the label on its own piece.
      const bar = (from: number, length: number, y: number) => [
        rect(25 + from * metre, y, length * metre, 24),
        centred(25 + (from + length / 2) * metre, y + 16, `${length} m`),
      ]
      // The second ribbon is two pieces end to end, n and then 3, so the extra part shows. For n =
      // 7 the pieces start at x = 25 and 200 and end at 275.
      return [...bar(0, n, 30), ...bar(0, n, 78), ...bar(n, 3, 78)]
    },
  ],
  'j3-water-containers': [
    [
      'दो लीटर की बोतल का नमूना और बड़ा बर्तन; बचा पानी स्वयं निकालिए।',
      'A two-litre bottle and a large container; find the remaining water yourself.',
    ],
    n => [
      ...bottle(35, 19, '2 L'),
      centred(110, 61, `× ${n}`),
      polygon([
        [178, 30],
        [276, 30],
        [265, 108],
        [189, 108],
      ]),
      centred(226, 72, '? L'),
    ],
  ],
  'j3-shopping-check': [
    [
      'दो खरीद की दी हुई कीमतें; कुल और बची रकम नहीं दिखाई गई।',
      'The two stated purchase prices; no total or change is shown.',
    ],
    n => {
      const { notebook, book } = given.prices(n)
      return [
        rect(30, 24, 80, 70),
        line(41, 24, 41, 94),
        centred(70, 115, `₹${notebook}`),
        rect(184, 24, 80, 70),
        line(196, 24, 196, 94),
        centred(224, 115, `₹${book}`),
      ]
    },
  ],
  'j3-elapsed-time': [
    [
      'शुरुआती समय की घड़ी; समाप्ति की घड़ी खाली है।',
      'A clock with the starting time and an empty clock for the finishing time.',
    ],
    n => [...clockFace(75, 58, n, 15), ...emptyClock(225, 58), centred(150, 117, '+ 1 h 30 min')],
  ],
  'j3-fair-route': [
    [
      'मार्ग के लिए खाली जाली और उत्तर का तीर; रास्ता स्वयं बनाइए।',
      'A blank route grid and north arrow; draw the route yourself.',
    ],
    () => [...grid(48, 20, 7, 4, 23), dot(71, 89), ...northArrow(262, 28, 76, [5, 10]), centred(262, 17, 'N')],
  ],
}
