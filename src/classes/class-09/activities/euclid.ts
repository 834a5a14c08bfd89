/*
 * Builds three geometry tasks in which the reasoning matters more than the number. The arguments
 * hold for any positive length, and n only sets the measurements that appear in the text. The
 * midpoint proof also takes the whole length of AB from the givens module, which has to agree with
 * the halves written from n.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

/**
 * The rod is the common third thing that makes the ropes equal before anything is added, so the
 * argument needs two axioms in this order. The added 2 m is fixed text in question and solution.
 * With n = 7 both ropes end at 9 m.
 */
export const twoRopes: ActivityRow = [
  'applied9-axioms',
  'reasoning',
  { ncert: 15, haryana: 5 },
  n => ({
    question: [
      `दो रस्सियों में से हर एक की लंबाई ${n} मीटर की एक ही छड़ के बराबर है। दोनों में ठीक 2-2 मीटर रस्सी और जोड़ी गई। क्या दोनों की नई लंबाई बराबर है? यूक्लिड के अभिगृहीतों से कारण बताएँ।`,
      `Each of two ropes is as long as the same measuring rod of ${n} m. Then exactly 2 m of rope is added to each. Are the new lengths equal? Give the reason with Euclid’s axioms.`,
    ],
    solution: [
      `दोनों रस्सियाँ एक ही छड़ के बराबर हैं। जो चीज़ें एक ही चीज़ के बराबर हों, वे आपस में भी बराबर होती हैं, इसलिए रस्सियाँ बराबर हैं। बराबरों में बराबर जोड़ने पर योग भी बराबर होते हैं। इसलिए दोनों की नई लंबाई ${n} + 2 = ${n + 2} मीटर है।`,
      `Both ropes are equal to the same rod. Things that are equal to the same thing are equal to one another, so the ropes are equal. If equals are added to equals, the wholes are equal. So both ropes are now ${n} + 2 = ${n + 2} m long.`,
    ],
  }),
]

/**
 * The solution is plain text without n, because the construction is the same for any side. n only
 * reaches the question and the room, which grows with the square: a side of 5 gives [8, 6], more
 * than the square itself in both directions. Changing the side without the room could leave the
 * drawing too little space.
 */
export const squareOnSegment: ActivityRow = [
  'applied9-square-construct',
  'draw',
  { ncert: 15 },
  n => ({
    room: [n + 3, n + 1],
    question: [
      `पैमाने और परकार से ${n} सेमी भुजा का वर्ग ABCD बनाएँ। समझाएँ कि इस रचना से भुजाएँ बराबर और कोण समकोण क्यों हो जाते हैं।`,
      `Construct the square ABCD with sides of ${n} cm, using a ruler and a compass. Explain why this makes the sides equal and the angles right angles.`,
    ],
    solution: [
      'AB खींचें। A और B पर AB के एक ही ओर लंब बनाएँ। परकार को AB के बराबर खोलें और लंबों पर AD और BC काटें। C और D को मिलाएँ। AD और BC बराबर हैं। दोनों AB पर लंब हैं, इसलिए समांतर भी हैं। इसलिए ABCD एक समांतर चतुर्भुज है और CD = AB है। इस तरह चारों भुजाएँ बराबर हैं। समांतर चतुर्भुज में A पर समकोण है, इसलिए चारों कोण समकोण हैं।',
      'Draw AB. Construct perpendiculars at A and at B, on the same side of AB. Open the compass to the length AB and mark AD and BC on the perpendiculars. Join C and D. AD and BC are equal. Both are perpendicular to AB, so they are parallel too. So ABCD is a parallelogram, and CD = AB. This makes all four sides equal. A parallelogram with a right angle at A has four right angles.',
    ],
  }),
]

export const onlyOneMidpoint: ActivityRow = [
  's9-euclid-unique-midpoint',
  'proof',
  { haryana: 5 },
  n => {
    // This length must be 2n, because the solution gives AC and AD as n cm each. For n = 4 the
    // segment has to be 8 cm. The contradiction itself needs only AC = AD and the order of the
    // points, not the value.
    const length = given.segment(n)
    return {
      question: [
        `AB = ${length} सेमी है। मान लें कि C और D, दोनों AB के मध्य-बिंदु हैं। यूक्लिड के अभिगृहीतों और रेखा पर बिंदुओं के क्रम से सिद्ध करें कि C और D एक ही बिंदु हैं।`,
        `AB = ${length} cm. Suppose that C and D are both midpoints of AB. Use Euclid’s axioms and the order of points on a line to prove that C and D are the same point.`,
      ],
      solution: [
        `मध्य-बिंदु की परिभाषा से AC = ${n} सेमी और AD = ${n} सेमी है, इसलिए AC = AD है। C और D अलग होते, तो रेखा पर क्रम A, C, D, B या A, D, C, B होता। पहले क्रम में AC, AD का एक भाग होता। पूर्ण अपने भाग से बड़ा होता है, इसलिए AD > AC होता। इसी तरह दूसरे क्रम में AC > AD होता। दोनों AC = AD के विरुद्ध हैं। इसलिए C और D एक ही बिंदु हैं।`,
        `By the definition of a midpoint AC = ${n} cm and AD = ${n} cm, so AC = AD. If C and D were different, their order on the line would be A, C, D, B or A, D, C, B. In the first case AC is a part of AD. The whole is greater than the part, so AD > AC. In the same way AC > AD in the second case. Both contradict AC = AD. So C and D are the same point.`,
      ],
    }
  },
]
