/*
 * Builds two topics on fractions, one dividing by a fraction and one taking a part of a part. The
 * first draws its own numerators and denominators and supplies its wrong answers to
 * `fractionQuestion`; the second takes its numbers from `fourNumbers` and gives `nearby` only the
 * right answer. Both keep numerator and denominator as separate whole numbers until a helper turns
 * them into a fraction.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { fractionQuestion } from '../../kit/frames/middle'
import { fraction, simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const rational: Topic = {
  id: 'g7-rational',
  name: ['भिन्न से भाग', 'Dividing by a fraction'],
  rule: [
    'a/b ÷ c/d = a/b × d/c, जहाँ b, c और d शून्य नहीं हैं।',
    'a/b ÷ c/d = a/b × d/c, where b, c and d are different from zero.',
  ],
  tip: [
    'दूसरी भिन्न को उलटें, फिर अंश से अंश और हर से हर का गुणा करें।',
    'Invert the second fraction, then multiply numerator by numerator and denominator by denominator.',
  ],
  make(r) {
    const n = r(1, 5)
    const d = r(3, 8)
    const m = r(1, 4)
    const e = r(5, 9)
    // Dividing by m/e multiplies by e/m. For 2/3 ÷ 4/5 this gives 10 over 12, which is 5/6.
    const [over, under] = [n * e, d * m]
    // When m is 1 the inverted fraction is a whole number, so the explanation shows 5 and not 5/1.
    const inverted = m === 1 ? e : `${e}/${m}`
    const product = `${n}/${d} × ${inverted} = ${simplified(over, under)}`
    return fractionQuestion(
      [
        `${n}/${d} ÷ ${m}/${e} का मान सरलतम रूप में क्या है?`,
        `What is the value of ${n}/${d} ÷ ${m}/${e} in its simplest form?`,
      ],
      [over, under],
      [
        [n * m, d * e],
        [under, over],
        [n + m, d + e],
        [over + 1, under],
      ],
      [`दूसरी भिन्न को उलटकर गुणा करें: ${product}।`, `Invert the second fraction and multiply: ${product}.`],
    )
  },
}

export const multiplyFr: Topic = {
  id: 'n7-multiply-fr',
  name: ['भिन्नों का गुणन', 'multiplication of fractions'],
  rule: ['a/b × c/d = ac/(bd), जहाँ b और d शून्य नहीं हैं।', 'a/b × c/d = ac/(bd), where b,d are non-zero.'],
  tip: ['किसी भाग का भाग निकालने के लिए भिन्नों का गुणा करें।', 'Find a part of a part by multiplying the fractions.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The numerator a and denominator a + 1 have no common factor, so the cloth's length is
    // already in lowest terms. The product can still be reduced through b: 4/5 × 1/6 is 4/30, or
    // 2/15.
    const under = (a + 1) * b
    const product = `${a}/${a + 1} × 1/${b} = ${simplified(a, under)}`
    return nearby({
      q: [
        `कपड़े का एक टुकड़ा ${a}/${a + 1} मीटर लंबा है। उसका 1/${b} भाग कितने मीटर लंबा है?`,
        `A piece of cloth is ${a}/${a + 1} metre long. How many metres long is 1/${b} of the piece?`,
      ],
      answer: fraction(a, under),
      why: [
        `अंश से अंश और हर से हर का गुणा करें: ${product} मीटर।`,
        `Multiply numerator by numerator and denominator by denominator: ${product} metre.`,
      ],
    })
  },
}
