/*
 * Builds two tasks on the zeros of polynomials, one read as a practical cost and one found by
 * factorising. In both, the coefficients are tied to n so that the zeros are whole numbers when n
 * is whole.
 */
import type { ActivityRow } from '../../kit/activities'

export const printingCost: ActivityRow = [
  's9-linear-cost-model',
  'word',
  { ncert: 2 },
  n => {
    // The second value is C(4), the cost of 4 pages: 4n + 3n = 7n. With n = 2 an order costs 6
    // plus 2 per page, so C(4) = 14, and C(x) − 14 = 2x − 8 is zero at 4. Both factors must change
    // together, or the zero moves away from 4.
    const [fixed, four] = [3 * n, 7 * n]
    return {
      question: [
        `छपाई की एक दुकान हर ऑर्डर पर ₹${fixed} और हर पृष्ठ के ₹${n} लेती है। x पृष्ठों के खर्च का बहुपद C(x) लिखें और C(4) निकालें। बहुपद C(x) − ${four} का शून्यक क्या बताता है?`,
        `A print shop charges ₹${fixed} per order and ₹${n} per page. Write the cost of x pages as a polynomial C(x) and find C(4). What does the zero of C(x) − ${four} tell you?`,
      ],
      solution: [
        `C(x) = ${n}x + ${fixed} है। C(4) = ${4 * n} + ${fixed} = ₹${four} है। C(x) − ${four} = ${n}x − ${4 * n} है और इसका शून्यक x = 4 है। इसका अर्थ है कि 4 पृष्ठों का खर्च ₹${four} है। यहाँ x पृष्ठों की संख्या है, इसलिए x का मान पूर्ण संख्या ही हो सकता है।`,
        `C(x) = ${n}x + ${fixed}. C(4) = ${4 * n} + ${fixed} = ₹${four}. C(x) − ${four} = ${n}x − ${4 * n} has the zero x = 4. It means that 4 pages cost ₹${four}. Here x counts pages, so it can only be a whole number.`,
      ],
    }
  },
]

export const threeZeros: ActivityRow = [
  's9-factor-theorem-proof',
  'proof',
  { haryana: 2 },
  n => {
    // The coefficients let the terms be grouped as x²(x − n) − (x − n), which leaves x² − 1 to
    // split. With n = 3, p(3) = 27 − 27 − 3 + 3 = 0 and the zeros are 3, 1 and −1. n should be 2
    // or more, because 1 would repeat a zero.
    const polynomial = `x³ − ${n}x² − x + ${n}`
    return {
      question: [
        `p(x) = ${polynomial} के लिए p(${n}) निकालें। गुणनखंड प्रमेय से समझाएँ कि x − ${n} इसका गुणनखंड क्यों है। p(x) के पूरे गुणनखंड करें और सभी शून्यक लिखें।`,
        `For p(x) = ${polynomial}, find p(${n}). Use the factor theorem to explain why x − ${n} is a factor. Factorise p(x) completely and list all its zeros.`,
      ],
      solution: [
        `p(${n}) = ${n ** 3} − ${n ** 3} − ${n} + ${n} = 0 है। x − ${n} से भाग देने पर शेषफल p(${n}) होता है। वह 0 है, इसलिए x − ${n} गुणनखंड है। p(x) = x²(x − ${n}) − (x − ${n}) = (x − ${n})(x² − 1) = (x − ${n})(x − 1)(x + 1) है। शून्यक ${n}, 1 और −1 हैं।`,
        `p(${n}) = ${n ** 3} − ${n ** 3} − ${n} + ${n} = 0. Dividing by x − ${n} leaves the remainder p(${n}). It is 0, so x − ${n} is a factor. p(x) = x²(x − ${n}) − (x − ${n}) = (x − ${n})(x² − 1) = (x − ${n})(x − 1)(x + 1). The zeros are ${n}, 1 and −1.`,
      ],
    }
  },
]
