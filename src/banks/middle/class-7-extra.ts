/*
 * Works out class 7 questions in Hindi and English by plain formulas. Every make passes a callback
 * to fromFour; the callback reads up to four numbers, a to d, and returns the question pair q, the
 * answer and the explanation pair why. The callbacks draw nothing at random and keep no state, so
 * the same numbers give the same question. Many build the question backwards from the answer,
 * which keeps quotients, averages and halves whole. The formulas count on positive whole numbers,
 * and on values below ten wherever one is printed as a decimal digit. Two lists of the same shape
 * hold the topics.
 */
import type { Topic } from '../../common/topic'
import { fraction, simplified } from '../numbers'
import { fromFour } from './four-numbers'

/** What the newer textbooks add to class 7. */
export const class7Extra: readonly Topic[] = [
  {
    id: 'n7-large',
    name: ['लाख, करोड़ और मिलियन', 'lakh, crore and million'],
    rule: [
      '1 लाख = 10⁵, 1 करोड़ = 10⁷, 1 मिलियन = 10 लाख, 1 बिलियन = 100 करोड़।',
      '1 lakh = 10⁵, 1 crore = 10⁷, 1 million = 10 lakh , 1 billion = 100 crore.',
    ],
    tip: ['बड़ी इकाई को छोटी इकाई में बदलने के लिए गुणा करें।', 'Multiply when you change a larger unit into a smaller one.'],
    make: fromFour(({ a, b }) => {
      // One crore is 100 lakh, so the crore part is converted before the lakh part is added. The
      // answer counts lakh and is not the number written out in full: 3 crore 7 lakh gives 307.
      const lakh = 100 * a
      return {
        q: [`${a} करोड़ ${b} लाख में कुल कितने लाख हैं?`, `How many lakh are there in ${a} crore ${b} lakh?`],
        answer: lakh + b,
        why: [
          `1 करोड़ में 100 लाख होते हैं, इसलिए ${a} करोड़ = ${lakh} लाख। कुल ${lakh} + ${b} = ${lakh + b} लाख हैं।`,
          `There are 100 lakh in 1 crore, so ${a} crore = ${lakh} lakh. In all there are ${lakh} + ${b} = ${lakh + b} lakh.`,
        ],
      }
    }),
  },
  {
    id: 'n7-round',
    name: ['बड़े मान का अनुमान', 'large value estimate'],
    rule: [
      'जिस स्थान तक सन्निकटन करना है, उसके दाईं ओर का अंक 5 या उससे बड़ा हो, तो उस स्थान में 1 जोड़ें।',
      'Increase one if the digit to the right of the position to be rounded is 5 or higher.',
    ],
    tip: ['दाईं ओर के छोटे स्थानों पर 0 लिखें।', 'Fill the smaller places on the right with zeros.'],
    make: fromFour(({ a, b, c }) => {
      // a fills the lakh place, b the ten-thousands and c the hundreds. The explanation names b as
      // the ten-thousands digit, which holds while b is a single digit and 100c stays below 10000.
      // With 3, 6 and 4 the number is 360400.
      const number = 100000 * a + 10000 * b + 100 * c
      // Dividing by a lakh, rounding and multiplying back clears the lower places: 360400 becomes
      // 3.604, then 4, then 400000. Math.round takes an exact half upwards, which agrees with the
      // explanation's test of b < 5. The hundreds cannot tip the result, so b alone decides it.
      const lakh = 100000 * Math.round(number / 100000)
      return {
        q: [`${number} को निकटतम लाख तक सन्निकटित करें।`, `Round ${number} to the nearest lakh.`],
        answer: lakh,
        why: [
          `दस हज़ार के स्थान पर ${b} है, जो ${b < 5 ? '5 से छोटा' : '5 या उससे बड़ा'} है। इसलिए निकटतम लाख ${lakh} है।`,
          `The ten-thousands digit is ${b}, which is ${b < 5 ? 'less than 5' : '5 or more'}. So the nearest lakh is ${lakh}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-brackets',
    name: ['कोष्ठक और क्रियाक्रम', 'Brackets and the order of operations'],
    rule: [
      'पहले कोष्ठक, फिर गुणा या भाग, फिर जोड़ या घटाव। बराबर क्रम वाली क्रियाएँ बाएँ से दाएँ करें।',
      'Parentheses first, then multiplication or division, then addition or subtraction. Move from left to right with equal priority.',
    ],
    tip: [
      'भाग के बाद पूरा कोष्ठक हो, तो पहले कोष्ठक का मान निकालें।',
      'When a whole bracket follows a division, find its value first.',
    ],
    make: fromFour(({ a, b, c, d }) => {
      // The sum is kept by itself because it serves twice: as the divisor and as a factor of the
      // dividend.
      const bracket = a + b
      // The dividend is the bracket times c, so the division leaves c and the final step gives c ×
      // d. For 2, 3, 4 and 6 the text is 20 ÷ (2 + 3) × 6, which is 4 × 6 = 24. Multiplying 5 by 6
      // first would break the left-to-right rule and give 20 ÷ 30.
      const expression = `${bracket * c} ÷ (${a} + ${b}) × ${d}`
      return {
        q: [`${expression} का मान क्या है?`, `What is the value of ${expression}?`],
        answer: c * d,
        why: [
          `कोष्ठक का मान ${a} + ${b} = ${bracket} है। अब बाएँ से दाएँ चलें: ${bracket * c} ÷ ${bracket} = ${c} और ${c} × ${d} = ${c * d}।`,
          `The bracket is ${a} + ${b} = ${bracket}. Now work from left to right: ${bracket * c} ÷ ${bracket} = ${c} and ${c} × ${d} = ${c * d}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-property',
    name: ['वितरण और चिह्न', 'Distribution and signs'],
    rule: ['k(a+b)=ka+kb और x−(a−b)=x−a+b।', 'k(a+b)=ka+kb and x−(a−b)=x−a+b.'],
    tip: [
      'कोष्ठक के बाहर ऋण चिह्न हो, तो अंदर के हर पद का चिह्न बदल जाता है।',
      'A minus sign in front of a bracket changes the sign of every term inside.',
    ],
    make: fromFour(({ a, b, c }) => {
      // The first term in the bracket is printed as the finished sum b + c, so taking c away again
      // leaves b. With 4, 3 and 5 this reads 40 − (8 − 5).
      const expression = `${10 * a} − (${b + c} − ${c})`
      // The opened form must flip both signs, here 40 − 8 + 5 = 37. The result equals 10a − b,
      // which stays positive as long as b is below 10a.
      const opened = `${10 * a} − ${b + c} + ${c} = ${10 * a - b}`
      return {
        q: [`${expression} का मान क्या है?`, `What is the value of ${expression}?`],
        answer: 10 * a - b,
        why: [
          `कोष्ठक खोलें और अंदर के दोनों पदों के चिह्न बदलें: ${opened}।`,
          `Open the bracket and change the signs of both terms inside: ${opened}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-tenths',
    name: ['दशमलव का स्थानीय मान', 'decimal place value'],
    rule: ['1 = 10 दसवें भाग = 100 सौवें भाग = 1000 हज़ारवें भाग।', '1 = 10 tenths = 100 hundredths = 1,000 thousandths.'],
    tip: [
      'दशमलव बिंदु के दाईं ओर हर स्थान का मान पिछले स्थान का दसवाँ भाग होता है।',
      'Each place to the right of the decimal point is worth a tenth of the place before it.',
    ],
    make: fromFour(({ a, b, c }) => {
      // The decimal is joined from digits as text. It matches the place values used below only
      // while b and c are single digits.
      const length = `${a}.${b}${c}`
      // Counting in hundredths keeps the sum in whole numbers: 3.47 gives 300 + 40 + 7 = 347. The
      // answer repeats the same formula, so the two must change together.
      const sum = `${100 * a} + ${10 * b} + ${c} = ${100 * a + 10 * b + c}`
      return {
        q: [
          `${length} सेमी में एक सेमी के कितने सौवें भाग हैं?`,
          `How many hundredths of a centimetre are there in ${length} cm?`,
        ],
        answer: 100 * a + 10 * b + c,
        why: [
          `${a} पूरे सेमी में ${100 * a} और ${b} दसवें भागों में ${10 * b} सौवें भाग हैं। कुल ${sum} सौवें भाग हैं।`,
          `The ${a} whole centimetres are ${100 * a} hundredths, and the ${b} tenths are ${10 * b} hundredths. In all there are ${sum} hundredths.`,
        ],
      }
    }),
  },
  {
    id: 'n7-decimal-sum',
    name: ['दशमलव जोड़ना और घटाना', 'adding and subtracting decimals'],
    rule: [
      'एक जैसे स्थानों के अंक जोड़ें या घटाएँ। दशमलव के बाद आखिर में लगे 0 से मान नहीं बदलता।',
      'Add or subtract matching place values. Trailing zeros after a decimal do not change its value.',
    ],
    tip: ['पहले दोनों माप एक ही इकाई में लिखें।', 'First write both measures in the same unit.'],
    make: fromFour(({ a, b, c }) => {
      // The rope length is held as whole tenths, so 4.2 metres is 42.
      const tenths = 10 * a + b
      // Subtracting whole tenths and dividing once at the end avoids the stray digits of decimal
      // subtraction, where JavaScript turns 0.3 - 0.1 into 0.19999999999999998. For 4.2 and 0.7 it
      // is 35 / 10 = 3.5. A difference of 40 tenths prints as 4, without a trailing zero.
      const left = (tenths - c) / 10
      return {
        q: [
          `${a}.${b} मीटर लंबी रस्सी से 0.${c} मीटर का टुकड़ा काट लिया गया। कितने मीटर रस्सी बची?`,
          `A piece 0.${c} metres long is cut from a rope ${a}.${b} metres long. How many metres of rope are left?`,
        ],
        answer: left,
        why: [
          `${a}.${b} में ${tenths} और 0.${c} में ${c} दसवें भाग हैं। ${tenths} − ${c} = ${tenths - c} दसवें भाग, यानी ${left} मीटर रस्सी बची।`,
          `There are ${tenths} tenths in ${a}.${b} and ${c} tenths in 0.${c}. So ${tenths} − ${c} = ${tenths - c} tenths are left, which is ${left} metres.`,
        ],
      }
    }),
  },
  {
    id: 'n7-like',
    name: ['सजातीय पद', 'Like terms'],
    rule: ['ax + bx = (a+b)x', 'ax + bx = (a+b)x'],
    tip: [
      'अक्षर और उसकी घात एक जैसे हों, तो गुणांक जोड़ें।',
      'Add the coefficients when the letter and its power are the same.',
    ],
    make: fromFour(({ a, b }) => {
      // The lone x counts as 1x, hence the − 1. For 5x + 3x − x the coefficient k is 7. The answer
      // holds the same expression as a number, because this string serves only the explanation.
      const sum = `k = ${a} + ${b} − 1 = ${a + b - 1}`
      return {
        q: [`${a}x + ${b}x − x = kx हो, तो k का मान क्या है?`, `If ${a}x + ${b}x − x = kx, what is k?`],
        answer: a + b - 1,
        why: [`अकेले x का गुणांक 1 है। इसलिए ${sum}।`, `The coefficient of x alone is 1. So ${sum}.`],
      }
    }),
  },
  {
    id: 'n7-pattern',
    name: ['अक्षर से पैटर्न', 'Writing a pattern using letters'],
    rule: [
      'n बराबर समूहों में से हर एक में k चीज़ें हों और c चीज़ें अलग से हों, तो कुल kn+c चीज़ें होती हैं।',
      'With k objects in each of n equal groups and c extra objects, the total is kn+c.',
    ],
    tip: ['जो हिस्सा दोहराया जाता है, उसे n से गुणा करें।', 'Multiply the part that repeats by n.'],
    make: fromFour(({ a }) => {
      // The first square is taken out of the count because it needs four sticks, not three. Five
      // squares need 3 × 4 = 12 more sticks, 16 in all; for a single square rest is 0 and the
      // total is 4.
      const rest = 3 * (a - 1)
      return {
        q: [
          `तीलियों से एक कतार में आपस में जुड़े वर्ग बनाए जाते हैं। पहले वर्ग में चार तीलियाँ लगती हैं और हर अगले वर्ग में केवल तीन। ${a} वर्गों में कुल कितनी तीलियाँ लगेंगी?`,
          `A row of joined squares is made with sticks. The first square takes four sticks, and each next square takes only three. How many sticks do ${a} squares take?`,
        ],
        answer: 4 + rest,
        why: [
          `पहले वर्ग में 4 और बाकी में 3 × ${a - 1} = ${rest} तीलियाँ लगती हैं। कुल 4 + ${rest} = ${4 + rest} तीलियाँ लगेंगी।`,
          `The first square takes 4 sticks, and the rest take 3 × ${a - 1} = ${rest}. In all that makes 4 + ${rest} = ${4 + rest} sticks.`,
        ],
      }
    }),
  },
  {
    id: 'n7-vert',
    name: ['प्रतिच्छेद के कोण', 'angle of intersection'],
    rule: [
      'शीर्षाभिमुख कोण बराबर होते हैं। रैखिक युग्म के कोणों का योग 180° होता है।',
      'Vertically opposite angles are equal. The sum of a linear pair is 180°.',
    ],
    tip: [
      'पहले देखें कि कोण आमने-सामने हैं या एक रेखा पर अगल-बगल।',
      'First see whether the angles are opposite or side by side on one line.',
    ],
    make: fromFour(({ a }) => {
      // The two angles add up to 180 by construction. The second stays above zero only while a is
      // below 18; with a = 7 they are 70° and 110°.
      const [angle, other] = [10 * a, 180 - 10 * a]
      return {
        q: [
          `दो रेखाएँ एक-दूसरे को काटती हैं। एक कोण ${angle}° का है। उसके साथ रैखिक युग्म बनाने वाला कोण कितने डिग्री का है?`,
          `Two lines intersect, and one angle is ${angle}°. How many degrees is the angle that forms a linear pair with it?`,
        ],
        answer: other,
        why: [
          `रैखिक युग्म के कोणों का योग 180° होता है। इसलिए दूसरा कोण 180° − ${angle}° = ${other}° का है।`,
          `The angles of a linear pair add up to 180°. So the other angle is 180° − ${angle}° = ${other}°.`,
        ],
      }
    }),
  },
  {
    id: 'n7-transversal',
    name: ['तिर्यक रेखा और समांतर रेखाएँ', 'transversal and parallel lines'],
    rule: [
      'समांतर रेखाओं पर संगत कोण बराबर और एकांतर कोण बराबर होते हैं। एक ही ओर के अंतःकोणों का योग 180° होता है।',
      'Corresponding and alternate angles on parallel lines are equal. The sum of interior angles on the same side is 180°.',
    ],
    tip: [
      'देखें कि कोण समांतर रेखाओं के बीच हैं या बाहर, और तिर्यक रेखा के किस ओर हैं।',
      'See whether the angles lie between the parallel lines or outside them, and on which side of the transversal.',
    ],
    make: fromFour(({ a }) => {
      // The constants 10 and 170 belong together: they make the sum 180 whatever a is, so changing
      // one means changing the other. With a = 6 the angles are 52° and 128°. The explanation
      // prints 180° − angle, which must agree with other.
      const [angle, other] = [7 * a + 10, 170 - 7 * a]
      return {
        q: [
          `दो समांतर रेखाओं को एक तिर्यक रेखा काटती है। एक अंतःकोण ${angle}° का है। तिर्यक रेखा के उसी ओर का दूसरा अंतःकोण कितने डिग्री का है?`,
          `A transversal cuts two parallel lines. One interior angle is ${angle}°. How many degrees is the other interior angle on the same side of the transversal?`,
        ],
        answer: other,
        why: [
          `इन दोनों कोणों का योग 180° होता है। इसलिए दूसरा कोण 180° − ${angle}° = ${other}° का है।`,
          `These two angles add up to 180°. So the other angle is 180° − ${angle}° = ${other}°.`,
        ],
      }
    }),
  },
  {
    id: 'n7-parity',
    name: ['सम और विषम', 'Even and odd'],
    rule: [
      'सम = 2k और विषम = 2k+1। दो विषम संख्याओं का योग सम और गुणनफल विषम होता है।',
      'Even = 2k and odd = 2k+1. The sum of two odd numbers is even and the product is odd.',
    ],
    tip: ['जोड़े बनाने के बाद 1 बचे, तो संख्या विषम है।', 'If 1 is left over after making pairs, the number is odd.'],
    make: fromFour(({ a, b }) => {
      // Doubling and adding 1 makes both numbers odd for any whole a and b, as the question
      // states.
      const [first, second] = [2 * a + 1, 2 * b + 1]
      // The two extra ones form another pair, so the sum is 2(a + b + 1) and k is whole. From 3
      // and 5 come 7 + 11 = 18 and k = 9.
      const [sum, k] = [first + second, a + b + 1]
      return {
        q: [
          `दो विषम संख्याओं ${first} और ${second} का योग 2k है। k का मान क्या है?`,
          `The sum of the odd numbers ${first} and ${second} is 2k. What is the value of k?`,
        ],
        answer: k,
        why: [
          `योग ${first} + ${second} = ${sum} है। इसलिए k = ${sum} ÷ 2 = ${k}।`,
          `The sum is ${first} + ${second} = ${sum}. So k = ${sum} ÷ 2 = ${k}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-virahanka',
    name: ['विरहांक क्रम', "Virahanka's sequence"],
    rule: ['हर अगला पद पिछले दो पदों का योग होता है।', 'Each next term is the sum of the previous two terms.'],
    tip: ['अगला पद लिखने के लिए आखिरी दो पद याद रखें।', 'Remember the last two terms to write the next one.'],
    make: fromFour(({ a, b }) => {
      // This is only the first term after the given two. The question asks for the one after it,
      // so next is an intermediate step that is added to b once more.
      const next = a + b
      // Starting from 3 and 5, next is 8 and the answer 5 + 8 = 13.
      return {
        q: [
          `एक क्रम में हर पद अपने से पहले के दो पदों का योग है। एक पद ${a} है और अगला पद ${b} है। इनके बाद का दूसरा पद क्या है?`,
          `In a sequence each term is the sum of the two terms before it. One term is ${a} and the next is ${b}. What is the second term after these?`,
        ],
        answer: b + next,
        why: [
          `इनके बाद का पहला पद ${a} + ${b} = ${next} है। दूसरा पद ${b} + ${next} = ${b + next} है।`,
          `The first term after them is ${a} + ${b} = ${next}. The second is ${b} + ${next} = ${b + next}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-place-puzzle',
    name: ['अंक पहेली', 'number puzzle'],
    rule: ['दो अंकों की संख्या 10a+b होती है।', 'The two digit number is 10a+b.'],
    tip: ['दहाई और इकाई को अलग करने से छिपा अंक मिल जाता है।', 'Separate the tens and the ones to find the hidden digit.'],
    make: fromFour(({ a, b, c }) => {
      // The hidden digit is a, so the puzzle is built around its own answer. b must be a single
      // digit, because the text places it directly in the ones place after the box.
      const number = 10 * a + b
      // Adding c may carry into the tens, so the tens digit of the sum need not be the answer. For
      // 47 + 8 = 55 the sum shows 5, but the hidden digit is 4. This is why the explanation
      // subtracts c before reading the digit.
      const sum = number + c
      return {
        q: [
          `□${b} दो अंकों की संख्या है और □${b} + ${c} = ${sum} है। दहाई की खाली जगह में कौन-सा अंक है?`,
          `□ ${b} is a two-digit number, and □ ${b} + ${c} = ${sum}. What is the empty tens digit?`,
        ],
        answer: a,
        why: [
          `दो अंकों की संख्या ${sum} − ${c} = ${number} है। इसमें दहाई का अंक ${a} है।`,
          `The two-digit number is ${sum} − ${c} = ${number}. Its tens digit is ${a}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-triangle-ineq',
    name: ['त्रिभुज की भुजाओं की शर्त', 'Triangle inequality'],
    rule: [
      'दो भुजाएँ a और b हों, तो तीसरी भुजा c के लिए ∣a−b∣ < c < a+b होना चाहिए।',
      'For sides a and b, the third side c must satisfy ∣a−b∣ < c < a+b.',
    ],
    tip: [
      'तीसरी भुजा बाकी दोनों के योग के बराबर हो, तो त्रिभुज नहीं, एक सीधी रेखा बनती है।',
      'If the third side equals the sum of the other two, the sides form a straight line, not a triangle.',
    ],
    make: fromFour(({ a, b }) => {
      // The given sides are a + b and b, so their sum is a + 2b and their difference is exactly a.
      // Sides of 7 and 3 come from a = 4 and b = 3 and give a limit of 10.
      const limit = a + 2 * b
      // The third side must be strictly shorter than the limit, so the greatest whole length is
      // limit - 1, here 9. With b at least 1 this also stays above the lower bound a, so such a
      // triangle exists.
      return {
        q: [
          `एक त्रिभुज की दो भुजाएँ ${a + b} सेमी और ${b} सेमी की हैं। तीसरी भुजा की लंबाई सेमी में एक पूर्ण संख्या है। वह ज़्यादा से ज़्यादा कितने सेमी हो सकती है?`,
          `Two sides of a triangle are ${a + b} cm and ${b} cm. The third side is a whole number of centimetres long. How many centimetres long can it be at most?`,
        ],
        answer: limit - 1,
        why: [
          `तीसरी भुजा ${a + b} − ${b} = ${a} सेमी से बड़ी और ${a + b} + ${b} = ${limit} सेमी से छोटी होनी चाहिए। ${limit} से छोटी सबसे बड़ी पूर्ण संख्या ${limit - 1} है।`,
          `The third side must be longer than ${a + b} − ${b} = ${a} cm and shorter than ${a + b} + ${b} = ${limit} cm. The greatest whole number below ${limit} is ${limit - 1}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-altitude',
    name: ['त्रिभुज की ऊँचाई की रचना', 'construction of altitude of triangle'],
    rule: [
      'त्रिभुज की ऊँचाई किसी शीर्ष से सामने की भुजा वाली रेखा पर डाला गया लंब है।',
      'An altitude is the perpendicular from a vertex to the line containing the opposite side.',
    ],
    tip: [
      'लंब त्रिभुज के बाहर गिरे, तो सामने की भुजा को आगे बढ़ाएँ।',
      'Extend the opposite side when the foot of the altitude falls outside the triangle.',
    ],
    make: fromFour(({ a }) => {
      // The second value is what is missing to 90°. It is positive while a is below 18, so the
      // line starts out slanted and the angle has to grow. With a = 7, 35° needs 55° more.
      const [angle, more] = [5 * a, 90 - 5 * a]
      return {
        q: [
          `एक रेखा भुजा AB के साथ ${angle}° का कोण बनाती है। रेखा को AB पर लंब करने के लिए यह कोण कितने डिग्री बढ़ाना होगा?`,
          `A line makes an angle of ${angle}° with side AB. By how many degrees must this angle be increased to make the line perpendicular to AB?`,
        ],
        answer: more,
        why: [
          `लंब रेखा AB के साथ 90° का कोण बनाती है। इसलिए कोण 90° − ${angle}° = ${more}° बढ़ाना होगा।`,
          `A perpendicular line makes an angle of 90° with AB. So the angle must be increased by 90° − ${angle}° = ${more}°.`,
        ],
      }
    }),
  },
  {
    id: 'n7-multiply-fr',
    name: ['भिन्नों का गुणन', 'multiplication of fractions'],
    rule: ['a/b × c/d = ac/(bd), जहाँ b और d शून्य नहीं हैं।', 'a/b × c/d = ac/(bd), where b,d are non-zero.'],
    tip: ['किसी भाग का भाग निकालने के लिए भिन्नों का गुणा करें।', 'Find a part of a part by multiplying the fractions.'],
    make: fromFour(({ a, b }) => {
      // The length a/(a + 1) is below one metre, and taking 1/b of it multiplies the denominators.
      // For 3 and 4 that is 4 × 4 = 16, giving 3/16.
      const under = (a + 1) * b
      // a and a + 1 share no factor above 1, so any cancelling comes from a and b. With 4 and 2
      // the product is 4/10, which equals 2/5.
      const product = `${a}/${a + 1} × 1/${b} = ${simplified(a, under)}`
      // The answer is made by fraction from the same numerator and denominator that go to
      // simplified. The other topics here give a number computed in place.
      return {
        q: [
          `कपड़े का एक टुकड़ा ${a}/${a + 1} मीटर लंबा है। उसका 1/${b} भाग कितने मीटर लंबा है?`,
          `A piece of cloth is ${a}/${a + 1} metre long. How many metres long is 1/${b} of the piece?`,
        ],
        answer: fraction(a, under),
        why: [
          `अंश से अंश और हर से हर का गुणा करें: ${product} मीटर।`,
          `Multiply numerator by numerator and denominator by denominator: ${product} metre.`,
        ],
      }
    }),
  },
  {
    id: 'n7-congruent',
    name: ['त्रिभुजों की सर्वांगसमता', 'congruence of triangles'],
    rule: [
      'SSS, SAS, ASA और RHS सर्वांगसमता की कसौटियाँ हैं। सर्वांगसम त्रिभुजों की संगत भुजाएँ और संगत कोण बराबर होते हैं।',
      'SSS, SAS, ASA and RHS are triangle congruence criteria. Corresponding sides and angles of congruent triangles are equal.',
    ],
    tip: [
      'शीर्षों के नाम जिस क्रम में लिखे हैं, उसी से संगत भाग पहचानें।',
      'The order of the vertex names tells which parts correspond.',
    ],
    make: fromFour(({ a, b }) => ({
      q: [
        `△ABC ≅ △PQR और BC = ${a + b} सेमी है। QR कितने सेमी लंबी है?`,
        `Triangle ABC is congruent to triangle PQR, and BC = ${a + b} cm. How many centimetres long is QR?`,
      ],
      answer: a + b,
      why: [
        `B का संगत शीर्ष Q और C का R है। इसलिए QR = BC = ${a + b} सेमी।`,
        `Vertex B corresponds to Q, and C corresponds to R. So QR = BC = ${a + b} cm.`,
      ],
    })),
  },
  {
    id: 'n7-isosceles',
    name: ['समद्विबाहु त्रिभुज के कोण', 'angles of isosceles triangle'],
    rule: [
      'बराबर भुजाओं के सामने के कोण बराबर होते हैं। समबाहु त्रिभुज का हर कोण 60° का होता है।',
      'Angles opposite equal sides are equal. Every angle of an equilateral triangle is 60°.',
    ],
    tip: [
      'शीर्ष कोण घटाकर जो बचे, उसे दोनों आधार कोणों में बराबर बाँटें।',
      'Share what is left after the apex angle equally between the two base angles.',
    ],
    make: fromFour(({ a }) => {
      // A multiple of 10 leaves an even remainder, so each base angle is a whole number of
      // degrees. a must stay below 18 to leave anything for the base.
      const apex = 10 * a
      // With an apex of 40° the remainder is 140° and each base angle 70°. Halving happens only
      // after the apex has been taken away.
      const rest = 180 - apex
      return {
        q: [
          `एक समद्विबाहु त्रिभुज का शीर्ष कोण ${apex}° का है। हर आधार कोण कितने डिग्री का है?`,
          `The apex angle of an isosceles triangle is ${apex}°. How many degrees is each base angle?`,
        ],
        answer: rest / 2,
        why: [
          `दोनों आधार कोणों का योग 180° − ${apex}° = ${rest}° है। वे बराबर हैं, इसलिए हर आधार कोण ${rest}° ÷ 2 = ${rest / 2}° का है।`,
          `The two base angles add up to 180° − ${apex}° = ${rest}°. They are equal, so each is ${rest}° ÷ 2 = ${rest / 2}°.`,
        ],
      }
    }),
  },
  {
    id: 'n7-div-signs',
    name: ['पूर्णांकों का भाग', 'division of integers'],
    rule: [
      'चिह्न एक जैसे हों, तो भागफल धनात्मक होता है। चिह्न अलग-अलग हों, तो भागफल ऋणात्मक होता है। शून्य से भाग परिभाषित नहीं है।',
      'A quotient is positive if the two signs are alike and negative if they differ. Division by zero is undefined.',
    ],
    tip: [
      'पहले चिह्नों के बिना भाग दें, फिर उत्तर का चिह्न तय करें।',
      'Divide without the signs first, then decide the sign of the answer.',
    ],
    make: fromFour(({ a, b }) => ({
      q: [`−${a * b} को ${b} से भाग देने पर क्या मिलेगा?`, `What is −${a * b} divided by ${b}?`],
      answer: -a,
      why: [
        `चिह्नों के बिना ${a * b} ÷ ${b} = ${a} है। चिह्न अलग-अलग हैं, इसलिए उत्तर -${a} है।`,
        `Without the signs, ${a * b} ÷ ${b} = ${a}. The signs differ, so the answer is -${a}.`,
      ],
    })),
  },
  {
    id: 'n7-distribution',
    name: ['ऋणात्मक गुणक का वितरण', 'distribution of negative multiplier'],
    rule: ['a(b+c)=ab+ac पूर्णांकों के लिए भी सही है।', 'a(b+c)=ab+ac is also true for integers.'],
    tip: ['कोष्ठक के दोनों पदों को ऋणात्मक गुणक से गुणा करें।', 'Multiply both terms of the bracket by the negative factor.'],
    make: fromFour(({ a, b, c }) => {
      // The second number in the bracket is larger than the first by c, so the bracket is
      // negative. Both minus signs are typed into the texts, which works because a and c
      // themselves are positive.
      const expression = `−${a} × (${b} − ${b + c})`
      // Two negative factors give a positive product. With 3, 4 and 5 the expression is −3 × (4 −
      // 9), which becomes (−3) × (−5) = 15. b cancels out and does not affect the answer.
      const product = `(−${a}) × (−${c}) = ${a * c}`
      return {
        q: [`${expression} का मान क्या है?`, `What is the value of ${expression}?`],
        answer: a * c,
        why: [
          `कोष्ठक का मान ${b} − ${b + c} = −${c} है। दो ऋणात्मक संख्याओं का गुणनफल धनात्मक होता है: ${product}।`,
          `The bracket is ${b} − ${b + c} = −${c}. The product of two negative numbers is positive: ${product}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-product-hcf',
    name: ['म.स.प. और ल.स.प.', 'HCF and LCM'],
    rule: ['दो धनात्मक पूर्णांकों का गुणनफल = म.स.प. × ल.स.प.', 'Product of two positive integers = HCF × LCM.'],
    tip: [
      'अभाज्य गुणनखंडों की छोटी घातों से म.स.प. और बड़ी घातों से ल.स.प. मिलता है।',
      'In prime factorisations the smaller powers give the HCF and the larger ones the LCM.',
    ],
    make: fromFour(({ a }) => {
      // 2 and 3 have no common factor above 1, so the HCF of the two numbers is exactly a, as the
      // question tells the pupil.
      const [first, second] = [2 * a, 3 * a]
      // The product 6a² divided by a leaves 6a, so the answer needs no general LCM routine. With a
      // = 4 this reads 8 × 12 ÷ 4 = 24.
      const quotient = `${first} × ${second} ÷ ${a} = ${6 * a}`
      return {
        q: [
          `${first} और ${second} का म.स.प. ${a} है। उनका ल.स.प. क्या है?`,
          `The HCF of ${first} and ${second} is ${a}. What is their LCM?`,
        ],
        answer: 6 * a,
        why: [
          `दोनों संख्याओं के गुणनफल को म.स.प. से भाग दें: ${quotient}।`,
          `Divide the product of the two numbers by their HCF: ${quotient}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-euclid',
    name: ['बार-बार शेष लेना', 'Euclid’s remainder method'],
    rule: [
      'म.स.प.(a, b) = म.स.प.(b, a को b से भाग देने पर बचा शेष)।',
      'HCF(a,b) = HCF(b, the remainder when a is divided by b).',
    ],
    tip: ['शेष 0 आ जाए, तो आखिरी भाजक उत्तर है।', 'When the remainder is 0, the last divisor is the answer.'],
    make: fromFour(({ a }) => {
      // The multiples 5, 3 and 2 fix the course of the method: the remainders are 2a, then a, then
      // 0, for every positive a. With a = 4 the steps are 20 by 12 leaving 8, 12 by 8 leaving 4,
      // and 8 by 4 leaving 0. Other multiples would need a differently worded explanation, since
      // its three steps are written out.
      const [first, second, rest] = [5 * a, 3 * a, 2 * a]
      return {
        q: [
          `बार-बार शेष लेकर ${first} और ${second} का म.स.प. निकालें।`,
          `Find the HCF of ${first} and ${second} by the remainder method.`,
        ],
        answer: a,
        why: [
          `${first} ÷ ${second} का शेष ${rest} है। ${second} ÷ ${rest} का शेष ${a} है। ${rest} ÷ ${a} का शेष 0 है, इसलिए आखिरी भाजक ${a} म.स.प. है।`,
          `${first} ÷ ${second} leaves a remainder of ${rest}. Then ${second} ÷ ${rest} leaves ${a}. Then ${rest} ÷ ${a} leaves 0, so the last divisor ${a} is the HCF.`,
        ],
      }
    }),
  },
  {
    id: 'n7-decimal-mul',
    name: ['दशमलव गुणन', 'decimal multiplication'],
    rule: [
      'गुणनफल में उतने दशमलव स्थान होते हैं, जितने दोनों संख्याओं में मिलाकर हैं। आखिर के 0 उसके बाद हटाएँ।',
      'Before removing trailing zeros, the number of decimal places in a product is the sum of the decimal places in its factors.',
    ],
    tip: [
      'पहले दशमलव बिंदु के बिना गुणा करें, फिर बिंदु लगाएँ।',
      'First multiply without the decimal points, then place the point.',
    ],
    make: fromFour(({ a, b }) => {
      // The whole numbers are multiplied first and divided by 100 once. Multiplying the decimals
      // directly can leave stray digits, as 0.1 * 0.2 does in JavaScript. The factor 100 fits one
      // decimal place in each number, so a and b must be single digits.
      const product = (a * b) / 100
      // This form keeps both decimal places, including a closing zero that the plain number drops.
      const placed = product.toFixed(2)
      // The explanation speaks of 2 decimal places, so a shortened answer needs both forms. For 4
      // and 5 the text reads 0.20 = 0.2; for 3 and 7 both forms are 0.21 and it appears once.
      const result = placed === `${product}` ? placed : `${placed} = ${product}`
      return {
        q: [`0.${a} और 0.${b} का गुणनफल क्या है?`, `What is the product of 0.${a} and 0.${b}?`],
        answer: product,
        why: [
          `बिंदु के बिना ${a} × ${b} = ${a * b} है। दोनों संख्याओं में मिलाकर 2 दशमलव स्थान हैं, इसलिए उत्तर ${result} है।`,
          `Without the points, ${a} × ${b} = ${a * b}. The two numbers have 2 decimal places in all, so the answer is ${result}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-decimal-div',
    name: ['दशमलव भाग', 'Dividing decimals'],
    rule: [
      'भाज्य और भाजक को 0 के अलावा एक ही संख्या से गुणा करने पर भागफल नहीं बदलता।',
      'When the dividend and divisor are multiplied by the same non-zero number, the quotient remains the same.',
    ],
    tip: [
      'भाजक को पूर्ण संख्या बनाने के लिए दोनों को 10, 100 या 1000 से गुणा करें।',
      'Multiply both by 10, 100 or 1000 to make the divisor a whole number.',
    ],
    make: fromFour(({ a, b }) => {
      // The dividend is the answer a times 0.b, computed from whole numbers. For 6 and 4 it is
      // 2.4, and 2.4 ÷ 0.4 = 6. A product ending in zero prints without a point: 5 and 4 give 2.
      const dividend = (a * b) / 10
      // The explanation multiplies both numbers by 10, which brings back a × b and b, so the
      // quotient is exactly a.
      return {
        q: [`${dividend} को 0.${b} से भाग देने पर क्या मिलेगा?`, `What is ${dividend} divided by 0.${b}?`],
        answer: a,
        why: [
          `दोनों संख्याओं को 10 से गुणा करें। अब ${a * b} ÷ ${b} = ${a} है।`,
          `Multiply both numbers by 10. Now ${a * b} ÷ ${b} = ${a}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-median',
    name: ['माध्यिका', 'median'],
    rule: [
      'क्रम में लगे आँकड़ों का बीच का मान माध्यिका है। मानों की संख्या सम हो, तो बीच के दो मानों का औसत लें।',
      'The median is the middle value in ordered data. If the count is even, average the two middle values.',
    ],
    tip: ['पहले मानों को छोटे से बड़े क्रम में लगाएँ।', 'First put the values in order from smallest to largest.'],
    make: fromFour(({ a, b, c, d }) => {
      // The gap between the middle values is 2c, an even number, so their average is whole and
      // equals a + b + c.
      const [low, high] = [a + b, a + b + 2 * c]
      // With positive inputs each value is larger than the one before, so the list is already in
      // order and the middle two are low and high. For 2, 3, 4 and 5 it is 2, 5, 13, 18.
      const values = `${a}, ${low}, ${high}, ${high + d}`
      // d only moves the largest value and leaves the median alone. In the list above the average
      // is (5 + 13) ÷ 2 = 9.
      const average = `(${low} + ${high}) ÷ 2 = ${a + b + c}`
      return {
        q: [`आँकड़ों ${values} की माध्यिका क्या है?`, `What is the median of the values ${values}?`],
        answer: a + b + c,
        why: [
          `बीच के दो मान ${low} और ${high} हैं। उनका औसत ${average} है।`,
          `The two middle values are ${low} and ${high}. Their average is ${average}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-mode',
    name: ['बहुलक और प्रसार', 'Mode and range'],
    rule: [
      'जो मान सबसे ज़्यादा बार आए, वह बहुलक है। परिसर = सबसे बड़ा मान − सबसे छोटा मान।',
      'The value with highest frequency is mode. Range = Max − Min.',
    ],
    tip: [
      'कोई मान कितनी बार आया और वह कितना बड़ा है, ये अलग-अलग बातें हैं।',
      'How often a value occurs and how large it is are different things.',
    ],
    make: fromFour(({ a, b, c }) => {
      // The mode lies b above the lowest score, so b must not be zero; otherwise the lowest score
      // would join the repeats and the stated three times would be wrong.
      const often = a + b
      // c must not be zero either, for the same reason at the upper end. With 3, 4 and 2 the
      // scores are 3, 7, 7, 7, 9 and the mode is 7, neither the largest nor the smallest score.
      const scores = `${a}, ${often}, ${often}, ${often}, ${often + c}`
      return {
        q: [
          `एक टीम को पाँच खेलों में ये अंक मिले: ${scores}। इन अंकों का बहुलक क्या है?`,
          `The scores of a team in five games are ${scores}. What is the mode of the scores?`,
        ],
        answer: often,
        why: [
          `${often} अंक तीन बार मिले हैं, बाकी केवल एक-एक बार। इसलिए बहुलक ${often} है।`,
          `The score ${often} occurs three times, the others only once. So the mode is ${often}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-range',
    name: ['परिसर', 'Range'],
    rule: ['परिसर = सबसे बड़ा मान − सबसे छोटा मान।', 'Range = Largest value − Smallest value.'],
    tip: [
      'सबसे बड़े और सबसे छोटे मान का अंतर बताता है कि आँकड़े कितने फैले हैं।',
      'The difference between the largest and the smallest value shows how spread out the data are.',
    ],
    make: fromFour(({ a, b, c }) => {
      // The highest value is built from the lowest by adding b + c, so the range is known
      // beforehand. For 6, 3 and 5 the temperatures are 6 and 14 and the range is 8.
      const highest = a + b + c
      return {
        q: [
          `पाँच दिनों में सबसे कम तापमान ${a} °C और सबसे ज़्यादा ${highest} °C रहा। तापमान का परिसर कितने डिग्री है?`,
          `Over five days the lowest temperature was ${a} °C and the highest was ${highest} °C. How many degrees is the range?`,
        ],
        answer: b + c,
        why: [`परिसर ${highest} − ${a} = ${b + c} °C है।`, `The range is ${highest} − ${a} = ${b + c} °C.`],
      }
    }),
  },
  {
    id: 'n7-bisect',
    name: ['समद्विभाजक की रचना', 'construction of bisector'],
    rule: [
      'कोण समद्विभाजक कोण को दो बराबर भागों में बाँटता है। लंब समद्विभाजक रेखाखंड के मध्य बिंदु पर 90° का कोण बनाता है।',
      'The angle bisector divides the angle into two equal parts. The perpendicular bisector forms 90° at the middle of the segment.',
    ],
    tip: [
      'दो बिंदुओं से बराबर त्रिज्या के चाप खींचें। उनका प्रतिच्छेद बिंदु दोनों से बराबर दूरी पर होता है।',
      'Arcs of equal radius from two points cross at a point equally far from both.',
    ],
    make: fromFour(({ a, b }) => {
      // Both numbers come from the same a and b, with the angle exactly twice the half, so folding
      // gives whole degrees. For 6 and 4 the angle is 68° and the half 34°.
      const [angle, half] = [10 * a + 2 * b, 5 * a + b]
      return {
        q: [
          `कागज़ पर बने ${angle}° के कोण को ऐसे मोड़ा गया कि उसकी दोनों भुजाएँ मिल गईं। मोड़ की रेखा और एक भुजा के बीच का कोण कितने डिग्री का है?`,
          `An angle of ${angle}° on paper is folded so that its arms meet. How many degrees is the angle between the fold and either arm?`,
        ],
        answer: half,
        why: [
          `मोड़ने से दो बराबर कोण बनते हैं। हर कोण ${angle}° ÷ 2 = ${half}° का है।`,
          `The fold makes two equal angles. Each is ${angle}° ÷ 2 = ${half}°.`,
        ],
      }
    }),
  },
  {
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
    make: fromFour(({ a, b }) => {
      // These are the numbers of equal regular tiles that can meet at one point: three hexagons,
      // four squares or six triangles. The remainder of a whole, non-negative a is 0, 1 or 2, so
      // the lookup finds an entry. With a = 5 the remainder is 2 and tiles is 6.
      const tiles = [3, 4, 6][a % 3]
      // All three counts divide 360 exactly, giving 120, 90 or 60. A count added to the list must
      // divide it too, and the angle must belong to a regular shape.
      const angle = 360 / tiles
      // The parity of b chooses which way the question runs. An even b states the number of tiles
      // and asks for the angle, so 6 tiles lead to 60.
      if (b % 2 === 0)
        return {
          q: [
            `एक बिंदु के चारों ओर ${tiles} टाइलों के बराबर कोण मिलकर पूरा चक्कर बनाते हैं। हर कोण कितने डिग्री का है?`,
            `At a point, ${tiles} equal tile angles fill one full turn. How many degrees is each angle?`,
          ],
          answer: angle,
          why: [
            `पूरा चक्कर 360° का होता है। इसलिए हर कोण 360° ÷ ${tiles} = ${angle}° का है।`,
            `A full turn is 360°. So each angle is 360° ÷ ${tiles} = ${angle}°.`,
          ],
        }
      // Reached for odd b, with the roles exchanged: the corner angle is given and the number of
      // tiles is the answer. The same two values serve both versions, so 60° leads back to 6.
      return {
        q: [
          `हर टाइल के कोने का कोण ${angle}° है। एक बिंदु के चारों ओर बिना खाली जगह छोड़े कितनी टाइलें आएँगी?`,
          `Each tile has a corner angle of ${angle}°. How many tiles fit exactly around one point?`,
        ],
        answer: tiles,
        why: [
          `पूरा चक्कर 360° का होता है। इसलिए 360° ÷ ${angle}° = ${tiles} टाइलें आएँगी।`,
          `A full turn is 360°. So 360° ÷ ${angle}° = ${tiles} tiles fit.`,
        ],
      }
    }),
  },
  {
    id: 'n7-balance',
    name: ['बराबरी का संतुलन', 'Balancing an equation'],
    rule: [
      'दोनों पक्षों में एक ही संख्या जोड़ने या घटाने से, या 0 के अलावा एक ही संख्या से गुणा या भाग करने से हल नहीं बदलता।',
      'Adding or subtracting the same number, or multiplying or dividing by the same nonzero number, on both sides preserves the solutions.',
    ],
    tip: ['x पर जो क्रियाएँ हुई हैं, उनकी उलटी क्रियाएँ उलटे क्रम में करें।', 'Undo what was done to x, in reverse order.'],
    make: fromFour(({ a, b, c }) => {
      // This is x/b after c has been added back. The subtraction was the last thing done to x, so
      // it is undone first.
      const sum = a + c
      // Multiplying by b then undoes the division, and x is a multiple of b by construction. With
      // a = 5, b = 4 and c = 3, sum is 8 and x is 32; putting it back gives 32/4 − 3 = 5.
      return {
        q: [`x/${b} − ${c} = ${a} हो, तो x का मान क्या है?`, `If x/${b} − ${c} = ${a}, what is x?`],
        answer: sum * b,
        why: [
          `दोनों पक्षों में ${c} जोड़ें: x/${b} = ${a} + ${c} = ${sum}। अब ${b} से गुणा करें: x = ${sum} × ${b} = ${sum * b}।`,
          `Add ${c} to both sides: x/${b} = ${a} + ${c} = ${sum}. Now multiply by ${b}: x = ${sum} × ${b} = ${sum * b}.`,
        ],
      }
    }),
  },
]

/** These joined last, behind the additions of all classes. */
export const class7Late: readonly Topic[] = [
  {
    id: 'n7-times',
    name: ['शून्यों का गुणन', 'Multiplying powers of ten'],
    rule: [
      '10ᵐ × 10ⁿ = 10ᵐ⁺ⁿ। संख्याओं को अलग समूहों में गुणा करने पर गुणनफल वही रहता है।',
      '10 ᵐ × 10ⁿ = 10 ᵐ ⁺ⁿ . When the factors are grouped again, the product remains the same.',
    ],
    tip: [
      'पहले उन दो संख्याओं का गुणा करें, जिनका गुणनफल 10, 100 या 1000 हो।',
      'First multiply two numbers whose product is 10, 100 or 1000.',
    ],
    make: fromFour(({ a, b }) => {
      // 25 and 4 stand side by side in the middle, so a pupil who pairs them gets 100 at once
      // instead of working from left to right.
      const expression = `${a} × 25 × 4 × ${b}`
      // Regrouping leaves the product unchanged: 3 × 25 × 4 × 7 becomes 3 × 7 × 100 = 2100.
      const product = `${a} × ${b} × 100 = ${100 * a * b}`
      return {
        q: [`${expression} का मान क्या है?`, `What is the value of ${expression}?`],
        answer: 100 * a * b,
        why: [`पहले 25 × 4 = 100 निकालें। फिर ${product}।`, `First work out 25 × 4 = 100. Then ${product}.`],
      }
    }),
  },
  {
    id: 'n7-measurement',
    name: ['दशमलव से इकाई परिवर्तन', 'decimal to unit conversion'],
    rule: ['1 मीटर = 100 सेमी = 1000 मिमी। 1 किलोग्राम = 1000 ग्राम।', '1 m = 100 cm = 1,000 mm. 1 kg = 1,000 gram.'],
    tip: ['इकाई छोटी हो, तो संख्या बड़ी होती है।', 'A smaller unit gives a larger number.'],
    make: fromFour(({ a, b, c }) => {
      // The mass is put together as text from three digits, so b and c must each be below ten for
      // it to match the grams below.
      const mass = `${a}.${b}${c}`
      // The first decimal place of a kilogram is worth 100 grams and the second 10 grams. Summing
      // whole grams gives 2.35 kg as 2000 + 300 + 50 = 2350, with no decimal multiplication that
      // could leave stray digits.
      const grams = 1000 * a + 100 * b + 10 * c
      return {
        q: [`${mass} किलोग्राम में कितने ग्राम हैं?`, `How many grams are there in ${mass} kg?`],
        answer: grams,
        why: [
          `1 किलोग्राम में 1000 ग्राम होते हैं। इसलिए ${mass} × 1000 = ${grams} ग्राम हैं।`,
          `There are 1000 grams in 1 kg. So there are ${mass} × 1000 = ${grams} grams.`,
        ],
      }
    }),
  },
  {
    id: 'n7-alternate',
    name: ['संगत और एकांतर कोण', 'corresponding and alternating angles'],
    rule: [
      'तिर्यक रेखा समांतर रेखाओं को काटे, तो एकांतर अंतःकोण बराबर होते हैं। संगत कोण बराबर हों, तो रेखाएँ समांतर हैं।',
      'If a transversal line cuts parallel lines, then alternate interior angles are equal. If corresponding angles are equal then the lines are parallel.',
    ],
    tip: ['Z की आकृति ढूँढें और उसके दोनों अंदरूनी कोण देखें।', 'Look for the Z shape and its inner angles on opposite sides.'],
    make: fromFour(({ a, b }) => {
      // For 6 and 5 the angle is 65°. It has to stay below 180° to be possible between two
      // crossing lines.
      const angle = 10 * a + b
      // No calculation is needed: alternate interior angles on parallel lines are equal, so the
      // given angle is also the answer.
      return {
        q: [
          `दो समांतर रेखाओं को एक तिर्यक रेखा काटती है। दो एकांतर अंतःकोण ${angle}° और x° के हैं। x का मान क्या है?`,
          `A transversal cuts two parallel lines. Two alternate interior angles are ${angle}° and x°. What is x?`,
        ],
        answer: angle,
        why: [
          `समांतर रेखाओं के एकांतर अंतःकोण बराबर होते हैं। इसलिए x = ${angle}।`,
          `Alternate interior angles on parallel lines are equal. So x = ${angle}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-exterior',
    name: ['त्रिभुज का बाह्य कोण', 'exterior angle of triangle'],
    rule: [
      'त्रिभुज का बाह्य कोण उससे दूर के दोनों अंतःकोणों के योग के बराबर होता है।',
      'An exterior angle is equal to the sum of two distant interior angles.',
    ],
    tip: [
      'बाह्य कोण और उसके पास का अंतःकोण रैखिक युग्म बनाते हैं।',
      'An exterior angle and the interior angle beside it form a linear pair.',
    ],
    make: fromFour(({ a, b }) => {
      // The two angles must total less than 180°, or no triangle has them. Even with 9 for both
      // numbers they are 54° and 63°, which leaves 63° for the third angle.
      const [first, second] = [6 * a, 7 * b]
      // The sum gives the exterior angle directly, without finding the third interior angle. For 8
      // and 9 it is 48° + 63° = 111°, and the interior angle beside it is 69°, which completes the
      // linear pair.
      const sum = `${first}° + ${second}° = ${first + second}°`
      return {
        q: [
          `एक त्रिभुज के दो अंतःकोण ${first}° और ${second}° के हैं। तीसरे शीर्ष पर बना बाह्य कोण कितने डिग्री का है?`,
          `Two interior angles of a triangle are ${first}° and ${second}°. How many degrees is the exterior angle at the third vertex?`,
        ],
        answer: first + second,
        why: [
          `यह बाह्य कोण बाकी दोनों शीर्षों के अंतःकोणों का योग है: ${sum}।`,
          `This exterior angle is the sum of the interior angles at the other two vertices: ${sum}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-double-bar',
    name: ['दोहरा स्तंभ आलेख', 'Double bar graph'],
    rule: [
      'पैमाना एक ही हो, तो दो समूहों की तुलना के लिए उनके स्तंभों के मान घटाएँ।',
      'With a common scale, subtract the readings of two bars to compare the groups.',
    ],
    tip: [
      'पहले देखें कि कौन-सा रंग किस समूह का है और अक्ष का पैमाना क्या है।',
      'First see which colour stands for which group, and read the scale of the axis.',
    ],
    make: fromFour(({ a, b, c }) => ({
      q: [
        `एक दोहरे स्तंभ आलेख में किसी खेल के दो स्तंभ ${a + b} और ${b} खाने ऊँचे हैं। हर खाना ${c} बच्चे दिखाता है। ऊँचा स्तंभ कितने ज़्यादा बच्चे दिखाता है?`,
        `In a double bar graph, the two bars for one game are ${a + b} and ${b} squares high. Each square stands for ${c} children. How many more children does the taller bar show?`,
      ],
      answer: a * c,
      why: [
        `ऊँचाई का अंतर ${a + b} − ${b} = ${a} खाने है। इसलिए ऊँचा स्तंभ ${a} × ${c} = ${a * c} ज़्यादा बच्चे दिखाता है।`,
        `The heights differ by ${a + b} − ${b} = ${a} squares. So the taller bar shows ${a} × ${c} = ${a * c} more children.`,
      ],
    })),
  },
]
