/*
 * Builds the questions of one variant, mostly about seven-digit numbers. Each function draws its
 * numbers, computes the right answer, derives wrong ones by small changes and passes everything to
 * add, or to numeric when the answer is a plain number. All draws come from the one source in
 * Draw, so a draw that is added, removed or moved changes the questions after it. Digit lists run
 * from the left but powers of ten from the right: in seven digits, the digit for a power has the
 * index 6 − power.
 */
import { grouped, obliquePlace } from '../../../../classes/kit/numbers'
import type { RandomInt } from '../../../../common/random'
import { both, type Pair, say, type Text } from '../../../../common/text'
import { numberWords } from '../../number-words'
import { expanded, placeValues } from '../../numbers'
import { list } from '../choices'
import type { AddExercise } from '../lesson'
import { type Draw, digitsOf, near, numberFrom } from './digits'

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

/** "सैकड़े के", as it stands before "स्थान पर". */
const inPlace = (power: number) => `${places[power][0].replace(/ा$/, 'े')} के`

/**
 * From the left, as the digits are read, so in the opposite order to places.
 */
const columnLabels: Pair = ['दस लाख, लाख, दस हज़ार, हज़ार, सैकड़ा, दहाई, इकाई', 'TL, L, TTh, Th, H, T, O']

/**
 * The two period names begin with a capital because they open an answer; the English explanation
 * puts them in lower case.
 */
const lakhs: Pair = ['लाख', 'Lakhs']

const thousands: Pair = ['हज़ार', 'Thousands']

/** The digits with one changed. */
const edited = (digits: readonly number[], place: number) =>
  list(digits.map((digit, each) => (each === place ? (digit + 1) % 10 : digit)))

/** The number with one of its inner digits, as far as the tens, made 0. */
function withZero(n: number, r: RandomInt): number {
  // Index 0 is left out so that the number keeps its seven digits, and index 6 because it holds
  // the ones. With 3 drawn, 4825617 becomes 4820617.
  const zero = r(1, 5)
  return numberFrom(digitsOf(n).map((digit, place) => (place === zero ? 0 : digit)))
}

/** "10,037 — ten thousand thirty-seven" */
const named = (n: number) => both(lang => `${grouped(n)} — ${say(numberWords(n), lang)}`)

