/*
 * Supplies the pictures for class 6: two for questions, found by question name, and a set for
 * tasks on paper, found by task name. Each task entry pairs a Hindi and English description with a
 * function from n to drawn shapes. These functions read the same givens as the task texts, so n
 * must be the same on both sides. Some pictures are drawn to scale, while others have fixed lines
 * and only their labels change.
 */
import { dot, figure, line, polygon, rect, rows, text, times } from '../kit/draw'
import { fractionStrip } from '../kit/drawings/fractions'
import { type QuestionDrawings, reads } from '../kit/drawings/reading'
import { mirror } from '../kit/drawings/shapes'
import { centred, type TaskDrawings } from '../kit/drawings/tasks'
import * as given from './givens'

/**
 * Finds two fractions joined by plus or by either form of the minus sign and puts them on two
 * strips. It returns null for a fraction above 1, a zero denominator or more than 24 parts: 3/4 +
 * 1/8 is drawn, 5/4 − 1/2 is not. The separate zero check matters for 0/0, which the size
 * comparison lets through.
 */
const twoFractions = reads(/(\d+)\/(\d+)\s*[+−-]\s*(\d+)\/(\d+)/, (a, b, c, d) =>
  a > b || c > d || !b || !d || b > 24 || d > 24
    ? null
    : figure('एक ही लंबाई की दो भिन्न पट्टियाँ', 'Two fraction strips using the same whole', [
        ...fractionStrip(a, b, 35, 22),
        ...fractionStrip(c, d, 35, 76),
      ]),
)

export const questionDrawings: QuestionDrawings = {
  'g6-fractions': twoFractions,
  'n6-reflection': mirror,
}

