/*
 * Builds three written tasks on fractions, each a row whose last entry is a function that turns n
 * into a question and its solution, given as Hindi and English pairs. The function first cuts n
 * down to a small denominator with a remainder, then puts the derived numbers into fixed
 * sentences. Both languages read the same values, so a new range has to suit the wording in each.
 * The rows share no state.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction, simplified } from '../../kit/numbers'

export const beyondOne: ActivityRow = [
  'm6-fraction-line',
  'draw',
  7,
  n => {
    // For whole n from 0 up this gives 3 to 7 parts. With at least 3 parts, 2/parts stays below 1,
    // so steps/parts lies between 1 and 2 and fits on the line. n = 1 gives 4 parts, the point 6/4
    // and the equivalent fraction 12/8.
    const parts = (n % 5) + 3
    const steps = parts + 2
    // The Set drops the second form when fraction returns the same text as the first, so the
    // solution never prints one mixed number twice with an equals sign between.
    const mixed = [...new Set([`1 2/${parts}`, `1 ${fraction(2, parts)}`])].join(' = ')
    return {
      question: [
        `0 से 2 तक की एक संख्या रेखा बनाएँ। हर इकाई को ${parts} बराबर भागों में बाँटें। उस पर ${steps}/${parts} दिखाएँ। इसे मिश्र भिन्न के रूप में और एक समतुल्य भिन्न के रूप में भी लिखें।`,
        `Draw a number line from 0 to 2. Divide each unit into ${parts} equal parts. Mark ${steps}/${parts} on it. Write it as a mixed number and as an equivalent fraction too.`,
      ],
      solution: [
        `हर कदम 1/${parts} का है। 0 से ${steps} कदम चलें, तो 1 के बाद दूसरे निशान पर पहुँचते हैं। मिश्र भिन्न ${mixed} है। अंश और हर को 2 से गुणा करने पर समतुल्य भिन्न ${2 * steps}/${2 * parts} मिलती है। ध्यान रखें कि सभी भाग बराबर हों।`,
        `Each step is 1/${parts}. After ${steps} steps from 0 you reach the second mark after 1. The mixed number is ${mixed}. Multiplying the numerator and the denominator by 2 gives the equivalent fraction ${2 * steps}/${2 * parts}. Make sure that all parts are equal.`,
      ],
    }
  },
]

export const addedDenominators: ActivityRow = [
  'm6-fraction-error',
  'reasoning',
  7,
  n => {
    // Gives 3 to 8 parts. The learner's wrong sum is worth just one part: n = 2 gives 1/5 + 1/5 =
    // 2/10, which is 1/5 again, and the solution relies on that.
    const parts = (n % 6) + 3
    return {
      question: [
        `एक विद्यार्थी ने 1/${parts} + 1/${parts} = 2/${2 * parts} लिखा। बराबर लंबाई की पट्टियाँ बनाकर समझाएँ कि इसमें क्या गलत है। सही योग भी लिखें।`,
        `A learner writes 1/${parts} + 1/${parts} = 2/${2 * parts}. Use strips of equal length to explain what is wrong, and give the correct sum.`,
      ],
      solution: [
        `पट्टी का हर भाग 1/${parts} है। ऐसे 2 भाग मिलकर ${simplified(2, parts)} होते हैं। भागों का नाप नहीं बदलता, इसलिए केवल अंश जुड़ते हैं और हर वही रहता है। विद्यार्थी का उत्तर 2/${2 * parts} = 1/${parts} तो केवल एक भाग के बराबर है।`,
        `Each part of the strip is 1/${parts}. Together, 2 such parts are ${simplified(2, parts)}. The size of the parts does not change, so only the numerators are added and the denominator stays the same. The learner’s answer 2/${2 * parts} = 1/${parts} is only as much as one part.`,
      ],
    }
  },
]

export const juiceBottle: ActivityRow = [
  'm6-fraction-recipe',
  'word',
  7,
  n => {
    const parts = (n % 5) + 3
    // Doubling makes the second denominator a common one for both amounts. n = 1 gives 1/4 and
    // 1/8, so 3/8 is drunk and 5/8 is left. As this is at least 6, something is left in every
    // case.
    const all = 2 * parts
    return {
      question: [
        `बोतल में 1 लीटर शरबत था। सुबह 1/${parts} लीटर और शाम को 1/${all} लीटर पिया गया। कुल कितना शरबत पिया गया और कितना बचा?`,
        `A bottle held 1 litre of juice. 1/${parts} litre was drunk in the morning and 1/${all} litre in the evening. How much was drunk in all, and how much is left?`,
      ],
      solution: [
        `हर बराबर करें: 1/${parts} = 2/${all} होता है। पिया गया शरबत 2/${all} + 1/${all} = ${simplified(3, all)} लीटर है। बचा हुआ शरबत 1 − 3/${all} = ${simplified(all - 3, all)} लीटर है।`,
        `Use a common denominator: 1/${parts} = 2/${all}. So 2/${all} + 1/${all} = ${simplified(3, all)} litre was drunk. What is left is 1 − 3/${all} = ${simplified(all - 3, all)} litre.`,
      ],
    }
  },
]
