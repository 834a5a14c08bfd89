/*
 * Checks how the wrong choices of a question are replaced by close neighbours of its answer, in
 * English and Hindi at once. A pair of samples is built with the answer first, handed to the
 * engine with a level and a seed, and read again from the same pair, because the engine puts its
 * result there. Some tests pin one draw, others gather what many draws show and compare it with
 * the full list of neighbours allowed. The rest name the questions whose choices have to stay as
 * they were.
 */
import { expect, test } from 'vitest'
import '../../src/engine/close-options'
import '../../src/engine/close-symbolic-options'
import { type Level, levels } from '../../src/common/random'
import type { SamplePair } from '../../src/engine/pair'

/** A question as its topic makes it, the answer first. */
function pairOf(q: string, en: string[], hi = en, id = 'topic'): SamplePair {
  // The sample gets a copy of the choices, so whatever the engine does to it leaves the caller's
  // array intact. The tests rely on this when they compare the result with the array they passed
  // in, and when several of them share the weekday lists.
  const side = (choices: string[]) => ({
    sample: { q, choices: [...choices], answer: choices[0], why: '' },
    topic: { id, name: '', rule: '', tip: '', make: () => ({ q, choices, answer: '', why: '' }) },
  })
  return { hi: side(hi), en: side(en) }
}

function close(pair: SamplePair, seed = 1, level: Level = 'normal') {
  // The result is not returned but left in the samples of the pair. If the engine were not set up
  // on the global object, the choices would come back unchanged and the tests that expect new ones
  // would fail.
  globalThis.CloseMathOptions?.forPair(pair, level, seed)
  return { en: pair.en.sample.choices, hi: pair.hi.sample.choices }
}

// These rows pin the exact draw, order included, so a change in how the seed or the level is used
// shows up here. The answer 623 stays first and the rest lie close to it: seed 1 at normal gives
// 624, 622 and 621 in place of 633, 613 and 523.
test.each<[level: Level, seed: number, choices: string]>([
  ['easy', 1, '623 625 624 622'],
  ['normal', 1, '623 624 622 621'],
  ['medium', 1, '623 624 621 622'],
  ['expert', 1, '623 621 624 622'],
  ['normal', 42, '623 625 624 626'],
])('the neighbours of 623 at %s with seed %i never change', (level, seed, choices) => {
  const pair = pairOf('How many seats are there?', ['623', '633', '613', '523'], ['६२३', '६३३', '६१३', '५२३'])
  const { en, hi } = close(pair, seed, level)
  expect(en.join(' ')).toBe(choices)
  // The Hindi side has to show the same numbers in the same order, so the expected text is the
  // English one with each digit exchanged for its Devanagari counterpart.
  expect(hi.join(' ')).toBe(choices.replace(/\d/g, digit => '०१२३४५६७८९'[Number(digit)]))
})

/** All choices that a question may show over many seeds, in the order of their first digits. */
const allOf = (q: string, choices: string[]) => {
  const shown = new Set<string>()
  for (const level of levels)
    for (let seed = 0; seed < 50; seed++) {
      // The factor spreads the 50 seeds from 0 to 3773, so that higher bits of the seed vary too
      // and not just the lowest six.
      const { en } = close(pairOf(q, choices), seed * 77, level)
      expect(new Set(en).size).toBe(4)
      for (const choice of en) shown.add(choice)
    }
  // The numeric collator compares runs of digits as numbers, not whole values. So “1,30,000”
  // stands before “70,000”, because 1 is less than 70, and “1/2” before “1/4”. The expected lists
  // below are written in this order.
  return [...shown].sort(new Intl.Collator('en', { numeric: true }).compare)
}

