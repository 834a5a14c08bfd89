/*
 * Three lookup tables tie question and task ids to the pictures shown beside them. An entry in the
 * last two holds a caption in Hindi and English and a function that turns the task's number n into
 * a list of shapes. Most numbers come from the functions in givens, so a picture and its task text
 * agree as long as both use the same n. Some pictures are computed from n, while others keep fixed
 * coordinates and change only their labels.
 */
import { circle, line, onCircle, polygon, text } from '../kit/draw'
import { points } from '../kit/drawings/points'
import type { QuestionDrawings } from '../kit/drawings/reading'
import { coordinateAxes, named, type TaskDrawings, triangleABC } from '../kit/drawings/tasks'
import * as given from './givens'

/**
 * Four question ids share the one points drawing, so a change to it shows in all of them.
 */
export const questionDrawings: QuestionDrawings = {
  'g9-coordinates': points,
  'n9-distance': points,
  'n9-axis': points,
  'n9-slope': points,
}

/** What the models of class 9 give; never what they ask for. */
export const modelDrawings: TaskDrawings = {
  'applied9-stacked-bars': [
    ['दोनों समूहों में पैदल और बस से आने वाले बच्चों की संख्या', 'Given counts for walkers and bus riders'],
    n => {
      // The counts appear as a plain table, not as bars, because the bars are what the learner
      // works out. For n = 5 the rows read 5 and 15 for A, 10 and 10 for B, so both groups total
      // 4n = 20.
      const { a, b } = given.pupils(n)
      return [
        text(28, 35, ['समूह', 'Group']),
        text(100, 35, ['पैदल', 'Walk']),
        text(184, 35, ['बस', 'Bus']),
        line(25, 45, 242, 45),
        text(29, 68, 'A'),
        text(111, 68, a.walk),
        text(193, 68, a.bus),
        text(29, 94, 'B'),
        text(111, 94, b.walk),
        text(193, 94, b.bus),
      ]
    },
  ],
  'applied9-vertical-proof': [
    ['दो रेखाएँ O पर काटती हैं', 'Two lines intersect at O'],
    n => {
      const angle = given.crossing(n)
      // Centring on (0, 0) makes the result an offset from O at (145, 65). Adding it on one side
      // and subtracting it on the other keeps O the middle of the slanted line. The angle is
      // turned into its complement as a part of a full turn: for n = 10 the angle is 60°, which
      // gives 30/360.
      const [x, y] = onCircle(0, 0, 55, (90 - angle) / 360)
      return [
        line(45, 65, 250, 65),
        line(145 - x, 65 + y, 145 + x, 65 - y),
        ...named({ A: [32, 69], B: [254, 69], C: [133 - x, 63 + y], D: [149 + x, 69 - y], O: [134, 83] }),
        text(87, 59, `${angle}°`),
      ]
    },
  ],
  'applied9-tri-proof': [
    ['समद्विबाहु त्रिभुज ABC में M आधार का मध्यबिंदु है', 'M is the midpoint of the base of isosceles triangle ABC'],
    n => {
      // The triangle is the same for every n and only this label changes. M stands at x = 138,
      // halfway between 38 and 238, so the picture stays true to its caption.
      const side = `${given.equalSides(n)} cm`
      return [
        polygon([
          [38, 99],
          [238, 99],
          [138, 17],
        ]),
        line(138, 17, 138, 99),
        ...named({ A: [135, 13], B: [33, 113], C: [241, 113], M: [135, 113] }),
        text(53, 52, side),
        text(193, 52, side),
      ]
    },
  ],
}

