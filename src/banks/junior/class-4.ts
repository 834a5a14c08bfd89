/*
 * Produces the class 4 maths exercises in Hindi and English, from place value and measurement to
 * leap years and the 24-hour clock. Small tables at the top supply fractions, solids, multiples
 * and angles, and the topics pick rows from them or draw numbers from `r`. The inputs are usually
 * chosen so that the answer is known beforehand, then the question, answer and working go to
 * `quiz`, `numberQuiz` or `nquiz`. Longer generators stand as functions above the topic list, and
 * some topics use generators shared with other banks. Nothing is remembered between exercises.
 */
import { pick, type RandomInt } from '../../common/random'
import { counted, type Pair } from '../../common/text'
import type { Exercise, Topic } from '../../common/topic'
import { clock } from '../numbers'
import { centimetres, metres } from '../units'
import { nquiz, numberQuiz, quiz } from './frame'
import { angleClasses } from './names'
import { circleDiameter, groupTable, lineSym, moneySum, multiplyTwo, sequence } from './shared'

/**
 * These pairs label numeric answers, Hindi first and English second. `numberQuiz` takes the unit
 * after the worked solution as its fifth argument, while `nquiz` takes it fourth, before any wrong
 * answers.
 */
const squareMetres: Pair = ['वर्ग मीटर', 'm²']
const grams: Pair = ['ग्राम', 'g']
const millilitres: Pair = ['मिलीलीटर', 'mL']
const minutes: Pair = ['मिनट', 'minutes']
const dayUnit: Pair = ['दिन', 'days']

/**
 * Numerator first, then denominator. Each fraction is below 1 and in lowest terms. `g4-fraction`
 * builds its total as a multiple of the denominator, so any proper fraction added here still gives
 * whole numbers.
 */
const fractions = [
  [1, 2],
  [1, 4],
  [3, 4],
  [2, 3],
  [1, 3],
]

/** The faces of a solid. Worked examples read its English name and numbers from the question. */
const faceCounts: readonly (readonly [solid: Pair, bases: number, sides: number])[] = [
  [['त्रिभुजाकार प्रिज़्म', 'triangular prism'], 2, 3],
  [['चतुर्भुजाकार प्रिज़्म', 'prism with a four-sided base'], 2, 4],
  [['पंचभुजाकार प्रिज़्म', 'pentagonal prism'], 2, 5],
  [['चतुर्भुजाकार पिरामिड', 'pyramid with a four-sided base'], 1, 4],
  [['त्रिभुजाकार पिरामिड', 'triangular pyramid'], 1, 3],
  [['पंचभुजाकार पिरामिड', 'pentagonal pyramid'], 1, 5],
]

/** Two numbers and the first number that is in both of their tables. */
const sharedMultiples = [
  [2, 3, 6],
  [3, 4, 12],
  [4, 6, 12],
  [3, 5, 15],
  [4, 5, 20],
  [6, 8, 24],
]

/**
 * Lists a times table up to and including `last`, so `last` has to be a multiple of `number`:
 * `multiples(4, 12)` has length 3 and gives "4, 8, 12". With an uneven quotient the length is cut
 * down to a whole number and the list ends before `last`.
 */
const multiples = (number: number, last: number) =>
  Array.from({ length: last / number }, (_, place) => number * (place + 1)).join(', ')

/** Angles by size, each with the place of its class. */
const angles = [[20, 30, 45, 60, 75], [90], [100, 120, 135, 150, 170], [180]].flatMap((sizes, place) =>
  sizes.map(size => ({ size, place })),
)

/** In the order of the angle classes. */
const angleReasons: readonly Pair[] = [
  ['यह समकोण (90°) से छोटा है। इसलिए यह न्यून कोण है।', 'It is smaller than a right angle (90°). So it is an acute angle.'],
  [
    'यह पूरे चक्कर का ठीक एक चौथाई है। इसलिए यह समकोण है।',
    'It is exactly a quarter of a full turn. So it is a right angle.',
  ],
  [
    'यह समकोण से बड़ा और सरल कोण (180°) से छोटा है। इसलिए यह अधिक कोण है।',
    'It is larger than a right angle and smaller than a straight angle (180°). So it is an obtuse angle.',
  ],
  [
    'इसकी दोनों किरणें उलटी दिशाओं में जाकर एक सीधी रेखा बनाती हैं। इसलिए यह सरल कोण है।',
    'Its two rays go in opposite directions and form a straight line. So it is a straight angle.',
  ],
]

/**
 * The place stored with an angle is an index into both `angleClasses` and `angleReasons`, so the
 * groups in `angles` and those two lists must keep one order: acute, right, obtuse, straight. For
 * 135° the place is 2, which selects the obtuse class and its reason. Reordering only one list
 * would pair angles with the wrong explanation.
 */
function angleType(r: RandomInt): Exercise {
  const { size, place } = pick(r, angles)
  const answer = angleClasses[place]
  // The answer comes from `angleClasses` itself, so the comparison by `!==` drops that entry and
  // leaves the other classes as wrong options. A copied pair would not be filtered out, because
  // arrays compare by reference.
  return quiz(
    [`एक कोण ${size}° का है। यह किस प्रकार का कोण है?`, `An angle measures ${size}°. What type of angle is it?`],
    answer,
    angleClasses.filter(angle => angle !== answer),
    angleReasons[place],
  )
}

