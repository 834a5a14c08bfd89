/*
 * Defines the class 2 topics on money, time, measuring and charts. Each topic pairs fixed teaching
 * texts with a make function that draws its values from the random source r and returns a finished
 * quiz. Some build their question here and pass it to a quiz frame; others hand r straight to a
 * shared generator of the kit. The topics keep no state, so what varies between two quizzes comes
 * from r.
 */
import { pick } from '../../../common/random'
import type { Pair } from '../../../common/text'
import { groupMeasure, groupTable, weekdays } from '../../kit/everyday'
import { nquiz, numberQuiz, quiz } from '../../kit/frames/junior'
import { clock } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'
import { rupees } from '../../kit/units'

/** February is left out: its length changes. */
const months: readonly (readonly [name: Pair, days: number])[] = [
  [['जनवरी', 'January'], 31],
  [['मार्च', 'March'], 31],
  [['अप्रैल', 'April'], 30],
  [['मई', 'May'], 31],
  [['जून', 'June'], 30],
  [['जुलाई', 'July'], 31],
  [['अगस्त', 'August'], 31],
  [['सितंबर', 'September'], 30],
  [['अक्टूबर', 'October'], 31],
  [['नवंबर', 'November'], 30],
  [['दिसंबर', 'December'], 31],
]

export const money: Topic = {
  id: 'g2-money',
  name: ['एक जैसे सिक्के', 'Coins of one kind'],
  rule: ['एक सिक्के का मान × सिक्कों की संख्या = कुल रुपये', 'Value of one coin × number of coins = rupees in all'],
  tip: [
    'सिक्के एक जैसे हों, तो हर सिक्के पर उसका मान जोड़ते हुए आगे गिनें।',
    'When the coins are equal, count on by the value of one coin.',
  ],
  // Passes the wrong options on explicitly, each one modelled on a slip. For 3 coins of 5 rupees
  // the total is 15, and the options are 8 from adding instead of multiplying, then 10 and 20 from
  // counting one coin too few or too many.
  make(r) {
    const coin = pick(r, [2, 5, 10])
    const coins = r(2, 6)
    const total = coin * coins
    // Lists the running totals that the tip tells the child to say aloud. For 3 coins of 5 it is
    // "5, 10, 15"; the last entry equals total, because place starts at 0 and 1 is added.
    const jumps = Array.from({ length: coins }, (_, place) => coin * (place + 1)).join(', ')
    return numberQuiz(
      [
        `आपके पास ${coin} रुपये वाले ${coins} सिक्के हैं। कुल कितने रुपये हैं?`,
        `You have ${coins} coins worth ${coin} rupees each. How many rupees do you have?`,
      ],
      total,
      [coin + coins, total - coin, total + coin],
      [
        `हर सिक्के पर ${coin} जोड़ें: ${jumps}। कुल ${total} रुपये हैं।`,
        `Add ${coin} for each coin: ${jumps}. That makes ${total} rupees.`,
      ],
      rupees,
    )
  },
}

export const fullHours: Topic = {
  id: 'g2-clock',
  name: ['घड़ी में पूरे घंटे', 'Full hours on the clock'],
  rule: [
    'बड़ी सुई 12 पर हो, तो ठीक उतने बजे होते हैं, जितने पर छोटी सुई है।',
    'When the long hand is at 12, it is exactly the hour that the short hand shows.',
  ],
  tip: [
    'पहले छोटी सुई देखें; बड़ी सुई के 12 पर पहुँचते ही नया घंटा शुरू होता है।',
    'Read the short hand first; a new hour begins when the long hand reaches 12.',
  ],
  // The options are the same hour at half past, the next hour and the one before. For 1 o'clock
  // they stand for 1:30, 2:00 and 12:00.
  make(r) {
    // Stopping at 11 keeps hour + 1 at 12 or below, so the next hour needs no wrap. Going back
    // does need one, which is why hour 1 is turned into 12 below.
    const hour = r(1, 11)
    const answer = clock(hour, 0)
    return quiz(
      [
        `स्टेशन की घड़ी में छोटी सुई ${hour} पर और बड़ी सुई 12 पर है। सही समय चुनें।`,
        `The short hand of the station clock is at ${hour} and the long hand is at 12. Choose the time.`,
      ],
      answer,
      [clock(hour, 30), clock(hour + 1, 0), clock(hour === 1 ? 12 : hour - 1, 0)],
      [
        `छोटी सुई घंटा दिखाती है: ${hour}। बड़ी सुई मिनट दिखाती है: 0। इसलिए समय ${answer} है।`,
        `The short hand shows the hour: ${hour}. The long hand shows the minutes: 0. So the time is ${answer}.`,
      ],
    )
  },
}

