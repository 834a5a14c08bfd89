/*
 * Builds practice questions about whole numbers: counting, tens and ones, neighbours, comparing,
 * skip counting and places in a row. Each make method draws its numbers from r, chooses one form
 * of question by kind, and hands the text, the answer and a worked reason in both languages to
 * nearby or question. The limits of the draws keep answers within the range a chapter teaches, so
 * a change to one has to be checked against the sums and list positions below it. The order of the
 * draws matters too, since a seed replays them in turn.
 */
import { obliquePlace, placeInWords, plus } from '../../classes/kit/numbers'
import { pick } from '../../common/random'
import { counted, type Pair } from '../../common/text'
import { nearby, question, type ReferenceChapter } from './chapter'

export const upTo20: ReferenceChapter = {
  slug: 'numbers-20',
  title: ['0 से 20 तक संख्याएँ', 'Numbers 0–20'],
  rule: ['चीज़ें गिनें और शून्य से बीस तक की संख्याएँ पहचानें।', 'Count objects and recognise the numbers from zero to twenty.'],
  make({ r, kind, a, b }) {
    // Stops at 19, so that the number after it is at most 20. It is also drawn for the kinds that
    // do not use it, ahead of their own draws.
    const x = r(0, 19)
    if (kind < 2)
      return nearby([`${x} के बाद कौन-सी संख्या?`, `Which number comes after ${x}?`], x + 1, [
        `एक आगे गिनें: ${x} + 1 = ${x + 1}।`,
        `Count one forward: ${x} + 1 = ${x + 1}.`,
      ])
    if (kind < 4) {
      const y = r(2, 20)
      return nearby([`${y} से पहले कौन-सी संख्या?`, `Which number comes before ${y}?`], y - 1, [
        `एक पीछे गिनें: ${y} − 1 = ${y - 1}।`,
        `Count one back: ${y} − 1 = ${y - 1}.`,
      ])
    }
    // Brings the two numbers made for all chapters down to 0–10 and 0–9, so the sum is at most 19.
    // For example, 25 and 37 become 3 and 7, with the sum 10.
    const [one, other] = [a % 11, b % 10]
    const sum = one + other
    return nearby(`${one}+${other}=?`, sum, [
      `दोनों समूह गिनकर जोड़ें: ${one} + ${other} = ${sum}।`,
      `Count both groups and add them: ${one} + ${other} = ${sum}.`,
    ])
  },
}

export const upTo100: ReferenceChapter = {
  slug: 'numbers-100',
  title: ['100 तक संख्याएँ', 'Numbers up to 100'],
  rule: [
    '100 तक की संख्याएँ पढ़ें, लिखें और गिनें। दस इकाइयों से एक दहाई बनती है।',
    'Read, write and count numbers up to 100. Ten ones make one ten.',
  ],
  make({ r, kind }) {
    // For 47 this leaves 7 ones and 4 tens. The upper end, 100, counts as 10 tens and 0 ones;
    // there is no place for hundreds.
    const x = r(10, 100)
    const ones = x % 10
    const tens = (x - ones) / 10
    const parts: Pair = [
      `${x} में ${tens} दहाई और ${ones} इकाई हैं।`,
      `The number ${x} has ${counted(tens, 'ten', 'tens')} and ${counted(ones, 'one', 'ones')}.`,
    ]
    if (kind < 2) return nearby([`${x} में कितनी दहाइयाँ हैं?`, `How many tens are in ${x}?`], tens, parts)
    if (kind < 4) return nearby([`${x} में कितनी इकाइयाँ हैं?`, `How many ones are in ${x}?`], ones, parts)
    const sum = `10 × ${tens}${plus(ones)} = ${x}`
    return nearby(
      [`${tens} दहाई और ${ones} इकाई से कौन-सी संख्या बनती है?`, `What number is ${tens} tens and ${ones} ones?`],
      x,
      [
        `1 दहाई का मान 10 होता है। इसलिए ${tens} दहाई और ${ones} इकाई से ${sum} बनता है।`,
        `1 ten is 10. So ${counted(tens, 'ten', 'tens')} and ${counted(ones, 'one', 'ones')} are ${sum}.`,
      ],
    )
  },
}

