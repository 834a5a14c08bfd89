/*
 * Makes exercises on reading, writing and counting on in Roman numerals. The skills draw a number
 * whose upper limit grows with the level, and explain it through the groups that romanParts
 * returns. A number with a single group takes a shorter explanation, because there is nothing to
 * split or add. The written tasks derive rising numbers from x, y and level, so their order and
 * page counts hold without a check.
 */
import type { RandomInt } from '../../../common/random'
import { roman, romanParts } from '../../../common/roman'
import type { Pair, Text } from '../../../common/text'
import { nearby, type Skill, type SkillTask, solved } from './skill'

const rule: Pair = [
  'I = 1, V = 5, X = 10, L = 50, C = 100, D = 500 और M = 1000। IV के लिए V में से I घटाएँ।',
  'I = 1, V = 5, X = 10, L = 50, C = 100, D = 500 and M = 1000. In IV, subtract I from V.',
]

/**
 * The level is the index into the limits, so it has to be a whole number from 0 to 3.
 */
const numberFor = (r: RandomInt, level: number) => r(1, [24, 69, 199, 999][level])

/**
 * nearby lets 0 through, but Roman numerals have no sign for it, so it is removed before the
 * conversion. For n = 1 there remain II, III, XI and VI, still enough for three wrong answers.
 */
const numeralsNear = (n: number) =>
  nearby(n)
    .filter(other => other > 0)
    .map(roman)

const writtenAs = (n: number): Pair => [`${n} को ${roman(n)} लिखते हैं।`, `The number ${n} is written ${roman(n)}.`]

/** What a single group means: "V means 5.", "IV means 5 − 1 = 4." */
function meaning(n: number): Pair {
  // The place value of the first digit, which is what a subtractive pair takes away: 1 for 4, 10
  // for 90, 100 for 400. So 90 reads "100 − 10 = 90". A single letter skips the subtraction, so n
  // must be one letter or one such pair.
  const taken = 10 ** (String(n).length - 1)
  const value = roman(n).length > 1 ? `${n + taken} − ${taken} = ${n}` : n
  return [`${roman(n)} का मान ${value} है।`, `${roman(n)} means ${value}.`]
}

/**
 * For 14 the steps show X + IV and then 10 + 4 = 14. A lone group goes to meaning, as a sum of one
 * number would explain nothing.
 */
function readInGroups(n: number): Text[] {
  const parts = romanParts(n)
  const letters = parts.map(([, letters]) => letters).join(' + ')
  if (parts.length === 1) return [meaning(n)]
  const sum = `${parts.map(([value]) => value).join(' + ')} = ${n}`
  return [
    [`अक्षरों को समूहों में बाँटने पर ${letters} मिलता है।`, `Read the symbols in groups: ${letters}.`],
    [`समूहों के मान जोड़ें: ${sum}।`, `Add the group values: ${sum}.`],
  ]
}

const read: Skill = {
  slug: 'roman-read',
  name: ['रोमन अंक पढ़ना', 'Reading Roman numerals'],
  rule,
  ask(r, level) {
    const n = numberFor(r, level)
    return solved(
      [`रोमन अंकों में ${roman(n)} कौन-सी संख्या है?`, `Which number is written as ${roman(n)}?`],
      n,
      nearby(n),
      readInGroups(n),
    )
  },
}

const write: Skill = {
  slug: 'roman-write',
  name: ['संख्या को रोमन अंकों में लिखना', 'Writing Roman numerals'],
  rule,
  ask(r, level) {
    const n = numberFor(r, level)
    const parts = romanParts(n)
    const sum = `${n} = ${parts.map(([value]) => value).join(' + ')}`
    // Pairs each value with its letters in the order of the parts, such as "10 → X, 4 → IV", so
    // that joining the letters from left to right gives the whole numeral.
    const symbols = parts.map(([value, letters]) => `${value} → ${letters}`).join(', ')
    return solved(
      [`${n} को रोमन अंकों में कैसे लिखते हैं?`, `How do you write ${n} in Roman numerals?`],
      roman(n),
      numeralsNear(n),
      parts.length > 1
        ? [
            [`संख्या को तोड़ें: ${sum}।`, `Split the number: ${sum}.`],
            [`हर भाग के लिए ${symbols} लिखें।`, `Write the symbol of each part: ${symbols}.`],
            [`इन्हें इसी क्रम में साथ लिखने पर ${roman(n)} बनता है।`, `Join them in this order: ${roman(n)}.`],
          ]
        : [meaning(n), writtenAs(n)],
    )
  },
}

