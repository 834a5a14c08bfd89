/*
 * Builds exercises whose question and explanation are written in Hindi and English side by side,
 * with Hindi first in each pair. A generator first settles its numbers, either from draws on the
 * `r` it is handed or from plain arguments, then derives the answer and puts the same values into
 * both languages, so the two versions cannot disagree. Answers that are words go through `quiz`
 * with their wrong options listed, while numeric answers go through `nquiz`. Both bounds of a draw
 * count as possible results. The order of draws matters: moving, adding or removing one changes
 * which exercise a given run of random numbers yields.
 */
import { days } from '../../common/days'
import { pick, type RandomInt } from '../../common/random'
import { counted, type Pair } from '../../common/text'
import type { Exercise } from '../../common/topic'
import { centimetres, rupees } from '../units'
import { identify, nquiz, quiz } from './frame'
import { directional, solidNames } from './names'

// Generators that topics of several classes share, each with ranges of its own.

/** Counts on from a weekday. */
export function weekdays(r: RandomInt, maxDays: number): Exercise {
  // An index into `days`, with 0 to 6 covering the whole week.
  const start = r(0, 6)
  // At least 1, so the question never asks for a count of zero days; `maxDays` must therefore be 1
  // or more.
  const gap = r(1, maxDays)
  // The remainder wraps past the end of the week. With start 5 and a count of 3, (5 + 3) % 7 gives
  // index 1.
  const after = (count: number) => days[(start + count) % 7]
  const [todayHi, todayEn] = days[start]
  // Counting begins at `day + 1` because today itself is not counted. The list has `gap` entries
  // and its last one is the answer.
  const passed = Array.from({ length: gap }, (_, day) => after(day + 1))
  const [answerHi, answerEn] = after(gap)
  // The wrong days lie 1, 2 and 6 places after the answer, the last being the day just before it.
  // None of these offsets is a multiple of 7, so all four days differ whatever `gap` is. For index
  // 1 as the answer they are 2, 3 and 0.
  return quiz(
    [
      `आज ${todayHi} है। ${gap} दिन आगे गिनें। कौन-सा दिन आएगा?`,
      `Today is ${todayEn}. Count forward ${gap} days. Which day do you reach?`,
    ],
    after(gap),
    [after(gap + 1), after(gap + 2), after(gap + 6)],
    [
      `${todayHi} के बाद गिनें: ${passed.map(([hi]) => hi).join(', ')}। इसलिए ${answerHi} आएगा।`,
      `Count on after ${todayEn}: ${passed.map(([, en]) => en).join(', ')}. So you reach ${answerEn}.`,
    ],
  )
}

const children: readonly Pair[] = [
  ['रीना', 'Reena'],
  ['अमन', 'Aman'],
  ['सारा', 'Sara'],
]

/**
 * Reads a chart of marks. `unit` names one of the counted things, `item` several, in Hindi with the question word that
 * agrees with them; one mark may stand for up to `eachMax` of them.
 */
export function groupTable(r: RandomInt, unit: Pair, item: Pair, eachMax: number): Exercise {
  // One draw per child, made once and kept, so both language charts show the same rows. The
  // minimum of 1 means no row is empty and the total is never zero.
  const marks = children.map(() => r(1, 5))
  const each = r(1, eachMax)
  const asked = r(0, 2)
  // `lang` is the position within a pair, 0 for Hindi and 1 for English. Rows are joined on one
  // line with bars between them.
  const chart = (lang: 0 | 1) => children.map((child, row) => `${child[lang]} ${'●'.repeat(marks[row])}`).join('  |  ')
  const total = marks[asked] * each
  const [nameHi, nameEn] = children[asked]
  // The test is on `eachMax`, not on `each`. When the limit is 1 the English can safely use the
  // singular `unit`. Otherwise `each` may be 1 or more, so the number is moved behind a colon,
  // where the plural `item` reads correctly for either.
  const key: Pair =
    eachMax === 1
      ? [`हर ● का मतलब ${each} ${unit[0]} है।`, `Each ● stands for ${each} ${unit[1]}.`]
      : [`हर ● का मतलब ${each} ${unit[0]} है।`, `Each ● stands for this many ${item[1]}: ${each}.`]
  return nquiz(
    [
      `${key[0]}\n${chart(0)}\n${nameHi} के पास ${item[0]} हैं?`,
      `${key[1]}\n${chart(1)}\nHow many ${item[1]} does ${nameEn} have?`,
    ],
    total,
    [
      `${nameHi} के नाम के आगे ${counted(marks[asked], '● है', '● हैं')}। हर ● का मान ${each} है। ${marks[asked]} × ${each} = ${total}।`,
      `${nameEn} has ${counted(marks[asked], 'mark', 'marks')}. Each mark counts as ${each}. So ${marks[asked]} × ${each} = ${total}.`,
    ],
  )
}

