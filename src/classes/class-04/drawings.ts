/*
 * Supplies the pictures for this class in two tables, one for quiz questions and one for tasks on
 * paper. In questionDrawings each topic id leads to a drawing, and fraction takes its numbers from
 * the wording of the question. In taskDrawings each entry pairs a Hindi and English caption with a
 * function that returns the shapes, and where the picture depends on n, the function gets n from
 * the task. The radius and mirror tasks turn n into a measure through givens, so the number lives
 * in one place.
 */
import { dot, figure, line, rect } from '../kit/draw'
import { containers } from '../kit/drawings/everyday'
import { fractionStrip } from '../kit/drawings/fractions'
import { type QuestionDrawings, reads } from '../kit/drawings/reading'
import { describedShape, mirror } from '../kit/drawings/shapes'
import { centred, clockFace, emptyClock, grid, type TaskDrawings } from '../kit/drawings/tasks'
import * as given from './givens'

/**
 * Depends on the English wording made by fractionPicture: "into 8 equal parts. Of these, 3 are
 * blue" gives parts 8 and shaded 3. Rewording that question can stop the match. Strips of 26 or
 * more parts, or with more shaded than parts, give null. Note that fractionStrip takes the shaded
 * count first.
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

export const questionDrawings: QuestionDrawings = {
  'g4-fraction-picture': fraction,
  'g4-symmetry': describedShape,
  'c4-capacity-fill': containers,
  'c4-reflection': mirror,
}

/** What the tasks on paper give; never what they ask for. */
export const taskDrawings: TaskDrawings = {
  'j4-circle-construction': [
    [
      'केंद्र O और दी त्रिज्या का संकेत; वृत्त और व्यास स्वयं बनाइए।',
      'Centre O and the given radius; construct the circle and diameter yourself.',
    ],
    n => [dot(125, 65), centred(115, 86, 'O'), line(125, 65, 198, 65), centred(160, 53, `${given.radius(n)} cm`)],
  ],
  'j4-grid-location': [
    ['खाली पाँच गुणा पाँच की जाली; X और O स्वयं लगाइए।', 'An empty five-by-five grid; place X and O yourself.'],
    () => grid(100, 10, 5, 5, 21),
  ],
  'j4-matchstick-pattern': [
    [
      'पहले दो जुड़े वर्गों का नमूना; आगे की गिनती स्वयं कीजिए।',
      'The first two joined squares as a model; work out the later counts yourself.',
    ],
    () => [
      rect(25, 37, 48, 48),
      rect(145, 37, 48, 48),
      rect(193, 37, 48, 48),
      centred(49, 114, 1),
      centred(193, 114, 2),
    ],
  ],
  'j4-fraction-strip': [
    [
      'दो बराबर लंबी खाली पट्टियाँ; भाग और रंग स्वयं भरिए।',
      'Two equal-length blank strips; add the divisions and shading yourself.',
    ],
    () => [rect(27, 22, 246, 31), rect(27, 77, 246, 31)],
  ],
  'j4-mirror-design': [
    [
      'दर्पण-रेखा के बाईं ओर दिया बिंदु; प्रतिबिंब स्वयं बनाइए।',
      'The given point to the left of a mirror line; draw its reflection yourself.',
    ],
    n => {
      // For n = 2, fromMirror gives 3, so x = 150 - 60 = 90. The 20 must stay equal to the square
      // size of the grid below, or the point leaves the grid crossings.
      const x = 150 - 20 * given.fromMirror(n)
      return [...grid(30, 20, 12, 4, 20), line(150, 12, 150, 113), dot(x, 60), centred(x + 10, 54, 'P')]
    },
  ],
  'j4-time-interval': [
    ['आरंभ का समय दिखाती घड़ी; बीते समय के बाद की घड़ी खाली है।', 'The starting clock and a blank finishing clock.'],
    n => [...clockFace(75, 58, n, 40), ...emptyClock(225, 58), centred(150, 117, '+ 35 min')],
  ],
  'j4-bar-chart': [
    ['खाली आलेख अक्ष; दिए पैमाने के अनुसार स्तंभ स्वयं बनाइए।', 'Blank chart axes; draw bars using the given scale.'],
    () => [
      line(45, 15, 45, 108),
      line(45, 108, 280, 108),
      ...['A', 'B', 'C'].map((name, place) => centred(84 + 73 * place, 125, name)),
      centred(21, 107, 0),
    ],
  ],
}
