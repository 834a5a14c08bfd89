/*
 * Builds four tasks about playing with numbers: sorted digits, repeated halving, a race to a
 * target and a wrong total. In each row the function picks numbers from n for which the fixed
 * explanation holds, works out the results and prints them in Hindi and English. The rows are
 * independent of each other; only the digit task uses the helper for sums of digits. Much of the
 * reasoning sits in the choice of numbers, so altering a constant can make the printed argument
 * false.
 */
import type { ActivityRow } from '../../kit/activities'
import { series, upTo } from '../../kit/numbers'

/**
 * Starting from 0 lets an empty list add up to 0 instead of making reduce throw.
 */
const sumOfDigits = (digits: readonly number[]) => digits.reduce((sum, digit) => sum + digit, 0)

export const sortedDigits: ActivityRow = [
  'm6-digit-reversal',
  'calculate',
  3,
  n => {
    // Runs from 2 to 8, so the digits derived from it are single characters and joining them gives
    // exactly four places.
    const first = (n % 7) + 2
    // The digits already fall, which is why no sorting is needed. Only first = 2 would reach −1 at
    // the end; the floor of 0 turns that into 2, 1, 0, 0.
    const falling = [first, first - 1, first - 2, Math.max(0, first - 3)]
    // Both numbers stay text so that leading zeros survive: first = 2 gives 2100 and 0012, and
    // Number later reads them as 2100 − 12 = 2088. The copy matters because reverse works in place
    // and would otherwise make the sum below list the digits in rising order.
    const [largest, smallest] = [falling.join(''), [...falling].reverse().join('')]
    const total = `${falling.join(' + ')} = ${sumOfDigits(falling)}`
    return {
      question: [
        `संख्या ${largest} के अंकों को एक बार घटते क्रम में और एक बार बढ़ते क्रम में लिखें। हर बार चारों अंक लिखें। बड़ी संख्या में से छोटी संख्या घटाएँ। दोनों संख्याओं के अंकों का योग बराबर क्यों है?`,
        `Write the digits of ${largest} in decreasing order and then in increasing order. Keep all four digits each time. Subtract the smaller number from the larger. Why do both numbers have the same sum of digits?`,
      ],
      solution: [
        `बड़ी संख्या ${largest} और छोटी संख्या ${smallest} है। ${largest} − ${smallest} = ${Number(largest) - Number(smallest)} मिलता है। दोनों में अंकों का योग ${total} है। क्रम बदलने से अंकों के स्थान बदलते हैं, अंक नहीं।`,
        `The larger number is ${largest} and the smaller is ${smallest}. ${largest} − ${smallest} = ${Number(largest) - Number(smallest)}. In both, the digits add up to ${total}. A new order changes the places of the digits, not the digits themselves.`,
      ],
    }
  },
]

export const halving: ActivityRow = [
  'm6-collatz-evidence',
  'reasoning',
  3,
  n => {
    // Keeps the start between 4 and 64, which is short enough to write out by hand.
    const power = (n % 5) + 2
    // The path runs through falling powers of 2, so the rule for odd numbers is never needed
    // before 1. n = 1 gives power 3 and the path 8 → 4 → 2 → 1. The solution can therefore say
    // that the example covers only numbers made from 2s.
    const path = upTo(power, 0).map(step => 2 ** (power - step))
    return {
      question: [
        `${path[0]} से शुरू करें। नियम यह है: संख्या सम हो, तो उसका आधा करें; विषम हो, तो उसे 3 से गुणा करके 1 जोड़ें। 1 मिलने तक सारी संख्याएँ लिखें। क्या इस एक उदाहरण से सिद्ध होता है कि हर धनात्मक पूर्णांक से शुरू करने पर 1 मिलता है?`,
        `Start with ${path[0]}. The rule is: halve an even number; multiply an odd number by 3 and add 1. Write all the numbers until you reach 1. Does this one example prove that you reach 1 from every positive whole number?`,
      ],
      solution: [
        `${path.join(' → ')} मिलता है। ${path[0]} को 2 से बार-बार भाग देने पर 1 आता है। जो संख्या केवल 2 को बार-बार गुणा करने से बनती है, उससे भी इसी तरह 1 मिलेगा। बाकी संख्याओं के बारे में इससे कुछ सिद्ध नहीं होता। यह कोलात्ज़ अनुमान है, जिसे आज तक कोई सिद्ध नहीं कर पाया।`,
        `The numbers are ${path.join(' → ')}. Halving ${path[0]} again and again leads to 1. The same happens with every number that is made by multiplying only 2s. It proves nothing about other numbers. This is the Collatz conjecture, which nobody has proved so far.`,
      ],
    }
  },
]

