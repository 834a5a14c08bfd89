/*
 * Turns one number v into a fixed run of maths exercises, with prompts and explanations in Hindi
 * and English, and hands them to add one after another. Each block first derives its numbers from
 * v with remainders, so the same v gives the same exercise, then passes section, exercise number,
 * prompt, right answer, wrong answers, explanation and sometimes data for a picture. The blocks
 * share no changing state. The ranges rest on v being a whole number from 0 up, because a negative
 * v would give negative remainders and indexes. In the pairs Hindi comes first and English second.
 */
import { ofSeveral } from '../../../classes/kit/calculating'
import { clock, placeInWords, plus } from '../../../classes/kit/numbers'
import { months as monthNames } from '../../../common/days'
import { both, counted, type Pair, say } from '../../../common/text'
import { placeValues } from '../numbers'
import { list, nearby } from './choices'
import type { ExerciseBuilder } from './lesson'

/** The book writes its February without the dot. */
const months: readonly Pair[] = [monthNames[0], ['फरवरी', 'February'], ...monthNames.slice(2)]

/**
 * The index is the number itself, so cardinals[6] is "six". The list may end at thirteen because
 * the fraction exercise takes at most whole − 2 parts and whole is at most 15.
 */
const cardinals = 'zero one two three four five six seven eight nine ten eleven twelve thirteen'.split(' ')
/** From sevenths on. */
const parts = 'sevenths eighths ninths tenths elevenths twelfths thirteenths fourteenths fifteenths'.split(' ')

/**
 * Order matters: the place in this list selects the bit of v, the letter (a), (b) or (c), and the
 * matching sentence in the fixed explanation of exercise 25. Another entry would need a fourth
 * letter there.
 */
const solids: readonly { whenTrue: Pair; whenFalse: Pair }[] = [
  {
    whenTrue: ['गोले में कोई किनारा नहीं होता।', 'A sphere has no edges.'],
    whenFalse: ['गोले में एक किनारा होता है।', 'A sphere has one edge.'],
  },
  {
    whenTrue: ['घनाभ में 8 कोने होते हैं।', 'A cuboid has 8 vertices.'],
    whenFalse: ['घनाभ में 12 कोने होते हैं।', 'A cuboid has 12 vertices.'],
  },
  {
    whenTrue: ['बेलन में दो समतल वृत्ताकार सिरे होते हैं।', 'A cylinder has two flat circular ends.'],
    whenFalse: ['बेलन में चार समतल वृत्ताकार सिरे होते हैं।', 'A cylinder has four flat circular ends.'],
  },
]

/**
 * Returns a new list in which just the mark at place is turned over, so T, F, T with place 1
 * becomes T, T, T. The result can never equal the list it came from.
 */
const flipped = (marks: readonly string[], place: number) =>
  marks.map((mark, each) => (each === place ? (mark === 'T' ? 'F' : 'T') : mark))

/** Each time, one of the first three numbers is wrong by 1. */
const varied = (values: readonly number[]) =>
  [0, 1, 2].map(wrong => list(values.map((value, place) => value + Number(place === wrong))))

/**
 * Gives nine terms, the first included. A negative step makes the series fall.
 */
const terms = (first: number, by: number) => Array.from({ length: 9 }, (_, place) => first + place * by)

