/*
 * Pins down the exact English wording that question makers produce when their random draws are
 * fixed in advance. One test calls the shared builders directly with awkward wrong answers. Two
 * tables then run whole topics: an id picks a topic from topics, madeFrom feeds it the listed
 * draws in order, and either the joined choices or the worked explanation is compared as text. The
 * right answer is expected first, since shuffling plays no part here. A new draw, a changed order
 * of draws or a reworded sentence in a topic therefore shows up as a failing row.
 */
import { expect, test } from 'vitest'
import { identify, nquiz, numberQuiz } from '../../src/classes/kit/frames/junior'
import { flatNames } from '../../src/classes/kit/names'
import { clock } from '../../src/classes/kit/numbers'
import type { Exercise } from '../../src/classes/kit/topic'
import { say, type Text } from '../../src/common/text'
import { madeFrom } from './made-from'
import { topics } from './written'

/**
 * Only the English half of a text is compared, so a slip in the Hindi half goes unnoticed by these
 * tests.
 */
const english = (texts: readonly Text[]) => texts.map(text => say(text, 'en'))

test('the builders keep four different choices, the answer first', () => {
  const choices = ({ choices }: Exercise) => english(choices)
  // Both 5s repeat the answer and are dropped, which leaves 7. The gaps are filled by counting up
  // from the answer: 6 is free, 7 is taken, so 8 comes next.
  expect(choices(numberQuiz('', 5, [5, 5, 7], ''))).toEqual(['5', '7', '6', '8'])
  // Negative and fractional suggestions are passed over, here -1 and 0.5. The next three, 1, 2 and
  // 3, fill the places and 4 is not needed.
  expect(choices(numberQuiz('', 5, [-1, 0.5, 1, 2, 3, 4], ''))).toEqual(['5', '1', '2', '3'])
  // With no suggestions at all, the three wrong answers are the next whole numbers, and the unit
  // is attached to them as well as to the answer.
  expect(choices(numberQuiz('', 12, [], '', ['सेमी', 'cm']))).toEqual(['12 cm', '13 cm', '14 cm', '15 cm'])
  // Zero gets the wrong answers 1, 2 and 5, not the plain run 1, 2, 3 that numberQuiz would count
  // up to. The rows below whose answer is 0 show the same set.
  expect(choices(nquiz('', 0, ''))).toEqual(['0', '1', '2', '5'])
  // The draw is fixed at 0, which is the only row there is. Its middle entry is the answer, so
  // flatNames[2] has to come out first, and the wrong choices come from the other names in the
  // same list.
  const square = identify(() => 0, flatNames, [[['', ''], flatNames[2], ['', '']]])
  expect(choices(square)).toEqual(['square', 'circle', 'triangle', 'rectangle'])
  // Minutes are padded to two digits but hours are not, so 9 and 5 give 9:05.
  expect([clock(9, 5), clock(12, 0)]).toEqual(['9:05', '12:00'])
})

