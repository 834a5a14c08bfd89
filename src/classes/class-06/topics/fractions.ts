/*
 * Makes questions on adding, converting, comparing and placing fractions. The addition topic goes
 * through fractionQuestion, which gets the right answer and the wrong ones as pairs of numerator
 * and denominator. The other topics use nearby, whose answer is a plain number where one numerator
 * is asked for and the result of fraction where the whole fraction is. Where a reduced form
 * appears in the explanation, simplified builds it from the same two numbers as the answer.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { fractionQuestion } from '../../kit/frames/middle'
import { fraction, simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const fractions: Topic = {
  id: 'g6-fractions',
  name: ['भिन्नों का जोड़', 'addition of fractions'],
  rule: ['पहले हर बराबर करें, फिर अंश जोड़ें।', 'Equalize the denominators, then add the numerators.'],
  tip: [
    'छोटे हर वाली भिन्न के अंश और हर को एक ही संख्या से गुणा करें। उसका मान वही रहता है।',
    'Take the fraction with the smaller denominator and multiply its numerator and denominator by the same number. Its value stays the same.',
  ],
  make(r) {
    const d = r(3, 7)
    // The upper bounds keep both fractions below 1, since n stays under d and m under 2 × d. Their
    // sum may still pass 1, as with 4/5 + 7/10 = 15/10.
    const n = r(1, d - 1)
    const m = r(1, 2 * d - 1)
    // Doubling n and d brings the first fraction to the denominator of the second. For 2/5 + 3/10
    // this reads 4/10 + 3/10 = 7/10.
    const sum = `${2 * n}/${2 * d} + ${m}/${2 * d} = ${simplified(2 * n + m, 2 * d)}`
    // The wrong pairs add numerators and denominators separately, add the numerators without
    // converting, or convert correctly and then add the denominators. For 2/5 + 3/10 they are
    // 5/15, 5/10 and 7/15, beside 7/10.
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
}

export const mixed: Topic = {
  id: 'n6-mixed',
  name: ['मिश्र भिन्न', 'mixed fraction'],
  rule: ['पूर्ण भाग k और भिन्न a/b मिलकर (kb+a)/b होते हैं।', 'The whole part k and the fraction a/b add up to (kb+a)/b.'],
  tip: ['हर पूर्ण में b भाग होते हैं।', 'Every whole is b parts.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The fractional part is always a single piece, so the numerator is the pieces in the wholes
    // plus 1. For 3 wholes and 1/4 that is 3 × 4 + 1 = 13. The question fixes the denominator
    // because other equal fractions would have other numerators.
    return nearby({
      q: [
        `${a} पूर्ण और 1/${b} को एक ही भिन्न में लिखें, जिसका हर ${b} हो। अंश क्या होगा?`,
        `Write ${a} wholes and 1/${b} as one fraction with denominator ${b}. What is its numerator?`,
      ],
      answer: a * b + 1,
      why: [
        `${a} पूर्ण में ${a} × ${b} = ${a * b} भाग होते हैं। इसलिए अंश ${a * b} + 1 = ${a * b + 1} होगा।`,
        `The ${a} wholes are ${a} × ${b} = ${a * b} parts. So the numerator is ${a * b} + 1 = ${a * b + 1}.`,
      ],
    })
  },
}

export const equivalent: Topic = {
  id: 'n6-equivalent',
  name: ['समतुल्य भिन्न', 'equivalent fraction'],
  rule: ['a/b = (ak)/(bk), जहाँ b और k शून्य नहीं हैं।', 'a/b = (ak)/(bk), where b and k are not zero.'],
  tip: ['अंश और हर को एक ही संख्या से गुणा करें।', 'Multiply the numerator and the denominator by the same number.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The first numerator is 1, so the missing one equals the factor a itself. With a = 3 and b =
    // 4 the learner sees 1/4 = □/12 and finds 3.
    return nearby({
      q: [
        `1/${b} = □/${a * b} में □ की जगह कौन-सी संख्या आएगी?`,
        `Which number belongs in place of □ in 1/${b} = □/${a * b}?`,
      ],
      answer: a,
      why: [
        `हर को ${a} से गुणा किया गया है: ${b} × ${a} = ${a * b}। अंश को भी ${a} से गुणा करें: 1 × ${a} = ${a}।`,
        `The denominator is multiplied by ${a}: ${b} × ${a} = ${a * b}. Multiply the numerator by ${a} too: 1 × ${a} = ${a}.`,
      ],
    })
  },
}

export const compare: Topic = {
  id: 'n6-compare',
  name: ['भिन्नों की तुलना और अंतर', 'compare and contrast fractions'],
  rule: [
    'हर बराबर हों, तो बड़े अंश वाली भिन्न बड़ी होती है। अंतर = अंशों का अंतर / वही हर।',
    'A larger numerator with the same denominator makes a larger fraction. Difference = Difference of numerators/same denominators.',
  ],
  tip: ['पहले दोनों के टुकड़े एक ही आकार के करें।', 'Make the pieces the same size first.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // The total includes a and b, so with a positive c both fractions stay below 1; c has no other
    // part in the question. With a = 2, b = 3 and c = 5 the fractions are 5/10 and 3/10.
    const parts = a + b + c
    // The larger numerator is a + b, so subtracting b leaves exactly a and the difference is
    // positive for a positive a. In 5/10 − 3/10 the remaining 2/10 reduces to 1/5.
    const difference = `${a + b}/${parts} − ${b}/${parts} = ${simplified(a, parts)}`
    // The answer is built from a and parts, the same pair that the working ends with, so the two
    // must change together.
    return nearby({
      q: [
        `${a + b}/${parts} और ${b}/${parts} का अंतर सरलतम रूप में क्या है?`,
        `What is the difference between ${a + b}/${parts} and ${b}/${parts} in simplest form?`,
      ],
      answer: fraction(a, parts),
      why: [`दोनों के हर बराबर हैं। ${difference}।`, `The denominators are the same. The difference is ${difference}.`],
    })
  },
}

export const lineFr: Topic = {
  id: 'n6-line-fr',
  name: ['संख्या रेखा पर भिन्न', 'fraction on the number line'],
  rule: [
    '0 से 1 तक की दूरी को b बराबर भागों में बाँटें। शून्य से n-वाँ कदम n/b है।',
    'Divide the interval from 0 to 1 into b equal parts. The nth step from zero represents n/b.',
  ],
  tip: ['शून्य को पहला कदम न गिनें।', 'Do not count zero as the first step.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // Here b is the number of steps walked and a the number left before 1, so a positive a keeps
    // the point short of 1. With a = 4 and b = 2 there are 6 parts, and the point is at 2/6, which
    // is 1/3.
    const parts = a + b
    const place = simplified(b, parts)
    // The question counts steps and not marks, because counting the mark at zero as the first
    // would give a result one step too large.
    return nearby({
      q: [
        `0 से 1 तक की दूरी को ${parts} बराबर भागों में बाँटा गया। शून्य से ${b} कदम आगे कौन-सी भिन्न है?`,
        `The interval from 0 to 1 has ${parts} equal parts. Which fraction lies ${b} steps from zero?`,
      ],
      answer: fraction(b, parts),
      why: [
        `1 कदम 1/${parts} का है। इसलिए ${b} कदम पर भिन्न ${place} है।`,
        `One step is 1/${parts}. So ${b} steps are ${place}.`,
      ],
    })
  },
}
