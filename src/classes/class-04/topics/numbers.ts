/*
 * Makes the whole-number exercises: place value, multiplication, division, parity, patterns,
 * common multiples and large sums. The exercises written out here draw the parts or the answer
 * first and compute the printed numbers from them, which keeps divisions exact and differences
 * positive. Patterns and two-digit products are passed on to shared helpers. Question, answer,
 * wrong answers and working share the same variables, so a changed range has to suit all of them,
 * in Hindi and English alike.
 */
import { pick } from '../../../common/random'
import { counted } from '../../../common/text'
import { multiplyTwo, sequence } from '../../kit/calculating'
import { nquiz, numberQuiz } from '../../kit/frames/junior'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import { plus } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

/** Two numbers and the first number that is in both of their tables. */
const sharedMultiples = [
  [2, 3, 6],
  [3, 4, 12],
  [4, 6, 12],
  [3, 5, 15],
  [4, 5, 20],
  [6, 8, 24],
]

/**
 * Lists a times table from the number itself up to last, so 4 and 12 give "4, 8, 12". last must be
 * a multiple of number; otherwise the list would stop short of it.
 */
const multiples = (number: number, last: number) =>
  Array.from({ length: last / number }, (_, place) => number * (place + 1)).join(', ')

export const place: Topic = {
  id: 'g4-place',
  name: ['हज़ार का अंक', 'The thousands digit'],
  rule: ['1 हज़ार = 10 सैकड़े = 1000 इकाइयाँ', '1 thousand = 10 hundreds = 1000 ones'],
  tip: [
    'चार अंकों की संख्या में बाईं ओर से पहला अंक हज़ार का अंक होता है।',
    'In a four-digit number, the first digit from the left is the thousands digit.',
  ],
  make(r) {
    const k = r(1, 9)
    // Starts at 1, unlike the tens and ones. The number therefore never equals its thousands
    // value, and n remains a wrong answer below.
    const h = r(1, 9)
    const t = r(0, 9)
    const u = r(0, 9)
    const thousands = 1000 * k
    const n = thousands + 100 * h + 10 * t + u
    // A zero in the tens is left out of the sum, while the hundreds need no such test. With k = 4,
    // h = 3 and t = 0 the text goes straight from 100 × 3 to the ones.
    const expanded = `${n} = 1000 × ${k} + 100 × ${h}${t ? ` + 10 × ${t}` : ''}${plus(u)}`
    // For 4325 the answer is 4000. The wrong answers are 400, the digit valued as hundreds; 4, the
    // bare digit; and 4325, the whole number.
    return numberQuiz(
      [
        `एक गोदाम के रजिस्टर में ${n} चीज़ें दर्ज हैं। इस संख्या में हज़ार के अंक का स्थानीय मान क्या है?`,
        `A warehouse log shows ${n} items. What is the place value of the thousands digit?`,
      ],
      thousands,
      [100 * k, k, n],
      [
        `संख्या का विस्तारित रूप लिखें: ${expanded}। हज़ार के अंक का स्थानीय मान 1000 × ${k} = ${thousands} है।`,
        `Write the number in parts: ${expanded}. The thousands digit is worth 1000 × ${k} = ${thousands}.`,
      ],
    )
  },
}

export const splitProduct: Topic = {
  id: 'g4-split-product',
  name: ['तोड़कर गुणा करें', 'Split and multiply'],
  rule: ['संख्या × (दहाई + इकाई) = संख्या × दहाई + संख्या × इकाई', 'Number × (tens + ones) = number × tens + number × ones'],
  tip: [
    'दो अंकों की संख्या को दो भागों में तोड़ें, हर भाग से गुणा करें और फिर जोड़ें।',
    'Split the two-digit number, multiply each part, then add.',
  ],
  make(r) {
    const rows = r(3, 9)
    const tens = 10 * r(1, 4)
    // From 1 to 8, so there is always a ones part to multiply and the split is never trivial.
    const ones = r(1, 8)
    const each = tens + ones
    const total = rows * each
    // With 6 coaches of 34 seats this reads 6 × 34 = 6 × 30 + 6 × 4 = 180 + 24 = 204.
    const working = `${rows} × ${each} = ${rows} × ${tens} + ${rows} × ${ones} = ${rows * tens} + ${rows * ones} = ${total}`
    // In that example the wrong answers are 184, where the ones are added without being
    // multiplied; 210, one seat too many in each coach; and 180, where the ones are forgotten.
    return numberQuiz(
      [
        `एक रेलगाड़ी में ${rows} डिब्बे हैं। हर डिब्बे में ${each} सीटें हैं। कुल कितनी सीटें हैं?`,
        `There are ${rows} train coaches with ${each} seats each. Count in groups of ${each}. How many seats are there?`,
      ],
      total,
      [rows * tens + ones, total + rows, rows * tens],
      [`${each} को ${tens} + ${ones} लिखें। ${working}।`, `Write ${each} as ${tens} + ${ones}. So ${working}.`],
    )
  },
}

