/*
 * Builds maths questions, worded in Hindi and English, from small whole numbers drawn at random.
 * Many makes draw the answer or its parts first and work back to the given numbers, so that
 * divisions and roots come out exact. The question, the answer, the worked solution and mostly a
 * list of competing values then go to a shared helper, whose result is the exercise. The function
 * r takes its lowest and highest value, both of which can come up. Its draws follow one another,
 * so adding, dropping or swapping one changes the question that the same seed gives.
 */
import type { Pair } from '../../common/text'
import type { Topic } from '../../common/topic'
import { fraction, simplified } from '../numbers'
import { num, probability, question, triangles } from './frame'

/**
 * The order matters: the number drawn in the topic on trigonometric ratios picks a row here and
 * also the quotient at the same place in its own list, so sin, cos and tan must keep their places
 * in both. The sides give the definition in Hindi first, then in English.
 */
const ratios: readonly { name: string; sides: Pair }[] = [
  { name: 'sin', sides: ['लंब/कर्ण', 'opposite/hypotenuse'] },
  { name: 'cos', sides: ['आधार/कर्ण', 'adjacent/hypotenuse'] },
  { name: 'tan', sides: ['लंब/आधार', 'opposite/adjacent'] },
]

/** The exercises of class 10; its formulas follow them. */
export const class10: readonly Topic[] = [
  {
    id: 'g10-hcf-lcm',
    name: ['महत्तम समापवर्तक', 'Highest common factor'],
    rule: ['दो धनात्मक पूर्णांकों के लिए म.स.प. × ल.स.प. = a × b', 'HCF × LCM = a × b for two positive integers'],
    tip: [
      'ल.स.प. दिया हो, तो दोनों संख्याओं के गुणनफल को उससे भाग दें।',
      'When the LCM is given, divide the product of the two numbers by it.',
    ],
    make(r) {
      // The answer is drawn first and the given numbers are built from it.
      const k = r(2, 12)
      // As 3 and 4 share no factor, 3k and 4k have k as their highest common factor and 12k as
      // their lowest common multiple. For k = 5 the question gives 15, 20 and 60, and 15 × 20 ÷ 60
      // = 300 ÷ 60 = 5. Another pair of factors would have to be free of common divisors too.
      const [a, b, lcm] = [3 * k, 4 * k, 12 * k]
      const working = `(${a} × ${b}) ÷ ${lcm} = ${a * b} ÷ ${lcm} = ${k}`
      return num(
        [
          `${a} और ${b} का ल.स.प. ${lcm} है। उनका म.स.प. कितना है?`,
          `The LCM of ${a} and ${b} is ${lcm}. What is their HCF?`,
        ],
        k,
        [`म.स.प. = संख्याओं का गुणनफल ÷ ल.स.प. = ${working}।`, `HCF = product of the numbers ÷ LCM = ${working}.`],
        [a, b, lcm],
      )
    },
  },
  {
    id: 'g10-zeroes',
    name: ['द्विघात बहुपद के शून्यक', 'zeroes of quadratic polynomial'],
    rule: ['α + β = −b/a और αβ = c/a', 'α + β = −b/a and αβ = c/a'],
    tip: [
      'ax² + bx + c के शून्यकों का योग −b/a और गुणनफल c/a होता है; दोनों में a से भाग देना न भूलें।',
      'For ax² + bx + c the sum of the zeroes is −b/a and their product c/a; both divide by a.',
    ],
    make(r) {
      // At least 2, so that dividing by a is a real step: leaving it out gives b or c, which stand
      // among the competing values below.
      const a = r(2, 6)
      const x = r(1, 8)
      const y = r(2, 9)
      // Expanding a(x − p)(x − q) gives ax² − a(p + q)x + apq. Here b holds the size of the middle
      // coefficient without its sign; the minus is written into the polynomial. With a = 2 and
      // zeroes 3 and 5 the text is 2x² − 16x + 30.
      const [b, c] = [a * (x + y), a * x * y]
      const polynomial = `${a}x² − ${b}x + ${c}`
      // Drawn after the three numbers, this picks between sum and product without touching the
      // polynomial. For 2x² − 16x + 30 the sum is 16 ÷ 2 = 8. The list beside it has the product
      // 15, the undivided 16 and −8, which comes from losing one minus sign.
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
      // The product of the zeroes has no sign change: for 2x² − 16x + 30 it is 30 ÷ 2 = 15. The
      // list beside it has the sum 8, the undivided 30 and −15.
      return num(
        [`${polynomial} के शून्यकों का गुणनफल कितना है?`, `What is the product of the zeroes of ${polynomial}?`],
        x * y,
        [`गुणनफल = c/a = ${c} ÷ ${a} = ${x * y}।`, `The product = c/a = ${c} ÷ ${a} = ${x * y}.`],
        [x + y, c, -x * y],
      )
    },
  },
  {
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
      // The lower bound 2 keeps a − 1 at 1 or more. With a = 1 the two equations would be the
      // same, and the solution would divide by zero.
      const a = r(2, 6)
      // Both right-hand sides follow from the chosen x and y, so the pair has a whole solution.
      // For x = 4, y = 3 and a = 5 they are 7 and 23; subtracting leaves 4x = 16, so x = 4. The
      // value 16, before the last division, is also offered.
      const [first, second] = [x + y, a * x + y]
      const difference = `(${a} − 1)x = ${second} − ${first} = ${second - first}`
      const result = `x = ${second - first} ÷ ${a - 1} = ${x}`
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
  },
  {
    id: 'g10-discriminant',
    name: ['द्विघात समीकरण का विविक्तकर', 'quadratic discriminant'],
    rule: 'D = b² − 4ac',
    tip: [
      'D > 0 हो, तो दो भिन्न वास्तविक मूल होते हैं; D = 0 हो, तो दो बराबर मूल; D < 0 हो, तो कोई वास्तविक मूल नहीं।',
      'D > 0 means two different real roots, D = 0 two equal roots and D < 0 no real roots.',
    ],
    // The three coefficients are drawn freely, as no root is taken. The discriminant may therefore
    // be negative, zero or positive: a = 1, b = 2, c = 3 gives 4 − 12 = −8, while a = 1, b = 5, c
    // = 4 gives 25 − 16 = 9.
    make(r) {
      const a = r(1, 4)
      const b = r(2, 10)
      const c = r(1, 8)
      const product = 4 * a * c
      const discriminant = b * b - product
      const equation = `${a}x² + ${b}x + ${c} = 0`
      const working = `${b}² − 4 × ${a} × ${c} = ${b * b} − ${product} = ${discriminant}`
      // The competing values follow typical slips: adding 4ac instead of subtracting it, leaving
      // out the 4, and turning the sign round. For a = 1, b = 5, c = 4 they are 41, 21 and −9
      // beside the answer 9.
      return num(
        [`${equation} का विविक्तकर कितना है?`, `What is the discriminant of ${equation}?`],
        discriminant,
        [`D = b² − 4ac = ${working}।`, `The discriminant is D = b² − 4ac = ${working}.`],
        [b * b + product, b * b - a * c, -discriminant],
      )
    },
  },
  {
    id: 'g10-ap',
    name: ['समांतर श्रेढ़ी का n-वाँ पद', 'The nth term of an arithmetic progression'],
    rule: 'aₙ = a + (n − 1)d',
    tip: ['पहले पद से n-वें पद तक n − 1 बराबर कदम होते हैं।', 'From the first term, n − 1 equal steps lead to the nth term.'],
    make(r) {
      const a = r(2, 15)
      const d = r(2, 7)
      // Starts at 5 because the question prints the first three terms; the term asked for must not
      // be among them.
      const n = r(5, 15)
      // For a = 2, d = 3 and n = 5 this is 2 + 4 × 3 = 14. The list at the end has 17, which takes
      // n steps instead of n − 1, then 12, which forgets the first term, and 10, which merely adds
      // a, n and d.
      const value = a + (n - 1) * d
      const terms = `${a}, ${a + d}, ${a + 2 * d}, …`
      const working = `aₙ = ${a} + (${n} − 1) × ${d} = ${value}`
      // Hindi forms the ordinal of 6 with its own ending, while the other values from 5 to 15 take
      // the regular one. Widening the range of n downwards would need more such cases, since 1 to
      // 4 are irregular too.
      return num(
        [
          `समांतर श्रेढ़ी ${terms} का ${n}${n === 6 ? 'ठा' : 'वाँ'} पद कितना है?`,
          `What is term number ${n} of the arithmetic progression ${terms}?`,
        ],
        value,
        [
          `पहला पद a = ${a} और सार्व अंतर d = ${d} है। ${working}।`,
          `The first term is a = ${a} and the common difference d = ${d}. So ${working}.`,
        ],
        [value + d, (n - 1) * d, a + n + d],
      )
    },
  },
  {
    id: 'g10-ap-sum',
    name: ['समांतर श्रेढ़ी का योग', 'sum of arithmetic progression'],
    rule: 'Sₙ = n[2a + (n − 1)d]/2',
    tip: [
      'पहले और अंतिम पद का औसत निकालें और उसे पदों की संख्या से गुणा करें।',
      'Take the average of the first and last term and multiply it by the number of terms.',
    ],
    make(r) {
      const a = r(1, 12)
      const d = r(2, 5)
      // An even count from 6 to 14 keeps the halved product whole, whatever a and d are.
      const n = 2 * r(3, 7)
      const last = a + (n - 1) * d
      // Count times the average of first and last term. With a = 1, d = 2 and n = 6 the last term
      // is 11 and the sum 6 × 12 ÷ 2 = 36. Forgetting to halve would give 72, the first of the
      // competing values.
      const sum = (n * (a + last)) / 2
      return num(
        [
          `एक समांतर श्रेढ़ी का पहला पद ${a} और सार्व अंतर ${d} है। उसके पहले ${n} पदों का योग कितना है?`,
          `An arithmetic progression has first term ${a} and common difference ${d}. What is the sum of its first ${n} terms?`,
        ],
        sum,
        [
          `अंतिम पद = ${a} + (${n} − 1) × ${d} = ${last}। योग = ${n} × (${a} + ${last}) ÷ 2 = ${sum}।`,
          `The last term = ${a} + (${n} − 1) × ${d} = ${last}. The sum = ${n} × (${a} + ${last}) ÷ 2 = ${sum}.`,
        ],
        [2 * sum, last, sum + n],
      )
    },
  },
  {
    id: 'g10-similarity',
    name: ['समरूप त्रिभुज', 'Similar triangles'],
    rule: [
      'समरूप त्रिभुजों की संगत भुजाओं के अनुपात बराबर होते हैं।',
      'The ratios of corresponding sides of similar triangles are equal.',
    ],
    tip: [
      'पहले तय करें कि छोटी आकृति की कौन-सी भुजा बड़ी आकृति की किस भुजा के संगत है।',
      'First decide which side of the smaller figure matches which side of the larger one.',
    ],
    make(r) {
      // The scale between the triangles, at least 2, so the second one is really larger.
      const m = r(2, 5)
      const a = r(2, 5)
      // The ranges of a and b do not meet, so b is greater than a and the competing value (b − a)
      // × m stays positive. With m = 3, a = 4 and b = 7 the question gives 4, 12 and 7; the answer
      // is 21, beside 10, 28 and 9.
      const b = r(6, 10)
      return num(
        [
          `दो त्रिभुज समरूप हैं। छोटे त्रिभुज की ${a} सेमी वाली भुजा बड़े त्रिभुज की ${a * m} सेमी वाली भुजा के संगत है। छोटे त्रिभुज की एक और भुजा ${b} सेमी है। बड़े त्रिभुज में इसकी संगत भुजा कितने सेमी लंबी है?`,
          `Two triangles are similar. The ${a} cm side of the smaller one matches the ${a * m} cm side of the larger one. Another side of the smaller one is ${b} cm. How many cm long is the matching side of the larger one?`,
        ],
        b * m,
        [
          `बड़ी भुजा : छोटी भुजा = ${a * m} : ${a} = ${m} : 1। संगत भुजा = ${b} × ${m} = ${b * m} सेमी।`,
          `The larger side : the smaller side = ${a * m} : ${a} = ${m} : 1. The matching side = ${b} × ${m} = ${b * m} cm.`,
        ],
        [b + m, a * b, (b - a) * m],
      )
    },
  },
  {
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
      // Multiples of 3 and 4 make the distance a whole 5k. For k = 2 the differences are 6 and 8,
      // and √(36 + 64) = 10. The competing values are 14, the sum of the differences, 8, the
      // longer of them, and 100, where the root was not taken.
      const [across, up] = [3 * k, 4 * k]
      // The starting point may be negative and only shifts the picture; the differences, and so
      // the answer, depend on k alone.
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
  },
  {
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
      // The segment is cut into m + n parts of length k, which makes the division in the section
      // formula exact. For x = −1, m = 3, n = 2 and k = 2, B lies at 9 and P at −1 + 3 × 2 = 5.
      const end = x + (m + n) * k
      const answer = x + m * k
      // The brackets round x are needed because it can be negative. The far end needs none, being
      // at least −4 + 3 × 2 = 2. With the numbers above the line reads [3 × 9 + 2 × (−1)] ÷ 5 = 5.
      const working = `xₚ = [${m} × ${end} + ${n} × (${x})] ÷ ${m + n} = ${answer}`
      return num(
        [
          `A(${x}, 0) और B(${end}, 0) को जोड़ने वाले रेखाखंड पर बिंदु P है। AP : PB = ${m} : ${n} है। P का x-निर्देशांक कितना है?`,
          `Point P divides the line segment from A(${x}, 0) to B(${end}, 0) so that AP : PB = ${m} : ${n}. What is the x-coordinate of P?`,
        ],
        answer,
        [`विभाजन सूत्र से ${working}।`, `By the section formula ${working}.`],
        [x + n * k, end - m - n, x + k],
      )
    },
  },
  {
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
      // Scaling all three sides by k leaves the ratios as they are, so the pupil has to reduce the
      // fraction. A triple 3, 4, 5 with k = 2 shows sides 6, 8 and 10, and sin θ = 6/10 = 3/5.
      const [o, a, h] = triangles[r(0, 2)].map(side => side * k)
      const asked = r(0, 2)
      const { name, sides } = ratios[asked]
      // The first three rows match sin, cos and tan by position. The fourth, adjacent over
      // opposite, lies beyond the range of asked and serves only as a competing value. The whole
      // list is passed on below, so it also contains the right quotient.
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
  },
  {
    id: 'g10-trig-identity',
    name: ['त्रिकोणमितीय सर्वसमिका', 'trigonometric identity'],
    rule: 'sin²θ + cos²θ = 1',
    tip: ['θ न्यून कोण है, इसलिए धनात्मक वर्गमूल लें।', 'For an acute angle take the positive square root.'],
    make(r) {
      // The sides must satisfy a² + b² = c², or the step from 1 − a²/c² to b²/c² would be false.
      // They are printed as they stand, without fraction, so the answer is in lowest terms only if
      // the row has no common factor. For 3, 4, 5: 1 − 9/25 = 16/25, so cos θ = 4/5.
      const [a, b, c] = triangles[r(0, 4)]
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
  },
  {
    id: 'g10-height',
    name: ['ऊँचाई और दूरी', 'height and distance'],
    rule: ['आँख के स्तर से ऊँचाई = क्षैतिज दूरी × tan θ।', 'Height above eye level = horizontal distance × tan θ.'],
    tip: ['अंत में प्रेक्षक की आँख की ऊँचाई जोड़ें।', 'At the end, add the height of the observer’s eye.'],
    // The angle is fixed at 45° in the text, where tan is 1, so the answer needs no multiplication
    // here. At 20 m with eyes at 2 m the pillar is 22 m high. Another angle would need a changed
    // answer and solution.
    make(r) {
      const distance = r(8, 30)
      // At most 3 against a distance of at least 8, so the competing value distance − eye stays
      // positive.
      const eye = r(1, 3)
      return num(
        [
          `एक प्रेक्षक खंभे से ${distance} मीटर दूर है। उसकी आँख ज़मीन से ${eye} मीटर ऊपर है। खंभे के शिखर का उन्नयन कोण 45° है। खंभा कितने मीटर ऊँचा है?`,
          `An observer stands ${distance} m from a pillar, with eyes ${eye} m above the ground. The angle of elevation of the top is 45°. How many metres high is the pillar?`,
        ],
        distance + eye,
        [
          `tan 45° = 1 है। आँख के स्तर से शिखर की ऊँचाई ${distance} × 1 = ${distance} मीटर है। कुल ऊँचाई = ${distance} + ${eye} = ${distance + eye} मीटर।`,
          `We know tan 45° = 1. The top is ${distance} × 1 = ${distance} m above eye level. The whole height = ${distance} + ${eye} = ${distance + eye} m.`,
        ],
        [distance, distance - eye, 2 * distance],
      )
    },
  },
  {
    id: 'g10-tangents',
    name: ['स्पर्श रेखाएँ', 'tangent lines'],
    rule: ['बाह्य बिंदु P से खींची गई स्पर्श रेखाओं के लिए PA = PB।', 'For tangents from an external point P, PA = PB.'],
    tip: ['A और B एक ही वृत्त पर दोनों स्पर्श बिंदु हैं।', 'A and B are the two points of contact on the same circle.'],
    make(r) {
      const x = r(3, 14)
      const a = r(2, 5)
      const b = r(2, 7)
      // PB is computed from the chosen x, so undoing the steps leads back to a whole number. For x
      // = 5, a = 3 and b = 4 it is 19; then 19 − 4 = 15 and 15 ÷ 3 = 5. Stopping at 15 is one of
      // the competing values.
      const length = a * x + b
      return num(
        [
          `P से वृत्त पर खींची गई स्पर्श रेखाओं की लंबाइयाँ PA = ${a}x + ${b} और PB = ${length} हैं। x का मान कितना है?`,
          `The lengths of the tangents to a circle from P are PA = ${a}x + ${b} and PB = ${length}. How much is x?`,
        ],
        x,
        [
          `PA = PB है, इसलिए ${a}x + ${b} = ${length}। इससे ${a}x = ${length} − ${b} = ${a * x}। अतः x = ${a * x} ÷ ${a} = ${x}।`,
          `As PA = PB, we have ${a}x + ${b} = ${length}. This gives ${a}x = ${length} − ${b} = ${a * x}. So x = ${a * x} ÷ ${a} = ${x}.`,
        ],
        [a * x, length - b + a, length],
      )
    },
  },
  {
    id: 'g10-sector',
    name: ['त्रिज्यखंड का क्षेत्रफल', 'area of sector'],
    rule: 'A = (θ/360°) × πr²',
    tip: [
      'केंद्रीय कोण पूरे चक्कर का जितना भाग है, त्रिज्यखंड का क्षेत्रफल वृत्त का उतना ही भाग है।',
      'The sector is the same part of the circle as its central angle is of the full turn.',
    ],
    make(r) {
      const angle = [90, 180, 270][r(0, 2)]
      // The angles are a quarter, a half and three quarters of a turn. An even radius has a square
      // divisible by 4, so the area comes out whole for each of them.
      const radius = 2 * r(2, 8)
      // The factor π stays in the question, and only k is asked for. For 270° and radius 6 it is
      // 270 × 36 ÷ 360 = 27. The first competing value, 36, belongs to the whole circle.
      const area = (angle * radius * radius) / 360
      return num(
        [
          `एक त्रिज्यखंड की त्रिज्या ${radius} सेमी और केंद्रीय कोण ${angle}° है। उसका क्षेत्रफल kπ सेमी² है। k का मान कितना है?`,
          `The radius is ${radius} cm and the central angle is ${angle}°. The area of the sector is kπ cm². How much is k?`,
        ],
        area,
        [
          `क्षेत्रफल (${angle}/360) × π × ${radius}² सेमी² है। इसलिए k = (${angle}/360) × ${radius * radius} = ${area}।`,
          `The area is (${angle}/360) × π × ${radius}² cm². So k = (${angle}/360) × ${radius * radius} = ${area}.`,
        ],
        [radius * radius, 2 * radius, 2 * area],
      )
    },
  },
  {
    id: 'g10-composite',
    name: ['ठोसों के संयोजन का आयतन', 'volume of combined solid'],
    rule: [
      'समान त्रिज्या r वाले बेलन और शंकु के लिए V = πr²h₁ + πr²h₂/3।',
      'For a cylinder and cone with common radius r, V = πr²h₁ + πr²h₂/3.',
    ],
    tip: ['जो भाग एक-दूसरे के अंदर नहीं हैं, उनके आयतन जोड़ें।', 'Add the volumes of parts that do not lie inside one another.'],
    make(r) {
      const radius = r(2, 6)
      const height = r(3, 10)
      // A multiple of 3 cancels the third in the cone’s volume, so k stays whole.
      const coneHeight = 3 * r(1, 4)
      const square = radius * radius
      // Both volumes leave out π. For radius 2, height 5 and cone height 6 the cylinder gives 4 ×
      // 5 = 20 and the cone 4 × 6 ÷ 3 = 8, together 28. Forgetting the third would give 4 × 11 =
      // 44, which is offered too.
      const [cylinder, cone] = [square * height, (square * coneHeight) / 3]
      const volume = cylinder + cone
      return num(
        [
          `एक बेलन के ऊपर उसी त्रिज्या का शंकु रखा है। त्रिज्या ${radius} सेमी, बेलन की ऊँचाई ${height} सेमी और शंकु की ऊँचाई ${coneHeight} सेमी है। दोनों का कुल आयतन kπ सेमी³ है। k का मान कितना है?`,
          `A cone stands on a cylinder of the same radius, ${radius} cm. The cylinder is ${height} cm high and the cone ${coneHeight} cm. Their combined volume is kπ cm³. How much is k?`,
        ],
        volume,
        [
          `बेलन का आयतन = π × ${radius}² × ${height} = ${cylinder}π सेमी³। शंकु का आयतन = π × ${radius}² × ${coneHeight} ÷ 3 = ${cone}π सेमी³। कुल आयतन = ${cylinder}π + ${cone}π = ${volume}π सेमी³, इसलिए k = ${volume}।`,
          `The volume of the cylinder = π × ${radius}² × ${height} = ${cylinder}π cm³. The volume of the cone = π × ${radius}² × ${coneHeight} ÷ 3 = ${cone}π cm³. Together they have ${cylinder}π + ${cone}π = ${volume}π cm³, so k = ${volume}.`,
        ],
        [square * (height + coneHeight), cylinder, cone],
      )
    },
  },
  {
    id: 'g10-grouped-mean',
    name: ['वर्गीकृत आँकड़ों का माध्य', 'mean of grouped data'],
    rule: 'x̄ = Σ(fᵢxᵢ)/Σfᵢ',
    tip: [
      'वर्ग चिह्न वर्ग अंतराल का मध्य-बिंदु होता है; हर वर्ग चिह्न को उसके वर्ग की बारंबारता से गुणा करें।',
      'A class mark is the midpoint of its class; multiply each mark by the frequency of its class.',
    ],
    make(r) {
      // A multiple of 8 is a natural boundary for classes of width 8, such as 16–24 and 24–32.
      const a = 8 * r(2, 8)
      const f = r(2, 6)
      // The midpoints of the two classes. With frequencies f and 3f the mean lies three quarters
      // of the way from low to high, at low + 6 = a + 10, whatever f is. For a = 16 and f = 2: (2
      // × 20 + 6 × 28) ÷ 8 = 26. Changing the width or the 1 : 3 weights breaks the fixed a + 10.
      const [low, high] = [a + 4, a + 12]
      const mean = `(${f} × ${low} + ${3 * f} × ${high}) ÷ ${4 * f} = ${a + 10}`
      return num(
        [
          `वर्ग ${a}–${a + 8} की बारंबारता ${f} और वर्ग ${a + 8}–${a + 16} की बारंबारता ${3 * f} है। माध्य कितना है?`,
          `The class ${a}–${a + 8} has frequency ${f} and the class ${a + 8}–${a + 16} has frequency ${3 * f}. What is the mean?`,
        ],
        a + 10,
        [
          `वर्ग चिह्न ${low} और ${high} हैं। माध्य = ${mean}।`,
          `The class marks are ${low} and ${high}. The mean = ${mean}.`,
        ],
        [low, high, a + 8],
      )
    },
  },
  {
    id: 'g10-probability',
    name: ['प्रायिकता', 'probability'],
    rule: [
      'P(E) = अनुकूल परिणामों की संख्या / समप्रायिक परिणामों की कुल संख्या।',
      'P(E) = number of favourable outcomes / total number of equally likely outcomes.',
    ],
    tip: ['हर पर्ची के निकलने की संभावना बराबर होनी चाहिए।', 'Every ticket must be equally likely to be picked.'],
    // Both colours have at least two tickets, so the result lies strictly between 0 and 1. The
    // counts are passed as favourable and total, in that order, and the solution text stops at
    // P(blue) without a value. Four blue and six red tickets mean 4 out of 10.
    make(r) {
      const blue = r(3, 12)
      const red = r(2, 10)
      const total = blue + red
      return probability(
        [
          `एक थैले में ${blue} नीली और ${red} लाल पर्चियाँ हैं। बिना देखे एक पर्ची निकाली जाती है। उसके नीली होने की प्रायिकता कितनी है?`,
          `A bag holds ${blue} blue and ${red} red tickets. One is drawn without looking. What is the probability that it is blue?`,
        ],
        blue,
        total,
        [
          `अनुकूल परिणाम ${blue} हैं और कुल परिणाम ${blue} + ${red} = ${total} हैं। इसलिए P(नीली)`,
          `There are ${blue} favourable outcomes and ${blue} + ${red} = ${total} outcomes in all. So P(blue)`,
        ],
      )
    },
  },
  {
    id: 'g10-quadratic-roots',
    name: ['द्विघाती सूत्र', 'quadratic formula'],
    rule: 'x = (−b ± √D)/(2a), D = b² − 4ac',
    tip: [
      'a धनात्मक हो, तो बड़े मूल के लिए + चिह्न लें।',
      'For the larger of two real roots take the plus sign when a is positive.',
    ],
    make(r) {
      const low = r(1, 6)
      // The gap is at least 1, so the roots differ and there is one larger root to ask for.
      const high = low + r(1, 7)
      const a = r(2, 5)
      // As in the topic on zeroes, b is stored without its minus sign. This makes −b in the
      // formula positive, which is why the solution begins with b itself.
      const [b, c] = [a * (low + high), a * low * high]
      // The square root of D, known without taking a root, since D = a²(high − low)². For roots 2
      // and 5 with a = 3: b = 21, c = 30, D = 441 − 360 = 81, the root is 9 and (21 + 9) ÷ 6 = 5.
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
  },
  {
    id: 'g10-grouped-median',
    name: ['वर्गीकृत आँकड़ों का माध्यक', 'Median of grouped data'],
    rule: 'M = l + [(N/2 − cf)/f] × h',
    tip: [
      'l माध्यक वर्ग की निम्न सीमा, cf उससे पहले के वर्ग की संचयी बारंबारता, f माध्यक वर्ग की बारंबारता और h वर्ग माप है।',
      'l is the lower limit of the median class, cf the cumulative frequency before it, f its frequency and h its width.',
    ],
    make(r) {
      const l = 10 * r(1, 5)
      const cf = r(8, 12)
      // How far the median lies inside its class: from 2 to 8 in a class of width 10, so it never
      // reaches a boundary.
      const k = r(2, 8)
      // Chosen so that N/2 − cf is exactly k. The class has frequency 10 and width 10, which
      // cancel, leaving l + k. For l = 30, cf = 9 and k = 4: N = 26, N/2 = 13 and the median is 30
      // + 4 = 34. The total also has room for the cf + 10 observations up to the end of the class.
      const total = 2 * (cf + k)
      const median = `M = ${l} + [(${cf + k} − ${cf})/10] × 10 = ${l} + ${k} = ${l + k}`
      return num(
        [
          `${total} प्रेक्षणों का माध्यक वर्ग ${l}–${l + 10} है। उसकी बारंबारता 10 और उससे पहले के वर्ग की संचयी बारंबारता ${cf} है। माध्यक कितना है?`,
          `The median class of ${total} observations is ${l}–${l + 10}. Its frequency is 10 and the cumulative frequency before it is ${cf}. What is the median?`,
        ],
        l + k,
        [`N/2 = ${total} ÷ 2 = ${cf + k} है। ${median}।`, `First N/2 = ${total} ÷ 2 = ${cf + k}. So ${median}.`],
        [l + 5, l + 10, l],
      )
    },
  },
  {
    id: 'g10-arc',
    name: ['चाप की लंबाई', 'arc length'],
    rule: 'L = (θ/360°) × 2πr',
    tip: ['चाप पूरी परिधि का एक भाग है।', 'An arc is a part of the whole circumference.'],
    make(r) {
      const angle = [90, 180, 270][r(0, 2)]
      // Even, because a quarter or three quarters of 2πr needs half the radius to be whole.
      const radius = 2 * r(2, 8)
      // For 270° and radius 6 this is 270 × 12 ÷ 360 = 9. The competing values are 12 for the
      // whole circumference, 36 for the area of the circle and 18 for twice the arc.
      const length = (angle * 2 * radius) / 360
      return num(
        [
          `${radius} सेमी त्रिज्या वाले वृत्त में ${angle}° का एक चाप है। उसकी लंबाई kπ सेमी है। k का मान कितना है?`,
          `There is an arc of ${angle}° in a circle of radius ${radius} cm. If its length is kπ cm then what is k?`,
        ],
        length,
        [
          `पूरी परिधि 2πr = ${2 * radius}π सेमी है। चाप परिधि का ${angle}/360 भाग है। इसलिए चाप की लंबाई (${angle}/360) × ${2 * radius}π = ${length}π सेमी और k = ${length} है।`,
          `The whole circumference is 2πr = ${2 * radius}π cm. The arc is ${angle}/360 of it. So its length is (${angle}/360) × ${2 * radius}π = ${length}π cm and k = ${length}.`,
        ],
        [2 * radius, radius * radius, 2 * length],
      )
    },
  },
]
