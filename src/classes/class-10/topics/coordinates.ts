/*
 * Makes two coordinate tasks with whole-number answers by placing the second point relative to the
 * first. The distance task scales a 3-4-5 triangle, and the section task lays out m + n equal
 * steps along the x-axis. The working shown to the learner then applies the usual formula to those
 * points.
 */
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const distance: Topic = {
  id: 'g10-distance',
  name: ['दो बिंदुओं के बीच की दूरी', 'Distance between two points'],
  rule: 'd = √[(x₂−x₁)² + (y₂−y₁)²]',
  tip: [
    'क्षैतिज और ऊर्ध्वाधर दूरियाँ एक समकोण त्रिभुज की भुजाएँ हैं।',
    'The horizontal and the vertical distance are the legs of a right triangle.',
  ],
  make(r) {
    const x = r(-5, 5)
    const y = r(-5, 5)
    const k = r(1, 6)
    // As legs 3k and 4k have hypotenuse 5k, no root has to be computed. For k = 2 the text shows
    // √(36 + 64) = 10, and the further values are 14 for the added legs, 8 for the longer leg and
    // 100 for the root left out.
    const [across, up] = [3 * k, 4 * k]
    const [a, b] = [`A(${x}, ${y})`, `B(${x + across}, ${y + up})`]
    const root = `√(${across}² + ${up}²) = √(${across * across} + ${up * up}) = ${5 * k}`
    return num(
      [`${a} और ${b} के बीच की दूरी कितनी इकाई है?`, `How many units apart are ${a} and ${b}?`],
      5 * k,
      [
        `निर्देशांकों के अंतर ${across} और ${up} हैं। दूरी = ${root} इकाई।`,
        `The coordinates differ by ${across} and ${up}. The distance = ${root} units.`,
      ],
      [7 * k, 4 * k, 25 * k * k],
    )
  },
}

export const section: Topic = {
  id: 'g10-section',
  name: ['विभाजन सूत्र', 'The section formula'],
  rule: 'AP : PB = m : n ⇒ xₚ = (mx₂ + nx₁)/(m + n)',
  tip: [
    'हर सिरे के निर्देशांक को P के दूसरी ओर वाले भाग से गुणा करें; y-निर्देशांक भी इसी तरह निकलता है।',
    'Multiply the coordinate of each end by the part on the far side of P; the y-coordinate works the same way.',
  ],
  make(r) {
    const x = r(-4, 6)
    const m = r(1, 4)
    const n = r(2, 5)
    const k = r(2, 5)
    // The segment is m + n steps of length k, and P lies m steps from A. With x = −1, m = 1, n = 3
    // and k = 2, B is at 7 and P at 1, which the formula confirms: (1 × 7 + 3 × (−1)) ÷ 4 = 1.
    const end = x + (m + n) * k
    const answer = x + m * k
    const working = `xₚ = [${m} × ${end} + ${n} × (${x})] ÷ ${m + n} = ${answer}`
    // This is built for each task but holds only when m equals n, so the explanation must test for
    // that before using it.
    const middle = `xₚ = (${x} + ${end}) ÷ 2 = ${answer}`
    return num(
      [
        `A(${x}, 0) और B(${end}, 0) को जोड़ने वाले रेखाखंड पर बिंदु P है। AP : PB = ${m} : ${n} है। P का x-निर्देशांक कितना है?`,
        `Point P divides the line segment from A(${x}, 0) to B(${end}, 0) so that AP : PB = ${m} : ${n}. What is the x-coordinate of P?`,
      ],
      answer,
      m === n
        ? [`AP = PB है, यानी P मध्य-बिंदु है। इसलिए ${middle}।`, `AP = PB, so P is the midpoint. This gives ${middle}.`]
        : [`विभाजन सूत्र से ${working}।`, `By the section formula ${working}.`],
      [x + n * k, end - m - n, x + k],
    )
  },
}
