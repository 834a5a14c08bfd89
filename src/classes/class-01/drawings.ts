/*
 * Supplies the line drawings for questions and for tasks on paper, keyed by id. One table maps a
 * question id to the function that draws it; the other pairs a Hindi and English caption with a
 * function that builds the shapes. Counts that vary with n come from the givens module, while
 * fixed counts, such as the 3 marbles of the second group, are literals here and have to agree
 * with the task's wording.
 */
import type { FigureShape } from '../../common/figure'
import { circle, figure, line, polygon, rect, rows, times, triangle } from '../kit/draw'
import { equalGroups } from '../kit/drawings/everyday'
import type { Drawn, QuestionDrawings } from '../kit/drawings/reading'
import { describedShape } from '../kit/drawings/shapes'
import { centred, dots, grid, type TaskDrawings } from '../kit/drawings/tasks'
import * as given from './givens'

/**
 * The three shapes share one centre convention: the square starts 7 left of and 7 above (x, y),
 * half its side of 14. Keys have to cover the characters matched in symbolRow, because the lookup
 * there calls the result without a check.
 */
const symbols: Record<string, (x: number, y: number) => FigureShape> = {
  '△': (x, y) => triangle(x, y, 12),
  '○': (x, y) => circle(x, y, 8),
  '□': (x, y) => rect(x - 7, y - 7, 14, 14),
}

function symbolRow(asked: string): Drawn {
  // The whole text is searched, so a symbol used in the wording would be drawn along with the row.
  // With no match, match gives null, which becomes an empty list for the length test.
  const found = asked.match(/[△○□]/g) ?? []
  // No symbols, or more than 24, means no drawing at all rather than a partial one.
  if (!found.length || found.length > 24) return null
  // place indexes the symbols in reading order, so “△ ○ △” is drawn as triangle, circle, triangle.
  const shapes = rows(found.length, 10, [23, 38], [27, 31], (x, y, place) => symbols[found[place]](x, y))
  // The caption names no number, since the count is what the child has to find.
  return figure('गिनने के लिए अलग-अलग आकृतियाँ', 'Shapes to group and count', shapes)
}

/**
 * The keys repeat topic ids such as 'g1-groups' and 'c1-two-groups', so renaming a topic means
 * renaming its key here too.
 */
export const questionDrawings: QuestionDrawings = {
  'g1-shapes': describedShape,
  'g1-groups': equalGroups,
  'c1-two-groups': equalGroups,
  'c1-shape-count': symbolRow,
}

/** What the tasks on paper give; never what they ask for. */
export const taskDrawings: TaskDrawings = {
  'j1-position-drawing': [
    [
      'डिब्बे का खाली चित्र; ऊपर और नीचे की वस्तुएँ स्वयं बनाइए।',
      'An empty box; draw the requested objects above and below it.',
    ],
    () => [rect(116, 45, 68, 40), centred(150, 26, '?'), centred(150, 115, '?')],
  ],
  'j1-shape-tracing': [
    [
      'वृत्त और आयत के नमूने; प्रश्न के अनुसार स्वयं आकृतियाँ बनाइए।',
      'A circle and rectangle as models; draw your own shapes as requested.',
    ],
    () => [circle(85, 62, 30), rect(169, 36, 80, 52)],
  ],
  'j1-count-and-record': [
    [
      'आमों के लिए छोटे वृत्त हैं; गिनती के अंक स्वयं लिखिए।',
      'Small circles represent mangoes; write the counting numbers yourself.',
    ],
    n => dots(given.mangoes(n), [48, 38], 6, 38),
  ],
  'j1-ten-frame': [
    ['दस खाने वाला खाली फ्रेम; दिए हुए हिस्से स्वयं रंगिए।', 'An empty ten-frame; colour the specified boxes yourself.'],
    () => grid(30, 32, 5, 2, 45),
  ],
  'j1-addition-story': [
    ['कंचों के दो अलग समूह; कुल संख्या नहीं लिखी है।', 'Two groups of marbles; the total is not shown.'],
    n => [...dots(given.marbles(n), [40, 35], 4, 21), centred(150, 62, '+'), ...dots(3, [205, 45], 2, 22)],
  ],
  'j1-take-away-story': [
    [
      'चिड़ियों की जगह बिंदु हैं; उड़ने वाली दो चिड़ियों को स्वयं काटिए।',
      'Dots represent birds; cross out the two that fly away yourself.',
    ],
    n => dots(given.birds(n), [38, 38], 6, 37),
  ],
  'j1-teen-bundles': [
    ['तीली जैसे चिह्न; दस का समूह स्वयं घेरिए।', 'Stick marks; circle a group of ten yourself.'],
    n => rows(10 + given.looseSticks(n), 10, [20, 22], [27, 55], (x, y) => line(x, y, x, y + 30)),
  ],
  'j1-repeating-decoration': [
    [
      'दिए हुए पैटर्न की शुरुआत; आगे की आकृतियाँ खाली हैं।',
      'The given beginning of the pattern, with the continuation left blank.',
    ],
    () => [
      circle(35, 58, 18),
      polygon([
        [85, 36],
        [105, 77],
        [65, 77],
      ]),
      circle(135, 58, 18),
      polygon([
        [185, 36],
        [205, 77],
        [165, 77],
      ]),
      centred(245, 64, '…'),
    ],
  ],
  'j1-equal-pairs': [
    ['बच्चों के लिए खाली समूह; हर समूह के जूते स्वयं बनाइए।', 'Empty groups for the children; draw each pair of shoes yourself.'],
    n => times(given.children(n), place => rect(12 + 42 * place, 33, 34, 66)),
  ],
  'j1-fruit-pictures': [
    ['आम और केले की दो गिनतियाँ बिंदुओं में दिखाई गई हैं।', 'The two given fruit counts are shown as separate rows of dots.'],
    n => [
      centred(20, 33, 'A'),
      ...dots(given.pickedMangoes(n), [55, 30], 6, 30),
      centred(20, 85, 'B'),
      ...dots(2, [55, 82], 6, 30),
    ],
  ],
}
