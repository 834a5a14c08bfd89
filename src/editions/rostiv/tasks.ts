/*
 * Registers written tasks for the lessons of the book, each with 320 variants. A task turns the
 * variant number n into its quantities by plain arithmetic, so the same n always gives the same
 * question and solution. Many tasks split n into a remainder and a quotient, which changes one
 * quantity quickly and the other slowly. The two drawing tasks share squaresOf and centimetresOf
 * with their figures, so that picture and text show the same sides. addTasks has to run for any of
 * this to be registered.
 */
import type { Task } from '../../classes/kit/activities'
import { figure, line, text } from '../../classes/kit/draw'
import { grid } from '../../classes/kit/drawings/tasks'
import { clock, grouped } from '../../classes/kit/numbers'
import type { ActivityType } from '../../common/activity'
import type { Figure, FigureShape } from '../../common/figure'
import { placeOf } from './book'
import { expanded, hundredths } from './numbers'
import { addWritten } from './written'

/**
 * The two sides that a task about a rectangle gives, in squares: at most 17 wide and 11 high, so that a page has them.
 * After nine heights the widths go on, then all begin again.
 */
function squaresOf(n: number) {
  // Each row has eight widths for one height. For n = 75 the row is 9, so the height is back at 3
  // and the width is 2 + 3 + 8 = 13. The sizes repeat after 8 × 9 × 2 = 144 variants.
  const row = Math.floor(n / 8)
  return [2 + (n % 8) + 8 * (Math.floor(row / 9) % 2), 3 + (row % 9)] as const
}
/**
 * The first side runs from 12 to 31, and the second grows by 1 after every twenty variants: n = 45
 * gives 17 and 5. No two variants have the same two values in the same order.
 */
const centimetresOf = (n: number) => [12 + (n % 20), 3 + Math.floor(n / 20)] as const

