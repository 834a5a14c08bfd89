/*
 * Makes the exercises on length, weight and capacity. Amounts are kept as whole numbers of the
 * smaller unit and turned into text only at the end, so the calculations stay exact. Numbers don't
 * come from a running stream: each follows from the variant and a fixed index, so a new index
 * leaves the existing numbers alone, while reusing one ties two numbers together. Most exercises
 * pass through ask, which formats the right answer and its wrong neighbours alike; those with
 * answers in words or units call add directly.
 */
import { ofSeveral } from '../../../classes/kit/calculating'
import { plus } from '../../../classes/kit/numbers'
import { both, type Pair, say, type Text } from '../../../common/text'
import type { AddExercise, ExerciseBuilder } from './lesson'
import type { Section } from './sections'

/** Units of capacity, smallest first. */
const capacity = ['mL', 'cL', 'dL', 'L', 'daL', 'hL', 'kL']

/** A unit, its thousandth, and the names that are not it. */
const thousandths: readonly { unit: Pair; thousandth: Pair; others: readonly Pair[] }[] = [
  {
    unit: ['किलोग्राम', 'kilogram'],
    thousandth: ['ग्राम', 'gram'],
    others: [
      ['मिलीग्राम', 'milligram'],
      ['डेसीग्राम', 'decigram'],
      ['सेंटीग्राम', 'centigram'],
    ],
  },
  {
    unit: ['लीटर', 'litre'],
    thousandth: ['मिलीलीटर', 'millilitre'],
    others: [
      ['डेसीलीटर', 'decilitre'],
      ['सेंटीलीटर', 'centilitre'],
      ['डेकालीटर', 'decalitre'],
    ],
  },
  {
    unit: ['मीटर', 'metre'],
    thousandth: ['मिलीमीटर', 'millimetre'],
    others: [
      ['सेंटीमीटर', 'centimetre'],
      ['डेसीमीटर', 'decimetre'],
      ['डेकामीटर', 'decametre'],
    ],
  },
]

/**
 * Four entries, to match the remainder by 4 that picks one in puzzles. No ratio is 10, since
 * dividing or multiplying by 10 is offered there as a wrong choice.
 */
const largerUnits = [
  ['cm', 'm', 100],
  ['m', 'km', 1000],
  ['mL', 'L', 1000],
  ['cL', 'L', 100],
] as const

/** A whole number from the first on, which follows from the variant and its own index alone. */
function numberOf(v: number, index: number, first: number, span: number): number {
  // Math.imul multiplies in 32 bits and wraps around. An ordinary product could exceed what a
  // number holds exactly and lose its low bits.
  let word = (v + 1) ^ Math.imul(index + 97, 2246822519)
  word = Math.imul(word ^ (word >>> 16), 3266489917)
  // The unsigned shift comes before the remainder, because a negative word would give a result
  // below first. span is a count and not the last value: first 2 and span 18 give 2 to 19.
  return first + (((word ^ (word >>> 15)) >>> 0) % span)
}

/** So many small units in a unit that is larger by the factor: 1.005 for 1005 and 1000. */
function decimal(n: number, factor = 1): string {
  // The factor has to be a power of ten, as its number of zeros sets the width. The padding keeps
  // zeros right after the point: 5000 of 100000 gives "05000", which is trimmed to 0.05.
  const rest = String(n % factor).padStart(String(factor).length - 1, '0')
  // Trailing zeros go, and if nothing is left the point goes too: 1250 of 1000 reads 1.25, and
  // 3000 reads 3.
  const digits = factor > 1 ? rest.replace(/0+$/, '') : ''
  return `${Math.floor(n / factor)}${digits && `.${digits}`}`
}

/** 2 kg 0 g */
const inUnits = (n: number, factor: number, large: string, small: string) =>
  `${Math.floor(n / factor)} ${large} ${n % factor} ${small}`