/**
 * `q` puts the count into the question. `principle` has to be a complete sentence, because
 * `groupMeasure` adds its counting sentence straight after it.
 */
const measurings: readonly { q(count: number): Pair; principle: Pair }[] = [
  {
    q: count => [
      `एक पट्टी की पूरी लंबाई पर एक जैसी ${count} क्लिपें सटाकर रखी हैं। पट्टी कितनी क्लिपों जितनी लंबी है?`,
      `There are ${count} equal clips laid end to end along a whole strip. How many clips long is the strip?`,
    ],
    principle: ['हर क्लिप बराबर जगह लेती है।', 'Each clip takes the same space.'],
  },
  {
    q: count => [
      `एक खाली बोतल ठीक ${count} कप पानी से पूरी भर जाती है। बोतल में कितने कप पानी आता है?`,
      `Exactly ${count} full cups of water fill an empty bottle. How many cups does the bottle hold?`,
    ],
    principle: ['हर भरे हुए कप को एक बार गिनते हैं।', 'Each full cup is counted once.'],
  },
  {
    q: count => [
      `तराज़ू के एक पलड़े में थैला है और दूसरे में एक जैसे ${count} बाट हैं। दोनों पलड़े बराबर हैं। थैला कितने बाटों जितना भारी है?`,
      `A bag on one pan of a balance is level with ${count} equal weights on the other. How many weights match the bag?`,
    ],
    principle: [
      'तराज़ू के पलड़े बराबर हों, तो दोनों ओर का वज़न बराबर होता है।',
      'A level balance holds equal weight on both pans.',
    ],
  },
]

/** Length, capacity or weight in equal units. */
export function groupMeasure(r: RandomInt, maximum: number): Exercise {
  // Starts at 2 because the wording is plural throughout, as in "equal clips". `maximum` must be
  // at least 2.
  const count = r(2, maximum)
  const { q, principle } = pick(r, measurings)
  // The count is the answer itself; nothing is converted, since each situation measures in its own
  // equal units.
  return nquiz(q(count), count, [
    `${principle[0]} गिनने पर ${count} बराबर इकाइयाँ मिलती हैं।`,
    `${principle[1]} Counting the equal units gives ${count}.`,
  ])
}

/**
 * Unpacked by position, so the order of `solidNames` decides which name answers which question
 * below. Reordering that list would pair the descriptions with the wrong solids.
 */
const [sphere, cube, cylinder, cone] = solidNames

/** Names a solid from its faces, corners and surfaces. */
export const solids = identify(solidNames, [
  [
    ['कौन-सा ठोस गेंद जैसा है, जिसमें न कोई कोना है और न कोई किनारा?', 'Which ball-like solid is round and has no corners?'],
    sphere,
    ['गोले की पूरी सतह वक्र होती है और उसमें कोई कोना नहीं होता।', 'A sphere is curved all over and has no corner.'],
  ],
  [
    [
      'एक डिब्बे के सभी 6 फलक बराबर वर्ग हैं। यह कौन-सा ठोस है?',
      'All 6 faces of a box are squares of one size. Which solid is it?',
    ],
    cube,
    ['जिस ठोस के सभी 6 फलक बराबर वर्ग हों, वह घन है।', 'A solid with 6 equal squares as its faces is a cube.'],
  ],
  [
    [
      'किस ठोस के दोनों सिरे बराबर, गोल और चपटे होते हैं और उनके बीच की सतह वक्र होती है?',
      'Which solid has two equal round flat ends and a curved surface between them?',
    ],
    cylinder,
    [
      'बेलन के दो बराबर गोल सिरे और उनके बीच एक वक्र सतह होती है।',
      'A cylinder has two equal round ends and one curved surface.',
    ],
  ],
  [
    [
      'किस ठोस का आधार गोल होता है और वक्र सतह ऊपर जाकर एक नोक बनाती है?',
      'Which solid has a circular base and a curved surface that meets at one tip?',
    ],
    cone,
    ['शंकु का एक गोल आधार और एक नोक होती है।', 'A cone has one circular base and one tip.'],
  ],
  [
    [
      'लूडो के पासे जैसे ठोस में 12 बराबर किनारे, 8 कोने और 6 वर्गाकार फलक होते हैं। यह कौन-सा ठोस है?',
      'A solid like a ludo die has 12 equal edges, 8 corners and 6 square faces. Which solid is it?',
    ],
    cube,
    ['बराबर किनारे और 6 वर्गाकार फलक घन की पहचान हैं।', 'Equal edges and 6 square faces make a cube.'],
  ],
])

