/*
 * Builds two practice topics on reading numbers written in another notation: three digits in a
 * chosen base, and Roman numerals. In both, make(r) draws small numbers through fourNumbers, works
 * out the decimal value and puts the same figures into the question and the solution, Hindi before
 * English. The question, answer and explanation then go to nearby, whose result make returns.
 */
import { roman as inRoman } from '../../../common/roman'
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import type { Topic } from '../../kit/topic'

export const numerals: Topic = {
  id: 'n8-numerals',
  name: ['अलग संख्या पद्धतियों में स्थान', 'Place value in different bases'],
  rule: [
    'आधार B में तीन स्थानों का मान xB²+yB+z होता है। हर अंक B से छोटा होता है।',
    'The value of three places in the base B is xB²+yB+z. Every digit is less than B.',
  ],
  tip: ['बाईं ओर के हर अगले स्थान का मान B गुना होता है।', 'Each place to the left is worth B times as much.'],
  make(r) {
    const { b } = fourNumbers(r)
    // The digits are fixed as 102, so the base must be greater than 2, which holds for b of 1 or
    // more. With b = 5 the base is 7 and the value is 49 + 0 + 2 = 51.
    const base = b + 2
    const value = base * base + 2
    return nearby({
      q: [
        `आधार ${base} में लिखी संख्या 102 का मान आधार 10 में कितना है?`,
        `The number 102 is written in base ${base}. What is it in base 10?`,
      ],
      answer: value,
      why: [
        `आधार ${base} में स्थानों के मान ${base * base}, ${base} और 1 हैं। इसलिए संख्या का मान 1 × ${base * base} + 0 × ${base} + 2 × 1 = ${value} है।`,
        `The places in base ${base} are worth ${base * base}, ${base} and 1. So the number is 1 × ${base * base} + 0 × ${base} + 2 × 1 = ${value}.`,
      ],
    })
  },
}

export const roman: Topic = {
  id: 'n8-roman',
  name: ['योगात्मक और घटाव वाले अंक', 'Additive and subtractive Roman numerals'],
  rule: [
    'रोमन पद्धति में I=1, V=5, X=10, L=50, C=100। IV=4, IX=9।',
    'I=1, V=5, X=10, L=50, C=100 in Roman system. IV=4, IX=9.',
  ],
  tip: [
    'दहाई के चिह्नों का मान निकालें और उसमें बाकी इकाइयों का मान जोड़ें।',
    'Combine the tens symbols with the value of the remaining units.',
  ],
  make(r) {
    const { a } = fourNumbers(r)
    const tens = 10 * Math.floor(a / 2)
    // Units of 9 or 4 keep the subtractive forms IX and IV in play. a = 7 gives 30 and 9, so
    // XXXIX, which is 39.
    const units = a % 2 ? 9 : 4
    const [tensPart, unitsPart] = [tens, units].map(inRoman)
    return nearby({
      q: [
        `रोमन अंकों में लिखी संख्या ${tensPart}${unitsPart} का मान क्या है?`,
        `Which decimal number does the Roman numeral ${tensPart}${unitsPart} represent?`,
      ],
      answer: tens + units,
      why: [
        `${tensPart} का मान ${tens} और ${unitsPart} का मान ${units} है। इसलिए संख्या ${tens} + ${units} = ${tens + units} है।`,
        `The tens part ${tensPart} is ${tens} and the units part ${unitsPart} is ${units}. So the number is ${tens} + ${units} = ${tens + units}.`,
      ],
    })
  },
}
