/*
 * Builds practice questions on complex numbers, inequalities, the binomial theorem and geometric
 * progressions. Each `make` draws small integers through `r`, derives the answer from them, and
 * passes the bilingual question, answer, bilingual explanation and wrong options on to `num` or
 * `question`. The draws are arranged so that answers come out whole.
 */
import { num, question, sup } from '../../kit/frames/senior'
import { ordinal } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const complex: Topic = {
  id: 'g11-complex',
  name: ['सम्मिश्र संख्या का मापांक', 'modulus of complex number'],
  rule: '|a + bi| = √(a² + b²)',
  tip: [
    'सम्मिश्र तल में मापांक मूल बिंदु से बिंदु (a, b) की दूरी है।',
    'In the complex plane the modulus is the distance of the point (a, b) from the origin.',
  ],
  make(r) {
    const k = r(1, 8)
    // Scaling the 3-4-5 triangle keeps the root exact: k = 2 gives z = −6 + 8i and √100 = 10.
    const [a, b] = [3 * k, 4 * k]
    const working = `|z| = √[(−${a})² + ${b}²] = √${25 * k * k} = ${5 * k}`
    return num(
      [`z = −${a} + ${b}i का मापांक कितना है?`, `What is the modulus of z = −${a} + ${b}i?`],
      5 * k,
      [`${working}।`, `The modulus is ${working}.`],
      [a + b, b - a, 25 * k * k],
    )
  },
}

export const inequalities: Topic = {
  id: 'g11-inequalities',
  name: ['रैखिक असमिकाएँ', 'linear inequalities'],
  rule: [
    'ऋणात्मक संख्या से भाग देने पर असमिका का चिह्न उलट जाता है',
    'When dividing by a negative number the sign of the inequality is reversed',
  ],
  tip: ['उदाहरण: −2x < −6 का अर्थ है x > 3।', 'For example, −2x < −6 means x > 3.'],
  make(r) {
    // Multiplying a by b for the right side makes the division exact. With a = 3 and b = 5, −3x <
    // −15 becomes x > 5.
    const a = r(2, 7)
    const b = r(2, 12)
    return question(
      [`−${a}x < −${a * b} का हल क्या है?`, `What is the solution of −${a}x < −${a * b}?`],
      `x > ${b}`,
      [
        `दोनों पक्षों को −${a} से भाग देने पर चिह्न < उलटकर > हो जाता है। इसलिए x > ${b}।`,
        `Dividing both sides by −${a} turns the sign < into >. So x > ${b}.`,
      ],
      [`x < ${b}`, `x > −${b}`, `x ≥ ${b}`],
    )
  },
}

export const binomial: Topic = {
  id: 'g11-binomial',
  name: ['द्विपद प्रमेय', 'binomial theorem'],
  rule: ['(1 + x)ⁿ में xᵏ का गुणांक ⁿCₖ है', 'The coefficient of x ᵏ in (1 + x)ⁿ is ⁿCₖ'],
  tip: [
    'गुणांक बताता है कि n गुणनखंडों में से k से x और बाकी से 1 कितने तरीकों से चुन सकते हैं।',
    'The coefficient counts the ways to choose x from k of the n factors and 1 from the others.',
  ],
  make(r) {
    const n = r(4, 10)
    const k = r(2, 3)
    const pairs = (n * (n - 1)) / 2
    // Three factors over 6 equal the pair count times (n − 2) over 3. For n = 6 and k = 3 that is
    // 15 × 4 / 3 = 20, always whole because one of three consecutive integers is divisible by 3.
    const answer = k === 2 ? pairs : (pairs * (n - 2)) / 3
    const product = k === 2 ? `${n} × ${n - 1} ÷ 2` : `${n} × ${n - 1} × ${n - 2} ÷ 6`
    return num(
      [
        `(1 + x)${sup(n)} के प्रसार में x${sup(k)} का गुणांक कितना है?`,
        `What is the coefficient of x${sup(k)} in the expansion of (1 + x)${sup(n)}?`,
      ],
      answer,
      [`ⁿCₖ = ${product} = ${answer}।`, `The coefficient is ⁿCₖ = ${product} = ${answer}.`],
      [n * k, n ** k, n],
    )
  },
}

export const geometric: Topic = {
  id: 'g11-geometric',
  name: ['गुणोत्तर श्रेणी', 'Geometric progression'],
  rule: 'aₙ = arⁿ⁻¹',
  tip: [
    'पहले पद से n-वें पद तक पहुँचने के लिए सार्व अनुपात r से n − 1 बार गुणा करें।',
    'To get from the first term to term n, multiply by the common ratio r exactly n − 1 times.',
  ],
  make(r) {
    const a = r(2, 7)
    const ratio = r(2, 4)
    const n = r(3, 6)
    // The first term is already there before any multiplication, hence n − 1. With a = 2, ratio 3
    // and n = 4, growth is 27 and the term 54.
    const growth = ratio ** (n - 1)
    const terms = `${a}, ${a * ratio}, …` // the third may be what is asked for
    const working = `aₙ = ${a} × ${ratio}${sup(n - 1)} = ${a * growth}`
    return num(
      [
        `गुणोत्तर श्रेढ़ी ${terms} का ${ordinal(n)} पद कितना है?`,
        `What is the ${n}th term of the geometric progression ${terms}?`,
      ],
      a * growth,
      [`सार्व अनुपात ${ratio} है। इसलिए ${working}।`, `The common ratio is ${ratio}. So ${working}.`],
      [a * growth * ratio, a + (n - 1) * ratio, growth],
    )
  },
}
