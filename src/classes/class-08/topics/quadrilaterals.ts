/*
 * Builds questions about the angles, sides and diagonals of quadrilaterals, each with an answer
 * computed directly from one or two small numbers. The text of the question and of the explanation
 * is filled from the same constants as the answer, so the three agree as long as the formulas are
 * changed together. Most makers take their numbers from fourNumbers and return through nearby,
 * while the one for adjacent angles draws from r and returns through numberFound. The squares
 * helper here is private and serves only the rhombus explanation.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import type { Topic } from '../../kit/topic'

/** How the squares of 3a and 4a add up to that of 5a. */
const squares = (a: number) => `${9 * a * a} + ${16 * a * a} = ${25 * a * a}`

export const angles4: Topic = {
  id: 'n8-angles4',
  name: ['चतुर्भुज के कोण', 'angles of quadrilateral'],
  rule: ['चतुर्भुज के चारों अंतःकोणों का योग 360° होता है।', 'The sum of four interior angles is 360°.'],
  tip: ['एक विकर्ण चतुर्भुज को दो त्रिभुजों में बाँटता है।', 'A diagonal splits a quadrilateral into two triangles.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // Whole a and b make both angles multiples of 5. With a = 4 and b = 6 they are 70° and 90°, so
    // known is 250 and x is 110.
    const [second, third] = [50 + 5 * a, 60 + 5 * b]
    // The fixed right angle is counted here as well. The sum comes to 200 + 5 × (a + b), so x
    // stays positive only while a + b is below 32. Larger numbers would ask for an impossible
    // angle.
    const known = 90 + second + third
    return nearby({
      q: [
        `एक चतुर्भुज के कोण 90°, ${second}°, ${third}° और x° हैं। x का मान क्या है?`,
        `A quadrilateral has the angles 90°, ${second}°, ${third}° and x°. What is x?`,
      ],
      answer: 360 - known,
      why: [
        `दिए गए कोणों का योग 90 + ${second} + ${third} = ${known} है। चारों का योग 360 है, इसलिए x = 360 − ${known} = ${360 - known}।`,
        `The known angles add up to 90 + ${second} + ${third} = ${known}. All four make 360, so x = 360 − ${known} = ${360 - known}.`,
      ],
    })
  },
}

export const diagonals: Topic = {
  id: 'n8-diagonals',
  name: ['विकर्णों के गुण', 'properties of diagonals'],
  rule: [
    'समांतर चतुर्भुज के विकर्ण एक-दूसरे को समद्विभाजित करते हैं। आयत में वे बराबर और समचतुर्भुज में लंबवत होते हैं।',
    'The diagonals of a parallelogram bisect each other. They are equal in a rectangle and perpendicular in a rhombus.',
  ],
  tip: ['विकर्ण के दोनों टुकड़े बराबर होते हैं।', 'The two pieces of a diagonal are equal.'],
  // The sum a + b stands for half a diagonal, and doubling it gives the whole. For a = 3 and b =
  // 4, AO is 7 and AC is 14. Only the sum matters, so 2 and 5 would lead to the same question.
  // Starting from the half keeps both lengths whole.
  make(r) {
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [
        `समांतर चतुर्भुज ABCD के विकर्ण O पर मिलते हैं। AO = ${a + b} सेमी है। AC कितने सेमी लंबा है?`,
        `The diagonals of parallelogram ABCD meet at O, and AO = ${a + b} cm. How many cm long is AC?`,
      ],
      answer: 2 * (a + b),
      why: [
        `विकर्ण एक-दूसरे को समद्विभाजित करते हैं, इसलिए OC = AO है। AC की लंबाई 2 × ${a + b} = ${2 * (a + b)} सेमी है।`,
        `The diagonals bisect each other, so OC = AO. The length of AC is 2 × ${a + b} = ${2 * (a + b)} cm.`,
      ],
    })
  },
}

