/*
 * Builds two linear programming tasks in Hindi and English, one on a bounded region and one on an
 * unbounded region. The first takes its limits from a helper and lists the corners as data, from
 * which both the points and the objective values are printed. The second argues directly from the
 * inequality.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const bestCorner: ActivityRow = [
  's12-linear-programming-corner',
  'draw',
  12,
  n => {
    // The solution's maximum 11n at (right, n) requires 3 × right + 2n = 11n, so right must be 3n.
    // The corners (right, n) and (top, top) must lie on x + y = sum, which then requires sum = 4n
    // and top = 2n.
    const { sum, right, top } = given.region(n)
    // Listed in order around the region. With n = 2, right = 6 and top = 4 the corners are (0, 0),
    // (6, 0), (6, 2), (4, 4) and (0, 4).
    const corners = [
      [0, 0],
      [right, 0],
      [right, n],
      [top, top],
      [0, top],
    ]
    const points = corners.map(([x, y]) => `(${x}, ${y})`).join(', ')
    // Gives 0, 18, 22, 20, 8 for that example, and 22 is 11n. It reads the same array as the
    // points, so the two printed lists match by position. The weights 3 and 2 are repeated in the
    // question text.
    const values = corners.map(([x, y]) => 3 * x + 2 * y).join(', ')
    return {
      question: [
        `x ≥ 0, y ≥ 0, x + y ≤ ${sum}, x ≤ ${right} और y ≤ ${top} का सुसंगत क्षेत्र छायांकित करें। हर शीर्ष पर Z = 3x + 2y का मान निकालें और Z का अधिकतम मान बताएँ।`,
        `Shade the feasible region of x ≥ 0, y ≥ 0, x + y ≤ ${sum}, x ≤ ${right} and y ≤ ${top}. Find Z = 3x + 2y at every corner, and give the maximum of Z.`,
      ],
      solution: [
        `शीर्ष क्षेत्र के वे बिंदु हैं, जहाँ दो सीमा-रेखाएँ मिलती हैं: ${points}। केवल अक्षों के बिंदु देखना काफ़ी नहीं है। इन शीर्षों पर Z के मान क्रम से ${values} हैं। क्षेत्र परिबद्ध है, इसलिए Z का अधिकतम मान किसी शीर्ष पर मिलता है। वह ${11 * n} है और (${right}, ${n}) पर मिलता है।`,
        `The corners are the points of the region where two boundary lines meet: ${points}. It is not enough to look at the points on the axes. At these corners Z is ${values}, in this order. The region is bounded, so Z has its maximum at a corner. The maximum is ${11 * n}, at (${right}, ${n}).`,
      ],
    }
  },
]

/**
 * The objective equals the left side of the constraint, so the minimum is n along a whole edge. n
 * must not be negative, or (n, 0) and (0, n) would fall outside the region.
 */
export const openRegion: ActivityRow = [
  's12-lp-unbounded-reason',
  'reasoning',
  12,
  n => ({
    question: [
      `क्षेत्र x ≥ 0, y ≥ 0, x + y ≥ ${n} अपरिबद्ध है। इस पर Z = x + y का न्यूनतम और अधिकतम मान ढूँढ़ें। क्या यह कथन सही है: “अपरिबद्ध क्षेत्र में न्यूनतम मान कभी नहीं होता”?`,
      `The region x ≥ 0, y ≥ 0, x + y ≥ ${n} is unbounded. Look for the minimum and the maximum of Z = x + y on it. Is this claim true: “An unbounded region never has a minimum”?`,
    ],
    solution: [
      `x + y ≥ ${n} है, इसलिए Z ≥ ${n} है। क्षेत्र में रेखा x + y = ${n} के हर बिंदु पर Z = ${n} है, जैसे (${n}, 0) और (0, ${n}) पर। इसलिए न्यूनतम मान ${n} है। बिंदु (t, 0), जहाँ t ≥ ${n} है, क्षेत्र में है और वहाँ Z = t है। t जितना चाहें उतना बड़ा ले सकते हैं, इसलिए अधिकतम मान नहीं है। कथन गलत है, क्योंकि इस अपरिबद्ध क्षेत्र में न्यूनतम मान है।`,
      `x + y ≥ ${n}, so Z ≥ ${n}. At every point of the region on the line x + y = ${n} we have Z = ${n}, for example at (${n}, 0) and (0, ${n}). So the minimum is ${n}. The point (t, 0) with t ≥ ${n} lies in the region, and there Z = t. t can be as large as you like, so there is no maximum. The claim is false, because this unbounded region has a minimum.`,
    ],
  }),
]
