/*
 * Makes the measuring exercises: perimeter, area, ruler lengths and conversions of mass, volume
 * and length. Each make draws its measures from r within ranges that keep the story possible,
 * computes the result and puts the same values into the question and the working. The two
 * functions at the top serve as make for the outline and liquid topics. Where a unit pair is
 * passed to the quiz frame, the answer is a plain number and the unit travels beside it.
 */
import type { RandomInt } from '../../../common/random'
import type { Pair } from '../../../common/text'
import { nquiz, numberQuiz } from '../../kit/frames/junior'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import type { Exercise, Topic } from '../../kit/topic'
import { centimetres, metres } from '../../kit/units'

const squareMetres: Pair = ['वर्ग मीटर', 'm²']
const grams: Pair = ['ग्राम', 'g']
const millilitres: Pair = ['मिलीलीटर', 'mL']

/** The perimeter of a triangle. The third side always closes it. */
function boundary(r: RandomInt): Exercise {
  const a = r(3, 9)
  const b = r(3, 9)
  // The third side stays strictly between the difference and the sum of the other two; at either
  // limit the triangle would be flat. For sides 4 and 7 it runs from 4 to 10. With two equal sides
  // the lower end is 1, so it never reaches 0.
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
  // Steps of 50 from 50 to 950, so the millilitres are never zero and never make up another full
  // litre.
  const rest = 50 * r(1, 19)
  const whole = 1000 * litres
  const total = whole + rest
  // The last argument lists wrong answers. For 3 L 250 mL the answer is 3250, and the wrong ones
  // are 550 from counting 100 mL to a litre, 253 from adding without converting, and 3000 from
  // forgetting the rest.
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

export const perimeter: Topic = {
  id: 'g4-perimeter',
  name: ['बगीचे का चक्कर', 'Once around the garden'],
  rule: ['आयत का परिमाप = 2 × (लंबाई + चौड़ाई)', 'Perimeter of a rectangle = 2 × (length + width)'],
  tip: ['चारों भुजाएँ जोड़ें और याद रखें कि आमने-सामने की भुजाएँ बराबर होती हैं।', 'Add all four sides; opposite sides are equal.'],
  make(r) {
    const width = r(2, 7)
    // At least 1 more than the width, so the garden is never a square and "long" and "wide" fit
    // the numbers.
    const length = width + r(1, 7)
    const p = 2 * (length + width)
    // Shows the four sides one by one and then the short form from the rule. For 9 by 5 it reads 9
    // + 5 + 9 + 5 = 2 × (9 + 5) = 28.
    const sum = `${length} + ${width} + ${length} + ${width} = 2 × (${length} + ${width}) = ${p}`
    // Among the wrong answers, length + width counts only two sides, length * width is the area,
    // and 2 * length leaves out both short sides. For 9 by 5 these are 14, 45 and 18 against the
    // right 28.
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
}

export const area: Topic = {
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
    // Inside make this name hides the exported topic, so area here means the number.
    const area = length * width
    // The wrong answers include half the perimeter, the full perimeter, and the area with one more
    // tile in each row. For 7 by 4 the area is 28 and they are 11, 22 and 32.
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
}

export const weight: Topic = {
  id: 'g4-weight',
  name: ['किलोग्राम से ग्राम', 'Kilograms to grams'],
  rule: ['1 किलोग्राम = 1000 ग्राम', '1 kilogram = 1000 grams'],
  tip: [
    'पहले पूरे किलोग्राम को ग्राम में बदलें, फिर बाकी ग्राम जोड़ें।',
    'Turn the whole kilograms into grams, then add the other grams.',
  ],
  make(r) {
    const kg = r(1, 8)
    // Between 50 and 950 in steps of 50, so there are always extra grams to add and they stay
    // below one kilogram.
    const g = 50 * r(1, 19)
    const whole = 1000 * kg
    const total = whole + g
    // For 3 kg 250 g the answer is 3250. The wrong answers are 550, using 100 g to a kilogram;
    // 253, adding unlike units; and 3000, dropping the grams.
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
}

export const ruler: Topic = {
  id: 'g4-ruler',
  name: ['पैमाने पर रिबन', 'A ribbon on the ruler'],
  rule: ['लंबाई = आखिरी निशान − पहला निशान', 'Length = end mark − start mark'],
  tip: [
    'अगर रिबन 0 से शुरू न हो, तो केवल आखिरी निशान पढ़ना काफ़ी नहीं है।',
    'When the ribbon does not start at 0, reading the end mark is not enough.',
  ],
  make(r) {
    // Never 0, because then the end mark alone would be the length and the tip would not apply.
    const start = r(1, 11)
    // The lower limit moves with the start, which keeps the ribbon at least 2 cm long. A start of
    // 7 and an end of 19 give 12 cm.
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
}

export const outline: Topic = {
  id: 'g4-outline',
  name: ['त्रिभुज का परिमाप', 'The perimeter of a triangle'],
  rule: ['परिमाप = सभी भुजाओं की लंबाइयों का जोड़', 'Perimeter = sum of the lengths of all sides'],
  tip: [
    'एक कोने से चलें और उसी कोने पर लौटने तक हर भुजा एक बार जोड़ें।',
    'Start at one corner and add each side once until you are back there.',
  ],
  make: boundary,
}

export const liquid: Topic = {
  id: 'g4-liquid',
  name: ['लीटर से मिलीलीटर', 'Litres to millilitres'],
  rule: ['1 लीटर = 1000 मिलीलीटर', '1 litre = 1000 millilitres'],
  tip: [
    'पहले पूरे लीटर को मिलीलीटर में बदलें, फिर बाकी मिलीलीटर जोड़ें।',
    'Turn the whole litres into millilitres, then add the other millilitres.',
  ],
  make: capacity,
}

export const mixedLength: Topic = {
  id: 'c4-mixed-length',
  name: ['मीटर और सेंटीमीटर', 'Metres and centimetres'],
  rule: ['1 मीटर = 100 सेमी', '1 m = 100 cm'],
  tip: startWithGivens,
  make(r) {
    const whole = r(1, 9)
    // Stays under 100, so the centimetres never hide another metre. A single digit is possible: 3
    // m 7 cm is 307, which writing the two numbers side by side would get wrong.
    const rest = r(1, 99)
    const total = 100 * whole + rest
    return numberFound(
      [`${whole} मीटर ${rest} सेमी में कुल कितने सेमी हैं?`, `How many centimetres are in ${whole} m ${rest} cm?`],
      total,
      [
        `मीटर को सेमी में बदलें: ${whole} × 100 = ${100 * whole}। फिर बाकी सेमी जोड़ें: ${100 * whole} + ${rest} = ${total}।`,
        `Change the metres to centimetres: ${whole} × 100 = ${100 * whole}. Then add the rest: ${100 * whole} + ${rest} = ${total}.`,
      ],
    )
  },
}

/**
 * The same id selects the containers drawing in questionDrawings, so the two have to change
 * together.
 */
export const capacityFill: Topic = {
  id: 'c4-capacity-fill',
  name: ['जूस की बोतलें', 'Bottles of juice'],
  rule: ['भरी हुई बोतलें = कुल जूस ÷ एक बोतल का जूस', 'Full bottles = all the juice ÷ the juice of one bottle'],
  tip: startWithGivens,
  make(r) {
    // The answer is drawn first and the juice is computed from it, so the last bottle is always
    // full. With 6 bottles of 400 mL there are 2400 mL, and 2400 ÷ 400 gives back 6.
    const bottles = r(2, 12)
    const size = 100 * r(1, 9)
    const total = bottles * size
    return numberFound(
      [
        `${total} मिलीलीटर जूस को ${size} मिलीलीटर वाली बोतलों में भरा गया। कितनी बोतलें पूरी भरीं?`,
        `You pour ${total} mL of juice into ${size} mL bottles. How many bottles do you fill?`,
      ],
      bottles,
      [
        `कुल जूस को एक बोतल के जूस से भाग दें: ${total} ÷ ${size} = ${bottles}। जाँच: ${bottles} × ${size} = ${total}।`,
        `Divide all the juice by what one bottle holds: ${total} ÷ ${size} = ${bottles}. Check: ${bottles} × ${size} = ${total}.`,
      ],
    )
  },
}
