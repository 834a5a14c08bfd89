/*
 * Builds four tasks on relations, inverse functions and inverse trigonometric functions, each from
 * a function of n that returns a question and a solution in Hindi and English. The proofs hold for
 * general letters, and n supplies the concrete case. In the sine task n is first turned into an
 * angle, because the answer has to meet a range condition.
 */
import type { ActivityRow } from '../../kit/activities'

/**
 * The sample pair 1 and n + 1 differs by exactly n, so it is related for any positive n. With n =
 * 5 the text compares 1 and 6 and finds −5. The signs in the proof are part of the templates and
 * expect n to be positive.
 */
export const sameRemainder: ActivityRow = [
  's12-equivalence-relation',
  'proof',
  1,
  n => ({
    question: [
      `ℤ पर a R b का अर्थ है कि a − b, ${n} से विभाज्य है। सिद्ध करें कि R स्वतुल्य, सममित और संक्रामक है। तुल्यता वर्ग [0] लिखें। क्या 1 और ${n + 1} में यह संबंध है?`,
      `On ℤ, a R b means that a − b is divisible by ${n}. Prove that R is reflexive, symmetric and transitive. Write the equivalence class [0]. Are 1 and ${n + 1} related?`,
    ],
    solution: [
      `स्वतुल्य: a − a = 0 = ${n} × 0 है। सममित: a − b = ${n}k हो, जहाँ k पूर्णांक है, तो b − a = ${n} × (−k) है। संक्रामक: a − b = ${n}k और b − c = ${n}l हो, तो a − c = ${n}(k + l) है। −k और k + l भी पूर्णांक हैं, इसलिए R एक तुल्यता संबंध है। [0] = {${n}k : k ∈ ℤ}, यानी ${n} के सभी गुणज। 1 − ${n + 1} = −${n} है, जो ${n} से विभाज्य है। इसलिए 1 और ${n + 1} में यह संबंध है।`,
      `Reflexive: a − a = 0 = ${n} × 0. Symmetric: if a − b = ${n}k with an integer k, then b − a = ${n} × (−k). Transitive: if a − b = ${n}k and b − c = ${n}l, then a − c = ${n}(k + l). −k and k + l are integers too, so R is an equivalence relation. [0] = {${n}k : k ∈ ℤ}, all the multiples of ${n}. 1 − ${n + 1} = −${n}, which is divisible by ${n}. So 1 and ${n + 1} are related.`,
    ],
  }),
]

/**
 * Being one-one relies on cancelling n and being onto relies on dividing by it, so n must not be
 * 0. The constant n + 1 is tied to n and appears in f, in the inverse and in both checks.
 */
export const linearInverse: ActivityRow = [
  's12-bijection-inverse',
  'proof',
  1,
  n => {
    // For n = 2, f is 2x + 3 and this reads (y − 3)/2. The brackets matter: the check writes n ×
    // in front of this string and adds n + 1 after it, and the whole numerator has to be
    // multiplied.
    const inverse = `(y − ${n + 1})/${n}`
    return {
      question: [
        `f : ℝ → ℝ, f(x) = ${n}x + ${n + 1} है। सिद्ध करें कि f एकैकी और आच्छादक है। f⁻¹ निकालें और दोनों संयोजनों से जाँचें।`,
        `f : ℝ → ℝ is given by f(x) = ${n}x + ${n + 1}. Prove that f is one-one and onto. Find f⁻¹ and check it with both compositions.`,
      ],
      solution: [
        `एकैकी: f(a) = f(b) हो, तो ${n}a = ${n}b, यानी a = b है। आच्छादक: हर वास्तविक y के लिए x = ${inverse} लें, तो f(x) = y है। इसलिए f⁻¹(y) = ${inverse} है। जाँच: f⁻¹(f(x)) = (${n}x + ${n + 1} − ${n + 1})/${n} = x और f(f⁻¹(y)) = ${n} × ${inverse} + ${n + 1} = y है।`,
        `One-one: if f(a) = f(b), then ${n}a = ${n}b, so a = b. Onto: for every real y take x = ${inverse}; then f(x) = y. So f⁻¹(y) = ${inverse}. Check: f⁻¹(f(x)) = (${n}x + ${n + 1} − ${n + 1})/${n} = x and f(f⁻¹(y)) = ${n} × ${inverse} + ${n + 1} = y.`,
      ],
    }
  },
]

