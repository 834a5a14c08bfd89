/*
 * Makes questions on the perimeter, area and volume of simple shapes. Each make draws whole
 * numbers from r, works out the answer and the steps between, and puts the same values into the
 * Hindi and English question and its explanation, so the texts cannot disagree with the answer.
 * The first three topics also hand over a list of values that common slips would produce. The
 * square and the cut cloth go through nquiz without such a list.
 */
import type { Pair } from '../../../common/text'
import { nquiz } from '../../kit/frames/junior'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'
import { metres } from '../../kit/units'

/**
 * Shared by the quilt and the cut cloth, whose sides are given in plain units rather than metres.
 */
const squareUnits: Pair = ['वर्ग इकाई', 'square units']

export const perimeter: Topic = {
  id: 'g5-perimeter',
  name: ['आयत की बाड़', 'Fencing a rectangle'],
  rule: ['आयत का परिमाप = 2 × (लंबाई + चौड़ाई)', 'Perimeter of a rectangle = 2 × (length + width)'],
  tip: ['दो लंबी और दो छोटी भुजाएँ मिलकर पूरा घेरा बनाती हैं।', 'Two long and two short sides make up the whole boundary.'],
  // The ranges do not overlap, so length is always the longer side, as the tip about two long and
  // two short sides assumes. They also keep the slips apart from the answer: length × width would
  // equal the perimeter for 6 by 3, but length starts at 8. For 10 by 4 the answer is 28 and the
  // slips are 14, 40, 20 and 8.
  make(r) {
    const length = r(8, 18)
    const width = r(3, 7)
    const around = 2 * (length + width)
    const sum = `${length} + ${width} + ${length} + ${width} = ${around}`
    // The drawing for this topic finds the two numbers through the English words "metres long and"
    // and "metres wide", so rewording the sentence would lose the picture.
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
}

export const area: Topic = {
  id: 'g5-area',
  name: ['आयत का क्षेत्रफल', 'Area of a rectangle'],
  rule: ['क्षेत्रफल = लंबाई × चौड़ाई', 'Area = Length × Width'],
  tip: ['सोचें कि एक पंक्ति में कितने वर्ग हैं और कितनी पंक्तियाँ हैं।', 'Think of the squares in one row and of the number of rows.'],
  // The largest floor has 5 × 12 = 60 tiles, well under the 150 at which the drawing gives up.
  // That drawing reads the phrase "rows of … tiles" from the English text.
  make(r) {
    const tiles = r(5, 12)
    const rows = r(2, 5)
    const area = rows * tiles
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
}

export const volume: Topic = {
  id: 'g5-volume',
  name: ['घन गिनकर आयतन', 'Volume in unit cubes'],
  rule: ['घनाभ का आयतन = लंबाई × चौड़ाई × ऊँचाई', 'Volume of cuboid = Length × Width × Height'],
  tip: [
    'एक परत के घन गिनें, फिर परतों की संख्या से गुणा करें।',
    'Count the cubes of one layer, then multiply by the number of layers.',
  ],
  // Works in two stages, as the explanation does: 5 rows of 3 make a layer of 15, and 4 layers
  // make 60. The slips are then 15 for one layer, 12 for adding the three numbers, 20 for leaving
  // out the cubes in a row, and 75 for one layer too many. Since each and layers start at 2,
  // neither the single layer nor rows × layers can equal the answer.
  make(r) {
    const rows = r(3, 7)
    const each = r(2, 4)
    const layers = r(2, 5)
    const layer = rows * each
    const all = layer * layers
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
}

export const square: Topic = {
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
  // One side length serves two different questions, and a coin toss picks which is asked. For side
  // 7 the quilt's area is 49 square units, while the lace is 28 metres.
  make(r) {
    const side = r(3, 16)
    const area = side * side
    const lace = 4 * side
    // A draw of 1 asks for the area and 0 falls through to the lace. The unit must follow the
    // branch, because at side 4 both answers are 16 and only the unit tells them apart.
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
}

export const patch: Topic = {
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
  make(r) {
    const width = r(5, 12)
    const height = r(5, 12)
    // The cut is at most 4 each way and the cloth at least 5, so the piece always fits in a corner
    // without reaching the far edge. The remainder is at least 25 − 16 = 9.
    const cutWidth = r(1, 4)
    const cutHeight = r(1, 4)
    const whole = width * height
    const cut = cutWidth * cutHeight
    const left = whole - cut
    // The explanation shows both areas before subtracting: 8 × 6 = 48 less 3 × 2 = 6 leaves 42.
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
}
