/*
 * Holds a fixed list of maths topics, each pairing bilingual text with a make function that
 * produces a question from random draws. In every text pair the Hindi string comes first and the
 * English second. A make call draws small numbers from r, computes the correct answer from them,
 * then passes the wording, the answer, a list of wrong-answer candidates and a worked explanation
 * to a question builder. The wording, answer and explanation share the same local values, so a
 * changed formula has to stay in step with all three. No state is kept between calls.
 */
import { pick } from '../../common/random'
import type { Topic } from '../../common/topic'
import { simplified } from '../numbers'
import { centimetres, degrees, parcels, percent, rupees, squareCm } from '../units'
import { fractionQuestion, numberQuestion } from './frame'

/**
 * Units are a last, optional argument to numberQuestion: topics whose answer is a bare number,
 * such as the sign and equation ones, leave it out. The draw ranges below do real work, because
 * they keep answers whole, positive or distinct from a particular wrong candidate, so check the
 * arithmetic before widening one.
 */
export const class7: readonly Topic[] = [
  {
    id: 'g7-signs',
    name: ['पूर्णांकों का गुणन', 'multiplication of integers'],
    rule: ['दो ऋणात्मक संख्याओं का गुणनफल धनात्मक होता है।', 'The product of two negative numbers is positive.'],
    tip: [
      'पहले उत्तर का चिह्न तय करें, फिर बिना चिह्न की संख्याओं का गुणा करें।',
      'Decide the sign first, then multiply the numbers without their signs.',
    ],
    // Both draws are positive and the minus signs exist only in the text, so the plain product is
    // already the answer. With 3 and 4 the answer is 12 and the candidates are −12 (sign error), 7
    // and −7 (adding instead of multiplying) and 13.
    make(r) {
      const a = r(2, 12)
      const b = r(2, 11)
      const product = a * b
      return numberQuestion(
        [`(−${a}) × (−${b}) का मान क्या है?`, `What is the value of (−${a}) × (−${b})?`],
        product,
        [-product, a + b, -(a + b), product + 1],
        [
          `दोनों संख्याएँ ऋणात्मक हैं, इसलिए उत्तर धनात्मक है: (−${a}) × (−${b}) = ${a} × ${b} = ${product}।`,
          `Both numbers are negative, so the answer is positive: (−${a}) × (−${b}) = ${a} × ${b} = ${product}.`,
        ],
      )
    },
  },
  {
    id: 'g7-rational',
    name: ['भिन्न से भाग', 'Dividing by a fraction'],
    rule: [
      'a/b ÷ c/d = a/b × d/c, जहाँ b, c और d शून्य नहीं हैं।',
      'a/b ÷ c/d = a/b × d/c, where b, c and d are different from zero.',
    ],
    tip: [
      'दूसरी भिन्न को उलटें, फिर अंश से अंश और हर से हर का गुणा करें।',
      'Invert the second fraction, then multiply numerator by numerator and denominator by denominator.',
    ],
    // Every draw starts at 1 or more, so no denominator is zero and the divisor m/e can be
    // inverted. The ranges of m and e do not overlap, which keeps m/e below 1 and the quotient
    // larger than n/d.
    make(r) {
      const n = r(1, 5)
      const d = r(3, 8)
      const m = r(1, 4)
      const e = r(5, 9)
      // This is the cross product for dividing by a fraction: 2/3 ÷ 4/5 gives over = 10 and under
      // = 12, which is 5/6 in lowest terms. The pair itself stays unreduced here.
      const [over, under] = [n * e, d * m]
      const product = `${n}/${d} × ${e}/${m} = ${simplified(over, under)}`
      // Fractions travel as numerator and denominator pairs. For 2/3 ÷ 4/5 the candidates are 8/15
      // (multiplied without inverting), 12/10 (the result upside down), 6/8 (tops and bottoms
      // added) and 11/12 (numerator off by one).
      return fractionQuestion(
        [
          `${n}/${d} ÷ ${m}/${e} का मान सरलतम रूप में क्या है?`,
          `What is the value of ${n}/${d} ÷ ${m}/${e} in its simplest form?`,
        ],
        [over, under],
        [
          [n * m, d * e],
          [under, over],
          [n + m, d + e],
          [over + 1, under],
        ],
        [`दूसरी भिन्न को उलटकर गुणा करें: ${product}।`, `Invert the second fraction and multiply: ${product}.`],
      )
    },
  },
  {
    id: 'g7-percent',
    name: ['प्रतिशत', 'percentage'],
    rule: ['p% का मतलब है 100 में से p भाग।', 'p% means p divided by 100.'],
    tip: ['कुल मात्रा को प्रतिशत से गुणा करें और 100 से भाग दें।', 'Multiply the total by the percentage and divide by 100.'],
    // A total that is a multiple of 20 times a share that is a multiple of 5 is divisible by 100,
    // so the parcel count is whole. For example, 15% of 140 is 2100 ÷ 100 = 21. A share outside
    // the multiples of 5 could produce a fraction of a parcel.
    make(r) {
      const share = pick(r, [5, 10, 15, 20, 25, 30, 40, 50, 75])
      const total = 20 * r(2, 11)
      // Shares stay below 100, so the complement total - small, offered as a wrong candidate, is
      // still positive: 140 − 21 = 119.
      const small = (total * share) / 100
      return numberQuestion(
        [
          `एक स्टेशन पर ${total} पार्सल हैं। उनमें से ${share}% छोटे हैं। छोटे पार्सल कितने हैं?`,
          `There are ${total} parcels at a station, and ${share}% of them are small. How many parcels are small?`,
        ],
        small,
        [total - small, share, small + 5, total],
        [
          `${total} का ${share}% = ${total} × ${share} ÷ 100 = ${small} पार्सल।`,
          `${share}% of ${total} is ${total} × ${share} ÷ 100 = ${small} parcels.`,
        ],
        parcels,
      )
    },
  },
  {
    id: 'g7-profit',
    name: ['लाभ प्रतिशत', 'profit percentage'],
    rule: [
      'लाभ % = (विक्रय मूल्य − क्रय मूल्य) ÷ क्रय मूल्य × 100',
      'Profit % = ( Selling Price − Purchasing Price ) ÷ Purchasing Price × 100',
    ],
    tip: ['पहले लाभ निकालें, फिर उसकी तुलना क्रय मूल्य से करें।', 'Find the profit first, then compare it with the cost price.'],
    // Works backwards: the percentage is drawn first and the selling price derived from it, so the
    // learner recovers a round figure. A cost of 400 at 15% gives a profit of 60 and a sale price
    // of 460, and the answer is 15.
    make(r) {
      // Multiples of 100 make the profit whole for any listed share. Starting at 200 also matters:
      // at a cost of 100 the profit in rupees would equal the percentage, and the first wrong
      // candidate would be correct.
      const cost = 100 * r(2, 10)
      const share = pick(r, [5, 10, 15, 20, 25, 30])
      const profit = (cost * share) / 100
      const sale = cost + profit
      return numberQuestion(
        [
          `एक दुकानदार ने एक बैग ₹${cost} में खरीदा और ₹${sale} में बेचा। उसे कितने प्रतिशत लाभ हुआ?`,
          `A shopkeeper bought a bag for ₹${cost} and sold it for ₹${sale}. What was the profit percentage?`,
        ],
        share,
        [profit, share + 5, 100 - share, 2 * share],
        [
          `लाभ ${sale} − ${cost} = ${profit} रुपये है। लाभ प्रतिशत ${profit} ÷ ${cost} × 100 = ${share} % है।`,
          `The profit is ${sale} − ${cost} = ${profit} rupees. The profit percentage is ${profit} ÷ ${cost} × 100 = ${share} %.`,
        ],
        percent,
      )
    },
  },
  {
    id: 'g7-interest',
    name: ['साधारण ब्याज', 'simple interest'],
    rule: ['ब्याज = मूलधन × वार्षिक दर × समय (वर्ष) ÷ 100', 'Interest = Principal × Annual Rate × Time (Years ) ÷ 100'],
    tip: ['साधारण ब्याज हर साल केवल मूलधन पर मिलता है।', 'Simple interest is earned each year on the principal only.'],
    // The principal is a multiple of 100, so a year's interest is whole. For 700 at 6% over 3
    // years, yearly is 42 and interest is 126. The candidates are 42 (one year only), 826
    // (principal included) and 168 (one year too many).
    make(r) {
      const principal = 100 * r(5, 24)
      const rate = r(3, 10)
      // At least two years are needed, since with one year the candidate yearly would equal the
      // answer.
      const years = r(2, 4)
      const yearly = (principal * rate) / 100
      const interest = yearly * years
      return numberQuestion(
        [
          `₹${principal} पर ${rate}% वार्षिक दर से ${years} साल का साधारण ब्याज कितना होगा?`,
          `How much simple interest does ₹${principal} earn in ${years} years at ${rate}% per year?`,
        ],
        interest,
        [yearly, principal + interest, yearly * (years + 1)],
        [
          `1 साल का ब्याज ${principal} × ${rate} ÷ 100 = ${yearly} रुपये है। इसलिए ${years} साल का ब्याज ${yearly} × ${years} = ${interest} रुपये होगा।`,
          `In 1 year it earns ${principal} × ${rate} ÷ 100 = ${yearly} rupees. So in ${years} years it earns ${yearly} × ${years} = ${interest} rupees.`,
        ],
        rupees,
      )
    },
  },
  {
    id: 'g7-equation',
    name: ['सरल समीकरण', 'simple equation'],
    rule: [
      'दोनों पक्षों में एक जैसी क्रिया करने पर दोनों बराबर रहते हैं।',
      'Equality is maintained by performing similar actions on both sides.',
    ],
    tip: [
      'पहले जोड़ी गई संख्या हटाएँ, फिर दोनों पक्षों को x के गुणांक से भाग दें।',
      'Remove the added number first, then divide both sides by the coefficient of x.',
    ],
    // The solution x is drawn first and the right-hand side built from it, which guarantees a
    // whole-number solution. With a = 3, b = 5 and x = 4 the equation is 3x + 5 = 17. Stopping
    // before the division gives the candidate 12, and a coefficient of at least 2 keeps that
    // different from x.
    make(r) {
      const a = r(2, 8)
      const b = r(2, 9)
      const x = r(2, 12)
      const total = a * x + b
      return numberQuestion(
        [`${a}x + ${b} = ${total} हो, तो x का मान क्या है?`, `If ${a}x + ${b} = ${total}, what is x?`],
        x,
        [a * x, x + b, x + a],
        [
          `दोनों पक्षों से ${b} घटाएँ: ${a}x = ${total} − ${b} = ${a * x}। अब ${a} से भाग दें: x = ${a * x} ÷ ${a} = ${x}।`,
          `Subtract ${b} from both sides: ${a}x = ${total} − ${b} = ${a * x}. Now divide by ${a}: x = ${a * x} ÷ ${a} = ${x}.`,
        ],
      )
    },
  },
  {
    id: 'g7-triangle',
    name: ['त्रिभुज के कोण', 'angles of triangle'],
    rule: ['त्रिभुज के तीनों अंतःकोणों का योग 180° होता है।', 'The sum of the three interior angles of a triangle is 180°.'],
    tip: ['दिए हुए दोनों कोण जोड़ें और योग को 180° में से घटाएँ।', 'Add the two known angles and subtract the sum from 180°.'],
    // Both angles are multiples of 5, so the third is too. They reach at most 75° and 85°, which
    // leaves at least 20° for the third; raising the upper bounds far enough would make it zero or
    // negative.
    make(r) {
      const a = 5 * r(6, 15)
      const b = 5 * r(7, 17)
      const third = 180 - a - b
      return numberQuestion(
        [
          `एक त्रिभुज के दो कोण ${a}° और ${b}° के हैं। तीसरा कोण कितने डिग्री का है?`,
          `Two angles of a triangle measure ${a}° and ${b}°. How many degrees is the third angle?`,
        ],
        third,
        [a + b, 180 - a, 180 - b, third + 5],
        [
          `दोनों कोणों का योग ${a}° + ${b}° = ${a + b}° है। इसलिए तीसरा कोण 180° − ${a + b}° = ${third}° का है।`,
          `The two angles add up to ${a}° + ${b}° = ${a + b}°. So the third angle is 180° − ${a + b}° = ${third}°.`,
        ],
        degrees,
      )
    },
  },
  {
    id: 'g7-para',
    name: ['समांतर चतुर्भुज', 'parallelogram'],
    rule: ['क्षेत्रफल = आधार × संगत लंबवत ऊँचाई', 'Area = Base × Corresponding perpendicular height'],
    tip: ['ऊँचाई आधार पर लंबवत नापी जाती है।', 'The height is measured at right angles to the base.'],
    // For base 8 and height 5 the area is 40. The candidates are 26 (twice the sum of the two
    // lengths), 13 (the lengths added once) and 45 (one extra row of the height).
    make(r) {
      const base = r(6, 16)
      const height = r(2, 7)
      const area = base * height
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
  },
  {
    id: 'g7-circle',
    name: ['वृत्त की परिधि', 'circumference of circle'],
    rule: ['परिधि = 2πr = πd', 'circumference = 2πr = πd'],
    tip: [
      'त्रिज्या r केंद्र से किनारे तक होती है। व्यास d उसका दोगुना होता है।',
      'The radius r runs from the centre to the edge. The diameter d is twice r.',
    ],
    // The radius is a multiple of 7 so that the 7 in 22/7 cancels and the circumference stays
    // whole.
    make(r) {
      const k = r(1, 10)
      const radius = 7 * k
      // Follows from 2 × 22/7 × 7k = 44k. With k = 3 the radius is 21 and the circumference 132.
      // Halving gives 66, still whole because 44k is even, and the other candidates are 264 and
      // the diameter, 42.
      const around = 44 * k
      return numberQuestion(
        [
          `एक पहिए की त्रिज्या ${radius} सेमी है। π = 22/7 लें। पहिए की परिधि कितनी है?`,
          `A wheel has a radius of ${radius} cm. Take π as 22/7. What is the circumference of the wheel?`,
        ],
        around,
        [around / 2, 2 * around, 2 * radius],
        [
          `परिधि 2πr = 2 × (22/7) × ${radius} = 2 × 22 × ${k} = ${around} सेमी है।`,
          `The circumference is 2πr = 2 × (22/7) × ${radius} = 2 × 22 × ${k} = ${around} cm.`,
        ],
        centimetres,
      )
    },
  },
  {
    id: 'g7-mean',
    name: ['अंकगणितीय माध्य', 'arithmetic mean'],
    rule: ['माध्य = सभी मानों का योग ÷ मानों की संख्या', 'Mean = Sum of all values ÷ Number of values'],
    tip: ['माध्य कुल मात्रा को बराबर-बराबर बाँटने पर मिलता है।', 'Think of the mean as sharing the total equally.'],
    // The mean is drawn first and the four values are placed around it, so no division is needed
    // to find the answer. The mean is at least 8 and far at most 7, which keeps every daily count
    // positive.
    make(r) {
      const mean = r(8, 20)
      const far = r(2, 7)
      const near = r(1, 5)
      // Each offset appears once added and once subtracted, so they cancel and the sum is exactly
      // 4 × mean. With mean 12, far 5 and near 2 the days are 17, 10, 7 and 14, totalling 48.
      // Changing one entry alone would break total and the explanation.
      const days = [mean + far, mean - near, mean - far, mean + near]
      const total = 4 * mean
      return numberQuestion(
        [
          `चार दिनों में क्रमशः ${days.join(', ')} पार्सल आए। प्रतिदिन आए पार्सलों का माध्य कितना है?`,
          `The numbers of parcels that arrived on four days were ${days.join(', ')}. What is the mean number of parcels per day?`,
        ],
        mean,
        [total, mean + far, mean - near],
        [
          `कुल ${days.join(' + ')} = ${total} पार्सल आए। इसलिए माध्य ${total} ÷ 4 = ${mean} पार्सल है।`,
          `The total is ${days.join(' + ')} = ${total} parcels. So the mean is ${total} ÷ 4 = ${mean} parcels.`,
        ],
        parcels,
      )
    },
  },
]
