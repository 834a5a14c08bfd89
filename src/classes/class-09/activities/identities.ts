/*
 * Builds one proof task that reads (x + n)² off a divided square and then separates the picture,
 * which needs x ≥ 0, from the identity, which holds for every real x.
 */
import type { ActivityRow } from '../../kit/activities'

export const areasOfSquare: ActivityRow = [
  's9-identity-area-proof',
  'proof',
  { ncert: 4, haryana: 2 },
  n => {
    // The question and the solution share this string, so the claim and the result of the proof
    // cannot drift apart. With n = 3 it reads x² + 6x + 9, from the squares x² and 9 and two
    // rectangles of 3x. An n of 2 or more keeps the rectangle's area from being printed as 1x.
    const expanded = `x² + ${2 * n}x + ${n * n}`
    return {
      question: [
        `x + ${n} भुजा का एक वर्ग लें। उसकी भुजाओं को x और ${n} लंबाई के भागों में बाँटकर सिद्ध करें कि (x + ${n})² = ${expanded} है। इस चित्र के लिए x ≥ 0 क्यों चाहिए? क्या सर्वसमिका ऋणात्मक x के लिए भी सही है?`,
        `Take a square with sides of x + ${n}. Divide its sides into the lengths x and ${n} to prove that (x + ${n})² = ${expanded}. Why does the picture need x ≥ 0? Is the identity true for negative x too?`,
      ],
      solution: [
        `वर्ग में x² और ${n * n} क्षेत्रफल के 2 वर्ग हैं और ${n}x क्षेत्रफल के 2 आयत हैं। इन्हें जोड़ने पर x² + 2 × ${n}x + ${n * n} = ${expanded} मिलता है। लंबाई ऋणात्मक नहीं होती, इसलिए चित्र के लिए x ≥ 0 चाहिए। सर्वसमिका ऋणात्मक x के लिए भी सही है, क्योंकि (x + ${n})(x + ${n}) को गुणा करने पर हर वास्तविक x के लिए यही उत्तर मिलता है।`,
        `The square consists of 2 squares with the areas x² and ${n * n} and 2 rectangles with the area ${n}x each. Adding them gives x² + 2 × ${n}x + ${n * n} = ${expanded}. A length is never negative, so the picture needs x ≥ 0. The identity is true for negative x too, because multiplying out (x + ${n})(x + ${n}) gives the same result for every real x.`,
      ],
    }
  },
]
