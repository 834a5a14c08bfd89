/*
 * Builds activities on common factors, divisibility, multiples and primes. Most are constructed
 * backwards: the numbers are multiples or neighbours chosen so that the HCF, LCM or digit sum is
 * known in advance and needs no search. The prime table is the exception, where isPrime tests each
 * number in the range. The explanations are fixed text around these values, so changing a
 * multiplier or offset means checking the wording as well.
 */
import { type ActivityRow, scaled } from '../../kit/activities'
import { upTo } from '../../kit/numbers'

export const beadPackets: ActivityRow = [
  'm6-common-packets',
  'word',
  5,
  (n, level) => {
    const a = scaled(n, level)
    // 6a and 9a share the factor 3a, and what remains, 2 and 3, has no common factor, so 3a is
    // their HCF. With a = 4 there are 24 red and 36 blue beads in 12 packets. The contents of 2
    // red and 3 blue stay the same for every a, which is why the solution can state them as fixed
    // numbers.
    const [red, blue, packets] = [6 * a, 9 * a, 3 * a]
    return {
      question: [
        `आपके पास ${red} लाल और ${blue} नीले मोती हैं। सारे मोतियों से एक जैसे पैकेट बनाने हैं: हर पैकेट में लाल मोती बराबर हों और नीले मोती भी बराबर हों। ज़्यादा से ज़्यादा कितने पैकेट बन सकते हैं? एक पैकेट में क्या-क्या होगा?`,
        `You have ${red} red and ${blue} blue beads. Pack all of them into packets that are exactly alike: every packet holds the same number of red beads as the others, and the same number of blue ones. What is the largest number of packets? What is in each?`,
      ],
      solution: [
        `पैकेटों की संख्या से ${red} और ${blue}, दोनों पूरे-पूरे विभाजित होने चाहिए। ${red} और ${blue} का म.स.प. ${packets} है, इसलिए ज़्यादा से ज़्यादा ${packets} पैकेट बनेंगे। हर पैकेट में ${red} ÷ ${packets} = 2 लाल और ${blue} ÷ ${packets} = 3 नीले मोती होंगे।`,
        `The number of packets must divide both ${red} and ${blue}. Their HCF is ${packets}, so the largest number of packets is ${packets}. Each holds ${red} ÷ ${packets} = 2 red and ${blue} ÷ ${packets} = 3 blue beads.`,
      ],
    }
  },
]

export const coprimePair: ActivityRow = [
  'm6-coprime-counterexample',
  'reasoning',
  5,
  (n, level) => {
    // Neighbouring numbers differ by 1, so their only common factor is 1 for any a. The claim
    // still needs its own counterexample, because such a pair may contain a prime, as 6 and 7 do.
    const a = scaled(n, level) + 2
    // The counterexample is always 8 and 9, both composite. When a is 8 the pair in the question
    // is already this one, so the texts refer back to it and do not introduce it again. The
    // entries are the closing instruction of the question in Hindi and English, then the matching
    // sentence of the solution in both languages.
    const [exampleHi, exampleEn, coprimeHi, coprimeEn] =
      a === 8
        ? ['इसी जोड़ी से जाँचें।', 'Use the same pair.', 'यानी 8 और 9 सह-अभाज्य हैं।', 'That makes 8 and 9 coprime.']
        : [
            '8 और 9 का उदाहरण लें।',
            'Use the pair 8 and 9.',
            '8 और 9 का भी सार्व गुणनखंड केवल 1 है, यानी वे सह-अभाज्य हैं।',
            '8 and 9 have only the common factor 1 too, so they are coprime.',
          ]
    return {
      question: [
        `${a} और ${a + 1} के सभी सार्व गुणनखंड बताएँ। फिर इस कथन की जाँच करें: “दो संख्याएँ सह-अभाज्य हों, तो दोनों अभाज्य होती हैं।” ${exampleHi}`,
        `Find all common factors of ${a} and ${a + 1}. Then test this claim: “If two numbers are coprime, then both are prime.” ${exampleEn}`,
      ],
      solution: [
        `${a + 1} − ${a} = 1 है। दोनों संख्याओं का हर सार्व गुणनखंड उनके अंतर 1 का भी गुणनखंड होता है। इसलिए 1 ही सार्व गुणनखंड है और म.स.प. 1 है। ${coprimeHi} पर 8 = 2 × 4 और 9 = 3 × 3 भाज्य संख्याएँ हैं। इसलिए कथन गलत है।`,
        `${a + 1} − ${a} = 1. Every common factor of the two numbers also divides their difference, which is 1. So 1 is the only common factor, and the HCF is 1. ${coprimeEn} But 8 = 2 × 4 and 9 = 3 × 3 are composite. So the claim is false.`,
      ],
    }
  },
]

