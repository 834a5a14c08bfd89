/*
 * Builds Class 5 questions on whole numbers: place value, patterns, rounding and the four
 * operations. Most topics start from the answer or its parts and compute the numbers in the
 * question from them, so halves and remainders come out as planned and no draw has to be rejected.
 * The result then goes to a frame together with a bilingual explanation that repeats the
 * calculation. Rounding and two-digit multiplication leave the building of the question to shared
 * helpers instead. Nothing is kept between calls; a question depends only on what `r` returns and
 * in which order.
 */
import { pick } from '../../../common/random'
import { counted } from '../../../common/text'
import { multiplyTwo, rounded } from '../../kit/calculating'
import { nquiz } from '../../kit/frames/junior'
import { numberQuestion } from '../../kit/frames/middle'
import { grouped } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const place: Topic = {
  id: 'g5-place',
  name: ['स्थानीय मान', 'Place value'],
  rule: ['स्थानीय मान = अंक × उसके स्थान का मान', 'Place value = Digit × Value of its place'],
  tip: [
    'स्थान दाईं ओर से गिनें: इकाई, दहाई, सैकड़ा, हज़ार, दस हज़ार।',
    'Count the places from the right: ones, tens, hundreds, thousands, ten-thousands.',
  ],
  make(r) {
    const digit = r(2, 9)
    // The three parts fill separate places, so none can disturb the thousands digit. With digit 7,
    // 13 ten-thousands and 452, the number is 130000 + 7000 + 452 = 137452, and the answer is
    // 7000. The last part must stay below 1000, or it would carry into the digit that is asked
    // about.
    const value = grouped(1000 * digit + 10000 * r(10, 19) + r(100, 998))
    return numberQuestion(
      [
        `संख्या ${value} में हज़ार के स्थान पर जो अंक है, उसका स्थानीय मान क्या है?`,
        `What is the place value of the thousands digit in ${value}?`,
      ],
      1000 * digit,
      [digit, 100 * digit, 10000 * digit],
      [
        `हज़ार के स्थान पर ${digit} है। इसलिए उसका स्थानीय मान ${digit} × 1000 = ${1000 * digit} है।`,
        `The thousands digit is ${digit}. So its place value is ${digit} × 1000 = ${1000 * digit}.`,
      ],
    )
  },
}

export const pattern: Topic = {
  id: 'g5-pattern',
  name: ['संख्या पैटर्न', 'Number patterns'],
  rule: ['अगला पद = पिछला पद + समान अंतर', 'Next term = previous term + common difference'],
  tip: [
    'पास-पास के दो पद घटाकर देखें कि हर बार कितना जुड़ता है।',
    'Subtract two neighbouring terms to see what is added each time.',
  ],
  make(r) {
    const first = r(3, 22)
    // At least 3, so the wrong choice `last + 1` can never be the right next term.
    const step = r(3, 9)
    const terms = [0, 1, 2, 3].map(place => first + step * place)
    // Equals the fourth printed term. From 5 in steps of 4 the terms are 5, 9, 13, 17, and the
    // answer is 21. The wrong choices are 18, one step too many at 25, and the earlier term 13.
    const last = first + 3 * step
    return numberQuestion(
      [
        `इस पैटर्न में अगली संख्या कौन-सी है: ${terms.join(', ')}, …?`,
        `What is the next number in this pattern: ${terms.join(', ')}, …?`,
      ],
      last + step,
      [last + 1, last + 2 * step, last - step],
      [
        `हर बार ${step} जुड़ता है। इसलिए अगली संख्या ${last} + ${step} = ${last + step} है।`,
        `Each time ${step} is added. So the next number is ${last} + ${step} = ${last + step}.`,
      ],
    )
  },
}

