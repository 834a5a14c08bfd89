/*
 * Draws the pictures that go with questions and paper tasks. A task entry is found by the task's
 * id and pairs a description in Hindi and English with a function that returns the shapes. Where a
 * picture depends on n, it reads the same givens as the task text, so the labels agree with the
 * wording. Coordinates grow to the right and downwards, and figures of varying size are scaled to
 * fit a fixed area. Other pictures have a fixed shape or leave empty axes for the pupil.
 */
import { circle, dot, line, polygon, rect, text } from '../kit/draw'
import type { QuestionDrawings } from '../kit/drawings/reading'
import { rightTriangle } from '../kit/drawings/shapes'
import { box, centred, chartAxes, type TaskDrawings } from '../kit/drawings/tasks'
import * as given from './givens'

export const questionDrawings: QuestionDrawings = {
  'n8-pythagoras': rightTriangle,
}

/** What the tasks on paper give; never what they ask for. */
export const taskDrawings: TaskDrawings = {
  'm8-rhombus-construction': [
    [
      'दी हुई लंब और समद्विभाजित विकर्णों की रूपरेखा; बाहरी भुजाएँ नहीं दी गईं।',
      'Given perpendicular bisecting diagonals; outer sides are omitted.',
    ],
    n => {
      const { short, long } = given.diagonals(n)
      // The long diagonal always runs from y = 20 to y = 110, so half of it is 45 units. The short
      // one is scaled by the same ratio: 6 cm and 8 cm give 45 × 6 / 8 = 33.75 units to each side
      // of x = 150. This keeps the proportions true for every n.
      const half = (45 * short) / long
      return [
        line(150 - half, 65, 150 + half, 65),
        line(150, 20, 150, 110),
        rect(150, 57, 8, 8),
        text(156 + half, 69, `${short} cm`),
        centred(150, 15, `${long} cm`),
      ]
    },
  ],
  'm8-identity-area-proof': [
    [
      'x और दी हुई लंबाई से विभाजित वर्ग; क्षेत्रों के सूत्र नहीं दिखाए गए।',
      'Square partitioned at x and the given length; area expressions are omitted.',
    ],
    n => [
      rect(100, 15, 100, 100),
      line(165, 15, 165, 115),
      line(100, 80, 200, 80),
      text(127, 11, 'x'),
      text(177, 11, n),
      text(87, 52, 'x'),
      text(82, 103, n),
    ],
  ],
  'm8-pythagoras-area-proof': [
    [
      'बड़े वर्ग में चार त्रिभुज और बीच का घुमा हुआ वर्ग; भुजाओं के प्रतीक दिए हैं।',
      'Four triangles within a larger square leave a rotated central square; sides are symbolically labelled.',
    ],
    () => [
      rect(100, 15, 100, 100),
      polygon([
        [100, 45],
        [170, 15],
        [200, 85],
        [130, 115],
      ]),
      text(89, 34, 'a'),
      text(85, 84, 'b'),
      text(141, 44, 'c'),
    ],
  ],
  'm8-ladder-pythagoras': [
    ['दीवार, समतल जमीन और तिरछी सीढ़ी का समकोण मॉडल।', 'Right-angle model of wall, level ground and a leaning ladder.'],
    n => {
      // Only the labels depend on n. The ladder is drawn 60 units across and 80 units up, so it is
      // 100 units long, which suits every triangle with sides in the ratio 3 : 4 : 5. Givens with
      // another ratio would no longer match the picture. The height is what the task asks for and
      // gets a question mark.
      const { length, foot } = given.ladder(n)
      return [
        line(105, 17, 105, 105),
        line(85, 105, 205, 105),
        line(105, 25, 165, 105),
        rect(105, 94, 11, 11),
        text(123, 122, `${foot} m`),
        text(149, 59, `${length} m`),
        text(86, 65, '?'),
      ]
    },
  ],
  'm8-pie-chart': [
    ['खाली वृत्त; दिए डेटा से खंड स्वयं बनाएँ।', 'An empty circle; construct sectors from the given data.'],
    () => [circle(150, 65, 49), dot(150, 65, 2), line(150, 65, 199, 65)],
  ],
  'm8-fractal-repetition': [
    [
      'पहले विभाजन में बीच का खाना हटाने के लिए क्रॉस लगा है।',
      'The first subdivision marks the central cell for removal with a cross.',
    ],
    () => [
      rect(105, 19, 90, 90),
      ...[30, 60].flatMap(part => [line(105 + part, 19, 105 + part, 109), line(105, 19 + part, 195, 19 + part)]),
      text(146, 74, '×'),
    ],
  ],
  'm8-cuboid-unfold-path': [
    [
      'दो सटे हुए आयताकार फलक खुले हैं; रास्ता अभी नहीं खींचा गया।',
      'Two adjacent faces are unfolded; the route has not been drawn.',
    ],
    n => {
      const { top, front, width } = given.unfolded(n)
      // The smaller of the two scales wins, so the rectangle is at most 215 wide and 85 high and
      // keeps its proportions. With top 2, front 4 and width 3 the limits are 35.8 and 28.3. At
      // 28.3 the rectangle measures 170 by 85.
      const scale = Math.min(215 / (top + front), 85 / width)
      const [fold, right, bottom] = [42 + top * scale, 42 + (top + front) * scale, 23 + width * scale]
      // P and Q mark opposite corners, but no line joins them, since the path is the pupil's work.
      return [
        rect(42, 23, right - 42, bottom - 23),
        line(fold, 23, fold, bottom),
        text((42 + fold) / 2 - 8, 16, top),
        text((fold + right) / 2 - 8, 16, front),
        text(right + 10, (23 + bottom) / 2, width),
        dot(42, 23, 2),
        dot(right, bottom, 2),
        text(29, 18, 'P'),
        text(right + 6, bottom + 12, 'Q'),
      ]
    },
  ],
  'm8-solid-three-views': [
    [
      '2×2 आधार पर ढेरों की ऊँचाई; निचली पंक्ति सामने है।',
      'A 2×2 footprint labelled with stack heights; the lower row is the front.',
    ],
    n => {
      // The order must match the task text: index 0 is the left stack, and the front row goes into
      // the lower squares.
      const { front, back } = given.stacks(n)
      return [
        rect(106, 18, 88, 88),
        line(150, 18, 150, 106),
        line(106, 62, 194, 62),
        text(124, 46, back[0]),
        text(169, 46, back[1]),
        text(124, 90, front[0]),
        text(169, 90, front[1]),
        text(136, 122, ['सामने', 'Front']),
      ]
    },
  ],
  'm8-line-graph-change': [
    ['समय-पानी आलेख के अक्ष; डेटा के बिंदु स्वयं अंकित करें।', 'Axes for the time-water graph; plot the data points yourself.'],
    () => [
      ...chartAxes,
      ...[1, 2, 3].flatMap(hour => [line(35 + 70 * hour, 102, 35 + 70 * hour, 108), text(31 + 70 * hour, 121, hour)]),
      text(267, 120, 'h'),
      text(17, 20, 'L'),
    ],
  ],
  'm8-trapezium-area-proof': [
    [
      'समलंब में दो समांतर भुजाएँ और लंब ऊँचाई दी है।',
      'A trapezium with parallel side lengths and perpendicular height labelled.',
    ],
    n => {
      const { short, long, height } = given.trapezium(n)
      const scale = Math.min(190 / long, 80 / height)
      // The short side is centred above the long one, which needs long to be no smaller than
      // short. With sides of 6 and 10 at a scale of 19, the indent is 4 × 19 / 2 = 38. The upper
      // side then runs from 98 to 212, which is 114 = 6 × 19 units.
      const indent = ((long - short) * scale) / 2
      const [right, bottom] = [60 + long * scale, 20 + height * scale]
      return [
        polygon([
          [60, bottom],
          [right, bottom],
          [right - indent, 20],
          [60 + indent, 20],
        ]),
        line(60 + indent, 20, 60 + indent, bottom),
        text((60 + right) / 2 - 15, 13, `${short} cm`),
        text((60 + right) / 2 - 15, bottom + 18, `${long} cm`),
        text(64 + indent, (20 + bottom) / 2, `${height} cm`),
      ]
    },
  ],
  'm8-polygon-decomposition': [
    [
      'आयत और त्रिकोण से बना घर-जैसा बहुभुज; लंब ऊँचाइयाँ चिह्नित हैं।',
      'A house-shaped rectangle-plus-triangle polygon with perpendicular heights labelled.',
    ],
    n => {
      const { width, walls, roof } = given.house(n)
      // Walls and roof together fill the 85 units between the ridge at y = 20 and the ground at y
      // = 105. The width uses the same scale without a limit of its own, so it has to stay
      // moderate compared with the height. With walls 5 and roof 3 the scale is 10.625 and the
      // eaves lie at 51.875.
      const scale = 85 / (walls + roof)
      const [left, right, eaves] = [150 - (width * scale) / 2, 150 + (width * scale) / 2, 20 + roof * scale]
      return [
        polygon([
          [left, 105],
          [right, 105],
          [right, eaves],
          [150, 20],
          [left, eaves],
        ]),
        line(left, eaves, right, eaves),
        line(150, 20, 150, eaves),
        text(right + 6, (eaves + 105) / 2, `${walls} cm`),
        text(right + 6, (20 + eaves) / 2 + 4, `${roof} cm`),
        text(131, 123, `${width} cm`),
      ]
    },
  ],
  'm8-histogram-intervals': [
    [
      'लगातार समय-अंतरालों का खाली आयतचित्र; आवृत्ति पट्टियाँ स्वयं बनाइए।',
      'Empty histogram axes for contiguous time intervals; draw the frequency bars.',
    ],
    () => [
      ...chartAxes,
      ...[1, 2, 3].flatMap(mark => [
        line(35 + 70 * mark, 102, 35 + 70 * mark, 108),
        text(27 + 70 * mark, 121, 10 * mark),
      ]),
    ],
  ],
  'm8-cuboid-surface-scale': [
    [
      'तीनों दी हुई लंबाइयों वाला घनाभ; क्षेत्रफल या आयतन नहीं दिए गए।',
      'Cuboid with three given lengths; no area or volume answers supplied.',
    ],
    n => {
      const { length, width, height } = given.cuboid(n)
      // The receding edges are drawn at 0.4 of the width, both to the right and upwards. Front
      // height and this rise together fill 90 units, so the topmost edge always lies at y = 15.
      // For width 5 and height 4 the scale is 90 / 6 = 15, the front is 60 high and the rise is
      // 30.
      const scale = 90 / (height + 0.4 * width)
      const [right, top, back] = [100 + length * scale, 105 - height * scale, 0.4 * width * scale]
      return [
        ...box(100, top, length * scale, height * scale, back, -back),
        centred((100 + right) / 2, 122, `${length} cm`),
        text(right + back + 6, (top + 105 - back) / 2, `${height} cm`),
        text(55 + back / 2, top - back / 2, `${width} cm`),
      ]
    },
  ],
}
