/*
 * Builds activities that set perimeter against area, for a bent wire, a cut rectangle and a garden
 * fence. The dimensions come from n, partly through scaled with the level or through a shared
 * given, and the derived lengths, areas and costs are computed before or inside the texts. The
 * solutions rely on identities that hold for the chosen offsets, so those offsets and the fixed
 * numbers in the wording belong together.
 */
import { type ActivityRow, scaled } from '../../kit/activities'
import * as given from '../givens'

export const bentWire: ActivityRow = [
  'm6-same-perimeter',
  'reasoning',
  6,
  (n, level) => {
    const side = scaled(n, level)
    // Moving 1 cm from one side to the other keeps the perimeter at 4 × side but lowers the area
    // by exactly 1, since (side − 1) × (side + 1) = side² − 1. A side of 7 gives 49 against 8 × 6
    // = 48, both from 28 cm of wire. The solution states the difference of 1 as fixed text. The
    // side must be at least 2, or the rectangle has no width.
    const [width, length] = [side - 1, side + 1]
    return {
      question: [
        `${4 * side} सेमी लंबे तार को मोड़कर पहले ${side} सेमी भुजा का वर्ग बनाया गया। फिर उसी तार से ${length} सेमी लंबा और ${width} सेमी चौड़ा आयत बनाया गया। दोनों के परिमाप और क्षेत्रफल की तुलना करें। क्या बराबर परिमाप वाली आकृतियों का क्षेत्रफल भी हमेशा बराबर होता है?`,
        `A wire of ${4 * side} cm is bent into a square with sides of ${side} cm. Then the same wire is bent into a rectangle ${length} cm long and ${width} cm wide. Compare the perimeters and the areas. Do shapes with equal perimeters always have equal areas too?`,
      ],
      solution: [
        `दोनों का परिमाप ${4 * side} सेमी है, क्योंकि तार वही है। वर्ग का क्षेत्रफल ${side} × ${side} = ${side * side} वर्ग सेमी है। आयत का क्षेत्रफल ${length} × ${width} = ${length * width} वर्ग सेमी है, यानी 1 वर्ग सेमी कम। इसलिए बराबर परिमाप वाली आकृतियों के क्षेत्रफल अलग-अलग हो सकते हैं।`,
        `Both perimeters are ${4 * side} cm, because it is the same wire. The area of the square is ${side} × ${side} = ${side * side} square cm. The area of the rectangle is ${length} × ${width} = ${length * width} square cm, which is 1 square cm less. So shapes with equal perimeters can have different areas.`,
      ],
    }
  },
]

export const cutCorner: ActivityRow = [
  'm6-cutout-area',
  'draw',
  6,
  n => {
    const { length, width } = given.cutRectangle(n)
    // The 4 is the area of the 2 cm square that is cut away.
    const left = length * width - 4
    // The second way cuts the L along the lower edge of the missing square: a full-length strip
    // below and a shortened strip, 2 cm high, above. For 8 by 5 this gives 24 + 12 = 36, the same
    // as 40 − 4. Length and width must both exceed 2 for the two pieces to exist.
    const [below, above] = [length * (width - 2), 2 * (length - 2)]
    return {
      room: [length, width, 'squared'],
      question: [
        `खानों वाले कागज़ पर ${length} सेमी लंबा और ${width} सेमी चौड़ा आयत बनाएँ। उसके ऊपरी दाएँ कोने से 2 सेमी भुजा का एक वर्ग काट दें। L जैसी एक आकृति बचती है। उसका क्षेत्रफल दो तरीकों से निकालें।`,
        `On squared paper, draw a rectangle ${length} cm long and ${width} cm wide. Cut a square with sides of 2 cm from its top right corner. An L-shaped piece is left. Find its area in two ways.`,
      ],
      solution: [
        `घटाकर: ${length} × ${width} − 2 × 2 = ${length * width} − 4 = ${left} वर्ग सेमी। बाँटकर: नीचे का आयत ${length} × ${width - 2} = ${below} वर्ग सेमी और ऊपर का आयत ${length - 2} × 2 = ${above} वर्ग सेमी है। ${below} + ${above} = ${left} वर्ग सेमी। दोनों उत्तर एक ही हैं।`,
        `By subtracting: ${length} × ${width} − 2 × 2 = ${length * width} − 4 = ${left} square cm. By dividing the shape: the lower rectangle has ${length} × ${width - 2} = ${below} square cm and the upper one ${length - 2} × 2 = ${above} square cm. ${below} + ${above} = ${left} square cm. Both ways give the same area.`,
      ],
    }
  },
]

export const gardenFence: ActivityRow = [
  'm6-fence-gate',
  'word',
  6,
  (n, level) => {
    const length = scaled(n, level) + 5
    // The width stays 3 m below the length, and the added 5 above keeps it positive for any scaled
    // value from 0 up. The rate follows n alone, so the level changes the size of the garden but
    // not the price per metre.
    const [width, rate] = [length - 3, n + 10]
    const perimeter = 2 * (length + width)
    // The gate takes 2 m off the boundary: 12 m by 9 m has a perimeter of 42 m and needs 40 m of
    // fence, which costs ₹560 at ₹14 a metre.
    const fence = perimeter - 2
    return {
      question: [
        `एक बगीचा ${length} मीटर लंबा और ${width} मीटर चौड़ा है। उसके चारों ओर बाड़ लगानी है, पर 2 मीटर चौड़े फाटक की जगह छोड़नी है। बाड़ का खर्च ₹${rate} प्रति मीटर है। कुल कितना खर्च होगा?`,
        `A garden is ${length} m long and ${width} m wide. It gets a fence all round, except for a gate that is 2 m wide. The fence costs ₹${rate} per metre. What is the total cost?`,
      ],
      solution: [
        `परिमाप 2 × (${length} + ${width}) = ${perimeter} मीटर है। बाड़ की लंबाई ${perimeter} − 2 = ${fence} मीटर है। खर्च ${fence} × ${rate} = ₹${fence * rate} होगा। यहाँ किनारे की लंबाई चाहिए, क्षेत्रफल नहीं।`,
        `The perimeter is 2 × (${length} + ${width}) = ${perimeter} m. The fence is ${perimeter} − 2 = ${fence} m long. It costs ${fence} × ${rate} = ₹${fence * rate}. What counts here is the length of the boundary, not the area.`,
      ],
    }
  },
]