/** Turns on the spot by quarters. */
export function turnQuestion(r: RandomInt): Exercise {
  const start = r(0, 3)
  // Stops at 3, since four quarters would lead back to the start. The final direction thus always
  // differs from the first.
  const quarters = r(1, 3)
  const right = r(0, 1) === 1
  // One step forward in `directional` is a right turn. A left turn is written as the rest of a
  // full circle, which keeps the index from going negative: from index 0, one left turn gives (0 +
  // 3) % 4 = 3. Zero turns left gives 4, which wraps back to the start.
  const after = (turns: number) => directional[(start + (right ? turns : 4 - turns)) % 4]
  // One entry more than there are turns, because the starting direction comes first. The number of
  // arrows in the explanation then equals `quarters`.
  const route = Array.from({ length: quarters + 1 }, (_, turns) => after(turns))
  const answer = after(quarters)
  const [side, sideEn] = right ? ['दाईं', 'right'] : ['बाईं', 'left']
  // `after` hands back entries of `directional` itself, so comparing by reference in the filter
  // removes exactly the answer and leaves the other directions, including the starting one, as
  // wrong options.
  return quiz(
    [
      `आपका मुँह ${directional[start][0]} की ओर है। ${side} ओर ${quarters} बार चौथाई चक्कर घूमें। अब आपका मुँह किस दिशा में है?`,
      `You are facing ${directional[start][1]}. Make ${quarters} quarter-turns to the ${sideEn}. Which direction are you facing now?`,
    ],
    answer,
    directional.filter(direction => direction !== answer),
    [
      `आप इस क्रम में घूमते हैं: ${route.map(([hi]) => hi).join(' → ')}। हर तीर एक चौथाई चक्कर है।`,
      `You turn like this: ${route.map(([, en]) => en).join(' → ')}. Each arrow is a quarter-turn.`,
    ],
  )
}

/** The bill for two things, or the change. */
export function moneySum(r: RandomInt, min: number, max: number): Exercise {
  const a = r(min, max)
  const b = r(min, max)
  // Drawn even when only the bill is asked for, so both forms use up the same draws before the one
  // that chooses between them.
  const extra = r(5, 80)
  const total = a + b
  // The payment is built up from the change instead of being drawn, so it always covers the bill
  // and the change is never zero. Prices 120 and 80 with 20 extra give a bill of 200 and a payment
  // of 220.
  const paid = total + extra
  const prices: Pair = [`एक कमीज़ ₹${a} की और एक थैला ₹${b} का है।`, `A shirt costs ₹${a} and a bag costs ₹${b}.`]
  if (r(0, 1))
    return nquiz(
      [`${prices[0]} दोनों का कुल बिल कितने रुपये का होगा?`, `${prices[1]} How many rupees is the bill for both?`],
      total,
      [`दोनों कीमतें जोड़ें। ${a} + ${b} = ${total} रुपये।`, `Add both prices. So ${a} + ${b} = ${total} rupees.`],
      rupees,
    )
  return nquiz(
    [
      `${prices[0]} आप दोनों खरीदकर ₹${paid} देते हैं। कितने रुपये वापस मिलेंगे?`,
      `${prices[1]} You buy both and pay ₹${paid}. How many rupees should you get back?`,
    ],
    extra,
    [
      `कुल कीमत: ${a} + ${b} = ${total} रुपये। वापस मिलेंगे: ${paid} − ${total} = ${extra} रुपये।`,
      `The total cost is ${a} + ${b} = ${total} rupees. The change is ${paid} − ${total} = ${extra} rupees.`,
    ],
    rupees,
  )
}

/**
 * The keys are the units `rounded` accepts. Any other unit finds no entry, and reading its name
 * would throw.
 */
const places: Record<number, Pair> = { 10: ['दहाई', 'ten'], 100: ['सैकड़े', 'hundred'], 1000: ['हज़ार', 'thousand'] }