export const round: Topic = {
  id: 'g5-round',
  name: ['बड़ी संख्याओं का सन्निकटन', 'Rounding large numbers'],
  rule: [
    'निकटतम दहाई, सैकड़े या हज़ार के लिए संख्या के दोनों ओर 10, 100 या 1000 के गुणज देखें। जो गुणज ज़्यादा पास है, वही उत्तर है। संख्या खुद ऐसा गुणज हो, तो वही उत्तर है।',
    'For the nearest ten, hundred or thousand, look at the multiples of 10, 100 or 1000 on both sides of the number. The nearer one is the answer. A number that is itself such a multiple stays as it is.',
  ],
  tip: ['संख्या दोनों गुणजों के ठीक बीच में हो, तो बड़ा गुणज लें।', 'If the number is exactly halfway, take the larger multiple.'],
  make(r) {
    // The bounds keep the rounded result at five digits for all three units: 10001 goes down to
    // 10000 at the lowest, and 98999 goes up to 99000 at the highest.
    const number = r(10001, 98999)
    // The tip tells pupils to go up at the exact middle, for example from 45500 to 46000 for the
    // nearest thousand, so the answer from `rounded` has to agree with that.
    return rounded(number, pick(r, [10, 100, 1000]))
  },
}

export const balanceSums: Topic = {
  id: 'g5-balance-sums',
  name: ['दोनों थैलियाँ बराबर करें', 'Make both bags equal'],
  rule: [
    'एक समूह से 1 चीज़ दूसरे समूह में डालने पर दोनों का अंतर 2 कम हो जाता है। इसलिए जितना अंतर है, उसकी आधी चीज़ें डालें।',
    'Moving 1 thing from one group to the other makes the difference 2 smaller. So move half the difference.',
  ],
  tip: [
    'बड़े ढेर से छोटे ढेर में डालें, कुल संख्या वही रहती है।',
    'Move from the larger pile to the smaller; the total stays the same.',
  ],
  make(r) {
    const second = r(20, 100)
    const moved = r(2, 20)
    // Adding twice the moved marbles makes the difference even and the first bag the fuller one.
    // With 30 in the second bag and 8 to move, the first holds 46; the difference is 16, half of
    // it is 8, and both bags end with 38.
    const first = second + 2 * moved
    const difference = first - second
    return nquiz(
      [
        `पहली थैली में ${first} कंचे हैं और दूसरी थैली में ${second} कंचे। दोनों थैलियों में कंचे बराबर करने के लिए पहली थैली से कितने कंचे दूसरी थैली में डालने होंगे?`,
        `The first bag holds ${first} marbles and the second bag holds ${second}. How many marbles must you move from the first bag to the second to make them equal?`,
      ],
      moved,
      [
        `दोनों का अंतर: ${first} − ${second} = ${difference}। अंतर का आधा: ${difference} ÷ 2 = ${moved}। अब हर थैली में ${second} + ${moved} = ${second + moved} कंचे होंगे।`,
        `The difference is ${first} − ${second} = ${difference}. Half of it is ${difference} ÷ 2 = ${moved}. Each bag then holds ${second} + ${moved} = ${second + moved} marbles.`,
      ],
    )
  },
}