// An id appears more than once where its draws lead to different branches or to an edge. For
// g3-estimate, 345 rounds up to 350 while 344 goes down to 340. The first wrong choice is the ten
// on the other side (340 for 345, 350 for 344), and the next two lie 20 above and 20 below the
// answer: 370 and 330 for 345. For g5-divide the same 11 and 12 give 0 or 12, depending on the
// last draw.
test.each<[id: string, draws: number[], choices: string]>([
  ['g1-add', [2, 1], '3 | 2 | 4 | 5'],
  ['g1-take-away', [5, 1], '4 | 5 | 3 | 6'],
  ['g1-tens', [2, 0], '20 | 2 | 21 | 22'],
  ['g1-make-ten', [10], '0 | 1 | 2 | 5'],
  ['g1-repeat', [0, 1, 0, 4], '● | ▲ | ■ | ★'],
  ['g1-repeat', [0, 1, 1, 4], '▲ | ● | ■ | ★'],
  ['g1-repeat', [0, 1, 1, 6], '● | ▲ | ■ | ★'],
  ['g1-day', [1, 6, 1], 'Monday | Tuesday | Wednesday | Sunday'],
  ['g1-data', [1, 5, 3, 1, 1], '5 | 4 | 6 | 7'],
  ['g1-compare-measures', [2, 3, 1, 0], 'blue path | red path | Both are equal. | Measure them again.'],
  ['g2-sub-borrow', [2, 0, 5], '15 | 25 | 14 | 16'],
  ['g2-clock', [1], '1:00 | 1:30 | 2:00 | 12:00'],
  ['g2-clock', [11], '11:00 | 11:30 | 12:00 | 10:00'],
  ['g2-paise', [3, 3], '12 | 11 | 13 | 14'],
  ['g2-months', [10, 20], '11 days | 10 days | 12 days | 13 days'],
  ['g3-time', [4, 11], '4:55 | 4:11 | 5:55 | 4:00'],
  ['g3-form-numbers', [2, 5, 8, 1], '852 | 582 | 825 | 285'],
  ['g3-form-numbers', [2, 5, 8, 0], '258 | 582 | 825 | 285'],
  ['g3-estimate', [345], '350 | 340 | 370 | 330'],
  ['g3-estimate', [344], '340 | 350 | 360 | 320'],
  ['g3-estimate', [101], '100 | 110 | 120 | 80'],
  ['g3-estimate', [998], '1000 | 990 | 1020 | 980'],
  ['g3-calendar', [2021, 2, 17, 0], 'Wednesday | Thursday | Friday | Tuesday'],
  ['g3-calendar', [2021, 1, 1, 0], 'Friday | Saturday | Sunday | Thursday'],
  ['g3-directions', [3, 1, 1], 'north | east | south | west'],
  ['g3-directions', [0, 3, 0], 'east | north | south | west'],
  ['g3-line-jumps', [105, 0], '75 | 74 | 76 | 77'],
  ['g4-area', [3, 3], '18 m² | 9 m² | 21 m² | 19 m²'],
  ['g4-liquid', [1, 18], '1900 mL | 1000 mL | 901 mL | 1899 mL'],
  ['g4-symmetry', [3], '0 | 1 | 2 | 5'],
  ['g4-symmetry', [0], '4 | 3 | 5 | 6'],
  ['g4-transport', [12, 20], '240 | 32 | 252 | 239'],
  ['g4-leap', [2024, 1], '29 days | 28 days | 30 days | 31 days'],
  ['g4-leap', [2023, 0], '365 days | 364 days | 366 days | 367 days'],
  ['g4-fraction-picture', [5, 4], '4/5 | 5/4 | 5/5 | 4/6'],
  ['g4-grid', [1, 1, 3, 2], '(4, 3) | (1, 3) | (4, 1) | (1, 1)'],
  ['g4-odd', [8, 1], '17 | 16 | 18 | 20'],
  ['g4-clock24', [12, 3, 0], '00:15 | 12:15 | 01:15 | 23:15'],
  ['g4-clock24', [11, 0, 1], '23:00 | 11:00 | 00:00 | 22:00'],
  ['g5-round', [10500, 2], '11000 | 10000 | 13000 | 9000'],
  ['g5-trip', [4, 6, 0], '120 km | 119 km | 121 km | 122 km'],
  ['g5-equivalent', [2, 2, 0], '3/4 | 6/4 | 3/8 | 8/6'],
  ['g5-compare-fractions', [2, 1, 1, 1], '4/6 | 1/6 | 2/6 | 3/6'],
  ['g5-improper', [4, 1, 1], '1 + 1/4 | 2 + 1/4 | 1 + 0/4 | 0 + 1/4'],
  ['g5-mass', [3, 8, 9], '89 quintals | 88 quintals | 90 quintals | 91 quintals'],
  ['g5-divide', [11, 12, 0, 1], '0 | 1 | 2 | 5'],
  ['g5-divide', [11, 12, 0, 2], '12 | 11 | 13 | 14'],
  ['g5-factors', [6, 0, 1], '6 | 5 | 7 | 8'],
  ['g5-factors', [6, 0, 0], '36 | 35 | 37 | 38'],
  ['g5-prime', [0, 2, 0], '2 | 4 | 9 | 25'],
  ['g5-maps', [1, 3, 1, 1], 'north | east | south | west'],
])('%s from the draws %j', (id, draws, choices) => {
  // Joining the choices makes their order and number part of the comparison. madeFrom throws when
  // a draw is outside the range asked for, when draws run out or when some are left over, so a row
  // also fixes how many draws its topic makes.
  expect(english(madeFrom(topics[id], draws).choices).join(' | ')).toBe(choices)
})

