import { figure, line, polygon, text } from '../kit/draw'
import { points } from '../kit/drawings/points'
import type { ActivityDrawings, QuestionDrawings } from '../kit/drawings/reading'

export const questionDrawings: QuestionDrawings = {
  'g9-coordinates': points,
  'n9-distance': points,
  'n9-axis': points,
  'n9-slope': points,
}

/** What written activities give; never what they ask for. */
export const activityDrawings: ActivityDrawings = {
  'applied9-stacked-bars': n =>
    figure('दोनों समूहों में पैदल और बस से आने वाले बच्चों की संख्या', 'Given counts for walkers and bus riders', [
      text(28, 35, ['समूह', 'Group']),
      text(100, 35, ['पैदल', 'Walk']),
      text(184, 35, ['बस', 'Bus']),
      line(25, 45, 242, 45),
      text(29, 68, 'A'),
      text(111, 68, n),
      text(193, 68, 3 * n),
      text(29, 94, 'B'),
      text(111, 94, 2 * n),
      text(193, 94, 2 * n),
    ]),

  'applied9-vertical-proof'(n) {
    const angle = ((50 + n) * Math.PI) / 180
    const [dx, dy] = [55 * Math.cos(angle), 55 * Math.sin(angle)]
    return figure('दो रेखाएँ O पर काटती हैं', 'Two lines intersect at O', [
      line(45, 65, 250, 65),
      line(145 - dx, 65 - dy, 145 + dx, 65 + dy),
      text(32, 69, 'A'),
      text(254, 69, 'B'),
      text(133 - dx, 63 - dy, 'C'),
      text(149 + dx, 69 + dy, 'D'),
      text(134, 83, 'O'),
      text(87, 59, `${50 + n}°`),
    ])
  },

  'applied9-tri-proof': n =>
    figure('समद्विबाहु त्रिभुज ABC में M आधार का मध्यबिंदु है', 'M is the midpoint of the base of isosceles triangle ABC', [
      polygon([
        [38, 99],
        [238, 99],
        [138, 17],
      ]),
      line(138, 17, 138, 99),
      text(135, 13, 'A'),
      text(33, 113, 'B'),
      text(241, 113, 'C'),
      text(135, 113, 'M'),
      text(53, 52, `${n + 2} cm`),
      text(193, 52, `${n + 2} cm`),
    ]),
}