export const remainder: Topic = {
  id: 'g4-remainder',
  name: ['बची हुई बोतलें', 'Bottles left over'],
  rule: [
    'कुल = भाजक × भागफल + शेषफल। शेषफल हमेशा भाजक से छोटा होता है।',
    'Total = divisor × quotient + remainder. The remainder is always less than the divisor.',
  ],
  tip: [
    'जितने पूरे समूह बन सकें, उतने बनाएँ; जो बचता है, वही शेषफल है।',
    'Make as many full groups as you can; what is left is the remainder.',
  ],
  make(r) {
    const size = r(3, 9)
    const groups = r(3, 9)
    // Kept from 1 to size - 1: some bottles are always left, and they can never fill another pack.
    // If it reached size, the true remainder would be 0 and the answer wrong.
    const rem = r(1, size - 1)
    const packed = size * groups
    // Works backwards from the result. Packs of 7, 5 full packs and 3 left over give 35 + 3 = 38
    // bottles.
    const total = packed + rem
    return numberQuiz(
      [
        `${total} बोतलें पैकेटों में रखनी हैं। हर पैकेट में ${size} बोतलें आती हैं। जितने पैकेट पूरे भर सकें, उतने भरें। कितनी बोतलें बचेंगी?`,
        `Put ${total} bottles into packs of ${size}. How many bottles will be left outside the full packs?`,
      ],
      rem,
      [groups, size, rem - 1, rem + 1],
      [
        `${groups} पूरे पैकेटों में ${size} × ${groups} = ${packed} बोतलें आती हैं। बची हुई बोतलें: ${total} − ${packed} = ${rem}।`,
        `The ${groups} full packs hold ${size} × ${groups} = ${packed} bottles. Left outside: ${total} − ${packed} = ${rem}.`,
      ],
    )
  },
}

export const odd: Topic = {
  id: 'g4-odd',
  name: ['सम या विषम?', 'Odd or even?'],
  rule: [
    'चीज़ों की संख्या सम हो, तो सबकी जोड़ी बन जाती है। संख्या विषम हो, तो एक चीज़ अकेली बचती है।',
    'An even number of things can all be paired. An odd number of things leaves one over.',
  ],
  tip: [
    'इकाई का अंक 0, 2, 4, 6 या 8 हो, तो संख्या सम होती है।',
    'If the ones digit is 0, 2, 4, 6 or 8, the number is even.',
  ],
  make(r) {
    const half = r(8, 190)
    // A coin toss that also serves as the number to add: 0 asks for the even number, 1 for the odd
    // one.
    const odd = r(0, 1)
    const a = 2 * half
    const answer = a + odd
    // All three have the opposite parity to the answer, so only one choice fits. With half 20 an
    // even answer is 40 against 41, 43 and 45, and an odd answer is 41 against 40, 42 and 44.
    const wrong = [a + 1 - odd, a + 3 - odd, a + 5 - odd]
    const [parityHi, parityEn] = odd ? ['विषम', 'odd'] : ['सम', 'even']
    // The question text names the four numbers, so the same wrong ones are handed over as the last
    // argument to keep the choices in step with it. The undefined fills the place of the unit,
    // since these are bare numbers.
    return nquiz(
      [
        `${wrong[1]}, ${answer}, ${wrong[0]} और ${wrong[2]} में से कौन-सी संख्या ${parityHi} है?`,
        `Which of ${wrong[1]}, ${answer}, ${wrong[0]} and ${wrong[2]} is ${parityEn}?`,
      ],
      answer,
      odd
        ? [
            `जोड़ियाँ बनाएँ: ${answer} = 2 × ${half} + 1। एक चीज़ अकेली बचती है, इसलिए ${answer} विषम है।`,
            `Make pairs: ${answer} = 2 × ${half} + 1. One is left over, so ${answer} is odd.`,
          ]
        : [
            `जोड़ियाँ बनाएँ: ${answer} = 2 × ${half}। सबकी जोड़ी बन जाती है, इसलिए ${answer} सम है।`,
            `Make pairs: ${answer} = 2 × ${half}. Each one has a partner, so ${answer} is even.`,
          ],
      undefined,
      wrong,
    )
  },
}