export const measure: Topic = {
  id: 'g2-measure',
  name: ['क्लिप, कप और बाट', 'Clips, cups and weights'],
  rule: [
    'पूरी लंबाई, वज़न या बर्तन में आने वाला पानी नापने के लिए एक ही इकाई बार-बार लें।',
    'Use one unit again and again to measure a whole length, a weight or how much a pot holds.',
  ],
  tip: ['न कोई इकाई छोड़ें, न किसी को दो बार गिनें।', 'Leave no unit out and count none twice.'],
  make: r => groupMeasure(r, 16),
}

export const calendar: Topic = {
  id: 'g2-calendar',
  name: ['कौन-सा वार आएगा?', 'Which weekday comes?'],
  rule: [
    'सप्ताह में 7 दिन होते हैं। अगली तारीख को अगला वार आता है।',
    'A week has 7 days. The next date falls on the next weekday.',
  ],
  tip: ['कल से गिनना शुरू करें और हर दिन पर एक उँगली मोड़ें।', 'Start with tomorrow and fold one finger for each day.'],
  make: r => weekdays(r, 7),
}

export const paise: Topic = {
  id: 'g2-paise',
  name: ['रुपये और पैसे', 'Rupees and paise'],
  rule: ['100 पैसे = 1 रुपया', '100 paise = 1 rupee'],
  tip: ['पहले रुपयों को पैसों में बदलें।', 'Change the rupees into paise first.'],
  // Works in paise throughout, as the tip advises: ₹2 becomes 200 paise, and 200 ÷ 25 = 8 tokens.
  make(r) {
    // Each value divides 100, so the division below leaves no remainder. A value such as 30 would
    // ask for a fraction of a token.
    const coin = pick(r, [5, 10, 20, 25, 50])
    // Inside make, money and paise are plain numbers that hide the exported topics of the same
    // names.
    const money = r(1, 3)
    const paise = 100 * money
    // Ranges from 2 (₹1 in tokens of 50) to 60 (₹3 in tokens of 5), so the plural "tokens" fits
    // each case.
    const tokens = paise / coin
    return nquiz(
      [
        `गिनती के खेल में हर टोकन ${coin} पैसे का है। ₹${money} बनाने के लिए कितने टोकन चाहिए?`,
        `In a counting game, each token is worth ${coin} paise. How many tokens make ₹${money}?`,
      ],
      tokens,
      [
        `₹${money} = ${paise} पैसे। ${paise} ÷ ${coin} = ${tokens} टोकन।`,
        `We know that ₹${money} = ${paise} paise. So ${paise} ÷ ${coin} = ${tokens} tokens.`,
      ],
    )
  },
}

export const data: Topic = {
  id: 'g2-data',
  name: ['गेंदों का चार्ट', 'A chart of balls'],
  rule: ['हर समूह के चित्र अलग-अलग गिनें।', 'Count the pictures of each group separately.'],
  tip: ['जिस बच्चे के बारे में पूछा है, उसके नाम पर उँगली रखें।', 'Put a finger on the name of the child asked about.'],
  make: r => groupTable(r, ['गेंद', 'ball'], ['कितनी गेंदें', 'balls'], 1),
}

export const daysLeft: Topic = {
  id: 'g2-months',
  name: ['महीने के बाकी दिन', 'Days left in the month'],
  rule: [
    'सप्ताह में 7 दिन और साल में 12 महीने होते हैं। अप्रैल, जून, सितंबर और नवंबर में 30 दिन होते हैं। फ़रवरी को छोड़कर बाकी महीनों में 31 दिन होते हैं।',
    'A week has 7 days and a year has 12 months. April, June, September and November have 30 days. The other months, except February, have 31 days.',
  ],
  tip: [
    'महीने के अंत का ध्यान रखें: आखिरी तारीख के बाद अगले महीने की 1 तारीख आती है।',
    'Mind the end of the month: after its last date comes the 1st of the next month.',
  ],
  // Counts the days after today, so today itself is not included. On 27 April the answer is 30 −
  // 27 = 3, for the 28th, 29th and 30th.
  make(r) {
    // Unpacks the Hindi name, the English name and the length in one go, so all three belong to
    // the same month.
    const [[monthHi, month], days] = pick(r, months)
    // With months of 30 or 31 days this leaves 3 to 11 days, never 0 or 1. The unit "days" can
    // thus stay plural.
    const today = r(20, 27)
    const left = days - today
    return nquiz(
      [
        `आज ${today} ${monthHi} है। आज के बाद ${monthHi} के कितने दिन बाकी हैं?`,
        `Today is ${today} ${month}. After today, how many days are left in ${month}?`,
      ],
      left,
      [
        `${monthHi} में ${days} दिन होते हैं। ${days} − ${today} = ${left} दिन।`,
        `There are ${days} days in ${month}. So ${days} − ${today} = ${left} days.`,
      ],
      ['दिन', 'days'],
    )
  },
}
