/*
 * Builds a task on how the mean, variance and standard deviation react when the values are shifted
 * or scaled. A number n moves the values along without changing their spread.
 */
import type { ActivityRow } from '../../kit/activities'

export const shiftAndScale: ActivityRow = [
  's11-variance-shift-scale',
  'data',
  13,
  n => {
    // The values lie evenly around n, so the mean is n and the deviations are −2, 0 and 2 for each
    // n. The solution types 8/3, 24 and √24 as fixed text, so another spacing here would make them
    // false. With n = 7 the values are 5, 7, 9, and the mean becomes 12 after adding 5 and 21
    // after multiplying by 3.
    const values = [n - 2, n, n + 2]
    return {
      question: [
        `${values.join(', ')} का माध्य, प्रसरण और मानक विचलन निकालें। हर मान में 5 जोड़ने पर क्या बदलता है? दिए हुए हर मान को 3 से गुणा करने पर क्या बदलता है?`,
        `Find the mean, the variance and the standard deviation of ${values.join(', ')}. What changes if 5 is added to each value? What changes if each of the given values is multiplied by 3?`,
      ],
      solution: [
        `माध्य ${3 * n}/3 = ${n} है। माध्य से विचलन −2, 0 और 2 हैं। प्रसरण (4 + 0 + 4)/3 = 8/3 और मानक विचलन √(8/3) है। यहाँ मानों की पूरी संख्या 3 से भाग देते हैं, उसमें से 1 घटाकर नहीं। 5 जोड़ने पर माध्य ${n + 5} हो जाता है, पर विचलन वही रहते हैं, इसलिए प्रसरण और मानक विचलन नहीं बदलते। 3 से गुणा करने पर माध्य ${3 * n} हो जाता है। विचलन 3 गुने और उनके वर्ग 9 गुने हो जाते हैं, इसलिए प्रसरण 9 × 8/3 = 24 और मानक विचलन √24 हो जाता है।`,
        `The mean is ${3 * n}/3 = ${n}. The deviations from it are −2, 0 and 2. The variance is (4 + 0 + 4)/3 = 8/3, and the standard deviation is √(8/3). Here we divide by the number of values, 3, not by 1 less. Adding 5 makes the mean ${n + 5}, but the deviations stay the same, so the variance and the standard deviation do not change. Multiplying by 3 makes the mean ${3 * n}. The deviations become 3 times as large and their squares 9 times, so the variance becomes 9 × 8/3 = 24 and the standard deviation √24.`,
      ],
    }
  },
]
