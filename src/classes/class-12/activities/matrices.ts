/*
 * Builds four bilingual exercises on matrices and determinants, each with its worked solution.
 * Every row ends in a function that takes n and returns a question and a solution as pairs, Hindi
 * first and English second. The numbers that vary are worked out from n inside that function, so
 * both languages and both halves of an exercise agree. Much of the reasoning is fixed text,
 * though, and it holds only because of the way n enters the numbers. A change to a matrix or a
 * coefficient therefore means checking the fixed words and numbers in both languages again.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction } from '../../kit/numbers'

/**
 * The solution states that AB and BA differ, which holds only while n is not 0. At n = 0 the
 * matrix A is the identity, and the two products coincide.
 */
export const orderOfFactors: ActivityRow = [
  's12-matrix-noncommutativity',
  'reasoning',
  3,
  n => {
    // Both products are already multiplied out. For n = 2 the first row of AB is (1 + 2 × 1, 2 ×
    // 1) = (3, 2), while the first row of BA stays (1, 2).
    const [ab, ba] = [`[[${n + 1}, ${n}], [1, 1]]`, `[[1, ${n}], [1, ${n + 1}]]`]
    return {
      question: [
        `A = [[1, ${n}], [0, 1]] और B = [[1, 0], [1, 1]] हैं। AB और BA निकालें। क्या वे बराबर हैं? det A और det B भी निकालें।`,
        `Let A = [[1, ${n}], [0, 1]] and B = [[1, 0], [1, 1]]. Find AB and BA. Are they equal? Find det A and det B too.`,
      ],
      solution: [
        `AB = ${ab} और BA = ${ba} है। ये बराबर नहीं हैं, इसलिए आव्यूहों के गुणन में क्रम बदलने से गुणनफल बदल सकता है। det A = 1 × 1 − ${n} × 0 = 1 और det B = 1 × 1 − 0 × 1 = 1 है। कोई भी सारणिक शून्य नहीं है, इसलिए A और B व्युत्क्रमणीय हैं। फिर भी AB ≠ BA है।`,
        `AB = ${ab} and BA = ${ba}. They are not equal, so changing the order can change the product of matrices. det A = 1 × 1 − ${n} × 0 = 1 and det B = 1 × 1 − 0 × 1 = 1. Neither determinant is zero, so both matrices are invertible. Still, AB ≠ BA.`,
      ],
    }
  },
]

export const symmetricPart: ActivityRow = [
  's12-symmetric-decomposition',
  'proof',
  3,
  n => {
    // The entries 2 and 4 off the diagonal are constants, so K is [[0, −1], [1, 0]] for every n
    // and can stand in the solution as plain text. Changing either entry changes K and S too.
    const [a, transpose] = [`[[${n}, 2], [4, ${n + 1}]]`, `[[${n}, 4], [2, ${n + 1}]]`]
    // S keeps the diagonal of A, and its other two entries are the mean (2 + 4)/2 = 3.
    const s = `[[${n}, 3], [3, ${n + 1}]]`
    return {
      question: [
        `A = ${a} को एक सममित आव्यूह S और एक विषम सममित आव्यूह K के योग के रूप में लिखें। परिवर्त लेकर सिद्ध करें कि (A + Aᵀ)/2 हमेशा सममित और (A − Aᵀ)/2 हमेशा विषम सममित होता है।`,
        `Write A = ${a} as the sum of a symmetric matrix S and a skew-symmetric matrix K. Use transposes to prove that (A + Aᵀ)/2 is always symmetric and (A − Aᵀ)/2 always skew-symmetric.`,
      ],
      solution: [
        `Aᵀ = ${transpose} है। S = (A + Aᵀ)/2 = ${s} और K = (A − Aᵀ)/2 = [[0, −1], [1, 0]] है। S + K = A है। किसी भी वर्ग आव्यूह A के लिए (Aᵀ)ᵀ = A होता है। इससे Sᵀ = (Aᵀ + A)/2 = S है, इसलिए S सममित है। Kᵀ = (Aᵀ − A)/2 = −K है, इसलिए K विषम सममित है और उसके विकर्ण के अवयव 0 हैं।`,
        `Aᵀ = ${transpose}. S = (A + Aᵀ)/2 = ${s} and K = (A − Aᵀ)/2 = [[0, −1], [1, 0]]. S + K = A. For every square matrix A, (Aᵀ)ᵀ = A. This gives Sᵀ = (Aᵀ + A)/2 = S, so S is symmetric. Kᵀ = (Aᵀ − A)/2 = −K, so K is skew-symmetric, and the elements on its diagonal are 0.`,
      ],
    }
  },
]

