import type { Pair } from '../../common/text'
import type { Topic } from '../../common/topic'
import { fraction } from '../numbers'
import { fromFour } from './extra'

const primes = [2, 3, 5, 7, 11, 13, 17, 19]
const numerals = ['XIV', 'XIX', 'XXIV', 'XXIX', 'XXXIV', 'XXXIX', 'XLIV', 'XLIX']

/** What a self-similar figure starts from, and how many smaller ones take the place of each piece. */
const fractals: readonly (readonly [shape: Pair, copies: number])[] = [
  [['त्रिभुज', 'triangle'], 3],
  [['रेखाखंड', 'line segment'], 4],
  [['वर्ग', 'square'], 8],
]

export const class8Extra: readonly Topic[] = [
  {
    id: 'n8-sqdiff',
    name: ['अगले वर्ग तक अंतर', 'The gap between consecutive squares'],
    rule: [
      '(n+1)² − n² = 2n+1। पहली n विषम संख्याओं का योग n² होता है।',
      '(n+1)² − n² = 2n+1. The sum of the first n odd numbers is n².',
    ],
    tip: [
      'बड़े वर्ग में जो नई पंक्ति और नया स्तंभ जुड़े, उनके खाने गिनें।',
      'Count the new row and the new column that the larger square adds.',
    ],
    make: fromFour(({ a }) => {
      const gap = 2 * a + 1
      return {
        q: [
          `${a}² से ${a + 1}² तक पहुँचने के लिए कितना जोड़ना होगा?`,
          `How much must be added to go from ${a}² to ${a + 1}²?`,
        ],
        answer: gap,
        why: [`2 × ${a} + 1 = ${gap}।`, `The gap is 2 × ${a} + 1 = ${gap}.`],
      }
    }),
  },
  {
    id: 'n8-primepower',
    name: ['वर्ग और घन की अभाज्य घातें', 'Prime powers of square and cube'],
    rule: [
      'पूर्ण वर्ग में हर अभाज्य गुणनखंड की घात सम होती है, पूर्ण घन में 3 की गुणज।',
      'In a perfect square every prime has an even exponent, in a perfect cube a multiple of 3.',
    ],
    tip: [
      'वर्ग के लिए बराबर अभाज्य गुणनखंडों के जोड़े बनाएँ, घन के लिए तीन-तीन के समूह।',
      'Group equal prime factors in pairs for squares and in threes for cubes.',
    ],
    make: fromFour(({ a, b, d }) => {
      const prime = primes[a - 2]
      const exponent = 3 * d + (b % 3)
      const missing = (3 - (exponent % 3)) % 3
      const answer = prime ** missing
      return {
        q: [
          `${prime} की घात ${exponent} को किस सबसे छोटे धनात्मक पूर्णांक से गुणा करें कि पूर्ण घन बन जाए?`,
          `What is the smallest positive integer that turns ${prime}^${exponent} into a perfect cube when it is multiplied by it?`,
        ],
        answer,
        why: [
          `घात ${exponent} में ${missing} जोड़ने पर वह 3 की गुणज ${exponent + missing} हो जाती है। इसलिए ${prime} की घात ${missing} से, यानी ${answer} से गुणा करें।`,
          `Adding ${missing} to the exponent ${exponent} makes it ${exponent + missing}, a multiple of 3. So multiply by ${prime}^${missing}, which is ${answer}.`,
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
      'A quotient cancels common factors. A power of a power repeats the whole group.',
    ],
    make: fromFour(({ a, b, c }) => {
      const exponent = a * b - c
      return {
        q: [
          `(2 की घात ${a}) की घात ${b} को 2 की घात ${c} से भाग दिया गया। 2 की घात अब कितनी है?`,
          `(2^${a})^${b} is divided by 2^${c}. What is the exponent of 2 in the result?`,
        ],
        answer: exponent,
        why: [
          `घातों का गुणा करें: ${a} × ${b} = ${a * b}। अब ${c} घटाएँ: ${a * b} − ${c} = ${exponent}।`,
          `Multiply the exponents: ${a} × ${b} = ${a * b}. Now subtract ${c}: ${a * b} − ${c} = ${exponent}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-zero-negative',
    name: ['शून्य और ऋणात्मक घात', 'zero and negative powers'],
    rule: ['a ≠ 0 हो, तो a⁰=1 और a⁻ⁿ=1/aⁿ।', 'a⁰=1 and a⁻ⁿ=1/aⁿ, a≠0.'],
    tip: ['घात 1 कम होने पर मान आधार से भाग हो जाता है।', 'Lowering the exponent by one divides the value by the base.'],
    make: fromFour(({ a, d }) => {
      const k = a ** d
      return {
        q: [`${a} की घात −${d} को 1/k के रूप में लिखें। k का मान क्या है?`, `Write ${a} to the power −${d} as 1/k. What is k?`],
        answer: k,
        why: [
          `ऋणात्मक घात से व्युत्क्रम मिलता है। k = ${a} की घात ${d}, यानी ${k}।`,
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
      'दशमलव बिंदु से पहले 0 के अलावा केवल एक अंक रखें और गिनें कि बिंदु कितने स्थान खिसका।',
      'Put one non-zero digit before the point and count how far the point moved.',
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
    tip: ['बाईं ओर हर स्थान का मान B गुना होता है।', 'Each place to the left is worth B times more.'],
    make: fromFour(({ b }) => {
      const base = b + 2
      const value = base * base + 2
      return {
        q: [
          `आधार ${base} में लिखी संख्या 102 का मान आधार 10 में कितना है?`,
          `The number 102 is written in base ${base}. What is it in base 10?`,
        ],
        answer: value,
        why: [
          `1 × ${base * base} + 0 × ${base} + 2 = ${value}।`,
          `It is 1 × ${base * base} + 0 × ${base} + 2 = ${value}.`,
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
      const units = a % 2 ? 9 : 4
      const tens = 10 * Math.floor(a / 2)
      const numeral = numerals[a - 2]
      return {
        q: [`रोमन अंक ${numeral} कौन-सी संख्या है?`, `Which decimal number does the Roman numeral ${numeral} represent?`],
        answer: tens + units,
        why: [
          `दहाई वाला भाग ${tens} और इकाई वाला भाग ${units} है। ${tens} + ${units} = ${tens + units}।`,
          `The tens part is ${tens} and the units are ${units}. Together they make ${tens} + ${units} = ${tens + units}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-angles4',
    name: ['चतुर्भुज के कोण', 'angles of quadrilateral'],
    rule: ['चारों अंतःकोणों का योग 360° होता है।', 'The sum of four interior angles is 360°.'],
    tip: ['एक विकर्ण चतुर्भुज को दो त्रिभुजों में बाँटता है।', 'A diagonal splits it into two triangles.'],
    make: fromFour(({ a, b }) => {
      const [second, third] = [50 + 5 * a, 60 + 5 * b]
      const known = 90 + second + third
      return {
        q: [
          `एक चतुर्भुज के कोण 90°, ${second}°, ${third}° और x° हैं। x का मान क्या है?`,
          `A quadrilateral has the angles 90°, ${second}°, ${third}° and x°. What is x?`,
        ],
        answer: 360 - known,
        why: [
          `90 + ${second} + ${third} = ${known}। x = 360 − ${known} = ${360 - known}।`,
          `90 + ${second} + ${third} = ${known}. So x = 360 − ${known} = ${360 - known}.`,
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
    tip: ['कटने पर विकर्ण के दोनों टुकड़े बराबर होते हैं।', 'The two pieces of a diagonal are equal.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `समांतर चतुर्भुज ABCD के विकर्ण O पर मिलते हैं। AO = ${a + b} सेमी है। AC कितने सेमी है?`,
        `The diagonals of parallelogram ABCD meet at O, and AO is ${a + b} cm. How many cm is AC?`,
      ],
      answer: 2 * (a + b),
      why: [
        `AO = OC होता है। AC = 2 × ${a + b} = ${2 * (a + b)} सेमी।`,
        `AO and OC are equal. So AC is 2 × ${a + b} = ${2 * (a + b)} cm.`,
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
    tip: ['बराबर भुजाएँ जोड़ों में गिनें।', 'Count the repeated sides in pairs.'],
    make: fromFour(({ a, b }) => {
      const [long, short] = [a + b, b]
      const around = 2 * long + 2 * short
      return {
        q: [
          `एक पतंग की भुजाएँ दो तरह की हैं: ${long} सेमी और ${short} सेमी। उसका परिमाप कितने सेमी है?`,
          `A kite has sides of two lengths, ${long} cm and ${short} cm. What is its perimeter in cm?`,
        ],
        answer: around,
        why: [
          `हर लंबाई की दो भुजाएँ हैं। 2 × ${long} + 2 × ${short} = ${around} सेमी।`,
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
      const middle = c + d
      return {
        q: [
          `तीन अंकों की संख्या ${d}□${c} को 11 से पूरा-पूरा भाग जाए, इसके लिए □ में कौन-सा अंक आएगा? उत्तर 0 से 9 तक का एक अंक है।`,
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
      '(n−1)+n+(n+1)=3n। d से m और n दोनों विभाज्य हों, तो उनका योग और अंतर भी विभाज्य होते हैं।',
      '(n−1)+n+(n+1)=3n. If d divides both m and n, it divides their sum and difference.',
    ],
    tip: [
      'बीच की संख्या से एक कम और एक ज़्यादा मिलकर बराबर हो जाते हैं।',
      'One less and one more than the middle number cancel each other.',
    ],
    make: fromFour(({ a, b }) => {
      const middle = a + b
      return {
        q: [
          `तीन क्रमागत पूर्णांकों का योग ${3 * middle} है। बीच का पूर्णांक कौन-सा है?`,
          `The sum of three consecutive integers is ${3 * middle}. What is the middle one?`,
        ],
        answer: middle,
        why: [
          `योग बीच की संख्या का 3 गुना है। ${3 * middle} ÷ 3 = ${middle}।`,
          `The sum is 3 times the middle number. So it is ${3 * middle} ÷ 3 = ${middle}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-product',
    name: ['वितरण से दो द्विपद', 'Expanding two binomials'],
    rule: ['(x+a)(x+b)=x²+(a+b)x+ab। (x−a)²=x²−2ax+a²।', '(x+a)(x+b)=x²+(a+b)x+ab. (x−a)²=x²−2ax+a².'],
    tip: ['हर पद का दूसरे कोष्ठक के हर पद से गुणा करें।', 'Multiply each term by each term of the other bracket.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `(x + ${a})(x + ${b}) का विस्तार करने पर x का गुणांक क्या होगा?`,
        `What is the coefficient of x in the expansion of (x + ${a})(x + ${b})?`,
      ],
      answer: a + b,
      why: [
        `${a}x और ${b}x को जोड़ें। ${a} + ${b} = ${a + b}।`,
        `The terms with x are ${a}x and ${b}x. Their coefficients make ${a} + ${b} = ${a + b}.`,
      ],
    })),
  },
  {
    id: 'n8-common',
    name: ['साझा गुणनखंड निकालना', 'finding common factors'],
    rule: ['ab+ac = a(b+c)। a(x−y)=ax−ay।', 'ab+ac = a(b+c). a(x−y)=ax−ay.'],
    tip: ['वितरण को उलटा करें और साझा गुणनखंड बाहर निकालें।', 'Reverse the expansion and take the common factor out.'],
    make: fromFour(({ a, b, c }) => ({
      q: [
        `${a * b}x + ${a * c} = ${a}(kx + ${c}) हो, तो k का मान क्या है?`,
        `If ${a * b}x + ${a * c} = ${a}(kx + ${c}), what is k?`,
      ],
      answer: b,
      why: [
        `x के गुणांक को ${a} से भाग दें: ${a * b} ÷ ${a} = ${b}।`,
        `Divide the coefficient of x by ${a}: ${a * b} ÷ ${a} = ${b}.`,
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
        `Which number belongs in place of □ in ${a} : ${b} = ${a * c} : □?`,
      ],
      answer: b * c,
      why: [
        `पहला पद ${c} गुना हुआ है। दूसरा पद: ${b} × ${c} = ${b * c}।`,
        `The first term became ${c} times as large. So the second is ${b} × ${c} = ${b * c}.`,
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
    tip: ['पहले कुल बराबर भाग गिनें।', 'First count the equal parts.'],
    make: fromFour(({ a, b, c }) => {
      const total = (a + b) * c
      return {
        q: [
          `${total} रुपये ${a} : ${b} के अनुपात में बाँटने हैं। पहले व्यक्ति को कितने रुपये मिलेंगे?`,
          `${total} rupees are shared in the ratio ${a} : ${b}. How many rupees is the first share?`,
        ],
        answer: a * c,
        why: [
          `एक भाग: ${total} ÷ ${a + b} = ${c} रुपये। पहला हिस्सा: ${a} × ${c} = ${a * c} रुपये।`,
          `One part is ${total} ÷ ${a + b} = ${c} rupees. The first share is ${a} × ${c} = ${a * c} rupees.`,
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
      const result = fraction(4 * a, b)
      return {
        q: [
          `${a} मीटर की लंबाई ${25 * b} सेमी की कितने गुना है? उत्तर सरलतम भिन्न में दें।`,
          `How many times as long as ${25 * b} cm is ${a} m? Give a fraction in lowest terms.`,
        ],
        answer: result,
        why: [
          `${a} मीटर = ${100 * a} सेमी। ${100 * a}/${25 * b} = ${result}।`,
          `${a} m = ${100 * a} cm. In lowest terms ${100 * a}/${25 * b} = ${result}.`,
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
      const [price, rise] = [100 * a, 5 * a * b]
      return {
        q: [
          `एक चीज़ का दाम ${price} रुपये से बढ़कर ${price + rise} रुपये हो गया। दाम कितने प्रतिशत बढ़ा?`,
          `A price rises from ${price} to ${price + rise} rupees. By how many percent does it rise?`,
        ],
        answer: 5 * b,
        why: [
          `बढ़ोतरी: ${price + rise} − ${price} = ${rise} रुपये। ${rise} ÷ ${price} × 100 = ${5 * b}।`,
          `The rise is ${price + rise} − ${price} = ${rise} rupees. In percent it is ${rise} ÷ ${price} × 100 = ${5 * b}.`,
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
      const [price, discount] = [100 * a, 5 * a * b]
      return {
        q: [
          `एक बैग का अंकित मूल्य ${price} रुपये है। उस पर ${5 * b}% छूट है। छूट के बाद बैग कितने रुपये का है?`,
          `A bag is marked at ${price} rupees and has a discount of ${5 * b}%. How many rupees does it cost after the discount?`,
        ],
        answer: price - discount,
        why: [
          `छूट: ${price} × ${5 * b} ÷ 100 = ${discount} रुपये। दाम: ${price} − ${discount} = ${price - discount} रुपये।`,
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
    tip: ['साधारण ब्याज हर साल मूलधन पर ही लगता है।', 'Simple interest is reckoned on the principal every year.'],
    make: fromFour(({ a, b, c }) => {
      const principal = 100 * a
      const interest = a * b * c
      return {
        q: [
          `${principal} रुपये पर ${b}% वार्षिक दर से ${c} साल का साधारण ब्याज कितने रुपये होगा?`,
          `How many rupees of simple interest do ${principal} rupees earn in ${c} years at ${b}% a year?`,
        ],
        answer: interest,
        why: [
          `${principal} × ${b} × ${c} ÷ 100 = ${interest} रुपये।`,
          `The interest is ${principal} × ${b} × ${c} ÷ 100 = ${interest} rupees.`,
        ],
      }
    }),
  },
  {
    id: 'n8-pythagoras',
    name: ['समकोण त्रिभुज', 'Right triangle'],
    rule: [
      'कर्ण c हो, तो a²+b²=c²। तीन भुजाओं में यह संबंध हो, तो c के सामने का कोण समकोण होता है।',
      'If the hypotenuse is c, then a²+b²=c². Three sides that satisfy this have a right angle opposite c.',
    ],
    tip: ['सबसे लंबी भुजा कर्ण होती है।', 'The longest side is the hypotenuse.'],
    make: fromFour(({ a }) => {
      const [first, second] = [3 * a, 4 * a]
      const squares = `${first * first} + ${second * second} = ${25 * a * a}`
      return {
        q: [
          `एक समकोण त्रिभुज की समकोण बनाने वाली भुजाएँ ${first} सेमी और ${second} सेमी हैं। उसका कर्ण कितने सेमी है?`,
          `A right triangle has legs of ${first} cm and ${second} cm. Find its hypotenuse in centimetres.`,
        ],
        answer: 5 * a,
        why: [
          `भुजाओं के वर्ग जोड़ें: ${squares}। कर्ण: √${25 * a * a} = ${5 * a} सेमी।`,
          `Add the squares of the legs: ${squares}. The hypotenuse is √${25 * a * a} = ${5 * a} cm.`,
        ],
      }
    }),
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
      const area = 2 * a * a
      return {
        q: [
          `एक वर्ग की भुजा ${a} सेमी है। उसके विकर्ण को भुजा मानकर एक नया वर्ग बनाया गया। नए वर्ग का क्षेत्रफल कितने वर्ग सेमी है?`,
          `A square has sides of ${a} cm. A new square is drawn on its diagonal. What is the area of the new square in square cm?`,
        ],
        answer: area,
        why: [
          `विकर्ण का वर्ग: ${a} × ${a} + ${a} × ${a} = ${area} वर्ग सेमी।`,
          `The square of the diagonal is ${a} × ${a} + ${a} × ${a} = ${area} square cm.`,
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
      const real = 100 * a * b
      return {
        q: [
          `एक नक्शे का पैमाना 1 : ${100 * b} है। उस पर दूरी ${a} सेमी है। असली दूरी कितने मीटर है?`,
          `A map has the scale 1 : ${100 * b}. A distance on it is ${a} cm. How many metres is the real distance?`,
        ],
        answer: a * b,
        why: [
          `${a} × ${100 * b} = ${real} सेमी। ${real} ÷ 100 = ${a * b} मीटर।`,
          `It is ${a} × ${100 * b} = ${real} cm. In metres that is ${real} ÷ 100 = ${a * b}.`,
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
      const [chose, children] = [a * b, 12 * b]
      return {
        q: [
          `${children} बच्चों में से ${chose} ने एक खेल चुना। वृत्त आलेख में उस खेल के त्रिज्यखंड का कोण कितने डिग्री होगा?`,
          `${chose} of ${children} children chose a game. How many degrees is the sector of this game in a pie chart?`,
        ],
        answer: 30 * a,
        why: [
          `${chose} ÷ ${children} × 360 = ${30 * a}।`,
          `The sector has ${chose} ÷ ${children} × 360 = ${30 * a} degrees.`,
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
      const parts = a + b + c
      return {
        q: [
          `${parts * d} ग्राम मिश्रण में तीन चीज़ें ${a} : ${b} : ${c} के अनुपात में हैं। तीसरी चीज़ कितने ग्राम है?`,
          `A mixture of ${parts * d} grams has three ingredients in the ratio ${a} : ${b} : ${c}. How many grams of the third are there?`,
        ],
        answer: c * d,
        why: [
          `एक भाग: ${parts * d} ÷ ${parts} = ${d} ग्राम। तीसरी चीज़: ${c} × ${d} = ${c * d} ग्राम।`,
          `One part is ${parts * d} ÷ ${parts} = ${d} grams. The third ingredient is ${c} × ${d} = ${c * d} grams.`,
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
    tip: ['हर चरण में संख्या उतने ही गुना बढ़ती है।', 'The count changes by the same factor at every stage.'],
    make: fromFour(({ a, d }) => {
      const [[hi, en], copies] = fractals[a % 3]
      const pieces = copies ** d
      const product = `${Array(d).fill(copies).join(' × ')}${d > 1 ? ` = ${pieces}` : ''}`
      return {
        q: [
          `एक ${hi} से शुरू करें। हर चरण में हर टुकड़े की जगह ${copies} छोटे टुकड़े आते हैं। ${d} चरण के बाद कितने टुकड़े होंगे?`,
          `Start with one ${en}. At each stage replace each piece by ${copies} smaller pieces. How many pieces are there after ${d} stages?`,
        ],
        answer: pieces,
        why: [
          `हर चरण में संख्या ${copies} गुना होती है। कुल टुकड़े: ${product}।`,
          `Each stage makes the count ${copies} times as large. The number of pieces is ${product}.`,
        ],
      }
    }),
  },
  {
    id: 'n8-net',
    name: ['ठोस का जाल और दृश्य', 'Nets and views of solids'],
    rule: [
      'घन के जाल में 6 बराबर वर्ग होते हैं। घनाभ का ऊपर से दृश्य लंबाई × चौड़ाई का आयत है।',
      "A cube's net consists of 6 equal squares. The top view of a cuboid is a rectangle of length × width.",
    ],
    tip: ['ऊपर से देखने पर ऊँचाई नहीं दिखती।', 'The height is hidden when you look from above.'],
    make: fromFour(({ a, b, c }) => ({
      q: [
        `इकाई घनों से बना एक ठोस घनाभ ${a} घन लंबा, ${b} घन चौड़ा और ${c} घन ऊँचा है। ऊपर से कितने इकाई वर्ग दिखेंगे?`,
        `A solid cuboid of unit cubes is ${a} long, ${b} wide and ${c} high. How many unit squares are seen from above?`,
      ],
      answer: a * b,
      why: [
        `ऊपर के फलक पर ${a} × ${b} = ${a * b} इकाई वर्ग हैं।`,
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
      'माध्य से एक ओर के अंतर दूसरी ओर के अंतरों के बराबर होते हैं।',
      'Deviations on one side of the mean balance those on the other.',
    ],
    make: fromFour(({ a, b }) => {
      const mean = a + b
      const third = a + 2 * b
      return {
        q: [
          `तीन संख्याओं का माध्य ${mean} है। उनमें से दो ${a} और ${mean} हैं। तीसरी संख्या कौन-सी है?`,
          `The mean of three numbers is ${mean}. Two of them are ${a} and ${mean}. What is the third?`,
        ],
        answer: third,
        why: [
          `कुल योग: 3 × ${mean} = ${3 * mean}। ${3 * mean} − ${a} − ${mean} = ${third}।`,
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
    tip: ['दोनों बिंदुओं के समय और मान साथ-साथ पढ़ें।', 'Read the hours and the value of both points together.'],
    make: fromFour(({ a, b, c, d }) => {
      const rise = c * d
      return {
        q: [
          `एक रेखा आलेख में टंकी का जल-स्तर ${a} घंटे बाद ${b} सेमी और ${a + c} घंटे बाद ${b + rise} सेमी है। इस बीच वह औसतन हर घंटे कितने सेमी बढ़ा?`,
          `A line graph shows a water level of ${b} cm after ${a} hours and of ${b + rise} cm after ${a + c} hours. By how many cm per hour did it rise on average between them?`,
        ],
        answer: d,
        why: [
          `स्तर ${b + rise} − ${b} = ${rise} सेमी बढ़ा और ${a + c} − ${a} = ${c} घंटे लगे। ${rise} ÷ ${c} = ${d} सेमी प्रति घंटा।`,
          `The level rose by ${b + rise} − ${b} = ${rise} cm. It took ${a + c} − ${a} = ${c} hours. That is ${rise} ÷ ${c} = ${d} cm per hour.`,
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
      const [left, right] = [a + b, b + c]
      return {
        q: [
          `संख्या पिरामिड में हर ईंट अपने नीचे की दो ईंटों का योग है। सबसे नीचे ${a}, ${b} और ${c} हैं। सबसे ऊपर कौन-सी संख्या है?`,
          `In a number pyramid each brick is the sum of the two below it. The bottom row is ${a}, ${b} and ${c}. What number is on top?`,
        ],
        answer: left + right,
        why: [
          `बीच की पंक्ति: ${a} + ${b} = ${left} और ${b} + ${c} = ${right}। सबसे ऊपर: ${left} + ${right} = ${left + right}।`,
          `The next row is ${a} + ${b} = ${left} and ${b} + ${c} = ${right}. The top is ${left} + ${right} = ${left + right}.`,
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
        `संख्या n हो, तो (n × ${a} + ${a * b}) ÷ ${a} = n + ${b}। n घटाने पर ${b} बचता है।`,
        `For the number n the steps give (n × ${a} + ${a * b}) ÷ ${a} = n + ${b}. Without n there is ${b} left.`,
      ],
    })),
  },
  {
    id: 'n8-areas',
    name: ['त्रिभुज और समांतर चतुर्भुज', 'triangle and parallelogram'],
    rule: [
      'त्रिभुज का क्षेत्रफल bh/2 और समांतर चतुर्भुज का bh होता है। बहुभुज को त्रिभुजों में बाँटकर उनके क्षेत्रफल जोड़ें।',
      'The area of a triangle is bh/2 and of a parallelogram bh. Split a polygon into triangles and add their areas.',
    ],
    tip: ['ऊँचाई आधार पर लंबवत नापें।', 'Measure the height perpendicular to the base.'],
    make: fromFour(({ a, b }) => {
      const [base, whole] = [2 * a, 2 * a * b]
      return {
        q: [
          `एक समांतर चतुर्भुज और एक त्रिभुज का आधार ${base} सेमी और ऊँचाई ${b} सेमी है। उनके क्षेत्रफलों का अंतर कितने वर्ग सेमी है?`,
          `A parallelogram and a triangle both have a base of ${base} cm and a height of ${b} cm. By how many square cm do their areas differ?`,
        ],
        answer: a * b,
        why: [
          `समांतर चतुर्भुज: ${base} × ${b} = ${whole} वर्ग सेमी। त्रिभुज: ${whole} ÷ 2 = ${a * b} वर्ग सेमी। अंतर: ${whole} − ${a * b} = ${a * b} वर्ग सेमी।`,
          `The parallelogram has ${base} × ${b} = ${whole} square cm. The triangle has ${whole} ÷ 2 = ${a * b}. The difference is ${whole} − ${a * b} = ${a * b} square cm.`,
        ],
      }
    }),
  },
  {
    id: 'n8-rhombus-area',
    name: ['समचतुर्भुज का क्षेत्रफल', 'area of rhombus'],
    rule: ['A = d₁d₂/2, जहाँ d₁ और d₂ उसके विकर्ण हैं।', 'A = d₁d₂/2, where d₁,d₂ are its diagonals.'],
    tip: ['लंबवत विकर्णों से चार समकोण त्रिभुज बनते हैं।', 'Perpendicular diagonals form four right triangles.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `एक समचतुर्भुज के विकर्ण ${2 * a} सेमी और ${b} सेमी हैं। उसका क्षेत्रफल कितने वर्ग सेमी है?`,
        `A rhombus has diagonals of ${2 * a} cm and ${b} cm. What is its area in square cm?`,
      ],
      answer: a * b,
      why: [`${2 * a} × ${b} ÷ 2 = ${a * b} वर्ग सेमी।`, `The area is ${2 * a} × ${b} ÷ 2 = ${a * b} square cm.`],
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
      'लंबाई की इकाई बदलने का असर लंबाई और चौड़ाई दोनों पर होता है।',
      'Changing the unit of length acts on both the length and the width.',
    ],
    make: fromFour(({ a, b }) => {
      const [field, crop] = [10000 * a, 1000 * b]
      return {
        q: [
          `एक खेत ${a} हेक्टेयर का है। उसके ${crop} वर्ग मीटर में फ़सल है। कितने वर्ग मीटर खाली हैं?`,
          `A field has ${a} hectares. A crop covers ${crop} square metres of it. How many square metres are left?`,
        ],
        answer: field - crop,
        why: [
          `${a} हेक्टेयर = ${field} वर्ग मीटर। ${field} − ${crop} = ${field - crop} वर्ग मीटर।`,
          `${a} hectares are ${field} square metres. There are ${field} − ${crop} = ${field - crop} square metres left.`,
        ],
      }
    }),
  },
]

export const class8Late: readonly Topic[] = [
  {
    id: 'n8-power-product',
    name: ['घात का गुणनफल और भागफल', 'product and quotient of powers'],
    rule: ['(ab)ⁿ=aⁿbⁿ और b≠0 हो, तो (a/b)ⁿ=aⁿ/bⁿ।', '(ab)ⁿ=aⁿbⁿ and (a/b)ⁿ=aⁿ/bⁿ, b≠0.'],
    tip: ['घात एक ही हो, तो गुणनखंडों को एक आधार में ला सकते हैं।', 'Factors with the same exponent can share one base.'],
    make: fromFour(({ a, b }) => ({
      q: [`${a}² × ${b}² = k² है और k धनात्मक है। k का मान क्या है?`, `${a}² × ${b}² = k², and k is positive. What is k?`],
      answer: a * b,
      why: [
        `दोनों की घात 2 है, इसलिए आधारों का गुणा करें: ${a} × ${b} = ${a * b}।`,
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
    make: fromFour(({ a }) => {
      const [first, second] = [3 * a, 4 * a]
      const squares = `${first * first} + ${second * second} = ${25 * a * a}`
      return {
        q: [
          `एक समचतुर्भुज के विकर्ण ${6 * a} सेमी और ${8 * a} सेमी हैं। उसकी एक भुजा कितने सेमी है?`,
          `A rhombus has diagonals of ${6 * a} cm and ${8 * a} cm. How many cm is one side?`,
        ],
        answer: 5 * a,
        why: [
          `आधे विकर्ण ${first} सेमी और ${second} सेमी हैं। उनके वर्ग जोड़ें: ${squares}। भुजा: √${25 * a * a} = ${5 * a} सेमी।`,
          `The half diagonals are ${first} cm and ${second} cm. Add their squares: ${squares}. The side is √${25 * a * a} = ${5 * a} cm.`,
        ],
      }
    }),
  },
  {
    id: 'n8-multiples',
    name: ['विभाज्यता और ल.स.प.', 'Divisibility and the LCM'],
    rule: [
      'a और b दोनों से विभाज्य संख्या उनके ल.स. से भी विभाज्य होती है।',
      'A number divisible by both a and b is also divisible by their LCM.',
    ],
    tip: [
      'ल.स. दोनों संख्याओं का गुणनफल तभी होता है, जब वे सह-अभाज्य हों।',
      'The LCM is the product of the two numbers only when they are coprime.',
    ],
    make: fromFour(({ a }) => ({
      q: [
        `वह सबसे छोटी धनात्मक संख्या कौन-सी है, जो ${2 * a} और ${3 * a} दोनों से विभाज्य है?`,
        `What is the smallest positive number that both ${2 * a} and ${3 * a} divide exactly?`,
      ],
      answer: 6 * a,
      why: [
        `दोनों का म.स. ${a} है। ल.स.: ${2 * a} × ${3 * a} ÷ ${a} = ${6 * a}।`,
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
      const [price, tax] = [100 * a, a * b]
      return {
        q: [
          `छूट के बाद एक चीज़ का दाम ${price} रुपये है। उस पर ${b}% कर लगता है। कुल कितने रुपये देने होंगे?`,
          `After the discount a thing costs ${price} rupees. A tax of ${b}% is added. How many rupees must be paid?`,
        ],
        answer: price + tax,
        why: [
          `कर: ${price} × ${b} ÷ 100 = ${tax} रुपये। कुल: ${price} + ${tax} = ${price + tax} रुपये।`,
          `The tax is ${price} × ${b} ÷ 100 = ${tax} rupees. In all ${price} + ${tax} = ${price + tax} rupees must be paid.`,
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
    tip: ['तुलना क्रय मूल्य से की जाती है।', 'The comparison is with the cost price.'],
    make: fromFour(({ a, b }) => {
      const [cost, loss] = [100 * a, 5 * a * b]
      return {
        q: [
          `एक चीज़ ${cost} रुपये में खरीदी और ${cost - loss} रुपये में बेची गई। कितने प्रतिशत हानि हुई?`,
          `A thing was bought for ${cost} rupees and sold for ${cost - loss} rupees. How many percent was the loss?`,
        ],
        answer: 5 * b,
        why: [
          `हानि: ${cost} − ${cost - loss} = ${loss} रुपये। ${loss} ÷ ${cost} × 100 = ${5 * b}।`,
          `The loss is ${cost} − ${cost - loss} = ${loss} rupees. In percent it is ${loss} ÷ ${cost} × 100 = ${5 * b}.`,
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
    make: fromFour(({ a }) => {
      const [across, up] = [3 * a, 4 * a]
      const squares = `${across * across} + ${up * up} = ${25 * a * a}`
      return {
        q: [
          `खुले हुए जाल पर दो बिंदु ${across} सेमी दाएँ-बाएँ और ${up} सेमी ऊपर-नीचे दूर हैं। उनके बीच की सीधी दूरी कितने सेमी है?`,
          `On an unfolded net two points lie ${across} cm apart sideways and ${up} cm apart upwards. How many cm is the straight distance between them?`,
        ],
        answer: 5 * a,
        why: [
          `दोनों दूरियों के वर्ग जोड़ें: ${squares}। सीधी दूरी: √${25 * a * a} = ${5 * a} सेमी।`,
          `Add the squares of the two distances: ${squares}. The straight distance is √${25 * a * a} = ${5 * a} cm.`,
        ],
      }
    }),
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
      const half = a * b
      return {
        q: [
          `दो धनात्मक संख्याओं का योग ${2 * half} है। उनका गुणनफल ज़्यादा से ज़्यादा कितना हो सकता है?`,
          `Two positive numbers add up to ${2 * half}. What is the greatest product that they can have?`,
        ],
        answer: half * half,
        why: [
          `दोनों संख्याएँ बराबर हों, तो हर एक ${half} है। गुणनफल: ${half} × ${half} = ${half * half}।`,
          `The product is greatest when both are ${half}. Then it is ${half} × ${half} = ${half * half}.`,
        ],
      }
    }),
  },
]
