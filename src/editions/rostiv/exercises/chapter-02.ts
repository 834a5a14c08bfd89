/*
 * Makes the exercises on large numbers: reading and writing them, place value, expanded form,
 * comparing, forming and rounding, then puzzles. largeNumbers seeds one random stream from v and
 * wraps it in a Draw, which the section functions share, so each draw depends on those before it.
 * Answers with a single number mostly go through numeric, which adds wrong answers at a chosen
 * distance; the others call add with their own choices. Much of the digit work counts on big
 * giving seven digits, so that the index in the digit list fixes the place value.
 */
import { grouped } from '../../../classes/kit/numbers'
import { draws, type RandomInt, shuffle } from '../../../common/random'
import { both, type Pair, say, type Text } from '../../../common/text'
import { numberWords } from '../number-words'
import { expanded, placeValues } from '../numbers'
import { around, list, swapped } from './choices'
import type { AddExercise, ExerciseBuilder } from './lesson'
import type { Section } from './sections'

/** From ones up. */
const places: readonly Pair[] = [
  ['इकाई', 'ones'],
  ['दहाई', 'tens'],
  ['सैकड़ा', 'hundreds'],
  ['हज़ार', 'thousands'],
  ['दस हज़ार', 'ten thousands'],
  ['लाख', 'lakhs'],
  ['दस लाख', 'ten lakhs'],
]

/**
 * Runs from the left, the opposite of places, and names seven rods or columns, so it suits
 * seven-digit numbers only.
 */
const columnLabels: Pair = ['दस लाख, लाख, दस हज़ार, हज़ार, सैकड़ा, दहाई, इकाई', 'TL, L, TTh, Th, H, T, O']
const lakhs: Pair = ['लाख', 'Lakhs']
const thousands: Pair = ['हज़ार', 'Thousands']

/** Numbers side by side; a comma stands inside them. */
const listed = (numbers: readonly number[]) => numbers.map(grouped).join(' / ')
/**
 * The first digit comes first: in a seven-digit number, index 0 is the ten lakhs and index 6 the
 * ones.
 */
const digitsOf = (n: number) => [...String(n)].map(Number)
const numberFrom = (digits: readonly number[]) => Number(digits.join(''))
/** "10,037 — ten thousand thirty-seven" */
const named = (n: number) => both(lang => `${grouped(n)} — ${say(numberWords(n), lang)}`)
/** The digits with one changed. */
const edited = (digits: readonly number[], place: number) =>
  list(digits.map((digit, each) => (each === place ? (digit + 1) % 10 : digit)))
/**
 * Halves go up for the positive numbers used here: 12500 to the nearest 1000 is 12.5 steps, which
 * becomes 13000.
 */
const roundedTo = (n: number, step: number) => Math.round(n / step) * step
/**
 * The wrong answers lie on both sides of n in spite of the name: n + step, n − step and n + 2 ×
 * step.
 */
const below = (n: number, step: number) => around(n, [step, -step, 2 * step], grouped)

const claimed = (isTrue: boolean, n: number): Pair => [
  `${isTrue ? 'सही।' : 'गलत।'} परिणाम ${grouped(n)} है।`,
  `${isTrue ? 'True.' : 'False.'} The result is ${grouped(n)}.`,
]

/** Mixes a list, which never stays as it was. */
function scrambled<Value>(values: readonly Value[], r: RandomInt): Value[] {
  const mixed = shuffle([...values], r)
  // If the shuffle changes nothing, the first value moves to the end, so 1, 2, 3 becomes 2, 3, 1.
  // This needs at least two different values, since a list of equal ones looks the same after any
  // move.
  return mixed.every((value, place) => value === values[place]) ? [...mixed.slice(1), mixed[0]] : mixed
}

type Draw = {
  r: RandomInt
  /** A number of seven digits. */
  big(): number
  /**
   * Adds a question whose answer is the number n. step is the distance of the wrong answers, 1 if
   * left out; a larger one keeps them plausible where the answer is a round number.
   */
  numeric(section: Section, ref: string, q: Text, n: number, why: Text, step?: number): void
}

/** Large numbers. */
export const largeNumbers: ExerciseBuilder = (v, add) => {
  const r = draws(v ^ 0x69e82135)
  const draw: Draw = {
    r,
    // The upper end leaves room for the small amounts that sections add for wrong answers, so
    // those keep seven digits as well.
    big: () => r(1010000, 9789990),
    numeric: (section, ref, q, n, why, step = 1) => add(section, ref, q, grouped(n), below(n, step), why),
  }
  // The sections draw from the same r, so a new draw or another order changes the numbers in
  // everything that follows.
  namesAndNumerals(add, draw)
  abacus(v, add, draw)
  placeAndFaceValue(v, add, draw)
  expandedForm(add, draw)
  comparing(v, add, draw)
  formingNumbers(add, draw)
  rounding(draw)
  puzzles(v, add, draw)
}