/** The perimeter of a triangle. The third side always closes it. */
function boundary(r: RandomInt): Exercise {
  const a = r(3, 9)
  const b = r(3, 9)
  // Keeps the third side strictly between the difference and the sum of the other two, the
  // condition for a real triangle. For sides 4 and 9 it runs from 6 to 12; 5 or 13 would flatten
  // the figure into a line. As both sides are at least 3, the range is never empty.
  const c = r(Math.abs(a - b) + 1, a + b - 1)
  const around = a + b + c
  return nquiz(
    [
      `एक त्रिभुजाकार बगीचे की भुजाएँ ${a} मीटर, ${b} मीटर और ${c} मीटर लंबी हैं। उसके किनारे-किनारे एक पूरा चक्कर कितना लंबा होगा?`,
      `The sides of a triangular garden are ${a} m, ${b} m and ${c} m long. How far is one trip around its boundary?`,
    ],
    around,
    [`तीनों भुजाएँ जोड़ें: ${a} + ${b} + ${c} = ${around} मीटर।`, `Add all three sides: ${a} + ${b} + ${c} = ${around} m.`],
    metres,
  )
}

/** Litres and millilitres in millilitres. */
function capacity(r: RandomInt): Exercise {
  const litres = r(1, 8)
  // Multiples of 50 from 50 to 950, always less than a litre and never 0. The wrong answer
  // `whole`, which forgets this part, therefore cannot equal the total.
  const rest = 50 * r(1, 19)
  const whole = 1000 * litres
  const total = whole + rest
  // For 3 L 250 mL the answer is 3000 + 250 = 3250. The wrong answers take a litre as 100 mL
  // (550), add the bare numbers (253), or leave out the millilitres (3000).
  return nquiz(
    [
      `एक कैन में ${litres} लीटर ${rest} मिलीलीटर पानी है। कैन में कुल कितने मिलीलीटर पानी है?`,
      `A can holds ${litres} L ${rest} mL of water. How many millilitres is that altogether?`,
    ],
    total,
    [
      `${litres} लीटर = ${litres} × 1000 मिलीलीटर = ${whole} मिलीलीटर। ${whole} + ${rest} = ${total} मिलीलीटर।`,
      `First, ${litres} L = ${litres} × 1000 mL = ${whole} mL. Then ${whole} + ${rest} = ${total} mL.`,
    ],
    millilitres,
    [100 * litres + rest, litres + rest, whole],
  )
}