// Each expected list holds the answer and what lies up to three steps from it, less what the
// question rules out. For 17 shared among 5 the answer is 4 and the step 1, which would allow 1 to
// 7, but a remainder has to be below 5, so 1 to 4 are left. The step follows the question or the
// choices: 100 when rounding to hundreds, 0.01 where one choice is ₹ 7.05, five minutes for 12:45
// but one minute for 12:59.
test.each<[what: string, q: string, choices: string[], shown: string[]]>([
  ['probabilities by their sign', 'What is P(A)?', ['3/4', '7/4', '9/4', '5/4'], ['0', '1', '1/2', '1/4', '3/4']],
  [
    'chances in percent',
    'What is the chance of rain?',
    ['99%', '120%', '130%', '140%'],
    ['96%', '97%', '98%', '99%', '100%'],
  ],
  ['what can remain', 'Share 17 among 5. How many remain after that?', ['4', '6', '7', '8'], ['1', '2', '3', '4']],
  [
    'doors through the last',
    'Doors are numbered from 3 through 9. Which door?',
    ['9', '11', '12', '13'],
    ['6', '7', '8', '9'],
  ],
  [
    'tenths in a place value',
    'What is the value of the tenths digit?',
    ['0.9', '9', '90', '0.09'],
    ['0.6', '0.7', '0.8', '0.9'],
  ],
  ['a clock of 12 hours', 'What time is it?', ['12:59', '1:00', '2:00', '3:00'], ['12:56', '12:57', '12:58', '12:59']],
  ['no hour 0 on that clock', 'What time is it?', ['1:00', '2:00', '3:00', '4:00'], ['1:00', '1:05', '1:10', '1:15']],
  [
    'the hour 0 without a further zero',
    'What time is it?',
    ['0:05', '1:05', '2:05', '3:05'],
    ['0:00', '0:05', '0:10', '0:15', '0:20'],
  ],
  [
    'tens of a large unit',
    'Round 25 lakh to the nearest ten lakh.',
    ['3000000', '1', '2', '3'],
    ['0', '1000000', '2000000', '3000000', '4000000', '5000000', '6000000'],
  ],
  ['fractions beside a whole answer', 'How much is it?', ['1', '1/3', '2/5', '3/4'], ['0', '1', '1/3', '2/3']],
  [
    'the rupee sign and the finest precision',
    'How much is it?',
    ['₹ 5', '₹ 7.05', '₹ 8', '₹ 9'],
    ['₹ 4.97', '₹ 4.98', '₹ 4.99', '₹ 5', '₹ 5.01', '₹ 5.02', '₹ 5.03'],
  ],
  ['nothing below zero', 'How many remain?', ['0', '4', '5', '6'], ['0', '1', '2', '3']],
  [
    'negative numbers where the topic has some',
    'Find x.',
    ['−1', '2', '3', '4'],
    ['−1', '−2', '−3', '−4', '0', '1', '2'],
  ],
  [
    'multiples of the rounding unit',
    'Round 4,612 to the nearest hundred.',
    ['4,600', '4,700', '4,500', '4,000'],
    ['4,300', '4,400', '4,500', '4,600', '4,700', '4,800', '4,900'],
  ],
  [
    'Indian grouping',
    'Round it to the nearest ten thousand.',
    ['1,00,000', '2,00,000', '3,00,000', '1,25,000'],
    ['1,00,000', '1,10,000', '1,20,000', '1,30,000', '70,000', '80,000', '90,000'],
  ],
  ['quarters for a shaded half', 'How much is shaded?', ['1/2', '1/3', '2/3', '1/5'], ['0', '1', '1/2', '1/4', '3/4']],
  [
    'a fixed denominator',
    'Give the blue part with denominator 4.',
    ['2/4', '1/4', '3/4', '4/2'],
    ['0/4', '1/4', '2/4', '3/4', '4/4'],
  ],
  [
    'five-minute steps on a clock',
    'The long hand points to 9. Tell it.',
    ['12:45', '11:45', '9:45', '1:45'],
    ['12:30', '12:35', '12:40', '12:45', '12:50', '12:55'],
  ],
  [
    'a day of 24 hours',
    'Write it on a 24-hour clock.',
    ['00:05', '12:05', '01:05', '23:05'],
    ['00:00', '00:05', '00:10', '00:15', '00:20'],
  ],
  [
    'remainders below the divisor',
    'Find the remainder when 17 is divided by 5.',
    ['2', '3', '7', '9'],
    ['0', '1', '2', '3', '4'],
  ],
  ['single digits', 'Find the missing digit.', ['8', '1', '2', '3'], ['5', '6', '7', '8', '9']],
  ['places in a row', 'Seats are labelled 1 to 5. Where is she?', ['2', '1', '3', '8'], ['1', '2', '3', '4', '5']],
  [
    'units of a place value',
    'What is the value of the tens digit?',
    ['80', '8', '18', '81'],
    ['50', '60', '70', '80', '90'],
  ],
  ['probabilities up to 1', 'What is the probability?', ['2/3', '1/3', '1/2', '3/4'], ['0', '1', '1/3', '2/3']],
  ['percentages up to 100', 'How much is it?', ['99%', '9%', '50%', '10%'], ['96%', '97%', '98%', '99%', '100%']],
  [
    'the precision of the answer',
    'How long is it?',
    ['0.5 m', '5 m', '1.5 m', '2 m'],
    ['0.2 m', '0.3 m', '0.4 m', '0.5 m', '0.6 m', '0.7 m', '0.8 m'],
  ],
  [
    'a unit that agrees with its number',
    'How long?',
    ['2 hours', '5 hours', '6 hours', '8 hours'],
    ['0 hours', '1 hour', '2 hours', '3 hours', '4 hours', '5 hours'],
  ],
])('close choices: %s', (_, q, choices, shown) => {
  // The lists have to be equal, so a neighbour that is no longer drawn fails just as one that
  // should not appear.
  expect(allOf(q, choices)).toEqual(shown)
})

