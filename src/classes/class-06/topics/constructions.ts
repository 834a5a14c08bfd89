/*
 * Makes questions on drawing with ruler and compass. Two topics ask for a length that follows from
 * a property of the figure, so their answer is a number already given in the question and the
 * reason names the property. The third offers a fixed set of construction steps and asks which one
 * fits a situation; its texts are written out in full, and its only use of the random source is to
 * pass it on to choosing.
 */
import { choosing } from '../../kit/frames/choosing'
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import type { Topic } from '../../kit/topic'

export const compass: Topic = {
  id: 'n6-compass',
  name: ['परकार से समान दूरी', 'Equal distances with a compass'],
  rule: [
    'केंद्र O और त्रिज्या r वाले वृत्त का हर बिंदु O से r दूरी पर होता है।',
    'Every point on a circle with centre O and radius r is at distance r from O.',
  ],
  tip: [
    'दोनों चाप जिस बिंदु पर मिलते हैं, वह दोनों केंद्रों से दी हुई दूरी पर होता है।',
    'The point where the two arcs cross is at the given distance from each centre.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // One number serves as the length of AB and as the radius of both arcs. Two equal arcs can
    // cross only if their radii together are longer than AB, and here they are twice as long. With
    // a = 3 and b = 4 all three lengths are 7 cm.
    const radius = a + b
    // A, B and C form an equilateral triangle, so AC equals the given length. If the radius ever
    // differed from AB, the answer would have to follow the radius, because C lies on the arc
    // around A.
    return nearby({
      q: [
        `AB = ${radius} सेमी है। A और B को केंद्र मानकर ${radius} सेमी त्रिज्या के चाप खींचे गए, जो C पर मिलते हैं। AC की लंबाई कितने सेमी है?`,
        `AB is ${radius} cm long. Arcs of radius ${radius} cm with centres A and B meet at C. How many cm long is AC?`,
      ],
      answer: radius,
      why: [
        `C उस चाप पर है, जिसका केंद्र A है। इसलिए AC उसकी त्रिज्या है, यानी ${radius} सेमी।`,
        `C lies on the arc with centre A. So AC is its radius, ${radius} cm.`,
      ],
    })
  },
}

export const rectangleDiag: Topic = {
  id: 'n6-rectangle-diag',
  name: ['आयत की रचना और विकर्ण', 'Construction and diagonals of a rectangle'],
  rule: [
    'आयत की सम्मुख भुजाएँ बराबर, चारों कोण समकोण और विकर्ण बराबर होते हैं।',
    'A rectangle has equal opposite sides, four right angles and equal diagonals.',
  ],
  tip: [
    'लंबाई खींचें, दोनों सिरों पर समकोण बनाएँ और दोनों पर बराबर चौड़ाई काटें।',
    'Draw the length, make right angles at both ends and mark the same width on both.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The sum a + b only gives the diagonal some variety; it does not come from the sides, and the
    // question does not mention them. With 4 and 5 the given diagonal is 9 cm, and so is the
    // other.
    return nearby({
      q: [
        `आपने एक आयत की रचना की। उसका एक विकर्ण ${a + b} सेमी का है। दूसरा विकर्ण कितने सेमी का होना चाहिए?`,
        `You construct a rectangle. One diagonal measures ${a + b} cm. How many cm should the other diagonal measure?`,
      ],
      answer: a + b,
      why: [
        `आयत के विकर्ण बराबर होते हैं। इसलिए दूसरा विकर्ण भी ${a + b} सेमी का है।`,
        `The diagonals of a rectangle are equal. So the other one is also ${a + b} cm.`,
      ],
    })
  },
}

/**
 * The learner has to recognise a step, not calculate, so this topic uses the choosing frame and
 * draws no numbers of its own.
 */
export const tools: Topic = {
  id: 'n6-tools',
  name: ['रचना का अगला साधन', 'Choosing a construction step'],
  rule: [
    'दी हुई लंबाई पैमाने से नापते हैं, बराबर त्रिज्या के चाप परकार से खींचते हैं और समकोण के लिए लंब बनाते हैं।',
    'Use a ruler for a measured length, a compass for arcs of equal radius and a perpendicular for a right angle.',
  ],
  tip: ['पहले तय करें कि नए बिंदु को कौन-सी शर्तें पूरी करनी हैं।', 'First decide which conditions the new point must meet.'],
  // The first list holds the steps on offer. Each entry of the second list is a question, the
  // position of the right step counted from 0, and the reason. The entry about many points 3 cm
  // from A carries 1, which is the compass arc. These positions depend on the order of the first
  // list: if a step is moved, added in between or removed, the numbers must change with it. Two
  // questions share position 3, the straight join, so a step may be right more than once. Question
  // and reason must name the same lengths, as both are fixed text.
  make: r =>
    choosing(
      r,
      [
        ['पैमाने से रेखाखंड नापो', 'Measure a segment with a ruler'],
        ['परकार से केंद्र पर चाप खींचो', 'Draw an arc using a compass centred on the chosen point'],
        ['सिरे पर लम्ब खड़ा करो', 'Construct a perpendicular at the endpoint'],
        ['दो तय बिंदुओं को सीधा मिलाओ', 'Join the two marked points with a straight segment'],
      ],
      [
        [
          [
            '5 सेमी भुजा वाले वर्ग की पहली भुजा AB बनानी है। क्या करेंगे?',
            'You want to draw AB, the first side of a square with sides of 5 cm. What do you do?',
          ],
          0,
          [
            'पैमाने पर 0 से 5 सेमी तक AB नापने से उसकी लंबाई तय हो जाती है।',
            'Marking AB from 0 to 5 cm on the ruler fixes its length.',
          ],
        ],
        [
          [
            'केंद्र A से ठीक 3 सेमी दूर बहुत-से बिंदु चाहिए। क्या करेंगे?',
            'You want many points that are exactly 3 cm from a centre A. What do you do?',
          ],
          1,
          [
            'परकार 3 सेमी खोलकर उसकी नोक A पर रखें, तो चाप का हर बिंदु A से 3 सेमी दूर होता है।',
            'With the compass opened to 3 cm and its point at A, every point of the arc is 3 cm from A.',
          ],
        ],
        [
          [
            'आयत का आधार AB बन चुका है। A से निकलने वाली अगली भुजा को AB से 90° का कोण बनाना है। क्या करेंगे?',
            'The base AB of a rectangle is drawn. The next side starts at A and must make an angle of 90° with AB. What do you do?',
          ],
          2,
          ['A पर AB का लंब खींचने से पहला समकोण बनता है।', 'The perpendicular to AB at A gives the first right angle.'],
        ],
        [
          [
            'आयत की तीन भुजाएँ बन चुकी हैं, इसलिए चौथी भुजा के दोनों सिरे तय हैं। आखिरी चरण क्या है?',
            'Three sides of a rectangle are drawn, so both ends of the fourth are fixed. What is the last step?',
          ],
          3,
          ['दोनों सिरों को सीधे मिलाने से चौथी भुजा बनती है।', 'Joining the two ends directly gives the fourth side.'],
        ],
        [
          [
            'वर्ग के ऊपर के दोनों कोने तय हैं। ऊपर की भुजा कैसे बनाएँगे?',
            'The two top corners of a square are fixed. How do you draw the top side?',
          ],
          3,
          ['दोनों कोनों को सीधे रेखाखंड से मिलाएँ।', 'Join the two corners with a straight segment.'],
        ],
      ],
    ),
}