export const largeArith: Topic = {
  id: 'g5-large-arith',
  name: ['बड़ी संख्याएँ जोड़ें और घटाएँ', 'Add and subtract large numbers'],
  rule: [
    'बड़ी संख्याओं को पूरे हज़ार और बाकी भाग में बाँटकर जोड़ या घटा सकते हैं।',
    'To add or subtract large numbers, split them into whole thousands and the rest.',
  ],
  tip: [
    'उत्तर का अंदाज़ा भी लगाएँ और देखें कि आपका उत्तर उसके पास है या नहीं।',
    'Estimate the answer too, and see whether yours is close to it.',
  ],
  make(r) {
    const a = r(10000, 35000)
    const b = r(10000, 45000)
    const sum = a + b
    // Splits `b` for the explanation of the addition. For 23400 + 18250 it shows 23400 + 18000 =
    // 41400, then 41400 + 250 = 41650. When `b` is a full thousand the rest is 0, and a shorter
    // text avoids a pointless "+ 0" step.
    const rest = b % 1000
    const thousands = b - rest
    if (r(0, 1))
      return nquiz(
        [
          `एक स्टेशन पर पहले सप्ताह में ${a} यात्री आए और अगले सप्ताह में ${b} यात्री। दोनों सप्ताहों में कुल कितने यात्री आए?`,
          `A station had ${a} passengers in one week and ${b} in the next. How many passengers came in the two weeks?`,
        ],
        sum,
        rest
          ? [
              `पहले पूरे हज़ार जोड़ें: ${a} + ${thousands} = ${a + thousands}। फिर बाकी जोड़ें: ${a + thousands} + ${rest} = ${sum}।`,
              `First add the whole thousands: ${a} + ${thousands} = ${a + thousands}. Then add the rest: ${a + thousands} + ${rest} = ${sum}.`,
            ]
          : [`${b} में केवल पूरे हज़ार हैं: ${a} + ${b} = ${sum}।`, `${b} has only full thousands: ${a} + ${b} = ${sum}.`],
      )
    // The subtraction reuses the same numbers backwards: the sum is the stock of tickets and `a`
    // the part sold, so `b` is left. The result is therefore at least 10000 and never negative.
    return nquiz(
      [
        `एक क्रिकेट मैच के कुल ${sum} टिकट हैं। सुबह ${a} टिकट बिक गए। अब कितने टिकट बचे हैं?`,
        `There are ${sum} tickets for a cricket match. In the morning ${a} are sold. How many tickets are left?`,
      ],
      b,
      [`${sum} − ${a} = ${b}। जाँचें: ${a} + ${b} = ${sum}।`, `${sum} − ${a} = ${b}. Check: ${a} + ${b} = ${sum}.`],
    )
  },
}

export const multiply: Topic = {
  id: 'g5-multiply',
  name: ['दो अंकों की संख्याओं का गुणा', 'Multiplying two-digit numbers'],
  rule: [
    'एक संख्या को दहाई और इकाई में बाँटें। दोनों भागों से गुणा करें और दोनों उत्तर जोड़ें।',
    'Split one number into tens and ones. Multiply by each part and add the two answers.',
  ],
  tip: ['पहले दहाई वाले भाग से गुणा करें।', 'Multiply by the tens first.'],
  // The helper makes its own draws and writes its own working, so the rule and tip above have to
  // go on matching the method that it explains.
  make: r => multiplyTwo(r, 85),
}

export const efficientProduct: Topic = {
  id: 'g5-efficient-product',
  name: ['आधा और दोगुना करके गुणा', 'Multiply by halving and doubling'],
  rule: [
    'एक संख्या को आधा और दूसरी को दोगुना करने पर गुणनफल वही रहता है।',
    'Halve one number and double the other, and the product stays the same.',
  ],
  tip: ['उस संख्या को आधा करें जिसका आधा आसानी से निकलता है।', 'Halve the number that is easy to halve.'],
  make(r) {
    // Always even, from 16 to 70, so that halving gives a whole number.
    const a = 2 * r(8, 35)
    // These all end in 5, so doubling gives a multiple of ten, which makes the second product the
    // easier one: 36 × 25 becomes 18 × 50 = 900.
    const b = pick(r, [5, 15, 25, 35, 45])
    const half = a / 2
    const double = 2 * b
    const product = a * b
    return nquiz(
      [
        `एक संख्या को आधा और दूसरी को दोगुना करके ${a} × ${b} का गुणनफल निकालें।`,
        `Halve one number and double the other to work out ${a} × ${b}.`,
      ],
      product,
      [
        `${a} का आधा: ${a} ÷ 2 = ${half}। ${b} का दोगुना: ${b} × 2 = ${double}। इसलिए ${a} × ${b} = ${half} × ${double} = ${product}।`,
        `Half of ${a} is ${a} ÷ 2 = ${half}. Double ${b} is ${b} × 2 = ${double}. So ${a} × ${b} = ${half} × ${double} = ${product}.`,
      ],
    )
  },
}

