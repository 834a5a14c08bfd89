/*
 * Builds exercises about time: the length of a train journey, leap years, the 24-hour clock, and
 * hours turned into minutes. Each make function draws its numbers within ranges that keep the
 * question simple, computes the answer, and reuses the same values in the worked solution. The two
 * unit pairs and hourOf24 serve the topics below them, and nothing is kept between calls.
 */
import type { Pair } from '../../../common/text'
import { nquiz, numberQuiz, quiz } from '../../kit/frames/junior'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import { clock } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

/**
 * Goes to the frame as the unit of the journey time; the working spells the word out itself.
 */
const minutes: Pair = ['मिनट', 'minutes']
/**
 * Shared by both leap-year questions, whose answers are numbers of days.
 */
const dayUnit: Pair = ['दिन', 'days']

/**
 * The journey crosses exactly one full hour, which is what the rule of splitting it there depends
 * on.
 */
export const duration: Topic = {
  id: 'g4-duration',
  name: ['सुबह की रेल यात्रा', 'A morning train journey'],
  rule: [
    'पहले अगले पूरे घंटे तक के मिनट गिनें, फिर वहाँ से पहुँचने तक के मिनट जोड़ें।',
    'Count the minutes to the next full hour, then add the minutes up to the arrival.',
  ],
  tip: [
    '1 घंटे में 60 मिनट होते हैं, इसलिए यात्रा को पूरे घंटे पर दो भागों में बाँटें।',
    '1 hour has 60 minutes, so split the journey at the full hour.',
  ],
  make(r) {
    // Arrival falls in the hour after departure, so a latest departure hour of 10 keeps both times
    // before noon, as the question says.
    const hour = r(6, 10)
    // Minutes run from 35 to 55 here and from 5 to 30 for the arrival. The journey therefore lasts
    // 10 to 55 minutes, and start - end, used as a wrong option, stays positive.
    const start = 5 * r(7, 11)
    const end = 5 * r(1, 6)
    const before = 60 - start
    // Leaving at 8:45 and arriving at 9:20 gives 15 + 20 = 35. Inside make this name hides the
    // exported topic.
    const duration = before + end
    const leaves = clock(hour, start)
    const full = clock(hour + 1, 0)
    const arrives = clock(hour + 1, end)
    // The first two wrong options combine the clock minutes without regard to the full hour; the
    // others miss the answer by 5.
    return numberQuiz(
      [
        `एक रेलगाड़ी सुबह ${leaves} बजे चलती है और ${arrives} बजे अगले स्टेशन पर पहुँचती है। यात्रा में कितने मिनट लगते हैं?`,
        `A morning train leaves at ${leaves} and arrives at ${arrives}. How many minutes does the journey take?`,
      ],
      duration,
      [start - end, start + end, duration + 5, duration - 5],
      [
        `${leaves} से ${full} तक ${before} मिनट। ${full} से ${arrives} तक ${end} मिनट। ${before} + ${end} = ${duration} मिनट।`,
        `From ${leaves} to ${full} is ${before} minutes. From ${full} to ${arrives} is ${end} minutes. So ${before} + ${end} = ${duration} minutes.`,
      ],
      minutes,
    )
  },
}

export const leap: Topic = {
  id: 'g4-leap',
  name: ['लीप वर्ष है या नहीं?', 'Leap year or not?'],
  rule: [
    'जिस वर्ष में 4 का पूरा-पूरा भाग जाता है, वह लीप वर्ष है। 1900 जैसा शताब्दी वर्ष तभी लीप वर्ष है, जब उसमें 400 का पूरा-पूरा भाग जाए।',
    'A year that is divisible by 4 is a leap year. A century year such as 1900 is a leap year only if it is divisible by 400.',
  ],
  tip: ['लीप वर्ष में फ़रवरी का एक दिन बढ़ जाता है।', 'In a leap year, February gets one extra day.'],
  make(r) {
    // The range holds no century year, so testing for 4 is enough below. Extending it to 2100
    // would need the 400 rule as well, because 2100 is divisible by 4 and yet a common year.
    const year = r(2020, 2050)
    const leap = year % 4 === 0
    // The reason is built once and opens the working of whichever question is asked.
    const kind: Pair = leap
      ? [
          `${year} में 4 का पूरा-पूरा भाग जाता है, इसलिए यह लीप वर्ष है।`,
          `The year ${year} is divisible by 4, so it is a leap year.`,
        ]
      : [
          `${year} में 4 का पूरा-पूरा भाग नहीं जाता, इसलिए यह साधारण वर्ष है।`,
          `The year ${year} is not divisible by 4, so it is a common year.`,
        ]
    // A draw of 1 asks about February, 0 about the whole year.
    if (r(0, 1)) {
      // 2024 gives 29 and 2023 gives 28. Both are in the list of choices, as it has to contain the
      // answer.
      const february = leap ? 29 : 28
      return nquiz(
        [`वर्ष ${year} की फ़रवरी में कितने दिन होते हैं?`, `How many days does February have in the year ${year}?`],
        february,
        [`${kind[0]} इसकी फ़रवरी में ${february} दिन होते हैं।`, `${kind[1]} Its February has ${february} days.`],
        dayUnit,
        [28, 29, 30, 31],
      )
    }
    // The choices include 365 and 366, so the list fits common and leap years alike.
    return nquiz(
      [`वर्ष ${year} में कुल कितने दिन होते हैं?`, `How many days are there in the whole year ${year}?`],
      leap ? 366 : 365,
      leap
        ? [
            `${kind[0]} फ़रवरी में 1 दिन बढ़ जाता है। 365 + 1 = 366 दिन।`,
            `${kind[1]} February gets 1 extra day. So 365 + 1 = 366 days.`,
          ]
        : [`${kind[0]} साधारण वर्ष में 365 दिन होते हैं।`, `${kind[1]} A common year has 365 days.`],
      dayUnit,
      [364, 365, 366, 367],
    )
  },
}