export const neighbours: ReferenceChapter = {
  slug: 'before-after-between',
  title: ['पहले, बाद और बीच', 'Before, After and Between'],
  rule: [
    'एक-एक करके आगे या पीछे गिनें और छूटी हुई संख्या पहचानें।',
    'Count forward or backward by one and find the missing number.',
  ],
  make({ r, kind }) {
    // The limits keep both neighbours within 1 to 99, also for the question that shows the numbers
    // on either side.
    const x = r(2, 98)
    if (kind < 2)
      return nearby([`${x} से ठीक पहले कौन-सी संख्या आती है?`, `What comes immediately before ${x}?`], x - 1, [
        `एक घटाएँ: ${x} − 1 = ${x - 1}।`,
        `Subtract one: ${x} − 1 = ${x - 1}.`,
      ])
    if (kind < 4)
      return nearby([`${x} के ठीक बाद कौन-सी संख्या आती है?`, `What comes immediately after ${x}?`], x + 1, [
        `एक जोड़ें: ${x} + 1 = ${x + 1}।`,
        `Add one: ${x} + 1 = ${x + 1}.`,
      ])
    return nearby([`बीच की संख्या भरें: ${x - 1}, __, ${x + 1}`, `Fill the middle: ${x - 1}, __, ${x + 1}`], x, [
      `एक-एक करके गिनें: ${x - 1}, ${x}, ${x + 1}।`,
      `Count by ones: ${x - 1}, ${x}, ${x + 1}.`,
    ])
  },
}

/**
 * Tells only two digits from three, which is enough for comparison: its numbers run from 10 to 99
 * + 10 = 109.
 */
const digitCount = (n: number): Pair => (n > 99 ? ['तीन', 'three'] : ['दो', 'two'])

/** Looks at the number of digits, then at the tens and, when these are equal, at the ones. */
function compared(a: number, sign: '<' | '>', b: number): Pair {
  // The sign is taken as given and not checked, so the caller has to pass the two numbers in the
  // order that makes it true.
  const result = `${a} ${sign} ${b}`
  const [ofA, ofB] = [a, b].map(digitCount)
  // Compares the English words, because digitCount makes a new pair at each call and two arrays
  // are never equal by themselves. 103 and 97 end here with “three” against “two”.
  if (ofA[1] !== ofB[1])
    return [
      `${a} में ${ofA[0]} अंक हैं और ${b} में ${ofB[0]}, इसलिए ${result}।`,
      `${a} has ${ofA[1]} digits and ${b} has ${ofB[1]}, so ${result}.`,
    ]
  // One of the two numbers is below 100, so with equal digit counts both have two digits, and this
  // division gives a single digit: 52 > 47 is settled by 5 > 4.
  const [tensOfA, tensOfB] = [a, b].map(n => Math.floor(n / 10))
  if (tensOfA !== tensOfB)
    return [
      `दहाई देखें: ${tensOfA} ${sign} ${tensOfB}, इसलिए ${result}।`,
      `Look at the tens: ${tensOfA} ${sign} ${tensOfB}, so ${result}.`,
    ]
  // Reached only with equal tens, as in 47 > 43, which is settled by 7 > 3.
  const ones = `${a % 10} ${sign} ${b % 10}`
  return [
    `दहाई के अंक बराबर हैं। इकाई देखें: ${ones}, इसलिए ${result}।`,
    `The tens are equal. Look at the ones: ${ones}, so ${result}.`,
  ]
}

export const comparison: ReferenceChapter = {
  slug: 'comparison',
  title: ['तुलना और क्रम', 'Comparison and Ordering'],
  rule: [
    'बड़ी, छोटी और बराबर संख्याएँ पहचानें और संख्याओं को क्रम में रखें।',
    'Find greater, smaller and equal numbers, and put numbers in order.',
  ],
  make({ r, kind }) {
    const x = r(10, 99)
    // At least 1 more than x, so the numbers are never equal. The wrong choices below then differ
    // from the answer and from each other: 20 and 21 give 21 beside 20, 22 and 19.
    const y = x + r(1, 10)
    if (kind < 3)
      return question(
        [`कौन-सी संख्या बड़ी है: ${x} या ${y}?`, `Which is greater: ${x} or ${y}?`],
        `${y}`,
        [`${x}`, `${y + 1}`, `${x - 1}`],
        compared(y, '>', x),
      )
    return question(
      [`कौन-सी संख्या छोटी है: ${x} या ${y}?`, `Which is smaller: ${x} or ${y}?`],
      `${x}`,
      [`${y}`, `${y + 1}`, `${y + 2}`],
      compared(x, '<', y),
    )
  },
}

