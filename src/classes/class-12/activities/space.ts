/*
 * Builds two bilingual exercises on lines in space, one about the distance between skew lines and
 * one about direction cosines. In both, n only moves or stretches a fixed configuration, so the
 * argument in the solution stays the same while the numbers change. The functions return their
 * texts directly, with Hindi before English in each pair.
 */
import type { ActivityRow } from '../../kit/activities'

/**
 * One line is the x-axis and the other runs parallel to the y-axis at height n, so the shortest
 * distance is n itself. This needs n > 0, because at n = 0 the lines meet at the origin. The
 * sketch filed under the same key in drawings.ts also prints z=n, so the two must change together.
 */
export const linesThatMiss: ActivityRow = [
  's12-space-line-skew-distance',
  'draw',
  11,
  n => ({
    question: [
      `L₁: (x, y, z) = (t, 0, 0) और L₂: (x, y, z) = (0, s, ${n}) दो रेखाएँ हैं। क्या वे समांतर, प्रतिच्छेदी या विषमतलीय हैं? उनके बीच की न्यूनतम दूरी निकालें और चित्र में वह रेखाखंड दिखाएँ।`,
      `L₁: (x, y, z) = (t, 0, 0) and L₂: (x, y, z) = (0, s, ${n}) are two lines. Are they parallel, intersecting or skew? Find the shortest distance between them, and show in a sketch the segment that has this length.`,
    ],
    solution: [
      `दिशाएँ (1, 0, 0) और (0, 1, 0) समांतर नहीं हैं। L₁ पर z = 0 और L₂ पर z = ${n} है, इसलिए रेखाएँ मिलती भी नहीं हैं। वे विषमतलीय हैं। L₁ और L₂ के एक-एक बिंदु के बीच की दूरी का वर्ग t² + s² + ${n * n} है। यह t = 0 और s = 0 पर सबसे कम है, इसलिए न्यूनतम दूरी ${n} इकाई है। यह (0, 0, 0) से (0, 0, ${n}) तक के रेखाखंड की लंबाई है, जो दोनों रेखाओं पर लंब है।`,
      `The directions (1, 0, 0) and (0, 1, 0) are not parallel. On L₁ z = 0 and on L₂ z = ${n}, so the lines do not meet either. They are skew. The square of the distance from a point of L₁ to a point of L₂ is t² + s² + ${n * n}. It is smallest for t = 0 and s = 0, so the shortest distance is ${n} units. It is the length of the segment from (0, 0, 0) to (0, 0, ${n}), which is perpendicular to both lines.`,
    ],
  }),
]

/**
 * B is A + n(1, 2, 2), which keeps the direction and its length 3 free of n. For n = 2, B is (3,
 * 6, 7) and AB is (2, 4, 4), again twice (1, 2, 2). With n = 0 the two points would coincide and
 * fix no line.
 */
export const directionCosines: ActivityRow = [
  's12-line-direction-cosines',
  'calculate',
  11,
  n => ({
    question: [
      `A(1, 2, 3) और B(${n + 1}, ${2 * n + 2}, ${2 * n + 3}) से गुज़रने वाली रेखा का सदिश और कार्तीय समीकरण लिखें। उसके दिक्-कोसाइन निकालें और जाँचें कि उनके वर्गों का योग 1 है।`,
      `Write the vector and the Cartesian equation of the line through A(1, 2, 3) and B(${n + 1}, ${2 * n + 2}, ${2 * n + 3}). Find its direction cosines and check that their squares add up to 1.`,
    ],
    solution: [
      `AB = (${n}, ${2 * n}, ${2 * n}) है, जो (1, 2, 2) के समांतर है। (1, 2, 2) की लंबाई √(1 + 4 + 4) = 3 है। सदिश समीकरण r = (1, 2, 3) + λ(1, 2, 2) और कार्तीय समीकरण (x − 1)/1 = (y − 2)/2 = (z − 3)/2 है। (1, 2, 2) को उसकी लंबाई से भाग देने पर दिक्-कोसाइन 1/3, 2/3 और 2/3 मिलते हैं। जाँच: (1 + 4 + 4)/9 = 1। दिशा उलटी लें, तो तीनों के चिह्न बदल जाते हैं।`,
      `AB = (${n}, ${2 * n}, ${2 * n}), which is parallel to (1, 2, 2). The length of (1, 2, 2) is √(1 + 4 + 4) = 3. The vector equation is r = (1, 2, 3) + λ(1, 2, 2), and the Cartesian one is (x − 1)/1 = (y − 2)/2 = (z − 3)/2. Dividing (1, 2, 2) by its length gives the direction cosines 1/3, 2/3 and 2/3. Check: (1 + 4 + 4)/9 = 1. For the opposite direction all three change their sign.`,
    ],
  }),
]
