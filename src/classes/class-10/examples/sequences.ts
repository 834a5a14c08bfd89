/*
 * Generates exercises on arithmetic progressions: the common difference, the sum, the number of
 * terms and the arithmetic mean. All four cards take their numbers from one helper, so a given k
 * describes the same progression in each of them.
 */
import { type Cards, putInto } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/sequences'

/** An arithmetic progression: its first term, difference, number of terms and last term. */
const progression = (k: number) => {
  // For k=2 this gives a=2, d=3 and n=5, and the last term is 2+4×3=14. d stays positive for k
  // from 0 upwards, which the term-count card needs because it divides by d.
  const [a, d, n] = [k, k + 1, k + 3]
  return { a, d, n, l: a + (n - 1) * d }
}

export const apForms: Cards<typeof formulas.apForms> = [
  k => {
    const { a, d } = progression(k)
    return {
      question: [
        `समांतर श्रेढ़ी ${a}, ${a + d}, ${a + 2 * d} का सार्व अंतर ज्ञात करें।`,
        `Find the common difference of the AP ${a}, ${a + d}, ${a + 2 * d}.`,
      ],
      answer: d,
      steps: [`${a + d}−${a}=${d}`, `${a + 2 * d}−${a + d}=${d}`],
    }
  },
  k => {
    const { a, n, l } = progression(k)
    return {
      question: [
        `एक समांतर श्रेढ़ी में ${n} पद हैं। पहला पद ${a} और अंतिम पद ${l} है। सभी पदों का योग ज्ञात करें।`,
        `An AP has ${n} terms. The first is ${a} and the last is ${l}. Find the sum of all terms.`,
      ],
      answer: (n * (a + l)) / 2,
      steps: putInto('S=n(a+l)/2', `${n}(${a}+${l})/2`, (n * (a + l)) / 2),
    }
  },
  k => {
    const { a, d, n, l } = progression(k)
    return {
      question: [
        `समांतर श्रेढ़ी ${a}, ${a + d}, …, ${l} में कितने पद हैं?`,
        `How many terms does the AP ${a}, ${a + d}, …, ${l} have?`,
      ],
      answer: n,
      steps: [`d=${d}`, `n=1+(${l}−${a})/${d}`, `n=${n}`],
    }
  },
  k => {
    const { a, l } = progression(k)
    // a+l equals 2k+(k+1)(k+2), which is even for whole k, so the mean is a whole number. For k=2
    // it is (2+14)/2=8.
    const mean = fraction(a + l, 2)
    return {
      question: [`${a} और ${l} का समांतर माध्य (AM) ज्ञात करें।`, `Find the arithmetic mean of ${a} and ${l}.`],
      answer: mean,
      steps: [
        `AM=(${a}+${l})/2=${mean}`,
        ['जाँच: माध्य दोनों संख्याओं से बराबर दूरी पर है।', 'Check: the mean lies equally far from both numbers.'],
      ],
    }
  },
]
