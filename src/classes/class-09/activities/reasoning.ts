/*
 * Builds one task that proves a statement about multiples and then refutes its converse with a
 * single number.
 */
import type { ActivityRow } from '../../kit/activities'

/**
 * The counterexample is n itself, which works for any positive n because n ÷ 2n is 1/2. With n =
 * 5, each multiple of 10 is a multiple of 5, but 5 is not a multiple of 10. n = 0 is ruled out by
 * that division.
 */
export const falseConverse: ActivityRow = [
  's9-converse-counterexample',
  'reasoning',
  { ncert: 9 },
  n => ({
    question: [
      `सिद्ध करें कि ${2 * n} का हर गुणज ${n} का भी गुणज होता है। इस कथन का विलोम लिखें। प्रतिउदाहरण से बताएँ कि विलोम सही है या गलत।`,
      `Prove that every integer that is a multiple of ${2 * n} is a multiple of ${n}. State the converse. Use a counterexample to decide whether the converse is true.`,
    ],
    solution: [
      `मान लें कि m, ${2 * n} का गुणज है। तब किसी पूर्णांक k के लिए m = ${2 * n}k = ${n} × 2k है, इसलिए m, ${n} का भी गुणज है। विलोम है: “${n} का हर गुणज ${2 * n} का भी गुणज होता है।” m = ${n} लें। वह ${n} का गुणज है, पर ${n} ÷ ${2 * n} = 1/2 पूर्णांक नहीं है। इसलिए विलोम गलत है। सही कथन का विलोम सही होना ज़रूरी नहीं है।`,
      `Let m be a multiple of ${2 * n}. Then m = ${2 * n}k = ${n} × 2k for some integer k, so m is a multiple of ${n}. The converse is: “Every multiple of ${n} is a multiple of ${2 * n}.” Take m = ${n}. It is a multiple of ${n}, but ${n} ÷ ${2 * n} = 1/2 is not an integer. So the converse is false. A true statement need not have a true converse.`,
    ],
  }),
]
