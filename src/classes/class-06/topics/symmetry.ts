/*
 * Builds questions on mirror images, turning and lines of symmetry, each from one drawn number, a.
 * The number serves as a distance, as a position in a table of orders, or as the base for a count
 * of sides. The computed answer goes to nearby together with an explanation that shows the same
 * calculation.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import type { Topic } from '../../kit/topic'

/**
 * Each order divides 360 exactly, so the angles are whole degrees, from 120 for order 3 down to 30
 * for order 12. That is why 7 and 11 are absent: 360 ÷ 7 is not whole. A new entry must divide 360
 * too.
 */
const rotationOrders = [3, 4, 5, 6, 8, 9, 10, 12]

export const reflection: Topic = {
  id: 'n6-reflection',
  name: ['दर्पण सममिति', 'Reflection symmetry'],
  rule: [
    'बिंदु और उसका प्रतिबिंब दर्पण रेखा के दोनों ओर उससे बराबर लंबवत दूरी पर होते हैं।',
    'A point and its image are on opposite sides of the mirror line, at the same perpendicular distance from it.',
  ],
  tip: ['दूरी दर्पण रेखा पर लंबवत नापें।', 'Measure at right angles to the mirror line.'],
  make(r) {
    // The point and its image lie on opposite sides, so the distance to the mirror counts twice: 6
    // cm gives 12 cm.
    const { a } = fourNumbers(r)
    return nearby({
      q: [
        `एक बिंदु दर्पण रेखा से ${a} सेमी दूर है। वह अपने प्रतिबिंब से कितने सेमी दूर है?`,
        `A point is ${a} cm from a mirror line. How far is it from its reflected image?`,
      ],
      answer: 2 * a,
      why: [
        `दर्पण रेखा ${a} सेमी दूर है और प्रतिबिंब उससे ${a} सेमी आगे है। कुल दूरी ${a} + ${a} = ${2 * a} सेमी है।`,
        `The mirror line is ${a} cm away, and the image is ${a} cm beyond it. So the distance is ${a} + ${a} = ${2 * a} cm.`,
      ],
    })
  },
}

export const rotation: Topic = {
  id: 'n6-rotation',
  name: ['घूर्णन सममिति', 'Rotational symmetry'],
  rule: [
    'सबसे छोटा धनात्मक घूर्णन कोण = 360° / घूर्णन सममिति का क्रम।',
    'Smallest positive rotation angle = 360° / Order of rotation.',
  ],
  tip: [
    'क्रम बताता है कि एक पूरे चक्कर में आकृति कितनी बार पहले जैसी दिखती है।',
    'The order is how often the shape fits onto itself in one full turn.',
  ],
  make(r) {
    const { a } = fourNumbers(r)
    // Subtracting 2 turns a into an index, so the eight entries serve a from 2 to 9: 2 picks order
    // 3, and 6 picks order 8 with an angle of 45°. Any other value would read undefined and make
    // the angle NaN, so the table's length and the range of a must change together.
    const order = rotationOrders[a - 2]
    return nearby({
      q: [
        `एक डिज़ाइन पूरे एक चक्कर में ${order} बार पहले जैसा दिखता है। उसका सबसे छोटा घूर्णन कोण कितने डिग्री का है?`,
        `A design matches its starting position ${order} times in one full turn. How many degrees is its smallest angle of rotation?`,
      ],
      answer: 360 / order,
      why: [
        `पूरे चक्कर को घूर्णन सममिति के क्रम से भाग दें: 360° ÷ ${order} = ${360 / order}°।`,
        `Divide the full turn by the order of rotation: 360° ÷ ${order} = ${360 / order}°.`,
      ],
    })
  },
}

export const axes: Topic = {
  id: 'n6-axes',
  name: ['सममिति रेखाओं की गिनती', 'counting lines of symmetry'],
  rule: [
    'सम n-भुज की n सममिति रेखाएँ होती हैं। वर्ग की 4 और वर्ग से अलग आयत की 2 होती हैं।',
    'A regular n-gon has n lines of reflection symmetry. A square has 4 and a nonsquare rectangle has 2.',
  ],
  tip: [
    'सममिति रेखा पर मोड़ने से दोनों भाग एक-दूसरे को पूरा ढक लेते हैं।',
    'Folded along such a line, the two halves cover each other exactly.',
  ],
  make(r) {
    // Two is added because a polygon needs at least three sides. With a = 4 the question is about
    // a hexagon, and the answer is 6.
    const { a } = fourNumbers(r)
    return nearby({
      q: [
        `${a + 2} बराबर भुजाओं और बराबर कोणों वाले बहुभुज की कितनी सममिति रेखाएँ होती हैं?`,
        `How many lines of reflection symmetry does a regular ${a + 2}-sided polygon have?`,
      ],
      answer: a + 2,
      why: [
        `सम बहुभुज की जितनी भुजाएँ होती हैं, उतनी ही सममिति रेखाएँ होती हैं। यहाँ ${a + 2} हैं।`,
        `A regular polygon has as many lines of symmetry as sides. Here there are ${a + 2}.`,
      ],
    })
  },
}