/**
 * The sine of an angle equals the sine of its supplement, so the task needs an obtuse angle whose
 * supplement lies in the principal branch. The answer is chosen first and the angle is derived
 * from it.
 */
export const principalValue: ActivityRow = [
  's12-inverse-principal-branch',
  'draw',
  2,
  n => {
    // For whole n from 0 upwards this runs from 25 to 70 in steps of 5, so it stays acute. The
    // remainder makes the values repeat after ten: n = 3 and n = 13 both give 40.
    const answer = 25 + 5 * (n % 10)
    // The supplement lies between 110 and 155, always outside the principal branch, so the two
    // angles in the question never coincide. For n = 3 the task asks about 140° and the answer is
    // 40°.
    const angle = 180 - answer
    return {
      room: [6, 6],
      question: [
        `−π/2 ≤ x ≤ π/2 पर sin x का आलेख बनाएँ। रेखा y = x में उसका परावर्तन लेकर sin⁻¹x का आलेख बनाएँ। sin⁻¹(sin ${angle}°) का मान निकालें। वह ${angle}° क्यों नहीं है?`,
        `Sketch sin x for −π/2 ≤ x ≤ π/2. Reflect it in the line y = x to sketch sin⁻¹x. Find sin⁻¹(sin ${angle}°). Why is it not ${angle}°?`,
      ],
      solution: [
        `−π/2 से π/2 तक sin x एकैकी है। उसका प्रांत [−π/2, π/2] और परिसर [−1, 1] है। sin⁻¹x में ये आपस में बदल जाते हैं, इसलिए उसका आलेख (−1, −π/2) से (1, π/2) तक जाता है। sin ${angle}° = sin(180° − ${angle}°) = sin ${answer}° है और ${answer}° मुख्य शाखा [−90°, 90°] में है। इसलिए sin⁻¹(sin ${angle}°) = ${answer}° है। ${angle}° मुख्य शाखा के बाहर है, इसलिए वह उत्तर नहीं हो सकता।`,
        `From −π/2 to π/2, sin x is one-one. Its domain is [−π/2, π/2] and its range is [−1, 1]. For sin⁻¹x the two change places, so its graph runs from (−1, −π/2) to (1, π/2). sin ${angle}° = sin(180° − ${angle}°) = sin ${answer}°, and ${answer}° lies in the principal branch [−90°, 90°]. So sin⁻¹(sin ${angle}°) = ${answer}°. ${angle}° lies outside the principal branch, so it cannot be the answer.`,
      ],
    }
  },
]

/**
 * The sum is π/2 for any positive x, so n changes the example and not the result. n must be
 * positive, because the proof places A between 0 and π/2 and needs the complement in the principal
 * branch.
 */
export const reciprocalTangents: ActivityRow = [
  's12-inverse-tangent-identity',
  'proof',
  2,
  n => ({
    question: [
      `सिद्ध करें कि x > 0 के लिए tan⁻¹x + tan⁻¹(1/x) = π/2 है। x = ${n} पर इसका मान बताएँ। tan⁻¹x + tan⁻¹y का योग सूत्र यहाँ क्यों काम नहीं करता?`,
      `Prove that tan⁻¹x + tan⁻¹(1/x) = π/2 for x > 0. What is its value at x = ${n}? Why does the addition formula for tan⁻¹x + tan⁻¹y fail here?`,
    ],
    solution: [
      `A = tan⁻¹x लें। x > 0 है, इसलिए A का मान 0 और π/2 के बीच है। tan(π/2 − A) = 1/tan A = 1/x है और π/2 − A भी मुख्य शाखा में है। इसलिए tan⁻¹(1/x) = π/2 − A है और योग π/2 है। x = ${n} पर भी यह π/2 ही है। योग सूत्र में हर 1 − x × (1/x) = 0 हो जाता है और शून्य से भाग नहीं दे सकते।`,
      `Let A = tan⁻¹x. Since x > 0, A lies between 0 and π/2. tan(π/2 − A) = 1/tan A = 1/x, and π/2 − A lies in the principal branch too. So tan⁻¹(1/x) = π/2 − A, and the sum is π/2. At x = ${n} it is π/2 as well. In the addition formula the denominator becomes 1 − x × (1/x) = 0, and we cannot divide by zero.`,
    ],
  }),
]
