/*
 * Builds three tasks around √(n² + 1), the hypotenuse of a right triangle with the perpendicular
 * sides n and 1. One uses the root to rationalise a denominator, and the other two place it on a
 * number line with a compass.
 */
import type { ActivityRow } from '../../kit/activities'

export const stripWidth: ActivityRow = [
  'applied9-rationalise',
  'reasoning',
  { ncert: 3, haryana: 1 },
  n => {
    // Adding exactly 1 to n² makes the rationalised denominator 1, so the width has no fraction
    // left. With n = 3 the length is √10 + 3, the denominator becomes 10 − 9 = 1 and the width is
    // √10 − 3. Another summand would break both the result and the check against the area of 1.
    const root = `√${n * n + 1}`
    return {
      question: [
        `एक आयताकार पट्टी की लंबाई (${root} + ${n}) सेमी और क्षेत्रफल 1 वर्ग सेमी है। उसकी चौड़ाई निकालें और हर का परिमेयकरण करें। गुणा करके जाँचें।`,
        `A rectangular strip is (${root} + ${n}) cm long and has an area of 1 square cm. Find its width and rationalise the denominator. Check by multiplying.`,
      ],
      solution: [
        `चौड़ाई 1/(${root} + ${n}) सेमी है। अंश और हर को (${root} − ${n}) से गुणा करें। हर में ${n * n + 1} − ${n * n} = 1 आता है, इसलिए चौड़ाई (${root} − ${n}) सेमी है। जाँच: (${root} + ${n})(${root} − ${n}) = ${n * n + 1} − ${n * n} = 1 है।`,
        `The width is 1/(${root} + ${n}) cm. Multiply the numerator and the denominator by (${root} − ${n}). The denominator becomes ${n * n + 1} − ${n * n} = 1, so the width is (${root} − ${n}) cm. Check: (${root} + ${n})(${root} − ${n}) = ${n * n + 1} − ${n * n} = 1.`,
      ],
    }
  },
]

/**
 * The room is n + 1 wide because √(n² + 1) is less than n + 1 for positive n, so the marked point
 * still fits. With n = 3 the arc meets the line at about 3.16 of the 4 units. The height of 1 is
 * that of the side AB.
 */
export const markTheRoot: ActivityRow = [
  'applied9-root-construct',
  'draw',
  { ncert: 3, haryana: 1 },
  n => ({
    room: [n + 1, 1], // a unit of 1 cm
    question: [
      `संख्या रेखा पर 0 से शुरू करके परकार से √${n * n + 1} अंकित करें। पहले एक समकोण त्रिभुज बनाएँ, जिसकी समकोण बनाने वाली भुजाएँ ${n} और 1 इकाई हों।`,
      `Mark √${n * n + 1} on a number line from 0 with a compass. First construct a right triangle whose perpendicular sides are ${n} and 1 unit long.`,
    ],
    solution: [
      `O को 0 पर और A को ${n} पर लें। A पर OA के लंबवत 1 इकाई का रेखाखंड AB खींचें। पाइथागोरस प्रमेय से OB² = ${n}² + 1² = ${n * n + 1} है, इसलिए OB = √${n * n + 1} है। O को केंद्र मानकर OB त्रिज्या का चाप लगाएँ। वह संख्या रेखा को दाईं ओर √${n * n + 1} पर काटता है।`,
      `Let O be at 0 and A at ${n}. Draw AB = 1 unit perpendicular to OA at A. By Pythagoras OB² = ${n}² + 1² = ${n * n + 1}, so OB = √${n * n + 1}. Draw an arc with centre O and radius OB. It meets the number line on the right at √${n * n + 1}.`,
    ],
  }),
]

/**
 * n must be at least 1 for the last step, n² < n² + 1 < (n + 1)², which places the root between
 * neighbouring whole numbers. With n = 2 this is 4 < 5 < 9, so √5 lies between 2 and 3. The figure
 * named in the question has to show the same n.
 */
export const whyThisRoot: ActivityRow = [
  's9-root-number-line',
  'draw',
  { haryana: 1 },
  n => ({
    question: [
      `चित्र में O संख्या रेखा के 0 पर और A उसके ${n} पर है। AB ⊥ OA और AB = 1 इकाई है। OB की लंबाई √${n * n + 1} क्यों है? परकार से यह लंबाई संख्या रेखा पर कैसे लाएँगे? यह बिंदु किन 2 पूर्ण संख्याओं के बीच होगा?`,
      `In the figure, O is at 0 and A is at ${n} on a number line. AB ⊥ OA and AB = 1 unit. Why is the length of OB √${n * n + 1}? How do you mark this length on the line with a compass? Between which 2 whole numbers does the point lie?`,
    ],
    solution: [
      `त्रिभुज OAB में A पर समकोण है, इसलिए OB² = OA² + AB² = ${n * n} + 1 = ${n * n + 1} और OB = √${n * n + 1} है। परकार की नोक O पर रखें और उसे OB के बराबर खोलकर चाप लगाएँ। जहाँ चाप संख्या रेखा के धनात्मक भाग को काटे, वही बिंदु √${n * n + 1} है। ${n}² < ${n * n + 1} < ${n + 1}² है, इसलिए यह ${n} और ${n + 1} के बीच है।`,
      `Triangle OAB has a right angle at A, so OB² = OA² + AB² = ${n * n} + 1 = ${n * n + 1} and OB = √${n * n + 1}. Put the point of the compass on O, open it to B and draw an arc. It meets the positive part of the line at √${n * n + 1}. ${n}² < ${n * n + 1} < ${n + 1}², so this point lies between ${n} and ${n + 1}.`,
    ],
  }),
]