/** How many small units a large one holds: what every working here rests on. */
const contents = (large: string, factor: number, small: string): Pair => [
  `1 ${large} में ${factor} ${small} होते हैं।`,
  `1 ${large} = ${factor} ${small}.`,
]

/**
 * Turns an amount in the smaller unit into the text of a choice. Different amounts must give
 * different texts, or two choices would look the same.
 */
type Format = (n: number) => string

/** Length, weight and capacity. Every amount is a whole number of the smaller unit. */
export const measuring: ExerciseBuilder = (v, add) => {
  const number = (index: number, first: number, span: number) => numberOf(v, index, first, span)

  /** The wrong answers stand on a ladder of equal steps with the right one. */
  function ladder(n: number, format: Format, step: number): string[] {
    // How many wrong answers lie below the right one. For small n it is limited to the whole steps
    // that fit, so no rung is negative: 7 with a step of 10 gives 7, 17, 27 and 37. From three
    // steps upwards it is 0 to 3, so the right answer has no fixed place by size. Index 91 is
    // reserved for this and gives one value for the whole variant.
    const below = n < 3 * step ? Math.min(Math.floor(n / step), 2) : number(91, 0, 4)
    const rungs = [0, 1, 2, 3].map(rung => n + (rung - below) * step)
    return rungs.filter(rung => rung !== n).map(format)
  }

  // n is in the smaller unit, and so is step; format alone decides how both the answer and the
  // wrong choices are written.
  const ask = (section: Section, ref: string, q: Text, n: number, why: Text, format: Format = String, step = 1) =>
    add(section, ref, q, format(n), ladder(n, format, step), why)

  unitFacts(number, add, ask)
  conversions(number, ask)
  operations(number, ask)
  puzzles(v, number, add, ask)
}

type NumberAt = (index: number, first: number, span: number) => number
type Ask = (section: Section, ref: string, q: Text, n: number, why: Text, format?: Format, step?: number) => void

function unitFacts(number: NumberAt, add: AddExercise, ask: Ask) {
  // All three conversions of a variant share this count.
  const count = number(1, 2, 18)
  const facts: readonly [ref: string, unit: Pair, large: string, small: string, factor: number][] = [
    ['1', ['डेकालीटर', 'decalitres'], 'daL', 'L', 10],
    ['3', ['लीटर', 'litres'], 'L', 'mL', 1000],
    ['4', ['किलोमीटर', 'kilometres'], 'km', 'hm', 10],
  ]
  for (const [ref, unit, large, small, factor] of facts) {
    const [hi, en] = contents(large, factor, small)
    // Passing the factor as the step puts the wrong answers whole large units away: 5 daL is 50 L,
    // beside values such as 40 and 60.
    ask(
      '11.1',
      ref,
      [
        `${count} ${unit[0]} (${large}) में कितने ${small} होते हैं?`,
        `How many ${small} are in ${count} ${unit[1]} (${large})?`,
      ],
      count * factor,
      [`${hi} ${count} × ${factor} = ${count * factor}।`, `${en} So ${count} × ${factor} = ${count * factor}.`],
      String,
      factor,
    )
  }

  // low is 0 to 2 and high is 4 to 6, so at least one unit lies between them and the near misses
  // low + 1 and high − 1 never reach the other end.
  const [low, high] = [number(4, 0, 3), number(5, 4, 3)]
  // The order is mixed so that the answer can't be read off the ends of the list. With low 1 and
  // high 5 it shows dL, hL, cL, daL. With low 2 and high 4 both inner places are 3, and the Set
  // drops the repeat, leaving three units.
  const shown = [...new Set([low + 1, high, low, high - 1])].map(place => capacity[place]).join(', ')
  const answer = (largest: number, smallest: number) => `${capacity[largest]}, ${capacity[smallest]}`
  add(
    '11.1',
    '5',
    [
      `धारिता की इकाइयों ${shown} में से पहले सबसे बड़ी और फिर सबसे छोटी इकाई लिखें।`,
      `Of these units of capacity, write the largest and then the smallest: ${shown}.`,
    ],
    answer(high, low),
    [answer(low, high), answer(high - 1, low), answer(high, low + 1)],
    [
      `छोटी से बड़ी इकाई का क्रम ${capacity.join(' < ')} है। दी गई इकाइयों में सबसे बड़ी ${capacity[high]} और सबसे छोटी ${capacity[low]} है।`,
      `In order: ${capacity.join(' < ')}. Of the units shown, ${capacity[high]} is the largest and ${capacity[low]} the smallest.`,
    ],
  )
}

