/*
 * Makes the subtraction questions, from column exercises to word problems. Most pass a pair of
 * numbers and a sentence of advice to take, which works out the difference, adds a check by
 * addition and calls calc. The two fill-in questions about zero call calc directly. Pairs come
 * from difference when the borrowing matters, and otherwise from ranges that don't overlap,
 * because take expects the larger number first.
 */
import { grouped } from '../../../../classes/kit/numbers'
import type { RandomInt } from '../../../../common/random'
import type { Pair } from '../../../../common/text'
import type { Section } from '../sections'
import { asked, type Calc, difference, equation } from './columns'

/** A subtraction with its check, after a sentence that says how or why to subtract. */
function take(calc: Calc, section: Section, ref: string, [a, b]: readonly [number, number], q: Pair, [hi, en]: Pair) {
  const working = `${grouped(a)} − ${grouped(b)} = ${grouped(a - b)}`
  calc(section, ref, q, a - b, [
    `${hi} ${working}। जाँच: ${equation([b, a - b])}।`,
    `${en} ${working}. Check: ${equation([b, a - b])}.`,
  ])
}

/** How the ones borrow. The tens may be 0, and then the borrowing starts further left. */
function borrowing([a, b]: readonly [number, number]): Pair {
  // Meant for pairs whose upper ones digit is the smaller one, as difference gives them when
  // borrowing. With 3 above 7 the working is 13 − 7 = 6.
  const [above, below] = [a % 10, b % 10]
  const working = `${above + 10} − ${below} = ${above + 10 - below}`
  return [
    `इकाई के स्तंभ में ${above} में से ${below} नहीं घटा सकते, इसलिए बाईं ओर से उधार लें: ${working}।`,
    `In the ones column, you cannot take ${below} from ${above}, so borrow from the left: ${working}.`,
  ]
}

export function subtractions(r: RandomInt, calc: Calc) {
  const shown = ([a, b]: readonly [number, number]) => `${grouped(a)} − ${grouped(b)}`
  const plain = difference(r, 6, false)
  take(
    calc,
    '4.5',
    '1(d)',
    plain,
    [`बिना उधार लिए घटाएँ: ${shown(plain)}।`, `Subtract without borrowing: ${shown(plain)}.`],
    ['हर स्तंभ में ऊपर के अंक में से नीचे का अंक घटाएँ:', 'In each column, take the lower digit from the upper one:'],
  )
  const borrowed = difference(r, 6, true)
  take(
    calc,
    '4.6',
    '1(d)',
    borrowed,
    [`ज़रूरत हो तो उधार लेकर घटाएँ: ${shown(borrowed)}।`, `Subtract, regrouping as needed: ${shown(borrowed)}.`],
    borrowing(borrowed),
  )
  // The first number ends in three zeros and the second in 101 to 989, so the thousands always
  // have to lend. In 64000 − 21432, 64 thousands become 63 thousands and 1000: 1000 − 432 = 568
  // and 63 − 21 = 42, together 42568.
  const fromThousands = [1000 * r(64, 99), 1000 * r(21, 48) + r(101, 989)] as const
  take(
    calc,
    '4.6',
    '2(a)',
    fromThousands,
    [`स्तंभों में लिखकर घटाएँ: ${shown(fromThousands)}।`, `Arrange in columns and subtract: ${shown(fromThousands)}.`],
    ['शून्य वाले स्थानों के लिए हज़ार के स्थान से उधार लें:', 'Borrow from the thousands for the places with a zero:'],
  )
  // The question names the smaller number first, so the pupil has to find the order. take still
  // gets the pair with the larger number in front.
  const pair = difference(r, 6, true)
  const [more, less] = pair.map(grouped)
  take(
    calc,
    '4.6',
    '3(d)',
    pair,
    [`${less} और ${more} का अंतर ज्ञात करें।`, `Find the difference between ${less} and ${more}.`],
    ['बड़ी संख्या में से छोटी संख्या घटाएँ:', 'Take the smaller number from the larger:'],
  )

  const all = r(26000, 86000)
  const itself = grouped(all)
  calc('4.7', '2', asked(`${itself} − □ = 0`), all, [
    `किसी संख्या में से वही संख्या घटाने पर 0 बचता है: ${itself} − ${itself} = 0।`,
    `A number minus itself gives 0: ${itself} − ${itself} = 0.`,
  ])
  // The answer is 0 here, so calc must be able to offer wrong answers without going below zero.
  const unchanged = grouped(r(24000, 96000))
  calc('4.7', '5', asked(`${unchanged} − □ = ${unchanged}`), 0, [
    `0 घटाने से संख्या नहीं बदलती: ${unchanged} − 0 = ${unchanged}।`,
    `Subtracting 0 leaves a number unchanged: ${unchanged} − 0 = ${unchanged}.`,
  ])
}

export function subtractionProblems(r: RandomInt, calc: Calc) {
  // Spending stays at least 4000 below the salary, so the savings are positive.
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
    ['कमाई में से खर्च घटाएँ:', 'Subtract what she spends from what she earns:'],
  )
  // This year's range starts above the end of last year's. The question tells the years in order,
  // but the pair is turned round for take.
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
    ['इस साल की संख्या में से पिछले साल की संख्या घटाएँ:', 'Subtract last year’s visitors from this year’s:'],
  )
  // The known number is at most 245000, which leaves at least 55000 for the other.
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
    ['योग में से दी गई संख्या घटाएँ:', 'Subtract the given number from the sum:'],
  )
  // The selling price is the cost plus a drawn profit, so there is never a loss, which two
  // independent prices could not promise.
  const bought = r(35000, 82500)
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
    ['बेचने की कीमत में से खरीदने की कीमत घटाएँ:', 'Subtract what the shop paid from what it got:'],
  )
}
