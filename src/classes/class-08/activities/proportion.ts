/*
 * Builds class 8 tasks on ratio and proportion: mixing, sharing money, and direct against inverse
 * proportion. The totals are n times the number of parts in the ratio, so for whole n each part is
 * the whole number n and no share needs rounding. The functions work out the shares from n and put
 * them into a Hindi and an English text, whose reasoning is fixed.
 */
import type { ActivityRow } from '../../kit/activities'

/**
 * Adding 1 litre to both amounts changes the ratio for every n. The cross products in the solution
 * are 5 × (2n + 1) = 10n + 5 and 2 × (5n + 1) = 10n + 2, which differ by 3 and so are never equal.
 */
export const juiceAndWater: ActivityRow = [
  'm8-ratio-mixture',
  'word',
  { ncert: 7, haryana: 11 },
  n => {
    // The total in the question is 7n because the ratio has 2 + 5 parts. For n = 3, 21 litres hold
    // 6 of juice and 15 of water. With 1 litre more of each the ratio is 7 : 16, and the products
    // are 35 and 32.
    const [juice, water] = [2 * n, 5 * n]
    return {
      question: [
        `शरबत में रस और पानी का अनुपात 2 : 5 है। ${7 * n} लीटर शरबत में कितना रस और कितना पानी है? अगर दोनों को 1-1 लीटर बढ़ा दें, तो क्या स्वाद वही रहेगा?`,
        `In a drink, the ratio of juice to water is 2 : 5. How much juice and how much water are in ${7 * n} litres? If you add 1 litre of each, does the taste stay the same?`,
      ],
      solution: [
        `कुल 2 + 5 = 7 भाग हैं और हर भाग ${7 * n} ÷ 7 = ${n} लीटर का है। रस ${juice} लीटर और पानी ${water} लीटर है। 1-1 लीटर बढ़ाने पर अनुपात ${juice + 1} : ${water + 1} हो जाता है। 5 × ${juice + 1} = ${5 * (juice + 1)} और 2 × ${water + 1} = ${2 * (water + 1)} बराबर नहीं हैं, इसलिए अनुपात और स्वाद बदल जाते हैं। दोनों को एक ही संख्या से गुणा करने पर ही अनुपात वही रहता है।`,
        `There are 2 + 5 = 7 parts of ${7 * n} ÷ 7 = ${n} litres each. So there are ${juice} litres of juice and ${water} litres of water. With 1 litre more of each, the ratio is ${juice + 1} : ${water + 1}. The products 5 × ${juice + 1} = ${5 * (juice + 1)} and 2 × ${water + 1} = ${2 * (water + 1)} are not equal, so the ratio and the taste change. A ratio stays the same when both amounts are multiplied by the same number, not when the same amount is added.`,
      ],
    }
  },
]

/**
 * Aarti takes the difference of 2 parts for 2 rupees. The real difference is 2n rupees, so n must
 * not be 1: there she would be right and the solution would be false.
 */
export const sharedMoney: ActivityRow = [
  'm8-ratio-sharing',
  'case',
  { ncert: 7 },
  n => {
    // For n = 20 the total is ₹160, the shares are ₹60 and ₹100, and the difference is ₹40. The
    // factor 8 in the texts is the sum of these two multipliers and has to change with them.
    const [first, second] = [3 * n, 5 * n]
    return {
      question: [
        `₹${8 * n} आरती और बीना में 3 : 5 के अनुपात में बाँटे गए। आरती कहती है कि बीना को केवल ₹2 ज़्यादा मिलेंगे, क्योंकि 5 − 3 = 2 है। वह कहाँ गलत है?`,
        `₹${8 * n} is shared between Aarti and Bina in the ratio 3 : 5. Aarti says that Bina gets only ₹2 more, because 5 − 3 = 2. Where is she wrong?`,
      ],
      solution: [
        `कुल 3 + 5 = 8 भाग हैं और हर भाग ${8 * n} ÷ 8 = ₹${n} का है। आरती को 3 × ${n} = ₹${first} और बीना को 5 × ${n} = ₹${second} मिलेंगे। अंतर 2 रुपये का नहीं, 2 भागों का है, यानी ₹${second - first} का। अनुपात भाग बताता है, रुपये नहीं।`,
        `There are 3 + 5 = 8 parts of ${8 * n} ÷ 8 = ₹${n} each. Aarti gets 3 × ${n} = ₹${first} and Bina gets 5 × ${n} = ₹${second}. The difference is not 2 rupees but 2 parts, which is ₹${second - first}. A ratio counts parts, not rupees.`,
      ],
    }
  },
]