export function namesAndNumerals(add: AddExercise, { r, big, numeric }: Draw) {
  // The wrong answers are the words for the number plus 1, 10 and 100, so they differ from the
  // right one in value and not in style.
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

  // The reverse task: the words are the question and the number is the answer, so numeric can
  // derive the wrong answers itself.
  const read = big()
  const [wordsHi, wordsEn] = numberWords(read)
  numeric('2.1', '2(e)', [`${wordsHi} को अंकों में लिखें।`, `Write in figures: ${wordsEn}.`], read, [
    `लाख, हज़ार और बाकी अंकों को उनके समूह में रखें: ${grouped(read)}।`,
    `Put the lakhs, the thousands and the rest in their groups: ${grouped(read)}.`,
  ])

  // The explanation speaks of zero, so the number must contain one. The wrong lists change the
  // digit at index 2, 4 or 6 by one, with 9 turning into 0, so none of them can equal the right
  // list.
  const charted = withZero(big(), r)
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

  // The first pass asks for the smallest number with a given ending, the second for the greatest.
  for (const isSmallest of [true, false]) {
    const length = r(5, 7)
    // At least 10, so that the ending has two digits without a leading zero. At most 96, so that
    // the wrong answer one higher keeps the same number of digits.
    const ending = r(10, 96)
    // For five digits and the ending 37, the smallest is 10,000 + 37 = 10,037 and the greatest
    // 100,000 − 100 + 37 = 99,937.
    const answer = isSmallest ? 10 ** (length - 1) + ending : 10 ** length - 100 + ending
    // Wrong answers move inwards from the limit, so they keep the length and the ending: 10,137
    // and 10,237, or 99,837 and 99,737. Adding 100 to 99,937 would give a sixth digit.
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

export function abacus(v: number, add: AddExercise, { r, big }: Draw) {
  const total = withZero(big(), r)
  // The earlier reading is 17 to 45 lower than the total, depending on the variant, so it cannot
  // be the answer.
  const previous = grouped(total - 17 - (v % 29))
  add(
    '2.2',
    '1(a)',
    [
      `दर्शकों की गिनती करने वाला यंत्र पहले ${previous} दिखा रहा था। अब उसके गिनतारे पर नई कुल संख्या पढ़ें। बाएँ से दाएँ तार ये हैं: ${columnLabels[0]}।`,
      `A visitor counter previously showed ${previous}. Read the new total shown on its abacus. The rods from left to right are ${columnLabels[1]}.`,
    ],
    grouped(total),
    near(total, 1),
    [
      `बाएँ से मनके गिनें: ${list(digitsOf(total))}। खाली तार का अंक 0 है। संख्या ${grouped(total)} है।`,
      `Count the beads from the left: ${list(digitsOf(total))}. An empty rod stands for 0. The number is ${grouped(total)}.`,
    ],
    { kind: 'abacus', digits: String(total) },
  )

  // Here the number is given and the beads are asked for, so the figure gets seven zeros and shows
  // bare rods. Passing the number itself would give the answer away.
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
    [
      `बाएँ से मनके: ${list(digits)}। जिस तार का अंक 0 है, वह खाली रहेगा। संख्या ${grouped(shown)} है।`,
      `Beads from the left: ${list(digits)}. A rod for 0 stays empty. The number is ${grouped(shown)}.`,
    ],
    { kind: 'abacus', digits: '0000000' },
  )
}

const letters = [...'abcdefgh']

export function placeAndFaceValue(v: number, add: AddExercise, { r, big, numeric }: Draw) {
  // From the hundreds to the ten lakhs. With power 4 and digit 6, the position from the left is 3,
  // the index 2 and the place value 6 × 10,000 = 60,000.
  const power = r(2, 6)
  const digits = digitsOf(big())
  // Never 0, because the digit may land in the first place, where a zero would shorten the number,
  // and because its place value would be 0.
  const digit = r(1, 9)
  const fromLeft = 7 - power
  digits[fromLeft - 1] = digit
  const weight = 10 ** power
  const working = `${digit} × ${grouped(weight)} = ${grouped(digit * weight)}`
  numeric(
    '2.3',
    '1(g)',
    [
      `${numberFrom(digits)} में बाईं ओर से ${obliquePlace(fromLeft)} स्थान पर अंक ${digit} है। उसका स्थानमान क्या है?`,
      `In ${numberFrom(digits)}, the digit ${digit} stands at position ${fromLeft} from the left. What is its place value?`,
    ],
    digit * weight,
    [
      `${inPlace(power)} स्थान पर अंक ${digit} है: ${working}।`,
      `The digit ${digit} is in the ${places[power][1]} place: ${working}.`,
    ],
    weight,
  )

  // Uses up draws from the same source, so moving this call changes the numbers of the questions
  // below.
  selectEvery(v, add, r, big)

  const asked = r(1, 9)
  // Adding 1 to 9 and keeping the last digit gives any digit except the asked one, so no further
  // copy of it can slip in and spoil the sum or the difference.
  const other = () => (asked + r(1, 9)) % 10
  const allThree = `${asked} × (10,00,000 + 10,000 + 10) = ${grouped(1010010 * asked)}`
  // The asked digit stands at 10,00,000, 10,000 and 10, which add up to 10,10,010. For 4 the sum
  // is 40,40,040.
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
      `दस लाख, दस हज़ार और दहाई के स्थान पर अंक ${asked} है: ${allThree}।`,
      `The digit ${asked} is in the ten lakhs, ten thousands and tens places: ${allThree}.`,
    ],
    10,
  )
  // Six digits, with the asked one in the thousands and the tens. The first digit is fixed and not
  // drawn, so it is neither 0 nor the asked digit. For 4 the difference is 4,000 − 40 = 3,960.
  const twice = [asked === 1 ? 2 : 1, other(), asked, other(), asked, other()].join('')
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
    [
      `हज़ार और दहाई के स्थान पर अंक ${asked} है। बड़े स्थानमान में से छोटा घटाएँ: ${difference}।`,
      `The digit ${asked} is in the thousands and tens places. Subtract the smaller place value: ${difference}.`,
    ],
    10,
  )

  const second = r(1, 9)
  // The first two digits are equal, so the wrong answer for the ten lakhs place is what one gets
  // by taking the first digit instead of the second.
  const number = numberFrom([second, second, ...digitsOf(big()).slice(2)])
  // Place, place value and face value in one text. For the digit 3, triple(5) ends in 3,00,000, 3,
  // while triple(5, 30) has only the face value wrong.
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
  // The steps 0, 3 and 6 stay distinct modulo 8, so there are three different places. Variant 5
  // gives 5, 0 and 3, which are the letters f, a and d.
  const marked = [v % 8, (v + 3) % 8, (v + 6) % 8]
  const options = letters.map((letter, place) => {
    const digits = digitsOf(big())
    // Index 4 is the hundreds place. The other numbers get the digit plus 1 to 8, modulo 10, which
    // can never be the digit itself.
    digits[4] = marked.includes(place) ? digit : (digit + place + 1) % 10
    return `(${letter}) ${numberFrom(digits)}`
  })
  // Sorts a copy, because the wrong answers still rely on the order of marked. The default sort
  // compares as text, which is enough for places of one figure.
  const lettersAt = (places: readonly number[]) => list([...places].sort().map(place => `(${letters[place]})`))
  // Five places remain, and the first three each replace the last marked one. Every wrong answer
  // thus has two right letters and one wrong one.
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

