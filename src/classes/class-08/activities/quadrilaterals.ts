/*
 * Turns n into four tasks on the angles and diagonals of quadrilaterals and other polygons. The
 * rows have the same shape: fixed data first, then a function that returns Hindi and English texts
 * built from one set of numbers. Several solutions state a result as fixed text, so the formulas
 * for the given values must keep that result true. The rhombus is the one task here that reads its
 * sizes from the shared givens, because drawings.ts draws it from them too.
 */
import { type ActivityRow, decimal } from '../../kit/activities'
import * as given from '../givens'

export const fourthAngle: ActivityRow = [
  'm8-quad-angle-sum',
  'calculate',
  { ncert: 4, haryana: 3 },
  n => {
    // The two angles move in opposite directions, so their sum stays 170° and n cancels out. The
    // solution relies on this with its fixed 260° and 100°: n = 12 gives 82° + 90° + 88° = 260°. A
    // change to either formula has to keep the sum. For a convex shape both angles must also stay
    // between 0° and 180°.
    const [first, third] = [70 + n, 100 - n]
    return {
      room: [4, 3],
      question: [
        `एक उत्तल चतुर्भुज के 3 कोण ${first}°, 90° और ${third}° हैं। चौथा कोण निकालें। एक विकर्ण खींचकर समझाएँ कि चारों कोणों का योग 360° क्यों होता है।`,
        `3 angles of a convex quadrilateral are ${first}°, 90° and ${third}°. Find the fourth. Draw a diagonal to explain why the four angles add up to 360°.`,
      ],
      solution: [
        `विकर्ण चतुर्भुज को 2 त्रिभुजों में बाँटता है, जिनके कोण मिलकर चतुर्भुज के चारों कोण बनाते हैं। हर त्रिभुज के कोणों का योग 180° है, इसलिए कुल 2 × 180° = 360° है। दिए हुए कोणों का योग ${first}° + 90° + ${third}° = 260° है। चौथा कोण 360° − 260° = 100° है।`,
        `A diagonal cuts the quadrilateral into 2 triangles, whose angles together make the four angles of the quadrilateral. The angles of each triangle add up to 180°, so the total is 2 × 180° = 360°. The given angles add up to ${first}° + 90° + ${third}° = 260°. The fourth angle is 360° − 260° = 100°.`,
      ],
    }
  },
]

/**
 * AO and BO differ by 2, so the answers OC and OD differ as well and show whether the right halves
 * were paired. With n = 5 the answers are OC = 5 cm and OD = 7 cm. No arithmetic is needed in the
 * solution, since the congruent triangles just carry each length over to the opposite side of O.
 */
export const bisectingDiagonals: ActivityRow = [
  'm8-parallelogram-diagonal-proof',
  'proof',
  { ncert: 4, haryana: 3 },
  n => ({
    question: [
      `समांतर चतुर्भुज ABCD के विकर्ण एक-दूसरे को O पर काटते हैं। AO = ${n} सेमी और BO = ${n + 2} सेमी है। त्रिभुज AOB और COD की मदद से सिद्ध करें कि विकर्ण एक-दूसरे को समद्विभाजित करते हैं। फिर OC और OD बताएँ।`,
      `The diagonals of the parallelogram ABCD meet at O. AO = ${n} cm and BO = ${n + 2} cm. Use the triangles AOB and COD to prove that the diagonals bisect each other. Then give OC and OD.`,
    ],
    solution: [
      `समांतर चतुर्भुज में AB = CD है। AB ∥ CD भी है, इसलिए एकांतर कोण बराबर हैं: ∠BAO = ∠DCO और ∠ABO = ∠CDO। ASA नियम से त्रिभुज AOB और COD सर्वांगसम हैं। इसलिए AO = OC और BO = OD है, यानी OC = ${n} सेमी और OD = ${n + 2} सेमी है।`,
      `In a parallelogram AB = CD. Also AB ∥ CD, so the alternate angles are equal: ∠BAO = ∠DCO and ∠ABO = ∠CDO. By the ASA rule the triangles AOB and COD are congruent. So AO = OC and BO = OD, which gives OC = ${n} cm and OD = ${n + 2} cm.`,
    ],
  }),
]

