/*
 * Builds a bank of maths topics in which each entry pairs fixed teaching text with a make function
 * that turns random draws into one worked question. The draws come through the r argument, and no
 * state is kept between calls. Each make chooses the answer, or small numbers that lead to it, and
 * computes the quantities shown in the question from those, so the arithmetic comes out whole. It
 * then hands the wording, the answer, a list of alternative results and a worked explanation to a
 * builder from frame. Numeric answers go to numberQuestion, with a unit where one applies, and the
 * probability topic goes to fractionQuestion.
 */
import { pick } from '../../common/random'
import type { Topic } from '../../common/topic'
import { simplified } from '../numbers'
import { centimetres, cubicCm, metres, rupees, squareCm } from '../units'
import { fractionQuestion, numberQuestion } from './frame'

/**
 * Text comes in pairs with Hindi first and English second, and both halves interpolate the same
 * variables. A change to a formula or to the wording therefore has to be made in both halves, or
 * the two languages will describe different working.
 */
export const class8: readonly Topic[] = [
  {
    id: 'g8-exponents',
    name: ['घातों का नियम', 'law of powers'],
    rule: ['आधार बराबर हों, तो aᵐ × aⁿ = aᵐ⁺ⁿ', 'aᵐ × aⁿ = aᵐ⁺ⁿ for equal bases.'],
    tip: ['गिनें कि वही संख्या कुल कितनी बार गुणा हो रही है।', 'Count how many times the same number is multiplied.'],
    // The answer is the exponent alone, so the power itself is never evaluated and base affects
    // only the wording and one alternative. Base 3 with exponents 4 and 5 gives 9. The
    // alternatives are then 20 from multiplying the exponents, 1 from subtracting them, 3 from
    // answering with the base, and 10 from being one too high.
    make(r) {
      const base = r(2, 9)
      const m = r(2, 6)
      const n = r(2, 7)
      return numberQuestion(
        [
          `${base} की घात ${m} को ${base} की घात ${n} से गुणा किया गया। आधार ${base} ही रहे, तो नया घातांक क्या होगा?`,
          `${base} to the power ${m} is multiplied by ${base} to the power ${n}. If the base stays ${base}, what is the new exponent?`,
        ],
        m + n,
        [m * n, Math.abs(m - n), base, m + n + 1],
        [
          `दोनों आधार ${base} हैं, इसलिए घातांक जोड़ें: ${m} + ${n} = ${m + n}।`,
          `Both bases are ${base}, so add the exponents: ${m} + ${n} = ${m + n}.`,
        ],
      )
    },
  },
  {
    id: 'g8-square',
    name: ['वर्गमूल', 'square root'],
    rule: ['a ≥ 0 और a² = b हो, तो √b = a', 'If a ≥ 0 and a² = b, then √b = a'],
    tip: ['वर्ग के क्षेत्रफल का वर्गमूल उसकी भुजा की लंबाई है।', 'The side of a square is the square root of its area.'],
    // Drawing the side and squaring it guarantees a perfect square, so no root is ever computed or
    // rounded. Side 12 gives area 144 with alternatives 13, 11 and 24. The lower bound of 5 keeps
    // the three alternatives positive and different from each other and from the side.
    make(r) {
      const side = r(5, 22)
      const area = side * side
      return numberQuestion(
        [
          `एक वर्गाकार बगीचे का क्षेत्रफल ${area} वर्ग मीटर है। उसकी एक भुजा कितनी लंबी है?`,
          `A square garden has an area of ${area} square metres. How long is one side?`,
        ],
        side,
        [side + 1, side - 1, 2 * side],
        [
          `${area} का वर्गमूल ${side} है, क्योंकि ${side} × ${side} = ${area}। इसलिए भुजा ${side} मीटर लंबी है।`,
          `The square root of ${area} is ${side}, because ${side} × ${side} = ${area}. So the side is ${side} m long.`,
        ],
        metres,
      )
    },
  },
  {
    id: 'g8-cube',
    name: ['घनमूल', 'cube root'],
    rule: ['a³ = b हो, तो ∛b = a', 'If a³ = b, then ∛b = a'],
    tip: ['घन की लंबाई, चौड़ाई और ऊँचाई बराबर होती हैं।', 'A cube’s length, breadth and height are equal.'],
    // The edge is drawn first and cubed, which makes the cube root exact. Edge 6 gives volume 216,
    // and the alternatives are 36 (the area of a face), 7 and 5. Starting at 2 matters: an edge of
    // 1 would make edge * edge equal to the answer and edge - 1 equal to zero.
    make(r) {
      const edge = r(2, 12)
      const volume = edge ** 3
      return numberQuestion(
        [
          `एक घनाकार डिब्बे का आयतन ${volume} घन सेमी है। उसका एक किनारा कितने सेमी लंबा है?`,
          `A cubical box has a volume of ${volume} cubic cm. How many centimetres long is one edge?`,
        ],
        edge,
        [edge * edge, edge + 1, edge - 1],
        [
          `${volume} का घनमूल ${edge} है, क्योंकि ${edge} × ${edge} × ${edge} = ${volume}। इसलिए किनारा ${edge} सेमी लंबा है।`,
          `The cube root of ${volume} is ${edge}, because ${edge} × ${edge} × ${edge} = ${volume}. So the edge is ${edge} cm long.`,
        ],
        centimetres,
      )
    },
  },
  {
    id: 'g8-identity',
    name: ['योग का वर्ग', 'square of sum'],
    rule: ['(a + b)² = a² + 2ab + b²', '(a + b)² = a² + 2ab + b²'],
    tip: ['दो बराबर कोष्ठकों का गुणा करने पर ab दो बार आता है।', 'Multiplying the two equal brackets gives ab twice.'],
    // t is a multiple of ten and b a small digit, so the sum splits naturally into parts that are
    // easy to square. For 30 + 4, terms reads 900 + 240 + 16 = 1156. The alternatives are 916 when
    // the middle term is dropped, 1036 when it is counted once instead of twice, and 676 when the
    // parts are subtracted before squaring.
    make(r) {
      const t = 10 * r(1, 6)
      const b = r(1, 5)
      const value = (t + b) ** 2
      const terms = `${t * t} + ${2 * t * b} + ${b * b} = ${value}`
      return numberQuestion(
        [
          `(a + b)² की सर्वसमिका से (${t} + ${b})² का मान निकालें।`,
          `Use the identity for (a + b)² to find (${t} + ${b})².`,
        ],
        value,
        [t * t + b * b, t * t + t * b + b * b, (t - b) ** 2],
        [
          `सर्वसमिका से ${t}² + 2 × ${t} × ${b} + ${b}² मिलता है। तीनों पद जोड़ें: ${terms}।`,
          `The identity gives ${t}² + 2 × ${t} × ${b} + ${b}². Add the three terms: ${terms}.`,
        ],
      )
    },
  },
  {
    id: 'g8-factor',
    name: ['वर्गों का अंतर', 'difference of squares'],
    rule: ['(a + b)(a − b) = a² − b²', '(a + b)(a − b) = a² − b²'],
    tip: [
      'जो दो संख्याएँ किसी आसान संख्या से बराबर दूरी पर हों, उनका गुणा इस सर्वसमिका से जल्दी होता है।',
      'This identity quickly multiplies two numbers that are equally far from a convenient number.',
    ],
    // The factors are placed b above and b below a round number, so their product is a² − b². With
    // a = 50 and b = 3 the question asks for 53 × 47, and the answer is 2500 − 9 = 2491. Since a
    // starts at 20 and b stops at 7, the smaller factor stays positive. The question shows only
    // the two factors, and the explanation reveals how they split into a and b.
    make(r) {
      const a = 10 * r(2, 10)
      const b = r(1, 7)
      const product = a * a - b * b
      const [more, less] = [a + b, a - b]
      return numberQuestion(
        [
          `a² − b² की सर्वसमिका से ${more} और ${less} का गुणनफल निकालें।`,
          `Use the identity for a² − b² to find the product of ${more} and ${less}.`,
        ],
        product,
        [a * a + b * b, (a - b) ** 2, a * a - 2 * b],
        [
          `${more} = ${a} + ${b} और ${less} = ${a} − ${b} है। इसलिए गुणनफल ${a}² − ${b}² = ${a * a} − ${b * b} = ${product} है।`,
          `Here ${more} = ${a} + ${b} and ${less} = ${a} − ${b}. So the product is ${a}² − ${b}² = ${a * a} − ${b * b} = ${product}.`,
        ],
      )
    },
  },
  {
    id: 'g8-linear',
    name: ['दोनों ओर चर', 'variables on both sides'],
    rule: [
      'ax + b = cx + d से (a − c)x = d − b मिलता है।',
      'From ax + b = cx + d, subtract cx and b to obtain (a−c)x = d−b.',
    ],
    tip: [
      'दोनों पक्षों में एक जैसी क्रिया करके x वाले पद एक ओर और संख्याएँ दूसरी ओर लाएँ।',
      'Do the same on both sides to bring the x terms to one side and the numbers to the other.',
    ],
    // The equation is built backwards from its solution x. Setting a to c + left leaves exactly
    // left as the coefficient after subtraction, and d = left * x + b makes both sides agree at x.
    // With c = 1, left = 3, x = 4 and b = 5 the equation is 4x + 5 = x + 17, which reduces to 3x =
    // 12. The variable term drops a coefficient of 1 so that it prints x rather than 1x; a is at
    // least 3 and needs no such case.
    make(r) {
      const c = r(1, 5)
      const left = r(2, 6)
      const x = r(2, 12)
      const b = r(1, 8)
      const a = c + left
      const d = left * x + b
      const term = c === 1 ? 'x' : `${c}x`
      return numberQuestion(
        [`${a}x + ${b} = ${term} + ${d} हो, तो x का मान क्या है?`, `If ${a}x + ${b} = ${term} + ${d}, what is x?`],
        x,
        [left * x, x + left, x + b, x - 1],
        [
          `दोनों पक्षों से ${term} और ${b} घटाएँ: ${left}x = ${d} − ${b} = ${left * x}। अब ${left} से भाग दें: x = ${left * x} ÷ ${left} = ${x}।`,
          `Subtract ${term} and ${b} from both sides: ${left}x = ${d} − ${b} = ${left * x}. Now divide by ${left}: x = ${left * x} ÷ ${left} = ${x}.`,
        ],
      )
    },
  },
  {
    id: 'g8-inverse',
    name: ['प्रतिलोम समानुपात', 'inverse proportion'],
    rule: [
      'काम उतना ही हो, तो मज़दूरों की संख्या × समय का मान नहीं बदलता।',
      'For a fixed job at equal, constant work rates, number of workers × time is constant.',
    ],
    tip: ['सब एक ही गति से काम करें, तो ज़्यादा मज़दूरों को कम समय लगता है।', 'At the same speed, more workers need less time.'],
    // One factor multiplies the workers and divides the days, so the total work stays fixed and
    // the answer is whole. With 3 workers, factor 2 and 4 days afterwards, the question starts
    // from 8 days: the work is 24 worker-days, and 6 workers take 24 ÷ 6 = 4. The alternatives
    // include 8, which ignores the extra workers, and 16, which scales the days up with them.
    make(r) {
      const workers = r(2, 8)
      const factor = r(2, 4)
      const after = r(2, 6)
      const before = after * factor
      const work = workers * before
      const more = workers * factor
      return numberQuestion(
        [
          `${workers} मज़दूर एक काम ${before} दिन में पूरा करते हैं। उसी गति से ${more} मज़दूर उसे कितने दिन में पूरा करेंगे?`,
          `${workers} workers finish a job in ${before} days. At the same rate, how many days do ${more} workers need?`,
        ],
        after,
        [before, before * factor, factor + after],
        [
          `1 मज़दूर को इस काम में ${workers} × ${before} = ${work} दिन लगेंगे। इसलिए ${more} मज़दूरों को ${work} ÷ ${more} = ${after} दिन लगेंगे।`,
          `For 1 worker the job would take ${workers} × ${before} = ${work} days. So ${more} workers need ${work} ÷ ${more} = ${after} days.`,
        ],
        ['दिन', 'days'],
      )
    },
  },
  {
    id: 'g8-trapezium',
    name: ['समलंब का क्षेत्रफल', 'area of trapezium'],
    rule: [
      'क्षेत्रफल = ½ × (समांतर भुजाओं का योग) × लंबवत ऊँचाई',
      'Area = ½ × ( Sum of parallel sides ) × Perpendicular height',
    ],
    tip: [
      'दोनों समांतर भुजाओं का औसत लें और उसे ऊँचाई से गुणा करें।',
      'Average the two parallel sides and multiply by the height.',
    ],
    // Both parallel sides are even, so their average is a whole number and the area has no half.
    // Sides 6 and 14 with height 5 give average 10 and area 50. The alternatives are 100 when the
    // halving is forgotten, and 30 or 70 when only one side is used. The ranges keep a below b, so
    // the average lies strictly between them and neither single-side result can equal the area.
    make(r) {
      const a = 2 * r(2, 5)
      const b = 2 * r(6, 10)
      const height = r(3, 9)
      const average = (a + b) / 2
      const area = average * height
      return numberQuestion(
        [
          `एक समलंब की समांतर भुजाएँ ${a} सेमी और ${b} सेमी हैं। उनके बीच की लंबवत दूरी ${height} सेमी है। समलंब का क्षेत्रफल कितना है?`,
          `The parallel sides of a trapezium are ${a} cm and ${b} cm. The perpendicular distance between them is ${height} cm. What is the area of the trapezium?`,
        ],
        area,
        [2 * area, a * height, b * height],
        [
          `समांतर भुजाओं का औसत (${a} + ${b}) ÷ 2 = ${average} सेमी है। इसलिए क्षेत्रफल ${average} × ${height} = ${area} वर्ग सेमी है।`,
          `The average of the parallel sides is (${a} + ${b}) ÷ 2 = ${average} cm. So the area is ${average} × ${height} = ${area} square cm.`,
        ],
        squareCm,
      )
    },
  },
  {
    id: 'g8-cylinder',
    name: ['बेलन का आयतन', 'volume of cylinder'],
    rule: ['आयतन = πr²h', 'Volume = πr²h'],
    tip: ['पहले आधार का क्षेत्रफल πr² निकालें, फिर ऊँचाई से गुणा करें।', 'Find the base area πr², then multiply by the height.'],
    // The radius is a multiple of 7 so that it cancels the denominator of 22/7, which is why the
    // base area is written as 22 * k * radius with no division. For k = 2 and height 5 the radius
    // is 14, the base 616 and the volume 3080. Changing the 7 or the 22 alone would break the
    // match with the stated value of π. The alternative 44 * k * height is the curved surface,
    // 2πrh.
    make(r) {
      const k = r(1, 3)
      const height = r(2, 12)
      const radius = 7 * k
      const base = 22 * k * radius
      const volume = base * height
      return numberQuestion(
        [
          `एक बेलन की त्रिज्या ${radius} सेमी और ऊँचाई ${height} सेमी है। π = 22/7 लें। उसका आयतन कितना है?`,
          `A cylinder has a radius of ${radius} cm and a height of ${height} cm. Take π as 22/7. What is its volume?`,
        ],
        volume,
        [base, 44 * k * height, 2 * volume],
        [
          `आधार का क्षेत्रफल (22/7) × ${radius} × ${radius} = ${base} वर्ग सेमी है। इसलिए आयतन ${base} × ${height} = ${volume} घन सेमी है।`,
          `The base area is (22/7) × ${radius} × ${radius} = ${base} square cm. So the volume is ${base} × ${height} = ${volume} cubic cm.`,
        ],
        cubicCm,
      )
    },
  },
  {
    id: 'g8-compound',
    name: ['चक्रवृद्धि ब्याज', 'compound interest'],
    rule: ['ब्याज हर साल जुड़े, तो मिश्रधन = P × (1 + R/100)ⁿ', 'Amount compounded annually = P × (1 + R/100)ⁿ'],
    tip: [
      'पहले साल का ब्याज मूलधन में जुड़ जाता है। दूसरे साल का ब्याज इस बड़ी रकम पर मिलता है।',
      'The first year’s interest joins the principal. The second year’s interest is on the larger sum.',
    ],
    // Interest is worked out year by year, the second year on the sum that already includes the
    // first. A principal that is a multiple of 400 and a rate that is a multiple of 5 keep both
    // interests in whole rupees, so changes to either set must preserve this. For 800 at 15% the
    // interests are 120 and 138, giving 1058. The alternatives are 920 after one year, 1040 with
    // simple interest, and 258 for the interest without the principal.
    make(r) {
      const principal = 400 * r(2, 12)
      const rate = pick(r, [5, 10, 15, 20, 25])
      const first = (principal * rate) / 100
      const one = principal + first
      const second = (one * rate) / 100
      const amount = one + second
      return numberQuestion(
        [
          `₹${principal} पर ${rate}% वार्षिक दर से चक्रवृद्धि ब्याज मिलता है, जो हर साल जुड़ता है। 2 साल बाद मूलधन सहित कुल कितने रुपये होंगे?`,
          `₹${principal} is invested at ${rate}% a year, compounded annually. What is the amount after 2 years, including the principal?`,
        ],
        amount,
        [one, principal + 2 * first, second + first],
        [
          `पहले साल का ब्याज ${principal} × ${rate} ÷ 100 = ${first} रुपये है। इसे जोड़ने पर ${principal} + ${first} = ${one} रुपये हुए। दूसरे साल का ब्याज ${one} × ${rate} ÷ 100 = ${second} रुपये है। इसलिए कुल ${one} + ${second} = ${amount} रुपये होंगे।`,
          `The interest for the first year is ${principal} × ${rate} ÷ 100 = ${first} rupees. Adding it gives ${principal} + ${first} = ${one} rupees. The interest for the second year is ${one} × ${rate} ÷ 100 = ${second} rupees. So the amount is ${one} + ${second} = ${amount} rupees.`,
        ],
        rupees,
      )
    },
  },
  {
    id: 'g8-probability',
    name: ['प्रायिकता', 'probability'],
    rule: [
      'प्रायिकता = अनुकूल परिणामों की संख्या ÷ कुल समसंभावित परिणामों की संख्या',
      'Probability = Number of favorable outcomes ÷ Total number of equally possible outcomes',
    ],
    tip: [
      'हर टिकट के निकलने की संभावना बराबर है। पूछे गए रंग के टिकटों की संख्या को कुल टिकटों की संख्या से भाग दें।',
      'Every ticket is equally likely. Divide the number of tickets of the colour asked for by the number of all tickets.',
    ],
    // Fractions travel as numerator and denominator pairs. The answer is passed as drawn, while
    // the result of simplified is used only in the explanation text. With 4 red and 6 blue tickets
    // the answer pair is 4 and 10. The alternatives are the chance of blue (6 and 10), red
    // compared with blue (4 and 6), a single ticket (1 and 10) and blue compared with red (6 and
    // 4). Neither count can be zero, so no denominator is zero.
    make(r) {
      const red = r(2, 7)
      const blue = r(3, 8)
      const total = red + blue
      const share = simplified(red, total)
      return fractionQuestion(
        [
          `एक थैले में ${red} लाल और ${blue} नीले टिकट हैं। बिना देखे एक टिकट निकाला जाता है। उसके लाल होने की प्रायिकता क्या है?`,
          `A bag holds ${red} red and ${blue} blue tickets. One ticket is drawn without looking. What is the probability that it is red?`,
        ],
        [red, total],
        [
          [blue, total],
          [red, blue],
          [1, total],
          [blue, red],
        ],
        [
          `कुल ${red} + ${blue} = ${total} टिकट हैं। उनमें से ${red} लाल हैं। इसलिए प्रायिकता ${share} है।`,
          `There are ${red} + ${blue} = ${total} tickets, and ${red} of them are red. So the probability is ${share}.`,
        ],
      )
    },
  },
]
