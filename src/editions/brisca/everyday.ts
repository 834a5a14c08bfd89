/*
 * Builds practice questions about shapes, measures, time, the calendar and small charts, each with
 * its answer and a worked reason in Hindi and English. The make method of a chapter gets a kind
 * that picks the form of the question, and takes its numbers from r as it goes. The order of the
 * calls to r therefore settles which numbers a seed gives: a draw that is added, moved or dropped
 * changes existing questions. sidesOf draws nothing itself, so the shapes chapter and the worked
 * examples in topics.ts can share it.
 */
import { ofSeveral } from '../../classes/kit/calculating'
import { flatNames } from '../../classes/kit/names'
import { clock } from '../../classes/kit/numbers'
import { centimetres } from '../../classes/kit/units'
import { days, months } from '../../common/days'
import { pick } from '../../common/random'
import { counted, type Pair } from '../../common/text'
import { nearby, question, type ReferenceChapter } from './chapter'

/**
 * Looked up by the English name of a shape. A shape that can be picked from flatNames needs an
 * entry here, or its total becomes NaN.
 */
const sides: Readonly<Record<string, number>> = { circle: 0, triangle: 3, square: 4, rectangle: 4 }

/** The straight sides of several equal shapes. */
export function sidesOf(count: number, [hi, en]: Pair) {
  // A circle gives 0, which counts as false below, so its reason is one plain sentence without a
  // product. Three squares give 4 each, the total 12 and “3 × 4 = 12”; three circles give the
  // total 0 and a single step.
  const each = sides[en]
  const total = count * each
  const sum = `${count} × ${each} = ${total}`
  const ofOne: Pair = each
    ? [`एक ${hi} में ${each} सीधी भुजाएँ होती हैं।`, `One ${en} has ${each} straight sides.`]
    : [`${hi} में कोई सीधी भुजा नहीं होती, इसलिए उत्तर 0 है।`, `A ${en} has no straight side, so the answer is 0.`]
  return {
    q: [
      `${count} ${hi} ${count === 1 ? 'आकृति' : 'आकृतियों'} में कुल कितनी सीधी भुजाएँ हैं?`,
      `How many straight sides in ${count} ${en} shapes?`,
    ] satisfies Pair,
    total,
    why: each ? ofSeveral(ofOne, count, sum) : ofOne,
    steps: each ? [ofOne, timesSides, sum] : [ofOne],
  }
}

/**
 * Stands below sidesOf, which reads it only when called; a call before this line has run would
 * throw.
 */
const timesSides: Pair = ['आकृतियों की संख्या × एक आकृति की भुजाएँ।', 'Number of shapes × sides of one shape.']

export const shapes: ReferenceChapter = {
  slug: 'shapes-position',
  title: ['आकृतियाँ और स्थान', 'Shapes and Position'],
  rule: [
    'वृत्त, वर्ग, आयत और त्रिभुज पहचानें और बताएँ कि कौन-सी चीज़ कहाँ है।',
    'Recognise circle, square, rectangle and triangle, and say where things are.',
  ],
  make({ r, level, kind }) {
    const shape = pick(r, flatNames)
    // Drawn for every kind, though only kinds 2 and 3 use it. For kinds 4 and 5 it comes before
    // the draw of the triangles, so skipping it would change their numbers.
    const count = r(1, level ? 10 : 4)
    if (kind < 2) {
      const { total, why } = sidesOf(1, shape)
      return nearby(
        [`${shape[0]} में कितनी सीधी भुजाएँ होती हैं?`, `How many straight sides does a ${shape[1]} have?`],
        total,
        why,
      )
    }
    if (kind < 4) {
      const { q, total, why } = sidesOf(count, shape)
      return nearby(q, total, why)
    }
    const triangles = r(1, 10)
    // The question says “triangles” outright, so the second entry of flatNames has to be the
    // triangle: its name decides the sides counted here.
    const { total, why } = sidesOf(triangles, flatNames[1])
    return nearby(
      [
        `${counted(triangles, 'त्रिभुज', 'त्रिभुजों')} में कुल कितनी सीधी भुजाएँ हैं?`,
        `How many straight sides do ${triangles} triangles have in total?`,
      ],
      total,
      why,
      3,
    )
  },
}

/**
 * The two rows take turns by the parity of the kind: even kinds ask about weight, odd ones about
 * length.
 */
const quantities: readonly [more: string, unit: Pair][] = [
  ['कौन-सा वज़न ज़्यादा है', ['किग्रा', 'kg']],
  ['कौन-सी लंबाई ज़्यादा है', centimetres],
]

