/*
 * Builds two tasks in which putting the value in directly gives 0/0, so a factor has to be
 * cancelled before the limit is taken. A number n fixes the point and the coefficients, and the
 * question and solution come back in Hindi and English.
 */
import type { ActivityRow } from '../../kit/activities'

/**
 * The numerator x² − n² has the factor x − n, so the limit is 2n although there is no value at x =
 * n. With n = 3, (x² − 9)/(x − 3) = x + 3 for x ≠ 3, and the limit is 6.
 */
export const limitWithoutValue: ActivityRow = [
  's11-removable-limit',
  'reasoning',
  12,
  n => {
    // Kept as one string because the question and the solution repeat it in both languages. The
    // minus signs are typed, so n must be positive.
    const quotient = `(x² − ${n * n})/(x − ${n})`
    return {
      question: [
        `x → ${n} पर ${quotient} की सीमा निकालें। क्या x = ${n} पर यह व्यंजक परिभाषित है? सीमा और फलन के मान में क्या अंतर है?`,
        `Find the limit of ${quotient} as x → ${n}. Is the expression defined at x = ${n}? What is the difference between a limit and the value of a function?`,
      ],
      solution: [
        `x ≠ ${n} हो, तो ${quotient} = (x − ${n})(x + ${n})/(x − ${n}) = x + ${n} है। x → ${n} पर यह ${2 * n} के पास पहुँचता है, इसलिए सीमा ${2 * n} है। x = ${n} पर हर शून्य है और 0/0 बनता है, इसलिए व्यंजक वहाँ परिभाषित नहीं है। सीमा बताती है कि बिंदु के पास क्या होता है। फलन का मान बताता है कि ठीक उस बिंदु पर क्या है। इसलिए जहाँ मान नहीं है, वहाँ भी सीमा हो सकती है।`,
        `For x ≠ ${n}, ${quotient} = (x − ${n})(x + ${n})/(x − ${n}) = x + ${n}. As x → ${n} this comes close to ${2 * n}, so the limit is ${2 * n}. At x = ${n} the denominator is zero and we get 0/0, so the expression is not defined there. A limit tells what happens near a point. The value of a function tells what happens at the point itself. So there can be a limit where there is no value.`,
      ],
    }
  },
]

/**
 * The coefficient of x and the point of contact are both n, so the slope 2x + n becomes 3n there.
 * With n = 4 it is 8 + 4 = 12.
 */
export const firstPrinciple: ActivityRow = [
  's11-first-principles-derivative',
  'proof',
  12,
  n => ({
    question: [
      `प्रथम सिद्धांत से f(x) = x² + ${n}x का अवकलज निकालें। x = ${n} पर स्पर्श रेखा की ढाल बताएँ। शुरू में ही h = 0 क्यों नहीं रख सकते?`,
      `Differentiate f(x) = x² + ${n}x from first principles. Find the slope of the tangent at x = ${n}. Why can you not put h = 0 at the beginning?`,
    ],
    solution: [
      `f(x + h) − f(x) = 2xh + h² + ${n}h है। h ≠ 0 के लिए h से भाग देने पर 2x + h + ${n} मिलता है। अब h → 0 लें: f′(x) = 2x + ${n} है। x = ${n} पर ढाल ${2 * n} + ${n} = ${3 * n} है। शुरू में ही h = 0 रखें, तो 0/0 मिलता है, जिससे कुछ पता नहीं चलता। इसलिए पहले सरल करते हैं, फिर सीमा लेते हैं।`,
      `f(x + h) − f(x) = 2xh + h² + ${n}h. For h ≠ 0, dividing by h gives 2x + h + ${n}. Now let h → 0: f′(x) = 2x + ${n}. At x = ${n} the slope is ${2 * n} + ${n} = ${3 * n}. With h = 0 at the beginning you get 0/0, which tells us nothing. So simplify first, then take the limit.`,
    ],
  }),
]
