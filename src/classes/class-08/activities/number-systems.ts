/*
 * Builds two class 8 tasks that compare ways of writing numbers: Roman numerals against place
 * value, and a number with and without its 0. Each row holds a function that puts numbers made
 * from n into a Hindi and an English text.
 */
import { roman } from '../../../common/roman'
import type { ActivityRow } from '../../kit/activities'

/**
 * The same n + 20 goes into the question and into roman, so the answer fits what was asked: n = 4
 * asks for 24, which is XXIV. VI and IV are fixed text and do not change with n.
 */
export const romanNumber: ActivityRow = [
  'm8-roman-positional',
  'calculate',
  { ncert: 3 },
  n => ({
    question: [
      `${n + 20} को रोमन अंकों में लिखें। VI और IV के मान बताएँ। रोमन पद्धति हमारी दशमलव स्थानीय मान पद्धति से कैसे अलग है?`,
      `Write ${n + 20} in Roman numerals. Give the values of VI and IV. How does the Roman system differ from our decimal place-value system?`,
    ],
    solution: [
      `${n + 20} = ${roman(n + 20)} है। VI = 5 + 1 = 6 और IV = 5 − 1 = 4 है। रोमन चिह्नों के मान तय हैं। इन मानों को जोड़ते हैं। छोटे मान का चिह्न बड़े से पहले हो, तो उसे घटाते हैं। दशमलव पद्धति में अंक का मान उसके स्थान पर निर्भर करता है: 1 स्थान बाईं ओर जाने पर वह 10 गुना हो जाता है। रोमन पद्धति में ऐसा नहीं होता।`,
      `${n + 20} = ${roman(n + 20)}, VI = 5 + 1 = 6 and IV = 5 − 1 = 4. Roman symbols have fixed values, which are added. A smaller value before a larger one is subtracted. In the decimal system the value of a digit depends on its place: 1 place to the left makes it worth 10 times as much. Nothing like this happens in the Roman system.`,
    ],
  }),
]

export const whatZeroDoes: ActivityRow = [
  'm8-zero-placeholder',
  'reasoning',
  { ncert: 3 },
  n => {
    // Adding 1 after the remainder gives a digit from 1 to 8 for whole n from 0 up, so the
    // hundreds digit is not 0. For n = 10 the digit is 3, the numbers are 305 and 35, and they
    // differ by 270.
    const digit = (n % 8) + 1
    const [withZero, without] = [100 * digit + 5, 10 * digit + 5]
    return {
      question: [
        `${withZero} और ${without} को विस्तारित रूप में लिखें और उनका अंतर निकालें। ${withZero} में 0 का क्या काम है? उसे हटा देने से क्या बिगड़ता है?`,
        `Write ${withZero} and ${without} in expanded form and find their difference. What does the 0 do in ${withZero}? What goes wrong if you leave it out?`,
      ],
      solution: [
        `${withZero} = ${digit} × 100 + 0 × 10 + 5 और ${without} = ${digit} × 10 + 5 है। अंतर ${withZero} − ${without} = ${withZero - without} है। 0 बताता है कि दहाई का स्थान खाली है। उसे हटाने पर अंक ${digit} का स्थान सैकड़े से बदलकर दहाई हो जाता है और उसका मान घट जाता है।`,
        `${withZero} = ${digit} × 100 + 0 × 10 + 5 and ${without} = ${digit} × 10 + 5. The difference is ${withZero} − ${without} = ${withZero - without}. The 0 shows that the tens place is empty. Without it, the ${digit} moves from the hundreds place to the tens place and is worth less.`,
      ],
    }
  },
]
