/*
 * Builds triangle activities in Hindi and English from a single number n. A row is a tuple of id,
 * kind, a small record of numbers and a function that returns the question and solution for n, in
 * some rows with a room pair as well. The measures are computed first and then inserted into both
 * languages, so question and solution agree for the same n. Hindi comes first in the text pairs,
 * and an edit to one language has to be repeated in the other.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

/**
 * The id is also a key in taskDrawings. That drawing and this row both take their lengths from
 * given.triangle, so for the same n the picture and the text show the same numbers. Changing the
 * formula there changes both together.
 */
export const threeSides: ActivityRow = [
  'm7-triangle-construction',
  'draw',
  { ncert: 7 },
  n => {
    // The solution calls AB the longest side and claims AC + BC > AB. Both hold because the three
    // lengths are consecutive, with AB largest and BC at least 3. For n = 6 the remainder 6 % 4 is
    // 2, which gives AB = 7, AC = 6, BC = 5 and 6 + 5 = 11 > 7.
    const { ab, ac, bc } = given.triangle(n)
    return {
      room: [ab, ac],
      question: [
        `पहले जाँचें कि AB = ${ab} सेमी, AC = ${ac} सेमी और BC = ${bc} सेमी भुजाओं से त्रिभुज बन सकता है या नहीं। फिर पैमाने और परकार से त्रिभुज ABC बनाएँ।`,
        `First check whether a triangle can have the sides AB = ${ab} cm, AC = ${ac} cm and BC = ${bc} cm. Then construct triangle ABC with a ruler and a compass.`,
      ],
      solution: [
        `सबसे लंबी भुजा ${ab} सेमी है और ${ac} + ${bc} = ${ac + bc} > ${ab} है, इसलिए त्रिभुज बनेगा। AB = ${ab} सेमी खींचें। A से ${ac} सेमी और B से ${bc} सेमी त्रिज्या के चाप लगाएँ। वे C पर मिलते हैं। AC और BC को मिलाएँ। C को AB के दूसरी ओर लें, तो भी त्रिभुज सही है।`,
        `The longest side is ${ab} cm, and ${ac} + ${bc} = ${ac + bc} > ${ab}, so there is such a triangle. Draw AB = ${ab} cm. Draw arcs with radius ${ac} cm around A and with radius ${bc} cm around B. They meet at C. Join AC and BC. The triangle with C on the other side of AB is correct too.`,
      ],
    }
  },
]

/**
 * Sets the borderline case beside a possible one: the two shorter rods first equal the longest
 * exactly, then exceed it by 1 cm after the cut.
 */
export const threeRods: ActivityRow = [
  'm7-triangle-inequality',
  'reasoning',
  { ncert: 7, haryana: 6 },
  n => {
    // long must stay equal to short + middle, or the wording about rods lying flat becomes false.
    // The gap between short and middle must stay 2, because the solution has "2 cm" written as
    // fixed text. With n = 3 the rods are 3, 5 and 8; after the cut 3 + 5 = 8 > 7 and 2 < 7. From
    // n = 1 upwards both comparisons hold.
    const [short, middle, long] = [n, n + 2, 2 * n + 2]
    return {
      question: [
        `क्या ${short} सेमी, ${middle} सेमी और ${long} सेमी की छड़ों से त्रिभुज बन सकता है? अगर सबसे लंबी छड़ से 1 सेमी काट दें, तो क्या होगा?`,
        `Can rods of ${short} cm, ${middle} cm and ${long} cm make a triangle? What happens if 1 cm is cut off the longest rod?`,
      ],
      solution: [
        `${short} + ${middle} = ${long} है। दोनों छोटी छड़ें मिलकर लंबी छड़ के ठीक बराबर हैं, इसलिए वे उसी पर लेट जाती हैं और त्रिभुज नहीं बनता। काटने पर लंबी छड़ ${long - 1} सेमी की रह जाती है। ${short} + ${middle} = ${long} > ${long - 1} है और बाकी दो छड़ों का अंतर 2 सेमी इससे कम है। अब त्रिभुज बन जाता है।`,
        `${short} + ${middle} = ${long}. Together the two shorter rods are exactly as long as the longest one, so they lie flat on it and make no triangle. After the cut the longest rod is ${long - 1} cm. Now ${short} + ${middle} = ${long} > ${long - 1}, and the difference of the other two, 2 cm, is smaller than it. So they make a triangle.`,
      ],
    }
  },
]

