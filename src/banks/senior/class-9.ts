/*
 * Generates maths exercises with Hindi and English wording, the Hindi text coming first in each
 * pair. A topic joins fixed teaching text to a make function, which draws small numbers through r
 * and derives everything else from them, so prompt, answer and worked solution agree. The results
 * go to num, or to question where the answer is a phrase, with further values at the end, many of
 * them results of typical slips. Nothing is stored between calls. Bounds given to r are taken as
 * inclusive whole numbers, since r(0, 3) has to index four-entry lists.
 */
import type { Pair } from '../../common/text'
import type { Topic } from '../../common/topic'
import { num, question, sup } from './frame'

/**
 * Serves twice in the coordinates topic: one entry is drawn as the answer, and the places of all
 * four become the options. The x and y values are signs, typed as 1 or -1 so that they can both
 * multiply a drawn size and index the table of sign words. An entry's place and signs must stay
 * matched, or the marked answer would contradict the point shown.
 */
const quadrants: readonly { place: Pair; x: 1 | -1; y: 1 | -1 }[] = [
  { place: ['प्रथम', 'first'], x: 1, y: 1 },
  { place: ['द्वितीय', 'second'], x: -1, y: 1 },
  { place: ['तृतीय', 'third'], x: -1, y: -1 },
  { place: ['चतुर्थ', 'fourth'], x: 1, y: -1 },
]
/**
 * Keyed by the same 1 and -1 that the quadrants hold. The negative key needs brackets because a
 * bare -1 is not a valid property name. With "as const" each value stays a two-part tuple, so
 * destructuring gives one Hindi and one English word.
 */
const signs = { 1: ['धनात्मक', 'positive'], [-1]: ['ऋणात्मक', 'negative'] } as const

