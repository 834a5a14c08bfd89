/*
 * Builds questions on the size of a union, the size of a Cartesian product and the domain of a
 * square root. Each `make` picks its numbers so that the situation is possible and the answer
 * whole, then reuses them in both languages.
 */
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const sets: Topic = {
  id: 'g11-sets',
  name: ['समुच्चयों का सम्मिलन', 'union of sets'],
  rule: 'n(A ∪ B) = n(A) + n(B) − n(A ∩ B)',
  tip: [
    'जो सदस्य दोनों समूहों में हैं, वे दो बार गिने जाते हैं, इसलिए उन्हें एक बार घटाएँ।',
    'Members of both groups are counted twice, so subtract them once.',
  ],
  make(r) {
    const common = r(2, 8)
    // Adding the shared members to each draw guarantees that neither group is smaller than the
    // overlap. Draws of 6 and 7 with 3 in common give groups of 9 and 10 and a union of 16.
    const a = r(4, 12) + common
    const b = r(5, 15) + common
    const union = a + b - common
    return num(
      [
        `समूह A में ${a} और समूह B में ${b} विद्यार्थी हैं। ${common} विद्यार्थी दोनों समूहों में हैं। कितने विद्यार्थी कम से कम एक समूह में हैं?`,
        `Group A has ${a} students and group B has ${b}. Of these, ${common} are in both groups. How many students are in at least one group?`,
      ],
      union,
      [
        `सम्मिलन में ${a} + ${b} − ${common} = ${union} विद्यार्थी हैं।`,
        `The union has ${a} + ${b} − ${common} = ${union} students.`,
      ],
      [a + b, a + b + common, union - common],
    )
  },
}

export const cartesian: Topic = {
  id: 'g11-cartesian',
  name: ['कार्तीय गुणन', 'Cartesian product'],
  rule: 'n(A × B) = n(A) × n(B)',
  tip: [
    'पहले समुच्चय का हर सदस्य दूसरे समुच्चय के हर सदस्य के साथ एक युग्म बनाता है।',
    'Every member of the first set pairs with every member of the second.',
  ],
  make(r) {
    const a = r(2, 8)
    // With a at least 2 and b at least 3, a + b stays below a × b, so the sum cannot be the right
    // answer. The closest case is 5 against 6.
    const b = r(3, 9)
    return num(
      [
        `समुच्चय A में ${a} और समुच्चय B में ${b} अवयव हैं। A × B में कितने क्रमित युग्म हैं?`,
        `Set A has ${a} elements and set B has ${b}. How many ordered pairs are in A × B?`,
      ],
      a * b,
      [
        `पहले अवयव के ${a} विकल्प हैं और उनमें से हर एक के साथ दूसरे अवयव के ${b} विकल्प हैं। इसलिए कुल ${a} × ${b} = ${a * b} युग्म हैं।`,
        `There are ${a} choices for the first element, and for each of them ${b} choices for the second. So there are ${a} × ${b} = ${a * b} pairs in all.`,
      ],
      [a + b, a * a, b * b],
    )
  },
}

export const functionDomain: Topic = {
  id: 'g11-function-domain',
  name: ['फलन का प्रांत', 'domain of function'],
  rule: ['x ≥ a हो, तो √(x − a) वास्तविक होता है', '√(x − a) is real when x ≥ a'],
  tip: [
    'वर्गमूल जैसा सम मूल तभी वास्तविक होता है, जब उसके अंदर का व्यंजक ऋणात्मक न हो।',
    'An even root, such as a square root, is real only when the expression under it is not negative.',
  ],
  make(r) {
    const a = r(2, 8)
    const b = r(2, 10)
    // Deriving c from b makes the boundary whole: a = 3 and b = 4 give √(3x − 12), real from x =
    // 4. The boundary itself belongs to the domain because √0 = 0 is real.
    const c = a * b
    // Made only of symbols, so both explanations share it.
    const steps = `${a}x − ${c} ≥ 0 ⇒ x ≥ ${c}/${a} = ${b}`
    return num(
      [
        `f(x) = √(${a}x − ${c}) के वास्तविक प्रांत में x का सबसे छोटा मान कितना है?`,
        `What is the smallest x in the real domain of f(x) = √(${a}x − ${c})?`,
      ],
      b,
      [`${steps}।`, `${steps}.`],
      [c, b + 1, -b],
    )
  },
}
