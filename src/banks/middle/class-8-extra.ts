/*
 * Holds two ordered lists of class 8 maths topics, each with a fixed name, rule and tip and a
 * function that builds a question. Text comes in pairs, Hindi first and English second, and both
 * halves must show the same numbers. Each make is a callback wrapped by fromFour; it takes what it
 * needs of the numbers a, b, c and d and returns the question, the answer and a worked
 * explanation. The callbacks keep no state and draw nothing at random, so equal inputs give equal
 * questions. Most pick the numbers so that the answer comes out whole by construction.
 */
import { counted, type Pair } from '../../common/text'
import type { Topic } from '../../common/topic'
import { fraction, primes, simplified } from '../numbers'
import { fromFour } from './four-numbers'

/**
 * The position in the list is the count of tens, so index 3 is XXX for 30 and index 4 is XL for
 * 40. The n8-roman topic reads it at half of a, rounded down. The last index is 4, so a may be at
 * most 9 there, and a larger range of a needs more entries here first.
 */
const romanTens = ['', 'X', 'XX', 'XXX', 'XL']

/** What a self-similar figure starts from, and how many smaller ones take the place of each piece. */
const fractals: readonly (readonly [shape: Pair, copies: number])[] = [
  [['त्रिभुज', 'triangle'], 3],
  [['रेखाखंड', 'line segment'], 4],
  [['वर्ग', 'square'], 8],
]

/** How the squares of 3a and 4a add up to that of 5a. */
const squares = (a: number) => `${9 * a * a} + ${16 * a * a} = ${25 * a * a}`

