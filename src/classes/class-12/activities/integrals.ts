/*
 * Builds three indefinite integral tasks, by substitution, by parts and by partial fractions, with
 * Hindi and English wording made from one number n. Each function first prepares the recurring
 * expressions as strings and then repeats them through the question and solution, so the notation
 * stays the same in both. The integration itself is written out in the text.
 */
import type { ActivityRow } from '../../kit/activities'

/**
 * The numerator 2x is the exact derivative of the denominator, so no constant factor appears
 * before the logarithm. n must not be 0: two distinct break points are needed for the 3 intervals
 * the solution names.
 */
export const logarithmicIntegral: ActivityRow = [
  's12-substitution-log-domain',
  'calculate',
  7,
  n => {
    // For n = 3 this is x² − 9. It has no brackets of its own; the templates add them in the
    // denominator and use modulus bars in the logarithm.
    const square = `x² − ${n * n}`
    return {
      question: [
        `∫ 2x/(${square}) dx निकालें और अवकलन से जाँचें। लघुगणक में निरपेक्ष मान क्यों लेते हैं? अलग-अलग अंतरालों में अचर अलग क्यों हो सकते हैं?`,
        `Find ∫ 2x/(${square}) dx and check it by differentiating. Why does the logarithm need a modulus? Why can the constants differ from one interval to another?`,
      ],
      solution: [
        `u = ${square} लें, तो du = 2x dx और ∫ du/u = ln|u| + C = ln|${square}| + C है। x ≠ ±${n} पर इसका अवकलज 2x/(${square}) है। −${n} और ${n} के बीच ${square} ऋणात्मक है और ऋणात्मक संख्या का लघुगणक नहीं होता, इसलिए निरपेक्ष मान चाहिए। x = ±${n} पर फलन परिभाषित नहीं है। ये बिंदु प्रांत को 3 अलग अंतरालों में बाँटते हैं। अवकलन में अचर शून्य हो जाता है, इसलिए हर अंतराल में C अलग हो सकता है।`,
        `Let u = ${square}. Then du = 2x dx and ∫ du/u = ln|u| + C = ln|${square}| + C. For x ≠ ±${n} its derivative is 2x/(${square}). Between −${n} and ${n}, ${square} is negative, and negative numbers have no logarithm, so the modulus is needed. The function is not defined at x = ±${n}. These points split the domain into 3 separate intervals. Constants become zero when we differentiate, so each interval can have its own C.`,
      ],
    }
  },
]

/**
 * Integrating the exponential divides by n each time. The first division gives the term over n and
 * the second gives the term over n², so n = 3 ends with x·e^(3x)/3 − e^(3x)/9. n must not be 0.
 */
export const productByParts: ActivityRow = [
  's12-integration-parts',
  'calculate',
  7,
  n => {
    // The brackets keep n and x together in the exponent when a slash and a divisor follow.
    const power = `e^(${n}x)`
    return {
      question: [
        `खंडशः समाकलन से ∫ x·${power} dx निकालें। u और dv क्या लिए, यह लिखें। गुणनफल के नियम से जाँचें।`,
        `Find ∫ x·${power} dx by parts. Say what you take as u and as dv. Check with the product rule.`,
      ],
      solution: [
        `u = x और dv = ${power} dx लें, तो du = dx और v = ${power}/${n} है। ∫ u dv = uv − ∫ v du = x·${power}/${n} − ∫ ${power}/${n} dx = x·${power}/${n} − ${power}/${n * n} + C है। जाँच: पहले पद का अवकलज ${power}/${n} + x·${power} है और दूसरे का −${power}/${n} है। योग x·${power} है।`,
        `Take u = x and dv = ${power} dx. Then du = dx and v = ${power}/${n}. ∫ u dv = uv − ∫ v du = x·${power}/${n} − ∫ ${power}/${n} dx = x·${power}/${n} − ${power}/${n * n} + C. Check: the derivative of the first term is ${power}/${n} + x·${power}, and that of the second is −${power}/${n}. Together they give x·${power}.`,
      ],
    }
  },
]

/**
 * A + B = 0 and (n + 1)A + nB = 1 reduce to A × ((n + 1) − n) = 1, so A = 1 and B = −1 for any n.
 */
export const partialFractions: ActivityRow = [
  's12-partial-fractions',
  'calculate',
  7,
  n => {
    // The shifts must differ by exactly 1, since the solution prints A and B as fixed numbers.
    // With n = 3 the factors are x + 3 and x + 4; a gap of 2 would make A equal 1/2.
    const [first, second] = [`x + ${n}`, `x + ${n + 1}`]
    return {
      question: [
        `आंशिक भिन्नों से ∫ 1/((${first})(${second})) dx निकालें। A और B के समीकरण लिखें। x के कौन-से मान नहीं ले सकते?`,
        `Find ∫ 1/((${first})(${second})) dx with partial fractions. Write the equations for A and B. Which values of x are excluded?`,
      ],
      solution: [
        `1/((${first})(${second})) = A/(${first}) + B/(${second}) लें। तब 1 = A(${second}) + B(${first}) है, इसलिए A + B = 0 और ${n + 1}A + ${n}B = 1 है। इनसे A = 1 और B = −1 मिलता है। समाकल ln|${first}| − ln|${second}| + C है। x = −${n} और x = −${n + 1} पर हर शून्य है, इसलिए ये मान नहीं ले सकते।`,
        `Let 1/((${first})(${second})) = A/(${first}) + B/(${second}). Then 1 = A(${second}) + B(${first}), so A + B = 0 and ${n + 1}A + ${n}B = 1. This gives A = 1 and B = −1. The integral is ln|${first}| − ln|${second}| + C. At x = −${n} and x = −${n + 1} the denominator is zero, so these values are excluded.`,
      ],
    }
  },
]
