/*
 * Builds three topics on the signs of whole numbers: multiplying two negatives, dividing a
 * negative by a positive, and a negative factor before a bracket. The numbers are drawn without
 * signs, and the minus signs are written into the text by hand. The sign of the answer is
 * therefore set in the code of each `make` and must be changed together with the wording.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'

export const signs: Topic = {
  id: 'g7-signs',
  name: ['पूर्णांकों का गुणन', 'multiplication of integers'],
  rule: ['दो ऋणात्मक संख्याओं का गुणनफल धनात्मक होता है।', 'The product of two negative numbers is positive.'],
  tip: [
    'पहले उत्तर का चिह्न तय करें, फिर बिना चिह्न की संख्याओं का गुणा करें।',
    'Decide the sign first, then multiply the numbers without their signs.',
  ],
  make(r) {
    const a = r(2, 12)
    const b = r(2, 11)
    const product = a * b
    return numberQuestion(
      [`(−${a}) × (−${b}) का मान क्या है?`, `What is the value of (−${a}) × (−${b})?`],
      product,
      [-product, a + b, -(a + b), product + 1],
      [
        `दोनों संख्याएँ ऋणात्मक हैं, इसलिए उत्तर धनात्मक है: (−${a}) × (−${b}) = ${a} × ${b} = ${product}।`,
        `Both numbers are negative, so the answer is positive: (−${a}) × (−${b}) = ${a} × ${b} = ${product}.`,
      ],
    )
  },
}

export const divSigns: Topic = {
  id: 'n7-div-signs',
  name: ['पूर्णांकों का भाग', 'division of integers'],
  rule: [
    'चिह्न एक जैसे हों, तो भागफल धनात्मक होता है। चिह्न अलग-अलग हों, तो भागफल ऋणात्मक होता है। शून्य से भाग परिभाषित नहीं है।',
    'A quotient is positive if the two signs are alike and negative if they differ. Division by zero is undefined.',
  ],
  tip: [
    'पहले चिह्नों के बिना भाग दें, फिर उत्तर का चिह्न तय करें।',
    'Divide without the signs first, then decide the sign of the answer.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [`−${a * b} को ${b} से भाग देने पर क्या मिलेगा?`, `What is −${a * b} divided by ${b}?`],
      answer: -a,
      why: [
        `चिह्नों के बिना ${a * b} ÷ ${b} = ${a} है। चिह्न अलग-अलग हैं, इसलिए उत्तर -${a} है।`,
        `Without the signs, ${a * b} ÷ ${b} = ${a}. The signs differ, so the answer is -${a}.`,
      ],
    })
  },
}

export const distribution: Topic = {
  id: 'n7-distribution',
  name: ['ऋणात्मक गुणक का वितरण', 'distribution of negative multiplier'],
  rule: ['a(b+c)=ab+ac पूर्णांकों के लिए भी सही है।', 'a(b+c)=ab+ac is also true for integers.'],
  tip: ['कोष्ठक के दोनों पदों को ऋणात्मक गुणक से गुणा करें।', 'Multiply both terms of the bracket by the negative factor.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // The second number in the bracket is b + c, so b cancels and the bracket is worth −c. With a
    // = 3, b = 4 and c = 5 this is −3 × (4 − 9) = 15. A positive c is what makes the bracket
    // negative, as the explanation says.
    const expression = `−${a} × (${b} − ${b + c})`
    const product = `(−${a}) × (−${c}) = ${a * c}`
    return nearby({
      q: [`${expression} का मान क्या है?`, `What is the value of ${expression}?`],
      answer: a * c,
      why: [
        `कोष्ठक का मान ${b} − ${b + c} = −${c} है। दो ऋणात्मक संख्याओं का गुणनफल धनात्मक होता है: ${product}।`,
        `The bracket is ${b} − ${b + c} = −${c}. The product of two negative numbers is positive: ${product}.`,
      ],
    })
  },
}
