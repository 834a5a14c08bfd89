/*
 * Builds questions on the laws of exponents, perfect cubes, negative powers and standard form. The
 * answer is often an exponent rather than the value of a power, so large powers can appear in a
 * question without being evaluated. Each make(r) draws bases and exponents, computes the answer
 * with integer arithmetic and reuses the same numbers in both languages. Where a general
 * explanation would read oddly for a special case, the code switches to another text. The finished
 * question comes from nearby, numberFound or, with mistaken results added, numberQuestion.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import { primes } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const exponents: Topic = {
  id: 'g8-exponents',
  name: ['घातों का नियम', 'law of powers'],
  rule: ['आधार बराबर हों, तो aᵐ × aⁿ = aᵐ⁺ⁿ', 'aᵐ × aⁿ = aᵐ⁺ⁿ for equal bases.'],
  tip: ['गिनें कि वही संख्या कुल कितनी बार गुणा हो रही है।', 'Count how many times the same number is multiplied.'],
  make(r) {
    const base = r(2, 9)
    const m = r(2, 6)
    const n = r(2, 7)
    // The answer is the sum of the exponents. The list beside it holds results of likely slips:
    // multiplying the exponents, subtracting them, giving the base, and counting one too many. For
    // 7 to the power 3 times 7 to the power 5 the answer is 8 and the list is 15, 2, 7 and 9.
    return numberQuestion(
      [
        `${base} की घात ${m} को ${base} की घात ${n} से गुणा किया गया। आधार ${base} ही रहे, तो नया घातांक क्या होगा?`,
        `${base} to the power ${m} is multiplied by ${base} to the power ${n}. If the base stays ${base}, what is the new exponent?`,
      ],
      m + n,
      [m * n, Math.abs(m - n), base, m + n + 1],
      [
        `दोनों आधार ${base} हैं, इसलिए घातांक जोड़ें: ${m} + ${n} = ${m + n}।`,
        `Both bases are ${base}, so add the exponents: ${m} + ${n} = ${m + n}.`,
      ],
    )
  },
}

export const primepower: Topic = {
  id: 'n8-primepower',
  name: ['वर्ग और घन की अभाज्य घातें', 'Prime powers of square and cube'],
  rule: [
    'पूर्ण वर्ग में हर अभाज्य गुणनखंड का घातांक सम होता है और पूर्ण घन में 3 का गुणज।',
    'In a perfect square every prime factor has an even exponent, and in a perfect cube a multiple of 3.',
  ],
  tip: [
    'वर्ग के लिए बराबर अभाज्य गुणनखंडों के जोड़े बनाएँ, घन के लिए तीन-तीन के समूह।',
    'Group equal prime factors in pairs for squares and in threes for cubes.',
  ],
  make(r) {
    const { a, b, d } = fourNumbers(r)
    // The index is a - 2, so a must be at least 2 and the list long enough for the largest a;
    // otherwise prime is undefined.
    const prime = primes[a - 2]
    const exponent = 3 * d + (b % 3)
    // This is the gap from the exponent up to the next multiple of 3. The outer remainder turns a
    // gap of 3 into 0, so a number that is a cube already needs only the factor 1. With d = 2 and
    // b = 4 the exponent is 7 and the gap is 2, so for the prime 5 the answer is 25 and the
    // product is 5^9.
    const missing = (3 - (exponent % 3)) % 3
    const answer = prime ** missing
    return nearby({
      q: [
        `वह सबसे छोटा धनात्मक पूर्णांक कौन-सा है, जिससे ${prime} की घात ${exponent} को गुणा करने पर पूर्ण घन मिलता है?`,
        `Find the smallest positive integer by which ${prime}^${exponent} must be multiplied so that the product is a perfect cube.`,
      ],
      answer,
      why: missing
        ? [
            `घातांक 3 का गुणज होना चाहिए: ${exponent} + ${missing} = ${exponent + missing}। इसलिए ${prime} की घात ${missing}, यानी ${answer} से गुणा करें।`,
            `The exponent must be a multiple of 3: ${exponent} + ${missing} = ${exponent + missing}. So multiply by ${prime}^${missing}, which is ${answer}.`,
          ]
        : [
            `घातांक ${exponent} पहले से 3 का गुणज है, इसलिए यह संख्या पूर्ण घन है। इसे ${prime} की घात 0, यानी 1 से गुणा करें।`,
            `The exponent ${exponent} is a multiple of 3 already, so this number is a perfect cube itself. Multiply it by ${prime}^0, which is 1.`,
          ],
    })
  },
}

export const quotient: Topic = {
  id: 'n8-quotient',
  name: ['घातों का भाग और घात की घात', 'Dividing powers and raising a power to a power'],
  rule: ['a ≠ 0 हो, तो aᵐ/aⁿ = aᵐ⁻ⁿ। साथ ही (aᵐ)ⁿ = aᵐⁿ।', 'aᵐ/aⁿ = aᵐ⁻ⁿ for a ≠ 0. Also, (aᵐ)ⁿ = aᵐⁿ.'],
  tip: [
    'भाग में समान गुणनखंड कट जाते हैं। घात की घात में पूरा समूह दोहराया जाता है।',
    'Common factors cancel in a quotient. A power of a power repeats the whole group.',
  ],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // Raising a power to a power multiplies the exponents, and the division then takes c away.
    // (2^3)^4 divided by 2^5 gives 12 - 5 = 7. The result is positive as long as c is less than a
    // × b.
    const exponent = a * b - c
    return nearby({
      q: [
        `(2 की घात ${a}) की घात ${b} को 2 की घात ${c} से भाग दिया गया। भागफल में 2 का घातांक क्या है?`,
        `(2^${a})^${b} is divided by 2^${c}. What is the exponent of 2 in the result?`,
      ],
      answer: exponent,
      why: [
        `घातांकों का गुणा करें: ${a} × ${b} = ${a * b}। अब ${c} घटाएँ: ${a * b} − ${c} = ${exponent}।`,
        `Multiply the exponents: ${a} × ${b} = ${a * b}. Now subtract ${c}: ${a * b} − ${c} = ${exponent}.`,
      ],
    })
  },
}

export const zeroNegative: Topic = {
  id: 'n8-zero-negative',
  name: ['शून्य और ऋणात्मक घात', 'zero and negative powers'],
  rule: ['a ≠ 0 हो, तो a⁰=1 और a⁻ⁿ=1/aⁿ।', 'a⁰=1 and a⁻ⁿ=1/aⁿ, a≠0.'],
  tip: ['घातांक 1 घटाने का मतलब है मान को आधार से भाग देना।', 'Lowering the exponent by one divides the value by the base.'],
  make(r) {
    const { a, d } = fourNumbers(r)
    // k is the denominator, so it takes the exponent without its minus sign: 3 to the power −2 is
    // 1/9 and k is 9. For d = 1, k is a itself, and the solution has a shorter text for that case.
    const k = a ** d
    return nearby({
      q: [`${a} की घात −${d} को 1/k के रूप में लिखें। k का मान क्या है?`, `Write ${a} to the power −${d} as 1/k. What is k?`],
      answer: k,
      why:
        d === 1
          ? [`${a} की घात −1 का मतलब 1/${a} है, इसलिए k = ${a}।`, `${a} to the power −1 is 1/${a}, so k = ${a}.`]
          : [
              `ऋणात्मक घात से व्युत्क्रम मिलता है। इसलिए k का मान ${a} की घात ${d}, यानी ${k} है।`,
              `A negative power gives the reciprocal. So k is ${a} to the power ${d}, which is ${k}.`,
            ],
    })
  },
}

export const standards: Topic = {
  id: 'n8-standards',
  name: ['मानक रूप', 'standard form'],
  rule: ['N = c × 10ᵐ, जहाँ 1 ≤ c < 10। (ab)ⁿ=aⁿbⁿ।', 'N = c × 10 ᵐ, where 1 ≤ c < 10 . (ab)ⁿ=aⁿbⁿ.'],
  tip: [
    'दशमलव बिंदु के बाईं ओर 1 से 9 तक का केवल एक अंक रखें और गिनें कि बिंदु कितने स्थान खिसका।',
    'Put one non-zero digit before the decimal point and count how many places the point moved.',
  ],
  // b + 1 is both the number of zeros written after a and the exponent asked for. With a = 4 and b
  // = 3 the question shows 40000 and k is 4. The result is in standard form only if a is from 1 to
  // 9. The number must also stay below 10^21, since JavaScript prints larger ones in exponent
  // notation.
  make(r) {
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [
        `${a * 10 ** (b + 1)} को ${a} × (10 की घात k) के रूप में लिखें। k का मान क्या है?`,
        `Write ${a * 10 ** (b + 1)} in the form ${a} × 10^k. What is k?`,
      ],
      answer: b + 1,
      why: [
        `${a} के बाद ${b + 1} शून्य हैं। इसलिए k = ${b + 1}।`,
        `There are ${b + 1} zeros after the ${a}. So k = ${b + 1}.`,
      ],
    })
  },
}

export const powerProduct: Topic = {
  id: 'n8-power-product',
  name: ['घात का गुणनफल और भागफल', 'product and quotient of powers'],
  rule: ['(ab)ⁿ=aⁿbⁿ और b≠0 हो, तो (a/b)ⁿ=aⁿ/bⁿ।', '(ab)ⁿ=aⁿbⁿ and (a/b)ⁿ=aⁿ/bⁿ, b≠0.'],
  tip: [
    'घातांक बराबर हों, तो आधारों का गुणा करें और घातांक वही रखें।',
    'When the exponents are equal, multiply the bases and keep the exponent.',
  ],
  // The question says that k is positive because −ab has the same square. For 3² × 4² = 144 the
  // answer is 12.
  make(r) {
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [
        `${a}² × ${b}² = k² हो और k धनात्मक हो, तो k का मान क्या है?`,
        `If ${a}² × ${b}² = k² and k is positive, what is k?`,
      ],
      answer: a * b,
      why: [
        `दोनों घातांक 2 हैं, इसलिए आधारों का गुणा करें: ${a} × ${b} = ${a * b}।`,
        `Both exponents are 2, so multiply the bases: ${a} × ${b} = ${a * b}.`,
      ],
    })
  },
}

export const powerCombine: Topic = {
  id: 'c8-power-combine',
  name: ['घातांकों का जोड़ और घटाव', 'Adding and subtracting exponents'],
  rule: ['a^m × a^n ÷ a^p = a^(m+n−p), a ≠ 0', 'a^m × a^n ÷ a^p = a^(m+n−p), a ≠ 0'],
  tip: startWithGivens,
  make(r) {
    const base = r(2, 9)
    const m = r(3, 15)
    const n = r(2, 12)
    // p is drawn no larger than m, so k is at least n and cannot become zero or negative. With m =
    // 6, n = 4 and p = 3 the exponent is 6 + 4 - 3 = 7. The draw of m therefore has to come before
    // that of p.
    const p = r(1, m)
    const k = m + n - p
    return numberFound(
      [
        `यदि ${base}^${m} × ${base}^${n} ÷ ${base}^${p} = ${base}^k हो, तो k का मान कितना है?`,
        `If ${base}^${m} × ${base}^${n} ÷ ${base}^${p} = ${base}^k, what is k?`,
      ],
      k,
      [
        `सब घातों का आधार ${base} है। इसलिए गुणा में घातांक जुड़ते हैं: ${m} + ${n} = ${m + n}। भाग में घातांक घटता है: ${m + n} − ${p} = ${k}।`,
        `All powers have the base ${base}. So multiplying adds the exponents: ${m} + ${n} = ${m + n}. Dividing subtracts the exponent: ${m + n} − ${p} = ${k}.`,
      ],
    )
  },
}
