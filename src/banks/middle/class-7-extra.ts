import type { Topic } from '../../common/topic'
import { fraction, simplified } from '../numbers'
import { exact, fromFour } from './extra'

export const class7Extra: readonly Topic[] = [
  {
    id: 'n7-large',
    name: ['लाख, करोड़ और मिलियन', 'lakh, crore and million'],
    rule: [
      '1 लाख = 10⁵, 1 करोड़ = 10⁷, 1 मिलियन = 10 लाख, 1 बिलियन = 100 करोड़।',
      '1 lakh = 10⁵, 1 crore = 10⁷, 1 million = 10 lakh , 1 billion = 100 crore.',
    ],
    tip: ['बड़ी इकाई को छोटी इकाई में बदलने के लिए गुणा करें।', 'Multiply when you change a larger unit into a smaller one.'],
    make: fromFour(({ a, b }) => ({
      q: [`${a} करोड़ ${b} लाख में कुल कितने लाख हैं?`, `How many lakh are ${a} crore and ${b} lakh together?`],
      answer: 100 * a + b,
      why: [
        `${a} करोड़ = ${100 * a} लाख। ${100 * a} + ${b} = ${100 * a + b} लाख।`,
        `${a} crore = ${100 * a} lakh. In all there are ${100 * a} + ${b} = ${100 * a + b} lakh.`,
      ],
    })),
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
      const number = 100000 * a + 10000 * b + 100 * c
      const lakh = 100000 * Math.round(number / 100000)
      return {
        q: [`${number} को निकटतम लाख तक सन्निकटित करें।`, `Round ${number} to the nearest lakh.`],
        answer: lakh,
        why: [
          `दस हज़ार के स्थान पर ${b} है। इसलिए निकटतम लाख ${lakh} है।`,
          `The ten-thousands digit is ${b}. So the nearest lakh is ${lakh}.`,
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
      const bracket = a + b
      return {
        q: [
          `${bracket * c} ÷ (${a} + ${b}) × ${d} का मान कितना है?`,
          `How much is ${bracket * c} ÷ (${a} + ${b}) × ${d}?`,
        ],
        answer: c * d,
        why: [
          `कोष्ठक: ${a} + ${b} = ${bracket}। ${bracket * c} ÷ ${bracket} = ${c}। ${c} × ${d} = ${c * d}।`,
          `The bracket is ${a} + ${b} = ${bracket}. Then ${bracket * c} ÷ ${bracket} = ${c}. The result is ${c} × ${d} = ${c * d}.`,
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
      'A minus sign in front of a bracket turns the sign of every term inside.',
    ],
    make: fromFour(({ a, b, c }) => {
      const result = 10 * a - b
      return {
        q: [`${10 * a} − (${b + c} − ${c}) का मान कितना है?`, `How much is ${10 * a} − (${b + c} − ${c})?`],
        answer: result,
        why: [
          `कोष्ठक खोलें: ${10 * a} − ${b + c} + ${c} = ${result}।`,
          `Open the bracket: ${10 * a} − ${b + c} + ${c} = ${result}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-tenths',
    name: ['दशमलव का स्थानीय मान', 'decimal place value'],
    rule: ['1 = 10 दसवें = 100 सौवें = 1000 हज़ारवें।', '1 = 10 tenths = 100 hundredths = 1,000 thousandths.'],
    tip: [
      'दशमलव बिंदु के दाईं ओर हर स्थान 10 गुना छोटा होता है।',
      'Each place to the right of the point is ten times smaller.',
    ],
    make: fromFour(({ a, b, c }) => {
      const all = 100 * a + 10 * b + c
      return {
        q: [
          `${a}.${b}${c} सेमी में सेमी के कितने सौवें भाग हैं?`,
          `How many hundredths of a centimetre are there in ${a}.${b}${c} cm?`,
        ],
        answer: all,
        why: [
          `${a} पूरे सेमी में ${100 * a} और ${b} दसवें भागों में ${10 * b} सौवें भाग हैं। ${100 * a} + ${10 * b} + ${c} = ${all}।`,
          `The ${a} whole centimetres are ${100 * a} hundredths and the ${b} tenths are ${10 * b}. In all there are ${100 * a} + ${10 * b} + ${c} = ${all}.`,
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
    tip: ['पहले दोनों माप एक ही इकाई में लिखें।', 'First bring both measures to one unit.'],
    make: fromFour(({ a, b, c }) => {
      const left = exact(a + (b - c) / 10)
      return {
        q: [
          `${a}.${b} मीटर लंबी रस्सी से 0.${c} मीटर काट ली गई। कितने मीटर रस्सी बची?`,
          `A rope is ${a}.${b} metres long. 0.${c} metres are cut off. How many metres are left?`,
        ],
        answer: left,
        why: [`${a}.${b} − 0.${c} = ${left} मीटर।`, `There are ${a}.${b} − 0.${c} = ${left} metres left.`],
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
    make: fromFour(({ a, b }) => ({
      q: [`${a}x + ${b}x − x = kx हो, तो k का मान क्या है?`, `If ${a}x + ${b}x − x = kx, what is k?`],
      answer: a + b - 1,
      why: [
        `x का गुणांक 1 है। गुणांक जोड़ें और घटाएँ: ${a} + ${b} − 1 = ${a + b - 1}।`,
        `The coefficient of x is 1. Add and subtract the coefficients: ${a} + ${b} − 1 = ${a + b - 1}.`,
      ],
    })),
  },
  {
    id: 'n7-pattern',
    name: ['अक्षर से पैटर्न', 'Writing a pattern using letters'],
    rule: [
      'n बराबर समूहों में से हर एक में k चीज़ें हों और c चीज़ें अलग से, तो कुल kn+c।',
      'With k objects in each of n equal groups and c extra objects, the total is kn+c.',
    ],
    tip: ['जो हिस्सा दोहराया जाता है, उसे n से गुणा करें।', 'Multiply the part that repeats by n.'],
    make: fromFour(({ a }) => {
      const sticks = 3 * a + 1
      return {
        q: [
          `तीलियों से एक कतार में वर्ग बनाए जाते हैं। पहले वर्ग में चार तीलियाँ लगती हैं और हर अगले वर्ग में तीन और। ${a} वर्गों में कितनी तीलियाँ लगेंगी?`,
          `Squares are made in a row with sticks. The first square takes four sticks and each further square three more. How many sticks make ${a} squares?`,
        ],
        answer: sticks,
        why: [`4 + 3 × ${a - 1} = ${sticks} तीलियाँ।`, `They take 4 + 3 × ${a - 1} = ${sticks} sticks.`],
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
    make: fromFour(({ a }) => ({
      q: [
        `दो रेखाएँ एक-दूसरे को काटती हैं। एक कोण ${10 * a}° का है। उसके साथ रैखिक युग्म बनाने वाला कोण कितने डिग्री का है?`,
        `Two lines meet, and one angle is ${10 * a}°. How many degrees is the angle that forms a linear pair with it?`,
      ],
      answer: 180 - 10 * a,
      why: [`180° − ${10 * a}° = ${180 - 10 * a}°।`, `The angle is 180° − ${10 * a}° = ${180 - 10 * a}°.`],
    })),
  },
  {
    id: 'n7-transversal',
    name: ['तिर्यक रेखा और समांतर रेखाएँ', 'transversal and parallel lines'],
    rule: [
      'समांतर रेखाओं पर संगत कोण बराबर और एकांतर कोण बराबर होते हैं। एक ही ओर के अंतःकोणों का योग 180° होता है।',
      'Corresponding and alternate angles on parallel lines are equal. The sum of interior angles on the same side is 180°.',
    ],
    tip: [
      'देखें कि कोण रेखाओं के अंदर हैं या बाहर, और तिर्यक रेखा के किस ओर हैं।',
      'Tell inside from outside, and note the side of the transversal.',
    ],
    make: fromFour(({ a }) => {
      const first = 7 * a + 10
      return {
        q: [
          `दो समांतर रेखाओं को एक तिर्यक रेखा काटती है। एक अंतःकोण ${first}° का है। उसी ओर का दूसरा अंतःकोण कितने डिग्री का है?`,
          `A transversal cuts two parallel lines. One interior angle is ${first}°. How many degrees is the other interior angle on the same side?`,
        ],
        answer: 180 - first,
        why: [
          `दोनों का योग 180° है। 180° − ${first}° = ${180 - first}°।`,
          `The two add up to 180°. So the other is 180° − ${first}° = ${180 - first}°.`,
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
    tip: ['जोड़े बनाने के बाद 1 बचे, तो संख्या विषम है।', 'The unit that is left after pairing shows an odd number.'],
    make: fromFour(({ a, b }) => {
      const [first, second] = [2 * a + 1, 2 * b + 1]
      const k = a + b + 1
      return {
        q: [
          `दो विषम संख्याओं ${first} और ${second} का योग 2k है। k का मान क्या है?`,
          `The sum of the odd numbers ${first} and ${second} is 2k. What is the value of k?`,
        ],
        answer: k,
        why: [
          `${first} + ${second} = ${2 * k}। k = ${2 * k} ÷ 2 = ${k}।`,
          `${first} + ${second} = ${2 * k}. So k = ${2 * k} ÷ 2 = ${k}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-virahanka',
    name: ['विरहांक क्रम', "Virahanka's sequence"],
    rule: ['हर अगला पद पिछले दो पदों का योग होता है।', 'Each next term is the sum of the previous two terms.'],
    tip: ['अगला पद लिखने के लिए आखिरी दो पद याद रखें।', 'Keep the last two terms at hand to write the next one.'],
    make: fromFour(({ a, b }) => {
      const next = a + b
      return {
        q: [
          `एक क्रम में हर पद अपने से पहले के दो पदों का योग है। दो लगातार पद ${a} और ${b} हैं। उनके बाद का दूसरा पद क्या है?`,
          `In a sequence each term is the sum of the two before it. Two terms in a row are ${a} and ${b}. What is the second term after them?`,
        ],
        answer: b + next,
        why: [
          `पहला नया पद: ${a} + ${b} = ${next}। दूसरा नया पद: ${b} + ${next} = ${b + next}।`,
          `The first new term is ${a} + ${b} = ${next}. The second is ${b} + ${next} = ${b + next}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-place-puzzle',
    name: ['अंक पहेली', 'number puzzle'],
    rule: ['दो अंकों की संख्या 10a+b होती है।', 'The two digit number is 10a+b.'],
    tip: ['दहाई और इकाई को अलग करने से छिपा अंक मिल जाता है।', 'Separating tens and ones can reveal the hidden digit.'],
    make: fromFour(({ a, b, c }) => {
      const number = 10 * a + b
      return {
        q: [
          `□${b} + ${c} = ${number + c} है। दहाई की खाली जगह में कौन-सा अंक है?`,
          `Look at □ ${b} + ${c} = ${number + c}. What is the empty tens digit?`,
        ],
        answer: a,
        why: [
          `${number + c} − ${c} = ${number}। इसमें दहाई का अंक ${a} है।`,
          `${number + c} − ${c} = ${number}. Its tens digit is ${a}.`,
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
    tip: ['बराबरी होने पर त्रिभुज नहीं, एक सीधी रेखा बनती है।', 'Equality would give a straight line instead of a triangle.'],
    make: fromFour(({ a, b }) => {
      const limit = a + 2 * b
      return {
        q: [
          `एक त्रिभुज की दो भुजाएँ ${a + b} सेमी और ${b} सेमी हैं। तीसरी भुजा पूरे सेमी में ज़्यादा से ज़्यादा कितनी लंबी हो सकती है?`,
          `Two sides of a triangle are ${a + b} cm and ${b} cm. What is the greatest length that the third side can have in whole centimetres?`,
        ],
        answer: limit - 1,
        why: [
          `तीसरी भुजा ${a + b} + ${b} = ${limit} सेमी से छोटी होनी चाहिए। पूरे सेमी में वह ज़्यादा से ज़्यादा ${limit - 1} सेमी है।`,
          `The third side must be shorter than ${a + b} + ${b} = ${limit} cm. In whole centimetres that is at most ${limit - 1}.`,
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
    make: fromFour(({ a }) => ({
      q: [
        `एक रेखा भुजा AB के साथ ${5 * a}° का कोण बनाती है। उसे AB पर लंब करने के लिए कोण कितने डिग्री और बढ़ाना होगा?`,
        `A line makes an angle of ${5 * a}° with side AB. By how many more degrees must it turn to be perpendicular to AB?`,
      ],
      answer: 90 - 5 * a,
      why: [
        `लंब 90° का कोण बनाता है। 90° − ${5 * a}° = ${90 - 5 * a}°।`,
        `A perpendicular stands at 90°. So it must turn by 90° − ${5 * a}° = ${90 - 5 * a}°.`,
      ],
    })),
  },
  {
    id: 'n7-multiply-fr',
    name: ['भिन्नों का गुणन', 'multiplication of fractions'],
    rule: ['a/b × c/d = ac/(bd), जहाँ b और d शून्य नहीं हैं।', 'a/b × c/d = ac/(bd), where b,d are non-zero.'],
    tip: ['किसी भाग का भाग निकालने के लिए भिन्नों का गुणा करें।', 'Find a part of a part by multiplying the fractions.'],
    make: fromFour(({ a, b }) => {
      const under = (a + 1) * b
      const product = `${a}/${a + 1} × 1/${b} = ${simplified(a, under)}`
      return {
        q: [
          `कपड़े का एक टुकड़ा ${a}/${a + 1} मीटर लंबा है। उसका 1/${b} भाग कितने मीटर है?`,
          `A piece of cloth is ${a}/${a + 1} metre long. How many metres is 1/${b} of it?`,
        ],
        answer: fraction(a, under),
        why: [
          `अंश से अंश और हर से हर का गुणा करें: ${product} मीटर।`,
          `Multiply the numerators and the denominators: ${product} metre.`,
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
        `△ABC ≅ △PQR और BC = ${a + b} सेमी है। QR कितने सेमी है?`,
        `Triangle ABC is congruent to triangle PQR, and BC is ${a + b} cm. How many cm is QR?`,
      ],
      answer: a + b,
      why: [
        `B का संगत शीर्ष Q और C का R है। इसलिए QR = BC = ${a + b} सेमी।`,
        `B matches Q and C matches R. So QR = BC = ${a + b} cm.`,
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
      const rest = 180 - 10 * a
      return {
        q: [
          `एक समद्विबाहु त्रिभुज का शीर्ष कोण ${10 * a}° का है। उसका एक आधार कोण कितने डिग्री का है?`,
          `The apex angle of an isosceles triangle is ${10 * a}°. How many degrees is a base angle?`,
        ],
        answer: rest / 2,
        why: [
          `180° − ${10 * a}° = ${rest}°। दोनों आधार कोण बराबर हैं: ${rest}° ÷ 2 = ${rest / 2}°।`,
          `180° − ${10 * a}° = ${rest}°. The two base angles are equal: ${rest}° ÷ 2 = ${rest / 2}°.`,
        ],
      }
    }),
  },
  {
    id: 'n7-div-signs',
    name: ['पूर्णांकों का भाग', 'division of integers'],
    rule: [
      'एक जैसे चिह्न हों, तो भागफल धनात्मक और अलग हों, तो ऋणात्मक होता है। शून्य से भाग परिभाषित नहीं है।',
      'A quotient is positive if the two signs are alike and negative if they differ. Division by zero is undefined.',
    ],
    tip: ['पहले चिह्नों के बिना भाग दें।', 'Divide without the signs first.'],
    make: fromFour(({ a, b }) => ({
      q: [`−${a * b} को ${b} से भाग देने पर क्या मिलेगा?`, `What is the value of −${a * b} divided by ${b}?`],
      answer: -a,
      why: [
        `${a * b} ÷ ${b} = ${a}। चिह्न अलग-अलग हैं, इसलिए उत्तर -${a} है।`,
        `${a * b} ÷ ${b} = ${a}. The signs differ, so the answer is -${a}.`,
      ],
    })),
  },
  {
    id: 'n7-distribution',
    name: ['ऋणात्मक गुणक का वितरण', 'distribution of negative multiplier'],
    rule: ['a(b+c)=ab+ac पूर्णांकों के लिए भी सही है।', 'a(b+c)=ab+ac is also true for integers.'],
    tip: ['ऋणात्मक गुणक से दोनों पदों का गुणा करें।', 'Multiply the negative factor into both terms.'],
    make: fromFour(({ a, b, c }) => ({
      q: [`−${a} × (${b} − ${b + c}) का मान कितना है?`, `How much is −${a} × (${b} − ${b + c})?`],
      answer: a * c,
      why: [
        `कोष्ठक: ${b} − ${b + c} = −${c}। दो ऋणात्मक संख्याओं का गुणनफल धनात्मक है: ${a} × ${c} = ${a * c}।`,
        `The bracket is ${b} − ${b + c} = −${c}. The product of two negative numbers is positive: ${a} × ${c} = ${a * c}.`,
      ],
    })),
  },
  {
    id: 'n7-product-hcf',
    name: ['म.स.प. और ल.स.प.', 'HCF and LCM'],
    rule: ['दो धनात्मक पूर्णांकों का गुणनफल = म.स. × ल.स.', 'Product of two positive integers = HCF × LCM.'],
    tip: [
      'अभाज्य गुणनखंडों की छोटी घातों से म.स. और बड़ी घातों से ल.स. मिलता है।',
      'In prime factorisations the smaller powers give the HCF and the larger ones the LCM.',
    ],
    make: fromFour(({ a }) => ({
      q: [
        `दो संख्याएँ ${2 * a} और ${3 * a} हैं। उनका म.स. ${a} है। उनका ल.स. क्या है?`,
        `Two numbers are ${2 * a} and ${3 * a}, and their HCF is ${a}. What is their LCM?`,
      ],
      answer: 6 * a,
      why: [
        `गुणनफल को म.स. से भाग दें: ${2 * a} × ${3 * a} ÷ ${a} = ${6 * a}।`,
        `Divide the product by the HCF: ${2 * a} × ${3 * a} ÷ ${a} = ${6 * a}.`,
      ],
    })),
  },
  {
    id: 'n7-euclid',
    name: ['बार-बार शेष लेना', 'Euclid’s remainder method'],
    rule: [
      'म.स.(a, b) = म.स.(b, a को b से भाग देने पर बचा शेष)।',
      'HCF(a,b) = HCF(b, the remainder when a is divided by b).',
    ],
    tip: ['शेष 0 आ जाए, तो आखिरी भाजक उत्तर है।', 'When the remainder is zero, the last non-zero divisor is the answer.'],
    make: fromFour(({ a }) => ({
      q: [
        `बार-बार शेष लेकर ${5 * a} और ${3 * a} का म.स. निकालें। वह क्या है?`,
        `Use the remainder method to find the HCF of ${5 * a} and ${3 * a}. What is it?`,
      ],
      answer: a,
      why: [
        `एक के बाद एक शेष ${2 * a}, ${a} और 0 आते हैं। 0 से पहले का आखिरी शेष ${a} है।`,
        `The remainders are ${2 * a}, ${a} and 0 in turn. The last one before 0 is ${a}.`,
      ],
    })),
  },
  {
    id: 'n7-decimal-mul',
    name: ['दशमलव गुणन', 'decimal multiplication'],
    rule: [
      'गुणनफल में उतने दशमलव स्थान होते हैं, जितने दोनों संख्याओं में मिलाकर हैं। आखिर के 0 उसके बाद हटाएँ।',
      'Before removing trailing zeros, the number of decimal places in a product is the sum of the decimal places in its factors.',
    ],
    tip: ['पहले दशमलव बिंदु के बिना गुणा करें, फिर बिंदु लगाएँ।', 'Multiply without the points, then place the point.'],
    make: fromFour(({ a, b }) => {
      const product = exact((a * b) / 100)
      return {
        q: [`0.${a} और 0.${b} का गुणनफल कितना है?`, `How much is 0.${a} multiplied by 0.${b}?`],
        answer: product,
        why: [
          `${a} × ${b} = ${a * b}। दो दशमलव स्थान लगाने पर ${product} मिलता है।`,
          `${a} × ${b} = ${a * b}. With two decimal places this is ${product}.`,
        ],
      }
    }),
  },
  {
    id: 'n7-decimal-div',
    name: ['दशमलव भाग', 'Dividing decimals'],
    rule: [
      'भाज्य और भाजक को एक ही संख्या (0 नहीं) से गुणा करने पर भागफल नहीं बदलता।',
      'When the dividend and divisor are multiplied by the same non-zero number, the quotient remains the same.',
    ],
    tip: [
      'भाजक को पूर्ण संख्या बनाने के लिए दोनों को 10, 100 या 1000 से गुणा करें।',
      'Make the divisor whole with a power of ten.',
    ],
    make: fromFour(({ a, b }) => {
      const dividend = exact((a * b) / 10)
      return {
        q: [`${dividend} को 0.${b} से भाग देने पर क्या मिलेगा?`, `How much is ${dividend} divided by 0.${b}?`],
        answer: a,
        why: [`दोनों को 10 से गुणा करें: ${a * b} ÷ ${b} = ${a}।`, `Multiply both by 10: ${a * b} ÷ ${b} = ${a}.`],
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
      const [low, high] = [a + b, a + b + 2 * c]
      const median = a + b + c
      return {
        q: [
          `इन आँकड़ों की माध्यिका क्या है: ${a}, ${low}, ${high}, ${high + d}?`,
          `What is the median of these values: ${a}, ${low}, ${high}, ${high + d}?`,
        ],
        answer: median,
        why: [
          `बीच के दो मान ${low} और ${high} हैं। उनका औसत: (${low} + ${high}) ÷ 2 = ${median}।`,
          `The two middle values are ${low} and ${high}. Their average is (${low} + ${high}) ÷ 2 = ${median}.`,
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
      const often = a + b
      return {
        q: [
          `पाँच बार के अंक हैं: ${a}, ${often}, ${often}, ${often}, ${often + c}। इनका बहुलक क्या है?`,
          `The scores are ${a}, ${often}, ${often}, ${often} and ${often + c}. What is the mode?`,
        ],
        answer: often,
        why: [
          `${often} तीन बार आया है, बाकी मान एक-एक बार। इसलिए बहुलक ${often} है।`,
          `The score ${often} occurs three times, more than the others. So the mode is ${often}.`,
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
      'The difference of the extremes shows the spread of the data.',
    ],
    make: fromFour(({ a, b, c }) => {
      const highest = a + b + c
      return {
        q: [
          `पाँच दिनों में सबसे कम तापमान ${a}° और सबसे ज़्यादा ${highest}° रहा। तापमान का परिसर कितने डिग्री है?`,
          `Over five days the lowest temperature was ${a}° and the highest ${highest}°. How many degrees is the range?`,
        ],
        answer: b + c,
        why: [`${highest}° − ${a}° = ${b + c}°।`, `The range is ${highest}° − ${a}° = ${b + c}°.`],
      }
    }),
  },
  {
    id: 'n7-bisect',
    name: ['समद्विभाजक की रचना', 'construction of bisector'],
    rule: [
      'कोण समद्विभाजक कोण को दो बराबर भागों में बाँटता है। लंब समद्विभाजक रेखाखंड के बीचोबीच 90° का कोण बनाता है।',
      'The angle bisector divides the angle into two equal parts. The perpendicular bisector forms 90° at the middle of the segment.',
    ],
    tip: ['बराबर त्रिज्या के चापों से बराबर दूरी वाले बिंदु मिलते हैं।', 'Arcs of equal radius find points at equal distances.'],
    make: fromFour(({ a, b }) => {
      const angle = 10 * a + 2 * b
      return {
        q: [
          `कागज़ पर बने ${angle}° के कोण को ऐसे मोड़ा गया कि उसकी दोनों भुजाएँ मिल गईं। मोड़ और एक भुजा के बीच कितने डिग्री का कोण है?`,
          `A paper angle of ${angle}° is folded so that its arms meet. How many degrees is the angle between the fold and either arm?`,
        ],
        answer: angle / 2,
        why: [
          `मोड़ से दो बराबर कोण बनते हैं। ${angle}° ÷ 2 = ${angle / 2}°।`,
          `The fold makes two equal angles. Each is ${angle}° ÷ 2 = ${angle / 2}°.`,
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
      'एक ही तरह की सम टाइलें हों, तो 360° को टाइल के कोण से भाग दें।',
      'For one kind of regular tile divide 360° by its corner angle.',
    ],
    make: fromFour(({ a, b }) => {
      const tiles = [3, 4, 6][a % 3]
      const angle = 360 / tiles
      if (b % 2 === 0)
        return {
          q: [
            `एक बिंदु के चारों ओर ${tiles} टाइलों के बराबर कोण मिलकर पूरा चक्कर बनाते हैं। हर कोण कितने डिग्री का है?`,
            `At a point, ${tiles} equal tile angles fill one full turn. How many degrees is each angle?`,
          ],
          answer: angle,
          why: [`360° ÷ ${tiles} = ${angle}°।`, `Each angle is 360° ÷ ${tiles} = ${angle}°.`],
        }
      return {
        q: [
          `हर टाइल का कोना ${angle}° का है। एक बिंदु के चारों ओर ठीक-ठीक कितनी टाइलें आएँगी?`,
          `Each tile has a corner angle of ${angle}°. How many tiles fit exactly around one point?`,
        ],
        answer: tiles,
        why: [`360° ÷ ${angle}° = ${tiles} टाइलें।`, `So 360° ÷ ${angle}° = ${tiles} tiles fit.`],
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
    tip: ['x के साथ जो क्रियाएँ हुईं, उन्हें उलटे क्रम में वापस करें।', 'Undo what was done to x, in reverse order.'],
    make: fromFour(({ a, b, c }) => {
      const x = (a + c) * b
      return {
        q: [`x/${b} − ${c} = ${a} हो, तो x का मान क्या है?`, `If x/${b} − ${c} = ${a}, what is x?`],
        answer: x,
        why: [
          `दोनों पक्षों में ${c} जोड़ें: ${a} + ${c} = ${a + c}। अब ${b} से गुणा करें: ${a + c} × ${b} = ${x}।`,
          `Add ${c} to both sides: ${a} + ${c} = ${a + c}. Now multiply by ${b}: ${a + c} × ${b} = ${x}.`,
        ],
      }
    }),
  },
]

export const class7Late: readonly Topic[] = [
  {
    id: 'n7-times',
    name: ['शून्यों का गुणन', 'Multiplying powers of ten'],
    rule: [
      '10ᵐ × 10ⁿ = 10ᵐ⁺ⁿ। संख्याओं को अलग समूहों में गुणा करने पर गुणनफल वही रहता है।',
      '10 ᵐ × 10ⁿ = 10 ᵐ ⁺ⁿ . When the factors are grouped again, the product remains the same.',
    ],
    tip: ['पहले आसान जोड़े बनाएँ।', 'Form the easy pairs first.'],
    make: fromFour(({ a, b }) => ({
      q: [`${a} × 25 × 4 × ${b} का मान क्या है?`, `What is the value of ${a} × 25 × 4 × ${b}?`],
      answer: 100 * a * b,
      why: [
        `25 × 4 = 100। ${a} × ${b} × 100 = ${100 * a * b}।`,
        `25 × 4 = 100. The rest is ${a} × ${b} × 100 = ${100 * a * b}.`,
      ],
    })),
  },
  {
    id: 'n7-measurement',
    name: ['दशमलव से इकाई परिवर्तन', 'decimal to unit conversion'],
    rule: ['1 मीटर = 100 सेमी = 1000 मिमी। 1 किलोग्राम = 1000 ग्राम।', '1 m = 100 cm = 1,000 mm. 1 kg = 1,000 gram.'],
    tip: ['इकाई छोटी हो, तो संख्या बड़ी होती है।', 'A smaller unit gives a larger number.'],
    make: fromFour(({ a, b, c }) => {
      const grams = 1000 * a + 100 * b + 10 * c
      return {
        q: [`${a}.${b}${c} किलोग्राम में कितने ग्राम हैं?`, `How many grams are there in ${a}.${b}${c} kg?`],
        answer: grams,
        why: [
          `किलोग्राम को 1000 से गुणा करें: ${a}.${b}${c} × 1000 = ${grams} ग्राम।`,
          `Multiply the kilograms by 1000: ${a}.${b}${c} × 1000 = ${grams} grams.`,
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
      const angle = 10 * a + b
      return {
        q: [
          `दो समांतर रेखाओं के एकांतर अंतःकोण ${angle}° और x° हैं। x का मान क्या है?`,
          `Two parallel lines have the alternate interior angles ${angle}° and x°. What is x?`,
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
      'बाह्य कोण अपने दोनों दूर के अंतःकोणों के योग के बराबर होता है।',
      'An exterior angle is equal to the sum of two distant interior angles.',
    ],
    tip: [
      'बाह्य कोण और उसके पास का अंतःकोण रैखिक युग्म बनाते हैं।',
      'An exterior angle and the interior angle beside it form a linear pair.',
    ],
    make: fromFour(({ a, b }) => {
      const [first, second] = [6 * a, 7 * b]
      return {
        q: [
          `एक त्रिभुज के दो अंतःकोण ${first}° और ${second}° के हैं। तीसरे कोण के पास का बाह्य कोण कितने डिग्री का है?`,
          `Two interior angles of a triangle are ${first}° and ${second}°. How many degrees is the exterior angle at the third corner?`,
        ],
        answer: first + second,
        why: [
          `बाह्य कोण: ${first}° + ${second}° = ${first + second}°।`,
          `The exterior angle is ${first}° + ${second}° = ${first + second}°.`,
        ],
      }
    }),
  },
  {
    id: 'n7-double-bar',
    name: ['दोहरा स्तंभ आलेख', 'Double bar graph'],
    rule: [
      'पैमाना एक ही हो, तो दो समूहों की तुलना के लिए दंडों के पाठ घटाएँ।',
      'With a common scale, subtract the readings of two bars to compare the groups.',
    ],
    tip: [
      'पहले हर समूह का रंग और अक्ष का पैमाना पहचानें।',
      'First identify the colour of each group and the scale of the axis.',
    ],
    make: fromFour(({ a, b, c }) => ({
      q: [
        `एक खेल के दो दंड ${a + b} और ${b} खाने ऊँचे हैं। 1 खाने का मतलब ${c} बच्चे है। ऊँचा दंड कितने ज़्यादा बच्चे दिखाता है?`,
        `The two bars of one game are ${a + b} and ${b} squares high. 1 square stands for ${c} children. How many more children does the taller bar show?`,
      ],
      answer: a * c,
      why: [
        `ऊँचाई का अंतर: ${a + b} − ${b} = ${a} खाने। ${a} × ${c} = ${a * c} बच्चे।`,
        `The heights differ by ${a + b} − ${b} = ${a} squares. So it shows ${a} × ${c} = ${a * c} more children.`,
      ],
    })),
  },
]
