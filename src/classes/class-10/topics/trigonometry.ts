/*
 * Makes tasks on reading a ratio from three sides, finding cos θ from sin θ and computing a height
 * from an angle of 45°. The first two take their sides from the shared list triangles and give
 * fractions through question, while the height task gives a whole number through num.
 */
import type { Pair } from '../../../common/text'
import { num, question, triangles } from '../../kit/frames/senior'
import { fraction, simplified } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

/**
 * The order must match the first three quotients in trigRatio, because one index picks both the
 * name and the pair of sides.
 */
const ratios: readonly { name: string; sides: Pair }[] = [
  { name: 'sin', sides: ['लंब/कर्ण', 'opposite/hypotenuse'] },
  { name: 'cos', sides: ['आधार/कर्ण', 'adjacent/hypotenuse'] },
  { name: 'tan', sides: ['लंब/आधार', 'opposite/adjacent'] },
]

export const trigRatio: Topic = {
  id: 'g10-trig-ratio',
  name: ['त्रिकोणमितीय अनुपात', 'trigonometric ratio'],
  rule: [
    'sin θ = लंब/कर्ण, cos θ = आधार/कर्ण, tan θ = लंब/आधार।',
    'sin θ = opposite/hypotenuse, cos θ = adjacent/hypotenuse, tan θ = opposite/adjacent.',
  ],
  tip: [
    'लंब और आधार दिए हुए न्यून कोण θ के अनुसार पहचानें।',
    'Name the opposite and the adjacent side as seen from the given acute angle θ.',
  ],
  make(r) {
    const k = r(1, 8)
    // Scaling the sides leaves the ratios unchanged but makes the learner reduce them: sides 3, 4,
    // 5 with k = 2 become 6, 8, 10, and sin θ = 6/10 = 3/5. The order is opposite, adjacent,
    // hypotenuse.
    const [o, a, h] = triangles[r(0, 2)].map(side => side * k)
    const asked = r(0, 2)
    const { name, sides } = ratios[asked]
    // The fourth pair is the inverse of tan θ. It is not asked, as the index stops at 2, and
    // serves only in the list of fractions at the end, which also contains the asked ratio.
    const quotients = [
      [o, h],
      [a, h],
      [o, a],
      [a, o],
    ]
    const [top, bottom] = quotients[asked]
    const working = simplified(top, bottom)
    return question(
      [
        `कोण θ के सामने की भुजा (लंब) ${o}, आधार ${a} और कर्ण ${h} है। ${name} θ का मान कितना है?`,
        `For θ, the opposite side is ${o}, the adjacent side is ${a} and the hypotenuse is ${h}. Find ${name} θ.`,
      ],
      fraction(top, bottom),
      [`${name} θ = ${sides[0]} = ${working}।`, `By definition ${name} θ = ${sides[1]} = ${working}.`],
      quotients.map(([n, d]) => fraction(n, d)),
    )
  },
}

export const trigIdentity: Topic = {
  id: 'g10-trig-identity',
  name: ['त्रिकोणमितीय सर्वसमिका', 'trigonometric identity'],
  rule: 'sin²θ + cos²θ = 1',
  tip: ['θ न्यून कोण है, इसलिए धनात्मक वर्गमूल लें।', 'For an acute angle take the positive square root.'],
  make(r) {
    const [a, b, c] = triangles[r(0, 4)]
    // The last step needs a² + b² = c², so the sides must form a right triangle with c as
    // hypotenuse. For 3, 4, 5 it reads 1 − 9/25 = 16/25, and the further values are 3/5, the
    // unrooted 16/25 and the inverted 5/4.
    const square = `cos²θ = 1 − ${a * a}/${c * c} = ${b * b}/${c * c}`
    return question(
      [
        `न्यून कोण θ के लिए sin θ = ${a}/${c} है। cos θ का मान कितना है?`,
        `θ is an acute angle. sin θ = ${a}/${c}. How much is cos θ?`,
      ],
      `${b}/${c}`,
      [
        `${square}। धनात्मक वर्गमूल लें: cos θ = ${b}/${c}।`,
        `The identity gives ${square}. Take the positive square root: cos θ = ${b}/${c}.`,
      ],
      [`${a}/${c}`, `${b * b}/${c * c}`, `${c}/${b}`],
    )
  },
}

export const height: Topic = {
  id: 'g10-height',
  name: ['ऊँचाई और दूरी', 'height and distance'],
  rule: ['आँख के स्तर से ऊँचाई = क्षैतिज दूरी × tan θ।', 'Height above eye level = horizontal distance × tan θ.'],
  tip: ['अंत में प्रेक्षक की आँख की ऊँचाई जोड़ें।', 'At the end, add the height of the observer’s eye.'],
  make(r) {
    const distance = r(8, 30)
    const eye = r(1, 3)
    // As tan 45° is 1, the height above eye level equals the distance: 20 m away with eyes at 2 m
    // gives 22. The further values leave the eye height out (20), subtract it (18) or double the
    // distance (40). The smallest distance, 8, exceeds the largest eye height, 3, so the
    // difference stays positive.
    return num(
      [
        `एक लड़की खिड़की से ${distance} मीटर दूर खड़े खंभे को देखती है। उसकी आँखें ज़मीन से ${eye} मीटर ऊपर हैं। खंभे के शिखर का उन्नयन कोण 45° है। खंभा कितने मीटर ऊँचा है?`,
        `A girl looks out of a window at a pillar ${distance} m away. Her eyes are ${eye} m above the ground. The angle of elevation of the top is 45°. How many metres high is the pillar?`,
      ],
      distance + eye,
      [
        `tan 45° = 1 है। आँख के स्तर से शिखर की ऊँचाई ${distance} × 1 = ${distance} मीटर है। कुल ऊँचाई = ${distance} + ${eye} = ${distance + eye} मीटर।`,
        `We know tan 45° = 1. The top is ${distance} × 1 = ${distance} m above eye level. The whole height = ${distance} + ${eye} = ${distance + eye} m.`,
      ],
      [distance, distance - eye, 2 * distance],
    )
  },
}
