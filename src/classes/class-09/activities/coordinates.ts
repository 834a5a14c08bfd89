/*
 * Builds two coordinate tasks from a number n. A row holds a key, a kind word, an object of
 * numbers and a function that turns n into a question and a solution, each a pair with Hindi first
 * and English second. Both languages insert the same values, so a change to one text has to be
 * made in the other as well.
 */
import type { ActivityRow } from '../../kit/activities'

export const sharedTank: ActivityRow = [
  'applied9-midpoint',
  'case',
  { ncert: 1 },
  n => {
    // B lies 6 to the right of A and 8 above it for any n, so the distance stays √(36 + 64) = 10.
    // With n = 2 the points are A(2, 1) and B(8, 9), and the midpoint is (5, 5). The solution has
    // 6, 8 and 10 as fixed text, so new offsets need new wording.
    const [a, b] = [`A(${n}, 1)`, `B(${n + 6}, 9)`]
    return {
      question: [
        `निर्देशांकों वाले एक नक्शे पर दो घर ${a} और ${b} पर हैं। उनके बीच के सीधे रास्ते के ठीक मध्य में पानी की टंकी लगेगी। टंकी के निर्देशांक और दोनों घरों के बीच की दूरी निकालें।`,
        `On a map with coordinates, two houses stand at ${a} and ${b}. A water tank is to stand exactly halfway along the straight path between them. Find the coordinates of the tank and the distance between the houses.`,
      ],
      solution: [
        `मध्य-बिंदु के निर्देशांक दोनों बिंदुओं के निर्देशांकों के माध्य हैं: ((${n} + ${n + 6})/2, (1 + 9)/2) = (${n + 3}, 5)। घरों के बीच क्षैतिज अंतर 6 और ऊर्ध्वाधर अंतर 8 है। पाइथागोरस प्रमेय से दूरी √(6² + 8²) = √(36 + 64) = 10 इकाई है।`,
        `The coordinates of the midpoint are the means of the coordinates of the two points: ((${n} + ${n + 6})/2, (1 + 9)/2) = (${n + 3}, 5). Between the houses the horizontal difference is 6 and the vertical difference is 8. By Pythagoras the distance is √(6² + 8²) = √(36 + 64) = 10 units.`,
      ],
    }
  },
]

/**
 * n must be positive, or the points leave the quadrants the solution names. The sides are 2n and 4
 * units, so only n = 2 gives a square, and the last sentence switches on that. With n = 3 the
 * rectangle is 6 by 4.
 */
export const fourPoints: ActivityRow = [
  's9-coordinate-map',
  'draw',
  { ncert: 1, haryana: 3 },
  n => ({
    question: [
      `दोनों अक्षों पर एक ही पैमाना लेकर A(${n}, 2), B(−${n}, 2), C(−${n}, −2) और D(${n}, −2) अंकित करें और उन्हें क्रम से मिलाएँ। हर बिंदु किस चतुर्थांश में है? AB और CD की लंबाई बताएँ। कौन-सी आकृति बनी?`,
      `Plot A(${n}, 2), B(−${n}, 2), C(−${n}, −2) and D(${n}, −2) on axes with equal scales and join them in order. In which quadrant does each point lie? Give the lengths of AB and CD. Which shape do you get?`,
    ],
    solution: [
      `A पहले, B दूसरे, C तीसरे और D चौथे चतुर्थांश में है। AB और CD क्षैतिज हैं और हर एक की लंबाई ${n} − (−${n}) = ${2 * n} इकाई है। AD और BC ऊर्ध्वाधर हैं और 4 इकाई लंबी हैं। इसलिए चारों कोण समकोण हैं और ABCD एक आयत है। आयत वर्ग तभी होता है, जब क्षैतिज और ऊर्ध्वाधर भुजाएँ बराबर हों। यहाँ वे ${2 * n} और 4 इकाई की हैं, इसलिए यह वर्ग ${n === 2 ? 'भी है' : 'नहीं है'}।`,
      `A lies in the first quadrant, B in the second, C in the third and D in the fourth. AB and CD are horizontal, and each is ${n} − (−${n}) = ${2 * n} units long. AD and BC are vertical and 4 units long. So all the angles are right angles, and ABCD is a rectangle. A rectangle is a square only when the horizontal and vertical sides are equal. Here they are ${2 * n} and 4 units, so it is ${n === 2 ? 'a square too' : 'not a square'}.`,
    ],
  }),
]
