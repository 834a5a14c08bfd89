/*
 * Makes questions on roots, powers, decimals and fractions, where the answer is a whole number or
 * a fraction in lowest terms. The topics build their figures backwards from a chosen result, so
 * roots and quotients work out exactly. Those that call `num` set their own bounds, while those
 * that call `nearby` take their values from `fourNumbers` and depend on its ranges. Fraction
 * answers go through `fraction`, and the same pair goes through `simplified` for the explanation,
 * so the two calls must keep matching arguments.
 */
import { pick } from '../../../common/random'
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { applyTheRule } from '../../kit/frames/practice'
import { num, sup } from '../../kit/frames/senior'
import { fraction, primes, simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const radicals: Topic = {
  id: 'g9-radicals',
  name: ['वर्गमूलों को सरल करना', 'Simplifying square roots'],
  rule: '√(a²b) = a√b  (a ≥ 0)',
  tip: [
    'वर्गमूल के अंदर की संख्या का सबसे बड़ा पूर्ण वर्ग गुणनखंड खोजें; उसका वर्गमूल बाहर आ जाता है।',
    'Find the largest perfect square that divides the number under the root; its square root comes out.',
  ],
  make(r) {
    const a = r(2, 9)
    // b comes from primes only, so it has no square factor left. That makes a² the largest perfect
    // square in the number under the root, and k has a single correct value. A 4 or 8 in this list
    // would leave a root that can be simplified further. The index bounds must follow the length
    // of the list.
    const b = [2, 3, 5, 7][r(0, 3)]
    const square = a * a
    // For a = 6 and b = 5 the question shows √180 = k√5 and the answer is 6. The closing list then
    // holds 36, the square taken out without its root, 5, the number that stays inside, and 30,
    // the product of the two.
    return num(
      [`√${square * b} = k√${b} है। k का मान कितना है?`, `√${square * b} = k√${b}. Find the value of k.`],
      a,
      [
        `${square * b} = ${square} × ${b} है। √${square} = ${a} बाहर आता है, इसलिए √${square * b} = ${a}√${b} और k = ${a} है।`,
        `Write ${square * b} = ${square} × ${b}. The root √${square} = ${a} comes out, so √${square * b} = ${a}√${b} and k = ${a}.`,
      ],
      [square, b, a * b],
    )
  },
}

export const exponents: Topic = {
  id: 'g9-exponents',
  name: ['घातों का गुणन', 'multiplication of powers'],
  rule: 'aᵐ × aⁿ = aᵐ⁺ⁿ',
  tip: [
    'समान आधार वाली घातों के गुणन में घातांक जुड़ते हैं; हर घातांक बताता है कि आधार कितनी बार गुणनखंड है।',
    'When the bases are equal, add the exponents; each exponent counts how often the base is a factor.',
  ],
  make(r) {
    const a = r(2, 7)
    const m = r(2, 8)
    const n = r(2, 6)
    // The exponents are numbers here, so `sup` turns them into raised digits, while the unknown ᵏ
    // in the question is a fixed character. Both powers must use the same base a, since the rule
    // of adding exponents rests on that.
    const product = `${a}${sup(m)} × ${a}${sup(n)}`
    // With a = 3, m = 4 and n = 2 the product is 3⁶. The closing list holds 8 from multiplying the
    // exponents, 2 from subtracting them, and 4 from ignoring the second power. `Math.abs` keeps
    // the difference from going negative when n is larger.
    return num(
      [`${product} = ${a}ᵏ है। k का मान कितना है?`, `${product} = ${a}ᵏ. Find the value of k.`],
      m + n,
      [
        `पहली घात में ${a} का गुणा ${m} बार और दूसरी में ${n} बार होता है। इसलिए गुणनफल का घातांक k = ${m} + ${n} = ${m + n} है।`,
        `In the first power ${a} is a factor ${m} times, in the second ${n} times. So the exponent of the product is k = ${m} + ${n} = ${m + n}.`,
      ],
      [m * n, Math.abs(m - n), m],
    )
  },
}

export const decimalForm: Topic = {
  id: 'n9-decimal-form',
  name: ['परिमेय और दशमलव', 'Rational numbers and their decimals'],
  rule: [
    'सरलतम भिन्न का दशमलव ठीक तभी सांत होता है, जब हर में 2 और 5 के अलावा कोई अभाज्य गुणनखंड न हो। नहीं तो वह आवर्ती होता है।',
    'A fraction in lowest terms has a terminating decimal exactly when its denominator has no prime factor other than 2 and 5. Otherwise the decimal recurs.',
  ],
  tip: ['पहले भिन्न को सरलतम रूप में लिखें।', 'First write the fraction in lowest terms.'],
  make(r) {
    const { b, d } = fourNumbers(r)
    // The smaller exponent has to be raised to the larger one before the denominator becomes a
    // power of 10. With d = 3 and b = 2, 1/(2³ × 5²) = 1/200 = 5/1000 = 0.005, which takes 3
    // places. Fewer places cannot work, because 10 to a smaller power would lack a factor 2 or 5.
    // The reasoning below splits on b === d, where nothing needs raising.
    const places = Math.max(b, d)
    return nearby({
      q: [
        `एक भिन्न का अंश 1 है और हर (2 की घात ${d}) × (5 की घात ${b}) है। उसे दशमलव में पूरा लिखने के लिए कम से कम कितने दशमलव स्थान चाहिए?`,
        `What is the least number of decimal places needed to write 1/(2^${d} × 5^${b}) exactly?`,
      ],
      answer: places,
      why:
        b === d
          ? [
              `हर को 10 की घात बनाने के लिए 2 और 5 के घातांक बराबर होने चाहिए। यहाँ दोनों ${b} हैं, यानी भिन्न का हर पहले से 10 की घात ${b} है। इसमें ${b} दशमलव स्थान लगते हैं।`,
              `In a power of 10, the exponents of 2 and 5 are equal. Here both are ${b}, so the denominator is 10^${b} already. That takes ${b} decimal places.`,
            ]
          : [
              `हर को 10 की घात बनाने के लिए 2 और 5 के घातांक बराबर होने चाहिए। यहाँ वे ${d} और ${b} हैं, इसलिए हर को 10 की घात ${places} बनाएँ। इसमें ${places} दशमलव स्थान लगते हैं।`,
              `In a power of 10, the exponents of 2 and 5 are equal. Here they are ${d} and ${b}, so make the denominator 10^${places}. That takes ${places} decimal places.`,
            ],
    })
  },
}

export const repeat: Topic = {
  id: 'n9-repeat',
  name: ['आवर्ती दशमलव से भिन्न', 'Converting a repeating decimal to a fraction'],
  rule: [
    'एक अंक a दोहराया जाए, तो 0.ā = a/9। दो अंकों की संख्या k दोहराई जाए, तो मान k/99 होता है।',
    '0. ā = a/9 for a recurring digit a. The value k/99 for the two recurring digit number k.',
  ],
  tip: ['10 या 100 से गुणा करें और वही संख्या घटाएँ।', 'Multiply by 10 or 100 and subtract the number itself.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The digits are joined as text, so a and b must each be a single digit. A two-digit value
    // would change the length of the repeating block and break the 9 or 99 chosen next.
    const decimals = `${a}${b}${a}${b}…`
    // Equal digits make a block of one: a = b = 4 gives 0.4444…, block 4 and 4/9. Without this
    // case the question would name 44 as the block, though the value 44/99 is the same. Different
    // digits give a block of two: a = 3 and b = 6 give 36/99 = 4/11. `nines + 1` is then the
    // matching multiplier, 10 or 100, that moves one whole block in front of the point.
    const [block, nines] = a === b ? [a, 9] : [10 * a + b, 99]
    return nearby({
      q: [
        `0.${decimals} में ${block} बार-बार आता है। इसे सरलतम भिन्न में लिखें।`,
        `In 0.${decimals} the block ${block} repeats. Write the number as a fraction in lowest terms.`,
      ],
      answer: fraction(block, nines),
      why: [
        `x = 0.${decimals} हो, तो ${nines + 1}x = ${block}.${decimals} होगा। घटाने पर ${nines}x = ${block}। इसलिए x = ${simplified(block, nines)}।`,
        `If x = 0.${decimals}, then ${nines + 1}x = ${block}.${decimals} and subtracting gives ${nines}x = ${block}. So x = ${simplified(block, nines)}.`,
      ],
    })
  },
}

export const irrational: Topic = {
  id: 'n9-irrational',
  name: ['अपरिमेय मूल की सीमा', 'limit of irrational roots'],
  rule: [
    'n² < m < (n+1)² हो, तो n < √m < n+1। जो धनात्मक पूर्णांक पूर्ण वर्ग नहीं है, उसका वर्गमूल अपरिमेय होता है।',
    'n < √m < n+1 when n² < m < (n+1)². The square root of a positive non-perfect-square integer is irrational.',
  ],
  tip: ['दोनों ओर के पूर्ण वर्ग ढूँढें।', 'Find the perfect squares on both sides.'],
  make(r) {
    const { a } = fourNumbers(r)
    // One more than a² stays below (a + 1)² for every positive a, since the gap left is 2a. So a
    // is the integer just below the root, and the root is irrational. For a = 6, √37 lies between
    // √36 and √49.
    const number = a * a + 1
    return nearby({
      q: [`√${number} से ठीक छोटा पूर्णांक कौन-सा है?`, `Which integer is just below √${number}?`],
      answer: a,
      why: [
        `${a}² = ${a * a} और ${a + 1}² = ${(a + 1) ** 2} है, इसलिए √${number} का मान ${a} और ${a + 1} के बीच है। उससे ठीक छोटा पूर्णांक ${a} है।`,
        `Since ${a}² = ${a * a} and ${a + 1}² = ${(a + 1) ** 2}, √${number} lies between ${a} and ${a + 1}. The integer just below it is ${a}.`,
      ],
    })
  },
}

export const reciprocal: Topic = {
  id: 'n9-reciprocal',
  name: ['व्युत्क्रम और संख्या वर्ग', 'Reciprocals and number sets'],
  rule: [
    'हर शून्येतर परिमेय संख्या p/q का गुणात्मक प्रतिलोम q/p होता है। पूर्णांक n को n/1 लिख सकते हैं।',
    'Every nonzero rational number p/q has its multiplicative inverse q/p. The integer n can be written as n/1.',
  ],
  tip: ['वह संख्या ढूँढें, जिससे गुणा करने पर 1 आए।', 'Look for the number that gives 1 when multiplied.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The fraction shown is a/(a + b) and may still be reducible; only the answer is brought to
    // lowest terms. With a = 4 and b = 2 the pupil sees 4/6 and the answer is 6/4 = 3/2. a must
    // not be 0, because it becomes the denominator.
    return nearby({
      q: [
        `${a}/${a + b} का गुणात्मक प्रतिलोम सरलतम रूप में क्या है?`,
        `What is the multiplicative inverse of ${a}/${a + b} in simplest form?`,
      ],
      answer: fraction(a + b, a),
      why: [
        `अंश और हर की अदला-बदली करें: ${simplified(a + b, a)}।`,
        `Swap the numerator and the denominator: ${simplified(a + b, a)}.`,
      ],
    })
  },
}

export const rationalisation: Topic = {
  id: 'h9-rationalisation',
  name: ['हर का परिमेयकरण', 'Rationalising the denominator'],
  rule: ['a/√p = a√p/p, p > 0', 'a/√p = a√p/p, p > 0'],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make(r) {
    const p = pick(r, primes.slice(0, 5))
    const k = r(2, 19)
    // Making the numerator a multiple of p lets the p left after rationalising cancel completely.
    // With p = 5 and k = 6 the question is 30/√5, which becomes 30√5/5 = 6√5. A numerator drawn
    // freely would usually leave k as a fraction.
    const a = p * k
    return num(
      [`${a}/√${p} को k√${p} के रूप में लिखें। k का मान कितना है?`, `Write ${a}/√${p} in the form k√${p}. What is k?`],
      k,
      [
        `अंश और हर को √${p} से गुणा करें: ${a}√${p}/${p}। अब ${a} ÷ ${p} = ${k}, इसलिए यह ${k}√${p} है।`,
        `Multiply numerator and denominator by √${p}, which gives ${a}√${p}/${p}. Since ${a} ÷ ${p} = ${k}, this is ${k}√${p}.`,
      ],
      [],
    )
  },
}
