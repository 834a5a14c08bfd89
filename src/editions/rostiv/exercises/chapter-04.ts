/*
 * Builds practice questions on adding and subtracting whole numbers, with each question, answer
 * and working written in Hindi and English. The exported builder derives two random streams from v
 * and passes them through one function per group of exercises. Those functions draw numbers first,
 * then compute the answer, the wrong choices and the working from the same numbers, so the three
 * agree. Questions with a single numeric answer go through the calc closure, while those whose
 * choices are several numbers, whole calculations or statements call add directly. The streams are
 * shared and advance with each draw, so the order of calls and of draws inside them decides which
 * numbers an exercise gets.
 */
import { grouped } from '../../../classes/kit/numbers'
import { draws, type RandomInt } from '../../../common/random'
import type { Pair } from '../../../common/text'
import { numberWords } from '../number-words'
import { around } from './choices'
import type { AddExercise, ExerciseBuilder } from './lesson'
import type { Section } from './sections'

/** A question about a number; step is how far the wrong answers stand apart. */
type Calc = (section: Section, ref: string, q: Pair, answer: number, why: Pair, step?: number) => void

/** One working for both languages: only the full stop differs. */
const stated = (working: string): Pair => [`${working}।`, `${working}.`]
/**
 * In a Pair the Hindi text stands at index 0 and the English at index 1. The full stops are added
 * here, so q must come without one.
 */
const asked = (q: string): Pair => [`रिक्त स्थान भरें: ${q}।`, `Fill in the blank: ${q}.`]

/** Addition and subtraction. */
export const addingAndSubtracting: ExerciseBuilder = (v, add) => {
  // Adding 1 keeps v = 0 from giving a seed of 0. Math.imul keeps the low 32 bits of the product
  // exactly, where an ordinary multiplication would lose low bits once the product passes 2^53.
  const seed = Math.imul(v + 1, 2654435761)
  const r = draws(seed)
  // The sums in words have a stream of their own, so that other exercises don't depend on them.
  const rForWords = draws(seed ^ 0x76518caf)
  // Takes the answer as a number and does the grouping itself, so callers pass unformatted values.
  // A step of 1 gives near misses; the estimates pass their rounding step instead.
  const calc: Calc = (section, ref, q, answer, why, step = 1) => {
    // Keeps the choices from going below 0. An answer of 0 with step 1 gets offsets 1, 2 and 3,
    // while 500 with step 100 gets -100, 100 and 200. An answer equal to step still takes the
    // second case, as its lowest choice is then exactly 0.
    const offsets = answer < step ? [step, 2 * step, 3 * step] : [-step, step, 2 * step]
    add(section, ref, q, grouped(answer), around(answer, offsets, grouped), why)
  }
  // These calls run in a fixed order because they share r. Adding, removing or moving a draw in
  // one of them changes the numbers of the exercises after it for the same v, except for the sums
  // in words, which read rForWords.
  additionWithoutCarrying(r, rForWords, add, calc)
  additionWithCarrying(r, rForWords, add, calc)
  propertiesOfAddition(r, add, calc)
  additionProblems(r, add, calc)
  subtractions(r, calc)
  subtractionProblems(r, calc)
  estimates(r, calc)
  mixedAndPuzzles(r, calc)
  mentalMaths(r, add, calc)
}

/** Numbers for a sum as long as they are, drawn column by column from the ones. */
function addends(r: RandomInt, digits: number, count: number, carrying: boolean): number[] {
  // The slots must start at 0 because digits are added to them column by column; an unfilled slot
  // would turn the sum into NaN.
  const numbers = Array<number>(count).fill(0)
  for (let column = 0; column < digits; column++) {
    const isFirst = column === digits - 1
    // A leading digit of at least 1 makes each number exactly as long as digits says.
    const least = isFirst ? 1 : 0
    // What the column may still hold before its sum passes 9. It starts afresh for each column and
    // limits the draw only when carrying is false.
    let free = 9
    for (let each = 0; each < count; each++) {
      // Without carrying, each draw leaves room for the least digit of the numbers still to come.
      // In the leading column of three numbers the first digit is at most 9 - 2 = 7; after a 7
      // there is 2 left, so the other two must both be 1. In the other columns least is 0, so a
      // digit may use up all that is left.
      const digit = carrying ? r(...carryingDigits(column, isFirst, each)) : r(least, free - (count - each - 1) * least)
      free -= digit
      numbers[each] += digit * 10 ** column
    }
  }
  return numbers
}

/** The ones always carry, the first column never does. */
function carryingDigits(column: number, isFirst: boolean, each: number): [low: number, high: number] {
  // Small leading digits keep the sum as long as the numbers added. Three numbers give at most 2 +
  // 2 + 2 plus a carry of 2, which is 8. The masks in missingDigits rely on this length, so larger
  // digits or more numbers would need a new look at them.
  if (isFirst) return [1, 2]
  // Two ones digits of at least 6 make 12 or more, so the ones carry whatever a third number
  // brings. Columns between the ones and the front are free and may carry or not.
  return column === 0 && each < 2 ? [6, 9] : [0, 9]
}

