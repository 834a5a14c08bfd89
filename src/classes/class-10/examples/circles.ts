/*
 * Builds worked examples on tangents to a circle and on the lengths and areas of its parts. Sizes
 * are chosen so that the results are whole numbers or whole multiples of π, apart from a whole
 * number subtracted in one of them. The cards that count tangents share a builder that compares
 * the distance of a point with the radius. Answers with π are kept exact as text and never
 * rounded.
 */
import type { Pair } from '../../../common/text'
import type { Card, Cards } from '../../kit/examples'
import { timesPi, triples } from '../../kit/numbers'
import type * as formulas from '../formulas/circles'

/** Counts the tangents from a point at a distance from the centre of a circle. */
const tangentsFrom =
  (farther: number, sign: string, count: number, reason: Pair): Card =>
  k => {
    // The added 2 leaves room for the point inside the circle, whose distance is one less than the
    // radius. With k = 1 the radius is 3, and OP is 6, 2 or 3 for the three cards. The sign, count
    // and reason passed in must agree with the sign of farther, as nothing here derives them.
    const radius = k + 2
    return {
      question: [
        `केंद्र O वाले वृत्त की त्रिज्या r=${radius} cm और OP=${radius + farther} cm है। P से वृत्त पर कितनी स्पर्श रेखाएँ खींची जा सकती हैं?`,
        `A circle with centre O has the radius r=${radius} cm, and OP=${radius + farther} cm. How many tangents to the circle can be drawn from P?`,
      ],
      answer: count,
      steps: [`OP ${sign} r`, reason],
    }
  }

export const tangentLength: Cards<typeof formulas.tangentLength> = [
  (_, place) => {
    // Doubling all three sides keeps a² + b² = c², because both sides of the equation grow by the
    // factor 4. The triple 3, 4, 5 becomes 6, 8, 10, and PT = √(100−36) = 8. The longest side has
    // to come last, since it is used as OP.
    const [a, b, c] = triples[place].map(side => 2 * side)
    return {
      question: [
        `केंद्र O वाले वृत्त की त्रिज्या ${a} है और बाह्य बिंदु P के लिए OP=${c} है। P से खींची गई स्पर्श रेखा वृत्त को T पर स्पर्श करती है। PT ज्ञात करें।`,
        `A circle with centre O has the radius ${a}, and OP=${c} for an external point P. A tangent from P touches the circle at T. Find PT.`,
      ],
      answer: b,
      steps: ['OT ⟂ PT', `PT=√(OP²−OT²)=√(${c * c}−${a * a})=√${b * b}=${b}`],
    }
  },
  k => ({
    question: [
      `एक वृत्त की त्रिज्या OT=${k} cm है और रेखा PT वृत्त को T पर स्पर्श करती है। ∠OTP ज्ञात करें।`,
      `The radius OT of a circle is ${k} cm long, and PT touches the circle at T. Find ∠OTP.`,
    ],
    answer: '90°',
    steps: [
      [
        'स्पर्श बिंदु पर त्रिज्या स्पर्श रेखा पर लंब होती है।',
        'At the point of contact the radius is perpendicular to the tangent.',
      ],
      'OT ⟂ PT ⇒ ∠OTP=90°',
    ],
  }),
  tangentsFrom(3, '>', 2, [
    'P वृत्त के बाहर है, इसलिए वृत्त के दोनों ओर एक-एक, यानी कुल दो स्पर्श रेखाएँ खिंचती हैं।',
    'P lies outside the circle, so there are two tangents, one on each side of the circle.',
  ]),
  tangentsFrom(-1, '<', 0, [
    'P वृत्त के अंदर है। P से जाने वाली हर रेखा वृत्त को दो बिंदुओं पर काटती है, इसलिए कोई स्पर्श रेखा नहीं है।',
    'P lies inside the circle. Every line through it cuts the circle at two points, so none is a tangent.',
  ]),
  tangentsFrom(0, '=', 1, [
    'P वृत्त पर है। वहाँ केवल वही रेखा स्पर्श रेखा है, जो त्रिज्या पर लंब है।',
    'P lies on the circle. There only the line perpendicular to the radius is a tangent.',
  ]),
]

/**
 * Cards for circumference, area, the perimeter of a sector and the two segments. The sector's arc
 * is three times its radius, less than the full 2π radii, so such a sector exists; k = 4 gives 8 +
 * 12 = 20 cm.
 */
export const circleParts: Cards<typeof formulas.circleParts> = [
  k => {
    const r = k + 1
    return {
      question: [`${r} cm त्रिज्या वाले वृत्त की परिधि ज्ञात करें।`, `Find the circumference of a circle of radius ${r} cm.`],
      answer: `${timesPi(2 * r)} cm`,
      steps: [`C=2πr=2π×${r}`, `=${timesPi(2 * r)}`],
    }
  },
  k => {
    // The radius is squared before the formatting, so k = 2 gives r = 3 and 9π.
    const r = k + 1
    return {
      question: [`${r} cm त्रिज्या वाले वृत्त का क्षेत्रफल ज्ञात करें।`, `Find the area of a circle of radius ${r} cm.`],
      answer: `${timesPi(r * r)} cm²`,
      steps: [`A=πr²=π×${r}²`, `=${timesPi(r * r)}`],
    }
  },
  k => ({
    question: [
      `एक त्रिज्यखंड की त्रिज्या ${k} cm और चाप की लंबाई ${3 * k} cm है। उसका परिमाप ज्ञात करें।`,
      `A sector has a radius of ${k} cm and an arc of ${3 * k} cm. Find its perimeter.`,
    ],
    answer: `${5 * k} cm`,
    steps: ['P=2r+L', `P=2×${k}+${3 * k}=${5 * k} cm`],
  }),
  k => {
    // The radius is 2k, so a quarter of its circle is k²π, free of fractions, and the right
    // triangle between the radii is 2k². For k = 3 the radius is 6 and the segment 9π−18. The
    // difference stays positive because π is greater than 2.
    const square = k * k
    return {
      question: [
        `वृत्त की त्रिज्या ${2 * k} cm और केंद्रीय कोण 90° है। त्रिज्यखंड (sector) में से त्रिभुज (triangle) घटाकर लघु वृत्तखंड (segment) का क्षेत्रफल ज्ञात करें।`,
        `A circle has a radius of ${2 * k} cm, and the central angle is 90°. Find the area of the minor segment by subtracting the triangle from the sector.`,
      ],
      answer: `${timesPi(square)}−${2 * square} cm²`,
      steps: [
        `A_sector=π×${4 * square}×90/360=${timesPi(square)}`,
        `A_triangle=(${2 * k}×${2 * k})/2=${2 * square}`,
        `A_segment=${timesPi(square)}−${2 * square}`,
      ],
    }
  },
  k => {
    // The minor segment is a ninth of the circle, well under half, so the names minor and major
    // fit. For k = 2 the areas are 36π−4π=32π.
    const square = k * k
    return {
      question: [
        `वृत्त (circle) का क्षेत्रफल ${timesPi(9 * square)} और उसके लघु (minor) वृत्तखंड का ${timesPi(square)} है। दीर्घ (major) वृत्तखंड का क्षेत्रफल ज्ञात करें।`,
        `The area of a circle is ${timesPi(9 * square)}, and that of its minor segment is ${timesPi(square)}. Find the area of the major segment.`,
      ],
      answer: timesPi(8 * square),
      steps: ['A_major=A_circle−A_minor', `${timesPi(9 * square)}−${timesPi(square)}=${timesPi(8 * square)}`],
    }
  },
]
