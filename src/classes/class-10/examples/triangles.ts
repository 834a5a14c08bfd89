/*
 * Generates exercises on similar triangles: the basic proportionality theorem, its converse, and
 * the criteria AA, SSS and SAS. The first two cards share one set of segment lengths; one asks for
 * EC, the other gives all four lengths and asks whether the lines are parallel. In the three
 * criterion cards k changes only the numbers shown, while the criterion in the answer stays the
 * same.
 */
import type { Pair } from '../../../common/text'
import { type Cards, larger } from '../../kit/examples'
import type * as formulas from '../formulas/triangles'

/** The parts into which a parallel to BC cuts the sides AB and AC. */
const parts = (k: number) => ({ ad: 2 * k, db: k, ae: 2 * (k + 1), ec: k + 1 })

export const triangleTests: Cards<typeof formulas.triangleTests> = [
  larger(6, k => {
    // The steps print the ratio 2 as a constant, which holds because ad is twice db and ae is
    // twice ec. For k=6 the lengths are 12, 6, 14 and 7, so 14/EC=2 gives EC=7.
    const { ad, db, ae, ec } = parts(k)
    return {
      question: [
        `त्रिभुज ABC में D भुजा AB पर और E भुजा AC पर है, और DE∥BC है। AD=${ad}, DB=${db} और AE=${ae} है। EC ज्ञात करें।`,
        `In triangle ABC, D lies on AB, E lies on AC and DE∥BC. Given AD=${ad}, DB=${db} and AE=${ae}, find EC.`,
      ],
      answer: ec,
      steps: [
        `AD/DB=${ad}/${db}=2`,
        `${ae}/EC=2 ⇒ EC=${ec}`,
        [
          'आधारभूत समानुपातिकता प्रमेय: BC के समांतर रेखा AB और AC को एक ही अनुपात में बाँटती है।',
          'Basic proportionality theorem: a line parallel to BC divides AB and AC in the same ratio.',
        ],
      ],
    }
  }),
  larger(6, k => {
    // The answer is fixed as parallel and is not derived from the lengths. It stays true only
    // while parts returns equal ratios on both sides.
    const { ad, db, ae, ec } = parts(k)
    return {
      question: [
        `त्रिभुज ABC में D भुजा AB पर और E भुजा AC पर है। AD=${ad}, DB=${db}, AE=${ae} और EC=${ec} है। क्या DE, BC के समांतर है?`,
        `In triangle ABC, D lies on AB and E lies on AC, with AD=${ad}, DB=${db}, AE=${ae} and EC=${ec}. Is DE parallel to BC?`,
      ],
      answer: 'DE ∥ BC',
      steps: [
        `AD/DB=${ad}/${db}=2`,
        `AE/EC=${ae}/${ec}=2`,
        [
          'दोनों अनुपात बराबर हैं, इसलिए समानुपातिकता प्रमेय के विलोम से रेखाएँ समांतर हैं।',
          'The ratios are equal, so by the converse of the proportionality theorem the lines are parallel.',
        ],
      ],
    }
  }),
  k => {
    // The third angle is 130°−(30+5k)°=100°−5k°, so k has to stay below 20 for the triangle to
    // exist. For k=6 the angles are 60°, 50° and 70°.
    const angle = 30 + 5 * k
    return {
      question: [
        `दो त्रिभुजों में से हर एक में ${angle}° और 50° के कोण हैं। वे किस कसौटी से समरूप हैं?`,
        `Two triangles both have angles of ${angle}° and 50°. Which criterion makes them similar?`,
      ],
      answer: 'AA',
      steps: [
        `180°−${angle}°−50°=${130 - angle}°`,
        [
          'दो कोण बराबर हों, तो तीसरा भी बराबर होता है। इसलिए दो कोण काफ़ी हैं।',
          'When two angles agree, the third one agrees as well. So two angles are enough.',
        ],
      ],
    }
  },
  k => {
    // The second triangle is the first one enlarged by k, so the three quotients in the steps all
    // reduce to k. For k=2 the sides are 6, 8 and 10, and each ratio is 2.
    const agree: Pair = ['तीनों भुजाओं के अनुपात बराबर हैं।', 'All three ratios of the sides agree.']
    return {
      question: [
        `3, 4, 5 और ${3 * k}, ${4 * k}, ${5 * k} भुजाओं वाले त्रिभुज किस कसौटी से समरूप हैं?`,
        `Which criterion makes the triangles with sides 3, 4, 5 and ${3 * k}, ${4 * k}, ${5 * k} similar?`,
      ],
      answer: 'SSS',
      steps: [`${3 * k}/3=${k}`, `${4 * k}/4=${k}`, `${5 * k}/5=${k}`, agree],
    }
  },
  k => ({
    question: [
      `एक त्रिभुज में भुजाओं 3 और 5 के बीच 60° का कोण है, दूसरे में ${3 * k} और ${5 * k} के बीच। वे किस कसौटी से समरूप हैं?`,
      `In one triangle the sides 3 and 5 enclose an angle of 60°, in another the sides ${3 * k} and ${5 * k} do. Which criterion makes them similar?`,
    ],
    answer: 'SAS',
    steps: [
      `${3 * k}/3=${5 * k}/5=${k}`,
      ['इन भुजाओं के बीच का कोण दोनों में 60° है।', 'The angle between these sides is 60° in both.'],
      [
        'दो भुजाएँ समानुपाती हैं और उनके बीच के कोण बराबर हैं, इसलिए त्रिभुज समरूप हैं।',
        'Two pairs of sides are proportional and the angles between them are equal, so the triangles are similar.',
      ],
    ],
  }),
]
