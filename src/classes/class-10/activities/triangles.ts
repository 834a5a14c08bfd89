/*
 * Builds two geometry tasks, a proof of the proportionality theorem and a height found from
 * shadows. The measurements come from the shared givens, which the drawings for the same tasks
 * also read, so text and picture show the same numbers. Each solution states part of its result
 * directly instead of computing it from the givens, and that ties it to the proportions they
 * return.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const basicProportionality: ActivityRow = [
  's10-bpt-area-proof',
  'proof',
  6,
  n => {
    // The solution prints EC = ae × db ÷ ad and then 6n as its value, so cutSides(n) must return
    // lengths for which that product and quotient give exactly 6n. The proof itself holds for any
    // lengths. EC appears only in the solution, since the question asks for it.
    const { ad, db, ae } = given.cutSides(n)
    return {
      question: [
        `त्रिभुज ABC में D, AB पर और E, AC पर है और DE ∥ BC है। त्रिभुजों के क्षेत्रफलों से सिद्ध करें कि AD/DB = AE/EC है। AD = ${ad} सेमी, DB = ${db} सेमी और AE = ${ae} सेमी हो, तो EC निकालें।`,
        `In triangle ABC, D lies on AB and E on AC, and DE ∥ BC. Use the areas of triangles to prove that AD/DB = AE/EC. Find EC if AD = ${ad} cm, DB = ${db} cm and AE = ${ae} cm.`,
      ],
      solution: [
        `त्रिभुज ADE और BDE की E से AB पर ऊँचाई एक ही है, इसलिए उनके क्षेत्रफलों का अनुपात AD/DB है। इसी तरह ADE और CDE की D से AC पर ऊँचाई एक ही है, इसलिए उनके क्षेत्रफलों का अनुपात AE/EC है। BDE और CDE का आधार DE एक ही है और वे समांतर रेखाओं DE और BC के बीच हैं, इसलिए उनके क्षेत्रफल बराबर हैं। इसलिए AD/DB = AE/EC है। ${ad}/${db} = ${ae}/EC से EC = ${ae} × ${db} ÷ ${ad} = ${6 * n} सेमी मिलता है।`,
        `The triangles ADE and BDE have the same height from E to AB, so the ratio of their areas is AD/DB. In the same way ADE and CDE have the same height from D to AC, so the ratio of their areas is AE/EC. BDE and CDE share the base DE and lie between the parallels DE and BC, so their areas are equal. So AD/DB = AE/EC. From ${ad}/${db} = ${ae}/EC we get EC = ${ae} × ${db} ÷ ${ad} = ${6 * n} cm.`,
      ],
    }
  },
]

export const treeShadow: ActivityRow = [
  's10-similarity-shadow',
  'case',
  6,
  n => {
    // The text has the ratio 1/2 written out and halves the tree's shadow, so ofPole must be twice
    // pole. An even ofTree keeps the height whole: a shadow of 12 m gives a tree of 6 m.
    const { pole, ofPole, ofTree } = given.shadows(n)
    return {
      question: [
        `समतल ज़मीन पर ${pole} मीटर ऊँचे खंभे की छाया ${ofPole} मीटर लंबी है। उसी समय पास के पेड़ की छाया ${ofTree} मीटर लंबी है। चित्र बनाएँ और बताएँ कि दोनों त्रिभुज समरूप क्यों हैं। पेड़ की ऊँचाई निकालें।`,
        `On level ground, a pole ${pole} m high casts a shadow ${ofPole} m long. At the same moment the shadow of a tree nearby is ${ofTree} m long. Sketch this and explain why the two triangles are similar. Find the height of the tree.`,
      ],
      solution: [
        `खंभा और पेड़, दोनों ज़मीन पर समकोण बनाते हैं। सूर्य की किरणें समांतर हैं, इसलिए ज़मीन से उनका कोण भी बराबर है। AA नियम से त्रिभुज समरूप हैं। ऊँचाई और छाया का अनुपात दोनों में ${pole}/${ofPole} = 1/2 है, इसलिए पेड़ की ऊँचाई ${ofTree} ÷ 2 = ${ofTree / 2} मीटर है। इसके लिए छायाएँ एक ही समय की और ज़मीन समतल होनी चाहिए।`,
        `The pole and the tree both make a right angle with the ground. The rays of the sun are parallel, so they meet the ground at equal angles. By the AA rule the triangles are similar. Height and shadow have the ratio ${pole}/${ofPole} = 1/2 in both, so the tree is ${ofTree} ÷ 2 = ${ofTree / 2} m high. This works only on level ground, with both shadows measured at the same moment.`,
      ],
    }
  },
]