export const kite: Topic = {
  id: 'n8-kite',
  name: ['पतंग और समलंब', 'kite and trapezium'],
  rule: [
    'पतंग में पास-पास की बराबर भुजाओं के दो जोड़े होते हैं। समलंब में हर असमांतर भुजा पर बने दो कोणों का योग 180° होता है।',
    'A kite has two pairs of equal adjacent sides. In a trapezium the two angles along either non-parallel side add up to 180°.',
  ],
  tip: ['बराबर भुजाएँ जोड़ों में गिनें।', 'Count the equal sides in pairs.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // Adding a to b makes the first side longer than the second for every positive a. The question
    // calls the sides unequal, and equal ones would turn the kite into a rhombus.
    const [long, short] = [a + b, b]
    // Each length occurs twice in a kite. With a = 3 and b = 5 the sides are 8 and 5, and the
    // perimeter is 16 + 10 = 26.
    const around = 2 * long + 2 * short
    return nearby({
      q: [
        `एक पतंग की असमान भुजाएँ ${long} सेमी और ${short} सेमी हैं। उसका परिमाप कितने सेमी है?`,
        `The unequal sides of a kite are ${long} cm and ${short} cm long. What is its perimeter in cm?`,
      ],
      answer: around,
      why: [
        `हर लंबाई की दो भुजाएँ हैं। इसलिए परिमाप 2 × ${long} + 2 × ${short} = ${around} सेमी है।`,
        `There are two sides of each length. So the perimeter is 2 × ${long} + 2 × ${short} = ${around} cm.`,
      ],
    })
  },
}

export const rhombus: Topic = {
  id: 'n8-rhombus',
  name: ['समचतुर्भुज में समकोण', 'right angle in rhombus'],
  rule: [
    'समचतुर्भुज के विकर्ण लंबवत होते हैं और एक-दूसरे को समद्विभाजित करते हैं। चारों भुजाएँ बराबर होती हैं।',
    'The diagonals of a rhombus are perpendicular and bisect each other. All four sides are equal.',
  ],
  tip: ['दो आधे विकर्ण और एक भुजा मिलकर समकोण त्रिभुज बनाते हैं।', 'Two half diagonals and a side form a right triangle.'],
  // The question gives whole diagonals, but the right triangle is made of their halves, so 6a and
  // 8a are used to get legs of 3a and 4a. For a = 2 the diagonals are 12 and 16, the halves 6 and
  // 8, and 36 + 64 = 100 gives a side of 10. The printed sum comes from squares, which has the 3,
  // 4 and 5 built in.
  make(r) {
    const { a } = fourNumbers(r)
    return nearby({
      q: [
        `एक समचतुर्भुज के विकर्ण ${6 * a} सेमी और ${8 * a} सेमी हैं। उसकी एक भुजा कितने सेमी लंबी है?`,
        `A rhombus has diagonals of ${6 * a} cm and ${8 * a} cm. How many cm long is one side?`,
      ],
      answer: 5 * a,
      why: [
        `आधे विकर्ण ${3 * a} सेमी और ${4 * a} सेमी हैं। उनके वर्ग जोड़ें: ${squares(a)}। इसलिए भुजा √${25 * a * a} = ${5 * a} सेमी लंबी है।`,
        `The half diagonals are ${3 * a} cm and ${4 * a} cm. Add their squares: ${squares(a)}. So the side is √${25 * a * a} = ${5 * a} cm long.`,
      ],
    })
  },
}

export const parallelogramAngle: Topic = {
  id: 'c8-parallelogram-angle',
  name: ['समांतर चतुर्भुज के आसन्न कोण', 'Adjacent angles of a parallelogram'],
  rule: ['समांतर चतुर्भुज के आसन्न कोणों का योग 180° होता है।', 'Adjacent angles of a parallelogram add up to 180°.'],
  tip: startWithGivens,
  make(r) {
    // The bounds mirror each other around 90, since 180 − 25 = 155. An angle within them therefore
    // has a neighbour within them too, and neither gets close to 0° or 180°. For 70 the answer is
    // 110. If 90 is drawn, both angles are equal, as in a rectangle.
    const angle = r(25, 155)
    const other = 180 - angle
    return numberFound(
      [
        `एक समांतर चतुर्भुज का एक कोण ${angle}° है। उसका आसन्न कोण कितने डिग्री का है?`,
        `One angle of a parallelogram is ${angle}°. How many degrees is an adjacent angle?`,
      ],
      other,
      [
        `आसन्न कोणों का योग 180° होता है। इसलिए दिया हुआ कोण 180 में से घटाएँ: 180 − ${angle} = ${other}।`,
        `Adjacent angles add up to 180°. So take the given angle away from 180: 180 − ${angle} = ${other}.`,
      ],
    )
  },
}