/** Rounds a number to its nearest ten, hundred or thousand; halfway goes up. */
export function rounded(number: number, unit: number): Exercise {
  // The remainder cuts the number down to the multiple at or below it: 347 with unit 10 gives 340,
  // and `upper` is then 350. This relies on a number of zero or more, as the remainder of a
  // negative one is negative.
  const lower = number - (number % unit)
  const upper = lower + unit
  const [below, above] = [number - lower, upper - number]
  // The strict comparison is what sends halfway cases up: for 45 both distances are 5, so 50 wins.
  // For 347 the distances are 7 and 3, giving 350. An exact multiple has distance 0 below and
  // stays as it is.
  const [nearest, other] = below < above ? [lower, upper] : [upper, lower]
  // The fourth argument is the place for a measuring unit such as `rupees`; it is left undefined
  // because a rounded number has none. The candidates after it lie one, two, two and three units
  // from the answer, so they differ from it and from one another. For 347 they are 340, 370, 330
  // and 380.
  return nquiz(
    [`${number} को निकटतम ${places[unit][0]} तक सन्निकटित करें।`, `Round ${number} to the nearest ${places[unit][1]}.`],
    nearest,
    below === above
      ? [
          `${number} की दूरी ${lower} और ${upper} दोनों से बराबर है, इसलिए बड़ी संख्या ${upper} लेते हैं।`,
          `${number} is exactly halfway between ${lower} and ${upper}, so it rounds up to ${upper}.`,
        ]
      : [
          `${lower} से दूरी: ${number} − ${lower} = ${below}। ${upper} से दूरी: ${upper} − ${number} = ${above}। इसलिए ${nearest} ज़्यादा पास है।`,
          `Distance to ${lower}: ${number} − ${lower} = ${below}. Distance to ${upper}: ${upper} − ${number} = ${above}. So ${nearest} is nearer.`,
        ],
    undefined,
    [other, nearest + 2 * unit, nearest - 2 * unit, nearest + 3 * unit],
  )
}

/** The fourth term of a sequence with equal steps. */
export function sequence(start: number, step: number): Exercise {
  // The third term, and the last one shown. The answer is one step further, so a falling sequence
  // stays at zero or above only if `start` is at least three times the step size.
  const last = start + 2 * step
  const next = last + step
  const size = Math.abs(step)
  const terms = `${start}, ${start + step}, ${last}, __`
  // Sign and size are kept apart so that a negative step reads as a subtraction. Start 50 with
  // step −10 shows 50, 40, 30 and explains 30 − 10 = 20, not 30 + −10.
  const [sign, wordHi, wordEn] = step > 0 ? ['+', 'जोड़ें', 'Add'] : ['−', 'घटाएँ', 'Subtract']
  return nquiz(
    [
      `इन संख्याओं के बीच बराबर अंतर है: ${terms}। खाली जगह में कौन-सी संख्या आएगी?`,
      `The steps between these numbers are equal: ${terms}. What number comes next?`,
    ],
    next,
    [
      `हर बार ${size} ${wordHi}। ${last} ${sign} ${size} = ${next}।`,
      `${wordEn} ${size} each time. So ${last} ${sign} ${size} = ${next}.`,
    ],
  )
}

/** The diameter from the radius, or the other way round. */
export function circleDiameter(r: RandomInt): Exercise {
  const radius = r(2, 15)
  // The radius is drawn and then doubled, so the diameter is even, from 4 to 30, and the reverse
  // question always has a whole-number answer.
  const diameter = 2 * radius
  if (r(0, 1))
    return nquiz(
      [
        `एक वृत्त की त्रिज्या ${radius} सेमी है। केंद्र से होकर जाने वाला उसका व्यास कितना लंबा है?`,
        `The radius of a circle is ${radius} cm. How long is its diameter through the centre?`,
      ],
      diameter,
      [
        `व्यास = 2 × त्रिज्या = 2 × ${radius} = ${diameter} सेमी।`,
        `Diameter = 2 × radius = 2 × ${radius} = ${diameter} cm.`,
      ],
      centimetres,
    )
  return nquiz(
    [
      `एक वृत्त का व्यास ${diameter} सेमी है। उसके केंद्र से किनारे तक की दूरी कितनी है?`,
      `The diameter of a circle is ${diameter} cm. How far is it from the centre to the edge?`,
    ],
    radius,
    [`त्रिज्या = व्यास ÷ 2 = ${diameter} ÷ 2 = ${radius} सेमी।`, `Radius = diameter ÷ 2 = ${diameter} ÷ 2 = ${radius} cm.`],
    centimetres,
  )
}