/** What the tasks on paper give; never what they ask for. */
export const taskDrawings: TaskDrawings = {
  's9-coordinate-map': [
    ['बिंदु अंकित करने के लिए खाली निर्देशांक अक्ष', 'Blank coordinate axes for plotting'],
    () => coordinateAxes(150, 65),
  ],
  's9-root-number-line': [
    [
      'OA आधार, AB लंब और OB कर्ण का रचना-सहायक चित्र',
      'Construction scaffold with base OA, perpendicular AB and hypotenuse OB',
    ],
    n => {
      // OA is 150 units wide and stands for n, so a length of 1 is 150 / n. For n = 3, AB is 50
      // high and top is 55, which makes OB stand for √10. n must not be zero.
      const top = 105 - 150 / n
      return [
        line(25, 105, 280, 105),
        line(60, 105, 210, 105),
        line(210, 105, 210, top),
        line(60, 105, 210, top),
        line(204, 105, 204, 99),
        line(204, 99, 210, 99),
        ...named({ O: [50, 120], A: [208, 120], B: [215, top - 5] }),
        text(135, 119, n),
        text(220, (top + 105) / 2, 1),
      ]
    },
  ],
  's9-chord-bisector-proof': [
    ['वृत्त, जीवा AB और केंद्र से लंब OM; केवल दिए माप', 'Circle, chord AB and perpendicular OM; given lengths only'],
    n => {
      // The fixed picture is to scale for every n. Its radius is 50 and the chord lies 30 below
      // the centre, the same 5:3 as radius 5n and distance 3n. Half the chord is 40, and its
      // length 4n is left unlabelled because the learner has to find it.
      const { radius, distance } = given.chord(n)
      return [
        circle(150, 62, 50),
        line(110, 92, 190, 92),
        line(150, 62, 150, 92),
        line(150, 62, 110, 92),
        line(150, 62, 190, 92),
        line(150, 86, 156, 86),
        line(156, 86, 156, 92),
        ...named({ O: [144, 55], A: [98, 99], B: [194, 99], M: [146, 109] }),
        text(112, 73, radius),
        text(135, 87, distance),
      ]
    },
  ],
  's9-circumcentre-construction': [
    [
      'दिए त्रिभुज की भुजाएँ; लंब समद्विभाजक और केंद्र विद्यार्थी बनाए',
      'Given triangle; perpendicular bisectors and centre are left for the learner',
    ],
    n => {
      const { ab, bc, ca } = given.triangle(n)
      // With A at the origin and B on the horizontal axis, the law of cosines gives how far along
      // AB the foot of C lies. For n = 1 the sides are 4, 5 and 6, so x = (36 + 16 − 25) / 8 =
      // 3.375.
      const x = (ca ** 2 + ab ** 2 - bc ** 2) / (2 * ab)
      const y = Math.sqrt(ca ** 2 - x ** 2)
      // The smaller factor wins, so the triangle fits 150 by 80 without losing its proportions.
      // For n = 1 the height of about 4.96 decides, with a scale of about 16.1.
      const scale = Math.min(150 / ab, 80 / y)
      // Here top is the horizontal position of C and height its vertical one. The height is
      // subtracted because vertical coordinates grow downwards from the base at 105.
      const [right, top, height] = [65 + ab * scale, 65 + x * scale, 105 - y * scale]
      return [
        polygon([
          [65, 105],
          [right, 105],
          [top, height],
        ]),
        text((65 + right) / 2 - 14, 121, `AB=${ab}`),
        text(25, 60, `AC=${ca}`),
        text((right + top) / 2 + 8, 60, `BC=${bc}`),
        ...named({ A: [53, 115], B: [right + 4, 115], C: [top, height - 7] }),
      ]
    },
  ],
  's9-heron-land': [
    ['13:14:15 त्रिभुज और दिए भुजा-माप', 'A 13:14:15 triangle with given side lengths'],
    n => {
      // The corners already form a 13:14:15 triangle at 7 units to one: the sides measure 91, 98
      // and 105. Only the labels depend on n, and b must stay on the base.
      const [a, b, c] = given.field(n)
      return [
        polygon([
          [85, 112],
          [183, 112],
          [120, 28],
        ]),
        text(125, 126, b),
        text(73, 66, a),
        text(168, 66, c),
      ]
    },
  ],
  's9-parallelogram-diagonal-proof': [
    ['समांतर चतुर्भुज और विकर्ण AC', 'Parallelogram and diagonal AC'],
    () => [
      polygon([
        [80, 30],
        [240, 30],
        [205, 100],
        [45, 100],
      ]),
      line(80, 30, 205, 100),
      ...named({ A: [69, 25], B: [243, 27], C: [208, 114], D: [32, 113] }),
    ],
  ],
  's9-linear-graph': [
    ['रेखा अंकित करने के लिए खाली अक्ष', 'Blank axes for drawing the line'],
    () => coordinateAxes(60, 108),
  ],
  's9-euclid-unique-midpoint': [
    ['खंड AB; मध्यबिंदु का स्थान विद्यार्थी दर्शाए', 'Segment AB; the learner locates the midpoint'],
    n => [line(50, 65, 250, 65), ...named({ A: [40, 82], B: [253, 82] }), text(128, 53, `${given.segment(n)} cm`)],
  ],
  's9-vertically-opposite-proof': [
    ['O पर काटती दो रेखाएँ; एक दिया कोण', 'Two intersecting lines at O with one given angle'],
    n => {
      const angle = given.angle(n)
      // This is the same offset method as in applied9-vertical-proof, but here the end with +x
      // also takes +y, so the slanted line leans the other way. For n = 12 the given angle is 60°.
      const [x, y] = onCircle(0, 0, 48, (90 - angle) / 360)
      return [
        line(35, 65, 265, 65),
        line(150 - x, 65 - y, 150 + x, 65 + y),
        text(154, 80, 'O'),
        text(156 + x, 60, `${angle}°`),
      ]
    },
  ],
  's9-isosceles-base-proof': [
    ['समद्विबाहु त्रिभुज और शीर्ष का समद्विभाजक', 'Isosceles triangle and vertex-angle bisector'],
    n => {
      const apex = given.apex(n)
      // The bisector is 88 high, from 20 to 108, and splits the apex angle in two. Dividing by 360
      // halves the angle and turns it into radians in one step. An apex of 60° gives a half base
      // of about 50.8. The apex has to stay below 180°, where the base would grow without limit.
      const half = 88 * Math.tan((apex * Math.PI) / 360)
      return [
        ...triangleABC([150, 20], [150 - half, 108], [150 + half, 108]),
        line(150, 20, 150, 108),
        text(147, 121, 'D'),
        text(157, 20, `${apex}°`),
      ]
    },
  ],
}