/**
 * Each row starts from a value in the smaller unit, and both sides of the conversion are read from
 * it.
 */
function conversions(number: NumberAt, ask: Ask) {
  // Each value in the smaller unit, then how many of these the first and the second unit hold.
  const rows: readonly [ref: string, from: string, to: string, value: number, given: number, wanted: number][] = [
    ['1(a)', 'km', 'm', number(6, 2, 78) * 1000, 1000, 1],
    ['1(b)', 'kg', 'g', number(7, 1001, 8869), 1000, 1],
    ['1(c)', 'L', 'mL', number(8, 101, 2100) * 10, 1000, 1],
    ['2(d)', 'dm', 'km', number(9, 10001, 80000), 1, 10000],
    ['3(a)', 'cg', 'kg', number(10, 50, 860) * 100, 1, 100000],
    ['4(d)', 'dL', 'kL', number(11, 2701, 85000), 1, 10000],
  ]
  for (const [ref, from, to, value, given, wanted] of rows) {
    // For 25000 dm with 1 and 10000 these are 25000 dm and 2.5 km; for 5000 m with 1000 and 1 they
    // are 5 km and 5000 m.
    const [before, after] = [decimal(value, given), decimal(value, wanted)]
    // Going to a smaller unit multiplies, going to a larger one divides. The quotient is always
    // taken the way that gives a whole number, and contents gets the larger unit first.
    const [working, [hi, en]] =
      given >= wanted
        ? [`${before} × ${given / wanted}`, contents(from, given / wanted, to)]
        : [`${before} ÷ ${wanted / given}`, contents(to, wanted / given, from)]
    ask(
      '11.2',
      ref,
      [`${before} ${from} को ${to} में बदलें।`, `Convert ${before} ${from} to ${to}.`],
      value,
      [
        `${hi} ${working} = ${after}, इसलिए उत्तर ${after} ${to} है।`,
        `${en} So ${working} = ${after}, and the answer is ${after} ${to}.`,
      ],
      n => decimal(n, wanted),
    )
  }

  const splits: readonly [ref: string, n: number, large: string, small: string][] = [
    ['5(a)', number(12, 1310, 8050), 'L', 'mL'],
    ['5(c)', number(13, 1480, 11000), 'kg', 'g'],
    ['5(d)', number(14, 1290, 12000), 'km', 'm'],
  ]
  for (const [ref, n, large, small] of splits) {
    // The parameter hides the loop's n on purpose: the ladder also formats the neighbouring
    // amounts with this function.
    const format: Format = n => inUnits(n, 1000, large, small)
    const [hi, en] = contents(large, 1000, small)
    const working = `${n} = ${Math.floor(n / 1000)} × 1000${plus(n % 1000)}`
    ask(
      '11.2',
      ref,
      [`${n} ${small} को ${large} और ${small} में लिखें।`, `Express ${n} ${small} in ${large} and ${small}.`],
      n,
      [`${hi} ${working}, इसलिए उत्तर ${format(n)} है।`, `${en} So ${working}, which is ${format(n)}.`],
      format,
    )
  }
}

/**
 * The order matches the parameters of inUnits after the amount, so a value of this type can be
 * spread straight into that call.
 */
type Units = readonly [factor: number, large: string, small: string]