function namesAndNumerals(add: AddExercise, { r, big, numeric }: Draw) {
  // Shown without commas, because placing them is the first step of the explanation.
  const written = big()
  add(
    '2.1',
    '1(g)',
    [`${written} को भारतीय संख्या पद्धति में शब्दों में लिखें।`, `Write ${written} in words in the Indian number system.`],
    numberWords(written),
    [1, 10, 100].map(more => numberWords(written + more)),
    both(lang => {
      const words = say(numberWords(written), lang)
      return lang === 'hi'
        ? `अल्पविराम लगाएँ: ${grouped(written)}। लाख, हज़ार और फिर बाकी अंक पढ़ें: ${words}।`
        : `Put in the commas: ${grouped(written)}. Read the lakhs, the thousands and then the rest: ${words}.`
    }),
  )

  const read = big()
  const [wordsHi, wordsEn] = numberWords(read)
  numeric('2.1', '2(e)', [`${wordsHi} को अंकों में लिखें।`, `Write in figures: ${wordsEn}.`], read, [
    `लाख, हज़ार और बाकी अंकों को उनके समूह में रखें: ${grouped(read)}।`,
    `Put the lakhs, the thousands and the rest in their groups: ${grouped(read)}.`,
  ])

  // big is called before withZero draws its place. The zero makes sure that the chart has a place
  // a pupil might skip.
  const charted = withZero(big(), r)
  // Each wrong chart raises one digit by 1, at index 2, 4 or 6, and a 9 becomes 0.
  const digits = digitsOf(charted)
  add(
    '2.1',
    '3(e)',
    [
      `${charted} के अंक स्थानमान तालिका में बाएँ से दाएँ भरें: ${columnLabels[0]}।`,
      `Fill in the place-value chart of ${charted} from left to right: ${columnLabels[1]}.`,
    ],
    list(digits),
    [2, 4, 6].map(place => edited(digits, place)),
    [`हर अंक का अपना स्थान है, शून्य का भी: ${list(digits)}।`, `Every digit has its own place, zero too: ${list(digits)}.`],
  )

  for (const isSmallest of [true, false]) {
    const length = r(5, 7)
    const ending = r(10, 96)
    // For five digits ending in 37, the smallest is 10000 + 37 = 10037 and the greatest 100000 −
    // 100 + 37 = 99937.
    const answer = isSmallest ? 10 ** (length - 1) + ending : 10 ** length - 100 + ending
    // Steps of 100 towards the inside keep both the length and the ending, so these wrong answers
    // break only the rule of smallest or greatest: 10137 and 10237, or 99837 and 99737. The third
    // one, answer + 1, breaks the ending instead; as the ending is at most 96, it doesn't spill
    // into the hundreds.
    const further = isSmallest ? 100 : -100
    add(
      '2.1',
      isSmallest ? '4(e)' : '4(f)',
      isSmallest
        ? [
            `${length} अंकों की वह सबसे छोटी संख्या अंकों और शब्दों में लिखें जिसके अंत में ${ending} हो।`,
            `Write in figures and words the smallest ${length}-digit number that ends in ${ending}.`,
          ]
        : [
            `${length} अंकों की वह सबसे बड़ी संख्या अंकों और शब्दों में लिखें जिसके अंत में ${ending} हो।`,
            `Write in figures and words the greatest ${length}-digit number that ends in ${ending}.`,
          ],
      named(answer),
      [answer + further, answer + 2 * further, answer + 1].map(named),
      isSmallest
        ? [
            `अंत में ${ending} रखें, सबसे पहले 1 और बीच में शून्य लिखें: ${grouped(answer)}।`,
            `Keep ${ending} at the end, write 1 first and zeros between: ${grouped(answer)}.`,
          ]
        : [
            `अंत में ${ending} रखें और उससे पहले के हर स्थान पर 9 लिखें: ${grouped(answer)}।`,
            `Keep ${ending} at the end and write 9 in every place before it: ${grouped(answer)}.`,
          ],
    )
  }
}

/** The number with one of its inner digits, as far as the tens, made 0. */
function withZero(n: number, r: RandomInt): number {
  // Index 0 is left out because a zero there would shorten the number. The ones, at index 6, are
  // left out too.
  const zero = r(1, 5)
  return numberFrom(digitsOf(n).map((digit, place) => (place === zero ? 0 : digit)))
}