const countOn: Skill = {
  slug: 'roman-next',
  name: ['रोमन अंकों में अगली संख्या', 'Counting on in Roman numerals'],
  rule,
  ask(r, level) {
    const n = numberFor(r, level)
    const step = r(1, [2, 4, 7, 10][level])
    // Can pass the limit of the level: 999 + 10 gives 1009. The wrong answers lie around this
    // number, and after a step of 1 the starting page is one of them.
    const next = n + step
    return solved(
      [
        `पृष्ठ ${roman(n)} से ${step} पृष्ठ आगे जाएँ। रोमन अंकों में नए पृष्ठ की संख्या क्या है?`,
        `Starting at page ${roman(n)}, move forward ${step} page numbers. Which Roman numeral labels the new page?`,
      ],
      roman(next),
      numeralsNear(next),
      [
        [`${roman(n)} का मान ${n} है।`, `The numeral ${roman(n)} means ${n}.`],
        `${n} + ${step} = ${next}`,
        writtenAs(next),
      ],
    )
  },
}

export const skills: readonly Skill[] = [read, write, countOn]

export const tasks: readonly SkillTask[] = [
  [
    'roman-pages',
    'calculate',
    (x, y, level) => {
      const first = x + [0, 20, 50, 90][level]
      // y is at least 1, so the last page follows the first. Counting both ends gives y + 1 pages:
      // x = 4 and y = 6 at level 1 run from 24 to 30, which is 7 pages.
      const last = first + y
      return {
        question: [
          `एक पुस्तिका पृष्ठ ${roman(first)} से शुरू होकर पृष्ठ ${roman(last)} पर समाप्त होती है। दोनों पृष्ठ संख्याओं को हिंदू-अरबी अंकों में लिखें। पहला और आखिरी पृष्ठ भी गिनकर बताएँ कि कुल कितने पृष्ठ हैं।`,
          `A booklet starts on page ${roman(first)} and ends on page ${roman(last)}. Write both page numbers in Hindu-Arabic numerals and count the pages, including both ends.`,
        ],
        solution: [
          `${roman(first)} = ${first} और ${roman(last)} = ${last}। कुल पृष्ठ: ${last} − ${first} + 1 = ${y + 1}।`,
          `${roman(first)} = ${first} and ${roman(last)} = ${last}. Pages in all: ${last} − ${first} + 1 = ${y + 1}.`,
        ],
      }
    },
  ],
  [
    'roman-order',
    'reasoning',
    (x, y, level) => {
      const a = x + [0, 15, 35, 80][level]
      // With y at least 1, a < b < c always holds, and the solution states it without sorting. The
      // question names c first, so the numerals never appear in order already. For x = 4 and y = 5
      // at level 0 they are 4, 9 and 12.
      const b = a + y
      const c = b + 3
      const inOrder = `${roman(a)}, ${roman(b)}, ${roman(c)}`
      return {
        question: [
          `${roman(c)}, ${roman(a)} और ${roman(b)} को सबसे छोटी से सबसे बड़ी संख्या के क्रम में लिखें। हर एक का मान लिखकर जाँचें।`,
          `Order ${roman(c)}, ${roman(a)} and ${roman(b)} from smallest to largest. Check by writing the value of each.`,
        ],
        solution: [
          `${roman(c)} = ${c}, ${roman(a)} = ${a} और ${roman(b)} = ${b}। ${a} < ${b} < ${c}, इसलिए सही क्रम ${inOrder} है।`,
          `${roman(c)} = ${c}, ${roman(a)} = ${a} and ${roman(b)} = ${b}. Since ${a} < ${b} < ${c}, the order is ${inOrder}.`,
        ],
      }
    },
  ],
]