const length: Units = [1000, 'km', 'm']
const shortLength: Units = [100, 'm', 'cm']
const weight: Units = [1000, 'kg', 'g']
const liquid: Units = [1000, 'L', 'mL']

function operations(number: NumberAt, ask: Ask) {
  /** Adds the amounts in exercise 11.3; takes the second from the first in 11.4. */
  function operation(section: '11.3' | '11.4', ref: string, amounts: readonly number[], units: Units, q: Pair) {
    const isSum = section === '11.3'
    const [factor, large, small] = units
    const [hi, en] = contents(large, factor, small)
    // Without a starting value, reduce begins with the first amount, so subtraction takes the
    // later ones from it: 12000 and 8500 give 3500, or 3 L 500 mL. The list must not be empty, and
    // callers of 11.4 have to put the larger amount first.
    const result = amounts.reduce((first, next) => (isSum ? first + next : first - next))
    const format: Format = n => inUnits(n, factor, large, small)
    const working = `${amounts.join(isSum ? ' + ' : ' − ')} = ${result} ${small}`
    ask(
      section,
      ref,
      q,
      result,
      [
        `${hi} सभी माप ${small} में लिखें: ${working}, यानी उत्तर ${format(result)} है।`,
        `${en} Write everything in ${small}: ${working}. That is ${format(result)}.`,
      ],
      format,
    )
  }

  // The large part is 2 to 32 and the small part 1 to factor − 1, so neither is ever zero. Every
  // amount uses two indexes, index + j and index + 51 + j, so the starting indexes of the calls
  // must be spaced by at least their count.
  const several = (count: number, index: number, factor: number) =>
    Array.from({ length: count }, (_, j) => number(index + j, 2, 31) * factor + number(index + 51 + j, 1, factor - 1))
  const written = (amounts: readonly number[], [factor, large, small]: Units) =>
    amounts.map(n => inUnits(n, factor, large, small))
  const sum = (amounts: readonly string[]): Pair => [
    `${amounts.join(' + ')} का योग निकालें।`,
    `Add: ${amounts.join(' + ')}.`,
  ]

  const roads = several(2, 15, 1000)
  operation('11.3', '1(a)', roads, length, sum(written(roads, length)))

  const [jug, pot, bowl] = several(3, 19, 1000)
  // Keeps only the millilitres of the third amount: 4350 becomes 350. It is written by hand below,
  // since inUnits would show it with 0 L in front.
  const little = bowl % 1000
  operation('11.3', '1(b)', [jug, pot, little], liquid, sum([...written([jug, pot], liquid), `${little} mL`]))

  const ropes = several(3, 23, 100)
  operation('11.3', '1(d)', ropes, shortLength, sum(written(ropes, shortLength)))

  const fruits = [28, 29, 30].map(index => number(index, 1100, 3800))
  const [apples, mangoes, oranges] = written(fruits, weight)
  operation('11.3', '2', fruits, weight, [
    `एक परिवार ${apples} सेब, ${mangoes} आम और ${oranges} संतरे खरीदता है। फलों का कुल वज़न कितना है?`,
    `A family buys ${apples} of apples, ${mangoes} of mangoes and ${oranges} of oranges. What is the total weight of the fruit?`,
  ])

  const juice: Units = [100, 'L', 'cL']
  // Counted in centilitres. The second bottle is a multiple of 100, so dividing by 100 in the
  // question gives whole litres: 350 cL and 400 cL make 750 cL, or 7 L 50 cL.
  const bottles = [number(31, 110, 680), number(32, 2, 8) * 100]
  const [first] = written(bottles, juice)
  operation('11.3', '5', bottles, juice, [
    `एक बोतल में ${first} और दूसरी में ${bottles[1] / 100} L जूस है। कुल कितना जूस है?`,
    `One bottle holds ${first} of juice, and another holds ${bottles[1] / 100} L. How much juice is there altogether?`,
  ])

  // The smaller part of what is taken away is always the larger one: each needs borrowing.
  const differences: readonly [ref: string, at: number, units: Units][] = [
    ['1(a)', 0, liquid],
    ['1(c)', 1, shortLength],
    ['1(d)', 2, weight],
  ]
  for (const [ref, at, units] of differences) {
    const [factor] = units
    // With a factor of 1000 the first small part is 3 to 335 and the second 500 to 832; with 100
    // they are 3 to 35 and 50 to 82. The large parts, 12 to 28 and 2 to 9, keep the result
    // positive. For example, 12 L 200 mL − 5 L 700 mL is 12200 − 5700 = 6500 mL, or 6 L 500 mL.
    const span = Math.floor(factor / 3)
    const amounts = [
      number(33 + at, 12, 17) * factor + number(67 + at, 3, span),
      number(40 + at, 2, 8) * factor + number(124 + at, factor / 2, span),
    ]
    const [big, small] = written(amounts, units)
    operation('11.4', ref, amounts, units, [`${big} − ${small} का मान निकालें।`, `Subtract: ${big} − ${small}.`])
  }

  // Rice starts at 13240 g and wheat ends at 11259 g, so the difference is always positive.
  const grain = [number(42, 13240, 7200), number(43, 4260, 7000)]
  const [rice, wheat] = written(grain, weight)
  operation('11.4', '2', grain, weight, [
    `एक परिवार में महीने भर में ${rice} चावल और ${wheat} गेहूँ लगता है। चावल गेहूँ से कितना ज़्यादा लगता है?`,
    `In a month a family uses ${rice} of rice and ${wheat} of wheat. How much more rice than wheat does it use?`,
  ])

  const drum = number(44, 9, 15) * 1000
  // The missing amount is drawn and the water follows from it. At most 7129 mL is missing from a
  // drum of at least 9000 mL, so there is always some water in it.
  const water = drum - number(45, 1150, 5980)
  operation('11.4', '3', [drum, water], liquid, [
    `${drum / 1000} L के एक ड्रम में ${written([water], liquid)} पानी है। उसे पूरा भरने के लिए और कितना पानी चाहिए?`,
    `A drum that holds ${drum / 1000} L has ${written([water], liquid)} of water in it. How much more water will fill it?`,
  ])
}

