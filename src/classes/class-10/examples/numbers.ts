/*
 * Generates exercises on prime factorisation: exponents in the HCF and LCM, a prime that divides a
 * square, the irrationality of a prime's root, and the LCM found from the HCF. The first four
 * cards use place to choose a prime, and k sets the exponents or the multiple where a card needs
 * one. The last card uses no prime and builds both of its numbers from k alone.
 */
import { type Cards, larger, putInto } from '../../kit/examples'
import { primes } from '../../kit/numbers'
import type * as formulas from '../formulas/numbers'

export const primeProducts: Cards<typeof formulas.primeProducts> = [
  (k, place) => {
    // The exponents are k and k+2, so the first is the smaller one and the answer can be k without
    // a comparison.
    const p = primes[place]
    return {
      question: [
        `दो संख्याओं के अभाज्य गुणनखंडन में ${p} के घातांक ${k} और ${k + 2} हैं। म.स.प. में ${p} का घातांक ज्ञात करें।`,
        `In the prime factorisations of two numbers, ${p} has the exponents ${k} and ${k + 2}. Find the exponent of ${p} in their HCF.`,
      ],
      answer: k,
      steps: [
        [
          `दोनों संख्याएँ म.स.प. से विभाज्य हैं, इसलिए ${p} का छोटा घातांक लें।`,
          `The HCF divides both numbers, so take the smaller exponent of ${p}.`,
        ],
        `min(${k},${k + 2})=${k}`,
        `${p}^${k}`,
      ],
    }
  },
  (k, place) => {
    // The LCM takes the larger exponent of the same pair: for k=3 the exponents are 3 and 5, and
    // the answer is 5.
    const p = primes[place]
    return {
      question: [
        `दो संख्याओं के अभाज्य गुणनखंडन में ${p} के घातांक ${k} और ${k + 2} हैं। ल.स.प. में ${p} का घातांक ज्ञात करें।`,
        `In the prime factorisations of two numbers, ${p} has the exponents ${k} and ${k + 2}. Find the exponent of ${p} in their LCM.`,
      ],
      answer: k + 2,
      steps: [
        [
          `ल.स.प. दोनों संख्याओं से विभाज्य है, इसलिए ${p} का बड़ा घातांक लें।`,
          `Both numbers divide the LCM, so take the greater exponent of ${p}.`,
        ],
        `max(${k},${k + 2})=${k + 2}`,
        `${p}^${k + 2}`,
      ],
    }
  },
  (k, place) => {
    const p = primes[place]
    // Building a as a multiple of p fixes the answer as yes and keeps the quotients whole. With
    // p=3 and k=4, a is 15 and a² is 225, so the steps show 225/3=75 and 15/3=5.
    const a = p * (k + 1)
    return {
      question: [
        `a = ${a} है। क्या a² और a दोनों को अभाज्य संख्या ${p} विभाजित करती है?`,
        `Let a = ${a}. Does the prime ${p} divide both a² and a?`,
      ],
      answer: ['हाँ, दोनों को', 'Yes, both'],
      steps: [
        `a²=${a * a}`,
        `${a * a}/${p}=${(a * a) / p}`,
        `${a}/${p}=${k + 1}`,
        [
          `${p} अभाज्य है। जो अभाज्य संख्या a² को विभाजित करती है, वह a को भी विभाजित करती है।`,
          `The number ${p} is prime, and a prime that divides a² also divides a.`,
        ],
      ],
    }
  },
  (_, place) => {
    const p = primes[place]
    // The steps are a proof by contradiction. p has to be prime, since only then does p dividing
    // a² force p to divide a.
    return {
      question: [`√${p} परिमेय है या अपरिमेय? कारण दें।`, `Is √${p} rational or irrational? Give the reason.`],
      answer: ['अपरिमेय', 'Irrational'],
      steps: [
        [
          `${p} अभाज्य है। मान लें कि √${p}=a/b सरलतम रूप में है।`,
          `The number ${p} is prime. Suppose that √${p}=a/b in lowest terms.`,
        ],
        `a²=${p}b²`,
        [
          `इसलिए ${p} से a² विभाज्य है और a भी। तब ${p * p} से ${p}b² विभाज्य है, इसलिए ${p} से b भी। सरलतम रूप में ऐसा नहीं हो सकता, इसलिए √${p} अपरिमेय है।`,
          `So ${p} divides a², and a as well. Then ${p * p} divides ${p}b², so ${p} divides b too. In lowest terms that cannot be, so √${p} is irrational.`,
        ],
      ],
    }
  },
  larger(5, k => {
    // 2 and 3 have no common factor, so 6k and 9k share exactly 3k, and the LCM is 6k×9k/3k=18k.
    // For k=5 that is 30×45/15=90.
    const [a, b, hcf] = [6 * k, 9 * k, 3 * k]
    return {
      question: [
        `${a} और ${b} का म.स.प. (HCF) ${hcf} है। उनका ल.स.प. (LCM) ज्ञात करें।`,
        `The HCF of ${a} and ${b} is ${hcf}. Find their LCM.`,
      ],
      answer: 18 * k,
      steps: putInto('LCM=ab/HCF', `${a}×${b}/${hcf}`, 18 * k),
    }
  }),
]
