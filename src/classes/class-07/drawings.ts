/*
 * Maps task ids to a bilingual description and a function that turns n into a list of shapes.
 * Measures shared with the task texts come from givens, while the matchstick row and the square
 * use n itself. Several figures keep a fixed size and show the measure as a label, so they are not
 * to scale.
 */
import { dot, line, onCircle, rect, text, times } from '../kit/draw'
import { named, type TaskDrawings } from '../kit/drawings/tasks'
import * as given from './givens'
/** What the tasks on paper give; never what they ask for. */
export const taskDrawings: TaskDrawings = {
  'm7-matchstick-expression': [
    ['भुजा साझा करते वर्गों की पंक्ति।', 'A row of squares sharing sides.'],
    n => {
      // Squares are 25 wide until the row would exceed 240, then shrink to fit. Nine squares still
      // get 25, ten get 240 / 10 = 24.
      const side = Math.min(25, 240 / n)
      // Centres the row on x = 150: four squares of 25 run from 100 to 200.
      const left = 150 - (n * side) / 2
      return [
        line(left, 50, left + n * side, 50),
        line(left, 50 + side, left + n * side, 50 + side),
        ...times(n + 1, place => line(left + place * side, 50, left + place * side, 50 + side)),
      ]
    },
  ],
  'm7-vertical-angle-proof': [
    ['O पर काटती रेखाएँ AB और CD; एक दिया कोण चिन्हित है।', 'Lines AB and CD meet at O; one given angle is labelled.'],
    n => {
      // The angle is 30 + 5n degrees, so n = 6 gives 60°. It must stay below 180° for the label to
      // fit a real crossing, which holds up to n = 29.
      const angle = given.crossingAngle(n)
      // Using 0, 0 as the centre makes x and y offsets from O. Adding them for C and subtracting
      // them for D keeps CD straight through O at (150, 65).
      const [x, y] = onCircle(0, 0, 57, (90 - angle) / 360)
      return [
        line(55, 65, 245, 65),
        line(150 - x, 65 - y, 150 + x, 65 + y),
        text(248, 69, 'A'),
        text(42, 69, 'B'),
        text(156 + x, 65 + y, 'C'),
        text(137 - x, 70 - y, 'D'),
        text(138, 58, 'O'),
        text(178, 53, `${angle}°`),
      ]
    },
  ],
  'm7-triangle-construction': [
    ['आधार AB और अन्य दो भुजाओं के दिए माप।', 'Base AB and the two other given side lengths.'],
    n => {
      // The base is 160 units long for any ab; only the labels change. AC and BC appear as text
      // because drawing them would give away the construction.
      const { ab, ac, bc } = given.triangle(n)
      return [
        line(70, 94, 230, 94),
        text(60, 112, 'A'),
        text(231, 112, 'B'),
        text(135, 86, `${ab} cm`),
        text(65, 29, `AC = ${ac} cm`),
        text(173, 29, `BC = ${bc} cm`),
      ]
    },
  ],
  'm7-fraction-area-model': [
    [
      'बराबर खानों का बिना रंगा आयत; प्रश्न के भिन्न स्वयं रंगें।',
      'An unshaded rectangle of equal cells; shade the requested fractions.',
    ],
    n => {
      // Gives 3 to 7 columns for whole n from 0 up. The three horizontal lines always make four
      // rows.
      const columns = given.columns(n)
      return [
        rect(70, 20, 160, 80),
        ...times(columns - 1, place => {
          // The outline supplies the outer edges, so place + 1 skips the left one. Four columns
          // put the lines at 110, 150 and 190.
          const x = 70 + (160 * (place + 1)) / columns
          return line(x, 20, x, 100)
        }),
        ...times(3, place => line(70, 40 + 20 * place, 230, 40 + 20 * place)),
      ]
    },
  ],
  'm7-congruence-square': [
    ['वर्ग ABCD और दिया विकर्ण AC।', 'Square ABCD with the given diagonal AC.'],
    n => [
      rect(105, 20, 85, 85),
      line(105, 20, 190, 105),
      ...named({ A: [91, 18], B: [195, 18], C: [195, 118], D: [91, 118] }),
      text(203, 65, `${n} cm`),
    ],
  ],
  'm7-perpendicular-bisector': [
    ['दिया रेखाखंड AB; लंब समद्विभाजक का निर्माण करना है।', 'Given segment AB; construct its perpendicular bisector.'],
    n => [
      line(65, 67, 235, 67),
      dot(65, 67, 2),
      dot(235, 67, 2),
      text(59, 88, 'A'),
      text(232, 88, 'B'),
      text(133, 56, `${given.segment(n)} cm`),
    ],
  ],
  'm7-cube-net': [
    ['छह वर्गों का दिया घन-जालक।', 'The given six-square cube net.'],
    n => [
      ...times(4, place => rect(75 + 28 * place, 47, 28, 28)),
      rect(103, 19, 28, 28),
      rect(103, 75, 28, 28),
      text(207, 63, `${given.cubeEdge(n)} cm`),
    ],
  ],
}