function abacus(v: number, add: AddExercise, { r, big }: Draw) {
  const why = (n: number): Pair => [
    `बाएँ से मनके गिनें: ${list(digitsOf(n))}। खाली तार का अंक 0 है। संख्या ${grouped(n)} है।`,
    `Count the beads from the left: ${list(digitsOf(n))}. An empty rod stands for 0. The number is ${grouped(n)}.`,
  ]
  const total = withZero(big(), r)
  // Between 17 and 45 below the new total. The wrong answers are at most 2 away from the total, so
  // the old reading is never among them. It comes from v and takes nothing from the random stream.
  const previous = grouped(total - 17 - (v % 29))
  add(
    '2.2',
    '1(a)',
    [
      `आगंतुकों की गिनती करने वाला यंत्र पहले ${previous} दिखा रहा था। अब उसके गिनतारे पर नई कुल संख्या पढ़ें। बाएँ से दाएँ तार ये हैं: ${columnLabels[0]}।`,
      `A visitor counter previously showed ${previous}. Read the new total shown on its abacus. The rods from left to right are ${columnLabels[1]}.`,
    ],
    grouped(total),
    below(total, 1),
    why(total),
    { kind: 'abacus', digits: String(total) },
  )

  // The reverse task: the number is given and the beads are asked for, so the abacus is drawn with
  // seven empty rods. The wrong answers change the digit at index 1, 2 or 3.
  const shown = withZero(big(), r)
  const digits = digitsOf(shown)
  add(
    '2.2',
    '2(a)',
    [
      `खाली गिनतारे पर ${grouped(shown)} दिखाएँ। हर तार पर कितने मनके लगेंगे? तारों का क्रम: ${columnLabels[0]}।`,
      `Show ${grouped(shown)} on an empty abacus. How many beads go on each rod? The order of the rods is ${columnLabels[1]}.`,
    ],
    list(digits),
    [1, 2, 3].map(place => edited(digits, place)),
    why(shown),
    { kind: 'abacus', digits: '0000000' },
  )
}

/**
 * One letter for each option in selectEvery; the remainders by 8 there depend on this length.
 */
const letters = [...'abcdefgh']

function placeAndFaceValue(v: number, add: AddExercise, { r, big, numeric }: Draw) {
  const power = r(2, 6)
  const digits = digitsOf(big())
  const digit = r(1, 9)
  // Positions count from 1 at the left of a seven-digit number: the hundreds, power 2, are at
  // position 5 and the ten lakhs, power 6, at position 1.
  const fromLeft = 7 - power
  // Overwrites the drawn digit with one from 1 to 9, so the place value is never 0. The same digit
  // may stand elsewhere too, which is why the question names the position.
  digits[fromLeft - 1] = digit
  const weight = 10 ** power
  // The wrong answers are a whole place value apart: for 4 in the thousands they are 5000, 3000
  // and 6000.
  numeric(
    '2.3',
    '1(g)',
    [
      `${numberFrom(digits)} में बाईं ओर से स्थान ${fromLeft} पर अंक ${digit} है। उसका स्थानमान क्या है?`,
      `In ${numberFrom(digits)}, the digit ${digit} stands at position ${fromLeft} from the left. What is its place value?`,
    ],
    digit * weight,
    [
      `${digit} × ${grouped(weight)} = ${grouped(digit * weight)}।`,
      `${digit} × ${grouped(weight)} = ${grouped(digit * weight)}.`,
    ],
    weight,
  )

  selectEvery(v, add, r, big)

  const asked = r(1, 9)
  // Adding 1 to 9 and keeping the last digit can give any digit except asked, so asked appears
  // only where it is put on purpose.
  const other = () => (asked + r(1, 9)) % 10
  // asked stands at indexes 0, 2 and 5, worth 1000000, 10000 and 10. Their sum is the factor
  // 1010010 below, so moving a digit here means changing that factor and the explanation. For 4
  // the answer is 4040040.
  const thrice = [asked, other(), asked, other(), other(), asked, other()].join('')
  numeric(
    '2.3',
    '3(f)',
    [
      `${thrice} में अंक ${asked} के सभी स्थानमानों का योग ज्ञात करें।`,
      `Find the sum of all place values of the digit ${asked} in ${thrice}.`,
    ],
    1010010 * asked,
    [
      `${asked} × (10,00,000 + 10,000 + 10) = ${grouped(1010010 * asked)}।`,
      `${asked} × (10,00,000 + 10,000 + 10) = ${grouped(1010010 * asked)}.`,
    ],
    10,
  )
  // The front digit is 1, or 2 when asked is 1. other could give 0 there, which would leave five
  // digits. asked then stands in the thousands and the tens of six digits.
  const twice = [asked === 1 ? 2 : 1, other(), asked, other(), asked, other()].join('')
  // These weights follow from the positions in twice. For 4 they give 4000 − 40 = 3960.
  const [higher, lower] = [1000 * asked, 10 * asked]
  const difference = `${grouped(higher)} − ${grouped(lower)} = ${grouped(higher - lower)}`
  numeric(
    '2.3',
    '4(b)',
    [
      `${twice} में अंक ${asked} दो बार आया है। उसके दोनों स्थानमानों का अंतर ज्ञात करें।`,
      `The digit ${asked} stands twice in ${twice}. Find the difference of its two place values.`,
    ],
    higher - lower,
    [`दोनों स्थानमान घटाएँ: ${difference}।`, `Subtract the two place values: ${difference}.`],
    10,
  )

  const second = r(1, 9)
  // The first two digits are equal, so the wrong choice with the ten lakhs describes a digit that
  // really is there, just not the one asked about.
  const number = numberFrom([second, second, ...digitsOf(big()).slice(2)])
  // power is an index into places as well as the exponent of ten. The wrong choices take a
  // neighbouring place on either side, or ten times the face value.
  const triple = (power: number, face = second): Text =>
    both(lang => `${say(places[power], lang)}, ${grouped(second * 10 ** power)}, ${face}`)
  add(
    '2.3',
    '5(h)',
    [
      `${number} में बाईं ओर से दूसरे अंक का स्थान, स्थानमान और अंकित मान इसी क्रम में लिखें।`,
      `For the second digit from the left in ${number}, give the place, the place value and the face value, in this order.`,
    ],
    triple(5),
    [triple(4), triple(6), triple(5, 10 * second)],
    [
      `यह अंक लाख के स्थान पर है। स्थानमान ${second} × 1,00,000 = ${grouped(second * 100000)} और अंकित मान ${second} है।`,
      `The digit is in the lakhs place. Its place value is ${second} × 1,00,000 = ${grouped(second * 100000)}, and its face value is ${second}.`,
    ],
  )
}

