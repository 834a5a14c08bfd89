/*
 * Builds questions on the parabola, ellipse and circle in standard position or with a shifted
 * centre. Parameters are drawn first and the equation is written from them, so the answer is known
 * without solving anything.
 */
import { num, question } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const parabola: Topic = {
  id: 'g11-parabola',
  name: ['परवलय की नाभि', 'focus of parabola'],
  rule: ['y² = 4ax की नाभि (a, 0) है।', 'The focus of y² = 4ax is (a, 0).'],
  tip: [
    'x के गुणांक को 4a के बराबर रखें। शीर्ष मूल बिंदु है और परवलय का अक्ष x-अक्ष है।',
    'Set the coefficient of x equal to 4a. The vertex is the origin and the axis is the x-axis.',
  ],
  make(r) {
    const a = r(2, 12)
    return question(
      [`परवलय y² = ${4 * a}x की नाभि कौन-सा बिंदु है?`, `Which point is the focus of the parabola y² = ${4 * a}x?`],
      `(${a}, 0)`,
      [
        `4a = ${4 * a} से a = ${a} मिलता है। इसलिए नाभि (${a}, 0) है।`,
        `Comparing 4a with ${4 * a} gives a = ${a}. So the focus is (${a}, 0).`,
      ],
      [`(0, ${a})`, `(${4 * a}, 0)`, `(−${a}, 0)`],
    )
  },
}

export const ellipse: Topic = {
  id: 'g11-ellipse',
  name: ['दीर्घवृत्त की नाभीय दूरी', 'focal distance of ellipse'],
  rule: 'x²/a² + y²/b² = 1, a > b ⇒ c² = a² − b²',
  tip: [
    'हर नाभि केंद्र से c की दूरी पर है और दोनों नाभियों के बीच की दूरी 2c है।',
    'Each focus is at distance c from the centre, and the two foci are 2c apart.',
  ],
  make(r) {
    const k = r(1, 7)
    // p and s are already squares: the semi-axes are 5k and 4k, which makes c exactly 3k. For k =
    // 2, 100 − 64 = 36 and c = 6.
    const [p, s, c] = [25 * k * k, 16 * k * k, 3 * k]
    // This local string hides the exported `ellipse` inside `make`.
    const ellipse = `x²/${p} + y²/${s} = 1`
    return num(
      [
        `दीर्घवृत्त ${ellipse} के केंद्र से उसकी एक नाभि कितनी दूर है?`,
        `What is the distance of a focus from the center in the ellipse ${ellipse}?`,
      ],
      c,
      [`c² = ${p} − ${s} = ${c * c}। इसलिए c = ${c}।`, `Here c² = ${p} − ${s} = ${c * c}. So c = ${c}.`],
      [2 * c, k, 9 * k],
    )
  },
}

export const circleEquation: Topic = {
  id: 'g11-circle-equation',
  name: ['वृत्त का समीकरण', 'equation of circle'],
  rule: '(x − h)² + (y − k)² = r²',
  tip: [
    'वृत्त का हर बिंदु केंद्र (h, k) से r की दूरी पर है।',
    'Every point of the circle is at distance r from the centre (h, k).',
  ],
  make(r) {
    const h = r(1, 8)
    // Here k is the positive number shown after the plus sign, so the centre's second coordinate
    // is −k, unlike the k of the rule.
    const k = r(1, 7)
    const radius = r(2, 10)
    const circle = `(x − ${h})² + (y + ${k})² = ${radius * radius}`
    return question(
      [`वृत्त ${circle} का केंद्र कौन-सा बिंदु है?`, `Which point is the centre of the circle ${circle}?`],
      `(${h}, −${k})`,
      [
        `y + ${k} को y − (−${k}) पढ़ें। केंद्र (${h}, −${k}) और त्रिज्या ${radius} है।`,
        `Read y + ${k} as y − (−${k}). The centre is (${h}, −${k}) and the radius is ${radius}.`,
      ],
      [`(−${h}, ${k})`, `(${h}, ${k})`, `(−${h}, −${k})`],
    )
  },
}
