/*
 * Builds a list of maths practice topics in Hindi and English, each with a rule, a tip and a make
 * function that turns a random source into one question. A typical make draws the answer or its
 * building blocks first and derives the numbers shown to the learner from them, so that divisions
 * come out whole and the worked explanation uses the same values. Numeric answers go to nquiz and
 * written ones such as fractions to quiz, while a few topics hand the whole job to helpers shared
 * with other banks. The constants at the top supply units, fractions, weights and shapes that the
 * topics draw from. They are only read, so topics do not depend on one another or on the order in
 * which they are asked.
 */
import { pick } from '../../common/random'
import { counted, type Pair } from '../../common/text'
import type { Topic } from '../../common/topic'
import { metres } from '../units'
import { identify, nquiz, quiz } from './frame'
import { flatNames } from './names'
import { circleDiameter, lineSym, multiplyTwo, rounded, turnQuestion } from './shared'

/**
 * In a Pair the Hindi text comes first and the English second, and code below relies on that order
 * when it reads index 0 or 1. These unit pairs are passed to nquiz right after the explanation.
 * Topics whose answer is a bare count leave that argument out.
 */
const kilometres: Pair = ['किमी', 'km']
const millimetres: Pair = ['मिमी', 'mm']
const hours: Pair = ['घंटे', 'hours']
const speeds: Pair = ['किमी/घंटा', 'km/h']
const degrees: Pair = ['डिग्री', 'degrees']
const squareUnits: Pair = ['वर्ग इकाई', 'square units']
const seconds: Pair = ['सेकंड', 'seconds']

/**
 * Numerator and denominator of fractions below 1 that are already in lowest terms. The equivalent
 * fractions topic presents an entry as the simplest form without reducing it, so adding something
 * like 2/4 here would produce a wrong answer. The const assertion keeps each entry a two-number
 * tuple, which makes the destructuring there well typed.
 */
const simplestFractions = [
  [1, 2],
  [2, 3],
  [3, 4],
  [2, 5],
  [3, 5],
  [4, 7],
  [5, 8],
  [7, 10],
] as const

/**
 * Writes a mixed number in both languages, so 2, 3 and 5 give "2 + 3/5" in English. Nothing is
 * normalised: the caller must keep parts below size for a proper result, and a zero is written out
 * as it is, as in "2 + 0/5".
 */
const mixedNumber = (wholes: number, parts: number, size: number): Pair => [
  `${wholes} पूरे और ${parts}/${size}`,
  `${wholes} + ${parts}/${size}`,
]

/**
 * Takes the third and fourth entries of flatNames by position. Inserting or reordering names in
 * that list would silently change what these two constants hold, and with them the answers of the
 * quadrilateral topic.
 */
const [, , square, rectangle] = flatNames
/**
 * Together with the two constants above, these form the options of the quadrilateral topic and
 * also serve as the answers of its questions. Using one constant in both places keeps the wording
 * of an answer identical to its option.
 */
const rhombus: Pair = ['समचतुर्भुज', 'rhombus']
const kite: Pair = ['पतंगाकार', 'kite']

/** Each weight is given in a larger and a smaller unit, at most `most` of the smaller one. */
const weights: readonly { larger: Pair; smaller: Pair; factor: number; most: number; fact: Pair }[] = [
  {
    larger: ['ग्राम', 'g'],
    smaller: ['मिलीग्राम', 'mg'],
    factor: 1000,
    most: 95,
    fact: ['1 ग्राम = 1000 मिलीग्राम', '1 g = 1000 mg'],
  },
  {
    larger: ['किग्रा', 'kg'],
    smaller: ['ग्राम', 'g'],
    factor: 1000,
    most: 95,
    fact: ['1 किग्रा = 1000 ग्राम', '1 kg = 1000 g'],
  },
  {
    larger: ['क्विंटल', 'quintals'],
    smaller: ['किग्रा', 'kg'],
    factor: 100,
    most: 95,
    fact: ['1 क्विंटल = 100 किग्रा', '1 quintal = 100 kg'],
  },
  {
    larger: ['टन', 'tonnes'],
    smaller: ['क्विंटल', 'quintals'],
    factor: 10,
    most: 9,
    fact: ['1 टन = 10 क्विंटल', '1 tonne = 10 quintals'],
  },
  {
    larger: ['टन', 'tonnes'],
    smaller: ['किग्रा', 'kg'],
    factor: 1000,
    most: 95,
    fact: ['1 टन = 1000 किग्रा', '1 tonne = 1000 kg'],
  },
]

/**
 * English only: passes counted the amount, a singular made by dropping one final s, and the plural
 * as stored. "quintals" becomes "quintal" for an amount of 1, while "kg", "g" and "mg" have no
 * final s and stay the same. A unit with an irregular plural would need different handling.
 */
const weight = (amount: number, unit: string) => counted(amount, unit.replace(/s$/, ''), unit)

/** How often a shape looks the same in a full turn. */
const turningShapes: readonly (readonly [name: Pair, matches: number])[] = [
  [['समबाहु त्रिभुज', 'equilateral triangle'], 3],
  [['वर्ग', 'square'], 4],
  [['सम षट्भुज', 'regular hexagon'], 6],
  [['सम अष्टभुज', 'regular octagon'], 8],
  [['लंबाई और चौड़ाई में भिन्न आयत', 'non-square rectangle'], 2],
  [['सम पंचभुज', 'regular pentagon'], 5],
]

/** Pairs without a common factor above 1. */
const coprimes = [
  [2, 3],
  [3, 4],
  [3, 5],
  [4, 5],
  [5, 6],
] as const

/**
 * Lists the first count multiples, starting at step itself because place begins at 0 and is raised
 * by 1. For example, 18 and 4 give "18, 36, 54, 72". The common multiples topic chooses count so
 * that the list ends exactly on the shared multiple.
 */
const multiples = (step: number, count: number) =>
  Array.from({ length: count }, (_, place) => step * (place + 1)).join(', ')

/**
 * Tries every whole number from 1 up to number, so the result is in rising order and includes both
 * 1 and the number itself. For 6 it gives "1, 2, 3, 6". Trying them all is cheap here because the
 * only caller passes values from 2 to 8.
 */
const factors = (number: number) =>
  Array.from({ length: number }, (_, place) => place + 1)
    .filter(factor => number % factor === 0)
    .join(', ')

/**
 * Every make receives the random source r. The ranges below count on r(low, high) giving whole
 * numbers with both ends possible: r(0, 1) is used as a yes or no, and r(0, 2) chooses among three
 * forms. Changing a range can break an exact division, a plural or a distinct set of options, so
 * check the notes beside it first.
 */