/** Written work of the book's lessons, the same at every level. */
const tasks: readonly (readonly [lesson: number, slug: string, ActivityType, make: (n: number) => Task])[] = [
  [
    2,
    'large-numbers',
    'calculate',
    n => {
      // n = 1 gives 103127. From n = 288 on the number has seven digits (1000576), so grouped and
      // expanded must cope with millions too.
      const a = 100000 + 3127 * n
      return {
        question: [`${grouped(a)} को विस्तारित रूप में लिखें।`, `Write ${grouped(a)} in expanded form.`],
        solution: [
          `अंकों के स्थानमान जोड़ें: ${grouped(a)} = ${expanded(a)}।`,
          `Add the place values of the digits: ${grouped(a)} = ${expanded(a)}.`,
        ],
      }
    },
  ],
  [
    4,
    'add-subtract',
    'word',
    n => {
      // All three amounts grow with n, so the result is 1678 + n and never falls below zero. For n
      // = 10: 1660 + 110 = 1770, and 1770 − 82 = 1688.
      const [start, received, lent] = [1650 + n, 100 + n, 72 + n]
      const all = start + received
      return {
        question: [
          `एक पुस्तकालय में ${start} किताबें हैं। ${received} नई किताबें आती हैं और ${lent} किताबें पढ़ने के लिए दी जाती हैं। अब पुस्तकालय में कितनी किताबें हैं?`,
          `A library has ${start} books. It receives ${received} new books and lends ${lent}. How many books are left in the library?`,
        ],
        solution: [
          `पहले नई किताबें जोड़ें: ${start} + ${received} = ${all}। फिर दी गई किताबें घटाएँ: ${all} − ${lent} = ${all - lent}।`,
          `Add the new books first: ${start} + ${received} = ${all}. Then subtract the books lent: ${all} − ${lent} = ${all - lent}.`,
        ],
      }
    },
  ],
  [
    5,
    'multiply',
    'word',
    n => {
      // The remainder gives 11 to 28 boxes, and the quotient raises the contents after every 18
      // variants. For n = 40 there are 15 boxes of 14, together 210.
      const [boxes, size] = [11 + (n % 18), 12 + Math.floor(n / 18)]
      return {
        question: [
          `${boxes} डिब्बे हैं और हर डिब्बे में ${size} पेंसिलें हैं। गुणा करके पता करें कि कुल कितनी पेंसिलें हैं।`,
          `There are ${boxes} boxes with ${size} pencils in each. Find the total number of pencils by multiplication.`,
        ],
        solution: [
          `कुल पेंसिलें: ${boxes} × ${size} = ${boxes * size}।`,
          `Pencils in all: ${boxes} × ${size} = ${boxes * size}.`,
        ],
      }
    },
  ],
  [
    6,
    'divide',
    'word',
    n => {
      // There are at least 3 trays, so the fixed 2 mangoes left over are always fewer than the
      // trays and form a true remainder. Fewer trays would break the solution. For n = 10, 6 trays
      // of 11 and 2 more make 68.
      const [trays, share] = [3 + (n % 7), 10 + Math.floor(n / 7)]
      const total = trays * share + 2
      return {
        question: [
          `${total} आम ${trays} टोकरियों में बराबर रखने हैं। हर टोकरी में कितने आम आएँगे और कितने बचेंगे?`,
          `Share ${total} mangoes equally among ${trays} trays. How many mangoes does each tray get, and how many are left?`,
        ],
        solution: [
          `${total} = ${trays} × ${share} + 2। हर टोकरी में ${share} आम आएँगे और 2 आम बचेंगे।`,
          `${total} = ${trays} × ${share} + 2. Each tray gets ${share} mangoes, and 2 are left.`,
        ],
      }
    },
  ],
  [
    8,
    'fraction',
    'word',
    n => {
      const [parts, part] = [3 + (n % 7), 2 + Math.floor(n / 7)]
      // Built as a multiple of parts, so the fraction is a whole number of beads. For n = 10, one
      // sixth of 18 is 3, and 15 are not yellow.
      const total = parts * part
      return {
        question: [
          `${total} मोतियों में से 1/${parts} पीले हैं। पीले मोती कितने हैं? बाकी मोती कितने हैं?`,
          `Of ${total} beads, 1/${parts} are yellow. How many beads are yellow? How many are not?`,
        ],
        solution: [
          `पीले मोती: ${total} ÷ ${parts} = ${part}। बाकी मोती: ${total} − ${part} = ${total - part}।`,
          `Yellow beads: ${total} ÷ ${parts} = ${part}. Other beads: ${total} − ${part} = ${total - part}.`,
        ],
      }
    },
  ],
  [
    10,
    'time',
    'word',
    n => {
      const at = (minutes: number) => clock(Math.floor(minutes / 60), minutes % 60)
      // Minutes since midnight: practice starts n minutes after 8:00 and lasts 17 to 63 minutes.
      // Up to n = 320 it ends well before midnight, so at needs no wrap to the next day. For n =
      // 50 it runs from 530 to 550, that is from 8:50 to 9:10.
      const [start, length] = [480 + n, 17 + (n % 47)]
      const [from, to] = [at(start), at(start + length)]
      return {
        question: [
          `खेल का अभ्यास ${from} बजे शुरू होता है और ${length} मिनट चलता है। वह कितने बजे समाप्त होगा? समय 24 घंटे वाली घड़ी के अनुसार लिखें।`,
          `In 24-hour time, sports practice starts at ${from} and lasts ${length} minutes. At what time does it finish?`,
        ],
        solution: [
          `${from} से ${length} मिनट आगे गिनें। अभ्यास ${to} बजे समाप्त होगा।`,
          `Count ${length} minutes forward from ${from}. The practice finishes at ${to}.`,
        ],
      }
    },
  ],
  [
    11,
    'measuring',
    'word',
    n => {
      // At n = 320 this is 470, far below the 2000 millilitres in the jug, so the amount left
      // stays positive.
      const ml = 150 + n
      return {
        question: [
          `2 लीटर के भरे हुए जग से ${ml} मिलीलीटर पानी निकाला गया। जग में कितने मिलीलीटर पानी बचा?`,
          `A full jug holds 2 litres of water. You pour out ${ml} millilitres. How many millilitres are left?`,
        ],
        solution: [
          `2 लीटर = 2000 मिलीलीटर। बचा हुआ पानी: 2000 − ${ml} = ${2000 - ml} मिलीलीटर।`,
          `2 litres = 2000 millilitres. Water left: 2000 − ${ml} = ${2000 - ml} millilitres.`,
        ],
      }
    },
  ],
  [
    12,
    'money',
    'word',
    n => {
      // Counting in whole paise keeps the subtraction free of decimal rounding errors. For n = 50
      // the price is 2400 and the change 10000 − 2400 = 7600. The price stays under ₹100 up to n =
      // 320, where it is 4290.
      const paise = 2050 + 7 * n
      const [cost, change] = [hundredths(paise), hundredths(10000 - paise)]
      return {
        question: [
          `आप ₹${cost} की एक चीज़ खरीदते हैं और ₹100 देते हैं। आपको कितने रुपये वापस मिलेंगे?`,
          `You buy an item for ₹${cost} and pay ₹100. How much change do you get?`,
        ],
        solution: [`वापस मिलेंगे: ₹100.00 − ₹${cost} = ₹${change}।`, `The change is ₹100.00 − ₹${cost} = ₹${change}.`],
      }
    },
  ],
  [
    13,
    'symmetry',
    'draw',
    n => {
      // Width and height can be equal, as for n = 1 with 3 and 3. The solution must then count the
      // diagonals as well, which gives 4 lines of symmetry in place of 2.
      const [width, height] = squaresOf(n)
      return {
        room: [width, height, 'squared'],
        question: [
          `चौकोर खानों वाले कागज़ पर ${width} खाने चौड़ा और ${height} खाने ऊँचा आयत बनाएँ। उसकी सभी सममिति रेखाएँ दिखाएँ।`,
          `On squared paper, draw a rectangle ${width} squares wide and ${height} squares high. Mark every line of symmetry.`,
        ],
        solution:
          width === height
            ? [
                'यह एक वर्ग है। इसकी 4 सममिति रेखाएँ हैं: बीच की खड़ी रेखा, बीच की पड़ी रेखा और दोनों विकर्ण।',
                'It is a square. It has 4 lines of symmetry: the vertical and horizontal lines through its centre and both diagonals.',
              ]
            : [
                'इसकी 2 सममिति रेखाएँ हैं: बीच की खड़ी रेखा और बीच की पड़ी रेखा। विकर्ण पर मोड़ने से दोनों भाग एक-दूसरे को नहीं ढकते।',
                'It has 2 lines of symmetry: the vertical and horizontal lines through its centre. Folded along a diagonal, the two parts do not match.',
              ],
      }
    },
  ],
  [
    14,
    'perimeter',
    'draw',
    n => {
      const [a, b] = centimetresOf(n)
      // For n = 45 the sides are 17 and 5, so the perimeter is 44. The solution writes out all
      // four sides to show where the doubling comes from.
      const perimeter = 2 * (a + b)
      return {
        question: [
          `${a} सेमी और ${b} सेमी भुजाओं वाले आयत का कच्चा चित्र बनाएँ और उसका परिमाप निकालें।`,
          `Sketch a rectangle with sides ${a} cm and ${b} cm and calculate its perimeter.`,
        ],
        solution: [
          `परिमाप = ${a} + ${b} + ${a} + ${b} = ${perimeter} सेमी।`,
          `Perimeter = ${a} + ${b} + ${a} + ${b} = ${perimeter} cm.`,
        ],
      }
    },
  ],
  [
    15,
    'pattern',
    'reasoning',
    n => {
      // The step cycles from 2 to 9, so it is never 0 and the sequence always rises. For n = 10 it
      // starts at 13 with step 4: 17 and 21 are shown, 25 and 29 are asked for.
      const [a, step] = [3 + n, 2 + (n % 8)]
      const [b, c, d, e] = [1, 2, 3, 4].map(times => a + times * step)
      return {
        question: [
          `${a}, ${b}, ${c}, … में हर बार एक ही संख्या जोड़ी गई है। अगली दो संख्याएँ लिखें और नियम बताएँ।`,
          `In ${a}, ${b}, ${c}, … the same number is added each time. Write the next two numbers and explain the rule.`,
        ],
        solution: [
          `नियम: हर बार ${step} जोड़ें। ${c} + ${step} = ${d} और ${d} + ${step} = ${e}।`,
          `The rule is to add ${step} each time. So ${c} + ${step} = ${d} and ${d} + ${step} = ${e}.`,
        ],
      }
    },
  ],
  [
    16,
    'data',
    'data',
    n => {
      // For n = 50 the votes are 20, 16 and 13, together 49. The different divisors make the three
      // counts change at different rates.
      const [a, b, c] = [10 + (n % 20), 14 + Math.floor(n / 20), 8 + (n % 9)]
      return {
        room: [8, 2],
        question: [
          `बच्चों ने अपने पसंदीदा खेल के लिए मत दिए: खो-खो को ${a}, कबड्डी को ${b} और क्रिकेट को ${c}। इन मतों की तालिका बनाएँ। कुल कितने बच्चों ने मत दिए?`,
          `Pupils vote for their favourite game: kho-kho gets ${a} votes, kabaddi ${b} and cricket ${c}. Make a table of the votes. How many pupils voted?`,
        ],
        solution: [
          `तालिका में हर खेल के आगे उसके मत लिखें: खो-खो ${a}, कबड्डी ${b}, क्रिकेट ${c}। कुल: ${a} + ${b} + ${c} = ${a + b + c} बच्चे।`,
          `Write the votes beside each game: kho-kho ${a}, kabaddi ${b}, cricket ${c}. The total is ${a} + ${b} + ${c} = ${a + b + c} pupils.`,
        ],
      }
    },
  ],
]

