/*
 * Builds questions on elapsed time, on steady speed and on changing times into seconds. Each make
 * draws whole numbers through r, computes the result and fills the Hindi and English texts from
 * the same values. The speed questions choose their quantities first and multiply them, so the
 * later divisions come out whole. Elapsed time goes through numberQuestion, which also takes a
 * list of further numbers, while the other topics use nquiz.
 */
import { counted, type Pair } from '../../../common/text'
import { nquiz } from '../../kit/frames/junior'
import { numberQuestion } from '../../kit/frames/middle'
import { clock } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'
import { minutes } from '../../kit/units'

const kilometres: Pair = ['किमी', 'km']

const hours: Pair = ['घंटे', 'hours']
const speeds: Pair = ['किमी/घंटा', 'km/h']

const seconds: Pair = ['सेकंड', 'seconds']

export const time: Topic = {
  id: 'g5-time',
  name: ['समय का अंतर', 'Elapsed time'],
  rule: ['लगा समय = पहुँचने का समय − चलने का समय', 'Elapsed time = Arrival time − Departure time'],
  tip: [
    'पहले अगले पूरे घंटे तक के मिनट गिनें, फिर उसके बाद के मिनट जोड़ें।',
    'Count the minutes up to the next full hour, then add the minutes after it.',
  ],
  make(r) {
    const hour = r(6, 10)
    // Departure falls between 25 and 55 minutes past and arrival between 5 and 25 minutes past the
    // next hour. The journey thus crosses exactly one full hour, which the method in the tip
    // depends on. With an hour of at most 10, arrival is still before noon, as the word for
    // morning requires.
    const start = 5 * r(5, 11)
    const end = 5 * r(1, 5)
    // Splits the journey at the full hour: leaving at 8:45 and arriving at 9:20 gives 15 + 20 = 35
    // minutes.
    const before = 60 - start
    const journey = before + end
    const [leaves, full, arrives] = [clock(hour, start), clock(hour + 1, 0), clock(hour + 1, end)]
    // The numbers beside the answer imitate slips. start + end adds the two minute readings, and
    // 60 + end counts a whole hour before the full hour. For a start at 45 and an end at 20 they
    // are 65 and 80 beside the answer 35, with 45 and 40 as near values.
    return numberQuestion(
      [
        `एक रेलगाड़ी सुबह ${leaves} बजे चलती है और ${arrives} बजे पहुँचती है। यात्रा में कितने मिनट लगते हैं?`,
        `A train leaves at ${leaves} in the morning and arrives at ${arrives}. How many minutes does the journey take?`,
      ],
      journey,
      [start + end, journey + 10, 60 + end, journey + 5],
      [
        `${leaves} से ${full} तक ${before} मिनट और ${full} से ${arrives} तक ${end} मिनट होते हैं। इसलिए यात्रा में ${before} + ${end} = ${journey} मिनट लगते हैं।`,
        `From ${leaves} to ${full} is ${before} minutes, and from ${full} to ${arrives} is ${end} minutes. So the journey takes ${before} + ${end} = ${journey} minutes.`,
      ],
      minutes,
    )
  },
}

export const trip: Topic = {
  id: 'g5-trip',
  name: ['चाल, दूरी और समय', 'Speed, distance and time'],
  rule: [
    'चाल एक समान हो, तो दूरी = चाल × समय, समय = दूरी ÷ चाल और चाल = दूरी ÷ समय।',
    'At a steady speed, distance = speed × time, time = distance ÷ speed and speed = distance ÷ time.',
  ],
  tip: ['चाल किमी प्रति घंटा में हो, तो समय घंटों में लें।', 'With the speed in km per hour, take the time in hours.'],
  make(r) {
    const speed = 5 * r(2, 15)
    const time = r(2, 8)
    // Multiplying first makes both divisions exact: 45 km/h for 4 hours gives 180 km, and 180 ÷ 45
    // and 180 ÷ 4 lead back to the chosen numbers.
    const distance = speed * time
    // Chooses the unknown: 0 asks for the distance, 1 for the time, and what remains falls through
    // to the speed. The unit passed to nquiz has to change with it.
    const form = r(0, 2)
    if (form === 0)
      return nquiz(
        [
          `एक रेलगाड़ी ${time} घंटे चलती है। उसकी चाल हर समय ${speed} किमी प्रति घंटा रहती है। वह कितनी दूरी तय करती है?`,
          `A train runs for ${time} hours at a steady ${speed} km per hour. How far does it go?`,
        ],
        distance,
        [
          `रेलगाड़ी हर घंटे ${speed} किमी चलती है। ${speed} × ${time} = ${distance} किमी।`,
          `The train covers ${speed} km each hour. So ${speed} × ${time} = ${distance} km.`,
        ],
        kilometres,
      )
    if (form === 1)
      return nquiz(
        [
          `एक बस को ${distance} किमी दूर जाना है। उसकी चाल हर समय ${speed} किमी प्रति घंटा रहती है। उसे कितने घंटे लगेंगे?`,
          `A bus has to go ${distance} km. It runs at a steady ${speed} km per hour. How many hours does it need?`,
        ],
        time,
        [
          `समय = दूरी ÷ चाल = ${distance} ÷ ${speed} = ${time} घंटे।`,
          `Time = distance ÷ speed = ${distance} ÷ ${speed} = ${time} hours.`,
        ],
        hours,
      )
    return nquiz(
      [
        `एक कार ${time} घंटे में ${distance} किमी चलती है। उसकी औसत चाल कितनी है?`,
        `A car covers ${distance} km in ${time} hours. What is its average speed?`,
      ],
      speed,
      [
        `औसत चाल = कुल दूरी ÷ कुल समय = ${distance} ÷ ${time} = ${speed} किमी/घंटा।`,
        `Average speed = total distance ÷ total time = ${distance} ÷ ${time} = ${speed} km/h.`,
      ],
      speeds,
    )
  },
}

export const inSeconds: Topic = {
  id: 'g5-seconds',
  name: ['समय को सेकंड में बदलें', 'Changing times into seconds'],
  rule: ['1 घंटा = 60 मिनट = 3600 सेकंड, 1 मिनट = 60 सेकंड', '1 hour = 60 minutes = 3600 seconds, 1 minute = 60 seconds'],
  tip: ['जोड़ने से पहले हर भाग को सेकंड में बदलें।', 'Change each part into seconds before you add.'],
  make(r) {
    // Hours may be 0, but minutes and seconds start at 1, so there are always at least two parts
    // to add.
    const h = r(0, 2)
    const min = r(1, 15)
    const s = r(1, 55)
    const total = 3600 * h + 60 * min + s
    // The hour term is left out when h is 0, so the working has no "0 × 3600". For 1 h 5 min 20 s
    // it reads 3600 + 300 + 20 = 3920; without the hour it begins at the minutes.
    const sum = h
      ? `${h} × 3600 + ${min} × 60 + ${s} = ${3600 * h} + ${60 * min} + ${s} = ${total}`
      : `${min} × 60 + ${s} = ${60 * min} + ${s} = ${total}`
    return nquiz(
      [
        `दौड़ के अंत में स्टॉपवॉच पर यह समय है: ${counted(h, 'घंटा', 'घंटे')} ${min} मिनट ${s} सेकंड। इसमें कुल कितने सेकंड हैं?`,
        `At the end of a race, the stopwatch shows ${h} h ${min} min ${s} s. How many seconds is that in all?`,
      ],
      total,
      [`सभी भागों को सेकंड में बदलें। ${sum} सेकंड।`, `Change all parts into seconds. So ${sum} seconds.`],
      seconds,
    )
  },
}
