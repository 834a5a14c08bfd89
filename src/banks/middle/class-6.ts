/*
 * Turns random draws into maths questions worded in Hindi and English, with a rule and a tip
 * beside each generator. A topic's make receives r, draws whole numbers or picks a fixed pair, and
 * works out the answer from them. It then hands the question texts, the answer, a list of
 * competing values and the worked explanation to numberQuestion, or to fractionQuestion for the
 * fraction topic. Several topics start from the answer and multiply up, so the division the pupil
 * must do comes out whole. Nothing is kept between calls, and the pair tables are only read.
 */
import { pick, shuffle } from '../../common/random'
import type { Topic } from '../../common/topic'
import { gcd, simplified } from '../numbers'
import { degrees, metres, minutes, rupees } from '../units'
import { fractionQuestion, numberQuestion } from './frame'

/**
 * The two numbers of a pair must share no factor above 1. The HCF topic multiplies both by the
 * number of packets and takes that multiplier as the HCF, so a pair such as 4 and 6 would make its
 * answer half of the true one.
 */
const coprimes = [
  [2, 3],
  [3, 5],
  [4, 7],
  [3, 4],
] as const

/**
 * The pairs need not be coprime, because the LCM topic divides by the gcd. They mix the cases: 3
 * and 5 share no factor, 8 and 12 share 4, and 5 divides 15.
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

/**
 * Every pair is in lowest terms with the smaller number first, so the ratio shown cannot be
 * reduced and there are more blue tickets than red. The const assertion keeps each entry a
 * two-element tuple, so taking it apart yields two known numbers.
 */
const ratios = [
  [2, 3],
  [3, 4],
  [2, 5],
  [4, 5],
  [3, 7],
] as const

/**
 * In each text pair the Hindi comes first and the English second. Both versions must use the same
 * numbers, because one answer serves them both.
 */