/** Two numbers to subtract, which borrow in the ones column or not at all. */
function difference(r: RandomInt, digits: number, borrowing: boolean): [upper: number, lower: number] {
  // Upper always ends up greater than lower: the leading digit is greater by at least 1, and of
  // the columns behind it only the ones can fall short, by at most 8. With six digits the
  // difference is therefore at least 99,992.
  let [upper, lower] = [0, 0]
  for (let column = 0; column < digits; column++) {
    const isFirst = column === digits - 1
    const borrows = borrowing && column === 0
    // The range for below leaves room for above. A leading 7 at most allows a greater digit up to
    // 9, and a borrowing ones digit of at least 2 allows a smaller one down to 0.
    const below = isFirst ? r(1, 7) : borrows ? r(2, 8) : r(0, 8)
    // Equal digits are possible in the middle columns. If the tens are equal, a borrow for the
    // ones passes on to the next column, and the greater leading digit can always absorb it.
    const above = isFirst ? r(below + 1, 9) : borrows ? r(0, below - 1) : r(below, 9)
    upper += above * 10 ** column
    lower += below * 10 ** column
  }
  return [upper, lower]
}

/**
 * Starts from 0, so an empty list gives 0 rather than an error.
 */
const total = (numbers: readonly number[]) => numbers.reduce((sum, number) => sum + number, 0)
/**
 * Ends without a full stop so that each language can add its own. Passing grouped straight to map
 * also hands it the index and the array, so a second parameter added to grouped would receive the
 * index here.
 */
const equation = (numbers: readonly number[]) => `${numbers.map(grouped).join(' + ')} = ${grouped(total(numbers))}`

/**
 * Explains the ones column for numbers from addends and must get the same carrying flag as they
 * did. The sentence for false is not checked against the digits; it holds because addends caps
 * each column at 9.
 */
function onesColumn(numbers: readonly number[], carrying: boolean): Pair {
  if (!carrying)
    return [
      'हर स्तंभ का जोड़ 9 या उससे कम है, इसलिए कोई हासिल नहीं है।',
      'Every column adds to at most 9, so there is no carry.',
    ]
  const ones = total(numbers.map(number => number % 10))
  // With ones of 7, 8 and 9 the total is 24: 4 is kept and 2 is carried. The carry can be more
  // than 1 when three numbers are added.
  const [kept, carried] = [ones % 10, Math.floor(ones / 10)]
  return [
    `इकाइयों का जोड़ ${ones} है। ${kept} लिखें और हासिल ${carried} को दहाई के स्तंभ में जोड़ें।`,
    `The ones total ${ones}. Write ${kept} and carry ${carried} to the tens.`,
  ]
}

/**
 * Passes one flag to both addends and onesColumn, so the explanation fits the numbers drawn. It
 * uses digits × count draws from r.
 */
function sumQuestion(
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

/**
 * Works like sumQuestion, but the numbers appear in words, so the working first writes them in
 * figures. The question callback gets one Pair per number, in the order drawn, and must take as
 * many as count says.
 */
function sumInWords(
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
 * Places count from the left, starting at 0, in the plain digits without separators. Hiding places
 * 1 and 3 of 52314 gives 5★3★4.
 */
const hidden = (n: number, places: readonly number[]) =>
  [...String(n)].map((digit, place) => (places.includes(place) ? '★' : digit)).join('')

/** The number with another digit at a place, never a 0 at the front. */
const otherDigit = (n: number, place: number) =>
  Number(
    [...String(n)].map((digit, each) => (each === place ? (digit === '9' ? 8 : Number(digit) + 1) : digit)).join(''),
  )

/** A calculation with some digits hidden. `masks` are their places in each number and in the result. */
function missingDigits(
  add: AddExercise,
  [section, ref]: readonly [Section, string],
  sign: '+' | '−',
  numbers: readonly [number, number, ...number[]],
  masks: readonly (readonly number[])[],
) {
  // There is no starting value, so the first number is the one the others are taken from. The
  // tuple type guarantees at least two numbers.
  const result = numbers.reduce((first, next) => (sign === '+' ? first + next : first - next))
  const written = (numbers: readonly (number | string)[], result: number | string) =>
    `${numbers.join(` ${sign} `)} = ${result}`
  const puzzle = written(
    numbers.map((number, each) => hidden(number, masks[each])),
    hidden(result, masks[numbers.length] ?? []),
  )
  // Each wrong choice changes one hidden digit of one number and keeps the result. It therefore
  // still matches the visible digits, but its calculation is false. Hidden digits of the result
  // yield no choice, so the numbers themselves need at least three hidden digits to fill the three
  // places taken below.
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
  // For a subtraction this reads only the first two numbers and simply subtracts their ones. It
  // needs an upper ones digit no smaller than the lower, or the working would show a negative
  // result.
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
      `इकाई से शुरू करें: ${onesSum}। फिर एक-एक स्थान बाईं ओर बढ़ें और हासिल या उधार का ध्यान रखें: ${answer}।`,
      `Start with the ones: ${onesSum}. Then go one place to the left at a time and follow any carry or regrouping: ${answer}.`,
    ],
  )
}

