/*
 * Builds two bilingual exercises on products of vectors, one with the dot product and one with the
 * cross product. The components are chosen so that the results are easy to follow: a dot product
 * that vanishes for every n, and a cross product with a single component that is not zero.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction } from '../../kit/numbers'

export const noWorkDone: ActivityRow = [
  's12-projection-work',
  'case',
  10,
  n => {
    // F is n times (3, 4, 0), so its length is the whole number 5n, and it is perpendicular to d =
    // (4, −3, 0). For n = 2 the work is 24 − 24 = 0, whereas |F|·|d| is 10 × 5 = 50, the wrong
    // value that the question warns about.
    const [x, y, size] = [3 * n, 4 * n, 5 * n]
    return {
      question: [
        `बल F = (${x}, ${y}, 0) न्यूटन है और विस्थापन d = (4, −3, 0) मीटर है। बल द्वारा किया गया कार्य निकालें। d पर F का अदिश प्रक्षेप और सदिश प्रक्षेप भी निकालें। कार्य को केवल |F|·|d| मानना गलत क्यों है?`,
        `A force F = (${x}, ${y}, 0) newtons acts over the displacement d = (4, −3, 0) metres. Find the work done. Find the scalar and the vector projection of F on d too. Why is it wrong to take just |F|·|d| as the work?`,
      ],
      solution: [
        `F·d = ${x} × 4 − ${y} × 3 = ${12 * n} − ${12 * n} = 0 है, इसलिए कार्य 0 जूल है। |d| = √(16 + 9) = 5 है। अदिश प्रक्षेप (F·d)/|d| = 0/5 = 0 और सदिश प्रक्षेप (0, 0, 0) है। |F|·|d| = ${size} × 5 = ${5 * size} है, पर कार्य |F|·|d|·cos θ होता है। यहाँ F और d लंबवत हैं और cos 90° = 0 है।`,
        `F·d = ${x} × 4 − ${y} × 3 = ${12 * n} − ${12 * n} = 0, so the work is 0 joules. |d| = √(16 + 9) = 5. The scalar projection is (F·d)/|d| = 0/5 = 0, and the vector projection is (0, 0, 0). |F|·|d| = ${size} × 5 = ${5 * size}, but the work is |F|·|d|·cos θ. Here F and d are perpendicular, and cos 90° = 0.`,
      ],
    }
  },
]

export const crossProducts: ActivityRow = [
  's12-cross-product-area',
  'reasoning',
  10,
  n => {
    // The vectors lie on the axes, so the area is simply the product of their lengths. One of two
    // consecutive integers is even, so the triangle has a whole area too: n = 3 gives 12 and 6.
    const area = n * (n + 1)
    return {
      question: [
        `a = (${n}, 0, 0) और b = (0, ${n + 1}, 0) हैं। भुजाओं a और b से बने समांतर चतुर्भुज और त्रिभुज के क्षेत्रफल निकालें। a × b और b × a की दिशाएँ विपरीत हैं, फिर भी क्षेत्रफल एक ही क्यों है?`,
        `Let a = (${n}, 0, 0) and b = (0, ${n + 1}, 0). Find the areas of the parallelogram and of the triangle with the sides a and b. a × b and b × a point in opposite directions. Why do they give the same area?`,
      ],
      solution: [
        `a × b = (0, 0, ${area}) और b × a = (0, 0, −${area}) है। दोनों का परिमाण ${area} है, इसलिए समांतर चतुर्भुज का क्षेत्रफल ${area} वर्ग इकाई है। त्रिभुज उसका आधा है: ${fraction(area, 2)} वर्ग इकाई। क्रम बदलने से सदिश की दिशा उलटती है, उसकी लंबाई नहीं बदलती। समांतर चतुर्भुज का क्षेत्रफल यही लंबाई है।`,
        `a × b = (0, 0, ${area}) and b × a = (0, 0, −${area}). Both have the magnitude ${area}, so the area of the parallelogram is ${area} square units. The triangle is half of it: ${fraction(area, 2)} square units. Changing the order reverses the vector but keeps its length. The area of the parallelogram is that length.`,
      ],
    }
  },
]
