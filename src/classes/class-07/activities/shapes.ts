/*
 * Builds five tasks on plane shapes and a cube: tiling, a circle, a parallelogram, the symmetry of
 * a square and a net. Some answers are calculated from n, while in the tiling, symmetry and net
 * tasks n changes only the size and the answer is fixed text. The three rows of kind draw also
 * return room, a pair that follows the width and height of the figure. A change to a figure's size
 * therefore has to reach the pair as well.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const tilesAtCorner: ActivityRow = [
  'm7-tiling-angle-test',
  'reasoning',
  { ncert: 14 },
  n => {
    // Sides run from 2 to 5 cm and play no part in the answer. Only the corner angles decide it:
    // 60° and 90° divide 360° without a remainder, 108° does not. The solution closes with this
    // point, so the length is there to be recognised as irrelevant.
    const side = (n % 4) + 2
    return {
      question: [
        `आपके पास ${side} सेमी भुजा की टाइलें हैं: समबाहु त्रिभुज, वर्ग और सम पंचभुज। इनमें से कौन-सी आकृतियाँ अकेले ही पूरा फ़र्श ढक सकती हैं? न कहीं जगह छूटे और न कोई टाइल दूसरी पर चढ़े। एक कोने पर मिलने वाले कोणों से समझाएँ।`,
        `You have tiles with sides of ${side} cm: equilateral triangles, squares and regular pentagons. Which of these shapes, used alone, can cover a floor without gaps or overlaps? Explain with the angles that meet at a corner.`,
      ],
      solution: [
        `एक कोने पर मिलने वाले कोणों का योग 360° होना चाहिए। त्रिभुज: 6 × 60° = 360°। वर्ग: 4 × 90° = 360°। इसलिए केवल त्रिभुजों से या केवल वर्गों से फ़र्श ढक सकता है। सम पंचभुज 3 त्रिभुजों में बँटता है, इसलिए उसका हर कोण 3 × 180° ÷ 5 = 108° का है। 3 × 108° = 324° में जगह बचती है और 4 × 108° = 432° बहुत ज़्यादा है, इसलिए केवल पंचभुजों से नहीं ढकेगा। भुजा की लंबाई से कोई फ़र्क नहीं पड़ता।`,
        `The angles that meet at a corner must add up to 360°. Triangles: 6 × 60° = 360°. Squares: 4 × 90° = 360°. So triangles alone or squares alone can cover the floor. A regular pentagon can be cut into 3 triangles, so each of its angles is 3 × 180° ÷ 5 = 108°. 3 × 108° = 324° leaves a gap and 4 × 108° = 432° is too much, so pentagons alone cannot do it. The length of the sides makes no difference.`,
      ],
    }
  },
]

export const roundField: ActivityRow = [
  'm7-circle-fence',
  'word',
  { haryana: 9 },
  n => {
    // A multiple of 7 cancels the 7 in 22/7 and keeps both answers whole: the lap is 2 × 22 × n =
    // 44n and the area 22 × 7 × n × n = 154n². For n = 2 the radius is 14 m, the lap 88 m and the
    // area 616 square metres. Another factor would break the 44 and 154 written in the solution.
    const radius = 7 * n
    return {
      question: [
        `एक गोल मैदान की त्रिज्या ${radius} मीटर है। उसका एक चक्कर कितने मीटर का है? मैदान का क्षेत्रफल कितना है? π = 22/7 लें। दोनों उत्तरों की इकाइयाँ अलग क्यों हैं?`,
        `A circular field has a radius of ${radius} m. How long is one lap around it? What is its area? Take π = 22/7. Why do the two answers have different units?`,
      ],
      solution: [
        `एक चक्कर = 2πr = 2 × 22/7 × ${radius} = ${44 * n} मीटर। क्षेत्रफल = πr² = 22/7 × ${radius} × ${radius} = ${154 * n * n} वर्ग मीटर। चक्कर किनारे की लंबाई है, इसलिए वह मीटर में है। क्षेत्रफल अंदर की जगह का माप है, इसलिए वह वर्ग मीटर में है।`,
        `One lap = 2πr = 2 × 22/7 × ${radius} = ${44 * n} m. Area = πr² = 22/7 × ${radius} × ${radius} = ${154 * n * n} square metres. The lap is a length along the edge, so it is in metres. The area measures the surface inside, so it is in square metres.`,
      ],
    }
  },
]

export const movedTriangle: ActivityRow = [
  'm7-parallelogram-area-draw',
  'draw',
  { haryana: 9 },
  n => {
    // The base is always 4 cm longer than the height, so the two cannot be mixed up in the answer.
    // For n = 3 the figure is 7 cm by 3 cm with an area of 21 square cm.
    const base = n + 4
    // A parallelogram leans past the end of its base, so the width in room is 2 more than the
    // base, while the height is that of the figure: 9 and 3 for n = 3.
    return {
      room: [base + 2, n],
      question: [
        `एक समांतर चतुर्भुज बनाएँ, जिसका आधार ${base} सेमी और ऊँचाई ${n} सेमी हो। एक सिरे से त्रिभुज काटकर दूसरे सिरे पर लगाने का चित्र भी बनाएँ। इससे क्षेत्रफल का सूत्र समझाएँ और क्षेत्रफल निकालें।`,
        `Draw a parallelogram with a base of ${base} cm and a height of ${n} cm. Sketch how a triangle cut from one end can be moved to the other end. Use this to explain the formula for the area, and find the area.`,
      ],
      solution: [
        `त्रिभुज को ऊँचाई की रेखा पर काटें। उसे दूसरे सिरे पर लगाने से ${base} सेमी लंबा और ${n} सेमी चौड़ा आयत बनता है। क्षेत्रफल नहीं बदलता, इसलिए समांतर चतुर्भुज का क्षेत्रफल भी आधार × ऊँचाई = ${base} × ${n} = ${base * n} वर्ग सेमी है। ऊँचाई आधार पर लंब है। वह तिरछी भुजा नहीं है।`,
        `Cut off the triangle along the height. With the triangle at the other end, the shape becomes a rectangle ${base} cm long and ${n} cm wide. The area has not changed, so the area of the parallelogram is base × height = ${base} × ${n} = ${base * n} square cm. The height is perpendicular to the base. It is not the slanting side.`,
      ],
    }
  },
]

/**
 * The length n sets only the size of the drawing, so room is n by n. The 4 lines and the turns of
 * 90°, 180° and 270° hold for every square, and the full turn of 360° is left out by the question
 * but counted in the order 4.
 */