/** Which of eight numbers have a certain digit in the hundreds place? */
function selectEvery(v: number, add: AddExercise, r: RandomInt, big: () => number) {
  const digit = r(1, 9)
  // The three places always differ, because the gaps of 3 and 6 are no multiples of 8. For v = 0
  // they are 0, 3 and 6, so the answer is (a), (d), (g).
  const marked = [v % 8, (v + 3) % 8, (v + 6) % 8]
  const options = letters.map((letter, place) => {
    const digits = digitsOf(big())
    // Index 4 is the hundreds place. An unmarked number gets digit plus 1 to 8, without the tens,
    // which can never be digit again, so exactly the marked ones are right.
    digits[4] = marked.includes(place) ? digit : (digit + place + 1) % 10
    return `(${letter}) ${numberFrom(digits)}`
  })
  // Sorting a copy puts the letters in alphabetical order and leaves marked alone. The default
  // sort compares text, which is enough for places of one digit.
  const lettersAt = (places: readonly number[]) => list([...places].sort().map(place => `(${letters[place]})`))
  // A wrong choice keeps two correct letters and swaps the third for an unmarked one, so the pupil
  // has to check every option. For v = 0 the first is (a), (b), (d).
  const unmarked = letters.map((_, place) => place).filter(place => !marked.includes(place))
  add(
    '2.3',
    '2',
    [
      `वे सभी संख्याएँ चुनें जिनमें ${digit} का स्थानमान ${100 * digit} है: ${list(options)}।`,
      `Select every number in which ${digit} has the place value ${100 * digit}: ${list(options)}.`,
    ],
    lettersAt(marked),
    unmarked.slice(0, 3).map(wrong => lettersAt([marked[0], marked[1], wrong])),
    [
      `दाईं ओर से तीसरा अंक देखें। सैकड़े के स्थान पर ${digit} केवल ${lettersAt(marked)} में है।`,
      `Check the third digit from the right. Only ${lettersAt(marked)} have ${digit} in the hundreds place.`,
    ],
  )
}