export const class5: readonly Topic[] = [
  {
    id: 'g5-round',
    name: ['बड़ी संख्याओं का सन्निकटन', 'Rounding large numbers'],
    rule: [
      'निकटतम दहाई, सैकड़े या हज़ार के लिए संख्या के दोनों ओर 10, 100 या 1000 के गुणज देखें। जो गुणज ज़्यादा पास है, वही उत्तर है।',
      'For the nearest ten, hundred or thousand, look at the multiples of 10, 100 or 1000 on both sides of the number. The nearer one is the answer.',
    ],
    tip: [
      'संख्या दोनों गुणजों के ठीक बीच में हो, तो बड़ा गुणज लें।',
      'If the number is exactly halfway, take the larger multiple.',
    ],
    // Only the number and the rounding step are chosen here; rounded builds the question from
    // them.
    make(r) {
      // The limits keep the rounded result at five digits for all three steps. The lowest number,
      // 10001, goes to 10000, and the highest, 98999, goes to 99000 and never up to 100000.
      const number = r(10001, 98999)
      return rounded(number, pick(r, [10, 100, 1000]))
    },
  },
  {
    id: 'g5-trip',
    name: ['चाल, दूरी और समय', 'Speed, distance and time'],
    rule: [
      'चाल एक समान हो, तो दूरी = चाल × समय, समय = दूरी ÷ चाल और चाल = दूरी ÷ समय।',
      'At a steady speed, distance = speed × time, time = distance ÷ speed and speed = distance ÷ time.',
    ],
    tip: ['चाल किमी प्रति घंटा में हो, तो समय घंटों में लें।', 'With the speed in km per hour, take the time in hours.'],
    // One set of speed, time and distance serves three question forms, each hiding a different one
    // of the three values. With speed 45 and time 4 the distance is 180, and the answer is 180 km,
    // 4 hours or 45 km/h depending on the form.
    make(r) {
      // Multiples of 5 from 10 to 75 keep the mental arithmetic manageable.
      const speed = 5 * r(2, 15)
      // Starting at 2 lets the question texts use the plural "hours" without a special case.
      const time = r(2, 8)
      // Multiplying first guarantees that distance ÷ speed and distance ÷ time are both whole.
      // Drawing the distance at random would give fractional answers in the second and third
      // forms.
      const distance = speed * time
      const form = r(0, 2)
      if (form === 0)
        return nquiz(
          [
            `एक रेलगाड़ी ${time} घंटे चलती है। उसकी चाल हर समय ${speed} किमी प्रति घंटा रहती है। वह कितनी दूरी तय करती है?`,
            `A train runs for ${time} hours at a steady ${speed} km per hour. How far does it go?`,
          ],
          distance,
          [
            `रेलगाड़ी हर घंटे ${speed} किमी चलती है। ${speed} × ${time} = ${distance} किमी।`,
            `The train covers ${speed} km each hour. So ${speed} × ${time} = ${distance} km.`,
          ],
          kilometres,
        )
      // The reverse of the first form: distance and speed are given, and the hidden time is
      // recovered by an exact division.
      if (form === 1)
        return nquiz(
          [
            `एक बस को ${distance} किमी दूर जाना है। उसकी चाल हर समय ${speed} किमी प्रति घंटा रहती है। उसे कितने घंटे लगेंगे?`,
            `A bus has to go ${distance} km. It runs at a steady ${speed} km per hour. How many hours does it need?`,
          ],
          time,
          [
            `समय = दूरी ÷ चाल = ${distance} ÷ ${speed} = ${time} घंटे।`,
            `Time = distance ÷ speed = ${distance} ÷ ${speed} = ${time} hours.`,
          ],
          hours,
        )
      // Reached when form is 2, so no further test is needed. A new form would need its own branch
      // above this return as well as a wider range for form.
      return nquiz(
        [
          `एक कार ${time} घंटे में ${distance} किमी चलती है। उसकी औसत चाल कितनी है?`,
          `A car covers ${distance} km in ${time} hours. What is its average speed?`,
        ],
        speed,
        [
          `औसत चाल = कुल दूरी ÷ कुल समय = ${distance} ÷ ${time} = ${speed} किमी/घंटा।`,
          `Average speed = total distance ÷ total time = ${distance} ÷ ${time} = ${speed} km/h.`,
        ],
        speeds,
      )
    },
  },
  {
    id: 'g5-equivalent',
    name: ['तुल्य भिन्नें', 'Equivalent fractions'],
    rule: [
      'अंश और हर दोनों को एक ही संख्या से गुणा करें या भाग दें, तो भिन्न का मान वही रहता है। वह संख्या 0 नहीं हो सकती।',
      'Multiply or divide the numerator and the denominator by the same number, and the fraction keeps its value. That number cannot be 0.',
    ],
    tip: [
      'सरलतम रूप में अंश और हर का 1 से बड़ा कोई साझा गुणनखंड नहीं होता।',
      'In simplest form, the numerator and the denominator share no factor greater than 1.',
    ],
    // Scales a fraction from the table up and then asks for one of two things: the missing
    // numerator of the larger fraction, or the way back to the simplest form. With 3/4 and times 5
    // the larger fraction is 15/20, so the answers are 15 and "3/4".
    make(r) {
      const [n, d] = pick(r, simplestFractions)
      // Starts at 2 because a factor of 1 would leave the fraction unchanged, and then both forms
      // would show their own answer.
      const times = r(2, 6)
      const numerator = n * times
      const denominator = d * times
      if (r(0, 1))
        return nquiz(
          [
            `खाली डिब्बे में कौन-सा अंश आएगा: ${n}/${d} = □/${denominator}?`,
            `Which numerator belongs in the box: ${n}/${d} = □/${denominator}?`,
          ],
          numerator,
          [
            `हर को ${times} से गुणा किया गया है: ${d} × ${times} = ${denominator}। अंश को भी ${times} से गुणा करें: ${n} × ${times} = ${numerator}।`,
            `The denominator is multiplied by ${times}: ${d} × ${times} = ${denominator}. Multiply the numerator by ${times} too: ${n} × ${times} = ${numerator}.`,
          ],
        )
      // The answer is text, so this form uses quiz with its own wrong options. Two of them divide
      // only one part of the fraction and the third turns it upside down. For 15/20 they are
      // "15/4", "3/20" and "20/15". None can equal the answer, because times is above 1 and the
      // table fractions are below 1.
      return quiz(
        [`${numerator}/${denominator} को सरलतम रूप में लिखें।`, `Write ${numerator}/${denominator} in its simplest form.`],
        `${n}/${d}`,
        [`${numerator}/${d}`, `${n}/${denominator}`, `${denominator}/${numerator}`],
        [
          `अंश और हर दोनों को ${times} से भाग दें। नया अंश: ${numerator} ÷ ${times} = ${n}। नया हर: ${denominator} ÷ ${times} = ${d}। सरलतम रूप ${n}/${d} है।`,
          `Divide the numerator and the denominator by ${times}. The new numerator is ${numerator} ÷ ${times} = ${n}. The new denominator is ${denominator} ÷ ${times} = ${d}. The simplest form is ${n}/${d}.`,
        ],
      )
    },
  },
  {
    id: 'g5-compare-fractions',
    name: ['भिन्नों की तुलना', 'Comparing fractions'],
    rule: [
      'हर बराबर हों, तो बड़े अंश वाली भिन्न बड़ी होती है। अंश बराबर हों, तो छोटे हर वाली भिन्न बड़ी होती है।',
      'With equal denominators, the larger numerator makes the larger fraction. With equal numerators, the smaller denominator does.',
    ],
    tip: ['भागों की तुलना तभी करें, जब पूरी चीज़ें बराबर हों।', 'Compare only parts of wholes of the same size.'],
    // Builds four fractions that share either a denominator or a numerator, already in order of
    // size, so the answer is found by its position and no fraction is ever evaluated.
    make(r) {
      const base = r(2, 6)
      // Keeping n below base keeps every fraction below 1, which suits parts of a single roti. In
      // the shared denominator case the largest numerator is n + 3, at most base + 2, and still
      // below the denominator base + 4.
      const n = r(1, base - 1)
      const sameDenominator = r(0, 1)
      const largest = r(0, 1)
      // With base 5 and n 2, a shared denominator gives 2/9, 3/9, 4/9, 5/9, which rises. A shared
      // numerator gives 2/5, 2/6, 2/7, 2/8, which falls. The four texts always differ, because
      // exactly one part changes from one to the next.
      const fractions = [0, 1, 2, 3].map(more => (sameDenominator ? `${n + more}/${base + 4}` : `${n}/${base + more}`))
      // Both flags are 0 or 1, so they can be compared directly. The last entry is right when the
      // list rises and the largest is wanted, or when it falls and the smallest is wanted;
      // otherwise it is the first. In the falling list 2/5 to 2/8, asking for the largest compares
      // 0 with 1 and picks index 0, which is 2/5. Changing the order in which fractions are built
      // would break this choice.
      const answer = fractions[sameDenominator === largest ? 3 : 0]
      const [askedHi, askedEn] = largest ? ['बड़ा', 'largest'] : ['छोटा', 'smallest']
      // The reason depends only on which part is shared, not on whether the largest or the
      // smallest is asked for, so the same sentence fits both questions.
      const [reasonHi, reasonEn] = sameDenominator
        ? ['हर बराबर हैं, इसलिए अंशों की तुलना करें।', 'The denominators are equal, so compare the numerators.']
        : [
            'अंश बराबर हैं, और रोटी के जितने ज़्यादा बराबर टुकड़े हों, हर टुकड़ा उतना ही छोटा होता है।',
            'The numerators are equal, and more equal pieces of a roti make each piece smaller.',
          ]
      // Because the four fractions are distinct, filtering out the answer leaves exactly three
      // wrong options. They appear in the question text in their sorted order.
      return quiz(
        [
          `एक ही रोटी के इन हिस्सों की तुलना करें: ${fractions.join(', ')}। सबसे ${askedHi} हिस्सा कौन-सा है?`,
          `Compare these fractions of the same roti: ${fractions.join(', ')}. Which fraction is the ${askedEn}?`,
        ],
        answer,
        fractions.filter(fraction => fraction !== answer),
        [`${reasonHi} सबसे ${askedHi} हिस्सा ${answer} है।`, `${reasonEn} The ${askedEn} fraction is ${answer}.`],
      )
    },
  },
  {
    id: 'g5-improper',
    name: ['पूरे और बचे हुए भाग', 'Wholes and parts left over'],
    rule: [
      'भिन्न का हर बताता है कि एक पूरे में कितने बराबर भाग हैं। अंश को हर से भाग देने पर पूरे और बचे हुए भाग मिलते हैं।',
      'The denominator tells how many equal parts make one whole. Numerator ÷ denominator gives the wholes and the parts left over.',
    ],
    tip: [
      'संख्या रेखा पर एक पूर्ण संख्या से अगली तक कितने बराबर कदम हैं, यह भिन्न का हर बताता है।',
      'On the number line, the denominator tells how many equal steps lead from one whole number to the next.',
    ],
    // Starts from the mixed number and works back to a count of steps. With size 5, wholes 2 and
    // parts 3, the learner takes 13 steps of 1/5 and lands on 2 + 3/5.
    make(r) {
      const size = r(3, 9)
      const wholes = r(1, 4)
      // Between 1 and size - 1, so the landing point is never a whole number and the leftover part
      // is always a proper fraction. Without the upper limit, the wholes in the answer would be
      // too few.
      const parts = r(1, size - 1)
      const steps = wholes * size + parts
      const answer = mixedNumber(wholes, parts, size)
      // Each wrong option changes one thing: a whole too many, a part too few or a whole too few.
      // For 2 + 3/5 they are 3 + 3/5, 2 + 2/5 and 1 + 3/5. Since wholes and parts are at least 1,
      // the subtractions reach 0 at the lowest and never go negative.
      return quiz(
        [
          `संख्या रेखा पर 0 से शुरू करें। हर कदम 1/${size} का है। ${steps} कदम आगे चलकर आप कहाँ पहुँचेंगे?`,
          `Start at 0 on the number line and take ${steps} steps of 1/${size} each. Where do you land?`,
        ],
        answer,
        [
          mixedNumber(wholes + 1, parts, size),
          mixedNumber(wholes, parts - 1, size),
          mixedNumber(wholes - 1, parts, size),
        ],
        [
          `${size} कदमों से एक पूरा बनता है। ${steps} = ${size} × ${wholes} + ${parts}। इसलिए आप ${steps}/${size} पर, यानी ${answer[0]} पर पहुँचते हैं।`,
          `It takes ${size} steps to make one whole. So ${steps} = ${size} × ${wholes} + ${parts}. That means ${steps}/${size} = ${answer[1]}.`,
        ],
      )
    },
  },
  {
    id: 'g5-turn',
    name: ['मिनट वाली सुई का घूमना', 'Turns of the minute hand'],
    rule: [
      'पूरा चक्कर 360° का, आधा चक्कर 180° का, चौथाई चक्कर 90° का और चक्कर का आठवाँ भाग 45° का होता है।',
      'A full turn is 360°, a half turn 180°, a quarter turn 90° and an eighth of a turn 45°.',
    ],
    tip: ['मिनट वाली सुई 60 मिनट में एक पूरा चक्कर लगाती है।', 'The minute hand makes a full turn in 60 minutes.'],
    make(r) {
      // Steps of 5 minutes from 5 up to 60, so the angles are multiples of 30° and the largest is
      // one full turn.
      const minutes = 5 * r(1, 12)
      // The hand covers 360° in 60 minutes, hence 6° a minute: 25 minutes give 150°. The
      // explanation writes out the same 6, so the two must change together.
      const angle = 6 * minutes
      return nquiz(
        [
          `घड़ी की मिनट वाली सुई ${minutes} मिनट आगे बढ़ती है। वह कितने डिग्री घूमती है?`,
          `The minute hand moves forward ${minutes} minutes. How many degrees does it turn?`,
        ],
        angle,
        [
          `सुई 60 मिनट में 360° घूमती है। एक मिनट में वह 360 ÷ 60 = 6 डिग्री घूमती है। ${minutes} × 6 = ${angle} डिग्री।`,
          `The hand turns 360° in 60 minutes. In one minute it turns 360 ÷ 60 = 6 degrees. So ${minutes} × 6 = ${angle} degrees.`,
        ],
        degrees,
      )
    },
  },
  {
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
    // Chooses the number of marbles to move and then builds a first bag that needs exactly that
    // move. With 40 in the second bag and 7 to move, the first holds 54, the difference is 14, and
    // both end with 47.
    make(r) {
      const second = r(20, 100)
      const moved = r(2, 20)
      // Adding twice the moved amount makes the difference even, so halving it is exact. It also
      // makes the first bag the larger one, as the question needs, since marbles go from the first
      // to the second.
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
  },
  {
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
    // Uses one sum in both directions: either the two parts are added, or the first part is taken
    // from the total and the second is the answer. Since the total is built by adding, the
    // subtraction can never fall below zero.
    make(r) {
      const a = r(10000, 35000)
      // Together with the range of a, this keeps the total between 20000 and 80000, so every
      // number in either form has five digits.
      const b = r(10000, 45000)
      const sum = a + b
      // Splits b for the explained method of adding whole thousands first. If b is 23456, rest is
      // 456 and thousands is 23000. With a at 12000 the working goes 35000 and then 35456. If b is
      // an exact thousand, rest is 0 and the second step adds 0.
      const rest = b % 1000
      const thousands = b - rest
      if (r(0, 1))
        return nquiz(
          [
            `एक स्टेशन पर पहले सप्ताह में ${a} यात्री आए और अगले सप्ताह में ${b} यात्री। दोनों सप्ताहों में कुल कितने यात्री आए?`,
            `A station had ${a} passengers in one week and ${b} in the next. How many passengers came in the two weeks?`,
          ],
          sum,
          [
            `पहले पूरे हज़ार जोड़ें: ${a} + ${thousands} = ${a + thousands}। फिर बाकी जोड़ें: ${a + thousands} + ${rest} = ${sum}।`,
            `First add the whole thousands: ${a} + ${thousands} = ${a + thousands}. Then add the rest: ${a + thousands} + ${rest} = ${sum}.`,
          ],
        )
      // The tickets left are b itself, and the explanation checks the subtraction by adding back
      // to the total. The split into thousands plays no part in this form.
      return nquiz(
        [
          `एक क्रिकेट मैच के कुल ${sum} टिकट हैं। सुबह ${a} टिकट बिक गए। अब कितने टिकट बचे हैं?`,
          `There are ${sum} tickets for a cricket match. In the morning ${a} are sold. How many tickets are left?`,
        ],
        b,
        [`${sum} − ${a} = ${b}। जाँचें: ${a} + ${b} = ${sum}।`, `So ${sum} − ${a} = ${b}. Check: ${a} + ${b} = ${sum}.`],
      )
    },
  },
  {
    id: 'g5-millimetres',
    name: ['लंबाई मिलीमीटर में', 'Lengths in millimetres'],
    rule: [
      '1 सेमी = 10 मिमी, 1 मीटर = 100 सेमी = 1000 मिमी, 1 किमी = 1000 मीटर',
      '1 cm = 10 mm, 1 m = 100 cm = 1000 mm, 1 km = 1000 m',
    ],
    tip: [
      'दो लंबाइयाँ जोड़ने या घटाने से पहले दोनों को एक ही इकाई में लिखें।',
      'Write two lengths in the same unit before you add or subtract them.',
    ],
    // Draws all four values before choosing the form. The strip question uses cm, mm and trim; the
    // wire question uses m, cm and mm.
    make(r) {
      const cm = r(3, 28)
      // Stays below 10, so the millimetres never amount to another centimetre. In the same way cm
      // stays below 100, and the written lengths are in their usual form.
      const mm = r(1, 9)
      const trim = r(1, 8)
      const m = r(1, 6)
      if (r(0, 1)) {
        // The cut may be larger than the loose millimetres, so a centimetre may have to be broken
        // up: 4 cm 2 mm less 5 mm is 42 − 5 = 37 mm. With at least 3 cm the strip is never shorter
        // than 23 mm.
        const left = 10 * cm + mm - trim
        return nquiz(
          [
            `कागज़ की एक पट्टी ${cm} सेमी ${mm} मिमी लंबी है। आप उसमें से ${trim} मिमी काट देते हैं। अब पट्टी कितने मिमी लंबी है?`,
            `A paper strip is ${cm} cm ${mm} mm long. You cut off ${trim} mm. How many mm long is the strip now?`,
          ],
          left,
          [
            `मिमी में बदलें: ${cm} सेमी = ${10 * cm} मिमी। ${10 * cm} + ${mm} − ${trim} = ${left} मिमी।`,
            `Change to mm: ${cm} cm = ${10 * cm} mm. So ${10 * cm} + ${mm} − ${trim} = ${left} mm.`,
          ],
          millimetres,
        )
      }
      // Each part is converted on its own and then added, so 2 m 15 cm 4 mm becomes 2000 + 150 + 4
      // = 2154. The next line writes the same sum out for both languages.
      const length = 1000 * m + 10 * cm + mm
      const parts = `${1000 * m} + ${10 * cm} + ${mm} = ${length}`
      return nquiz(
        [
          `एक तार ${m} मीटर ${cm} सेमी ${mm} मिमी लंबा है। वह कुल कितने मिमी लंबा है?`,
          `A wire is ${m} m ${cm} cm ${mm} mm long. How long is it in mm?`,
        ],
        length,
        [
          `मिमी में बदलें: ${m} मीटर = ${1000 * m} मिमी और ${cm} सेमी = ${10 * cm} मिमी। ${parts} मिमी।`,
          `Change to mm: ${m} m = ${1000 * m} mm and ${cm} cm = ${10 * cm} mm. So ${parts} mm.`,
        ],
        millimetres,
      )
    },
  },
  {
    id: 'g5-multiply',
    name: ['दो अंकों की संख्याओं का गुणा', 'Multiplying two-digit numbers'],
    rule: [
      'एक संख्या को दहाई और इकाई में बाँटें। दोनों भागों से गुणा करें और दोनों उत्तर जोड़ें।',
      'Split one number into tens and ones. Multiply by each part and add the two answers.',
    ],
    tip: ['पहले दहाई वाले भाग से गुणा करें।', 'Multiply by the tens first.'],
    // The arrow is needed because multiplyTwo takes a second argument besides the random source.
    // Helpers that need only r, such as circleDiameter and lineSym, are assigned to make directly.
    make: r => multiplyTwo(r, 85),
  },
  {
    id: 'g5-efficient-product',
    name: ['आधा और दोगुना करके गुणा', 'Multiply by halving and doubling'],
    rule: [
      'एक संख्या को आधा और दूसरी को दोगुना करने पर गुणनफल वही रहता है।',
      'Halve one number and double the other, and the product stays the same.',
    ],
    tip: ['उस संख्या को आधा करें जिसका आधा आसानी से निकलता है।', 'Halve the number that is easy to halve.'],
    // Asks for a product that gets easier once one factor is halved and the other doubled. For 24
    // × 35 the working is 12 × 70 = 840.
    make(r) {
      // Doubling the draw makes a even, so half is a whole number.
      const a = 2 * r(8, 35)
      // Odd multiples of 5, so doubling turns each into a multiple of ten: 5, 15, 25, 35 and 45
      // become 10, 30, 50, 70 and 90. That is what makes the halved product easy to work out.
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
  },
  {
    id: 'g5-tiles',
    name: ['फ़र्श पर टाइलें', 'Tiles on the floor'],
    rule: [
      'टाइलें सतह को ऐसे ढकती हैं कि न कहीं खाली जगह रहे और न कोई टाइल दूसरी पर चढ़े।',
      'Tiles cover a surface with no gaps and no overlaps.',
    ],
    tip: ['जगह तभी पूरी भरती है जब टाइलों के किनारे मिलते हैं।', 'The space fills only when the edges of the tiles meet.'],
    // The answer is the whole grid less the tiles already laid. With 4 rows of 5 and 3 laid, 20 −
    // 3 = 17 are still needed.
    make(r) {
      const columns = r(3, 11)
      const rows = r(2, 10)
      // At most one full row has been laid. There are at least 2 rows, so at least one whole row
      // is always left and the answer cannot be 0. In Hindi both noun and verb change with the
      // number, so counted receives the complete phrase, because used can be 1.
      const used = r(1, columns)
      const all = rows * columns
      const left = all - used
      return nquiz(
        [
          `एक फ़र्श पर बराबर वर्गाकार टाइलों की ${rows} कतारें लगनी हैं। हर कतार में ${columns} टाइलें आएँगी। ${counted(used, 'टाइल लग चुकी है', 'टाइलें लग चुकी हैं')}। अभी और कितनी टाइलें चाहिए?`,
          `A floor takes ${rows} rows of ${columns} equal square tiles. You have already laid ${used}. How many more tiles do you need?`,
        ],
        left,
        [
          `पूरे फ़र्श पर ${rows} × ${columns} = ${all} टाइलें लगेंगी। ${all} − ${used} = ${left}।`,
          `The whole floor takes ${rows} × ${columns} = ${all} tiles. So ${all} − ${used} = ${left}.`,
        ],
      )
    },
  },
  {
    id: 'g5-quadrilateral',
    name: ['चतुर्भुज पहचानें', 'Name the quadrilateral'],
    rule: [
      'समांतर चतुर्भुज की आमने-सामने की भुजाएँ समांतर होती हैं। समचतुर्भुज की चारों भुजाएँ बराबर होती हैं। आयत के चारों कोण समकोण होते हैं।',
      'In a parallelogram, opposite sides are parallel. A rhombus has four equal sides. A rectangle has four right angles.',
    ],
    tip: [
      'एक आकृति के कई नाम हो सकते हैं, दिए गए नामों में से सबसे सटीक नाम चुनें।',
      'A shape can have several names; choose the most precise one offered.',
    ],
    make: identify(
      [square, rectangle, rhombus, kite],
      [
        [
          [
            'कैरम बोर्ड की चारों भुजाएँ बराबर हैं और चारों कोण समकोण हैं। उसकी आकृति का सबसे सटीक नाम क्या है?',
            'A carrom board has four equal sides and four right angles. What is the most precise name for its shape?',
          ],
          square,
          [
            'जिस आकृति की चारों भुजाएँ बराबर और चारों कोण समकोण हों, वह वर्ग है।',
            'Four equal sides and four right angles make a square.',
          ],
        ],
        [
          [
            'एक डाक टिकट के चारों कोण समकोण हैं। उसकी पास-पास की दो भुजाएँ 3 सेमी और 5 सेमी लंबी हैं। उसकी आकृति का सबसे सटीक नाम क्या है?',
            'A postage stamp has four right angles. Two sides next to each other are 3 cm and 5 cm long. What is the most precise name for its shape?',
          ],
          rectangle,
          [
            'चारों कोण समकोण हों और लंबाई चौड़ाई से अलग हो, तो आकृति आयत है।',
            'Four right angles with unequal length and width make a rectangle.',
          ],
        ],
        [
          [
            'काजू कतली के एक टुकड़े की चारों भुजाएँ बराबर हैं और एक कोण 60° का है। उसकी आकृति का सबसे सटीक नाम क्या है?',
            'A piece of kaju katli has four equal sides and one angle of 60°. What is the most precise name for its shape?',
          ],
          rhombus,
          [
            'चार बराबर भुजाओं वाली आकृति समचतुर्भुज है, और 60° का कोण बताता है कि वह वर्ग नहीं है।',
            'Four equal sides make a rhombus, and the 60° angle shows that it is not a square.',
          ],
        ],
        [
          [
            'एक चतुर्भुज की भुजाएँ क्रम से 3 सेमी, 3 सेमी, 5 सेमी और 5 सेमी लंबी हैं। पास-पास की बराबर भुजाओं के दो अलग जोड़े हैं। इस आकृति का सबसे सटीक नाम क्या है?',
            'The four sides of a shape, in order, are 3 cm, 3 cm, 5 cm and 5 cm long. It has two separate pairs of equal sides next to each other. What is its most precise name?',
          ],
          kite,
          [
            'पतंगाकार आकृति में पास-पास की बराबर भुजाओं के दो जोड़े होते हैं।',
            'A kite has two pairs of equal sides next to each other.',
          ],
        ],
        [
          [
            'रंगोली के एक खाने की चारों भुजाएँ बराबर हैं और एक कोण 110° का है। उसकी आकृति का सबसे सटीक नाम क्या है?',
            'One part of a rangoli has four equal sides and one angle of 110°. What is the most precise name for its shape?',
          ],
          rhombus,
          [
            'चारों भुजाएँ बराबर हैं पर कोण समकोण नहीं है, इसलिए आकृति समचतुर्भुज है।',
            'All four sides are equal but the angle is not a right angle, so it is a rhombus.',
          ],
        ],
      ],
    ),
  },
  {
    id: 'g5-circle',
    name: ['त्रिज्या और व्यास', 'Radius and diameter'],
    rule: [
      'व्यास = 2 × त्रिज्या। वृत्त के सभी बिंदु केंद्र से बराबर दूरी पर होते हैं।',
      'Diameter = 2 × radius. All points of a circle are equally far from the centre.',
    ],
    tip: [
      'वृत्त के एक किनारे से दूसरे किनारे तक जो रेखाखंड केंद्र से होकर जाए, वह व्यास है।',
      'A line from edge to edge through the centre is a diameter.',
    ],
    make: circleDiameter,
  },
  {
    id: 'g5-mass',
    name: ['वज़न की इकाइयाँ बदलें', 'Changing units of weight'],
    rule: [
      '1 ग्राम = 1000 मिलीग्राम, 1 किग्रा = 1000 ग्राम, 1 क्विंटल = 100 किग्रा, 1 टन = 10 क्विंटल = 1000 किग्रा',
      '1 g = 1000 mg, 1 kg = 1000 g, 1 quintal = 100 kg, 1 tonne = 10 quintals = 1000 kg',
    ],
    tip: [
      'पहले सभी वज़न उस छोटी इकाई में बदलें जो पूछी गई है।',
      'First change every weight into the smaller unit that is asked for.',
    ],
    // Picks a pair of units with its conversion factor and the matching fact, so the question, the
    // sum and the stated rule always belong together. Three tonnes and 7 quintals give 3 × 10 + 7
    // = 37 quintals.
    make(r) {
      const { larger, smaller, factor, most, fact } = pick(r, weights)
      const a = r(1, 8)
      // The limit comes from the table because it must stay below the factor; otherwise the
      // smaller part would hold a whole larger unit. Between tonnes and quintals the factor is 10,
      // so that entry stops at 9, while the others stop at 95.
      const b = r(1, most)
      const total = a * factor + b
      const sum = `${a} × ${factor} + ${b} = ${total}`
      // The Hindi text uses one form of the unit for all amounts, while the English goes through
      // weight, since a or b can be 1 and "1 tonnes" would be wrong. The unit of the answer is the
      // smaller one, matching the total.
      return nquiz(
        [
          `तौल की पर्ची पर ${a} ${larger[0]} ${b} ${smaller[0]} लिखा है। यह वज़न कुल कितने ${smaller[0]} है?`,
          `A weighing slip reads ${weight(a, larger[1])} ${weight(b, smaller[1])}. What is the whole weight in ${smaller[1]}?`,
        ],
        total,
        [`${fact[0]}। ${sum} ${smaller[0]}।`, `We know that ${fact[1]}. So ${sum} ${smaller[1]}.`],
        smaller,
      )
    },
  },
  {
    id: 'g5-capacity',
    name: ['शरबत की बोतलें', 'Bottles of sherbet'],
    rule: [
      'लीटर × 1000 = मिलीलीटर। कुल मिलीलीटर को एक बोतल के मिलीलीटर से भाग दें, तो पूरी भरी बोतलों की संख्या मिलती है।',
      'Litres × 1000 = millilitres. Divide the total by what one bottle holds to get the full bottles.',
    ],
    tip: [
      'भाग देने से पहले कुल शरबत और बोतल की इकाई एक जैसी करें।',
      'Write the total and the bottle in the same unit before you divide.',
    ],
    // Converts to millilitres first and then divides by the bottle size. Three litres in 250 mL
    // bottles give 3000 ÷ 250 = 12.
    make(r) {
      const litres = r(2, 15)
      // Every size divides 1000 exactly, so any whole number of litres fills whole bottles with
      // nothing left over. A size such as 300 would give a fractional answer. The smallest result
      // is 2000 ÷ 500 = 4, so the plural "bottles" always fits.
      const bottle = pick(r, [100, 125, 200, 250, 500])
      const all = 1000 * litres
      const bottles = all / bottle
      return nquiz(
        [
          `${litres} लीटर शरबत से ${bottle} मिलीलीटर वाली कितनी बोतलें पूरी भरेंगी?`,
          `You have ${litres} litres of sherbet. How many ${bottle} mL bottles can you fill completely?`,
        ],
        bottles,
        [
          `मिलीलीटर में बदलें: ${litres} लीटर = ${all} मिलीलीटर। ${all} ÷ ${bottle} = ${bottles} बोतलें।`,
          `Change to mL: ${litres} L = ${all} mL. So ${all} ÷ ${bottle} = ${bottles} bottles.`,
        ],
      )
    },
  },
  {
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
    // One division with a remainder gives three questions: the full boxes, the balls left over,
    // and the boxes needed to hold everything. With size 12, 20 groups and 5 over there are 245
    // balls, and the answers are 20, 5 and 21.
    make(r) {
      const size = r(11, 35)
      const groups = r(12, 95)
      // Must stay below size. A larger rest would fill another group, and the quotient in the
      // answers would be too small. Zero is allowed, so the texts below have a separate case for
      // it.
      const rest = r(0, size - 1)
      const balls = size * groups + rest
      const form = r(0, 2)
      // Only the form about rows speaks of rows. The other two speak of boxes, so the shared
      // working can be reused without contradicting its question.
      const [groupsHi, groupsEn] = form === 1 ? ['कतारें पूरी बनती हैं', 'full rows'] : ['डिब्बे पूरे भरते हैं', 'full boxes']
      const split = `${balls} = ${size} × ${groups} + ${rest}`
      // Zero is falsy, so an exact division takes the second branch and says that no balls are
      // left. The split above it still shows "+ 0". For other values counted chooses between
      // singular and plural.
      const [restHi, restEn] = rest
        ? [counted(rest, 'गेंद बचती है', 'गेंदें बचती हैं'), counted(rest, 'ball', 'balls')]
        : ['कोई गेंद नहीं बचती', 'no balls']
      const workingHi = `भाग दें: ${split}। ${groups} ${groupsHi} और ${restHi}।`
      const workingEn = `Divide: ${split}. That gives ${groups} ${groupsEn} and ${restEn} left over.`
      if (form === 0)
        return nquiz(
          [
            `आपके पास ${balls} गेंदें हैं। एक डिब्बे में ${size} गेंदें आती हैं। कितने डिब्बे पूरे भरेंगे?`,
            `You have ${balls} balls. One box holds ${size}. How many boxes can you fill completely?`,
          ],
          groups,
          [workingHi, workingEn],
        )
      // Asks for the remainder itself, so 0 is a possible answer here.
      if (form === 1)
        return nquiz(
          [
            `आप ${balls} गेंदों को कतारों में रखते हैं। हर पूरी कतार में ${size} गेंदें हैं। आखिर में कितनी गेंदें बचेंगी?`,
            `You set out ${balls} balls in full rows of ${size}. How many balls are left over?`,
          ],
          rest,
          [workingHi, workingEn],
        )
      // Rounds up without a division: leftover balls need one more box, and an exact fit needs
      // none. So 245 balls in boxes of 12 need 21, while 240 need 20.
      const boxes = rest ? groups + 1 : groups
      // Adds the step that the shared working lacks, because the extra box matters only when all
      // the balls must be packed. It tests rest just as boxes does, so the sentence and the answer
      // agree.
      const [lastHi, lastEn] = rest
        ? [
            `बाकी के लिए एक डिब्बा और चाहिए: ${groups} + 1 = ${boxes}।`,
            `One more box is needed for the rest: ${groups} + 1 = ${boxes}.`,
          ]
        : ['सभी गेंदें इन्हीं डिब्बों में पूरी आ जाती हैं।', 'All the balls fit exactly.']
      return nquiz(
        [
          `आपको सभी ${balls} गेंदें डिब्बों में रखनी हैं। एक डिब्बे में ज़्यादा से ज़्यादा ${size} गेंदें आती हैं। कम से कम कितने डिब्बे चाहिए?`,
          `You have to pack all ${balls} balls. One box holds at most ${size}. What is the smallest number of boxes you need?`,
        ],
        boxes,
        [`${workingHi} ${lastHi}`, `${workingEn} ${lastEn}`],
      )
    },
  },
  {
    id: 'g5-rotation',
    name: ['घूर्णन सममिति', 'Rotational symmetry'],
    rule: [
      'आकृति को उसके केंद्र पर घुमाएँ। जिस सबसे छोटे कोण पर वह फिर पहले जैसी दिखे, वही उसका सबसे छोटा घूर्णन कोण है।',
      'Turn a shape about its centre. The first angle at which it looks the same again is its smallest angle of rotation.',
    ],
    tip: [
      'सम बहुभुज को घुमाने पर हर कोना अगले कोने की जगह ले सकता है।',
      'In a regular polygon, each corner can take the place of the next.',
    ],
    // The nested pattern takes the Hindi name, the English name and the number of matches out of
    // one table entry.
    make(r) {
      const [[nameHi, nameEn], matches] = pick(r, turningShapes)
      // Matching positions are evenly spaced over a full turn, so one gap is the smallest angle: a
      // regular pentagon with 5 matches gives 72°. Every count in the table divides 360. A new
      // shape with 7 matches would give a fraction of a degree.
      const angle = 360 / matches
      return nquiz(
        [
          `${nameHi} पर कोई निशान न हो, तो उसे केंद्र पर कम से कम कितने डिग्री घुमाने पर वह फिर पहले जैसा दिखेगा?`,
          `What is the smallest positive rotation that makes this unmarked shape look the same: ${nameEn}?`,
        ],
        angle,
        [
          `360° के पूरे चक्कर में यह आकृति ${matches} बार पहले जैसी दिखती है। 360 ÷ ${matches} = ${angle} डिग्री।`,
          `In a full turn of 360° the shape looks the same ${matches} times. So 360 ÷ ${matches} = ${angle} degrees.`,
        ],
        degrees,
      )
    },
  },
  {
    id: 'g5-reflection',
    name: ['सममिति रेखाएँ', 'Lines of symmetry'],
    rule: [
      'आकृति को सममिति रेखा पर मोड़ें, तो उसके दोनों भाग एक-दूसरे को पूरा ढक लेते हैं।',
      'Fold a shape along a line of symmetry, and its two halves cover each other exactly.',
    ],
    tip: ['सोचें कि मोड़ने पर कौन-से कोने आपस में मिलेंगे।', 'Think which corners meet when you fold the shape.'],
    make: lineSym,
  },
  {
    id: 'g5-square',
    name: ['वर्ग का परिमाप और क्षेत्रफल', 'Perimeter and area of a square'],
    rule: [
      'वर्ग का परिमाप = 4 × भुजा। वर्ग का क्षेत्रफल = भुजा × भुजा।',
      'Perimeter of a square = 4 × side. Area of a square = side × side.',
    ],
    tip: [
      'परिमाप किनारे की लंबाई है और क्षेत्रफल अंदर की वर्ग इकाइयों की गिनती।',
      'The perimeter is a length; the area counts the square units inside.',
    ],
    // Uses one side length for either an area or a perimeter, each with its own unit. A side of 6
    // gives 36 square units for the quilt or 24 m of lace.
    make(r) {
      const side = r(3, 16)
      const area = side * side
      const lace = 4 * side
      if (r(0, 1))
        return nquiz(
          [
            `दादी एक वर्गाकार रज़ाई सिल रही हैं। उसकी एक भुजा ${side} इकाई लंबी है। रज़ाई का क्षेत्रफल कितना है?`,
            `Grandmother is sewing a square quilt. Each side is ${side} units long. What is the area of the quilt?`,
          ],
          area,
          [
            `रज़ाई में ${side} कतारें हैं और हर कतार में ${side} वर्ग हैं। ${side} × ${side} = ${area} वर्ग इकाई।`,
            `The quilt has ${side} rows of ${side} squares. So ${side} × ${side} = ${area} square units.`,
          ],
          squareUnits,
        )
      // The lace runs along the edges, so the answer is a length and carries metres instead of the
      // square units used above.
      return nquiz(
        [
          `एक वर्गाकार चादर की एक भुजा ${side} मीटर लंबी है। उसके चारों किनारों पर लेस लगानी है। कितनी लेस चाहिए?`,
          `Each side of a square sheet is ${side} m long. How much lace do you need to go round all four edges?`,
        ],
        lace,
        [`चारों भुजाएँ बराबर हैं। 4 × ${side} = ${lace} मीटर।`, `All 4 sides are equal. So 4 × ${side} = ${lace} m.`],
        metres,
      )
    },
  },
  {
    id: 'g5-patch',
    name: ['कोना कटा हुआ कपड़ा', 'A cloth with a corner cut'],
    rule: [
      'अलग-अलग भागों के क्षेत्रफल जोड़े जाते हैं, यदि वे एक-दूसरे पर न चढ़े हों। काटे गए भाग का क्षेत्रफल घटाया जाता है।',
      'Add the areas of separate parts that do not overlap. Subtract the area of a part that is cut away.',
    ],
    tip: [
      'पहले पूरे आयत के वर्ग गिनें, फिर खाली भाग के वर्ग घटाएँ।',
      'Count the whole rectangle first, then subtract the empty part.',
    ],
    // Subtracts the cut corner from the full rectangle. A cloth of 8 × 6 with a 3 × 2 corner
    // removed leaves 48 − 6 = 42 square units.
    make(r) {
      const width = r(5, 12)
      const height = r(5, 12)
      // At most 4, while the cloth measures at least 5 each way, so the cut always fits inside a
      // corner and never removes a full side. Even the smallest cloth with the largest cut leaves
      // 25 − 16 = 9.
      const cutWidth = r(1, 4)
      const cutHeight = r(1, 4)
      const whole = width * height
      const cut = cutWidth * cutHeight
      const left = whole - cut
      return nquiz(
        [
          `एक आयताकार कपड़ा ${width} × ${height} इकाई का है। उसके एक कोने से ${cutWidth} × ${cutHeight} इकाई का आयत काट दिया गया। बचे हुए कपड़े का क्षेत्रफल कितना है?`,
          `A rectangular cloth measures ${width} × ${height} units. A ${cutWidth} × ${cutHeight} rectangle is cut from one corner. How many square units of cloth are left?`,
        ],
        left,
        [
          `पूरे कपड़े का क्षेत्रफल: ${width} × ${height} = ${whole}। काटे गए भाग का क्षेत्रफल: ${cutWidth} × ${cutHeight} = ${cut}। बचा हुआ क्षेत्रफल: ${whole} − ${cut} = ${left} वर्ग इकाई।`,
          `The whole area is ${width} × ${height} = ${whole}. The area cut away is ${cutWidth} × ${cutHeight} = ${cut}. So ${whole} − ${cut} = ${left} square units are left.`,
        ],
        squareUnits,
      )
    },
  },
  {
    id: 'g5-seconds',
    name: ['समय को सेकंड में बदलें', 'Changing times into seconds'],
    rule: ['1 घंटा = 60 मिनट = 3600 सेकंड, 1 मिनट = 60 सेकंड', '1 hour = 60 minutes = 3600 seconds, 1 minute = 60 seconds'],
    tip: ['जोड़ने से पहले हर भाग को सेकंड में बदलें।', 'Change each part into seconds before you add.'],
    // Converts each part to seconds and adds them, so 1 h 5 min 20 s becomes 3600 + 300 + 20 =
    // 3920.
    make(r) {
      // Zero hours is possible. The question then shows 0 h and the working keeps a first term of
      // 0, so the three parts always appear in the same places.
      const h = r(0, 2)
      const min = r(1, 15)
      // Below 60, as are the minutes, so the time reads as a stopwatch would show it, with no part
      // spilling into the next larger unit.
      const s = r(1, 55)
      const total = 3600 * h + 60 * min + s
      const sum = `${h} × 3600 + ${min} × 60 + ${s} = ${3600 * h} + ${60 * min} + ${s} = ${total}`
      return nquiz(
        [
          `दौड़ के अंत में स्टॉपवॉच पर यह समय है: ${counted(h, 'घंटा', 'घंटे')} ${min} मिनट ${s} सेकंड। इसमें कुल कितने सेकंड हैं?`,
          `At the end of a race, the stopwatch shows ${h} h ${min} min ${s} s. How many seconds is that in all?`,
        ],
        total,
        [`सभी भागों को सेकंड में बदलें। ${sum} सेकंड।`, `Change all parts into seconds. So ${sum} seconds.`],
        seconds,
      )
    },
  },
  {
    id: 'g5-factors',
    name: ['साझा गुणनखंड और गुणज', 'Common factors and multiples'],
    rule: [
      'साझा गुणनखंड दोनों संख्याओं को पूरा-पूरा भाग देता है। साझा गुणज दोनों संख्याओं के पहाड़ों में आता है।',
      'A common factor divides both numbers exactly. A common multiple is in the times tables of both numbers.',
    ],
    tip: [
      'सबसे बड़े बराबर समूह के लिए सबसे बड़ा साझा गुणनखंड और मिलने की पहली जगह के लिए सबसे छोटा साझा गुणज ढूँढें।',
      'The greatest common factor gives the largest equal groups, and the least common multiple the first shared landing point.',
    ],
    // Builds two numbers whose greatest common factor and least common multiple are known in
    // advance, and asks for one of them. With greatest 6 and the pair 3 and 4, the numbers are 18
    // and 24, the common factor is 6 and the common multiple is 72.
    make(r) {
      const greatest = r(2, 8)
      // Having no common factor is essential. If a and b shared one, the true greatest common
      // factor would be larger than greatest, and least would no longer be the smallest common
      // multiple.
      const [a, b] = pick(r, coprimes)
      const x = a * greatest
      const y = b * greatest
      // Counts the shared factor once only: 3 × 4 × 6 = 72, whereas multiplying 18 by 24 would
      // count it twice. As both a and b are above 1, the result is larger than either number.
      const least = a * b * greatest
      // For the beads, the common factors of x and y are exactly the factors of their greatest
      // common factor. That is why the explanation can list factors(greatest) without examining x
      // and y.
      if (r(0, 1))
        return nquiz(
          [
            `आपके पास ${x} लाल और ${y} नीले मोती हैं। हर रंग की अलग मालाएँ बनानी हैं। सभी मालाओं में बराबर मोती हों और कोई मोती न बचे। एक माला में ज़्यादा से ज़्यादा कितने मोती हो सकते हैं?`,
            `You thread ${x} red and ${y} blue beads, each colour on its own strings. All strings get the same number of beads, and none are left over. What is the greatest number of beads on one string?`,
          ],
          greatest,
          [
            `${x} और ${y} के साझा गुणनखंड: ${factors(greatest)}। इनमें सबसे बड़ा ${greatest} है।`,
            `Common factors of ${x} and ${y}: ${factors(greatest)}. The greatest of them is ${greatest}.`,
          ],
        )
      // The counts are swapped on purpose: x is listed b times and y is listed a times, so both
      // lists end on the common multiple. For 18 and 24 they run 18, 36, 54, 72 and 24, 48, 72,
      // and no earlier value is in both.
      return nquiz(
        [
          `दो खिलाड़ी संख्या रेखा पर 0 से कूदना शुरू करते हैं। पहला हर छलाँग में ${x} कदम और दूसरा ${y} कदम आगे जाता है। 0 के बाद वह पहली संख्या कौन-सी है जिस पर दोनों पहुँचते हैं?`,
          `Two players jump along a number line from 0. One moves ${x} with each jump, the other ${y}. What is the first number after 0 that both of them land on?`,
        ],
        least,
        [
          `${x} के गुणज: ${multiples(x, b)}। ${y} के गुणज: ${multiples(y, a)}। पहला साझा गुणज ${least} है।`,
          `Multiples of ${x}: ${multiples(x, b)}. Multiples of ${y}: ${multiples(y, a)}. The first common multiple is ${least}.`,
        ],
      )
    },
  },
  {
    id: 'g5-prime',
    name: ['अभाज्य संख्या पहचानें', 'Find the prime number'],
    rule: [
      'अभाज्य संख्या के ठीक दो गुणनखंड होते हैं: 1 और वह संख्या। 1 न अभाज्य है और न भाज्य।',
      'A prime number has exactly two factors, 1 and itself. The number 1 is neither prime nor composite.',
    ],
    tip: ['हर संख्या को छोटे-छोटे बराबर समूहों में बाँटकर देखें।', 'Try to split each number into small equal groups.'],
    // Offers one prime beside three composite numbers, each with a known split that the
    // explanation can show. The composites can never equal the prime or one another.
    make(r) {
      const prime = pick(r, [2, 3, 5, 7, 11, 13, 17, 19, 23, 29, 31])
      // From 2 upwards, because a half of 1 would make the even number 2, which is prime. The
      // results run from 4 to 20.
      const half = r(2, 10)
      // Odd values keep triple odd, so it cannot coincide with the even number. The possible
      // results 9, 15, 21 and 27 also avoid the fixed 25.
      const third = pick(r, [3, 5, 7, 9])
      const even = 2 * half
      const triple = 3 * third
      const splits = `${even} = 2 × ${half}; ${triple} = 3 × ${third}; 25 = 5 × 5`
      // The question has no unit, so undefined holds that place and lets the three wrong numbers
      // follow as the last argument. They must be the same numbers as in the question text, since
      // the learner chooses among those.
      return nquiz(
        [
          `इनमें अभाज्य संख्या कौन-सी है: ${even}, ${prime}, 25 या ${triple}?`,
          `Which number is prime: ${even}, ${prime}, 25 or ${triple}?`,
        ],
        prime,
        [
          `${prime} के गुणनखंड केवल 1 और ${prime} हैं। बाकी संख्याएँ बराबर समूहों में बँट जाती हैं: ${splits}।`,
          `The only factors of ${prime} are 1 and ${prime}. The other numbers split into equal groups: ${splits}.`,
        ],
        undefined,
        [even, triple, 25],
      )
    },
  },
  {
    id: 'g5-maps',
    name: ['नक्शे पर दिशा और दूरी', 'Directions and distances on maps'],
    rule: [
      'उत्तर से घड़ी की सुई की दिशा में घूमने पर मुख्य दिशाएँ इस क्रम में आती हैं: उत्तर, पूर्व, दक्षिण, पश्चिम। नक्शे का पैमाना बताता है कि एक खाना कितनी दूरी दिखाता है।',
      'Clockwise from north, the main directions are north, east, south and west. The key of a map tells what distance one square stands for.',
    ],
    tip: ['रास्ते के सभी हिस्सों की लंबाई जोड़ें।', 'Add all the parts of the route.'],
    // Half of the draws become a question about directions from the shared helper. The rest
    // compute the length of a route with one bend from the scale of the map.
    make(r) {
      if (r(0, 1)) return turnQuestion(r)
      const scale = r(2, 8)
      // At least 2, so the eastward part can use a fixed plural. The northward part may be a
      // single square, so its Hindi noun goes through counted.
      const east = r(2, 6)
      const north = r(1, 6)
      const squares = east + north
      // Adds the squares before scaling, as the explanation does: 4 east and 3 north at 5 m each
      // give 7 × 5 = 35 m.
      const length = squares * scale
      return nquiz(
        [
          `नक्शे पर हर खाने की भुजा ${scale} मीटर की दूरी दिखाती है। एक रास्ता ${east} खाने पूर्व की ओर और फिर ${counted(north, 'खाना', 'खाने')} उत्तर की ओर जाता है। रास्ता कितना लंबा है?`,
          `On a map, each side of a grid square stands for ${scale} m. A route goes ${east} squares east and then ${north} north. How long is the route?`,
        ],
        length,
        [
          `रास्ता कुल ${east} + ${north} = ${squares} खाने लंबा है। ${squares} × ${scale} = ${length} मीटर।`,
          `The route is ${east} + ${north} = ${squares} squares long. So ${squares} × ${scale} = ${length} m.`,
        ],
        metres,
      )
    },
  },
  {
    id: 'g5-bars',
    name: ['दंड आलेख पढ़ें', 'Read a bar graph'],
    rule: [
      'दंड के खानों की संख्या × एक खाने का मान = दंड का मान। दो दंडों की ऊँचाई का अंतर उनके मानों का अंतर दिखाता है।',
      'Squares in the bar × value of one square = amount. The difference of two bars shows the difference of the amounts.',
    ],
    tip: [
      'पहले देखें कि गिनती शून्य से शुरू होती है या नहीं और एक खाने का मान कितना है।',
      'First see whether the count starts at zero and what one square stands for.',
    ],
    // Compares two bars by height first and only then converts to votes. Bars of 8 and 5 squares
    // at 10 votes a square differ by 3 × 10 = 30 votes.
    make(r) {
      const red = r(3, 10)
      // Always below red, so the red bar is really the taller one, as the question assumes, and
      // the answer is at least one full step. The lowest value of red, 3, leaves this range room
      // to vary.
      const blue = r(1, red - 1)
      const step = pick(r, [2, 5, 10, 20])
      const higher = red - blue
      const more = higher * step
      return nquiz(
        [
          `शून्य से शुरू होने वाले दंड आलेख में लाल दंड ${red} खाने और नीला दंड ${counted(blue, 'खाना', 'खाने')} ऊँचा है। हर खाना ${step} वोट दिखाता है। लाल को कितने वोट ज़्यादा मिले?`,
          `In a bar graph starting at zero, the red bar is ${red} squares high and the blue bar ${blue} squares high. Each square stands for ${step} votes. How many more votes did red receive?`,
        ],
        more,
        [
          `ऊँचाई का अंतर: ${red} − ${blue} = ${higher}। वोटों का अंतर: ${higher} × ${step} = ${more}।`,
          `The difference in height is ${red} − ${blue} = ${higher}. The difference in votes is ${higher} × ${step} = ${more}.`,
        ],
      )
    },
  },
]
