/*
 * Makes exercises on lengths, clock times, litres, weights and calendar dates. A topic's `make`
 * draws numbers through `r`, computes the answer and fills the Hindi and English texts from the
 * same values. It then hands question, answer and worked explanation to a shared quiz builder,
 * some topics adding wrong answers of their own. Only the calendar topic spreads this work over
 * helper functions. Nothing is kept between calls, so `r` is the source of variety.
 */
import { days } from '../../../common/days'
import { pick, type RandomInt } from '../../../common/random'
import { counted, type Pair } from '../../../common/text'
import { nquiz, numberQuiz, quiz } from '../../kit/frames/junior'
import { clock } from '../../kit/numbers'
import type { Exercise, Topic } from '../../kit/topic'
import { centimetres } from '../../kit/units'

/** Counts the days between two dates of one month, or finds the weekday of a date. */
function calQuestion(r: RandomInt): Exercise {
  const year = r(2021, 2034)
  const month = r(1, 12)
  // Stops at 28, so the date exists in every month, February included, and the later date for
  // `daysBetween` is at most 28 + 3 = 31.
  const date = r(1, 28)
  return r(0, 1) ? daysBetween(date, date + r(1, 3)) : weekdayOf(year, month, date)
}

function daysBetween(date: number, laterDate: number): Exercise {
  // The start day is not counted: from 12 to 15 the gap is 3. The caller keeps it between 1 and 3.
  const gap = laterDate - date
  return nquiz(
    [
      `आज महीने की ${date} तारीख है। कितने दिन बाद इसी महीने की ${laterDate} तारीख होगी?`,
      `Today the calendar shows date ${date}. In how many days will it show date ${laterDate} of the same month?`,
    ],
    gap,
    [
      `बाद की तारीख में से आज की तारीख घटाएँ: ${laterDate} − ${date} = ${gap} दिन।`,
      `Subtract today's date from the later date: ${laterDate} − ${date} = ${counted(gap, 'day', 'days')}.`,
    ],
    ['दिन', 'days'],
  )
}

function weekdayOf(year: number, month: number, date: number): Exercise {
  // `getUTCDay` gives Sunday as 0; adding 6 modulo 7 turns Monday into 0, the order in which
  // `days` is read. Building and reading the date in UTC keeps the local time zone from shifting
  // the day. `Date.UTC` counts months from 0, hence `month - 1`.
  const first = (new Date(Date.UTC(year, month - 1, 1)).getUTCDay() + 6) % 7
  const passed = date - 1
  // For date 10 of 1/2024, `first` is 0 and `passed` is 9, so `after(0)` reads index 9 % 7 = 2,
  // Wednesday. The wrong options use the offsets 1, 2 and 6, which differ from 0 and from one
  // another modulo 7.
  const after = (count: number) => days[(first + passed + count) % 7]
  const [firstHi, firstEn] = days[first]
  return quiz(
    [
      `कैलेंडर में ${month}/${year} का महीना है। 1 तारीख को ${firstHi} है। इसी महीने की ${date} तारीख को कौन-सा वार होगा?`,
      `In month ${month} of ${year}, date 1 is a ${firstEn}. Which weekday is date ${date} of the same month?`,
    ],
    after(0),
    [after(1), after(2), after(6)],
    countedOn(passed, days[first], after(0)),
  )
}