export const class4: readonly Topic[] = [
  {
    id: 'g4-place',
    name: ['हज़ार का अंक', 'The thousands digit'],
    rule: ['1 हज़ार = 10 सैकड़े = 1000 इकाइयाँ', '1 thousand = 10 hundreds = 1000 ones'],
    tip: [
      'चार अंकों की संख्या में बाईं ओर से पहला अंक हज़ार का अंक होता है।',
      'In a four-digit number, the first digit from the left is the thousands digit.',
    ],
    make(r) {
      const k = r(1, 9)
      // At least one hundred is present, so `n` is never a plain thousand such as 4000. That lets
      // the whole number serve as a wrong answer to the question about its thousands digit. Tens
      // and ones may be 0 and still appear in the expanded form.
      const h = r(1, 9)
      const t = r(0, 9)
      const u = r(0, 9)
      const thousands = 1000 * k
      const n = thousands + 100 * h + 10 * t + u
      const expanded = `${n} = 1000 × ${k} + 100 × ${h} + 10 × ${t} + ${u}`
      // With 4706 in the register the answer is 4000. The wrong answers give the digit the value
      // of hundreds (400), name the digit alone (4), or repeat the whole number (4706).
      return numberQuiz(
        [
          `एक गोदाम के रजिस्टर में ${n} चीज़ें दर्ज हैं। इस संख्या में हज़ार के अंक का स्थानीय मान क्या है?`,
          `A warehouse log shows ${n} items. What is the place value of the thousands digit?`,
        ],
        thousands,
        [100 * k, k, n],
        [
          `संख्या का विस्तारित रूप लिखें: ${expanded}। हज़ार के अंक का स्थानीय मान 1000 × ${k} = ${thousands} है।`,
          `Write the number in parts: ${expanded}. The thousands digit is worth 1000 × ${k} = ${thousands}.`,
        ],
      )
    },
  },
  {
    id: 'g4-split-product',
    name: ['तोड़कर गुणा करें', 'Split and multiply'],
    rule: [
      'संख्या × (दहाई + इकाई) = संख्या × दहाई + संख्या × इकाई',
      'Number × (tens + ones) = number × tens + number × ones',
    ],
    tip: [
      'दो अंकों की संख्या को दो भागों में तोड़ें, हर भाग से गुणा करें और फिर जोड़ें।',
      'Split the two-digit number, multiply each part, then add.',
    ],
    make(r) {
      const rows = r(3, 9)
      const tens = 10 * r(1, 4)
      // Never 0, so the second factor always has two parts to split. Together with tens of 10 to
      // 40 it gives between 11 and 48 seats in a coach.
      const ones = r(1, 8)
      const each = tens + ones
      const total = rows * each
      const working = `${rows} × ${each} = ${rows} × ${tens} + ${rows} × ${ones} = ${rows * tens} + ${rows * ones} = ${total}`
      // For 6 coaches of 34 seats the working is 180 + 24 = 204. The wrong answers add the ones
      // without multiplying them (184), count one seat too many in each coach (210), or forget the
      // ones altogether (180).
      return numberQuiz(
        [
          `एक रेलगाड़ी में ${rows} डिब्बे हैं। हर डिब्बे में ${each} सीटें हैं। कुल कितनी सीटें हैं?`,
          `There are ${rows} train coaches with ${each} seats each. Count in groups of ${each}. How many seats are there?`,
        ],
        total,
        [rows * tens + ones, total + rows, rows * tens],
        [`${each} को ${tens} + ${ones} लिखें। ${working}।`, `Write ${each} as ${tens} + ${ones}. So ${working}.`],
      )
    },
  },
  {
    id: 'g4-remainder',
    name: ['बची हुई बोतलें', 'Bottles left over'],
    rule: [
      'कुल = भाजक × भागफल + शेषफल। शेषफल हमेशा भाजक से छोटा होता है।',
      'Total = divisor × quotient + remainder. The remainder is always less than the divisor.',
    ],
    tip: [
      'जितने पूरे समूह बन सकें, उतने बनाएँ; जो बचता है, वही शेषफल है।',
      'Make as many full groups as you can; what is left is the remainder.',
    ],
    make(r) {
      const size = r(3, 9)
      const groups = r(3, 9)
      // Must stay below the pack size, or another full pack could be made and the answer would no
      // longer be the remainder. Starting at 1 means some bottles are always left over.
      const rem = r(1, size - 1)
      const packed = size * groups
      // The total is worked out backwards from packs and remainder, so no division is needed. With
      // packs of 7, 5 full packs and 3 left over, the question shows 38 bottles, and the solution
      // takes 38 − 35 = 3.
      const total = packed + rem
      return numberQuiz(
        [
          `${total} बोतलें पैकेटों में रखनी हैं। हर पैकेट में ${size} बोतलें आती हैं। जितने पैकेट पूरे भर सकें, उतने भरें। कितनी बोतलें बचेंगी?`,
          `Put ${total} bottles into packs of ${size}. How many bottles will be left outside the full packs?`,
        ],
        rem,
        [groups, size, rem - 1, rem + 1],
        [
          `${groups} पूरे पैकेटों में ${size} × ${groups} = ${packed} बोतलें आती हैं। बची हुई बोतलें: ${total} − ${packed} = ${rem}।`,
          `The ${groups} full packs hold ${size} × ${groups} = ${packed} bottles. Left outside: ${total} − ${packed} = ${rem}.`,
        ],
      )
    },
  },
  {
    id: 'g4-fraction',
    name: ['फलों में केले', 'Bananas among the fruit'],
    rule: [
      'कुल संख्या को भिन्न के हर से भाग दें, फिर अंश से गुणा करें।',
      'Divide the total by the denominator, then multiply by the numerator.',
    ],
    tip: [
      'नीचे की संख्या बताती है कि कितने बराबर भाग करने हैं, ऊपर की संख्या बताती है कि कितने भाग लेने हैं।',
      'The bottom number tells how many equal parts to make, the top number how many to take.',
    ],
    make(r) {
      const [top, bottom] = pick(r, fractions)
      const piece = r(3, 10)
      // Multiplying by the denominator makes the later division exact. For 3/4 with a part of 6,
      // there are 24 pieces of fruit and 6 × 3 = 18 bananas. Stopping after the division would
      // give 6, which is among the wrong answers.
      const total = piece * bottom
      const bananas = piece * top
      return numberQuiz(
        [
          `सैर के लिए ${total} फल रखे गए हैं। इनमें से ${top}/${bottom} केले हैं। केलों की संख्या कितनी है?`,
          `Of the ${total} pieces of fruit packed for a trip, ${top}/${bottom} are bananas. How many are bananas?`,
        ],
        bananas,
        [piece, total, bananas + 1, bananas - 1],
        [
          `फलों के ${bottom} बराबर भाग करें: ${total} ÷ ${bottom} = ${piece}। इनमें से ${top} भाग लें: ${piece} × ${top} = ${bananas}।`,
          `Make ${bottom} equal parts: ${total} ÷ ${bottom} = ${piece}. Take ${top} of these parts: ${piece} × ${top} = ${bananas}.`,
        ],
      )
    },
  },
  {
    id: 'g4-perimeter',
    name: ['बगीचे का चक्कर', 'Once around the garden'],
    rule: ['आयत का परिमाप = 2 × (लंबाई + चौड़ाई)', 'Perimeter of a rectangle = 2 × (length + width)'],
    tip: ['चारों भुजाएँ जोड़ें और याद रखें कि आमने-सामने की भुजाएँ बराबर होती हैं।', 'Add all four sides; opposite sides are equal.'],
    make(r) {
      const width = r(2, 7)
      // Adding at least 1 makes the length greater than the width, so the garden is never a square
      // and "long" and "wide" fit the numbers.
      const length = width + r(1, 7)
      const p = 2 * (length + width)
      const sum = `${length} + ${width} + ${length} + ${width} = 2 × (${length} + ${width}) = ${p}`
      // A garden of 9 m by 4 m has a perimeter of 26 m. The wrong answers add only two sides (13),
      // find the area (36), count just the two long sides (18), or miss by 2 (28).
      return numberQuiz(
        [
          `एक आयताकार बगीचा ${length} मीटर लंबा और ${width} मीटर चौड़ा है। उसके चारों ओर एक चक्कर लगाने में आप कितना चलेंगे?`,
          `A rectangular garden is ${length} m long and ${width} m wide. How far will you walk around it once?`,
        ],
        p,
        [length + width, length * width, 2 * length, p + 2],
        [`चारों भुजाएँ जोड़ें: ${sum} मीटर।`, `Add all four sides: ${sum} m.`],
        metres,
      )
    },
  },
  {
    id: 'g4-area',
    name: ['फ़र्श का क्षेत्रफल', 'The area of a floor'],
    rule: [
      'आयत का क्षेत्रफल = लंबाई × चौड़ाई। लंबाई और चौड़ाई मीटर में हों, तो क्षेत्रफल वर्ग मीटर में मिलता है।',
      'Area of a rectangle = length × width. Sides in metres give an area in square metres.',
    ],
    tip: [
      '1 मीटर भुजा वाली वर्गाकार टाइल 1 वर्ग मीटर ढकती है, इसलिए ऐसी टाइलें एक-एक कतार करके गिनें।',
      'A square tile of side 1 metre covers 1 square metre, so count such tiles row by row.',
    ],
    make(r) {
      const width = r(2, 8)
      const length = width + r(1, 7)
      const area = length * width
      // For 8 m by 5 m the solution lays 5 rows of 8 tiles, 40 m² in all. The wrong answers are
      // the sum of the sides (13), the perimeter (26) and the area with `width` added once more
      // (45).
      return numberQuiz(
        [
          `एक फ़र्श ${length} मीटर लंबा और ${width} मीटर चौड़ा है। उसका क्षेत्रफल कितना है?`,
          `What is the area of a floor ${length} m long and ${width} m wide?`,
        ],
        area,
        [length + width, 2 * (length + width), area + width],
        [
          `1 वर्ग मीटर की टाइलें बिछाएँ: ${width} कतारें और हर कतार में ${length} टाइलें। ${length} × ${width} = ${area} वर्ग मीटर।`,
          `Lay tiles of 1 m² each: ${width} rows with ${length} tiles in each row. So ${length} × ${width} = ${area} m².`,
        ],
        squareMetres,
      )
    },
  },
  {
    id: 'g4-weight',
    name: ['किलोग्राम से ग्राम', 'Kilograms to grams'],
    rule: ['1 किलोग्राम = 1000 ग्राम', '1 kilogram = 1000 grams'],
    tip: [
      'पहले पूरे किलोग्राम को ग्राम में बदलें, फिर बाकी ग्राम जोड़ें।',
      'Turn the whole kilograms into grams, then add the other grams.',
    ],
    make(r) {
      const kg = r(1, 8)
      const g = 50 * r(1, 19)
      const whole = 1000 * kg
      const total = whole + g
      // The grams run from 50 to 950, so they never fill a kilogram. For 5 kg 400 g the answer is
      // 5400, against 900 (a kilogram taken as 100 g), 405 (numbers simply added) and 5000 (grams
      // forgotten).
      return numberQuiz(
        [
          `एक पार्सल का वज़न ${kg} किलोग्राम ${g} ग्राम है। उसका कुल वज़न कितने ग्राम है?`,
          `A parcel weighs ${kg} kg ${g} g. What is its total mass in grams?`,
        ],
        total,
        [100 * kg + g, kg + g, whole],
        [
          `${kg} किलोग्राम = ${kg} × 1000 ग्राम = ${whole} ग्राम। ${whole} + ${g} = ${total} ग्राम।`,
          `First, ${kg} kg = ${kg} × 1000 g = ${whole} g. Then ${whole} + ${g} = ${total} g.`,
        ],
        grams,
      )
    },
  },
  {
    id: 'g4-duration',
    name: ['सुबह की रेल यात्रा', 'A morning train journey'],
    rule: [
      'पहले अगले पूरे घंटे तक के मिनट गिनें, फिर वहाँ से पहुँचने तक के मिनट जोड़ें।',
      'Count the minutes to the next full hour, then add the minutes up to the arrival.',
    ],
    tip: [
      '1 घंटे में 60 मिनट होते हैं, इसलिए यात्रा को पूरे घंटे पर दो भागों में बाँटें।',
      '1 hour has 60 minutes, so split the journey at the full hour.',
    ],
    make(r) {
      // The hour, start and end limits work together. The train leaves 35 to 55 minutes past the
      // hour and arrives 5 to 30 minutes past the next, so the trip crosses exactly one full hour.
      // The latest arrival is 11:30, which keeps the journey in the morning as the question says.
      const hour = r(6, 10)
      const start = 5 * r(7, 11)
      const end = 5 * r(1, 6)
      // The trip is split at the full hour. Leaving at 8:40 and arriving at 9:25 gives 60 − 40 =
      // 20 minutes before nine and 25 after it, 45 in all. Both parts are at least 5 minutes, so
      // neither step of the solution is empty.
      const before = 60 - start
      const duration = before + end
      const leaves = clock(hour, start)
      const full = clock(hour + 1, 0)
      const arrives = clock(hour + 1, end)
      return numberQuiz(
        [
          `एक रेलगाड़ी सुबह ${leaves} बजे चलती है और ${arrives} बजे अगले स्टेशन पर पहुँचती है। यात्रा में कितने मिनट लगते हैं?`,
          `A morning train leaves at ${leaves} and arrives at ${arrives}. How many minutes does the journey take?`,
        ],
        duration,
        [start - end, start + end, duration + 5, duration - 5],
        [
          `${leaves} से ${full} तक ${before} मिनट। ${full} से ${arrives} तक ${end} मिनट। ${before} + ${end} = ${duration} मिनट।`,
          `From ${leaves} to ${full} is ${before} minutes. From ${full} to ${arrives} is ${end} minutes. So ${before} + ${end} = ${duration} minutes.`,
        ],
        minutes,
      )
    },
  },
  {
    id: 'g4-nets',
    name: ['ठोस का जाल', 'The net of a solid'],
    rule: [
      'ठोस को खोलकर चपटा फैलाने से उसका जाल बनता है। जाल में हर फलक एक बार दिखता है।',
      'A net is a solid unfolded and laid flat. It shows every face once.',
    ],
    tip: ['पहले आधार गिनें, फिर पार्श्व फलक, यानी बगल के फलक।', 'Count the bases first, then the side faces.'],
    make(r) {
      const [[solidHi, solidEn], bases, sides] = pick(r, faceCounts)
      // The table holds bases and side faces apart so that the solution can add them. A pentagonal
      // prism has 2 + 5 = 7 faces, a triangular pyramid 1 + 3 = 4.
      const faces = bases + sides
      return nquiz(
        [
          `एक ${solidHi} में ${bases} आधार फलक और ${sides} पार्श्व फलक हैं। उसके जाल में कुल कितने फलक दिखते हैं?`,
          `A ${solidEn} has ${bases} base face(s) and ${sides} side faces. How many faces does its net show?`,
        ],
        faces,
        [
          `आधार भी फलक होता है। ${bases} + ${sides} = ${faces} फलक।`,
          `Every base is a face too. So ${bases} + ${sides} = ${faces} faces.`,
        ],
      )
    },
  },
  {
    id: 'g4-angles',
    name: ['कोण के प्रकार', 'Types of angles'],
    rule: [
      'न्यून कोण 90° से छोटा और समकोण ठीक 90° का होता है। अधिक कोण 90° से बड़ा और 180° से छोटा होता है। सरल कोण 180° का होता है।',
      'An acute angle is less than 90° and a right angle is exactly 90°. An obtuse angle is more than 90° and less than 180°. A straight angle is 180°.',
    ],
    tip: [
      'किताब का कोना समकोण होता है, कोण की तुलना उसी से करें।',
      'The corner of a book is a right angle, so compare the angle with it.',
    ],
    make: angleType,
  },
  {
    id: 'g4-circle',
    name: ['त्रिज्या और व्यास', 'Radius and diameter'],
    rule: [
      'व्यास = 2 × त्रिज्या। वृत्त का हर बिंदु केंद्र से बराबर दूरी पर होता है।',
      'Diameter = 2 × radius. Every point of a circle is equally far from its centre.',
    ],
    tip: [
      'व्यास केंद्र से होकर जाता है, इसलिए उसमें दो त्रिज्याएँ होती हैं।',
      'A diameter passes through the centre, so it is two radii long.',
    ],
    make: circleDiameter,
  },
  {
    id: 'g4-grid',
    name: ['पंक्ति और स्तंभ', 'Rows and columns'],
    rule: [
      'नीचे जाने पर पंक्ति का क्रमांक बढ़ता है। दाईं ओर जाने पर स्तंभ का क्रमांक बढ़ता है।',
      'Going down adds to the row number. Going right adds to the column number.',
    ],
    tip: ['पहले नई पंक्ति निकालें, फिर नया स्तंभ।', 'Find the new row first, then the new column.'],
    make(r) {
      const row = r(1, 4)
      const column = r(1, 4)
      // Both moves are at least one square. This is what keeps the wrong positions, which skip one
      // move or both, different from the answer and from each other.
      const down = r(1, 3)
      const right = r(1, 3)
      const newRow = row + down
      const newColumn = column + right
      const answer = `(${newRow}, ${newColumn})`
      // From row 2, column 3, moving 1 down and 2 right leads to (3, 5). The wrong answers are (2,
      // 5) without the downward move, (3, 3) without the move to the right, and (2, 3) for a
      // counter that has not moved.
      return quiz(
        [
          `पंक्तियाँ ऊपर से और स्तंभ बाईं ओर से गिनें। एक गोटी पंक्ति ${row}, स्तंभ ${column} में है। उसे ${counted(down, 'खाना', 'खाने')} नीचे और ${counted(right, 'खाना', 'खाने')} दाईं ओर चलाएँ। अब वह किस (पंक्ति, स्तंभ) में है?`,
          `Count rows from the top and columns from the left. A counter is in row ${row}, column ${column}. Move it square by square: ${down} down and ${right} right. In which (row, column) is it now?`,
        ],
        answer,
        [`(${row}, ${newColumn})`, `(${newRow}, ${column})`, `(${row}, ${column})`],
        [
          `पंक्ति: ${row} + ${down} = ${newRow}। स्तंभ: ${column} + ${right} = ${newColumn}। अब गोटी ${answer} में है।`,
          `Row: ${row} + ${down} = ${newRow}. Column: ${column} + ${right} = ${newColumn}. The counter is now in ${answer}.`,
        ],
      )
    },
  },
  {
    id: 'g4-odd',
    name: ['सम या विषम?', 'Odd or even?'],
    rule: [
      'चीज़ों की संख्या सम हो, तो सबकी जोड़ी बन जाती है। संख्या विषम हो, तो एक चीज़ अकेली बचती है।',
      'An even number of things can all be paired. An odd number of things leaves one over.',
    ],
    tip: [
      'इकाई का अंक 0, 2, 4, 6 या 8 हो, तो संख्या सम होती है।',
      'If the ones digit is 0, 2, 4, 6 or 8, the number is even.',
    ],
    make(r) {
      const half = r(8, 190)
      // Serves as a flag for the wording and as the number added to an even base, so 1 makes the
      // answer odd and 0 leaves it even.
      const odd = r(0, 1)
      const a = 2 * half
      const answer = a + odd
      // These three have the opposite parity to the answer, so exactly one number in the question
      // fits. With half = 20 and an odd answer of 41 they are 40, 42 and 44; for the even answer
      // 40 they are 41, 43 and 45.
      const wrong = [a + 1 - odd, a + 3 - odd, a + 5 - odd]
      const [parityHi, parityEn] = odd ? ['विषम', 'odd'] : ['सम', 'even']
      // The question names the middle wrong number first and the answer second, so the four are
      // not in rising order. In the odd example it reads 42, 41, 40 and 44. The same `wrong` list
      // is passed on as the options, which keeps text and choices in step.
      return nquiz(
        [
          `${wrong[1]}, ${answer}, ${wrong[0]} और ${wrong[2]} में से कौन-सी संख्या ${parityHi} है?`,
          `Which of ${wrong[1]}, ${answer}, ${wrong[0]} and ${wrong[2]} is ${parityEn}?`,
        ],
        answer,
        odd
          ? [
              `जोड़ियाँ बनाएँ: ${answer} = 2 × ${half} + 1। एक चीज़ अकेली बचती है, इसलिए ${answer} विषम है।`,
              `Make pairs: ${answer} = 2 × ${half} + 1. One is left over, so ${answer} is odd.`,
            ]
          : [
              `जोड़ियाँ बनाएँ: ${answer} = 2 × ${half}। सबकी जोड़ी बन जाती है, इसलिए ${answer} सम है।`,
              `Make pairs: ${answer} = 2 × ${half}. Each one has a partner, so ${answer} is even.`,
            ],
        undefined,
        wrong,
      )
    },
  },
  {
    id: 'g4-series',
    name: ['संख्याओं का पैटर्न', 'Number patterns'],
    rule: [
      'हर कदम पर एक ही संख्या जुड़ती है या एक ही संख्या घटती है।',
      'Every step adds the same number, or every step subtracts the same number.',
    ],
    tip: [
      'पास-पास की दो संख्याओं का अंतर निकालें और देखें कि संख्याएँ बढ़ रही हैं या घट रही हैं।',
      'Find the difference between two neighbours and see whether the numbers go up or down.',
    ],
    make(r) {
      // With a start of at least 2010, falling patterns have plenty of room: twenty steps of −100
      // still end above 0.
      const start = r(2010, 5999)
      return sequence(start, pick(r, [100, 50, 25, -25, -50, -100]))
    },
  },
  {
    id: 'g4-fraction-picture',
    name: ['पट्टी का नीला भाग', 'The blue part of a strip'],
    rule: [
      'अंश बताता है कि कितने भाग लिए गए हैं। हर बताता है कि कुल कितने बराबर भाग हैं।',
      'The numerator counts the parts taken. The denominator counts all the equal parts.',
    ],
    tip: ['पहले सभी बराबर भाग गिनें, फिर नीले भाग।', 'Count all the equal parts first, then the blue ones.'],
    make(r) {
      const d = r(3, 10)
      // Stays between 1 and `d - 1`, so the blue part is a proper fraction, neither empty nor the
      // whole strip. The smallest `d` is 3, which always leaves at least two choices.
      const n = r(1, d - 1)
      const answer = `${n}/${d}`
      // The question fixes the denominator because the fraction is not reduced: 2 of 4 parts is
      // expected as 2/4, not 1/2. For 3 blue parts of 8 the wrong answers are 8/3, 4/8 and 3/9.
      // None of these forms ever equals the answer in value.
      return quiz(
        [
          `एक पट्टी ${d} बराबर भागों में बँटी है। इनमें से ${counted(n, 'भाग नीला है', 'भाग नीले हैं')}। नीले भाग को ऐसी भिन्न में लिखें, जिसका हर ${d} हो।`,
          `A strip is divided into ${d} equal parts. Of these, ${n} are blue. Which fraction gives the blue part with denominator ${d}?`,
        ],
        answer,
        [`${d}/${n}`, `${n + 1}/${d}`, `${n}/${d + 1}`],
        [
          `अंश में नीले भागों की संख्या लिखें: ${n}। हर में सभी भागों की संख्या लिखें: ${d}। इसलिए भिन्न ${answer} है।`,
          `Write the number of blue parts as the numerator: ${n}. Write the number of all parts as the denominator: ${d}. So the fraction is ${answer}.`,
        ],
      )
    },
  },
  {
    id: 'g4-ruler',
    name: ['पैमाने पर रिबन', 'A ribbon on the ruler'],
    rule: ['लंबाई = आखिरी निशान − पहला निशान', 'Length = end mark − start mark'],
    tip: [
      'अगर रिबन 0 से शुरू न हो, तो केवल आखिरी निशान पढ़ना काफ़ी नहीं है।',
      'When the ribbon does not start at 0, reading the end mark is not enough.',
    ],
    make(r) {
      const start = r(1, 11)
      // The ribbon starts at 1 or later, so reading only the end mark never gives its length.
      // Ending at least 2 beyond the start makes it 2 cm or longer. From mark 7 to mark 19 it
      // measures 12 cm.
      const end = r(start + 2, 30)
      const length = end - start
      return nquiz(
        [
          `पैमाने पर एक रिबन ${start} सेमी के निशान से शुरू होता है और ${end} सेमी के निशान पर खत्म होता है। रिबन कितना लंबा है?`,
          `On a ruler, a ribbon starts at the ${start} cm mark and ends at the ${end} cm mark. How long is the ribbon?`,
        ],
        length,
        [
          `लंबाई = आखिरी निशान − पहला निशान = ${end} − ${start} = ${length} सेमी।`,
          `Length = end mark − start mark = ${end} − ${start} = ${length} cm.`,
        ],
        centimetres,
      )
    },
  },
  {
    id: 'g4-outline',
    name: ['त्रिभुज का परिमाप', 'The perimeter of a triangle'],
    rule: ['परिमाप = सभी भुजाओं की लंबाइयों का जोड़', 'Perimeter = sum of the lengths of all sides'],
    tip: [
      'एक कोने से चलें और उसी कोने पर लौटने तक हर भुजा एक बार जोड़ें।',
      'Start at one corner and add each side once until you are back there.',
    ],
    make: boundary,
  },
  {
    id: 'g4-bill',
    name: ['खरीदारी का बिल', 'The shopping bill'],
    rule: [
      'कुल कीमत = सभी कीमतों का जोड़। वापस मिलने वाले रुपये = दिए गए रुपये − कुल कीमत।',
      'Total cost = sum of the prices. Change = amount paid − total cost.',
    ],
    tip: ['पहले देखें कि कुल बिल पूछा गया है या वापस मिलने वाले रुपये।', 'First see whether the bill or the change is asked for.'],
    make: r => moneySum(r, 120, 950),
  },
  {
    id: 'g4-liquid',
    name: ['लीटर से मिलीलीटर', 'Litres to millilitres'],
    rule: ['1 लीटर = 1000 मिलीलीटर', '1 litre = 1000 millilitres'],
    tip: [
      'पहले पूरे लीटर को मिलीलीटर में बदलें, फिर बाकी मिलीलीटर जोड़ें।',
      'Turn the whole litres into millilitres, then add the other millilitres.',
    ],
    make: capacity,
  },
  {
    id: 'g4-multiples',
    name: ['दो पहाड़े, एक संख्या', 'A number in both tables'],
    rule: [
      'जो संख्या दो संख्याओं के पहाड़े में आती है, वह उन दोनों का साझा गुणज है।',
      'A number that is in both times tables is a common multiple of the two numbers.',
    ],
    tip: [
      'बड़ी संख्या का पहाड़ा बोलें और देखें कि सबसे पहले कौन-सी संख्या दूसरे पहाड़े में भी आती है।',
      'Say the table of the larger number and stop at the first number that is in the other table too.',
    ],
    make(r) {
      // The third number is stored, not computed, and must be the least common multiple of the
      // first two. Both tables in the solution stop there: for 4 and 6 they read 4, 8, 12 and 6,
      // 12. With a larger common multiple, the lists themselves would show an earlier match.
      const [a, b, common] = pick(r, sharedMultiples)
      return nquiz(
        [
          `0 के बाद वह पहली संख्या कौन-सी है, जो ${a} और ${b} दोनों के पहाड़े में आती है?`,
          `After 0, what is the first number that is in both the ${a} times table and the ${b} times table?`,
        ],
        common,
        [
          `${a} का पहाड़ा: ${multiples(a, common)}। ${b} का पहाड़ा: ${multiples(b, common)}। दोनों में आने वाली पहली संख्या ${common} है।`,
          `Table of ${a}: ${multiples(a, common)}. Table of ${b}: ${multiples(b, common)}. The first number in both is ${common}.`,
        ],
      )
    },
  },
  {
    id: 'g4-large-total',
    name: ['हज़ारों का जोड़ और घटाव', 'Add and subtract thousands'],
    rule: [
      'कुल = पहला भाग + दूसरा भाग। एक भाग = कुल − दूसरा भाग।',
      'Total = first part + second part. One part = total − other part.',
    ],
    tip: ['पहले देखें कि कुल संख्या दी गई है या पूछी गई है।', 'First see whether the total is given or asked for.'],
    make(r) {
      // With these limits the total is at most 5990 + 3000 = 8990, so it stays a four-digit number
      // in both versions of the question.
      const a = r(1200, 5990)
      const b = r(111, 3000)
      const total = a + b
      // Splits the second number for the addition in steps. With a = 2350 and b = 1275 the rest is
      // 75 and the hundreds are 1200, giving 3550 + 75 = 3625. As b is at least 111, there is
      // always at least one hundred to add first.
      const rest = b % 100
      const hundreds = b - rest
      const sum = `${a} + ${hundreds} + ${rest} = ${a + hundreds} + ${rest} = ${total}`
      // Chooses between asking for the total and asking for a part. This branch returns, so the
      // code after it runs only for the subtraction question.
      if (r(0, 1))
        return nquiz(
          [
            `एक जंगल में ${a} पेड़ हैं और दूसरे जंगल में ${b} पेड़ हैं। दोनों में कुल कितने पेड़ हैं?`,
            `One forest has ${a} trees and another has ${b} trees. How many trees are there in total?`,
          ],
          total,
          [`पहले ${b} के सैकड़े जोड़ें, फिर बाकी भाग। ${sum}।`, `Add the hundreds of ${b} first, then the rest. So ${sum}.`],
        )
      // Subtraction reuses the same numbers in reverse: the total is shown and `a` becomes the
      // answer, which is therefore always positive. With the numbers 3625 and 1275 the answer is
      // 2350, and the solution checks it by adding back.
      return nquiz(
        [
          `एक नर्सरी में ${total} पौधे हैं। इनमें से ${b} पौधे नीम के हैं। दूसरे पेड़ों के कितने पौधे हैं?`,
          `A nursery has ${total} saplings. Of these, ${b} are neem. How many are of other kinds?`,
        ],
        a,
        [
          `${total} − ${b} = ${a}। जाँचें: ${a} + ${b} = ${total}।`,
          `So ${total} − ${b} = ${a}. Check: ${a} + ${b} = ${total}.`,
        ],
      )
    },
  },
  {
    id: 'g4-symmetry',
    name: ['सममिति रेखाएँ', 'Lines of symmetry'],
    rule: [
      'सममिति रेखा पर मोड़ने से आकृति के दोनों भाग एक-दूसरे को पूरा ढक लेते हैं।',
      'Fold a shape along a line of symmetry and the two halves match exactly.',
    ],
    tip: [
      'मन में आकृति को मोड़ें और देखें कि कौन-से कोने आपस में मिलते हैं।',
      'Fold the shape in your mind and see which corners meet.',
    ],
    make: lineSym,
  },
  {
    id: 'g4-leap',
    name: ['लीप वर्ष है या नहीं?', 'Leap year or not?'],
    rule: [
      'जिस वर्ष में 4 का पूरा-पूरा भाग जाता है, वह लीप वर्ष है। 1900 जैसा शताब्दी वर्ष तभी लीप वर्ष है, जब उसमें 400 का पूरा-पूरा भाग जाए।',
      'A year that is divisible by 4 is a leap year. A century year such as 1900 is a leap year only if it is divisible by 400.',
    ],
    tip: ['लीप वर्ष में फ़रवरी का एक दिन बढ़ जाता है।', 'In a leap year, February gets one extra day.'],
    make(r) {
      const year = r(2020, 2050)
      // Testing only for 4 is enough because the years run from 2020 to 2050 and include no
      // century year. A range reaching 2100 would need the rule about 400 as well, since 2100
      // divides by 4 but is not a leap year.
      const leap = year % 4 === 0
      // One sentence per language that gives the reason for the kind of year. Both questions below
      // put it at the front of their solution, so it has to read as a complete sentence.
      const kind: Pair = leap
        ? [
            `${year} में 4 का पूरा-पूरा भाग जाता है, इसलिए यह लीप वर्ष है।`,
            `The year ${year} is divisible by 4, so it is a leap year.`,
          ]
        : [
            `${year} में 4 का पूरा-पूरा भाग नहीं जाता, इसलिए यह साधारण वर्ष है।`,
            `The year ${year} is not divisible by 4, so it is a common year.`,
          ]
      if (r(0, 1)) {
        const february = leap ? 29 : 28
        // February's options are the fixed month lengths 28 to 31. The right answer, 29 in 2024 or
        // 28 in 2025, is itself in that list, beside three other numbers.
        return nquiz(
          [`वर्ष ${year} की फ़रवरी में कितने दिन होते हैं?`, `How many days does February have in the year ${year}?`],
          february,
          [`${kind[0]} इसकी फ़रवरी में ${february} दिन होते हैं।`, `${kind[1]} Its February has ${february} days.`],
          dayUnit,
          [28, 29, 30, 31],
        )
      }
      // Reached when the February question was not chosen. The fixed options 364 to 367 contain
      // both possible answers, so the same list serves leap years and common years.
      return nquiz(
        [`वर्ष ${year} में कुल कितने दिन होते हैं?`, `How many days are there in the whole year ${year}?`],
        leap ? 366 : 365,
        leap
          ? [
              `${kind[0]} फ़रवरी में 1 दिन बढ़ जाता है। 365 + 1 = 366 दिन।`,
              `${kind[1]} February gets 1 extra day. So 365 + 1 = 366 days.`,
            ]
          : [`${kind[0]} साधारण वर्ष में 365 दिन होते हैं।`, `${kind[1]} A common year has 365 days.`],
        dayUnit,
        [364, 365, 366, 367],
      )
    },
  },
  {
    id: 'g4-transport',
    name: ['दो अंकों की संख्याओं का गुणा', 'Multiply two-digit numbers'],
    rule: [
      'एक संख्या को दहाई और इकाई में तोड़ें। दोनों भागों को दूसरी संख्या से गुणा करें और जोड़ें।',
      'Split one number into tens and ones. Multiply both parts by the other number and add.',
    ],
    tip: ['पहले दहाई वाले भाग से गुणा करें और इकाई वाला भाग न भूलें।', 'Multiply by the tens first and do not forget the ones.'],
    make: r => multiplyTwo(r, 38),
  },
  {
    id: 'g4-data',
    name: ['आमों का चित्रालेख', 'A pictograph of mangoes'],
    rule: ['कुल = निशानों की संख्या × एक निशान का मान', 'Total = number of marks × value of one mark'],
    tip: ['पहले देखें कि एक निशान कितने आम दिखाता है।', 'First read how many mangoes one mark stands for.'],
    make: r => groupTable(r, ['आम', 'mango'], ['कितने आम', 'mangoes'], 5),
  },
  {
    id: 'g4-clock24',
    name: ['24 घंटे वाली घड़ी', 'The 24-hour clock'],
    rule: [
      '1 PM से 11 PM तक घंटे में 12 जोड़ें। दोपहर के 12 बजे घंटा 12 और आधी रात को घंटा 00 होता है।',
      'From 1 PM to 11 PM add 12 to the hour. Noon is hour 12 and midnight is hour 00.',
    ],
    tip: ['नया दिन आधी रात को 00:00 बजे शुरू होता है।', 'A new day starts at midnight, at 00:00.'],
    make(r) {
      const h = r(1, 12)
      const m = 5 * r(0, 11)
      const pm = r(0, 1)
      // The remainder turns 12 into 0 before the afternoon's 12 hours are added. So 12 AM becomes
      // 0, 12 PM becomes 12 and 7 PM becomes 19. Adding 12 without the remainder would turn noon
      // into 24.
      const hour = (h % 12) + 12 * pm
      // Offset 0 gives the answer, so it must stay first in the list. The others are half a day
      // off, an hour late and an hour early, as 23 ahead is the same as 1 back modulo 24. For 7:25
      // PM the answer is 19:25 and the others are 07:25, 20:25 and 18:25. Padding to five
      // characters adds the leading zero to hours below 10.
      const [answer, ...others] = [0, 12, 1, 23].map(later => clock((hour + later) % 24, m).padStart(5, '0'))
      // Taken from the padded text and not from `hour`, so the solution shows midnight as 00 and
      // one in the morning as 01, just as in the answer.
      const [newHour] = answer.split(':')
      const shown = `${clock(h, m)} ${pm ? 'PM' : 'AM'}`
      // The sum is shown only from 1 PM to 11 PM, where 12 really is added: for 7 PM it reads 7 +
      // 12 = 19. Noon, midnight and the morning hours show just the resulting hour.
      const hourWorking = pm && h < 12 ? `${h} + 12 = ${newHour}` : newHour
      return quiz(
        [`${shown} को 24 घंटे वाली घड़ी में कैसे लिखेंगे?`, `How would you write ${shown} on a 24-hour clock?`],
        answer,
        others,
        [
          `24 घंटे वाली घड़ी में घंटा ${hourWorking} है। मिनट ${m} ही रहते हैं। इसलिए ${answer} लिखेंगे।`,
          `The hour on a 24-hour clock is ${hourWorking}. The minutes stay ${m}. So write ${answer}.`,
        ],
      )
    },
  },
]
