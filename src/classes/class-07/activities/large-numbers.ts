/*
 * Builds two tasks on large numbers: one converts a population between millions, lakhs and crores,
 * the other compares an estimate with an exact count. In both, the final answer is the same for
 * every positive input, because the varying factor cancels. The solutions therefore state 1000
 * times and 4000 seconds as fixed text.
 */
import { type ActivityRow, decimal, scaled } from '../../kit/activities'

export const cityPeople: ActivityRow = [
  'm7-large-number-units',
  'calculate',
  { ncert: 1 },
  (n, level) => {
    const millions = scaled(n, level)
    // Both populations share the factor millions, so their ratio stays 1000. For 3 million the
    // texts show 3000000 and 3000 people, then 30 lakh and, from millions / 10, 0.3 crore.
    const [city, village] = [1000000 * millions, 1000 * millions]
    return {
      question: [
        `एक शहर की जनसंख्या ${millions} मिलियन है और एक कस्बे की ${village} है। शहर की जनसंख्या अंकों में, लाख में और करोड़ में लिखें। शहर की जनसंख्या कस्बे की जनसंख्या की कितनी गुनी है?`,
        `A city has ${millions} million people and a small town has ${village}. Write the population of the city in digits, in lakhs and in crores. How many times as many people live in the city as in the town?`,
      ],
      solution: [
        `1 मिलियन = 10 लाख और 100 लाख = 1 करोड़ होता है। ${millions} मिलियन = ${city} = ${10 * millions} लाख = ${decimal(millions / 10)} करोड़ है। ${city} ÷ ${village} = 1000, इसलिए शहर की जनसंख्या 1000 गुनी है।`,
        `1 million = 10 lakh, and 100 lakh = 1 crore. ${millions} million = ${city} = ${10 * millions} lakh = ${decimal(millions / 10)} crore. ${city} ÷ ${village} = 1000, so 1000 times as many people live in the city.`,
      ],
    }
  },
]

export const printingHour: ActivityRow = [
  'm7-large-number-estimate',
  'case',
  { ncert: 1 },
  n => {
    // The job is sized for 4000 seconds of printing, while an hour has 3600, so one hour falls
    // short for every positive n. With n = 5 that is 20000 pages against 18000. The extra 400
    // seconds are the 6 minutes 40 seconds in the solution, so changing 4000 means rewriting that
    // time and the estimate too.
    const [pages, inAnHour] = [4000 * n, 3600 * n]
    return {
      question: [
        `एक मशीन बिना रुके हर सेकंड ${n} पृष्ठ छापती है। उसे ${pages} पृष्ठ छापने हैं। क्या 1 घंटा काफ़ी है? पहले अनुमान लगाएँ, फिर गणना करें।`,
        `A machine prints ${n} pages every second without a pause. It has to print ${pages} pages. Is 1 hour enough? Estimate first, then calculate.`,
      ],
      solution: [
        `अनुमान: 1 घंटे में 60 × 60 = 3600 सेकंड होते हैं, यानी 4000 से कम। इसलिए 4000 × ${n} = ${pages} से कम पृष्ठ छपेंगे और 1 घंटा काफ़ी नहीं है। गणना: 1 घंटे में 3600 × ${n} = ${inAnHour} पृष्ठ छपेंगे। पूरे काम में ${pages} ÷ ${n} = 4000 सेकंड, यानी 1 घंटा 6 मिनट 40 सेकंड लगेंगे।`,
        `Estimate: 1 hour has 60 × 60 = 3600 seconds, which is less than 4000. So the machine prints fewer than 4000 × ${n} = ${pages} pages, and 1 hour is not enough. Calculation: in 1 hour it prints 3600 × ${n} = ${inAnHour} pages. The whole job takes ${pages} ÷ ${n} = 4000 seconds, or 1 hour 6 minutes 40 seconds.`,
      ],
    }
  },
]
