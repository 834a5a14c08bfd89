/*
 * Builds one graph task about a line with equal intercepts and its infinitely many solutions.
 */
import type { ActivityRow } from '../../kit/activities'

export const manySolutions: ActivityRow = [
  's9-linear-graph',
  'draw',
  { ncert: 13, haryana: 4 },
  n => {
    // An even sum keeps the middle solution (n, n) in whole numbers when n is whole. With n = 4
    // the line is x + y = 8 and the listed points are (0, 8), (4, 4) and (8, 0). n must not be 0,
    // or the three points would be one.
    const sum = 2 * n
    return {
      question: [
        `x + y = ${sum} के 3 हल निकालें। इसका आलेख बनाएँ और दोनों अक्षों पर अंतःखंड दिखाएँ। क्या इस समीकरण के केवल 3 हल हैं?`,
        `Find 3 solutions of x + y = ${sum}. Draw its graph and mark the intercepts on both axes. Does the equation have only 3 solutions?`,
      ],
      solution: [
        `3 हल (0, ${sum}), (${n}, ${n}) और (${sum}, 0) हैं। ये बिंदु एक सीधी रेखा पर हैं। दोनों अंतःखंड ${sum} हैं। समीकरण के केवल 3 हल नहीं हैं: हर वास्तविक x के लिए y = ${sum} − x एक हल देता है। इसलिए इसके अपरिमित रूप से अनेक हल हैं।`,
        `3 solutions are (0, ${sum}), (${n}, ${n}) and (${sum}, 0). These points lie on a straight line. Both intercepts are ${sum}. The equation has more than 3 solutions: for every real x, y = ${sum} − x gives one. So there are infinitely many.`,
      ],
    }
  },
]