export const class6: readonly Topic[] = [
  {
    id: 'g6-integers',
    name: ['पूर्णांकों का जोड़', 'addition of integers'],
    rule: [
      'ऋणात्मक संख्या में धनात्मक संख्या जोड़ने पर संख्या रेखा पर दाईं ओर बढ़ते हैं।',
      'Adding a positive number to a negative number moves to the right on the number line.',
    ],
    tip: [
      'पहले शुरू का तापमान देखें, फिर हर डिग्री बढ़ने पर एक कदम दाईं ओर बढ़ें।',
      'Find the starting temperature, then step once to the right for each degree of rise.',
    ],
    make(r) {
      // The start is drawn as a positive size and the texts put the minus sign in front of it, so
      // the sum below subtracts it.
      const cold = r(3, 12)
      const gain = r(2, 15)
      const now = gain - cold
      // Swaps the hyphen that JavaScript prints for the longer minus sign used in the texts. Only
      // the explanation uses this string; the answer stays a number. With cold 7 and gain 4, now
      // is -3 and shown is −3, while zero and positive results pass through unchanged.
      const shown = `${now}`.replace('-', '−')
      // The competing values come from sign slips: for 7 and 4 they are -11, 11, 3 and 4, against
      // the answer -3.
      return numberQuestion(
        [
          `सुबह तापमान −${cold} °C था। फिर वह ${gain} °C बढ़ गया। अब तापमान कितना है?`,
          `In the morning the temperature was −${cold} °C. It then rose by ${gain} °C. What is the temperature now?`,
        ],
        now,
        [-(cold + gain), cold + gain, cold - gain, gain],
        [
          `−${cold} से ${gain} कदम दाईं ओर बढ़ें। अब तापमान −${cold} + ${gain} = ${shown} °C है।`,
          `Start at −${cold} and move ${gain} steps to the right. So it is now −${cold} + ${gain} = ${shown} °C.`,
        ],
        ['°C', '°C'],
      )
    },
  },
  {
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
      // The answer is drawn first and the pencil counts are built from it, so no HCF has to be
      // computed.
      const packets = r(2, 9)
      const [x, y] = pick(r, coprimes)
      // With 4 packets and the pair 3 and 5 there are 12 blue and 20 red pencils. Their HCF is 4
      // because 3 and 5 have nothing further in common.
      const [blue, red] = [packets * x, packets * y]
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
  },
  {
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
      // The gcd divides both numbers, so this division is exact, and next is a whole multiple of a
      // and of b. For 8 and 12 it is 96 / 4 = 24, and the explanation shows 8 × 3 and 12 × 2.
      const next = (a * b) / gcd(a, b)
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
  },
  {
    id: 'g6-fractions',
    name: ['भिन्नों का जोड़', 'addition of fractions'],
    rule: ['पहले हर बराबर करें, फिर अंश जोड़ें।', 'Equalize the denominators, then add the numerators.'],
    tip: [
      'छोटे हर वाली भिन्न के अंश और हर को एक ही संख्या से गुणा करें। उसका मान वही रहता है।',
      'Take the fraction with the smaller denominator and multiply its numerator and denominator by the same number. Its value stays the same.',
    ],
    make(r) {
      // d must be drawn before n and m, since it limits both. The numerators stay below their
      // denominators, so each addend is a proper fraction, though the sum can pass 1.
      const d = r(3, 7)
      const n = r(1, d - 1)
      const m = r(1, 2 * d - 1)
      // Doubling n and d brings the first fraction to the denominator 2d. For 2/5 + 3/10 this
      // reads 4/10 + 3/10, followed by the simplified form of 7/10.
      const sum = `${2 * n}/${2 * d} + ${m}/${2 * d} = ${simplified(2 * n + m, 2 * d)}`
      // The answer goes in as a numerator and denominator pair that has not been reduced. The
      // other pairs add without converting or add the denominators too: 5/15, 5/10 and 7/15 for
      // the sum above. As n and m are positive, all three are smaller than the true sum.
      return fractionQuestion(
        [`${n}/${d} + ${m}/${2 * d} का मान क्या है?`, `What is the value of ${n}/${d} + ${m}/${2 * d}?`],
        [2 * n + m, 2 * d],
        [
          [n + m, 3 * d],
          [n + m, 2 * d],
          [2 * n + m, 3 * d],
        ],
        [
          `${n}/${d} = ${2 * n}/${2 * d}। अब अंश जोड़ें: ${sum}।`,
          `${n}/${d} = ${2 * n}/${2 * d}. Now add the numerators: ${sum}.`,
        ],
      )
    },
  },
  {
    id: 'g6-ratio',
    name: ['बराबर अनुपात', 'Equivalent ratios'],
    rule: ['a : b = (a × k) : (b × k)', 'a : b = (a × k) : (b × k)'],
    tip: ['पहली संख्या जितने गुना हुई है, दूसरी भी उतने ही गुना होगी।', 'Multiply both terms by the same factor.'],
    make(r) {
      const [a, b] = pick(r, ratios)
      // k starts at 2 so that the red count differs from the ratio's own first term. For 2 : 5 and
      // k = 6 there are 12 red tickets and 30 blue ones.
      const k = r(2, 9)
      // The slips covered are adding k instead of multiplying, repeating the red count, and going
      // one multiple too far.
      return numberQuestion(
        [
          `लाल और नीले टिकटों का अनुपात ${a} : ${b} है। लाल टिकट ${a * k} हैं। नीले टिकट कितने हैं?`,
          `Red and blue tickets are in the ratio ${a} : ${b}. There are ${a * k} red tickets. How many blue tickets are there?`,
        ],
        b * k,
        [b + k, a * k, b * k + b],
        [
          `${a * k} ÷ ${a} = ${k}, इसलिए अनुपात के दोनों पदों को ${k} से गुणा करें। नीले टिकट ${b} × ${k} = ${b * k} हैं।`,
          `As ${a * k} ÷ ${a} = ${k}, multiply both terms of the ratio by ${k}. So there are ${b} × ${k} = ${b * k} blue tickets.`,
        ],
        ['टिकट', 'ticket'],
      )
    },
  },
  {
    id: 'g6-unitary',
    name: ['ऐकिक विधि', 'unitary method'],
    rule: [
      'पहले एक वस्तु का दाम निकालें, फिर कई वस्तुओं का।',
      'First find the price of one item, then the price of multiple items.',
    ],
    tip: [
      'सभी वस्तुओं का दाम बराबर हो, तो कुल दाम को उनकी संख्या से भाग दें।',
      'Divide the total cost of equally priced items by their number.',
    ],
    make(r) {
      // The price of one notebook is drawn and the total is derived from it, so dividing the total
      // by count returns a whole price.
      const price = r(3, 11)
      const count = r(3, 6)
      // This range begins above the end of the one for count, so the question asks for more
      // notebooks than the quoted total covers. With price 5, count 4 and wanted 9, the total is
      // 20 and the answer 45.
      const wanted = r(7, 12)
      return numberQuestion(
        [
          `${count} एक जैसी कॉपियों का दाम ₹${count * price} है। ऐसी ${wanted} कॉपियों का दाम कितना होगा?`,
          `${count} identical notebooks cost ₹${count * price}. How much do ${wanted} such notebooks cost?`,
        ],
        price * wanted,
        [price, count * price, wanted + price],
        [
          `एक कॉपी का दाम ${count * price} ÷ ${count} = ${price} रुपये है। इसलिए ${wanted} कॉपियों का दाम ${wanted} × ${price} = ${price * wanted} रुपये है।`,
          `One notebook costs ${count * price} ÷ ${count} = ${price} rupees. So ${wanted} notebooks cost ${wanted} × ${price} = ${price * wanted} rupees.`,
        ],
        rupees,
      )
    },
  },
  {
    id: 'g6-algebra',
    name: ['बीजीय व्यंजक', 'algebraic expression'],
    rule: [
      'व्यंजक का मान निकालने के लिए अक्षर की जगह दी हुई संख्या रखें।',
      'To find the value of an expression, substitute the given number in place of the letter.',
    ],
    tip: [
      'x के ठीक पहले लिखी संख्या x से गुणा होती है: 3x = 3 × x। पहले गुणा करें, फिर जोड़ें।',
      '3x means 3 × x. Multiply first, then add.',
    ],
    make(r) {
      const a = r(2, 7)
      const x = r(2, 9)
      // b is at least 1, so leaving out the addition gives a different number from value. With a =
      // 3, x = 5 and b = 4, value is 19, a * x is 15, and adding before multiplying gives 27.
      const b = r(1, 8)
      const value = a * x + b
      return numberQuestion(
        [`x = ${x} हो, तो ${a}x + ${b} का मान क्या है?`, `If x = ${x}, what is the value of ${a}x + ${b}?`],
        value,
        [a + x + b, a * (x + b), a * x],
        [
          `x की जगह ${x} रखें: ${a} × ${x} + ${b} = ${a * x} + ${b} = ${value}।`,
          `Put ${x} in place of x: ${a} × ${x} + ${b} = ${a * x} + ${b} = ${value}.`,
        ],
      )
    },
  },
  {
    id: 'g6-angles',
    name: ['समकोण का बँटवारा', 'Splitting a right angle'],
    rule: ['समकोण = 90°', 'right angle = 90°'],
    tip: ['समकोण के दोनों हिस्सों का जोड़ 90° होता है।', 'The two parts of a divided right angle add up to 90°.'],
    make(r) {
      // Multiples of 5 from 10 to 80 leave at least 10° for the second angle, so neither part
      // vanishes.
      const first = 5 * r(2, 16)
      const other = 90 - first
      // The competing values subtract from a straight angle or a full turn, or add instead of
      // subtracting. For 35° the answer is 55, beside 145, 125, 35 and 325.
      return numberQuestion(
        [
          `एक समकोण को दो कोणों में बाँटा गया है। पहला कोण ${first}° का है। दूसरा कोण कितने डिग्री का है?`,
          `A right angle is divided into two angles. The first measures ${first}°. How many degrees is the second?`,
        ],
        other,
        [180 - first, 90 + first, first, 360 - first],
        [`90° − ${first}° = ${other}°। दूसरा कोण ${other}° का है।`, `The second angle is 90° − ${first}° = ${other}°.`],
        degrees,
      )
    },
  },
  {
    id: 'g6-square',
    name: ['वर्ग का परिमाप', 'perimeter of square'],
    rule: ['वर्ग की भुजा = परिमाप ÷ 4', 'side of square = perimeter ÷ 4'],
    tip: ['वर्ग की चारों भुजाएँ बराबर होती हैं।', 'The four sides of a square are equal.'],
    make(r) {
      // The side is the answer, and the texts show four times as much. A side of 7 gives a
      // perimeter of 28.
      const side = r(3, 16)
      return numberQuestion(
        [
          `एक वर्गाकार खेत के चारों ओर की कुल लंबाई ${4 * side} मीटर है। उसकी एक भुजा कितनी लंबी है?`,
          `The total length around a square field is ${4 * side} metres. How long is one side?`,
        ],
        side,
        [2 * side, 4 * side, side + 4],
        [
          `चारों भुजाएँ बराबर हैं। इसलिए एक भुजा ${4 * side} ÷ 4 = ${side} मीटर लंबी है।`,
          `All four sides are equal. So one side is ${4 * side} ÷ 4 = ${side} m.`,
        ],
        metres,
      )
    },
  },
  {
    id: 'g6-frequency',
    name: ['आवृत्ति', 'frequency'],
    rule: ['आवृत्ति = कोई मान जितनी बार आता है', 'Frequency = Number of occurrences of a value'],
    tip: [
      'सूची को शुरू से पढ़ें और गिनें कि पूछी गई संख्या कितनी बार आई है।',
      'Go through the list and count the value each time it appears.',
    ],
    make(r) {
      const target = r(2, 6)
      const count = r(2, 5)
      // None of these may equal target, or the value would occur more often than count says. Since
      // target is at least 2, target - 1 stays positive.
      const others = [target + 1, target - 1, target + 2, target - 1]
      // Shuffling scatters the repeats so that they must be counted across the list. Here r comes
      // last, whereas pick takes it first. With target 4 and count 3 the list holds three 4s and
      // 5, 3, 6, 3 in some order.
      const points = shuffle([...Array(count).fill(target), ...others], r).join(', ')
      // count + 4 is the length of the whole list, the result of counting every entry. The other
      // two values are one too many and one too few.
      return numberQuestion(
        [
          `एक खेल में ये अंक मिले: ${points}। इनमें ${target} की आवृत्ति क्या है?`,
          `The points scored in a game are ${points}. What is the frequency of ${target}?`,
        ],
        count,
        [count + 1, count - 1, count + 4],
        [
          `सूची में ${target} कुल ${count} बार आया है। इसलिए ${target} की आवृत्ति ${count} है।`,
          `The number ${target} appears ${count} times in the list. So its frequency is ${count}.`,
        ],
      )
    },
  },
]