export const series: Topic = {
  id: 'g4-series',
  name: ['संख्याओं का पैटर्न', 'Number patterns'],
  rule: [
    'हर कदम पर एक ही संख्या जुड़ती है या एक ही संख्या घटती है।',
    'Every step adds the same number, or every step subtracts the same number.',
  ],
  tip: [
    'पास-पास की दो संख्याओं का अंतर निकालें और देखें कि संख्याएँ बढ़ रही हैं या घट रही हैं।',
    'Find the difference between two neighbours and see whether the numbers go up or down.',
  ],
  make(r) {
    const start = r(2010, 5999)
    // The step may be negative, which makes a falling pattern, but never 0, which would repeat one
    // number. The start of at least 2010 leaves ample room to fall: even twenty steps of -100 stay
    // above zero.
    return sequence(start, pick(r, [100, 50, 25, -25, -50, -100]))
  },
}

export const inBothTables: Topic = {
  id: 'g4-multiples',
  name: ['दो पहाड़े, एक संख्या', 'A number in both tables'],
  rule: [
    'जो संख्या दो संख्याओं के पहाड़े में आती है, वह उन दोनों का साझा गुणज है।',
    'A number that is in both times tables is a common multiple of the two numbers.',
  ],
  tip: [
    'बड़ी संख्या का पहाड़ा बोलें और देखें कि सबसे पहले कौन-सी संख्या दूसरे पहाड़े में भी आती है।',
    'Say the table of the larger number and stop at the first number that is in the other table too.',
  ],
  make(r) {
    // The third number has to be the least common multiple and not simply the product: 6 and 8
    // meet at 24, well before 48. Both tables in the working are written out up to this number, so
    // for 4 and 6 they read "4, 8, 12" and "6, 12".
    const [a, b, common] = pick(r, sharedMultiples)
    return nquiz(
      [
        `0 के बाद वह पहली संख्या कौन-सी है, जो ${a} और ${b} दोनों के पहाड़े में आती है?`,
        `After 0, what is the first number that is in both the ${a} times table and the ${b} times table?`,
      ],
      common,
      [
        `${a} का पहाड़ा: ${multiples(a, common)}। ${b} का पहाड़ा: ${multiples(b, common)}। दोनों में आने वाली पहली संख्या ${common} है।`,
        `Table of ${a}: ${multiples(a, common)}. Table of ${b}: ${multiples(b, common)}. The first number in both is ${common}.`,
      ],
    )
  },
}

export const largeTotal: Topic = {
  id: 'g4-large-total',
  name: ['हज़ारों का जोड़ और घटाव', 'Add and subtract thousands'],
  rule: [
    'कुल = पहला भाग + दूसरा भाग। एक भाग = कुल − दूसरा भाग।',
    'Total = first part + second part. One part = total − other part.',
  ],
  tip: ['पहले देखें कि कुल संख्या दी गई है या पूछी गई है।', 'First see whether the total is given or asked for.'],
  make(r) {
    const a = r(1200, 5990)
    const b = r(111, 3000)
    const total = a + b
    // Splits the second number at its hundreds for easier adding: 1234 becomes 1200 and 34. With a
    // = 2500 the working runs 2500 + 1200 + 34 = 3700 + 34 = 3734.
    const rest = b % 100
    const hundreds = b - rest
    const sum = `${a} + ${hundreds} + ${rest} = ${a + hundreds} + ${rest} = ${total}`
    const added = `${a} + ${b} = ${total}`
    // Half of the story pair: 1 gives both parts and asks for the total, 0 falls through to the
    // question that gives the total and asks for a part. When b is a round number such as 300, the
    // rest is 0 and the plain sum replaces the split.
    if (r(0, 1))
      return nquiz(
        [
          `एक जंगल में ${a} पेड़ हैं और दूसरे जंगल में ${b} पेड़ हैं। दोनों में कुल कितने पेड़ हैं?`,
          `One forest has ${a} trees and another has ${b} trees. How many trees are there in total?`,
        ],
        total,
        rest
          ? [`${b} को ${hundreds} और ${rest} में तोड़ें। ${sum}।`, `Split ${b} into ${hundreds} and ${rest}. So ${sum}.`]
          : [`${b} में केवल पूरे सैकड़े हैं: ${added}।`, `${b} has only full hundreds: ${added}.`],
      )
    // The first number becomes the answer here. Since the total was made by adding b to it, the
    // subtraction gives at least 1200, and the same sum serves as the check.
    return nquiz(
      [
        `एक नर्सरी में ${total} पौधे हैं। इनमें से ${b} पौधे नीम के हैं। दूसरे पेड़ों के कितने पौधे हैं?`,
        `A nursery has ${total} saplings. Of these, ${b} are neem. How many are of other kinds?`,
      ],
      a,
      [`${total} − ${b} = ${a}। जाँचें: ${added}।`, `${total} − ${b} = ${a}. Check: ${added}.`],
    )
  },
}