function additionWithoutCarrying(r: RandomInt, rForWords: RandomInt, add: AddExercise, calc: Calc) {
  sumQuestion(calc, r, ['4.1', '1(a)', 5, 2], false)
  sumQuestion(calc, r, ['4.1', '2(e)', 6, 3], false)
  const [first, second] = addends(r, 5, 2, false)
  // Across the three masks each of the five columns hides exactly one digit, so the puzzle has one
  // solution. Place 2 of the result lines up with place 2 of the numbers because the sum without
  // carrying also has five digits.
  missingDigits(add, ['4.1', '3(a)'], '+', [first, second], [[1, 3], [0, 4], [2]])
  sumInWords(calc, rForWords, ['4.1', '4', 5, 2], false, (first, second) => [
    `“${first[0]}” और “${second[0]}” को अंकों में लिखकर जोड़ें। योग कितना है?`,
    `Write “${first[1]}” and “${second[1]}” in figures and add them. What is the sum?`,
  ])
  sumInWords(calc, rForWords, ['4.1', '5', 5, 2], false, (first, second) => [
    `एक पौधशाला ने ${first[0]} पौधे उगाए और दूसरी ने ${second[0]}। दोनों ने मिलकर कितने पौधे उगाए?`,
    `One nursery grew ${first[1]} saplings, and a second nursery grew ${second[1]}. How many saplings did they grow altogether?`,
  ])
}

function additionWithCarrying(r: RandomInt, rForWords: RandomInt, add: AddExercise, calc: Calc) {
  sumQuestion(calc, r, ['4.2', '1(e)', 6, 2], true)
  sumQuestion(calc, r, ['4.2', '2(f)', 6, 3], true)
  const [first, second, third] = addends(r, 5, 3, true)
  // Again one hidden digit per column, the last of them in the ones of the result. The sum keeps
  // five digits although it carries, since carryingDigits holds the leading digits at 1 or 2.
  missingDigits(add, ['4.2', '3(a)'], '+', [first, second, third], [[2], [0, 3], [1], [4]])
  const [a, more] = [r(23000, 78000), r(2100, 8700)]
  calc(
    '4.2',
    '4(b)',
    [
      `कौन-सी संख्या ${grouped(a)} से ${grouped(more)} ज़्यादा है?`,
      `Which number is ${grouped(more)} greater than ${grouped(a)}?`,
    ],
    a + more,
    stated(equation([a, more])),
  )
  sumInWords(calc, rForWords, ['4.2', '5', 6, 2], true, (first, second) => [
    `“${first[0]}” को “${second[0]}” में जोड़ें। अंकों को स्तंभों में लिखें और ज़रूरत हो तो हासिल लें। योग अंकों में चुनें।`,
    `Add “${first[1]}” to “${second[1]}”. Place the digits in columns and carry where needed. Choose the sum in figures.`,
  ])
  sumInWords(calc, rForWords, ['4.2', '6', 6, 3], true, (monday, tuesday, wednesday) => [
    `एक छापेखाने ने सोमवार को ${monday[0]}, मंगलवार को ${tuesday[0]} और बुधवार को ${wednesday[0]} कॉपियाँ छापीं। तीन दिनों में कुल कितनी कॉपियाँ छपीं?`,
    `A printing press printed ${monday[1]} notebooks on Monday, ${tuesday[1]} on Tuesday and ${wednesday[1]} on Wednesday. How many did it print over the three days?`,
  ])
}

function propertiesOfAddition(r: RandomInt, add: AddExercise, calc: Calc) {
  // The ranges of a, b and c don't overlap, so the three numbers always differ. If a could equal
  // b, the swapped choice below would be correct as well.
  const [a, b, c] = [r(60000, 92000), r(21000, 48900), r(10000, 18000)]
  const [A, B, C] = [a, b, c].map(grouped)
  // Joins the numbers for several blanks into one choice, in the order the blanks are read.
  const blanks = (...numbers: number[]) => numbers.map(grouped).join('; ')
  add(
    '4.3',
    '4',
    [
      `योग के क्रमविनिमेय गुण से रिक्त स्थान क्रम से भरें: ${A} + □ = ${B} + □।`,
      `Use the commutative property and fill in the blanks in order: ${A} + □ = ${B} + □.`,
    ],
    blanks(b, a),
    [blanks(a, b), blanks(b, a + 1), blanks(b - 1, a)],
    [
      `संख्याओं का क्रम बदलने से योग नहीं बदलता: ${A} + ${B} = ${B} + ${A}।`,
      `Swapping the numbers keeps the sum: ${A} + ${B} = ${B} + ${A}.`,
    ],
  )
  add(
    '4.3',
    '7',
    [
      `संख्याओं का क्रम बदले बिना समूह बदलें और रिक्त स्थान बाएँ से दाएँ भरें: (${C} + □) + ${A} = □ + (${B} + □)।`,
      `Regroup without changing the order of the numbers, and fill in the blanks from left to right: (${C} + □) + ${A} = □ + (${B} + □).`,
    ],
    blanks(b, c, a),
    [blanks(b, c + 1, a), blanks(b + 1, c, a), blanks(b, c, a - 1)],
    [
      `केवल कोष्ठक की जगह बदलती है: (${C} + ${B}) + ${A} = ${C} + (${B} + ${A})।`,
      `Only the brackets move: (${C} + ${B}) + ${A} = ${C} + (${B} + ${A}).`,
    ],
  )
  const sum = grouped(a + b)
  // An answer of 0 is below the step of 1, so calc offers only larger numbers as wrong choices.
  calc('4.3', '10', asked(`□ + ${sum} = ${sum}`), 0, [
    `0 जोड़ने से संख्या नहीं बदलती: 0 + ${sum} = ${sum}।`,
    `Adding 0 leaves a number unchanged: 0 + ${sum} = ${sum}.`,
  ])
}

