/*
 * Builds class 7 questions on area, circumference, angle bisection and tiling, each with a worked
 * explanation. Every text is a pair, Hindi first and English second, and make puts the same
 * numbers into both halves so that they cannot disagree. The numbers are chosen backwards from the
 * arithmetic, so that products, halves and quotients come out whole. Where a topic draws its own
 * numbers from r, it also hands numberQuestion a list of wrong values; where it takes a and b from
 * fourNumbers, it gives nearby just the question, the answer and the explanation.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'
import { centimetres, squareCm } from '../../kit/units'

export const para: Topic = {
  id: 'g7-para',
  name: ['समांतर चतुर्भुज', 'parallelogram'],
  rule: ['क्षेत्रफल = आधार × संगत लंबवत ऊँचाई', 'Area = Base × Corresponding perpendicular height'],
  tip: ['ऊँचाई आधार पर लंबवत नापी जाती है।', 'The height is measured at right angles to the base.'],
  make(r) {
    const base = r(6, 16)
    const height = r(2, 7)
    const area = base * height
    // The third argument holds typical slips: doubling the sum as for a rectangle's perimeter,
    // adding instead of multiplying, and adding the height once too often. Base 8 and height 3
    // give the answer 24 beside 22, 11 and 27.
    return numberQuestion(
      [
        `एक समांतर चतुर्भुज का आधार ${base} सेमी और लंबवत ऊँचाई ${height} सेमी है। उसका क्षेत्रफल कितना है?`,
        `A parallelogram has a base of ${base} cm and a perpendicular height of ${height} cm. What is its area?`,
      ],
      area,
      [2 * (base + height), base + height, area + height],
      [
        `क्षेत्रफल = आधार × ऊँचाई = ${base} × ${height} = ${area} वर्ग सेमी।`,
        `Area = base × height = ${base} × ${height} = ${area} square cm.`,
      ],
      squareCm,
    )
  },
}

export const circle: Topic = {
  id: 'g7-circle',
  name: ['वृत्त की परिधि', 'circumference of circle'],
  rule: ['परिधि = 2πr = πd', 'circumference = 2πr = πd'],
  tip: [
    'त्रिज्या r केंद्र से किनारे तक होती है। व्यास d उसका दोगुना होता है।',
    'The radius r runs from the centre to the edge. The diameter d is twice r.',
  ],
  make(r) {
    const k = r(1, 10)
    // A radius that is a multiple of 7 cancels the 7 in 22/7, which leaves 2 × 22 × k. For k = 3
    // the radius is 21 and the circumference 132. The factors 7 and 44 depend on each other and
    // must change together.
    const radius = 7 * k
    const around = 44 * k
    // For k = 1 the last factor is dropped, so the working ends in 2 × 22 = 44 without a pointless
    // × 1.
    const working = `2πr = 2 × (22/7) × ${radius} = 2 × 22${k === 1 ? '' : ` × ${k}`} = ${around}`
    // The wrong values are πr (22k), the result of using the diameter as the radius (88k), and the
    // diameter itself (14k). For any positive k they differ from each other and from 44k.
    return numberQuestion(
      [
        `एक पहिए की त्रिज्या ${radius} सेमी है। π = 22/7 लें। पहिए की परिधि कितनी है?`,
        `A wheel has a radius of ${radius} cm. Take π as 22/7. What is the circumference of the wheel?`,
      ],
      around,
      [around / 2, 2 * around, 2 * radius],
      [`परिधि ${working} सेमी है।`, `The circumference is ${working} cm.`],
      centimetres,
    )
  },
}

export const bisect: Topic = {
  id: 'n7-bisect',
  name: ['समद्विभाजक की रचना', 'construction of bisector'],
  rule: [
    'कोण समद्विभाजक कोण को दो बराबर भागों में बाँटता है। लंब समद्विभाजक रेखाखंड के मध्य-बिंदु पर 90° का कोण बनाता है।',
    'The angle bisector divides the angle into two equal parts. The perpendicular bisector forms 90° at the middle of the segment.',
  ],
  tip: [
    'दो बिंदुओं से बराबर त्रिज्या के चाप खींचें। उनका प्रतिच्छेद बिंदु दोनों से बराबर दूरी पर होता है।',
    'Arcs of equal radius from two points cross at a point equally far from both.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The angle is built as exactly twice the half, so no division is needed and no fraction can
    // appear. With a = 6 and b = 4 the angle is 68 and the half 34.
    const [angle, half] = [10 * a + 2 * b, 5 * a + b]
    return nearby({
      q: [
        `कागज़ पर बने ${angle}° के कोण को ऐसे मोड़ा गया कि उसकी दोनों भुजाएँ मिल गईं। मोड़ की रेखा और एक भुजा के बीच का कोण कितने डिग्री का है?`,
        `An angle of ${angle}° on paper is folded so that its arms meet. How many degrees is the angle between the fold and either arm?`,
      ],
      answer: half,
      why: [
        `मोड़ने से दो बराबर कोण बनते हैं। हर कोण ${angle}° ÷ 2 = ${half}° का है।`,
        `The fold makes two equal angles. Each is ${angle}° ÷ 2 = ${half}°.`,
      ],
    })
  },
}

export const tiling: Topic = {
  id: 'n7-tiling',
  name: ['टाइलों का कोण', 'angle of tiles'],
  rule: [
    'टाइलें बिना जगह छोड़े और बिना एक-दूसरे पर चढ़े मिलें, तो एक बिंदु के चारों ओर के कोणों का योग 360° होता है।',
    'The angles around a point add to 360° when the tiles meet without gaps or overlaps.',
  ],
  tip: [
    'सभी टाइलें एक जैसी सम आकृति की हों, तो 360° को टाइल के कोने के कोण से भाग दें।',
    'If all tiles are the same regular shape, divide 360° by the corner angle.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // These counts give 120°, 90° and 60°, the corner angles of a regular hexagon, a square and an
    // equilateral triangle. A count of 5 would give 72°, which no regular polygon has. The
    // remainder is a valid index as long as a is a whole number that is not negative.
    const tiles = [3, 4, 6][a % 3]
    const angle = 360 / tiles
    // The parity of b picks the direction of the question. An even b gives the number of tiles and
    // asks for the angle.
    if (b % 2 === 0)
      return nearby({
        q: [
          `एक बिंदु के चारों ओर ${tiles} टाइलों के बराबर कोण मिलकर पूरा चक्कर बनाते हैं। हर कोण कितने डिग्री का है?`,
          `At a point, ${tiles} equal tile angles fill one full turn. How many degrees is each angle?`,
        ],
        answer: angle,
        why: [
          `पूरा चक्कर 360° का होता है। इसलिए हर कोण 360° ÷ ${tiles} = ${angle}° का है।`,
          `A full turn is 360°. So each angle is 360° ÷ ${tiles} = ${angle}°.`,
        ],
      })
    // An odd b swaps the given and the answer: for 4 tiles it states 90° and asks for the 4.
    return nearby({
      q: [
        `हर टाइल के कोने का कोण ${angle}° है। एक बिंदु के चारों ओर बिना खाली जगह छोड़े कितनी टाइलें आएँगी?`,
        `Each tile has a corner angle of ${angle}°. How many tiles fit exactly around one point?`,
      ],
      answer: tiles,
      why: [
        `पूरा चक्कर 360° का होता है। इसलिए 360° ÷ ${angle}° = ${tiles} टाइलें आएँगी।`,
        `A full turn is 360°. So 360° ÷ ${angle}° = ${tiles} tiles fit.`,
      ],
    })
  },
}
