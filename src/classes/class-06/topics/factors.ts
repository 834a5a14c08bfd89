/*
 * Makes questions on common factors, common multiples, prime factors, divisibility by 9 and the
 * divisors of a prime square. Most of them work backwards: the code picks the factors or a
 * suitable pair first and multiplies them into the numbers that the learner sees, so the answer is
 * known without a search. The packets and the bells draw from the two tables below and bring their
 * own wrong answers and units. The other topics build on fourNumbers and nearby, and two of them
 * have the same answer every time while the numbers in the question change.
 */
import { pick } from '../../../common/random'
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import { gcd, primes } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'
import { minutes } from '../../kit/units'

/**
 * Blue and red shares of one packet. The numbers of a pair must have no common factor above 1,
 * because the answer and the reason in the HCF question rest on it. A pair such as 2 and 4 would
 * double the true HCF and make the given answer wrong.
 */
const coprimes = [
  [2, 3],
  [3, 5],
  [4, 7],
  [3, 4],
] as const

/**
 * Minutes between the rings of the two bells. Except for 3 and 5, the numbers of each pair share a
 * factor, so simply multiplying them overshoots the answer. The pair 5 and 15 covers the case
 * where one interval is a multiple of the other: the bells meet after 15 minutes.
 */
const intervals = [
  [4, 6],
  [6, 8],
  [3, 5],
  [6, 9],
  [8, 12],
  [4, 10],
  [5, 15],
  [6, 10],
] as const

export const hcf: Topic = {
  id: 'g6-hcf',
  name: ['महत्तम समापवर्तक', 'Highest common factor'],
  rule: [
    'महत्तम समापवर्तक (म.स.प.) वह सबसे बड़ी संख्या है, जो दोनों संख्याओं को पूरा-पूरा भाग देती है।',
    'The HCF is the greatest positive integer that divides both numbers exactly.',
  ],
  tip: [
    'एक जैसे ज़्यादा से ज़्यादा पैकेट बनाने हों और कुछ न बचे, तो म.स.प. निकालें।',
    'For the greatest number of identical packets, find the HCF of the two quantities.',
  ],
  make(r) {
    const packets = r(2, 9)
    const [x, y] = pick(r, coprimes)
    // Multiplying a coprime pair by packets makes packets the exact HCF. With 6 packets and the
    // pair 4 and 7 there are 24 blue and 42 red pencils, and their HCF is 6.
    const [blue, red] = [packets * x, packets * y]
    // Among the wrong answers, 1 is a common factor but not the greatest, x × y mixes up the
    // contents of a packet with the number of packets, and the last two lie just above the answer
    // and at its double.
    return numberQuestion(
      [
        `${blue} नीली और ${red} लाल पेंसिलों से एक जैसे पैकेट बनाने हैं और कोई पेंसिल बचनी नहीं चाहिए। ज़्यादा से ज़्यादा कितने पैकेट बनेंगे?`,
        `Identical packets are to be made from ${blue} blue and ${red} red pencils, using all of them. What is the greatest number of packets that can be made?`,
      ],
      packets,
      [1, x * y, packets + 1, 2 * packets],
      [
        `${blue} = ${packets} × ${x} और ${red} = ${packets} × ${y}। ${x} और ${y} में 1 से बड़ा कोई साझा गुणनखंड नहीं है, इसलिए म.स.प. ${packets} है।`,
        `${blue} = ${packets} × ${x} and ${red} = ${packets} × ${y}. As ${x} and ${y} share no factor above 1, the HCF is ${packets}.`,
      ],
      ['पैकेट', 'packet'],
    )
  },
}