export const measurement: ReferenceChapter = {
  slug: 'measurement',
  title: ['माप', 'Measurement'],
  rule: [
    'लंबाई, वज़न और धारिता की तुलना करें: लंबा या छोटा, भारी या हल्का, ज़्यादा या कम।',
    'Compare length, weight and capacity: longer or shorter, heavier or lighter, more or less.',
  ],
  make({ r, kind }) {
    const x = r(4, 18)
    // The gap of at least 2 keeps the four choices apart, as y − 1 stays above x. With x = 4 and y
    // = 6 the choices are 6, 4, 5 and 3.
    const y = x + r(2, 10)
    const [more, unit] = quantities[kind % 2]
    const measure = (n: number): Pair => [`${n} ${unit[0]}`, `${n} ${unit[1]}`]
    const [small, large] = [measure(x), measure(y)]
    return question(
      [`${more}: ${small[0]} या ${large[0]}?`, `Which is greater: ${small[1]} or ${large[1]}?`],
      large,
      [small, measure(y - 1), measure(x - 1)],
      [`दोनों की इकाई एक ही है और ${y} > ${x}।`, `Both have the same unit, and ${y} > ${x}.`],
    )
  },
}

/**
 * Explains a step in minutes. The caller's sums go up to 30 + 45 = 75, so one full hour at most
 * has to be split off.
 */
function minutesLater(start: number, more: number, time: string): Pair {
  // From a full hour there is nothing to add up, and the caller's steps of up to 45 minutes stay
  // within the hour.
  if (!start)
    return [
      `मिनट 0 से बढ़कर ${more} हो जाते हैं, इसलिए समय ${time} होगा।`,
      `The minutes go from 0 to ${more}, so the time is ${time}.`,
    ]
  const sum = start + more
  const rest = sum - 60
  // The part about the hour appears from 60 minutes on: 30 + 45 = 75 adds “1 hour 15 minutes”,
  // while 15 + 45 = 60 leaves a rest of 0 and adds “1 hour” alone.
  const [asHoursHi, asHoursEn] =
    rest < 0
      ? ['', '']
      : [`, यानी 1 घंटा${rest ? ` ${rest} मिनट` : ''}`, `, which is 1 hour${rest ? ` ${rest} minutes` : ''}`]
  return [
    `मिनट जोड़ें: ${start} + ${more} = ${sum}${asHoursHi}। इसलिए समय ${time} होगा।`,
    `Add the minutes: ${start} + ${more} = ${sum}${asHoursEn}. So the time is ${time}.`,
  ]
}

export const time: ReferenceChapter = {
  slug: 'time-clock',
  title: ['समय और घड़ी', 'Time and Clock'],
  rule: [
    'घड़ी में घंटे पढ़ें, दिन के कामों को क्रम में रखें और बताएँ कि किस काम में ज़्यादा समय लगता है।',
    'Read the hours on a clock, put the activities of a day in order and compare how long they take.',
  ],
  make({ r, level, kind }) {
    const hour = r(1, 11)
    // The higher levels allow longer steps, up to 5 hours. The draw is made for every kind, since
    // the later draws follow on it.
    const add = r(1, [2, 3, 5, 5][level])
    if (kind < 2) {
      const sum = hour + add
      // Taking 1 off before the remainder and adding it back keeps the result within 1 to 12: a
      // sum of 12 stays 12, where a bare remainder would give 0, and 13 becomes 1.
      const end = ((sum - 1) % 12) + 1
      const answer = clock(end, 0)
      const working = `${hour} + ${add} = ${sum}`
      // The wrong choices are the starting hour, its half hour and the hour after the answer. As
      // at most 5 hours are added, none of them meets the answer, even past 12: 10 + 4 gives 2:00
      // beside 10:30, 10:00 and 3:00.
      return question(
        [`${hour}:00 बजे के ${add} घंटे बाद क्या समय होगा?`, `What time is ${add} hours after ${hour}:00?`],
        answer,
        [clock(hour, 30), clock(hour, 0), clock((end % 12) + 1, 0)],
        sum > 12
          ? [
              `घंटे जोड़ें: ${working}। घड़ी में 12 के बाद 1 आता है, इसलिए समय ${answer} होगा।`,
              `Add the hours: ${working}. On a clock, 1 comes after 12, so the time is ${answer}.`,
            ]
          : [`घंटे जोड़ें: ${working}। इसलिए समय ${answer} होगा।`, `Add the hours: ${working}. So the time is ${answer}.`],
      )
    }
    if (kind < 4) {
      const hours = r(1, 6)
      const minutes = 60 * hours
      return nearby(
        [`${hours} घंटे में कितने मिनट होते हैं?`, `How many minutes are in ${hours} hours?`],
        minutes,
        ofSeveral(['1 घंटे में 60 मिनट होते हैं।', '1 hour has 60 minutes.'], hours, `${hours} × 60 = ${minutes}`),
        60,
      )
    }

    const shift = pick(r, [15, 30, 45])
    const start = pick(r, [0, 15, 30])
    const sum = start + shift
    // From 60 minutes on the hour moves up by one and the minutes keep the remainder: 4:30 and 45
    // minutes make 75, so 5:15. The hour is at most 11, so the next one is at most 12 and needs no
    // wrapping.
    const answer = clock(hour + (sum < 60 ? 0 : 1), sum % 60)
    return question(
      [
        `${clock(hour, start)} बजे के ${shift} मिनट बाद क्या समय होगा?`,
        `What time is ${shift} minutes after ${clock(hour, start)}?`,
      ],
      answer,
      [clock(hour, 0), clock(hour, 30), clock(hour, 45)],
      minutesLater(start, shift, answer),
    )
  },
}

