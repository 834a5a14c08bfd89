/*
 * Links four topic ids, each 'br1-' plus a chapter's slug, to the function that draws its
 * questions.
 */
import { figure } from '../../classes/kit/draw'
import { bars, blue, clock, equalGroups, green, red } from '../../classes/kit/drawings/everyday'
import { type QuestionDrawings, reads } from '../../classes/kit/drawings/reading'
import { describedShape } from '../../classes/kit/drawings/shapes'

/**
 * The pattern follows the counting chapter's English chart text, so both must change together; the
 * difference question, worded “There are 5 red”, does not match.
 */
const colourCounts = reads(/red (\d+), blue (\d+), green (\d+)/i, (...counts) =>
  figure('दिए गए रंगों की गिनती का दंड आलेख', 'Bar chart of the given colour counts', bars(counts, [red, blue, green])),
)

export const questionDrawings: QuestionDrawings = {
  'br1-shapes-position': describedShape,
  'br1-multiplication': equalGroups,
  'br1-time-clock': clock,
  'br1-data-counting': colourCounts,
}
