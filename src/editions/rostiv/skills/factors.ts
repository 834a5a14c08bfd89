/*
 * Makes exercises on divisors and shared multiples in Hindi and English. Each skill draws its
 * numbers from r, works out the answer from them and passes question, answer, wrong answers and
 * steps to solved, which throws when fewer than four distinct choices remain. The ranges therefore
 * have to leave enough wrong answers that differ. The written tasks draw nothing: the same x, y
 * and level give the same text, and they count on x and y being at least 1.
 */
import { gcd, upTo } from '../../../classes/kit/numbers'
import { nearby, type Skill, type SkillTask, solved } from './skill'

/**
 * Tries each candidate in rising order, so 1 comes first and n last: 12 gives 1, 2, 3, 4, 6, 12.
 * The wrong answers and the pairs in list depend on that order.
 */
const factors = (n: number) => upTo(n).filter(candidate => n % candidate === 0)

/** The first number that is in the tables of both. */
const firstShared = (a: number, b: number) => (a * b) / gcd(a, b)

const list: Skill = {
  slug: 'factors-list',
  name: ['सभी गुणनखंड पहचानना', 'Finding all the factors'],
  rule: ['संख्या को उसके गुणनखंड से भाग देने पर कोई शेष नहीं बचता।', 'A positive factor divides the number with no remainder.'],
  ask(r, level) {
    // Both draws start at 2, so n is at least 4 and has a divisor besides 1 and itself. That keeps
    // the three wrong lists distinct: without 1, without n, and with n + 1, which cannot divide n.
    // For n = 4 they are "2, 4", "1, 2" and "1, 2, 4, 5".
    const n = r(2, 5 + 3 * level) * r(2, 6 + 2 * level)
    const all = factors(n)
    // Stopping at a × a = n names each pair once: 12 gives 1 × 12, 2 × 6 and 3 × 4, and 16 ends
    // with 4 × 4.
    const pairs = all.filter(a => a * a <= n).map(a => `${a} × ${n / a}`)
    return solved(
      [
        `किस सूची में ${n} के सभी गुणनखंड हैं और कोई दूसरी संख्या नहीं है?`,
        `Which list contains exactly all the positive factors of ${n}?`,
      ],
      all.join(', '),
      [all.slice(1), all.slice(0, -1), [...all, n + 1]].map(other => other.join(', ')),
      [
        [
          `${n} को दो संख्याओं के गुणनफल के रूप में लिखें: ${pairs.join(', ')}।`,
          `Write ${n} as a product of two numbers: ${pairs.join(', ')}.`,
        ],
        [
          `इन जोड़ों की हर संख्या को क्रम से एक बार लिखें: ${all.join(', ')}।`,
          `Write each number of these pairs once, in order: ${all.join(', ')}.`,
        ],
      ],
    )
  },
}

const pair: Skill = {
  slug: 'factor-pair',
  name: ['गुणनखंड युग्म पूरा करना', 'Completing a factor pair'],
  rule: ['संख्या को एक गुणनखंड से भाग दें, तो दूसरा गुणनखंड मिलता है।', 'Divide a number by one factor to find the other factor.'],
  ask(r, level) {
    const a = r(2, 6 + 3 * level)
    const b = r(2, 10 + 4 * level)
    // The total is built from the two factors, so the division in the first step is exact. As b is
    // at least 2, nearby always offers b + 1, b − 1 and b + 2.
    const total = a * b
    return solved(
      [
        `एक बगीचे में ${total} पौधे ${a} बराबर पंक्तियों में लगे हैं। हर पंक्ति के पौधों की संख्या ${a} के साथ ${total} का गुणनखंड युग्म बनाती है। वह संख्या क्या है?`,
        `A garden has ${total} plants in ${a} equal rows. Which number of plants per row forms a factor pair with ${a} for ${total}?`,
      ],
      b,
      nearby(b),
      [
        `${total} ÷ ${a} = ${b}`,
        [
          `जाँच: ${a} × ${b} = ${total}। गुणनखंड युग्म (${a}, ${b}) है।`,
          `Check: ${a} × ${b} = ${total}. The factor pair is (${a}, ${b}).`,
        ],
      ],
    )
  },
}