export const solvedByInverse: ActivityRow = [
  's12-inverse-system',
  'case',
  4,
  n => {
    // The right sides are built backwards from the solution x = n, y = 2n: n + 2n = 3n and 2n + 3
    // × 2n = 8n. For n = 2 they are 6 and 16, and the inverse gives back 18 − 16 = 2 and −12 + 16
    // = 4.
    const [first, second] = [3 * n, 8 * n]
    return {
      question: [
        `x + y = ${first} और 2x + 3y = ${second} को गुणांकों के आव्यूह A के व्युत्क्रम से हल करें। det A और adj A लिखें और A⁻¹A = I की जाँच करें।`,
        `Solve x + y = ${first} and 2x + 3y = ${second} with the inverse of the coefficient matrix A. Write det A and adj A, and check that A⁻¹A = I.`,
      ],
      solution: [
        `A = [[1, 1], [2, 3]] है। det A = 3 − 2 = 1 और adj A = [[3, −1], [−2, 1]] है। A⁻¹ = (adj A)/(det A) है, इसलिए यहाँ A⁻¹ = adj A है। A⁻¹ को दाएँ पक्षों के स्तंभ से गुणा करने पर x = 3 × ${first} − ${second} = ${n} और y = −2 × ${first} + ${second} = ${2 * n} मिलता है। A⁻¹A = [[3 − 2, 3 − 3], [−2 + 2, −2 + 3]] = [[1, 0], [0, 1]] = I है। जाँच: ${n} + ${2 * n} = ${first} और 2 × ${n} + 3 × ${2 * n} = ${second} है।`,
        `A = [[1, 1], [2, 3]]. det A = 3 − 2 = 1 and adj A = [[3, −1], [−2, 1]]. A⁻¹ = (adj A)/(det A), so here A⁻¹ = adj A. Multiplying A⁻¹ by the column of the right sides gives x = 3 × ${first} − ${second} = ${n} and y = −2 × ${first} + ${second} = ${2 * n}. A⁻¹A = [[3 − 2, 3 − 3], [−2 + 2, −2 + 3]] = [[1, 0], [0, 1]] = I. Check: ${n} + ${2 * n} = ${first} and 2 × ${n} + 3 × ${2 * n} = ${second}.`,
      ],
    }
  },
]

/**
 * The collinear case comes from nk = 4n², which gives k = 4n only if n is not 0. At n = 0 the
 * points A and B would coincide.
 */
export const areaAndCollinearity: ActivityRow = [
  's12-determinant-collinearity',
  'reasoning',
  4,
  n => {
    // The determinant at k = 5n is 5n² − 4n² = n², so the area is half this square. For n = 3 that
    // is (45 − 36)/2 = 9/2.
    const square = n * n
    return {
      question: [
        `A(0, 0), B(${n}, ${2 * n}) और C(${2 * n}, k) से बने त्रिभुज का क्षेत्रफल सारणिक से लिखें। k के किस मान पर तीनों बिंदु संरेख हैं? k = ${5 * n} पर क्षेत्रफल कितना है?`,
        `Write the area of the triangle A(0, 0), B(${n}, ${2 * n}), C(${2 * n}, k) as a determinant. For which k are the three points collinear? What is the area for k = ${5 * n}?`,
      ],
      solution: [
        `सारणिक की पंक्तियाँ (0, 0, 1), (${n}, ${2 * n}, 1) और (${2 * n}, k, 1) हैं। क्षेत्रफल सारणिक के निरपेक्ष मान का आधा है: ½|${n}k − ${2 * n} × ${2 * n}| = ½|${n}k − ${4 * square}|। तीनों बिंदु तभी संरेख हैं, जब क्षेत्रफल 0 हो, यानी k = ${4 * n} पर। k = ${5 * n} पर क्षेत्रफल ½|${5 * square} − ${4 * square}| = ${fraction(square, 2)} वर्ग इकाई है। निरपेक्ष मान लेने से क्षेत्रफल कभी ऋणात्मक नहीं आता।`,
        `The rows of the determinant are (0, 0, 1), (${n}, ${2 * n}, 1) and (${2 * n}, k, 1). The area is half the modulus of the determinant: ½|${n}k − ${2 * n} × ${2 * n}| = ½|${n}k − ${4 * square}|. The points are collinear when the area is 0, that is k = ${4 * n}. For k = ${5 * n} the area is ½|${5 * square} − ${4 * square}| = ${fraction(square, 2)} square units. The modulus keeps the area from being negative.`,
      ],
    }
  },
]