function expandedForm(add: AddExercise, { r, big, numeric }: Draw) {
  // The wrong forms belong to n + 1, n + 10 and n + 100, so each is a correct expansion of a
  // nearby number.
  const n = big()
  add(
    '2.4',
    '1(h)',
    [`${grouped(n)} को विस्तारित रूप में लिखें।`, `Write ${grouped(n)} in expanded form.`],
    expanded(n),
    [1, 10, 100].map(more => expanded(n + more)),
    [
      `हर अंक को उसके स्थान के मान से गुणा करें: ${expanded(n)}।`,
      `Multiply each digit by the value of its place: ${expanded(n)}.`,
    ],
  )

  // The sum is made from the number that is asked for, so the parts and the answer agree.
  const standard = big()
  const sum = placeValues(standard).map(grouped).join(' + ')
  numeric(
    '2.4',
    '2(e)',
    [`मानक रूप में लिखें: ${sum}।`, `Write in standard form: ${sum}.`],
    standard,
    [`${sum} = ${grouped(standard)}।`, `${sum} = ${grouped(standard)}.`],
    10,
  )

  const digits = digitsOf(big())
  // Powers 4 to 6 are the ten thousands, lakhs and ten lakhs, at positions 3 to 1.
  const power = r(4, 6)
  const position = 7 - power
  // A 0 is replaced by 1 and written back, since its place value would be 0 and dividing that by
  // 10 would not give a different wrong answer.
  const digit = digits[position - 1] || 1
  digits[position - 1] = digit
  const value = digit * 10 ** power
  // Ten thousands belong to the thousands period, lakhs and ten lakhs to the lakhs. The wrong
  // choices take the other period, a tenth of the value, or both.
  const [period, otherPeriod] = power > 4 ? [lakhs, thousands] : [thousands, lakhs]
  const valued = (period: Pair, value: number) => both(lang => `${say(period, lang)}, ${grouped(value)}`)
  const number = numberFrom(digits)
  const working = `${digit} × ${grouped(10 ** power)} = ${grouped(value)}`
  add(
    '2.4',
    '3(h)',
    [
      `${number} में बाईं ओर से स्थान ${position} के अंक ${digit} का संख्या-वर्ग और स्थानमान लिखें।`,
      `Give the Indian period and the place value of the digit ${digit} at position ${position} from the left in ${number}.`,
    ],
    valued(period, value),
    [valued(otherPeriod, value), valued(period, value / 10), valued(otherPeriod, value / 10)],
    [
      `${grouped(number)} में यह अंक ${period[0]} के संख्या-वर्ग में है। ${working}।`,
      `In ${grouped(number)}, the digit is in the ${period[1].toLowerCase()} period. So ${working}.`,
    ],
  )

  const plain = String(big())
  // The arguments say after how many digits from the left the commas stand. For 1234567, (2, 4)
  // gives 12,34,567, which is the answer, and (1, 4) gives 1,234,567, with groups of three
  // throughout.
  const cutAfter = (first: number, second: number) =>
    [plain.slice(0, first), plain.slice(first, second), plain.slice(second)].join(',')
  add(
    '2.4',
    '4(f)',
    [`${plain} में भारतीय पद्धति से अल्पविराम लगाएँ।`, `Insert commas into ${plain} in the Indian system.`],
    cutAfter(2, 4),
    [cutAfter(1, 4), cutAfter(2, 5), cutAfter(3, 5)],
    [
      `दाईं ओर से पहले तीन अंक और फिर दो-दो अंक अलग करें: ${cutAfter(2, 4)}।`,
      `From the right, mark off three digits first and then two at a time: ${cutAfter(2, 4)}.`,
    ],
  )
}

function comparing(v: number, add: AddExercise, { r, big, numeric }: Draw) {
  const a = r(320000, 980000)
  // v decides the sign in turn: equal for a remainder of 0, b larger for 1 and smaller for 2. The
  // gap is at most 8, so unequal numbers are often told apart only by their last digits. Equal
  // numbers skip this draw.
  const b = v % 3 === 0 ? a : a + (v % 3 === 1 ? 1 : -1) * r(1, 8)
  const sign = a === b ? '=' : a < b ? '<' : '>'
  add(
    '2.5',
    '1(d)',
    [`${grouped(a)} □ ${grouped(b)}। खाने में >, = या < भरें।`, `${grouped(a)} □ ${grouped(b)}. Fill in >, = or <.`],
    sign,
    [...['>', '=', '<'].filter(other => other !== sign), ['तय नहीं कर सकते', 'Cannot be determined']],
    [
      `बाईं ओर से अंकों की तुलना करें: ${grouped(a)} ${sign} ${grouped(b)}।`,
      `Compare the digits from the left: ${grouped(a)} ${sign} ${grouped(b)}.`,
    ],
  )

  // Each number is 1 to 12 more than the one before, so there are no ties and the numbers are
  // close together. The order of the list is the answer; only the copy made by shown is mixed.
  const sequence = (length: number) => {
    const numbers = [big()]
    while (numbers.length < length) numbers.push(numbers[numbers.length - 1] + r(1, 12))
    return numbers
  }
  // scrambled never returns the order it was given, so an ordering question can't show its own
  // answer.
  const shown = (numbers: readonly number[]) => scrambled(numbers, r).map(grouped).join('; ')

  // sequence rises, so index 3 is the greatest of the four, and the other three serve as wrong
  // answers.
  const greatest = sequence(4)
  const among = shown(greatest)
  add(
    '2.5',
    '2(c)',
    [`सबसे बड़ी संख्या पर घेरा लगाएँ: ${among}।`, `Circle the greatest number: ${among}.`],
    grouped(greatest[3]),
    greatest.slice(0, 3).map(grouped),
    [
      `छोटी से बड़ी: ${listed(greatest)}। अंतिम संख्या सबसे बड़ी है।`,
      `From smallest to greatest: ${listed(greatest)}. Choose the last one.`,
    ],
  )

  const smallest = sequence(4)
  const amongThese = shown(smallest)
  add(
    '2.5',
    '3(d)',
    [`सबसे छोटी संख्या पर घेरा लगाएँ: ${amongThese}।`, `Circle the smallest number: ${amongThese}.`],
    grouped(smallest[0]),
    smallest.slice(1).map(grouped),
    [
      `छोटी से बड़ी: ${listed(smallest)}। पहली संख्या सबसे छोटी है।`,
      `From smallest to greatest: ${listed(smallest)}. Choose the first one.`,
    ],
  )

  const rising = sequence(4)
  const risingShown = shown(rising)
  add(
    '2.5',
    '4(b)',
    [`आरोही क्रम में लिखें: ${risingShown}।`, `Arrange in ascending order: ${risingShown}.`],
    listed(rising),
    swapped(rising).map(listed),
    [
      `बाईं ओर से जो पहला अंक अलग हो, उसकी तुलना करें: ${listed(rising)}।`,
      `Compare at the first digit that differs: ${listed(rising)}.`,
    ],
  )

  // Reversed before it is mixed, so that the order scrambled avoids is the descending one.
  // sequence returns a new array, so reversing in place affects nothing else.
  const falling = sequence(5).reverse()
  const fallingShown = shown(falling)
  add(
    '2.5',
    '5(d)',
    [`अवरोही क्रम में लिखें: ${fallingShown}।`, `Arrange in descending order: ${fallingShown}.`],
    listed(falling),
    swapped(falling, [0, 1, 3]).map(listed),
    [
      `बाईं ओर से जो पहला अंक अलग हो, उसकी तुलना करें: ${listed(falling)}।`,
      `Compare at the first digit that differs: ${listed(falling)}.`,
    ],
  )

  // Two digits from 1 to 8 with two to four zeros after them. The pupil sees one less, for example
  // 33999 for 34000, and has to carry through every 9.
  const after = (10 * r(1, 8) + r(1, 8)) * 10 ** r(2, 4)
  numeric(
    '2.5',
    '6(d)',
    [`${grouped(after - 1)} की परवर्ती संख्या क्या है?`, `What is the successor of ${grouped(after - 1)}?`],
    after,
    [`${grouped(after - 1)} + 1 = ${grouped(after)}।`, `${grouped(after - 1)} + 1 = ${grouped(after)}.`],
  )

  // The default step of 1 puts the number itself and its successor among the wrong answers, which
  // are the likely slips.
  const n = big()
  numeric('2.5', '7(f)', [`${grouped(n)} की पूर्ववर्ती संख्या क्या है?`, `What is the predecessor of ${grouped(n)}?`], n - 1, [
    `${grouped(n)} − 1 = ${grouped(n - 1)}।`,
    `${grouped(n)} − 1 = ${grouped(n - 1)}.`,
  ])
}