/** The Hindi names stand before "कितनी सममिति रेखाएँ". */
const symmetricShapes: readonly (readonly [name: Pair, lines: number, reason: Pair])[] = [
  [
    ['वर्ग की', 'square'],
    4,
    [
      'दोनों विकर्ण और आमने-सामने की भुजाओं के मध्य बिंदुओं को मिलाने वाली दो रेखाएँ सममिति रेखाएँ हैं।',
      'Both diagonals and the two lines joining the midpoints of opposite sides are lines of symmetry.',
    ],
  ],
  [
    ['समबाहु त्रिभुज की', 'equilateral triangle'],
    3,
    [
      'हर कोने से सामने की भुजा के मध्य बिंदु तक एक सममिति रेखा जाती है।',
      'One line of symmetry goes from each corner to the middle of the opposite side.',
    ],
  ],
  [
    ['जो आयत वर्ग नहीं है, उसकी', 'non-square rectangle'],
    2,
    [
      'बीच से भुजाओं के समांतर जाने वाली दो रेखाएँ सममिति रेखाएँ हैं।',
      'The two lines through the middle, parallel to the sides, are lines of symmetry.',
    ],
  ],
  [
    ['विषमबाहु त्रिभुज की', 'scalene triangle'],
    0,
    [
      'तीनों भुजाओं की लंबाई अलग-अलग है, इसलिए कहीं से भी मोड़ने पर दोनों भाग एक-दूसरे को पूरा नहीं ढकते।',
      'All three sides differ in length, so no fold makes the two halves match.',
    ],
  ],
  [
    ['सम षट्भुज की', 'regular hexagon'],
    6,
    [
      'तीन रेखाएँ आमने-सामने के कोनों को और तीन रेखाएँ आमने-सामने की भुजाओं के मध्य बिंदुओं को मिलाती हैं।',
      'Three lines join opposite corners and three join the midpoints of opposite sides.',
    ],
  ],
]

/** Counts the lines of symmetry of a shape. */
export function lineSym(r: RandomInt): Exercise {
  // Zero is a valid count here, as the scalene triangle has no line of symmetry. The reason must
  // be a full sentence, because the total is stated right after it.
  const [[nameHi, nameEn], lines, [reasonHi, reasonEn]] = pick(r, symmetricShapes)
  // The English name comes after a colon, so it needs neither "a" nor "an" in front of it.
  return nquiz(
    [`${nameHi} कितनी सममिति रेखाएँ होती हैं?`, `For this shape, how many lines of symmetry are there: ${nameEn}?`],
    lines,
    [`${reasonHi} सममिति रेखाओं की कुल संख्या ${lines} है।`, `${reasonEn} The total number of lines is ${lines}.`],
  )
}

/** A two-digit product, one factor split into tens and ones. */
export function multiplyTwo(r: RandomInt, max: number): Exercise {
  // `max` must be at least 12 for this range to hold, and at most 99 for both factors to stay at
  // two digits.
  const rows = r(12, max)
  const each = r(11, max)
  // Splits the second factor: 23 becomes 20 and 3. Only this factor is split, and `rows` stays
  // whole in each partial product.
  const ones = each % 10
  const tens = each - ones
  const total = rows * each
  // The two partial products and their values. For 14 rows of 23 this reads 14 × 20 + 14 × 3 = 280
  // + 42, which adds up to 322.
  const parts = `${rows} × ${tens} + ${rows} × ${ones} = ${rows * tens} + ${rows * ones}`
  // Used only when `ones` is 0, where splitting would add an empty product. For 14 rows of 20 it
  // reads 14 × 2 × 10 = 28 × 10 = 280.
  const byTens = `${rows} × ${each} = ${rows} × ${tens / 10} × 10 = ${total / 10} × 10 = ${total}`
  // The candidates at the end mirror typical slips. For 14 × 23 they are 37 from adding the
  // factors, 283 from not multiplying the ones by the rows, and 336 from counting one plant too
  // many in each row.
  return nquiz(
    [
      `एक बाग में पौधों की ${rows} कतारें हैं। हर कतार में ${each} पौधे हैं। कुल कितने पौधे हैं?`,
      `A garden has ${rows} rows of ${each} plants. Count in groups of ${each}. How many plants are there?`,
    ],
    total,
    ones
      ? [
          `${each} को ${tens} + ${ones} लिखें। ${rows} × (${tens} + ${ones}) = ${parts} = ${total}।`,
          `Write ${each} as ${tens} + ${ones}. So ${rows} × (${tens} + ${ones}) = ${parts} = ${total}.`,
        ]
      : [`${byTens}।`, `So ${byTens}.`],
    undefined,
    [rows + each, rows * tens + ones, total + rows],
  )
}
