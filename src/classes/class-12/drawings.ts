/*
 * Supplies the sketches for questions and for tasks on paper. Question drawings take their numbers
 * out of the wording of the question by pattern, so a change of wording can leave a question
 * without its picture. Task drawings get n directly and are filed under the key of the task. Most
 * shapes have fixed coordinates and only their labels follow the numbers; the feasible region of
 * the question drawings is the one that is scaled. Coordinates grow downwards, so a greater height
 * means a smaller second coordinate.
 */
import { axes, curve, figure, line, type Point, polygon, text, times } from '../kit/draw'
import { type Drawn, type QuestionDrawings, reads } from '../kit/drawings/reading'
import { coordinateAxes, named, type TaskDrawings } from '../kit/drawings/tasks'
import * as given from './givens'

/**
 * Serves two wordings, the area under a parabola and the area between a line and y=x². In the
 * second the captured slope is also the right bound, because kx = x² gives x = k. A text that fits
 * neither pattern yields null, hence no drawing. The curve runs from (38, 103) to (230, 34)
 * whatever the bound is. Between the curves, the closing edge of the polygon is the line itself;
 * otherwise the base comes first and the curve is followed back, reversed on a copy because
 * reverse works in place.
 */
function area(asked: string): Drawn {
  const under = /From x = 0 to (\d+).*?y = (\d+)x²/.exec(asked)
  const between = /y=(\d+)x and y=x²/.exec(asked)
  const bound = under?.[1] ?? between?.[1]
  if (!bound) return null
  const parabola = times(25, place => [38 + 8 * place, 103 - 69 * (place / 24) ** 2] as const)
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

/**
 * A single scale for both directions keeps the proportions, and the smaller one makes the triangle
 * fit into 150 by 74. For the vertices (10, 0) and (0, 5) the candidates are 15 and 14.8, so 14.8
 * is used and the corners land at x = 206 and y = 23.
 */
const feasibleRegion = reads(/vertices \(0,\s*0\), \((\d+),\s*0\) and \(0,\s*(\d+)\)/, (across, up) => {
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

export const questionDrawings: QuestionDrawings = {
  'g12-integral-area': area,
  'c12-between-curves': area,
  'g12-lpp': feasibleRegion,
}

/** What the tasks on paper give; never what they ask for. */
export const taskDrawings: TaskDrawings = {
  's12-optimisation-fence': [
    ['नदी के किनारे तीन बाड़ वाली भुजाएँ', 'Three fenced sides beside a river'],
    () => [
      line(50, 28, 50, 106),
      line(50, 106, 250, 106),
      line(250, 106, 250, 28),
      line(20, 28, 280, 28),
      text(104, 19, ['नदी · बाड़ नहीं', 'River · no fence']),
      text(35, 70, 'x'),
      text(259, 70, 'x'),
      text(145, 120, 'y'),
    ],
  ],
  's12-parabola-area': [
    ['परवलय और अक्ष; क्षेत्र विद्यार्थी छायांकित करे', 'Parabola and axis; the learner shades the required region'],
    n => [
      ...coordinateAxes(150, 103),
      ...curve(
        times(51, place => {
          // The roots are drawn at x = ±1 for every n, and only the label carries n². Running on
          // to ±1.15 lets the curve dip below the axis, so that both crossings show.
          const x = -1.15 + (2.3 * place) / 50
          return [150 + 82 * x, 103 - 72 * (1 - x * x)]
        }),
      ),
      text(186, 22, `y = ${n * n} − x²`),
    ],
  ],
  's12-signed-area-split': [
    ['अक्ष के दोनों ओर रेखा y=x और दी हुई सीमाएँ', 'Line y=x on both sides of the axis with given bounds'],
    n => [
      ...coordinateAxes(150, 65),
      line(103, 112, 197, 18),
      line(110, 65, 110, 105),
      line(190, 65, 190, 25),
      text(99, 60, `−${n}`),
      text(187, 79, n),
      text(200, 21, 'y=x'),
    ],
  ],
  's12-space-line-skew-distance': [
    [
      'अलग ऊँचाई पर दो असमांतर रेखाओं का परिप्रेक्ष्य रेखाचित्र',
      'Perspective scaffold of nonparallel lines at different heights',
    ],
    n => [
      line(40, 100, 250, 100),
      line(130, 68, 220, 18),
      line(150, 100, 150, 57),
      ...named({ 'L₁': [253, 104], 'L₂': [224, 20] }),
      text(153, 83, `z=${n}`),
      text(34, 118, ['परिप्रेक्ष्य चित्र', 'Perspective sketch']),
    ],
  ],
  's12-linear-programming-corner': [
    [
      'संभव क्षेत्र बनाने के लिए सीमा-रेखाएँ; बिना उत्तर के कोने',
      'Boundary lines for finding the feasible region; no solved vertices',
    ],
    n => {
      // Only the three labels come from the givens. The lines themselves keep their places for
      // every n, so nothing can be measured from the sketch.
      const { sum, right, top } = given.region(n)
      return [
        ...coordinateAxes(45, 110),
        line(45, 18, 245, 110),
        line(195, 12, 195, 115),
        line(30, 64, 265, 64),
        text(76, 26, `x+y=${sum}`),
        text(199, 29, `x=${right}`),
        text(219, 59, `y=${top}`),
      ]
    },
  ],
}