export const raceToTarget: ActivityRow = [
  'm6-target-game',
  'reasoning',
  3,
  n => {
    // One more than a multiple of 4 is what lets the first player win: after an opening 1, every
    // round can be made to add 4. Another remainder would break the printed strategy.
    const target = 4 * n + 1
    // The first player's totals, beginning with the opening move at turn 0. n = 3 gives 1, 5, 9,
    // 13, and the last entry equals the target.
    const totals = series(upTo(n, 0).map(turn => 4 * turn + 1))
    return {
      question: [
        `दो खिलाड़ी 0 से शुरू करते हैं और बारी-बारी से 1, 2 या 3 जोड़ते हैं। जो पहले ${target} पर पहुँचे, वह जीतता है। पहला खिलाड़ी हर बार कैसे जीत सकता है? समझाएँ।`,
        `Two players start at 0 and take turns to add 1, 2 or 3. Whoever reaches ${target} first wins. How can the first player win every time? Explain.`,
      ],
      solution: [
        `पहला खिलाड़ी पहले 1 जोड़े। इसके बाद दूसरा खिलाड़ी जो भी जोड़े, पहला इतना जोड़े कि दोनों मिलकर 4 जोड़ें: 1 के बाद 3, 2 के बाद 2 और 3 के बाद 1 जोड़े। यह हमेशा संभव है। पहले खिलाड़ी की बारियों के बाद योग ${totals} होता है, इसलिए वही ${target} पर पहुँचता है।`,
        `The first player begins with 1. After that, the two moves of a round should make 4 together: answer 1 with 3, 2 with 2 and 3 with 1. That is always possible. After the first player’s moves the total is ${totals}, so the first player reaches ${target}.`,
      ],
    }
  },
]

export const wrongTotal: ActivityRow = [
  'm6-estimate-check',
  'case',
  3,
  n => {
    // The endings 48 and 51 lie on either side of 50, so one number rounds down and the other up.
    // The two rounding errors nearly cancel: n = 3 gives 348 + 351 = 699 against an estimate of
    // 700.
    const [first, second] = [100 * n + 48, 100 * n + 51]
    const total = first + second
    // Written directly instead of being rounded from the two numbers, so it is right only while
    // the first ending stays below 50 and the second at 50 or above. The reported total, 1699 for
    // n = 3, is then 999 above the estimate.
    const rounded = [100 * n, 100 * (n + 1)]
    return {
      question: [
        `मेले में एक दिन ${first} और अगले दिन ${second} टिकट बिके। एक कर्मचारी ने लिखा कि कुल ${total + 1000} टिकट बिके। दोनों संख्याओं को निकटतम सैकड़े तक सन्निकटित करके दिखाएँ कि यह गलत है। फिर सही योग निकालें।`,
        `A fair sold ${first} tickets on one day and ${second} on the next. Someone reports a total of ${total + 1000} tickets. Round both numbers to the nearest hundred to show that this must be wrong. Then find the exact total.`,
      ],
      solution: [
        `निकटतम सैकड़े तक ${first} ≈ ${rounded[0]} और ${second} ≈ ${rounded[1]} है। इनका योग ${rounded[0] + rounded[1]} है। लिखा हुआ ${total + 1000} इससे लगभग 1000 ज़्यादा है, इसलिए वह गलत है। सही योग ${first} + ${second} = ${total} है। अनुमान से गलती पकड़ी जाती है, पर सही योग जोड़कर ही मिलता है।`,
        `To the nearest hundred, ${first} ≈ ${rounded[0]} and ${second} ≈ ${rounded[1]}. Together that is about ${rounded[0] + rounded[1]}. The reported ${total + 1000} is about 1000 too large, so it must be wrong. The exact total is ${first} + ${second} = ${total}. An estimate finds a mistake, but only adding gives the exact sum.`,
      ],
    }
  },
]
