/*
 * Makes four kinds of algebra task: zeroes of a quadratic, a pair of equations, the discriminant
 * and the larger root. Apart from the discriminant, the tasks start from the solution and work
 * back to the coefficients, so the answer is a whole number without any solving. Each make then
 * passes num the question, the answer, the working and a list of further values. These come from
 * the same numbers, many of them by a typical slip.
 */
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const zeroes: Topic = {
  id: 'g10-zeroes',
  name: ['द्विघात बहुपद के शून्यक', 'zeroes of quadratic polynomial'],
  rule: ['α + β = −b/a और αβ = c/a', 'α + β = −b/a and αβ = c/a'],
  tip: [
    'ax² + bx + c के शून्यकों का योग −b/a और गुणनफल c/a होता है; दोनों में a से भाग देना न भूलें।',
    'For ax² + bx + c the sum of the zeroes is −b/a and their product c/a; both divide by a.',
  ],
  make(r) {
    // Starting at 2 keeps b and c different from the sum and the product. With a = 1 the undivided
    // b would already be the right sum, and the division by a that the tip stresses would change
    // nothing.
    const a = r(2, 6)
    const x = r(1, 8)
    const y = r(2, 9)
    // These are the coefficients of a(t − x)(t − y) without their signs. For a = 2, x = 3 and y =
    // 4 they are 14 and 24, so the text reads 2x² − 14x + 24, with sum 14 ÷ 2 = 7 and product 24 ÷
    // 2 = 12.
    const [b, c] = [a * (x + y), a * x * y]
    const polynomial = `${a}x² − ${b}x + ${c}`
    if (r(0, 1))
      return num(
        [`${polynomial} के शून्यकों का योग कितना है?`, `What is the sum of the zeroes of ${polynomial}?`],
        x + y,
        [
          `यहाँ b = −${b} है। योग = −b/a = −(−${b}) ÷ ${a} = ${x + y}।`,
          `Here b = −${b}. The sum = −b/a = −(−${b}) ÷ ${a} = ${x + y}.`,
        ],
        [x * y, b, -(x + y)],
      )
    return num(
      [`${polynomial} के शून्यकों का गुणनफल कितना है?`, `What is the product of the zeroes of ${polynomial}?`],
      x * y,
      [`गुणनफल = c/a = ${c} ÷ ${a} = ${x * y}।`, `The product = c/a = ${c} ÷ ${a} = ${x * y}.`],
      [x + y, c, -x * y],
    )
  },
}

export const equations: Topic = {
  id: 'g10-equations',
  name: ['समीकरणों का युग्म', 'pair of equations'],
  rule: [
    'जिस चर के गुणांक बराबर हों, उसे हटाने के लिए समीकरणों को घटाएँ।',
    'Subtract equations with equal coefficients of one variable to eliminate it.',
  ],
  tip: [
    'उस चर से शुरू करें, जिसका गुणांक दोनों समीकरणों में बराबर है।',
    'Begin with the variable whose coefficients are equal in both equations.',
  ],
  make(r) {
    const x = r(2, 12)
    const y = r(2, 10)
    // With a = 1 both equations would be the same and could not fix x, so a has to be at least 2.
    const a = r(2, 6)
    const [first, second] = [x + y, a * x + y]
    // Subtracting leaves (a − 1)x: x = 5, y = 3 and a = 4 give 23 − 8 = 15 and 15 ÷ 3 = 5. For a =
    // 2 the factor is 1, so the working shows 2x − x and skips a division by 1.
    const [left, result] = a === 2 ? ['2x − x', `x = ${x}`] : [`(${a} − 1)x`, `x = ${second - first} ÷ ${a - 1} = ${x}`]
    const difference = `${left} = ${second} − ${first} = ${second - first}`
    return num(
      [
        `दो समीकरण x + y = ${first} और ${a}x + y = ${second} हैं। x का मान कितना है?`,
        `Given x + y = ${first} and ${a}x + y = ${second}, how much is x?`,
      ],
      x,
      [
        `दूसरे समीकरण में से पहला घटाएँ: ${difference}। इसलिए ${result}।`,
        `Subtract the first equation from the second: ${difference}. So ${result}.`,
      ],
      [y, second - first, first],
    )
  },
}

export const discriminant: Topic = {
  id: 'g10-discriminant',
  name: ['द्विघात समीकरण का विविक्तकर', 'quadratic discriminant'],
  rule: 'D = b² − 4ac',
  tip: [
    'D > 0 हो, तो दो भिन्न वास्तविक मूल होते हैं; D = 0 हो, तो दो बराबर मूल; D < 0 हो, तो कोई वास्तविक मूल नहीं।',
    'D > 0 means two different real roots, D = 0 two equal roots and D < 0 no real roots.',
  ],
  make(r) {
    const a = r(1, 4)
    const b = r(2, 10)
    const c = r(1, 8)
    const product = 4 * a * c
    // This can be negative, since the coefficients are chosen without regard to the roots: a = 1,
    // b = 2, c = 3 gives 4 − 12 = −8. The local name hides the exported topic inside make.
    const discriminant = b * b - product
    const equation = `${a}x² + ${b}x + ${c} = 0`
    const working = `${b}² − 4 × ${a} × ${c} = ${b * b} − ${product} = ${discriminant}`
    return num(
      [`${equation} का विविक्तकर कितना है?`, `What is the discriminant of ${equation}?`],
      discriminant,
      [`D = b² − 4ac = ${working}।`, `The discriminant is D = b² − 4ac = ${working}.`],
      [b * b + product, b * b - a * c, -discriminant],
    )
  },
}

export const quadraticRoots: Topic = {
  id: 'g10-quadratic-roots',
  name: ['द्विघाती सूत्र', 'quadratic formula'],
  rule: 'x = (−b ± √D)/(2a), D = b² − 4ac',
  tip: [
    'a धनात्मक हो, तो बड़े मूल के लिए + चिह्न लें।',
    'For the larger of two real roots take the plus sign when a is positive.',
  ],
  make(r) {
    const low = r(1, 6)
    // The gap of at least 1 keeps the roots distinct, so there is a larger one to ask for.
    const high = low + r(1, 7)
    const a = r(2, 5)
    const [b, c] = [a * (low + high), a * low * high]
    // This is √D without taking a root, because b² − 4ac reduces to a²(high − low)². For a = 2 and
    // roots 3 and 5, b = 16 and c = 30, so D = 256 − 240 = 16 = 4², and (16 + 4)/4 = 5.
    const root = a * (high - low)
    const equation = `${a}x² − ${b}x + ${c} = 0`
    const discriminant = `D = b² − 4ac = ${b * b} − ${4 * a * c} = ${root * root}`
    const larger = `(${b} + √${root * root})/${2 * a} = (${b} + ${root})/${2 * a} = ${high}`
    return num(
      [`${equation} का बड़ा मूल कितना है?`, `What is the larger root of ${equation}?`],
      high,
      [`${discriminant}। बड़ा मूल = ${larger}।`, `First ${discriminant}. The larger root = ${larger}.`],
      [low, low + high, low * high],
    )
  },
}
