/*
 * Builds two trigonometry tasks, the signs of supplementary angles on the unit circle and the
 * double angle formulas. In the first, n merely picks the angle, and the solution is general and
 * needs no number. In the second, n sets sin x = 1/n, and the root in the answer is simplified
 * before it is put into the texts.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction, upTo } from '../../kit/numbers'

export const supplementaryAngles: ActivityRow = [
  's11-unit-circle-signs',
  'draw',
  3,
  n => {
    // The remainder runs through the three acute angles in turn: n = 3 gives π/6, n = 4 gives π/3
    // and n = 5 gives π/4. A negative or broken n could miss the list.
    const angle = ['π/6', 'π/3', 'π/4'][n % 3]
    return {
      question: [
        `θ = ${angle} है। इकाई वृत्त पर θ और π − θ के बिंदु दिखाएँ। परावर्तन से समझाएँ कि sin(π − θ) = sin θ और cos(π − θ) = −cos θ क्यों है। θ = π/2 पर क्या होता है?`,
        `Let θ = ${angle}. Mark the points of θ and π − θ on the unit circle. Use a reflection to explain why sin(π − θ) = sin θ and cos(π − θ) = −cos θ. What happens at θ = π/2?`,
      ],
      solution: [
        'θ का बिंदु (cos θ, sin θ) है। y-अक्ष में उसका परावर्तन (−cos θ, sin θ) है। यह बिंदु x-अक्ष की ऋणात्मक दिशा से कोण θ बनाता है, यानी धनात्मक दिशा से π − θ। इसलिए यह π − θ का बिंदु है। परावर्तन में y-निर्देशांक वही रहता है, इसलिए sin(π − θ) = sin θ है। x-निर्देशांक का चिह्न बदलता है, इसलिए cos(π − θ) = −cos θ है। θ = π/2 पर दोनों बिंदु एक ही हैं। वहाँ cos θ शून्य है, इसलिए दोनों संबंध सही रहते हैं।',
        'The point of θ is (cos θ, sin θ). Its reflection in the y-axis is (−cos θ, sin θ). This point makes the angle θ with the negative x-axis, that is π − θ with the positive x-axis. So it is the point of π − θ. The reflection keeps the y-coordinate, so sin(π − θ) = sin θ. It changes the sign of the x-coordinate, so cos(π − θ) = −cos θ. At θ = π/2 both points are the same. There cos θ is zero, so both relations still hold.',
      ],
    }
  },
]

/**
 * Needs a whole n of 2 or more: with n = 1 the sine would be 1 and x not acute. With n = 3, sin 2x
 * = 4√2/9 and cos 2x = 7/9.
 */
export const doubleAngles: ActivityRow = [
  's11-double-angle-derive',
  'proof',
  3,
  n => {
    const square = n * n
    const root = `√${square - 1}`
    // Looks for the largest k whose square divides n² − 1. As 1 divides everything, the list is
    // not empty, and k stays below n because k² ≤ n² − 1. With n = 7, 48 = 16 × 3 gives 4.
    const factor = Math.max(...upTo(n).filter(k => (square - 1) % (k * k) === 0)) // which comes out of the root
    // Splitting needs a text with a slash. For n ≥ 2 the value 2 × factor/n² is below 1, so it is
    // not a whole number.
    const [over, under] = fraction(2 * factor, square).split('/')
    // A numerator of 1 is dropped before the root. With n = 2, 2√3/4 becomes √3/2; with n = 3,
    // 2√8/9 becomes 4√2/9.
    const sine = `2${root}/${square} = ${over === '1' ? '' : over}√${(square - 1) / factor ** 2}/${under}`
    return {
      question: [
        `योग सूत्रों से sin 2x = 2 sin x cos x और cos 2x = 1 − 2 sin²x निकालें। 0 < x < π/2 और sin x = 1/${n} हो, तो sin 2x और cos 2x के मान निकालें।`,
        `Derive sin 2x = 2 sin x cos x and cos 2x = 1 − 2 sin²x from the addition formulas. If 0 < x < π/2 and sin x = 1/${n}, find sin 2x and cos 2x.`,
      ],
      solution: [
        `sin(x + x) = sin x cos x + cos x sin x = 2 sin x cos x है। cos(x + x) = cos²x − sin²x = (1 − sin²x) − sin²x = 1 − 2 sin²x है। x न्यून कोण है, इसलिए cos x धनात्मक है: cos x = √(1 − 1/${square}) = ${root}/${n}। इसलिए sin 2x = 2 × 1/${n} × ${root}/${n} = ${sine} और cos 2x = 1 − 2/${square} = ${fraction(square - 2, square)} है।`,
        `sin(x + x) = sin x cos x + cos x sin x = 2 sin x cos x. cos(x + x) = cos²x − sin²x = (1 − sin²x) − sin²x = 1 − 2 sin²x. x is acute, so cos x is positive: cos x = √(1 − 1/${square}) = ${root}/${n}. So sin 2x = 2 × 1/${n} × ${root}/${n} = ${sine} and cos 2x = 1 − 2/${square} = ${fraction(square - 2, square)}.`,
      ],
    }
  },
]
