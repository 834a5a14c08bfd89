/*
 * Holds the pictures for class 11: some belong to short questions, others to the written tasks,
 * and both are looked up by id. The ids of the task drawings are the first entries of the activity
 * rows, so they must match letter for letter. The ellipse takes its size from the question's own
 * text, while the task drawings stay fixed except for the parabola, whose labels show n.
 */
import { axes, circle, figure, line, polygon, rect, text, times } from '../kit/draw'
import { points } from '../kit/drawings/points'
import { type QuestionDrawings, reads } from '../kit/drawings/reading'
import { coordinateAxes, named, type TaskDrawings } from '../kit/drawings/tasks'

/**
 * The pattern has to fit the wording of the question, because the two denominators are read from
 * there.
 */
const ellipse = reads(/x²\/(\d+)\s*\+\s*y²\/(\d+)\s*=\s*1/, (aSquared, bSquared) => {
  const [a, b] = [Math.sqrt(aSquared), Math.sqrt(bSquared)]
  // One scale for both directions keeps the proportions, and the smaller one makes the curve fit
  // within 86 sideways and 45 up. For x²/25 + y²/9 = 1 it is min(17.2, 15) = 15, so the half axes
  // are drawn 75 and 45 long.
  const scale = Math.min(86 / a, 45 / b)
  const rim = times(80, place => {
    // Steps of π/40 bring 80 points once round the full 2π.
    const at = (Math.PI * place) / 40
    // The centre (150, 65) is also the crossing point given to the axes below.
    return [150 + scale * a * Math.cos(at), 65 + scale * b * Math.sin(at)] as const
  })
  return figure('निर्देशांक अक्षों पर दीर्घवृत्त', 'Ellipse centred on the coordinate axes', [
    ...axes(34, 263, 122, 8, 150, 65),
    polygon(rim),
    text(260, 58, 'x'),
    text(154, 12, 'y'),
  ])
})

export const questionDrawings: QuestionDrawings = {
  'g11-slope': points,
  'g11-ellipse': ellipse,
}

/** What the tasks on paper give; never what they ask for. */
export const taskDrawings: TaskDrawings = {
  's11-venn-survey': [
    ['दो प्रतिच्छेदी वृत्त; विद्यार्थी क्षेत्रीय संख्याएँ भरे', 'Two intersecting sets; the learner supplies region counts'],
    () => [
      rect(20, 12, 260, 107),
      circle(125, 65, 43),
      circle(175, 65, 43),
      ...named({ U: [50, 27], A: [83, 31], B: [210, 31] }),
    ],
  ],
  's11-modulus-graph': [
    ['फलन का ग्राफ बनाने के लिए खाली अक्ष', 'Blank axes for plotting the function'],
    () => coordinateAxes(60, 108),
  ],
  's11-unit-circle-signs': [
    ['इकाई वृत्त और अक्ष; संबंधित बिंदु विद्यार्थी अंकित करे', 'Unit circle and axes; the learner marks the requested points'],
    () => [...coordinateAxes(150, 65), circle(150, 65, 45), text(199, 78, 1), text(140, 17, 1)],
  ],
  's11-complex-argand': [
    ['वास्तविक और काल्पनिक अक्ष; बिंदु विद्यार्थी अंकित करे', 'Real and imaginary axes; the learner plots the points'],
    () => [line(25, 65, 280, 65), line(150, 14, 150, 117), ...named({ Re: [276, 58], Im: [157, 17], O: [154, 78] })],
  ],
  's11-parabola-locus': [
    ['फोकस और नियता दिए हैं; परवलय विद्यार्थी बनाए', 'Given focus and directrix; the learner constructs the parabola'],
    n => [
      ...coordinateAxes(125, 70),
      line(90, 15, 90, 115),
      circle(160, 70, 2),
      text(164, 61, `F(${n},0)`),
      text(40, 26, `x = −${n}`),
    ],
  ],
  's11-ellipse-orientation': [
    ['दीर्घवृत्त के लिए खाली समान-पैमाना अक्ष', 'Blank equal-scale axes for the ellipse'],
    () => coordinateAxes(150, 65),
  ],
}