function formingNumbers(add: AddExercise, { r }: Draw) {
  function extremes(ref: string, digits: readonly number[]) {
    const shown = scrambled(digits, r)
    // The default sort compares text, which gives the right order for single digits. It works on a
    // copy, as shown is needed again for the question.
    const rising = [...shown].sort()
    // Taken from a reversed copy before the swap below, which changes rising and would spoil the
    // descending order.
    const max = numberFrom([...rising].reverse())
    // A number can't start with 0, so the least digit above zero changes places with the leading
    // zero. From 0, 3, 3, 5, 7, 8, 9 the smallest number is 3035789 and the greatest 9875330. The
    // digits must include one above zero.
    if (rising[0] === 0) {
      const first = rising.findIndex(digit => digit > 0)
      ;[rising[0], rising[first]] = [rising[first], 0]
    }
    const min = numberFrom(rising)
    add(
      '2.6',
      ref,
      [
        `अंकों ${list(shown)} में से हर अंक को एक बार लेकर 7 अंकों की सबसे छोटी और फिर सबसे बड़ी संख्या बनाएँ।`,
        `Use each of the digits ${list(shown)} once to form the smallest and then the greatest 7-digit number.`,
      ],
      listed([min, max]),
      [listed([min, max - 1]), listed([min + 1, max]), listed([max, min])],
      [
        `सबसे छोटी संख्या शून्य से बड़े सबसे छोटे अंक से शुरू होती है और बाकी अंक बढ़ते क्रम में आते हैं: ${grouped(min)}। सबसे बड़ी संख्या में सभी अंक घटते क्रम में आते हैं: ${grouped(max)}।`,
        `The smallest number starts with the least digit above zero and goes on upward: ${grouped(min)}. The greatest has all digits downward: ${grouped(max)}.`,
      ],
    )
  }
  // This set has one zero and at least one repeated digit, so it tests both the leading zero and
  // using a digit as often as it is given. The next set has seven different digits and no zero.
  const repeated = r(1, 9)
  extremes('3(a)', [0, repeated, repeated, r(1, 9), r(1, 9), r(1, 9), r(1, 9)])
  extremes('6', scrambled([1, 2, 3, 4, 5, 6, 7, 8, 9], r).slice(0, 7))
}

const roundings: readonly (readonly [ref: string, step: number])[] = [
  ['1(c)', 10],
  ['2(c)', 100],
  ['3(c)', 1000],
]