export const transport: Topic = {
  id: 'g4-transport',
  name: ['दो अंकों की संख्याओं का गुणा', 'Multiply two-digit numbers'],
  rule: [
    'एक संख्या को दहाई और इकाई में तोड़ें। दोनों भागों को दूसरी संख्या से गुणा करें और जोड़ें।',
    'Split one number into tens and ones. Multiply both parts by the other number and add.',
  ],
  tip: ['पहले दहाई वाले भाग से गुणा करें और इकाई वाला भाग न भूलें।', 'Multiply by the tens first and do not forget the ones.'],
  make: r => multiplyTwo(r, 38),
}

export const expanded: Topic = {
  id: 'c4-expanded',
  name: ['हज़ार, सैकड़े, दहाई, इकाई', 'Thousands, hundreds, tens, ones'],
  rule: ['संख्या अपने सब अंकों के स्थानीय मानों का योग है।', 'A number is the sum of the place values of its digits.'],
  tip: startWithGivens,
  make(r) {
    // Only the thousands digit must not be 0, which keeps the number at four digits. The others
    // may be 0, as in 5 thousands, 0 hundreds, 7 tens and 3 ones, which make 5073.
    const [a, b, c, d] = [r(1, 9), r(0, 9), r(0, 9), r(0, 9)]
    const [thousands, hundreds, tens] = [1000 * a, 100 * b, 10 * c]
    const number = thousands + hundreds + tens + d
    // Zero places are written out too, as in 0 × 100 = 0, so the child sees why the digit 0 stands
    // in the number. The ones need no multiplication and first appear in the sum.
    const values = `${a} × 1000 = ${thousands}; ${b} × 100 = ${hundreds}; ${c} × 10 = ${tens}`
    const sum = `${thousands} + ${hundreds} + ${tens} + ${d} = ${number}`
    return numberFound(
      [
        `${a} हज़ार + ${counted(b, 'सैकड़ा', 'सैकड़े')} + ${c} दहाई + ${d} इकाई = ?`,
        `${a} thousands + ${b} hundreds + ${c} tens + ${d} ones = ?`,
      ],
      number,
      [`${values}। ${sum}`, `${values}. ${sum}`],
    )
  },
}

export const sharing: Topic = {
  id: 'c4-sharing',
  name: ['बराबर कतारों में पौधे', 'Saplings in equal rows'],
  rule: ['एक कतार के पौधे = कुल पौधे ÷ कतारों की संख्या', 'Saplings in a row = all saplings ÷ number of rows'],
  tip: startWithGivens,
  make(r) {
    const rows = r(3, 12)
    const each = r(11, 49)
    // Computed from the answer so that the rows come out equal: 8 rows of 23 make 184, and 184 ÷ 8
    // is 23 again.
    const total = rows * each
    return numberFound(
      [
        `${total} पौधे ${rows} बराबर कतारों में लगाए गए। हर कतार में कितने पौधे हैं?`,
        `You plant ${total} saplings in ${rows} equal rows. How many saplings are in each row?`,
      ],
      each,
      [
        `कुल पौधों को कतारों की संख्या से भाग दें: ${total} ÷ ${rows} = ${each}। जाँच: ${rows} × ${each} = ${total}।`,
        `Divide the number of saplings by the number of rows: ${total} ÷ ${rows} = ${each}. Check: ${rows} × ${each} = ${total}.`,
      ],
    )
  },
}

export const wildlifeCompare: Topic = {
  id: 'c4-wildlife-compare',
  name: ['अभयारण्य के जानवर', 'Animals of a sanctuary'],
  rule: ['कितने ज़्यादा = बड़ी संख्या − छोटी संख्या', 'How many more = larger number − smaller number'],
  tip: startWithGivens,
  make(r) {
    const nilgai = r(100, 900)
    // The difference is the answer and is at least 10, so the deer always outnumber the nilgai, as
    // the fixed wording says. With 450 nilgai and 37 more there are 487 deer; the largest possible
    // count is 900 + 99 = 999, still three digits.
    const more = r(10, 99)
    const deer = nilgai + more
    return numberFound(
      [
        `एक अभयारण्य में ${deer} हिरण और ${nilgai} नीलगायें हैं। हिरण नीलगायों से कितने ज़्यादा हैं?`,
        `A sanctuary has ${deer} deer and ${nilgai} nilgai. How many more deer than nilgai are there?`,
      ],
      more,
      [
        `बड़ी संख्या में से छोटी संख्या घटाएँ: ${deer} − ${nilgai} = ${more}।`,
        `Subtract the smaller number from the larger one: ${deer} − ${nilgai} = ${more}.`,
      ],
    )
  },
}