function additionProblems(r: RandomInt, add: AddExercise, calc: Calc) {
  const [laptop, extra] = [r(23000, 51000), r(1800, 6500)]
  const printer = laptop + extra
  // The total counts the laptop twice, once on its own and once inside the price of the printer.
  // With 30,000 and 2,000 more, the printer costs 32,000 and both cost 62,000.
  const price = laptop + printer
  // The answer has two amounts, so this question builds its own choices instead of using calc. The
  // order, printer first and total second, must match the question.
  const amounts = (...numbers: number[]) => numbers.map(number => `₹${grouped(number)}`).join('; ')
  add(
    '4.4',
    '1',
    [
      `एक स्कूल ₹${grouped(laptop)} का लैपटॉप और उससे ₹${grouped(extra)} महँगा प्रिंटर खरीदता है। पहले प्रिंटर की कीमत और फिर दोनों की कुल कीमत बताएँ।`,
      `A school buys a laptop for ₹${grouped(laptop)} and a printer that costs ₹${grouped(extra)} more. Find the price of the printer and then the total price of both.`,
    ],
    amounts(printer, price),
    [amounts(printer, price + 1), amounts(printer - 1, price), amounts(printer + 1, price + 1)],
    [
      `प्रिंटर की कीमत: ${equation([laptop, extra])} रुपये। दोनों की कीमत: ${equation([laptop, printer])} रुपये।`,
      `The printer costs ${equation([laptop, extra])} rupees. Both cost ${equation([laptop, printer])} rupees.`,
    ],
  )

  const printed = [r(15000, 45600), r(24000, 57000)]
  calc(
    '4.4',
    '2',
    [
      `एक छापेखाने ने सोमवार को ${grouped(printed[0])} और मंगलवार को ${grouped(printed[1])} कॉपियाँ छापीं। दो दिनों में कितनी कॉपियाँ छपीं?`,
      `A press printed ${grouped(printed[0])} notebooks on Monday and ${grouped(printed[1])} on Tuesday. How many did it print on the two days?`,
    ],
    total(printed),
    [`दोनों दिनों की गिनती जोड़ें: ${equation(printed)}।`, `Add the counts of the two days: ${equation(printed)}.`],
  )

  const adults = [r(21000, 56000), r(36000, 67000), r(17000, 31000)]
  // The working adds in two steps, and this partial sum feeds the second. Its final result equals
  // total(adults), which is the answer given to calc.
  const firstTwo = adults[0] + adults[1]
  const [p, q, s] = adults.map(grouped)
  calc(
    '4.4',
    '3',
    [
      `एक सर्वेक्षण में पहले ज़िले में ${p}, दूसरे में ${q} और तीसरे में ${s} वयस्क गिने गए। कुल कितने वयस्क गिने गए?`,
      `A survey counted ${p} adults in one district, ${q} in a second and ${s} in a third. How many adults did it count altogether?`,
    ],
    total(adults),
    [
      `${p} + ${q} = ${grouped(firstTwo)}। फिर ${equation([firstTwo, adults[2]])}।`,
      `${p} + ${q} = ${grouped(firstTwo)}. Then ${equation([firstTwo, adults[2]])}.`,
    ],
  )

  const [year, years, rice, growth] = [r(2013, 2021), r(2, 5), r(1200000, 4300000), r(23000, 67000)]
  // The rise is counted once for each year after the first. Rice of 2,000,000 kg growing by 50,000
  // kg over 3 years gives 2,150,000 kg.
  const harvest = rice + years * growth
  const working = `${grouped(rice)} + ${years} × ${grouped(growth)} = ${grouped(harvest)}`
  calc(
    '4.4',
    '6',
    [
      `एक ज़िले में वर्ष ${year} में ${grouped(rice)} किग्रा चावल पैदा हुआ। उपज हर वर्ष ${grouped(growth)} किग्रा बढ़ी। वर्ष ${year + years} में कितने किलोग्राम चावल पैदा हुआ?`,
      `A district grew ${grouped(rice)} kg of rice in ${year}. Its output rose by ${grouped(growth)} kg every year. How many kilograms did it grow in ${year + years}?`,
    ],
    harvest,
    [
      `${year} से ${year + years} तक उपज ${years} बार बढ़ी। ${working} किग्रा।`,
      `From ${year} to ${year + years} there are ${years} yearly increases. So ${working} kg.`,
    ],
  )

  const long = r(4, 7)
  // Drawn after long because its upper limit depends on it, so the second number always has fewer
  // digits. Starting at 2 avoids the one-digit case, where the formula below gives 1 and leaves
  // out 0.
  const short = r(2, long - 1)
  // For 5 and 3 digits these are 99,999 and 100, which add up to 100,099.
  const extremes = [10 ** long - 1, 10 ** (short - 1)]
  calc(
    '4.4',
    '9',
    [
      `${long} अंकों की सबसे बड़ी और ${short} अंकों की सबसे छोटी संख्या का योग कितना है?`,
      `What is the sum of the greatest ${long}-digit number and the smallest ${short}-digit number?`,
    ],
    total(extremes),
    [
      `ये संख्याएँ ${grouped(extremes[0])} और ${grouped(extremes[1])} हैं। ${equation(extremes)}।`,
      `The numbers are ${grouped(extremes[0])} and ${grouped(extremes[1])}. So ${equation(extremes)}.`,
    ],
  )
}

