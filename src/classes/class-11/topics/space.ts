/*
 * Builds a distance question in space whose root comes out exactly.
 */
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const distance: Topic = {
  id: 'g11-3d-distance',
  name: ['त्रिविमीय दूरी', 'three dimensional distance'],
  rule: 'd = √(Δx² + Δy² + Δz²)',
  tip: [
    'हर अक्ष पर दोनों बिंदुओं के निर्देशांकों का अंतर लें।',
    'On each axis, take the difference of the two points’ coordinates.',
  ],
  make(r) {
    const k = r(1, 8)
    const [a, b, c] = [r(0, 6), r(0, 6), r(0, 6)]
    // Differences of k, 2k and 2k give k² + 4k² + 4k² = 9k², whatever the starting point. For k =
    // 2 the distance is √36 = 6.
    const [start, end] = [`A(${a}, ${b}, ${c})`, `B(${a + k}, ${b + 2 * k}, ${c + 2 * k})`]
    const root = `√(${k * k} + ${4 * k * k} + ${4 * k * k}) = ${3 * k}`
    return num(
      [`${start} और ${end} के बीच की दूरी कितनी इकाई है?`, `What is the distance between ${start} and ${end}, in units?`],
      3 * k,
      [
        `निर्देशांकों के अंतर ${k}, ${2 * k} और ${2 * k} हैं। दूरी = ${root}।`,
        `The coordinates differ by ${k}, ${2 * k} and ${2 * k}. The distance is ${root}.`,
      ],
      [5 * k, 9 * k * k, 2 * k],
    )
  },
}