/** What the newer textbooks add to class 8. */
export const class8Extra: readonly Topic[] = [
  {
    id: 'n8-sqdiff',
    name: ['अगले वर्ग तक अंतर', 'The gap between consecutive squares'],
    rule: [
      '(n+1)² − n² = 2n+1। पहली n विषम संख्याओं का योग n² होता है।',
      '(n+1)² − n² = 2n+1. The sum of the first n odd numbers is n².',
    ],
    tip: [
      'बड़े वर्ग में जो नई पंक्ति और नया स्तंभ जुड़ते हैं, उनके खाने गिनें।',
      'Count the squares in the new row and the new column of the larger square.',
    ],
    make: fromFour(({ a }) => {
      // Expanding (a+1)² − a² cancels the a² and leaves 2a + 1, so neither square has to be
      // computed. With a = 3 the question goes from 3² to 4², and the gap is 7, which is 16 − 9.
      // The explanation spells out the same 2 × a + 1, so the formula there and this line must
      // change together.
      const gap = 2 * a + 1
      return {
        q: [
          `${a}² से ${a + 1}² तक पहुँचने के लिए कितना जोड़ना होगा?`,
          `How much must be added to go from ${a}² to ${a + 1}²?`,
        ],
        answer: gap,
        why: [
          `अंतर ${a + 1}² − ${a}² = 2 × ${a} + 1 = ${gap} है।`,
          `The difference is ${a + 1}² − ${a}² = 2 × ${a} + 1 = ${gap}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-primepower',
    name: ['वर्ग और घन की अभाज्य घातें', 'Prime powers of square and cube'],
    rule: [
      'पूर्ण वर्ग में हर अभाज्य गुणनखंड का घातांक सम होता है और पूर्ण घन में 3 का गुणज।',
      'In a perfect square every prime factor has an even exponent, and in a perfect cube a multiple of 3.',
    ],
    tip: [
      'वर्ग के लिए बराबर अभाज्य गुणनखंडों के जोड़े बनाएँ, घन के लिए तीन-तीन के समूह।',
      'Group equal prime factors in pairs for squares and in threes for cubes.',
    ],
    make: fromFour(({ a, b, d }) => {
      // The base is looked up by position, and the offset of 2 makes a = 2 pick the first entry of
      // primes. So a must be a whole number of at least 2, and primes must reach index a − 2 for
      // the largest a in use. Outside that range the lookup gives undefined, and both the question
      // text and the power below would be spoiled.
      const prime = primes[a - 2]
      // The part 3 × d is already a multiple of 3, so the remainder of the exponent on division by
      // 3 comes from b alone, while d just makes the power larger. With b = 4 and d = 2 the
      // exponent is 6 + 1 = 7. Through b all three remainders 0, 1 and 2 can occur.
      const exponent = 3 * d + (b % 3)
      // Counts how many more factors bring the exponent up to the next multiple of 3. The outer
      // remainder matters when the exponent is a multiple of 3 already: 3 − 0 would give 3, and
      // the second % 3 turns it into 0. An exponent of 7 gives 3 − 1 = 2, and 6 gives 0. Without
      // that step the result would still make a cube, but not with the smallest multiplier.
      const missing = (3 - (exponent % 3)) % 3
      // As missing is 0, 1 or 2, the answer is 1, the prime itself or its square. When the power
      // is a perfect cube to begin with, the answer is therefore 1, which still fits the question
      // because it asks for a positive integer. For the prime 5 with exponent 7, missing is 2 and
      // the answer is 25, since 5^9 is the cube of 5^3.
      const answer = prime ** missing
      return {
        q: [
          `वह सबसे छोटा धनात्मक पूर्णांक कौन-सा है, जिससे ${prime} की घात ${exponent} को गुणा करने पर पूर्ण घन मिलता है?`,
          `Find the smallest positive integer by which ${prime}^${exponent} must be multiplied so that the product is a perfect cube.`,
        ],
        answer,
        why: [
          `घातांक 3 का गुणज होना चाहिए: ${exponent} + ${missing} = ${exponent + missing}। इसलिए ${prime} की घात ${missing}, यानी ${answer} से गुणा करें।`,
          `The exponent must be a multiple of 3: ${exponent} + ${missing} = ${exponent + missing}. So multiply by ${prime}^${missing}, which is ${answer}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-quotient',
    name: ['घातों का भाग और घात की घात', 'Dividing powers and raising a power to a power'],
    rule: ['a ≠ 0 हो, तो aᵐ/aⁿ = aᵐ⁻ⁿ। साथ ही (aᵐ)ⁿ = aᵐⁿ।', 'aᵐ/aⁿ = aᵐ⁻ⁿ for a ≠ 0. Also, (aᵐ)ⁿ = aᵐⁿ.'],
    tip: [
      'भाग में समान गुणनखंड कट जाते हैं। घात की घात में पूरा समूह दोहराया जाता है।',
      'Common factors cancel in a quotient. A power of a power repeats the whole group.',
    ],
    make: fromFour(({ a, b, c }) => {
      // Raising a power to a power multiplies the exponents, and dividing subtracts them, in that
      // order. With a = 3, b = 4 and c = 5, (2^3)^4 is 2^12, and dividing by 2^5 leaves 2^7, so
      // the answer is 7. The answer is the exponent and not the value of the power. It stays
      // positive as long as c is less than a × b; equal values give 0.
      const exponent = a * b - c
      return {
        q: [
          `(2 की घात ${a}) की घात ${b} को 2 की घात ${c} से भाग दिया गया। भागफल में 2 का घातांक क्या है?`,
          `(2^${a})^${b} is divided by 2^${c}. What is the exponent of 2 in the result?`,
        ],
        answer: exponent,
        why: [
          `घातांकों का गुणा करें: ${a} × ${b} = ${a * b}। अब ${c} घटाएँ: ${a * b} − ${c} = ${exponent}।`,
          `Multiply the exponents: ${a} × ${b} = ${a * b}. Now subtract ${c}: ${a * b} − ${c} = ${exponent}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-zero-negative',
    name: ['शून्य और ऋणात्मक घात', 'zero and negative powers'],
    rule: ['a ≠ 0 हो, तो a⁰=1 और a⁻ⁿ=1/aⁿ।', 'a⁰=1 and a⁻ⁿ=1/aⁿ, a≠0.'],
    tip: [
      'घातांक 1 घटाने का मतलब है मान को आधार से भाग देना।',
      'Lowering the exponent by one divides the value by the base.',
    ],
    make: fromFour(({ a, d }) => {
      // The question already supplies the minus sign and the form 1/k, so the answer is the plain
      // positive power. With a = 3 and d = 2 it asks for 3 to the power −2, which is 1/9, and k is
      // 9. Here a is the base and d the exponent, so k grows quickly with d; a change in the range
      // of d affects the answer far more than one in a.
      const k = a ** d
      return {
        q: [`${a} की घात −${d} को 1/k के रूप में लिखें। k का मान क्या है?`, `Write ${a} to the power −${d} as 1/k. What is k?`],
        answer: k,
        why: [
          `ऋणात्मक घात से व्युत्क्रम मिलता है। इसलिए k का मान ${a} की घात ${d}, यानी ${k} है।`,
          `A negative power gives the reciprocal. So k is ${a} to the power ${d}, which is ${k}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-standards',
    name: ['मानक रूप', 'standard form'],
    rule: ['N = c × 10ᵐ, जहाँ 1 ≤ c < 10। (ab)ⁿ=aⁿbⁿ।', 'N = c × 10 ᵐ, where 1 ≤ c < 10 . (ab)ⁿ=aⁿbⁿ.'],
    tip: [
      'दशमलव बिंदु के बाईं ओर 1 से 9 तक का केवल एक अंक रखें और गिनें कि बिंदु कितने स्थान खिसका।',
      'Put one non-zero digit before the decimal point and count how many places the point moved.',
    ],
    make: fromFour(({ a, b }) => ({
      q: [
        `${a * 10 ** (b + 1)} को ${a} × (10 की घात k) के रूप में लिखें। k का मान क्या है?`,
        `Write ${a * 10 ** (b + 1)} in the form ${a} × 10^k. What is k?`,
      ],
      answer: b + 1,
      why: [
        `${a} के बाद ${b + 1} शून्य हैं। इसलिए k = ${b + 1}।`,
        `There are ${b + 1} zeros after the ${a}. So k = ${b + 1}.`,
      ],
    })),
  },
  {
    id: 'n8-numerals',
    name: ['अलग संख्या पद्धतियों में स्थान', 'Place value in different bases'],
    rule: [
      'आधार B में तीन स्थानों का मान xB²+yB+z होता है। हर अंक B से छोटा होता है।',
      'The value of three places in the base B is xB²+yB+z. Every digit is less than B.',
    ],
    tip: ['बाईं ओर के हर अगले स्थान का मान B गुना होता है।', 'Each place to the left is worth B times as much.'],
    make: fromFour(({ b }) => {
      // The numeral in the question is fixed as 102, and its largest digit is 2, so the base has
      // to be at least 3. Adding 2 to b ensures this for every b from 1 upwards. With b = 0 the
      // base would be 2, where the digit 2 doesn't exist.
      const base = b + 2
      // The digits 1, 0 and 2 stand for one base², no base and two ones, so the middle place adds
      // nothing and is left out of the sum. In base 5, which comes from b = 3, the value is 25 + 2
      // = 27. If the numeral in the question changes, this sum and the digits written out in both
      // explanations must change with it.
      const value = base * base + 2
      return {
        q: [
          `आधार ${base} में लिखी संख्या 102 का मान आधार 10 में कितना है?`,
          `The number 102 is written in base ${base}. What is it in base 10?`,
        ],
        answer: value,
        why: [
          `आधार ${base} में स्थानों के मान ${base * base}, ${base} और 1 हैं। इसलिए संख्या का मान 1 × ${base * base} + 0 × ${base} + 2 × 1 = ${value} है।`,
          `The places in base ${base} are worth ${base * base}, ${base} and 1. So the number is 1 × ${base * base} + 0 × ${base} + 2 × 1 = ${value}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-roman',
    name: ['योगात्मक और घटाव वाले अंक', 'Additive and subtractive Roman numerals'],
    rule: [
      'रोमन पद्धति में I=1, V=5, X=10, L=50, C=100। IV=4, IX=9।',
      'I=1, V=5, X=10, L=50, C=100 in Roman system. IV=4, IX=9.',
    ],
    tip: [
      'दहाई के चिह्नों का मान निकालें और उसमें बाकी इकाइयों का मान जोड़ें।',
      'Combine the tens symbols with the value of the remaining units.',
    ],
    make: fromFour(({ a }) => {
      // Half of a, rounded down, gives the number of tens, and whether a is odd chooses the units
      // below. Together they make each step of a raise the number by 5, since the result equals 5a
      // + 4 in both cases. So a = 6 gives 30 + 4 = 34 and a = 7 gives 30 + 9 = 39, and different
      // values of a never lead to the same numeral.
      const tens = 10 * Math.floor(a / 2)
      // Dividing by 10 turns the value back into the list index, so 30 reads index 3 and gives
      // XXX. The division is exact because tens is built as a multiple of 10. With a = 9 the index
      // is 4, the last one in the list, and the whole numeral is XLIX for 49.
      const tensPart = romanTens[tens / 10]
      // The value and its symbols are chosen as one pair, so the number in the answer can't drift
      // apart from the numeral in the question. Both choices are subtractive forms, 9 as IX for
      // odd a and 4 as IV for even a, which keeps every question on the rule that a smaller sign
      // before a larger one is taken away.
      const [units, unitsPart] = a % 2 ? [9, 'IX'] : [4, 'IV']
      return {
        q: [
          `रोमन अंकों में लिखी संख्या ${tensPart}${unitsPart} का मान क्या है?`,
          `Which decimal number does the Roman numeral ${tensPart}${unitsPart} represent?`,
        ],
        answer: tens + units,
        why: [
          `${tensPart} का मान ${tens} और ${unitsPart} का मान ${units} है। इसलिए संख्या ${tens} + ${units} = ${tens + units} है।`,
          `The tens part ${tensPart} is ${tens} and the units part ${unitsPart} is ${units}. So the number is ${tens} + ${units} = ${tens + units}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-angles4',
    name: ['चतुर्भुज के कोण', 'angles of quadrilateral'],
    rule: ['चतुर्भुज के चारों अंतःकोणों का योग 360° होता है।', 'The sum of four interior angles is 360°.'],
    tip: ['एक विकर्ण चतुर्भुज को दो त्रिभुजों में बाँटता है।', 'A diagonal splits a quadrilateral into two triangles.'],
    make: fromFour(({ a, b }) => {
      // The two angles grow in steps of 5° from 50° and 60°, and the third known angle is the
      // fixed right angle. With a = 3 and b = 4 they are 65° and 80°. Because the starting values
      // differ, the two angles can still come out equal, when a is 2 more than b, and the question
      // allows that.
      const [second, third] = [50 + 5 * a, 60 + 5 * b]
      // The sum equals 200 + 5 × (a + b), so the missing angle is 160 − 5 × (a + b) and is a
      // multiple of 5 for whole a and b. With a = 3 and b = 4 the known angles make 235 and x is
      // 125. For x to remain a positive angle, a + b has to stay below 32; wider ranges or larger
      // steps above must respect this.
      const known = 90 + second + third
      return {
        q: [
          `एक चतुर्भुज के कोण 90°, ${second}°, ${third}° और x° हैं। x का मान क्या है?`,
          `A quadrilateral has the angles 90°, ${second}°, ${third}° and x°. What is x?`,
        ],
        answer: 360 - known,
        why: [
          `दिए गए कोणों का योग 90 + ${second} + ${third} = ${known} है। चारों का योग 360 है, इसलिए x = 360 − ${known} = ${360 - known}।`,
          `The known angles add up to 90 + ${second} + ${third} = ${known}. All four make 360, so x = 360 − ${known} = ${360 - known}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-diagonals',
    name: ['विकर्णों के गुण', 'properties of diagonals'],
    rule: [
      'समांतर चतुर्भुज के विकर्ण एक-दूसरे को समद्विभाजित करते हैं। आयत में वे बराबर और समचतुर्भुज में लंबवत होते हैं।',
      'The diagonals of a parallelogram bisect each other. They are equal in a rectangle and perpendicular in a rhombus.',
    ],
    tip: ['विकर्ण के दोनों टुकड़े बराबर होते हैं।', 'The two pieces of a diagonal are equal.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `समांतर चतुर्भुज ABCD के विकर्ण O पर मिलते हैं। AO = ${a + b} सेमी है। AC कितने सेमी लंबा है?`,
        `The diagonals of parallelogram ABCD meet at O, and AO = ${a + b} cm. How many cm long is AC?`,
      ],
      answer: 2 * (a + b),
      why: [
        `विकर्ण एक-दूसरे को समद्विभाजित करते हैं, इसलिए OC = AO है। AC की लंबाई 2 × ${a + b} = ${2 * (a + b)} सेमी है।`,
        `The diagonals bisect each other, so OC = AO. The length of AC is 2 × ${a + b} = ${2 * (a + b)} cm.`,
      ],
    })),
  },
  {
    id: 'n8-kite',
    name: ['पतंग और समलंब', 'kite and trapezium'],
    rule: [
      'पतंग में पास-पास की बराबर भुजाओं के दो जोड़े होते हैं। समलंब में हर असमांतर भुजा पर बने दो कोणों का योग 180° होता है।',
      'A kite has two pairs of equal adjacent sides. In a trapezium the two angles along either non-parallel side add up to 180°.',
    ],
    tip: ['बराबर भुजाएँ जोड़ों में गिनें।', 'Count the equal sides in pairs.'],
    make: fromFour(({ a, b }) => {
      // The longer side is made by adding a to the shorter one, so for any positive a the two
      // lengths really differ, as the word unequal in the question requires. Using a and b
      // directly could give two equal numbers. With a = 3 and b = 4 the sides are 7 cm and 4 cm.
      const [long, short] = [a + b, b]
      // Each length occurs twice in a kite, so both are doubled before adding. Sides of 7 cm and 4
      // cm give 14 + 8 = 22 cm. The sum is written in the same form as in the explanation, which
      // lets a learner match the two terms to the two pairs of sides.
      const around = 2 * long + 2 * short
      return {
        q: [
          `एक पतंग की असमान भुजाएँ ${long} सेमी और ${short} सेमी हैं। उसका परिमाप कितने सेमी है?`,
          `The unequal sides of a kite are ${long} cm and ${short} cm long. What is its perimeter in cm?`,
        ],
        answer: around,
        why: [
          `हर लंबाई की दो भुजाएँ हैं। इसलिए परिमाप 2 × ${long} + 2 × ${short} = ${around} सेमी है।`,
          `There are two sides of each length. So the perimeter is 2 × ${long} + 2 × ${short} = ${around} cm.`,
        ],
      }
    }),
  },
  {
    id: 'n8-test11',
    name: ['11 की विभाज्यता', 'Divisibility of 11'],
    rule: [
      'एक-एक अंक छोड़कर बने दो योगों का अंतर 0 या 11 का गुणज हो, तो संख्या 11 से विभाज्य है।',
      'A number is divisible by 11 if the difference between its alternating digit sums is zero or a multiple of 11.',
    ],
    tip: ['दाईं ओर से अंकों के आगे बारी-बारी से + और − लगाएँ।', 'Give the digits plus and minus signs in turn from the right.'],
    make: fromFour(({ c, d }) => {
      // In the number with the digits d, middle and c, the alternating sum is c − middle + d, and
      // it is 0 when the middle digit equals c + d. With c = 4 and d = 3 the number is 374 = 11 ×
      // 34. The method needs c + d to be at most 9, as the result has to be one digit, and d to be
      // at least 1, so that the number has three digits. Within these limits no other digit works,
      // because two digits differ by less than 11.
      const middle = c + d
      return {
        q: [
          `तीन अंकों की संख्या ${d}□${c} में □ की जगह 0 से 9 तक का कौन-सा अंक रखें कि वह 11 से विभाज्य हो जाए?`,
          `Find a digit from 0 to 9 that makes the three-digit number ${d}□${c} divisible by 11.`,
        ],
        answer: middle,
        why: [
          `बाहर के अंकों का योग ${d} + ${c} = ${middle} है। बीच का अंक भी ${middle} हो, तो अंतर 0 होता है।`,
          `The outer digits add up to ${d} + ${c} = ${middle}. With ${middle} in the middle the difference is 0.`,
        ],
      }
    }),
  },
  {
    id: 'n8-consecutive',
    name: ['क्रमागत संख्याएँ और विभाज्यता', 'Consecutive numbers and divisibility'],
    rule: [
      '(n−1)+n+(n+1)=3n। m और n दोनों d से विभाज्य हों, तो उनका योग और अंतर भी d से विभाज्य होते हैं।',
      '(n−1)+n+(n+1)=3n. If d divides both m and n, it divides their sum and difference.',
    ],
    tip: [
      'पहली संख्या बीच वाली से 1 कम है और तीसरी 1 ज़्यादा, इसलिए जोड़ने पर यह अंतर कट जाता है।',
      'The first number is 1 less than the middle one and the third is 1 more, so these differences cancel.',
    ],
    make: fromFour(({ a, b }) => {
      // The middle number is chosen first and the question shows three times that value, so the
      // sum is always divisible by 3. With a = 3 and b = 4 the middle is 7, and the sum 6 + 7 + 8
      // = 21 is what the learner sees. The neighbours are never computed, as their −1 and +1
      // cancel.
      const middle = a + b
      return {
        q: [
          `तीन क्रमागत पूर्णांकों का योग ${3 * middle} है। बीच का पूर्णांक कौन-सा है?`,
          `The sum of three consecutive integers is ${3 * middle}. What is the middle one?`,
        ],
        answer: middle,
        why: [
          `योग बीच की संख्या का 3 गुना है। इसलिए बीच की संख्या ${3 * middle} ÷ 3 = ${middle} है।`,
          `The sum is 3 times the middle number. So the middle number is ${3 * middle} ÷ 3 = ${middle}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-product',
    name: ['वितरण से दो द्विपद', 'Expanding two binomials'],
    rule: ['(x+a)(x+b)=x²+(a+b)x+ab। (x−a)²=x²−2ax+a²।', '(x+a)(x+b)=x²+(a+b)x+ab. (x−a)²=x²−2ax+a².'],
    tip: ['एक कोष्ठक के हर पद को दूसरे कोष्ठक के हर पद से गुणा करें।', 'Multiply each term by each term of the other bracket.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `(x + ${a})(x + ${b}) का विस्तार करने पर x का गुणांक क्या होगा?`,
        `What is the coefficient of x in the expansion of (x + ${a})(x + ${b})?`,
      ],
      answer: a + b,
      why: [
        `x वाले पद ${a}x और ${b}x हैं। इसलिए x का गुणांक ${a} + ${b} = ${a + b} है।`,
        `The terms with x are ${a}x and ${b}x. So the coefficient of x is ${a} + ${b} = ${a + b}.`,
      ],
    })),
  },
  {
    id: 'n8-common',
    name: ['साझा गुणनखंड निकालना', 'finding common factors'],
    rule: ['ab+ac = a(b+c)। a(x−y)=ax−ay।', 'ab+ac = a(b+c). a(x−y)=ax−ay.'],
    tip: [
      'साझा गुणनखंड को कोष्ठक के बाहर लिखें। यह वितरण का उलटा है।',
      'Write the common factor outside the bracket. This is the reverse of expanding.',
    ],
    make: fromFour(({ a, b, c }) => ({
      q: [
        `${a * b}x + ${a * c} को ${a}(kx + ${c}) के रूप में लिखें। k का मान क्या है?`,
        `Write ${a * b}x + ${a * c} as ${a}(kx + ${c}). What is k?`,
      ],
      answer: b,
      why: [
        `x के गुणांक को ${a} से भाग दें: k = ${a * b} ÷ ${a} = ${b}।`,
        `Divide the coefficient of x by ${a}: k = ${a * b} ÷ ${a} = ${b}.`,
      ],
    })),
  },
  {
    id: 'n8-proportion',
    name: ['दो अनुपातों की समानता', 'equality of two ratios'],
    rule: [
      'b और d शून्य न हों, तो a:b = c:d ठीक तभी होता है, जब ad = bc हो।',
      'For nonzero b and d, a:b = c:d exactly when ad = bc.',
    ],
    tip: ['अनुपात के दोनों पदों को एक ही संख्या से गुणा करें।', 'Multiply both terms of a ratio by the same factor.'],
    make: fromFour(({ a, b, c }) => ({
      q: [
        `${a} : ${b} = ${a * c} : □ में □ की जगह कौन-सी संख्या आएगी?`,
        `Which number should replace □ in ${a} : ${b} = ${a * c} : □?`,
      ],
      answer: b * c,
      why: [
        `पहले पद को ${c} से गुणा किया गया है: ${a} × ${c} = ${a * c}। दूसरे पद को भी ${c} से गुणा करें: ${b} × ${c} = ${b * c}।`,
        `The first term is multiplied by ${c}: ${a} × ${c} = ${a * c}. Multiply the second term by ${c} too: ${b} × ${c} = ${b * c}.`,
      ],
    })),
  },
  {
    id: 'n8-split',
    name: ['अनुपात में बँटवारा', 'sharing in proportion'],
    rule: [
      'कुल मात्रा T को m:n में बाँटने पर भाग Tm/(m+n) और Tn/(m+n) होते हैं।',
      'Dividing the total T into m:n gives the parts Tm/(m+n), Tn/(m+n).',
    ],
    tip: ['पहले गिनें कि कुल कितने बराबर भाग हैं।', 'First count the equal parts.'],
    make: fromFour(({ a, b, c }) => {
      // The total is built from the size of one part, c, instead of being drawn freely, so it
      // always divides evenly into a + b parts. With a = 3, b = 4 and c = 5 there are 7 parts of 5
      // rupees, 35 rupees in all, and the first person gets 3 × 5 = 15. The ratio is shown as a :
      // b without reducing it, so 2 : 4 may appear, and the count of parts in the explanation
      // follows that form.
      const total = (a + b) * c
      return {
        q: [
          `${total} रुपये दो लोगों में ${a} : ${b} के अनुपात में बाँटने हैं। पहले व्यक्ति को कितने रुपये मिलेंगे?`,
          `Two people share ${total} rupees in the ratio ${a} : ${b}. How many rupees does the first person get?`,
        ],
        answer: a * c,
        why: [
          `कुल ${a} + ${b} = ${a + b} बराबर भाग हैं। एक भाग ${total} ÷ ${a + b} = ${c} रुपये का है। पहले व्यक्ति को ${a} × ${c} = ${a * c} रुपये मिलेंगे।`,
          `There are ${a} + ${b} = ${a + b} equal parts. One part is ${total} ÷ ${a + b} = ${c} rupees. The first person gets ${a} × ${c} = ${a * c} rupees.`,
        ],
      }
    }),
  },
  {
    id: 'n8-units',
    name: ['अनुपात में एक जैसी इकाइयाँ', 'Using matching units in ratios'],
    rule: [
      '1 मीटर = 100 सेमी, 1 किलोग्राम = 1000 ग्राम। दोनों मात्राएँ एक ही इकाई में हों, तभी अनुपात सरल करें।',
      '1 m = 100 cm , 1 kg = 1000 gram. Simplify the ratio only after having the same unit.',
    ],
    tip: ['पहले दोनों मात्राओं को एक ही इकाई में बदलें।', 'First convert both quantities to one unit.'],
    make: fromFour(({ a, b }) => {
      // The rope is 100a cm and the stick 25b cm, and dividing both by 25 leaves 4a over b. With a
      // = 3 and b = 5 that is 300/125 = 12/5. The numbers 4a and b may still share a factor, as
      // with a = 3 and b = 2, and this callback does no reducing of its own, so the lowest terms
      // asked for depend on fraction. A b of 0 would give a stick without length and a zero
      // denominator.
      const result = fraction(4 * a, b)
      return {
        q: [
          `एक रस्सी ${a} मीटर लंबी है और एक छड़ी ${25 * b} सेमी लंबी। रस्सी की लंबाई छड़ी की लंबाई की कितने गुना है? भिन्न को सरलतम रूप में लिखें।`,
          `A rope is ${a} m long and a stick is ${25 * b} cm long. How many times as long as the stick is the rope? Write the fraction in lowest terms.`,
        ],
        answer: result,
        why: [
          `${a} मीटर = ${100 * a} सेमी। इसलिए रस्सी की लंबाई छड़ी की ${100 * a}/${25 * b} = ${result} गुना है।`,
          `The rope is ${a} m = ${100 * a} cm long. So it is ${100 * a}/${25 * b} = ${result} times as long as the stick.`,
        ],
      }
    }),
  },
  {
    id: 'n8-percent',
    name: ['प्रतिशत और प्रतिशत परिवर्तन', 'Percentage and Percentage Change'],
    rule: [
      'प्रतिशत = भाग/कुल × 100। प्रतिशत परिवर्तन = परिवर्तन/शुरू का मान × 100।',
      'Percentage = Part/Total × 100 . Change % = Change/original value × 100.',
    ],
    tip: ['परिवर्तन की तुलना हमेशा शुरू के मान से करें।', 'Compare a change with the starting value.'],
    make: fromFour(({ a, b }) => {
      // The rise is 5b percent of the price: 100a × 5b ÷ 100 = 5ab. Starting from a multiple of
      // 100 keeps it a whole number of rupees, and a cancels when the percentage is taken, so the
      // answer depends on b alone. With a = 3 and b = 4 the price goes from 300 to 360, a rise of
      // 60 and so 20%. If the factor 5 changes here, the answer 5 * b and the explanations must
      // change too.
      const [price, rise] = [100 * a, 5 * a * b]
      return {
        q: [
          `एक चीज़ का दाम ${price} रुपये से बढ़कर ${price + rise} रुपये हो गया। दाम कितने प्रतिशत बढ़ा?`,
          `A price rises from ${price} rupees to ${price + rise} rupees. What is the percentage increase?`,
        ],
        answer: 5 * b,
        why: [
          `दाम ${price + rise} − ${price} = ${rise} रुपये बढ़ा। प्रतिशत में यह ${rise} ÷ ${price} × 100 = ${5 * b} है।`,
          `The price rises by ${price + rise} − ${price} = ${rise} rupees. As a percentage this is ${rise} ÷ ${price} × 100 = ${5 * b}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-trade',
    name: ['छूट, कर और लाभ', 'Discounts, tax and profit'],
    rule: [
      'छूट के बाद का दाम = अंकित मूल्य × (1−d/100)। कर सहित दाम = कर योग्य दाम × (1+t/100)। लाभ % = लाभ ÷ क्रय मूल्य × 100।',
      'Discounted price = marked price × (1−d/100). Price with tax = taxable price × (1+t/100). Profit % = profit ÷ cost price × 100.',
    ],
    tip: ['पहले छूट घटाएँ, फिर घटे हुए दाम पर कर लगाएँ।', 'Take the discount off first, then tax the reduced price.'],
    make: fromFour(({ a, b }) => {
      // The discount is 5b percent of the marked price, which comes to 5ab rupees with no
      // fraction. With a = 3 and b = 4, 20% of 300 is 60 and the bag costs 240. Unlike in the
      // n8-percent topic the answer here is the amount left and not the rate, so it depends on
      // both a and b. It stays above 0 while b is below 20, where the discount would reach 100%.
      const [price, discount] = [100 * a, 5 * a * b]
      return {
        q: [
          `एक बैग का अंकित मूल्य ${price} रुपये है। उस पर ${5 * b}% छूट है। छूट के बाद बैग कितने रुपये में मिलेगा?`,
          `The marked price of a bag is ${price} rupees. There is a discount of ${5 * b}%. How many rupees does the bag cost after the discount?`,
        ],
        answer: price - discount,
        why: [
          `छूट ${price} × ${5 * b} ÷ 100 = ${discount} रुपये है। इसलिए बैग ${price} − ${discount} = ${price - discount} रुपये में मिलेगा।`,
          `The discount is ${price} × ${5 * b} ÷ 100 = ${discount} rupees. So the bag costs ${price} − ${discount} = ${price - discount} rupees.`,
        ],
      }
    }),
  },
  {
    id: 'n8-simple',
    name: ['साधारण ब्याज', 'simple interest'],
    rule: [
      'I=PRT/100 और A=P+I। P मूलधन, R वार्षिक दर प्रतिशत में और T समय वर्षों में है।',
      'I=PRT/100 and A=P+I. P is the principal, R is the annual percentage rate and T is the time in years.',
    ],
    tip: ['साधारण ब्याज हर साल केवल मूलधन पर लगता है।', 'Simple interest is calculated on the principal alone every year.'],
    make: fromFour(({ a, b, c }) => {
      // Making the principal a multiple of 100 cancels the division by 100 in PRT/100. This is
      // what keeps the interest whole for any whole rate and number of years; a principal such as
      // 250 at 3% for one year would give 7.5.
      const principal = 100 * a
      // This is PRT/100 with P = 100a, R = b and T = c, after the hundreds cancel. With a = 3, b =
      // 4 and c = 5, 300 rupees at 4% for 5 years earn 60 rupees, the same as 300 × 4 × 5 ÷ 100.
      // The question asks for the interest alone, so the principal isn't added.
      const interest = a * b * c
      return {
        q: [
          `${principal} रुपये पर ${b}% वार्षिक दर से ${c} साल का साधारण ब्याज कितने रुपये होगा?`,
          `What is the simple interest in rupees on ${principal} rupees for ${c} years at ${b}% a year?`,
        ],
        answer: interest,
        why: [
          `ब्याज ${principal} × ${b} × ${c} ÷ 100 = ${interest} रुपये होगा।`,
          `The interest is ${principal} × ${b} × ${c} ÷ 100 = ${interest} rupees.`,
        ],
      }
    }),
  },
  {
    id: 'n8-pythagoras',
    name: ['समकोण त्रिभुज', 'Right triangle'],
    rule: [
      'कर्ण c हो, तो a²+b²=c²। तीन भुजाओं में यही संबंध हो, तो c के सामने का कोण समकोण होता है।',
      'If the hypotenuse is c, then a²+b²=c². If three sides satisfy this, the angle opposite c is a right angle.',
    ],
    tip: ['सबसे लंबी भुजा कर्ण होती है।', 'The longest side is the hypotenuse.'],
    make: fromFour(({ a }) => ({
      q: [
        `एक समकोण त्रिभुज की समकोण बनाने वाली भुजाएँ ${3 * a} सेमी और ${4 * a} सेमी हैं। उसका कर्ण कितने सेमी है?`,
        `A right triangle has legs of ${3 * a} cm and ${4 * a} cm. Find its hypotenuse in centimetres.`,
      ],
      answer: 5 * a,
      why: [
        `भुजाओं के वर्ग जोड़ें: ${squares(a)}। इसलिए कर्ण √${25 * a * a} = ${5 * a} सेमी है।`,
        `Add the squares of the legs: ${squares(a)}. So the hypotenuse is √${25 * a * a} = ${5 * a} cm.`,
      ],
    })),
  },
  {
    id: 'n8-diagonal',
    name: ['वर्ग का विकर्ण', 'diagonal of square'],
    rule: [
      's भुजा वाले वर्ग का विकर्ण s√2 होता है। विकर्ण पर बने वर्ग का क्षेत्रफल 2s² होता है।',
      'The diagonal of the square of side s is s√2. The square formed on the diagonal has the area 2s².',
    ],
    tip: [
      'विकर्ण वर्ग को दो बराबर समकोण त्रिभुजों में बाँटता है।',
      'The diagonal cuts the square into two equal right triangles.',
    ],
    make: fromFour(({ a }) => {
      // By the Pythagorean theorem the square of the diagonal is a² + a², and that square is
      // exactly the area asked for. No root is taken, so the answer stays whole although the
      // diagonal a√2 itself is irrational for whole a. With a = 3 the diagonal is 3√2 cm and the
      // new square covers 18 square cm, twice the original 9.
      const area = 2 * a * a
      return {
        q: [
          `एक वर्ग की भुजा ${a} सेमी है। उसके विकर्ण को भुजा मानकर एक नया वर्ग बनाया गया। नए वर्ग का क्षेत्रफल कितने वर्ग सेमी है?`,
          `A square has sides of ${a} cm. A new square is drawn on its diagonal. What is the area of the new square in square cm?`,
        ],
        answer: area,
        why: [
          `नए वर्ग का क्षेत्रफल विकर्ण² = ${a}² + ${a}² = ${a * a} + ${a * a} = ${area} वर्ग सेमी है।`,
          `The area of the new square is diagonal² = ${a}² + ${a}² = ${a * a} + ${a * a} = ${area} square cm.`,
        ],
      }
    }),
  },
  {
    id: 'n8-scale',
    name: ['नक्शे का पैमाना', 'map scale'],
    rule: [
      'नक्शे का पैमाना 1:k हो, तो असली लंबाई = नक्शे की लंबाई × k, दोनों एक ही इकाई में।',
      'At a map scale of 1:k, actual length = map length × k, using the same units.',
    ],
    tip: ['पहले दोनों लंबाइयों को एक ही इकाई में रखें।', 'First put both lengths in one unit.'],
    make: fromFour(({ a, b }) => {
      // This is the distance in centimetres, and it appears in the explanation as the step before
      // the change to metres. The factor 100 in the scale cancels the 100 cm in a metre, which
      // leaves a × b as the answer. With a = 3 and b = 4 the scale is 1 : 400, and 3 cm on the map
      // are 1200 cm or 12 m. A scale that isn't a multiple of 100 could leave a fraction of a
      // metre.
      const real = 100 * a * b
      return {
        q: [
          `एक नक्शे का पैमाना 1 : ${100 * b} है। उस पर दो जगहों के बीच की दूरी ${a} सेमी है। असली दूरी कितने मीटर है?`,
          `The scale of a map is 1 : ${100 * b}. Two places are ${a} cm apart on the map. How many metres apart are they in reality?`,
        ],
        answer: a * b,
        why: [
          `असली दूरी ${a} × ${100 * b} = ${real} सेमी है। मीटर में यह ${real} ÷ 100 = ${a * b} है।`,
          `The real distance is ${a} × ${100 * b} = ${real} cm. In metres this is ${real} ÷ 100 = ${a * b}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-pie',
    name: ['वृत्त आलेख', 'pie chart'],
    rule: ['त्रिज्यखंड का कोण = भाग ÷ कुल × 360°।', 'Sector angle = category count ÷ total count × 360°.'],
    tip: ['सभी त्रिज्यखंड मिलकर पूरे 360° बनाते हैं।', 'All sectors together make the full 360°.'],
    make: fromFour(({ a, b }) => {
      // Both counts share the factor b, so the share is a/12 and the angle is 360 × a/12 = 30a,
      // whatever b is. With a = 3 and b = 4, 12 of 48 children chose the game, a quarter of them,
      // and the sector has 90°. The 12 is tied to the 30 in the answer and to the 12 in the
      // explanation. For the group to fit among the children a may be at most 12, and b must not
      // be 0.
      const [chose, children] = [a * b, 12 * b]
      return {
        q: [
          `${children} बच्चों में से ${chose} ने एक खेल चुना। वृत्त आलेख में उस खेल के त्रिज्यखंड का कोण कितने डिग्री होगा?`,
          `Out of ${children} children, ${chose} chose one game. How many degrees is the angle of its sector in a pie chart?`,
        ],
        answer: 30 * a,
        why: [
          `इस खेल का भाग ${simplified(chose, children)} है। इसलिए कोण 360 × ${fraction(a, 12)} = ${30 * a} डिग्री होगा।`,
          `The share of this game is ${simplified(chose, children)}. So the angle is 360 × ${fraction(a, 12)} = ${30 * a} degrees.`,
        ],
      }
    }),
  },
  {
    id: 'n8-many-ratio',
    name: ['तीन भागों का अनुपात', 'ratio of three parts'],
    rule: ['p:q:r में पहला भाग = कुल × p/(p+q+r)।', 'First part in p:q:r = Total × p/(p+q+r) .'],
    tip: ['अनुपात के तीनों पद जोड़कर कुल भाग गिनें।', 'Add all three terms of the ratio to count the parts.'],
    make: fromFour(({ a, b, c, d }) => {
      // The ratio has three terms, so all of them go into the number of equal parts, even though
      // the question asks about the third ingredient alone. Leaving one out would make each part
      // too large in the explanation, where the total is divided by this number.
      const parts = a + b + c
      // Here d is the weight of one part in grams, which makes the total divisible by the number
      // of parts. With a = 3, b = 4, c = 5 and d = 2 there are 12 parts, 24 g in total, and the
      // third ingredient weighs 5 × 2 = 10 g. The three ingredients, 6 g, 8 g and 10 g, add up to
      // the total again.
      const total = parts * d
      return {
        q: [
          `${total} ग्राम मिश्रण में तीन चीज़ें ${a} : ${b} : ${c} के अनुपात में हैं। तीसरी चीज़ कितने ग्राम है?`,
          `A mixture of ${total} g has three ingredients in the ratio ${a} : ${b} : ${c}. How many grams of the third ingredient does it contain?`,
        ],
        answer: c * d,
        why: [
          `कुल ${a} + ${b} + ${c} = ${parts} बराबर भाग हैं। एक भाग ${total} ÷ ${parts} = ${d} ग्राम का है। तीसरी चीज़ ${c} × ${d} = ${c * d} ग्राम है।`,
          `There are ${a} + ${b} + ${c} = ${parts} equal parts. One part is ${total} ÷ ${parts} = ${d} g. The third ingredient is ${c} × ${d} = ${c * d} g.`,
        ],
      }
    }),
  },
  {
    id: 'n8-fractal',
    name: ['स्वसमान आकृति', 'self-similar shape'],
    rule: [
      'हर चरण में एक टुकड़े के k छोटे टुकड़े बनें, तो n चरणों के बाद kⁿ टुकड़े होते हैं।',
      'If one piece gives k smaller pieces at every stage, one starting piece gives kⁿ pieces after n stages.',
    ],
    tip: [
      'हर चरण में टुकड़ों की संख्या को उसी संख्या से गुणा करें।',
      'At every stage multiply the number of pieces by the same factor.',
    ],
    make: fromFour(({ a, d }) => {
      // The remainder of a on division by 3 picks the figure, so the 3 has to match the number of
      // entries in fractals. With a = 4 the index is 1, which is the line segment with 4 copies.
      // An entry added to the list would not be reached until this number is raised, and a shorter
      // list would make some lookups fail. The pattern takes the Hindi and English names apart, so
      // each goes into its own sentence.
      const [[hi, en], copies] = fractals[a % 3]
      // Every stage multiplies the count by the same factor, so d stages starting from a single
      // piece give copies to the power d. A line segment with 4 copies has 4, 16 and 64 pieces
      // after one, two and three stages. The count rises steeply for the square with its 8 copies:
      // 4 stages already give 4096.
      const pieces = copies ** d
      // Writes the power as a chain of products with one factor for each stage, to match the
      // instruction to multiply again and again. With 4 copies and d = 3 the text is 1 × 4 × 4 × 4
      // = 64. The leading 1 stands for the starting piece. As the text holds just digits and
      // signs, both languages use the same string. The repeat call needs a d that isn't negative,
      // or it throws a RangeError.
      const product = `1${` × ${copies}`.repeat(d)} = ${pieces}`
      return {
        q: [
          `एक ${hi} से शुरू करें। हर चरण में हर टुकड़े की जगह ${copies} छोटे टुकड़े आते हैं। ${counted(d, 'चरण', 'चरणों')} के बाद कितने टुकड़े होंगे?`,
          `Start with one ${en}. At each stage replace each piece by ${copies} smaller pieces. How many pieces are there after ${d} stages?`,
        ],
        answer: pieces,
        why: [
          `1 टुकड़े से शुरू करें और हर चरण में ${copies} से गुणा करें: ${product}।`,
          `Start with 1 piece and multiply by ${copies} at every stage: ${product}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-net',
    name: ['ठोस का जाल और दृश्य', 'Nets and views of solids'],
    rule: [
      'घन के जाल में 6 बराबर वर्ग होते हैं। ऊपर से घनाभ लंबाई × चौड़ाई वाले आयत जैसा दिखता है।',
      "A cube's net consists of 6 equal squares. The top view of a cuboid is a rectangle of length × width.",
    ],
    tip: ['ऊपर से देखने पर ऊँचाई नहीं दिखती।', 'The height is hidden when you look from above.'],
    make: fromFour(({ a, b, c }) => ({
      q: [
        `इकाई घनों से बना एक ठोस घनाभ ${a} घन लंबा, ${b} घन चौड़ा और ${c} घन ऊँचा है। ऊपर से कितने इकाई वर्ग दिखेंगे?`,
        `A solid cuboid made of unit cubes is ${a} cubes long, ${b} cubes wide and ${c} cubes high. How many unit squares are seen from above?`,
      ],
      answer: a * b,
      why: [
        `ऊपर के फलक पर ${a} × ${b} = ${a * b} इकाई वर्ग दिखेंगे।`,
        `The top face shows ${a} × ${b} = ${a * b} unit squares.`,
      ],
    })),
  },
  {
    id: 'n8-balance',
    name: ['माध्य का संतुलन', 'balance of means'],
    rule: [
      'माध्य μ हो, तो Σ(x−μ)=0। कुल योग = माध्य × प्रेक्षणों की संख्या।',
      'Σ(x−μ)=0 for mean μ. Grand Total = Mean × Number of observations.',
    ],
    tip: [
      'माध्य से एक ओर के अंतरों का योग दूसरी ओर के अंतरों के योग के बराबर होता है।',
      'The differences on one side of the mean balance those on the other.',
    ],
    make: fromFour(({ a, b }) => {
      // The mean also serves as the second of the three numbers, so the other two must lie equally
      // far from it on either side. The first number a is b below the mean, which leaves the third
      // b above it.
      const mean = a + b
      // The closed form of 3 × (a + b) − a − (a + b), the subtraction shown in the explanation.
      // With a = 3 and b = 4 the mean is 7 and the third number 11, and 3 + 7 + 11 = 21 = 3 × 7.
      // The two forms agree just as long as the known numbers are a and the mean, so changing
      // either one in the question means working this out again.
      const third = a + 2 * b
      return {
        q: [
          `तीन संख्याओं का माध्य ${mean} है। उनमें से दो संख्याएँ ${a} और ${mean} हैं। तीसरी संख्या कौन-सी है?`,
          `The mean of three numbers is ${mean}. Two of them are ${a} and ${mean}. What is the third number?`,
        ],
        answer: third,
        why: [
          `तीनों का योग 3 × ${mean} = ${3 * mean} है। इसलिए तीसरी संख्या ${3 * mean} − ${a} − ${mean} = ${third} है।`,
          `The total is 3 × ${mean} = ${3 * mean}. So the third number is ${3 * mean} − ${a} − ${mean} = ${third}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-line-chart',
    name: ['रेखा आलेख में परिवर्तन', 'change in line graph'],
    rule: [
      'दो समयों के बीच परिवर्तन की औसत दर = मान का परिवर्तन/समय का परिवर्तन।',
      'Average rate of change between two times = Change of value/change of time.',
    ],
    tip: ['दोनों बिंदुओं के समय और मान साथ-साथ पढ़ें।', 'Read the time and the value of each point together.'],
    make: fromFour(({ a, b, c, d }) => {
      // The rate d is chosen first, and the rise follows from it over c hours, so dividing the
      // rise by the time gives back a whole number. With a = 3, b = 4, c = 5 and d = 2 the level
      // goes from 4 cm after 3 hours to 14 cm after 8 hours, which is 10 cm in 5 hours. The
      // starting values a and b cancel and are there so that the learner has to take differences.
      // c must not be 0, or no time would pass between the readings.
      const rise = c * d
      return {
        q: [
          `एक रेखा आलेख में टंकी का जल-स्तर ${a} घंटे बाद ${b} सेमी और ${a + c} घंटे बाद ${b + rise} सेमी है। इस बीच जल-स्तर औसतन हर घंटे कितने सेमी बढ़ा?`,
          `On a line graph the water level in a tank is ${b} cm after ${a} hours and ${b + rise} cm after ${a + c} hours. By how many cm per hour does it rise on average?`,
        ],
        answer: d,
        why: [
          `जल-स्तर ${b + rise} − ${b} = ${rise} सेमी बढ़ा। इसमें ${a + c} − ${a} = ${c} घंटे लगे। इसलिए वह हर घंटे ${rise} ÷ ${c} = ${d} सेमी बढ़ा।`,
          `The level rises by ${b + rise} − ${b} = ${rise} cm. This takes ${a + c} − ${a} = ${c} hours. So it rises by ${rise} ÷ ${c} = ${d} cm per hour.`,
        ],
      }
    }),
  },
  {
    id: 'n8-pyramid',
    name: ['संख्या पिरामिड', 'number pyramid'],
    rule: [
      'हर ईंट अपने नीचे की दो ईंटों का योग हो और सबसे नीचे a, b, c हों, तो ऊपर a+2b+c आता है।',
      'If each brick is the sum of the two neighboring bricks below, a,b,c at the bottom gives the top a+2b+c.',
    ],
    tip: ['बीच की संख्या दो रास्तों से ऊपर पहुँचती है।', 'The middle number reaches the top by two paths.'],
    make: fromFour(({ a, b, c }) => {
      // These are the two bricks of the middle row, and b goes into both, which is why it counts
      // twice at the top. With a = 3, b = 4 and c = 5 they are 7 and 9, and the top brick is 16 =
      // 3 + 2 × 4 + 5. Keeping the two sums apart lets the explanation show the row that the
      // question leaves out.
      const [left, right] = [a + b, b + c]
      return {
        q: [
          `संख्या पिरामिड में हर ईंट अपने नीचे की दो ईंटों का योग है। सबसे नीचे की ईंटें ${a}, ${b} और ${c} हैं। सबसे ऊपर कौन-सी संख्या है?`,
          `In a number pyramid each brick is the sum of the two bricks below it. The bottom row is ${a}, ${b}, ${c}. Which number is at the top?`,
        ],
        answer: left + right,
        why: [
          `बीच की ईंटें ${a} + ${b} = ${left} और ${b} + ${c} = ${right} हैं। सबसे ऊपर की ईंट ${left} + ${right} = ${left + right} है।`,
          `The middle bricks are ${a} + ${b} = ${left} and ${b} + ${c} = ${right}. The top brick is ${left} + ${right} = ${left + right}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-trick',
    name: ['संख्या की चाल', 'number trick'],
    rule: [
      'शुरू की संख्या को n मानें और हर कदम को उसी क्रम में व्यंजक में लिखें।',
      'Call the starting number n and write each step as an expression, in the same order.',
    ],
    tip: [
      'शुरू की संख्या कट जाए, तो सबका उत्तर एक ही आता है।',
      'When the starting number cancels, everyone ends with the same value.',
    ],
    make: fromFour(({ a, b }) => ({
      q: [
        `मन में एक संख्या सोचें। उसे ${a} से गुणा करें, ${a * b} जोड़ें और ${a} से भाग दें। अब सोची हुई संख्या घटाएँ। क्या बचा?`,
        `Think of a number. Multiply it by ${a}, add ${a * b} and divide by ${a}. Then subtract the number you thought of. What do you get?`,
      ],
      answer: b,
      why: [
        `सोची हुई संख्या n हो, तो (n × ${a} + ${a * b}) ÷ ${a} = n + ${b}। n घटाने पर ${b} बचता है।`,
        `If the number is n, you get (n × ${a} + ${a * b}) ÷ ${a} = n + ${b}. Subtracting n leaves ${b}.`,
      ],
    })),
  },
  {
    id: 'n8-areas',
    name: ['त्रिभुज और समांतर चतुर्भुज', 'triangle and parallelogram'],
    rule: [
      'आधार b और ऊँचाई h हो, तो त्रिभुज का क्षेत्रफल bh/2 और समांतर चतुर्भुज का bh होता है। बहुभुज को त्रिभुजों में बाँटकर उनके क्षेत्रफल जोड़ें।',
      'For base b and height h, the area of a triangle is bh/2 and that of a parallelogram is bh. Split a polygon into triangles and add their areas.',
    ],
    tip: ['ऊँचाई आधार पर लंबवत नापें।', 'Measure the height perpendicular to the base.'],
    make: fromFour(({ a, b }) => {
      // The base is doubled so that half of the parallelogram's area is whole even when a and b
      // are both odd. With a = 3 and b = 5 the base is 6 cm, the parallelogram has 30 square cm
      // and the triangle 15. As the triangle is exactly half, the difference equals the triangle's
      // own area, and a × b serves for both in the explanation.
      const [base, whole] = [2 * a, 2 * a * b]
      return {
        q: [
          `एक समांतर चतुर्भुज और एक त्रिभुज, दोनों का आधार ${base} सेमी और ऊँचाई ${b} सेमी है। उनके क्षेत्रफलों का अंतर कितने वर्ग सेमी है?`,
          `A parallelogram and a triangle both have a base of ${base} cm and a height of ${b} cm. By how many square cm do their areas differ?`,
        ],
        answer: a * b,
        why: [
          `समांतर चतुर्भुज का क्षेत्रफल ${base} × ${b} = ${whole} वर्ग सेमी है। त्रिभुज का क्षेत्रफल इसका आधा है: ${whole} ÷ 2 = ${a * b} वर्ग सेमी। इसलिए अंतर ${whole} − ${a * b} = ${a * b} वर्ग सेमी है।`,
          `The area of the parallelogram is ${base} × ${b} = ${whole} square cm. The area of the triangle is half of that: ${whole} ÷ 2 = ${a * b} square cm. So the difference is ${whole} − ${a * b} = ${a * b} square cm.`,
        ],
      }
    }),
  },
  {
    id: 'n8-rhombus-area',
    name: ['समचतुर्भुज का क्षेत्रफल', 'area of rhombus'],
    rule: ['समचतुर्भुज का क्षेत्रफल A = d₁d₂/2, जहाँ d₁ और d₂ उसके विकर्ण हैं।', 'A = d₁d₂/2, where d₁,d₂ are its diagonals.'],
    tip: ['लंबवत विकर्णों से चार समकोण त्रिभुज बनते हैं।', 'Perpendicular diagonals form four right triangles.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `एक समचतुर्भुज के विकर्ण ${2 * a} सेमी और ${b} सेमी हैं। उसका क्षेत्रफल कितने वर्ग सेमी है?`,
        `A rhombus has diagonals of ${2 * a} cm and ${b} cm. What is its area in square cm?`,
      ],
      answer: a * b,
      why: [
        `क्षेत्रफल ${2 * a} × ${b} ÷ 2 = ${a * b} वर्ग सेमी है।`,
        `The area is ${2 * a} × ${b} ÷ 2 = ${a * b} square cm.`,
      ],
    })),
  },
  {
    id: 'n8-areaunits',
    name: ['क्षेत्रफल की इकाइयाँ', 'units of area'],
    rule: [
      '1 वर्ग मीटर = 10000 वर्ग सेमी। 1 हेक्टेयर = 10000 वर्ग मीटर। 1 वर्ग किमी = 10⁶ वर्ग मीटर।',
      '1 m ²=10,000 cm². 1 hectare =10,000 m². 1 km ²=10⁶ m².',
    ],
    tip: [
      'लंबाई और चौड़ाई दोनों की इकाई बदलती है: 1 मीटर = 100 सेमी, इसलिए 1 वर्ग मीटर = 100 × 100 वर्ग सेमी।',
      'The unit changes for both the length and the width: 1 m = 100 cm, so 1 square metre = 100 × 100 square cm.',
    ],
    make: fromFour(({ a, b }) => {
      // The field is turned from hectares into square metres at once, so that both areas share a
      // unit before they are subtracted. With a = 3 and b = 4 it has 30000 square metres, 4000 of
      // them under crops, and 26000 are left. The crops fit into the field as long as b is at most
      // 10 × a, which holds for every positive whole a when b is no more than 10.
      const [field, crop] = [10000 * a, 1000 * b]
      return {
        q: [
          `एक खेत ${a} हेक्टेयर का है। उसके ${crop} वर्ग मीटर में फ़सल है। बाकी कितने वर्ग मीटर खाली हैं?`,
          `A field covers ${a} hectares. Crops grow on ${crop} square metres of it. How many square metres are left empty?`,
        ],
        answer: field - crop,
        why: [
          `${a} हेक्टेयर = ${field} वर्ग मीटर। इसलिए ${field} − ${crop} = ${field - crop} वर्ग मीटर खाली हैं।`,
          `The field covers ${a} hectares = ${field} square metres. So ${field} − ${crop} = ${field - crop} square metres are left empty.`,
        ],
      }
    }),
  },
]

/** These joined last, behind the additions of all classes. */
export const class8Late: readonly Topic[] = [
  {
    id: 'n8-power-product',
    name: ['घात का गुणनफल और भागफल', 'product and quotient of powers'],
    rule: ['(ab)ⁿ=aⁿbⁿ और b≠0 हो, तो (a/b)ⁿ=aⁿ/bⁿ।', '(ab)ⁿ=aⁿbⁿ and (a/b)ⁿ=aⁿ/bⁿ, b≠0.'],
    tip: [
      'घातांक बराबर हों, तो आधारों का गुणा करें और घातांक वही रखें।',
      'When the exponents are equal, multiply the bases and keep the exponent.',
    ],
    make: fromFour(({ a, b }) => ({
      q: [
        `${a}² × ${b}² = k² हो और k धनात्मक हो, तो k का मान क्या है?`,
        `If ${a}² × ${b}² = k² and k is positive, what is k?`,
      ],
      answer: a * b,
      why: [
        `दोनों घातांक 2 हैं, इसलिए आधारों का गुणा करें: ${a} × ${b} = ${a * b}।`,
        `Both exponents are 2, so multiply the bases: ${a} × ${b} = ${a * b}.`,
      ],
    })),
  },
  {
    id: 'n8-rhombus',
    name: ['समचतुर्भुज में समकोण', 'right angle in rhombus'],
    rule: [
      'समचतुर्भुज के विकर्ण लंबवत होते हैं और एक-दूसरे को समद्विभाजित करते हैं। चारों भुजाएँ बराबर होती हैं।',
      'The diagonals of a rhombus are perpendicular and bisect each other. All four sides are equal.',
    ],
    tip: ['दो आधे विकर्ण और एक भुजा मिलकर समकोण त्रिभुज बनाते हैं।', 'Two half diagonals and a side form a right triangle.'],
    make: fromFour(({ a }) => ({
      q: [
        `एक समचतुर्भुज के विकर्ण ${6 * a} सेमी और ${8 * a} सेमी हैं। उसकी एक भुजा कितने सेमी लंबी है?`,
        `A rhombus has diagonals of ${6 * a} cm and ${8 * a} cm. How many cm long is one side?`,
      ],
      answer: 5 * a,
      why: [
        `आधे विकर्ण ${3 * a} सेमी और ${4 * a} सेमी हैं। उनके वर्ग जोड़ें: ${squares(a)}। इसलिए भुजा √${25 * a * a} = ${5 * a} सेमी लंबी है।`,
        `The half diagonals are ${3 * a} cm and ${4 * a} cm. Add their squares: ${squares(a)}. So the side is √${25 * a * a} = ${5 * a} cm long.`,
      ],
    })),
  },
  {
    id: 'n8-multiples',
    name: ['विभाज्यता और ल.स.प.', 'Divisibility and the LCM'],
    rule: [
      'a और b दोनों से विभाज्य संख्या उनके ल.स.प. से भी विभाज्य होती है।',
      'A number divisible by both a and b is also divisible by their LCM.',
    ],
    tip: [
      'ल.स.प. दोनों संख्याओं का गुणनफल तभी होता है, जब वे सह-अभाज्य हों।',
      'The LCM is the product of the two numbers only when they are coprime.',
    ],
    make: fromFour(({ a }) => ({
      q: [
        `वह सबसे छोटी धनात्मक संख्या कौन-सी है, जो ${2 * a} और ${3 * a} दोनों से विभाज्य है?`,
        `What is the smallest positive number that is divisible by both ${2 * a} and ${3 * a}?`,
      ],
      answer: 6 * a,
      why: [
        `दोनों का म.स.प. ${a} है। इसलिए ल.स.प. ${2 * a} × ${3 * a} ÷ ${a} = ${6 * a} है।`,
        `Their HCF is ${a}. So the LCM is ${2 * a} × ${3 * a} ÷ ${a} = ${6 * a}.`,
      ],
    })),
  },
  {
    id: 'n8-tax',
    name: ['प्रतिशत कर', 'percentage tax'],
    rule: [
      'कर = कर योग्य दाम × दर/100। कुल भुगतान = कर योग्य दाम + कर।',
      'Tax = Taxable Value × Rate /100 . Total Payable = Taxable Value + Taxes.',
    ],
    tip: ['कर छूट के बाद बचे दाम पर लगता है।', 'The tax falls on the price that is left after the discount.'],
    make: fromFour(({ a, b }) => {
      // The rate is b percent itself, without the factor 5 used for the rise and the discount in
      // the other percentage topics, so the tax on 100a rupees is a × b. With a = 3 and b = 4, 4%
      // of 300 is 12 and the shirt costs 312 in all. The price is stated as the one after the
      // discount, so no discount has to be worked out first.
      const [price, tax] = [100 * a, a * b]
      return {
        q: [
          `छूट के बाद एक कमीज़ का दाम ${price} रुपये है। उस पर ${b}% कर लगता है। कुल कितने रुपये देने होंगे?`,
          `After a discount, a shirt costs ${price} rupees. A tax of ${b}% is added. How many rupees must be paid in all?`,
        ],
        answer: price + tax,
        why: [
          `कर ${price} × ${b} ÷ 100 = ${tax} रुपये है। इसलिए कुल ${price} + ${tax} = ${price + tax} रुपये देने होंगे।`,
          `The tax is ${price} × ${b} ÷ 100 = ${tax} rupees. So ${price} + ${tax} = ${price + tax} rupees must be paid in all.`,
        ],
      }
    }),
  },
  {
    id: 'n8-profit',
    name: ['लाभ और हानि प्रतिशत', 'profit and loss percentage'],
    rule: [
      'लाभ %=100(SP−CP)/CP, हानि %=100(CP−SP)/CP। CP क्रय मूल्य और SP विक्रय मूल्य है।',
      'Profit %=100(SP−CP)/CP, Loss %=100(CP−SP)/CP.',
    ],
    tip: ['लाभ या हानि की तुलना क्रय मूल्य से करें।', 'Compare the profit or loss with the cost price.'],
    make: fromFour(({ a, b }) => {
      // The loss is set to 5b percent of the cost, and the question shows the selling price cost −
      // loss instead of the loss. With a = 3 and b = 4 the chair is bought for 300 and sold for
      // 240, a loss of 60 or 20%. The percentage must be taken of the cost: measured against the
      // selling price the same 60 would be 25%. The selling price stays positive while b is below
      // 20.
      const [cost, loss] = [100 * a, 5 * a * b]
      return {
        q: [
          `एक कुर्सी ${cost} रुपये में खरीदी और ${cost - loss} रुपये में बेची गई। कितने प्रतिशत हानि हुई?`,
          `A chair was bought for ${cost} rupees and sold for ${cost - loss} rupees. What was the loss percentage?`,
        ],
        answer: 5 * b,
        why: [
          `हानि ${cost} − ${cost - loss} = ${loss} रुपये है। प्रतिशत में यह ${loss} ÷ ${cost} × 100 = ${5 * b} है।`,
          `The loss is ${cost} − ${cost - loss} = ${loss} rupees. As a percentage this is ${loss} ÷ ${cost} × 100 = ${5 * b}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-netdistance',
    name: ['जाल पर सबसे छोटा रास्ता', 'shortest path on the net'],
    rule: [
      'पास-पास के दो फलक खोलकर एक तल में फैलाएँ, तो उन पर सबसे छोटा रास्ता सीधा रेखाखंड होता है।',
      'Unfold two adjacent faces into one plane. The straight segment is then the shortest path across them.',
    ],
    tip: [
      'घनाभ के अलग-अलग जालों पर दूरियाँ निकालें और सबसे छोटी लें।',
      'Compare the distances on different nets of the cuboid and take the least.',
    ],
    make: fromFour(({ a }) => ({
      q: [
        `एक डिब्बे के खुले जाल पर एक बिंदु दूसरे से ${3 * a} सेमी दाईं ओर और ${4 * a} सेमी ऊपर है। उनके बीच की सीधी दूरी कितने सेमी है?`,
        `On the unfolded net of a box, one point lies ${3 * a} cm to the right of another and ${4 * a} cm above it. How many cm is the straight distance between them?`,
      ],
      answer: 5 * a,
      why: [
        `दोनों दूरियों के वर्ग जोड़ें: ${squares(a)}। इसलिए सीधी दूरी √${25 * a * a} = ${5 * a} सेमी है।`,
        `Add the squares of the two distances: ${squares(a)}. So the straight distance is √${25 * a * a} = ${5 * a} cm.`,
      ],
    })),
  },
  {
    id: 'n8-largest',
    name: ['नियत योग पर बड़ा गुणनफल', 'Maximum product for a fixed sum'],
    rule: [
      'योग 2s ही रहे, तो (s−d)(s+d)=s²−d²। दोनों संख्याएँ पास आने पर गुणनफल बढ़ता है।',
      'For a fixed sum 2s, (s−d)(s+d)=s²−d². Bringing the two numbers closer increases their product.',
    ],
    tip: [
      'धनात्मक संख्याओं का योग वही रहे, तो बराबर संख्याओं का गुणनफल सबसे बड़ा होता है।',
      'For a fixed sum of positive numbers, equal numbers give the largest product.',
    ],
    make: fromFour(({ a, b }) => {
      // Half of the sum is fixed first and the question shows its double, so the sum is always
      // even and the best split is into two equal whole numbers. With a = 3 and b = 4 the sum is
      // 24 and the greatest product 12 × 12 = 144, while 11 × 13 gives 143. The d in the
      // explanation is a plain letter for the distance from the middle, not the fourth of the
      // input numbers, which this topic doesn't take.
      const half = a * b
      return {
        q: [
          `दो धनात्मक संख्याओं का योग ${2 * half} है। उनका गुणनफल ज़्यादा से ज़्यादा कितना हो सकता है?`,
          `Two positive numbers add up to ${2 * half}. What is the greatest product they can have?`,
        ],
        answer: half * half,
        why: [
          `संख्याओं को ${half} − d और ${half} + d लिखें। उनका गुणनफल ${half}² − d² है, इसलिए वह दोनों के बराबर होने पर सबसे बड़ा है: ${half} × ${half} = ${half * half}।`,
          `Write the numbers as ${half} − d and ${half} + d. Their product is ${half}² − d², so it is greatest when they are equal: ${half} × ${half} = ${half * half}.`,
        ],
      }
    }),
  },
]