export const fromDiagonals: ActivityRow = [
  'm8-rhombus-construction',
  'draw',
  { ncert: 4, haryana: 3 },
  n => {
    // The solution says that the diagonals are not equal and the shape is no square, so short and
    // long must differ for every n in use. It also prints half of each. Even lengths keep those
    // halves whole and easy to mark with a ruler: diagonals of 6 and 8 give 3 cm and 4 cm.
    const { short, long } = given.diagonals(n)
    // Both entries of room follow the long diagonal, so they grow with the figure. This fits as
    // long as long really is the larger of the two.
    return {
      room: [long, long],
      question: [
        `एक चतुर्भुज के विकर्ण ${short} सेमी और ${long} सेमी हैं और वे एक-दूसरे को समकोण पर समद्विभाजित करते हैं। पैमाने और परकार से चतुर्भुज बनाएँ। वह समचतुर्भुज क्यों है? क्या वह वर्ग भी है?`,
        `The diagonals of a quadrilateral are ${short} cm and ${long} cm, and they bisect each other at right angles. Construct it with a ruler and a compass. Why is it a rhombus? Is it a square too?`,
      ],
      solution: [
        `${short} सेमी का विकर्ण खींचें और उसका लंब समद्विभाजक बनाएँ। मध्य-बिंदु से उस पर दोनों ओर ${long / 2} सेमी नापें। चारों सिरों को क्रम से मिलाएँ। इससे 4 समकोण त्रिभुज बनते हैं। हर त्रिभुज में समकोण बनाने वाली भुजाएँ ${short / 2} सेमी और ${long / 2} सेमी हैं, इसलिए SAS नियम से चारों त्रिभुज सर्वांगसम हैं। चतुर्भुज की भुजाएँ इनके कर्ण हैं। इसलिए वे बराबर हैं और चतुर्भुज समचतुर्भुज है। विकर्ण बराबर नहीं हैं, इसलिए वह वर्ग नहीं है।`,
        `Draw the diagonal of ${short} cm and construct its perpendicular bisector. On it, mark ${long / 2} cm on both sides of the midpoint. Join the four ends in order. This makes 4 right triangles. In each, the sides at the right angle are ${short / 2} cm and ${long / 2} cm, so by the SAS rule the four triangles are congruent. The sides of the quadrilateral are their hypotenuses. So they are equal, and the quadrilateral is a rhombus. Its diagonals are not equal, so it is not a square.`,
      ],
    }
  },
]

export const polygonAngles: ActivityRow = [
  'm8-polygon-angle-proof',
  'proof',
  { haryana: 3 },
  n => {
    // The remainder runs from 0 to 4 for a whole n that is not negative, which gives 5 to 9 sides.
    // With n = 7 the remainder is 2 and the polygon has 7 sides, 5 triangles and an angle sum of
    // 900°.
    const sides = (n % 5) + 5
    const exterior = decimal(360 / sides)
    // Of the possible side counts only 7 does not divide 360 exactly. The others give 72°, 60°,
    // 45° and 40°. A remainder other than 0 counts as true, so the note about an approximate value
    // appears for 7 sides and stays an empty string otherwise. Each language needs its own
    // wording, hence the pair.
    const [nearlyHi, nearlyEn] = 360 % sides ? [' (लगभग)', ' (approximately)'] : ['', '']
    return {
      room: [4, 4],
      question: [
        `${sides} भुजाओं का एक उत्तल बहुभुज बनाएँ। उसके एक शीर्ष से सभी विकर्ण खींचें। कितने त्रिभुज बने? बहुभुज के अंतः कोणों का योग निकालें। बहुभुज सम हो, तो हर बाह्य कोण कितने डिग्री का होगा?`,
        `Draw a convex polygon with ${sides} sides. Draw all diagonals from one vertex. How many triangles are there? Find the sum of the interior angles. If the polygon is regular, how large is each exterior angle?`,
      ],
      solution: [
        `शीर्ष पर मिलने वाली 2 भुजाओं को छोड़कर हर भुजा से एक त्रिभुज बनता है, इसलिए ${sides} − 2 = ${sides - 2} त्रिभुज बने। उनके कोण मिलकर बहुभुज के अंतः कोण बनाते हैं, इसलिए अंतः कोणों का योग ${sides - 2} × 180° = ${180 * (sides - 2)}° है। बहुभुज के चारों ओर एक बार चलने पर हम कुल 360° घूमते हैं, इसलिए बाह्य कोणों का योग 360° है। सम बहुभुज में वे सब बराबर होते हैं, इसलिए हर बाह्य कोण 360° ÷ ${sides} = ${exterior}°${nearlyHi} है।`,
        `Every side makes a triangle with the vertex, except the 2 sides that meet there. So there are ${sides} − 2 = ${sides - 2} triangles. Their angles together make the interior angles of the polygon, which therefore add up to ${sides - 2} × 180° = ${180 * (sides - 2)}°. Walking once around the polygon, you turn through 360° in all, so the exterior angles add up to 360°. In a regular polygon they are all equal, so each is 360° ÷ ${sides} = ${exterior}°${nearlyEn}.`,
      ],
    }
  },
]
