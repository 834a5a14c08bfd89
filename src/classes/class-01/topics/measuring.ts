/*
 * Builds Class 1 questions on measuring, time and simple data. A topic's `make` receives the
 * random source `r`, draws new numbers from it and returns one question with its answer and
 * working, worded in Hindi at index 0 and English at index 1 of each `Pair`. `measure`, `data` and
 * half of `day` leave the wording to kit/everyday; the other topics write their own sentences.
 * `quiz` is handed wrong answers beside the right one, while `numberFound` gets just the number
 * and the working. The tables at the top are constants that the calls share and do not change.
 */
import { pick } from '../../../common/random'
import { counted, type Pair } from '../../../common/text'
import { groupMeasure, groupTable, weekdays } from '../../kit/everyday'
import { countFrom, type Identified, identify, quiz } from '../../kit/frames/junior'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import type { Topic } from '../../kit/topic'

/**
 * These four pairs are both the choices that `day` offers and the answers in `timesOfDay`, so the
 * wording of a choice and its answer cannot drift apart.
 */
const morning: Pair = ['सुबह', 'morning']
const afternoon: Pair = ['दोपहर', 'afternoon']
const evening: Pair = ['शाम', 'evening']
const night: Pair = ['रात', 'night']

/**
 * Each entry holds the question, the answer and the explanation, in that order. The answer must be
 * one of the four choices that `day` passes on. A question may name the neighbouring parts of the
 * day but not its own answer: the one for afternoon mentions just morning and evening.
 */
const timesOfDay: readonly Identified[] = [
  [
    ['सूरज उग रहा है। यह दिन का कौन-सा समय है?', 'The sun is rising. Which part of the day is it?'],
    morning,
    ['सूरज सुबह उगता है।', 'The sun rises in the morning.'],
  ],
  [
    [
      'सुबह बीत चुकी है और शाम अभी होनी है। यह दिन का कौन-सा समय है?',
      'The morning is over and the evening is still to come. Which part of the day is it?',
    ],
    afternoon,
    ['सुबह और शाम के बीच दोपहर होती है।', 'The afternoon lies between the morning and the evening.'],
  ],
  [
    ['सूरज डूबने वाला है। यह दिन का कौन-सा समय है?', 'The sun is about to set. Which part of the day is it?'],
    evening,
    ['सूरज शाम को डूबता है।', 'The sun sets in the evening.'],
  ],
  [
    [
      'शाम बीत चुकी है और अगली सुबह अभी नहीं हुई है। यह कौन-सा समय है?',
      'The evening has passed and the next morning has not begun. Which part of the day is it?',
    ],
    night,
    ['शाम और अगली सुबह के बीच रात होती है।', 'The night lies between the evening and the next morning.'],
  ],
]

/**
 * `first` and `second` double as answer choices. The English names carry no article because the
 * explanation in `compareMeasures` puts "the" before them. `q` takes the counts in the order of
 * the two things, not by size, so the caller decides which one is larger.
 */
const measures: readonly { first: Pair; second: Pair; q(first: number, second: number): Pair }[] = [
  {
    first: ['लाल रास्ता', 'red path'],
    second: ['नीला रास्ता', 'blue path'],
    // Each wording says that the units are equal. Without that, the larger count would not prove
    // the larger measurement.
    q: (first, second) => [
      `बराबर कदमों से नापने पर लाल रास्ता ${first} कदम और नीला रास्ता ${second} कदम का है। कौन-सा रास्ता लंबा है?`,
      `The red path is ${first} steps long and the blue path is ${second} steps long. All the steps are equal. Which one is longer?`,
    ],
  },
  {
    first: ['पहली थैली', 'first bag'],
    second: ['दूसरी थैली', 'second bag'],
    q: (first, second) => [
      `एक जैसे बाटों से तौलने पर पहली थैली ${first} बाटों के और दूसरी थैली ${second} बाटों के बराबर है। कौन-सी थैली भारी है?`,
      `The first bag weighs as much as ${first} weights and the second bag as much as ${second} weights. All the weights are equal. Which one is heavier?`,
    ],
  },
  {
    first: ['पहला जग', 'first jug'],
    second: ['दूसरा जग', 'second jug'],
    q: (first, second) => [
      `बराबर कपों से नापने पर पहले जग में ${first} कप और दूसरे जग में ${second} कप पानी आता है। किस जग में अधिक पानी आता है?`,
      `The first jug holds ${first} cups of water and the second jug holds ${second} cups. All the cups are equal. Which one holds more water?`,
    ],
  },
]