// Here the engine has to leave both languages alone. With the divisor 3, for example, the possible
// remainders are 0, 1 and 2, which cannot fill four places. A row without Hindi choices uses the
// English ones for both sides, so the cases about a difference between the languages give their
// own.
test.each<[why: string, q: string, en: string[], hi?: string[]]>([
  ['too few neighbours fit', 'Find the remainder when 17 is divided by 3.', ['2', '3', '4', '17']],
  ['the question lists them', 'From 12, 15, 18 and 21 choose the last.', ['21', '12', '15', '18']],
  ['the unit is a counted thing', 'How many?', ['4 apples', '5 apples', '7 apples', '9 apples']],
  [
    'the units differ in Hindi',
    'How long?',
    ['1 hour', '2 hours', '3 hours', '4 hours'],
    ['1 घंटा', '2 घंटे', '3 घंटे', '4 घंटे'],
  ],
  ['the languages differ in value', 'How many?', ['4', '5', '7', '9'], ['4', '5', '8', '9']],
  ['the place is smaller than the grid', 'What is the value of the tenths place?', ['4', '5', '7', '9']],
  ['they are words', 'What is it?', ['one', 'two', 'three', 'four']],
])('the choices stay when %s', (_, q, en, hi = en) => {
  expect(close(pairOf(q, en, hi))).toEqual({ en, hi })
})

// In these questions the wrong choices are part of what is asked, so a neighbour could be right as
// well: beside 15, a new 12 is also a factor of 60. The row with line breaks makes sure that a
// phrase is found when it runs over two lines.
test.each([
  'Which of them is it?',
  'Which among them is it?',
  'Which number is prime?',
  'Which one here is odd?',
  'Which number is equivalent to it?',
  'Which is a factor of 60?',
  'Which number satisfies it?',
  'Which could be x?',
  'Which number lies between 3 and 8?',
  'Look\nat them. Which\nof them is it?',
  'Compare these numbers.',
  'Use each digit exactly once each.',
  'Find one possible answer.',
  'Take any number.',
  'Which decimal is largest among them?',
  'Which is larger, the first or the last?',
])('%j keeps its choices, which are to be compared', q => {
  expect(close(pairOf(q, ['4', '15', '27', '39'])).en).toEqual(['4', '15', '27', '39'])
})