/** How a 24-hour clock writes an hour from 0 to 23. */
function hourOf24(hour: number): Pair {
  // Midnight is tested first; otherwise the next branch would take it and lose the special
  // explanation.
  if (hour === 0) return ['आधी रात के बाद के पहले घंटे को 00 लिखते हैं।', 'The first hour after midnight is written 00.']
  if (hour < 10)
    return [
      `24 घंटे वाली घड़ी में घंटा दो अंकों में लिखते हैं: 0${hour}।`,
      `A 24-hour clock shows the hour with two digits: 0${hour}.`,
    ]
  // Hours 10, 11 and 12 are written unchanged, while 15 shows its working as 3 + 12 = 15.
  const working = hour > 12 ? `${hour - 12} + 12 = ${hour}` : hour
  return [`24 घंटे वाली घड़ी में घंटा ${working} है।`, `The hour on a 24-hour clock is ${working}.`]
}

export const clock24: Topic = {
  id: 'g4-clock24',
  name: ['24 घंटे वाली घड़ी', 'The 24-hour clock'],
  rule: [
    '1 PM से 11 PM तक घंटे में 12 जोड़ें। दोपहर के 12 बजे घंटा 12 और आधी रात को घंटा 00 होता है।',
    'From 1 PM to 11 PM add 12 to the hour. Noon is hour 12 and midnight is hour 00.',
  ],
  tip: ['नया दिन आधी रात को 00:00 बजे शुरू होता है।', 'A new day starts at midnight, at 00:00.'],
  make(r) {
    const h = r(1, 12)
    const m = 5 * r(0, 11)
    const pm = r(0, 1)
    // The remainder turns 12 into 0 before the afternoon's 12 is added: 12 AM becomes 0, 12 PM
    // becomes 12 and 11 PM becomes 23.
    const hour = (h % 12) + 12 * pm
    // Offset 0 must stay first, since the first result is taken as the answer. The others are half
    // a day off, one hour late, and one hour early, as adding 23 modulo 24 goes back by 1. For 3
    // PM the hours are 15, 3, 16 and 14. Padding to five characters supplies the leading zero of
    // early hours.
    const [answer, ...others] = [0, 12, 1, 23].map(later => clock((hour + later) % 24, m).padStart(5, '0'))
    const shown = `${clock(h, m)} ${pm ? 'PM' : 'AM'}`
    const [hourHi, hourEn] = hourOf24(hour)
    return quiz(
      [`${shown} को 24 घंटे वाली घड़ी में कैसे लिखेंगे?`, `How would you write ${shown} on a 24-hour clock?`],
      answer,
      others,
      [`${hourHi} मिनट ${m} ही रहते हैं। इसलिए ${answer} लिखेंगे।`, `${hourEn} The minutes stay ${m}. So write ${answer}.`],
    )
  },
}

export const timeConvert: Topic = {
  id: 'c4-time-convert',
  name: ['घंटे और मिनट', 'Hours and minutes'],
  rule: ['1 घंटा = 60 मिनट', '1 hour = 60 minutes'],
  tip: startWithGivens,
  make(r) {
    const hours = r(1, 9)
    // At least 1 minute is left over, so the pupil must both multiply and add.
    const rest = r(1, 59)
    // 2 h 35 min gives 120 + 35 = 155.
    const total = 60 * hours + rest
    return numberFound(
      [`${hours} घंटे ${rest} मिनट में कुल कितने मिनट होते हैं?`, `How many minutes are in ${hours} h ${rest} min?`],
      total,
      [
        `हर घंटे में 60 मिनट होते हैं: ${hours} × 60 = ${60 * hours}। बाकी मिनट जोड़ें: ${60 * hours} + ${rest} = ${total}।`,
        `Each hour has 60 minutes: ${hours} × 60 = ${60 * hours}. Add the other minutes: ${60 * hours} + ${rest} = ${total}.`,
      ],
    )
  },
}
