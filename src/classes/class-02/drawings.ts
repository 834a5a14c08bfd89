/*
 * Links pictures to questions and paper tasks by id. A task entry pairs a bilingual description
 * with a function that returns the shapes; where the counts vary, the function reads them from n
 * through givens.ts, as the texts in activities.ts do. The same n must therefore reach both for
 * words and picture to match.
 */
import { circle, line, rect, times } from '../kit/draw'
import { clock } from '../kit/drawings/everyday'
import type { QuestionDrawings } from '../kit/drawings/reading'
import { solid } from '../kit/drawings/shapes'
import { centred, cube, dots, type TaskDrawings } from '../kit/drawings/tasks'
import * as given from './givens'

/**
 * These keys are topic ids, unlike the task ids below. The clock here is a drawing and not the
 * function of that name which writes a time as text.
 */
export const questionDrawings: QuestionDrawings = {
  'g2-solids': solid,
  'g2-clock': clock,
}

/** What the tasks on paper give; never what they ask for. */
export const taskDrawings: TaskDrawings = {
  'j2-grouping-tens': [
    ['सीपियों की गिनती के लिए बिंदु; समूह अभी नहीं घिरे हैं।', 'Dots for the shells; groups have not been circled.'],
    n => dots(given.shells(n), [22, 20], 12, 21),
  ],
  'j2-solid-observation': [
    ['गेंद और पासे जैसे ठोसों के रेखाचित्र।', 'Sketches of a ball and a die-shaped block.'],
    n => [circle(72, 65, 33), line(39, 65, 105, 65), ...cube(185, 43, 46), centred(206, 115, `× ${n}`)],
  ],
  'j2-shadow-outline': [
    [
      'गोल ढक्कन और किताब का रेखाचित्र; उनकी सीमाएँ स्वयं पहचानें।',
      'A round lid and a book; identify their outlines yourself.',
    ],
    () => [circle(75, 62, 30), rect(165, 33, 80, 61), line(173, 34, 173, 93)],
  ],
  'j2-measure-ribbon': [
    ['सेंटीमीटर पैमाने की शुरुआत; दोनों लंबाइयाँ स्वयं खींचिए।', 'A centimetre scale; draw both requested lengths yourself.'],
    () => [
      line(18, 82, 282, 82),
      ...times(16, mark => line(18 + 17.6 * mark, 82, 18 + 17.6 * mark, 74)),
      ...times(6, place => centred(18 + 52.8 * place, 105, 3 * place)),
      centred(270, 36, 'cm'),
    ],
  ],
  'j2-sharing-groups': [
    ['बराबर बाँटने के लिए खाली समूह; फूल स्वयं रखिए।', 'Empty groups for equal sharing; place the flowers yourself.'],
    n => times(given.groups(n), place => circle(28 + 46 * place, 60, 20)),
  ],
  'j2-balloon-chart': [
    [
      'तीन रंग-समूह A, B, C की दी हुई गिनतियाँ; चार्ट स्वयं बनाइए।',
      'The three given counts labelled A, B and C; draw your own chart.',
    ],
    n => {
      const { red, blue, yellow } = given.balloons(n)
      // One balloon stands for each colour, with its count as a label, so the child still has to
      // draw the rows of dots.
      return [`A: ${red}`, `B: ${blue}`, `C: ${yellow}`].flatMap((label, place) => {
        // Centres lie at 55, 150 and 245. The string starts at 71, the balloon's lower edge: 50 +
        // 21.
        const x = 55 + 95 * place
        return [circle(x, 50, 21), line(x, 71, x, 95), centred(x, 116, label)]
      })
    },
  ],
}