// The usual sentence makes no sense where there is nothing to add, to take away or to change.
test.each<[id: string, draws: number[], working: string]>([
  ['g1-tens', [3, 0], 'Bundles: 3 tens = 30 tickets. There are no loose tickets, so there are 30 in all.'],
  ['g1-make-ten', [0], 'No space is filled yet, so all 10 are needed.'],
  ['g1-make-ten', [10], 'All 10 spaces are filled, so 0 more are needed.'],
  ['g4-data', [1, 2, 3, 5, 0], 'Reena has 1 mark. Each mark counts as 5, so the answer is 5.'],
  ['g2-add-carry', [1, 5, 5], 'Add the ones: 5 + 5 = 10. That is 1 new ten. Now there are 2 tens, which make 20.'],
  ['g2-two-digits', [33, 20, 0], '20 has only tens: 53 − 20 = 33.'],
  ['g3-hundreds', [3, 0, 5], '3 × 100 + 5 = 300 + 5 = 305 sacks.'],
  ['g3-estimate', [280], '280 is exactly 28 tens, so it stays 280.'],
  ['g3-calendar', [2024, 1, 1, 0], 'The weekday of date 1 is given: Monday.'],
  ['g3-calendar', [2024, 1, 4, 0], 'Count on 3 days from date 1. So 3 days on from Monday is Thursday.'],
  [
    'g3-calendar',
    [2024, 1, 8, 0],
    'Count on 7 days from date 1. That is 1 full week, so the weekday is the same: Monday.',
  ],
  [
    'g3-calendar',
    [2024, 1, 16, 0],
    'Count on 15 days from date 1. Take out 2 full weeks: 1 day is left. So 1 day on from Monday is Tuesday.',
  ],
  ['g4-large-total', [1200, 1100, 1], '1100 has only full hundreds: 1200 + 1100 = 2300.'],
  ['g4-fraction', [1, 4], 'Make 4 equal parts: 16 ÷ 4 = 4. The bananas are 1 part, so there are 4.'],
  ['g4-clock24', [12, 11, 0], 'The first hour after midnight is written 00. The minutes stay 55. So write 00:55.'],
  ['c4-tickets', [40, 25], '40 × 25 = 4 × 25 × 10 = 100 × 10 = 1000.'],
  ['g5-part', [3, 1, 4], 'Each of 3 equal parts has 12 ÷ 3 = 4 seats. So 1/3 of 12 is 4 seats.'],
  ['g5-decimal', [2, 1, 2, 1], 'The paise make 50, which is less than 1 rupee. So 2.25 + 2.25 = 4.50 rupees.'],
  [
    'g5-divide',
    [11, 12, 0, 1],
    'Divide: 132 = 11 × 12. The remainder is 0, so all the balls fit exactly into 12 rows.',
  ],
  ['g5-seconds', [0, 2, 8], 'Change all parts into seconds. So 2 × 60 + 8 = 120 + 8 = 128 seconds.'],
])('%s explains the draws %j as a teacher would', (id, draws, working) => {
  // Only the explanation is compared here; the choices made from the same draws are ignored. The
  // rows sit on the edges where a sentence changes. For g3-calendar, date 1 needs no counting,
  // date 8 is 7 days on and lands on the same weekday, and date 16 is 15 days on, which is 2 × 7 +
  // 1 and so moves Monday to Tuesday.
  expect(say(madeFrom(topics[id], draws).why, 'en')).toBe(working)
})
