/*
 * Builds three question topics on number sequences, each pairing fixed rule and tip texts with a
 * make function that turns the random source r into one question. make takes its numbers from
 * fourNumbers, works out the answer once, and puts the same values into the question and the
 * explanation before handing everything to nearby. In each text pair the Hindi comes first and the
 * English second. The topics share no state, so one can change without touching the others.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { ordinal } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const ap: Topic = {
  id: 'n9-ap',
  name: ['समांतर श्रेणी', 'Arithmetic progression'],
  rule: ['d=aₙ₊₁−aₙ, aₙ=a₁+(n−1)d। अगला पद: aₙ₊₁=aₙ+d।', 'd=aₙ₊₁−aₙ, aₙ=a₁+(n−1)d. iteration aₙ₊₁=aₙ+d.'],
  tip: ['n-वें पद तक सार्व अंतर n − 1 बार जुड़ता है।', 'Up to the nth term, the common difference is added n − 1 times.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // The question asks for term c + 2, so the difference is added c + 1 times. With a = 3, b = 4
    // and c = 5 it is the 7th term: 3 + 6 × 4 = 27.
    const term = a + (c + 1) * b
    return nearby({
      q: [
        `एक समांतर श्रेढ़ी का पहला पद ${a} और सार्व अंतर ${b} है। उसका ${ordinal(c + 2)} पद क्या है?`,
        `The first term of an arithmetic progression is ${a} and the common difference is ${b}. What is the ${c + 2}th term?`,
      ],
      answer: term,
      why: [
        `सार्व अंतर ${c + 2} − 1 = ${c + 1} बार जुड़ता है। इसलिए पद ${a} + ${c + 1} × ${b} = ${term} है।`,
        `The common difference is added ${c + 2} − 1 = ${c + 1} times. So the term is ${a} + ${c + 1} × ${b} = ${term}.`,
      ],
    })
  },
}

export const gp: Topic = {
  id: 'n9-gp',
  name: ['गुणोत्तर श्रेणी', 'Geometric progression'],
  rule: [
    'aₙ = a₁rⁿ⁻¹ और aₙ₊₁ = raₙ। aₙ ≠ 0 हो, तो r = aₙ₊₁/aₙ।',
    'aₙ = a₁rⁿ⁻¹ and aₙ₊₁ = raₙ. If aₙ ≠ 0, then r = aₙ₊₁/aₙ.',
  ],
  tip: ['हर अगले पद के लिए उसी संख्या से गुणा करें।', 'Multiply by the same number for each next term.'],
  make(r) {
    const { a, b, d } = fourNumbers(r)
    // Term d + 1 carries d factors of b, because the first term has none. With a = 2, b = 3 and d
    // = 4 the 5th term is 2 × 81 = 162.
    const term = a * b ** d
    // Spells the power out for the explanation, such as 2 × 3 × 3 × 3 × 3 for d = 4. Array(d)
    // needs a non-negative whole d and throws otherwise.
    const product = [a, ...Array(d).fill(b)].join(' × ')
    return nearby({
      q: [
        `एक गुणोत्तर श्रेढ़ी का पहला पद ${a} और सार्व अनुपात ${b} है। उसका ${ordinal(d + 1)} पद क्या है?`,
        `The first term of a geometric progression is ${a} and the common ratio is ${b}. What is the ${d + 1}th term?`,
      ],
      answer: term,
      why: [
        `पहले पद में सार्व अनुपात का गुणा ${d + 1} − 1 = ${d} बार होता है। इसलिए पद ${product} = ${term} है।`,
        `The number of multiplications by the common ratio is ${d + 1} − 1 = ${d}. So the term is ${product} = ${term}.`,
      ],
    })
  },
}

export const sumN: Topic = {
  id: 'n9-sum-n',
  name: ['त्रिकोण संख्या और योग', 'Triangular numbers and their sum formula'],
  rule: ['1+2+…+n=n(n+1)/2।', '1+2+…+n=n(n+1)/2.'],
  tip: [
    'पहला और आखिरी पद, दूसरा और आखिरी से दूसरा पद: हर जोड़े का योग बराबर है।',
    'First and last, second and second last: every pair has the same sum.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    const last = a * b
    // One of last and last + 1 is even, so the halving leaves no fraction. With a = 3 and b = 4,
    // last is 12 and the sum is 12 × 13 ÷ 2 = 78.
    const sum = (last * (last + 1)) / 2
    return nearby({
      q: [
        `1 से ${last} तक की सभी प्राकृत संख्याओं का योग कितना है?`,
        `What is the sum of the natural numbers from 1 to ${last}?`,
      ],
      answer: sum,
      why: [
        `n(n+1)/2 में n = ${last} रखें: ${last} × ${last + 1} ÷ 2 = ${sum}।`,
        `Put n = ${last} in n(n+1)/2: ${last} × ${last + 1} ÷ 2 = ${sum}.`,
      ],
    })
  },
}