/**
 * Moves the last entry of days to the front. The days still follow each other in the same circle,
 * so this changes which day a drawn start means, but no distance between days.
 */
const weekdays: readonly Pair[] = [days[6], ...days.slice(0, 6)]

export const calendar: ReferenceChapter = {
  slug: 'days-months',
  title: ['दिन और महीने', 'Days and Months'],
  rule: ['सप्ताह के दिनों और साल के महीनों का क्रम याद रखें।', 'Remember the order of the weekdays and of the months.'],
  make({ r, level, kind }) {
    const isWeek = kind < 3
    const names = isWeek ? weekdays : months
    const start = r(0, names.length - 1)
    const distance = r(1, level ? 3 : 1)
    // True for kinds 0 and 3, so both the weekdays and the months have one kind in three that
    // counts backwards.
    const isBack = kind % 3 === 0
    // Steps round the circle of names from start. The added lengths keep the left side positive,
    // as the remainder of a negative number is negative in JavaScript: start 1 and count −3 among
    // 7 names give 12 % 7 = 5.
    const after = (count: number) => names[(start + count + 2 * names.length) % names.length]
    // The names passed on the way, without the start and ending with the answer. Two back from
    // index 0 of the week lists the indices 6 and 5.
    const passed = Array.from({ length: distance }, (_, place) => after(isBack ? -place - 1 : place + 1))
    const target = isBack ? -distance : distance
    const [fromHi, fromEn] = names[start]
    const [unitHi, unitEn, oneHi] = isWeek ? ['दिन', 'day', 'दिन'] : ['महीने', 'month', 'महीना']
    // The answer and the three names that follow it, which differ because even the week has more
    // than four. Going back, the start itself can be among the wrong choices: two back from index
    // 0 gives 5, then 6, 0 and 1.
    const [answer, ...others] = [0, 1, 2, 3].map(further => after(target + further))
    return question(
      [
        `${fromHi} ${isBack ? 'से' : 'के'} ${distance} ${unitHi} ${isBack ? 'पहले' : 'बाद'} कौन-सा ${oneHi} आता है?`,
        `Which ${unitEn} is ${distance} ${unitEn}(s) ${isBack ? 'before' : 'after'} ${fromEn}?`,
      ],
      answer,
      others,
      [
        `${fromHi} से ${counted(distance, oneHi, unitHi)} ${isBack ? 'पीछे' : 'आगे'} गिनें: ${passed.map(([hi]) => hi).join(', ')}।`,
        `Count ${counted(distance, unitEn, `${unitEn}s`)} ${isBack ? 'back' : 'forward'} from ${fromEn}: ${passed.map(([, en]) => en).join(', ')}.`,
      ],
    )
  },
}

export const counting: ReferenceChapter = {
  slug: 'data-counting',
  title: ['आँकड़े और गिनती', 'Data and Counting'],
  rule: [
    'हर समूह की चीज़ें गिनें और छोटे चार्ट में उनकी गिनती की तुलना करें।',
    'Count the items in each group and compare the totals in small charts.',
  ],
  make({ r, kind }) {
    // All three are drawn even when only red and blue are asked about, so the difference runs from
    // 0 to 13.
    const [red, blue, green] = [r(2, 15), r(2, 15), r(2, 15)]
    if (kind < 3) {
      const total = red + blue + green
      const sum = `${red} + ${blue} + ${green} = ${total}`
      // The bar chart in drawings.ts finds its numbers in this English sentence, so the order of
      // the colours and the form “red 5, blue 7, green 3” have to stay.
      return nearby(
        [
          `चार्ट: लाल ${red}, नीले ${blue}, हरे ${green}। कुल कितने हैं?`,
          `Chart: red ${red}, blue ${blue}, green ${green}. How many in total?`,
        ],
        total,
        [`तीनों गिनतियाँ जोड़ें: ${sum}।`, `Add the three counts: ${sum}.`],
      )
    }

    // Sorting the two counts first keeps the subtraction from going below 0, whichever colour has
    // more.
    const [more, fewer] = [Math.max(red, blue), Math.min(red, blue)]
    const difference = `${more} − ${fewer} = ${more - fewer}`
    return nearby(
      [
        `${red} लाल और ${blue} नीले हैं। दोनों में कितने का अंतर है?`,
        `There are ${red} red and ${blue} blue. What is the difference?`,
      ],
      more - fewer,
      more === fewer
        ? ['दोनों गिनतियाँ बराबर हैं, इसलिए अंतर 0 है।', 'Both counts are equal, so the difference is 0.']
        : [
            `बड़ी गिनती में से छोटी गिनती घटाएँ: ${difference}।`,
            `Subtract the smaller count from the larger: ${difference}.`,
          ],
    )
  },
}
