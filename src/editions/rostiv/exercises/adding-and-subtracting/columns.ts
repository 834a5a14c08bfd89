/*
 * Builds column sums and subtractions whose carrying or borrowing is settled before the digits are
 * drawn, and turns them into questions in Hindi and English. sumQuestion and sumInWords draw
 * through addends, explain through onesColumn and pass the exact total to the caller's calc, which
 * finds the wrong answers. missingDigits takes finished numbers instead and hands its own wrong
 * answers to add. The random source r is shared with the caller, so the order of the draws decides
 * which numbers come out.
 */
import { grouped } from '../../../../classes/kit/numbers'
import type { RandomInt } from '../../../../common/random'
import type { Pair } from '../../../../common/text'
import { numberWords } from '../../number-words'
import type { AddExercise } from '../lesson'
import type { Section } from '../sections'

/** A question about a number; step is how far the wrong answers stand apart. */
export type Calc = (section: Section, ref: string, q: Pair, answer: number, why: Pair, step?: number) => void

export const asked = (q: string): Pair => [`रिक्त स्थान भरें: ${q}।`, `Fill in the blank: ${q}.`]

/** Numbers for a sum as long as they are, drawn column by column from the ones. */
export function addends(r: RandomInt, digits: number, count: number, carrying: boolean): number[] {
  const numbers = Array<number>(count).fill(0)
  for (let column = 0; column < digits; column++) {
    const isFirst = column === digits - 1
    const least = isFirst ? 1 : 0
    let free = 9
    for (let each = 0; each < count; each++) {
      // Without carrying, free is what the column can still take before it passes 9, and the first
      // column keeps back 1 for each number to come. With three numbers the range starts as 1 to
      // 7; after a 5 it is 1 to 3, and after a 3 only 1 is left, so the column adds to 9.
      const digit = carrying ? r(...carryingDigits(column, isFirst, each)) : r(least, free - (count - each - 1) * least)
      free -= digit
      numbers[each] += digit * 10 ** column
    }
  }
  return numbers
}

/** The ones always carry, the first column never does. */
function carryingDigits(column: number, isFirst: boolean, each: number): [low: number, high: number] {
  // Tested before the ones column, so carrying needs at least two digits. Three leading digits add
  // to at most 6, which leaves room for a carry of 2.
  if (isFirst) return [1, 2]
  // Two ones digits of 6 or more already make 12, whatever the other numbers bring.
  return column === 0 && each < 2 ? [6, 9] : [0, 9]
}

/** Two numbers to subtract, which borrow in the ones column or not at all. */
export function difference(r: RandomInt, digits: number, borrowing: boolean): [upper: number, lower: number] {
  let [upper, lower] = [0, 0]
  for (let column = 0; column < digits; column++) {
    const isFirst = column === digits - 1
    const borrows = borrowing && column === 0
    const below = isFirst ? r(1, 7) : borrows ? r(2, 8) : r(0, 8)
    // The leading digit is strictly larger, so upper stays above lower even after lending 1.
    // Middle digits may be equal and then pass the borrowing on: in 343 − 247 the ones give 13 − 7
    // = 6, the tens 13 − 4 = 9 and the hundreds 2 − 2 = 0, which makes 96.
    const above = isFirst ? r(below + 1, 9) : borrows ? r(0, below - 1) : r(below, 9)
    upper += above * 10 ** column
    lower += below * 10 ** column
  }
  return [upper, lower]
}

export const total = (numbers: readonly number[]) => numbers.reduce((sum, number) => sum + number, 0)

export const equation = (numbers: readonly number[]) =>
  `${numbers.map(grouped).join(' + ')} = ${grouped(total(numbers))}`

/**
 * carrying must be the flag the numbers were drawn with, because the first text is not checked
 * against them.
 */
function onesColumn(numbers: readonly number[], carrying: boolean): Pair {
  if (!carrying)
    return [
      'हर स्तंभ का जोड़ 9 या उससे कम है, इसलिए कोई हासिल नहीं है।',
      'Every column adds to at most 9, so there is no carry.',
    ]
  const ones = total(numbers.map(number => number % 10))
  const [kept, carried] = [ones % 10, Math.floor(ones / 10)]
  return [
    `इकाइयों का जोड़ ${ones} है। ${kept} लिखें और हासिल ${carried} को दहाई के स्तंभ में जोड़ें।`,
    `The ones total ${ones}. Write ${kept} and carry ${carried} to the tens.`,
  ]
}

