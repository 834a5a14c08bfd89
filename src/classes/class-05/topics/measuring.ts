/*
 * Builds Class 5 questions on changing units of length, weight and capacity. A `make` draws the
 * amounts from `r`, turns them into the smaller unit by multiplying and adding, and gives a frame
 * the bilingual question, the answer and the same calculation written out. The ranges keep the
 * smaller amount below one of the next larger unit, so the measurements read naturally. Weights
 * come from a table, so a new pair of units there needs no new code in the topic as long as it
 * keeps to the limits explained below.
 */
import { pick } from '../../../common/random'
import { counted, type Pair } from '../../../common/text'
import { nquiz } from '../../kit/frames/junior'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'
import { metres } from '../../kit/units'

const millimetres: Pair = ['मिमी', 'mm']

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
 * English units are stored in the plural, and dropping a final s gives the singular: "tonnes"
 * becomes "tonne", while "kg" stays the same. A unit with an irregular plural would not work here.
 * Only the English text needs this; the Hindi text uses the stored word directly.
 */
const weight = (amount: number, unit: string) => counted(amount, unit.replace(/s$/, ''), unit)

export const length: Topic = {
  id: 'g5-length',
  name: ['लंबाई की इकाइयाँ', 'Units of length'],
  rule: ['1 किलोमीटर = 1000 मीटर', '1 kilometre = 1,000 metres'],
  tip: [
    'पहले किलोमीटर को मीटर में बदलें, फिर बाकी मीटर जोड़ें।',
    'Change the kilometres to metres first, then add the remaining metres.',
  ],
  make(r) {
    const km = r(2, 8)
    // Gives 25 to 675 metres in steps of 25. It is never 0, which keeps the answer apart from the
    // choice that leaves out the metres. For 3 km 450 m the answer is 3450, and the other choices
    // are 750, 453 and 3000.
    const m = 25 * r(1, 27)
    return numberQuestion(
      [
        `रेल की एक पटरी ${km} किलोमीटर ${m} मीटर लंबी है। उसकी लंबाई कितने मीटर है?`,
        `A railway track is ${km} km ${m} m long. How long is it in metres?`,
      ],
      1000 * km + m,
      [100 * km + m, km + m, 1000 * km],
      [
        `${km} किलोमीटर = ${1000 * km} मीटर। ${1000 * km} + ${m} = ${1000 * km + m} मीटर।`,
        `${km} km = ${1000 * km} m. So the track is ${1000 * km} + ${m} = ${1000 * km + m} m long.`,
      ],
      metres,
    )
  },
}

export const inMillimetres: Topic = {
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
  make(r) {
    const cm = r(3, 28)
    const mm = r(1, 9)
    // Drawn whichever question follows, as `m` is, so the choice between the two questions is
    // always the fifth draw.
    const trim = r(1, 8)
    const m = r(1, 6)
    if (r(0, 1)) {
      // The cut may be longer than the loose millimetres, so the pupil has to work with the whole
      // length: 12 cm 3 mm less 7 mm is 120 + 3 − 7 = 116. The shortest case is 30 + 1 − 8 = 23,
      // so the result stays positive.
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
    // 2 m 15 cm 4 mm becomes 2000 + 150 + 4 = 2154. Inside this method the name hides the exported
    // topic `length`.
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
}

export const mass: Topic = {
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
  make(r) {
    const { larger, smaller, factor, most, fact } = pick(r, weights)
    const a = r(1, 8)
    // In each row of the table `most` is below `factor`, so the smaller amount never makes up
    // another larger unit. A new row has to keep that.
    const b = r(1, most)
    // For 3 tonnes 7 quintals the factor is 10, and the total is 3 × 10 + 7 = 37 quintals.
    const total = a * factor + b
    const sum = `${a} × ${factor} + ${b} = ${total}`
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
}

export const capacity: Topic = {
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
  make(r) {
    const litres = r(2, 15)
    // Every size here divides 1000, so any whole number of litres fills a whole number of bottles.
    // A 300 mL bottle would break this: 2 litres would give 6.67 as the answer.
    const bottle = pick(r, [100, 125, 200, 250, 500])
    const all = 1000 * litres
    // 3 litres in 125 mL bottles gives 3000 ÷ 125 = 24. No rounding is done, because the sizes
    // above leave no remainder.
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
}