/** Where the child draws. */
const [left, top] = [54, 18]

/** The given width and height, each by itself at the edge of that place. */
function givenSides([width, height]: readonly [number, number], scale: number, unit = ''): FigureShape[] {
  const [right, bottom] = [left + width * scale, top + height * scale]
  // The label's start moves left by 6 units per character, so that longer text keeps clear of the
  // vertical line: "11" starts at 54 − 13 − 12 = 29 and "5 cm" at 17.
  const beside = `${height}${unit}`
  return [
    line(left, top - 8, right, top - 8),
    text(right + 5, top - 4, `${width}${unit}`),
    line(left - 8, top, left - 8, bottom),
    text(left - 13 - 6 * beside.length, (top + bottom) / 2 + 4, beside),
  ]
}

/**
 * The grid has 18 by 11 squares, enough for the largest rectangle of squaresOf, 17 by 11. The 10
 * given to grid and to givenSides has to stay the same, or the side lines would not match the
 * squares.
 */
const squaredPaper = (n: number): Figure =>
  figure(
    'खाली चौकोर खाने, जिनके किनारों पर दी गई चौड़ाई और ऊँचाई है। आयत स्वयं बनाएँ।',
    'Empty squares with the given width and height at their edges. Draw the rectangle yourself.',
    [...grid(left, top, 18, 11, 10), ...givenSides(squaresOf(n), 10)],
  )

/**
 * The smaller of the two scales is used for both sides, so they fit into 190 by 100 units and keep
 * their true proportion. For 17 and 5 cm the width decides: 190 / 17 is about 11.2, and the height
 * becomes about 56.
 */
function lengths(n: number): Figure {
  const [a, b] = centimetresOf(n)
  return figure(
    'दी गई दो भुजाएँ अलग-अलग। आयत स्वयं बनाएँ।',
    'The two given sides, apart from each other. Draw the rectangle yourself.',
    givenSides([a, b], Math.min(190 / a, 100 / b), ' cm'),
  )
}

/**
 * make is passed on directly and reads only n, so a level would change nothing. The figures are
 * registered under ids from the same idOf as the tasks, so a renamed slug must change in both
 * places. Without MathFigures only the figures are skipped.
 */
export function addTasks(): void {
  const idOf = (slug: string) => `rv4-written-${slug}`
  for (const [lesson, slug, type, make] of tasks) addWritten([idOf(slug), type, placeOf(lesson), 320], make)
  globalThis.MathFigures?.register(idOf('symmetry'), squaredPaper)
  globalThis.MathFigures?.register(idOf('perimeter'), lengths)
}