test('a single thing has its own form in both languages', () => {
  // Seed 4 matters, since its draw includes the single hour that the last expectation needs.
  const { en, hi } = close(
    pairOf('How long?', ['2 hours', '5 hours', '6 hours', '8 hours'], ['2 घंटे', '5 घंटे', '6 घंटे', '8 घंटे']),
    4,
  )
  // Both Hindi forms are turned into their English ones, so equal lists mean that number, order
  // and form agree choice by choice.
  expect(hi.map(choice => choice.replace('घंटे', 'hours').replace('घंटा', 'hour'))).toEqual(en)
  expect(hi).toContain('1 घंटा')
})

const days = [
  ['Monday', 'Tuesday', 'Friday', 'Sunday'],
  ['सोमवार', 'मंगलवार', 'शुक्रवार', 'रविवार'],
]
const forward = 'sin x — choose the correct answer.'

test.each<[what: string, id: string, q: string, en: string[], hi: string[], seed: number, shown: string[]]>([
  [
    'weekdays after it',
    'g2-calendar',
    'Count forward 3 days.',
    days[0],
    days[1],
    0,
    ['Monday', 'Tuesday', 'Wednesday', 'Thursday'],
  ],
  [
    'weekdays before it',
    'g2-calendar',
    'Count forward 3 days.',
    days[0],
    days[1],
    3 << 7,
    ['Monday', 'Friday', 'Saturday', 'Sunday'],
  ],
  [
    'Roman numerals from I',
    'n8-roman',
    '',
    ['I', 'V', 'X', 'L'],
    ['I', 'V', 'X', 'L'],
    3 << 7,
    ['I', 'II', 'III', 'IV'],
  ],
  [
    'Roman numerals to 3999',
    'n8-roman',
    '',
    ['MMMCMXCIX', 'V', 'X', 'L'],
    ['MMMCMXCIX', 'V', 'X', 'L'],
    0,
    ['MMMCMXCIX', 'MMMCMXCVI', 'MMMCMXCVII', 'MMMCMXCVIII'],
  ],
  [
    'formulas of its family',
    'g12-deriv-trig',
    forward,
    ['cos x', 'a', 'b', 'c'],
    ['cos x', 'a', 'b', 'c'],
    1 << 8,
    ['cos x', 'sin x', '−sin x', '−cos x'],
  ],
  [
    'three in turn of a larger family',
    'g10-vieta',
    forward,
    ['c/a', 'a', 'b', 'c'],
    ['c/a', 'a', 'b', 'c'],
    4 << 8,
    ['c/a', 'd/a', '−b/a', 'b/a'],
  ],
])('close choices for %s', (_, id, q, en, hi, seed, shown) => {
  expect(close(pairOf(q, en, hi, id), seed).en).toEqual(shown)
})

// The table above compares the English side alone, so the Hindi names are checked here with the
// draw of its first row.
test('weekdays are named in each language', () => {
  const { hi } = close(pairOf('Count forward 3 days.', days[0], days[1], 'g2-calendar'), 0)
  expect(hi).toEqual(['सोमवार', 'मंगलवार', 'बुधवार', 'गुरुवार'])
})

// The topic id alone is not enough for a replacement. IIII is not the usual numeral for 4, the
// calendar question does not count forward, and “cos x” stands in the question itself.
test.each<[why: string, id: string, q: string, choices: string[]]>([
  ['a numeral is no usual one', 'n8-roman', '', ['IIII', 'V', 'X', 'L']],
  ['the day is not counted to', 'g3-calendar', 'Which day is the 5th?', days[0]],
  [
    'a formula is given and its name asked for',
    'g12-deriv-trig',
    'Which one matches “cos x”?',
    ['cos x', 'a', 'b', 'c'],
  ],
])('symbols stay when %s', (_, id, q, choices) => {
  // This compares by reference, so the row has to pass days[0] itself; a copy would leave the
  // Hindi side with English names.
  const hi = choices === days[0] ? days[1] : choices
  expect(close(pairOf(q, choices, hi, id)).en).toEqual(choices)
})