function rounding({ r, numeric }: Draw) {
  for (const [ref, step] of roundings) {
    const n = r(12000, 98600)
    const result = roundedTo(n, step)
    // Decides which explanation is used and has to agree with roundedTo. For 12350 and step 100,
    // rest and half are both 50, so the text says up, and 123.5 steps become 12400.
    const rest = n % step
    const half = step / 2
    numeric(
      '2.7',
      ref,
      [
        `${grouped(n)} को निकटतम ${grouped(step)} तक सन्निकटित करें।`,
        `Round ${grouped(n)} to the nearest ${grouped(step)}.`,
      ],
      result,
      rest < half
        ? [
            `अंत का भाग ${rest} है, जो ${half} से कम है। इसलिए नीचे की ओर जाएँ: ${grouped(result)}।`,
            `The last part is ${rest}, which is less than ${half}. So round down: ${grouped(result)}.`,
          ]
        : [
            `अंत का भाग ${rest} है, जो ${half} या उससे ज़्यादा है। इसलिए ऊपर की ओर जाएँ: ${grouped(result)}।`,
            `The last part is ${rest}, which is at least ${half}. So round up: ${grouped(result)}.`,
          ],
      step,
    )
  }
}

function puzzles(v: number, add: AddExercise, { r, big, numeric }: Draw) {
  const more = r(4, 7)
  // Always fewer digits than the first number, so the gap is positive.
  const fewer = r(2, more - 1)
  // For 5 and 3 digits the gap is 99999 − 999 = 99000. The step is then 100, so the wrong answers
  // are 99100, 98900 and 99200.
  const [largest, smaller] = [10 ** more - 1, 10 ** fewer - 1]
  const gap = `${grouped(largest)} − ${grouped(smaller)} = ${grouped(largest - smaller)}`
  numeric(
    'Puzzle Bag',
    '1',
    [
      `${more} अंकों की सबसे बड़ी संख्या ${fewer} अंकों की सबसे बड़ी संख्या से कितनी ज़्यादा है?`,
      `By how much does the largest ${more}-digit number exceed the largest ${fewer}-digit number?`,
    ],
    largest - smaller,
    [`${gap}।`, `${gap}.`],
    10 ** (fewer - 1),
  )

  const millions = r(1, 9)
  const count = 1000 * millions
  const none: Pair = ['इनमें से कोई नहीं', 'None of these']
  // When v is a multiple of 3, the true count is left out and “None of these” becomes the answer,
  // so that choice is not always wrong. For 4 million the choices are then 4010, 3990, 4100 and
  // none; otherwise 4000 takes the place of 4100.
  const isListed = v % 3 > 0
  const [right, lastWrong] = isListed ? [grouped(count), none] : [none, grouped(count + 100)]
  add(
    'Puzzle Bag',
    '2',
    [`${millions} मिलियन में कितने हज़ार होते हैं?`, `How many thousands are in ${millions} million?`],
    right,
    [grouped(count + 10), grouped(count - 10), lastWrong],
    [
      `1 मिलियन में 1,000 हज़ार होते हैं। ${millions} × 1,000 = ${grouped(count)}।${isListed ? '' : ' यह विकल्पों में नहीं है।'}`,
      `1 million is 1,000 thousands. So ${millions} × 1,000 = ${grouped(count)}.${isListed ? '' : ' That is not among the choices.'}`,
    ],
  )

  const length = r(4, 7)
  const ending = r(0, 9)
  // The smallest number of that length has a 1 in front, zeros between and the ending last: five
  // digits ending in 7 give 10007. Its neighbours 10006 and 10008 add to 20014, twice the number,
  // as their differences of 1 cancel out.
  const middle = 10 ** (length - 1) + ending
  const [before, after] = [middle - 1, middle + 1]
  const sum = `${grouped(before)} + ${grouped(after)} = ${grouped(2 * middle)}`
  numeric(
    'Puzzle Bag',
    '3',
    [
      `${length} अंकों की वह सबसे छोटी संख्या लें जिसका अंतिम अंक ${ending} है। उसकी पूर्ववर्ती और परवर्ती संख्याओं का योग कितना है?`,
      `Take the smallest ${length}-digit number that ends in ${ending}. What is the sum of its predecessor and its successor?`,
    ],
    2 * middle,
    [`संख्या ${grouped(middle)} है। ${sum}।`, `The number is ${grouped(middle)}. So ${sum}.`],
  )

  // Used for two questions. Here an even v makes the pupil say n, which is true, and an odd v
  // makes it n + 1. Two of the four choices say True and two say False, so the verdict alone
  // doesn't settle the answer.
  const isTrue = v % 2 === 0
  const n = big()
  add(
    'Mental Maths',
    '2(d)',
    [
      `एक छात्रा कहती है: “${grouped(n)} की पूर्ववर्ती संख्या की परवर्ती संख्या ${grouped(n + (v % 2))} है।” यह सही है या गलत? कारण चुनें।`,
      `A pupil says, “The successor of the predecessor of ${grouped(n)} is ${grouped(n + (v % 2))}.” Is it true or false? Choose the reason.`,
    ],
    claimed(isTrue, n),
    [claimed(!isTrue, n + 1), claimed(!isTrue, n - 1), claimed(isTrue, n + 2)],
    [
      `पूर्ववर्ती संख्या में 1 घटता है और परवर्ती में 1 जुड़ता है। इसलिए फिर ${grouped(n)} मिलता है।`,
      `The predecessor takes 1 away, and the successor adds it back. The result is ${grouped(n)} again.`,
    ],
  )

  // The range rounds to 20000 up to 90000, so the wrong value 10000 lower is still positive.
  const m = r(15000, 94999)
  const rounded = roundedTo(m, 10000)
  // A false claim is one whole step too high, while the choices name the correct value in both
  // cases.
  const claim = rounded + (isTrue ? 0 : 10000)
  // The thousands digit alone decides, since 5 there means a rest of at least 5000. For 64999 it
  // is 4, so the number rounds down to 60000.
  const deciding = Math.floor(m / 1000) % 10
  add(
    'Mental Maths',
    '2(e)',
    [
      `एक छात्र कहता है: “${grouped(m)} का निकटतम 10,000 तक सन्निकट मान ${grouped(claim)} है।” यह सही है या गलत? सही मान चुनें।`,
      `A pupil says, “${grouped(m)} rounded to the nearest 10,000 is ${grouped(claim)}.” Is it true or false? Choose the correct value.`,
    ],
    claimed(isTrue, rounded),
    [claimed(!isTrue, rounded + 10000), claimed(!isTrue, rounded - 10000), claimed(isTrue, rounded + 20000)],
    [
      `हज़ार का अंक ${deciding} है। 5 या उससे बड़ा हो तो ऊपर की ओर, नहीं तो नीचे की ओर जाएँ: ${grouped(rounded)}।`,
      `The thousands digit is ${deciding}. With 5 or more, round up, otherwise down: ${grouped(rounded)}.`,
    ],
  )

  const first = r(5, 9)
  const second = r(0, first - 1)
  let third = r(0, first - 1)
  // Ends because first is at least 5, which leaves five or more values below it. Two equal digits
  // would make some of the numbers below the same.
  while (third === second) third = r(0, first - 1)
  // Sorted so that a > b > c. c may be 0, which does no harm because a always stands in front.
  const falling = [first, Math.max(second, third), Math.min(second, third)]
  const digits = list(scrambled(falling, r))
  const [a, b, c] = falling
  // The first entry is the answer, so its place in the list matters. The others also use every
  // digit at least once and are wrong only because they are smaller: with 8, 5 and 2 the answer is
  // 88852, and the others are 88825, 88582 and 85882.
  const [answer, ...others] = [
    [a, a, a, b, c],
    [a, a, a, c, b],
    [a, a, b, a, c],
    [a, b, a, a, c],
  ].map(digits => grouped(numberFrom(digits)))
  add(
    'Think Beyond',
    '2',
    [
      `केवल अंकों ${digits} से 5 अंकों की सबसे बड़ी संख्या बनाएँ। हर अंक कम से कम एक बार आना चाहिए।`,
      `Form the greatest 5-digit number with only the digits ${digits}. Use each digit at least once.`,
    ],
    answer,
    others,
    [
      `पहले तीन स्थानों पर सबसे बड़ा अंक ${a} रखें, फिर बाकी दो अंक घटते क्रम में: ${answer}।`,
      `Put the greatest digit, ${a}, in the first three places, then the other two downward: ${answer}.`,
    ],
  )

  const ofA = r(320000, 560000)
  // For an odd v Colony B gives more, otherwise Colony A. The gap is at least 200, so the choice
  // of equal amounts is always wrong.
  const ofB = ofA + (v % 2 ? 1 : -1) * r(200, 75000)
  const colony = (letter: string): Pair => [`कॉलोनी ${letter}`, `Colony ${letter}`]
  // Must use the same test of v as the sign above, or the answer would name the wrong colony.
  const [generous, other] = v % 2 ? ['B', 'A'] : ['A', 'B']
  const compared = `₹${grouped(Math.max(ofA, ofB))} > ₹${grouped(Math.min(ofA, ofB))}`
  add(
    'Value Based',
    '1',
    [
      `बाढ़ राहत के लिए कॉलोनी A ने ₹${grouped(ofA)} और कॉलोनी B ने ₹${grouped(ofB)} दिए। (a) किसने ज़्यादा राशि दी? (b) लोगों का कौन-सा गुण दिखता है? इस पर चर्चा करें।`,
      `For flood relief, Colony A gave ₹${grouped(ofA)} and Colony B gave ₹${grouped(ofB)}. (a) Which one gave more? (b) Which value did the residents show? Discuss it.`,
    ],
    colony(generous),
    [
      colony(other),
      ['दोनों ने समान राशि दी', 'They gave equal amounts'],
      ['दी गई राशियों से तुलना संभव नहीं है', 'Cannot tell from these figures'],
    ],
    [
      `${compared}, इसलिए कॉलोनी ${generous} ने ज़्यादा राशि दी। अंक केवल (a) के लिए हैं। (b) के उत्तर हो सकते हैं: करुणा, मिलकर काम करना।`,
      `${compared}, so Colony ${generous} gave more. Only part (a) is scored. For (b), two possible answers are compassion and working together.`,
    ],
  )
}