export const symmetricSquare: ActivityRow = [
  'm7-symmetry-square',
  'draw',
  { haryana: 12 },
  n => ({
    room: [n, n],
    question: [
      `${n} सेमी भुजा का एक वर्ग बनाएँ और उसकी सभी सममिति रेखाएँ खींचें। वर्ग को उसके केंद्र पर कितने डिग्री घुमाने पर वह पहले जैसा दिखता है? 360° से कम के सभी कोण बताएँ।`,
      `Draw a square with sides of ${n} cm and all its lines of symmetry. Which turns of less than 360° about its centre make the square look the same as before?`,
    ],
    solution: [
      `वर्ग की 4 सममिति रेखाएँ हैं: 2 विकर्ण और आमने-सामने की भुजाओं के मध्य-बिंदुओं को मिलाने वाली 2 रेखाएँ। वह 90°, 180° और 270° घुमाने पर पहले जैसा दिखता है। पूरा चक्कर भी गिनें, तो घूर्णन सममिति का क्रम 4 है। घुमाने से वर्ग का आकार और नाप नहीं बदलते।`,
      `A square has 4 lines of symmetry: 2 diagonals and 2 lines that join the midpoints of opposite sides. It looks the same after turns of 90°, 180° and 270°. Counting the full turn, its order of rotational symmetry is 4. A turn changes neither the shape nor the size.`,
    ],
  }),
]

export const netOfCube: ActivityRow = [
  'm7-cube-net',
  'draw',
  { haryana: 13 },
  n => {
    const edge = given.cubeEdge(n)
    // The net is 4 squares wide and, with one square above and one below the row, 3 squares high,
    // so an edge of 3 cm needs 12 by 9. The 6 squares have 24 sides, of which 5 folds use up 10.
    // The other 14 are the outer lines, which join in pairs into 7 edges, and with the 5 folds
    // this makes the 12 edges in the solution.
    return {
      room: [4 * edge, 3 * edge],
      question: [
        `${edge} सेमी भुजा के 6 वर्गों का जाल बनाएँ: 4 वर्ग एक पंक्ति में, और दूसरे वर्ग के ऊपर 1 और नीचे 1 वर्ग। मन में जाल को मोड़कर घन बनाएँ। घन के कितने फलक, किनारे और शीर्ष हैं?`,
        `Draw a net of 6 squares with sides of ${edge} cm: 4 in a row, with 1 above the second and 1 below it. Fold the net into a cube in your mind. How many faces, edges and vertices does the cube have?`,
      ],
      solution: [
        `घन के 6 फलक, 12 किनारे और 8 शीर्ष हैं। पंक्ति के 4 वर्गों से चारों ओर के फलक बनते हैं। बाकी 2 वर्गों से ऊपर और नीचे के फलक बनते हैं। जाल की बाहरी रेखाएँ गिनने से किनारे नहीं मिलते, क्योंकि मोड़ने पर दो-दो रेखाएँ जुड़कर एक किनारा बनाती हैं।`,
        `The cube has 6 faces, 12 edges and 8 vertices. The 4 squares in the row become the faces all round. The other 2 become the top and the bottom. Counting the outer lines of the net does not give the edges, because two of them join to make one edge when you fold.`,
      ],
    }
  },
]