export const lcm: Topic = {
  id: 'g6-lcm',
  name: ['लघुत्तम समापवर्त्य', 'least common multiple'],
  rule: [
    'लघुत्तम समापवर्त्य (ल.स.प.) वह सबसे छोटी धनात्मक संख्या है, जो दोनों संख्याओं का गुणज है।',
    'The LCM is the smallest positive multiple shared by both numbers.',
  ],
  tip: [
    'जो घटनाएँ अलग-अलग समय बाद दोहराई जाती हैं, वे उन समयों के साझा गुणज पर फिर साथ होती हैं।',
    'Events that repeat after different times meet again after a common multiple of those times.',
  ],
  make(r) {
    const [a, b] = pick(r, intervals)
    // The product counts the common factor twice, so dividing by the gcd gives the smallest common
    // multiple. For 8 and 12 it is 96 ÷ 4 = 24. The division is exact, and so are next / a = 3 and
    // next / b = 2 in the explanation.
    const next = (a * b) / gcd(a, b)
    // The wrong answers are the sum of the intervals, their HCF instead of the LCM, the second
    // time that the bells meet, and the longer interval alone. For 4 and 6 minutes these are 10,
    // 2, 24 and 6, beside the answer 12.
    return numberQuestion(
      [
        `दो घंटियाँ अभी एक साथ बजी हैं। एक हर ${a} मिनट पर और दूसरी हर ${b} मिनट पर बजती है। अब कितने मिनट बाद वे फिर एक साथ बजेंगी?`,
        `Two bells have just rung together. One rings every ${a} minutes and the other every ${b} minutes. After how many minutes will they ring together again?`,
      ],
      next,
      [a + b, gcd(a, b), 2 * next, b],
      [
        `${a} × ${next / a} = ${next} और ${b} × ${next / b} = ${next}। यह ${a} और ${b} का सबसे छोटा साझा गुणज है, इसलिए घंटियाँ ${next} मिनट बाद फिर एक साथ बजेंगी।`,
        `${a} × ${next / a} = ${next} and ${b} × ${next / b} = ${next}. This is the smallest common multiple of ${a} and ${b}, so the bells ring together again after ${next} minutes.`,
      ],
      minutes,
    )
  },
}

export const factor: Topic = {
  id: 'n6-factor',
  name: ['अभाज्य गुणनखंड', 'prime factorization'],
  rule: [
    'हर भाज्य संख्या को अभाज्य संख्याओं के गुणनफल के रूप में लिख सकते हैं।',
    'Every composite number can be written as a product of prime factors.',
  ],
  tip: ['जब तक पूरा भाग जाए, सबसे छोटी अभाज्य संख्या से भाग देते जाएँ।', 'Keep dividing exactly by the smallest prime.'],
  make(r) {
    const { b, d } = fourNumbers(r)
    // Kept apart from the full number because the explanation shows it as the result of dividing
    // by the power of 2.
    const threes = 3 ** b
    // A number has only one prime factorization, so b is the only exponent that fits. With d = 2
    // and b = 3 the number is 4 × 27 = 108, and 108 ÷ 4 leads back to 27.
    const number = 2 ** d * threes
    return nearby({
      q: [
        `${number} = (2 की घात ${d}) × (3 की घात □)। □ की जगह कौन-सी संख्या आएगी?`,
        `${number} = 2^${d} × 3^□. Which number belongs in place of □?`,
      ],
      answer: b,
      why: [
        `${number} को 2 की घात ${d} से भाग देने पर ${threes} मिलता है, जो 3 की घात ${b} है। इसलिए □ की जगह ${b} आएगा।`,
        `Dividing ${number} by 2^${d} gives ${threes}, which is 3^${b}. So □ is ${b}.`,
      ],
    })
  },
}