export const measure: Topic = {
  id: 'g1-measure',
  name: ['बराबर इकाइयों से नापें', 'Measure in equal units'],
  rule: ['बराबर इकाइयाँ गिनकर नापते हैं।', 'We measure by counting equal units.'],
  tip: ['हर इकाई को एक बार गिनें और बीच में खाली जगह न छोड़ें।', 'Count each unit once and leave no gaps.'],
  // `groupMeasure` makes the whole question, so the texts above must suit whatever it asks.
  make: r => groupMeasure(r, 8),
}

export const day: Topic = {
  id: 'g1-day',
  name: ['मेरा दिन, मेरा सप्ताह', 'My day and my week'],
  rule: [
    'सुबह, दोपहर, शाम और रात इसी क्रम में आती हैं। हर 7 दिन बाद वही वार फिर आता है।',
    'Morning, afternoon, evening and night come in this order. The same weekday comes back every 7 days.',
  ],
  tip: ['आज को न गिनें, कल से गिनना शुरू करें।', 'Do not count today; start counting from tomorrow.'],
  // A coin toss picks between a weekday question and a part-of-day question. The rule above
  // therefore covers both kinds, while the tip about not counting today helps with weekdays.
  make: r => (r(0, 1) ? weekdays(r, 3) : identify(r, [morning, afternoon, evening, night], timesOfDay)),
}

export const data: Topic = {
  id: 'g1-data',
  name: ['खिलौनों का चार्ट', 'A chart of toys'],
  rule: [
    'हर चीज़ के लिए एक निशान लगाएँ और एक जैसे निशान गिनें।',
    'Make one mark for each thing and count the marks that are alike.',
  ],
  tip: ['पहले वह नाम ढूँढें जिसके बारे में पूछा गया है।', 'First find the name that is asked about.'],
  make: r => groupTable(r, ['खिलौना', 'toy'], ['कितने खिलौने', 'toys'], 1),
}

export const compareMeasures: Topic = {
  id: 'g1-compare-measures',
  name: ['लंबा, भारी या ज़्यादा?', 'Longer, heavier or more?'],
  rule: [
    'इकाई एक ही हो, तो जिसमें ज़्यादा इकाइयाँ आती हैं, वही बड़ा है।',
    'With the same unit, the larger count means the larger measurement.',
  ],
  tip: ['दोनों चीज़ों को एक जैसी इकाई से नापें।', 'Measure both things with the same units.'],
  make(r) {
    // `big` exceeds `small` by at least 1, so the counts are never equal and "Both are equal." is
    // a wrong answer in every round. The counts stay between 2 and 8.
    const small = r(2, 5)
    const big = small + r(1, 3)
    // Drawn apart from the sizes, so the larger count can belong to either thing and its place in
    // the sentence gives nothing away.
    const firstWins = r(0, 1) === 0
    const { first, second, q } = pick(r, measures)
    // This order must match the order of the counts passed to `q` below. With 3 and 5 and
    // `firstWins` false, the text is `q(3, 5)`: the second thing has 5 units and is the answer.
    const [answer, other] = firstWins ? [first, second] : [second, first]
    return quiz(
      firstWins ? q(big, small) : q(small, big),
      answer,
      [other, ['दोनों बराबर', 'Both are equal.'], ['माप फिर से चाहिए', 'Measure them again.']],
      [
        `दोनों की इकाई एक ही है। ${big} > ${small}, इसलिए उत्तर है: ${answer[0]}।`,
        `Both are measured in the same unit. Since ${big} > ${small}, the answer is the ${answer[1]}.`,
      ],
    )
  },
}

