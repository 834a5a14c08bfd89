/*
 * Builds randomised arithmetic word problems in Hindi and English. A topic's make draws numbers
 * with r, works out the answer from them and returns what numberQuestion makes of the texts, the
 * answer, a list of other values and a worked explanation. The drawn numbers are the parts of a
 * problem, and the quantity shown to the pupil is put together from them, so given whole draws the
 * divisions come out exactly. The same variables feed question, answer and explanation, so a
 * changed formula must be changed in all three. Nothing is kept between calls.
 */
import { pick } from '../../common/random'
import type { Topic } from '../../common/topic'
import { clock } from '../numbers'
import { metres, minutes, parcels, rupees } from '../units'
import { numberQuestion } from './frame'

/**
 * In the text pairs Hindi stands first and English second. The calls to numberQuestion rely on
 * argument order: question, answer, other values, explanation, then an optional unit, which is an
 * imported constant or a pair written in place.
 */
export const class5: readonly Topic[] = [
  {
    id: 'g5-place',
    name: ['स्थानीय मान', 'Place value'],
    rule: ['स्थानीय मान = अंक × उसके स्थान का मान', 'Place value = Digit × Value of its place'],
    tip: [
      'स्थान दाईं ओर से गिनें: इकाई, दहाई, सैकड़ा, हज़ार, दस हज़ार।',
      'Count the places from the right: ones, tens, hundreds, thousands, ten-thousands.',
    ],
    // Builds the number around a chosen thousands digit, so that digit never has to be read back
    // out of the sum.
    make(r) {
      // Starting at 2 keeps the digit from being zero, which would make the answer and the other
      // values all 0.
      const digit = r(2, 9)
      // The second part is a multiple of 10000 and the third stays below 1000, so neither can
      // alter the thousands digit. With 7, 14 and 350 the sum is 147350, shown with Indian
      // grouping as 1,47,350. The result is a string, for display only.
      const value = (1000 * digit + 10000 * r(10, 19) + r(100, 998)).toLocaleString('en-IN')
      // The other values put the same digit in a wrong place: for 7 they are 7, 700 and 70000
      // beside the answer 7000.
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
  },
  {
    id: 'g5-part',
    name: ['किसी मात्रा का भिन्न', 'A fraction of a quantity'],
    rule: ['किसी मात्रा का a/b = (मात्रा ÷ b) × a', 'a/b of a quantity = (quantity ÷ b) × a'],
    tip: [
      'पहले पूरी मात्रा के बराबर हिस्से करें, फिर जितने हिस्से पूछे गए हैं, उतने लें।',
      'Split the whole into equal parts first, then take as many parts as you need.',
    ],
    // Works backwards from the size of one part, so the seats always divide evenly.
    make(r) {
      const parts = r(3, 7)
      // Needs parts first, because the upper bound depends on it. Staying below parts keeps the
      // fraction under one whole.
      const taken = r(1, parts - 1)
      const size = r(3, 10)
      // With 5 parts of 8 seats there are 40 seats, and 3/5 of them are 24.
      const all = parts * size
      // The other values may include the answer: with taken 1, size equals it, and with 2 of 4
      // parts the free seats do. numberQuestion therefore cannot assume that the list is free of
      // the answer or of repeats.
      return numberQuestion(
        [
          `रेल के एक डिब्बे में ${all} सीटें हैं। उनमें से ${taken}/${parts} सीटें भरी हैं। कितनी सीटें भरी हैं?`,
          `A train coach has ${all} seats. ${taken}/${parts} of them are taken. How many seats are taken?`,
        ],
        size * taken,
        [size, all - size * taken, all, size * taken + 1],
        [
          `${parts} बराबर हिस्से करें, तो हर हिस्से में ${all} ÷ ${parts} = ${size} सीटें होंगी। इसलिए ${taken}/${parts} सीटें, यानी ${size} × ${taken} = ${size * taken} सीटें भरी हैं।`,
          `Each of ${parts} equal parts has ${all} ÷ ${parts} = ${size} seats. So ${taken}/${parts} of ${all} is ${size} × ${taken} = ${size * taken} seats.`,
        ],
        ['सीटें', 'seats'],
      )
    },
  },
  {
    id: 'g5-decimal',
    name: ['दशमलव का जोड़', 'Adding decimals'],
    rule: ['रुपयों में रुपये और पैसों में पैसे जोड़ें।', 'Add rupees to rupees and paise to paise.'],
    tip: [
      'दशमलव बिंदु एक के नीचे एक लिखें। 100 पैसे = 1 रुपया।',
      'Write the decimal points under one another. 100 paise make 1 rupee.',
    ],
    // Works in quarter rupees. Quarters have an exact binary form, so the sum carries no rounding
    // error, which steps of 10 paise would not guarantee.
    make(r) {
      // A price of 3 whole rupees and 3 quarters is 3 + 3 / 4 = 3.75. Drawing 1 to 3 quarters
      // gives both prices some paise to add.
      const price = (whole: number, quarters: number) => whole + quarters / 4
      const pencil = price(r(2, 12), r(1, 3))
      const eraser = price(r(2, 9), r(1, 3))
      const sum = pencil + eraser
      // Only the texts use these strings, which keep two decimals, as in 2.50. The answer stays
      // the number sum.
      const [p, e, s] = [pencil, eraser, sum].map(value => value.toFixed(2))
      // For 3.75 + 2.50 = 6.25 the first other value, 5.25, is what comes out when the full rupee
      // made from 125 paise is not carried.
      return numberQuestion(
        [
          `एक पेंसिल ₹${p} की और एक रबर ₹${e} का है। दोनों का कुल दाम कितने रुपये है?`,
          `A pencil costs ₹${p} and an eraser ₹${e}. How many rupees do they cost together?`,
        ],
        sum,
        [sum - 1, sum + 0.25, sum + 1],
        [
          `पहले पैसे जोड़ें और हर 100 पैसे का 1 रुपया बनाएँ। ${p} + ${e} = ${s} रुपये।`,
          `Add the paise first, and change every 100 paise to 1 rupee. So ${p} + ${e} = ${s} rupees.`,
        ],
        rupees,
        2,
      )
    },
  },
  {
    id: 'g5-length',
    name: ['लंबाई की इकाइयाँ', 'Units of length'],
    rule: ['1 किलोमीटर = 1000 मीटर', '1 kilometre = 1,000 metres'],
    tip: [
      'पहले किलोमीटर को मीटर में बदलें, फिर बाकी मीटर जोड़ें।',
      'Change the kilometres to metres first, then add the remaining metres.',
    ],
    // Joins both units into metres: 3 km 450 m gives 3000 + 450 = 3450.
    make(r) {
      const km = r(2, 8)
      // Runs in steps of 25 and stays at 675 or less, so the metres never reach another full
      // kilometre.
      const m = 25 * r(1, 27)
      // For 3 km 450 m the other values are 750 (100 metres to a kilometre), 453 (no conversion)
      // and 3000 (remaining metres left out).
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
  },
  {
    id: 'g5-time',
    name: ['समय का अंतर', 'Elapsed time'],
    rule: ['लगा समय = पहुँचने का समय − चलने का समय', 'Elapsed time = Arrival time − Departure time'],
    tip: [
      'पहले अगले पूरे घंटे तक के मिनट गिनें, फिर उसके बाद के मिनट जोड़ें।',
      'Count the minutes up to the next full hour, then add the minutes after it.',
    ],
    // Splits the journey at the full hour, the same way the explanation does. Leaving at 8:40 and
    // arriving at 9:15 gives 20 + 15 = 35 minutes.
    make(r) {
      // Ends at 10 so that the arrival hour, one later, is at most 11 and the whole journey stays
      // in the morning.
      const hour = r(6, 10)
      const start = 5 * r(5, 11)
      // At most 25, which is also the least start, so the journey never exceeds 60 minutes.
      const end = 5 * r(1, 5)
      const before = 60 - start
      const journey = before + end
      const [leaves, full, arrives] = [clock(hour, start), clock(hour + 1, 0), clock(hour + 1, end)]
      // The first other value adds the two minute readings, 40 + 15 = 55 in the example. With
      // start 30 it equals the answer, since 30 minutes then remain to the full hour.
      return numberQuestion(
        [
          `एक रेलगाड़ी सुबह ${leaves} बजे चलती है और ${arrives} बजे पहुँचती है। यात्रा में कितने मिनट लगते हैं?`,
          `A train leaves at ${leaves} in the morning and arrives at ${arrives}. How many minutes does the journey take?`,
        ],
        journey,
        [start + end, journey + 10, 60 + end, journey + 5],
        [
          `${leaves} से ${full} तक ${before} मिनट और ${full} से ${arrives} तक ${end} मिनट होते हैं। इसलिए यात्रा में ${before} + ${end} = ${journey} मिनट लगते हैं।`,
          `From ${leaves} to ${full} is ${before} minutes, and from ${full} to ${arrives} is ${end} minutes. So the journey takes ${before} + ${end} = ${journey} minutes.`,
        ],
        minutes,
      )
    },
  },
  {
    id: 'g5-perimeter',
    name: ['आयत की बाड़', 'Fencing a rectangle'],
    rule: ['आयत का परिमाप = 2 × (लंबाई + चौड़ाई)', 'Perimeter of a rectangle = 2 × (length + width)'],
    tip: ['दो लंबी और दो छोटी भुजाएँ मिलकर पूरा घेरा बनाती हैं।', 'Two long and two short sides make up the whole boundary.'],
    // Keeps length above width by drawing them from ranges that do not overlap.
    make(r) {
      const length = r(8, 18)
      const width = r(3, 7)
      const around = 2 * (length + width)
      // Shared by both explanations. For 12 and 5 it reads 12 + 5 + 12 + 5 = 34.
      const sum = `${length} + ${width} + ${length} + ${width} = ${around}`
      // The area among the other values cannot match the perimeter: both would have to satisfy
      // (length − 2) × (width − 2) = 4, and these ranges give at least 6.
      return numberQuestion(
        [
          `एक आयताकार बगीचा ${length} मीटर लंबा और ${width} मीटर चौड़ा है। उसके चारों ओर बाड़ लगानी है। कितने मीटर बाड़ चाहिए?`,
          `A rectangular garden is ${length} metres long and ${width} metres wide. How many metres of fencing will go once around it?`,
        ],
        around,
        [length + width, length * width, 2 * length, 2 * width],
        [`चारों भुजाएँ जोड़ें: ${sum} मीटर।`, `Add all four sides: ${sum} m.`],
        metres,
      )
    },
  },
  {
    id: 'g5-area',
    name: ['आयत का क्षेत्रफल', 'Area of a rectangle'],
    rule: ['क्षेत्रफल = लंबाई × चौड़ाई', 'Area = Length × Width'],
    tip: [
      'सोचें कि एक पंक्ति में कितने वर्ग हैं और कितनी पंक्तियाँ हैं।',
      'Think of the squares in one row and of the number of rows.',
    ],
    // Multiplies rows by tiles per row: 4 rows of 9 tiles cover 36 square metres.
    make(r) {
      const tiles = r(5, 12)
      const rows = r(2, 5)
      const area = rows * tiles
      // The second other value is the perimeter. It differs from the area except for 3 rows of 6
      // tiles, where both are 18.
      return numberQuestion(
        [
          `एक फ़र्श पर टाइलों की ${rows} पंक्तियाँ हैं। हर पंक्ति में ${tiles} टाइलें हैं और हर टाइल 1 वर्ग मीटर की है। फ़र्श का क्षेत्रफल कितना है?`,
          `A floor has ${rows} rows of ${tiles} tiles. Each tile covers 1 square metre. What is the total area?`,
        ],
        area,
        [tiles + rows, 2 * (tiles + rows), (rows + 1) * tiles, tiles],
        [
          `कुल टाइलें: ${rows} × ${tiles} = ${area}। हर टाइल 1 वर्ग मीटर की है, इसलिए क्षेत्रफल ${area} वर्ग मीटर है।`,
          `There are ${rows} × ${tiles} = ${area} tiles. Each covers 1 square metre, so the area is ${area} m².`,
        ],
        ['वर्ग मीटर', 'm²'],
      )
    },
  },
  {
    id: 'g5-volume',
    name: ['घन गिनकर आयतन', 'Volume in unit cubes'],
    rule: ['घनाभ का आयतन = लंबाई × चौड़ाई × ऊँचाई', 'Volume of cuboid = Length × Width × Height'],
    tip: [
      'एक परत के घन गिनें, फिर परतों की संख्या से गुणा करें।',
      'Count the cubes of one layer, then multiply by the number of layers.',
    ],
    // Goes through one layer first, as the explanation does: 5 rows of 3 cubes make 15, and 4 such
    // layers make 60.
    make(r) {
      const rows = r(3, 7)
      const each = r(2, 4)
      const layers = r(2, 5)
      const layer = rows * each
      const all = layer * layers
      // When each equals layers, rows * layers repeats the value of layer, so two of the other
      // values can coincide.
      return numberQuestion(
        [
          `एक डिब्बे की हर परत में इकाई घनों की ${rows} पंक्तियाँ हैं और हर पंक्ति में ${each} घन हैं। ${layers} परतों में कुल कितने इकाई घन हैं?`,
          `Each layer of a box holds ${rows} rows of ${each} unit cubes. How many unit cubes are there in ${layers} layers?`,
        ],
        all,
        [layer, rows + each + layers, rows * layers, layer * (layers + 1)],
        [
          `एक परत: ${rows} × ${each} = ${layer} घन। ${layers} परतें: ${layer} × ${layers} = ${all} घन।`,
          `One layer holds ${rows} × ${each} = ${layer} cubes. So ${layers} layers hold ${layer} × ${layers} = ${all} cubes.`,
        ],
        ['घन', 'cube'],
      )
    },
  },
  {
    id: 'g5-pattern',
    name: ['संख्या पैटर्न', 'Number patterns'],
    rule: ['अगला पद = पिछला पद + समान अंतर', 'Next term = previous term + common difference'],
    tip: [
      'पास-पास के दो पद घटाकर देखें कि हर बार कितना जुड़ता है।',
      'Subtract two neighbouring terms to see what is added each time.',
    ],
    // Shows four terms and asks for the fifth. From 7 in steps of 4 they are 7, 11, 15, 19, and
    // the answer is 23.
    make(r) {
      const first = r(3, 22)
      // At least 3, so that last + 1 among the other values never equals the answer.
      const step = r(3, 9)
      const terms = [0, 1, 2, 3].map(place => first + step * place)
      // Must match the last entry of terms. If more terms are listed, the factor 3 has to grow
      // with them.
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
  },
  {
    id: 'g5-pictograph',
    name: ['चित्रलेख', 'Pictographs'],
    rule: [
      'वस्तुओं की संख्या = चित्रों की संख्या × एक चित्र का मान',
      'Number of objects = Number of pictures × Value of one picture',
    ],
    tip: ['संकेत से पता चलता है कि एक चित्र कितनी वस्तुओं के लिए है।', 'The key tells how many objects one picture stands for.'],
    // Multiplies pictures by the key: 6 pictures at 5 parcels each give 30.
    make(r) {
      const pictures = r(3, 8)
      // Picked from a fixed list, so the key is one of these four values and never 1, which would
      // make the picture count itself the answer.
      const scale = pick(r, [2, 4, 5, 10])
      const all = pictures * scale
      return numberQuestion(
        [
          `एक चित्रलेख में एक चित्र का मतलब ${scale} पार्सल है। आज के सामने ${pictures} चित्र बने हैं। आज कितने पार्सल आए?`,
          `A pictograph uses one picture for ${scale} parcels. Today it shows ${pictures} pictures. How many parcels arrived?`,
        ],
        all,
        [pictures + scale, pictures, (pictures + 1) * scale],
        [
          `${pictures} चित्र हैं और हर चित्र का मतलब ${scale} पार्सल है। इसलिए आज ${pictures} × ${scale} = ${all} पार्सल आए।`,
          `There are ${pictures} pictures, and each stands for ${scale} parcels. So ${pictures} × ${scale} = ${all} parcels arrived.`,
        ],
        parcels,
      )
    },
  },
]