export const divisibility: Topic = {
  id: 'n6-divisibility',
  name: ['विभाज्यता की कसौटियाँ', 'Divisibility tests'],
  rule: [
    '2, 5 और 10 के लिए इकाई का अंक देखें, 3 और 9 के लिए अंकों का योग, 4 के लिए आखिरी दो अंक और 8 के लिए आखिरी तीन अंक।',
    'Check the ones digit for 2, 5 and 10; the digit sum for 3 and 9; the last two digits for 4; and the last three digits for 8.',
  ],
  tip: ['हर कसौटी में सभी अंक नहीं देखने पड़ते।', 'Not every test needs all the digits.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    const sum = a + b
    // Finds what is missing to the next multiple of 9. For the digits 4 and 7 the sum is 11, the
    // remainder 2 and the digit 7, and 477 is 9 × 53. If the sum is already a multiple of 9, as
    // with 4 and 5, the inner part gives 9 and the outer remainder turns it into 0.
    const digit = (9 - (sum % 9)) % 9
    // The question writes a and b side by side as digits, so both must be single digits for a + b
    // to be the digit sum. It asks for the smallest digit because both 0 and 9 fit when the sum is
    // already a multiple of 9.
    return nearby({
      q: [
        `${a}${b}□ में □ की जगह सबसे छोटा कौन-सा अंक रखें कि संख्या 9 से विभाज्य हो जाए?`,
        `What is the smallest digit that can replace □ in ${a}${b}□ so that the number is divisible by 9?`,
      ],
      answer: digit,
      why: [
        `अभी अंकों का योग ${a} + ${b} = ${sum} है। ${digit} रखने पर योग ${sum} + ${digit} = ${sum + digit} होता है, जो 9 का गुणज है।`,
        `The digits now add up to ${a} + ${b} = ${sum}. With ${digit} the sum is ${sum} + ${digit} = ${sum + digit}, a multiple of 9.`,
      ],
    })
  },
}

export const coprime: Topic = {
  id: 'n6-coprime',
  name: ['सह-अभाज्य संख्याएँ', 'co-prime numbers'],
  rule: [
    'सह-अभाज्य संख्याओं का म.स.प. 1 होता है। क्रमागत धनात्मक पूर्णांक सह-अभाज्य होते हैं।',
    'Coprime numbers have an HCF of 1. Consecutive positive integers are coprime.',
  ],
  tip: [
    'दो संख्याओं का साझा गुणनखंड उनके अंतर को भी पूरा-पूरा भाग देता है।',
    'A common divisor also divides the difference of the two numbers.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The two numbers are neighbours whatever a and b are, so the answer is the constant 1. For 3
    // and 4 the question shows 12 and 13.
    return nearby({
      q: [
        `${a * b} और ${a * b + 1} का महत्तम समापवर्तक क्या है?`,
        `What is the highest common factor of ${a * b} and ${a * b + 1}?`,
      ],
      answer: 1,
      why: [
        'दोनों संख्याओं का अंतर 1 है। जो संख्या दोनों को पूरा-पूरा भाग देती है, वह उनके अंतर को भी पूरा-पूरा भाग देती है। इसलिए म.स.प. 1 है।',
        'The difference of the two numbers is 1. A number that divides both also divides their difference, so the HCF is 1.',
      ],
    })
  },
}

export const primeCheck: Topic = {
  id: 'n6-prime-check',
  name: ['अभाज्य और भाज्य', 'Prime and composite numbers'],
  rule: [
    'अभाज्य संख्या के ठीक दो धनात्मक भाजक होते हैं। भाज्य संख्या के दो से ज़्यादा और 1 का केवल एक होता है।',
    'A prime has exactly two positive divisors. A composite number has more than two, and 1 has only one.',
  ],
  tip: [
    '1 और उसी संख्या के अलावा भाजकों का एक जोड़ा भी मिल जाए, तो संख्या भाज्य है।',
    'Finding a factor between 1 and the number proves it composite.',
  ],
  make(r) {
    const { a } = fourNumbers(r)
    // Subtracting 2 makes a = 2 pick the first entry of primes, so a must not be smaller, and the
    // list must be long enough for the largest a.
    const prime = primes[a - 2]
    // The answer is 3 for every prime, so the explanation can speak of p without its value. For p
    // = 7 the divisors of 49 are 1, 7 and 49.
    return nearby({
      q: [
        `p = ${prime} एक अभाज्य संख्या है। p² के कितने अलग-अलग धनात्मक भाजक हैं?`,
        `The number p = ${prime} is prime. How many different positive divisors does p² have?`,
      ],
      answer: 3,
      why: ['p² के भाजक 1, p और p² हैं। कुल 3 भाजक हैं।', 'The divisors of p² are 1, p and p². So there are 3.'],
    })
  },
}