export const handspan: Topic = {
  id: 'c1-handspan',
  name: ['ज़्यादा लंबी मेज़', 'The longer table'],
  rule: [
    'दूसरी मेज़ जितनी ज़्यादा लंबी है, उतना पहली मेज़ की लंबाई में जोड़ें।',
    'Add the extra length to the length of the first table.',
  ],
  tip: startWithGivens,
  make(r) {
    // The first table is at least 2 blocks long, so the Hindi plural for blocks fits it as
    // written. `extra` can be 1, which is why its Hindi noun goes through `counted`. With 6 and 3
    // the answer is 9; the largest possible is 14.
    const short = r(2, 9)
    const extra = r(1, 5)
    return numberFound(
      [
        `बराबर गुटकों से नापने पर एक मेज़ ${short} गुटके लंबी है। दूसरी मेज़ उससे ${counted(extra, 'गुटका', 'गुटके')} ज़्यादा लंबी है। दूसरी मेज़ कितने गुटके लंबी है?`,
        `One table is ${short} equal blocks long. Another table is ${extra} blocks longer. How many blocks long is the other table?`,
      ],
      short + extra,
      [
        `पहली मेज़ की लंबाई में ${extra} जोड़ें: ${short} + ${extra} = ${short + extra}।`,
        `Add ${extra} to the length of the first table: ${short} + ${extra} = ${short + extra}.`,
      ],
    )
  },
}

export const calendarDays: Topic = {
  id: 'c1-calendar-days',
  name: ['आगे की तारीख', 'A later date'],
  rule: ['जितने दिन बाद की तारीख चाहिए, उतने दिन आगे गिनें।', 'Count one date forward for each day.'],
  tip: startWithGivens,
  make(r) {
    // The latest result is 19 + 5 = 24, a date that every month has, so the question need not name
    // a month or deal with its end.
    const today = r(1, 19)
    const days = r(1, 5)
    const then = today + days
    return numberFound(
      [
        `आज महीने की ${today} तारीख है। ${days} दिन बाद कौन-सी तारीख होगी?`,
        `Today is day ${today} of the month. Which date comes ${days} days later?`,
      ],
      then,
      [
        `${today} के बाद गिनें: ${countFrom(today + 1, then)}। इसलिए ${today} + ${days} = ${then}।`,
        `Count on after ${today}: ${countFrom(today + 1, then)}. So ${today} + ${days} = ${then}.`,
      ],
    )
  },
}

export const dataTotal: Topic = {
  id: 'c1-data-total',
  name: ['सूची के सब खिलौने', 'All toys on the list'],
  rule: ['कुल जानने के लिए दोनों गिनतियाँ जोड़ें।', 'Add both counts to find the total.'],
  tip: startWithGivens,
  make(r) {
    // Both counts start at 1, so there is always something to add. The total lies between 2 and
    // 18; 4 balls and 7 cars make 11.
    const balls = r(1, 9)
    const cars = r(1, 9)
    return numberFound(
      [
        `खिलौनों की सूची देखें। गेंद: ${balls}, कार: ${cars}। कुल कितने खिलौने हैं?`,
        `Look at the list of toys. Balls: ${balls}, cars: ${cars}. How many toys are there in all?`,
      ],
      balls + cars,
      [
        `दोनों गिनतियाँ जोड़ें: ${balls} + ${cars} = ${balls + cars}।`,
        `Add both counts: ${balls} + ${cars} = ${balls + cars}.`,
      ],
    )
  },
}