/** Revision of the earlier classes. */
export const revision: ExerciseBuilder = (v, add) => {
  // The step is a multiple of 5 from 5 to 25. Five terms are shown and the last four are asked
  // for. With v = 7 the step is 15 and the start 1075, so 1075 to 1135 are shown and the answer is
  // 1150, 1165, 1180, 1195.
  const stride = 5 * ((v % 5) + 1)
  const rising = terms(1040 + 5 * (v % 320), stride)
  const following = rising.slice(5)
  add(
    'Revision',
    '5(a)',
    [
      `श्रेणी पूरी करें: ${list(rising.slice(0, 5))}, __, __, __, __।`,
      `Complete the series: ${list(rising.slice(0, 5))}, __, __, __, __.`,
    ],
    list(following),
    varied(following),
    [
      `${rising[1]} − ${rising[0]} = ${stride}। हर बार ${stride} जोड़ें: ${list(following)}।`,
      `${rising[1]} − ${rising[0]} = ${stride}. Add ${stride} each time: ${list(following)}.`,
    ],
  )

  // The start includes 8 × drop, so the ninth term is still at least 110. The blanks leave places
  // 0, 2, 5 and 7 visible, with no two neighbours among them, which is why the explanation halves
  // the gap between places 0 and 2. With v = 0 the series runs from 910 down to 110, and 910 − 710
  // = 200 gives a step of 100.
  const drop = [100, 150, 200, 250, 300, 400, 500, 600, 700, 800, 900][v % 11]
  const falling = terms(8 * drop + 110 + 10 * (v % 63), -drop)
  const blanks = [1, 3, 4, 6, 8]
  const shown = list(falling.map((term, place) => (blanks.includes(place) ? '__' : term)))
  const missing = blanks.map(place => falling[place])
  const twoSteps = `${falling[0]} − ${falling[2]} = ${2 * drop}`
  add(
    'Revision',
    '6(d)',
    [`रिक्त स्थान क्रम से भरें: ${shown}।`, `Fill in the blanks in order: ${shown}.`],
    list(missing),
    varied(missing),
    [
      `दो बराबर कदमों में ${twoSteps} घटता है। एक कदम में ${2 * drop} ÷ 2 = ${drop} घटाएँ: ${list(missing)}।`,
      `Two equal steps take away ${twoSteps}. One step takes away ${2 * drop} ÷ 2 = ${drop}. The missing numbers are ${list(missing)}.`,
    ],
  )

  // The ranges keep the sum below 10000. The pair sums serve only the check in the explanation: v
  // = 1 gives 111 + 1451 = 1562 and 2865 + 213 = 3078, together 4640.
  const addends = [110 + (v % 480), 1450 + (v % 950), 2852 + ((13 * v) % 2300), 206 + ((7 * v) % 440)]
  const [firstTwo, lastTwo] = [addends[0] + addends[1], addends[2] + addends[3]]
  const sum = firstTwo + lastTwo
  add(
    'Revision',
    '13(i)',
    [`स्तंभों में लिखकर जोड़ें: ${addends.join(' + ')}।`, `Write the numbers in columns and add: ${addends.join(' + ')}.`],
    `${sum}`,
    nearby(sum),
    [
      `दो-दो संख्याएँ जोड़कर जाँचें: ${addends[0]} + ${addends[1]} = ${firstTwo} और ${addends[2]} + ${addends[3]} = ${lastTwo}। ${firstTwo} + ${lastTwo} = ${sum}।`,
      `Check by adding in pairs: ${addends[0]} + ${addends[1]} = ${firstTwo} and ${addends[2]} + ${addends[3]} = ${lastTwo}. So ${firstTwo} + ${lastTwo} = ${sum}.`,
    ],
  )

  // Zero parts are filtered out so that the working has no "0 × 4" in it: v = 1 gives 230 × 4 =
  // 800 + 120 = 920. As many is at least 217, a single remaining part must be hundreds, as with v
  // = 111, where 300 × 9 gets the shorter explanation.
  const many = 217 + ((13 * v) % 680)
  const factor = 3 + (v % 7)
  const product = many * factor
  const values = placeValues(many).filter(value => value > 0)
  const split = `${values.map(value => `${value} × ${factor}`).join(' + ')} = ${values.map(value => value * factor).join(' + ')} = ${product}`
  add(
    'Revision',
    '16(e)',
    [`गुणा करें: ${many} × ${factor}।`, `Multiply: ${many} × ${factor}.`],
    `${product}`,
    nearby(product),
    values.length > 1
      ? [
          `${many} को सैकड़े, दहाई और इकाई में तोड़ें और हर भाग को ${factor} से गुणा करें: ${split}।`,
          `Split ${many} into hundreds, tens and ones, and multiply each part by ${factor}: ${split}.`,
        ]
      : [
          `${many} में केवल सैकड़े हैं: ${many} × ${factor} = ${product}।`,
          `${many} has only hundreds: ${many} × ${factor} = ${product}.`,
        ],
  )

  // The dividend is built backwards from its answer, and rest stays below the divisor because it
  // is a remainder by that divisor. With v = 9 this is 5 × 40 + 4 = 204. The wrong remainder wraps
  // round to 0 here, so it too stays below the divisor and cannot be ruled out at sight.
  const divisor = 3 + (v % 7)
  const quotient = 31 + (v % 73)
  const rest = v % divisor
  const shared = divisor * quotient
  const dividend = shared + rest
  add(
    'Revision',
    '17(e)',
    [
      `${dividend} को ${divisor} से भाग दें। पहले भागफल और फिर शेषफल लिखें।`,
      `Divide ${dividend} by ${divisor}. Write the quotient first and then the remainder.`,
    ],
    list([quotient, rest]),
    [list([quotient + 1, rest]), list([quotient, (rest + 1) % divisor]), list([quotient - 1, rest])],
    [
      `${divisor} × ${quotient} = ${shared}। ${dividend} − ${shared} = ${rest}। शेषफल ${rest} भाजक ${divisor} से कम है।`,
      `${divisor} × ${quotient} = ${shared}. ${dividend} − ${shared} = ${rest}. The remainder ${rest} is less than the divisor ${divisor}.`,
    ],
  )

  // Even v gives a multiple of 4 from 2000 on, odd v a year one past such a multiple. The years
  // end before 2100, which would break the rule of four, and 2000 is itself a leap year. With v =
  // 3 the year is 2013.
  const isLeap = v % 2 === 0
  const year = (isLeap ? 2000 : 2001) + 4 * (v % 24)
  const yearDays = isLeap ? 366 : 365
  add(
    'Revision',
    '18(b)',
    isLeap
      ? [`${year} लीप वर्ष है। इसमें कितने दिन होते हैं?`, `The year ${year} is a leap year. How many days does it have?`]
      : [`${year} साधारण वर्ष है। इसमें कितने दिन होते हैं?`, `The year ${year} is a common year. How many days does it have?`],
    `${yearDays}`,
    nearby(yearDays),
    isLeap
      ? [
          'लीप वर्ष में फरवरी 29 दिन की होती है, इसलिए पूरे वर्ष में 366 दिन होते हैं।',
          'In a leap year February has 29 days, so the whole year has 366 days.',
        ]
      : [
          'साधारण वर्ष में फरवरी 28 दिन की होती है, इसलिए पूरे वर्ष में 365 दिन होते हैं।',
          'In a common year February has 28 days, so the whole year has 365 days.',
        ],
  )

  // Minutes run from 1 to 12. English needs counted for "minute" or "minutes", while the Hindi
  // word stays the same for one and for several.
  const minutes = 1 + (v % 12)
  const seconds = 60 * minutes
  add(
    'Revision',
    '18(c)',
    [`${minutes} मिनट में कितने सेकंड होते हैं?`, `How many seconds are in ${counted(minutes, 'minute', 'minutes')}?`],
    `${seconds}`,
    nearby(seconds),
    ofSeveral(['1 मिनट = 60 सेकंड।', '1 minute is 60 seconds.'], minutes, `${minutes} × 60 = ${seconds}`),
  )

  // The month counts from 0, so the texts add 1. Adding 12 before the remainder keeps the index
  // from going negative: v = 7 gives January, and the month before it is (0 − 1 + 12) % 12 = 11,
  // December. The offsets leave out 0, which would repeat the right answer.
  const month = (v + 5) % 12
  const monthAfter = (count: number) => months[(month + count + 12) % 12]
  const upToMonth = both(lang => list(months.slice(0, month + 1).map(name => say(name, lang))))
  add(
    'Revision',
    '18(d)',
    [`वर्ष का ${placeInWords(month + 1)} महीना कौन-सा है?`, `Which month is number ${month + 1} in the year?`],
    months[month],
    [-1, 1, 2].map(monthAfter),
    [
      `महीने क्रम से गिनें: ${upToMonth[0]}। ${placeInWords(month + 1)} महीना ${months[month][0]} है।`,
      `Count from January to number ${month + 1}: ${upToMonth[1]}.`,
    ],
  )

  // The parts taken run from 2 to at most whole − 2, so one more or one fewer still gives a proper
  // fraction. The word list begins at sevenths, hence the index whole − 7. With v = 4, 6 of 11
  // parts are taken and the English prompt reads "six elevenths".
  const whole = 7 + (v % 9)
  const taken = 2 + ((3 * v) % (whole - 3))
  add(
    'Revision',
    '19(e)',
    [
      `${whole} बराबर भागों में से ${taken} भाग लिए गए। इसे भिन्न के रूप में लिखें।`,
      `Write the fraction “${cardinals[taken]} ${parts[whole - 7]}” in digits. Keep its denominator.`,
    ],
    `${taken}/${whole}`,
    [`${taken - 1}/${whole}`, `${taken + 1}/${whole}`, `${whole}/${taken}`],
    [
      `लिए गए भाग अंश हैं और कुल बराबर भाग हर हैं। अंश ${taken} और हर ${whole} है: ${taken}/${whole}।`,
      `The parts taken are the numerator, and all equal parts are the denominator. The numerator is ${taken} and the denominator is ${whole}: ${taken}/${whole}.`,
    ],
  )

  // The numerator lies between 1 and denominator − 1, so swapping the two numbers always gives a
  // wrong answer. With v = 3 the fraction is 10/15.
  const denominator = 12 + (v % 27)
  const numerator = 1 + ((7 * v + 2) % (denominator - 1))
  add(
    'Revision',
    '20(d)',
    [
      `भिन्न ${numerator}/${denominator} का पहले अंश और फिर हर लिखें।`,
      `For the fraction ${numerator}/${denominator}, write the numerator and then the denominator.`,
    ],
    list([numerator, denominator]),
    [list([denominator, numerator]), list([numerator, denominator + 1]), list([numerator + 1, denominator])],
    [
      `रेखा के ऊपर की संख्या ${numerator} अंश है और नीचे की संख्या ${denominator} हर है।`,
      `The number above the line, ${numerator}, is the numerator. The number below it, ${denominator}, is the denominator.`,
    ],
  )

  // The share moves on only after v has gone through all eight values of shares, so 152 values of
  // v in a row give different pairs. The total is built as a product and always divides evenly: v
  // = 17 gives 4 × 6 = 24.
  const shares = 3 + (v % 8)
  const share = 4 + (Math.floor(v / 8) % 19)
  const total = shares * share
  add(
    'Revision',
    '21(d)',
    [`${total} का 1/${shares} भाग कितना है?`, `Find 1/${shares} of ${total}.`],
    `${share}`,
    nearby(share),
    [
      `${total} के ${shares} बराबर भाग करें: ${total} ÷ ${shares} = ${share}।`,
      `Divide ${total} into ${shares} equal parts: ${total} ÷ ${shares} = ${share}.`,
    ],
  )

  // Centimetres stay below 99, so they never make up another metre, but they can be 0, as with v =
  // 56. The working puts the result of plus straight after the 100, so plus has to bring its own
  // sign and spacing. With v = 1, 3 m 11 cm is 311 cm.
  const metres = 2 + (v % 8)
  const centimetres = (7 * v + 4) % 99
  const length = 100 * metres + centimetres
  const inCentimetres = `${metres} × 100${plus(centimetres)} = ${length}`
  add(
    'Revision',
    '22(b)',
    [
      `${metres} मीटर ${centimetres} सेंटीमीटर को सेंटीमीटर में बदलें।`,
      `Convert ${metres} m ${centimetres} cm to centimetres.`,
    ],
    `${length}`,
    nearby(length),
    [`1 मीटर = 100 सेंटीमीटर। ${inCentimetres}।`, `1 m = 100 cm. So ${inCentimetres}.`],
  )

  // Grams always leave 7 when divided by 9, because 9 divides 990 and 25 leaves 7. They are
  // therefore never 0, and the working can write "+ grams" without a special case. With v = 1, 3
  // kg 34 g is 3034 g.
  const kilograms = 2 + (v % 9)
  const grams = (9 * v + 25) % 990
  const mass = 1000 * kilograms + grams
  add(
    'Revision',
    '22(f)',
    [`${kilograms} किलोग्राम ${grams} ग्राम को ग्राम में बदलें।`, `Convert ${kilograms} kg ${grams} g to grams.`],
    `${mass}`,
    nearby(mass),
    [
      `1 किलोग्राम = 1000 ग्राम। ${kilograms} × 1000 + ${grams} = ${mass}।`,
      `1 kg = 1000 g. So ${kilograms} × 1000 + ${grams} = ${mass}.`,
    ],
  )

  // The sides always form a real triangle with a < b < c. The last remainder is at most a − 3, so
  // c is at most a + b − 2, below the sum of the other two. As a is at least 3, the divisor a − 2
  // never reaches 0. With v = 45 the sides are 8, 9 and 11 and the perimeter is 28.
  const a = 3 + (v % 10)
  const b = a + 1 + (Math.floor(v / 10) % 4)
  const c = b + 1 + (Math.floor(v / 40) % (a - 2))
  const perimeter = a + b + c
  add(
    'Revision',
    '23(a)',
    [
      `त्रिभुज ABC की भुजाएँ ${a} सेमी, ${b} सेमी और ${c} सेमी हैं। उसका परिमाप कितने सेंटीमीटर है?`,
      `Triangle ABC has sides of ${a} cm, ${b} cm and ${c} cm. What is its perimeter in centimetres?`,
    ],
    `${perimeter}`,
    nearby(perimeter),
    [`तीनों भुजाएँ जोड़ें: ${a} + ${b} + ${c} = ${perimeter}।`, `Add the three sides: ${a} + ${b} + ${c} = ${perimeter}.`],
    { kind: 'triangle', sides: [a, b, c] },
  )

  // The minutes move on by 5 only after all twelve hours have been used. A dial has no 0, so
  // minute 0 puts the long hand at 12, and nextHour goes from 12 to 1. In timeAfter the remainder
  // by 720 turns twelve o'clock into hour 0, and "|| 12" turns it back: five minutes before 12:00
  // is minute 715, which is 11:55.
  const hour = 1 + (v % 12)
  const minute = (5 * Math.floor(v / 12)) % 60
  const nextHour = (hour % 12) + 1
  const longHand = minute / 5 || 12
  const timeAfter = (later: number) => {
    const time = (60 * hour + minute + later + 720) % 720
    return clock(Math.floor(time / 60) || 12, time % 60)
  }
  // The right time passes through the same function as the wrong ones, so all are written alike.
  // Minute 0 needs its own wording, because the short hand then points at an hour and not between
  // two.
  const now = timeAfter(0)
  add(
    'Revision',
    '24(b)',
    minute
      ? [
          `घड़ी की छोटी सुई ${hour} और ${nextHour} के बीच है और बड़ी सुई ${longHand} पर है। घड़ी में क्या समय हुआ है?`,
          `The short hand is between ${hour} and ${nextHour}, and the long hand points to ${longHand}. What time does the clock show?`,
        ]
      : [
          `घड़ी की छोटी सुई ${hour} पर और बड़ी सुई ${longHand} पर है। घड़ी में क्या समय हुआ है?`,
          `The short hand points to ${hour}, and the long hand points to ${longHand}. What time does the clock show?`,
        ],
    now,
    [-5, 5, 10].map(timeAfter),
    minute
      ? [
          `बड़ी सुई ${longHand} पर है, यानी ${longHand} × 5 = ${minute} मिनट। छोटी सुई ${hour} से आगे निकल चुकी है। इसलिए समय ${now} है।`,
          `The long hand at ${longHand} shows ${longHand} × 5 = ${minute} minutes. The short hand has passed ${hour}. So the time is ${now}.`,
        ]
      : [
          `बड़ी सुई 12 पर है, यानी घंटा पूरा हुआ है। छोटी सुई ${hour} पर है। इसलिए समय ${now} है।`,
          `The long hand at 12 shows a full hour. The short hand points to ${hour}. So the time is ${now}.`,
        ],
    { kind: 'clock', hour, minute },
  )

  // The three lowest bits of v decide which statements are true, so eight values of v in a row
  // cover every mix. With v = 5 the bits are 1, 0, 1 from the lowest up and the marks are T, F, T.
  const marks = solids.map((_, bit) => ((v >> bit) % 2 ? 'T' : 'F'))
  const statements = both(lang =>
    solids
      .map(
        ({ whenTrue, whenFalse }, place) =>
          `(${'abc'[place]}) ${say(marks[place] === 'T' ? whenTrue : whenFalse, lang)}`,
      )
      .join(' '),
  )
  // Each wrong answer turns over one mark at a different place, so the three differ from one
  // another and from the right one. The explanation states the true facts whichever version of a
  // sentence was shown.
  add(
    'Revision',
    '25',
    [
      `हर कथन के लिए क्रम से T (सही) या F (गलत) लिखें। ${statements[0]}`,
      `Mark each statement T (true) or F (false), in order. ${statements[1]}`,
    ],
    list(marks),
    [0, 1, 2].map(place => list(flipped(marks, place))),
    [
      `गोले में कोई किनारा नहीं होता। घनाभ में 8 कोने और 12 किनारे होते हैं। बेलन में दो समतल वृत्ताकार सिरे और एक वक्र पृष्ठ होता है। इसलिए क्रम से ${list(marks)} लिखें।`,
      `A sphere has no edges. A cuboid has 8 vertices and 12 edges. A cylinder has two flat circular ends and one curved surface. So the marks are ${list(marks)}.`,
    ],
  )

  // The order is singers, dancers, swimmers, climbers, as the prompt names them. The text gives
  // only the first two counts, and the other two must be read from the picture, which receives all
  // four. With v = 10 they are 3 + 5 + 4 + 2 = 14.
  const counts = [3 + (v % 5), 2 + (Math.floor(v / 3) % 6), 3 + (Math.floor(v / 7) % 5), 2 + (Math.floor(v / 11) % 7)]
  const pupils = counts.reduce((all, count) => all + count)
  add(
    'Revision',
    '26(d)',
    [
      `हर चिह्न एक बच्चे को दिखाता है और हर बच्चा एक ही समूह में है। ${counts[0]} गायक और ${counts[1]} नर्तक हैं। चित्रालेख में तैराक और पर्वतारोही गिनें। कुल कितने बच्चे हैं?`,
      `Each symbol stands for one pupil, and each pupil is in one group. There are ${counts[0]} singers and ${counts[1]} dancers. Count the swimmers and climbers in the pictograph. How many pupils are there in all?`,
    ],
    `${pupils}`,
    nearby(pupils),
    [`चारों समूह जोड़ें: ${counts.join(' + ')} = ${pupils}।`, `Add the four groups: ${counts.join(' + ')} = ${pupils}.`],
    { kind: 'pictograph', counts },
  )
}