/** A subtraction with its check. */
function take(calc: Calc, section: Section, ref: string, [a, b]: readonly [number, number], q: Pair) {
  const working = `${grouped(a)} − ${grouped(b)} = ${grouped(a - b)}`
  calc(section, ref, q, a - b, [
    `${working}। जाँच: ${equation([b, a - b])}।`,
    `${working}. Check: ${equation([b, a - b])}.`,
  ])
}

function subtractions(r: RandomInt, calc: Calc) {
  const shown = ([a, b]: readonly [number, number]) => `${grouped(a)} − ${grouped(b)}`
  const plain = difference(r, 6, false)
  take(calc, '4.5', '1(d)', plain, [
    `बिना उधार लिए घटाएँ: ${shown(plain)}।`,
    `Subtract without borrowing: ${shown(plain)}.`,
  ])
  const borrowed = difference(r, 6, true)
  take(calc, '4.6', '1(d)', borrowed, [
    `ज़रूरत हो तो उधार लेकर घटाएँ: ${shown(borrowed)}।`,
    `Subtract, regrouping as needed: ${shown(borrowed)}.`,
  ])
  // The upper number ends in three zeros and the last three digits of the lower are never all 0,
  // so the thousands must be broken up. The smallest difference is 64,000 − 48,989 = 15,011. The
  // const assertion keeps a pair of exactly two numbers, which take requires.
  const fromThousands = [1000 * r(64, 99), 1000 * r(21, 48) + r(101, 989)] as const
  take(calc, '4.6', '2(a)', fromThousands, [
    `स्तंभों में लिखकर घटाएँ: ${shown(fromThousands)}।`,
    `Arrange in columns and subtract: ${shown(fromThousands)}.`,
  ])
  // The question names the smaller number first, but pair stays in the order larger, smaller that
  // take needs.
  const pair = difference(r, 6, true)
  const [more, less] = pair.map(grouped)
  take(calc, '4.6', '3(d)', pair, [
    `${less} और ${more} का अंतर ज्ञात करें।`,
    `Find the difference between ${less} and ${more}.`,
  ])

  const all = r(26000, 86000)
  const itself = grouped(all)
  calc('4.7', '2', asked(`${itself} − □ = 0`), all, [
    `किसी संख्या में से वही संख्या घटाने पर 0 बचता है: ${itself} − ${itself} = 0।`,
    `A number minus itself gives 0: ${itself} − ${itself} = 0.`,
  ])
  // Only the grouped text is kept, because the answer is 0 whatever number was drawn.
  const unchanged = grouped(r(24000, 96000))
  calc('4.7', '5', asked(`${unchanged} − □ = ${unchanged}`), 0, [
    `0 घटाने से संख्या नहीं बदलती: ${unchanged} − 0 = ${unchanged}।`,
    `Subtracting 0 leaves a number unchanged: ${unchanged} − 0 = ${unchanged}.`,
  ])
}

function subtractionProblems(r: RandomInt, calc: Calc) {
  // The lowest salary, 59,000, is above the highest spending, 55,000, so something is always
  // saved. The next two problems keep their ranges apart in the same way.
  const [salary, spent] = [r(59000, 94000), r(28000, 55000)]
  take(
    calc,
    '4.8',
    '2',
    [salary, spent],
    [
      `एक महिला हर महीने ₹${grouped(salary)} कमाती है और ₹${grouped(spent)} खर्च करती है। वह हर महीने कितने रुपये बचाती है?`,
      `A woman earns ₹${grouped(salary)} a month and spends ₹${grouped(spent)}. How many rupees does she save each month?`,
    ],
  )
  const [lastYear, thisYear] = [r(24500, 45700), r(51000, 85000)]
  take(
    calc,
    '4.8',
    '3',
    [thisYear, lastYear],
    [
      `एक पुस्तक मेले में पिछले साल ${grouped(lastYear)} लोग आए और इस साल ${grouped(thisYear)}। इस साल कितने लोग ज़्यादा आए?`,
      `A book fair had ${grouped(lastYear)} visitors last year and ${grouped(thisYear)} this year. How many more came this year?`,
    ],
  )
  const [sum, one] = [r(300000, 570000), r(135000, 245000)]
  take(
    calc,
    '4.8',
    '7',
    [sum, one],
    [
      `दो संख्याओं का योग ${grouped(sum)} है। एक संख्या ${grouped(one)} है। दूसरी संख्या क्या है?`,
      `Two numbers add up to ${grouped(sum)}. One of them is ${grouped(one)}. What is the other?`,
    ],
  )
  const bought = r(35000, 82500)
  // The selling price is the purchase price plus a drawn profit, so the difference is positive by
  // construction.
  const sold = bought + r(4300, 16200)
  take(
    calc,
    '4.8',
    '8',
    [sold, bought],
    [
      `एक दुकानदार ने खेल का सामान ₹${grouped(bought)} में खरीदा और ₹${grouped(sold)} में बेचा। उसे कितने रुपये का लाभ हुआ?`,
      `A shop bought sports kits for ₹${grouped(bought)} and sold them for ₹${grouped(sold)}. What was the profit in rupees?`,
    ],
  )
}

