/*
 * Makes the mixed puzzles that close the lesson. Numbers come from the shared stream r, while
 * remainders of v decide which kind of answer is right: whether it is among the numbers offered,
 * whether a claim is true and which colony gave more. Because the same remainder often steers both
 * the question and its answer, the two must be changed together.
 */
import { ofSeveral } from '../../../../classes/kit/calculating'
import { grouped } from '../../../../classes/kit/numbers'
import type { Pair } from '../../../../common/text'
import { roundedTo } from '../../numbers'
import { list } from '../choices'
import type { AddExercise } from '../lesson'
import { type Draw, numberFrom, scrambled } from './digits'

/**
 * Joins a verdict with a value, so a choice is right only if both parts are. Two choices with the
 * same verdict must therefore carry different numbers.
 */
const claimed = (isTrue: boolean, n: number): Pair => [
  `${isTrue ? 'सही।' : 'गलत।'} परिणाम ${grouped(n)} है।`,
  `${isTrue ? 'True.' : 'False.'} The result is ${grouped(n)}.`,
]

export function puzzles(v: number, add: AddExercise, { r, big, numeric }: Draw) {
  const more = r(4, 7)
  // Stays below more, so the difference is always positive.
  const fewer = r(2, more - 1)
  // One less than a power of ten is the largest number with that many digits. For 5 and 3 digits
  // this gives 99999 − 999 = 99000, and near then gets a step of 100.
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
    [`दोनों संख्याओं का अंतर निकालें: ${gap}।`, `Find the difference of the two numbers: ${gap}.`],
    10 ** (fewer - 1),
  )

  const millions = r(1, 9)
  const count = 1000 * millions
  const [countedHi, countedEn] = ofSeveral(
    ['1 मिलियन में 1,000 हज़ार होते हैं।', '1 million is 1,000 thousands.'],
    millions,
    `${millions} × 1,000 = ${grouped(count)}`,
  )
  const none: Pair = ['इनमें से कोई नहीं', 'None of these']
  // In every third variant the right count is left out and “None of these” becomes the answer.
  const isListed = v % 3 > 0
  // Whichever of the two is not the answer must not leave a second right choice. For 4 million, a
  // listed answer gives 4000 against 4010, 3990 and “None of these”; otherwise “None of these”
  // stands against 4010, 3990 and 4100.
  const [right, lastWrong] = isListed ? [grouped(count), none] : [none, grouped(count + 100)]
  add(
    'Puzzle Bag',
    '2',
    [`${millions} मिलियन में कितने हज़ार होते हैं?`, `How many thousands are in ${millions} million?`],
    right,
    [grouped(count + 10), grouped(count - 10), lastWrong],
    [
      `${countedHi}${isListed ? '' : ' यह विकल्पों में नहीं है।'}`,
      `${countedEn}${isListed ? '' : ' That is not among the choices.'}`,
    ],
  )

  const length = r(4, 7)
  const ending = r(0, 9)
  // The smallest number of this length ends in 0, so adding the wanted digit gives the smallest
  // with that ending: 10000 + 7 = 10007. Its neighbours, 10006 and 10008, add up to 20014, twice
  // the number itself.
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

  // Even variants make a true claim. The question below adds v % 2 to n, which is 0 exactly when
  // this is true. The rounding claim further down uses the same flag.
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

  // These limits keep the rounded value between 20000 and 90000, so taking 10000 away for a wrong
  // choice still leaves a positive five-digit number.
  const m = r(15000, 94999)
  const rounded = roundedTo(m, 10000)
  const claim = rounded + (isTrue ? 0 : 10000)
  // The thousands digit alone decides the direction: 47312 gives 47, then 7, so it rounds up to
  // 50000.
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
  // Draws again until the two lower digits differ. This comes to an end because first is at least
  // 5, which leaves five or more values to choose from.
  while (third === second) third = r(0, first - 1)
  const falling = [first, Math.max(second, third), Math.min(second, third)]
  const digits = list(scrambled(falling, r))
  const [a, b, c] = falling
  // With a > b > c the first arrangement is the greatest, and the others follow in falling order,
  // all different. For 8, 5 and 2 they are 88852, 88825, 88582 and 85882.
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
      `Put the greatest digit, ${a}, in the first three places, then the other two in falling order: ${answer}.`,
    ],
  )

  const ofA = r(320000, 560000)
  // The gap is at least 200, so the amounts are never equal and that choice stays wrong. Odd
  // variants make B the larger amount, and the choice of generous below has to follow the same
  // parity.
  const ofB = ofA + (v % 2 ? 1 : -1) * r(200, 75000)
  const colony = (letter: string): Pair => [`कॉलोनी ${letter}`, `Colony ${letter}`]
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
      `${compared}, इसलिए कॉलोनी ${generous} ने ज़्यादा राशि दी। नंबर केवल भाग (a) के मिलेंगे। (b) के उत्तर हो सकते हैं: करुणा, मिलकर काम करना।`,
      `${compared}, so Colony ${generous} gave more. Only part (a) is scored. For (b), two possible answers are compassion and working together.`,
    ],
  )
}