export const skipCounting: ReferenceChapter = {
  slug: 'skip-patterns',
  title: ['कूद गिनती और पैटर्न', 'Skip Counting and Patterns'],
  rule: [
    '2, 5 और 10 की छलाँग से गिनें और देखें कि हर बार कितना जुड़ता या घटता है।',
    'Count in 2s, 5s and 10s, and find the rule that repeats.',
  ],
  make({ r, level, kind }) {
    // The lowest level gets jumps of 1 or 2 only; the others may also get 5 or 10.
    const jump = pick(r, [1, 2, 5, 10].slice(0, level ? 4 : 2))
    const start = r(1, level < 2 ? 30 : 65)
    const isDown = level > 1 && kind % 2 === 1
    // A falling row starts three jumps above start, so its missing fourth number is start itself
    // and never drops below 1. Start 12 and jump 5 give 27, 22, 17 and then 12; rising, they give
    // 12, 17, 22 and then 27.
    const [first, by] = isDown ? [start + 3 * jump, -jump] : [start, jump]
    const [second, third, next] = [first + by, first + 2 * by, first + 3 * by]
    const working = isDown ? `${third} − ${jump} = ${next}` : `${third} + ${jump} = ${next}`
    return nearby(
      `${first}, ${second}, ${third}, __ ?`,
      next,
      isDown
        ? [`हर बार ${jump} घटाएँ: ${working}।`, `Subtract ${jump} each time: ${working}.`]
        : [`हर बार ${jump} जोड़ें: ${working}।`, `Add ${jump} each time: ${working}.`],
      jump,
    )
  },
}

/**
 * The word for a position stands at its index plus one. The list must reach as far as the
 * positions drawn below, which is ten.
 */
const ordinals = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth', 'seventh', 'eighth', 'ninth', 'tenth']

/**
 * The lists of things need ten entries each, because the offset and the position are drawn for a
 * row of ten. A letter reads the same in both languages, so it fills both halves of its pair.
 */
const letters: readonly Pair[] = [...'ABCDEFGHIJ'].map(letter => [letter, letter])
const colours: readonly Pair[] = [
  ['लाल', 'Red'],
  ['नीला', 'Blue'],
  ['हरा', 'Green'],
  ['पीला', 'Yellow'],
  ['गुलाबी', 'Pink'],
  ['नारंगी', 'Orange'],
  ['सफ़ेद', 'White'],
  ['काला', 'Black'],
  ['धूसर', 'Grey'],
  ['भूरा', 'Brown'],
]
const animals: readonly Pair[] = [
  ['बिल्ली', 'Cat'],
  ['कुत्ता', 'Dog'],
  ['गाय', 'Cow'],
  ['मुर्गी', 'Hen'],
  ['बतख', 'Duck'],
  ['बकरी', 'Goat'],
  ['शेर', 'Lion'],
  ['बाघ', 'Tiger'],
  ['घोड़ा', 'Horse'],
  ['लोमड़ी', 'Fox'],
]

const inLine = (things: readonly Pair[], lang: 0 | 1) => things.map(thing => thing[lang]).join(', ')

export const ordinalNumbers: ReferenceChapter = {
  slug: 'ordinals',
  title: ['क्रमसूचक संख्याएँ', 'Ordinal Numbers'],
  rule: [
    'क्रमसूचक संख्याएँ पंक्ति में स्थान बताती हैं: पहला, दूसरा, तीसरा।',
    'Ordinal numbers tell the place in a row: first, second, third.',
  ],
  make({ r, kind }) {
    const position = r(1, 10)
    if (kind < 2) {
      const word = ordinals[position - 1]
      const others = ordinals.filter(other => other !== word)
      // Shifts the wrong words with the position. The start is at most 4 and nine words are left
      // after the filter, so three can always be taken: position 7 gives “third”, “fourth” and
      // “fifth”.
      const from = position % 5
      return question(
        [`“${placeInWords(position)}” को अंग्रेज़ी में क्या कहते हैं?`, `What is the ordinal word for position ${position}?`],
        word,
        others.slice(from, from + 3),
        [`“${placeInWords(position)}” को अंग्रेज़ी में ${word} कहते हैं।`, `Position ${position} is called ${word}.`],
      )
    }
    const things = pick(r, [letters, colours, animals])
    const offset = r(0, 9)
    // Turns the row round so that the same thing does not always stand in the same place. Offset 3
    // makes the letters run from D to J and then A, B, C.
    const line = [...things.slice(offset), ...things.slice(0, offset)]
    // Takes the thing at the position and the three after it as wrong choices. The row is doubled
    // so that this also works near its end: in the row from D to C, position 9 is B, followed by C
    // and then D and E from the second copy.
    const [answer, ...others] = [...line, ...line].slice(position - 1, position + 3)
    const upTo = line.slice(0, position)
    return question(
      [
        `इस पंक्ति में ${obliquePlace(position)} स्थान पर क्या है: ${inLine(line, 0)}?`,
        `In the line ${inLine(line, 1)}, what is at position ${position}?`,
      ],
      answer,
      others,
      [
        `बाईं ओर से ${inLine(upTo, 0)} गिनें। ${obliquePlace(position)} स्थान पर ${answer[0]} है।`,
        `Count from the left to position ${position}: ${inLine(upTo, 1)}.`,
      ],
    )
  },
}