/** Each exercise rounds to its own place. */
const roundings = { 10: 'दहाई', 100: 'सैकड़े', 1000: 'हज़ार', 10000: 'दस हज़ार' } as const

/**
 * The step must be a key of roundings, which supplies its Hindi name. A row without q gets the
 * general wording in estimates.
 */
type Estimate = readonly [
  ref: string,
  step: keyof typeof roundings,
  sign: '+' | '−',
  q?: (a: string, b: string, placeHi: string, step: string) => Pair,
]

/**
 * Each row uses two draws from the shared stream in this order, so a row inserted here shifts the
 * numbers of the rows below it and of the later groups.
 */
const estimations: readonly Estimate[] = [
  ['1(a)', 10, '+'],
  ['2(c)', 100, '−'],
  ['3', 100, '+'],
  ['4', 1000, '+'],
  ['6', 10000, '−'],
  [
    '7',
    10,
    '+',
    (a, b, placeHi, step) => [
      `खरीदारी के समय नेहा के पास ₹${a} हैं। पिता उसे ₹${b} और देते हैं। दोनों राशियों को निकटतम ${placeHi} तक सन्निकटित करें। अब उसके पास लगभग कितने रुपये हैं?`,
      `Neha has ₹${a} while shopping. Her father gives her ₹${b} more. Round each amount to the nearest ${step}. About how many rupees does she have now?`,
    ],
  ],
  [
    '8',
    100,
    '−',
    (a, b, placeHi, step) => [
      `एक क्लब ने ${a} और दूसरे ने ${b} डाक टिकट इकट्ठे किए। दोनों संख्याओं को निकटतम ${placeHi} तक सन्निकटित करें। पहले क्लब ने लगभग कितने डाक टिकट ज़्यादा इकट्ठे किए?`,
      `One club collected ${a} stamps and another collected ${b}. Round each count to the nearest ${step}. About how many more stamps did the first club collect?`,
    ],
  ],
]

function estimates(r: RandomInt, calc: Calc) {
  for (const [ref, step, sign, q] of estimations) {
    // The range grows with the step, and a is always more than five steps, so rounding leaves
    // several steps to work with.
    const a = r(5 * step, step === 10 ? 90000 : step === 100 ? 570000 : 990000) + 1
    // Holding b to at most 78% of a keeps the estimated differences positive. The gap is more than
    // 1.1 steps and rounding can narrow it by at most one step, so the rounded numbers differ by
    // at least one step. As b is no less than one step, it never rounds to 0.
    const b = r(step, Math.max(step + 1, Math.floor(0.78 * a)))
    // Halves round up, so 25 becomes 30 at the tens. At the hundreds, 12,345 and 6,789 become
    // 12,300 and 6,800, and their estimated difference is 5,500.
    const [nearA, nearB] = [a, b].map(number => Math.round(number / step) * step)
    const answer = sign === '+' ? nearA + nearB : nearA - nearB
    const [A, B, near] = [a, b, step].map(grouped)
    const working = `${grouped(nearA)} ${sign} ${grouped(nearB)} = ${grouped(answer)}`
    calc(
      '4.9',
      ref,
      q?.(A, B, roundings[step], near) ?? [
        `दोनों संख्याओं को निकटतम ${roundings[step]} तक सन्निकटित करके ${A} ${sign} ${B} का अनुमान लगाएँ।`,
        `Estimate ${A} ${sign} ${B} by rounding each number to the nearest ${near}.`,
      ],
      answer,
      [
        `${A} लगभग ${grouped(nearA)} है और ${B} लगभग ${grouped(nearB)}। ${working}।`,
        `${A} rounds to ${grouped(nearA)} and ${B} to ${grouped(nearB)}. So ${working}.`,
      ],
      step,
    )
  }
}