/** From the weekday of date 1 to the weekday so many days later. */
function countedOn(passed: number, [firstHi, firstEn]: Pair, [answerHi, answerEn]: Pair): Pair {
  // Date 1 needs no counting. Leaving here also means that further down zero full weeks implies
  // some days left over, so a text with "0 weeks" is never shown.
  if (!passed) return [`1 तारीख का वार दिया हुआ है: ${answerHi}।`, `The weekday of date 1 is given: ${answerEn}.`]
  const start: Pair = [`1 तारीख से ${passed} दिन आगे गिनें।`, `Count on ${counted(passed, 'day', 'days')} from date 1.`]
  const weeks = Math.floor(passed / 7)
  // 9 days are 1 week and 2 days, 14 are 2 weeks and 0 days. Only these left-over days move the
  // weekday.
  const left = passed % 7
  const [fullHi, areHi] = weeks === 1 ? ['पूरा 1 सप्ताह', 'होता है'] : [`पूरे ${weeks} सप्ताह`, 'होते हैं']
  const fullEn = counted(weeks, 'full week', 'full weeks')
  if (!left)
    return [
      `${start[0]} ${passed} दिन में ${fullHi} ${areHi}, इसलिए वार वही रहेगा: ${answerHi}।`,
      `${start[1]} That is ${fullEn}, so the weekday is the same: ${answerEn}.`,
    ]
  // Empty when less than a week has passed. Otherwise it ends in a space, because the next
  // sentence is joined straight on.
  const [takenHi, takenEn] = weeks
    ? [
        `${fullHi} हटाएँ: ${counted(left, 'दिन बचता है', 'दिन बचते हैं')}। `,
        `Take out ${fullEn}: ${counted(left, 'day is', 'days are')} left. `,
      ]
    : ['', '']
  return [
    `${start[0]} ${takenHi}${firstHi} से ${left} दिन आगे ${answerHi} है।`,
    `${start[1]} ${takenEn}So ${counted(left, 'day', 'days')} on from ${firstEn} is ${answerEn}.`,
  ]
}

export const length: Topic = {
  id: 'g3-length',
  name: ['मीटर से सेंटीमीटर', 'Metres to centimetres'],
  rule: ['1 मीटर = 100 सेंटीमीटर', '1 metre = 100 centimetres'],
  tip: [
    'पहले पूरे मीटर को सेंटीमीटर में बदलें, फिर बाकी सेंटीमीटर जोड़ें।',
    'Turn the whole metres into centimetres first, then add the rest.',
  ],
  make(r) {
    const m = r(1, 6)
    // Runs from 5 to 90, so there is always a rest to add. For 3 m 45 cm the answer is 345, and
    // the wrong options are 75 (a metre taken as 10 cm), 48 (the plain sum) and 300 (the rest
    // forgotten).
    const cm = 5 * r(1, 18)
    const total = 100 * m + cm
    return numberQuiz(
      [
        `झंडे की रस्सी ${m} मीटर ${cm} सेमी लंबी है। उसकी लंबाई कितने सेंटीमीटर है?`,
        `A flag rope is ${m} m ${cm} cm long. What is its length in centimetres?`,
      ],
      total,
      [10 * m + cm, m + cm, total - cm],
      [
        `${m} मीटर = ${100 * m} सेमी। ${100 * m} + ${cm} = ${total} सेमी।`,
        `We know that ${m} m = ${100 * m} cm. So ${100 * m} + ${cm} = ${total} cm.`,
      ],
      centimetres,
    )
  },
}

export const time: Topic = {
  id: 'g3-time',
  name: ['घड़ी में मिनट', 'Minutes on the clock'],
  rule: [
    'घड़ी की एक संख्या से अगली संख्या तक 5 मिनट होते हैं।',
    'From one number on the clock to the next there are 5 minutes.',
  ],
  tip: [
    'बड़ी सुई जिस संख्या पर है, उसे 5 से गुणा करें; 12 पर मिनट फिर 0 से शुरू होते हैं।',
    'Multiply the number that the long hand points to by 5; at 12 the minutes start again from 0.',
  ],
  make(r) {
    // Stops at 10, so `hour + 1` is at most 11 in the question and in the wrong option that uses
    // it.
    const hour = r(1, 10)
    // Leaves out 12: at 0 minutes the short hand would be on a number, not between two.
    const mark = r(1, 11)
    const minute = 5 * mark
    // With hour 4 and mark 11 this is 4:55. The wrong times take the mark itself as minutes
    // (4:11), the next hour (5:55), or one mark further, where 60 has to wrap to 0 (4:00).
    const answer = clock(hour, minute)
    return quiz(
      [
        `छोटी सुई ${hour} और ${hour + 1} के बीच है। बड़ी सुई ${mark} पर है। घड़ी में क्या समय हुआ है?`,
        `The short hand is between ${hour} and ${hour + 1}. The long hand points to ${mark}. What time is it?`,
      ],
      answer,
      [clock(hour, mark), clock(hour + 1, minute), clock(hour, (minute + 5) % 60)],
      [
        `छोटी सुई ${hour} से आगे निकल चुकी है, इसलिए घंटा ${hour} है। बड़ी सुई ${mark} × 5 = ${minute} मिनट दिखाती है। समय ${answer} है।`,
        `The short hand has passed ${hour}, so the hour is ${hour}. The long hand shows ${mark} × 5 = ${minute} minutes. The time is ${answer}.`,
      ],
    )
  },
}