/** What the tasks on paper give; never what they ask for. */
export const taskDrawings: TaskDrawings = {
  'm6-odd-square-drawing': [
    ['बिना रंगे बिंदुओं का वर्ग; परतें अलग करें।', 'An uncoloured square of dots; distinguish its layers.'],
    n => {
      const side = given.dotsAlong(n)
      // Spreads the dots 19 apart at most and closes them up from 6 dots a side, so that the
      // square is never taller than 90. A side of 5 keeps 19, while a side of 7 gets 90 / 6 = 15.
      const step = Math.min(19, 90 / (side - 1))
      return rows(side * side, side, [110, 20], [step, step], (x, y) => dot(x, y, 2.5))
    },
  ],
  'm6-protractor-construction': [
    ['दिया प्रारंभ बिंदु O और किरण OA; दूसरा कोण स्वयं बनाएँ।', 'Given point O and ray OA; construct the second arm.'],
    n => [
      line(55, 93, 255, 93),
      line(255, 93, 247, 88),
      line(255, 93, 247, 98),
      dot(55, 93, 2),
      text(49, 112, 'O'),
      text(224, 112, 'A'),
      text(78, 86, `${given.angle(n)}°`),
    ],
  ],
  'm6-cutout-area': [
    [
      'ऊपरी दाएँ कोने से वर्ग निकाला गया आयत; केवल दी हुई लंबाइयाँ।',
      'Rectangle with its upper-right square removed; only given lengths are labelled.',
    ],
    n => {
      const { length, width } = given.cutRectangle(n)
      // Fixes the height at 80 units and lets the length follow, so the shape keeps its true
      // proportions. A width of 8 cm gives 10 units for each cm.
      const scale = 80 / width
      const [left, top, right, bottom] = [65, 15, 65 + length * scale, 95]
      // The removed square has sides of 2 cm at the same scale. The width has to be more than 2
      // cm, or the notch would reach the bottom edge. The sides left over after the cut carry no
      // label, since finding them belongs to the task.
      const cut = 2 * scale
      return [
        polygon([
          [left, top],
          [right - cut, top],
          [right - cut, top + cut],
          [right, top + cut],
          [right, bottom],
          [left, bottom],
        ]),
        text((left + right) / 2, 116, `${length} cm`),
        text(20, 58, `${width} cm`),
        text(right - cut + 2, 11, '2 cm'),
        text(right - cut + 5, top + cut / 2 + 8, '2 cm'),
      ]
    },
  ],
  'm6-rectangle-construction': [
    [
      'आयत के निर्माण की आधार रेखा AB; दूसरी भुजा प्रश्न में दी है।',
      'Base AB for constructing the rectangle; the other side is given in the question.',
    ],
    n => {
      // The base is always 170 units long, so this picture is not to scale. Only the labels follow
      // the given lengths.
      const { length, width } = given.rectangle(n)
      return [
        line(65, 88, 235, 88),
        dot(65, 88, 2),
        dot(235, 88, 2),
        text(58, 107, 'A'),
        text(233, 107, 'B'),
        text(135, 80, `${length} cm`),
        text(117, 30, `BC = ${width} cm`),
      ]
    },
  ],
  'm6-rectangle-side-diagonal': [
    ['दिया AB और विकर्ण AC की लंबाई; C की स्थिति बनानी है।', 'Given AB and diagonal AC length; locate C by construction.'],
    n => {
      // Here too the base has a fixed length. The diagonal appears only as a written length,
      // because drawing it would give away where C lies.
      const { side, diagonal } = given.sideAndDiagonal(n)
      return [
        line(65, 92, 235, 92),
        text(60, 110, 'A'),
        text(233, 110, 'B'),
        text(135, 84, `${side} cm`),
        text(110, 30, `AC = ${diagonal} cm`),
      ]
    },
  ],
  'm6-circle-locus': [
    ['केंद्र O और दी हुई दूरी; वृत्त स्वयं बनाना है।', 'Centre O and the given distance; draw the locus yourself.'],
    n => {
      // Drawn at 15 units for each cm, with the label over the middle of the line. A radius of 4
      // ends at 210 and has its label at 180.
      const radius = given.radius(n)
      return [
        line(150, 65, 150 + 15 * radius, 65),
        dot(150, 65, 2.5),
        text(146, 82, 'O'),
        centred(150 + 7.5 * radius, 58, `${radius} cm`),
      ]
    },
  ],
  'm6-reflect-grid': [
    ['रेखा m के बाएँ P और Q; उनके प्रतिबिंब नहीं दिखाए गए।', 'P and Q left of mirror line m; reflected points are omitted.'],
    n => {
      // One square is 16 units and the mirror line stands at 155, so 4 squares put P at 91. Q at
      // 139 is 1 square from the line, and the heights 93 and 45 differ by the 3 squares named in
      // the question. The grid reaches 6 squares to each side, so a larger distance would put P
      // outside it.
      const x = 155 - 16 * given.fromMirror(n)
      return [
        line(155, 8, 155, 118),
        ...times(13, place => line(59 + 16 * place, 12, 59 + 16 * place, 110)),
        ...times(7, place => line(55, 13 + 16 * place, 255, 13 + 16 * place)),
        dot(x, 93),
        dot(139, 45),
        text(x - 12, 89, 'P'),
        text(127, 41, 'Q'),
        text(160, 9, 'm'),
      ]
    },
  ],
  'm6-rotation-and-reflection': [
    ['असमान लंबी-छोटी भुजाओं वाला आयत, सममिति रेखाएँ नहीं दी गईं।', 'A non-square rectangle with no symmetry axes supplied.'],
    n => {
      const { length, width } = given.card(n)
      // Scales the length to a fixed height of 80 and centres the result on 150. A card of 6 by 4
      // cm is drawn 120 wide, from 90 to 210, and the width label moves along with the right edge.
      const drawn = (80 * length) / width
      return [
        rect(150 - drawn / 2, 18, drawn, 80),
        text(124, 117, `${length} cm`),
        text(156 + drawn / 2, 63, `${width} cm`),
      ]
    },
  ],
}
