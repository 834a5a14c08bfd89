/*
 * Makes exercises in Hindi and English about weekdays, mark charts, measuring and money. Numbers
 * are drawn first, within the caller's limits, and the question, answer and explanation are all
 * built from the same draws, so they agree. The weekday question brings its own wrong choices; the
 * others hand a whole number to `nquiz`, which finds wrong choices near it.
 */
import { days } from '../../common/days'
import { pick, type RandomInt } from '../../common/random'
import { counted, type Pair } from '../../common/text'
import { nquiz, quiz } from './frames/junior'
import type { Exercise } from './topic'
import { rupees } from './units'

// Questions from everyday life that several classes ask, each with ranges of its own.

/** Counts on from a weekday. */
export function weekdays(r: RandomInt, maxDays: number): Exercise {
  const start = r(0, 6)
  const gap = r(1, maxDays)
  // Wraps round the week: 4 days after place 5 is place 9 % 7 = 2.
  const after = (count: number) => days[(start + count) % 7]
  const [todayHi, todayEn] = days[start]
  // Starts at the day after today, since today itself isn't counted. The last day listed is
  // therefore the answer.
  const passed = Array.from({ length: gap }, (_, day) => after(day + 1))
  const [answerHi, answerEn] = after(gap)
  // The choices lie 0, 1, 2 and 6 days from the answer, which are four different weekdays whatever
  // the gap. Six days on is the same as the day before. An offset of 7 would repeat the answer.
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
  // Each child has at least one mark, so no row of the chart is empty and the answer is never 0.
  const marks = children.map(() => r(1, 5))
  const each = r(1, eachMax)
  // The range covers the places in `children` and has to change with that list.
  const asked = r(0, 2)
  const chart = (lang: 0 | 1) => children.map((child, row) => `${child[lang]} ${'●'.repeat(marks[row])}`).join('  |  ')
  const total = marks[asked] * each
  const product = `${marks[asked]} × ${each} = ${total}`
  // The multiplication is written out only where both numbers exceed 1: 4 marks of 5 show 4 × 5 =
  // 20, while 4 marks of 1 just state the answer.
  const isProduct = marks[asked] > 1 && each > 1
  const [nameHi, nameEn] = children[asked]
  // Depends on the limit, not on the number drawn. Where a mark may stand for several things, the
  // English puts the number after a colon, so that one wording fits 1 as well as 5.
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
      `${nameHi} के नाम के आगे ${counted(marks[asked], '● है', '● हैं')}। हर ● का मान ${each} है${isProduct ? `। ${product}` : `, इसलिए उत्तर ${total} है`}।`,
      `${nameEn} has ${counted(marks[asked], 'mark', 'marks')}. Each mark counts as ${each}${isProduct ? `. So ${product}` : `, so the answer is ${total}`}.`,
    ],
  )
}

/**
 * Every wording states the count that it asks for. Its principle must be a full sentence, because
 * the explanation goes on with another one after it.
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
      `A bag on one pan of a balance is level with ${count} equal weights on the other. The bag is as heavy as how many weights?`,
    ],
    principle: [
      'तराज़ू के पलड़े बराबर हों, तो दोनों ओर का वज़न बराबर होता है।',
      'A level balance holds equal weight on both pans.',
    ],
  },
]

/** Length, capacity or weight in equal units. */
export function groupMeasure(r: RandomInt, maximum: number): Exercise {
  // Starts at 2, as the wordings speak of several clips, cups or weights; `maximum` must not be
  // lower.
  const count = r(2, maximum)
  const { q, principle } = pick(r, measurings)
  return nquiz(q(count), count, [
    `${principle[0]} गिनने पर ${count} बराबर इकाइयाँ मिलती हैं।`,
    `${principle[1]} Counting the equal units gives ${count}.`,
  ])
}

/** The bill for two things, or the change. */
export function moneySum(r: RandomInt, min: number, max: number): Exercise {
  const a = r(min, max)
  const b = r(min, max)
  // Drawn before the kind of question is chosen, so both kinds use the same draws up to that
  // point, though the bill leaves this one unused.
  const extra = r(5, 80)
  const total = a + b
  // The payment is built from the change, so it always covers the bill. Prices of 120 and 80 with
  // 50 extra give a total of 200, a payment of 250 and the answer 50.
  const paid = total + extra
  const prices: Pair = [`एक कमीज़ ₹${a} की और एक थैला ₹${b} का है।`, `A shirt costs ₹${a} and a bag costs ₹${b}.`]
  // A draw of 1 asks for the bill, 0 for the change.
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