const commonMultiple: Skill = {
  slug: 'common-multiple',
  name: ['साझा गुणज ढूँढना', 'Finding common multiples'],
  rule: [
    'साझा गुणज दोनों संख्याओं के पहाड़ों में आता है।',
    'A common multiple appears in the multiplication tables of both numbers.',
  ],
  ask(r, level) {
    const a = r(2, 6 + 2 * level)
    // Adding at least 1 keeps b above a, so the question never names the same number twice.
    const b = a + r(1, 3 + level)
    const common = firstShared(a, b)
    // The factor runs from 1 to 4 and must not outgrow the four multiples listed in the first
    // step, or the answer would be missing from that list.
    const chosen = common * (r(0, 3) + 1)
    // Taking away between 1 and one whole common multiple leaves no other common multiple between
    // lower and the answer. With 4 and 6, common is 12; if chosen is 36, lower lies from 24 to 35.
    // At 24 the answer is still 36, because the question asks for a greater number.
    const lower = chosen - r(1, common)
    const multiples = upTo(4)
      .map(times => times * common)
      .join(', ')
    const check = `${a} × ${chosen / a} = ${b} × ${chosen / b} = ${chosen}`
    return solved(
      [
        `${a} और ${b} दोनों का वह सबसे छोटा गुणज कौन-सा है जो ${lower} से बड़ा है?`,
        `What is the smallest multiple of both ${a} and ${b} that is greater than ${lower}?`,
      ],
      chosen,
      nearby(chosen),
      [
        [
          `सबसे छोटा साझा गुणज ${common} है। साझा गुणज: ${multiples}, …`,
          `The smallest common multiple is ${common}. The common multiples are ${multiples}, …`,
        ],
        [`इनमें ${lower} से बड़ा पहला गुणज ${chosen} है: ${check}।`, `The first one above ${lower} is ${chosen}: ${check}.`],
      ],
    )
  },
}

export const skills: readonly Skill[] = [list, pair, commonMultiple]

export const tasks: readonly SkillTask[] = [
  [
    'factors-arrange',
    'reasoning',
    (x, y, level) => {
      // The two counts are equal when x is y + 1, whatever the level: x = 5 and y = 4 at level 0
      // give 8 and 8. The solution then lists the factors only once.
      const red = x + 3 + 4 * level
      const blue = y + 4 + 4 * level
      const [ofRed, ofBlue] = [factors(red), factors(blue)]
      // Never empty, since 1 divides both counts. For 8 and 12 it is 1, 2, 4.
      const shared = ofRed.filter(factor => ofBlue.includes(factor)).join(', ')
      return {
        question: [
          `आपके पास ${red} लाल और ${blue} नीले मोती हैं। इनके बराबर-बराबर समूह बनाने हैं। एक समूह में एक ही रंग के मोती हों और कोई मोती न बचे। एक समूह में कितने मोती हो सकते हैं? सभी संभव संख्याएँ लिखें।`,
          `You have ${red} red beads and ${blue} blue beads. Put them into equal-sized groups. Keep the colours apart and use every bead. List every possible number of beads per group.`,
        ],
        solution:
          red === blue
            ? [
                `${red} के गुणनखंड: ${shared}। एक समूह में मोतियों की संख्या इनमें से कोई भी हो सकती है।`,
                `Factors of ${red}: ${shared}. Each of these can be the size of a group.`,
              ]
            : [
                `${red} के गुणनखंड: ${ofRed.join(', ')}। ${blue} के गुणनखंड: ${ofBlue.join(', ')}। एक समूह के मोतियों की संख्या दोनों का गुणनखंड होनी चाहिए: ${shared}।`,
                `Factors of ${red}: ${ofRed.join(', ')}. Factors of ${blue}: ${ofBlue.join(', ')}. The size of a group must be a factor of both: ${shared}.`,
              ],
      }
    },
  ],
  [
    'common-multiples',
    'calculate',
    (x, y, level) => {
      const a = x + 1
      const b = y + 2 + level
      const together = firstShared(a, b)
      const check = `${a} × ${together / a} = ${b} × ${together / b} = ${together}`
      // Happens when x is y + 1 + level. The bells then share one interval, so the text about two
      // different intervals and their smallest common multiple would not suit.
      if (a === b)
        return {
          question: [
            `दो घंटियाँ हर ${a} मिनट पर बजती हैं। अभी दोनों साथ बजी हैं। वे फिर कितने मिनट बाद साथ बजेंगी? उसके बाद कब?`,
            `Two bells both ring every ${a} minutes. They ring together now. After how many minutes do they next ring together, and when after that?`,
          ],
          solution: [
            `घंटियाँ हर बार साथ बजेंगी: ${a} मिनट बाद, ${2 * a} मिनट बाद और आगे भी इसी तरह।`,
            `They ring together every time: after ${a} minutes, after ${2 * a} minutes and so on.`,
          ],
        }
      return {
        question: [
          `एक घंटी हर ${a} मिनट पर और दूसरी हर ${b} मिनट पर बजती है। अभी दोनों साथ बजी हैं। वे फिर कितने मिनट बाद साथ बजेंगी? उसके बाद कब?`,
          `One bell rings every ${a} minutes and another every ${b} minutes. They ring together now. After how many minutes do they next ring together, and when after that?`,
        ],
        solution: [
          `${a} और ${b} का सबसे छोटा साझा गुणज ${together} है: ${check}। घंटियाँ ${together} मिनट बाद और फिर ${2 * together} मिनट बाद साथ बजेंगी।`,
          `The smallest common multiple of ${a} and ${b} is ${together}: ${check}. They ring together after ${together} minutes and again after ${2 * together} minutes.`,
        ],
      }
    },
  ],
]