function puzzles(v: number, number: NumberAt, add: AddExercise, ask: Ask) {
  const [small, large, ratio] = largerUnits[v % 4]
  const [hi, en] = contents(large, ratio, small)
  add(
    'Puzzle Bag',
    '1',
    [
      `${small} में दिए गए माप को ${large} में बदलने के लिए क्या करेंगे?`,
      `Which operation converts a measurement in ${small} to ${large}?`,
    ],
    [`${ratio} से भाग`, `Divide by ${ratio}`],
    [
      [`${ratio} से गुणा`, `Multiply by ${ratio}`],
      ['10 से भाग', 'Divide by 10'],
      ['10 से गुणा', 'Multiply by 10'],
    ],
    [
      `${hi} छोटी इकाई से बड़ी इकाई में बदलने के लिए ${ratio} से भाग देते हैं।`,
      `${en} To change a smaller unit into a larger one, divide by ${ratio}.`,
    ],
  )

  const [first, second] = [number(50, 81, 65), number(51, 56, 25)]
  const tail = number(52, 110, 730)
  const taken = number(53, 11, 87) * 100
  // The two metre parts always add up to 1000, which is the extra 1 km. With 90, 60 and 2500 m
  // taken away, 151 km becomes 148500 m, or 148.5 km.
  const together = first + second + 1
  const metres = together * 1000 - taken
  const kilometres: Format = n => decimal(n, 1000)
  const expression = `${first} km ${tail} m + ${second} km ${1000 - tail} m − ${taken} m`
  // taken is a multiple of 100 m, and so is the result. A step of 100 keeps the wrong answers to
  // at most one decimal place too, so the length of a choice doesn't give the answer away.
  ask(
    'Puzzle Bag',
    '2',
    [`${expression} को हल करें और उत्तर km में लिखें।`, `Calculate and give the result in km: ${expression}.`],
    metres,
    [
      `${tail} m और ${1000 - tail} m मिलकर 1 km बनाते हैं, इसलिए जोड़ ${first} + ${second} + 1 = ${together} km है। ${taken} m, यानी ${kilometres(taken)} km घटाएँ: ${together} − ${kilometres(taken)} = ${kilometres(metres)}।`,
      `The metre parts, ${tail} m and ${1000 - tail} m, make 1 km. So the sum is ${first} + ${second} + 1 = ${together} km. Subtract ${taken} m, which is ${kilometres(taken)} km: ${together} − ${kilometres(taken)} = ${kilometres(metres)}.`,
    ],
    kilometres,
    100,
  )

  // Three entries, to match the remainder by 3. Together with the remainder by 4 above, the first
  // and third puzzles repeat as a pair every 12 variants.
  const { unit, thousandth, others } = thousandths[v % 3]
  add(
    'Puzzle Bag',
    '3',
    [`${unit[0]} के हज़ारवें भाग को क्या कहते हैं?`, `What is one thousandth of a ${unit[1]} called?`],
    thousandth,
    others,
    both(lang =>
      lang === 'hi'
        ? `1 ${say(unit, lang)} में 1000 ${say(thousandth, lang)} होते हैं।`
        : `1000 ${say(thousandth, lang)}s make 1 ${say(unit, lang)}.`,
    ),
  )

  // Can be 1, which is why the English question has a singular form. The step of 100 puts the
  // wrong answers whole quintals away.
  const sacks = number(55, 1, 19)
  ask(
    'Puzzle Bag',
    '4',
    [
      `${sacks} क्विंटल चावल भेजा गया। यह कितने किलोग्राम है?`,
      `A shipment of rice weighs ${sacks === 1 ? '1 quintal' : `${sacks} quintals`}. How many kilograms is that?`,
    ],
    sacks * 100,
    ofSeveral(['1 क्विंटल = 100 किलोग्राम।', '1 quintal = 100 kilograms.'], sacks, `${sacks} × 100 = ${sacks * 100}`),
    String,
    100,
  )

  // Counted in tenths of a dam so that it stays whole. A tenth is 100 cm, so 25 reads 2.5 dam and
  // gives 2500 cm.
  const tenths = number(56, 13, 190)
  ask(
    'Mental Maths',
    '1(e)',
    [`${decimal(tenths, 10)} dam को cm में बदलें।`, `Convert ${decimal(tenths, 10)} dam to cm.`],
    tenths * 100,
    [
      `1 dam में 10 m, यानी 1000 cm होते हैं। ${decimal(tenths, 10)} × 1000 = ${tenths * 100}।`,
      `1 dam = 10 m = 1000 cm. So ${decimal(tenths, 10)} × 1000 = ${tenths * 100}.`,
    ],
    String,
    10,
  )

  const trips = number(57, 4, 12)
  const each = number(58, 2370, 6451)
  const road: Format = n => inUnits(n, ...length)
  // The total is built from the length of one trip, so the division in the answer always comes out
  // even: 5 trips of 2400 m make 12 km 0 m.
  const all = trips * each
  ask(
    'Think Beyond',
    '1',
    [
      `एक स्कूल वैन ने ${trips} बराबर चक्करों में कुल ${road(all)} की दूरी तय की। एक चक्कर कितना लंबा है?`,
      `A school van covers ${road(all)} in ${trips} equal round trips. How long is one round trip?`,
    ],
    each,
    [
      `पूरी दूरी को m में लिखने पर ${all} मिलता है। ${all} ÷ ${trips} = ${each} m, इसलिए एक चक्कर ${road(each)} लंबा है।`,
      `Write the whole distance in m: ${all} m. So ${all} ÷ ${trips} = ${each} m, which is ${road(each)}.`,
    ],
    road,
  )
}
