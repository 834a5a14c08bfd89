/*
 * Builds four tasks on solids: a path over unfolded faces, views of stacked cubes, a cylinder and
 * a scaled cuboid. Three of them take their sizes from the shared givens, which drawings.ts also
 * reads, so a picture shows the same solid as the text. Some results are worked out by a short
 * formula that holds only for givens of a certain form. A change to the givens therefore has to be
 * checked against the solutions here.
 */
import { type ActivityRow, decimal } from '../../kit/activities'
import * as given from '../givens'

export const antOnBox: ActivityRow = [
  'm8-cuboid-unfold-path',
  'draw',
  { ncert: 11 },
  n => {
    const { top, front, width } = given.unfolded(n)
    // The value under the root is not computed from the sides. It is right only while (top +
    // front)² + width² equals 5(n + 1)², as it does for a length of 2(n + 1) and a width of n + 1.
    // For n = 2 that means 6 and 3: 36 + 9 = 45, and √45 is printed as 6.71.
    const [length, square] = [top + front, 5 * (n + 1) ** 2]
    return {
      room: [9, 5],
      question: [
        `एक घनाभ का ऊपरी फलक ${top} सेमी × ${width} सेमी और उससे सटा सामने का फलक ${front} सेमी × ${width} सेमी है। दोनों को खोलकर रखने पर ${length} सेमी × ${width} सेमी का एक आयत बनता है। उसे उपयुक्त पैमाने से बनाएँ। P और Q आयत के आमने-सामने के कोने हैं। इन दो फलकों पर P से Q तक का सबसे छोटा रास्ता खींचें और उसकी लंबाई निकालें।`,
        `The top face of a cuboid is ${top} cm × ${width} cm, and the front face next to it is ${front} cm × ${width} cm. Unfold both into one rectangle of ${length} cm × ${width} cm and draw it to a suitable scale. P and Q are opposite corners of the rectangle. Draw the shortest path from P to Q on these two faces and find its length.`,
      ],
      solution: [
        `खुले हुए फलकों पर सबसे छोटा रास्ता सीधी रेखा PQ है। पाइथागोरस प्रमेय से PQ = √(${length}² + ${width}²) = √${square} ≈ ${Math.sqrt(square).toFixed(2)} सेमी है। यह केवल इन दो फलकों का सबसे छोटा रास्ता है। पूरे घनाभ पर सबसे छोटा रास्ता जानने के लिए फलकों को दूसरे तरीकों से भी खोलकर तुलना करनी होगी।`,
        `On the unfolded faces the shortest path is the straight line PQ. By Pythagoras, PQ = √(${length}² + ${width}²) = √${square} ≈ ${Math.sqrt(square).toFixed(2)} cm. This is the shortest path on these two faces only. For the whole cuboid you would have to unfold the faces in other ways too and compare.`,
      ],
    }
  },
]

export const threeViews: ActivityRow = [
  'm8-solid-three-views',
  'draw',
  { ncert: 11 },
  n => {
    const { front, back } = given.stacks(n)
    // The front row is read from left to right as low, then high. The solution gives both columns
    // and both rows the height high, so low may not exceed high.
    const [low, high] = front
    // The last two terms stand for the back row, which has to be high on the left and 1 on the
    // right. Then the tall stacks lie on a diagonal and each column and each row contains one.
    // Front 2 and 3 with back 3 and 1 gives 2 + 3 + 3 + 1 = 9 cubes.
    const total = low + high + high + 1
    return {
      room: [9, 3],
      question: [
        `2 × 2 खानों पर घनों के ढेर हैं। सामने की पंक्ति में बाएँ से ${front.join(' और ')} घन हैं और पीछे की पंक्ति में ${back.join(' और ')} घन। कुल कितने घन हैं? इसे ऊपर से, सामने से और दाईं ओर से देखने पर जो दिखता है, उसके चित्र बनाएँ।`,
        `Cubes are stacked on 2 × 2 squares. From the left, the front row has stacks of ${front.join(' and ')} cubes and the back row stacks of ${back.join(' and ')}. How many cubes are there? Draw the view from the top, from the front and from the right.`,
      ],
      solution: [
        `कुल ${low} + ${high} + ${high} + 1 = ${total} घन हैं। ऊपर से चारों खाने भरे दिखते हैं। सामने से हर स्तंभ का सबसे ऊँचा ढेर दिखता है, इसलिए दोनों स्तंभ ${high} घन ऊँचे हैं। दाईं ओर से सामने की और पीछे की, दोनों पंक्तियाँ ${high} घन ऊँची दिखती हैं। अलग-अलग ढेर भी बाहर से एक जैसे दिख सकते हैं।`,
        `There are ${low} + ${high} + ${high} + 1 = ${total} cubes. From the top you see all the squares filled. From the front you see the tallest stack of each column, so both columns are ${high} cubes high. From the right, the front row and the back row are both ${high} cubes high. Different stacks can look the same from outside.`,
      ],
    }
  },
]