/**
 * Combines a calculation with the general proof. The proof by alternate angles does not depend on
 * n; the numbers only serve the values of ∠C and the exterior angle.
 */
export const angleSum: ActivityRow = [
  'm7-triangle-angle-proof',
  'proof',
  { ncert: 7, haryana: 6 },
  n => {
    // Together the two angles make 70 + 3n degrees, so ∠C = 110 − 3n. It stays positive up to n =
    // 36, where 2° are left; at 37 there would be no triangle.
    const [a, b] = [30 + 2 * n, 40 + n]
    // The exterior angle in the solution is 180 − c, which equals a + b again. For n = 5: a = 40,
    // b = 45, c = 95 and the exterior angle is 85 = 40 + 45.
    const c = 180 - a - b
    return {
      room: [6, 3],
      question: [
        `त्रिभुज ABC में ∠A = ${a}° और ∠B = ${b}° है। BC को C से आगे बढ़ाया गया है। ∠C और C पर बना बाह्य कोण निकालें। A से BC के समांतर रेखा खींचकर सिद्ध करें कि त्रिभुज के कोणों का योग 180° होता है।`,
        `In triangle ABC, ∠A = ${a}° and ∠B = ${b}°. BC is extended beyond C. Find ∠C and the exterior angle at C. Draw the parallel to BC through A to prove that the angles of a triangle add up to 180°.`,
      ],
      solution: [
        `A से BC के समांतर खींची गई रेखा पर ∠A के दोनों ओर के कोण ∠B और ∠C के बराबर हैं, क्योंकि वे एकांतर कोण हैं। तीनों मिलकर सरल कोण बनाते हैं, इसलिए ∠A + ∠B + ∠C = 180° है। ∠C = 180° − ${a}° − ${b}° = ${c}° है। बाह्य कोण 180° − ${c}° = ${180 - c}° है। यह ∠A + ∠B = ${a}° + ${b}° के भी बराबर है।`,
        `On the parallel through A, the angles on both sides of ∠A are equal to ∠B and ∠C, because they are alternate angles. The three together make a straight angle, so ∠A + ∠B + ∠C = 180°. ∠C = 180° − ${a}° − ${b}° = ${c}°. The exterior angle is 180° − ${c}° = ${180 - c}°. It also equals ∠A + ∠B = ${a}° + ${b}°.`,
      ],
    }
  },
]

/**
 * Uses n directly as the side, as the drawing under the same id does. The order of the letters in
 * △ABC ≅ △CDA carries the proof: A matches C, B matches D and C matches A, and that is why ∠BAC
 * corresponds to ∠DCA. Reordering one triangle's letters would break this step.
 */
export const diagonalOfSquare: ActivityRow = [
  'm7-congruence-square',
  'proof',
  { ncert: 9 },
  n => ({
    question: [
      `वर्ग ABCD की भुजा ${n} सेमी है और AC उसका विकर्ण है। सिद्ध करें कि △ABC ≅ △CDA और ∠BAC = ∠DCA है।`,
      `The square ABCD has sides of ${n} cm, and AC is a diagonal. Prove that △ABC ≅ △CDA and that ∠BAC = ∠DCA.`,
    ],
    solution: [
      `AB = CD = ${n} सेमी और BC = DA = ${n} सेमी है, क्योंकि वर्ग की भुजाएँ बराबर होती हैं। AC दोनों त्रिभुजों की भुजा है। SSS नियम से △ABC ≅ △CDA है, जिसमें A का संगत C है, B का D और C का A है। ∠BAC और ∠DCA इन सर्वांगसम त्रिभुजों के संगत कोण हैं, इसलिए वे बराबर हैं।`,
      `AB = CD = ${n} cm and BC = DA = ${n} cm, because the sides of a square are equal. AC is a side of both triangles. By the SSS rule △ABC ≅ △CDA, where A matches C, B matches D and C matches A. ∠BAC and ∠DCA are corresponding angles of these congruent triangles, so they are equal.`,
    ],
  }),
]

/**
 * The sides n and n + 2 differ for any n, so the answer "No" never depends on the number. With n =
 * 4 the triangles have sides of 4 cm and 6 cm, yet the same 60° angles.
 */