function mixedAndPuzzles(r: RandomInt, calc: Calc) {
  // The least a exceeds the greatest b, so the first step never goes below 0. Order matters:
  // 400,000 − 150,000 + 200,000 is 450,000 from left to right, but adding the last two first would
  // leave 50,000.
  const [a, b, c] = [r(380000, 605000), r(112000, 270000), r(125000, 303000)]
  const [A, B, C] = [a, b, c].map(grouped)
  calc('4.10', '1(b)', [`हल करें: ${A} − ${B} + ${C}।`, `Simplify ${A} − ${B} + ${C}.`], a - b + c, [
    `बाएँ से दाएँ चलें: ${A} − ${B} = ${grouped(a - b)}। फिर ${equation([a - b, c])}।`,
    `Go from left to right: ${A} − ${B} = ${grouped(a - b)}. Then ${equation([a - b, c])}.`,
  ])

  const [account, withdrawn, deposited] = [r(54000, 96000), r(16200, 27000), r(7100, 19300)]
  const left = account - withdrawn
  calc(
    '4.10',
    '2',
    [
      `एक बैंक खाते में ₹${grouped(account)} हैं। सुबह ₹${grouped(withdrawn)} निकाले गए और शाम को ₹${grouped(deposited)} जमा किए गए। अब खाते में कितने रुपये हैं?`,
      `A bank account holds ₹${grouped(account)}. In the morning ₹${grouped(withdrawn)} is withdrawn, and in the evening ₹${grouped(deposited)} is deposited. How many rupees remain?`,
    ],
    left + deposited,
    [
      `निकालने के बाद: ${grouped(account)} − ${grouped(withdrawn)} = ${grouped(left)}। जमा करने के बाद: ${equation([left, deposited])}।`,
      `After the withdrawal: ${grouped(account)} − ${grouped(withdrawn)} = ${grouped(left)}. After the deposit: ${equation([left, deposited])}.`,
    ],
  )

  // The number taken away is the unknown, so the answer is start − end. The ranges keep it at
  // 5,300 or more.
  const [start, end] = [r(32000, 76500), r(11000, 26700)]
  calc(
    'Puzzle Bag',
    '3',
    [
      `छूटी हुई संख्या ज्ञात करें: ${grouped(start)} − □ = ${grouped(end)}।`,
      `Find the missing number: ${grouped(start)} − □ = ${grouped(end)}.`,
    ],
    start - end,
    [
      `घटाई गई संख्या: ${grouped(start)} − ${grouped(end)} = ${grouped(start - end)}।`,
      `The number taken away is ${grouped(start)} − ${grouped(end)} = ${grouped(start - end)}.`,
    ],
  )

  // These ranges keep each partial result positive. The tightest case is 24,000 − 8,790 + 7,900 −
  // 22,000 = 1,110.
  const [p, q, s, t] = [r(24000, 36900), r(4310, 8790), r(7900, 14530), r(13200, 22000)]
  // These are formatted texts for the working, which is why the answer passed to calc is
  // calculated again as a number.
  const [one, two, three] = [p - q, p - q + s, p - q + s - t].map(grouped)
  const chain = `${grouped(p)} − ${grouped(q)} + ${grouped(s)} − ${grouped(t)}`
  const steps = [
    `${grouped(p)} − ${grouped(q)} = ${one}`,
    `${one} + ${grouped(s)} = ${two}`,
    `${two} − ${grouped(t)} = ${three}`,
  ]
  calc('Puzzle Bag', '4', [`हल करें: ${chain}।`, `Calculate ${chain}.`], p - q + s - t, [
    `बाएँ से दाएँ चलें: ${steps.join(', फिर ')}।`,
    `Go from left to right: ${steps.join(', then ')}.`,
  ])
}

/**
 * Joins a judgement to a reason so that both must be right. A choice can have the right judgement
 * and still be wrong because of its reason.
 */
const verdict = (isTrue: boolean, hi: string, en: string): Pair =>
  isTrue ? [`सही: ${hi}`, `True: ${en}`] : [`गलत: ${hi}`, `False: ${en}`]