export function sumQuestion(
  calc: Calc,
  r: RandomInt,
  [section, ref, digits, count]: readonly [Section, string, digits: number, count: number],
  carrying: boolean,
) {
  const numbers = addends(r, digits, count, carrying)
  const [hi, en] = onesColumn(numbers, carrying)
  const shown = numbers.map(grouped).join(' + ')
  calc(
    section,
    ref,
    [`अंकों को स्थान के अनुसार एक सीध में लिखकर जोड़ें: ${shown}।`, `Line up the digits by place and add: ${shown}.`],
    total(numbers),
    [`${hi} ${equation(numbers)}।`, `${en} So ${equation(numbers)}.`],
  )
}

export function sumInWords(
  calc: Calc,
  r: RandomInt,
  [section, ref, digits, count]: readonly [Section, string, digits: number, count: number],
  carrying: boolean,
  question: (...words: Pair[]) => Pair,
) {
  const numbers = addends(r, digits, count, carrying)
  const [hi, en] = onesColumn(numbers, carrying)
  calc(section, ref, question(...numbers.map(numberWords)), total(numbers), [
    `अंकों में लिखें: ${equation(numbers)}। ${hi}`,
    `Write the numbers in figures: ${equation(numbers)}. ${en}`,
  ])
}

/**
 * Places count from the left, starting at 0, in the number without commas.
 */
const hidden = (n: number, places: readonly number[]) =>
  [...String(n)].map((digit, place) => (places.includes(place) ? '★' : digit)).join('')

/** The number with another digit at a place, never a 0 at the front. */
const otherDigit = (n: number, place: number) =>
  Number(
    [...String(n)].map((digit, each) => (each === place ? (digit === '9' ? 8 : Number(digit) + 1) : digit)).join(''),
  )

/** A calculation with some digits hidden. `masks` are their places in each number and in the result. */
export function missingDigits(
  add: AddExercise,
  [section, ref]: readonly [Section, string],
  sign: '+' | '−',
  numbers: readonly [number, number, ...number[]],
  masks: readonly (readonly number[])[],
) {
  const result = numbers.reduce((first, next) => (sign === '+' ? first + next : first - next))
  const written = (numbers: readonly (number | string)[], result: number | string) =>
    `${numbers.join(` ${sign} `)} = ${result}`
  const puzzle = written(
    numbers.map((number, each) => hidden(number, masks[each])),
    hidden(result, masks[numbers.length] ?? []),
  )
  // Each wrong answer changes one hidden digit and keeps the result, so it matches the visible
  // digits but no longer adds up. Only the first three are used, so the numbers need at least
  // three hidden digits between them.
  const candidates = numbers.flatMap((number, each) =>
    masks[each].map(place => {
      const changed = otherDigit(number, place)
      return written(
        numbers.map((other, at) => (at === each ? changed : other)),
        result,
      )
    }),
  )
  const answer = written(numbers, result)
  const ones = numbers.map(number => number % 10)
  const [moved, movedEn] = sign === '+' ? ['हासिल', 'carry'] : ['उधार', 'borrow']
  // For a subtraction this takes two numbers whose ones need no borrowing.
  const onesSum = `${ones.join(` ${sign} `)} = ${sign === '+' ? total(ones) : ones[0] - ones[1]}`
  add(
    section,
    ref,
    [
      `${puzzle}। हर ★ की जगह एक अंक है। कौन-सी पूरी गणना सही बैठती है?`,
      `${puzzle}. Each ★ stands for one digit. Which completed calculation fits?`,
    ],
    answer,
    candidates.slice(0, 3),
    [
      `इकाई से शुरू करें: ${onesSum}। फिर एक-एक स्थान बाईं ओर बढ़ें और ${moved} का ध्यान रखें: ${answer}।`,
      `Start with the ones: ${onesSum}. Then go one place to the left at a time and ${movedEn} where needed: ${answer}.`,
    ],
  )
}