export const waterBottle: ActivityRow = [
  'm8-cylinder-capacity',
  'word',
  { haryana: 9 },
  n => {
    // The radius of 7 cancels the 7 in 22/7, so volume and label area are whole numbers: 154 ×
    // height and 44 × height. For n = 2 the height is 20 cm, the volume 3080 cubic cm, the
    // capacity 3.08 litres and the label 880 square cm.
    const height = 10 * n
    return {
      question: [
        `एक बेलनाकार बोतल की त्रिज्या 7 सेमी और ऊँचाई ${height} सेमी है। उसका आयतन और लीटर में उसकी धारिता निकालें। पूरी वक्र सतह पर लगने वाले लेबल का क्षेत्रफल भी निकालें। π = 22/7 और 1 लीटर = 1000 घन सेमी लें।`,
        `A bottle is a cylinder with a radius of 7 cm and a height of ${height} cm. Find its volume, and how many litres it holds. Find also the area of a label that covers the whole curved side. Take π = 22/7 and 1 litre = 1000 cubic cm.`,
      ],
      solution: [
        `आयतन πr²h = 22/7 × 7 × 7 × ${height} = ${154 * height} घन सेमी है। धारिता ${154 * height} ÷ 1000 = ${decimal(0.154 * height)} लीटर है। लेबल का क्षेत्रफल 2πrh = 2 × 22/7 × 7 × ${height} = ${44 * height} वर्ग सेमी है। इसमें ऊपर और नीचे के गोल भाग शामिल नहीं हैं।`,
        `The volume is πr²h = 22/7 × 7 × 7 × ${height} = ${154 * height} cubic cm. It holds ${154 * height} ÷ 1000 = ${decimal(0.154 * height)} litres. The label has the area 2πrh = 2 × 22/7 × 7 × ${height} = ${44 * height} square cm. This does not include the round top and bottom.`,
      ],
    }
  },
]

export const doubledCuboid: ActivityRow = [
  'm8-cuboid-surface-scale',
  'reasoning',
  { haryana: 9 },
  n => {
    const { length, width, height } = given.cuboid(n)
    // One face of each of the three kinds, kept separate because the solution prints them as a
    // sum.
    const faces = [length * width, width * height, length * height]
    // Opposite faces are equal, so the sum is doubled. Edges of 4, 3 and 2 give 2 × (12 + 6 + 8) =
    // 52 and a volume of 24. With doubled edges these become 208 and 192, the 4 and 8 times that
    // the solution explains.
    const [area, volume] = [2 * (faces[0] + faces[1] + faces[2]), length * width * height]
    return {
      question: [
        `एक घनाभ ${length} सेमी लंबा, ${width} सेमी चौड़ा और ${height} सेमी ऊँचा है। उसका पृष्ठीय क्षेत्रफल और आयतन निकालें। सभी किनारे 2 गुने कर दें, तो दोनों कितने गुने हो जाएँगे और क्यों?`,
        `A cuboid is ${length} cm long, ${width} cm wide and ${height} cm high. Find its surface area and its volume. If every edge is made 2 times as long, how many times as large do they become, and why?`,
      ],
      solution: [
        `पृष्ठीय क्षेत्रफल 2 × (${faces.join(' + ')}) = ${area} वर्ग सेमी है। आयतन ${length} × ${width} × ${height} = ${volume} घन सेमी है। क्षेत्रफल में 2 लंबाइयाँ गुणा होती हैं, इसलिए वह 2 × 2 = 4 गुना हो जाएगा। आयतन में 3 लंबाइयाँ गुणा होती हैं, इसलिए वह 2 × 2 × 2 = 8 गुना हो जाएगा।`,
        `The surface area is 2 × (${faces.join(' + ')}) = ${area} square cm. The volume is ${length} × ${width} × ${height} = ${volume} cubic cm. An area multiplies 2 lengths, so it becomes 2 × 2 = 4 times as large. A volume multiplies 3 lengths, so it becomes 2 × 2 × 2 = 8 times as large.`,
      ],
    }
  },
]