export function expandedForm(add: AddExercise, { r, big, numeric }: Draw) {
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

  const standard = big()
  // The question shows the place values already added up in writing, so the answer is the number
  // they came from.
  const sum = placeValues(standard).map(grouped).join(' + ')
  numeric(
    '2.4',
    '2(e)',
    [`मानक रूप में लिखें: ${sum}।`, `Write in standard form: ${sum}.`],
    standard,
    [`सभी स्थानमान जोड़ें: ${sum} = ${grouped(standard)}।`, `Add all place values: ${sum} = ${grouped(standard)}.`],
    10,
  )

  const digits = digitsOf(big())
  const power = r(4, 6)
  const position = 7 - power
  // A zero has no place value worth asking about, so it becomes 1. It must be written back below,
  // or the number shown would not contain the digit in question.
  const digit = digits[position - 1] || 1
  digits[position - 1] = digit
  const value = digit * 10 ** power
  // Ten thousands belong to the thousands period, lakhs and ten lakhs to the lakhs period. A 7
  // with power 5 gives Lakhs, 7,00,000; the wrong answers change the period, divide the value by
  // ten, or do both.
  const [period, otherPeriod] = power > 4 ? [lakhs, thousands] : [thousands, lakhs]
  const valued = (period: Pair, value: number) => both(lang => `${say(period, lang)}, ${grouped(value)}`)
  const number = numberFrom(digits)
  const working = `${digit} × ${grouped(10 ** power)} = ${grouped(value)}`
  add(
    '2.4',
    '3(h)',
    [
      `${number} में बाईं ओर से ${obliquePlace(position)} स्थान पर अंक ${digit} है। उसका संख्या-वर्ग और स्थानमान लिखें।`,
      `Give the Indian period and the place value of the digit ${digit} at position ${position} from the left in ${number}.`,
    ],
    valued(period, value),
    [valued(otherPeriod, value), valued(period, value / 10), valued(otherPeriod, value / 10)],
    [
      `${grouped(number)} में यह अंक ${period[0]} के संख्या-वर्ग में, ${inPlace(power)} स्थान पर है। ${working}।`,
      `In ${grouped(number)}, the digit is in the ${period[1].toLowerCase()} period, in the ${places[power][1]} place. So ${working}.`,
    ],
  )

  const plain = String(big())
  // Cuts the seven digits at two indexes counted from the left. For 1234567, 2 and 4 give
  // 12,34,567, while 1 and 4 give 1,234,567. The digits stay the same in every answer, and only
  // the commas move.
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