export const missingDigit: ActivityRow = [
  'm6-divisibility-missing-digit',
  'calculate',
  5,
  n => {
    // The remainder keeps the first digit between 1 and 8, so the number never starts with 0 and
    // the last digit is never 0 either. The digits repeat after 8 steps of n.
    const first = (n % 8) + 1
    // Makes the outer digits add up to 9, so the middle digit must be 0 or 9 in every case. For n
    // = 10 the digits are 3 and 6, and the answers are 306 and 396.
    const last = 9 - first
    return {
      question: [
        `तीन अंकों की संख्या ${first}□${last} में □ की जगह कौन-कौन से अंक हों, तो वह 9 से विभाज्य होगी? क्या वे संख्याएँ 3 से भी विभाज्य हैं?`,
        `Which digits can take the place of □ in the three-digit number ${first}□${last} so that it is divisible by 9? Are those numbers also divisible by 3?`,
      ],
      solution: [
        `संख्या 9 से तभी विभाज्य होती है, जब उसके अंकों का योग 9 से विभाज्य हो। यहाँ योग ${first} + □ + ${last} = 9 + □ है। □ की जगह 0 या 9 हो, तो योग 9 या 18 होता है। संख्याएँ ${first}0${last} और ${first}9${last} हैं। वे 3 से भी विभाज्य हैं, क्योंकि 9 = 3 × 3 होता है।`,
        `A number is divisible by 9 exactly when the sum of its digits is. Here the sum is ${first} + □ + ${last} = 9 + □. With 0 or 9 in place of □ it is 9 or 18. The numbers are ${first}0${last} and ${first}9${last}. They are also divisible by 3, because 9 = 3 × 3.`,
      ],
    }
  },
]

export const bells: ActivityRow = [
  'm6-prime-factor-schedule',
  'calculate',
  5,
  n => {
    // 2n and 3n have the HCF n and first meet at 6n, the third multiple of one and the second of
    // the other, just as the solution lists them. For n = 4 the bells ring every 8 and 12 minutes
    // and meet after 24. The check gives 8 × 12 ÷ 4 = 24; n has to be at least 1 for this
    // division.
    const [first, second, together] = [2 * n, 3 * n, 6 * n]
    return {
      question: [
        `एक घंटी हर ${first} मिनट में बजती है और दूसरी हर ${second} मिनट में। अभी दोनों एक साथ बजीं। अब वे कितने मिनट बाद फिर एक साथ बजेंगी? गुणज लिखकर उत्तर निकालें और म.स.प. से जाँचें।`,
        `One bell rings every ${first} minutes and another every ${second} minutes. They have just rung together. After how many minutes will they ring together again? Find the answer from the multiples and check it with the HCF.`,
      ],
      solution: [
        `${first} के गुणज: ${first}, ${2 * first}, ${together} आदि। ${second} के गुणज: ${second}, ${together} आदि। पहला सार्व गुणज ${together} है, इसलिए घंटियाँ ${together} मिनट बाद फिर एक साथ बजेंगी। जाँच: दो संख्याओं के गुणनफल को उनके म.स.प. से भाग देने पर ल.स.प. मिलता है। यहाँ म.स.प. ${n} है और ${first} × ${second} ÷ ${n} = ${together} होता है।`,
        `Multiples of ${first}: ${first}, ${2 * first}, ${together} and so on. Multiples of ${second}: ${second}, ${together} and so on. The first common multiple is ${together}, so the bells ring together again after ${together} minutes. Check: dividing the product of two numbers by their HCF gives their LCM. Here the HCF is ${n}, and ${first} × ${second} ÷ ${n} = ${together}.`,
      ],
    }
  },
]

/**
 * Trial division by the numbers from 2 up to number − 1: a remainder of 0 counts as false and ends
 * the test, so 9 fails at 3. For 2 there is no divisor to try, and every is true on an empty list,
 * which makes 2 prime. The number 1 would pass in the same way, so callers must start at 2.
 */
const isPrime = (number: number) => upTo(number - 1, 2).every(divisor => number % divisor)

export const primeSieve: ActivityRow = [
  'm6-prime-sieve',
  'data',
  5,
  n => {
    // The table always reaches past 20, and n = 10 extends it to 30.
    const last = n + 20
    // Starting at 2 matches the table in the question and keeps 1 out of isPrime. Up to 30 this
    // leaves 2, 3, 5, 7, 11, 13, 17, 19, 23 and 29, the numbers a pupil ends up circling.
    const primes = upTo(last, 2).filter(isPrime)
    return {
      room: [10, 2],
      question: [
        `2 से ${last} तक की संख्याओं की एक सारणी बनाएँ। सबसे छोटी संख्या पर घेरा लगाएँ और उसके बाकी सभी गुणज काट दें। फिर बची हुई सबसे छोटी संख्या के साथ यही करें। ऐसा तब तक करें, जब तक हर संख्या पर घेरा न लग जाए या वह कट न जाए। घेरे वाली संख्याएँ अभाज्य हैं। उन्हें लिखें। 1 अभाज्य क्यों नहीं है?`,
        `Make a table of the numbers from 2 to ${last}. Circle the smallest number and cross out all its other multiples. Do the same again with the smallest number that is left, until every number is circled or crossed out. The circled numbers are the primes. Write them down. Why is 1 not a prime?`,
      ],
      solution: [
        `अभाज्य संख्याएँ ${primes.join(', ')} हैं। कटी हुई हर संख्या का 1 और खुद के अलावा भी कोई गुणनखंड होता है। अभाज्य संख्या के ठीक 2 गुणनखंड होते हैं। 1 का केवल 1 गुणनखंड है, इसलिए वह अभाज्य नहीं है।`,
        `The primes are ${primes.join(', ')}. Every number that is crossed out has another factor besides 1 and itself. A prime has exactly 2 factors. 1 has only 1 factor, so it is not a prime.`,
      ],
    }
  },
]
