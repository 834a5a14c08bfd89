/*
 * Generates class 8 exercises on area: deriving the trapezium formula, splitting a shape into
 * parts and converting square units. The first two rows get their measurements from the givens
 * module by passing n on, and the last one uses n directly as the area. Each function works out
 * the intermediate areas first and then prints them step by step in Hindi and English, so a pupil
 * can follow how the total arises.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const twoTrapeziums: ActivityRow = [
  'm8-trapezium-area-proof',
  'proof',
  { ncert: 14, haryana: 9 },
  n => {
    const { short, long, height } = given.trapezium(n)
    // Here area is that of the parallelogram made from both copies, not of one trapezium; the
    // solution halves it when printing. With parallel sides of 5 and 9 and a height of 4, the base
    // is 14, the area 56 and the trapezium 28. The result is whole only if the base or the height
    // is even, otherwise it ends in .5.
    const [base, area] = [short + long, (short + long) * height]
    return {
      question: [
        `एक समलंब की समांतर भुजाएँ ${short} सेमी और ${long} सेमी हैं और ऊँचाई ${height} सेमी है। ऐसे 2 समलंब लें और एक को आधा चक्कर घुमाकर दूसरे से जोड़ें, ताकि समांतर चतुर्भुज बने। इससे समलंब का क्षेत्रफल निकालें और सूत्र समझाएँ।`,
        `The parallel sides of a trapezium are ${short} cm and ${long} cm, and its height is ${height} cm. Take 2 copies, turn one by half a turn and join them to make a parallelogram. Use it to find the area of the trapezium and to explain the formula.`,
      ],
      solution: [
        `समांतर चतुर्भुज का आधार ${short} + ${long} = ${base} सेमी और ऊँचाई ${height} सेमी है। उसका क्षेत्रफल ${base} × ${height} = ${area} वर्ग सेमी है। दोनों समलंब बराबर हैं, इसलिए एक का क्षेत्रफल इसका आधा है: ${area} ÷ 2 = ${area / 2} वर्ग सेमी। इसलिए सूत्र (a + b) × h/2 है, जिसमें a और b समांतर भुजाएँ हैं। h लंबवत ऊँचाई है, तिरछी भुजा नहीं।`,
        `The parallelogram has the base ${short} + ${long} = ${base} cm and the height ${height} cm. Its area is ${base} × ${height} = ${area} square cm. The two trapeziums are equal, so each is half of it: ${area} ÷ 2 = ${area / 2} square cm. So the formula is (a + b) × h/2, where a and b are the parallel sides. h is the perpendicular height, not a slanting side.`,
      ],
    }
  },
]

export const houseShape: ActivityRow = [
  'm8-polygon-decomposition',
  'draw',
  { ncert: 14, haryana: 9 },
  n => {
    const { width, walls, roof } = given.house(n)
    // The roof is a triangle as wide as the walls, so its area is half of width × roof. With a
    // width of 6, walls of 4 and a roof of 3, the parts are 24 and 9, together 33. They may simply
    // be added because they touch along one edge and do not overlap.
    const [below, above] = [width * walls, (width * roof) / 2]
    return {
      room: [8, 6],
      question: [
        `घर जैसी एक आकृति में नीचे ${width} सेमी चौड़ा और ${walls} सेमी ऊँचा आयत है। उसके ऊपर उतना ही चौड़ा त्रिभुज है, जिसकी ऊँचाई ${roof} सेमी है। उपयुक्त पैमाना लेकर यह आकृति बनाएँ और उसका कुल क्षेत्रफल निकालें।`,
        `A shape like a house has a rectangle ${width} cm wide and ${walls} cm high. On top of it is a triangle of the same width with a height of ${roof} cm. Draw the shape to a suitable scale and find its total area.`,
      ],
      solution: [
        `आयत का क्षेत्रफल ${width} × ${walls} = ${below} वर्ग सेमी है। त्रिभुज का क्षेत्रफल 1/2 × ${width} × ${roof} = ${above} वर्ग सेमी है। दोनों भाग केवल एक भुजा पर मिलते हैं, इसलिए उनके क्षेत्रफल जोड़ें: ${below} + ${above} = ${below + above} वर्ग सेमी।`,
        `The area of the rectangle is ${width} × ${walls} = ${below} square cm. The area of the triangle is 1/2 × ${width} × ${roof} = ${above} square cm. The two parts share only an edge, so their areas are added: ${below} + ${above} = ${below + above} square cm.`,
      ],
    }
  },
]

/**
 * The question sets the tempting wrong value 100n beside the right one, 10000n. For 12 square
 * metres these are 1200 and 120000. The wrong value is a correct conversion for a length of n
 * metres, which is why the solution explains that an area needs the factor 100 twice.
 */
export const roomInCentimetres: ActivityRow = [
  'm8-area-unit-conversion',
  'case',
  { ncert: 14, haryana: 9 },
  n => ({
    question: [
      `एक कमरे का क्षेत्रफल ${n} वर्ग मीटर है। इसे वर्ग सेमी में लिखें। ${100 * n} वर्ग सेमी लिखना गलत क्यों है, जबकि ${n} मीटर की लंबाई ${100 * n} सेमी ही होती है?`,
      `A room has an area of ${n} square metres. Write it in square centimetres. Why is ${100 * n} square cm wrong, although a length of ${n} m is indeed ${100 * n} cm?`,
    ],
    solution: [
      `1 मीटर = 100 सेमी होता है, इसलिए 1 वर्ग मीटर में 100 × 100 = 10000 वर्ग सेमी होते हैं। कमरे का क्षेत्रफल ${n} × 10000 = ${10000 * n} वर्ग सेमी है। लंबाई एक ही दिशा में होती है, इसलिए उसे 100 से एक बार गुणा करते हैं। क्षेत्रफल में लंबाई और चौड़ाई, दोनों को सेमी में बदलना होता है, इसलिए 100 से दो बार गुणा करते हैं।`,
      `1 m = 100 cm, so 1 square metre has 100 × 100 = 10000 square cm. The area of the room is ${n} × 10000 = ${10000 * n} square cm. A length goes in one direction, so it is multiplied by 100 once. In an area both the length and the width are changed to cm, so it is multiplied by 100 twice.`,
    ],
  }),
]