/** The first exercises of class 9; those of its newer textbook follow them. */
export const class9: readonly Topic[] = [
  {
    id: 'g9-radicals',
    name: ['वर्गमूलों को सरल करना', 'Simplifying square roots'],
    rule: '√(a²b) = a√b  (a ≥ 0)',
    tip: [
      'वर्गमूल के अंदर की संख्या का सबसे बड़ा पूर्ण वर्ग गुणनखंड खोजें; उसका वर्गमूल बाहर आ जाता है।',
      'Find the largest perfect square that divides the number under the root; its square root comes out.',
    ],
    // Works backwards from the answer: k is drawn first and squared into the radicand. The factor
    // b comes from a list of primes, so no square above 1 is left under the root and a² is the
    // largest square factor. With a = 6 and b = 5 the prompt shows √180, the answer is 6, and the
    // other values are 36, 5 and 30. Adding 4 or 8 to the list would break the simplest form.
    make(r) {
      const a = r(2, 9)
      const b = [2, 3, 5, 7][r(0, 3)]
      const square = a * a
      return num(
        [`√${square * b} = k√${b} है। k का मान कितना है?`, `√${square * b} = k√${b}. How much is k?`],
        a,
        [
          `${square * b} = ${square} × ${b} है। √${square} = ${a} बाहर आता है, इसलिए √${square * b} = ${a}√${b} और k = ${a} है।`,
          `Write ${square * b} = ${square} × ${b}. The root √${square} = ${a} comes out, so √${square * b} = ${a}√${b} and k = ${a}.`,
        ],
        [square, b, a * b],
      )
    },
  },
  {
    id: 'g9-exponents',
    name: ['घातों का गुणन', 'multiplication of powers'],
    rule: 'aᵐ × aⁿ = aᵐ⁺ⁿ',
    tip: [
      'समान आधार वाली घातों के गुणन में घातांक जुड़ते हैं; हर घातांक बताता है कि आधार कितनी बार गुणनखंड है।',
      'When the bases are equal, add the exponents; each exponent counts how often the base is a factor.',
    ],
    // The base starts at 2 because with base 1 any k would satisfy the equation. For a = 3, m = 5
    // and n = 2 the answer is 7, beside 10 from multiplying the exponents, 3 from subtracting them
    // and 5 from ignoring the second power. Math.abs matters when n is larger: m = 2 and n = 6
    // give 4, not −4.
    make(r) {
      const a = r(2, 7)
      const m = r(2, 8)
      const n = r(2, 6)
      const product = `${a}${sup(m)} × ${a}${sup(n)}`
      return num(
        [`${product} = ${a}ᵏ है। k का मान कितना है?`, `${product} = ${a}ᵏ. How much is k?`],
        m + n,
        [
          `पहली घात में ${a} का गुणा ${m} बार और दूसरी में ${n} बार होता है। इसलिए गुणनफल का घातांक k = ${m} + ${n} = ${m + n} है।`,
          `In the first power ${a} is a factor ${m} times, in the second ${n} times. So the exponent of the product is k = ${m} + ${n} = ${m + n}.`,
        ],
        [m * n, Math.abs(m - n), m],
      )
    },
  },
  {
    id: 'g9-polynomial',
    name: ['बहुपद का मान', 'value of polynomial'],
    rule: ['p(t) के लिए x की जगह t रखें', 'For p(t) replace x with t'],
    tip: ['पहले घात निकालें, फिर गुणा करें और अंत में जोड़ें।', 'Work out the power first, then multiply, and add last.'],
    // Each further value leaves out one step. For a = 3, b = 4 and x = 5 the result is 25 + 15 + 4
    // = 44; forgetting b gives 40, adding a without multiplying it by x gives 32, and dropping the
    // middle term gives 29. Keep x at 2 or more: at x = 1, a × x equals a, and the second of these
    // would match the answer.
    make(r) {
      const a = r(2, 6)
      const b = r(1, 7)
      const x = r(2, 7)
      const value = x * x + a * x + b
      const working = `p(${x}) = ${x}² + ${a} × ${x} + ${b} = ${x * x} + ${a * x} + ${b} = ${value}`
      return num(
        [`p(x) = x² + ${a}x + ${b} है। p(${x}) का मान कितना है?`, `Let p(x) = x² + ${a}x + ${b}. How much is p(${x})?`],
        value,
        [`x की जगह ${x} रखें। ${working}।`, `Put ${x} in place of x. This gives ${working}.`],
        [value - b, x * x + a + b, value - a * x],
      )
    },
  },
  {
    id: 'g9-identity',
    name: ['वर्गों का अंतर', 'difference of squares'],
    rule: '(a + b)(a − b) = a² − b²',
    tip: [
      'दोनों संख्याएँ बीच की किसी संख्या से बराबर दूरी पर हों, तो इस सर्वसमिका से गुणा आसान हो जाता है।',
      'The identity makes a product easy when both numbers lie equally far from a number between them.',
    ],
    // Draws the midpoint a as a multiple of ten and the distance b as at most 5, so both squares
    // are easy to work out mentally. The prompt shows only the two factors: a = 30 and b = 4
    // appear as 34 × 26, which is 900 − 16 = 884. The other values add the squares (916), subtract
    // b unsquared (896) or leave b out (900).
    make(r) {
      const a = 10 * r(2, 6)
      const b = r(1, 5)
      const product = `${a + b} × ${a - b}`
      const working = `(${a} + ${b})(${a} − ${b}) = ${a}² − ${b}² = ${a * a} − ${b * b} = ${a * a - b * b}`
      return num(
        [`मन में गुणा करें। ${product} कितना है?`, `Multiply in your head. How much is ${product}?`],
        a * a - b * b,
        [`${product} = ${working}।`, `Write ${product} = ${working}.`],
        [a * a + b * b, a * a - b, a * a],
      )
    },
  },
  {
    id: 'g9-coordinates',
    name: ['निर्देशांक तल के चतुर्थांश', 'Quadrants on the coordinate plane'],
    rule: 'I (+,+), II (−,+), III (−,−), IV (+,−)',
    tip: [
      'पहला निर्देशांक बताता है कि बिंदु दाएँ है या बाएँ; दूसरा बताता है कि ऊपर है या नीचे।',
      'The first coordinate tells right from left, the second up from down.',
    ],
    // Picks the quadrant first and then gives the sizes its signs, so the answer never has to be
    // worked out from the point. Sizes start at 1 because a zero coordinate would put the point on
    // an axis, outside every quadrant. The third quadrant with sizes 4 and 7 gives (−4, −7).
    // Unlike the lists passed to num here, this last list deliberately contains the correct place.
    make(r) {
      const quadrant = quadrants[r(0, 3)]
      const x = quadrant.x * r(1, 9)
      const y = quadrant.y * r(1, 9)
      const [xHi, xEn] = signs[quadrant.x]
      const [yHi, yEn] = signs[quadrant.y]
      return question(
        [`बिंदु (${x}, ${y}) किस चतुर्थांश में है?`, `In which quadrant is the point (${x}, ${y})?`],
        quadrant.place,
        [
          `x = ${x} ${xHi} है और y = ${y} ${yHi} है। इसलिए बिंदु ${quadrant.place[0]} चतुर्थांश में है।`,
          `Here x = ${x} is ${xEn} and y = ${y} is ${yEn}. So the point is in the ${quadrant.place[1]} quadrant.`,
        ],
        quadrants.map(({ place }) => place),
      )
    },
  },
  {
    id: 'g9-linear',
    name: ['दो चरों वाला रैखिक समीकरण', 'A linear equation in two variables'],
    rule: 'ax + by = c',
    tip: [
      'एक चर का दिया हुआ मान समीकरण में रखें और दूसरा चर निकालें।',
      'Put the given value of one variable into the equation and find the other.',
    ],
    // Chooses the solution before the equation and computes c from it, which guarantees a whole y.
    // For a = 3, b = 4, x = 5 and y = 2, c is 23 and the working reads 4y = 23 − 15 = 8. The other
    // values are 8, where the division by b was forgotten, the given x = 5, and 6, which is y + b.
    make(r) {
      const a = r(2, 6)
      const b = r(2, 5)
      const x = r(1, 8)
      const y = r(2, 9)
      const c = a * x + b * y
      const working = `${b}y = ${c} − ${a} × ${x} = ${c} − ${a * x} = ${b * y}`
      return num(
        [
          `समीकरण ${a}x + ${b}y = ${c} में x = ${x} रखें। y का मान कितना है?`,
          `Put x = ${x} into ${a}x + ${b}y = ${c}. How much is y?`,
        ],
        y,
        [
          `x = ${x} रखने पर ${working} मिलता है। दोनों पक्षों को ${b} से भाग दें: y = ${y}।`,
          `With x = ${x} we get ${working}. Divide both sides by ${b}: y = ${y}.`,
        ],
        [b * y, x, y + b],
      )
    },
  },
  {
    id: 'g9-linear-pair',
    name: ['रैखिक युग्म', 'linear pair'],
    rule: ['सरल रेखा पर बने आसन्न कोणों का योग 180° होता है।', 'Adjacent angles on a straight line add to 180°.'],
    tip: ['किरण सरल कोण को दो कोणों में बाँटती है।', 'The ray splits the straight angle into two angles.'],
    // Angles run from 25° to 140° in steps of 5, so the neighbour lies between 40° and 155°. For
    // 65° the answer is 115°; the other values repeat the given angle, complete a full turn
    // instead of a straight angle (295°), or assume a right angle.
    make(r) {
      const angle = 5 * r(5, 28)
      const other = 180 - angle
      return num(
        [
          `एक सीधी रेल पटरी से एक रास्ता निकलता है। रास्ता और पटरी एक ओर ${angle}° का कोण बनाते हैं। इस कोण का आसन्न कोण कितने डिग्री का है?`,
          `A path branches off a straight railway track and makes an angle of ${angle}° with it on one side. How many degrees is the adjacent angle?`,
        ],
        other,
        [
          `दोनों कोण मिलकर 180° का सरल कोण बनाते हैं। दूसरा कोण = 180° − ${angle}° = ${other}°।`,
          `Together the two angles make a straight angle of 180°. The second angle = 180° − ${angle}° = ${other}°.`,
        ],
        [angle, 360 - angle, 90],
      )
    },
  },
  {
    id: 'g9-triangle',
    name: ['समद्विबाहु त्रिभुज', 'isosceles triangle'],
    rule: ['त्रिभुज की बराबर भुजाओं के सम्मुख कोण बराबर होते हैं।', 'Equal sides of a triangle have equal angles opposite them.'],
    tip: [
      'तीनों कोणों का योग 180° है; शीर्ष कोण घटाएँ और जो बचे, उसका आधा करें।',
      'The three angles add to 180°; take away the top angle and halve the rest.',
    ],
    // The top angle must be even, since halving the rest of 180° would otherwise leave a fraction:
    // 41° would give 69.5°. The bounds keep it between 24° and 124°, so the base angles lie
    // between 28° and 78°. For 40° the answer is 70°, and 140° is the sum not yet halved.
    make(r) {
      const top = 2 * r(12, 62)
      const base = (180 - top) / 2
      return num(
        [
          `एक समद्विबाहु त्रिभुज की बराबर भुजाओं के बीच का कोण ${top}° है। आधार पर बना हर कोण कितने डिग्री का है?`,
          `The angle between the equal sides of an isosceles triangle is ${top}°. How many degrees is each base angle?`,
        ],
        base,
        [
          `आधार के कोणों का योग 180° − ${top}° = ${180 - top}° है। वे बराबर हैं, इसलिए हर कोण ${180 - top}° ÷ 2 = ${base}° का है।`,
          `The base angles add to 180° − ${top}° = ${180 - top}°. They are equal, so each is ${180 - top}° ÷ 2 = ${base}°.`,
        ],
        [180 - top, base + 2, top],
      )
    },
  },
  {
    id: 'g9-parallelogram',
    name: ['समांतर चतुर्भुज', 'parallelogram'],
    rule: ['आसन्न कोणों का योग = 180°', 'Sum of adjacent angles = 180°'],
    tip: [
      'सम्मुख कोण बराबर होते हैं; एक ही भुजा पर बने दो कोणों का योग 180° होता है।',
      'Opposite angles are equal; the two angles on one side add to 180°.',
    ],
    // The given angle stays between 20° and 85°, so ∠B is always obtuse and cannot equal any of
    // the three other values. Raising the upper bound to 18 would allow 90°, where both angles
    // coincide and 90 − a becomes 0. For 65° the answer is 115°, beside 65, 25 and 180.
    make(r) {
      const a = 5 * r(4, 17)
      return num(
        [
          `समांतर चतुर्भुज ABCD में ∠A = ${a}° है। ∠B कितने डिग्री का है?`,
          `In the parallelogram ABCD, ∠A = ${a}°. How many degrees is ∠B?`,
        ],
        180 - a,
        [
          `∠A और ∠B आसन्न कोण हैं, इसलिए उनका योग 180° है। ∠B = 180° − ${a}° = ${180 - a}°।`,
          `Angles A and B are adjacent, so they add to 180°. This gives ∠B = 180° − ${a}° = ${180 - a}°.`,
        ],
        [a, 90 - a, 180],
      )
    },
  },
  {
    id: 'g9-circle',
    name: ['केंद्र और परिधि पर बने कोण', 'Central and inscribed angles'],
    rule: [
      'एक ही चाप से केंद्र पर बना कोण परिधि पर बने कोण का दोगुना होता है।',
      'For the same arc, the angle at the centre is twice the angle at the circumference.',
    ],
    tip: [
      'देखें कि केंद्र और परिधि पर बने कोण एक ही चाप के हों।',
      'Check that the angle at the centre and the one on the circle belong to the same arc.',
    ],
    // Doubling the draw keeps the central angle even, so its half is a whole number. The range of
    // 30° to 170° also keeps 180 − centre positive. For 100° the answer is 50°; the other values
    // are 200 from doubling instead of halving, 100 unchanged, and 80.
    make(r) {
      const centre = 2 * r(15, 85)
      return num(
        [
          `वृत्त का एक चाप केंद्र पर ${centre}° का कोण बनाता है। वही चाप वृत्त के शेष भाग के किसी बिंदु पर कितने डिग्री का कोण बनाता है?`,
          `An arc of a circle makes an angle of ${centre}° at the centre. How many degrees is the angle that it makes at a point on the rest of the circle?`,
        ],
        centre / 2,
        [
          `परिधि पर बना कोण = केंद्र पर बना कोण ÷ 2 = ${centre}° ÷ 2 = ${centre / 2}°।`,
          `The angle at the circumference = the angle at the centre ÷ 2 = ${centre}° ÷ 2 = ${centre / 2}°.`,
        ],
        [2 * centre, centre, 180 - centre],
      )
    },
  },
  {
    id: 'g9-heron',
    name: ['हीरोन का सूत्र', "Heron's formula"],
    rule: ['s = (a + b + c)/2, क्षेत्रफल = √[s(s−a)(s−b)(s−c)]', 's = (a + b + c)/2, Area = √[s(s−a)(s−b)(s−c)]'],
    tip: [
      'तीनों भुजाएँ दी हों, तो पहले अर्धपरिमाप s निकालें।',
      'When all three sides are given, find the semiperimeter s first.',
    ],
    // Scales the 3-4-5 triangle by k, which makes the root come out whole: s = 6k leaves the
    // factors 3k, 2k and k, and their product with s is 36k⁴, the square of 6k². For k = 3 the
    // sides are 9, 12 and 15, and √(18 × 9 × 6 × 3) = √2916 = 54. The other values are s (18), the
    // product of the two shorter sides (108) and the perimeter (36). Independently chosen sides
    // would rarely give a whole area.
    make(r) {
      const k = r(1, 9)
      const [a, b, c, s] = [3 * k, 4 * k, 5 * k, 6 * k]
      const root = `√(${s} × ${s - a} × ${s - b} × ${s - c}) = √${36 * k ** 4} = ${6 * k * k}`
      return num(
        [
          `एक त्रिभुज की भुजाएँ ${a} सेमी, ${b} सेमी और ${c} सेमी हैं। हीरोन के सूत्र से उसका क्षेत्रफल कितने सेमी² है?`,
          `The sides of a triangle are ${a} cm, ${b} cm and ${c} cm. By Heron's formula, what is its area in cm²?`,
        ],
        6 * k * k,
        [
          `s = (${a} + ${b} + ${c}) ÷ 2 = ${s}। क्षेत्रफल = ${root} सेमी²।`,
          `First s = (${a} + ${b} + ${c}) ÷ 2 = ${s}. The area = ${root} cm².`,
        ],
        [6 * k, 12 * k * k, 12 * k],
      )
    },
  },
  {
    id: 'g9-cone',
    name: ['शंकु का आयतन', 'volume of cone'],
    rule: 'V = πr²h/3',
    tip: [
      'शंकु का आयतन समान आधार और ऊँचाई वाले बेलन का एक तिहाई होता है।',
      'A cone fills one third of the cylinder with the same base and height.',
    ],
    // Making the height a multiple of 3 lets the division come out whole for every radius. With
    // radius 4 and height 9, k is 16 × 9 ÷ 3 = 48. The first other value, 144, is the cylinder
    // with the same base and height; 36 is radius times height, and 96 is twice the answer. The
    // factor π stays in the prompt so that the answer is an exact number.
    make(r) {
      const radius = r(2, 8)
      const height = 3 * r(2, 7)
      const volume = (radius * radius * height) / 3
      return num(
        [
          `एक शंकु की त्रिज्या ${radius} सेमी और ऊँचाई ${height} सेमी है। उसका आयतन kπ सेमी³ है। k का मान कितना है?`,
          `A cone has a radius of ${radius} cm and a height of ${height} cm. Its volume is kπ cm³. How much is k?`,
        ],
        volume,
        [
          `V = πr²h/3 = π × ${radius}² × ${height} ÷ 3 = π × ${radius * radius} × ${height} ÷ 3 = ${volume}π सेमी³। इसलिए k = ${volume}।`,
          `Its volume is V = πr²h/3 = π × ${radius}² × ${height} ÷ 3 = π × ${radius * radius} × ${height} ÷ 3 = ${volume}π cm³. So k = ${volume}.`,
        ],
        [3 * volume, radius * height, 2 * volume],
      )
    },
  },
  {
    id: 'g9-statistics',
    name: ['बारंबारता और कुल संख्या', 'Frequency and total number'],
    rule: ['कुल प्रेक्षण = Σf', 'Total Observations = Σf'],
    tip: ['हर बारंबारता अपने वर्ग के प्रेक्षणों की संख्या बताती है।', 'Each frequency counts the observations of its group.'],
    // All three frequencies are at least 2, so the two partial sums always fall short of the
    // total. For 5, 9 and 4 the answer is 18, while leaving out the last group gives 14, leaving
    // out the first gives 13, and the product of the outer two gives 20.
    make(r) {
      const a = r(2, 9)
      const b = r(4, 13)
      const c = r(2, 8)
      return num(
        [
          `दिन के तीन समय-अंतरालों में यात्रियों की बारंबारताएँ ${a}, ${b} और ${c} हैं। यात्रियों की कुल संख्या कितनी है?`,
          `The frequencies of passengers in three periods of the day are ${a}, ${b} and ${c}. How many passengers are there in all?`,
        ],
        a + b + c,
        [
          `तीनों समूहों के यात्री जोड़ें: ${a} + ${b} + ${c} = ${a + b + c}।`,
          `Add the passengers of the three groups: ${a} + ${b} + ${c} = ${a + b + c}.`,
        ],
        [a + b, b + c, a * c],
      )
    },
  },
]