function mentalMaths(r: RandomInt, add: AddExercise, calc: Calc) {
  const [lakhs, hundreds, tens] = [r(1, 5), r(10, 90), r(15, 95)]
  // Turns the counts into values: 3 lakh is 300,000 and 45 hundreds are 4,500, which leaves
  // 295,500. Even 1 lakh less 90 hundreds stays far above 0.
  const [large, middle, small] = [100000 * lakhs, 100 * hundreds, 10 * tens]
  const left = `${grouped(large)} − ${grouped(middle)} = ${grouped(large - middle)}`
  calc(
    'Mental Maths',
    '1(a)',
    [
      `${lakhs} लाख में से ${hundreds} सैकड़े घटाएँ। कितना बचेगा?`,
      `From ${lakhs} lakh subtract ${hundreds} hundreds. What remains?`,
    ],
    large - middle,
    [
      `${lakhs} लाख = ${grouped(large)} और ${hundreds} सैकड़े = ${grouped(middle)}। ${left}।`,
      `${lakhs} lakh = ${grouped(large)} and ${hundreds} hundreds = ${grouped(middle)}. So ${left}.`,
    ],
  )
  calc(
    'Mental Maths',
    '1(d)',
    [`${hundreds} सैकड़े और ${tens} दहाई का योग कितना है?`, `What is ${hundreds} hundreds plus ${tens} tens?`],
    middle + small,
    [
      `${hundreds} × 100 = ${grouped(middle)} और ${tens} × 10 = ${grouped(small)}। ${equation([middle, small])}।`,
      `${hundreds} × 100 = ${grouped(middle)} and ${tens} × 10 = ${grouped(small)}. So ${equation([middle, small])}.`,
    ],
  )

  // Since m is at least 11 and n at most 9, m is always greater than n. Both claims below depend
  // on that to be refuted, and it also makes the other reasons offered false.
  const [m, n] = [r(11, 76), r(2, 9)]
  add(
    'Mental Maths',
    '2(b)',
    [
      `“दो पूर्ण संख्याओं का योग हमेशा दोनों से बड़ा होता है।” ${m} + 0 से इस कथन को जाँचें और सही कारण चुनें।`,
      `“The sum of two whole numbers is always greater than each of them.” Check this claim with ${m} + 0 and choose the correct reason.`,
    ],
    verdict(false, `${m} + 0 का मान ${m} के बराबर है`, `${m} + 0 equals ${m}`),
    [
      verdict(true, `${m} + 0 का मान ${m} से बड़ा है`, `${m} + 0 is greater than ${m}`),
      verdict(false, `${m} + 0 का मान ${m} से छोटा है`, `${m} + 0 is less than ${m}`),
      verdict(true, `${m} + 0 का मान 0 के बराबर है`, `${m} + 0 equals 0`),
    ],
    [
      `${m} + 0 = ${m}। योग पहली संख्या के बराबर है, उससे बड़ा नहीं। इसलिए कथन हमेशा सही नहीं है।`,
      `${m} + 0 = ${m}. The sum equals the first number and is not greater, so the claim does not always hold.`,
    ],
  )
  // Built backwards so that taking n away leaves exactly m. With 40 and 6 the question shows 46 −
  // 6, and the difference 40 is greater than the 6 taken away.
  const sum = m + n
  add(
    'Mental Maths',
    '2(d)',
    [
      `“अंतर हमेशा घटाई गई संख्या से छोटा होता है।” ${sum} − ${n} से इस कथन को जाँचें और सही कारण चुनें।`,
      `“The difference is always less than the number taken away.” Check this claim with ${sum} − ${n} and choose the correct reason.`,
    ],
    verdict(false, `अंतर ${m} है, जो ${n} से बड़ा है`, `the difference ${m} is greater than ${n}`),
    [
      verdict(true, `अंतर ${n} से छोटा है`, `the difference is less than ${n}`),
      verdict(false, `अंतर ${n} के बराबर है`, `the difference equals ${n}`),
      verdict(true, `अंतर ${m} है, जो ${n} से छोटा है`, `the difference ${m} is less than ${n}`),
    ],
    [
      `घटाई गई संख्या ${n} है और अंतर ${sum} − ${n} = ${m}। ${m} > ${n}, इसलिए कथन हमेशा सही नहीं है।`,
      `The number taken away is ${n}, and the difference is ${sum} − ${n} = ${m}. Since ${m} > ${n}, the claim does not always hold.`,
    ],
  )

  const known = [10000 * r(3, 9), r(111, 888)]
  const missing = 100 * r(13, 73)
  // The total is made from the missing number, so the blank always has a whole positive answer.
  // With 40,000, 250 and a missing 2,000 the total shown is 42,250.
  const all = total(known) + missing
  calc('Mental Maths', '3(a)', asked(`${known.map(grouped).join(' + ')} + □ = ${grouped(all)}`), missing, [
    `दी गई संख्याएँ जोड़ें: ${equation(known)}। कुल में से घटाएँ: ${grouped(all)} − ${grouped(total(known))} = ${grouped(missing)}।`,
    `Add the given numbers: ${equation(known)}. Subtract from the total: ${grouped(all)} − ${grouped(total(known))} = ${grouped(missing)}.`,
  ])
  // The starting number is the unknown, so the answer is the sum of the two numbers shown.
  const [taken, rest] = [r(4870, 9740), 1000 * r(18, 36)]
  calc('Mental Maths', '3(b)', asked(`□ − ${grouped(taken)} = ${grouped(rest)}`), rest + taken, [
    `घटाई गई संख्या वापस जोड़ें: ${equation([rest, taken])}।`,
    `Add back the number taken away: ${equation([rest, taken])}.`,
  ])

  // Drawn without borrowing because missingDigits subtracts the ones directly in its working. The
  // masks hide one digit in each column, and the result stays visible.
  const [upper, lower] = difference(r, 5, false)
  missingDigits(
    add,
    ['Mental Maths', '4(c)'],
    '−',
    [upper, lower],
    [
      [1, 3],
      [0, 2, 4],
    ],
  )

  // The runs still needed are drawn and the score follows from them, so the answer lies between
  // 150 and 870. The choices cover only part (a); the working suggests an answer for the
  // discussion.
  const [goal, needed] = [1000 * r(3, 8), r(150, 870)]
  const scored = goal - needed
  const gap = `${grouped(goal)} − ${grouped(scored)} = ${grouped(needed)}`
  calc(
    'Value Based',
    '1',
    [
      `एक युवा खिलाड़ी ने क्रिकेट में ${grouped(scored)} रन बनाए हैं। ${grouped(goal)} रन तक पहुँचने के लिए वह रोज़ अभ्यास करती है। (a) उसे और कितने रन चाहिए? (b) उसका कौन-सा गुण दिखता है? (c) इस गुण का एक और उदाहरण दें और चर्चा करें।`,
      `A young cricketer has scored ${grouped(scored)} runs. She practises every day to reach ${grouped(goal)} runs. (a) How many more runs does she need? (b) Which quality does she show? (c) Give another example of it and discuss.`,
    ],
    needed,
    [
      `${gap} रन। चर्चा के लिए एक उत्तर: लगन। दूसरे उदाहरण भी सही हो सकते हैं।`,
      `${gap} runs. One possible answer for the discussion is perseverance. Other examples are welcome.`,
    ],
  )
}
