/*
 * Builds two tasks on the rules of arithmetic with negative fractions. Fractions are mostly put
 * together as text from whole numbers, so no rounded decimal gets into a solution.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction } from '../../kit/numbers'

export const neutralAndInverse: ActivityRow = [
  'm8-rational-properties',
  'reasoning',
  { haryana: 1 },
  n => {
    // A numerator divisible by 3 would cancel against 3, so such an n gets the denominator 5: n =
    // 4 gives −4/3, while n = 6 gives −6/5. The solution also prints −under/n as the reciprocal,
    // so n must not be 0.
    const under = n % 3 ? 3 : 5
    const a = `−${n}/${under}`
    return {
      question: [
        `a = ${a} है। a + 0, a × 1, a + (−a) और a × (1/a) के मान निकालें। आखिरी गणना में a का शून्य न होना क्यों ज़रूरी है?`,
        `Let a = ${a}. Find a + 0, a × 1, a + (−a) and a × (1/a). Why must a not be zero in the last one?`,
      ],
      solution: [
        `a + 0 = ${a} और a × 1 = ${a} है। 0 जोड़ने और 1 से गुणा करने पर मान नहीं बदलता। a + (−a) = ${a} + ${n}/${under} = 0 है। a का व्युत्क्रम 1/a = −${under}/${n} है और ${a} × (−${under}/${n}) = 1 होता है। 0 का कोई व्युत्क्रम नहीं है, क्योंकि 0 को किसी भी संख्या से गुणा करने पर 0 मिलता है, 1 नहीं।`,
        `a + 0 = ${a} and a × 1 = ${a}. Adding 0 or multiplying by 1 changes nothing. a + (−a) = ${a} + ${n}/${under} = 0. The reciprocal 1/a is −${under}/${n}, and ${a} × (−${under}/${n}) = 1. The number 0 has no reciprocal, because 0 times any number is 0, never 1.`,
      ],
    }
  },
]

export const twoWaysOneResult: ActivityRow = [
  'm8-rational-operation-check',
  'calculate',
  { haryana: 1 },
  n => {
    const d = n + 2
    // The bracket is always 5/6, so the product is −5/(6d). The second way gives −3/(6d) − 2/(6d),
    // the same value. With n = 3, d is 5 and the product is −5/30, which equals −1/6. Both
    // language texts share this string.
    const product = `−5/${6 * d} = ${fraction(-5, 6 * d)}`
    return {
      question: [
        `−1/${d} × (1/2 + 1/3) का मान दो तरीकों से निकालें: पहले कोष्ठक के अंदर जोड़कर, फिर वितरण गुण से। क्या 1/2 − 1/3 और 1/3 − 1/2 बराबर हैं?`,
        `Work out −1/${d} × (1/2 + 1/3) in two ways: first by adding in the bracket, then with the distributive property. Are 1/2 − 1/3 and 1/3 − 1/2 equal?`,
      ],
      solution: [
        `कोष्ठक में 1/2 + 1/3 = 5/6 है। −1/${d} × 5/6 = ${product} मिलता है। वितरण गुण से −1/${2 * d} − 1/${3 * d} = −3/${6 * d} − 2/${6 * d} = −5/${6 * d} मिलता है, यानी वही उत्तर। 1/2 − 1/3 = 1/6 है, पर 1/3 − 1/2 = −1/6 है। घटाने में क्रम बदलने से उत्तर बदल जाता है।`,
        `In the bracket, 1/2 + 1/3 = 5/6. This gives −1/${d} × 5/6 = ${product}. The distributive property gives −1/${2 * d} − 1/${3 * d} = −3/${6 * d} − 2/${6 * d} = −5/${6 * d}, the same result. 1/2 − 1/3 = 1/6, but 1/3 − 1/2 = −1/6. In a subtraction, changing the order changes the result.`,
      ],
    }
  },
]