export const sameAngles: ActivityRow = [
  'm7-aaa-not-congruence',
  'reasoning',
  { ncert: 9 },
  n => ({
    question: [
      `दो समबाहु त्रिभुजों की भुजाएँ ${n} सेमी और ${n + 2} सेमी हैं। उनके सभी कोण बराबर हैं। क्या वे सर्वांगसम हैं? SAS नियम में बीच का कोण ही क्यों चाहिए?`,
      `Two equilateral triangles have sides of ${n} cm and ${n + 2} cm. All their angles are equal. Are they congruent? Why does the SAS rule need the included angle?`,
    ],
    solution: [
      `नहीं। दोनों के सभी कोण 60° के हैं, पर भुजाएँ ${n} सेमी और ${n + 2} सेमी हैं। बराबर कोणों से केवल आकार एक जैसा होता है, नाप नहीं। SAS में कोण दी हुई दोनों भुजाओं के बीच का होना चाहिए। कोई और कोण हो, तो उन्हीं मापों से दो अलग-अलग त्रिभुज बन सकते हैं।`,
      `No. All angles are 60°, but the sides are ${n} cm and ${n + 2} cm. Equal angles only give the same shape, not the same size. In SAS the angle must lie between the two given sides. With another angle, the same measures can give two different triangles.`,
    ],
  }),
]

export const altitudeAndMedian: ActivityRow = [
  'm7-triangle-altitude-median',
  'draw',
  { ncert: 7, haryana: 6 },
  n => {
    // Gives a base of 4 to 7 cm for whole n from 0 up. The midpoint is therefore at least 2 cm
    // away from A, which keeps the altitude CA and the median CM apart. For n = 5 the base is 5
    // and base / 2 prints as 2.5.
    const base = (n % 4) + 4
    return {
      room: [base, 3],
      question: [
        `AB = ${base} सेमी खींचें। C, बिंदु A के ठीक 3 सेमी ऊपर है। त्रिभुज ABC में C से AB पर शीर्षलंब और माध्यिका बनाएँ। क्या वे एक ही रेखा हैं?`,
        `Draw AB = ${base} cm. C lies 3 cm straight above A. In triangle ABC, draw the altitude and the median from C to AB. Are they the same line?`,
      ],
      solution: [
        `CA ⊥ AB है, इसलिए भुजा CA ही शीर्षलंब है। AB का मध्य-बिंदु M लें, तो AM = MB = ${base / 2} सेमी और CM माध्यिका है। M और A अलग-अलग बिंदु हैं, इसलिए शीर्षलंब और माध्यिका अलग-अलग रेखाएँ हैं।`,
        `CA ⊥ AB, so the side CA is the altitude. Let M be the midpoint of AB. Then AM = MB = ${base / 2} cm, and CM is the median. M and A are different points, so the altitude and the median are different lines.`,
      ],
    }
  },
]

/**
 * The right angle is named in both triangles because the proof needs it: the solution points out
 * that two equal pairs of sides alone would not be enough.
 */
export const rightTriangles: ActivityRow = [
  'm7-rhs-congruence',
  'proof',
  { ncert: 9 },
  n => {
    // The ratio 5 : 3 keeps the hypotenuse longer than the leg and makes the unmeasured side 4n, a
    // whole number. For n = 2 the sides are 10 and 6, and the third is 8.
    const [long, short] = [5 * n, 3 * n]
    return {
      question: [
        `△ABC में ∠B = 90°, AC = ${long} सेमी और AB = ${short} सेमी है। △PQR में ∠Q = 90°, PR = ${long} सेमी और PQ = ${short} सेमी है। तीसरी भुजा नापे बिना सिद्ध करें कि दोनों त्रिभुज सर्वांगसम हैं। BC किस भुजा के बराबर है?`,
        `In △ABC, ∠B = 90°, AC = ${long} cm and AB = ${short} cm. In △PQR, ∠Q = 90°, PR = ${long} cm and PQ = ${short} cm. Prove that the triangles are congruent without measuring the third sides. Which side equals BC?`,
      ],
      solution: [
        `B और Q पर समकोण हैं। कर्ण AC = PR = ${long} सेमी और भुजाएँ AB = PQ = ${short} सेमी हैं। RHS नियम से △ABC ≅ △PQR है, इसलिए BC = QR है। समकोण ज़रूरी है: एक त्रिभुज की 2 भुजाएँ दूसरे की 2 भुजाओं के बराबर हों, तो केवल इससे सर्वांगसमता सिद्ध नहीं होती।`,
        `There are right angles at B and Q. The hypotenuses AC = PR = ${long} cm are equal, and so are the sides AB = PQ = ${short} cm. By the RHS rule △ABC ≅ △PQR, so BC = QR. The right angle matters: 2 sides equal to 2 sides of the other triangle are not enough for congruence.`,
      ],
    }
  },
]