export const capacity: Topic = {
  id: 'g3-capacity',
  name: ['कप से जग भरें', 'Fill the jug with cups'],
  rule: ['1 लीटर = 1000 मिलीलीटर', '1 litre = 1000 millilitres'],
  tip: [
    'एक-एक कप जोड़ते जाएँ, जब तक 1000 मिलीलीटर यानी 1 लीटर न हो जाए।',
    'Keep adding cupfuls until 1000 millilitres make 1 litre.',
  ],
  make(r) {
    // Each size divides 1000, so `cups` is a whole number: 2 litres in 250 mL cups take 2000 / 250
    // = 8. A new size must do the same.
    const cup = pick(r, [100, 200, 250, 500])
    const litres = r(1, 3)
    const millilitres = 1000 * litres
    const cups = millilitres / cup
    return numberQuiz(
      [
        `एक कप में ${cup} मिलीलीटर पानी आता है। ${litres} लीटर का जग भरने के लिए कितने भरे हुए कप चाहिए?`,
        `How many full ${cup}-millilitre cups will fill a ${litres}-litre jug?`,
      ],
      cups,
      [cups - 1, cups + 1, litres],
      [
        `${litres} लीटर = ${millilitres} मिलीलीटर। ${cup} × ${cups} = ${millilitres}। इसलिए ${cups} कप चाहिए।`,
        `We know that ${litres} L = ${millilitres} mL. Also ${cup} × ${cups} = ${millilitres}. So you need ${cups} cups.`,
      ],
      ['कप', 'cups'],
    )
  },
}

export const mass: Topic = {
  id: 'g3-mass',
  name: ['तराज़ू और बाट', 'Balance and weights'],
  rule: [
    'तराज़ू के पलड़े बराबर हों, तो चीज़ का वज़न दूसरे पलड़े के सभी बाटों के बराबर होता है।',
    'On a level balance, a thing weighs as much as all the weights on the other pan.',
  ],
  tip: ['सबसे भारी बाट से जोड़ना शुरू करें।', 'Start adding with the heaviest weight.'],
  make(r) {
    // The three lists overlap, so two weights can be equal (100, 100 and 20) and the second can be
    // heavier than the first. The total lies between 160 and 750 g.
    const a = pick(r, [100, 200, 500])
    const b = pick(r, [50, 100, 200])
    const c = pick(r, [10, 20, 50])
    const total = a + b + c
    return nquiz(
      [
        `तराज़ू के एक पलड़े में डिब्बा है। दूसरे में ${a} ग्राम, ${b} ग्राम और ${c} ग्राम के बाट हैं। दोनों पलड़े बराबर हैं। डिब्बे का वज़न कितना है?`,
        `A box balances weights of ${a} g, ${b} g and ${c} g. How much does it weigh?`,
      ],
      total,
      [`बाट जोड़ें: ${a} + ${b} + ${c} = ${total} ग्राम।`, `Add the weights: ${a} + ${b} + ${c} = ${total} g.`],
      ['ग्राम', 'g'],
    )
  },
}

export const calendar: Topic = {
  id: 'g3-calendar',
  name: ['तारीख और वार', 'Dates and weekdays'],
  rule: [
    'हर 7 दिन बाद वही वार फिर आता है। एक ही महीने की दो तारीखों का अंतर बताता है कि कितने दिन बीते।',
    'The same weekday comes back every 7 days. The difference of two dates in one month is the number of days between them.',
  ],
  tip: [
    'जिस तारीख से चलें, उसे न गिनें; अगले दिन से गिनना शुरू करें।',
    'Do not count the date you start from; begin with the next day.',
  ],
  make: calQuestion,
}