/**
 * In the first part n cancels, because doubling the machines halves 6 hours to 3 however many
 * there were. In the second part 12n articles in 6 hours make the hourly rate the whole number 2n
 * for whole n. For n = 4 that is 48 ÷ 6 = 8 an hour and 9 × 8 = 72 in 9 hours.
 */
export const machinesAndHours: ActivityRow = [
  'm8-direct-inverse-model',
  'case',
  { ncert: 10, haryana: 11 },
  n => ({
    question: [
      `(1) एक जैसी ${n} मशीनें एक काम 6 घंटे में पूरा करती हैं। मशीनें 2 गुनी हों, तो कितना समय लगेगा? (2) एक मशीन 6 घंटे में ${12 * n} चीज़ें बनाती है। वह 9 घंटे में कितनी चीज़ें बनाएगी? दोनों संबंध अलग क्यों हैं?`,
      `(1) ${n} identical machines finish a job in 6 hours. How long does it take with 2 times as many machines? (2) One machine makes ${12 * n} articles in 6 hours. How many does it make in 9 hours? Why are the two relations different?`,
    ],
    solution: [
      `(1) काम उतना ही है। मशीनें 2 गुनी हों, तो समय आधा लगता है: 6 ÷ 2 = 3 घंटे। यह प्रतिलोम समानुपात है। (2) मशीन हर घंटे ${12 * n} ÷ 6 = ${2 * n} चीज़ें बनाती है। 9 घंटे में वह 9 × ${2 * n} = ${18 * n} चीज़ें बनाएगी। यह सीधा समानुपात है। पहले सवाल में काम तय है, दूसरे में समय के साथ काम बढ़ता है।`,
      `(1) The job stays the same. With 2 times as many machines it takes half the time: 6 ÷ 2 = 3 hours. This is inverse proportion. (2) The machine makes ${12 * n} ÷ 6 = ${2 * n} articles an hour. In 9 hours it makes 9 × ${2 * n} = ${18 * n}. This is direct proportion. In the first case the work is fixed; in the second it grows with time.`,
    ],
  }),
]

/**
 * The largest share is compared with the first team’s share, not with the whole prize, so the
 * percentage can exceed 100. It is 3n/2n × 100 = 150 for every n above 0, and the text gives it as
 * a fixed number.
 */
export const prizeForThree: ActivityRow = [
  'm8-three-way-ratio',
  'word',
  { ncert: 10 },
  n => {
    // The multipliers add up to the 10 in the prize of 10n, and the fractions 1/5, 3/10 and 1/2 in
    // the solution follow from them. For n = 50 a prize of ₹500 splits into ₹100, ₹150 and ₹250,
    // and the gap of ₹150 is 150% of ₹100.
    const [first, second, third] = [2 * n, 3 * n, 5 * n]
    return {
      question: [
        `₹${10 * n} का इनाम 3 टीमों में 2 : 3 : 5 के अनुपात में बाँटा गया। हर टीम का हिस्सा भिन्न में और रुपये में लिखें। सबसे बड़ा हिस्सा पहली टीम के हिस्से से कितने प्रतिशत ज़्यादा है?`,
        `A prize of ₹${10 * n} is shared among 3 teams in the ratio 2 : 3 : 5. Write each team’s share as a fraction and in rupees. By what percentage is the largest share greater than the first team’s share?`,
      ],
      solution: [
        `कुल 2 + 3 + 5 = 10 भाग हैं। हिस्से 2/10 = 1/5, 3/10 और 5/10 = 1/2 हैं, इसलिए टीमों को ₹${first}, ₹${second} और ₹${third} मिलेंगे। सबसे बड़ा हिस्सा पहली टीम के हिस्से से ${third} − ${first} = ₹${third - first} ज़्यादा है। ${third - first}/${first} × 100 = 150, इसलिए वह 150% ज़्यादा है।`,
        `There are 2 + 3 + 5 = 10 parts. The shares are 2/10 = 1/5, 3/10 and 5/10 = 1/2, so the teams get ₹${first}, ₹${second} and ₹${third}. The largest is ${third} − ${first} = ₹${third - first} more than the first. ${third - first}/${first} × 100 = 150, so it is 150% more.`,
      ],
    }
  },
]