export const divide: Topic = {
  id: 'g5-divide',
  name: ['भरे डिब्बे, बची गेंदें', 'Full boxes and leftover balls'],
  rule: [
    'भाज्य = भाजक × भागफल + शेषफल। शेषफल 0 हो सकता है, पर वह भाजक से हमेशा छोटा होता है।',
    'Dividend = divisor × quotient + remainder. The remainder can be 0 and is always less than the divisor.',
  ],
  tip: [
    'सब कुछ रखना हो और कुछ बच जाए, तो एक डिब्बा या एक बस और लें।',
    'When everything must fit and something is left over, take one more box or bus.',
  ],
  make(r) {
    const size = r(11, 35)
    const groups = r(12, 95)
    // Less than `size`, which makes `groups` the true quotient and `rest` the true remainder. It
    // can be 0, and the texts below treat that case separately.
    const rest = r(0, size - 1)
    const balls = size * groups + rest
    // Picks what is asked about the same division: full boxes, balls left over, or boxes needed
    // for everything. For 245 balls in twelves, 245 = 12 × 20 + 5, and the answers are 20, 5 and
    // 21.
    const form = r(0, 2)
    const inRows = form === 1
    const split = `${balls} = ${size} × ${groups}`
    // All three forms share this working, so it is built before they part. Only the words for rows
    // or boxes change, and a remainder of 0 gets a sentence of its own instead of "+ 0".
    const [workingHi, workingEn] = rest
      ? [
          `भाग दें: ${split} + ${rest}। ${groups} ${inRows ? 'कतारें पूरी बनती' : 'डिब्बे पूरे भरते'} हैं और ${counted(rest, 'गेंद बचती है', 'गेंदें बचती हैं')}।`,
          `Divide: ${split} + ${rest}. That gives ${groups} full ${inRows ? 'rows' : 'boxes'} and ${counted(rest, 'ball', 'balls')} left over.`,
        ]
      : [
          `भाग दें: ${split}। शेषफल 0 है, इसलिए सभी गेंदें ठीक ${groups} ${inRows ? 'कतारों' : 'डिब्बों'} में आ जाती हैं।`,
          `Divide: ${split}. The remainder is 0, so all the balls fit exactly into ${groups} ${inRows ? 'rows' : 'boxes'}.`,
        ]
    if (form === 0)
      return nquiz(
        [
          `आपके पास ${balls} गेंदें हैं। एक डिब्बे में ${size} गेंदें आती हैं। कितने डिब्बे पूरे भरेंगे?`,
          `You have ${balls} balls. One box holds ${size}. How many boxes can you fill completely?`,
        ],
        groups,
        [workingHi, workingEn],
      )
    if (form === 1)
      return nquiz(
        [
          `आप ${balls} गेंदों को कतारों में रखते हैं। हर पूरी कतार में ${size} गेंदें हैं। आखिर में कितनी गेंदें बचेंगी?`,
          `You set out ${balls} balls in full rows of ${size}. How many balls are left over?`,
        ],
        rest,
        [workingHi, workingEn],
      )
    // Leftover balls need a box of their own, even if there is just one. Without a remainder the
    // full boxes are enough, so adding 1 every time would be wrong.
    const boxes = rest ? groups + 1 : groups
    // Appended straight to the shared working, hence the space at the start. With no remainder
    // both parts are empty and the working stands alone.
    const [lastHi, lastEn] = rest
      ? [
          ` बाकी के लिए एक डिब्बा और चाहिए: ${groups} + 1 = ${boxes}।`,
          ` One more box is needed for the rest: ${groups} + 1 = ${boxes}.`,
        ]
      : ['', '']
    return nquiz(
      [
        `आपको सभी ${balls} गेंदें डिब्बों में रखनी हैं। एक डिब्बे में ज़्यादा से ज़्यादा ${size} गेंदें आती हैं। कम से कम कितने डिब्बे चाहिए?`,
        `You have to pack all ${balls} balls. One box holds at most ${size}. What is the smallest number of boxes you need?`,
      ],
      boxes,
      [workingHi + lastHi, workingEn + lastEn],
    )
  },
}
